/*
 * Extension methods that place ready-made scenes and live effects on a MapBuilder. The scenes open
 * a Group at x, y and turn and fill it in a callback, so the coordinates inside are relative to
 * the group and move and turn with it. Beacon, Gulls and Air work through Live instead, which
 * hands them a node to add components to. Beacon is also called inside two of the scenes, on the
 * builder of the group. The methods return a MapBuilder, so calls can be chained. The strings at
 * the top are line drawings in SVG path syntax.
 */
namespace Vornic.Content;

/// <summary>Groups of objects that tell a small story. Each faces up the screen unless it is rotated.</summary>
static class Stories
{
    /// <summary>
    /// The paths are drawn around the origin with y pointing up, unlike in an SVG image: the tip of
    /// Heart is at y -.9, the head of Arrow at y 1.5 and the bar of Seven at y 1. A drawing routine
    /// that lets y grow downwards would turn them upside down. Capital commands take absolute
    /// coordinates, and the small h and v in Hopscotch are steps from the last point.
    /// </summary>
    public const string Heart = "M0 -.9 C-1.6 .1 -.9 1.1 0 .4 C.9 1.1 1.6 .1 0 -.9",
        Sos =
            "M-1.2 .6 C-1.9 .9 -2.2 .1 -1.6 0 C-1 -.1 -1.3 -.9 -2 -.6 M0 .65 C-.8 .65 -.8 -.65 0 -.65 C.8 -.65 .8 .65 0 .65 M2 .6 C1.3 .9 1 .1 1.6 0 C2.2 -.1 1.9 -.9 1.2 -.6",
        Arrow = "M0 -1.5 L0 1.4 M-.7 .6 L0 1.5 L.7 .6",
        One = "M-.4 .7 L.1 1 L.1 -1",
        Four = "M.3 -1 L.3 1 L-.6 -.3 L.7 -.3",
        Seven = "M-.5 1 L.6 1 L-.1 -1",
        Cross = "M-.7 -.7 L.7 .7 M-.7 .7 L.7 -.7",
        Hopscotch =
            "M-.4 -2 h.8 v.8 h-.8 z M-.8 -1.2 h1.6 v.8 h-1.6 z M0 -1.2 v.8 M-.4 -.4 h.8 v.8 h-.8 z M-.8 .4 h1.6 v.8 h-1.6 z M0 .4 v.8 M-.8 1.2 C-.8 2.1 .8 2.1 .8 1.2",
        Smile =
            "M.5 0 C.5 .67 -.5 .67 -.5 0 C-.5 -.67 .5 -.67 .5 0 M.8 0 L1.2 0 M-.8 0 L-1.2 0 M0 .8 L0 1.2 M0 -.8 L0 -1.2 M.57 .57 L.85 .85 M-.57 -.57 L-.85 -.85 M-.57 .57 L-.85 .85 M.57 -.57 L.85 -.85";

    /// <summary>A police barricade.</summary>
    public static MapBuilder PoliceLine(this MapBuilder map, float x, float y, float turn, int fences) =>
        map.Group(
            x,
            y,
            turn,
            m =>
            {
                // Subtracting (fences - 1) / 2 centres the row on the group's origin: three fences
                // stand at x -2.05, 0 and 2.05, four at -3.075, -1.025, 1.025 and 3.075. The 2f
                // matters, since a whole-number division would shift even rows sideways. Every
                // second fence is .25 farther up, and the turns repeat as -7, 0 and 7 degrees, so
                // the row looks pushed about. With zero fences the rest of the scene is still
                // placed.
                for (int i = 0; i < fences; i++)
                    m.Put("police_fence", (i - (fences - 1) / 2f) * 2.05f, i % 2 * .25f, i % 3 * 7 - 7);
                // The beacon is an object of its own and repeats the car's -1.6, 3, so both must
                // be moved together. The drag mark likewise starts at the centre of the stain.
                m.Put("car_police", -1.6f, 3, 68)
                    .Beacon(-1.6f, 3, 1.3f, 0x2f6aff, 0xff3020)
                    .Put("cone", -2.2f, -1.2f, 0, 1, false)
                    .Put("cone", 2.3f, -1, 0, 1, false)
                    .Put("sandbags", 2.4f, 1.8f, 12)
                    .Draw(g => g.Stain(.6f, -1.4f, .5f, 0x5c1614, .5f).Drag(.6f, -1.4f, 1.6f, -4.2f).Skid(-3.6f, 8, -1.6f, 4, .8f));
            }
        );

    /// <summary>A stranded ambulance whose light still turns.</summary>
    public static MapBuilder Ambulance(this MapBuilder map, float x, float y, float turn) =>
        map.Group(
            x,
            y,
            turn,
            m =>
                m.Put("ambulance", 0, 0)
                    .Beacon(0, .9f, 2.2f, 0x2f6aff, 0x2f6aff)
                    .Put("stretcher", 1.2f, -3.9f, 34)
                    .Put("medical_box", -1.5f, -3.3f, 20, 1, false)
                    .Live(0, 2.3f, n => n.Add<Particles>(p => p.EffectName = "smoke_column"), .8f)
                    .Draw(g => g.Skid(1.5f, -11, 0, -2.2f, 1.2f).Drag(1.2f, -4.2f, 3.4f, -6.2f).Stain(-.4f, 2.8f, .8f))
        );

