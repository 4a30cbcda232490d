/*
 * Builds the camp's gardens, water tower, mill, lights, furniture, hens, trees, signs and ground
 * pieces out of simple solids. Register hands the methods that take a Handiwork to Add, some
 * through lambdas that fix a level, a colour scheme or a switch, while the methods with a Model
 * attribute return a Sculpt from Make. Garden draws its crops through Plant, and the two signs
 * start from Board and add their own details in front of it. When w.Wrecked is set, a garden keeps
 * fewer plants and a garland fewer pieces. MillHub and LanternHeight expose points of a model that
 * have to move with its shape.
 */
using static Vornic.Content.Handiwork;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The camp's furniture and decoration.</summary>
static class CampThings
{
    /// <summary>
    /// Garland picks with i % 5 and Washing with an index up to 3, so at least five entries are
    /// needed; Garland would not use a sixth.
    /// </summary>
    static readonly uint[] Bright = [Red, Yellow, Teal, 0xf08ac0, Blue];

    [Registers]
    static void Register()
    {
        Add("camp_garden1", w => Garden(w, 1));
        Add("camp_garden2", w => Garden(w, 2));
        Add("camp_garden3", w => Garden(w, 3));
        Add("camp_water_tower", WaterTower);
        Add("camp_mill", Mill);
        Add("camp_washing", Washing);
        Add("camp_lantern", Lantern);
        Add("camp_bunting", w => Garland(w, flags: true));
        Add("camp_bulbs", w => Garland(w, flags: false));
        Add("camp_flower_bed", FlowerBed);
        Add("camp_table", Table);
        Add("camp_coop", Coop);
        Add("camp_well", Well);
    }

    static void Garden(Handiwork w, int level)
    {
        w.Box(Soil, V(0, .08f, 0), V(2.6f, .08f, 1.5f), round: .06f);
        foreach (var (row, z) in Across(3, 1.4f))
        {
            w.Rod(0x74533a, V(-2.4f, .1f, z), V(2.4f, .1f, z), .22f); // furrow
            // Level 1 gives kind -1 everywhere, level 2 gives 0, 1, 2 by row and level 3 gives 3,
            // 4, 5. A wrecked garden keeps the plants where (i + row) % 3 is 0: two of six in each
            // row, at places that shift from row to row.
            foreach (var (i, x) in Across(6, 2.4f))
                if (!w.Wrecked || (i + row) % 3 == 0)
                    Plant(w, level == 1 ? -1 : row + (level - 2) * 3, V(x, .3f, z));
        }
        if (level == 1)
            return;
        foreach (int side in BothSides)
        {
            w.Loose(level == 2 ? Wood : 0xffffff, V(0, .18f, 1.55f * side), V(2.7f, .18f, .06f)); // edging
            w.Loose(level == 2 ? Wood : 0xffffff, V(2.65f * side, .18f, 0), V(.06f, .18f, 1.55f));
        }
    }

    /// <summary>
    /// The point at is the foot of the plant, and all parts are offset from it. Level 2 thus grows
    /// tomatoes and two rows of cabbages, level 3 sunflowers, tomatoes and pumpkins. A kind without
    /// a case becomes a cabbage.
    /// </summary>
    static void Plant(Handiwork w, int kind, Vector3 at)
    {
        switch (kind)
        {
            case -1: // a seedling
                foreach (int side in BothSides)
                    w.Ball(0x8fd060, at + V(.1f * side, .1f, 0), V(.12f, .06f, .08f));
                break;
            case 0 or 4: // tomatoes
                w.Ball(w.Near(0x4c9440), at + V(0, .45f, 0), V(.3f, .55f, .28f));
                for (int i = 0; i < 3; i++)
                    w.Ball(0xf04a34, at + V(w.Any(.2f), .3f + i * .22f, .24f), .11f);
                break;
            case 3: // a sunflower
                w.Rod(Leaf, at, at + V(0, 1.4f, 0), .05f);
                w.Ball(Leaf, at + V(.1f, .6f, 0), V(.28f, .08f, .16f));
                w.Ball(0xffd030, at + V(0, 1.45f, .05f), V(.34f, .34f, .09f));
                // The front of this disc, .12 + .07 = .19, has to pass the petals' .05 + .09 =
                // .14, or they would cover it.
                w.Ball(Soil, at + V(0, 1.46f, .12f), V(.16f, .16f, .07f));
                break;
            default: // cabbages and pumpkins
                w.Ball(Leaf, at, V(.38f, .1f, .36f));
                // Without the u both literals would be int, and a choice between them at run time
                // does not convert to uint by itself.
                w.Ball(w.Near(kind == 5 ? 0xf08a26u : 0xa4d878), at + V(0, .14f, 0), V(.28f, .23f, .28f));
                break;
        }
    }

