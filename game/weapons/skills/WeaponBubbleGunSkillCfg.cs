namespace Vornic;

/// <summary>What the steps of the bubble gun change, and what it gives a gun that it is laid into.</summary>
public static class WeaponBubbleGunSkillCfg
{
    public static readonly int[] BaseCount = [1, 2, 3, 4, 5, 5]; // bubbles of a shot
    public const float DecreaseSpeedVal = -.6f;
    public const float DecreaseSpeedValTime = .3f;
    public const float ContinueFireDtTime = .15f; // share of the interval between them
    public const float BubbleExplodeDamageParam = .5f;
    public const float BubbleWaterLiveTime = 3;
    public const float InlaidPropBuffIncTime = .6f;
}
