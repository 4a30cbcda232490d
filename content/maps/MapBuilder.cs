using System.Reflection;
using Vornic;

namespace Vornic.Content;

/// <summary>What the maps of one scene have in common to look at: the paint of the ground, the houses, what closes the way below the hero, and the barriers and cars of a roadblock.</summary>
sealed record Theme(string Floor, string[] Houses, string[] Low, string Barrier, string[] Cars);

/// <summary>
/// Builds the ground of a stage from a plan of blocks, 32 units each way, the first line being the far end:
/// <c>s</c> street, <c>n</c> narrow lane, <c>o</c> open square, <c>.</c> houses. Neighbours are joined by themselves, houses close what is left,
/// and a street that ends at the edge goes on behind a roadblock. x runs to the right of the screen and y up it, from the middle of the plan.
/// </summary>
sealed class MapBuilder
{
    const float Block = 32, Half = Block / 2, HouseHalf = 3, HouseStep = 6.4f, Outside = 24;
    // The street runs up the screen, which looks a little to the right of the plane's y axis.
    const float Turned = -30;

    /// <summary>Half the size of what can't be walked through, across and along; a single number is a round one. Looked up by how the name begins.</summary>
    static readonly (string Name, float Across, float Along)[] footprints =
    [
        ("car", .85f, 1.95f), ("taxi", .85f, 1.95f), ("barrier", 1.1f, .28f), ("tree", .35f, 0), ("lamp", .15f, 0), ("crate", .45f, .45f), ("drum", .36f, 0), ("house", HouseHalf, HouseHalf),
    ];

    readonly Node root = new() { LocalAngles = new(0, 0, Turned) };
    readonly Node scenery, walls;
    readonly Theme theme;
    readonly string[] plan;
    readonly HashSet<(int, int)> built = [];
    readonly Random random;
    int placed;

    public MapBuilder(int stage, Theme theme, params string[] plan)
    {
        (this.theme, this.plan, random) = (theme, plan, new(stage));
        root.Add<PathInit>();
        scenery = new("Scenery", root);
        walls = new("Walls", root);
        new Node("BornPos", root);
        var objectives = new Node("TaskNode", root);
        foreach (var row in Objectives.Of(stage)) Objectives.Add(row, objectives);
        for (int row = 0; row < plan.Length; row++)
            for (int column = 0; column < plan[row].Length; column++) BuildBlock(column, row);
        CloseEdges();
    }

    public static implicit operator Node(MapBuilder map) => map.root;

    // ---- what a stage adds ----

    /// <summary>Where the hero may start. The first place also takes back strays.</summary>
    public MapBuilder Start(float x, float y)
    {
        var first = root.Find("BornPos")!;
        if (placed++ == 0) first.LocalPosition = new(x, y, 0);
        else new Node("BornPos", first) { LocalPosition = new Vector3(x, y, 0) - first.LocalPosition };
        return this;
    }

    /// <summary>A thing that stands in the way, looking up the screen, turned by degrees to the left.</summary>
    public MapBuilder Put(string shape, float x, float y, float turn = 0)
    {
        var node = Show(shape, x, y, turn);
        foreach (var (name, across, along) in footprints)
            if (shape.StartsWith(name))
            {
                AsWall(node);
                if (along == 0) node.Add<CircleCollider>(c => c.Radius = across);
                else node.Add<BoxCollider>(c => c.Size = new Vector2(across, along) * 2);
                break;
            }
        return this;
    }

    /// <summary>Crystals for the objective that guards them.</summary>
    public MapBuilder Crystals(float health, params (float X, float Y)[] places)
    {
        var guard = root.Find("TaskNode")!.Children.First(node => node.Get<KillMonstersGuardCrystalMode>() != null || node.Get<CountDownGuardCrystalMode>() != null);
        var group = new Node("Crystals", guard);
        group.Add<CrystalCtrl>();
        foreach (var (x, y) in places)
        {
            var crystal = new Node("Crystal", group) { LocalPosition = new(x, y, 0) };
            crystal.Add<NormalCrystal>(c => c.MaxHp = health);
            crystal.Add<CircleCollider>(c => { c.Radius = 1.3f; c.IsTrigger = true; });
            new Node("HpNode", crystal) { LocalPosition = new(0, 0, -2.4f) };
            var looks = new Node("Collision", crystal);
            AsWall(looks);
            looks.Add<CircleCollider>(c => c.Radius = .7f);
            Model("generator_broken", new Node("Broken", looks) { Active = false });
            Model("generator", new Node("Unbroken ", looks));
        }
        return this;
    }

