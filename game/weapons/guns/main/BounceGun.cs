namespace Vornic.Weapon;

/// <summary>The bounce gun. Its balls jump from monster to monster. A super gun fires several in a row.</summary>
public sealed class BounceGun : MainGun
{
    const float FirstCharge = .8f;
    int m_CurFireCount;
    float m_ContinueFireTime;

    public override string WeaponName => GameConstVal.WBounceGun;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [WeaponBounceGunSkillCfg.BounceTimes[q]],
            Super: [WeaponBounceGunSkillCfg.ContinueFireTimes],
            Inlaid: [WeaponBounceGunSkillCfg.InlaidIncDodgeVal]
        );

    public override BaseInlaidSkill MakeInlaidSkill() => new BounceGunInlaidSkill();

    public override void Init(FightWeaponMgr? mgr)
    {
        base.Init(mgr);
        m_CurTime = FirstCharge * GetDtTime();
    }

    protected override void Fire()
    {
        base.Fire();
        m_ContinueFireTime = 0;
        if (m_CurFireCount > 0)
            m_CurFireCount--;
        else if (IsSuper)
            m_CurFireCount = WeaponBounceGunSkillCfg.ContinueFireTimes - 1;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (m_CurFireCount > 0 && (m_ContinueFireTime += BaseScene.GetDtTime()) > GetDtTime() * WeaponBounceGunSkillCfg.ContinueFireDtTime)
            Fire();
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = WeaponBounceGunSkillCfg.BounceTimes[m_RealWpnQuality];
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}

/// <summary>The skill values of the bounce gun: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponBounceGunSkillCfg
{
    public static readonly int[] BounceTimes = [1, 2, 4, 6, 8, 8];
    public const int ContinueFireTimes = 2; // super gun: shots in a row ...
    public const float ContinueFireDtTime = .35f; // ... and the delay between them, as a fraction of the interval
    public const float InlaidIncDodgeVal = 12;
}

public sealed class BounceGunInlaidSkill() : BuffInlaidSkill(BuffType.BounceIncDodge, WeaponBounceGunSkillCfg.InlaidIncDodgeVal);
