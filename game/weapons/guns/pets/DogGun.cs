/*
 * Init gives each barrel its own copy of the muzzle flash, and Fire then plays one sound and sends
 * a bullet from each.
 */
namespace Vornic.Weapon;

/// <summary>The dog's gun. Each shot fires a bullet from both barrels.</summary>
public sealed class DogGun : SecondPetGun
{
    public Node FirePoint1 = null!,
        FirePoint2 = null!;
    MuzzleFlash m_FireEffect1 = null!,
        m_FireEffect2 = null!;

    public override void Init(FightWeaponMgr? mgr)
    {
        base.Init(mgr);
        m_FireEffect1 = FireEffect!.Copy(FirePoint1).Get<MuzzleFlash>()!;
        m_FireEffect2 = FireEffect.Copy(FirePoint2).Get<MuzzleFlash>()!;
    }

    protected override void OnEnable()
    {
        FreshOffsetTime(true);
        // Comes last, so its value of m_CurTime stands.
        ChargeForTurn();
    }

    protected override void Fire()
    {
        PlayFireSound();
        m_Pet.PlayFireAnim();
        Shoot(FirePoint1, m_FireEffect1);
        Shoot(FirePoint2, m_FireEffect2);
    }

    void Shoot(Node barrel, MuzzleFlash flash)
    {
        flash.Play();
        // Each bullet carries the full m_Damage, so the pair carries twice that.
        GetBullet().Init(m_Damage, barrel, 0, 0, 0);
    }
}
