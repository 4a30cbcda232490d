namespace Vornic;

/// <summary>What the steps of the laser change, and what it gives a gun that it is laid into.</summary>
public static class WeaponLaserGunSkillCfg
{
    public static readonly float[] BulletWidth = [1, 1, 2, 3.5f, 5, 5];
    public static readonly double[] DamageInc = [0, .1, .15, .2, .3, .5];
    public const float DizzTime = .5f; // super
    public const float DamageInlaidInc = 1;
}
