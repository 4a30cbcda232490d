namespace Vornic;

/// <summary>The area that the robot's fists hit. It exists for one frame of each strike.</summary>
public sealed class Robot001Skill01Bullet : PetHitArea
{
    bool m_CanAtk;
    float m_DamageTime;

    protected override void OnCreate()
    {
        m_Collider2D = Get<Collider>();
        StopAtkAbs();
    }

    /// <summary>Starts a strike that hits after this many seconds.</summary>
    public void addDamage(double damage, float delayTime)
    {
        StopAtkAbs();
        (m_Damage, m_DamageTime, m_CurTime, m_CanAtk) = (damage, delayTime, 0, true);
    }

    public void StopAtkAbs() => m_CanAtk = m_Collider2D!.Enabled = false;

    protected override void OnUpdate()
    {
        if (!m_CanAtk)
            return;
        if (m_Collider2D!.Enabled)
            StopAtkAbs();
        else
            m_Collider2D.Enabled = (m_CurTime += BaseScene.GetDtTime()) >= m_DamageTime;
    }

    protected override void Push(Monster monster) => monster.OnHit_Pos(GetDamage(monster), Node, false);
}