    static void WaterTower(Handiwork w)
    {
        foreach (int x in BothSides)
        {
            foreach (int z in BothSides)
                w.Rod(DarkWood, V(1.1f * x, 0, 1.1f * z), V(.8f * x, 3.2f, .8f * z), .11f);
            // The sign x mirrors the brace, so the two cross on the side with positive z. Their
            // ends move inwards with height, as the legs do.
            w.Rod(Wood, V(-1.05f * x, .3f, 1.05f), V(.85f * x, 2.9f, .85f), .06f); // brace
        }
        // The underside is at 4.1 - .95 = 3.15, so the legs, which end at 3.2, reach into the
        // tank. Its top at 5.05 is where the roof begins.
        w.Drum(Blue, V(0, 4.1f, 0), 1.25f, .95f); // tank
        foreach (int side in BothSides)
            w.Drum(Tin, V(0, 4.1f + .55f * side, 0), 1.28f, .06f);
        w.Rod(Tin, V(0, 5.05f, 0), V(0, 5.7f, 0), 1.4f, .05f);
    }

    /// <summary>The axis of the windmill's sails.</summary>
    public static readonly Vector3 MillHub = V(0, 5.2f, 1.25f);

    static void Mill(Handiwork w)
    {
        w.Rod(0xf4ece0, default, V(0, 5, 0), 1.5f, .95f);
        w.Drum(Stone, V(0, .3f, 0), 1.56f, .3f);
        w.Rod(0xc84a3a, V(0, 5, 0), V(0, 6.5f, 0), 1.2f, .05f); // cap
        w.Box(Teal, V(0, 1.2f, 1.3f), V(.42f, .8f, .14f)); // door
        w.Light(V(0, 3.3f, 1.1f), V(.22f, .28f, .08f));
    }

    /// <summary>
    /// Built around the origin so that the sails turn about their own hub; MillHub is the place for
    /// that origin on the mill. The tips pass at 5.2 - 2.7 = 2.5, above the door's top at 2.
    /// </summary>
    [Model("camp_sails")]
    static Sculpt Sails() =>
        Make(w =>
        {
            for (int i = 0; i < 4; i++)
            {
                // At sets the frame for the pieces after it, so it must come before them. The
                // angle is the full one for this sail, not a step from the last.
                w.At(default, V(0, 0, i * 90));
                w.Rod(DarkWood, default, V(0, 2.7f, 0), .07f);
                w.Box(Linen, V(.36f, 1.7f, 0), V(.32f, .95f, .02f));
            }
            // The last sail's frame still applies here, but a turn about the origin does not move
            // a ball that is centred on it.
            w.Ball(Red, default, .25f);
        });

    static void Washing(Handiwork w)
    {
        foreach (int side in BothSides)
            w.Post(DarkWood, 2 * side, 0, 2.6f);
        w.Rod(Linen, V(-2, 2.45f, 0), V(2, 2.45f, 0), .025f);
        // Odd pieces are .15 lower in the middle and .15 larger in half height, so before the tilt
        // each one has its upper edge on the line: 2 + .45 and 1.85 + .6 are both 2.45.
        foreach (var (i, x) in Across(4, 1.8f))
            w.Loose(i == 1 ? 0xffffff : Bright[i], V(x, 2 - i % 2 * .15f, .05f), V(.35f, .45f + i % 2 * .15f, .02f), V(-8, 0, 0));
    }

    /// <summary>The height of a lantern's light.</summary>
    public const float LanternHeight = 3.1f;

    static void Lantern(Handiwork w)
    {
        // The post ends at 2.9, just inside the light, which reaches from 2.88 to 3.32. The hood
        // starts where the light ends, so all of it follows LanternHeight.
        w.Post(Iron, 0, 0, LanternHeight - .2f, .08f);
        w.Drum(Iron, V(0, .15f, 0), .2f, .15f);
        w.Light(V(0, LanternHeight, 0), V(.17f, .22f, .17f), glow: 1.3f);
        w.Rod(Iron, V(0, LanternHeight + .22f, 0), V(0, LanternHeight + .5f, 0), .34f, .03f);
    }

