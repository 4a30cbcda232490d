/*
 * Builds static models for the trackside out of simple solids. Each method starts from Built(),
 * adds shapes to that Sculpt and returns it. The Sculpt carries state: Paint holds for the shapes
 * after it until the next Paint, and At moves and turns what follows until another At, so the
 * order of calls matters. Box takes a centre and half sizes, so a box with its centre at y = .08
 * and a half height of .08 stands on the ground. BothSides runs its lambda with a factor of 1 and
 * of -1 for mirrored parts.
 */
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>The things beside the rails. Everything stands on y = 0 and looks along z.</summary>
static class Lineside
{
    /// <summary>
    /// Several models share these paints, so a new Red changes the buffer stop, signal arm, point
    /// lever, water crane, barrier and crossing sign together.
    /// </summary>
    const uint Iron = 0x30333a,
        Rust = 0x7a4a30,
        Red = 0xa83428,
        White = 0xc4bca8,
        Tarred = 0x54402f;

    [Model("buffer_stop")]
    static Sculpt BufferStop()
    {
        var s = Built();
        // A strut of half length .74 at 35 degrees spans about .42 up and down from its centre at
        // .42, so it runs from the ground to the height of the beam.
        s.Paint(Rust)
            .BothSides((s, x) => s.Box(V(.75f * x, .45f, .3f), V(.07f, .45f, .07f), 0).Box(V(.75f * x, .42f, -.3f), V(.06f, .06f, .74f), 0, V(-35, 0, 0))); // posts and struts
        // The pitch of .42 is twice the half width of .21, so the blocks meet without gaps from
        // -1.05 to 1.05. Red falls on -2, 0 and 2, which makes both ends red.
        for (int i = -2; i <= 2; i++)
            s.Paint(i % 2 == 0 ? Red : White).Box(V(i * .42f, .75f, .42f), V(.21f, .17f, .12f), 0); // beam
        // The beam's front is at z = .42 + .12 = .54, just where the discs begin (.62 - .08).
        s.Paint(Iron).BothSides((s, x) => s.Disc(V(.6f * x, .7f, .62f), .17f, .08f, .02f)); // buffers
        return s.Paint(0xff5030, 1.4f).Ball(V(0, 1.02f, .42f), .1f); // lamp
    }

    /// <summary>
    /// One method makes both signals. The colour in the attribute arrives as the parameter and also
    /// decides the position of the arm.
    /// </summary>
    [Model("signal_red", 0xff4028), Model("signal_green", 0x40f090)]
    static Sculpt Signal(uint light)
    {
        var s = Built().Paint(0x6a665e).Box(V(0, .12f, 0), V(.26f, .12f, .26f), .03f); // foot
        // Six sections, each .56 high, stack from .22, just inside the foot, up to 3.58, where
        // they overlap the start of the finial at 3.55.
        for (int i = 0; i < 6; i++)
            s.Paint(i % 2 == 0 ? Iron : White).Box(V(0, .5f + i * .56f, 0), V(.07f, .28f, .07f), 0); // mast
        s.Paint(Iron).Cone(V(0, 3.55f, 0), V(0, 3.9f, 0), .09f, .01f).Box(V(.22f, 2.75f, .05f), V(.17f, .2f, .08f), .04f); // finial and lantern
        s.Paint(light, 2).Ball(V(.22f, 2.75f, .13f), .13f); // light of the lantern
        // Moves the origin to the arm's pivot, so that the arm turns about it. The test compares
        // the whole number, which is in effect a test of the red channel: 0xff4028 is above the
        // limit and keeps the arm level, 0x40f090 is below and turns it by 40 degrees. Another
        // light with a strong red part, such as yellow, would also get a level arm.
        s.At(V(0, 3.25f, .1f), V(0, 0, light > 0x800000 ? 0 : -40));
        s.Paint(Red).Box(V(-.5f, 0, 0), V(.65f, .13f, .04f), 0).Paint(White).Box(V(-.85f, 0, 0), V(.09f, .135f, .045f), 0); // arm
        return s;
    }

    [Model("point_lever")]
    static Sculpt PointLever()
    {
        var s = Built().Paint(Tarred).Box(V(0, .05f, 0), V(.45f, .05f, .2f), 0); // timber
        // The weight sits on the shaft: at z = .25 the lever has covered .625 of its way and is at
        // a height of about .42.
        s.Paint(White).Cone(V(.15f, .1f, 0), V(.15f, .62f, .4f), .035f, .03f).Paint(Red).Disc(V(.15f, .42f, .25f), .15f, .06f, .02f, Across); // lever and weight
        s.Paint(Iron).Box(V(-.25f, .35f, 0), V(.13f, .17f, .13f), .02f); // lantern
        // One slab goes through the whole lantern and stands out .005 at the front and back, so
        // the slit is visible from both.
        return s.Paint(0xe8e0c0, .8f).Box(V(-.25f, .37f, 0), V(.05f, .16f, .135f), 0); // slit of the lantern
    }

