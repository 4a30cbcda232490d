/*
 * Builds the houses of the camp out of boxes, rods and loose pieces placed on a Handiwork.
 * Register ties each model name to a builder, and names that differ in colour share one. Cabin and
 * Lodge start from Logs, House and Hall from Plaster; these two lay the walls and then call Roof,
 * Chimney and Debris, after which the caller adds doors, windows and extras. Coordinates are the
 * house's own, with the front at positive z. Roof and Shack move the frame with At and reset it,
 * so whatever follows depends on that reset.
 */
using static Vornic.Content.Handiwork;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The survivors' houses: tents and tin at the first level, logs at the second, plaster and tiles at the third.</summary>
static class CampDwellings
{
    /// <summary>Half the depth of each house, and the height of the lower edge of its roof.</summary>
    const float Deep = 2,
        Eaves = 2.7f;

    /// <summary>
    /// The lambdas fix the half width and the colours of a variant. Shack and Hall need no more
    /// than the Handiwork and are passed directly.
    /// </summary>
    [Registers]
    static void Register()
    {
        Add("camp_tent_orange", w => Tent(w, 0xc8834a));
        Add("camp_tent_blue", w => Tent(w, 0x5c84a8));
        Add("camp_shack", Shack);
        Add("camp_cabin_teal", w => Cabin(w, 3, Teal));
        Add("camp_cabin_red", w => Cabin(w, 3, 0xb8583c));
        Add("camp_lodge", w => Lodge(w, 3.9f));
        Add("camp_house_yellow", w => House(w, 3.2f, 0xf6d888, 0xd8603c, Teal));
        Add("camp_house_blue", w => House(w, 3.2f, 0xf4ece0, 0x4a7cb8, Red));
        Add("camp_hall", Hall);
    }

    // ---- the first level ----

    static void Tent(Handiwork w, uint cloth)
    {
        // These belong together: the lean is the angle whose tangent is 1.75 / 2.7, about 33
        // degrees, and the cloth's half length of 1.62 below is half the slope of 3.22. Changing
        // the width or height alone opens the ridge or lifts the cloth off the ground.
        const float half = 1.75f,
            high = 2.7f,
            lean = 33,
            deep = 1.8f;
        w.Box(0x4c5a50, V(0, .03f, .1f), V(half + .15f, .03f, deep + .25f)); // ground sheet
        foreach (int side in BothSides)
        {
            // Four strips with a half length of 1.8 / 4 = .45 add up to the 3.6 of the tent's
            // length.
            foreach (var (_, z) in Across(4, deep))
                w.Loose(cloth, V(half / 2 * side, high / 2, z), V(.04f, 1.62f, deep / 4), V(0, 0, lean * side)); // roof
            // Since side also sets z, the two patches sit towards opposite ends of the tent.
            w.Loose(Linen, V(half * .55f * side + .04f * side, high * .47f, .5f * side), V(.04f, .3f, .36f), V(0, 0, lean * side)); // patch
            w.Loose(Brush.Mix(cloth, Linen, .45f), V(.66f * side, 1.15f, deep - .06f), V(.3f, 1.3f, .04f), V(0, 0, (lean - 3) * side)); // flap
            w.Post(DarkWood, 0, deep * side, high + .3f, .06f);
            w.Rod(Linen, V(0, high, deep), V(1.1f * side, 0, deep + 1.1f), .02f); // guy line
        }
        // Turned by 45 degrees, the box is a dark wedge. Its upper edge at .2 + 1.27 = 1.47 stays
        // under the cloth, and its lower half is below the ground.
        w.Box(Dark, V(0, .2f, 0), V(.9f, .9f, deep - .4f), V(0, 0, 45)); // inside
        w.Rod(DarkWood, V(0, high, -deep - .2f), V(0, high, deep + .2f), .07f); // ridge
        w.Light(V(0, 1.75f, deep + .1f), V(.11f, .15f, .11f)); // lantern
        w.Debris(cloth, half, deep);
    }

