namespace Vornic;

/// <summary>What the steps of the flame-thrower change, and what it gives a gun that it is laid into.</summary>
public static class WeaponFireGunSkillCfg
{
    public static readonly float[] BulletScale = [1, 1, 1.3f, 2, 3, 3];
    public const float NewFireDtTime = .33f; // super: seconds between flames left on the ground
    public const float NewFireLiveTime = 3;
    public const float NewFireAtkDtTime = .1f;
    public const double NewFireAtkParam = .6f; // the burning it gives, as a share of its damage
    public const float BuffTime = 1;
    public const float GenerateTurretDtTime = 23;
    public const float TurretKeepTime = 10;
    public const string TurretPath = "Prefabs/Support/S_Turret005";
}
