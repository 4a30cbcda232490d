/*
 * Lays out a long siding between two rows of wagons, with an engine, two coaches and sorted
 * belongings in the middle. Map passes Drawing and Dress to its constructor, with its own variant
 * of the yard's theme. Dress paints the tracks first and then puts rolling stock on them, so the x
 * values of both have to agree.
 */
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>A siding with old wagons, weeds and lost property, where somebody has lived.</summary>
static class ScrapLine
{
    const string Drawing = """
        ,,,,,,,,,,,,,,,,,,,,,,,  9
        ,,,,,,ggggggggggg,,,,,,  3
        ,,,,,,ggg....gggg,,,,,,  4
        ,,,,,,gggg.....gg,,,,,,  5
        ,,,,,,gg....ggggg,,,,,,  4
        ,,,,,,,,,,,,,,,,,,,,,,,  8
        """;

    /// <summary>
    /// The with expression copies Yard and replaces only InYards, so the other maps keep theirs.
    /// </summary>
    public static readonly Map Map = new(RailYard.Yard with { InYards = ["fireweed", "dry_grass", "bush", "fireweed"] }, Seed: 400005, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The second track swings from x -3 to 3 and is straight again from y 8, so the green
            // coach at (3, 19.6) stands on its straight part.
            g.Track("M-9 -33 V33").Track("M-3 -33 V-16 C-3 -4 3 -4 3 8 V33").Track("M13.4 -33 V33").Track("M-13.4 -33 V33");
            g.Puddle(4, -6, 1.4f, .8f).Puddle(-3, 4, 1, .7f).Leaves(-4, 10, 6, 120).Leaves(7, -10, 5, 90).Chalk(-3.4f, 11, Arrow);
        });

        map.Wagons(-13.4f, -14, 0, "van_oxide", "coal_wagon", "van_olive", "van_oxide", "tank_wagon", "van_olive");
        map.Wagons(13.4f, -12, 0, "van_olive", "log_wagon", "van_oxide", "van_oxide", "coal_wagon_grey");
        map.Put("steam_engine_rust", -9, -14.2f).Put("coach_green", 3, 19.6f).Put("coach_maroon", -9, 19.8f);
        map.PutAll("tree", (-5, 25, 0), (8, 17, 70), (-17, 2, 0), (17, -4, 0), (10.7f, -1, 30));

        // Lost property, sorted by kind.
        map.Camp(-3.4f, 18.4f, 0);
        map.PutAll("suitcases", (6, 4, 20), (7, 5.4f, 100), (-5.6f, -3, 200), (3, -12, 60));
        map.PutAll("street_clock", (7, 14.4f, 170), (8.4f, 14.2f, 200));
        map.Put("luggage_trolley", 10, -15.6f, 20)
            .Put("piano", -1, 14.2f, 186)
            .Put("bicycle", -5, -8, 30)
            .Put("pram", 5.4f, 9, 120)
            .Put("mail_sacks", 1, -7.6f);
        // Those at x -9 grow on the track between the engine and the maroon coach.
        map.Weeds(
            (-6, 1),
            (-1, -3),
            (2, 2),
            (6, -3),
            (-5, -13),
            (1, -14),
            (6, -10),
            (8, 8),
            (-7, 5),
            (0, 6),
            (-5, 10),
            (-9, 9),
            (-9, -4),
            (-9, 2),
            (4.6f, 12),
            (9, -7)
        );
    }
}