    static void Shack(Handiwork w)
    {
        const float half = 3;
        uint[] sheets = [0x8a949a, 0x9a5c3c, 0x5c7490, 0xa88c64, 0x6e7e74];
        w.Box(Dark, V(0, 1.2f, 0), V(half - .1f, 1.2f, Deep - .1f)); // inside
        foreach (var (i, x) in Across(9, half))
            w.Loose(i % 3 == 0 ? sheets[i % 5] : Wood, V(x, 1.25f, Deep), V(.34f, 1.25f, .05f), V(0, 0, w.Any(2))); // front
        // The same term serves as middle and as half height, so each sheet stands on the ground
        // and its top is at 2.8 - .16 * z. It falls from 3.12 at the back to 2.48 at the front,
        // close to the roof's tilt of 10 degrees.
        foreach (int side in BothSides)
        foreach (var (i, z) in Across(5, Deep))
            w.Loose(sheets[(i + 2) % 5], V(half * side, 1.4f - z * .08f, z), V(.05f, 1.4f - z * .08f, .41f)); // sides
        foreach (var (i, x) in Across(6, half + .3f))
        {
            // The frame is set once for each sheet, so the sheet and its ribs share one random
            // turn. Every second sheet lies .05 higher, which lets neighbours overlap.
            w.At(V(x, 2.85f + i % 2 * .05f, .1f), V(10, w.Any(3), 0));
            // i * 2 % 5 runs 0, 2, 4, 1, 3, 0, so neighbouring sheets never have the same colour.
            w.Loose(sheets[i * 2 % 5], default, V(.58f, .03f, Deep + .5f)); // roof sheet
            foreach (var (_, rib) in Across(3, .55f))
                w.Loose(sheets[i * 2 % 5], V(rib, .04f, 0), V(.04f, .03f, Deep + .5f));
        }
        // Back to the house's own frame; otherwise the tyre, the pipe, the door and the rest would
        // hang on the last roof sheet.
        w.At();
        w.Ring(Dark, V(-1.6f, 3.12f, 0), .36f, .17f, V(100, 0, 0)); // a tyre on the roof
        w.Box(Stone, V(1.2f, 2.9f, 1.2f), V(.3f, .15f, .2f), V(10, 30, 0));
        w.Rod(Iron, V(2, 2.8f, -.9f), V(2, 4.1f, -.9f), .13f); // stove pipe
        w.Door(-1.2f, Deep + .06f, 0x5a8a9a, DarkWood);
        w.Window(V(1.3f, 1.5f, Deep + .06f), DarkWood);
        w.Debris(Tin, half, Deep);
    }

    // ---- the second level ----

    /// <summary>A gable roof with its ridge along x, made of rows of tiles or of long sheets.</summary>
    static void Roof(Handiwork w, float half, float deep, float eaves, uint gable, uint cover, int rows, float tile, Vector3 place = default, float turn = 0)
    {
        // Half the length of a slope with its overhang: deep = 2 gives 1.41 + .25 = 1.66.
        float slope = deep * MathF.Sqrt(2) / 2 + .25f;
        w.At(place, V(0, turn, 0));
        // A square beam turned onto its edge fills both gables at once. Its lower half disappears
        // in the house.
        w.Box(gable, V(0, eaves, 0), V(half - .02f, deep / MathF.Sqrt(2) - .02f, deep / MathF.Sqrt(2) - .02f), V(45, 0, 0));
        w.Rod(Brush.Mix(cover, Dark, .3f), V(-half - .4f, eaves + deep + .14f, 0), V(half + .4f, eaves + deep + .14f, 0), .15f); // ridge
        foreach (int side in BothSides)
        {
            w.Box(Dark, V(0, eaves + deep / 2, deep / 2 * side), V(half, .03f, slope - .25f), V(45 * side, 0, 0)); // dark space behind a hole
            // Odd rows get one tile more, which shifts the joints: half = 3.2 and tile = .36 give
            // 8 and 9 tiles.
            foreach (var (row, down) in Across(rows, slope))
            foreach (var (_, x) in Across((int)(half / tile) + row % 2, half + .35f))
            {
                // down is measured from the middle of the slope. Adding slope makes it the
                // distance from the ridge, and dividing by the root of 2 gives the equal steps
                // outwards and downwards of a 45 degree roof.
                float along = (down + slope) / MathF.Sqrt(2);
                var size = V((half + .35f) / ((int)(half / tile) + row % 2) - .015f, .05f, slope / rows + .05f);
                // Tiles lie flatter than the slope, at 39 degrees, so that they overlap like
                // steps; a single long sheet follows the slope exactly.
                w.Loose(cover, V(x, eaves + deep + .14f - along, along * side), size, V((rows > 1 ? 39 : 45) * side, 0, 0));
            }
        }
        w.At();
    }

    /// <summary>
    /// The shaft is 2 long and ends at top, so top - 2 has to lie under the roof at z = -.5, or the
    /// chimney floats. The dark box rises .02 above the cap and looks like the opening.
    /// </summary>
    static void Chimney(Handiwork w, float x, float top, uint brick)
    {
        w.Box(brick, V(x, top - 1, -.5f), V(.36f, 1, .36f));
        w.Box(Stone, V(x, top, -.5f), V(.45f, .09f, .45f));
        w.Box(Dark, V(x, top + .02f, -.5f), V(.26f, .09f, .26f));
    }

    static void Logs(Handiwork w, float half, uint roof)
    {
        w.Box(Stone, V(0, .12f, 0), V(half + .2f, .12f, Deep + .2f)); // footing
        w.Box(DarkWood, V(0, Eaves / 2, 0), V(half - .05f, Eaves / 2, Deep - .05f));
        // Logs have a radius of .19 and lie .38 apart, so they touch. Those of the side walls sit
        // half a step lower, which makes the ends cross at the corners; the dark box behind them
        // closes the gaps.
        for (float y = .42f; y < Eaves; y += .38f)
            foreach (int side in BothSides)
            {
                w.Rod(w.Near(Wood), V(-half - .3f, y, (Deep - .1f) * side), V(half + .3f, y, (Deep - .1f) * side), .19f);
                w.Rod(w.Near(Wood), V((half - .1f) * side, y - .19f, -Deep - .25f), V((half - .1f) * side, y - .19f, Deep + .25f), .19f);
            }
        Roof(w, half, Deep, Eaves, PaleWood, roof, 1, .3f);
        Chimney(w, half - 1, 5.2f, Stone);
        w.Debris(roof, half, Deep);
    }

