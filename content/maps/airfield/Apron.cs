/*
 * Builds the apron's map from a theme, a seed, a text plan and Dress. Dress is passed as a
 * callback and fills the MapBuilder it is given: first the marks on the ground, inside Draw, then
 * objects and lights. Its places are fixed numbers measured from the plan's middle, so they don't
 * follow a change to Drawing.
 */
namespace Vornic.Content;

/// <summary>The freight apron between the hangars, with a half-loaded aircraft.</summary>
static class Apron
{
    /// <summary>
    /// A character covers 2 by 2 units, the number tells how often its row repeats, and +y is at
    /// the top. The 32 rows reach from y 32 to -32, so the = rows, after 15 others, lie between 2
    /// and -2.
    /// </summary>
    const string Drawing = """
        ########################  7
        #######,,,,,,,,,,#######  2
        ########oooooooo########  5
        ########oooooooo,,,,,,,,  1
        #######==========,,,,,,,  2
        ########oooooooo,,,,,,,,  1
        ########oooooooo########  4
        ########.oooooo.########  1
        #######,,,,,,,,,,#######  9
        """;

    public static readonly Map Map = new(Airfield.Field, Seed: 100033, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // One line along the taxiway, then a curve to each aircraft's stand, at x -5.4 and
            // 5.4, with a short bar across it.
            g.Stencil("M-10 0 H10 M-9 0 Q-5.4 0 -5.4 4 V12 M9 0 Q5.4 0 5.4 -4 V-11 M-6.6 11.6 H-4.2 M4.2 -10.6 H6.6", .15f, Airfield.Yellow);
            g.Line(-10, 1.85f, 10, 1.85f, .1f, dash: .8f, gap: .5f).Line(-10, -1.85f, 10, -1.85f, .1f, dash: .8f, gap: .5f);
            g.Chalk(-3.2f, 4, Stories.Seven, Airfield.Paint, .2f, .7f).Chalk(4, -4, Stories.Four, Airfield.Paint, .2f, .7f).Hatch(-6.6f, -6.8f, 1.2f, 3.2f);
            g.Stain(-4, 5.6f, .7f)
                .Stain(4.6f, -5.6f, .8f)
                .Stain(3.4f, -1, .8f, Upagain.Coffee, .6f)
                .Skid(9, 1, -3, -2, 2)
                .Cracks(0, 4, 8, 14)
                .Drain(0, -11.6f, 4, across: true);
            g.Drifts((-9, -11.6f, 4), (-3, -12.4f, 3), (8, -12, 3), (9, 1, 3), (-2, 2.6f, 1.8f), (3, 12.8f, 3.4f), (-8, 3, 2.2f), (2, -8.6f, 1.8f));
        });

        map.Put("plane_light", -5.7f, 7.4f, 180).Put("plane_fighter", 5.7f, -7.4f, 10).PutAll("wheel_chocks", (-3.6f, 5.8f, 0), (3.4f, -6.6f, 60));
        // The cart's place is relative to the group, so it lands at (7.2, 6.3).
        map.Group(7.2f, 4.2f, 0, m => m.Put("baggage_tug", 0, 0, 180).Put("baggage_cart", 0, 2.1f, 180));
        map.PutAll("freight_pod", (-7, -6.8f, 90), (-7.2f, -8.8f, 84), (-7, -4.8f, 96), (7, 9, 0));
        map.Put("boarding_stairs", -7.3f, 3.6f).Put("fuel_bowser", 6, 16, 84).Put("spare_engine", -6.4f, 15.6f, 70).Tower(-.6f, 15.6f);
        map.Put("departure_board", 4.6f, 13.6f, 180).Put("sign_speakers", 7.9f, -3).Windsock(8.6f, 2.8f);
        map.PutAll("upagain_spill", (3.6f, -.6f, 30), (-4.6f, -6.6f, 200)).PutAll("lost_luggage", (3.6f, 2.9f, 0), (4.4f, 9.6f, 110), (-3.4f, -9.6f, 200));
        map.PutAll("cone", (-2.4f, 9.6f, 0), (-4.4f, 3.6f, 0), (2.8f, -9.6f, 0), (4.8f, -4.8f, 0));

        // Six pairs, from x -7.5 to 7.5. The two lights below shine from lamps at -1.5 and 1.5.
        for (float x = -7.5f; x < 8; x += 3)
            map.Put("edge_light_blue", x, 2.25f).Put("edge_light_blue", x, -2.25f);
        map.Light(-1.5f, 2.25f, .3f, 0x4c8cff, 2.2f, 1).Light(1.5f, -2.25f, .3f, 0x4c8cff, 2.2f, 1);
        map.Lamp(7.5f, 7.3f, 90).Lamp(-6.2f, -5.7f, -90).Lamp(-9.7f, -1.7f, -90).Lamp(9.8f, 1.8f, 90).Lamp(-3.4f, 13.9f, 180);
        map.Scrub((-6.6f, -13), (6, -13), (-1, -13.2f)).Blowing(.6f, -12);
    }
}