    [Model("lamp_yard")]
    static Sculpt YardLamp()
    {
        var s = Built();
        s.Paint(Tarred).Cone(default, V(0, 3.3f, 0), .12f, .08f).Box(V(0, 2.7f, 0), V(.42f, .04f, .04f), 0); // pole and crossbar
        s.Paint(White).BothSides((s, x) => s.Ball(V(.34f * x, 2.8f, 0), .06f)); // insulators
        s.Paint(Iron).Cone(V(0, 3.05f, 0), V(0, 3.3f, .55f), .03f, .03f); // bracket
        // The shade's underside is at 3.06, while the bulb reaches down to 2.94, so its lower part
        // shows beneath.
        s.Paint(0x3c6050).Ball(V(0, 3.16f, .6f), V(.3f, .1f, .3f)); // shade
        return s.Paint(0xffe0a8, 2.2f).Ball(V(0, 3.05f, .6f), V(.17f, .11f, .17f)); // bulb
    }

    /// <summary>Two units of a fence of upright old sleepers. Their white tops distinguish it from a track where it runs up the screen.</summary>
    [Model("sleeper_fence")]
    static Sculpt Fence()
    {
        var s = Built().Paint(0x747068).Box(V(0, .08f, 0), V(1, .08f, .24f), .02f); // footing
        // Sleepers stand at -.8 to .8 in steps of .4. Two fences placed 2 units apart keep that
        // step across the joint.
        for (int i = 0; i < 5; i++)
        {
            // The product is taken before the remainder, so i * 2 % 3 runs 0, 2, 1, 0, 2 and the
            // heights .72, .86, .79, .72, .86.
            float top = .72f + i * 2 % 3 * .07f;
            // The tilt runs -3, 0, 3, -3, 0 degrees about the sleeper's foot, because At puts the
            // origin there.
            s.At(V(-.8f + i * .4f, 0, 0), V(0, 0, i % 3 * 3 - 3));
            // i * 3 % 5 runs 0, 3, 1, 4, 2, so the five sleepers get five different shades without
            // a random number.
            s.Paint(Brush.Mix(Tarred, 0x857058, i * 3 % 5 / 5f)).Box(V(0, top / 2, 0), V(.15f, top / 2, .14f), 0); // sleeper
            s.Paint(0xa8a090).Box(V(0, top, 0), V(.155f, .07f, .145f), 0); // top of the sleeper
        }
        // The reset is needed: the origin is still at the last sleeper, and the rail would be
        // shifted by .8 along x.
        return s.At(default).Paint(Rust).Box(V(0, .46f, 0), V(1, .035f, .16f), 0); // an old rail that holds them together
    }

    [Model("sleeper_stack")]
    static Sculpt SleeperStack()
    {
        var s = Built();
        // Three full layers of four, then a top layer of three.
        for (int layer = 0; layer < 4; layer++)
        for (int i = 0; i < (layer == 3 ? 3 : 4); i++)
        {
            // A quarter turn per layer crosses the sleepers over those below. In the top layer
            // each one turns 5 degrees further than the last, so they look loosely thrown on.
            // Layers are .18 apart and sleepers .17 thick, which leaves a gap of .01.
            s.At(V(0, .09f + layer * .18f, 0), V(0, layer * 90 + (layer == 3 ? i * 5 : 0), 0));
            s.Paint(Brush.Mix(Tarred, 0x8a7054, (i * 2 + layer) % 5 / 5f)).Box(V(-.6f + i * .4f, 0, 0), V(.14f, .085f, .85f), .01f); // sleeper
            // Here the factor runs along the sleeper, giving a plate near either end.
            s.Paint(Rust).BothSides((s, z) => s.Box(V(-.6f + i * .4f, .09f, .5f * z), V(.1f, .012f, .1f), 0)); // plates of the sleeper
        }
        return s;
    }

