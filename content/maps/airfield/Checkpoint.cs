/*
 * Lays out a straight road with a gate towards +y and a queue towards -y. Drawing holds the road,
 * and Dress, passed to Map as a callback, paints its lines and then puts the barrier, vehicles and
 * plants along it. Dress also closes both ends of the road, with numbers that have to match the
 * plan's first and last nine rows.
 */
namespace Vornic.Content;

/// <summary>The road's end at the airfield's gate, with the luggage of the last passengers.</summary>
static class Checkpoint
{
    /// <summary>
    /// The two = columns make the road 4 units wide, from x -2 to 2. The edge lines at 1.8 depend
    /// on that.
    /// </summary>
    const string Drawing = """
        ########,,,==,,,########  5
        ,,,,,,,,,,,==,,,,,,,,,,,  4
        ,,,,,,,,,,o==o,,,,,,,,,,  1
        ,,,,,,,,,oo==oo,,,,,,,,,  2
        ,,,,,,,,.oo==oo.,,,,,,,,  2
        ,,,,,,,...o==o...,,,,,,,  1
        ,,,,,,,....==....,,,,,,,  3
        ,,,,,,,d...==..dd,,,,,,,  2
        ,,,,,,,,d..==..d,,,,,,,,  2
        ,,,,,,,,,..==..,,,,,,,,,  1
        ,,,,,,,,,,,==,,,,,,,,,,,  9
        """;

    public static readonly Map Map = new(Airfield.Field, Seed: 100031, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The dashed middle line ends at y 2.6, short of the stop line at 3.4, which joins the
            // two edge lines.
            g.Line(0, -32, 0, 2.6f, .14f, Airfield.Yellow, 1.2f, 1)
                .Line(-1.8f, -32, -1.8f, 32, .1f)
                .Line(1.8f, -32, 1.8f, 32, .1f)
                .Line(-1.8f, 3.4f, 1.8f, 3.4f, .4f);
            // An arrow towards +y, where the barrier stands.
            g.Stencil("M0 7.4 V10.4 M-.8 9.4 L0 10.6 L.8 9.4", .26f, Airfield.Paint);
            g.Cracks(0, -4, 2, 8).Cracks(3, 9, 3, 6).Skid(.6f, -8, 4.6f, -10.4f, 1).Stain(-.6f, -1, .6f);
            g.Drifts(
                (-1.6f, -2.4f, 2.4f),
                (-1.4f, -9, 3),
                (1.8f, -5.6f, 1.6f),
                (-4, 4.4f, 2.2f),
                (-5.4f, 10.6f, 3),
                (4, 5.6f, 1.8f),
                (-1, 17, 3),
                (-1.4f, -18, 3)
            );
            // Each track needs its own call, since Footsteps follows a single contour.
            g.Footsteps("M2.6 -9 C5 -5 1 -3 4 1 S9 3 11 8").Footsteps("M-2.4 -1 C-5 0 -7 -3 -11 -1");
        });

        // The closed gate. The queue in front of it reaches back into the desert.
        map.Put("crossing_barrier", -2.4f, 13.6f).Close(0, 23, 4, 18).Close(0, -23, 4, 18);
        map.Put("guard_hut", -5, 10.8f).Put("luggage_scanner", 5.2f, 10.4f, 2).Put("departure_board", 4.6f, 14.6f, 180);
        // The bus and the cream car stand on the closed road. Read as centre and size, the second
        // Close above covers y from -23 - 9 = -32 to -23 + 9 = -14.
        map.Put("bus", 0, -18.4f, 3).Put("taxi", 5.4f, -15.6f, -72).Put("car_cream", -.8f, -25, -6);
        map.PutAll("lost_luggage", (2.8f, 7, 20), (-3.4f, -2.4f, 130), (2.6f, -8.2f, 250), (-2.4f, 11.6f, 70), (4.8f, -.2f, 0));
        map.PutAll("cone", (-1.6f, 7.4f, 0), (1.7f, 11, 0)).Put("upagain_spill", -3, -10, 40);
        map.Put("sign_speakers", -6.3f, 8.4f).Windsock(5.8f, 2.6f).Put("upagain_hoarding", -8, 15.4f, 172);
        map.Put("plane_light", 9.6f, 13, 140).Tower(-4.6f, 19);

        map.PutAll("cactus_tall", (-5, -8, 20), (5.6f, -4.6f, -30), (-9.4f, 9.6f, 0));
        map.Put("cattle_bones", -6, -4.6f, 50).Put("red_rock", -9, -11.8f).Put("red_rock", 9.4f, 6, 70);
        map.Scrub((3.8f, -2.6f), (-4.2f, 2.4f), (-3.2f, -6.4f), (6.6f, -7.6f), (6.6f, 6), (-7, 5), (8.6f, -.6f), (-4.6f, -12), (-8.6f, .4f), (3, -12.6f));
        map.Lamp(-4.4f, 13.4f, 180).Lamp(8.4f, -9, 90).Blowing(-2, 2.4f, -11);
    }
}
