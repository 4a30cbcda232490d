namespace Vornic.Engine;

/// <summary>A widget that is drawn. A node has at most one graphic.</summary>
public abstract class Graphic : Component
{
    public uint Color { get; set; } = 0xffffff;
    public float Alpha { get; set; } = 1;

    /// <summary>Red, green, blue and alpha by which the widget's colour is multiplied. Effects use this, so that they don't have to change <see cref="Color"/>.</summary>
    public Vector4 ColorMultiplier { get; set; } = Vector4.One;

    /// <summary>Whether the widget takes touches, and so keeps them from the widgets behind it.</summary>
    public bool TakesTouches { get; set; } = true;

    private protected override void BeforeEnable() => (Node.Area ?? Node.Add<WidgetArea>()).Graphic = this;

    private protected override void BeforeDisable()
    {
        if (Node.Area?.Graphic == this)
            Node.Area.Graphic = null;
    }

    internal abstract void Draw(UIRenderer renderer);
}
