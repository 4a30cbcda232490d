namespace Vornic.Engine;

/// <summary>
/// Draws the widgets below it, in the order of <see cref="Order"/>. Canvases with an order below 0 are drawn behind the scene.
/// A root canvas, which has no other canvas above it, takes its size from the screen and positions its own node. All canvases share one space:
/// the screen is 10 units high, and its centre is at the camera's x and y, or at 0 without a camera. So the
/// <see cref="Node.Position"/> of a widget can be given to a widget of any other canvas.
/// </summary>
public sealed class Canvas : Component
{
    const float UnitsHigh = 10;

    static readonly List<Canvas> enabledCanvases = [];
    static bool sorted;

    int order;
    Camera? camera;
    float matchHeight;
    Vector2 reference = new(1080, 1920);

    public int Order
    {
        get => order;
        set
        {
            order = value;
            HasOwnOrder = true;
            sorted = false;
        }
    }

    /// <summary>Whether a canvas below another one is drawn by its own order, and not among its siblings. Setting <see cref="Order"/> turns this on.</summary>
    public bool HasOwnOrder { get; set; }

    /// <summary>The camera whose viewport the canvas fills; null for the whole screen.</summary>
    public Camera? Camera
    {
        get => camera;
        set
        {
            camera = value;
            Refit();
        }
    }
    public Vector2 ReferenceSize
    {
        get => reference;
        set
        {
            reference = value;
            Refit();
        }
    }

    /// <summary>How the canvas is scaled to the screen: 0 fits its reference width, 1 its reference height.</summary>
    public float MatchHeight
    {
        get => matchHeight;
        set
        {
            matchHeight = value;
            Refit();
        }
    }
    public bool TakesTouches { get; set; } = true;

    /// <summary>Whether there is no other canvas above this one.</summary>
    internal bool IsRoot => ParentCanvas == null;
    Canvas? parentCanvas;
    bool parentIsKnown,
        wasRoot;
    Canvas? ParentCanvas
    {
        get
        {
            if (!parentIsKnown)
            {
                parentIsKnown = true;
                parentCanvas = Node.Parent?.GetAbove<Canvas>();
            }
            return parentCanvas;
        }
    }
    internal Canvas RootCanvas => ParentCanvas?.RootCanvas ?? this;
    internal bool IsDrawnSeparately => HasOwnOrder || IsRoot;

    // The values that the last layout was made for.
    Vector4 frame;
    Vector3 center;
    float scale;

    /// <summary>The size of a widget unit in the space that all canvases share.</summary>
    internal float Scale
    {
        get
        {
            Node.Area?.UpdateRectangle();
            return scale;
        }
    }

    /// <summary>The part of the screen that the canvas fills, in pixels from the lower left corner: x, y, width, height.</summary>
    internal Vector4 Frame
    {
        get
        {
            var view = camera.IsAlive() ? camera.Viewport : new(0, 0, 1, 1);
            return view * new Vector4(Screen.Width, Screen.Height, Screen.Width, Screen.Height);
        }
    }

    Vector3 Center => camera.IsAlive() ? camera.Node.Position with { Z = 0 } : default;

    internal Vector2 Fit()
    {
        if (Node.IsTemplate)
            return reference; // a template has no screen yet
        frame = Frame;
        center = Center;
        var (width, height) = (MathF.Max(1, frame.Z), MathF.Max(1, frame.W));
        float pixels = MathF.Pow(width / reference.X, 1 - matchHeight) * MathF.Pow(height / reference.Y, matchHeight);
        scale = UnitsHigh * pixels / height;
        Node.LocalScale = new(scale);
        Node.SetPositionByLayout(center);
        return new(width / pixels, height / pixels);
    }

    void Refit()
    {
        if (Node?.Area is { } area)
            area.Invalidate();
    }

    /// <summary>Checks whether there is another canvas above this one now. If so, this one becomes an ordinary widget.</summary>
    void Recheck()
    {
        parentIsKnown = false;
        if (IsRoot == wasRoot)
            return;
        wasRoot = IsRoot;
        sorted = false;
        if (!IsRoot)
            Node.LocalScale = Vector3.One;
        Refit();
    }

    internal static void ParentChanged(Node node)
    {
        node.Area?.Canvas?.Recheck();
        foreach (var child in node.LiveChildren)
            ParentChanged(child);
    }

    private protected override void SwitchedOn()
    {
        enabledCanvases.Add(this);
        parentIsKnown = sorted = false;
        wasRoot = IsRoot;
        (Node.Area ?? Node.Add<Area>()).Canvas = this;
        Refit();
    }

    private protected override void SwitchedOff()
    {
        enabledCanvases.Remove(this);
        if (Node.Area != null)
            Node.Area.Canvas = null;
    }

    /// <summary>Converts the space that all canvases share to pixels: multiply by Z, then add X and Y.</summary>
    internal Vector3 ToPixels()
    {
        var f = Frame;
        var middle = Center;
        float by = f.W / UnitsHigh;
        return new(f.X + f.Z / 2 - middle.X * by, f.Y + f.W / 2 - middle.Y * by, by);
    }

    /// <summary>The enabled canvases in drawing order.</summary>
    internal static List<Canvas> Ordered()
    {
        foreach (var canvas in enabledCanvases)
        {
            canvas.Recheck();
            if (
                canvas.IsRoot
                && (
                    canvas.frame != canvas.Frame
                    || canvas.center != canvas.Center
                    || canvas.Node.LocalScale.X != canvas.scale
                    || canvas.Node.LocalPosition != canvas.center
                )
            )
                canvas.Refit();
        }
        if (sorted)
            return enabledCanvases;
        sorted = true;
        // A stable sort: with equal order, the one that was enabled last is on top.
        var byOrder = enabledCanvases.OrderBy(c => c.order).ToArray();
        enabledCanvases.Clear();
        enabledCanvases.AddRange(byOrder);
        return enabledCanvases;
    }

    static Canvas() => Host.Ended += Reset;

    static void Reset()
    {
        enabledCanvases.Clear();
        sorted = false;
    }
}

/// <summary>Fades all widgets on its node and below it, or keeps touches from them.</summary>
public sealed class WidgetGroup : Component
{
    public float Alpha { get; set; } = 1;
    public bool TakesTouches { get; set; } = true;

    private protected override void SwitchedOn() => Area.Group = this;

    private protected override void SwitchedOff()
    {
        if (Node.Area != null)
            Node.Area.Group = null;
    }
}
