/*
 * Builds the shapes for the camp's shared places: fire and mats, stalls and soup, a slide, a
 * cinema and a robot arm. Methods that take a Handiwork are handed to Add under a name in
 * Register, while those with a Model attribute pass a drawing to Make and return the Sculpt. Both
 * kinds place simple solids around a local origin, with y upwards. The public constants tie pieces
 * together: the cinema's frame and its screen are two models that line up because both derive from
 * the same three numbers.
 */
using static Vornic.Content.Handiwork;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The things that the camp's activities need.</summary>
static class CampPastimes
{
    /// <summary>The slide runs along x: steps, a platform, and the chute.</summary>
    public const float SlideFoot = -3.4f,
        DeckBegin = -1.3f,
        DeckEnd = 0,
        SlideEnd = 3.2f,
        DeckHeight = 2.1f;

    /// <summary>The size of the cinema's screen, and the height of its centre.</summary>
    public const float ScreenWidth = 6.6f,
        ScreenHeight = 3.9f,
        ScreenMiddle = 3.4f;

    [Registers]
    static void Register()
    {
        Add("camp_stall1", Handcart);
        Add("camp_stall2", Kiosk);
        Add("camp_stall3", FoodVan);
        Add("camp_slide", Slide);
    }

    // ---- bonfire ----

    [Model("camp_firepit")]
    static Sculpt FirePit() =>
        Make(w =>
        {
            w.Drum(0x3a3438, V(0, .03f, 0), 1.05f, .03f); // ash
            // Twelve steps of 30 degrees. The factor 1.15 scales the whole vector, so the stones
            // lie at radius 1.15 and height .12 * 1.15 = .138. Each even step also gets a log that
            // leans from radius .75 in to radius .1.
            for (int i = 0; i < 12; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                w.Ball(w.Near(Stone, .2f), V(sin, .12f, cos) * 1.15f, V(.33f, .27f + w.Any(.05f), .33f));
                if (i % 2 == 0)
                    w.Rod(w.Near(DarkWood, .3f), V(sin * .75f, .1f, cos * .75f), V(sin * .1f, .7f, cos * .1f), .14f, .1f); // log
            }
        });

    /// <summary>
    /// The colour after each name arrives as the parameter cloth. Attribute arguments must be
    /// compile-time constants, so a new colour has to be a const too.
    /// </summary>
    [Model("camp_mat_red", Red), Model("camp_mat_teal", Teal), Model("camp_mat_yellow", Yellow), Model("camp_mat_blue", Blue)]
    static Sculpt Mat(uint cloth) =>
        Make(w =>
        {
            w.Box(cloth, V(0, .05f, .15f), V(.58f, .03f, .7f));
            // The stripes are .005 higher and wider than the mat, since faces in the same plane
            // would flicker against each other.
            foreach (int side in BothSides)
                w.Box(Linen, V(0, .055f, .15f + .48f * side), V(.585f, .03f, .06f)); // stripe
        });

    // ---- kitchen ----

    static void Fare(Handiwork w, float half, float y, float z)
    {
        // One colour for each tray: the index below runs over the four trays, so this array must
        // not be shorter than the 4 in Across.
        uint[] food = [Red, Leaf, 0xf09a30, PaleWood];
        // With half = 1.5 a tray has 1.5 / 4 = .375 to each side of its middle, and the .05 taken
        // off leaves a gap of .1 between trays. y is the surface to stand on; the tray's underside
        // is at y - .01 so that no gap shows. half must be above .32, or the spread of the pieces
        // turns negative.
        foreach (var (i, x) in Across(4, half))
        {
            w.Box(DarkWood, V(x, y + .06f, z), V(half / 4 - .05f, .07f, .28f));
            foreach (var (_, piece) in Across(3, half / 4 - .08f))
                w.Ball(w.Near(food[i]), V(x + piece, y + .2f, z + w.Any(.1f)), .15f);
        }
    }

