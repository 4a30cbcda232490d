/*
 * Builds the desert's rocks, plants, bones and fence from simple painted shapes. Mesa fills a
 * whole lot with random columns of rock and is handed to Mesas as a delegate, while the Model
 * methods make single props whose variety comes from arithmetic on the loop index, so they look
 * the same each time. Paint and At stay in force until the next call, and several methods rely on
 * that. The strata colours are shared by the mesas, the rock, the stones and the fence.
 */
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>Plants, rocks and old fences of the desert.</summary>
static class Desert
{
    /// <summary>Layered red rocks.</summary>
    public static readonly Architecture Mesas = new("mesa", Mesa) { Hides = 3, Longest = 3 };

    public const uint Sand = 0x786444;
    const uint Green = 0x4a7050,
        Bone = 0xb8ac90;
    /// <summary>
    /// Mesa needs five entries, one for each of its possible layers. Static fields are set in
    /// textual order, so this is still null while Mesas is being constructed.
    /// </summary>
    static readonly uint[] strata = [0x644434, 0x7c5a40, 0x5c4036, 0x846448, 0x6c4c3a];

    // Columns of different heights and angles, so that the border between two rocks isn't visible.
    static Sculpt Mesa(Lot lot)
    {
        var (w, d, _, _, random) = lot;
        var s = Built().Paint(strata[2]).Box(V(0, .25f, 0), V(w, .25f, d), .1f); // foot
        // Columns stand 1.95 apart, but their lowest layer is at least 2.06 wide before it is
        // turned, so neighbours grow into each other. With w = 3 they stand near x -2, -.05 and
        // 1.9.
        for (float x = -w + 1; x < w; x += 1.95f)
        for (float z = -d + 1; z < d; z += 1.95f)
        {
            // Gives 2 to 5 layers, so i stays within the five strata.
            int layers = 2 + random.Next(4);
            // Moves the origin to the foot of this column; everything up to the next At is
            // relative to it.
            s.At(V(x + Any(.2f), 0, z + Any(.2f)), V(0, Any(45), 0));
            for (int i = 0; i < layers; i++)
                s.Paint(Brush.Mix(strata[i], Sand, random.NextSingle() * .3f))
                    .Box(
                        V(Any(.1f), .3f + i * .55f, Any(.1f)),
                        V(1.15f - i * .07f + Any(.12f), .32f, 1.05f - i * .07f + Any(.12f)),
                        .26f,
                        V(Any(4), Any(22), Any(4))
                    ); // a layer
            // The top layer ends at .3 + (layers - 1) * .55 + .32, which is .01 above this point,
            // so the flat ball of sand is half sunk in the rock. The tuft grows from the same
            // point.
            var top = V(Any(.4f), layers * .55f + .06f, Any(.4f));
            s.Paint(Sand).Ball(top, V(.75f, .12f, .6f)); // sand on top
            if (random.Next(4) == 0)
                for (int i = 0; i < 9; i++)
                    s.Paint(Green).Cone(top, top + V(Any(.4f), .35f, Any(.4f)), .06f, .01f); // a tuft
        }
        return s;

        // Gives a value from -most up to most; a draw of .75 with most = .4 becomes .2. Calls
        // share the lot's random sequence, so an added draw changes all later ones.
        float Any(float most) => (random.NextSingle() * 2 - 1) * most;
    }

