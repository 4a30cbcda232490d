using SkiaSharp;

namespace Vornic.Content;

/// <summary>
/// Builds a <see cref="Map"/> at a time of day. Houses, yards, shores and walls are created from the drawing of its plan; the map adds the other
/// things. x points right on the screen and y up, with the origin in the middle of the plan.
/// </summary>
sealed class MapBuilder
{
    const float Piece = 24,
        Outside = 60,
        WalkableHeight = .45f,
        CoverHeight = 1.25f,
        Gateway = 1.5f;

    // Makes the scenery darker than the figures in front of it, without pure white.
    const uint SceneryTint = 0xcacacd;

    // The map's rotation in degrees. The camera looks slightly to the right of the y axis, and streets run straight up the screen.
    const float MapAngle = -30;

    /// <summary>Things that people can walk under, by the first words of their names, with the thickness of their trunk or pole.</summary>
    static readonly (string Name, float Radius)[] stems =
    [
        ("tree", .32f),
        ("lamp", .16f),
        ("lantern", .2f),
        ("sign", .1f),
        ("signal_red", .1f),
        ("signal_green", .1f),
        ("traffic_light", .14f),
        ("parasol", .35f),
    ];

    /// <summary>Small things that people can walk over.</summary>
    static readonly string[] litter =
    [
        "suitcases",
        "rubbish",
        "bicycle",
        "pram",
        "stretcher",
        "net_heap",
        "shopping_cart",
        "radio",
        "rubble",
        "lifebuoy",
        "cone",
        "chair_fallen",
    ];

    readonly Node root = new() { LocalAngles = new(0, 0, MapAngle) };
    readonly Node scenery,
        walls;
    readonly Theme theme;
    readonly TimeOfDay hour;
    readonly Plan plan;
    readonly Random random;
    readonly Dictionary<(int, int), StaticBatch> still = [];
    readonly GroundPaint paint;
    readonly Obstacles obstacles = new();
    readonly List<Vector2> entrances = [];
    readonly List<(Vector2 Middle, Vector2 Size, int Step)> houses = []; // the step says how low the house stands
    Matrix4x4 frame = Matrix4x4.Identity;
    float turned;
    readonly bool isReadyMade;
    static int grounds;

    public Node Root => root;

    public MapBuilder(Map map, TimeOfDay hour)
    {
        (theme, this.hour, plan, random) = (map.Theme, hour, new(map.Drawing, map.Theme.Houses.Hides), new(map.Seed));
        isReadyMade = map.IsReadyMade;
        var seen = new Plan(plan, map.Outskirts.Columns, map.Outskirts.Rows);
        paint = new(seen, theme.Earth, map.Seed);
        root.Add<PathInit>();
        scenery = new("Scenery", root);
        walls = new("Walls", root);
        if (!isReadyMade)
        {
            hour.Shine(root);
            LayGround($"ground {++grounds}", seen.Size);
            BuildHouses(plan, random, wanted: _ => true);
            BuildHouses(seen, new(map.Seed), wanted: at => !plan.Holds(at));
            BuildYards(map.Gateways);
            BuildShores();
        }
        BuildWalls();
        map.Dress(this);
    }

    /// <summary>
    /// Closes gaps that are too narrow for a monster, and places that can't be reached from the start, and leads the hero past what stands at the walls.
    /// Call it after everything has been added.
    /// </summary>
    public void FinishWalls(Vector2 start)
    {
        CloseGaps(start);
        if (isReadyMade)
            return; // some of its walls will be taken away, and the slopes would stay
        foreach (var (center, turn, size) in new Snags(plan.Size, obstacles).Find())
        {
            AddCollider("Slope", center, turn, size, low: true);
            obstacles.Add(center, turn, size / 2);
        }
        CloseGaps(start);
    }

    void CloseGaps(Vector2 start)
    {
        foreach (var (center, size) in new Gaps(plan.Size, obstacles).Find([start, .. entrances]))
            AddCollider("Gap", center, 0, size, low: true);
    }

    /// <summary>Whether somebody can stand at this place. After the walls are finished, this also means that the place can be reached.</summary>
    public bool IsOpen(Vector2 at) => obstacles.Room(at, 1) > .3f;

    // ---- used by maps and stages ----

    /// <summary>Marks a place that the hero reaches in another way than on foot, so that the ground around it stays open.</summary>
    public void Entrance(float x, float y) => entrances.Add(new(x, y));

