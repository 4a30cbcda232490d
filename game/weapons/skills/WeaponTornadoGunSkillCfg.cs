namespace Vornic;

/// <summary>What the steps of the tornado gun change, and what it gives a gun that it is laid into.</summary>
public static class WeaponTornadoGunSkillCfg
{
    public static readonly float[] FireSpeedIncrease = [0, .04f, .07f, .1f, .12f, .12f]; // gained with each hit
    public const float InCreaseFireSpeedBuffTime = 1;
    public const float InMaxCreaseFireSpeed = .6f;
    public const int LinkTimes = 2; // super: how many more a hit jumps to
    public const double LinkDamageParam = 1;
    public const string LinkBulletPath = "Prefabs/Bullet/RoleBullet/bullet_tornadopop_s";
    public const float InlaidIncSpeed = .16f;
}
