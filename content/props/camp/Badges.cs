/*
 * Builds the camp's badges as medals with an emblem on the front and draws them as icons. The two
 * sprite methods turn the last part of the sprite's path into a model name, so a path ending in
 * "roof" shows the model "badge_roof", and a new badge needs matching names. Each badge method
 * starts with Medal, which sets the metal, the field and the ribbon, and then adds its emblem in
 * front of the field. The emblems are layered by small steps in z, so a part that should be seen
 * has to reach further forward than the one beneath it.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The camp's badges: medals made of tin lids, each with its emblem on a coloured background.</summary>
static class Badges
{
    /// <summary>
    /// Bronze, Silver and Gold serve as the metal given to Medal. A constant declared here takes
    /// precedence over a member of the same name brought in by the using line.
    /// </summary>
    const uint Bronze = 0xd98a4a,
        Silver = 0xd4dce8,
        Gold = 0xffc838,
        Cream = 0xfff3d6,
        Wood = 0x9a5f30,
        Iron = 0x4a5266;

    [Sprite("UI/Icon/Camp/Badge/*", 256, 256)]
    static void Earned(Brush b) => b.Model("badge_" + b.WildcardMatch, 128, 128, 250, yaw: 14, pitch: 6);

    /// <summary>
    /// Size and angles equal those of the earned badge, so both icons show the same outline and
    /// only the tint differs.
    /// </summary>
    [Sprite("UI/Icon/Camp/NoBadge/*", 256, 256)]
    static void NotEarned(Brush b) => b.Model("badge_" + b.WildcardMatch, 128, 128, 250, yaw: 14, pitch: 6, tint: 0x38405a);

    /// <summary>A medal. Its emblem is added to the front, within a radius of 0.38 around the origin.</summary>
    static Sculpt Medal(uint metal, uint field, uint ribbon)
    {
        var s = new Sculpt().Detail(.02f, .011f).Blend(.004f);
        s.Paint(ribbon).BothSides((s, d) => s.Box(V(.22f * d, -.5f, -.07f), V(.14f, .27f, .022f), .015f, V(0, 0, 18 * d))); // ribbons
        // The stripe has the ribbon's place and tilt but lies .01 further forward, otherwise the
        // ribbon would cover it.
        s.Paint(Cream).BothSides((s, d) => s.Box(V(.22f * d, -.5f, -.06f), V(.035f, .265f, .022f), .01f, V(0, 0, 18 * d))); // stripes of the ribbons
        s.Paint(metal).Disc(default, .5f, .045f, .02f).Ring(V(0, 0, .04f), .46f, .045f); // lid
        // Eighteen bumps at steps of 20 degrees; sine for x and cosine for y put the first one at
        // the top.
        for (int i = 0; i < 18; i++)
            s.Ball(V(.52f * MathF.Sin(i * MathF.Tau / 18), .52f * MathF.Cos(i * MathF.Tau / 18), 0), V(.075f, .075f, .04f)); // crimped edge
        // The front of the field lies at .02 + .04 = .06, so an emblem has to reach beyond z = .06
        // to be seen.
        return s.Paint(field).Disc(V(0, 0, .02f), .42f, .04f, .01f);
    }

    /// <summary>
    /// Two slats leaning 38 degrees form the gable. y is the height of their middles, not of the
    /// ridge: with half = .27 the ridge is about .14 higher. The inner ends run slightly past x = 0
    /// and so close the ridge, while the outer ends overhang to about x = .32.
    /// </summary>
    static Sculpt Gable(this Sculpt s, float y, float half) =>
        s.BothSides((s, d) => s.Box(V(half * .55f * d, y, .1f), V(half * .82f, .05f, .06f), .02f, V(0, 0, -38 * d)));

    [Model("badge_roof")]
    static Sculpt Roof()
    {
        var s = Medal(Bronze, 0x4a90d8, 0xd8483a);
        s.Paint(0xe2543a).Gable(.1f, .27f); // roof
        s.Paint(Cream).BothSides((s, d) => s.Cone(V(.19f * d, .02f, .08f), V(.19f * d, -.24f, .08f), .035f, .035f)); // posts
        s.Paint(0xbfeaff).Cone(V(0, -.03f, .08f), V(0, -.14f, .08f), .012f, .055f); // the drip
        return s;
    }

    [Model("badge_wall")]
    static Sculpt Wall()
    {
        var s = Medal(Bronze, 0x3f9a5a, 0x3a6ac0);
        s.Paint(Wood).Box(V(0, .05f, .07f), V(.33f, .03f, .025f), .01f).Box(V(0, -.13f, .07f), V(.33f, .03f, .025f), .01f); // rails
        // The point of a picket is a square turned by 45 degrees on its upper end. Its half
        // diagonal, .046 * 1.41 = .065, matches the picket's half width of .062, so change both
        // together.
        foreach (float x in (float[])[-.19f, 0, .19f])
            s.Paint(Cream).Box(V(x, -.04f, .1f), V(.062f, .2f, .025f), .01f).Box(V(x, .16f, .1f), V(.046f, .046f, .025f), .01f, V(0, 0, 45)); // pickets
        return s;
    }

    [Model("badge_bread")]
    static Sculpt Bread()
    {
        // At comes after Medal, so the medal stays upright and only the loaf and its cuts are
        // tilted and moved forward.
        var s = Medal(Bronze, 0x8a4ac0, 0xf0a828).At(V(0, 0, .07f), V(0, 0, -22));
        s.Paint(0xe09a44).Ball(default, V(.33f, .18f, .11f)); // loaf
        foreach (float x in (float[])[-.14f, 0, .14f])
            s.Paint(0xffe6b4).Ball(V(x, 0, .08f), V(.028f, .11f, .04f)); // cuts
        return s;
    }

    [Model("badge_fire")]
    static Sculpt Fire()
    {
        var s = Medal(Silver, 0x27386a, 0xe8742a);
        s.Paint(Wood).BothSides((s, d) => s.Cone(V(-.23f * d, -.26f, .09f), V(.2f * d, -.15f, .08f), .05f, .05f)); // logs
        // The larger Blend lets the two orange cones flow into one flame. It goes back to .004
        // before the core, which would otherwise melt into them.
        s.Blend(.04f)
            .Paint(0xff6a22, .5f)
            .Cone(V(0, -.02f, .02f), V(.03f, .31f, .06f), .16f, .015f)
            .Cone(V(-.06f, -.02f, .04f), V(-.17f, .18f, .06f), .09f, .012f); // flame
        s.Blend(.004f).Paint(0xffdc50, .6f).Cone(V(0, -.04f, .13f), V(0, .14f, .12f), .08f, .012f); // core of the flame
        return s;
    }

    [Model("badge_spoon")]
    static Sculpt Spoon()
    {
        var s = Medal(Silver, 0xd8483a, 0xf2c94c).At(V(0, 0, .08f), V(0, 0, 35));
        s.Blend(.02f).Paint(0xf2f5fa).Ball(V(0, .17f, 0), V(.125f, .17f, .06f)).Cone(V(0, .02f, 0), V(0, -.31f, 0), .028f, .048f); // spoon
        // The ball after BeginCut hollows the spoon: it reaches back to z = .015, while the head
        // spans -.06 to .06, so a back wall remains.
        s.BeginCut().Paint(0xaeb9cc).Ball(V(0, .17f, .07f), V(.1f, .14f, .055f)); // bowl of the spoon
        return s;
    }

    [Model("badge_pot")]
    static Sculpt Pot()
    {
        var s = Medal(Silver, 0x2fa8a0, 0xd8483a);
        s.Paint(Iron).Box(V(0, -.12f, .06f), V(.21f, .14f, .08f), .06f).Box(V(0, .02f, .07f), V(.25f, .025f, .085f), .02f); // pot
        s.BothSides((s, d) => s.Ring(V(.25f * d, -.08f, .08f), .05f, .02f)); // handles
        // Five tapering rays start from one middle at steps of 72 degrees, the first pointing up.
        // Its tip lies at .21 + .13 = .34, inside the emblem's radius.
        for (int i = 0; i < 5; i++)
            s.Paint(Gold, .3f).Cone(V(0, .21f, .08f), V(.13f * MathF.Sin(i * MathF.Tau / 5), .21f + .13f * MathF.Cos(i * MathF.Tau / 5), .08f), .05f, .012f); // star
        return s;
    }

    [Model("badge_book")]
    static Sculpt Book()
    {
        var s = Medal(Gold, 0x3f9a5a, 0x8a4ac0);
        s.Paint(0xc8303a).Box(V(0, -.01f, .06f), V(.31f, .21f, .025f), .02f); // cover
        s.Paint(Cream).BothSides((s, d) => s.Box(V(.145f * d, .01f, .09f), V(.135f, .19f, .025f), .015f)); // pages
        // The lines end at z = .12 and the pages at .115, so only .005 of each line stands out;
        // thicker pages would hide them.
        foreach (float y in (float[])[.11f, .01f, -.09f])
            s.Paint(Iron).BothSides((s, d) => s.Box(V(.145f * d, y, .108f), V(.085f, .016f, .012f), .005f)); // lines
        return s;
    }

    [Model("badge_key")]
    static Sculpt Key()
    {
        // Stem and bow lie along y and are turned as a whole by At. They reach from about -.36 to
        // .35, which fills the radius of .38 almost completely.
        var s = Medal(Gold, 0x3a6ac0, 0xd8483a).At(V(0, 0, .09f), V(0, 0, -40));
        s.Paint(Gold).Ring(V(0, .2f, 0), .105f, .042f).Cone(V(0, .09f, 0), V(0, -.32f, 0), .038f, .038f); // bow and stem
        s.Box(V(.08f, -.28f, 0), V(.07f, .028f, .03f), .01f).Box(V(.07f, -.18f, 0), V(.055f, .028f, .03f), .01f); // bit
        return s;
    }

    [Model("badge_home")]
    static Sculpt Home()
    {
        var s = Medal(Gold, 0xe8528a, 0x3fae6a);
        // The turned square is the gable wall. Its corner reaches .07 + .14 * 1.41 = .27, just
        // below the ridge of the roof added next.
        s.Paint(Cream).Box(V(0, -.09f, .07f), V(.21f, .17f, .04f), .015f).Box(V(0, .07f, .07f), V(.14f, .14f, .04f), .01f, V(0, 0, 45)); // house
        s.Paint(0x8a3a2a).Gable(.16f, .27f); // roof
        s.Paint(Wood).Box(V(-.08f, -.16f, .1f), V(.055f, .1f, .025f), .015f); // door
        s.Paint(Gold, .7f).Box(V(.09f, -.07f, .1f), V(.055f, .055f, .025f), .01f); // lit window
        return s;
    }
}