    /// <summary>
    /// Adds an object that doesn't move. It faces up the screen, turned by an angle in degrees to the left. People can't walk through anything higher
    /// than a step. Anything as high as a car stops the monsters' bullets, but the hero's bullets fly over it.
    /// </summary>
    public MapBuilder Put(string shape, float x, float y, float turn = 0, float size = 1, bool solid = true, float height = 0)
    {
        var at = Vector2.Transform(new(x, y), frame);
        Stand(shape, at, turn + turned, size, height);
        var (low, high) = Models.BoundingBox(shape);
        Vector3 middle = (low + high) / 2 * size,
            half = (high - low) / 2 * size * .94f;
        if (high.Y * size < WalkableHeight || height != 0)
            return this;
        float stem = theme.Stems.Concat(stems).FirstOrDefault(s => $"{shape}_".StartsWith($"{s.Name}_")).Radius;
        bool wide = stem == 0;
        if (wide)
            Mark(
                at,
                turn + turned,
                g =>
                {
                    g.Frame = g.Frame.PreConcat(SKMatrix.CreateTranslation(middle.X, middle.Z));
                    g.Shade(half.X, half.Z);
                }
            );
        if (!solid || litter.Contains(shape) || theme.Litter.Contains(shape))
            return this;
        var wall = new Node("Thing", walls) { LocalPosition = new(at, 0), LocalAngles = new(0, 0, turn + turned) };
        AsWall(wall, stopsMissiles: high.Y * size >= CoverHeight);
        float radius =
            !wide ? stem * size
            : MathF.Abs(half.X - half.Z) < .1f && half.X < .7f ? half.X
            : IsRound(shape) ? (half.X + half.Z) / 2
            : 0;
        if (radius > 0)
            wall.Add<CircleCollider>(c => (c.Radius, c.Offset) = (radius, wide ? new(middle.X, middle.Z) : default));
        else
            wall.Add<BoxCollider>(c => (c.Size, c.Offset) = (new Vector2(half.X, half.Z) * 2, new(middle.X, middle.Z)));
        var off = !wide ? default : Vector2.Transform(new(middle.X, middle.Z), Matrix3x2.CreateRotation((turn + turned) * MathF.PI / 180));
        obstacles.Add(at + off, turn + turned, radius > 0 ? default : new(half.X, half.Z), radius);
        return this;
    }

    /// <summary>Whether a model is round: about as wide as it is long, with empty corners of its box. It gets a circle as its collider.</summary>
    static bool IsRound(string shape)
    {
        const float foot = .2f,
            corner = .9f,
            free = .2f;
        var (low, high) = Models.BoundingBox(shape);
        Vector3 middle = (low + high) / 2,
            half = (high - low) / 2;
        if (MathF.Abs(half.X - half.Z) > .2f * half.X)
            return false;
        foreach (int x in (ReadOnlySpan<int>)[-1, 1])
        foreach (int z in (ReadOnlySpan<int>)[-1, 1])
            if (Models.Distance(shape, new(middle.X + x * half.X * corner, foot, middle.Z + z * half.Z * corner)) < free * half.X)
                return false;
        return true;
    }

    /// <summary>Adds the same object at several places.</summary>
    public MapBuilder PutAll(string shape, params (float X, float Y, float Turn)[] places)
    {
        foreach (var (x, y, turn) in places)
            Put(shape, x, y, turn);
        return this;
    }

    /// <summary>Paints on the ground.</summary>
    public MapBuilder Draw(Action<GroundPaint> what)
    {
        Mark(Vector2.Transform(default, frame), turned, what);
        return this;
    }

    /// <summary>Adds a group of objects that is placed and rotated as one.</summary>
    public MapBuilder Group(float x, float y, float turn, Action<MapBuilder> what)
    {
        var (before, was) = (frame, turned);
        frame = Matrix4x4.CreateRotationZ(turn * MathF.PI / 180) * Matrix4x4.CreateTranslation(x, y, 0) * frame;
        turned += turn;
        what(this);
        (frame, turned) = (before, was);
        return this;
    }

    /// <summary>Adds a street lamp. It is lit at the times of day that need it.</summary>
    public MapBuilder Lamp(float x, float y, float turn = 0)
    {
        Put(theme.Lamp, x, y, turn);
        return hour.Lamps > 0 ? Group(x, y, turn, m => m.Light(0, theme.LampArm, 2.9f, theme.LampColor, hour.Lamps, reach: 1.15f)) : this;
    }

    public MapBuilder Light(float x, float y, float height, uint color = 0xffb765, float strength = 4.2f, float reach = 1.5f)
    {
        var node = new Node("Light", scenery) { LocalPosition = new(Vector2.Transform(new(x, y), frame), -height) };
        node.Add<PointLight>(l => (l.Color, l.Strength, l.Range) = (color, strength, reach));
        node.Add<Particles>(p => (p.EffectName, p.Tint) = ("lamp_glow", color));
        return this;
    }

    /// <summary>Adds something animated.</summary>
    public MapBuilder Live(float x, float y, Action<Node> build, float height = 0, float turn = 0)
    {
        build(new Node("Live", scenery) { LocalPosition = new(Vector2.Transform(new(x, y), frame), -height), LocalAngles = new(0, 0, turn + turned) });
        return this;
    }

