namespace Vornic.Engine;

/// <summary>A text in the scene that faces the camera.</summary>
public sealed class WorldText : Renderer
{
    public string Text { get; set; } = "";

    /// <summary>The text's language, for the shapes of Chinese characters, as in <see cref="Engine.Text.FontLanguage"/>.</summary>
    public string FontLanguage { get; set; } = "";
    public float Height { get; set; } = .4f;

    /// <summary>The approximate width of the text. Chinese, Japanese and Korean characters are as wide as they are high.</summary>
    public float Width => Height * Text.Sum(sign => sign < 0x1100 ? .55f : 1);
    internal override (Vector3, float) BoundingSphere => (default, Height * MathF.Max(1, Text.Length * .4f));
}
