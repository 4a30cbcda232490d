/*
 * Builds the machines, materials and rocks of the tunnel site. Each method starts its own Sculpt
 * with Built or Grown, places parts in it and returns it. Colours such as Iron, Steel and Livery
 * come from Metro. The rocks draw from a Random with a fixed seed, so they look the same in every
 * build as long as the order of the stones is kept.
 */
using static Vornic.Content.Metro;
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>The things on the building site of the new tunnel.</summary>
static class Diggings
{
    const uint Plant = 0xb08030,
        Rock = 0x665c64,
        Timber = 0x806040,
        Silk = 0xb4b0a4;

    [Model("boring_machine")]
    static Sculpt BoringMachine()
    {
        // The shield has a radius of 2.2 around y = 1.5, so it reaches down to -.7, below floor
        // level.
        var s = Built().Paint(Plant).Disc(V(0, 1.5f, 0), 2.2f, 2.4f, .1f); // shield
        for (int i = -1; i <= 1; i++)
            s.Paint(Iron).Disc(V(0, 1.5f, i * 1.5f), 2.26f, .1f, 0); // hoops
        s.Paint(Steel).Box(V(0, 3.72f, -.2f), V(.5f, .05f, 1.9f), 0).Paint(Livery).Disc(V(0, 3.82f, .7f), .36f, .08f, .03f, Upright); // catwalk and hatch
        s.Paint(0x50545c).Disc(V(0, 1.5f, 2.7f), 2.35f, .25f, .08f).Paint(Livery).Cone(V(0, 1.5f, 2.7f), V(0, 1.5f, 3.2f), .5f, .1f); // cutting wheel with its nose
        for (int i = 0; i < 10; i++)
        {
            // The axes move to the front of the cutting wheel and turn 36 degrees a time, so ten
            // identical spokes fill the circle. The teeth use the same axes.
            s.At(V(0, 1.5f, 2.95f), V(0, 0, i * 36)).Paint(Plant).Box(V(0, 1.4f, 0), V(.16f, .9f, .06f), 0); // spoke
            foreach (float far in (ReadOnlySpan<float>)[1.2f, 2.15f])
                s.Paint(0xb8c0c8).Cone(V(0, far, 0), V(0, far + .1f, .4f), .15f, .02f); // teeth
        }
        return s;
    }

    [Model("muck_wagon")]
    static Sculpt MuckWagon()
    {
        var s = Built().Paint(Iron).BothSides((s, x) => s.BothSides((s, z) => s.Disc(V(.72f * x, .22f, .55f * z), .22f, .06f, .02f, Across))); // wheels
        s.Paint(Plant).Box(V(0, .62f, 0), V(.66f, .32f, .9f), .1f).Paint(0x74502c).Box(V(0, .94f, 0), V(.74f, .05f, .98f), .02f); // tub and rim
        var dice = new Random(4);
        // Twelve stones in four rows of three; i % 3 gives the place across and i / 3 the row.
        for (int i = 0; i < 12; i++)
            s.Stone(V(i % 3 * .38f - .38f, .98f, i / 3 * .42f - .63f), .2f, Rock, dice);
        return s;
    }

    /// <summary>Curved concrete parts for the tunnel's wall.</summary>
    [Model("tunnel_segments")]
    static Sculpt Segments()
    {
        var s = Built().Paint(Timber).BothSides((s, x) => s.Box(V(.6f * x, .08f, 0), V(.1f, .08f, .8f), 0)); // bearers
        for (int layer = 0; layer < 3; layer++)
        for (int i = -2; i <= 2; i++)
        {
            // The axes sit 2.4 above the slabs and swing by 13 degrees, so the slabs hang like
            // pendulums and form an arc. Each layer raises the pivot by .28, more than a slab's
            // thickness of .22.
            s.At(V(0, 2.7f + layer * .28f, layer * .06f), V(0, 0, i * 13))
                .Paint(layer % 2 == 0 ? 0x84868au : 0x707278u)
                .Box(V(0, -2.4f, 0), V(.28f, .11f, .65f), .02f); // slab
            // The height -2.29 is the slab's inner face: -2.4 + .11.
            s.Paint(Iron).BothSides((s, z) => s.Box(V(0, -2.29f, .42f * z), V(.07f, .01f, .09f), 0)); // bolt pockets
        }
        return s;
    }