    /// <summary>A garland, 8 units wide between two poles.</summary>
    static void Garland(Handiwork w, bool flags)
    {
        const int count = 12;
        // A parabola for the sagging line: i = 0 and 12 give x -4 and 4 at height 4.4, and i = 6
        // gives x 0 at 3.5. i must be a float, both for the half steps below and because int / int
        // would drop the fraction.
        static Vector3 Hang(float i) => V((i / count * 2 - 1) * 4, 3.5f + .9f * MathF.Pow(i / count * 2 - 1, 2), 0);
        foreach (int side in BothSides)
            w.Post(DarkWood, 4 * side, 0, 4.5f);
        // A wrecked garland stops after three pieces, at x -2, while both poles stay.
        for (int i = 0; i < (w.Wrecked ? 3 : count); i++)
        {
            w.Rod(Dark, Hang(i), Hang(i + 1), .025f);
            // The radius shrinks from .22 to .01 downwards, which makes a pennant with its point
            // below.
            if (flags)
                w.Rod(Bright[i % 5], Hang(i + .5f), Hang(i + .5f) - V(0, .55f, 0), .22f, .01f);
            else
                w.Bulb(Hang(i + .5f) - V(0, .15f, 0), .13f, i % 3 == 1 ? 0xff9a70 : Warm);
        }
    }

    static void FlowerBed(Handiwork w)
    {
        w.Box(0xd8ccb4, V(0, .14f, 0), V(1.25f, .14f, .5f), round: .05f);
        w.Flowers(V(0, .38f, -.18f), 1.1f, 0xff6a8a, 0xffffff, 0xb88aff);
        w.Flowers(V(0, .34f, .2f), 1.1f, 0xffd24a, 0xff6a4a);
    }

    static void Table(Handiwork w)
    {
        w.Loose(PaleWood, V(0, 1.05f, 0), V(1.4f, .06f, .55f));
        // The cloth is .02 higher and deeper than the table top, so it shows above it and at the
        // edges.
        w.Loose(Red, V(0, 1.07f, 0), V(.5f, .06f, .57f)); // cloth
        w.Drum(0xffffff, V(.85f, 1.15f, 0), .22f, .03f); // plate
        w.Light(V(0, 1.3f, 0), V(.09f, .14f, .09f));
        foreach (int side in BothSides)
        {
            w.Loose(Wood, V(0, .55f, .95f * side), V(1.4f, .05f, .2f)); // bench
            // A crossbar under both benches: it reaches 1.1 to each side, and its top at .51 meets
            // their undersides at .5.
            w.Box(DarkWood, V(1.05f * side, .45f, 0), V(.06f, .06f, 1.1f));
            w.Box(DarkWood, V(1.05f * side, .5f, 0), V(.07f, .5f, .35f));
        }
    }

    static void Coop(Handiwork w)
    {
        w.Box(Red, V(0, 1.05f, 0), V(.85f, .55f, .65f));
        w.Box(Dark, V(0, .95f, .62f), V(.24f, .32f, .05f)); // hatch
        w.Box(PaleWood, V(0, .32f, 1.1f), V(.24f, .03f, .58f), V(35, 0, 0)); // ramp
        foreach (int side in BothSides)
        {
            // The minus sign makes each half fall outwards, because a positive turn about z raises
            // the end at larger x. In Well the turn is about x, where a positive angle lowers the
            // end at larger z, so it has no minus.
            w.Loose(0xe0c070, V(.5f * side, 1.8f, 0), V(.66f, .07f, .85f), V(0, 0, -28 * side)); // thatch
            w.Post(DarkWood, .7f * side, .5f, .6f);
        }
    }

    [Model("camp_hen", 0xf8f2e4), Model("camp_hen_brown", 0xc07a3a)]
    static Sculpt Hen(uint feathers) =>
        Make(w =>
        {
            w.Ball(feathers, V(0, .42f, 0), V(.26f, .25f, .34f));
            w.Rod(feathers, V(0, .45f, -.2f), V(0, .78f, -.44f), .15f, .04f); // tail
            w.Ball(feathers, V(0, .74f, .25f), .15f); // head
            w.Ball(0xe8382c, V(0, .9f, .25f), V(.04f, .08f, .11f)); // comb
            w.Rod(Yellow, V(0, .73f, .36f), V(0, .7f, .52f), .055f, .01f); // beak
            foreach (int side in BothSides)
                w.Post(Yellow, .09f * side, 0, .25f, .025f);
        });

