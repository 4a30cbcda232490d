using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>Effects that are kept in the pool: where shots strike and monsters end.</summary>
static class Hits
{
    const string Weapon = "Prefabs/Effect/weapon/", Enemy = "Prefabs/Effect/enemy/", Common = "Prefabs/Effect/common/";
    const uint Lead = 0xffdf8a, Light = 0xff5a7a, Spark = 0x8fe4ff, Frost = 0xb8f0ff, Leaf = 0xa8f05a, Soul = 0xd08aff;

    public static void Register()
    {
        All(() => Pooled("hit_spark", .4f), Weapon, "ak47_Hit");
        All(() => Pooled("hit_spark", .4f, 1.35f), Weapon, "ak47_Hit_s");
        All(() => Pooled("hit_spark", .4f, .8f), Weapon, "mg_Hit");
        All(() => Pooled("hit_pellet", .4f, 1.1f), Weapon, "scatter_Hit");
        All(() => Pooled("hit_power", .5f, light: 3, shake: .05f), Weapon, "ak47_Hit_2");
        All(() => Pooled("hit_power_red", .5f, 1.3f, light: 4, shake: .07f), Weapon, "ak47_Hit_3");
        All(() => Pooled("hit", .4f, tint: Lead), Weapon, "UAV_hit", "UAV002_hit", "robot001_hit", "crossbow_hit", "boomerang_hit", "bouncegun_hit");
        All(() => Pooled("hit", .4f, 1.35f, Lead), Weapon, "awp_hit", "maniac_hit", "dog_hit");
        All(() => Pooled("hit", .45f, 1.9f, Lead, shake: .06f), Weapon, "awp_hit_2");
        All(() => Pooled("hit", .4f, 1.2f, Light), Weapon, "laser_Hit", "laser_Hit_s");
        All(() => Pooled("hit", .4f, 1.3f, Soul), Weapon, "deathwalker_hit");
        All(() => Pooled("electric", .5f), Weapon, "elecgun_hit", "elecgun_pic_hit", "eleccrossbow_hit");
        All(() => Pooled("electric", .5f, 2, light: 4), Weapon, "eleccrossbow_attack");
        All(() => Pooled("ice", .8f, .8f), Weapon, "icecrossbow_hit", "icegrenade_hit");
        All(() => Pooled("ice", .9f, 1.5f), Weapon, "icegrenade_bingsui");
        All(() => Pooled("frozen", 3), Weapon, "icegrenade_bingdong");
        All(() => Pooled("frozen", 3, .7f), Weapon, "icegrenade_bingdong_ruo");
        All(() => Pooled("burning", .5f, loops: true), Weapon, "firegun_hit", "fircrossbow_hit");
        All(() => Pooled("fire", 3), Weapon, "fircrossbow_dimian");
        All(() => Pooled("poison", 3), Weapon, "mushroom_dimian");
        All(() => Pooled("wave", .5f, .6f, Spark), Weapon, "bubble_baozha", "tornado_hit");
        All(() => Pooled("wave", .5f, .9f, Spark), Weapon, "bubble_baozha_s", "tornado_hit_s");

        All(() => Pooled("explosion", 1.1f, light: 9, shake: .3f), Weapon, "RPG_baodian", "hgrenade_baozha", "boomcrossbow_baozha");
        All(() => Pooled("explosion", 1.1f, .7f, light: 6, shake: .15f), Weapon, "patriot_baozha", "patriot_baozha_wall", "laser_baozha", "boomcrossbow_death");

        All(() => Pooled("death", 1), Common, "siwang_1");
        All(() => Pooled("crushed", 1, 1.15f, shake: .08f), Weapon, "Car_zhuangji");
        All(() => Pooled("dizzy", 2), Common, "xuanyun");
        All(() => Pooled("blood_green", 1, 1.3f), Enemy, "2007_death", "2007_death_2", "2007_death_3");
        All(() => Pooled("death", 1, 1.4f), Enemy, "2001_death");
        All(() => Pooled("wave", .6f, 1.2f, Leaf), Enemy, "2014_skill01");
        All(() => Pooled("smoke", 1), Enemy, "shirenhua_huo_xiaoshi");
    }

    static void All(Func<Node> build, string folder, params ReadOnlySpan<string> names) { foreach (string name in names) Templates.Add(folder + name, build); }
}
