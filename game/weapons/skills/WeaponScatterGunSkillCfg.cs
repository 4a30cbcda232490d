namespace Vornic;

/// <summary>What the steps of the scatter gun change, and what it gives a gun that it is laid into.</summary>
public static class WeaponScatterGunSkillCfg
{
    public static readonly int[] BaseBulletCurve = [4, 4, 5, 6, 7, 7]; // lines of the fan
    public const double MaxDamageMultiple = 2; // super: on top of each hit ...
    public const double MaxHpDamageParam = .07; // ... up to this share of full health
    public const int IncFireCurve = 1;
}
