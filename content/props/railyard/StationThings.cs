/*
 * Builds the models for a railway platform and its signal box out of simple painted solids. A
 * builder starts a sculpt with Built() or Grown(), adds shapes through chained calls that change
 * that same sculpt, and returns it. Paint and the frame set by At carry over to later shapes, so
 * the order of calls matters. Small details show because they stick out a little from the solid
 * beneath them.
 */
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>The things on the platforms, and the signal box.</summary>
static class StationThings
{
    const uint Iron = 0x30333a,
        Green = 0x3c6050,
        Cream = 0xc0b294;

    [Model("luggage_trolley")]
    static Sculpt Trolley()
    {
        var s = Built().Paint(Green).Box(V(0, .36f, 0), V(.5f, .04f, .9f), .01f); // bed
        s.Paint(Iron).BothSides((s, x) => s.BothSides((s, z) => s.Disc(V(.48f * x, .18f, .6f * z), .18f, .04f, .01f, Across))); // wheels
        s.Cone(V(0, .3f, .9f), V(0, .95f, 1.15f), .03f, .03f).Disc(V(0, .95f, 1.15f), .03f, .22f, 0, Across); // handle
        Case(0x6a4430, V(0, .6f, -.42f), V(.42f, .2f, .4f), 0);
        Case(0x3c5470, V(0, .54f, .42f), V(.36f, .14f, .34f), 8);
        Case(0xa07c48, V(.03f, .91f, -.35f), V(.3f, .11f, .24f), -20);
        return s.Paint(0x9a4a5a).Disc(V(-.05f, .8f, .45f), .22f, .12f, .03f, Upright).Paint(Cream).Disc(V(-.05f, .92f, .45f), .08f, .02f, 0, Upright); // hatbox

        void Case(uint paint, Vector3 at, Vector3 half, float turn)
        {
            // At makes the case's centre the origin, so the straps turn together with the case.
            // The At(default) after the straps goes back to the model's own space; without it the
            // hatbox would land in the last case's frame.
            s.At(at, V(0, turn, 0)).Paint(paint).Box(default, half, .04f);
            s.Paint(0x2c2420).BothSides((s, x) => s.Box(V(half.X * .55f * x, 0, 0), V(.03f, half.Y + .01f, half.Z + .01f), 0)).At(default); // straps
        }
    }

    [Model("mail_sacks")]
    static Sculpt MailSacks()
    {
        var s = Grown(.06f);
        foreach (var (x, z, turn, cloth) in ((float, float, float, uint)[])[(-.35f, 0, 15, 0x94805c), (.35f, .15f, -40, 0x80704e), (0, -.6f, 80, 0x8c7c62)])
        {
            s.At(V(x, .18f, z), V(0, turn, 0)).Blend(.03f).Paint(cloth).Ball(default, V(.3f, .22f, .42f)).Cone(V(0, 0, .36f), V(0, .04f, .58f), .07f, .11f); // sack
            // The stripe needs a much tighter blend than the sack, so each pass of the loop sets
            // both values again.
            s.Blend(.005f).Paint(0x3c5470).Ball(V(0, .01f, -.05f), V(.305f, .225f, .1f)); // the post's stripe
        }
        return s;
    }

    [Model("milk_churns")]
    static Sculpt MilkChurns()
    {
        var s = Built();
        foreach (var at in (Vector3[])[V(-.28f, 0, .1f), V(.26f, 0, .2f), V(.05f, 0, -.3f)])
        {
            s.Paint(0x8e969c).Disc(at + V(0, .3f, 0), .24f, .3f, .06f, Upright).Disc(at + V(0, .66f, 0), .14f, .1f, 0, Upright); // churn
            s.Paint(0x666e76).Disc(at + V(0, .78f, 0), .18f, .03f, .02f, Upright).Paint(Iron).Box(at + V(0, .83f, 0), V(.09f, .02f, .02f), 0); // lid and grip
        }
        return s;
    }

    [Model("sign_station")]
    static Sculpt StationSign()
    {
        var s = Built().Paint(Iron).Cone(default, V(0, 2.3f, 0), .07f, .05f); // post
        s.Paint(Cream).Box(V(0, 2.2f, 0), V(.95f, .3f, .06f), .03f).Paint(0x2c4468).Box(V(0, 2.2f, 0), V(.88f, .23f, .07f), 0); // board
        // Integer division makes i % 3 / 2 equal to 1 only for i = 2 and 5. Those letters are
        // taller and their centres rise by the same .03, so the feet stay level: 2.2 - .09 = 2.23
        // - .12 = 2.11.
        for (int i = 0; i < 6; i++)
            s.Paint(Cream).Box(V(-.62f + i * .25f, 2.2f + i % 3 / 2 * .03f, 0), V(.07f, .09f + i % 3 / 2 * .03f, .08f), 0); // letters
        return s;
    }

    [Model("signal_box")]
    static Sculpt SignalBox()
    {
        var s = Built().Paint(0x80483a).Box(V(0, 1, 0), V(1.5f, 1, 2), .02f); // brick base
        s.Paint(Cream).Box(V(0, 2.85f, 0), V(1.58f, .85f, 2.08f), .02f).Paint(Green).Box(V(0, 2.1f, 0), V(1.66f, .12f, 2.16f), .02f); // cabin with a sill
        // A single box runs through the cabin and shows as a window on two opposite walls, because
        // 2.1 and 1.6 exceed the cabin's 2.08 and 1.58.
        for (int i = -1; i <= 1; i++)
            s.Paint(0xffcc80, 1).Box(V(i * .95f, 3, 0), V(.38f, .42f, 2.1f), 0).Box(V(0, 3, i * 1.3f), V(1.6f, .42f, .54f), 0); // windows
        s.Paint(Green).Box(V(.6f, .85f, 0), V(.4f, .85f, 2.03f), 0); // doors
        // Turned by 45 degrees, the square reaches .8 * 1.414 = 1.13 above y = 3.7, and its lower
        // half hides in the cabin.
        s.Paint(Cream).Box(V(0, 3.7f, 0), V(.8f, .8f, 2.05f), 0, V(0, 0, 45)); // gables
        for (int row = 4; row > 0; row--)
            s.Paint(row % 2 == 0 ? 0x464c58u : 0x525866u).Roof(5 - row * .04f, row * .48f, 2.31f - row * .01f); // slates
        return s.Paint(Iron).Disc(V(.7f, 4.9f, 1.2f), .11f, .5f, 0, Upright); // stovepipe
    }
}
