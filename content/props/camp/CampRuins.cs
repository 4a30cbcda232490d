using static Vornic.Content.Handiwork;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Ruins of the houses that stood where the camp is. The first shelters lean on their walls.</summary>
static class CampRuins
{
    const uint Brick = 0x9c6450,
        Plaster = 0xbcb2a0,
        Soot = 0x3a3230;
    const float BrickLength = .74f,
        Course = .35f;

    [Registers]
    static void Register()
    {
        Add("camp_lean_to_green", w => LeanTo(w, 0x6a8a58));
        Add("camp_lean_to_ochre", w => LeanTo(w, 0xb89a4c));
    }

    /// <summary>
    /// A broken wall along x. The parameter sets the number of brick rows in each column. Where it is high enough it has window holes with soot above
    /// them.
    /// </summary>
    static void Wall(Handiwork w, Vector3 middle, float turn, params int[] courses)
    {
        w.At(middle, V(0, turn, 0));
        foreach (var (i, x) in Across(courses.Length, courses.Length * BrickLength / 2))
            for (int k = 0; k < courses[i]; k++)
            {
                if (i % 4 is 1 or 2 && k % 7 is >= 2 and <= 4)
                    continue;
                uint color = MathF.Sin(i * 1.1f + k * .5f) + w.Any(.5f) > .55f ? Plaster : Brick;
                color = Brush.Mix(w.Near(color, .12f), Soot, k >= courses[i] - 2 && k > 3 ? .45f : 0);
                w.Box(color, V(x + k % 2 * .1f, (k + .5f) * Course, 0), V(BrickLength / 2, Course / 2 - .01f, .22f), V(0, w.Any(3), 0));
            }
        w.At();
    }

    static void Bricks(Handiwork w, int count, float halfWidth, float halfDepth)
    {
        for (int i = 0; i < count; i++)
            w.Box(
                w.Near(i % 4 == 0 ? Plaster : Brick, .2f),
                V(w.Any(halfWidth), .14f, w.Any(halfDepth)),
                V(.3f, .13f, .17f),
                V(w.Any(20), w.Any(90), w.Any(20))
            );
    }

    /// <summary>A floor, the remains of four walls and a fallen beam.</summary>
    [Model("camp_ruin")]
    static Sculpt House() =>
        Make(w =>
        {
            w.Box(0x8c877e, V(0, .05f, 0), V(3, .05f, 2)); // floor
            Wall(w, V(0, 0, -2), 0, 9, 8, 7, 7, 5, 2, 2, 6);
            Wall(w, V(-2.2f, 0, 2), 0, 2, 1);
            Wall(w, V(1.9f, 0, 2), 0, 1, 2, 3);
            Wall(w, V(-3, 0, 0), 90, 8, 6, 2, 2, 3);
            Wall(w, V(3, 0, 0), 90, 5, 2, 1, 2, 3);
            w.Box(Soot, V(.4f, .9f, -.4f), V(2.3f, .13f, .13f), V(0, 35, 22)); // beam
            Bricks(w, 22, 3.6f, 2.8f);
        });

    /// <summary>The last wall of a house, two floors high at one end.</summary>
    [Model("camp_ruined_wall")]
    static Sculpt LastWall() =>
        Make(w =>
        {
            Wall(w, default, 0, 15, 14, 13, 13, 11, 7, 7, 9, 6, 2);
            foreach (var (i, x) in Across(3, 1.6f))
                w.Box(Soot, V(x - 1.9f, 2.75f - i * .06f, .3f), V(.09f, .1f, .7f + w.Any(.25f)), V(i * 9, w.Any(8), 0)); // joist
            Bricks(w, 18, 4, 1);
        });

    /// <summary>A tarpaulin between a wall and two poles, with a mattress below.</summary>
    static void LeanTo(Handiwork w, uint cloth)
    {
        const float half = 1.5f;
        w.Box(0x8c877e, V(0, .04f, 0), V(half + .2f, .04f, 1.6f)); // floor
        w.Box(Linen, V(-.5f, .2f, .7f), V(.55f, .12f, .9f), V(0, 8, 0), .08f); // mattress
        w.Box(Red, V(-.5f, .3f, 1), V(.57f, .07f, .6f), V(0, 8, 0), .05f); // blanket
        w.Box(Wood, V(.8f, .4f, 1), V(.38f, .38f, .38f), V(0, 20, 0)); // crate
        w.Light(V(.8f, .95f, 1), V(.11f, .15f, .11f)); // lantern
        foreach (var (i, x) in Across(4, half))
            w.Loose(i == 2 ? Tin : cloth, V(x, 2.1f - (i is 1 or 2 ? .08f : 0), -.45f), V(half / 4 + .02f, .03f, 1.1f + w.Any(.12f)), V(14, 0, x * 5)); // roof
        foreach (int side in BothSides)
            w.Post(DarkWood, half * side, .6f, 2.1f, .06f);
        w.Debris(cloth, half, 1);
    }

    [Model("camp_rubble")]
    static Sculpt Rubble() =>
        Make(w =>
        {
            w.Ball(0x7c7468, default, V(1.2f, .22f, .9f)); // dust
            Bricks(w, 16, 1.3f, 1);
            w.Box(Soot, V(0, .35f, 0), V(1.2f, .08f, .1f), V(0, 30, 12)); // rafter
        });

    [Model("camp_dead_tree")]
    static Sculpt DeadTree() =>
        Make(w =>
        {
            w.Rod(Soot, default, V(.15f, 3.9f, 0), .3f, .06f); // trunk
            for (int i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                Vector3 from = V(.08f, 1.4f + i * .35f, 0),
                    elbow = from + V(cos, .55f, sin) * (1.1f - i * .1f);
                w.Rod(Soot, from, elbow, .12f, .07f);
                w.Rod(Soot, elbow, elbow + V(cos * .3f, .8f, sin * .3f), .07f, .02f);
            }
        });
}