    /// <summary>An abandoned camp.</summary>
    public static MapBuilder Camp(this MapBuilder map, float x, float y, float turn) =>
        map.Group(
            x,
            y,
            turn,
            m =>
                m.Put("campfire", 0, 0, 0, 1, false)
                    .Live(0, 0, n => n.Add<Particles>(p => p.EffectName = "campfire"), .15f)
                    .Light(0, 0, .8f, 0xff8a3a, 3.6f, 1.5f)
                    .Put("tent_orange", -2.2f, 2, 205)
                    .Put("tent_green", 1.9f, 2.5f, 158)
                    .Put("sleeping_bag", 1.9f, -.4f, 70, 1, false)
                    .Put("sleeping_bag_green", -1.8f, -.9f, -50, 1, false)
                    .Put("suitcases", .4f, -2.2f, 15)
                    .Draw(g => g.Stain(0, 0, 1.1f, 0x1c1814, .6f).Drag(1.9f, -.6f, 3.6f, -3))
        );

    /// <summary>The remains of a wedding. The carpet is blue, because a red one would look like the lane of a monster's attack.</summary>
    public static MapBuilder Wedding(this MapBuilder map, float x, float y, float turn) =>
        map.Group(
            x,
            y,
            turn,
            m =>
                m.Put("wedding_arch", 0, 4.6f, 180, 1, false)
                    .Put("folding_chairs", -2.2f, 1.6f)
                    .Put("folding_chairs", 2.2f, 1.6f)
                    .Put("folding_chairs", -2.3f, 0, 6)
                    .Put("chair_fallen", 2.6f, -.2f, 40, 1, false)
                    .Put("chair_fallen", 1.4f, .6f, 160, 1, false)
                    .Draw(g =>
                        g.Line(0, -3, 0, 4.4f, 1.6f, 0x94845c).Line(0, -3, 0, 4.4f, 1.36f, 0x344068).Leaves(0, .5f, 3, 110, 0xa88490, 0xa8a09c, 0x9c6474)
                    )
        );

    /// <summary>A café's tables in a row, which belongs along a wall: tables standing about would hold whoever runs between them.</summary>
    public static MapBuilder Cafe(this MapBuilder map, float x, float y, float turn, string parasol) =>
        map.Group(
            x,
            y,
            turn,
            m =>
                m.Put("cafe_table", -2.1f, 0, 70)
                    .Put(parasol, -1.1f, .5f)
                    .Put("cafe_table", 0, 0, 95)
                    .Put(parasol, 2.3f, .5f)
                    .Put("cafe_table", 2.1f, -.1f, 60)
                    .Put("chair_fallen", .6f, -1.5f, 30, 1, false)
                    .Draw(g => g.Stain(.8f, -1.2f, .2f, 0x4a2a1c, .5f))
        );

    /// <summary>A rotating light on a roof.</summary>
    public static MapBuilder Beacon(this MapBuilder map, float x, float y, float height, uint color, uint other) =>
        map.Live(
            x,
            y,
            n =>
            {
                // The light starts in the first colour. Its strength is not set here.
                n.Add<PointLight>(l => (l.Color, l.Range) = (color, 1.7f));
                // As a type argument, Beacon means the component and not this extension method.
                // Ambulance passes the same blue twice, so its light keeps one colour.
                n.Add<Beacon>(b => (b.Color, b.Other) = (color, other));
            },
            height
        );

    /// <summary>
    /// Adds one circling gull for each entry, centred on X and Y at a height of 4.5. An empty list
    /// adds nothing.
    /// </summary>
    public static MapBuilder Gulls(this MapBuilder map, params ReadOnlySpan<(float X, float Y, float Radius)> flocks)
    {
        // The loop copies each entry into locals because the lambda below cannot capture a span.
        // Each pass has its own x and radius, so the gulls don't share values.
        foreach (var (x, y, radius) in flocks)
            map.Live(
                x,
                y,
                n =>
                {
                    // From is taken from x, so gulls at different x get different values without
                    // another parameter, while two at the same x get the same one.
                    n.Add<Circling>(c => (c.Radius, c.From) = (radius, x));
                    // The model hangs on a child node, which keeps its quarter turn about x apart
                    // from the node that carries Circling.
                    new Node("Model", n) { LocalAngles = new(-90, 0, 0) }.Add<Model>(m => m.ModelName = "gull");
                },
                4.5f
            );
        // The results of Live are dropped and the builder that came in is returned, so a chain
        // also goes on after an empty list.
        return map;
    }

    /// <summary>Adds falling leaves or mist at these places.</summary>
    public static MapBuilder Air(this MapBuilder map, string recipe, float height, params ReadOnlySpan<(float X, float Y)> places)
    {
        // All places share one effect and one height. Another height needs another call.
        foreach (var (x, y) in places)
            map.Live(x, y, n => n.Add<Particles>(p => p.EffectName = recipe), height);
        return map;
    }
}
