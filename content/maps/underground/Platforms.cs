/*
 * Builds a station map from a text drawing of its floor and a recoloured copy of the Station
 * theme. Map hands both over together with Dress, which paints the ground first, then places
 * trains, lights, pillars and props, and ends with Furnish. Drawing and Dress share one grid: a
 * cell is two units wide, the origin is the centre, and the top row has the highest y. A change in
 * Drawing therefore means moving the coordinates in Dress by hand.
 */
namespace Vornic.Content;

/// <summary>Two platforms across the screen with many pillars. A train stands at the far one.</summary>
static class Platforms
{
    /// <summary>The y position of the far track.</summary>
    public const float Train = 11;

    /// <summary>
    /// The number after a row repeats it, so 29 rows span y 29 to -29. The upper ballast lies from
    /// 13 to 9, and its middle is 11, the value of Train.
    /// </summary>
    const string Drawing = """
        #########################  8
        bbbbbbbbbbbbbbbbbbbbbbbbb  2
        #####ppppppppppppppp#####  4
        bbbbbbbbbbbbbbbbbbbbbbbbb  2
        #####ppppppppppppppp#####  5
        #########################  8
        """;

    public static readonly Map Map = new(Underground.Station with { Houses = Vaults.RedTiles, LampColor = 0xf0e8ff }, Seed: 100027, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Track("M-25 11 H25").Track("M-25 -1 H25").Studs(-15, 15, 8.3f).Studs(-15, 15, 1.7f).Studs(-15, 15, -3.7f);
            // The tip of each mark has the higher y, so both rows point at the track beyond their
            // platform edge.
            for (float x = -12; x <= 12; x += 4)
                g.Chalk(x, 7.2f, "M-.4 -.2 L0 .2 L.4 -.2", 0x8c887c).Chalk(x, -4.8f, "M-.4 -.2 L0 .2 L.4 -.2", 0x8c887c);
            g.Route("M-15 -9.6 H15", 0x84403c).Puddle(2, -1, 1.8f, .7f).Puddle(-7, -7.6f, 1.2f, .7f).Puddle(6.6f, 4, 1, .6f);
            g.Newspapers(0, -2, 11, 30)
                .Cracks(0, -7, 6, 9)
                .Cracks(0, 5, 5, 7)
                .Drag(1, 3, 1.6f, 9)
                .Drag(-5, -6, -8, -1)
                .Stain(2, -7.4f, .5f, Upagain.Coffee, .6f);
        });

        for (int car = -2; car <= 2; car++)
            map.Put("metro_car", car * Metro.Coupled, Train, 90);
        // These four clearings and one from each Dormitory below make six of the eight that a map
        // can have.
        map.Light(-4, 9, 1.6f, 0xffdc98).Light(4, 9, 1.6f, 0xffdc98).Clearing(-3, 10).Clearing(3, 10).Clearing(-9, 10).Clearing(9, 10);
        map.Put("metro_car", -18.4f, -1, 90).Put("metro_car_rust", 18.4f, -1, 90).Signal(14.8f, 1.4f).Signal(-14.5f, 1.7f, clear: true);
        foreach (float x in (ReadOnlySpan<float>)[-9.6f, -3.2f, 3.2f, 9.6f])
            map.Put("metro_pillar_red", x, 4.6f).Put("metro_pillar_red", x, -7);
        map.Put("sign_departures", -1.6f, -4.4f, 180).Put("sign_departures", 6.4f, 7.2f, 180).Put("line_map", -14.6f, 6, -90);
        map.PutAll("metro_seats", (0, -12.4f, 0), (-6.4f, -12.4f, 0), (6.4f, -12.4f, 0));
        map.PutAll("briefcases", (1.6f, -5.6f, 20), (-1, 6.4f, 130), (-6, 3, 250), (6, -9, 80)).Put("suitcases", 7, 2.8f, 30).Put("upagain_spill", -3, -10, 10);
        map.Lamp(-6.4f, -4.4f).Lamp(6.4f, -4.4f).Lamp(0, 2.6f).Mould((-4, -2), (8, -.4f), (4, 5.4f), (-10.4f, -8));
        map.Dormitory(-11, -10).Dormitory(11.6f, -9.6f);
        map.Furnish(.45f);
    }
}
