/*
 * Builds small models of the camp's goods and draws icons of them. A sprite method names its model
 * and the angles of view, and Picture draws it with an outline; the name has to match the Model
 * attribute of the method that builds it. The models start from Thing and raise Blend where parts
 * should melt together, lowering it again before details that need a clear edge. Labels, bands and
 * cut faces stand out from the body by about a hundredth, so resizing a body can swallow them.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The camp's materials and goods, as they are shown in the windows.</summary>
static class CampGoods
{
    /// <summary>
    /// The small Blend is only a starting value; a builder that calls Blend again replaces it for
    /// the shapes that follow.
    /// </summary>
    static Sculpt Thing() => new Sculpt().Detail(.03f, .012f).Blend(.004f);

    /// <summary>
    /// All the icons share this position, size and outline, so a change here keeps them alike. Only
    /// the angles are chosen for each good.
    /// </summary>
    static void Picture(Brush b, string model, float yaw, float pitch) => b.Outlined(5, b => b.Model(model, 128, 126, 240, yaw, pitch), drop: 5);

    [Sprite("UI/Icon/t_90001", 256, 256)]
    static void BreadIcon(Brush b) => Picture(b, "goods_bread", 38, 32);

    [Sprite("UI/Icon/t_90002", 256, 256)]
    static void WoodIcon(Brush b) => Picture(b, "goods_wood", 38, 20);

    [Sprite("UI/Icon/t_90003", 256, 256)]
    static void StoneIcon(Brush b) => Picture(b, "goods_stone", 25, 24);

    [Sprite("UI/Icon/t_90004", 256, 256)]
    static void IronIcon(Brush b) => Picture(b, "goods_iron", 36, 22);

    [Sprite("UI/Icon/t_90005", 256, 256)]
    static void WaterIcon(Brush b) => Picture(b, "goods_water", 20, 14);

    [Sprite("UI/Icon/t_90006", 256, 256)]
    static void MedicineIcon(Brush b) => Picture(b, "goods_medicine", 14, 18);

    [Sprite("UI/Icon/t_90051", 256, 256)]
    static void FireworksIcon(Brush b) => Picture(b, "goods_fireworks", 10, 10);

    [Sprite("UI/Icon/t_7007", 256, 256)]
    static void HeartIcon(Brush b) => Picture(b, "goods_heart", 14, 8);

    [Model("goods_heart")]
    static Sculpt Heart()
    {
        var s = Thing().Blend(.03f);
        // Both cones end in the same point at the bottom. Above, their radius of .29 exceeds the
        // distance of .24 from the middle, so they overlap, and the Blend of .03 smooths the seam.
        s.Paint(0xff4f96, .25f).BothSides((s, d) => s.Cone(V(.24f * d, .17f, 0), V(0, -.4f, 0), .29f, .06f)); // halves
        s.Blend(.002f).Paint(0xffe0ee, .5f).Ball(V(.3f, .28f, .215f), V(.07f, .055f, .05f)); // shine
        return s;
    }

    [Model("goods_bread")]
    static Sculpt Bread()
    {
        var s = Thing().Blend(.05f);
        s.Paint(0xe29a46).Box(V(0, .14f, -.08f), V(.22f, .14f, .34f), .07f); // loaf
        s.Paint(0xc9762c).Box(V(0, .34f, -.08f), V(.27f, .13f, .35f), .125f); // crust
        // The loaf ends at z = .26 and the crust at .27, while the pale faces reach .275 and .28.
        // They therefore cover the front and leave a brown edge around it.
        s.Blend(.004f).Paint(0xfff0cc).Box(V(0, .17f, .25f), V(.18f, .13f, .025f), .02f).Box(V(0, .33f, .25f), V(.19f, .075f, .03f), .028f); // cut face
        foreach (float z in (float[])[-.27f, -.09f, .09f])
            s.Paint(0xf8d896).Ball(V(0, .455f, z), V(.17f, .028f, .04f)); // scores
        s.Paint(0xc9762c).Box(V(0, .04f, .5f), V(.24f, .036f, .21f), .034f); // a slice
        // The crumb is smaller than the slice but ends higher, at .085 against .076, so the crust
        // remains visible as a rim.
        s.Paint(0xfff0cc).Box(V(0, .06f, .5f), V(.2f, .025f, .17f), .02f);
        return s;
    }

    [Model("goods_wood")]
    static Sculpt Wood()
    {
        var s = Thing();
        // The two lower logs almost touch at x = -.185 and .185. The third rests in the hollow
        // between them: with a radius of .18 it has to lie the root of .36² - .185², about .31,
        // higher.
        foreach (var (x, y, bark) in (ReadOnlySpan<(float, float, uint)>)[(-.185f, 0, 0x8a5630), (.185f, 0, 0x9a6236), (0, .31f, 0xa86c3a)])
        {
            s.Paint(bark).Disc(V(x, y, 0), .18f, .4f, .03f); // log
            // The pale end reaches .41 and the log .4, so it lies on the end of the log; the year
            // rings stand out a little further still.
            s.Paint(0xf6d49a).Disc(V(x, y, .39f), .145f, .02f, .008f); // end of the log
            s.Paint(0xc8904e).Ring(V(x, y, .402f), .08f, .014f).Ball(V(x, y, .4f), .024f); // year rings
        }
        s.Paint(0xa86c3a).Cone(V(0, .42f, -.08f), V(.06f, .6f, -.14f), .06f, .045f); // stub of a branch
        s.Paint(0x6fc04a).Ball(V(.16f, .62f, -.12f), V(.11f, .04f, .06f)); // leaf
        return s;
    }

    [Model("goods_stone")]
    static Sculpt Stone()
    {
        var s = Thing();
        s.Paint(0x8a90a0).Box(V(-.24f, .15f, .04f), V(.22f, .15f, .24f), .05f, V(0, 10, 0)); // lower blocks
        s.Paint(0x737a8c).Box(V(.25f, .15f, 0), V(.22f, .15f, .24f), .05f, V(0, -12, 0));
        // The lower blocks end at .3, which is also where this one begins: .45 - .15.
        s.Paint(0xaab0bc).Box(V(0, .45f, 0), V(.25f, .15f, .21f), .05f, V(0, 24, 3)); // upper block
        s.Paint(0x9aa0ae).Box(V(.12f, .06f, .38f), V(.08f, .06f, .07f), .03f, V(10, 40, 0)).Ball(V(-.1f, .04f, .42f), .05f); // chips
        s.Paint(0x7fae52).Ball(V(-.09f, .585f, .05f), V(.12f, .03f, .1f)); // moss
        return s;
    }

    [Model("goods_iron")]
    static Sculpt Iron()
    {
        var s = Thing();
        // y is the middle of a girder. The flanges lie .13 above and below it, so the upper girder
        // at .33 rests on the lower ones with a gap of less than .01.
        foreach (var (x, y, steel) in (ReadOnlySpan<(float, float, uint)>)[(-.18f, 0, 0x6f8cb0), (.18f, 0, 0x7f9cc0), (0, .33f, 0xa4c0e0)])
        {
            s.Paint(steel).Box(V(x, y + .13f, 0), V(.155f, .032f, .42f), .01f).Box(V(x, y - .13f, 0), V(.155f, .032f, .42f), .01f); // a girder's flanges
            s.Box(V(x, y, 0), V(.036f, .13f, .42f), .008f); // web of the girder
        }
        foreach (float z in (float[])[-.3f, 0, .3f])
            s.Paint(0xe08a3a).BothSides((s, d) => s.Ball(V(.09f * d, .49f, z), .03f)); // rusty rivets
        return s;
    }

    [Model("goods_water")]
    static Sculpt Water()
    {
        var s = Thing();
        // size scales the heights together with the radii, so both bottles stand on y = 0. Only
        // the cap's thickness and the rounding of edges stay fixed.
        foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(-.17f, -.08f, 1), (.21f, .12f, .78f)])
        {
            // The wide Blend joins the bottle and its shoulder, and is lowered before the cap. It
            // has to be set again here because the second bottle would otherwise start with the
            // low value.
            s.Blend(.05f).Paint(0x4ab8ff, .25f).Disc(V(x, .3f * size, z), .21f * size, .3f * size, .07f, V(90, 0, 0)); // bottle
            s.Cone(V(x, .56f * size, z), V(x, .8f * size, z), .17f * size, .07f * size); // shoulder
            s.Blend(.004f).Paint(0x2458c0).Disc(V(x, .87f * size, z), .095f * size, .05f, .015f, V(90, 0, 0)); // cap
            s.Paint(0xffffff).Disc(V(x, .33f * size, z), .218f * size, .13f * size, .008f, V(90, 0, 0)); // label
            s.Paint(0x2f8ae8).Cone(V(x, .3f * size, z + .175f * size), V(x, .43f * size, z + .215f * size), .07f * size, .008f); // drop on the label
        }
        return s;
    }

    [Model("goods_medicine")]
    static Sculpt Medicine()
    {
        var s = Thing();
        s.Paint(0xf08a28).Disc(V(0, .3f, 0), .27f, .3f, .06f, V(90, 0, 0)); // jar
        // The radii grow from the jar's .27 to the label's .28 and the lid's .29, so each shows
        // over the jar.
        s.Paint(0xffffff).Disc(V(0, .67f, 0), .29f, .08f, .025f, V(90, 0, 0)).Disc(V(0, .3f, 0), .28f, .18f, .008f, V(90, 0, 0)); // lid and label
        s.Paint(0x2fae5e).Box(V(0, .3f, .25f), V(.13f, .045f, .045f), .008f).Box(V(0, .3f, .25f), V(.045f, .13f, .045f), .008f); // cross
        // The two halves lie nearly on one line and meet with their round ends. Their height
        // equals their radius of .08, so the capsule rests on the ground.
        s.Paint(0xe8403a).Cone(V(.16f, .08f, .42f), V(.25f, .08f, .38f), .08f, .08f); // a capsule
        s.Paint(0xfff3d6).Cone(V(.31f, .08f, .355f), V(.41f, .08f, .31f), .08f, .08f);
        return s;
    }

    [Model("goods_bomb")]
    static Sculpt Bomb()
    {
        var s = Thing().Blend(.04f);
        // Both cones share the point and the radius at z = -.05, so the straight front passes into
        // the tapering tail without a step.
        s.Paint(0x55643e).Cone(V(0, 0, .2f), V(0, 0, -.05f), .2f, .2f).Cone(V(0, 0, -.05f), V(0, 0, -.45f), .2f, .06f); // body
        s.Blend(.004f).Paint(0xffc838).Disc(V(0, 0, .14f), .212f, .045f, .008f); // band
        s.Paint(0xd8483a).Box(V(0, 0, -.43f), V(.022f, .22f, .1f), .015f).Box(V(0, 0, -.43f), V(.22f, .022f, .1f), .015f); // fins
        return s;
    }

    [Model("goods_fireworks")]
    static Sculpt Fireworks()
    {
        var s = Thing();
        foreach (var (lean, z, paper) in (ReadOnlySpan<(float, float, uint)>)[(27, -.1f, 0x3f8ae8), (-27, -.1f, 0x9a52d8), (0, .1f, 0xe8403a)])
        {
            // At leans the stick and all the parts of its rocket together, so these can be written
            // as if it stood upright. The upright red one stands .2 further forward than the
            // leaning pair and covers the place where they cross.
            s.At(V(0, 0, z), V(0, 0, lean)).Paint(0xc08a50).Cone(V(0, -.2f, 0), V(0, .4f, 0), .022f, .022f); // stick
            // The rocket spans .3 to .74. The stick ends inside it at .4, and the tip starts at
            // its upper end.
            s.Paint(paper).Disc(V(0, .52f, 0), .115f, .22f, .02f, V(90, 0, 0)); // rocket
            s.Paint(0xfff3d6).Ring(V(0, .43f, 0), .105f, .024f, V(90, 0, 0)).Ring(V(0, .58f, 0), .105f, .024f, V(90, 0, 0)); // bands
            s.Paint(0xffc838).Disc(V(0, .76f, 0), .155f, .022f, .015f, V(90, 0, 0)).Cone(V(0, .78f, 0), V(0, 1, 0), .115f, .012f); // tip
        }
        return s;
    }
}