    static void Handcart(Handiwork w)
    {
        w.Box(Wood, V(0, .95f, 0), V(1.6f, .32f, .7f)); // bed
        // The centre is as high as the radius, so the wheel rests on the ground.
        w.Wheel(V(-.7f, .6f, .8f), .6f, DarkWood);
        foreach (int side in BothSides)
            w.Post(DarkWood, 1.5f * side, -.5f, 3, .07f);
        w.Post(DarkWood, 1.4f, .6f, .8f);
        // 1.27 is the top of the bed, .95 + .32, and has to follow it if the bed changes.
        Fare(w, 1.5f, 1.27f, .3f);
        w.Awning(Red, V(0, 2.9f, -.2f), 1.8f, .7f);
        w.Debris(Red, 1.6f, .7f);
    }

    static void Kiosk(Handiwork w)
    {
        // Ten boards share 4.2 units, .21 to each side of a board's middle. The back wall uses all
        // of it and is closed; the counter uses .2 and shows narrow gaps.
        foreach (var (_, x) in Across(10, 2.1f))
        {
            w.Loose(Wood, V(x, .6f, .8f), V(.2f, .6f, .05f)); // counter
            w.Loose(DarkWood, V(x, 1.6f, -.8f), V(.21f, 1.6f, .05f)); // back wall
        }
        w.Box(PaleWood, V(0, 1.22f, .6f), V(2.2f, .06f, .42f));
        foreach (int side in BothSides)
        {
            w.Box(Wood, V(2.1f * side, 1.5f, 0), V(.07f, 1.5f, .8f));
            w.Bulb(V(1.1f * side, 2.35f, .7f), .14f);
        }
        // 1.28 is the top of the counter's board, 1.22 + .06.
        Fare(w, 2, 1.28f, .65f);
        w.Awning(Leaf, V(0, 3.15f, 0), 2.4f, 1);
        w.Debris(Leaf, 2, .8f);
    }

    static void FoodVan(Handiwork w)
    {
        const uint mint = 0x6fd0bc;
        w.Box(mint, V(.4f, 1.65f, 0), V(2, 1.25f, .95f), round: .3f); // body
        w.Box(mint, V(-2, 1.15f, 0), V(.8f, .75f, .92f), round: .35f); // cab
        w.Box(Linen, V(.4f, 2.85f, 0), V(1.95f, .12f, .9f), round: .1f); // roof
        w.Box(0x2c4050, V(-1.95f, 1.5f, 0), V(.45f, .26f, .94f), round: .1f);
        w.Light(V(.5f, 1.9f, .93f), V(1.4f, .48f, .04f), glow: .6f); // hatch
        w.Box(Linen, V(.5f, 1.3f, 1.15f), V(1.55f, .05f, .3f)); // counter
        Fare(w, 1.45f, 1.33f, 1.15f);
        w.Awning(0xf0608a, V(.5f, 2.75f, 1.2f), 1.7f, .45f);
        w.Wheel(V(-1.8f, .45f, .88f), .45f);
        w.Wheel(V(1.5f, .45f, .88f), .45f);
        w.Rod(0xe8a850, V(-.5f, 3.25f, -.1f), V(1.4f, 3.25f, -.1f), .34f); // a bun as a sign on the roof
        w.Rod(0xc8402c, V(-.85f, 3.5f, -.05f), V(1.75f, 3.5f, -.05f), .19f); // sausage in the bun
        w.Debris(mint, 2.2f, 1);
    }

    [Model("camp_grill")]
    static Sculpt Grill() =>
        Make(w =>
        {
            // Nine stones close the circle. The position uses .7 radians, about 40.1 degrees, and
            // the turn uses i * 40 degrees, so each stone faces the middle.
            for (int i = 0; i < 9; i++)
                w.Box(w.Near(0xa8664c), V(MathF.Sin(i * .7f) * .75f, .18f, MathF.Cos(i * .7f) * .75f), V(.24f, .18f, .14f), V(0, i * 40, 0)); // hearth
            w.Ball(Iron, V(0, .85f, 0), V(.8f, .58f, .8f)); // pot
            w.Ring(0x6a727c, V(0, 1.25f, 0), .66f, .09f, V(90, 0, 0));
            // The soup's flat top is at 1.25 + .2 = 1.45, just over the pot's 1.43, or the pot
            // would hide it.
            w.Drum(0xe8862c, V(0, 1.25f, 0), .62f, .2f); // soup
        });

