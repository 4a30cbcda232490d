/*
 * Lays out the ring as a map, with a canvas floor of its own. ground ties the Canvas shader to the
 * plan's dots, theme takes ground, and Map takes theme, Drawing and Dress, so these fields have to
 * be set in that order. Dress paints the floor with the private extensions Corner and Count, then
 * puts gates, ropes, posts and lamps. Most places come from Wide and High, half the ring's size,
 * and Gates gives other code the points behind the gates.
 */
using SkiaSharp;
using static Vornic.Content.GroundPaint;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>A boxing ring in the harbour in the evening. Monsters come through four gates, and coffee sacks fill the seats.</summary>
static class BoxingRing
{
    const uint Red = 0x5c3034,
        Blue = 0x2c4460;
    const float Wide = 7,
        High = 9;

    /// <summary>
    /// Seven by nine dots of 2 units make 14 by 18, which has to stay twice Wide and High.
    /// </summary>
    const string Drawing = """
        ###############  8
        ####.......####  9
        ###############  8
        """;

    static readonly Earth ground = new(Kerb: 0x34485c, Paint: 0x98948c, Yellow: 0x9c8040, new('.', Canvas, 0x4c525c), new(',', Materials.Planks, 0x3c342e));

    static readonly Theme theme = new(ground, RingThings.Stands, "lamp_mast", "ring_ropes", [], ["ring_stool", "rubbish"]);

    public static readonly Map Map = new(theme, Seed: 600001, Drawing, Dress) { Outskirts = (3, 1) };

    /// <summary>The middle of each gate, behind its curtain.</summary>
    public static readonly (float X, float Y)[] Gates = [(-4, High + 1.2f), (4, High + 1.2f), (-Wide - 1.2f, 4), (Wide + 1.2f, 4)];

