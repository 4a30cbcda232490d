namespace Vornic;

/// <summary>What the steps of the bounce gun change, and what it gives a gun that it is laid into.</summary>
public static class WeaponBounceGunSkillCfg
{
    public static readonly int[] BounceTimes = [1, 2, 4, 6, 8, 8];
    public const int ContinueFireTimes = 2; // super: shots in a row ...
    public const float ContinueFireDtTime = .35f; // ... so much of an interval apart
    public const float InlaidIncDodgeVal = 12;
}
