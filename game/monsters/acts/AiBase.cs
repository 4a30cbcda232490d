namespace Vornic;

/// <summary>
/// Something a monster does. Acts know nothing of each other: the monster switches them on and off,
/// and lends its skill slot to one at a time.
/// </summary>
public abstract class AiBase : Component
{
    protected Node m_Player = null!;
    protected Monster m_Monster = null!;
    protected Wave m_Wave = null!;

    /// <summary>Seconds since the act began, or since it ended.</summary>
    protected float m_CurTime;

    /// <summary>It is under way.</summary>
    protected bool m_StartAct;

    protected Vector3 HeroPlace => m_Player.Position;

    /// <summary>The direction on the plane, of length 1.</summary>
    protected Vector2 Toward(Vector3 place) =>
        (place - Node.Position).AsVector2() is var way && way.LengthSquared() > 1e-10f ? Vector2.Normalize(way) : default;

    /// <summary>Begins a life of the monster.</summary>
    public virtual void Init(Node player, Wave wave, Monster monster)
    {
        (m_Player, m_Wave, m_Monster) = (player, wave, monster);
        m_CurTime = 0;
        m_StartAct = false;
    }

    /// <summary>The monster dies: undo what the act has changed.</summary>
    public virtual void Death()
    {
        m_CurTime = 0;
        m_StartAct = false;
        Enabled = false;
        if (m_Monster.IsAlive())
            m_Monster.SetSpeed(default);
    }

    /// <summary>Seconds of this frame in which the monster can act: none in a pause, frozen or stunned.</summary>
    public float GetDtTime() => !m_Monster.IsAlive() || m_Monster.HasSkillBrokenBuff() ? 0 : BaseScene.GetDtTime();

    /// <summary>The same, but only while it is on screen.</summary>
    public float GetActDtTime() => m_Monster is { InCameraView: true } ? GetDtTime() : 0;

    [Kept]
    public void SetPlayer(Node player) => m_Player = player;
}