    [Model("cactus_tall")]
    static Sculpt TallCactus()
    {
        var s = Built();
        Limb(default, 2.2f, .22f);
        // Each entry is the sideways reach of an arm, the height of its elbow and the length of
        // its upright part. The first arm ends at .9 + .8 = 1.7, below the trunk's 2.2.
        foreach (var (x, y, high) in (ReadOnlySpan<(float, float, float)>)[(.58f, .9f, .8f), (-.55f, 1.25f, .55f)])
        {
            s.Paint(Green).Cone(V(0, y - .1f, 0), V(x, y, 0), .14f, .15f).Ball(V(x, y, 0), .17f); // elbow
            Limb(V(x, y, 0), high, .15f);
        }
        return s.Paint(0xc86488).Ball(V(.05f, 2.42f, 0), V(.11f, .06f, .11f)); // flower

        void Limb(Vector3 foot, float high, float thick)
        {
            s.Paint(Green).Cone(foot, foot + V(0, high, 0), thick, thick).Ball(foot + V(0, high, 0), thick * 1.05f);
            for (int i = 0; i < 7; i++)
            {
                // Seven steps of .9 radians make 6.3, almost exactly a full circle. The ribs'
                // centres lie just inside the surface, so only a narrow ridge of each stands out.
                var aside = V(MathF.Sin(i * .9f), 0, MathF.Cos(i * .9f)) * thick * .95f;
                s.Paint(0x6c8c5c).Cone(foot + aside, foot + aside + V(0, high, 0), .03f, .03f); // a rib
            }
        }
    }

    [Model("prickly_pear")]
    static Sculpt PricklyPear()
    {
        var s = Built();
        for (int i = 0; i < 6; i++)
        {
            // The turn of 67 degrees spreads the pads around the origin, and later ones stand
            // further out. Their lower edge is .04 under the ground.
            s.At(default, V(0, i * 67, 0)).Paint(i % 2 == 0 ? Green : 0x5c7c54).Ball(V(.2f + i * .04f, .2f, 0), V(.2f, .24f, .07f)); // pad
            // The young pad has no Paint of its own and takes the colour of the pad below. At i =
            // 5 it sits at x .55 with its fruit at x .6.
            if (i % 2 == 1)
                s.Ball(V(.3f + i * .05f, .52f, 0), V(.16f, .19f, .06f)).Paint(0xa04868).Ball(V(.35f + i * .05f, .72f, 0), .06f); // a young cactus with fruit
        }
        return s;
    }

    [Model("agave")]
    static Sculpt Agave()
    {
        var s = Built();
        for (int i = 0; i < 15; i++)
        {
            // 2.4 radians is close to the golden angle, so no leaf lies right above another.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Outer leaves are long and low, inner ones short and steep: leaf 0 reaches .62 at
            // height .1, leaf 14 only .172 at about .34.
            float reach = .62f - i * .032f;
            s.Paint(i % 2 == 0 ? 0x4c746cu : 0x64887cu).Cone(V(sin, .3f, cos) * .08f, V(sin * reach, .1f + i * .017f, cos * reach), .09f, .008f); // a leaf
        }
        return s;
    }

    [Model("red_rock")]
    static Sculpt Rock()
    {
        var s = Built();
        // Layers are .3 high but only .26 apart, so they overlap despite the tilt of 3 degrees.
        // The fourth ends near 1.07, where the cap sits.
        for (int i = 0; i < 4; i++)
            s.Paint(strata[i]).Box(V(i % 2 * .08f, .14f + i * .26f, i * .04f), V(.85f - i * .13f, .15f, .7f - i * .1f), .11f, V(0, i * 27, 3)); // a layer
        return s.Paint(strata[0]).Ball(V(.05f, 1.08f, .1f), V(.24f, .14f, .2f)); // cap
    }

    [Model("red_stones")]
    static Sculpt Stones()
    {
        var s = Built();
        // Stones lie further out and get smaller with i: the sixth is .75 from the middle at .35
        // of the full size. The factor turns negative at i = 8, which limits the count. The
        // centres are at y = 0, so the stones are half buried.
        for (int i = 0; i < 6; i++)
            s.Paint(strata[i % 5])
                .Box(V(MathF.Sin(i * 2.4f), 0, MathF.Cos(i * 2.4f)) * i * .15f, V(.26f, .2f, .2f) * (1 - i * .13f), .05f, V(i * 9, i * 50, 12));
        return s;
    }

