/*
 * Lays the camp's floors and paints the textures they show. Lay makes one fine floor for each camp
 * level and a coarse, larger one around them, and returns the coarse one. The two painters differ
 * only in the cover inside the wall, burnt or green, and in the colours of the paths; both go
 * through Paint, which puts down waste, roads, cover and paths in that order. All the painting is
 * done in the camp's own coordinates, so the same painter serves floors of different size and
 * sharpness.
 */
using SkiaSharp;
using static Vornic.Content.CampPlan;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>The camp's ground: burnt land that turns green, in a wasteland with the old road from the north.</summary>
static class CampFloor
{
    const uint Waste = 0x5c5f48,
        Lawn = 0x587f3e,
        Burnt = 0x6e6a50,
        Road = 0x4c4e56;

    /// <summary>
    /// The centre of all the floors. Lay places the nodes here and Paint shifts the canvas back by
    /// the same amount; if only one of them changed, the painted paths would no longer meet the
    /// buildings.
    /// </summary>
    static readonly Vector2 Middle = new(.6f, -8);

    /// <summary>Builds the camp's floor: detailed where close-ups show it, and coarse around it.</summary>
    public static Floor Lay(Node parent)
    {
        // The floors lie in the same place, and each has a CampBuildStateTools with its own level.
        // Levels 2 and 3 share the green painting.
        for (int level = 1; level <= CampGrounds.Levels; level++)
        {
            var yard = new Node($"Ground{level}", parent) { LocalPosition = new(Middle, 0) };
            yard.Add<Floor>(f => (f.PainterName, f.Size, f.PixelsPerUnit) = (level == 1 ? "camp_burnt" : "camp_green", new(32, 64), 36));
            yard.Add<CampBuildStateTools>(only => only.CheckLv = level);
        }
        // Up is negative z here, so .04 puts the waste just below the yards. At the same height
        // the two surfaces would flicker through each other.
        return new Node("Waste", parent) { LocalPosition = new(Middle, .04f) }.Add<Floor>(f =>
            (f.PainterName, f.Size, f.PixelsPerUnit) = ("camp_burnt", new(72, 116), 14)
        );
    }

    [FloorPaint("camp_burnt")]
    static void PaintBurnt(FloorPainter f) => Paint(f, Ashes, path: 0x8a7a5c, rim: 0x6e6650);

    [FloorPaint("camp_green")]
    static void PaintGreen(FloorPainter f) => Paint(f, Grass, path: 0x93794f, rim: 0x7a8446);

    static void Paint(FloorPainter f, Action<FloorPainter> cover, uint path, uint rim)
    {
        // After this shift (0, 0) is the camp's origin and no longer the floor's centre. The large
        // floor then reaches from y -66 to 50, which the mottling covers.
        f.Fill(Waste).Canvas.Translate(-Middle.X, -Middle.Y);
        f.Mottle(-36, -66, 72, 116, 0x74704c, 500, .6f, 2.6f, .22f).Mottle(-36, -66, 72, 116, 0x3e4a3a, 500, .5f, 2.2f, .2f);
        Roads(f);
        // The cover hides what was painted inside the wall before it, so the paths have to come
        // after.
        InsideWall(f, cover);
        Paths(f, path, rim);
    }

    static void Roads(FloorPainter f)
    {
        // All the borders are painted before any road surface. Otherwise the border of the road
        // across would cut through the road from the north where they meet.
        foreach (var (x, y, width, length) in ((float, float, float, float)[])[(-2.6f, 17.5f, 7.4f, 40), (-36, 27, 72, 6.5f), (-3, -70, 6, 33.5f)])
            f.Rect(x - .4f, y - .4f, width + .8f, length + .8f, 0x7c7a70, round: .6f);
        f.Rect(-2.6f, 17.5f, 7.4f, 40, Road).Rect(-36, 27, 72, 6.5f, Road).Rect(-3, -70, 6, 33.5f, Road);
        f.Dashes(new(1.1f, 19), new(1.1f, 56), .22f, 1.5f, 1.5f, 0xb8b4a0, .7f).Dashes(new(-36, 30.2f), new(36, 30.2f), .22f, 1.5f, 1.5f, 0xb8b4a0, .7f);
        f.Cracks(-2.6f, 17.5f, 7.4f, 14, 0x22222a, 24, .6f).Stains(-2, 19, 6, 7, 0x4e1c1a, 7, .6f, .4f);
    }

