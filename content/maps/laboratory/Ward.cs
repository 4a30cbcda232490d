/*
 * Builds the ward map from a small floor drawing and a list of placed things. Map hands over
 * Drawing together with Dress, which paints the floor marks first, then sets out the table, the
 * rows of beds and the loose furniture. Positions count from the middle at (0, 0), where the table
 * stands, so a negative x mirrors a positive one.
 */
namespace Vornic.Content;

/// <summary>The ward in which the coffee was tested on people, with empty beds.</summary>
static class Ward
{
    const string Drawing = """
        #######################  9
        #######mmmmmmmmm#######  2
        #####mmmmmmmmmmmmm#####  4
        #####mmmmhhhhhmmmm#####  5
        #####mmmmmmmmmmmmm#####  4
        #######mmmmmmmmm#######  2
        #######################  9
        """;

    public static readonly Map Map = new(Laboratory.Halls with { AtWalls = ["ward_drip", "lab_trolley", "lab_bin", "cup_heap"] }, Seed: 100037, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Cordon(0, 0, 3, 0x50a890);
            // The sideways steps -.5, 1.6, -2.6 and 1.5 add up to 0, so the line returns to x = 0
            // after the jag. It breaks off at -5.2 and resumes at 5.2 to keep clear of the table.
            g.Glowline("M0 -17 V-11 h-.5 l1.6 .5 l-2.6 .6 l1.5 .4 V-5.2 M0 5.2 V9 h-.5 l1.6 .5 l-2.6 .6 l1.5 .4 V17", 0x50a890); // a pulse
            g.Leaflets(0, 0, 12, 50, 0x387060).Spill(-8, 4, -4, 8).Spill(7, -3, 3, -8).Drag(1, -1, 6, 4).Drag(-9, -7, -4, -12);
        });
        map.Put("ward_table", 0, 0, 160).Put("lab_trolley", 1.6f, .6f, 70).Put("lab_glassware", -1.6f, -1.4f).Spotlight(0, 0, 0xc8f0ff);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The sign of y * side puts the plain beds in two opposite quarters: at side -1, y =
            // -9 gives 9 and a plain bed, while y = 9 gives -9 and a green one. The jump from -4.2
            // to 4.2 leaves room for the monitor and screen below.
            foreach (float y in (ReadOnlySpan<float>)[-9, -6.6f, -4.2f, 4.2f, 6.6f, 9])
                map.Put(y * side > 0 ? "ward_bed" : "ward_bed_green", 11.6f * side, y, 90 * side).Put("ward_drip", 10.6f * side, y + 1.1f, y * 30);
            map.PutAll("ward_bed", (11.6f * side, -11.2f, 90 * side), (11.6f * side, 11.2f, 90 * side));
            map.Put("ward_monitor", 12.3f * side, 2.4f, 90 * side).Put("ward_screen", 11.7f * side, -2.6f);
        }
        // Beds that were pushed away and left.
        map.Put("ward_bed", -4, -6.6f, 35).Put("ward_drip", -2.6f, -5.8f).Put("ward_bed_green", 4.2f, 6.6f, -60).Put("ward_drip", 2.8f, 7.6f, 80);
        map.Put("ward_wheel", -4.6f, 16.2f, 180).Put("ward_wheel", 4.6f, 16.2f, 180).Put("ward_monitor", 6.2f, 16.4f, 180).Put("ward_screen", -4, 10, 20);
        map.Put("ward_wheel", 4.6f, -9.6f, 150).Put("ward_monitor", -4.2f, 4.2f, 200).PutAll("lab_stool", (2.4f, -3, 0), (-2.6f, 2, 0));
        map.PutAll("cup_heap", (-6.6f, 2, 0), (6.6f, -1, 100), (2.6f, -12, 40), (-2.4f, 13, 0)).Put("stretcher", -4.6f, -13.6f, 60);
        map.Lamp(5.2f, -3.6f).Lamp(-4.5f, 4.5f).Lamp(0, 16.6f).Lamp(-2.4f, -17.1f).Furnish(.25f);
    }
}