    [Model("pit_props")]
    static Sculpt PitProps()
    {
        var s = Built();
        // Three props lie below and two above, shifted by half the spacing. The centres are then
        // about .33 apart, close to twice the radius of .16, so the upper props rest in the
        // hollows.
        for (int i = 0; i < 5; i++)
            s.Paint(Brush.Mix(Timber, 0x4c3828, i % 3 * .25f)).Disc(V(i % 3 * .34f - .34f + i / 3 * .17f, .16f + i / 3 * .28f, i % 2 * .15f), .16f, .85f, .02f); // props
        s.Paint(0xa88860)
            .Cone(V(.7f, .05f, -.5f), V(.85f, .05f, .5f), .035f, .035f)
            .Paint(Steel)
            .Cone(V(.55f, .06f, .55f), V(1.15f, .06f, .45f), .06f, .02f); // pick
        return s.Paint(Plant).Ball(V(0, .62f, -.3f), V(.2f, .16f, .22f)); // helmet
    }

    [Model("lamp_works")]
    static Sculpt WorkLamp()
    {
        var s = Built();
        // Each leg is drawn in turned axes, and all three meet at y = .9, just above the lower end
        // of the mast.
        for (int i = 0; i < 3; i++)
            s.At(default, V(0, i * 120, 0)).Paint(Plant).Cone(V(0, 0, .45f), V(0, .9f, 0), .04f, .04f); // legs
        s.At(default).Paint(Steel).Cone(V(0, .8f, 0), V(0, 2.7f, 0), .04f, .035f); // mast
        s.At(V(0, 2.8f, 0), V(15, 0, 0)).Paint(Plant).Box(default, V(.36f, .22f, .12f), .04f); // housing
        // Still in the tilted axes of the housing; the extra .015 of depth brings the glass out of
        // it.
        return s.Paint(0xffe0a8, 2).Box(default, V(.29f, .16f, .135f), .01f); // glass
    }

    [Model("cave_boulder")]
    static Sculpt Boulder()
    {
        // The four stones share these dice, so adding or moving one changes the shape of those
        // after it.
        var dice = new Random(7);
        var s = Built().Stone(V(0, .4f, 0), .7f, Rock, dice).Stone(V(.1f, .95f, .1f), .42f, Rock, dice);
        return s.Stone(V(-.6f, .15f, -.4f), .3f, Rock, dice).Stone(V(.6f, .12f, -.45f), .26f, Rock, dice);
    }

    [Model("scree")]
    static Sculpt Scree()
    {
        var (s, dice) = (Built(), new Random(9));
        // The stones spiral outwards from .1 to 1 while their size falls from .22 to .085. The
        // factor scales the height too, from .005 to .05.
        for (int i = 0; i < 10; i++)
            s.Stone(V(MathF.Sin(i * 2.4f), .05f, MathF.Cos(i * 2.4f)) * (.1f + i * .1f), .22f - i * .015f, Rock, dice);
        return s;
    }

    /// <summary>A worker in a cocoon of spider silk.</summary>
    [Model("cocoon")]
    static Sculpt Cocoon()
    {
        var s = Grown(.06f).Paint(Silk).Cone(V(0, .22f, .35f), V(0, .15f, -.55f), .3f, .17f); // bundle
        // Radius and height shrink along z to follow the tapering bundle, and the turn switches
        // between -18 and 18 degrees so that the threads cross.
        for (int i = 0; i < 5; i++)
            s.Blend(.01f).Paint(0x8c8880).Ring(V(0, .21f - i * .015f, .4f - i * .22f), .29f - i * .028f, .035f, V(0, i % 2 * 36 - 18, 0)); // turns of silk
        s.Paint(Plant).Ball(V(0, .27f, .7f), V(.22f, .2f, .18f)); // helmet
        return s.Paint(0x40342c).BothSides((s, x) => s.Ball(V(.1f * x, .2f, -.78f), V(.08f, .16f, .08f))); // boots
    }
}
