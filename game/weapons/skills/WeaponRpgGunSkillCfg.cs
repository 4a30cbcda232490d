namespace Vornic;

/// <summary>What the steps of the rocket launcher change, and what it gives a gun that it is laid into.</summary>
public static class WeaponRpgGunSkillCfg
{
    public static readonly float[] FireBuffTime = [0, 1.2f, 1.4f, 2, 3, 3];
    public const float FireBuffDamageParam = .15f;
    public const float FireBuffDamageDtTime = .1f;
    public const double SplitBulleDamageMultiple = .3f;
    public const float SplitFireBuffDamageParam = .3f;
    public const int BulletSplitCount = 3; // super: bomblets of an explosion
    public const float SplitExplodeMinTime = .2f;
    public const float SplitExplodeMaxTime = .3f;
    public const float SplitMaxRadio = 3;
    public const float SplitMinRadio = 2;
    public const float CritIncVal = 20;
}
