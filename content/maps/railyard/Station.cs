/*
 * Builds the station map from a floor drawing and Dress, which first paints tracks, platform edges
 * and chalk marks and then places the train, luggage, signal box and lamps. The Map constructor
 * receives both, with a seed and the RailYard.Yard theme. Positions are plain numbers that must
 * agree with the track paths: x = -2 and 3 for the near tracks, 9.8 for the train.
 */
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>Two platforms with a night train, and a signal box at the far end.</summary>
static class Station
{
    const string Drawing = """
        #####,,,,,,,,,,,,,,#####  9
        #####,,.........,,,#####  5
        ######pppp..pppp,,,#####  15
        ######oooooooooo,,,#####  4
        ######,,,,,,,,,,,,,#####  8
        """;

    public static readonly Map Map = new(RailYard.Yard, Seed: 100013, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The two ways of the first call meet at y = 13, so they share a call to keep sleepers
            // under both sets of rails. The other two tracks run parallel, 3 apart, and touch
            // nothing.
            g.Track("M-2 -16 V41", "M-2 13 C-2 20 3 20 3 27 V41").Track("M9.8 -41 V41").Track("M12.8 -41 V41");
            // Platform edges, measured from the tracks: -4.7 and .7 lie 2.7 to either side of the
            // track at x = -2, and 7.3 lies 2.5 from the one at 9.8.
            foreach (float x in (ReadOnlySpan<float>)[-4.7f, .7f, 7.3f])
                g.Line(x, -16.6f, x, 12.6f, .16f, 0xa8843a);
            // The path written out here is a figure 2 with y pointing up: over the top, down to
            // (-.5, -1), then along the base.
            g.Chalk(-7.6f, -13, One, width: .26f).Chalk(4, -13, "M-.5 .6 C-.4 1.2 .8 1.1 .4 .2 L-.5 -1 H.6", width: .26f);
            g.Chalk(3.4f, 8.6f, Sos, size: 1.1f).Chalk(3.4f, 5.4f, Arrow);
            g.Drag(-6, -4, -2.4f, -2).Drag(3, 2, 7, 3.4f).Stain(-7, 5, .6f, Upagain.Coffee, .6f).Stain(2.6f, -7, .5f, Upagain.Coffee, .6f);
            g.Puddle(4.4f, -1.6f, 1.1f, .7f).Puddle(-6, -20, 1.5f, .8f).Puddle(1.6f, 16, 1, .7f).Cracks(-7, 0, 3, 5).Cracks(4, -8, 3, 5);
            g.Leaves(-2, -8, 8, 70, 0x9a927c, 0x847c68); // tickets
        });

        map.Put("buffer_stop", -2, -16.2f);
        // The steam gets its own point, 2.2 further along the track than the engine's centre,
        // which is why this doesn't use one position for both.
        map.Put("steam_engine", 9.8f, 12).Air("camp_steam", 3.1f, (9.8f, 14.2f));
        // The coaches are 8.6 apart, from 4.5 to -4.1 to -12.7, so one that is added or removed
        // should keep that step.
        map.Put("coach_maroon", 9.8f, 4.5f).Put("coach_green", 9.8f, -4.1f).Put("coach_maroon", 9.8f, -12.7f);
        map.Light(8, 4.5f, 1.8f).Light(8, -8, 1.8f);

        // Abandoned luggage.
        map.PutAll("bench", (-11, -9, -90), (-11.25f, 2, -90), (4, -4.6f, 90));
        map.PutAll("luggage_trolley", (-7.6f, 8.6f, 24), (6.2f, -20.6f, 100));
        map.PutAll("suitcases", (-6.4f, -6.4f, 30), (5.8f, 1, 140), (2, -11, 250), (-9, -19, 70));
        map.Put("pram", -8.4f, -1.4f, 200).Put("mail_sacks", 6, 10.6f).Put("street_clock", -7.4f, -16, 180);
        map.PutAll("upagain_spill", (-7.4f, 4.4f, 100), (2.4f, -7.6f, 10));
        map.Put("milk_churns", -5.4f, -18.6f).Put("upagain_pallet", -10.6f, -23.4f, 8).Put("mail_sacks", 1.6f, -18.4f, 70).Put("bicycle", -4.6f, -23.6f, 80);
        map.PutAll("sign_station", (4, -15.6f, 180), (-7, 11, 180));

        map.Put("signal_box", 6.6f, 21.4f).Light(5, 18.6f, 2.6f);
        // The lever stands just past the junction at y = 13.
        map.Put("water_crane", -4.4f, 14.6f, -90).Put("coal_heap", -8.6f, 21.6f).Put("point_lever", -.2f, 13.8f);
        map.Put("van_olive", -2, 27).Put("coal_wagon", 3, 29.6f).Put("upagain_hoarding", -8, 25.4f, 180);
        map.Signal(-4.2f, 19.6f);
        map.Lamp(-5.6f, -10, 90).Lamp(-5.6f, 2, 90).Lamp(1.6f, -3, -90).Lamp(1.6f, 10, -90).Lamp(1, -22, 0);
        map.Weeds((-7.4f, 16), (2.4f, 14.6f), (8.6f, 16.4f), (-.4f, 21));
        map.Furnish(.35f);
    }
}
