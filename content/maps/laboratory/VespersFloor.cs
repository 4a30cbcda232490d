/*
 * Builds a work hall around a ring of light, with a private office above it. Dress furnishes the
 * office first, then lays the ring and groups workplaces around it. The theme is a copy of Halls
 * with a warmer lamp colour, which the spotlight over the ring repeats.
 */
namespace Vornic.Content;

/// <summary>Dr. Vesper's department. Her own room is behind glass at the far end.</summary>
static class VespersFloor
{
    /// <summary>
    /// The heights make 34 cells. The office lies at y 18 to 10, a strip of one cell parts it from
    /// the hall, and the hall reaches from 8 to -20.
    /// </summary>
    const string Drawing = """
        #######################  8
        ########ooooooo########  4
        ########,,,,,,,########  1
        ######ppppppppppp######  3
        ######ppp.....ppp######  9
        ######ppppppppppp######  2
        #######################  7
        """;

    public static readonly Map Map = new(Laboratory.Halls with { LampColor = 0xffc888 }, Seed: 100039, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        Office(map);
        map.Draw(g =>
        {
            g.Cordon(0, -6, 4, 0x94783c).Formula(0, -6, 1.2f);
            // The four lines start on the ring, 4 units from (0, -6).
            g.Glowline("M0 -2 V3.4 M0 -10 V-20 M-4 -6 H-11 M4 -6 H11");
            g.Leaflets(0, -6, 11, 60).Spill(5, -12, 1, -16).Drag(-8, 2, -3, 5);
        });
        // Upper benches are turned by 180 and lower ones by 0, which puts their stools on the side
        // of the ring.
        map.Workplace("lab_still", -4.4f, .4f, 180)
            .Workplace("lab_bench", 4.4f, .4f, 180)
            .Workplace("lab_bench", -3.8f, -11.8f, 0)
            .Workplace("lab_still", 4.4f, -12.4f, 0);
        map.Workplace("lab_microscope", -10.3f, -3, -90).Workplace("lab_microscope", 10.3f, -9, 90);
        map.PutAll("lab_centrifuge", (10.1f, -2.6f, 0), (-10.1f, -9.4f, 0));
        map.PutAll("lab_computer", (-9.6f, 7.4f, 180), (-8.2f, 7.4f, 180)).Vessels((9.8f, 7.2f), (8.2f, 7.2f)).Outbreak(-10, -19, -5, -17);
        map.Lamp(-5.6f, .4f).Lamp(5.8f, -12.4f).Spotlight(0, -6, 0xffc888).Furnish(.2f);
    }

    static void Office(MapBuilder map)
    {
        map.Draw(g => g.Rug(1.6f, 13.6f, 3, 2, 0x48343c).Leaflets(1, 14, 4.6f, 22).Stain(3.4f, 14.6f, .4f, Upagain.Coffee, .7f));
        // The light falls just in front of the desk, on the stool's side.
        map.Put("vesper_desk", 2, 17.1f, 180).Put("lab_stool", .6f, 15.8f).Spotlight(2, 15.4f, 0xffd090);
        map.Put("vesper_board", -1.4f, 17.4f, 180).PutAll("vesper_books", (-4.6f, 17.5f, 180), (5, 17.5f, 180)).Put("vesper_couch", 6.2f, 13.4f, 90);
    }
}
