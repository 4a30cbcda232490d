/*
 * Maps bullet names to template paths, so that code can ask for a bullet by a short name.
 * BulletCacheMgr looks a name up in BulletPath when its pool has no live bullet to hand out. The
 * map is built from Templates.Paths on first use and then kept, so paths registered later don't
 * appear in it.
 */
namespace Vornic;

/// <summary>The bullets that the code refers to by name, and the paths of all registered bullets.</summary>
public static class BulletConfig
{
    const string HeroFolder = "Prefabs/Bullet/RoleBullet/",
        StageFolder = "Prefabs/Bullet/AlBullet/";

    /// <summary>
    /// These values are keys of BulletPath, so each has to equal the last segment of a template's
    /// path, case included; a name without a template fails only when it is looked up.
    /// </summary>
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

    // Loaded by their path
    public const string Bullet_OilDrum = StageFolder + "bullet_oilDrum";
    /// <summary>
    /// A full path isn't a key of BulletPath, as the keys contain no slash.
    /// </summary>
    public const string NinJaSkill3Bullet = HeroFolder + "NinJa_boomerange";
    public const string LasserXExplode = HeroFolder + "LasserXExplode";

    /// <summary>
    /// The key is what follows the last slash: HeroFolder + "LasserXExplode" gives
    /// "LasserXExplode". Two templates with the same last segment, even in different folders, make
    /// ToDictionary throw.
    /// </summary>
    static readonly Lazy<IReadOnlyDictionary<string, string>> paths = new(() =>
        Templates.Paths.Where(path => InFolder(path, HeroFolder) || InFolder(path, StageFolder)).ToDictionary(path => path[(path.LastIndexOf('/') + 1)..])
    );

    /// <summary>The template path of each bullet, by the bullet's name. Contains all bullets registered in the two folders.</summary>
    public static IReadOnlyDictionary<string, string> BulletPath => paths.Value;

    /// <summary>
    /// Ignores case, unlike the lookup by name, and accepts subfolders too.
    /// </summary>
    static bool InFolder(string path, string folder) => path.StartsWith(folder, StringComparison.OrdinalIgnoreCase);
}