    /// <summary>Two units of an old cattle fence.</summary>
    [Model("ranch_fence")]
    static Sculpt Fence()
    {
        var s = Built().Paint(0x5c4c3c).Cone(V(-1, 0, 0), V(-.94f, 1.05f, .05f), .09f, .07f).Cone(V(.1f, 0, 0), V(-.02f, .85f, -.06f), .055f, .04f); // posts
        // Rails reach .05 beyond the two units, so that those of neighbouring pieces overlap in
        // spite of their slant.
        s.Paint(0x74644e).Box(V(0, .75f, .06f), V(1.05f, .055f, .04f), .01f, V(0, 0, 3)).Box(V(0, .38f, .06f), V(1.05f, .05f, .04f), .01f, V(0, 0, -4)); // rails
        return s.Paint(strata[0]).Box(V(-.8f, .04f, -.15f), V(.16f, .12f, .13f), .04f, V(10, 30, 0)); // a stone at the post
    }

    [Model("cattle_bones")]
    static Sculpt Bones()
    {
        var s = Built().Paint(Bone).Cone(V(0, .05f, -.9f), V(0, .05f, .4f), .03f, .05f); // spine
        s.Ball(V(0, .1f, .7f), V(.19f, .13f, .2f)).Cone(V(0, .1f, .75f), V(0, .06f, 1.1f), .12f, .07f); // skull
        return s.BothSides(
            (s, x) =>
            {
                // The paint must be set in here, because the first side ends with the eye's dark
                // colour.
                s.Paint(Bone)
                    .Cone(V(.14f * x, .14f, .62f), V(.42f * x, .18f, .6f), .05f, .04f)
                    .Cone(V(.42f * x, .18f, .6f), V(.52f * x, .3f, .82f), .04f, .01f); // horn
                // Each rib is two cones that share a joint at x .3, one going out from the spine
                // and one curving up. The tips sink from .38 to .26 towards the tail.
                for (int i = 0; i < 4; i++)
                    s.Cone(V(0, .05f, .2f - i * .22f), V(.3f * x, .12f, .16f - i * .22f), .03f, .03f)
                        .Cone(V(.3f * x, .12f, .16f - i * .22f), V(.26f * x, .38f - i * .04f, .12f - i * .22f), .03f, .012f); // a rib
                s.Paint(0x2a2220).Ball(V(.09f * x, .19f, .78f), .05f); // eye
            }
        );
    }

    /// <summary>The model's centre is at the origin, so that the tumbleweed can roll.</summary>
    [Model("tumbleweed")]
    static Sculpt Tumbleweed()
    {
        var s = Built();
        // The remainders shift the rings by up to about .06 and give radii from .2 to .38, so the
        // tangle looks irregular but keeps its middle near the origin.
        for (int i = 0; i < 12; i++)
            s.Paint(i % 2 == 0 ? 0x8c7448u : 0x665034u).Ring(V(i % 3 - 1, i % 2, i % 4 - 1.5f) * .03f, .2f + i % 4 * .06f, .014f, V(i * 47, i * 83, 0)); // a twig
        return s;
    }

    [Model("vulture")]
    static Sculpt Vulture()
    {
        var s = Built().Paint(0x342c2c).Ball(default, V(.13f, .1f, .32f)).Box(V(0, 0, -.38f), V(.13f, .015f, .13f), .01f); // body and tail
        s.Paint(Bone).Ball(V(0, .02f, .27f), .09f).Paint(0xb87068).Cone(V(0, .02f, .3f), V(0, 0, .52f), .055f, .025f); // ruff and head
        return s.BothSides(
            (s, x) =>
            {
                // Angles about y and z change sign with x, since a mirror image needs both
                // reversed.
                s.Paint(0x463a36).Box(V(.35f * x, .05f, .03f), V(.3f, .015f, .17f), .01f, V(0, -8 * x, 10 * x)); // wing
                // Feathers begin at .59, inside the wing that ends near .65, and fan out from -16
                // to 20 degrees.
                for (int i = 0; i < 4; i++)
                    s.Paint(0x262022).Box(V(.76f * x, .11f, .2f - i * .095f), V(.17f, .01f, .033f), 0, V(0, (i * 12 - 16) * x, 6 * x)); // a feather
            }
        );
    }
}
