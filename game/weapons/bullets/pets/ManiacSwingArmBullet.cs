namespace Vornic;

/// <summary>The maniac's arms. They hurt once he has come up to speed.</summary>
public sealed class ManiacSwingArmBullet : PetHitArea
{
    public float DelayDamageTime;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        m_Damage = damage;
        m_Collider2D!.Enabled = false;
    }

    // Switched on late, it also meets those who stood in reach from the start.
    protected override void OnUpdate()
    {
        base.OnUpdate();
        m_Collider2D!.Enabled = m_CurTime > DelayDamageTime;
    }
}