    /// <summary>Closes an area that can be seen but not reached.</summary>
    public MapBuilder Close(float x, float y, float width, float height)
    {
        Wall(new(x, y), new(width, height), low: true);
        return this;
    }

    /// <summary>Changes the number of small objects along the houses.</summary>
    public MapBuilder Furnish(float share)
    {
        for (int y = 0; y < plan.Rows; y++)
        for (int x = 0; x < plan.Columns; x++)
        {
            if (!plan.IsOpen(x, y) || random.NextSingle() > share)
                continue;
            foreach (var (dx, dy, turn) in (ReadOnlySpan<(int, int, float)>)[(-1, 0, -90), (1, 0, 90), (0, 1, 180)])
            {
                if (plan[x + dx, y + dy] != '#')
                    continue;
                var at = plan.Middle(x, y) + new Vector2(dx, dy) * .45f;
                Put(theme.AtWalls[random.Next(theme.AtWalls.Length)], at.X, at.Y, turn + random.Next(-8, 9));
                break;
            }
        }
        return this;
    }

    /// <summary>Adds a round obstacle that bullets fly over.</summary>
    public void Block(Node node, float radius)
    {
        AsWall(node);
        node.Add<CircleCollider>(c => c.Radius = radius);
        var at = root.ToLocal(node.Position);
        obstacles.Add(new(at.X, at.Y), 0, default, radius);
    }

    /// <summary>Reports a wall of a ready-made map, so that gaps beside it are closed too.</summary>
    public void Mind(BoxCollider wall) => obstacles.Add(root.ToLocal(wall.Node.Position).AsVector2(), wall.Node.Angles.Z - root.Angles.Z, wall.Size / 2);

    // ---- created from the plan ----

    void LayGround(string name, Vector2 size)
    {
        for (float x = -size.X / 2; x < size.X / 2; x += Piece)
        for (float y = -size.Y / 2; y < size.Y / 2; y += Piece)
        {
            var middle = new Vector2(x, y) + new Vector2(Piece / 2);
            string part = $"{name} {x} {y}";
            Floor.Register(part, floor => paint.Paint(floor, middle));
            new Node("Ground", scenery) { LocalPosition = new(middle, 0) }.Add<Floor>(f =>
                (f.PainterName, f.Size, f.PixelsPerUnit) = (part, new(Piece), Materials.Sharp)
            );
        }
    }

    void BuildHouses(Plan from, Random dice, Func<Vector2, bool> wanted)
    {
        int longest = theme.Houses.Longest;
        foreach (var (x, y, width, height) in Plan.Rectangles(from.Columns, from.Rows, IsHouse, longest, longest))
        {
            Sides fronts = 0;
            for (int i = 0; i < width; i++)
            {
                if (Faces(x + i, y + height))
                    fronts |= Sides.North;
                if (Faces(x + i, y - 1))
                    fronts |= Sides.South;
            }
            for (int i = 0; i < height; i++)
            {
                if (Faces(x - 1, y + i))
                    fronts |= Sides.West;
                if (Faces(x + width, y + i))
                    fronts |= Sides.East;
            }
            var size = new Vector2(width, height) * Plan.Cell;
            var middle = from.Corner(x, y) + size / 2;
            int step = 0;
            while (houses.Any(other => other.Step == step && Touch(middle - other.Middle, (size + other.Size) / 2)))
                step++;
            houses.Add((middle, size, step));
            Stand(theme.Houses.Model(size.X - .04f, size.Y - .04f, fronts, hour.Lit, dice.Next(24)), middle, 0, 1, -step * theme.Houses.Uneven);
        }

        bool IsHouse(int x, int y) => from[x, y] == '#' && wanted(from.Middle(x, y));
        bool Faces(int x, int y) => from[x, y] is not ('#' or ' ');
        static bool Touch(Vector2 apart, Vector2 reach) => MathF.Abs(apart.X) < reach.X + .1f && MathF.Abs(apart.Y) < reach.Y + .1f;
    }

    // Only low things, because yards lie in front of open ground on the screen.
    void BuildYards((float X, float Y)[] gateways)
    {
        for (int y = 0; y < plan.Rows; y++)
        for (int x = 0; x < plan.Columns; x++)
        {
            if (plan[x, y] != ',')
                continue;
            var at = plan.Middle(x, y);
            EachShore(
                x,
                y,
                (edge, turn) =>
                {
                    if (!gateways.Any(way => Vector2.Distance(new(way.X, way.Y), edge) < Gateway))
                        Stand(theme.Edge, edge, turn, 1, 0);
                }
            );
            if (random.Next(3) == 0)
                Stand(
                    theme.InYards[random.Next(theme.InYards.Length)],
                    at + new Vector2(random.NextSingle() - .5f, random.NextSingle() - .5f),
                    random.Next(4) * 90 + random.Next(-15, 16),
                    1,
                    0
                );
        }
    }

