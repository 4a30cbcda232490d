/*
 * Builds an enemy who aims a pistol and fires a single shot. Shape puts the pistol on the right
 * forearm, Moves supplies the aiming clip, and Build passes one muzzle node to the act and draws
 * the lane from it. The firing time of 2 seconds appears in both Moves and Build and has to stay
 * the same.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.Gaits;
using static Vornic.Content.Missiles;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The shopping centre's guard. His red laser line follows the hero for two seconds, then he fires a slow bullet along it.</summary>
static class Watchman
{
    /// <summary>
    /// Reach is both the range of the shot and the length of the lane, so the warning ends where
    /// the bullet does.
    /// </summary>
    const float Size = 1.15f,
        Reach = 8;

    [Model("dead_watchman")]
    static Sculpt Shape()
    {
        const uint skin = 0x88ac68,
            black = 0x2a2a34;
        var s = Body(new(skin, 0xe0d0a0, black, 0x1e1e24) { Bulk = 1.2f, Eyes = 0xff4a20 }).BareRibs(skin, 1.2f);
        // The same colour as the second one given to Body, so the paunch blends into the clothes.
        s.On("Chest").Blend(.06f).Paint(0xe0d0a0).Ball(V(0, .8f, .08f), V(.22f, .18f, .2f)); // paunch
        s.Blend(.003f).Paint(0xf0c830, .4f).Ball(V(-.11f, 1, .17f), .05f); // badge
        s.On("Head")
            .Blend(.004f)
            .Paint(black)
            .Disc(V(0, 1.56f, 0), .24f, .045f, .04f, V(80, 0, 8))
            .Box(V(0, 1.47f, .23f), V(.14f, .02f, .09f), .018f, V(14, 0, 0)); // cap
        s.Paint(0xff3a2a, 1.6f).Ball(V(0, 1.64f, 0), V(.08f, .09f, .08f)); // warning light on the cap
        // The barrel spans x = .69 to 1.07. The grip overlaps its rear end from below, so the two
        // boxes form one piece.
        return s.On("ForeR")
            .Paint(0xc0c4cc)
            .Box(V(.88f, 1.13f, 0), V(.19f, .05f, .04f), .015f)
            .Paint(0x2a2428)
            .Box(V(.73f, 1.05f, 0), V(.045f, .09f, .04f), .015f); // pistol
    }

    [ClipSet("dead_watchman")]
    static ClipSet Moves() => Walks(1.9f, Size, Lurch).Timed("skill01", 2.5f, (p, s) => AimAndFire(p, s, 2));

    [Template("Prefabs/Monster/Enemy2005")]
    static Node Build()
    {
        var root = Enemy<Monster2005>("dead_watchman", "dead_watchman", Size, .38f, set: m => m.Weight = 2);
        var muzzle = root.Muzzle(1.3f, 1.5f);
        var act = root.Add<AIDesertEagleAct>(a =>
        {
            (a.m_BulletPrefab, a.m_FireEffectPrefab, a.FirePoint) = (Shot("hot_slug", 9, Reach), Single("muzzle").Loud("dead_pistol"), muzzle);
            (a.DtTime, a.m_AnimTime, a.Cry) = (1.2f, 2.45f, "dead_whistle");
        });
        // The 2s repeat the firing time passed to AimAndFire.
        muzzle.Lane(act, Reach, .16f, 2, 2);
        return root;
    }
}
