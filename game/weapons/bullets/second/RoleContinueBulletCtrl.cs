namespace Vornic;

/// <summary>Takes a field's hit area away and brings it back, so that those who stay in it are met anew.</summary>
public sealed class RoleContinueBulletCtrl : Component
{
    static readonly Vector3 Away = new(100000, 0, 0);

    // Set by the template
    /// <summary>Seconds away, and seconds in place.</summary>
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
