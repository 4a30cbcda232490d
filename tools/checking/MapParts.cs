using System.Runtime.CompilerServices;

namespace Vornic.Tools;

/// <summary>The components and node names on a stage's map, without scenery. Templates never change, so each map is searched only once.</summary>
sealed class MapParts
{
    static readonly ConditionalWeakTable<Node, MapParts> known = [];

    readonly Component[] parts;

    /// <summary>The number of active nodes with each name.</summary>
    readonly Dictionary<string, int> shown = [];

    public static MapParts Of(Node map) => known.GetValue(map, map => new(map));

    MapParts(Node map)
    {
        parts = [.. map.GetAll<Component>(includeInactive: true).Where(part => part.GetType().Assembly != typeof(Component).Assembly)];
        Count(map);
    }

    void Count(Node node)
    {
        shown[node.Name] = Shown(node.Name) + 1;
        foreach (var child in node.Children.Where(child => child.Active))
            Count(child);
    }

    public IReadOnlyList<Component> All => parts;

    public List<T> Get<T>() => [.. parts.OfType<T>()];

    public int Shown(string name) => shown.GetValueOrDefault(name);
}