    /// <summary>The food in the soup. It rotates about its centre.</summary>
    [Model("camp_soup")]
    static Sculpt Soup() =>
        Make(w =>
        {
            // 2.4 radians is about 137.5 degrees, which spreads the pieces without rows, while the
            // radius grows from .15 to .45. With a piece's own .09 that stays inside the soup's
            // radius of .62.
            for (int i = 0; i < 7; i++)
                w.Ball(i % 2 == 0 ? Leaf : Linen, V(MathF.Sin(i * 2.4f), 0, MathF.Cos(i * 2.4f)) * (.15f + i * .05f), .09f);
        });

    // ---- slide ----

    static void Slide(Handiwork w)
    {
        const float wide = .7f,
            deck = (DeckBegin + DeckEnd) / 2;
        // Only the index is used, so the width 1 has no effect. The first step is at x -3.225 and
        // height .125, the last at x -1.475 and height 1.875.
        foreach (var (i, _) in Across(6, 1))
        {
            float part = (i + .5f) / 6;
            w.Loose(PaleWood, V(float.Lerp(SlideFoot, DeckBegin, part), DeckHeight * part - .05f, 0), V(.2f, .05f, wide)); // step
        }
        w.Box(Wood, V(deck, DeckHeight - .08f, 0), V((DeckEnd - DeckBegin) / 2, .08f, wide + .1f));
        // A fall of 2.1 over a run of 3.2 is about 33.3 degrees. It is negative because a positive
        // turn about z would raise the far end.
        float slope = -float.RadiansToDegrees(MathF.Atan2(DeckHeight, SlideEnd - DeckEnd));
        // The chute is about 3.83 long, so a fifth of it is .383 to each side of a panel's middle,
        // and .39 lets the panels overlap slightly. A longer chute needs more panels or a larger
        // number.
        foreach (var (i, _) in Across(5, 1))
        {
            float part = (i + .5f) / 5;
            w.Loose(i % 2 == 0 ? Red : Yellow, V(float.Lerp(DeckEnd, SlideEnd, part), DeckHeight * (1 - part) - .03f, 0), V(.39f, .05f, wide), V(0, 0, slope)); // chute
        }
        foreach (int side in BothSides)
        {
            float z = (wide + .05f) * side;
            w.Rod(Blue, V(SlideFoot, 0, z), V(DeckBegin, DeckHeight, z), .09f); // sides of the steps
            w.Rod(Red, V(DeckEnd, DeckHeight + .12f, z), V(SlideEnd, .12f, z), .13f); // rim of the chute
            w.Post(Blue, DeckBegin, z, DeckHeight + 1, .1f);
            w.Post(Blue, DeckEnd, z, DeckHeight + 1, .1f);
            // The .65 is half the deck's length written out, so it must change with DeckBegin and
            // DeckEnd.
            w.Loose(Yellow, V(deck, DeckHeight + .85f, z), V(.65f, .06f, .06f)); // rail
            w.Ball(Red, V(DeckBegin, DeckHeight + 1.1f, z), .18f);
            w.Ball(Red, V(DeckEnd, DeckHeight + 1.1f, z), .18f);
        }
        w.Drum(0xecd49a, V(SlideEnd + .2f, .03f, 0), 1.35f, .025f); // sand
        w.Debris(Red, 2.5f, .4f);
    }

    // ---- cinema ----

