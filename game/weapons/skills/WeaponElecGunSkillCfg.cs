namespace Vornic;

/// <summary>What the steps of the lightning gun change, and what it gives a gun that it is laid into.</summary>
public static class WeaponElecGunSkillCfg
{
    public static readonly int[] LinkMonster = [1, 2, 3, 5, 7, 7]; // how many more the current jumps to
    public const float InCreaseDamageCount = 4; // super: from so many monsters on ...
    public const float InCreaseDamageParam = 1; // ... each takes so much more
    public const float GenerateTurretDtTime = 23;
    public const float TurretKeepTime = 10;
    public const string TurretPath = "Prefabs/Support/S_Turret006";
}
