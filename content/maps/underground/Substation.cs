namespace Vornic.Content;

/// <summary>A hall in the shape of a cross, with the main switch in its middle. The roof leaks.</summary>
static class Substation
{
    const string Drawing = """
        ########################  8
        ########cccccccc########  3
        #####cccccccccccccc#####  2
        #####ccccttttttcccc#####  6
        #####cccccccccccccc#####  2
        ########cccccccc########  3
        ########################  8
        """;

    public static readonly Map Map = new(Underground.Substation, Seed: 100028, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Hatch(0, 2, 1.2f, 1.2f).Hatch(0, 12.6f, 7.6f, .4f).Drain(0, -8, 4, across: true).Drain(0, 8, 4, across: true).Manhole(-2.4f, -11);
            g.Cable("M0 2 C-1 6 1.5 9 0 14", 0x6c3428).Cable("M0 2 C-3 4 -5 9 -4.6 14").Cable("M0 2 C3 3 5 10 4.6 14", 0x2c4468);
            g.Cable("M0 2 C-4 1 -7 3 -12 1").Cable("M0 2 C4 0 8 2 12 -1", 0x6c3428).Cable("M0 2 C1 -3 -2 -6 -1 -9 S3 -13 2 -16", 0x2c4468);
            g.Cable("M-12 -6 C-9 -3 -7 -1 -3 -1.3").Cable("M12 7 C8 9 3 10 -.1 7.7").Cable("M8 -13 C6 -6 3 -3 .5 -5.3");
            g.Stain(-2, -4, .9f, 0x101014, .5f).Stain(7, 2, .7f, 0x101014, .5f).Cracks(0, -11, 4, 7).Cracks(-9, 0, 3, 5).Cracks(9, 0, 3, 5).Drag(2, -10, 6, -12);
        });

        map.PutAll("transformer", (-4.6f, 14.6f, 180), (0, 14.6f, 180), (4.6f, 14.6f, 180), (-12.6f, 1, -90), (12.6f, -1, 90), (-11.4f, 8.8f, 180), (11.4f, -9, 180));
        map.PutAll("busbars", (-5.6f, -6, 0), (7.4f, 3.6f, 90));
        map.PutAll("cable_drum", (6.6f, -14.4f, 30), (-12.4f, -8.4f, 100)).Put("accumulators", 4.2f, -12, 10).Put("control_desk", -2.3f, 14.8f, 180);
        map.Lamp(1.6f, -11.6f, 160).Lamp(-5.4f, 0, -90).Lamp(3.4f, 10.6f, 180).Lamp(10, 8, 120).Beacon(0, 13, 2.4f, 0xffa030, 0xffa030);
        map.Clearing(0, 2).Clearing(0, 13).Clearing(-12, 1).Clearing(12, -1);
        map.Put("upagain_spill", -1.6f, -13.4f, 40).Mould((-6.6f, -13), (2.4f, -2.6f), (-2.6f, 7.6f), (11, 4)).Dormitory(-10.6f, -5.6f).Dormitory(10.6f, 6);
        map.Furnish(.55f);
    }
}