    static void Well(Handiwork w)
    {
        w.Drum(Stone, V(0, .45f, 0), .9f, .45f);
        // The water's top is at .92 and the stone's at .9, so it shows as a disc inside the rim.
        w.Drum(0x3a86b8, V(0, .5f, 0), .66f, .42f); // water
        foreach (int side in BothSides)
        {
            w.Post(DarkWood, .8f * side, 0, 2.4f);
            w.Loose(0xd8603c, V(0, 2.5f, .35f * side), V(1.1f, .05f, .48f), V(35 * side, 0, 0)); // roof
        }
        w.Rod(Wood, V(-.8f, 1.7f, 0), V(.8f, 1.7f, 0), .1f); // winch
    }

    [Model("camp_woodpile")]
    static Sculpt Woodpile() =>
        Make(w =>
        {
            // Rows of 4, 3 and 2 logs. The half width shrinks by .23 with each log, so the spacing
            // stays .46 and a row sits over the gaps of the one below. For logs of radius .22 that
            // gives a rise of about .375, hence the .38.
            for (int row = 0; row < 3; row++)
                foreach (var (_, x) in Across(4 - row, (4 - row) * .23f))
                {
                    w.Rod(w.Near(DarkWood), V(x, .22f + row * .38f, -.6f), V(x, .22f + row * .38f, .6f), .22f);
                    w.Rod(PaleWood, V(x, .22f + row * .38f, .5f), V(x, .22f + row * .38f, .62f), .17f); // cut end
                }
        });

    /// <summary>A board on two posts that faces south.</summary>
    static void Board(Handiwork w, uint face, uint frame, float half)
    {
        foreach (int side in BothSides)
            w.Post(DarkWood, (half - .2f) * side, -.1f, 2.9f, .1f);
        w.Box(frame, V(0, 2.1f, 0), V(half, .95f, .06f));
        // The face is .12 smaller on each side and its front is at .08, past the frame's .06, so
        // the frame stays visible as a border. What is put on a board has to reach beyond .08.
        w.Box(face, V(0, 2.1f, .02f), V(half - .12f, .83f, .06f));
    }

    [Model("camp_billboard")]
    static Sculpt Billboard() =>
        Make(w =>
        {
            Board(w, 0x6a4ad0, Linen, 1.6f);
            w.Ball(Yellow, V(.7f, 2.15f, .08f), V(.55f, .55f, .04f)); // sun on a poster
            foreach (var (i, y) in Across(3, .55f))
                w.Box(0xffffff, V(-.65f, 2.1f + y, .07f), V(.4f + i * .1f, .08f, .03f));
        });

    [Model("camp_noticeboard")]
    static Sculpt Noticeboard() =>
        Make(w =>
        {
            Board(w, 0x3f6a54, Wood, 1.3f);
            w.Box(Red, V(0, 3.15f, .1f), V(1.5f, .05f, .35f), V(20, 0, 0)); // roof
            foreach (var (i, x) in Across(4, 1.1f))
                w.Box(i % 2 == 0 ? Linen : Yellow, V(x, 2.1f + w.Any(.35f), .08f), V(.2f, .26f, .02f), V(0, 0, w.Any(12))); // notes
        });

    // ---- on the ground: parts of a path, 2 units long, and the ring around the fire ----

    /// <summary>The height of stones and planks in a path, low enough for the rings and warning marks of a fight to be drawn above them.</summary>
    const float Sunk = -.011f;

    /// <summary>The height of the ring's edge, below the path.</summary>
    const float UnderPath = .006f;

    [Model("camp_path1")]
    static Sculpt SteppingStones() =>
        Make(w =>
        {
            // Sunk is the middle of a stone; with the half height of .025 its top is at .014, just
            // above the ground.
            foreach (var (_, z) in Across(2, 1))
                w.Box(w.Near(0x9c9688), V(w.Any(.5f), Sunk, z), V(.42f, .025f, .3f), V(0, w.Any(30), 0), .02f);
        });

