using static Vornic.Content.LabParts;
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The furniture of Dr. Vesper's room.</summary>
static class OfficeThings
{
    const uint Wood = 0x7c5838;

    [Model("vesper_desk")]
    static Sculpt Desk()
    {
        var s = Thing().Paint(Darker(Wood)).BothSides((s, x) => s.Box(V(1 * x, .4f, 0), V(.38f, .4f, .55f), .02f)); // drawers
        s.Paint(Wood).Box(V(0, .85f, 0), V(1.5f, .05f, .65f), .02f).Paint(0x38584c).Box(V(0, .9f, .15f), V(.55f, .01f, .36f), 0); // top and blotter
        s.Screen(V(-.95f, 1.14f, -.15f), .36f).Sheets(V(0, .91f, .15f)).Sheets(V(.9f, .9f, .3f));
        for (int i = 0; i < 4; i++)
            s.Paint(i % 2 == 0 ? 0xc8b858u : 0xc88898u).Box(V(-1.3f + i * .22f, .905f, .42f + i % 2 * .08f), V(.08f, .006f, .08f), 0, V(0, i * 17, 0)); // notes to herself
        s.Paint(Brass).Cone(V(1.15f, .9f, -.4f), V(.9f, 1.45f, -.2f), .05f, .025f); // lamp
        return s.Paint(0x48a078, .6f).Ball(V(.85f, 1.48f, -.15f), V(.3f, .1f, .17f)); // shade of the lamp
    }

    /// <summary>A chart whose curve rises beyond the board.</summary>
    [Model("vesper_board")]
    static Sculpt Board()
    {
        var s = Thing()
            .Paint(Chrome)
            .BothSides((s, x) => s.Box(V(1.3f * x, .8f, -.1f), V(.04f, .8f, .04f), 0).Box(V(1.3f * x, .04f, 0), V(.04f, .04f, .4f), 0)); // legs
        s.At(V(0, 1.4f, 0), V(-28, 0, 0)).Paint(Enamel).Box(default, V(1.35f, .75f, .03f), .02f); // board
        s.Paint(Gunmetal).Box(V(0, -.55f, .03f), V(1.1f, .015f, .01f), 0).Box(V(-1.1f, 0, .03f), V(.015f, .55f, .01f), 0); // axes
        s.Paint(Worktop).Cone(V(-1.05f, -.45f, .03f), V(.1f, -.3f, .03f), .025f, .025f).Ring(V(-.55f, .3f, .03f), .18f, .02f); // curve and ring drawn by her
        return s.Paint(0xb84038).Cone(V(.1f, -.3f, .03f), V(.6f, 0, .03f), .03f, .03f).Cone(V(.6f, 0, .03f), V(.85f, 1.05f, .03f), .03f, .03f); // curve drawn by the Chairman
    }

    [Model("vesper_books")]
    static Sculpt Books()
    {
        var s = Thing().Paint(Darker(Wood, .4f)).Box(V(0, .8f, -.25f), V(1, .8f, .04f), 0); // back
        var dice = new Random(2);
        for (int i = 0; i < 3; i++)
            s.Paint(Wood).Box(V(0, .1f + i * .6f, 0), V(1, .03f, .28f), 0).Packets(dice, V(0, .13f + i * .6f, 0), .95f, .2f, .24f); // shelves
        return s;
    }

    /// <summary>The couch in her office.</summary>
    [Model("vesper_couch")]
    static Sculpt Couch()
    {
        const uint cloth = 0x80504c;
        var s = Thing()
            .Paint(Darker(cloth))
            .Box(V(0, .5f, -.42f), V(1.2f, .45f, .14f), .1f)
            .BothSides((s, x) => s.Box(V(1.12f * x, .35f, 0), V(.14f, .33f, .52f), .1f)); // back and arms
        s.Paint(cloth).BothSides((s, x) => s.Box(V(.5f * x, .28f, .08f), V(.48f, .22f, .44f), .1f)); // cushions
        return s.Paint(Enamel).Box(V(.45f, .52f, .15f), V(.42f, .04f, .36f), .03f, V(0, 18, 0)); // her coat
    }

    /// <summary>A white chipped mug with a red heart.</summary>
    [Model("prop_mug")]
    static Sculpt Mug()
    {
        var s = Thing().Paint(0xe4dac8, .2f).Drum(0, 0, .24f, 0, .52f).Ring(V(.3f, .27f, 0), .14f, .045f); // mug
        s.Paint(Coffee).Drum(0, 0, .19f, .4f, .53f); // coffee in the mug
        s.Paint(0xd83c48, .3f).BothSides((s, z) => s.BothSides((s, x) => s.Cone(V(.06f * x, .33f, .2f * z), V(0, .17f, .23f * z), .07f, .02f))); // heart
        return s;
    }
}
