namespace Vornic.Engine;

/// <summary>A flat picture by name: painted by a recipe, or a picture taken of a model.</summary>
public sealed class Sprite(string name)
{
    public string Name { get; } = name;
    public int Width { get; internal set; } = 128;
    public int Height { get; internal set; } = 128;
}

public static class Sprites
{
    /// <summary>The picture of that name, or null where nobody paints one.</summary>
    public static Sprite? Find(string name) => null;
    public static bool Exists(string name) => false;
}