    // ---- blocks ----

    char At(int column, int row) => row >= 0 && row < plan.Length && column >= 0 && column < plan[row].Length ? plan[row][column] : '.';
    static bool IsOpen(char kind) => kind != '.';
    static float Width(char kind) => kind switch { 'o' => 15, 'n' => 6, _ => 10 };

    void BuildBlock(int column, int row)
    {
        char kind = At(column, row);
        Vector2 center = new((column - (plan[row].Length - 1) / 2f) * Block, ((plan.Length - 1) / 2f - row) * Block);
        if (!IsOpen(kind)) { Wall(center, new(Block)); return; }

        bool up = IsOpen(At(column, row - 1)), down = IsOpen(At(column, row + 1)), left = IsOpen(At(column - 1, row)), right = IsOpen(At(column + 1, row));
        // A street goes on beyond the map where it would end.
        bool across = (left || right) && !up && !down, along = !left && !right;
        bool blockedUp = along && !up && kind != 'o', blockedDown = along && !down && kind != 'o';
        if (kind == 'o') Ground("_square", center);
        else Lanes(center, up || along || (down && !left && !right), left || across, down || along || (up && !left && !right), right || across);
        if (blockedUp) { Ground("", center + new Vector2(0, Block)); Roadblock(center + new Vector2(0, Half - 1), Width(kind)); }
        if (blockedDown) { Ground("", center - new Vector2(0, Block)); Roadblock(center - new Vector2(0, Half - 1), Width(kind)); }

        float open = Width(kind), depth = Half - open, middle = open + depth / 2;
        Side(new(-1, 0), left);
        Side(new(1, 0), right);
        Side(new(0, 1), up || blockedUp);
        Side(new(0, -1), down || blockedDown);

        void Side(Vector2 way, bool isOpen)
        {
            Vector2 along = new(-way.Y, way.X);
            if (!isOpen) Wall(center + way * middle, Vector2.Abs(way) * depth + Vector2.Abs(along) * Block);
            else foreach (int side in (ReadOnlySpan<int>)[-1, 1]) Wall(center + way * middle + along * side * middle, new(depth));
            for (float t = -2 * HouseStep; t < Half; t += HouseStep)
                if (!isOpen || MathF.Abs(t) > open) Row(center + way * (open + HouseHalf) + along * t, way);
        }
    }

    // Houses would hide the hero where they stand below him on the screen: there something low closes the way.
    void Row(Vector2 at, Vector2 way)
    {
        if (!built.Add(((int)MathF.Round(at.X / 4), (int)MathF.Round(at.Y / 4)))) return;
        if (way.Y < 0) Show(Any(theme.Low), at.X, at.Y + HouseHalf - .5f, 0);
        else Show(Any(theme.Houses), at.X, at.Y, way.X * 90 + (way.Y > 0 ? 180 : 0));
    }

    void Roadblock(Vector2 at, float halfWidth)
    {
        Wall(at + new Vector2(0, MathF.Sign(at.Y) * .5f), new(halfWidth * 2, 1.4f));
        for (float x = -halfWidth + 1.2f; x < halfWidth; x += 2.4f) Show(theme.Barrier, at.X + x, at.Y, random.Next(-6, 7));
        for (float x = -halfWidth + 2; x < halfWidth; x += 5) Show(Any(theme.Cars), at.X + x + random.Next(-1, 2), at.Y + MathF.Sign(at.Y) * 3.2f, 90 + random.Next(-25, 26));
        // The street beyond can be seen, not reached.
        for (float y = HouseStep / 2 + 1; y < Half + 4; y += HouseStep)
            foreach (int side in (ReadOnlySpan<int>)[-1, 1]) Row(at + new Vector2(side * (halfWidth + HouseHalf), MathF.Sign(at.Y) * y), new(side, 0));
    }

