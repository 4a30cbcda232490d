namespace Vornic.Content;

static class StreetFloors
{
    /// <summary>A street of two lanes between pavements, 32 units long.</summary>
    [FloorPaint("street")]
    static void Street(FloorPainter f)
    {
        f.Fill(0x5d6168).Mottle(-16, -16, 32, 32, 0x40434a, 900).Cracks(-4.5f, -16, 9, 32, 0x3a3c42, 12);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            f.Tiles(side < 0 ? -16 : 4.7f, -16, 11.3f, 32, 1.1f, 0xaba294, 0xa39a8c);
            f.Rect(side < 0 ? -4.75f : 4.5f, -16, .25f, 32, 0xd8d2c2).Rect(side < 0 ? -4.45f : 4.32f, -16, .1f, 32, 0xe7c23c, .8f);
        }
        f.Dashes(new(0, -16), new(0, 16), .18f, 1.3f, 1.1f, 0xf0ead8);
        for (int i = 0; i < 8; i++) f.Rect(-4 + i * 1.05f, -7.3f, .6f, 1.7f, 0xf0ead8, .8f);
        f.Stains(-4.5f, -10, 9, 20, 0x6b1412, 26);
    }
}
