/*
 * Builds models of electrical plant out of simple shapes. Every method registered with Model
 * starts from Built(), adds its shapes and returns the sculpt. Paint sets the colour for the
 * shapes that follow, so the order of calls matters. A box takes its centre and half its size,
 * which is why a part that stands on another has a height worked out from the one below. Insulator
 * is shared by the transformer and the busbars.
 */
using static Vornic.Content.Metro;
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>The power supply of the underground.</summary>
static class Switchgear
{
    const uint Case = 0x587078,
        Copper = 0xb06c40,
        Porcelain = 0x7c4438,
        Caution = 0xc0a038;

    [Model("transformer")]
    static Sculpt Transformer()
    {
        var s = Built().Paint(0x54565c).Box(V(0, .1f, 0), V(1.35f, .1f, .95f), .03f); // plinth
        s.Paint(Case).Box(V(0, .85f, 0), V(.9f, .65f, .65f), .06f).Paint(0x445860).Box(V(0, 1.5f, 0), V(.96f, .04f, .7f), .02f); // tank and lid
        // Each plate is wider than the tank (1.25 against .9), so one box shows as a fin on both
        // sides. Seven of them run from z = -.54 to .54.
        for (int i = -3; i <= 3; i++)
            s.Paint(0x6c848c).Box(V(0, .8f, i * .18f), V(1.25f, .48f, .03f), 0); // fins
        s.Paint(Case).Disc(V(0, 1.8f, -.5f), .22f, .75f, .06f, Across); // oil drum
        // The feet are at 1.54, the top of the lid (1.5 + .04).
        for (int i = -1; i <= 1; i++)
            s.Insulator(V(i * .58f, 1.54f, .2f), 4);
        return s.Paint(Caution).Box(V(0, .95f, .66f), V(.2f, .2f, .01f), 0, V(0, 0, 45)); // warning
    }

    [Model("busbars")]
    static Sculpt Busbars()
    {
        var s = Built().Paint(Iron).Box(V(0, .12f, 0), V(1.2f, .12f, .55f), .03f); // base
        s.BothSides(
            (s, z) =>
            {
                // The two nested calls give four insulators, at x = ±.85 and z = ±.3. With 4 ribs
                // their glowing balls are centred at .92, so the bar at .95 passes through them.
                s.BothSides((s, x) => s.Insulator(V(.85f * x, .24f, .3f * z), 4));
                // Paint is needed again here, because Insulator leaves its glow colour set.
                s.Paint(Copper).Box(V(0, .95f, .3f * z), V(1.15f, .025f, .06f), 0); // bar
            }
        );
        return s;
    }

    [Model("control_desk")]
    static Sculpt ControlDesk()
    {
        var s = Built().Paint(Case).Box(V(0, .5f, 0), V(.9f, .5f, .4f), .03f); // desk
        // From here on, shapes use the tilted space of the panel, whose face is at z = .1. Nothing
        // after it needs the model's own space, so it is not reset.
        s.At(V(0, 1.12f, 0), V(-55, 0, 0)).Paint(0x34444c).Box(default, V(.9f, .46f, .1f), .03f); // panel
        for (int i = -1; i <= 1; i++)
            s.Paint(Cream, .6f)
                .Disc(V(i * .55f, .16f, .1f), .18f, .02f, 0)
                .Paint(Iron)
                .Box(V(i * .55f, .19f, .13f), V(.015f, .12f, .005f), 0, V(0, 0, i * 50 + 15)); // dials
        // Lamps 0, 3 and 6 are orange and the other four green.
        for (int i = 0; i < 7; i++)
            s.Paint(i % 3 == 0 ? 0xffa040u : 0x58f0a0u, 1.2f).Ball(V(-.69f + i * .23f, -.24f, .1f), .055f); // lamps
        return s;
    }

    [Model("accumulators")]
    static Sculpt Accumulators()
    {
        var s = Built().Paint(0x5c4834).Box(V(0, .1f, 0), V(.85f, .1f, .5f), .02f); // rack
        for (int i = 0; i < 6; i++)
        {
            // Column is i % 3 and row is the whole-number division i / 3, so jar 4 stands at x =
            // 0, z = .24. The height .45 puts its bottom on the rack at .2.
            var at = V(i % 3 * .54f - .54f, .45f, i / 3 * .48f - .24f);
            s.Paint(0x3c7880, .2f).Box(at, V(.23f, .25f, .2f), .04f); // jar
            s.Paint(Copper).Ball(at + V(-.11f, .28f, 0), .06f).Paint(Steel).Ball(at + V(.11f, .28f, 0), .06f); // poles
        }
        return s;
    }

    [Model("main_switch")]
    static Sculpt MainSwitch()
    {
        var s = Built().Paint(Caution).Box(V(0, .3f, 0), V(.5f, .3f, .5f), .06f).Paint(Iron).Box(V(0, .62f, 0), V(.42f, .04f, .42f), .02f); // pedestal and slate
        // The blades lean from the slate's top at .66 up to 1.35, where the handle joins them.
        s.Paint(Copper, .2f)
            .BothSides((s, x) => s.Cone(V(.22f * x, .66f, -.2f), V(.22f * x, 1.35f, .15f), .05f, .05f).Box(V(.22f * x, .74f, .3f), V(.07f, .1f, .05f), 0)); // blades and jaws
        return s.Paint(0xe84830, .3f).Disc(V(0, 1.38f, .17f), .09f, .38f, .05f, Across); // handle
    }

    static void Insulator(this Sculpt s, Vector3 foot, int ribs)
    {
        // Each rib is .02 narrower than the one below: .2, .18, .16 and .14 for four. The radius
        // would reach 0 at the eleventh.
        for (int i = 0; i < ribs; i++)
            s.Paint(Porcelain).Disc(foot + V(0, .08f + i * .15f, 0), .2f - i * .02f, .045f, 0, Upright);
        s.Paint(0x90c8ff, 1.2f).Ball(foot + V(0, .08f + ribs * .15f, 0), .08f); // corona
    }
}
