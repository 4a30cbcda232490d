using static Vornic.Content.LabParts;
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The things that stand in all rooms of the laboratory.</summary>
static class LabThings
{
    [Model("lab_bench")]
    static Sculpt Bench()
    {
        var s = Thing().Counter(1.5f, .6f).Tubes(V(-.9f, .9f, -.3f), 6).Sheets(V(-.8f, .9f, .22f)).Cup(V(-.3f, .9f, .35f));
        s.Flask(V(.1f, .9f, -.15f), .2f, Dose).Flask(V(.5f, .9f, .25f), .13f, Ice);
        s.Paint(Chrome).Box(V(1.05f, .9f, 0), V(.32f, .02f, .4f), 0).Paint(Rubber).Box(V(1.05f, .91f, .03f), V(.25f, .02f, .28f), 0); // sink
        return s.Paint(Chrome).Cone(V(1.05f, .9f, -.36f), V(1.05f, 1.2f, -.12f), .03f, .03f); // tap
    }

    /// <summary>A distillery that turns coffee into a violet liquid.</summary>
    [Model("lab_still")]
    static Sculpt Still()
    {
        var s = Thing().Counter(1.5f, .6f).Tin(V(-1.15f, .9f, .25f), .16f).Flask(V(-.6f, .9f, -.1f), .3f, 0x784828).Flask(V(.95f, .9f, 0), .26f, Dose);
        s.Paint(Enamel).Cone(V(-.6f, 1.75f, -.1f), V(.95f, 1.6f, 0), .035f, .035f); // pipe
        for (int i = 0; i < 6; i++)
            s.Paint(0xb87848).Ring(V(-.2f + i * .15f, 1.68f, -.05f), .15f, .025f, V(0, 80, 0)); // coil
        return s.Sheets(V(.2f, .9f, .3f));
    }

    [Model("lab_microscope")]
    static Sculpt Microscope()
    {
        var s = Thing().Counter(.9f, .55f).Screen(V(.45f, 1.12f, -.1f), .32f, Decaf).Cup(V(.6f, .9f, .36f));
        s.Paint(Enamel).Box(V(-.4f, .94f, 0), V(.22f, .04f, .28f), .02f).Cone(V(-.4f, .95f, -.2f), V(-.4f, 1.4f, -.14f), .08f, .07f); // foot and arm
        s.Paint(Rubber).Cone(V(-.4f, 1.15f, .08f), V(-.4f, 1.6f, -.08f), .07f, .05f); // tube
        return s.Paint(Dose, .7f).Drum(-.4f, .1f, .12f, .98f, 1); // slide
    }

    [Model("lab_vessel", Dose)]
    [Model("lab_vessel_green", 0x38a078)]
    static Sculpt Tank(uint filling)
    {
        var s = Thing().Vessel(.58f, 1.9f, filling);
        s.Paint(Darker(filling, .6f)).Ball(V(0, 1.35f, .42f), .21f).Ball(V(0, .85f, .4f), V(.26f, .34f, .22f)); // figure inside the vessel
        return s.Paint(0xffe23a, 1).BothSides((s, x) => s.Ball(V(.08f * x, 1.39f, .61f), .035f)); // awake
    }

    [Model("lab_vessel_broken")]
    static Sculpt Broken()
    {
        var s = Thing().Paint(Gunmetal).Drum(0, 0, .68f, 0, .3f).Paint(Darker(Dose, .2f), .4f).Drum(0, 0, .55f, .3f, .34f); // foot and dregs
        foreach (var (i, at) in Around(9, .56f))
            s.Paint(0x68a8c0, .2f).Cone(at + V(0, .3f, 0), at * 1.08f + V(0, .5f + i * 7 % 5 * .14f, 0), .11f, .01f); // shards
        return s;
    }

    [Model("lab_centrifuge")]
    static Sculpt Centrifuge()
    {
        var s = Thing().Paint(Enamel).Drum(0, 0, .7f, 0, .8f).Ring(V(0, .8f, 0), .63f, .08f, Level); // body
        s.Paint(Brand).Drum(0, 0, .715f, .3f, .42f).Paint(Rubber).Drum(0, 0, .58f, .7f, .82f); // band and well
        s.Paint(Chrome).Drum(0, 0, .16f, .8f, .95f); // hub
        foreach (var (i, at) in Around(8, .4f))
            s.Paint(i == 3 ? Decaf : Dose, .7f).Cone(at * .6f + V(0, .85f, 0), at * 1.2f + V(0, .92f, 0), .05f, .065f); // tubes
        return s;
    }

