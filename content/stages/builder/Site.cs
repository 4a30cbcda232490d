namespace Vornic.Content;

/// <summary>
/// A node of a stage on which things are placed, one per line: the stage itself, an objective or a group. x and y are always those of the map,
/// however deep the node is. New kinds of things are added as extension methods, like <see cref="Crystals"/>.
/// </summary>
class Site(Node node, MapBuilder map, Vector2 origin = default, float turned = 0)
{
    public Node Node { get; } = node;

    /// <summary>The map's builder, for scenery and walls that belong only to this stage.</summary>
    public MapBuilder Map { get; } = map;

    /// <summary>Adds an empty node, for code that looks for a child by its name.</summary>
    public Site Group(string name, float x = 0, float y = 0) => Adopt(new(name), x, y, 0);

    /// <summary>
    /// Adds a copy of a template, such as a gadget, a person or a helicopter. It faces up the screen, turned by an angle in degrees to the left.
    /// </summary>
    public Site Place(string template, float x, float y, float turn = 0, string? name = null)
    {
        var copy = (Templates.Find(template) ?? throw new InvalidDataException($"There is no template {template}")).Copy();
        copy.Name = name ?? copy.Name;
        return Adopt(copy, x, y, turn);
    }

    /// <summary>Adds a node that was created for this place.</summary>
    public Site Place(Node node, float x, float y, float turn = 0) => Adopt(node, x, y, turn);

    public Site Pickup(GameProp kind, float x, float y) => Place($"Prefabs/Prop/{HardLine.Loan(kind)}", x, y);

    /// <summary>Lays out hearts that stay until somebody needs them.</summary>
    public void Hearts(params ReadOnlySpan<(float X, float Y)> places)
    {
        foreach (var (x, y) in places)
            Pickup(GameProp.CureProp, x, y).With<TimedProp>(heart => heart.KeepTime = float.MaxValue);
    }

    /// <summary>Adds a zone that tells its id to waves and objectives when the hero enters it.</summary>
    public Site Zone(int id, float x, float y, float width, float height, string name = "TriggerNode")
    {
        var zone = Group(name, x, y);
        zone.Node.Layer = GameConstVal.OnlyMainRoleLayer;
        zone.Node.Add<TriggerEvent>(e => e.m_TriggerId = id);
        zone.Node.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new(width, height)));
        return zone;
    }

    /// <summary>Hides the node until the game's code shows it.</summary>
    public Site Hidden()
    {
        Node.Active = false;
        return this;
    }

    /// <summary>Sets fields of what was placed.</summary>
    public Site With<T>(Action<T> set)
        where T : Component
    {
        set(Node.GetBelow<T>(includeInactive: true) ?? throw new InvalidDataException($"'{Node.Name}' has no {typeof(T).Name}"));
        return this;
    }

    Site Adopt(Node child, float x, float y, float turn)
    {
        child.SetParent(Node, keepWorldTransform: false);
        child.LocalPosition = new(Vector2.Transform(new Vector2(x, y) - origin, Matrix3x2.CreateRotation(-turned * MathF.PI / 180)), 0);
        child.LocalAngles = new(0, 0, turn - turned);
        return new(child, Map, new(x, y), turn);
    }
}
