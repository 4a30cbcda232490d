namespace Vornic;

/// <summary>
/// The peddler: walks around and drops a large reward. He disappears when his time is up and he has been off screen for a while. In a vehicle stage he walks
/// straight down the street.
/// </summary>
public sealed class Monster3004 : Monster
{
    const float m_LiveTime = 15,
        LongestUnseen = 3,
        StreetSpeed = 2.5f;

    bool m_IsNormalHandlePass = true,
        m_UseRightBodyVec;
    float m_CurTime,
        m_UnVisibleTime;
    Vector2 m_Speed;

    public override void Init(Node player, Wave wave, MonsterItem item)
    {
        m_IsNormalHandlePass = General.mg.CurScene.IsNormalHandlePass();
        m_UseRightBodyVec = true;
        m_CurTime = m_UnVisibleTime = 0;
        base.Init(player, wave, item);
        General.mg.CurScene.GetWaveMgr()!.SetHas3004(true);
        if (m_IsNormalHandlePass)
            return;
        Node.Get<AIStrollAct>()!.Enabled = false;
        PlayAnim(GameConstVal.Run, -1, 0);
        m_Speed = new(0, -StreetSpeed * m_MonsterSpeed);
        Node.LocalAngles = new(0, 0, 180);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        float dt = BaseScene.GetDtTime();
        if (!m_IsNormalHandlePass)
            WalkDown(dt);
        if (m_InDeath || (m_CurTime += dt) <= m_LiveTime)
            return;
        m_UnVisibleTime = InCameraView ? 0 : m_UnVisibleTime + dt;
        if (m_UnVisibleTime > LongestUnseen)
            DeadthByTimeLimit();
    }

    /// <summary>Removes the monster without drops or effects.</summary>
    public void DeadthByTimeLimit()
    {
        DeadthSimple(false);
        RecycleSelf();
    }

    // On screen, the monster's position is set directly instead of through physics, so that nothing stops it.
    void WalkDown(float dt)
    {
        SetSpeed(m_UseRightBodyVec && dt > 0 ? m_Speed : default);
        if (!m_UseRightBodyVec)
            Node.Position += new Vector3(m_Speed * dt, 0);
    }

    public override void SetCollisionEnable(bool enable)
    {
        base.SetCollisionEnable(enable);
        if (!m_IsNormalHandlePass)
            m_RightBody.Simulated = true;
    }

    protected override void OnVisible()
    {
        if (m_IsNormalHandlePass)
            return;
        Node.Layer = GameConstVal.CrossMonsterLayer;
        SetRightBodyType(BodyKind.Kinematic);
        m_UseRightBodyVec = false;
    }

    public override void RecycleSelf()
    {
        General.mg.CurScene.GetWaveMgr()?.SetHas3004(false);
        base.RecycleSelf();
    }
}
