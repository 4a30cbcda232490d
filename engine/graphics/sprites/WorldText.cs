namespace Vornic.Engine;

/// <summary>Text in the scene; it faces the camera.</summary>
public sealed class WorldText : Renderer
{
    public string Text { get; set; } = "";
    public float Height { get; set; } = .4f;
    internal override (Vector3, float) BoundingSphere => (default, Height * MathF.Max(1, Text.Length * .4f));
}
