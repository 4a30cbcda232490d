namespace Vornic.Weapon;

/// <summary>The gun of a turret. It initialises itself, grows with the stage, and doesn't get the hero's buffs.</summary>
/// <param name="tuning">The gun's row in Item.csv, and its column in GunsPass_data.csv.</param>
public abstract class SecondSupportGun(WeaponBulletId id, string tuning) : Gun
{
    internal string ItemName => tuning;
    protected BaseTurret m_FireTurret = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        m_BulletId = id;
        FirePoint = Node.Find(GameConstVal.FirePoint);
        InitDamage();
        m_FireTurret = Node.GetAbove<BaseTurret>()!;
        m_FireTurret.SetAtkRange(AtkRange);
    }

    protected override void InitDamage()
    {
        m_DtTime = TemplateHelper.GetItemDataByName(tuning)!.dtime;
        if (StageDamage(tuning) is { } damage)
            m_Damage = DamageCoefficient > 0 ? damage * DamageCoefficient : damage;
    }

    protected override void Fire()
    {
        ShowShot();
        Volley();
    }

    protected void ShowShot()
    {
        AudioManager.Instance.PlayOneShot(FireClip, AudioConfig.SupportAudioScale);
        FlashMuzzle();
    }

    protected virtual void Volley()
    {
        InstanceNormalBullet();
        m_FireTurret.PlayTurretAnim(GameConstVal.Shoot, false);
    }
}

public sealed class S_FireTurretGun() : SecondSupportGun(WeaponBulletId.S_FireTurret, GameConstVal.WSFireTurret);

public sealed class S_FireTurret002Gun() : SecondSupportGun(WeaponBulletId.S_Turret002, GameConstVal.WSFireTurret002);

public sealed class S_BoomTurretGun() : SecondSupportGun(WeaponBulletId.S_BoomTurret, GameConstVal.WSFireBoomTurret);

/// <summary>A turret's gun that fires beams.</summary>
public sealed class S_FireTurret003Gun() : SecondSupportGun(WeaponBulletId.S_Turret003, GameConstVal.WSFireTurret003)
{
    protected override void OnCreate()
    {
        base.OnCreate();
        FitBeamsToMuzzle();
    }

    protected override void Volley()
    {
        InstanceFireBulletEffect();
        InstanceNormalBullet(synScaleToEffect: true);
    }
}

/// <summary>A turret's gun that fires flames.</summary>
public sealed class S_FireTurret005Gun() : SecondSupportGun(WeaponBulletId.S_Turret005, GameConstVal.WSFireTurret005)
{
    protected override void Volley()
    {
        InstanceFireBulletEffect();
        InstanceNormalBullet();
    }
}

/// <summary>A turret's gun that fires lightning.</summary>
public sealed class S_FireTurret006Gun() : SecondSupportGun(WeaponBulletId.S_Turret006, GameConstVal.WSFireTurret006)
{
    protected override bool HasBeamRhythm => true;

    protected override void OnBeamShot() => ShowShot();
}

/// <summary>The rifle of a survivor who guards the camp.</summary>
public sealed class S_RoleTurretGun() : SecondSupportGun(WeaponBulletId.S_RoleTurretGun, "S_Soldier01")
{
    protected override void OnDisable()
    {
        base.OnDisable();
        m_FireTurret.PlayTurretAnim(GameConstVal.Idle, false);
    }
}
