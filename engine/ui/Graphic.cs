namespace Vornic.Engine;

/// <summary>Base class of the widgets that draw something, like images and texts. A node has at most one.</summary>
public abstract class Graphic : Component
{
    /// <summary>The colour of a text, as 0xrrggbb. The colours of an image's sprite are multiplied by it.</summary>
    public uint Color { get; set; } = 0xffffff;
    public float Alpha { get; set; } = 1;

    /// <summary>Red, green, blue and alpha by which the widget's colour is multiplied. Effects change this and leave <see cref="Color"/> alone.</summary>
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
