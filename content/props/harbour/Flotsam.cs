/*
 * Builds small harbour props as faceted sculpts from painted primitives, one builder method per
 * model name. A builder starts with an empty sculpt from Thing, chains shapes onto it and returns
 * it. Colour and placement stay in force until the next Paint or At, so the order of calls
 * matters, and builders that move the placement end by setting it back to default.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Small things on quays and piers. All of them are low enough to walk over.</summary>
static class Flotsam
{
    static Sculpt Thing() => new Sculpt().Faceted();

    [Model("rope_coil")]
    static Sculpt RopeCoil()
    {
        var s = Thing();
        // Integer division puts turns 0 to 3 in the lower layer, with radii .55, .435, .32 and
        // .205, and turns 4 and 5 in the upper one, with .5 and .385.
        for (int i = 0; i < 6; i++)
            s.Paint(i % 2 == 0 ? 0x9c8864u : 0x8a7654u).Ring(V(i / 4 * .04f, .06f + i / 4 * .1f, 0), .55f - i % 4 * .115f - i / 4 * .05f, .06f, V(90, 0, 0)); // a turn
        return s.Cone(V(.55f, .05f, 0), V(.72f, .05f, .6f), .055f, .055f).Cone(V(.72f, .05f, .6f), V(1.15f, .05f, .95f), .055f, .055f); // loose end
    }

    /// <summary>Spilt fish and their box.</summary>
    [Model("fish_spill")]
    static Sculpt FishSpill()
    {
        var s = Thing();
        s.Paint(0x3f7c98).Box(V(0, .15f, -.5f), V(.44f, .15f, .3f), .03f); // box
        s.Paint(0x8ca4ac).Box(V(0, .29f, -.5f), V(.38f, .02f, .24f), 0); // ice
        Fish(s, V(0, .33f, -.5f), 75);
        // The sine scatters the fish sideways within a reach that grows from .3 to 1, while z
        // rises evenly from .1 to 1.29.
        for (int i = 0; i < 8; i++)
            Fish(s, V(MathF.Sin(i * 2.4f) * (.3f + i * .1f), .05f, .1f + i * .17f), i * 67);
        return s;
    }

    /// <summary>
    /// Adds a fish that lies on its side, head towards its own z. It resets the placement at the
    /// end, so the caller's next shapes are back in the prop's space.
    /// </summary>
    static void Fish(Sculpt s, Vector3 at, float turn)
    {
        s.At(at, V(0, turn, 0)).Paint(0xa0b4bc).Ball(default, V(.09f, .045f, .26f)); // belly
        s.Paint(0x3c6478).Ball(V(.035f, .008f, 0), V(.07f, .045f, .25f)); // back
        s.BothSides((s, x) => s.Box(V(.05f * x, 0, -.3f), V(.03f, .012f, .09f), 0, V(0, -35 * x, 0))).At(default); // tail
    }

    [Model("anchor")]
    static Sculpt Anchor()
    {
        var s = Thing();
        s.Paint(0x84543c).Cone(V(0, .12f, -.9f), V(0, .12f, .8f), .11f, .08f).Ring(V(0, .12f, .98f), .17f, .05f, V(90, 0, 0)); // shank and ring
        s.BothSides(
            (s, x) =>
            {
                // The colour is set again here because the pass for the other side ends with the
                // darker stock.
                s.Paint(0x84543c).Cone(V(0, .12f, -.92f), V(.5f * x, .12f, -.75f), .11f, .09f); // arm
                s.Cone(V(.5f * x, .12f, -.75f), V(.76f * x, .12f, -.35f), .09f, .07f).Cone(V(.72f * x, .12f, -.42f), V(.84f * x, .12f, -.05f), .17f, .01f); // fluke
                s.Paint(0x54402f).Cone(V(0, .14f, .55f), V(.55f * x, .1f, .55f), .09f, .06f); // stock
            }
        );
        // x grows with the square of i but z evenly, so the chain curves away: the last link lies
        // at x = .9, z = 2.64.
        for (int i = 0; i < 9; i++)
            s.Paint(0x6c625c).Ring(V(i * i * .014f, .08f, 1.2f + i * .18f), .1f, .035f, V(i % 2 == 0 ? 90 : 50, i * 9, 0)); // chain
        return s;
    }

    /// <summary>Seagulls that stand on the ground.</summary>
    [Model("gulls_standing")]
    static Sculpt Gulls()
    {
        var s = Thing();
        foreach (var (x, z, turn) in (ReadOnlySpan<(float, float, float)>)[(0, 0, 70), (.75f, .45f, 230), (-.45f, .7f, 130)])
        {
            s.At(V(x, 0, z), V(0, turn, 0)).Paint(0xd8d8d0).Ball(V(0, .22f, 0), V(.11f, .1f, .2f)).Ball(V(0, .35f, .16f), .08f); // body and head
            s.Paint(0x8c969e).Ball(V(0, .26f, -.07f), V(.125f, .075f, .2f)).Paint(0x2c3038).Ball(V(0, .27f, -.27f), V(.05f, .025f, .1f)); // wings with dark tips
            s.Paint(0xd89830).Cone(V(0, .34f, .22f), V(0, .32f, .33f), .028f, .01f); // beak
            s.BothSides((s, side) => s.Cone(V(.04f * side, .02f, 0), V(.04f * side, .15f, 0), .015f, .015f)); // legs
        }
        return s.At(default);
    }

    /// <summary>A broken crate with melons.</summary>
    [Model("burst_crate")]
    static Sculpt BurstCrate()
    {
        var s = Thing();
        for (int i = 0; i < 8; i++)
        {
            s.At(default, V(0, i * 47, 0)).Paint(i % 2 == 0 ? 0x94704au : 0x80603eu);
            // The turn set above makes the z offset a distance from the centre: .45, .75 or 1.05,
            // each ring .04 higher than the one inside it.
            s.Box(V(0, .04f + i % 3 * .04f, .45f + i % 3 * .3f), V(.11f, .02f, .48f), 0, V(4, i * 23, 0)); // plank
        }
        for (int i = 0; i < 7; i++)
        {
            // A spiral: 2.4 radians is about 137.5 degrees, so neighbours point in well-spread
            // directions, while the distance grows from 0 to 1.44.
            s.At(V(MathF.Sin(i * 2.4f) * i * .24f, .18f, MathF.Cos(i * 2.4f) * i * .24f), V(0, i * 50, 0));
            // True for melons 2 and 5. The flesh is narrower than the rind but .01 thicker on both
            // faces, so a rim stays visible around it.
            if (i % 3 == 2)
                s.Paint(0x2f5c38).Disc(default, .21f, .08f, .03f, V(90, 0, 0)).Paint(0xa8504c).Disc(default, .17f, .09f, 0, V(90, 0, 0)); // half a melon
            else
                s.Paint(0x2f5c38).Ball(default, V(.19f, .18f, .25f)).Paint(0x588450).Ball(default, V(.07f, .195f, .25f)); // a whole striped melon
        }
        return s.At(default);
    }

    [Model("life_jackets")]
    static Sculpt LifeJackets()
    {
        var s = Thing();
        foreach (var (x, z, turn) in (ReadOnlySpan<(float, float, float)>)[(0, 0, 20), (1, .5f, -50)])
        {
            // The height .07 is half the jacket's thickness, so it rests on the ground.
            s.At(V(x, .07f, z), V(0, turn, 0)).Paint(0xb46434).BothSides((s, side) => s.Box(V(.15f * side, 0, 0), V(.13f, .07f, .28f), .06f)); // halves
            s.Ring(V(0, 0, .32f), .17f, .07f, V(90, 0, 0)); // collar
            s.Paint(0x2c3038).Box(V(0, 0, -.13f), V(.33f, .075f, .03f), 0).Paint(0xb0b0a8).Box(V(0, 0, .07f), V(.24f, .075f, .03f), 0); // belt and reflector
        }
        return s.At(default);
    }

    [Model("lobster_pots")]
    static Sculpt LobsterPots()
    {
        var s = Thing();
        foreach (var (x, z, turn) in (ReadOnlySpan<(float, float, float)>)[(0, 0, 10), (.85f, .25f, -25)])
        {
            s.At(V(x, 0, z), V(0, turn, 0)).Paint(0x7c6444).Box(V(0, .03f, 0), V(.32f, .03f, .46f), 0); // floor
            // The centre is lower than the radius, so the bottom of the drum is buried and only an
            // arch shows.
            s.Paint(0x24443e).Disc(V(0, .1f, 0), .27f, .4f, .02f); // netting
            for (int i = -1; i <= 1; i++)
                s.Paint(0x9c8864).Ring(V(0, .1f, i * .4f), .29f, .03f); // hoop
            s.Cone(V(0, .39f, -.42f), V(0, .39f, .42f), .025f, .025f); // ridge
        }
        // A lobster that has escaped.
        s.At(V(-.6f, .07f, .75f), V(0, -50, 0)).Paint(0xa04834).Ball(default, V(.09f, .06f, .26f)).Ball(V(0, 0, -.28f), V(.12f, .02f, .07f)); // body and tail
        s.BothSides((s, x) => s.Cone(V(.05f * x, 0, .12f), V(.2f * x, 0, .25f), .025f, .025f).Ball(V(.2f * x, 0, .36f), V(.07f, .04f, .13f))); // claws
        return s.At(default);
    }
}
