/*
 * Builds three round miniature scenes for the camp's levels and draws them as outlined icons.
 * Emblem appends the ending of the sprite's name to "camp_emblem", so "campsite2" shows the model
 * made by Settlement. Each scene starts with Patch, whose grass ends at y = 0, and sets its
 * buildings on that height. Roof, Fir and Flag return the sculpt they are given, so they can be
 * chained; Fir and Flag leave their own colour behind, while Roof uses the one set before it.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Small models of the camp's three levels, each on a round piece of ground: a tent, a cabin and a fort.</summary>
static class CampEmblems
{
    const uint Timber = 0xa8703c,
        DarkTimber = 0x6e4424,
        Masonry = 0xb8bcc6,
        Lamp = 0xffd860;
    /// <summary>
    /// A disc faces along z by default; this turn lays it flat, for the ground, the fireplace and
    /// the round towers.
    /// </summary>
    static readonly Vector3 Lying = V(90, 0, 0);

    [Sprite("UI/Icon/Camp/campsite*", 384, 384)]
    static void Emblem(Brush b) => b.Outlined(5, b => b.Model("camp_emblem" + b.WildcardMatch, 192, 190, 368, yaw: 26, pitch: 24), drop: 6);

    /// <summary>
    /// The rim ends at -.04 and is .06 wider than the grass, so it shows as a lower border around
    /// it.
    /// </summary>
    static Sculpt Patch(uint rim)
    {
        var s = new Sculpt().Detail(.04f, .018f).Blend(.004f);
        s.Paint(rim).Disc(V(0, -.13f, 0), 1.04f, .09f, .04f, Lying); // rim
        return s.Paint(0x6fb84e).Disc(V(0, -.05f, 0), .98f, .05f, .03f, Lying); // grass
    }

    /// <summary>A gable roof whose ridge runs from front to back.</summary>
    static Sculpt Roof(this Sculpt s, Vector3 middle, float half, float length, float pitch)
    {
        var (rise, run) = MathF.SinCos(float.DegreesToRadians(pitch));
        return s.BothSides((s, d) => s.Box(middle + V(half * run * d, -half * rise, 0), V(half + .03f, .035f, length), .02f, V(0, 0, -pitch * d)));
    }

    static Sculpt Fir(this Sculpt s, float x, float z, float height)
    {
        s.Paint(DarkTimber).Cone(V(x, 0, z), V(x, .3f, z), .05f, .05f); // trunk
        // Three cones overlap and get narrower. The last one ends at .62 + .38 = 1 times the
        // height, so height is the top of the tree.
        for (int i = 0; i < 3; i++)
            s.Paint(0x2f8a4a).Cone(V(x, height * (.36f + .2f * i), z), V(x, height * (.62f + .19f * i), z), .21f - .045f * i, .02f); // boughs
        return s;
    }

    /// <summary>
    /// top is the tip of the pole, which reaches .55 down; on the keep this puts its foot at 1.33,
    /// just inside the ridge at 1.4.
    /// </summary>
    static Sculpt Flag(this Sculpt s, Vector3 top, uint cloth)
    {
        s.Paint(DarkTimber).Cone(top - V(0, .55f, 0), top, .025f, .025f); // pole
        return s.Paint(cloth).Box(top + V(.17f, -.12f, 0), V(.16f, .1f, .022f), .015f, V(0, 0, -5));
    }

    [Model("camp_emblem1")]
    static Sculpt Hideout()
    {
        var s = Patch(0xc07a3a).Fir(-.66f, -.4f, 1.15f);
        s.Paint(0xf08a30).Roof(V(.1f, .85f, -.18f), .48f, .45f, 56); // tent
        s.Paint(0x4a2c1c).Cone(V(.1f, .1f, -.2f), V(.1f, .6f, -.15f), .32f, .08f); // the dark inside
        s.Paint(DarkTimber).Cone(V(.1f, 0, .28f), V(.1f, 1, .28f), .028f, .028f); // tent pole
        // The tilt has to equal the tent's pitch of 56 degrees, or the patch cuts through the
        // cloth.
        s.Paint(0x4a90d8).Box(V(.39f, .47f, -.1f), V(.11f, .03f, .12f), .01f, V(0, 0, -56)); // a patch
        s.Paint(0x8e94a2).Ring(V(-.38f, .03f, .56f), .18f, .05f, Lying); // fireplace
        s.Paint(0xff8a28, .7f).Cone(V(-.38f, .1f, .56f), V(-.36f, .4f, .56f), .12f, .015f); // flame
        s.Paint(Timber).Box(V(.55f, .12f, .52f), V(.12f, .12f, .12f), .02f, V(0, 20, 0)); // crate
        return s;
    }

    [Model("camp_emblem2")]
    static Sculpt Settlement()
    {
        var s = Patch(0xc4ccd8).Fir(-.7f, -.35f, 1.1f).Fir(.72f, -.3f, .9f);
        s.Paint(0xe0b070).Box(V(0, .3f, -.15f), V(.42f, .32f, .38f), .02f).Box(V(0, .6f, -.15f), V(.29f, .29f, .38f), .01f, V(0, 0, 45)); // cabin
        s.Paint(0x3f8ad8).Roof(V(0, 1.05f, -.15f), .36f, .47f, 43); // roof
        s.Paint(Masonry).Box(V(.25f, 1, -.32f), V(.08f, .2f, .08f), .02f); // chimney
        s.Paint(DarkTimber).Box(V(-.17f, .22f, .23f), V(.11f, .22f, .025f), .02f); // door
        s.Paint(Lamp, .7f).Box(V(.19f, .35f, .23f), V(.1f, .1f, .02f), .01f).Disc(V(0, .73f, .23f), .075f, .02f, .01f); // windows
        // Degrees count from the front, since sine gives x and cosine gives z. Stakes stand 14
        // apart over the front half only, and the gap from -32 to 18 leaves the way to the door
        // open.
        foreach (float degrees in (float[])[-88, -74, -60, -46, -32, 18, 32, 46, 60, 74, 88])
        {
            var (x, z) = MathF.SinCos(float.DegreesToRadians(degrees));
            s.Paint(Timber).Cone(V(.86f * x, 0, .86f * z), V(.86f * x, .22f, .86f * z), .085f, .075f); // palisade
        }
        return s;
    }

    [Model("camp_emblem3")]
    static Sculpt Stronghold()
    {
        var s = Patch(0xffc838);
        s.Paint(0xf2e4c4).Box(V(0, .5f, -.25f), V(.36f, .5f, .32f), .02f).Box(V(0, 1, -.25f), V(.25f, .25f, .32f), .01f, V(0, 0, 45)); // keep
        s.Paint(0xd8483a).Roof(V(0, 1.4f, -.25f), .32f, .4f, 43).Flag(V(0, 1.88f, -.2f), 0xffc838); // roof of the keep
        s.Paint(Lamp, .7f).BothSides((s, d) => s.Box(V(.16f * d, .8f, .07f), V(.075f, .1f, .02f), .01f)); // windows
        s.Paint(Masonry).Box(V(0, .2f, .45f), V(.55f, .22f, .08f), .02f).BothSides((s, d) => s.Box(V(.6f * d, .2f, -.05f), V(.07f, .22f, .5f), .02f)); // walls
        // No new Paint is set, so the battlements take the masonry of the walls and have to stay
        // right after them. They sink .03 into the wall, whose top is at .42.
        foreach (float x in (float[])[-.27f, 0, .27f])
            s.Box(V(x, .46f, .45f), V(.075f, .07f, .08f), .015f); // battlements
        // The towers stand where the front and side walls meet and cover the joints. They end at
        // .68, where their roofs begin.
        s.Paint(0x9aa0ae).BothSides((s, d) => s.Disc(V(.6f * d, .33f, .45f), .19f, .35f, .02f, Lying)); // towers
        s.Paint(0xd8483a)
            .BothSides((s, d) => s.Disc(V(.6f * d, .69f, .45f), .235f, .025f, .02f, Lying).Cone(V(.6f * d, .7f, .45f), V(.6f * d, 1.04f, .45f), .185f, .015f)); // roofs of the towers
        s.Paint(DarkTimber).Box(V(0, .1f, .52f), V(.15f, .11f, .03f), .01f).Disc(V(0, .2f, .52f), .15f, .03f, .01f); // gate
        return s;
    }
}
