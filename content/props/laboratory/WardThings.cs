/*
 * Builds the ward's furniture as Sculpt objects out of boxes, drums, rings, cones and balls. The
 * builders don't call one another and share no state; each starts with Thing() and returns the
 * result. Paint holds for the shapes after it until the next Paint, so the order of calls decides
 * the colours. The floor is at y = 0, and Box takes its centre and half its size.
 */
using static Vornic.Content.LabParts;
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The things in the laboratory's ward.</summary>
static class WardThings
{
    [Model("ward_bed", 0x48849c)]
    [Model("ward_bed_green", 0x508c7c)]
    static Sculpt Bed(uint blanket)
    {
        var s = Thing().Paint(Chrome).BothSides((s, z) => s.Box(V(0, .45f, 1.15f * z), V(.58f, .45f, .035f), .03f)); // ends
        s.Paint(Enamel).Box(V(0, .5f, 0), V(.55f, .12f, 1.1f), .08f).Paint(Cream).Box(V(0, .67f, -.8f), V(.38f, .07f, .22f), .06f); // mattress and pillow
        s.Paint(blanket)
            .Box(V(0, .56f, .38f), V(.58f, .1f, .68f), .06f)
            .Paint(Darker(blanket, -.25f))
            .Box(V(.04f, .67f, -.2f), V(.54f, .03f, .16f), .02f, V(0, 12, 0)); // blanket, thrown back
        // The blanket's top is at .66 and the straps span .658 to .682, so they sink in slightly
        // and leave no gap. The torn one runs only from x = -.62 to .02 before its turn.
        s.Paint(0x584030).Box(V(0, .67f, .3f), V(.6f, .012f, .05f), 0).Box(V(-.3f, .67f, .75f), V(.32f, .012f, .05f), 0, V(0, 24, 0)); // straps, one of them torn
        return s.Paint(Paper).Box(V(0, .7f, 1.2f), V(.15f, .18f, .015f), 0); // chart
    }

    /// <summary>A drip with coffee.</summary>
    [Model("ward_drip")]
    static Sculpt Drip()
    {
        var s = Thing().Paint(Chrome).Drum(0, 0, .22f, 0, .06f).Drum(0, 0, .03f, 0, 1.8f).Box(V(0, 1.8f, 0), V(.3f, .02f, .02f), 0); // stand
        s.Paint(0x784828, .2f).Box(V(.26f, 1.52f, 0), V(.13f, .22f, .07f), .06f).Paint(Brand).Box(V(.26f, 1.55f, 0), V(.135f, .06f, .075f), 0); // bag
        return s.Paint(Dose, .5f).Box(V(-.26f, 1.58f, 0), V(.1f, .16f, .06f), .05f);
    }

    [Model("ward_screen")]
    static Sculpt Curtain()
    {
        var s = Thing().Paint(Chrome).BothSides((s, x) => s.Drum(1.05f * x, 0, .035f, 0, 1.2f).Box(V(1.05f * x, .04f, 0), V(.04f, .04f, .25f), 0)); // frame
        // The angle alternates between -35 and 35 degrees. A panel .25 wide then covers about .205
        // along x, a little more than the step of .2, so the folds meet in a zigzag without gaps.
        for (int i = 0; i < 10; i++)
            s.Paint(Darker(0x68a098, i % 2 * .2f)).Box(V(-.9f + i * .2f, .72f, 0), V(.125f, .45f, .02f), 0, V(0, i % 2 * 70 - 35, 0)); // folds
        return s;
    }

    [Model("ward_monitor")]
    static Sculpt Monitor() => Thing().Counter(.42f, .36f).Screen(V(0, 1.12f, 0), .34f, Decaf);

    /// <summary>An operating table with a lamp.</summary>
    [Model("ward_table")]
    static Sculpt Table()
    {
        var s = Thing().Paint(Gunmetal).Box(V(0, .35f, 0), V(.35f, .35f, .6f), .04f); // column
        for (int i = -1; i <= 1; i++)
            s.Paint(0x3c7880).Box(V(0, .78f, i * .76f), V(.55f, .08f, .36f), .06f); // cushions
        s.Paint(Chrome).BothSides((s, x) => s.Ring(V(.5f * x, .88f, .1f), .12f, .03f).Ring(V(.25f * x, .88f, .9f), .12f, .03f)); // cuffs
        s.Paint(Enamel).Cone(V(0, 0, -1.25f), V(0, 2.1f, -1.25f), .08f, .06f).Ball(V(0, 2.1f, -.85f), V(.55f, .16f, .55f)); // lamp
        foreach (var (_, at) in Around(6, .33f))
            s.Paint(Ice, .8f).Ball(at + V(0, 2.2f, -.85f), .07f); // bulbs of the lamp
        return s;
    }

    /// <summary>A hamster wheel for people.</summary>
    [Model("ward_wheel")]
    static Sculpt Wheel()
    {
        var s = Thing().Paint(Gunmetal).Box(V(0, .1f, 0), V(1, .1f, .6f), .03f); // foot
        s.Paint(Enamel).BothSides((s, z) => s.Ring(V(0, 1.25f, .45f * z), 1.05f, .06f)).Cone(V(0, .1f, -.55f), V(0, 1.25f, -.55f), .12f, .08f); // rims and stand
        // Around lays its points out in x and z, so Z serves as height here to stand the circle
        // upright. The roll of 20 degrees is 360 / 18 and keeps the treads along the rim; change
        // it together with the count.
        foreach (var (i, at) in Around(18, 1.05f))
            s.Paint(i % 3 == 0 ? Brand : Chrome).Box(V(at.X, 1.25f + at.Z, 0), V(.1f, .02f, .45f), 0, V(0, 0, -i * 20)); // treads
        return s.Paint(Chrome).Cone(V(0, 1.25f, -.55f), V(.6f, 1.5f, 0), .025f, .025f).Cup(V(.6f, 1.25f, 0), .13f); // the bait
    }
}
