namespace Vornic;

/// <summary>The bullets that are kept in the pool, and those loaded by a fixed path.</summary>
public static class BulletConfig
{
    const string HeroFolder = "Prefabs/Bullet/RoleBullet/",
        StageFolder = "Prefabs/Bullet/AlBullet/";

    public const string BulletCampExplode = "bullet_camp_explode";
    public const string Bullet_Extern = "bullet_extern";
    public const string Bullet_RobotSkill02 = "bullet_RobotSkill02";
    public const string Bullet_FlameThrower = "bullet_flamethrower";
    public const string Bullet_Firegun_s_vestigital = "bullet_firegun_s_vestigital";
    public const string Bullet_FireCrossbow_s_vestigital = "bullet_firecrossbow_s_vestigital";
    public const string Bubble_Explode_Water = "bubble_explode_water";
    public const string Bullet_UAV002 = "bullet_uav002";
    public const string Bullet_UWA = "bullet_uwa";
    public const string Bullet_Ak47 = "bullet_ak47";
    public const string Bullet_Ak47_S = "bullet_ak47_s";
    public const string Bullet_Mg = "bullet_mg";
    public const string Bullet_Mg_S = "bullet_mg_s";
    public const string Bullet_Scatter = "bullet_scatter";
    public const string Bullet_Scatter_S = "bullet_scatter_s";
    public const string Bullet_Tornado = "bullet_tornado";
    public const string Bullet_Tornado_S = "bullet_tornado_s";
    public const string Bullet_Dog = "bullet_dog";
    public const string Bullet_Dubble = "bullet_bubble";
    public const string Bullet_Rpg_Split = "bullet_rpg_split";
    public const string Bullet_Awp_Normal_Super = "bullet_awp_normal_super";
    public const string Bullet_Awp_Superl_Super = "bullet_awp_superl_super";
    public const string Bullet_Elecgun = "bullet_elecgun";
    public const string Bullet_Elecgun_S = "bullet_elecgun_s";
    public const string Bullet_Ak47_Super = "bullet_ak47_super";
    public const string Bullet_Ak47_s_Super = "bullet_ak47_s_super";

    // Loaded directly
    public const string Bullet_OilDrum = StageFolder + "bullet_oilDrum";
    public const string NinJaSkill3Bullet = HeroFolder + "NinJa_boomerange";
    public const string LasserXExplode = HeroFolder + "LasserXExplode";

    /// <summary>The template of each pooled bullet by its name.</summary>
    public static readonly IReadOnlyDictionary<string, string> BulletPath = new[]
    {
        BulletCampExplode,
        Bullet_Extern,
        Bullet_RobotSkill02,
        Bullet_FlameThrower,
        Bullet_Firegun_s_vestigital,
        Bullet_FireCrossbow_s_vestigital,
        Bubble_Explode_Water,
        Bullet_UWA,
        Bullet_UAV002,
        Bullet_Ak47,
        Bullet_Ak47_S,
        Bullet_Mg,
        Bullet_Mg_S,
        Bullet_Scatter,
        Bullet_Scatter_S,
        Bullet_Tornado,
        Bullet_Tornado_S,
        Bullet_Dog,
        Bullet_Dubble,
        Bullet_Rpg_Split,
        Bullet_Awp_Normal_Super,
        Bullet_Awp_Superl_Super,
        Bullet_Ak47_Super,
        Bullet_Ak47_s_Super,
        Bullet_Elecgun,
        Bullet_Elecgun_S,
    }.ToDictionary(name => name, name => (name == Bullet_FlameThrower ? StageFolder : HeroFolder) + name);
}
