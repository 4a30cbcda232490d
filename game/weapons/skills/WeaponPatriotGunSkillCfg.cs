namespace Vornic;

/// <summary>What the steps of the missile launcher change, and what it gives a gun that it is laid into.</summary>
public static class WeaponPatriotGunSkillCfg
{
    public static readonly int[] BaseCount = [1, 2, 3, 4, 5, 5]; // missiles of a shot
    public const float PatrotUnjuryTime = 9999;
    public const float DamageVal = .8f; // super: each hit makes the target take so much more ...
    public const float MaxDamageVal = 3; // ... up to this
    public const float ContinueFireDtTime = .15f;
    public const float BossDamageInc = 1.35f;
}
