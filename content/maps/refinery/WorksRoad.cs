/*
 * Lays out a long, straight refinery map whose road runs along the y axis. Map joins the drawing
 * to Dress, which paints trenches, markings and tracks first and then places vehicles, barriers,
 * pipes and lamps. Many props only make sense on top of certain paint, such as the vents on the
 * trenches, but nothing links them except equal coordinates.
 */
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The long road through the refinery, with abandoned army vehicles.</summary>
static class WorksRoad
{
    /// <summary>
    /// With 2 units to a cell and rows repeated by their number, the 45 rows reach from y 45 to
    /// -45. The t bands lie at 23 to 27, 7 to 13 and -13 to -7, and the = cells fill x -5 to 5.
    /// </summary>
    const string Drawing = """
        #######################  9
        ######ttttttttttt######  2
        ######...=====...######  5
        ######ttttttttttt######  3
        ######...=====...######  7
        ######ttttttttttt######  3
        ######...=====...######  7
        ######,,,=====,,,######  9
        """;

    public static readonly Map Map = new(Refinery.Works, Seed: 100024, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The long trenches lie just outside the road, and each has two gaps, because they
            // stop .6 before the t bands at 7 to 13 and -13 to -7.
            foreach (float x in (ReadOnlySpan<float>)[-6.2f, 6.2f])
                g.PipeTrench(x, -27, x, -13.6f).PipeTrench(x, -6.4f, x, 6.4f).PipeTrench(x, 13.6f, x, 22.6f);
            g.PipeTrench(-5.4f, 2.6f, 5.4f, 2.6f).PipeTrench(-5.4f, -17, 5.4f, -17).PipeTrench(-5.4f, 19, 5.4f, 19);
            g.Line(0, -44, 0, -23, .14f, 0x907430, 1.5f, 1.2f).Line(0, -6, 0, 1, .14f, 0x907430, 1.5f, 1.2f);
            g.CompanySign(0, 16, 2)
                .Hatch(0, 10, 2, 2)
                .Chalk(2.6f, -2, Arrow, 0x90948c, .26f)
                .Chalk(3, -24, Arrow, 0x90948c, .26f)
                .Hatch(0, 22, 4.4f, .6f)
                .Hatch(0, -20, 2, 2);
            // The last three calls form a single trail: each starts where the one before it ended,
            // so a changed joint has to be changed in both.
            g.TankTracks(1, -36, 0, -20).TankTracks(-3, -36, -2.4f, -10).TankTracks(-2.4f, -10, -3, 4).TankTracks(-3, 4, 2, 16);
            g.Slick(-2.6f, -4, 1.4f).Slick(3.2f, 14.6f, 1.3f).Slick(3.6f, -11, 1.1f).Slick(-3.6f, -24, 1.2f).Spill(8.2f, 9, 1.4f).Spill(-7.4f, -9, .8f);
            g.Puddle(3.4f, 0, 1.2f, .7f).Puddle(-3.6f, 8.6f, 1.4f, .8f).Puddle(2, -15, 1.7f, .7f).Puddle(-3, 16, 1.2f, .9f).Puddle(-4, -12, 1.3f, .6f);
        });

        // The army's vehicles, and a tanker that met them.
        map.Put("army_lorry", -9.6f, -20, 2).Put("army_lorry", 9.6f, -2, -3).Put("army_lorry", 1.6f, -30.4f, 70).Put("coffee_tanker", 9.5f, 11.2f, 4);
        map.PutAll(
            "shell_crates",
            (-9.8f, -15.8f, 80),
            (-9.8f, -23.4f, 80),
            (-9.7f, -24.8f, 95),
            (-9.7f, -26, 85),
            (10, 1.6f, 88),
            (9.9f, 2.8f, 95),
            (10, 4, 88),
            (9.9f, 5.2f, 94),
            (5.2f, -8.2f, 20),
            (6.4f, -7.8f, 75),
            (9.9f, 7.8f, 86),
            (10, 6.5f, 92),
            (9.9f, 14.6f, 8),
            (8.3f, 14.4f, 8),
            (10, 16.2f, 92)
        );
        // The first five form a row across the road, just inside the upper end of the area given
        // to Close below, which spans y -45 to -27 if read as centre and size.
        map.PutAll(
            "tank_trap",
            (-3.6f, -27.6f, 0),
            (-1.8f, -27.8f, 40),
            (.1f, -27.5f, 65),
            (2.1f, -27.8f, 25),
            (4, -27.6f, 15),
            (4.4f, -20, 30),
            (-4.6f, .2f, 70),
            (4.4f, 16.8f, 10)
        );
        map.Put("tent_green", -9.4f, -4, -80)
            .Put("sandbags", -9.9f, -1.8f, 84)
            .Put("works_fire_engine", -1.5f, -34.6f, 100)
            .Beacon(-2.9f, -34.8f, 2.1f, 0x2f6aff, 0x2f6aff);
        map.Put("fire_hose", -7.6f, 12.4f, -20).PutAll("hard_hats", (3, 8, 0), (-3.4f, -8, 80), (5, 11.6f, 200), (1.4f, -24, 40));
        map.Put("gas_vessel", -5.2f, 9.4f).Put("heat_exchanger", 5.2f, -10.6f).Put("pipe_manifold", -4.6f, -17).Put("pump_set", 4.6f, 2.6f);
        map.Close(0, -36, 12, 18);

        map.Put("pipe_manifold", -9, 26).Put("gas_vessel", -5.5f, 26.2f, 90).Put("gas_vessel", 8.9f, 26, 90).Flare(-2.8f, 26.2f).Flare(2.8f, 26.2f);
        // Each vent stands where a cross trench, at y 2.6, -17 or 19, meets one of the long
        // trenches.
        map.Steaming("steam_vent", 6.2f, 2.6f).Steaming("steam_vent", -6.4f, -17).Steaming("steam_vent", -6.2f, 19);
        map.Lamp(-5.2f, -23, -90).Lamp(5.2f, -12.05f, 90).Lamp(-5.2f, -5.6f, -90).Lamp(5.2f, 6, 90).Lamp(-5.2f, 15, -90);
        map.PutAll("gas_bottles", (10.3f, -16, 90), (-10.3f, 4, 90))
            .PutAll("syrup_tote", (10.2f, -23, 0), (10.2f, 17.4f, 5), (10.2f, 24.4f, 0), (-10.2f, 24.4f, 0));
    }
}
