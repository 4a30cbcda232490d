namespace Vornic.Engine;

/// <summary>A widget that is drawn. One a node.</summary>
public abstract class Graphic : Component
{
    public uint Color { get; set; } = 0xffffff;
    public float Alpha { get; set; } = 1;

    /// <summary>Red, green, blue and alpha that it is multiplied by when drawn: a second colour, for who must leave the first alone.</summary>
    public Vector4 Multiplier { get; set; } = Vector4.One;

    /// <summary>A finger on it goes no further down.</summary>
    public bool TakesTouches { get; set; } = true;

    private protected override void SwitchedOn() => (Node.Area ?? Node.Add<Area>()).Graphic = this;

    private protected override void SwitchedOff()
    {
        if (Node.Area?.Graphic == this)
            Node.Area.Graphic = null;
    }

    internal abstract void Draw(Painter painter);
}