    [Model("rail_stack")]
    static Sculpt RailStack()
    {
        var s = Built().Paint(Tarred).BothSides((s, z) => s.Box(V(0, .08f, 1.2f * z), V(.7f, .08f, .12f), 0)); // bearers
        // Feet start at .16, the top of the bearers, and heads at .24, the top of the feet. The
        // shift along z runs 0, .15, .3, 0, .15, so the ends aren't flush.
        for (int i = 0; i < 5; i++)
            s.Paint(Rust)
                .Box(V(-.48f + i * .24f, .2f, i % 3 * .15f), V(.08f, .04f, 2), 0)
                .Paint(0x8a7462)
                .Box(V(-.48f + i * .24f, .29f, i % 3 * .15f), V(.04f, .05f, 2), 0); // foot and head
        return s;
    }

    [Model("coal_heap")]
    static Sculpt CoalHeap()
    {
        // The centre is on the ground, so only the upper half of the ball is seen.
        var s = Built().Paint(0x202128).Ball(default, V(1.5f, .95f, 1.4f)); // heap
        // The fixed seed gives the same heap at each build. Lump draws from this generator too, so
        // another draw in the loop changes all later lumps.
        var dice = new Random(2);
        for (int i = 0; i < 130; i++)
        {
            // A step of 2.4 radians is close to the golden angle, which spreads the lumps without
            // visible spokes.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The root keeps the density even from the middle to the rim. It runs from 0 to just
            // under 1, so the root in the next line never gets a negative number.
            float r = MathF.Sqrt(i / 130f);
            // Follows the surface of the ball: the first lump is on top at .93, the last near the
            // ground at about .08.
            s.Lump(V(sin * r * 1.52f, MathF.Sqrt(1 - r * r) * .93f, cos * r * 1.42f), .13f, dice);
        }
        s.Paint(0xb8966a).Cone(V(.4f, .8f, -.3f), V(.85f, 1.05f, -1.05f), .035f, .035f); // a shovel's shaft
        return s;
    }

    [Model("water_crane")]
    static Sculpt WaterCrane()
    {
        var s = Built();
        s.Paint(0x3c6050).Cone(default, V(0, .6f, 0), .32f, .2f).Cone(V(0, .6f, 0), V(0, 3, 0), .15f, .14f).Cone(V(0, 3, 0), V(0, 3, 1.5f), .14f, .12f); // column and arm
        // The ball hides the joint where column and arm meet at a height of 3.
        s.Paint(Red).Ball(V(0, 3.05f, 0), .23f).Ring(V(.3f, 1, 0), .2f, .035f, Across); // knuckle and wheel
        return s.Paint(0x4a3a2e).Cone(V(0, 2.95f, 1.5f), V(0, 1.9f, 1.55f), .12f, .09f); // hose
    }

    [Model("water_tower")]
    static Sculpt WaterTower()
    {
        var s = Built();
        // The nested calls give four corners. Legs lean in from 1.2 to .9. Each brace crosses to
        // the opposite x but stays on its own z side, so only the front and back show an X.
        s.Paint(Iron)
            .BothSides(
                (s, x) =>
                    s.BothSides(
                        (s, z) =>
                            s.Cone(V(1.2f * x, 0, 1.2f * z), V(.9f * x, 2.8f, .9f * z), .1f, .09f)
                                .Cone(V(1.2f * x, .2f, 1.2f * z), V(-.9f * x, 2.6f, .9f * z), .04f, .04f)
                    )
            ); // legs and braces
        // Spans 2.75 to 4.65, so the legs end .05 inside it.
        s.Paint(0x84503a).Disc(V(0, 3.7f, 0), 1.45f, .95f, .08f, Upright); // tank
        for (int i = 0; i < 3; i++)
            s.Paint(Iron).Ring(V(0, 2.95f + i * .85f, 0), 1.45f, .06f, Upright); // hoops
        // The tank is solid, so the water is a thin disc that rises .02 above its top and leaves a
        // rim of .1.
        s.Paint(0x2c4a4c).Disc(V(0, 4.64f, 0), 1.35f, .03f, 0, Upright); // water
        return s.Paint(0x8a7054).Box(V(.2f, 4.72f, 0), V(.22f, .03f, 1.5f), 0, V(0, 20, 0)); // a plank
    }

    [Model("relay_cabinet")]
    static Sculpt RelayCabinet()
    {
        var s = Built().Paint(0x6e7672).Box(V(0, .55f, 0), V(.55f, .55f, .26f), .02f); // cabinet
        // The dark strip stands out .01 from the front instead of being cut into it.
        s.Paint(0x565e5c).Box(V(0, 1.12f, 0), V(.6f, .04f, .32f), .02f).Box(V(0, .55f, .26f), V(.015f, .48f, .01f), 0); // lid, and the gap between the doors
        s.Paint(Rust).Box(V(-.25f, 1.16f, .05f), V(.2f, .005f, .14f), 0); // rust
        return s.Paint(0xc8a030).Box(V(.28f, .75f, .26f), V(.1f, .1f, .01f), 0, V(0, 0, 45)); // warning
    }

