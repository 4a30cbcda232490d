using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>
/// Builds the map of a vehicle stage. The car stays at the origin, and one lap of scenery moves past it again and again. x is the distance to the
/// right of the road's middle, y the position along the lap.
/// </summary>
sealed class RoadBuilder
{
    /// <summary>Half the width of the asphalt.</summary>
    public const float Edge = 3.9f;

    /// <summary>The length of a lap, and of one part of it.</summary>
    public const float Lap = LoopRoll.MaxPos - LoopRoll.MinPos,
        Piece = 20;

    /// <summary>Where monsters and pickups appear. The haze there also hides the end of the scenery.</summary>
    public const float Horizon = 48;
    const float Width = 32,
        Seconds = 55;
    const int RunThemDown = 14051,
        ArrivalIn = 14055;

    readonly Node root = new();
    readonly (Node Node, StaticBatch Things)[] pieces = new (Node, StaticBatch)[(int)(Lap / Piece)];
    readonly Random random;

    /// <param name="paint">Paints one part of the ground. The parts have to fit together at their ends.</param>
    public RoadBuilder(int stage, TimeOfDay hour, Action<FloorPainter> paint, int radio)
    {
        random = new(stage);
        new Node("BornPos", root);
        Ambience.Add(root, "ambience_road");
        var drive = new Node("Drive", new Node("TaskNode", root)).Add<CountDownMode>();
        (drive.m_Index, drive.m_CountDownTime, drive.m_TargetTipsId) = (10, Seconds, [ArrivalIn, RunThemDown]);
        root.Add<TrafficNews>(news => news.Tip = radio);
        (hour with { HazeFrom = 18, HazeTo = Horizon }).Shine(root);
        BuildRails();
        BuildLanes();

        // Uses the space of the models: y upwards, z along the road.
        var scenery = new Node(CarFightScene.Scenery, root) { LocalPosition = V(0, Piece / 2, 0), LocalAngles = V(-90, 0, 0) };
        for (int i = 0; i < pieces.Length; i++)
        {
            var piece = new Node("Piece", scenery) { LocalPosition = V(0, 0, LoopRoll.MinPos + (i + 1) * Piece) };
            // <see cref="CarFightScene"/> slows the scenery down to the speed of the pickups on the road.
            piece.Add<LoopRoll>(roll => roll.SpeedTime = roll.SpeedDis / BaseProp.StreetSpeed * CarFightScene.SceneryPace);
            string name = $"road {stage} {i}";
            Floor.Register(name, paint);
            new Node("Ground", piece) { LocalAngles = V(90, 0, 0) }.Add<Floor>(f =>
                (f.PainterName, f.Size, f.PixelsPerUnit) = (name, new(Width, Piece + .04f), 40)
            );
            pieces[i] = (piece, new Node("Things", piece).Add<StaticBatchRenderer>(s => s.Batch = new()).Batch!);
        }
    }

    public static implicit operator Node(RoadBuilder road) => road.root;

    // ---- used by roads ----

    /// <summary>Adds an object beside the road. It faces along the road, turned by an angle in degrees to the right.</summary>
    public void Put(string shape, float x, float y, float turn = 0, float size = 1, float height = 0)
    {
        if (!Models.Exists(shape))
            throw new InvalidDataException($"There is no model {shape}");
        PieceAt(y, out float z)
            .Things.Add(shape, Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(turn * MathF.PI / 180) * Matrix4x4.CreateTranslation(x, height, z));
    }

    /// <summary>Adds an object at regular distances, along the whole lap or a part of it.</summary>
    public void Row(string shape, float x, float every, float turn = 0, float from = 0, float to = Lap)
    {
        for (float y = from + every / 2; y < to; y += every)
            Put(shape, x, y, turn);
    }

    /// <summary>Adds a number of random objects in a strip beside the road.</summary>
    public void Scatter(string[] shapes, int count, (float From, float To) x, float from = 0, float to = Lap, float size = 1)
    {
        for (int i = 0; i < count; i++)
        {
            float y = float.Lerp(from, to, (i + random.NextSingle()) / count);
            Put(
                shapes[random.Next(shapes.Length)],
                float.Lerp(x.From, x.To, random.NextSingle()),
                y,
                random.Next(360),
                size * (.8f + .4f * random.NextSingle())
            );
        }
    }