    static SKShader Canvas(uint color) =>
        Materials.Material(
            "canvas",
            color,
            (c, p, random) =>
            {
                c.Clear(Rgb(color));
                // Threads in both directions, .025 wide with gaps as wide, light and dark by
                // turns. The 160 steps of .05 cover 8 units.
                for (int i = 0; i < 160; i++)
                {
                    p.Color = Rgb(i % 2 == 0 ? 0xffffffu : 0u, .025f);
                    c.DrawRect(0, i * .05f, Materials.Tile, .025f, p);
                    c.DrawRect(i * .05f, 0, .025f, Materials.Tile, p);
                }
                // Centres between 1 and 7 and sizes up to .8 keep the spots off the edges of those
                // 8 units, where a repeat could cut them.
                for (int i = 0; i < 60; i++)
                {
                    p.Color = Rgb(Dark, .05f);
                    Blob(
                        c,
                        p,
                        random,
                        1 + 6 * random.NextSingle(),
                        1 + 6 * random.NextSingle(),
                        .2f + .6f * random.NextSingle(),
                        .2f + .3f * random.NextSingle()
                    );
                }
                p.Color = Rgb(Dark, .3f);
                // Spans the whole tile, so it runs on unbroken into the next one.
                c.DrawRect(0, 3.98f, Materials.Tile, .05f, p); // seam
            }
        );

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The red and blue corners lie opposite each other and have to match the posts put
            // further down.
            g.Corner(-Wide, -High, Red).Corner(Wide, High, Blue).Corner(Wide, -High, 0x5c5c5c).Corner(-Wide, High, 0x5c5c5c);
            g.Sticker(-4, -5.6f, 1.2f).Sticker(4, -5.6f, 1.2f).Count(0, 0, 3.4f);
            g.Stain(2.4f, 4.6f, .5f, 0x5c1614, .45f).Stain(-5, 3, .6f, 0x5c1614, .4f).Drag(4.6f, -2, 6.8f, -4).Stain(-1.8f, -7.4f, .7f).Leaflets(0, 0, 8, 22);
        });
        // The colours cross over: red is on the left in the upper wall but on the right at the
        // sides. The lights below repeat this gate by gate, .6 inside the ring.
        map.Put("ring_gate_red", -4, High, 180, 1, false).Put("ring_gate_blue", 4, High, 180, 1, false);
        map.Put("ring_gate_blue", -Wide, 4, -90, 1, false).Put("ring_gate_red", Wide, 4, 90, 1, false);
        map.Ropes().Spotlight(0, 0, 0xffe4b8).Air("camera_flashes", 3.2f, (-3, High + 5), (3, High + 5), (-Wide - 4, -2), (Wide + 4, -2), (0, -High - 5));
        map.Light(-4, High - .6f, 2.4f, 0xff8a70)
            .Light(4, High - .6f, 2.4f, 0x80b4ff)
            .Light(-Wide + .6f, 4, 2.4f, 0x80b4ff)
            .Light(Wide - .6f, 4, 2.4f, 0xff8a70);
        // The signs choose the corner, and the extra .05 puts the post just outside it: the red
        // one stands at (-7.05, -9.05).
        foreach (var (x, y, post) in (ReadOnlySpan<(int, int, string)>)[(-1, -1, "red"), (1, 1, "blue"), (1, -1, "white"), (-1, 1, "white")])
            map.Put($"ring_post_{post}", x * (Wide + .05f), y * (High + .05f), 0, 1, false);
        map.Put("ring_bell", 0, High + .9f, 180, 1, false)
            .Put("ring_stool", -Wide + 1, -High - 1, 20, 1, false)
            .Put("ring_stool", Wide - 1, -High - 1, 200, 1, false);
        // Both values lie beyond High, so the strings hang above the stands and not the ring.
        foreach (float y in (ReadOnlySpan<float>)[11, 15])
            map.Put("lamp_string", -4, y, 3, 1, false, 4.4f).Put("lamp_string", 4, y, -3, 1, false, 4.4f);
    }

    /// <summary>Adds the ropes along the stands, with gaps at the gates. Below the ring they mark its edge.</summary>
    static MapBuilder Ropes(this MapBuilder map)
    {
        // Pieces stand 2 apart. Those at x -4 and 4 would block the gates, which leaves five.
        for (int x = -6; x <= 6; x += 2)
            if (Math.Abs(x) != 4)
                map.Put("ring_ropes", x, High, 180, 1, false);
        // Only y 4 is a gate here, so each side gets eight pieces. If a gate moves, the value left
        // out has to move too.
        for (int y = -8; y <= 8; y += 2)
            if (y != 4)
                map.Put("ring_ropes", -Wide, y, -90, 1, false).Put("ring_ropes", Wide, y, 90, 1, false);
        return map;
    }

    /// <summary>Paints a corner in the colour of its boxer.</summary>
    static GroundPaint Corner(this GroundPaint ground, float x, float y, uint color) =>
        ground.Add(
            (c, _, p) =>
            {
                // The signs turn both legs inwards: (-7, -9) gives a triangle with (-4, -9) and
                // (-7, -6). A 0 for x or y would leave it without area. The invariant format keeps
                // the decimal point, since SVG reads a comma as a break between two numbers.
                using var path = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x} {y} h{-MathF.Sign(x) * 3} L{x} {y - MathF.Sign(y) * 3} Z"));
                p.Color = Rgb(color, .85f);
                c.DrawPath(path, p);
            }
        );

    /// <summary>Paints a dial with ten marks, as for counting out a boxer.</summary>
    static GroundPaint Count(this GroundPaint ground, float x, float y, float radius) =>
        ground.Add(
            (c, _, p) =>
            {
                // With the origin in the dial's middle, the turns below swing the marks around it.
                c.Translate(x, y);
                (p.Style, p.StrokeWidth, p.Color) = (SKPaintStyle.Stroke, .14f, Rgb(0x98948c, .7f));
                c.DrawCircle(0, 0, radius, p);
                for (int i = 0; i < 10; i++)
                {
                    // The first mark, at +y, is broader and shows where the count starts.
                    p.StrokeWidth = i == 0 ? .5f : .2f;
                    c.DrawLine(0, radius - .15f, 0, radius - .7f, p);
                    // Ten turns of 36 degrees close the circle. Being negative, they lead from +y
                    // towards +x.
                    c.RotateDegrees(-36);
                }
            }
        );
}
