namespace Vornic;

/// <summary>What the steps of the machine gun change, and what it gives a gun that it is laid into.</summary>
public static class WeaponMGGunSkillCfg
{
    public static readonly int[] BaseBulletCount = [4, 4, 5, 6, 7, 7]; // side by side
    public const int IncFireCountTimes = 1;
}
