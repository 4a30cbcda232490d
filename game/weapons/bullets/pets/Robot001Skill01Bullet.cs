namespace Vornic;

/// <summary>Where the robot's fists land. It is there for one frame of each blow.</summary>
public sealed class Robot001Skill01Bullet : PetHitArea
{
    bool m_CanAtk;
    float m_DamageTime;

    protected override void OnCreate()
    {
        m_Collider2D = Get<Collider>();
        StopAtkAbs();
    }

    /// <summary>A blow begins, and lands after so many seconds.</summary>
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
