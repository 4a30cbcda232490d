/*
 * Builds a rider and a moped as two models that RoadDead.Build joins at the root bone. Build then
 * picks the explosion for the death, and Moves adds a riding clip to the usual ones. Ride has to
 * keep the hands and legs where the moped's handlebar and footboard are, so a change to one calls
 * for a check of the other.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A monster that comes down the road fast on a moped, which explodes.</summary>
static class Roadhog
{
    [Template("Prefabs/Monster/Enemy0002")]
    static Node Build()
    {
        // The dust starts at z -.7, just behind the tail, which ends at -.66.
        var root = RoadDead.Build("dead_roadhog", "dead_roadhog_moped", "Root", 1.1f, .5f, V(.15f, .3f, -.7f));
        root.Get<Monster>()!.Deadth = EffectConfig.Patriot_Hit;
        return root;
    }

    [ClipSet("dead_roadhog")]
    static ClipSet Moves() => Walks(3).Add("run", .9f, Ride, loops: true);

    static void Ride(Pose p, float t)
    {
        // The slow beat sways the body sideways, and the one at five times the rate gives the
        // small jolts of the road.
        p.BodyOffset = V(.06f * Beat(t), .08f + .015f * Beat(t * 5), 0);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (V(.15f, 0, .06f * Beat(t)), V(.3f, 0, 0), V(-.4f, 0, .25f * Beat(t + .2f)), V(.7f, 0, 0));
        // The arms reach forward to the handlebar, and both legs get the same bent pose, as nobody
        // steps while riding.
        Arms(p, V(-.1f, 1.1f, -.1f), V(0, .3f, 0));
        (p["LegR"], p["LegL"], p["ShinR"], p["ShinL"]) = (V(-1.2f, 0, .35f), V(-1.2f, 0, .35f), V(1.1f, 0, 0), V(1.1f, 0, 0));
    }

    [Model("dead_roadhog")]
    static Sculpt Shape()
    {
        var s = Body(new(0x84a864, 0x3a3640, 0x34405a, 0x26242a) { Bulk = 1.15f })
            .BareShoulder(0x84a864, -1, 1.15f)
            .BareShoulder(0x84a864, 1, 1.15f)
            .Spine(1.15f);
        // Four spikes from front to back. Their tips move back by .15 a step and their roots by
        // .09, so the crest fans out: the first tip is at z .2, the last at -.25.
        for (int i = 0; i < 4; i++)
            s.On("Head").Blend(.01f).Paint(0xe8408a).Cone(V(0, 1.52f, .14f - i * .09f), V(0, 1.74f - i * .02f, .2f - i * .15f), .05f, .02f); // crest
        return s;
    }

    [Model("dead_roadhog_moped")]
    static Sculpt Moped()
    {
        const uint paint = 0x38b0b8;
        // The whole moped is lowered by .08 against the root bone, so the heights below are
        // measured from its wheels.
        var s = new Sculpt().Detail(.045f).At(V(0, -.08f, 0));
        // The wheel centres are at y .2 with radius .2, so both touch zero in the moped's own
        // frame.
        foreach (float z in (ReadOnlySpan<float>)[-.42f, .66f])
            s.Blend(.004f).Paint(0x24242a).Disc(V(0, .2f, z), .2f, .07f, .05f, V(0, 90, 0)); // wheels
        s.Blend(.05f).Paint(paint).Ball(V(0, .4f, -.3f), V(.22f, .18f, .36f)).Box(V(0, .2f, .2f), V(.2f, .035f, .3f), .03f); // tail and footboard
        s.Box(V(0, .56f, .52f), V(.24f, .34f, .04f), .04f, V(-10, 0, 0)).Ball(V(0, .38f, .68f), V(.12f, .08f, .2f)); // apron and mudguard
        // The first cone is the bar across, and the second the stem that meets its middle at (0,
        // 1, .56).
        s.Blend(.005f).Paint(0xb8bcc4).Cone(V(-.3f, 1, .56f), V(.3f, 1, .56f), .035f, .035f).Cone(V(0, .85f, .48f), V(0, 1, .56f), .04f, .04f); // handlebar
        return s.Paint(0xfff0b0, 2).Ball(V(0, .98f, .63f), .09f);
    }
}
