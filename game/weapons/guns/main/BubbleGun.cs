namespace Vornic.Weapon;

/// <summary>The bubble gun. It fires its bubbles one after the other, each in another direction around the barrel.</summary>
public sealed class BubbleGun : SpreadGun
{
    public override string WeaponName => GameConstVal.WBubbleGun;
    public override SkillNumbers Numbers =>
        new(Normal: q => [WeaponBubbleGunSkillCfg.BaseCount[q]], Super: [], Inlaid: [Percent(WeaponBubbleGunSkillCfg.InlaidPropBuffIncTime)]);
    protected override float Gap => GetDtTime() * WeaponBubbleGunSkillCfg.ContinueFireDtTime;

    public override BaseInlaidSkill MakeInlaidSkill() => new BubbleInlaidSkill();

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_BaseCount = WeaponBubbleGunSkillCfg.BaseCount[m_RealWpnQuality];
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = IsSuper ? 1 : 0;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}

/// <summary>The skill values of the bubble gun: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponBubbleGunSkillCfg
{
    public static readonly int[] BaseCount = [1, 2, 3, 4, 5, 5]; // bubbles per shot
    public const float DecreaseSpeedVal = -.6f;
    public const float DecreaseSpeedValTime = .3f;
    public const float ContinueFireDtTime = .15f; // the delay between two bubbles, as a fraction of the interval
    public const float BubbleExplodeDamageParam = .5f;
    public const float BubbleWaterLiveTime = 3;
    public const float InlaidPropBuffIncTime = .6f;
}

public sealed class BubbleInlaidSkill() : BuffInlaidSkill(BuffType.BubbleIncPropBuffTime, WeaponBubbleGunSkillCfg.InlaidPropBuffIncTime);
