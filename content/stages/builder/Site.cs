namespace Vornic.Content;

/// <summary>
/// A node of a stage on which things are placed, a line each: the stage itself, an objective, a group.
/// x and y are always the map's, however deep the node lies. A new kind of thing brings its line as an extension, like <see cref="Crystals"/>.
/// </summary>
class Site(Node node, MapBuilder map, Vector2 origin = default, float turned = 0)
{
    public Node Node { get; } = node;

    /// <summary>For scenery and walls that only this stage has.</summary>
    public MapBuilder Map { get; } = map;

    /// <summary>An empty node, for rules that look for a child by its name.</summary>
    public Site Group(string name, float x = 0, float y = 0) => Adopt(new(name), x, y, 0);

    /// <summary>A copy of any template: a gadget, a person, a helicopter. It looks up the screen, turned by degrees to the left.</summary>
    public Site Place(string template, float x, float y, float turn = 0, string? name = null)
    {
        var copy = (Templates.Find(template) ?? throw new InvalidDataException($"There is no template {template}")).Copy();
        copy.Name = name ?? copy.Name;
        return Adopt(copy, x, y, turn);
    }

    /// <summary>The same for a node that was made for this place.</summary>
    public Site Place(Node node, float x, float y, float turn = 0) => Adopt(node, x, y, turn);

    public Site Pickup(GameProp kind, float x, float y) => Place($"Prefabs/Prop/{HardLine.Loan(kind)}", x, y);

    /// <summary>Tells its id to waves and objectives when the hero enters it.</summary>
    public Site Zone(int id, float x, float y, float width, float height, string name = "TriggerNode")
    {
        var zone = Group(name, x, y);
        zone.Node.Layer = GameConstVal.OnlyMainRoleLayer;
        zone.Node.Add<TriggerEvent>(e => e.m_TriggerId = id);
        zone.Node.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new(width, height)));
        zone.Node.Add<VisibilityProbe>(); // so that it knows when it is in view
        return zone;
    }

    /// <summary>Not there until a rule shows it.</summary>
    public Site Hidden()
    {
        Node.Active = false;
        return this;
    }

    /// <summary>Sets fields of what was placed.</summary>
    public Site With<T>(Action<T> set)
        where T : Component
    {
        set(Node.GetBelow<T>(hidden: true) ?? throw new InvalidDataException($"'{Node.Name}' has no {typeof(T).Name}"));
        return this;
    }

    Site Adopt(Node child, float x, float y, float turn)
    {
        child.SetParent(Node, keepPlace: false);
        child.LocalPosition = new(Vector2.Transform(new Vector2(x, y) - origin, Matrix3x2.CreateRotation(-turned * MathF.PI / 180)), 0);
        child.LocalAngles = new(0, 0, turn - turned);
        return new(child, Map, new(x, y), turn);
    }
}
