/*
 * Builds the larger harbour props, from bollards and containers to a crane, boats and pieces of a
 * freighter, as faceted sculpts. Each model name leads to one builder, and where a Model attribute
 * carries a colour, the builder receives it as paint, so one shape serves several names. Container
 * and Skip share the shell made by Box and add their own top. Colour set by Paint, and placement
 * set by At, hold for the following shapes, so moving a line can recolour or displace what comes
 * after it. Where details lie on a surface, offsets of a few hundredths keep them from sinking
 * into it.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The things on quays and in the water beside them. Everything stands on y = 0 and looks along z.</summary>
static class HarbourThings
{
    static Sculpt Thing() => new Sculpt().Faceted();

    [
        Model("container_red", 0xb8452e),
        Model("container_blue", 0x2f6c9a),
        Model("container_yellow", 0xa88230),
        Model("container_green", 0x4a8a6a),
        Model("container_white", 0x94948e),
        Model("container_orange", 0xd8702c)
    ]
    static Sculpt Container(uint paint)
    {
        const float roof = 2.5f;
        // The mask keeps the 24 colour bits of the shaded value, which is the form the paints here
        // have.
        uint dark = (uint)Brush.Shade(paint, -.3f) & 0xffffff;
        var s = Box(paint, roof);
        // The sign's top is at 2.53, just above the roof ribs at 2.52. Tail, fish and eye then
        // reach 2.54, 2.555 and 2.565, so each stays visible from above.
        s.Paint(0xb8b4a8).Box(V(0, roof, 1.17f), V(.8f, .03f, .8f), 0); // the shipping line's sign, visible from above
        s.Paint(dark).Ball(V(.12f, roof + .03f, 1.17f), V(.5f, .025f, .27f)); // sign of a fish
        s.BothSides((s, z) => s.Box(V(-.48f, roof, 1.17f + .13f * z), V(.19f, .04f, .07f), 0, V(0, 42 * z, 0))); // tail
        s.Paint(0xb8b4a8).Ball(V(.38f, roof + .05f, 1.22f), V(.06f, .015f, .06f)); // eye
        // Seeded with the colour, so a container of a given colour gets the same rust whenever it
        // is built.
        var dice = new Random((int)paint);
        for (int i = 0; i < 7; i++)
        {
            float size = .16f + .22f * dice.NextSingle();
            // i % 2 * 2 - 1 alternates between -1 and 1. Subtracting the half width from 1.05
            // keeps the outer edge at the roof's side for any size. In z the patches start at
            // -2.31, midway between the first two roof ribs, and step by the ribs' spacing of .58;
            // the last ends at .2, clear of the sign, which begins at .37.
            s.Paint(0x74482e).Box(V((i % 2 * 2 - 1) * (1.05f - size * 1.4f), roof - .03f, -2.31f + dice.Next(5) * .58f), V(size * 1.4f, .01f, .19f), 0); // rust between the ribs
        }
        return s.Paint(0x30343a).BothSides((s, x) => s.BothSides((s, z) => s.Box(V(1.045f * x, roof, 2.865f * z), V(.14f, .04f, .15f), .02f))); // corner castings
    }

    /// <summary>Half as high as others, so that figures behind it stay visible.</summary>
    [Model("skip_red", 0xb8452e), Model("skip_blue", 0x2f6c9a), Model("skip_yellow", 0xa88230), Model("skip_green", 0x4a8a6a)]
    static Sculpt Skip(uint paint)
    {
        var s = Box(paint, 1.25f);
        // The shell is a solid block, so this dark slab stands in for the opening: its top at 1.25
        // covers the body, which ends at 1.22.
        s.Paint(0x3a3e44).Box(V(0, 1.2f, 0), V(1.02f, .05f, 2.8f), 0); // inside
        // Three columns by i % 3, while z advances with every lump from -2.3 to 2.18. The lumps
        // rise to 1.42, above the rim.
        s.Paint(0x8f8a80);
        for (int i = 0; i < 9; i++)
            s.Ball(V(-.6f + i % 3 * .6f, 1.16f, -2.3f + i * .56f), V(.55f, .26f, .5f)); // rubble
        return s;
    }

    /// <summary>
    /// Makes the shell that Container and Skip share; high is the full height. Most vertical sizes
    /// follow from h, half of it, but margins such as .14 and .15 are fixed, so high has to be well
    /// above .3 or ribs and doors get no height. The sculpt comes back with the white of the
    /// lettering still set, so callers paint before adding shapes.
    /// </summary>
    static Sculpt Box(uint paint, float high)
    {
        uint dark = (uint)Brush.Shade(paint, -.22f) & 0xffffff;
        float h = high / 2;
        var s = Thing();
        // The body stops .03 short at the bottom and top, which lets the posts and rails, running
        // from 0 to high, form the outline.
        s.Paint(paint).Box(V(0, h, 0), V(1.1f, h - .03f, 2.95f), 0); // body
        s.Paint(dark)
            .BothSides(
                (s, x) =>
                {
                    s.BothSides((s, z) => s.Box(V(1.12f * x, h, 2.95f * z), V(.07f, h, .07f), .01f)); // corner posts
                    s.Box(V(1.12f * x, .08f, 0), V(.06f, .08f, 2.95f), 0).Box(V(1.12f * x, high - .07f, 0), V(.06f, .07f, 2.95f), 0); // side rails
                }
            );
        s.BothSides((s, z) => s.Box(V(0, high - .07f, 2.96f * z), V(1.1f, .07f, .05f), 0)); // end rails
        // Eleven ribs at a spacing of .52 run from -2.6 to 2.6, symmetrical about the middle. They
        // reach x = 1.17, which the lettering below has to clear.
        for (int i = 0; i < 11; i++)
            s.Paint(paint).BothSides((s, x) => s.Box(V(1.12f * x, h, -2.6f + i * .52f), V(.05f, h - .14f, .13f), 0)); // ribs
        for (int i = 0; i < 10; i++)
            s.Paint(dark).Box(V(0, high, -2.6f + i * .58f), V(1, .02f, .09f), 0); // roof ribs
        // Doors with their locking rods, and a white mark on each side.
        s.Paint(paint).BothSides((s, x) => s.Box(V(.54f * x, h, 2.98f), V(.5f, h - .15f, .04f), .01f));
        s.Paint(0xb9bec4)
            .BothSides(
                (s, x) =>
                {
                    s.Cone(V(.3f * x, .15f, 3.05f), V(.3f * x, high - .15f, 3.05f), .025f, .025f); // door bars
                    s.Cone(V(.75f * x, .15f, 3.05f), V(.75f * x, high - .15f, 3.05f), .025f, .025f);
                }
            );
        s.Paint(0xf2eee2)
            .BothSides(
                (s, x) =>
                {
                    // The outer face at 1.187 lies just beyond the ribs at 1.17. The half height
                    // scales with the shell: .16 for a container of 2.5, .08 for a skip of 1.25.
                    s.Box(V(1.175f * x, high * .68f, -1.9f), V(.012f, .16f * high / 2.5f, .55f), 0); // lettering
                    s.Box(V(1.175f * x, high * .5f, -2.1f), V(.012f, .05f, .35f), 0);
                }
            );
        return s;
    }

    /// <summary>
    /// Hangs below y = 0, with its top at -.03. It is 2 units wide, so pieces set 2 apart meet.
    /// Weed and fender stick out towards negative z, which is therefore the water's side.
    /// </summary>
    [Model("quay_wall")]
    static Sculpt QuayWall()
    {
        var s = Thing();
        s.Paint(0x8a8f8e).Box(V(0, -.75f, .06f), V(1, .72f, .08f), 0); // wall
        s.Paint(0x4c5a54).Box(V(0, -1, .0f), V(1, .18f, .06f), 0); // weed
        s.Paint(0x24272b).Ring(V(.5f, -.5f, -.08f), .22f, .09f); // fender
        return s;
    }

    /// <summary>
    /// Also 2 units wide and mostly below y = 0; only the heads of the piles rise above it, to .06.
    /// The weed is a slightly wider sleeve around their lower part.
    /// </summary>
    [Model("pier_piles")]
    static Sculpt Piles()
    {
        var s = Thing();
        s.Paint(0x6a5240).Box(V(0, -.14f, .02f), V(1, .13f, .06f), .01f); // beam
        s.Paint(0x54402f).BothSides((s, x) => s.Cone(V(.6f * x, -1.6f, .1f), V(.6f * x, .06f, .1f), .14f, .13f)); // piles
        s.Paint(0x3d4a40).BothSides((s, x) => s.Cone(V(.6f * x, -1.6f, .1f), V(.6f * x, -.95f, .1f), .145f, .145f)); // weed
        return s;
    }

    [Model("bollard")]
    static Sculpt Bollard()
    {
        var s = Thing();
        s.Paint(0x2f353c).Disc(V(0, .05f, 0), .36f, .05f, .02f, V(90, 0, 0)).Cone(V(0, .05f, 0), V(0, .55f, 0), .2f, .17f); // foot and post
        s.Cone(V(0, .5f, 0), V(0, .64f, 0), .27f, .27f); // head
        // The post has tapered to about .19 here, so a radius of .2 is enough to wrap the band
        // around it.
        s.Paint(0xe0b848).Cone(V(0, .2f, 0), V(0, .3f, 0), .205f, .2f); // band
        // Tilted 84 degrees instead of 90, so the rope hangs slightly askew below the head.
        s.Paint(0xcdb08a).Ring(V(0, .4f, 0), .22f, .05f, V(84, 0, 0)); // rope
        return s;
    }

    [Model("net_heap")]
    static Sculpt NetHeap()
    {
        var s = Thing();
        foreach (var (at, size) in (ReadOnlySpan<(Vector3, Vector3)>)[(V(-.25f, .08f, -.1f), V(.8f, .38f, .6f)), (V(.55f, .06f, .3f), V(.55f, .28f, .48f))])
        {
            s.Paint(0x1f3c38).Ball(at, size); // a heap
            // Each knot draws one cord to its neighbour in i and one to its neighbour in j, so no
            // cord is drawn twice. This asks Knot for indices up to 4, one beyond the loops.
            for (int i = -3; i <= 3; i++)
            for (int j = -3; j <= 3; j++)
                s.Paint(0x4c8474).Cone(Knot(i, j), Knot(i + 1, j), .018f, .018f).Cone(Knot(i, j), Knot(i, j + 1), .018f, .018f); // meshes of the net

            // Maps a grid index to a point on the heap that the loop is at, using its at and size.
            Vector3 Knot(int i, int j)
            {
                // i - j and i + j - 1 turn the grid by 45 degrees, so the meshes are diamonds; the
                // -1 centres the range -3 to 4 on zero.
                Vector2 flat = new Vector2(i - j, i + j - 1) * .2f;
                // Pulls far knots in to a radius of 1.15 and leaves nearer ones alone: Knot(-3,
                // -3) starts at (0, -1.4) and ends at (0, -1.15).
                flat /= MathF.Max(1, flat.Length() / 1.15f);
                // Inside radius 1 the root gives the height of a unit dome, which size then
                // stretches to fit the heap. Beyond 1, Max stops the root from getting a negative
                // number, and the height 0 lays the net out as a skirt around the heap.
                return at + V(flat.X, MathF.Sqrt(MathF.Max(0, 1 - flat.LengthSquared())), flat.Y) * size;
            }
        }
        // The sine makes the row of floats climb over the heap and come down again: y is .12 at
        // the first, about .39 at the third and .09 at the last.
        for (int i = 0; i < 6; i++)
            s.Paint(0xb8683c).Ball(V(-.9f + i * .33f, .12f + MathF.Sin(i * .65f) * .28f, -.1f - i % 2 * .1f + i * i * .01f), V(.11f, .08f, .08f)); // floats
        return s;
    }

    [Model("pallets")]
    static Sculpt Pallets()
    {
        var s = Thing();
        // k counts the pallets, .16 apart in height, with the odd ones shifted by .04 so the pile
        // looks uneven. The inner loop lays five boards and uses its first three rounds for the
        // blocks as well, which take the colour of the board just painted.
        for (int k = 0; k < 4; k++)
        for (int i = 0; i < 5; i++)
        {
            s.Paint((i + k) % 2 == 0 ? 0xb08a5cu : 0xa07c50u).Box(V(-.48f + i * .24f + k % 2 * .04f, .13f + k * .16f, 0), V(.1f, .02f, .6f), 0); // boards
            if (i < 3)
                s.Box(V(k % 2 * .04f, .06f + k * .16f, -.5f + i * .5f), V(.58f, .045f, .06f), 0); // blocks
        }
        return s;
    }

    [Model("cargo")]
    static Sculpt Cargo()
    {
        var s = Thing();
        s.Paint(0xa07c50).Box(V(0, .07f, 0), V(.6f, .07f, .6f), 0); // pallet
        s.Paint(0x4a86a8).Box(V(0, .6f, 0), V(.56f, .46f, .56f), .05f); // load
        // Each strap is .01 larger than the load in height and in the direction it runs, so it
        // shows as a band on the faces it crosses.
        s.Paint(0xe0a838).Box(V(0, .6f, 0), V(.57f, .47f, .06f), .01f).Box(V(0, .6f, 0), V(.06f, .47f, .57f), .01f); // straps
        s.Paint(0xf2ead8).Box(V(.3f, .75f, .565f), V(.14f, .1f, .01f), 0); // label
        return s;
    }

    [Model("cable_drum")]
    static Sculpt CableDrum()
    {
        var s = Thing();
        // Turning by 90 degrees about y points the axis along x. Centre height and radius are both
        // .75, so the drum rests on the ground.
        s.Paint(0xb08a5c).BothSides((s, x) => s.Disc(V(.42f * x, .75f, 0), .75f, .05f, .01f, V(0, 90, 0))); // cheeks
        s.Paint(0xd8602c).Disc(V(0, .75f, 0), .55f, .4f, .02f, V(0, 90, 0)); // cable
        s.Paint(0x5a4a38).Disc(V(0, .75f, 0), .12f, .5f, 0, V(0, 90, 0)); // axle
        return s;
    }

    [Model("buoys")]
    static Sculpt Buoys()
    {
        var s = Thing();
        s.Paint(0xd8402c).Cone(V(0, .05f, 0), V(0, .6f, 0), .48f, .42f).Cone(V(0, .6f, 0), V(0, 1.35f, 0), .3f, .07f); // buoy
        // The cone has narrowed to about .455 at this height, so the band stands out by .02.
        s.Paint(0xf4f0e4).Cone(V(0, .28f, 0), V(0, .42f, 0), .475f, .46f); // band
        s.Paint(0xffd060, 1.2f).Ball(V(0, 1.42f, 0), .1f); // light
        s.Paint(0xe8b428).Ball(V(.85f, .34f, .25f), .34f); // float
        s.Paint(0x3a3e44).Ring(V(.85f, .7f, .25f), .07f, .025f); // eyelet of the float
        return s;
    }

    [Model("lifebuoy")]
    static Sculpt Lifebuoy()
    {
        var s = Thing().Paint(0xf2eee2).Box(V(0, .75f, 0), V(.05f, .75f, .05f), .01f).Box(V(0, 1.3f, .03f), V(.42f, .42f, .03f), .02f);
        // Eight straight pieces form the ring. Each spans .785 radians, close to an eighth of a
        // circle, and ends where the next begins. The count has to be even for the two colours to
        // alternate all the way round.
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * .785f);
            var (sin2, cos2) = MathF.SinCos(i * .785f + .785f);
            s.Paint(i % 2 == 0 ? 0xe0502cu : 0xfaf6ee).Cone(V(sin * .27f, 1.3f + cos * .27f, .11f), V(sin2 * .27f, 1.3f + cos2 * .27f, .11f), .075f, .075f);
        }
        return s;
    }

    [Model("forklift")]
    static Sculpt Forklift()
    {
        var s = Thing();
        s.Paint(0xe8a020).Box(V(0, .6f, -.25f), V(.5f, .3f, .75f), .08f).Box(V(0, .85f, -.8f), V(.5f, .28f, .3f), .1f); // body and weight
        // This dark colour stays in force through cage, mast, forks, wheels and roof, until the
        // beacon is painted.
        s.Paint(0x2c3138).Box(V(0, 1, -.1f), V(.25f, .12f, .22f), .04f).Box(V(0, 1.2f, -.35f), V(.25f, .25f, .05f), .03f); // seat
        s.BothSides(
            (s, x) =>
            {
                s.Cone(V(.42f * x, .9f, .35f), V(.4f * x, 1.95f, .2f), .035f, .035f); // cage
                s.Cone(V(.42f * x, 1, -.75f), V(.4f * x, 1.95f, -.6f), .035f, .035f);
                s.Box(V(.3f * x, 1, .72f), V(.05f, .95f, .06f), .01f).Box(V(.28f * x, .12f, 1.25f), V(.07f, .03f, .55f), .01f); // mast and forks
                // The height of each wheel's centre equals its radius, .28 in front and .24
                // behind, so both sizes touch the ground.
                s.Disc(V(.5f * x, .28f, .35f), .28f, .1f, .04f, V(0, 90, 0)).Disc(V(.5f * x, .24f, -.7f), .24f, .1f, .04f, V(0, 90, 0)); // wheels
            }
        );
        s.Box(V(0, 1.96f, -.2f), V(.44f, .03f, .45f), .01f); // roof
        s.Paint(0xffa030, 1.8f).Ball(V(0, 2.06f, -.5f), .08f); // beacon
        return s;
    }

    /// <summary>A harbour crane, with its arm turned away from the street.</summary>
    [Model("crane_yellow", 0xa87c2c), Model("crane_blue", 0x3f7fa6)]
    static Sculpt Crane(uint paint)
    {
        var s = Thing();
        s.Paint(0x59636a)
            .BothSides(
                (s, x) =>
                {
                    // The nested calls combine the signs of x and z into four legs, which lean
                    // inwards from 1.4 to .6 and end just inside the turntable.
                    s.BothSides((s, z) => s.Cone(V(1.4f * x, 0, 1.4f * z), V(.6f * x, 3.4f, .6f * z), .16f, .13f)); // legs
                    s.Box(V(1.4f * x, .18f, 0), V(.2f, .18f, 1.8f), .05f); // skids
                }
            );
        s.Disc(V(0, 3.5f, 0), .95f, .14f, .04f, V(90, 0, 0)); // turntable
        s.Paint(paint).Box(V(0, 4.4f, -.4f), V(.95f, .75f, 1.4f), .08f); // cabin
        s.Paint(0x4a525a).Box(V(0, 5.17f, -.4f), V(.82f, .04f, 1.26f), .02f); // roof
        s.Paint(0x24282e).Disc(V(0, 5.4f, -.9f), .3f, .5f, .03f, V(0, 90, 0)); // winch
        s.Paint(0x2f4250).Box(V(.35f, 5.23f, .35f), V(.32f, .04f, .32f), .01f); // hatch
        s.Paint(0x2f4250).Box(V(.4f, 4.5f, 1.02f), V(.42f, .4f, .05f), .02f); // window
        s.Paint(0xf2eee2).Box(V(0, 4.1f, -1.82f), V(.8f, .35f, .03f), 0); // plate
        s.Paint(paint);
        for (int i = 0; i < 7; i++)
        {
            // a and b are the two ends of a section on the arm's centre line. b equals the a of
            // the next section, and the half width narrows from .45 - i * .05 to the next one's
            // value, so the sections join without a step. The last b is (0, 10.75, 8.85), at a
            // half width of .1.
            var (a, b) = (V(0, 4.8f + i * .85f, .8f + i * 1.15f), V(0, 5.65f + i * .85f, 1.95f + i * 1.15f));
            // The added cone is a brace: it starts on the positive x side at a and crosses to the
            // negative side at b.
            s.BothSides((s, x) => s.Cone(a + V((.45f - i * .05f) * x, 0, 0), b + V((.4f - i * .05f) * x, 0, 0), .06f, .05f))
                .Cone(a + V(.45f - i * .05f, 0, 0), b - V(.4f - i * .05f, 0, 0), .035f, .035f);
        }
        // The rope hangs from just inside the arm's tip, so its position has to change with the
        // number or slope of the sections.
        return s.Paint(0x2c3138).Cone(V(0, 10.7f, 8.8f), V(0, 4, 8.8f), .03f, .03f).Box(V(0, 3.8f, 8.8f), V(.2f, .25f, .12f), .05f);
    }

    /// <summary>A fishing boat. The water is at y = 0.</summary>
    [Model("cutter_blue", 0x3a7296), Model("cutter_red", 0xb04a38), Model("cutter_green", 0x3f7d68)]
    static Sculpt Cutter(uint paint)
    {
        // Half the width of the hull, from the stern to the bow.
        ReadOnlySpan<Vector2> side = [new(.95f, -2.8f), new(1.2f, -1), new(1.15f, 1), new(.75f, 2.5f), new(0, 3.6f)];
        var s = Thing();
        // Starts at 1 because each panel joins a point to the one before it; five points give four
        // panels a side.
        for (int i = 1; i < side.Length; i++)
        {
            // Middle and direction are worked out here because a lambda can't capture a
            // ReadOnlySpan such as side.
            var (middle, along) = ((side[i] + side[i - 1]) / 2, side[i] - side[i - 1]);
            // The extra .04 makes panels overlap where they meet at an angle. Atan2 with X first
            // measures the turn from the z axis: the bow panel runs (-.75, 1.1), which gives about
            // -34 degrees and a half length of .71.
            float half = along.Length() / 2 + .04f,
                turn = float.RadiansToDegrees(MathF.Atan2(along.X, along.Y));
            s.BothSides(
                (s, x) =>
                {
                    // Multiplying both the position and the turn by x mirrors the panel to the
                    // other side. The shapes up to the reset are in the panel's own space, with z
                    // along the hull.
                    s.At(V(middle.X * x, 0, middle.Y), V(0, turn * x, 0)).Paint(paint).Box(V(0, .5f, 0), V(.11f, .65f, half), .02f); // side
                    s.Paint(0xc8c0b0).Box(V(0, 1.17f, 0), V(.13f, .04f, half), .02f); // gunwale
                    s.Paint(0x24272b).Ring(V(.17f * x, .7f, 0), .17f, .07f, V(0, 90, 0)).At(default); // fender
                }
            );
        }
        s.Paint(paint).Box(V(0, .5f, -2.8f), V(1, .65f, .08f), .02f).Paint(0xc8c0b0).Box(V(0, 1.17f, -2.8f), V(1.05f, .04f, .11f), .02f); // stern
        // Where planks end towards the bow, indexed by distance from the middle one. The loop's
        // range of -4 to 4 needs exactly these five entries.
        ReadOnlySpan<float> plankEnds = [3.4f, 3.1f, 2.75f, 2.3f, 1.35f];
        for (int i = -4; i <= 4; i++)
        {
            float end = plankEnds[Math.Abs(i)];
            // Middle and half length are chosen so that a plank runs from -2.75, inside the stern
            // board, to end: for end = 1.35 they are -.7 and 2.05.
            s.Paint(i % 2 == 0 ? 0x94744cu : 0x846644u).Box(V(i * .24f, .75f, (end - 2.75f) / 2), V(.12f, .04f, (end + 2.75f) / 2), 0); // deck
        }
        s.Paint(0xd8d4c8).Box(V(0, 1.45f, -1.2f), V(.62f, .75f, .8f), .06f); // wheelhouse
        // Two boxes serve as four windows. The first is .01 longer than the wheelhouse and shows
        // in front and behind, the second is .01 wider and shows at the sides.
        s.Paint(0x2b3a46).Box(V(0, 1.78f, -1.2f), V(.5f, .2f, .81f), 0).Box(V(0, 1.78f, -1.2f), V(.63f, .2f, .6f), 0); // windows
        s.Paint(paint).Box(V(0, 2.25f, -1.15f), V(.75f, .06f, .95f), .04f); // roof
        s.Paint(0xd8d4c8).Ring(V(-.2f, 2.35f, -.8f), .25f, .07f, V(90, 0, 0)); // lifebuoy
        s.Paint(0x2c3138).Cone(V(.35f, 2.3f, -1.7f), V(.35f, 2.9f, -1.7f), .14f, .13f); // funnel
        s.Paint(0x8a6a48).Cone(V(0, .8f, .6f), V(0, 4, .5f), .07f, .05f).Cone(V(0, 1.9f, .6f), V(0, 3.1f, 2.7f), .045f, .035f); // mast and boom
        s.Paint(0x3f7c98).Box(V(-.5f, .93f, 1.3f), V(.3f, .14f, .42f), .03f).Paint(0xa0b4bc).Box(V(-.5f, 1.07f, 1.3f), V(.24f, .02f, .36f), 0); // fish on ice
        s.Paint(0xc89c38).Ball(V(.55f, .95f, 1.3f), .2f).Ball(V(.35f, .93f, 1.7f), .18f); // floats
        s.Paint(0x9c8864).Ring(V(0, .85f, 2.5f), .24f, .07f, V(90, 0, 0)); // rope
        return s;
    }

    /// <summary>A part of a freighter's side, 12 units long and as high as a house.</summary>
    [Model("ship_red", 0x9a3a30), Model("ship_blue", 0x2c4a6a)]
    static Sculpt Ship(uint paint)
    {
        var s = Thing();
        s.Paint(paint).Box(V(0, 2.6f, 0), V(6, 2.6f, 2.5f), 0); // hull
        // Waterline and stripe end .01 before the hull does, so they stay off its end faces, and
        // stand out by .02 and .03 at the sides.
        s.Paint(0x7a2c26).Box(V(0, .3f, 0), V(5.99f, .4f, 2.52f), 0); // waterline
        s.Paint(0xeae4d4).Box(V(0, 4.75f, 0), V(5.99f, .1f, 2.53f), 0); // stripe
        s.Paint(0x6a7a74).Box(V(0, 5.22f, 0), V(6, .04f, 2.4f), 0); // deck
        s.Paint(0xeae4d4);
        // Posts stand 1 apart from -5.5 to 5.5, half a step from either end, so the spacing
        // carries on into a section placed 12 further along. The rails run the full length for the
        // same effect.
        for (int i = 0; i < 12; i++)
            s.BothSides((s, z) => s.Cone(V(-5.5f + i, 5.2f, 2.4f * z), V(-5.5f + i, 6, 2.4f * z), .03f, .03f)); // stanchions
        s.BothSides((s, z) => s.Cone(V(-6, 6, 2.4f * z), V(6, 6, 2.4f * z), .03f, .03f).Cone(V(-6, 5.6f, 2.4f * z), V(6, 5.6f, 2.4f * z), .02f, .02f)); // rails
        // Only on the side towards negative z. The spacing of 2.4 also continues across sections:
        // 4.8 is followed by -4.8 + 12 = 7.2.
        for (int i = 0; i < 5; i++)
            s.Paint(0x2a2320).Ball(V(-4.8f + i * 2.4f, 3.6f, -2.5f), V(.22f, .22f, .05f)); // portholes
        uint[] freight = [0x7c4434, 0x34587c, 0x8c7034, 0x44705c];
        for (int i = 0; i < 4; i++)
        {
            // The first and last loads are low and the middle two high. As high is a half height,
            // a load's top is at 5.25 + high * 2, and the ribs lie on it. freight needs a colour
            // for each of the four rounds.
            float x = -4.4f + i * 2.9f,
                high = i % 3 == 0 ? .5f : .9f;
            s.Paint(freight[i]).Box(V(x, 5.25f + high, .2f), V(1.2f, high, 1.65f), .02f); // deck cargo, behind the wall of the bridge
            for (int rib = -3; rib <= 3; rib++)
                s.Paint(0x2c3036).Box(V(x, 5.26f + high * 2, .2f + rib * .46f), V(1.05f, .02f, .05f), 0);
        }
        return s;
    }

    [Model("ship_bridge")]
    static Sculpt Bridge()
    {
        var s = Thing();
        s.Paint(0xf0ece0).Box(V(0, 1.4f, 0), V(3.2f, 1.4f, 1.7f), .05f).Box(V(0, 3.6f, .2f), V(2.7f, .9f, 1.4f), .05f); // decks
        // Covers the seam where the lower deck ends at 2.8 and the upper one begins.
        s.Box(V(0, 2.84f, 0), V(3.7f, .07f, 1.95f), .02f); // gallery
        s.Paint(0x2b4050).Box(V(0, 3.75f, -1.2f), V(2.5f, .35f, .04f), 0); // windows
        s.Paint(0xd8602c).Cone(V(1.4f, 4.4f, .6f), V(1.4f, 6, .6f), .6f, .55f); // funnel
        s.Paint(0x22262b).Cone(V(1.4f, 6, .6f), V(1.4f, 6.4f, .6f), .55f, .53f); // top of the funnel
        // Windows 0, 2 and 4 are lit. Colour and glow test the same condition separately, so
        // change both together.
        for (int i = 0; i < 5; i++)
            s.Paint(i % 2 == 0 ? 0xffdc98u : 0x2b4050u, i % 2 == 0 ? .9f : 0).Box(V(-2.4f + i * 1.2f, 1.5f, -1.72f), V(.3f, .3f, .03f), .01f); // cabin windows
        return s;
    }

    [Model("lamp_mast")]
    static Sculpt Mast()
    {
        var s = Thing();
        s.Paint(0x3f4a52).Cone(default, V(0, .5f, 0), .2f, .13f); // foot
        s.Paint(0xe0a43a).Cone(V(0, .5f, 0), V(0, .9f, 0), .08f, .08f); // band
        s.Paint(0x3f4a52).Cone(V(0, .5f, 0), V(0, 3, 0), .065f, .05f).Cone(V(0, 2.98f, 0), V(0, 3.12f, .55f), .045f, .04f); // pole and arm
        // The shade's rim is at 3.12 and the bulb's centre at 3.08, so the bulb shows below it.
        s.Cone(V(0, 3.12f, .6f), V(0, 3.26f, .6f), .24f, .07f); // shade
        s.Paint(0xfff0c8, 2.2f).Ball(V(0, 3.08f, .6f), V(.15f, .08f, .15f)); // bulb
        return s;
    }

    /// <summary>The model of a gull in flight. Its node moves it.</summary>
    [Model("gull")]
    static Sculpt Gull()
    {
        var s = Thing();
        s.Paint(0xf8f6f0).Ball(default, V(.09f, .08f, .27f)).Ball(V(0, .03f, .26f), .075f); // body and head
        s.Paint(0xe8a030).Cone(V(0, .02f, .32f), V(0, 0, .42f), .025f, .01f); // beak
        s.Paint(0xf0f0ec).Ball(V(0, 0, -.27f), V(.1f, .02f, .12f)); // tail
        s.BothSides(
            (s, x) =>
            {
                // The three pieces of a wing overlap, reaching x = .49, .77 and .85. Each has its
                // own Paint inside the lambda, or the second wing would start in the colour of the
                // first one's tip.
                s.Paint(0xe4e7e9).Ball(V(.25f * x, .07f, .07f), V(.24f, .02f, .12f)); // wings
                s.Paint(0xc2c9ce).Ball(V(.55f * x, .09f, .0f), V(.22f, .018f, .085f));
                s.Paint(0x3a4048).Ball(V(.76f * x, .08f, -.07f), V(.09f, .016f, .05f)); // tips
            }
        );
        return s;
    }
}