    void BuildShores()
    {
        if (!plan.Rectangles(c => c == '~').Any())
            return;
        new Node("Water", scenery) { LocalPosition = new(0, 0, 1.1f) }.Add<Floor>(f =>
            (f.IsWater, f.Size, f.Tint) = (true, plan.Size + new Vector2(40), theme.Water)
        );
        for (int y = 0; y < plan.Rows; y++)
        for (int x = 0; x < plan.Columns; x++)
        {
            if (plan[x, y] != '~')
                continue;
            EachShore(x, y, (edge, turn) => Stand(IsPlanks(edge, turn) ? "pier_piles" : theme.Bank, edge, turn, 1, 0), all: true);
            if (theme.Rail != "")
                EachShore(x, y, (edge, turn) => Stand(theme.Rail, edge, turn, 1, 0));
        }
    }

    bool IsPlanks(Vector2 edge, float turn)
    {
        var beyond = (edge + new Vector2(-MathF.Sin(turn * MathF.PI / 180), MathF.Cos(turn * MathF.PI / 180)) + plan.Size / 2) / Plan.Cell;
        return plan[(int)beyond.X, (int)beyond.Y] == 'w';
    }

    // Calls the function for each side of a cell that borders on open ground, facing it.
    void EachShore(int x, int y, Action<Vector2, float> build, bool all = false)
    {
        foreach (var (dx, dy, turn) in (ReadOnlySpan<(int, int, float)>)[(0, 1, 0), (-1, 0, 90), (0, -1, 180), (1, 0, 270)])
            if (plan.IsOpen(x + dx, y + dy) || all && plan[x + dx, y + dy] is '#' or ',')
                build(plan.Middle(x, y) + new Vector2(dx, dy), turn);
    }

    void BuildWalls()
    {
        foreach (var (kinds, low, before) in (ReadOnlySpan<(string, bool, float)>)[("#", false, theme.Houses.Before), (",~ ", true, 0)])
        foreach (var (x, y, width, height) in plan.Rectangles(kinds.Contains))
            Wall(plan.Corner(x, y) + new Vector2(width, height) * Plan.Cell / 2, new Vector2(width, height) * Plan.Cell + new Vector2(before * 2), low);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Wall(new(side * (plan.Size.X + Outside) / 2, 0), new(Outside, plan.Size.Y + 2 * Outside));
            Wall(new(0, side * (plan.Size.Y + Outside) / 2), new(plan.Size.X, Outside));
        }
    }

    // ---- parts ----

    void Wall(Vector2 center, Vector2 size, bool low = false)
    {
        AddCollider("Wall", center, 0, size, low);
        obstacles.Add(center, 0, size / 2);
    }

    void AddCollider(string name, Vector2 center, float turn, Vector2 size, bool low)
    {
        var node = new Node(name, walls) { LocalPosition = new(center, 0), LocalAngles = new(0, 0, turn) };
        AsWall(node, stopsShots: !low);
        node.Add<BoxCollider>(c => c.Size = size);
    }

    static void AsWall(Node node, bool stopsShots = false, bool stopsMissiles = false)
    {
        node.Layer = stopsShots ? GameConstVal.StaticMapLayer : GameConstVal.StaticMapLayer2;
        if (stopsShots || stopsMissiles)
            node.Tag = GameConstVal.MapTag;
    }

    void Mark(Vector2 at, float turn, Action<GroundPaint> what)
    {
        paint.Frame = SKMatrix.CreateTranslation(at.X, at.Y).PreConcat(SKMatrix.CreateRotationDegrees(turn));
        what(paint);
    }

    // Models stand on y = 0 and look along z. Those near each other are drawn in one batch.
    void Stand(string shape, Vector2 at, float turn, float size, float height)
    {
        if (!Models.Exists(shape))
            throw new InvalidDataException($"There is no model {shape}");
        var part = ((int)MathF.Floor(at.X / 7), (int)MathF.Floor(at.Y / 7));
        if (!still.TryGetValue(part, out var gathering))
            new Node("Things", scenery).Add<StaticBatchRenderer>(s => (s.Batch, s.Tint) = (still[part] = gathering = new(), SceneryTint));
        gathering!.Add(
            shape,
            Matrix4x4.CreateScale(size)
                * Matrix4x4.CreateFromQuaternion(Rotations.FromEuler(new(-90, 0, 0)))
                * Matrix4x4.CreateRotationZ(turn * MathF.PI / 180)
                * Matrix4x4.CreateTranslation(new(at, -height))
        );
    }
}