    /// <summary>A lowered barrier that reaches 4.5 units along x.</summary>
    [Model("crossing_barrier")]
    static Sculpt CrossingBarrier()
    {
        var s = Built().Paint(Iron).Box(V(0, .5f, 0), V(.2f, .5f, .2f), .03f).Box(V(-.45f, .9f, 0), V(.25f, .18f, .1f), .02f); // drive and weight
        // Eight touching pieces from .21 to 4.53, white at the drive and red at the tip.
        for (int i = 0; i < 8; i++)
            s.Paint(i % 2 == 0 ? White : Red).Box(V(.48f + i * .54f, .9f, 0), V(.27f, .08f, .07f), 0); // boom
        return s;
    }

    [Model("sign_crossing")]
    static Sculpt CrossingSign()
    {
        var s = Built().Paint(0x8a8e94).Cone(default, V(0, 2.7f, 0), .06f, .05f); // post
        // The factor only mirrors the angle here, so the two boards cross at one point. White lies
        // in front of red and is shorter, which leaves red ends.
        s.BothSides(
            (s, x) =>
                s.Paint(Red)
                    .Box(V(0, 2.45f, .06f), V(.7f, .1f, .02f), 0, V(0, 0, 35 * x))
                    .Paint(White)
                    .Box(V(0, 2.45f, .08f), V(.42f, .1f, .02f), 0, V(0, 0, 35 * x))
        ); // cross
        s.Paint(Iron).Box(V(0, 1.7f, .06f), V(.42f, .2f, .05f), .08f); // board
        return s.Paint(0xff4028, 1.6f).BothSides((s, x) => s.Ball(V(.22f * x, 1.7f, .12f), .11f)); // lights
    }

    /// <summary>Fireweed, which grows on ash.</summary>
    [Model("fireweed")]
    static Sculpt Fireweed()
    {
        var s = Built();
        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Stalks further out are shorter and lean outwards: the distance grows from .08 to .4
            // while the height falls from .75 to .43.
            Vector3 foot = V(sin, 0, cos) * (.08f + i * .04f),
                top = foot * 1.5f + V(0, .75f - i * .04f, 0);
            s.Paint(i % 2 == 0 ? 0x566a3au : 0x687444u).Ball(foot * 1.3f + V(0, .12f, 0), V(.17f, .1f, .17f)).Cone(foot, top, .025f, .015f); // leaves and stalk
            s.Paint(i % 3 == 0 ? 0x9a5c94u : 0x84508au).Cone(Vector3.Lerp(foot, top, .65f), top, .06f, .02f); // flowers
        }
        return s;
    }

    [Model("dry_grass")]
    static Sculpt DryGrass()
    {
        var s = Built();
        for (int i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The first blade stands in the middle, the last .286 away from it.
            var foot = V(sin, 0, cos) * i * .022f;
            s.Paint(i % 3 == 0 ? 0x666c40u : 0x847848u).Cone(foot, foot * 1.9f + V(0, .4f - i * .012f, 0), .035f, .008f); // a blade
        }
        return s;
    }

    /// <summary>A clipboard with a freight paper. It rotates above the ground.</summary>
    [Model("prop_papers")]
    static Sculpt Papers()
    {
        // Everything below is placed on the tilted board, so this At stays in force to the end.
        var s = Built().At(V(0, .32f, 0), V(-35, 0, 0));
        s.Paint(0xb87838, .2f).Box(default, V(.24f, .31f, .015f), .01f); // board
        // Paper, lines, stamp and clip are each thicker than what they lie on (.022, .026, .028,
        // .04), so they show on both faces and none is swallowed by the board.
        s.Paint(0xe4dac0, .1f).Box(V(0, -.02f, 0), V(.2f, .26f, .022f), 0); // paper
        for (int i = 0; i < 3; i++)
            s.Paint(0x4a4e5c).Box(V(0, .13f - i * .07f, 0), V(.14f, .012f, .026f), 0); // lines
        s.Paint(Upagain.Blue, .3f).Disc(V(.07f, -.16f, 0), .08f, .028f, 0); // stamp
        return s.Paint(GoalMarks.Gold, .3f).Box(V(0, .28f, 0), V(.09f, .045f, .04f), .015f); // clip
    }
}
