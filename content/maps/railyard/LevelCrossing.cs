/*
 * Lays out a road that crosses four tracks, closed at the top by the crossing's barriers and at
 * the bottom by a queue of cars. Map passes Drawing and Dress to its constructor. Dress paints
 * road and tracks, then shuts the top, the bottom and fills the space between with wagons, police
 * and litter. The upper two tracks lie in the closed part, and the lower two in the open one.
 */
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>A road over three tracks, with a queue of cars at the barrier and the railway police's turrets.</summary>
static class LevelCrossing
{
    /// <summary>
    /// The y of a track that runs across the map, where CoalYard's constant of this name is an x.
    /// </summary>
    public const float MainLine = 14.2f;

    const string Drawing = """
        gggggggggg====gggggggggg  6
        ..........====..........  4
        ,,,,,,....====....,,,,,,  7
        ######oooo====oooo######  3
        ######gooo====oogg######  3
        ######,,,,====,,,,######  9
        """;

    public static readonly Map Map = new(RailYard.Yard, Seed: 100012, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The road spans x -4 to 4, so each track is sunk from -4.3 to 4.3 and ordinary
            // outside. Invariant keeps the decimal point: under a culture with a decimal comma,
            // 1.4 would become 1,4 and spoil the path.
            foreach (float y in (ReadOnlySpan<float>)[1.4f, 6.4f, MainLine, 17.6f])
                g.Track(FormattableString.Invariant($"M-24 {y} H-4.3"), FormattableString.Invariant($"M4.3 {y} H24"))
                    .SunkTrack(FormattableString.Invariant($"M-4.3 {y} H4.3"));
            g.Line(0, -32, 0, -3, .14f, null, 1.4f, 1.1f).Line(.3f, -2, 3.7f, -2, .4f).Line(-3.7f, 9.6f, 3.7f, 9.6f, .3f);
            g.Chalk(2, -4.6f, Cross, width: .26f, size: 1.5f);
            g.Skid(-2, -12, -2.8f, -1, .8f).Drag(1, 3.8f, -3, 4.4f).Cracks(0, -5, 4, 6).Manhole(-2, -7.4f);
            g.Puddle(-6.4f, -3.6f, 1.4f, .8f).Puddle(2, 9, 1.2f, .5f).Puddle(6.6f, 3.8f, 1.5f, .6f).Puddle(-1.2f, -10, .9f, 1.3f);
        });

        map.Put("crossing_barrier", -4.5f, 11.4f).Put("crossing_barrier", 4.5f, 11.4f, 180);
        map.Put("sign_crossing", -5.4f, 11.2f, 180).Put("sign_crossing", 5.4f, 11.2f, 180).Put("sign_crossing", 4.7f, -4.6f, 180);
        // Runs for x 5.6, 7.5, 9.4 and 11.3, and mirrors each, which gives four fences on either
        // side of the barriers.
        for (float x = 5.6f; x < 12; x += 1.9f)
            map.Put("sleeper_fence", x, 12).Put("sleeper_fence", -x, 12);
        // Blocks y 11.2 to 32, from just before the barriers to the map's edge.
        map.Close(0, 21.6f, 48, 20.8f);
        map.Beacon(0, 11, 1.7f, 0xff3020, 0xff3020);
        map.Put("signal_box", -7.4f, 22.6f, 0).Put("upagain_hoarding", 7.4f, 20, 180).Put("van", -2, 23.4f, 178).Put("car_red", -2.1f, 28.6f, 183);

        // The queue of cars.
        map.Put("car_cream", 2, -12.6f, 3).Put("van_green", 2.1f, -17.6f, -2).Put("taxi", -2, -16.2f, 172).Put("car_blue", 2, -23);
        // Blocks the road's full width from y -14 down to -32. The first car, at y -12.6, stands
        // in front of the block.
        map.Put("barrier", 0, -14.5f, 6).Close(0, -23, 8, 18);
        map.Put("car_police", -10.8f, -11.4f, 6).Beacon(-10.8f, -11.4f, 1.3f, 0x2f6aff, 0xff3020);
        map.PutAll("sandbags", (-10.6f, 10.2f, 0), (11.3f, 10.7f, 84));
        map.PutAll("milk_churns", (10.8f, -7.4f, 0), (11, -6.2f, 50));
        map.Put("bicycle", 4.8f, -8, 70).Put("upagain_spill", -6.6f, -5.8f, 30).Put("mail_sacks", 7, -11);

        // The quarter turns lay the rows along the tracks at y 6.4 and 1.4, which the loop above
        // draws.
        map.Wagons(-14.6f, 6.4f, 90, "coal_wagon", "van_oxide").Wagons(14.8f, 1.4f, -90, "log_wagon", "tank_wagon");
        map.Put("handcar", 14.4f, 6.4f, 90).Put("buffer_stop", -11.4f, 1.4f, -90);
        map.Lamp(-4.8f, -9, -90).Lamp(11.9f, 3.9f, 90).Lamp(-11.9f, 3.9f, -90);
        map.Weeds((-7.6f, 4), (8.6f, -.8f), (-6.6f, -.8f), (6.4f, 8.6f), (-10.6f, 9), (9.6f, -12));
        map.Furnish(.4f);
    }
}
