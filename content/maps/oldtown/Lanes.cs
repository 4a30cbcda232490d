using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>A court with a general's statue in the fog. Lanes lead to it from all sides.</summary>
static class Lanes
{
    const string Drawing = """
        ########ooo##########  6
        ####ooooooooooooo####  4
        ####ooooooooooooooooo  3
        ####ooooooooooooo####  2
        ooooooooooooooooo####  3
        ####ooooooooooooo####  4
        ###########ooo#######  8
        """;

    public static readonly Map Map = new(OldTown.Town, Seed: 100005, Drawing, Dress) { Outskirts = (1, 6) };

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Puddle(4, -11, .9f, 1.2f);
            g.Puddle(-4, -7.4f, 1.5f, .7f);
            g.Puddle(-6, 6, .8f, 1.2f);
            g.Puddle(3, 12, 1.6f, .9f);
            g.Leaves(7, -5, 4, 110);
            g.Leaves(-7, -7, 4, 110);
            g.Leaves(-6, 12, 5, 160);
            g.Leaves(7, 11, 4, 110);
            g.Drag(5, -13, 1, -8.5f);
            g.Drag(-2, 17, -1, 10);
            g.Manhole(-1, -4);
            g.Chalk(3.8f, -16.8f, Arrow, 0xa8a69e, .16f, 1.2f);
            g.Newspapers(1, -1.4f, 2.2f, 7);
        });

        map.Put("statue", 0, 4, 180);
        map.PutAll("bench", (-1.9f, 4, 90), (1.9f, 4, -90));
        // Only for the eye: nobody fits between statue and bench, so it mustn't look open.
        map.Put("planter_red", -1.28f, 4, 90, solid: false).Put("planter_red", 1.28f, 4, -90, solid: false);
        map.Close(0, 4, 4.2f, 1.8f); // one block, or the hero would be held between a bench's end and the statue
        map.PutAll("tree_autumn", (-7.5f, 12.5f, 0), (7.6f, 12, 120), (-7.4f, -7, 60), (6.6f, -3.8f, 200));

        // The barrels fill the corners beside the stalls and the wreck, where the hero would be held.
        map.Put("stall_red", -11.2f, 9, 90);
        map.PutAll("barrels", (-11.05f, 10.85f, -38), (-12, 11.9f, -38), (-11.05f, 7.15f, 38), (-12, 6.1f, 38));
        map.Put("stall_blue", 11.2f, -9, -90);
        map.PutAll("barrels", (10.66f, -10.95f, 90), (10.66f, -12.15f, 90), (10.66f, -13.35f, 90), (11.05f, -7.15f, 38), (12, -6.1f, 38));
        map.Put("car_burnt", 10.6f, 15.6f, 48).PutAll("barrels", (12.05f, 13.6f, -45), (8.4f, 17, -45));
        map.Put("shopping_cart", 3.6f, -8.6f, 40);
        map.Put("rubbish", -8.6f, -12);
        map.Put("bicycle", -5.3f, 0, 8);
        map.Put("suitcases", 4.4f, 8, 50);

        // The ends of the three lanes, and of the one through which the hero came.
        map.PutAll("barrier", (2, -14.27f, 0), (4, -14.27f, 0), (6, -14.27f, 0)); // at the mouth, or who flees into it is trapped
        map.Put("car_burnt", 4, -20, 70);
        map.Close(4, -22.6f, 8, 16);
        map.Put("van", -2, 18.3f, 88); // like the barriers that follow at the lane's mouth, so that nobody is shut in or makes a stand there
        map.Close(-2, 25, 8, 8);
        map.PutAll("barrier", (-12.78f, -2, 83), (-13.07f, -4.4f, 83)); // from the house's corner to the fence's, so that the hero slides past
        map.Put("van_green", -19, -3, 6);
        map.Close(-17.4f, -3, 8.8f, 8);
        map.PutAll("barrier", (12.78f, 8, 97), (13.07f, 5.6f, 97));
        map.Put("planter_red", 12.74f, -3, 52, .8f); // leads who runs along the fence past the house's corner
        map.Put("car_cream", 19, 7, -10);
        map.Close(17.4f, 7, 8.8f, 8);

        map.Lamp(-.6f, -10.6f);
        map.Lamp(-4.6f, -3.4f);
        map.Lamp(5, .6f);
        map.Lamp(-4, 9.6f);
        map.Lamp(13.2f, 4.2f);
        map.Lamp(1.4f, 14.4f);

        map.Air("mist", .8f, (5, -10), (-7, -4), (7, 6), (-3, 14));

        map.Furnish(.36f);
    }
}
