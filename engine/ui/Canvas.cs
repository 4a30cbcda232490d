namespace Vornic.Engine;

/// <summary>
/// Draws the widgets below its node. Canvases are drawn in the order of <see cref="Order"/>, and those with an order below 0 behind the scene.
/// A root canvas, which isn't inside another one, takes its size from the screen and positions its own node. All canvases share one space:
/// the screen is 10 units high, and its centre is at the camera's x and y, or at 0 without a camera. So the
/// <see cref="Node.Position"/> of a widget can be given to a widget of any other canvas.
/// </summary>
public sealed class Canvas : Component
{
    const float ScreenHeightInUnits = 10;

    /// <summary>The size of the screen, in pixels, on which a widget unit is one pixel.</summary>
    static readonly Vector2 referenceSize = new(1080, 1920);

    static readonly List<Canvas> enabledCanvases = [];
    static bool isSorted;

    int order;
    Camera? camera;
    float heightFitWeight;

    public int Order
    {
        get => order;
        set
        {
            order = value;
            HasOwnOrder = true;
            isSorted = false;
        }
    }

    /// <summary>Whether a canvas inside another one is drawn by its own order, and not together with the widgets around it. Setting <see cref="Order"/> turns this on.</summary>
    public bool HasOwnOrder { get; set; }

    /// <summary>The camera whose viewport the canvas fills; null for the whole screen.</summary>
    public Camera? Camera
    {
        get => camera;
        set
        {
            camera = value;
            InvalidateLayout();
        }
    }

    /// <summary>How the canvas is scaled to the screen: 0 fits its reference width, 1 its reference height, and a value between them mixes both.</summary>
    public float HeightFitWeight
    {
        get => heightFitWeight;
        set
        {
            heightFitWeight = value;
            InvalidateLayout();
        }
    }

    /// <summary>Whether the widgets that the canvas draws can take touches.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>Whether this canvas isn't inside another one.</summary>
    internal bool IsRoot => ParentCanvas == null;
    Canvas? parentCanvas;
    bool isParentKnown,
        wasRoot;
    Canvas? ParentCanvas
    {
        get
        {
            if (!isParentKnown)
            {
                isParentKnown = true;
                parentCanvas = Node.Parent?.GetAbove<Canvas>();
            }
            return parentCanvas;
        }
    }
    internal Canvas RootCanvas => ParentCanvas?.RootCanvas ?? this;
    internal bool IsDrawnSeparately => HasOwnOrder || IsRoot;

    // The part of the screen and the centre to which the canvas was last fitted.
    Vector4 fittedRectangle;
    Vector3 fittedCenter;
    float unitScale;

    /// <summary>The size of a widget unit in the space that all canvases share. Only a root canvas has it.</summary>
    internal float UnitScale
    {
        get
        {
            Node.Area?.UpdateRectangle();
            return unitScale;
        }
    }

    /// <summary>The part of the screen that a root canvas fills, in pixels: the lower left corner's x and y, the width and the height.</summary>
    internal Vector4 PixelRectangle
    {
        get
        {
            var view = camera.IsAlive() ? camera.Viewport : new(0, 0, 1, 1);
            return view * new Vector4(Screen.Width, Screen.Height, Screen.Width, Screen.Height);
        }
    }

    Vector3 ViewCenter => camera.IsAlive() ? camera.Node.Position with { Z = 0 } : default;

    internal void FitToViewport(out Vector2 size)
    {
        if (Node.IsTemplate)
        {
            size = referenceSize; // a template isn't on any screen
            return;
        }
        fittedRectangle = PixelRectangle;
        fittedCenter = ViewCenter;
        var (width, height) = (MathF.Max(1, fittedRectangle.Z), MathF.Max(1, fittedRectangle.W));
        float pixels = MathF.Pow(width / referenceSize.X, 1 - heightFitWeight) * MathF.Pow(height / referenceSize.Y, heightFitWeight);
        unitScale = ScreenHeightInUnits * pixels / height;
        Node.LocalScale = new(unitScale);
        Node.SetPositionByLayout(fittedCenter);
        size = new(width / pixels, height / pixels);
    }

    void InvalidateLayout()
    {
        if (Node?.Area is { } area)
            area.Invalidate();
    }

    /// <summary>Checks whether the canvas has moved into or out of another one. Inside another one it is laid out like any widget.</summary>
    void RecheckParent()
    {
        isParentKnown = false;
        if (IsRoot == wasRoot)
            return;
        wasRoot = IsRoot;
        isSorted = false;
        if (!IsRoot)
            Node.LocalScale = Vector3.One;
        InvalidateLayout();
    }

    internal static void OnParentChanged(Node node)
    {
        node.Area?.Canvas?.RecheckParent();
        foreach (var child in node.LiveChildren)
            OnParentChanged(child);
    }

    private protected override void BeforeEnable()
    {
        enabledCanvases.Add(this);
        isParentKnown = isSorted = false;
        wasRoot = IsRoot;
        (Node.Area ?? Node.Add<WidgetArea>()).Canvas = this;
        InvalidateLayout();
    }

    private protected override void BeforeDisable()
    {
        enabledCanvases.Remove(this);
        if (Node.Area != null)
            Node.Area.Canvas = null;
    }

    /// <summary>How to convert a position in the space that all canvases share to pixels: multiply it by Z, then add X and Y.</summary>
    internal Vector3 GetPixelTransform()
    {
        var f = PixelRectangle;
        var middle = ViewCenter;
        float by = f.W / ScreenHeightInUnits;
        return new(f.X + f.Z / 2 - middle.X * by, f.Y + f.W / 2 - middle.Y * by, by);
    }

    /// <summary>Returns the enabled canvases in drawing order. Those whose screen or parent has changed are marked for a new layout first.</summary>
    internal static List<Canvas> UpdateAndGetInDrawingOrder()
    {
        foreach (var canvas in enabledCanvases)
        {
            canvas.RecheckParent();
            if (
                canvas.IsRoot
                && (
                    canvas.fittedRectangle != canvas.PixelRectangle
                    || canvas.fittedCenter != canvas.ViewCenter
                    || canvas.Node.LocalScale.X != canvas.unitScale
                    || canvas.Node.LocalPosition != canvas.fittedCenter
                )
            )
                canvas.InvalidateLayout();
        }
        if (isSorted)
            return enabledCanvases;
        isSorted = true;
        // A stable sort: of canvases with the same order, the one that was enabled last is on top.
        var byOrder = enabledCanvases.OrderBy(c => c.order).ToArray();
        enabledCanvases.Clear();
        enabledCanvases.AddRange(byOrder);
        return enabledCanvases;
    }

    static Canvas() => Host.Ended += ClearStaticState;

    static void ClearStaticState()
    {
        enabledCanvases.Clear();
        isSorted = false;
    }
}

/// <summary>Sets the opacity of all widgets on its node and below it, can hide them until an image is ready, and can keep touches from them.</summary>
public sealed class WidgetGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>The group is hidden while this image is still being made, since the frame around it would be empty. Null if it waits for none.</summary>
    public Image? AwaitedImage { get; set; }
    public bool TakesTouches { get; set; } = true;

    private protected override void BeforeEnable() => Area.Group = this;

    private protected override void BeforeDisable()
    {
        if (Node.Area != null)
            Node.Area.Group = null;
    }
}
