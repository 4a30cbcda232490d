namespace Vornic;

/// <summary>What the steps of the heavy laser change, and what it gives a gun that it is laid into.</summary>
public static class WeaponLaserXGunSkillCfg
{
    public static readonly int[] ExplodeBulletInterval = [-1, 10, 8, 6, 4, 4]; // every n-th shot is reinforced; -1: none
    public const float SuperDamage = 6;
    public const float NormalDamage = 3;
    public const float GenerateTurretDtTime = 23;
    public const float TurretKeepTime = 10;
    public const string TurretPath = "Prefabs/Support/S_Turret003";
}
