/*
 * Defines the rocket launcher, plain and super, with its rockets, a bomblet, the smoke trail and
 * the sound. The carried guns name their bullets and "rpg_fire" by string, and those strings must
 * match the keys registered further down. Rocket joins a flying part and its blast, and the
 * callback gives the flying part its hull and trail. The bomblet does without a flying part: its
 * node is the blast itself.
 */
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Rockets;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Content.Weapons;

namespace Vornic.Content;

/// <summary>The rocket launcher, which fires one rocket at a time.</summary>
static class RocketLauncher
{
    /// <summary>
    /// The point at z .58 lies just ahead of the warhead's tip at .56, on the tube's axis at y .02.
    /// Keep it there if the shape changes.
    /// </summary>
    static readonly Build Handling = new("rpg", V(0, .02f, .58f), .26f, 12, .50f, 1.30f, .14f) { Fire = Back };

    [Template("Prefabs/Weapon/weapon_rpg"), Strength(61, Super = .95f)]
    static Node Carried() => Gun<RocketGun>(Handling, "bullet_rpg", "rpg_fire", range: 4.3f, charge: .8f);

    [Template("Prefabs/Weapon/weapon_rpg_s")]
    static Node SuperCarried() => Gun<RocketGun>(Handling, "bullet_rpg_s", "rpg_fire", range: 4.2f, charge: .8f, super: true);

    [Model("rpg")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0x5f6b3c).Cone(V(0, .02f, -.34f), V(0, .02f, .26f), .040f, .040f); // tube
        s.Paint(Wood).Cone(V(0, .02f, -.14f), V(0, .02f, .06f), .050f, .050f); // sleeve
        // This cone runs backwards, from z -.34 to -.45, and widens from .042 to .070 into a
        // funnel for the exhaust.
        s.Paint(0x5f6b3c).Cone(V(0, .02f, -.34f), V(0, .02f, -.45f), .042f, .070f).Grip(0).Grip(.14f); // exhaust
        s.Paint(0xd8452c).Cone(V(0, .02f, .30f), V(0, .02f, .42f), .050f, .066f); // warhead
        s.Cone(V(0, .02f, .42f), V(0, .02f, .56f), .066f, .010f);
        // At z .41 the warhead is about .0647 in radius, so a ring of .064 hugs its surface. Move
        // the band and its radius has to follow the cone.
        s.Paint(0xf4e2b0).Ring(V(0, .02f, .41f), .064f, .009f); // band
        s.Paint(Dark).Box(V(-.06f, .07f, .04f), V(.014f, .03f, .03f), .006f); // sight
        return s;
    }

    /// <summary>
    /// The plain and the super rocket use the same hull and trail. The callback makes a new hull
    /// for each template, so they don't share one node.
    /// </summary>
    [Template(BulletFolder + "bullet_rpg")]
    static Node Bullet() => Rocket<RpgBulletNew, RpgExplodeNew>(15, .22f, 1, EffectConfig.RPG_Hit, b => b.BulletEffect = Hull("shot_rocket", "rocket_trail"));

    [Template(BulletFolder + "bullet_rpg_s")]
    static Node SuperBullet() =>
        Rocket<RpgBulletNew, RpgExplodeNew>(16, .19f, 1, EffectConfig.RPG_Hit, b => b.BulletEffect = Hull("shot_rocket", "rocket_trail"));

    [Template(BulletFolder + "bullet_rpg_split")]
    static Node Bomblet()
    {
        // Blast and collider sit on one node, so the bomblet needs no child that is woken later.
        // The trigger circle has a radius of .15.
        var node = Bullets.Bare<RpgExplodeNew_Split>(b => Blast(b, EffectConfig.Patriot_Hit, "small_blast"));
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .15f));
        return node;
    }

    [Model("shot_rocket")]
    static Sculpt RocketShape()
    {
        var s = Guns.Gun();
        s.Paint(0x5f6b3c).Cone(V(0, 0, -.16f), V(0, 0, .06f), .028f, .034f); // body
        // The warhead starts at .050 where the body ends at .034, which leaves a visible ledge.
        // Its own two cones meet at z .13 with .062 each.
        s.Paint(0xd8452c).Cone(V(0, 0, .06f), V(0, 0, .13f), .050f, .062f).Cone(V(0, 0, .13f), V(0, 0, .26f), .062f, .010f); // warhead
        s.Paint(0xf4e2b0).Ring(V(0, 0, .12f), .060f, .010f); // band
        // Two flat boxes cross at the tail, one wide in x and the next tall in y.
        s.Paint(Guns.Dark).Box(V(0, 0, -.14f), V(.075f, .006f, .035f), .004f); // fins
        s.Box(V(0, 0, -.14f), V(.006f, .075f, .035f), .004f);
        return s;
    }

    [ParticleEffect("rocket_trail")]
    static ParticleEffect RocketTrail => Smoke(75, .22f);

    /// <summary>
    /// The list of tones is mixed first by order of layers, and the values in braces then hold for
    /// the recipe as a whole, not for a single layer.
    /// </summary>
    [Sound("rpg_fire")]
    static SoundRecipe ShotSound() =>
        new(Crack(-4, 1500, .05f), Thump(2, 140, .24f), Bark(-2, 520, .16f), Body(2, 420, .4f), Whoosh(-5, 500, 1900, .7f, .02f), Tail(-9, 1500, .6f))
        {
            Distortion = 1.3f,
            Variants = 3,
            Gain = -1.5f,
        };
}
