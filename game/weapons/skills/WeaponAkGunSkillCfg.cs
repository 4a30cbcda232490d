namespace Vornic;

/// <summary>What the steps of the assault rifle change, and what it gives a gun that it is laid into.</summary>
public static class WeaponAkGunSkillCfg
{
    public static readonly int[] ExplodeBulletInterval = [-1, 12, 10, 8, 6, 6]; // every n-th shot is a power shot; -1: none
    public const double MaxNormalDamageMultiple = 4; // power shot of a plain gun
    public const double MaxNormalHpDamageParam = 0; // 0: the super power shot has no bound
    public const double MaxDamageMultiple = 10; // power shot of a super gun, on top
    public const double MaxHpDamageParam = .6; // only told to the player
    public const float GenerateTurretDtTime = 23;
    public const float TurretKeepTime = 10;
    public const string TurretPath = "Prefabs/Support/S_FireTurret";
}
