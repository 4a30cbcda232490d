/*
 * Lays out the lake's map and offers Drops, the crates' places, to other code. Dress, passed to
 * Map as a callback, paints sand, tracks and footsteps, then puts a parachute beside each drop and
 * spreads the wreckage. It puts no crates itself, so code that does has to take their places from
 * Drops to match the parachutes.
 */
namespace Vornic.Content;

/// <summary>The dry lake between the hangars and the runway. A cargo plane lost its crates over it and then crashed.</summary>
static class DryLake
{
    /// <summary>The places of the crates, starting with the nearest.</summary>
    public static readonly (float X, float Y)[] Drops = [(-2.6f, -9), (3.2f, -1), (-3.4f, 7), (2, 15)];

    /// <summary>
    /// The 40 rows reach from y 40 to -40. Without the nine rows at each end, the lake lies between
    /// 22 and -22, where the footsteps start.
    /// </summary>
    const string Drawing = """
        #####,,,,,,,,,,,,,,#####  9
        #####,....dddd....,#####  2
        ####,,..dddddddd..,,####  3
        ,,,,,,.dddddddddd.,,####  4
        ,,,,,,dddddddddd..,,,,,,  3
        ####,,..dddddddddd,,,,,,  4
        ####,,.dddddddddd.,,####  3
        #####,...dddddd...,#####  2
        #####,............,#####  1
        #####,,,,,,,,,,,,,,#####  9
        """;

    /// <summary>
    /// Stands below Drops because static fields are set from top to bottom and Dress reads Drops.
    /// </summary>
    public static readonly Map Map = new(Airfield.Wilds, Seed: 100034, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Drifts((-5, -3.6f, 3.4f), (4.6f, 5.6f, 3), (2.6f, -13, 2.6f), (-5, 12.4f, 3), (6, -7, 2), (-1, 2.6f, 1.6f));
            // The two skids run .4 apart, like the tracks of a pair of wheels, and end at y 23,
            // just before the nose at 24.6.
            g.Skid(-7, 2, -1.6f, 23, 1.4f).Skid(-6.6f, 2, -1.2f, 23, 1.4f).Stain(-1.4f, 20.6f, 1.3f).Leaves(-2, 19, 4, 70, 0x6c747e, 0x464a52);
            // The footsteps of somebody who has walked in a circle.
            g.Footsteps("M0 -22 C2 -16 -1 -14 1 -10 S6 -4 1 -2 S-4 -6 0 -6 S1 1 -.6 3.6").Chalk(1, 9.6f, Stories.Sos, 0x2c2620, .16f);
        });

        // Drops 0 and 2 get orange parachutes, turned by 75 and 95 degrees, and drops 1 and 3 teal
        // ones, by 175 and 195. The group turns about the drop, so each parachute lies 2.7 away in
        // another direction.
        foreach (var (i, (x, y)) in Drops.Index())
            map.Group(x, y, i % 2 == 0 ? 75 + i * 10 : 165 + i * 10, m => m.Put(i % 2 == 0 ? "chute_orange" : "chute_teal", 0, -2.7f));
        map.Put("wreck_nose", -1.4f, 24.6f, 10).Put("wreck_tail", -7.6f, 14.6f, -20).Put("wreck_wing", 3.6f, 20, 40).Put("wreck_propeller", -3.4f, 17.4f);
        map.Put("wreck_wing", -4.4f, 1.4f, 200).Put("wreck_propeller", 3.4f, -5.6f).Put("freight_pod", 4, -13, 30).Put("lost_luggage", -1.4f, 11.6f, 200);
        map.Air("smoke_column", 1, (-1.4f, 23.4f));
        map.PutAll("cattle_bones", (-.8f, 4.4f, 20), (-2.4f, -14, 140), (-7.4f, -10, 250), (7.6f, 10, -40)).Put("lost_luggage", -2.6f, -3.6f, 60);
        map.Put("vending_machine", -6.6f, -.6f, 200).Put("upagain_spill", -5, -2, 120);
        map.PutAll("red_rock", (7.4f, -9.6f, 0), (7.6f, 4.6f, 80)).PutAll("cactus_tall", (-4.6f, -17.6f, 0), (8.4f, 17, 30), (-9, 7.6f, -20));
        map.Scrub((2.6f, -18.6f), (-8, -7), (9.4f, -15), (-4.8f, -12.4f), (5, 7.4f), (10, .6f), (-9.6f, 19), (6, 13), (-4.4f, -5));
        map.Lamp(-11.9f, -5, -90).Lamp(11.9f, 9, 90).Windsock(5.6f, 23).Vulture(0, -10, 4).Vulture(1, 3, 5).Vulture(-1, 14, 4.4f).Blowing(-13, 1.6f, 12);
    }
}
