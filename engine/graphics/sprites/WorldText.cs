namespace Vornic.Engine;

/// <summary>A text in the scene that faces the camera.</summary>
public sealed class WorldText : Renderer
{
    public string Text { get; set; } = "";
    public float Height { get; set; } = .4f;
    internal override (Vector3, float) BoundingSphere => (default, Height * MathF.Max(1, Text.Length * .4f));
}
