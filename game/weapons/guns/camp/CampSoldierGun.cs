namespace Vornic.Weapon;

/// <summary>The gun of a survivor who defends the camp. Its damage grows with the stage.</summary>
/// <param name="tuning">The gun's row in Item.csv, and its column in GunsPass_data.csv.</param>
public abstract class CampSoldierGun(string tuning) : Gun
{
    internal string ItemName => tuning;

    public override void Init(FightWeaponMgr? mgr)
    {
        base.Init(mgr);
        FitBeamsToMuzzle();
        InitDamage();
    }

    // In the camp itself the gun is only for show, and there is no damage.
    protected override void InitDamage() => (m_DtTime, m_Damage) = (TemplateHelper.GetItemDataByName(tuning)!.dtime, StageDamage(tuning) ?? 0);

    protected override void Fire()
    {
        base.Fire();
        FlashMuzzle();
        Volley();
    }

    protected virtual void Volley() => InstanceNormalBullet();
}

public sealed class CampSoldierAk47Gun() : CampSoldierGun(GameConstVal.WS_Soldier01);

public sealed class CampSoldierMGGun() : CampSoldierGun(GameConstVal.WS_Soldier02);

public sealed class CampSoldierFireGun() : CampSoldierGun(GameConstVal.WS_Soldier03)
{
    protected override void Volley()
    {
        InstanceFireBulletEffect();
        InstanceNormalBullet();
    }
}

/// <summary>The laser of a survivor who defends the camp, with the values of the flame-thrower.</summary>
public sealed class CampSoldierLasser2Gun() : CampSoldierGun(GameConstVal.WS_Soldier03)
{
    protected override void Volley()
    {
        InstanceFireBulletEffect();
        InstanceNormalBullet(synScaleToEffect: true);
    }
}

public sealed class CampSoldierElecgunGun() : CampSoldierGun(GameConstVal.WS_Soldier06)
{
    protected override bool HasBeamRhythm => true;

    protected override void OnBeamShot() => AudioManager.Instance.PlayOneShot(FireClip);
}
