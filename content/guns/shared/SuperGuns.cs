using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>The last step gives each gun a new trick, and some tricks are worth far more than others. A factor on the hit evens that out.</summary>
static class SuperGuns
{
    static readonly Dictionary<WeaponBulletId, float> hits = new()
    {
        [weapon_laser_s] = 1.41f,
        [weapon_rpg_s] = 1.34f,
        [weapon_mg_s] = .72f,
        [weapon_scatter_s] = .36f,
        [weapon_firegun_s] = .76f,
        [weapon_laserX_s] = .6f,
        [weapon_awp_s] = 1.62f,
        [weapon_elecgun_s] = 1.25f,
        [weapon_shotgun_s] = 1.09f,
        [weapon_bouncegun_s] = .91f,
        [weapon_firecrossbow_s] = .88f,
        [weapon_icecrossbow_s] = 1.57f,
        [weapon_elecrossbow_s] = 1.21f,
        [weapon_crossbow_s] = .6f,
        [weapon_patriot_s] = .5f,
        [weapon_tornado_s] = 1.32f,
        [weapon_boomcrossbow_s] = .37f,
        [weapon_bubble_s] = 1.8f,
    };

    /// <summary>It is 1 for the rifle, which is the measure, and for every plain gun.</summary>
    public static float Hit(WeaponBulletId id) => hits.GetValueOrDefault(id, 1);
}
