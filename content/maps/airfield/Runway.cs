/*
 * Lays out the runway's end as a map. Dress, passed to Map as a callback, paints the markings and
 * damage, puts the airliner and closes the ground around it, then adds lights and debris. For the
 * surroundings it calls Outside, which works on the same MapBuilder and calls Draw a second time.
 * The plan, the paint and the lights agree only through their numbers.
 */
namespace Vornic.Content;

/// <summary>The end of the runway with the last airliner, which lacks an engine. A line of holes in the ground leads away from it.</summary>
static class Runway
{
    /// <summary>
    /// Dress puts the airliner here. The closed ground, cones and barriers before it have their own
    /// numbers and don't follow a change.
    /// </summary>
    public const float AirlinerY = 16.6f;

    /// <summary>
    /// The = columns reach from x -6 to 6. The last nine rows have none, so the runway ends at -32
    /// + 18 = -14, where its edge lines begin.
    /// </summary>
    const string Drawing = """
        ,,,,,,,,,======,,,######  5
        ,,,,,,,,,======,,,,,,,,,  4
        ,,,,,,...======ooo,,,,,,  3
        ,,,,,,...======...,,,,,,  7
        ,,,,,,dd.======...,,,,,,  4
        ,,,,,,,,,,,,,,,,,,,,,,,,  9
        """;

    public static readonly Map Map = new(Airfield.Field, Seed: 100035, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Line(-5.6f, -14, -5.6f, 32, .22f).Line(5.6f, -14, 5.6f, 32, .22f).Line(0, 4, 0, 32, .3f, dash: 2.4f, gap: 1.8f);
            // Each x is used with both signs, which gives eight bars in mirrored halves.
            foreach (float x in (ReadOnlySpan<float>)[1, 2.2f, 3.4f, 4.6f])
                g.Line(x, -11, x, -6.4f, .55f, 0x7c7c78).Line(-x, -11, -x, -6.4f, .55f, 0x7c7c78); // the threshold's bars
            // On this ground +y is up, unlike in an SVG file, so the seven has its bar at y .6 and
            // its foot at -3.8.
            g.Stencil("M-2.2 -3.6 H-1.2 L-.7 -3.1 V.1 L-1.2 .6 H-2.2 L-2.7 .1 V-3.1 Z M.6 .6 H2.6 L1.3 -3.8", .42f, 0x7c7c78); // 07
            g.Skid(-1.6f, 12, -1.4f, -3, .1f).Skid(1.2f, 14, 1.6f, 1, -.2f).Skid(.2f, 10, -.2f, -6, .2f).Cracks(0, 2, 5, 22);
            g.Drifts((-5.4f, -4.6f, 3.6f), (-5, 4, 3), (-5.6f, 11, 3.4f), (5.6f, .6f, 2), (-4, -12.4f, 4), (4.6f, -9, 2.4f), (7, 9, 2.6f), (-5, 21, 4));
            g.Craters((3, 11.6f, 1.2f), (-3, 7.4f, 1), (3.6f, 3.6f, .9f), (8.6f, -3, 1.1f), (-8.6f, -1, 1));
        });

        // Raised a little, so that the ground below the wings isn't darkened.
        map.Put("airliner", 0, AirlinerY, 180, height: .01f).Close(0, 23, 12, 18).Close(0, 13, 1.6f, 2.4f);
        // The cones stand where the closed ground begins, at 23 - 9 = 14. They leave out the
        // middle, where the narrow closed strip reaches on to y 11.8.
        map.PutAll("cone", (-5.2f, 14.2f, 0), (-3.8f, 14.1f, 0), (2, 14.2f, 0), (3.6f, 14.1f, 0), (5.2f, 14.2f, 0));
        // Here x is also the turn in degrees, so the left barrier leans the other way from the two
        // on the right.
        foreach (float x in (ReadOnlySpan<float>)[-4.5f, 2.8f, 4.4f])
            map.Put("barrier", x, 14.25f, turn: x, solid: false); // a little askew; nobody gets below the wings
        map.Put("boarding_stairs", 10.4f, 13.3f, 90).Put("fuel_bowser", 13.4f, 9, 4).Put("baggage_cart", -10.8f, 13.2f, 84).Put("sign_speakers", -11.9f, 6);
        map.PutAll("lost_luggage", (4.6f, 9, 30), (-3.4f, 11, 160), (7.6f, 5.6f, 250))
            .PutAll("wheel_chocks", (-1.4f, 10.4f, 20))
            .Put("wreck_propeller", -7.6f, 3);
        map.PutAll("rubble", (4.4f, 4.4f, 0), (-4.2f, 6.6f, 90));

        // These stand .3 outside the runway's edges.
        map.EdgeLights("edge_light_pale", -6.3f, -12, 27).EdgeLights("edge_light_pale", 6.3f, -12, 27);
        // Seven lights, from x -4.5 to 4.5, between the runway's end and the threshold's bars at
        // -11.
        for (float x = -4.5f; x < 5; x += 1.5f)
            map.Put("edge_light_green", x, -12.2f);
        map.Windsock(-7.8f, -5).Windsock(8, 1.4f).Tower(9.6f, 18).Put("cactus_tall", 13.6f, -9.3f).Put("cattle_bones", -9, 8, 100);
        map.Scrub((-7.6f, .6f), (7.6f, -6), (-9.6f, -10), (10.4f, 3.6f), (8, -12), (-10, 4));
        map.Lamp(-7, 14.4f, 180).Lamp(12.5f, -3, 90).Beacon(0, 17, 2.7f, 0xff4028, 0xffe0a8);
        Outside(map);
        map.Blowing(-8, -1, 3, 7).Air("sand_cloud", 1.2f, (-9, -4), (-9, 9));
    }

    /// <summary>Outside the fence: approach lights and aircraft that never took off.</summary>
    static void Outside(MapBuilder map)
    {
        // The skids lead to y -19, where the red plane is put below.
        map.Draw(g => g.Skid(-3, -14.6f, -5, -19, .4f).Skid(-2, -14.6f, -4, -19, .4f).Craters((-15, -6, 1.2f), (15, 1, 1), (7, -17, 1.1f)));
        // The first row lies 2 units beyond the runway's end.
        foreach (float y in (ReadOnlySpan<float>)[-16, -18.5f, -21])
            map.PutAll("edge_light_pale", (-1.2f, y, 0), (0, y, 0), (1.2f, y, 0));
        map.Put("plane_light_red", -5, -19, 200).Put("wreck_tail", 11, -18, 60).Put("wreck_wing", -11.6f, -17.6f, 110).Put("cattle_bones", 3.6f, -19, 30);
        map.Put("plane_fighter_olive", -15.6f, 1, -70).Put("wreck_cabin", 15.4f, -6, 20).Put("freight_pod", -14.4f, 8, 15).Put("baggage_tug", 14.4f, 4.4f, 160);
        map.PutAll("red_rock", (-15, -11, 0), (15.6f, -12.6f, 70), (5, -22, 130))
            .PutAll("cactus_tall", (-13.6f, -3.6f, 30), (13.6f, -1.6f, 0), (-8.6f, -16, 0));
    }
}