    [Model("camp_path2")]
    static Sculpt Boardwalk() =>
        Make(w =>
        {
            foreach (var (_, z) in Across(4, 1))
                w.Box(w.Near(0x9a7448), V(w.Any(.08f), Sunk, z), V(1.1f, .025f, .22f), V(0, w.Any(2), 0));
        });

    [Model("camp_path3")]
    static Sculpt Paving() =>
        Make(w =>
        {
            // Rows of 4, 3 and 4 stones fill the same width of 3, so the joints do not line up.
            // The half widths are 1.5 / 4 - .04 = .335 and 1.5 / 3 - .04 = .46.
            foreach (var (row, z) in Across(3, 1))
            foreach (var (_, x) in Across(4 - row % 2, 1.5f))
                w.Box(w.Near(0xa89c88, .09f), V(x, Sunk, z), V(1.5f / (4 - row % 2) - .04f, .025f, .295f));
        });

    [Model("camp_plaza")]
    static Sculpt Plaza() =>
        Make(w =>
        {
            // Five rings with 11, 15, 20, 25 and 29 stones; the cast rounds down. The rings are .7
            // apart and a stone is .63 deep, which leaves a joint of .07.
            for (int ring = 0; ring < 5; ring++)
            {
                float radius = 1.75f + ring * .7f;
                int stones = (int)(radius * 6.5f);
                for (int i = 0; i < stones; i++)
                {
                    // The stone is placed at z = radius and the frame turns it to its angle. ring
                    // * .5f shifts odd rings by half a stone and also keeps the division in
                    // floats.
                    w.At(default, V(0, (i + ring * .5f) * 360 / stones, 0));
                    // The width is measured at radius - .3, near the inner edge where the stones
                    // are closest, so they do not run into each other there. The tops are at .008,
                    // below a path's .014, so a path that crosses the ring covers it.
                    w.Box(w.Near(ring == 4 ? 0xa86a4eu : 0xa89c88, .09f), V(0, Sunk - UnderPath, radius), V((radius - .3f) * MathF.PI / stones, .025f, .315f));
                }
            }
        });

    [Model("camp_tuft", 0x6fae4a), Model("camp_weeds", 0xa39a58)]
    static Sculpt Tuft(uint blades) =>
        Make(w =>
        {
            for (int i = 0; i < 7; i++)
                w.Rod(w.Near(blades, .2f), V(w.Any(.15f), 0, w.Any(.15f)), V(w.Any(.45f), .55f + w.Any(.2f), w.Any(.35f)), .045f, .005f);
        });

    [Model("camp_tree", Leaf), Model("camp_tree_blossom", 0xf6a8c4), Model("camp_tree_autumn", 0xc8903c), Model("camp_tree_dull", 0x66804c)]
    static Sculpt Tree(uint leaves) =>
        Make(w =>
        {
            w.Rod(DarkWood, default, V(.1f, 2.8f, 0), .28f, .16f);
            // Thirteen balls spiral down a flattened sphere, about 137.5 degrees apart. up runs
            // from .94 to -.54, so the crown is open below. It must stay within -1 and 1, or the
            // root gives NaN; a factor above 2.08 in place of 1.6 would break that.
            for (int i = 0; i < 13; i++)
            {
                float up = 1 - 1.6f * (i + .5f) / 13,
                    wide = MathF.Sqrt(1 - up * up);
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                // Only balls in the upper half are lightened, by up to about .19; Max keeps the
                // share from going negative.
                w.Ball(
                    w.Near(Brush.Mix(leaves, 0xfff4c0, MathF.Max(0, up) * .2f)),
                    V(cos * wide * 1.1f, 3.4f + up * .9f, sin * wide * 1.1f),
                    V(.85f, .72f, .85f)
                );
            }
        });

    [Model("camp_fir")]
    static Sculpt Fir() =>
        Make(w =>
        {
            w.Post(DarkWood, 0, 0, 1.2f, .2f);
            // Each cone starts below the tip of the last: bases at .9, 1.85, 2.8 and 3.75, tips at
            // 2.6, 3.45, 4.3 and 5.15. 3f makes the colour share run from 0 to 1 in fractions, so
            // it has to change with the number of cones.
            for (int i = 0; i < 4; i++)
                w.Rod(Brush.Mix(0x35604a, 0x5a8a58, i / 3f), V(0, .9f + i * .95f, 0), V(0, 2.6f + i * .85f, 0), 1.55f - i * .3f, .04f);
        });
}