    static void Cabin(Handiwork w, float half, uint roof)
    {
        Logs(w, half, roof);
        w.Door(0, Deep + .1f, roof, DarkWood);
        foreach (int side in BothSides)
            w.Window(V(1.85f * side, 1.45f, Deep + .1f), PaleWood);
    }

    static void Lodge(Handiwork w, float half)
    {
        Logs(w, half, 0x6a8a48);
        w.Door(0, Deep + .1f, Red, DarkWood);
        // The turned porch roof reaches from z = .8 to 3, so its back end is buried in the main
        // roof. The posts at z = 2.9 stand under its front end.
        Roof(w, 1.1f, 1.25f, Eaves, PaleWood, 0x6a8a48, 1, .3f, V(0, 0, Deep - .1f), 90); // porch
        foreach (int side in BothSides)
        {
            w.Window(V(2.5f * side, 1.45f, Deep + .1f), PaleWood, Red);
            w.Post(Wood, 1.1f * side, Deep + .9f, Eaves, .12f);
        }
    }

    // ---- the third level ----

    static void Plaster(Handiwork w, float half, float eaves, uint wall, uint tiles)
    {
        w.Box(Stone, V(0, .25f, 0), V(half + .08f, .25f, Deep + .08f)); // plinth
        w.Box(wall, V(0, eaves / 2, 0), V(half, eaves / 2, Deep));
        foreach (int side in BothSides)
            w.Box(DarkWood, V(half * side, eaves / 2, Deep), V(.11f, eaves / 2, .11f)); // corner beam
        Roof(w, half, Deep, eaves, wall, tiles, 6, .36f);
        Chimney(w, half - 1, eaves + 2.6f, 0xb8603c);
        w.Debris(tiles, half, Deep);
    }

    static void FlowerWindow(Handiwork w, Vector3 middle, uint shutters)
    {
        w.Window(middle, 0xffffff, shutters);
        w.Box(DarkWood, middle + V(0, -.72f, .18f), V(.62f, .12f, .18f));
        w.Flowers(middle + V(0, -.55f, .2f), .55f, 0xff5a6a, 0xffd24a, 0xff9ad0);
    }

    static void House(Handiwork w, float half, uint wall, uint tiles, uint trim)
    {
        Plaster(w, half, Eaves + .2f, wall, tiles);
        w.Door(0, Deep + .04f, trim, 0xffffff);
        // The turned dormer ends at z = 1.45 + .9 = 2.35. The light below sits at 2.33 in its
        // gable, so move the two together.
        Roof(w, .9f, 1.05f, Eaves + .55f, wall, tiles, 3, .36f, V(0, 0, Deep - .55f), 90); // dormer
        w.Light(V(0, Eaves + .7f, Deep + .33f), V(.26f, .3f, .04f));
        foreach (int side in BothSides)
            FlowerWindow(w, V(1.95f * side, 1.6f, Deep + .04f), trim);
    }

    /// <summary>The main building, with two floors, a balcony and a bell.</summary>
    static void Hall(Handiwork w)
    {
        const float half = 3.9f,
            eaves = 4.9f;
        Plaster(w, half, eaves, 0xf6dcc4, 0xc84a3a);
        w.Door(0, Deep + .04f, Teal, 0xffffff);
        w.Box(DarkWood, V(0, 2.6f, Deep + .35f), V(half, .08f, .45f)); // balcony
        w.Box(0xffffff, V(0, 3.35f, Deep + .75f), V(half, .05f, .05f));
        // Balusters span 2.65 to 3.35, from the balcony's floor to the middle of the rail.
        foreach (var (_, x) in Across(20, half))
            w.Loose(0xffffff, V(x, 3, Deep + .75f), V(.05f, .35f, .04f));
        foreach (var (i, x) in Across(3, half - .1f))
        {
            w.Window(V(x, 3.8f, Deep + .04f), 0xffffff, Teal);
            // The middle place on the ground floor belongs to the door.
            if (i != 1)
                FlowerWindow(w, V(x, 1.45f, Deep + .04f), Teal);
        }
        w.Box(0xffffff, V(0, eaves + 2.3f, 0), V(.6f, .75f, .6f)); // bell tower
        // Deeper than the tower by .02 on both faces, the dark box shows as an opening right
        // through it.
        w.Box(Dark, V(0, eaves + 2.55f, 0), V(.36f, .38f, .62f));
        w.Rod(Yellow, V(0, eaves + 2.3f, .55f), V(0, eaves + 2.8f, .55f), .26f, .08f); // bell
        w.Rod(Teal, V(0, eaves + 3.05f, 0), V(0, eaves + 4.1f, 0), 1, .02f);
    }
}
