/*
 * Registers builders for hit and death effects under their template paths. Register runs through
 * the table once and hands each group of names to All, which stores one delegate per path; the
 * nodes are made by Pooled from EffectParts, and Flame and Ice add parts of their own. The first
 * argument of Pooled names a particle effect, such as "shock" and "firecracker" in Shocks or "ice"
 * and "electric" in Splashes, so those names must stay in step with this table.
 */
using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>Pooled effects for hits and deaths.</summary>
static class Hits
{
    const string Weapon = "Prefabs/Effect/weapon/",
        Enemy = "Prefabs/Effect/enemy/",
        Common = "Prefabs/Effect/common/";
    /// <summary>
    /// Tints for effects that several weapons share, such as "hit" and "wave", so that one particle
    /// effect can serve them in different colours.
    /// </summary>
    const uint Lead = 0xffdf8a,
        Light = 0xff5a7a,
        Spark = 0x8fe4ff,
        Soul = 0xd08aff;

    [Registers]
    static void Register()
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
        All(() => Pooled("shock", .5f, light: 5, shake: .05f), Weapon, "eleccrossbow_attack");
        All(() => Pooled("ice", .8f, .8f), Weapon, "icecrossbow_hit", "icegrenade_hit");
        All(() => Pooled("ice", .9f, 1.5f), Weapon, "icegrenade_bingsui");
        All(() => Ice(1), Weapon, "icegrenade_bingdong");
        All(() => Ice(.8f), Weapon, "icegrenade_bingdong_ruo");
        All(Flame, Weapon, "firegun_hit", "fircrossbow_hit");
        All(() => Pooled("fire", 3, loops: true), Weapon, "fircrossbow_dimian");
        All(() => Pooled("mushroom_cloud", 3), Weapon, "mushroom_dimian");
        All(() => Pooled("wave", .5f, .6f, Spark), Weapon, "tornado_hit");
        All(() => Pooled("bubble_burst", .6f, .45f), Weapon, "bubble_hit");
        All(() => Pooled("bubble_burst", .6f), Weapon, "bubble_baozha");
        All(() => Pooled("wave", .5f, .9f, Spark), Weapon, "tornado_hit_s");
        All(() => Pooled("bubble_burst", .6f, 1.2f), Weapon, "bubble_baozha_s");

        All(() => Pooled("explosion", 1.1f, light: 9, shake: .3f), Weapon, "RPG_baodian");
        All(() => Pooled("firecracker", .7f, light: 5, shake: .07f), Weapon, "boomcrossbow_baozha", "boomcrossbow_death");
        // The same explosion as above at .7 of the size, with two thirds of the light and half of
        // the shake.
        All(() => Pooled("explosion", 1.1f, .7f, light: 6, shake: .15f), Weapon, "patriot_baozha", "patriot_baozha_wall", "laser_baozha");

        All(() => Pooled("death", 1), Common, "siwang_1");
        All(() => Pooled("crushed", 1, 1.15f, shake: .08f), Weapon, "Car_zhuangji");
        All(() => Pooled("dizzy", 2), Common, "xuanyun");
        All(() => Pooled("blood_green", 1, 1.3f), Enemy, "2007_death", "2007_death_2", "2007_death_3");
        All(() => Pooled("smoke", 1), Enemy, "shirenhua_huo_xiaoshi");
    }

    /// <summary>
    /// A method of its own because Reused has to be added to the node after Pooled has made it.
    /// </summary>
    static Node Flame()
    {
        var flame = Pooled("burning", .5f, loops: true);
        flame.Add<Reused>();
        return flame;
    }

    /// <summary>
    /// Gives every name the same delegate, not a finished node, so a builder must return a new tree
    /// whenever it is called. The path is plain concatenation: Weapon and "mg_Hit" give
    /// "Prefabs/Effect/weapon/mg_Hit", which is why the folders end with a slash.
    /// </summary>
    static void All(Func<Node> build, string folder, params ReadOnlySpan<string> names)
    {
        foreach (string name in names)
            Templates.Register(folder + name, build);
    }

    [Template(Common + "hit_number")]
    static Node HitNumber()
    {
        var number = new Node();
        number.Add<WorldText>();
        number.Add<HitNumber>(n => n.LiveTime = .55f);
        return number;
    }

    /// <summary>A block of ice around a monster.</summary>
    static Node Ice(float size)
    {
        // The size scales the block only; the "frozen" particles stay the same for both strengths.
        // The model is sculpted with y up, and the turn by -90 degrees about x takes its y to -z,
        // which is up in the scene.
        var ice = Pooled("frozen", 3);
        new Node("block", ice) { LocalAngles = new(-90, 0, 0), LocalScale = new(size) }.Add<Model>(m =>
            (m.ModelName, m.Alpha, m.Glow, m.CastsShadow) = ("ice_block", .62f, .3f, false)
        );
        return ice;
    }

    [Model("ice_block")]
    static Sculpt Block()
    {
        var s = new Sculpt().Detail(.06f, .03f).Blend(.005f).Paint(0x7fd4ff).Box(new(0, -.15f, 0), new(.44f, .64f, .40f), .06f, new(4, 20, 5));
        // Seven shards lean outwards, evenly spaced around the block: the foot is at radius .30,
        // the tip at .62. Since 3 and 7 share no factor, i * 3 % 7 gives 0, 3, 6, 2, 5, 1, 4, so
        // each tip has its own height, from .1 to about .53, and neighbours differ clearly.
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7 + .3f);
            s.Paint(i % 2 == 0 ? 0xd8f6ffu : 0x9fe4ffu)
                .Cone(new(.30f * cos, -.75f, .30f * sin), new(.62f * cos, .1f + .5f * (i * 3 % 7) / 7f, .62f * sin), .20f, .02f); // shards
        }
        return s;
    }
}
