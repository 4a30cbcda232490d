namespace Vornic.Engine;

/// <summary>A widget that is drawn. One a node.</summary>
public abstract class Graphic : Component
{
    public uint Color { get; set; } = 0xffffff;
    public float Alpha { get; set; } = 1;
    /// <summary>A finger on it goes no further down.</summary>
    public bool TakesTouches { get; set; } = true;

    private protected override void SwitchedOn() => (Node.Area ?? Node.Add<Area>()).Graphic = this;
    private protected override void SwitchedOff() { if (Node.Area?.Graphic == this) Node.Area.Graphic = null; }

    internal abstract void Draw(Painter painter);
}

public enum Fill { None, FromLeft, FromRight, FromBottom, FromTop, Clockwise }

public sealed class Image : Graphic
{
    /// <summary>None draws nothing.</summary>
    public Sprite? Sprite { get; set; }
    public Fill Fill { get; set; }
    public float FillAmount { get; set; } = 1;
    /// <summary>Keeps the picture's proportions inside the rectangle.</summary>
    public bool KeepsShape { get; set; }
    /// <summary>Takes the picture's own size.</summary>
    public void FitSprite() { if (Sprite != null) Area.Size = new(Sprite.Width, Sprite.Height); }

    internal override void Draw(Painter painter) { if (Sprite != null) painter.Image(this, Sprite); }
}
