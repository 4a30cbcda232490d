using static Vornic.Content.LabParts;
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The vessels in which jellies and plants are grown.</summary>
static class CultureThings
{
    const uint Slime = 0x3c8c68,
        Soil = 0x30281f;

    /// <summary>A very large petri dish.</summary>
    [Model("culture_dish", Slime)]
    [Model("culture_dish_violet", 0x7048a8)]
    static Sculpt Dish(uint growth)
    {
        var s = Thing().Paint(Gunmetal).Drum(0, 0, 1.05f, 0, .4f).Paint(0x88b4c4).Ring(V(0, .5f, 0), 1.05f, .07f, Level); // stand and rim
        s.Paint(Darker(growth, .55f), .3f).Drum(0, 0, 1.02f, .4f, .48f); // jelly
        foreach (var (i, at) in Around(9, .75f))
        {
            var middle = at * (.3f + i * 4 % 7 * .11f) + V(0, .48f, 0);
            float size = .12f + i % 3 * .07f;
            s.Paint(growth, .4f).Ball(middle, V(size, .07f, size)).Paint(Darker(growth, -.4f), .5f).Ball(middle + V(0, .05f, 0), size * .35f); // colonies
        }
        return s;
    }

    /// <summary>The vat of the mother culture, which has burst at the front.</summary>
    [Model("culture_vat")]
    static Sculpt Vat()
    {
        var s = Thing().Paint(Gunmetal).Drum(0, 0, 2.3f, 0, .35f).Paint(Slime, .45f).Drum(0, 0, 2, .35f, .5f); // foot and dregs
        for (int i = 0; i < 18; i++)
        {
            bool burst = i is < 3 or > 15;
            float high = burst ? .35f + i % 2 * .2f : 1.15f;
            s.At(default, V(0, i * 20, 0)).Paint(Darker(Enamel, i % 2 * .14f)).Box(V(0, .3f + high, 2.05f), V(.37f, high, .07f), 0, V(burst ? 35 : 0, 0, 0)); // staves
            if (!burst)
                s.Paint(Warning).Box(V(0, 2.6f, 2.05f), V(.38f, .05f, .12f), 0).Paint(Worktop).Box(V(0, 1.3f, 2.1f), V(.38f, .12f, .06f), 0); // rim and hoop
        }
        s.At(default);
        foreach (var (i, at) in Around(7, 1.3f))
            s.Paint(Darker(Slime, -.25f), .5f).Ball(at * (.4f + i % 3 * .3f) + V(0, .5f, 0), .16f + i % 2 * .14f); // bubbles
        return s;
    }

    [Model("culture_trays")]
    static Sculpt Trays()
    {
        var s = Thing().Counter(1.5f, .6f);
        for (int tray = -1; tray <= 1; tray++)
        {
            s.Paint(Soil).Box(V(tray * .95f, .93f, 0), V(.42f, .05f, .5f), 0); // tray
            for (int i = 0; i < 4; i++)
                s.Paint(Darker(Leaf, -.05f * i))
                    .Ball(V(tray * .95f - .2f + i % 2 * .4f, 1.08f, i / 2 * .5f - .25f), .17f)
                    .Paint(0x904038)
                    .Ball(V(tray * .95f - .14f + i % 2 * .4f, 1.22f, i / 2 * .5f - .2f), .05f); // coffee bushes
        }
        return s.Paint(Dose, .9f)
            .Box(V(0, 1.5f, -.55f), V(1.4f, .03f, .04f), 0)
            .Paint(Chrome)
            .BothSides((s, x) => s.Box(V(1.42f * x, 1.2f, -.55f), V(.03f, .33f, .03f), 0)); // lamp
    }

    /// <summary>A bed of earth under a curved lamp, for the plant.</summary>
    [Model("culture_bed")]
    static Sculpt SeedBed()
    {
        var s = Thing().Paint(Enamel).Drum(0, 0, .62f, 0, .55f).Paint(Soil).Drum(0, 0, .54f, .5f, .58f); // tub
        s.Paint(Chrome).BothSides((s, x) => s.Box(V(.58f * x, .95f, 0), V(.025f, .45f, .025f), 0)).Paint(Decaf, 1).Ring(V(0, 1.4f, 0), .58f, .04f, Level); // hoop
        return s.Sprout(V(0, .58f, 0), .22f);
    }

    /// <summary>The grown plant.</summary>
    [Model("culture_crop")]
    static Sculpt Crop()
    {
        var s = Thing().Sprout(V(0, .55f, 0), .7f);
        foreach (var (i, at) in Around(7, .8f))
            s.Sprout(at, .3f + i % 3 * .1f);
        return s;
    }
}
