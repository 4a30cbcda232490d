/*
 * Paints the floor of a street under the name "street", which other code puts into
 * Floor.PainterName; later calls cover earlier ones, so the asphalt comes first and the blood
 * last.
 */
namespace Vornic.Content;

static class StreetFloors
{
    const uint Asphalt = 0x5d6168,
        Patch = 0x40434a,
        Crack = 0x3a3c42,
        Stone = 0xaba294,
        Joint = 0xa39a8c,
        Kerb = 0xd8d2c2,
        Paint = 0xf0ead8,
        Yellow = 0xe7c23c,
        Blood = 0x6b1412;

    /// <summary>A street with two lanes and pavements, 32 units long.</summary>
    [FloorPaint("street")]
    static void Street(FloorPainter f)
    {
        f.Fill(Asphalt).Mottle(-16, -16, 32, 32, Patch, 900).Cracks(-4.5f, -16, 9, 32, Crack, 12);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            f.Tiles(side < 0 ? -16 : 4.7f, -16, 11.3f, 32, 1.1f, Stone, Joint);
            f.Rect(side < 0 ? -4.75f : 4.5f, -16, .25f, 32, Kerb).Rect(side < 0 ? -4.45f : 4.32f, -16, .1f, 32, Yellow, .8f);
        }
        f.Dashes(new(0, -16), new(0, 16), .18f, 1.3f, 1.1f, Paint);
        // Eight stripes at steps of 1.05 reach from x -4 to 3.95, which keeps the crossing inside
        // the yellow lines.
        for (int i = 0; i < 8; i++)
            f.Rect(-4 + i * 1.05f, -7.3f, .6f, 1.7f, Paint, .8f);
        f.Stains(-4.5f, -10, 9, 20, Blood, 26);
    }
}
