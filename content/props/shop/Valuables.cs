/*
 * Builds the models of gold and energy that the shop sells, and the icons that show them. The
 * model methods start from Begin, pile up shared pieces (Stack, Upright and Scatter for coins, Can
 * for drinks) and hand back the Sculpt. Paint, blend and placement stay set on the Sculpt from one
 * call to the next, so the order of calls matters. Upright and Can move the working space and put
 * it back before they return.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Gold and energy, as the shop sells them.</summary>
static class Valuables
{
    const uint Gold = 0xe8a41c,
        PaleGold = 0xf4c244,
        DeepGold = 0xc0740c;

    /// <summary>
    /// The text that * matches is added to goods_, so the icon gold1 shows the model goods_gold1.
    /// Renaming a model therefore means renaming its icon too.
    /// </summary>
    [Sprite("UI/Icon/Shop/*", 256, 256)]
    static void Picture(Brush b) => b.Model("goods_" + b.WildcardMatch, 128, 128, 256, yaw: 18, pitch: 22);

    static Sculpt Begin() => new Sculpt().Detail(.02f, .009f).Blend(.003f);

    /// <summary>Scatters coins over a heap with this centre and these radii.</summary>
    public static void Scatter(Sculpt s, Vector3 middle, Vector3 heap, int coins, float radius)
    {
        for (int i = 0; i < coins; i++)
        {
            // The square root gives equal areas equal numbers of coins; a plain fraction would
            // crowd the middle. For 9 coins far runs from .24 to .97 and stays below 1, so the
            // root for the height below never gets a negative number. The first coin lies near the
            // top, the last near the rim.
            float far = MathF.Sqrt((i + .5f) / coins);
            var (sin, cos) = MathF.SinCos(i * 2.4f); // the angle between the seeds of a sunflower, which spreads points evenly
            s.Paint(i % 2 == 0 ? PaleGold : Gold, .08f)
                .Disc(
                    middle + heap * V(cos * far, MathF.Sqrt(1 - far * far), sin * far),
                    radius,
                    radius * .2f,
                    .008f,
                    V(-90 + 45 * sin * far + i % 3 * 12, 0, -35 * cos * far)
                );
        }
    }

    static void Stack(Sculpt s, float x, float z, int coins)
    {
        for (int i = 0; i < coins; i++)
            s.Paint(i % 2 == 0 ? Gold : DeepGold, .08f).Disc(V(x + .014f * MathF.Sin(i * 2.1f), .03f + i * .06f, z), .16f, .028f, .016f, V(90, 0, 0));
        // For 8 coins the top coin is centred at .45 and ends at .478. The face is centred at .465
        // and ends at .491, so a thin step of it shows.
        s.Paint(PaleGold, .08f).Disc(V(x, coins * .06f - .015f, z), .1f, .026f, .01f, V(90, 0, 0)); // face of the top coin
    }

    static void Upright(Sculpt s, Vector3 at, float radius)
    {
        // The three layers share one centre and reach .028, .033 and .044 to either side, so the
        // smaller ones stand out on both faces of the coin.
        s.At(at, V(-14, -14, 0));
        s.Paint(Gold, .08f).Disc(default, radius, .028f, .018f); // coin
        s.Paint(DeepGold, .08f).Disc(default, radius * .7f, .033f, .006f); // face
        s.Paint(PaleGold, .08f).Box(default, V(radius * .33f, radius * .33f, .044f), .012f, V(0, 0, 45)); // mark
        // Back to the origin, or the caller's next shapes would be built in the tilted space of
        // this coin.
        s.At(default);
    }

    [Model("goods_gold1")]
    static Sculpt Stacks()
    {
        var s = Begin();
        Stack(s, 0, -.12f, 8);
        Stack(s, .31f, .02f, 5);
        Stack(s, -.31f, 0, 3);
        Upright(s, V(-.04f, .17f, .22f), .17f);
        return s;
    }

    [Model("goods_gold2")]
    static Sculpt Sack()
    {
        var s = Begin();
        // The wide blend joins belly and neck into one body. It has to be narrowed again before
        // the cord and the coins, which should keep their edges.
        s.Blend(.1f).Paint(0x84522c).Ball(V(0, .3f, 0), V(.42f, .32f, .36f)).Cone(V(0, .4f, 0), V(0, .56f, 0), .28f, .22f); // sack
        s.Blend(.02f).Paint(0xa87040).Ring(V(0, .74f, 0), .25f, .06f, V(90, 0, 0)); // rolled edge of the sack
        s.Blend(.003f).Paint(0xd8403c).Ring(V(0, .63f, 0), .265f, .03f, V(90, 0, 0)); // cord
        s.Paint(DeepGold, .08f).Ball(V(0, .77f, 0), V(.23f, .13f, .23f)); // gold
        Scatter(s, V(0, .8f, 0), V(.19f, .11f, .19f), 9, .08f);
        Upright(s, V(-.07f, .3f, .36f), .15f);
        Stack(s, .44f, .24f, 3);
        return s;
    }

    [Model("goods_gold3")]
    static Sculpt Cart()
    {
        var s = Begin();
        s.Paint(0x4a5878).Box(V(0, .32f, 0), V(.44f, .19f, .29f), .05f); // tub
        s.Paint(0x7888a8).Box(V(0, .5f, 0), V(.49f, .04f, .34f), .025f); // edge of the tub
        s.BothSides((s, d) => s.Box(V(.3f * d, .33f, 0), V(.035f, .17f, .305f), .015f)); // ribs
        s.BothSides((s, d) => s.BothSides((s, side) => s.Paint(0x2a3040).Disc(V(.27f * d, .12f, .32f * side), .125f, .035f, .02f))); // wheels
        s.BothSides((s, d) => s.Paint(0xd8403c).Disc(V(.27f * d, .12f, .34f), .055f, .035f, .015f)); // hubs
        s.Paint(DeepGold, .08f).Ball(V(0, .54f, 0), V(.44f, .27f, .3f)); // gold
        Scatter(s, V(0, .56f, 0), V(.41f, .27f, .28f), 34, .08f);
        return s;
    }

    public static void Can(Sculpt s, Vector3 at, float lean)
    {
        var upright = V(90, 0, 0);
        s.At(at, V(0, -16, lean));
        s.Paint(0xc9d4e4).Disc(V(0, .34f, 0), .175f, .34f, .03f, upright); // tin
        s.Paint(0x1d6fd0, .1f).Disc(V(0, .33f, 0), .2f, .275f, .04f, upright); // label
        s.Paint(0xe9eff8).Ring(V(0, .68f, 0), .16f, .018f, upright).Ring(V(0, .69f, .03f), .045f, .014f, upright); // rim and tab
        s.Paint(0x9ff4ff, .7f).BothSides((s, d) => s.Box(V(.018f * d, .33f + .085f * d, .195f), V(.034f, .115f, .022f), .012f, V(0, 0, 24))); // bolt
        // The middle stroke of the bolt keeps the glowing paint set just above. Its front, at
        // .217, clears the label's radius of .2.
        s.Box(V(0, .33f, .195f), V(.08f, .026f, .022f), .012f);
        s.At(default);
    }

    [Model("goods_energy1")]
    static Sculpt OneCan()
    {
        var s = Begin();
        Can(s, default, 10);
        return s;
    }

    [Model("goods_energy2")]
    static Sculpt TwoCans()
    {
        var s = Begin();
        Can(s, V(.19f, .04f, -.16f), -10);
        Can(s, V(-.17f, 0, .1f), 8);
        return s;
    }
}
