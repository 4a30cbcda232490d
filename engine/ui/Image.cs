namespace Vornic.Engine;

public enum Fill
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
    /// <summary>With null nothing is drawn.</summary>
    public Sprite? Sprite { get; set; }
    public Fill Fill { get; set; }
    public float FillAmount { get; set; } = 1;

    /// <summary>Keeps the sprite's aspect ratio inside the rectangle.</summary>
    public bool KeepsAspectRatio { get; set; }

    /// <summary>Sets the rectangle to the sprite's own size.</summary>
    public void FitSprite()
    {
        if (Sprite != null)
            Area.Size = new(Sprite.Width, Sprite.Height);
    }

    internal override void Draw(Painter painter)
    {
        if (Sprite != null)
            painter.DrawImage(this, Sprite);
    }
}