    // Nobody comes in from beyond the map.
    void CloseEdges()
    {
        float width = plan.Max(row => row.Length) * Block, height = plan.Length * Block;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Wall(new(side * (width + Outside) / 2, 0), new(Outside, height + 2 * Outside));
            Wall(new(0, side * (height + Outside) / 2), new(width, Outside));
        }
    }

    // ---- pieces ----

    string Any(string[] shapes) => shapes[random.Next(shapes.Length)];

    /// <summary>The paint whose lanes, turned by quarters to the left, lead where the ways do.</summary>
    void Lanes(Vector2 center, params ReadOnlySpan<bool> ways)
    {
        int wanted = 0;
        for (int i = 0; i < 4; i++) if (ways[i]) wanted |= 1 << i;
        foreach (var (paint, lanes) in (ReadOnlySpan<(string, int)>)[("", 0b0101), ("_bend", 0b0011), ("_tee", 0b0111), ("_cross", 0b1111)])
            for (int quarters = 0; quarters < 4; quarters++)
                if (((lanes << quarters | lanes >> 4 - quarters) & 15) == wanted) { Ground(paint, center, quarters * 90); return; }
    }

    void Ground(string paint, Vector2 center, float turn = 0) =>
        new Node("Ground", scenery) { LocalPosition = new(center, 0), LocalAngles = new(0, 0, turn) }.Add<Floor>(f => { f.Paint = theme.Floor + paint; f.Size = new(Block); });

    void Wall(Vector2 center, Vector2 size)
    {
        var node = new Node("Wall", walls) { LocalPosition = new(center, 0) };
        AsWall(node);
        node.Add<BoxCollider>(c => c.Size = size);
    }

    static void AsWall(Node node)
    {
        node.Layer = GameConstVal.StaticMapLayer;
        node.Tag = GameConstVal.MapTag;
    }

    Node Show(string shape, float x, float y, float turn)
    {
        var node = new Node(shape, scenery) { LocalPosition = new(x, y, 0), LocalAngles = new(0, 0, turn) };
        Model(shape, node);
        return node;
    }

    // Models are made standing on y = 0 and looking along z.
    static void Model(string shape, Node parent) => new Node("Model", parent) { LocalAngles = new(-90, 0, 0) }.Add<Model>(m => m.Shape = shape);
}

/// <summary>The objectives of the stages, as the table beside the maps has them: its columns are the fields of their kinds.</summary>
static class Objectives
{
    static readonly Dictionary<string, string>[] rows = Read();

    static Dictionary<string, string>[] Read()
    {
        string[][] lines = [.. File.ReadLines(Path.Combine(AppContext.BaseDirectory, "maps", "Objectives.csv")).Select(line => line.Split(','))];
        return [.. lines.Skip(1).Select(cells => lines[0].Zip(cells).ToDictionary(pair => pair.First, pair => pair.Second))];
    }

    public static IEnumerable<Dictionary<string, string>> Of(int stage) => rows.Where(row => row["stage"] == stage.ToString());

    public static void Add(Dictionary<string, string> row, Node parent)
    {
        var kind = typeof(BaseTaskMode).Assembly.GetType("Vornic." + row["kind"]) ?? throw new InvalidDataException($"Objectives.csv: there is no kind {row["kind"]}");
        var objective = new Node(row["kind"], parent).Add(kind);
        foreach (var (column, cell) in row)
            if (cell.Length > 0 && kind.GetField(column) is { } field) field.SetValue(objective, Value(field, cell));
    }

    static object Value(FieldInfo field, string cell) =>
        field.FieldType == typeof(int) ? Parse.Int(cell)
        : field.FieldType == typeof(float) ? Parse.Float(cell)
        : field.FieldType.IsEnum ? Enum.Parse(field.FieldType, cell)
        : cell.Split(';').Select(Parse.Int).ToList();
}