    [Model("lab_computer")]
    static Sculpt Cabinet() => Computer(Thing(), new(4));

    public static Sculpt Computer(Sculpt s, Random random)
    {
        s.Paint(Gunmetal).Box(V(0, .8f, 0), V(.65f, .8f, .42f), .02f); // cabinet
        for (int i = 0; i < 5; i++)
            s.Paint(Darker(Enamel)).Box(V(-.48f + i * .24f, 1.61f, 0), V(.07f, .015f, .33f), 0); // vents
        for (int i = 0; i < 12; i++)
            s.Paint(random.Next(3) == 0 ? Decaf : Ice, random.Next(3) * .5f).Box(V(-.42f + i % 4 * .28f, .7f + i / 4 * .3f, .42f), V(.08f, .04f, .015f), 0); // lights
        return s;
    }

    [Model("lab_bottles")]
    static Sculpt Bottles()
    {
        var s = Thing();
        foreach (var (i, at) in Around(3, .24f))
        {
            s.Paint(i == 0 ? Worktop : Darker(Enamel, .15f)).Cone(at + V(0, .2f, 0), at + V(0, 1, 0), .19f, .19f); // bottle
            s.Paint(i == 0 ? Ice : Warning).Drum(at.X, at.Z, .08f, 1.15f, 1.3f); // valve
        }
        return s;
    }

    [Model("lab_bin")]
    static Sculpt Bin()
    {
        var s = Thing().Paint(Darker(Enamel, .2f)).Drum(0, 0, .36f, 0, .75f).Paint(Gunmetal).Ring(V(0, .75f, 0), .33f, .05f, Level); // bin
        foreach (var (i, at) in Around(4, .17f))
            s.Cup(at + V(0, .68f + i * .03f, 0));
        return s;
    }

    [Model("lab_trolley")]
    static Sculpt Trolley()
    {
        var s = Thing().Paint(Chrome).Box(V(0, .7f, 0), V(.5f, .025f, .34f), 0).Box(V(0, .25f, 0), V(.5f, .025f, .34f), 0); // trays
        s.Paint(Gunmetal).BothSides((s, x) => s.BothSides((s, z) => s.Box(V(.48f * x, .4f, .32f * z), V(.025f, .4f, .025f), 0))); // legs
        return s.Tubes(V(0, .72f, -.18f), 5).Cup(V(-.28f, .72f, .14f)).Cup(V(0, .72f, .16f)).Flask(V(.28f, .72f, .14f), .11f, Dose);
    }

    [Model("lab_stool")]
    static Sculpt Stool()
    {
        var s = Thing().Paint(Chrome).Drum(0, 0, .04f, 0, .5f);
        foreach (var (_, at) in Around(5, .3f))
            s.Cone(V(0, .1f, 0), at + V(0, .04f, 0), .03f, .03f); // feet
        return s.Paint(Worktop).Disc(V(0, .54f, 0), .27f, .06f, .04f, Level); // seat
    }

    [Model("lab_glassware")]
    static Sculpt Glassware()
    {
        var s = Thing().Sheets(V(.1f, 0, .5f));
        foreach (var (i, at) in Around(3, .45f))
            s.At(at + V(0, .12f, 0), V(80, i * 130 + 20, 0)).Flask(V(0, -.12f, 0), .12f, Darker(i == 0 ? Ice : Dose));
        return s;
    }

    /// <summary>Stacks of empty cups, some fallen over.</summary>
    [Model("cup_heap")]
    static Sculpt Cups()
    {
        var s = Thing();
        var dice = new Random(9);
        foreach (var (i, at) in Around(7, .6f))
        {
            var foot = at * (.25f + dice.NextSingle());
            if (i % 3 == 0)
                s.At(default).Cup(foot, .16f).Cup(foot + V(.02f, .16f, 0), .16f);
            else
                s.At(foot + V(0, .15f, 0), V(90, dice.Next(360), 0)).Cup(default, .16f);
        }
        return s;
    }

    [Model("prop_flask")]
    static Sculpt Wanted() => Thing().Flask(default, .22f, Decaf).Paint(GoalMarks.Gold, .3f).Drum(0, 0, .1f, .6f, .72f).Ring(V(0, .2f, 0), .22f, .025f, Level);
}