    static void InsideWall(FloorPainter f, Action<FloorPainter> cover)
    {
        using var outline = new SKPathBuilder();
        // Both walls are listed from the gate, so the east one is reversed to make a single ring
        // that doesn't cross itself. AsEnumerable selects LINQ's Reverse, which leaves EastWall
        // itself in its order.
        outline.AddPoly([.. WestWall.Concat(EastWall.AsEnumerable().Reverse()).Select(at => new SKPoint(at.X, at.Y))], true);
        using var inside = outline.Detach();
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = Rgb(0x4a4630, .55f),
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 1.8f,
            StrokeJoin = SKStrokeJoin.Round,
        };
        // The cover paints a plain rectangle, and the clip cuts it to the shape of the wall. It
        // has to be lifted before the outline is drawn, or the outer half of the 1.8 wide stroke
        // would be lost.
        f.Canvas.Save();
        f.Canvas.ClipPath(inside, antialias: true);
        cover(f);
        f.Canvas.Restore();
        f.Canvas.DrawPath(inside, paint); // bare earth under the wall
    }

    static void Ashes(FloorPainter f)
    {
        f.Rect(-16, -38, 32, 56, Burnt).Mottle(-16, -38, 32, 56, 0x5c7040, 130, .6f, 2.4f, .3f).Mottle(-16, -38, 32, 56, 0x8a8060, 200, .4f, 1.8f, .22f);
        // Remains of paved yards and burnt houses.
        foreach (
            var (x, y, width, length) in ((float, float, float, float)[])[(-12, -18, 9, 7), (3, -18, 9, 7), (-13, 5, 9, 8), (6, 4, 7, 7), (-12, -31, 7, 5)]
        )
            f.Tiles(x, y, width, length, 1, 0x85817a, 0x55524a).Cracks(x, y, width, length, 0x2c2a2c, 22, .6f);
        // Painted over the yards, so that burnt earth hides parts of their tiles.
        f.Mottle(-16, -38, 32, 56, Burnt, 240, .5f, 1.7f, .7f).Stains(-13, -35, 27, 50, 0x2a2628, 26, 1.3f, .3f).Cracks(-14, -36, 28, 52, 0x3a352c, 130, .5f);
        // The fixed seed gives the same ground every time. An extra call of dice inside the loop
        // would move everything after it.
        var dice = new Random(2);
        for (int i = 0; i < 2400; i++)
        {
            var at = new Vector2(dice.NextSingle() * 32 - 16, dice.NextSingle() * 56 - 38);
            // Every fifth mark is debris, 480 of 2400, half of it brick and half plaster. The
            // others are dry blades.
            if (i % 5 == 0)
                f.Rect(at.X, at.Y, .24f, .14f, i % 10 == 0 ? 0x9a604au : 0xa8a296u, .8f); // pieces of brick and plaster
            else
                f.Line(at, at + new Vector2(dice.NextSingle() * .2f - .1f, .24f), .05f, i % 2 == 0 ? 0xa39a58u : 0x55663cu, .7f);
        }
    }

    static void Grass(FloorPainter f)
    {
        f.Rect(-16, -38, 32, 56, Lawn).Mottle(-16, -38, 32, 56, 0x7a9a44, 260, .5f, 2.2f, .25f).Mottle(-16, -38, 32, 56, 0x3f6a3a, 260, .4f, 1.8f, .22f);
        var dice = new Random(2);
        for (int i = 0; i < 5000; i++)
        {
            var at = new Vector2(dice.NextSingle() * 32 - 16, dice.NextSingle() * 56 - 38);
            // One mark in sixteen is a flower, and the two colours take turns.
            if (i % 16 == 0)
                f.Dot(at.X, at.Y, .07f, i % 32 == 0 ? 0xe8e4d0u : 0xe0c040u); // daisies and dandelions
            else
                f.Line(at, at + new Vector2(dice.NextSingle() * .16f - .08f, .24f), .05f, i % 2 == 0 ? 0x7aa64cu : 0x44683au, .7f);
        }
    }

    /// <summary>
    /// Each path is a line with a width. Where both ends are the same point, as at the fire, the
    /// result is a round patch.
    /// </summary>
    static void Paths(FloorPainter f, uint path, uint rim)
    {
        (Vector2 From, Vector2 To, float Width)[] trodden =
        [
            (new(1.1f, 17), new(.4f, 6), 1.5f), // from the gate
            (new(0, -1), new(0, -36), 1.7f), // the lane
            (Fire, Fire, 4.7f),
            (new(-4, -6), new(4, -6), 2.9f), // the square
            (new(-3, 4), Hall - new Vector2(0, 3.4f), 1),
            (new(-5, -5.5f), Billboard - new Vector2(0, 1.2f), .8f),
            (new(5, -6.5f), Noticeboard - new Vector2(0, 1.2f), .8f),
            (Cinema - new Vector2(1, 5.4f), Cinema - new Vector2(-1, 5.4f), 3.2f),
            (new(-10, -18.8f), new(10, -18.8f), 1.3f), // before the houses
            (Pot, Pot, 3.9f),
            (new(0, -32.8f), Van, 1.5f),
        ];
        var dice = new Random(5);
        // First the rim, then the path itself. Both are made of many round spots, so that the edge is irregular.
        foreach (var (color, more, alpha) in ((uint, float, float)[])[(rim, .5f, .3f), (path, 0, .75f)])
        foreach (var (from, to, width) in trodden)
            for (int i = 0, dabs = (int)((Vector2.Distance(from, to) + width * 3) * 5); i < dabs; i++)
            {
                // The number of dabs grows with length and width: the lane, 35 long and 1.7 wide,
                // gets (35 + 5.1) * 5, cut to 200, and the fire's patch, with no length, 70. Each
                // dab sits .45 of the width away from a random point of the line, in a random
                // direction.
                var (sin, cos) = MathF.SinCos(dice.NextSingle() * MathF.Tau);
                var at = Vector2.Lerp(from, to, dice.NextSingle()) + new Vector2(cos, sin) * width * .45f;
                f.Dot(at.X, at.Y, width * (.45f + .15f * dice.NextSingle()) + more, Mix(color, 0xa88c5c, dice.NextSingle() * .2f), alpha);
            }
        // The pebbles follow the area, so a wide path gets more for its length. They spread to .7
        // of the width on either side, and a few lie beside the path.
        foreach (var (from, to, width) in trodden)
            for (int i = 0, pebbles = (int)((Vector2.Distance(from, to) + width * 2) * width * 4); i < pebbles; i++)
            {
                var at = Vector2.Lerp(from, to, dice.NextSingle()) + new Vector2(dice.NextSingle() - .5f, dice.NextSingle() - .5f) * width * 1.4f;
                f.Dot(at.X, at.Y, .04f + .07f * dice.NextSingle(), i % 2 == 0 ? 0xb8a47cu : 0x6e5a3cu, .7f);
            }
    }
}
