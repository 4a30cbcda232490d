/*
 * Paints square blocks of ground, 32 units a side and centred on the origin, in a town and a quay
 * palette. The tagged methods only choose a palette and the open sides; Lanes or Square does the
 * drawing. Later calls paint over earlier ones, so their order decides what stays visible.
 */
namespace Vornic.Content;

/// <summary>The ground of map blocks: where lanes meet or turn, and squares. Unturned, a bend joins up and left, and a junction all but right.</summary>
static class BlockFloors
{
    /// <summary>
    /// Mark colours the dashes and crossing stripes, Line the lines along the lane edges. Square
    /// reads neither of them, nor Lane.
    /// </summary>
    readonly record struct Paving(uint Lane, uint Dirt, uint Slab, uint Joint, uint Kerb, uint Line, uint Mark);

    static readonly Paving town = new(0x5d6168, 0x40434a, 0xaba294, 0xa39a8c, 0xd8d2c2, 0xe7c23c, 0xf0ead8);
    static readonly Paving quay = new(0x56626e, 0x3a444f, 0x8f9aa0, 0x7e898f, 0xb9c0c0, 0xe08a3c, 0xdfe6e6);

    [FloorPaint("street_cross")] static void StreetCross(FloorPainter f) => Lanes(f, town, "up left down right");
    [FloorPaint("street_tee")] static void StreetTee(FloorPainter f) => Lanes(f, town, "up left down");
    [FloorPaint("street_bend")] static void StreetBend(FloorPainter f) => Lanes(f, town, "up left");
    [FloorPaint("street_square")] static void StreetSquare(FloorPainter f) => Square(f, town, 0x8f7f70);

    [FloorPaint("quay")] static void Quay(FloorPainter f) => Lanes(f, quay, "up down");
    [FloorPaint("quay_cross")] static void QuayCross(FloorPainter f) => Lanes(f, quay, "up left down right");
    [FloorPaint("quay_tee")] static void QuayTee(FloorPainter f) => Lanes(f, quay, "up left down");
    [FloorPaint("quay_bend")] static void QuayBend(FloorPainter f) => Lanes(f, quay, "up left");
    [FloorPaint("quay_square")] static void QuaySquare(FloorPainter f) => Square(f, quay, 0x6f7c86);

    /// <summary>
    /// Half and Lane are half widths: a lane is 9 units wide, with .25 of kerb showing on either
    /// side.
    /// </summary>
    const float Half = 16, Lane = 4.5f, Kerb = .25f;

    static void Lanes(FloorPainter f, Paving p, string ways)
    {
        (string Name, Vector2 Way)[] all = [("up", new(0, 1)), ("down", new(0, -1)), ("left", new(-1, 0)), ("right", new(1, 0))];
        // Ways are found by name within the string, so the order of its words doesn't matter.
        var open = all.Where(w => ways.Contains(w.Name)).Select(w => w.Way).ToArray();
        f.Fill(p.Slab).Tiles(-Half, -Half, 2 * Half, 2 * Half, 1.1f, p.Slab, p.Joint);
        // Kerbs first, then the lanes over them, so that they end where lanes meet.
        foreach (var (wide, colour) in (ReadOnlySpan<(float, uint)>)[(Lane + Kerb, p.Kerb), (Lane, p.Lane)])
        {
            // The middle square joins the arms. On a closed side the smaller lane square leaves a
            // strip of kerb showing.
            f.Rect(-wide, -wide, 2 * wide, 2 * wide, colour);
            foreach (var way in open) Arm(way, wide, colour, 0);
        }
        f.Mottle(-Lane, -Lane, 2 * Lane, 2 * Lane, p.Dirt, 110).Stains(-Lane, -Lane, 2 * Lane, 2 * Lane, 0x6b1412, 7);
        foreach (var way in open)
        {
            // The rectangle of one arm without the middle square, built from its low corner
            // because a way can be negative. For down, low is (-4.5, -16) and size (9, 11.5).
            Vector2 side = new(-way.Y, way.X), low = Vector2.Min(way * Lane, way * Half) - Vector2.Abs(side) * Lane, size = Vector2.Abs(way) * (Half - Lane) + Vector2.Abs(side) * 2 * Lane;
            f.Mottle(low.X, low.Y, size.X, size.Y, p.Dirt, 140).Stains(low.X, low.Y, size.X, size.Y, 0x6b1412, 6);
            // Starts 7.5 units from the centre, clear of the crossing stripes, which end at 6.7.
            f.Dashes(way * (Lane + 3), way * Half, .18f, 1.3f, 1.1f, p.Mark);
            foreach (int s in (ReadOnlySpan<int>)[-1, 1]) f.Line(way * (Lane + .2f) + side * s * (Lane - .2f), way * Half + side * s * (Lane - .2f), .1f, p.Line, .8f);
            for (int i = -3; i <= 4; i++)
            {
                // Eight stripes between -3.7 and 3.65 across the lane; the odd .55 centres the
                // even number of them.
                var stripe = way * (Lane + .5f) + side * (i * 1.05f - .55f);
                var (from, to) = (Vector2.Min(stripe, stripe + way * 1.7f) - Vector2.Abs(side) * .3f, Vector2.Max(stripe, stripe + way * 1.7f) + Vector2.Abs(side) * .3f);
                f.Rect(from.X, from.Y, to.X - from.X, to.Y - from.Y, p.Mark, .8f);
            }
        }

        void Arm(Vector2 way, float wide, uint colour, float from)
        {
            Vector2 side = Vector2.Abs(new(-way.Y, way.X)), low = Vector2.Min(way * from, way * Half) - side * wide, size = Vector2.Abs(way) * (Half - from) + side * 2 * wide;
            f.Rect(low.X, low.Y, size.X, size.Y, colour);
        }
    }

    /// <summary>Slabs around a darker field with a border.</summary>
    static void Square(FloorPainter f, Paving p, uint field) =>
        f.Fill(p.Slab).Tiles(-Half, -Half, 2 * Half, 2 * Half, 1.6f, p.Slab, p.Joint)
            .Rect(-9.3f, -9.3f, 18.6f, 18.6f, p.Kerb, 1, 1.2f).Tiles(-9, -9, 18, 18, .75f, field, p.Dirt)
            .Mottle(-Half, -Half, 2 * Half, 2 * Half, p.Dirt, 260).Cracks(-Half, -Half, 2 * Half, 2 * Half, p.Dirt, 8).Stains(-13, -13, 26, 26, 0x6b1412, 20);
}