    public void Light(float x, float y, float height, uint color, float strength)
    {
        var node = new Node("Light", PieceAt(y, out float z).Node) { LocalPosition = V(x, height, z) };
        node.Add<PointLight>(l => (l.Color, l.Strength, l.Range) = (color, strength, 1.3f));
        node.Add<Particles>(p => (p.EffectName, p.Tint) = ("lamp_glow", color));
    }

    /// <summary>Adds particles that fly towards the car.</summary>
    public void Air(string recipe) => EffectParts.Burst(new("Air", root) { LocalPosition = V(0, 12, -4) }, recipe);

    /// <summary>Paints the road with its lines and its wear.</summary>
    public static void Asphalt(FloorPainter g, uint color, uint middle, uint lines)
    {
        const float low = -Piece / 2,
            inset = 1.3f;
        g.Rect(-Edge, low - 1, 2 * Edge, Piece + 2, color);
        foreach (float x in (float[])[-2.6f, -1.1f, 1.1f, 2.6f])
            g.Rect(x - .35f, low - 1, .7f, Piece + 2, 0x000000, .06f); // tyre tracks
        g.Mottle(-Edge + inset, low + inset, 2 * (Edge - inset), Piece - 2 * inset, 0x000000, 40, alpha: .06f);
        g.Mottle(-Edge + inset, low + inset, 2 * (Edge - inset), Piece - 2 * inset, 0xffffff, 30, alpha: .04f);
        g.Cracks(-Edge + inset, low + inset, 2 * (Edge - inset), Piece - 2 * inset, 0x15151a, 7);
        for (float y = low + 1.25f; y < -low; y += 5)
            g.Rect(-.09f, y, .18f, 2.5f, middle, .9f);
        foreach (int d in (int[])[1, -1])
            g.Rect(d * (Edge - .3f) - .07f, low - 1, .14f, Piece + 2, lines, .85f);
    }

    /// <summary>Paints a band with wavy edges along the road. It continues in the next part.</summary>
    public static void Band(FloorPainter g, float x, float width, uint color, float alpha = 1, float sway = .3f, float shift = 0)
    {
        const float step = .1f;
        for (float y = -Piece / 2 - step; y <= Piece / 2; y += step)
        {
            float t = y / Piece * MathF.Tau + shift;
            g.Rect(x + sway * (MathF.Sin(2 * t) + .5f * MathF.Sin(5 * t + 1)), y, width, alpha < 1 ? step : 2 * step, color, alpha);
        }
    }

    // ---- shared by all roads ----

    [Template("Scenes/road")]
    static Node Scene() => new();

    /// <summary>
    /// Reaches so far back that no monster left behind gets outside, where it would be moved back to the hero, before the drive is over.
    /// </summary>
    [Template("Prefabs/MapData/MapBorder/road_border")]
    static Node Border() => new() { LocalPosition = V(0, -440, 0), LocalScale = V(16, 1000, 1) };

    [Template("Prefabs/MapData/road_BornNode")]
    static Node Places()
    {
        var places = new Node();
        for (int i = -2; i <= 2; i++)
            new Node("Place", places) { LocalPosition = V(1.3f * i, Horizon, 0) };
        return places;
    }

    (Node Node, StaticBatch Things) PieceAt(float y, out float z)
    {
        z = y % Piece - Piece / 2;
        return pieces[(int)(y / Piece) % pieces.Length];
    }

    void BuildRails()
    {
        foreach (int d in (int[])[1, -1])
            new Node("Rail", root) { LocalPosition = V(d * (Edge + 1), 0, 0), Layer = GameConstVal.StaticMapLayer2 }.Add<BoxCollider>(c =>
                c.Size = new(2.2f, 6)
            );
    }

    // Waves refer to these areas: the left, the middle and the right lane, and the whole width.
    void BuildLanes()
    {
        foreach (
            var (name, x, width, depth) in (ReadOnlySpan<(string, float, float, float)>)
                [("A1", -2.4f, 1.6f, 4.5f), ("A2", 0, 1.6f, 4.5f), ("A3", 2.4f, 1.6f, 4.5f), ("A4", 0, 6.4f, 4)]
        )
            new Node(name, root) { LocalPosition = V(x, Horizon, 0), LocalScale = V(width, depth, 1) };
    }
}
