using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>Blue hour on the canal. Those who camp here need their light.</summary>
static class Canal
{
    const string Drawing = """
        ####..===..########  13
        ####oooooooooooo###  6
        ####............###  2
        ~~~~~~~~ooo~~~~~~~~  4
        ...................  3
        ###################  6
        """;

    public static readonly Map Map = new(OldTown.Town, Seed: 100004, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Line(-4, 8, -4, 36, .13f, null, 1.4f, 1.2f);
            g.Puddle(-1, 2.2f, 1.4f, .6f);
            g.Puddle(7, 6, 1.1f, .7f);
            g.Puddle(-4.6f, 12, .8f, 1.3f);
            g.Puddle(3, -11, 1.6f, .6f);
            g.Leaves(-7, 1, 4, 90);
            g.Leaves(9, 3, 5, 90);
            g.Chalk(2, .4f, Sos, 0xf6f2e6, .14f, 1.1f);
            g.Cracks(0, 4, 6, 8);
        });

        map.Camp(10, 7, 10);
        map.Put("lamp_string", 9, 11.4f, 4, 1, false, 2.7f);
        map.Put("lamp_string", 3.2f, 11.6f, -2, 1, false, 2.7f);
        map.Put("couch", -7.6f, 5, 70);
        map.Put("radio", -6.2f, 6.5f, 160);
        map.Put("car_red", -2.6f, 15, 8);
        map.Put("van", -5.3f, 20, 176);

        map.PutAll("sandbags", (-7.4f, .2f, 20), (7.4f, .2f, -14));
        map.Put("crate", 11.4f, 1, 15);
        map.Put("crate", 12.2f, .9f, 40);
        map.Put("barrels", -9.2f, 2.6f);

        map.Put("police_fence", -5.5f, 24);
        map.Put("police_fence", -3.4f, 24.3f, 9);
        map.Put("police_fence", -7.6f, 24.2f, -8);
        map.Close(0, 30, 40, 10);

        map.Put("boat", -10, -5.4f, 84, 1, false, -1.2f);
        map.Put("boat", 9.5f, -6.6f, 98, 1, false, -1.2f);
        map.Close(-17.5f, -12, 3, 10);
        map.Close(17.5f, -12, 3, 10);

        map.Lamp(-9.4f, -.6f);
        map.Lamp(4.6f, -.6f);
        map.Lamp(-8, 9.2f);
        map.Lamp(12, 1.4f);
        map.Lamp(-8, 17);
        map.Lamp(-5, -13);

        map.Furnish(.3f);
    }
}
