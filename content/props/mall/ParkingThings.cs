using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The car park with its levels, and its barriers.</summary>
static class ParkingThings
{
    /// <summary>How much higher each parking level is than the one below.</summary>
    public const float Step = .8f;

    /// <summary>The width of a bay. A full lot has three.</summary>
    public const float Bay = 8 / 3f;

    const uint Concrete = 0x6c6c78,
        Line = 0x84848c,
        Warning = 0xb08c34,
        Green = 0x58e090;

    public static readonly Architecture Decks = new("deck", Deck) { Hides = 1 };

    static Sculpt Deck(Lot lot)
    {
        var (w, d, _, lit, _) = lot;
        var s = Thing();
        s.Paint(0x383a44).Box(V(0, Step / 2, 0), V(w + .02f, Step / 2, d + .02f), 0); // slab
        if (lot.Fronts == Sides.None)
            for (float x = -w + .06f; x < w - 1; x += Bay)
                s.Paint(Line).Box(V(x, Step, -1), V(.05f, .01f, d - 1.6f), 0); // bays farther back
        lot.EachFront(
            s,
            half =>
            {
                s.Paint(Concrete).Box(V(0, .6f, -.14f), V(half, .6f, .16f), .02f); // parapet
                s.Paint(0x2c6c78).Box(V(0, .55f, 0), V(half, .2f, .03f), 0); // the level's colour
                for (int i = 0, count = (int)(half * 4 + .5f); i < count; i++)
                    s.Paint(i % 2 == 0 ? Warning : Rubber).Box(V(-half + .25f + i * .5f, 1.21f, -.14f), V(.25f, .015f, .17f), 0); // stripes
                for (float x = -half + .06f; x < half - 1; x += Bay)
                    s.Paint(Line).Box(V(x, Step, -2.8f), V(.05f, .01f, 2.4f), 0); // bays
                s.Paint(Concrete).Box(V(.36f - half, 1.3f, -.3f), V(.34f, 1.3f, .34f), .03f); // pillar
                s.Paint(0x2c6c78).Box(V(.36f - half, 2.6f, -.3f), V(.26f, .02f, .26f), 0); // cut surface of the pillar
                s.Paint(0xffc880, lit).Box(V(.36f - half, 2.1f, .08f), V(.24f, .06f, .05f), .02f); // lamp
            }
        );
        return s;
    }

    /// <summary>The exit to the street, with a barrier.</summary>
    [Model("parking_exit")]
    static Sculpt Exit()
    {
        var s = Thing();
        s.Paint(Concrete).Box(V(0, 1.35f, -2.4f), V(2.5f, 1.35f, 2.5f), .05f); // housing
        s.Paint(0x44464e).Box(V(0, 2.7f, -2.6f), V(2.25f, .02f, 2.05f), 0); // roof of the housing
        for (int i = 0; i < 5; i++)
            s.Paint(Rubber).BothSides((s, x) => s.Box(V(1.1f * x, 2.75f, -1.6f - i * .3f), V(.7f, .04f, .07f), 0)); // vents
        s.Paint(0x101018).Box(V(0, 1.05f, .08f), V(2.05f, 1.05f, .04f), 0); // the dark
        s.Paint(0x1c4c38).Box(V(0, 2.62f, .05f), V(.9f, .36f, .05f), .03f, V(-45, 0, 0)); // sign
        s.Paint(Green, 1).Box(V(.08f, 2.66f, .09f), V(.5f, .07f, .03f), 0, V(-45, 0, 0)).Ball(V(-.48f, 2.66f, .09f), V(.2f, .14f, .14f)); // arrow on the sign
        s.Paint(Warning).Box(V(2.1f, .55f, .5f), V(.22f, .55f, .22f), .04f); // motor
        for (int i = 0; i < 8; i++)
            s.Paint(i % 2 == 0 ? 0xc04438u : Cream).Box(V(1.65f - i * .5f, .95f, .5f), V(.25f, .07f, .07f), 0); // pole
        return s;
    }

    [Model("pay_machine")]
    static Sculpt PayMachine()
    {
        var s = Thing();
        s.Paint(0xd0a830).Box(V(0, .7f, 0), V(.48f, .7f, .34f), .06f); // cabinet
        s.Paint(Rubber).Box(V(0, .95f, -.33f), V(.38f, .34f, .03f), .02f); // panel
        s.Paint(Green, 1).Box(V(0, 1.13f, -.36f), V(.28f, .09f, .01f), 0); // amount to pay
        s.Paint(Chrome).Box(V(.18f, .82f, -.37f), V(.07f, .1f, .02f), 0).Box(V(0, .35f, -.38f), V(.2f, .07f, .07f), .02f); // slot and tray
        s.At(V(0, 1.62f, 0), V(48, 0, 0)).Paint(0x2c64c0, .5f).Box(default, V(.42f, .42f, .04f), .04f); // sign
        s.Paint(Cream, .6f).Box(V(-.14f, 0, -.05f), V(.05f, .28f, .015f), 0); // vertical line of the P
        return s.Ring(V(.02f, .11f, -.05f), .135f, .045f); // and the bowl
    }
}
