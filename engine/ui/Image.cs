namespace Vornic.Engine;

/// <summary>In which direction more of an image is shown as its <see cref="Image.FillAmount"/> grows. With None, all of it is always shown.</summary>
public enum FillDirection
{
    None,
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,
    Clockwise,
}

/// <summary>A widget that shows a sprite, or only a part of it, as a progress bar does.</summary>
public sealed class Image : Graphic
{
    /// <summary>The sprite that the image shows; null for none.</summary>
    public Sprite? Sprite { get; set; }
    public FillDirection FillDirection { get; set; }

    /// <summary>How much of the image is shown, from 0 to 1, if it has a <see cref="FillDirection"/>.</summary>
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
