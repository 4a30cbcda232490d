using System.Reflection;

namespace Vornic.Engine;

/// <summary>Marks a static method that paints floors with a <see cref="FloorPainter"/>, and registers it under this name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class FloorPaintAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}

/// <summary>A flat piece of ground on its node's xy plane. Floors with the same painter, size and resolution share one texture.</summary>
[OutlivesHost]
public sealed class Floor : Renderer
{
    internal static readonly Dictionary<string, Action<FloorPainter>> Painters = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The name under which the method that paints the floor is registered, for example by its <see cref="FloorPaintAttribute"/>.</summary>
    public string PainterName { get; set; } = "";

    /// <summary>The floor's width and length in units.</summary>
    public Vector2 Size { get; set; } = new(32);

    /// <summary>The resolution of the floor's texture, in pixels per unit.</summary>
    public int PixelsPerUnit { get; set; } = 64;

    /// <summary>Whether the floor is drawn as moving water, in the colour of its tint, and not with a painted texture.</summary>
    public bool IsWater { get; set; }

    static readonly NameRegistry registeredNames = new("floor");

    /// <summary>Registers a method that paints floors.</summary>
    public static void Register(string name, Action<FloorPainter> painter)
    {
        registeredNames.Add(name, painter.Method);
        Painters[name] = painter;
    }

    internal override (Vector3, float) BoundingSphere => (default, Size.Length() / 2);

    public static void RegisterAll(Assembly assembly)
    {
        foreach (var (method, mark) in AttributedMethods.Find<FloorPaintAttribute>(assembly))
            Register(mark.Name, method.CreateDelegate<Action<FloorPainter>>());
    }
}
