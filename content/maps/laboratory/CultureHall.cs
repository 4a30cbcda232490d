/*
 * Builds a laboratory hall that is nearly symmetrical around its centre, with a basin in each
 * corner and a vat at the upper end. Map takes the shared Halls theme with its own water and lamp
 * colours; the with expression makes a copy, so other maps keep theirs. Dress paints the floor
 * before it places props, and Slime ties the stains and spills together.
 */
namespace Vornic.Content;

/// <summary>The hall of the jelly cultures between four basins, with a burst vat at the far end.</summary>
static class CultureHall
{
    const uint Slime = 0x2c6850;

    /// <summary>
    /// The heights add up to 35 cells, so y runs from 35 to -35. The basins take x 9 to 13 and y 11
    /// to 17 on either side, which puts their centres at (±11, ±14).
    /// </summary>
    const string Drawing = """
        #######################  9
        #####~~ddddddddd~~#####  3
        #####ddddddddddddd#####  3
        #####dddd.....dddd#####  5
        #####ddddddddddddd#####  3
        #####~~ddddddddd~~#####  3
        #######################  9
        """;

    public static readonly Map Map = new(Laboratory.Halls with { Water = 0x206048, LampColor = 0xc8a0f8 }, Seed: 100038, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Cordon(0, 0, 3.2f, 0x50a890).Cordon(0, 14.6f, 3.4f, 0x94783c).Formula(0, -10.6f, 1.3f);
            // Four mirrored branches that end at y = ±11, where the basins begin.
            g.Glowline("M-5 3 H-8 L-11 6 V11 M5 3 H8 L11 6 V11 M-5 -3 H-8 L-11 -6 V-11 M5 -3 H8 L11 -6 V-11", 0x50a890);
            // The first three stains shrink from 2 to .9 as they lead away from the vat.
            foreach (
                var (x, y, size) in (ReadOnlySpan<(float, float, float)>)
                    [(0, 11.6f, 2), (-1.4f, 9, 1.3f), (-3, 6.4f, .9f), (8, 1, .8f), (-8, -8, 1), (3, -7, .7f)]
            )
                g.Stain(x, y, size, Slime, .6f);
            g.Spill(6, 7, 2, 4, Slime).Spill(-6, -7, -2, -12, Slime).Leaflets(0, -3, 11, 26);
        });
        map.Put("culture_vat", 0, 14.6f, 180).Spotlight(0, 12, LabParts.Decaf).Air("mall_steam", .8f, (0, 14.6f));
        map.PutAll("culture_dish", (4.4f, 5.4f, 0), (-4.4f, -5.4f, 80)).PutAll("culture_dish_violet", (-4.4f, 5.4f, 30), (4.4f, -5.4f, 200));
        // From basin to basin, since a gap between them shelters who stands in it.
        foreach (float y in (ReadOnlySpan<float>)[-8.75f, -5.25f, -1.75f, 1.75f, 5.25f, 8.75f])
            map.Put("culture_trays", -12.2f, y, -90).Put("culture_trays", 12.2f, y, 90);
        map.PutAll("lab_vessel_green", (-10.7f, 10.3f, 120), (10.7f, 10.3f, -120), (-10.7f, -10.3f, 60), (10.7f, -10.3f, -60)); // no corner to stand in
        // The bubbles rise from the basins' centres, so they must follow any change to the
        // drawing.
        map.Simmer((-11, 14), (11, 14), (-11, -14), (11, -14)).Afloat("cup_heap", 11, 14).Afloat("lab_glassware", -11, 13).Afloat("cup_heap", -11, -13, 60);
        map.Spotlight(-10, 0, 0xb080ff).Spotlight(10, 0, 0xb080ff);
        map.PutAll("lab_vessel_green", (-3, 15.3f, 180), (-4.7f, 16.1f, 180), (3, 15.3f, 180), (4.7f, 16.1f, 180));
        // The centrifuge is placed in map coordinates again, not relative to the bench.
        map.Workplace("lab_microscope", -4, -16.2f, 0).Put("lab_centrifuge", 4, -16.1f);
        map.PutAll("lab_glassware", (3.6f, 8.6f, 0), (-2.6f, -3, 90), (8.6f, -3.6f, 40)).Put("lab_trolley", -8.4f, 4, 50).Put("wet_floor", 2.4f, 9.6f, 10);
        // Outbreak turns the broken vessel by x * 40, here 136 degrees.
        map.Put("lab_vessel_green", -3.6f, -11, 180).Outbreak(3.4f, -11, 6, -8).Lamp(0, -16.9f).Furnish(.3f);
    }
}
