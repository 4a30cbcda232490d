/*
 * Paints three ground tiles of 32 units, the size of one MapBuilder block, in coordinates from -16
 * to 16 about the middle. Each method is tied to a paint name by its FloorPaint attribute. The
 * calls lay one coat over another, from the base to the stains, so their order decides what stays
 * visible.
 */
namespace Vornic.Content;

static class StreetFloors
{
    const uint Asphalt = 0x5d6168, Patch = 0x40434a, Crack = 0x3a3c42, Stone = 0xaba294, Joint = 0xa39a8c, Kerb = 0xd8d2c2, Paint = 0xf0ead8, Yellow = 0xe7c23c, Blood = 0x6b1412;

    /// <summary>A street of two lanes between pavements, 32 units long.</summary>
    [FloorPaint("street")]
    static void Street(FloorPainter f)
    {
        f.Fill(Asphalt).Mottle(-16, -16, 32, 32, Patch, 900).Cracks(-4.5f, -16, 9, 32, Crack, 12);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The stones end 4.7 from the middle and the kerb, drawn next, spans 4.5 to 4.75, so
            // it covers their edge without a gap.
            f.Tiles(side < 0 ? -16 : 4.7f, -16, 11.3f, 32, 1.1f, Stone, Joint);
            f.Rect(side < 0 ? -4.75f : 4.5f, -16, .25f, 32, Kerb).Rect(side < 0 ? -4.45f : 4.32f, -16, .1f, 32, Yellow, .8f);
        }
        f.Dashes(new(0, -16), new(0, 16), .18f, 1.3f, 1.1f, Paint);
        // Eight bars, .6 wide and 1.05 apart, reach from -4 to 3.95 and so stay between the yellow
        // lines.
        for (int i = 0; i < 8; i++) f.Rect(-4 + i * 1.05f, -7.3f, .6f, 1.7f, Paint, .8f);
        f.Stains(-4.5f, -10, 9, 20, Blood, 26);
    }

    /// <summary>Where two such streets meet.</summary>
    [FloorPaint("crossing")]
    static void Crossing(FloorPainter f)
    {
        f.Fill(Asphalt).Mottle(-16, -16, 32, 32, Patch, 900).Cracks(-16, -16, 32, 32, Crack, 24);
        foreach (int x in (ReadOnlySpan<int>)[-1, 1])
        {
            foreach (int y in (ReadOnlySpan<int>)[-1, 1])
            {
                float a = x < 0 ? -16 : 4.5f, b = y < 0 ? -16 : 4.5f;
                // The kerb square begins 4.5 from the middle and the stone 4.75, which leaves a
                // strip of .25 showing along both roads.
                f.Rect(a, b, 11.5f, 11.5f, Kerb, round: 1.6f).Tiles(x < 0 ? -16 : 4.75f, y < 0 ? -16 : 4.75f, 11.25f, 11.25f, 1.1f, Stone, Joint);
            }
            // Here x is only a sign and serves both axes, giving a crossing on each arm. The bars
            // end 6.9 from the middle and the dashes start at 8, clear of them.
            for (int i = 0; i < 8; i++) f.Rect(-4 + i * 1.05f, x < 0 ? -6.9f : 5.2f, .6f, 1.7f, Paint, .8f).Rect(x < 0 ? -6.9f : 5.2f, -4 + i * 1.05f, 1.7f, .6f, Paint, .8f);
            f.Dashes(new(0, 8 * x), new(0, 16 * x), .18f, 1.3f, 1.1f, Paint).Dashes(new(8 * x, 0), new(16 * x, 0), .18f, 1.3f, 1.1f, Paint);
        }
        f.Stains(-8, -8, 16, 16, Blood, 20).Stains(-5, -5, 10, 10, 0x2c2d33, 6, .7f, .3f);
    }

    /// <summary>A paved square with a round bed of darker stone.</summary>
    [FloorPaint("square")]
    static void Square(FloorPainter f)
    {
        f.Tiles(-16, -16, 32, 32, 1.6f, 0xa89c90, 0x8e8478, 7).Dot(0, 0, 7.4f, 0x8b7f78).Dot(0, 0, 7, 0x9d8f84);
        for (int i = 0; i < 24; i++)
        {
            // The spokes stand 15 degrees apart: i = 6 is 90 degrees and runs from (0, 2.6) to (0,
            // 7).
            float a = i * MathF.Tau / 24;
            f.Line(new(MathF.Cos(a) * 2.6f, MathF.Sin(a) * 2.6f), new(MathF.Cos(a) * 7, MathF.Sin(a) * 7), .07f, 0x867a72);
        }
        // The centre comes after the spokes to hide their inner ends; the smaller dot leaves a rim
        // of .3.
        f.Dot(0, 0, 2.6f, 0x8b7f78).Dot(0, 0, 2.3f, 0xb5a796).Mottle(-16, -16, 32, 32, 0x5f564f, 240, .2f, 1.6f, .10f).Cracks(-15, -15, 30, 30, 0x6a6058, 16).Stains(-12, -12, 24, 24, Blood, 22);
    }
}
