namespace Vornic;

/// <summary>The maniac's swinging arms. They start doing damage after a delay.</summary>
public sealed class ManiacSwingArmBullet : PetHitArea
{
    public float DelayDamageTime;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        m_Damage = damage;
        m_Collider2D!.Enabled = false;
    }

    // A collider that is switched on later also reports monsters that already stand inside it.
    protected override void OnUpdate()
    {
        base.OnUpdate();
        m_Collider2D!.Enabled = m_CurTime > DelayDamageTime;
    }
}
