/*
 * Dresses the domed hall for a party on a copy of the mall theme. Dress paints the floor around a
 * rosette at (0, -1), then places the stage at one end, the ride and machines along the sides, and
 * coloured lights over it all. Later floor marks cover earlier ones, so their order is part of the
 * design.
 */
namespace Vornic.Content;

/// <summary>The hall under the dome, in the middle of a launch party for the coffee.</summary>
static class Rotunda
{
    const string Drawing = """
        ####################  8
        ######cccccccc######  2
        ####cccccccccccc####  12
        ######cccccccc######  2
        ####################  8
        """;

    public static readonly Map Map = new(Mall.Halls with { AtWalls = ["balloons", "tin_pyramid", "balloons", "mall_palm"] }, Seed: 100020, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Rug(0, -11, 1.6f, 5, 0x482c38).Rug(0, 8, 1.6f, 4, 0x482c38);
            // The rosette reaches from y = -7 to 5 and covers the inner ends of the rugs, which
            // stop at -6 and 4. Its inner disc has a radius of 2.7, so the sticker of 2.3 fits
            // inside.
            g.Rosette(0, -1, 6, 0x444054, 0x363446).Sticker(0, -1, 2.3f);
            g.Leaves(0, 3, 11, 300, 0x78506c, 0x44707c, 0x787054);
            g.Spill(-3, 9, -8, 4).Spill(4, -8, 8.6f, -10);
            g.Leaflets(0, -8, 8, 26);
        });

        map.Put("launch_stage", 0, 14, 180);
        // Two pairs mirrored about x = 0, with turns equally far from 180 on both sides.
        map.PutAll("loudspeaker", (-7.05f, 12.5f, 190), (-5.9f, 12.6f, 195), (5.9f, 12.6f, 165), (7.05f, 12.5f, 170));
        // The ropes stand 2.75 to either side of the ride's y of 2.6.
        map.Put("cup_ride", -9.5f, 2.6f).PutAll("queue_rope", (-10.1f, 5.35f, -35), (-10.1f, -.15f, 35));
        map.Put("prize_machine", 10.7f, 3, 90).Put("prize_machine", 10.7f, 1.4f, 90).PutAll("kiddie_rocket", (10.4f, -5, 60), (10.5f, 7.6f, 75));
        map.Tasting(-6.4f, -8, 40).Tasting(9.5f, 10.3f, -30);
        map.PutAll(
                "tin_pyramid",
                (10.3f, -10.8f, 20),
                (10.6f, 4.7f, 70),
                (10.7f, 6.1f, 15),
                (10.2f, 8.7f, 50),
                (-9.6f, 10.6f, 40),
                (-10.5f, 9.5f, 10),
                (-10.7f, 7.6f, 65)
            )
            .PutAll("tins_spilt", (8.8f, -9.8f, 0), (-5, 4, 70));
        map.PutAll("balloons", (-2.4f, -12, 0), (2.4f, -12, 50), (-2.6f, 10.6f, 0), (2.6f, 10.6f, 20), (-6.4f, 6, 0));
        map.PutAll("chair_fallen", (-4, 9.4f, 30), (4.6f, 9.6f, 160), (-6.6f, -2.6f, 70));
        map.Spotlight(-4, 3, 0xff60c0).Spotlight(4, -4, 0x50d8e8).Spotlight(0, 11, 0xffd0a0).Spotlight(-3, -10, 0x9080ff).Spotlight(8, 3, 0xff60c0);
        map.Air("mall_confetti", 5, (0, 5), (0, -7));

        map.Furnish(.35f);
    }
}
