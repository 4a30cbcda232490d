namespace Vornic;

/// <summary>Moves a hit area away and back at regular intervals, so that monsters that stay inside are hit again.</summary>
public sealed class RoleContinueBulletCtrl : Component
{
    static readonly Vector3 Away = new(100000, 0, 0);

    // Set by the template
    /// <summary>How many seconds the area is away, and how many it is in place.</summary>
    public float m_AtkDtTime = .3f,
        m_AtkContinueTime = .1f;
    public Node m_MushRoomVenomBullet = null!;

    float m_CurAtkTime;

    float m_RealAtkDtTime => m_AtkDtTime + m_AtkContinueTime;

    protected override void OnCreate() => m_CurAtkTime = m_AtkDtTime;

    protected override void OnUpdate()
    {
        m_CurAtkTime += BaseScene.GetDtTime();
        m_MushRoomVenomBullet.LocalPosition = m_CurAtkTime > m_AtkDtTime ? default : Away;
        if (m_CurAtkTime >= m_RealAtkDtTime)
            m_CurAtkTime -= m_RealAtkDtTime;
    }
}
