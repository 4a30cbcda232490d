namespace Vornic.Content;

/// <summary>
/// A part of the camp that is shown and hidden as a whole. Its objects are drawn in one batch. They look south, towards the camera, unless they are
/// rotated.
/// </summary>
/// <param name="walls">The parent of the colliders of solid objects.</param>
/// <param name="wrecked">Whether objects are shown as wrecks, if they have such a model.</param>
sealed class Yard(Node node, Node? walls = null, bool wrecked = false)
{
    readonly StaticBatch things = node.Add<StaticBatchRenderer>().Batch = new();

    public Node Node => node;
    public bool Wrecked => wrecked;

    /// <param name="turn">The rotation in degrees to the left.</param>
    public Yard Put(string shape, float x, float y, float turn = 0, float size = 1, float stretch = 1)
    {
        if (!Models.Exists(shape))
            throw new InvalidDataException($"There is no model {shape}");
        var stand = Matrix4x4.CreateScale(size * stretch, size, size) * Matrix4x4.CreateFromQuaternion(Rotations.FromEuler(new(-90, 0, 0)));
        things.Add(
            wrecked ? Handiwork.WreckOf(shape) : shape,
            stand * Matrix4x4.CreateRotationZ(float.DegreesToRadians(180 + turn)) * Matrix4x4.CreateTranslation(x, y, 0)
        );
        return this;
    }

    /// <summary>Adds an object with a collider of this width and depth.</summary>
    public Yard Solid(string shape, float x, float y, Vector2 foot, float turn = 0, float size = 1)
    {
        if (walls != null)
            Block(walls, new(x, y), foot, turn);
        return Put(shape, x, y, turn, size);
    }

    /// <summary>Adds a collider that stops people, but not bullets.</summary>
    public static void Block(Node parent, Vector2 middle, Vector2 size, float turn = 0) =>
        new Node("Block", parent)
        {
            LocalPosition = new(middle, 0),
            LocalAngles = new(0, 0, turn),
            Layer = GameConstVal.StaticMapLayer2,
        }.Add<BoxCollider>(c => c.Size = size);

    /// <summary>Adds a node at a place and height, for something that moves or shines.</summary>
    public Node Spot(string name, float x, float y, float height = 0) => new(name, node) { LocalPosition = new(x, y, -height) };

    /// <summary>Adds a separate model that looks south.</summary>
    public static Node Stand(Node on, string shape, string name = "Model")
    {
        var model = new Node(name, on) { LocalRotation = Rotations.FromEuler(new(0, 0, 180)) * Rotations.FromEuler(new(-90, 0, 0)) };
        model.Add<Model>(m => (m.ModelName, m.CastsShadow) = (shape, false));
        return model;
    }

    public Yard Emit(string recipe, float x, float y, float height, float size = 1)
    {
        var spot = Spot(recipe, x, y, height);
        spot.LocalScale = new(size);
        EffectParts.Burst(spot, recipe);
        return this;
    }

    /// <summary>Adds a light for the night. Wrecks have none.</summary>
    public Yard Light(float x, float y, float height, float strength = 3)
    {
        if (wrecked)
            return this;
        var spot = Spot("Light", x, y, height);
        spot.Add<PointLight>(l => (l.Color, l.Range) = (NightLamp.Color, 2.1f));
        EffectParts.Burst(spot, "lamp_glow", NightLamp.Color);
        spot.Add<NightLamp>(l => l.Strength = strength);
        return this;
    }

    public Yard Lantern(float x, float y) => Put("camp_lantern", x, y).Light(x, y, CampThings.LanternHeight);
}
