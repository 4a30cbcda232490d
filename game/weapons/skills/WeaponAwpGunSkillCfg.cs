namespace Vornic;

/// <summary>What the steps of the sniper rifle change, and what it gives a gun that it is laid into.</summary>
public static class WeaponAwpGunSkillCfg
{
    public static readonly int[] ExpodeBulletInterval = [-1, 10, 8, 6, 4, 4]; // every n-th shot is a power shot; -1: none
    public const float ExpodeBulletDamageParam = 3;
    public const float KillBRate = 45; // super: percent to kill a normal monster outright
    public const float InlaidKillBRate = 25;
}
