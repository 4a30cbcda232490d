namespace Vornic;

/// <summary>What the steps of the shotgun change, and what it gives a gun that it is laid into.</summary>
public static class WeaponShotGunSkillCfg
{
    public static readonly int[] CurveCount = [4, 2, 3, 4, 6, 6]; // lines of the fan
    public const float InCreaseDamageParam = .4f; // super: more damage near the hero
    public const float Angle = 50; // of the whole fan
    public const float IncDamageSqrDis = 9; // near: the square of the distance
    public const float CritIncDamage = 1;
}
