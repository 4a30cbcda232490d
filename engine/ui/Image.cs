namespace Vornic.Engine;

public enum FillDirection
{
    None,
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,
    Clockwise,
}

public sealed class Image : Graphic
{
    /// <summary>The sprite that the image shows; null for none.</summary>
    public Sprite? Sprite { get; set; }
    public FillDirection FillDirection { get; set; }
    public float FillAmount { get; set; } = 1;

    /// <summary>Whether the image keeps the sprite's aspect ratio, even if it then doesn't fill its rectangle.</summary>
    public bool KeepsAspectRatio { get; set; }

    /// <summary>Gives the image the sprite's own size.</summary>
    public void ResizeToSprite()
    {
        if (Sprite != null)
            Area.Size = new(Sprite.Width, Sprite.Height);
    }

    internal override void Draw(UIRenderer renderer)
    {
        if (Sprite != null)
            renderer.DrawImage(this, Sprite);
    }
}