    /// <summary>The frame with a torn screen. A whole screen can cover it.</summary>
    [Model("camp_cinema")]
    static Sculpt Cinema() =>
        Make(w =>
        {
            // These come to x = 3.55 and top = 5.55, a little outside the screen, whose edges are
            // at 3.3 and 5.35.
            const float x = ScreenWidth / 2 + .25f,
                top = ScreenMiddle + ScreenHeight / 2 + .2f;
            foreach (int side in BothSides)
            {
                w.Post(DarkWood, x * side, 0, top + .3f, .17f);
                w.Box(Dark, V((x - .3f) * side, .6f, .9f), V(.42f, .6f, .35f), round: .05f); // loudspeaker
                w.Ring(Tin, V((x - .3f) * side, .65f, 1.25f), .24f, .05f);
            }
            w.Box(Red, V(0, top + .05f, 0), V(x + .3f, .22f, .16f));
            // Its upper face is at 5.55 - 3.9 - .3 + .1 = 1.45, the lower edge of the screen.
            w.Box(DarkWood, V(0, top - ScreenHeight - .3f, 0), V(x, .1f, .1f));
            // i * 5 % 3 gives 0, 2, 1, 0, 2, 1. The same amount lowers the centre and adds to the
            // half height, so before the tilt each rag hangs from 5.35 and is 1.4, 2.8 or 2.1
            // long.
            foreach (var (i, at) in Across(6, x - .3f))
                w.Box(w.Near(0xbdb6a4), V(at, top - .9f - i * 5 % 3 * .35f, -.06f), V(.42f, .7f + i * 5 % 3 * .35f, .02f), V(0, 0, w.Any(5))); // rag
        });

    [Model("camp_screen")]
    static Sculpt Screen() =>
        Make(w =>
        {
            // The screen fills depths 0 to .08 and the rags end at -.04, so both models can stand
            // at the same place with the whole screen in front.
            w.Box(0xc8c6c0, V(0, ScreenMiddle, .04f), V(ScreenWidth / 2 + .1f, ScreenHeight / 2 + .1f, .04f));
            foreach (var (_, x) in Across(11, ScreenWidth / 2 + .5f))
                w.Bulb(V(x, ScreenMiddle + ScreenHeight / 2 + .25f, .2f), .11f);
        });

    [Model("camp_projector")]
    static Sculpt Projector() =>
        Make(w =>
        {
            w.Box(Wood, V(0, .5f, 0), V(.45f, .5f, .45f)); // crate
            w.Box(Iron, V(0, 1.25f, 0), V(.24f, .25f, .42f), round: .05f);
            w.Rod(Tin, V(0, 1.3f, .4f), V(0, 1.35f, .75f), .12f, .17f); // lens
            foreach (int side in BothSides)
                w.Ring(Tin, V(0, 1.8f, .32f * side), .24f, .07f, V(0, 90, 0)); // reel
        });

    // ---- robot arm: a base and two parts, each of which turns about its lower end ----

    [Model("camp_arm_base")]
    static Sculpt ArmBase() =>
        Make(w =>
        {
            w.Drum(Iron, V(0, .2f, 0), 1, .2f);
            w.Drum(Yellow, V(0, .65f, 0), .62f, .3f);
            w.Box(Wood, V(-2.1f, .95f, .3f), V(.75f, .07f, .6f)); // bench
            foreach (int side in BothSides)
                w.Box(DarkWood, V(-2.1f + .6f * side, .45f, .3f), V(.08f, .45f, .5f));
            w.Ball(0x4f7a40, V(-2.1f, 1.25f, .3f), .26f); // grenade on the workbench
        });

    /// <summary>
    /// The joint lies on the z axis, so a turn of the whole model about z leaves it in place while
    /// the tip, at height 2.5, swings round it.
    /// </summary>
    [Model("camp_arm_limb")]
    static Sculpt ArmLimb() =>
        Make(w =>
        {
            w.Wheel(V(0, 0, .22f), .4f, Iron); // joint
            w.Box(0xf29a26, V(0, 1.05f, 0), V(.22f, 1.05f, .22f), round: .06f);
            w.Rod(Tin, V(.3f, .3f, 0), V(.3f, 1.5f, 0), .06f); // piston
            w.Rod(Iron, V(0, 2.05f, 0), V(0, 2.5f, 0), .22f, .05f); // tip
        });
}
