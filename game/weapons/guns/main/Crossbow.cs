namespace Vornic.Weapon;

/// <summary>The base of all crossbows. The string moves with each shot.</summary>
public abstract class Crossbow : MainGun
{
    Animator? m_Animator;

    protected override void OnCreate()
    {
        base.OnCreate();
        m_Animator = Get<Animator>();
    }

    protected override void Fire()
    {
        m_Animator?.Play("atk", -1, 0);
        base.Fire();
    }

    /// <summary>Sets the bolt's parameters according to the gun's step.</summary>
    protected virtual void Prepare(BaseBullet bolt) { }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        Prepare(bullet);
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}
