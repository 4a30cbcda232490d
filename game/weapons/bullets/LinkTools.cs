namespace Vornic;

/// <summary>Lightning between two monsters. It follows them as long as it is visible.</summary>
public sealed class LinkTools : Component
{
    public const float Seconds = .3f;

    /// <summary>The length of the template's effect at scale 1.</summary>
    public float m_BaseLength = 2.3f;
    Monster m_StartMonster = null!,
        m_EndMonster = null!;

    public void Init(Monster startMonster, Monster endMonster)
    {
        (m_StartMonster, m_EndMonster) = (startMonster, endMonster);
        Enabled = true;
        Place();
    }

    protected override void OnUpdate()
    {
        if (!m_StartMonster.IsAlive() || !m_EndMonster.IsAlive() || m_StartMonster.m_InDeath || m_EndMonster.m_InDeath)
            Enabled = false;
        else
            Place();
    }

    void Place()
    {
        var from = m_StartMonster.m_BodyNode.Position;
        var way = (m_EndMonster.m_BodyNode.Position - from) with { Z = 0 };
        Node.Position = from;
        if (way != default)
            Node.Right = way;
        Node.LocalScale = new(way.Length() / m_BaseLength, 1, 1);
    }
}
