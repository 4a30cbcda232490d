namespace Vornic.Engine;

/// <summary>
/// The rectangle of a widget. Anchors are fractions of the parent's rectangle. Where both anchors of an axis are the same,
/// <see cref="Size"/> is the size on that axis; else it is added to the distance between them. A unit is a pixel of a screen 1080 wide,
/// x to the right and y up. <see cref="Placement"/> has short forms for the usual positions.
/// </summary>
public sealed class WidgetArea : Component
{
    Vector2 anchorMin = new(.5f),
        anchorMax = new(.5f),
        pivot = new(.5f),
        offset,
        size = new(100),
        actualSize;
    bool isRectangleValid; // while it is false, it is also false for all widgets below this one

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set
        {
            if (anchorMin != value)
            {
                anchorMin = value;
                Invalidate();
            }
        }
    }
    public Vector2 AnchorMax
    {
        get => anchorMax;
        set
        {
            if (anchorMax != value)
            {
                anchorMax = value;
                Invalidate();
            }
        }
    }

    /// <summary>The widget's fixed point, in fractions of its rectangle: <see cref="Offset"/> positions it, and the widget scales and turns about it.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            if (pivot != value)
            {
                pivot = value;
                Invalidate();
            }
        }
    }

    /// <summary>The distance from the widget's anchor to its pivot.</summary>
    public Vector2 Offset
    {
        get => offset;
        set
        {
            if (offset == value)
                return;
            var by = value - offset;
            offset = value;
            if (isRectangleValid && Canvas is not { IsRoot: true })
                Node.SetPositionByLayout(Node.LocalPosition + new Vector3(by, 0));
        }
    }
    public Vector2 Size
    {
        get => size;
        set
        {
            if (size != value)
            {
                size = value;
                Invalidate();
                Node?.Parent?.Area?.Layout?.Invalidate();
            }
        }
    }

    /// <summary>The widget's size after layout.</summary>
    public Vector2 ActualSize
    {
        get
        {
            UpdateRectangle();
            return actualSize;
        }
    }

    /// <summary>The lower left corner of the widget's rectangle, in local space.</summary>
    public Vector2 LowerLeft => -pivot * ActualSize;
    public Vector2 UpperRight => (Vector2.One - pivot) * ActualSize;

    public bool Contains(Vector2 local)
    {
        var (low, high) = (LowerLeft, UpperRight);
        return local.X >= low.X && local.Y >= low.Y && local.X < high.X && local.Y < high.Y;
    }

    /// <summary>Makes the widget fill its parent, with these margins.</summary>
    public WidgetArea FillParent(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        (anchorMin, anchorMax) = (Vector2.Zero, Vector2.One);
        size = new(-left - right, -bottom - top);
        offset = new(left * (1 - pivot.X) - right * pivot.X, bottom * (1 - pivot.Y) - top * pivot.Y);
        Invalidate();
        return this;
    }

    // Components of the same node, kept here because drawing and hit tests need them often.
    internal Canvas? Canvas;
    internal Graphic? Graphic;
    internal WidgetGroup? Group;
    internal Layout? Layout;
    internal Button? Button;
    internal bool ClipsChildren;

    internal void Invalidate()
    {
        if (!isRectangleValid)
            return;
        isRectangleValid = false;
        Layout?.Invalidate();
        Node.InvalidateTransform();
        foreach (var child in Node.LiveChildren)
            child.Area?.Invalidate();
    }

    // Computes the rectangle, after those of the widgets above, if something has changed. Called only when somebody reads it.
    internal void UpdateRectangle()
    {
        if (isRectangleValid || Node == null)
            return;
        isRectangleValid = true;
        Canvas ??= Node.Get<Canvas>();
        if (Canvas is { IsRoot: true } canvas)
        {
            pivot = new(.5f);
            canvas.FitToViewport(out actualSize);
            return;
        }
        var parent = Node.Parent?.Area;
        parent?.UpdateRectangle();
        actualSize = (anchorMax - anchorMin) * (parent?.actualSize ?? default) + size;
        Node.SetPositionByLayout(new(GetAnchorPosition(parent) + offset, Node.LocalPosition.Z));
    }

    // Where the pivot is in the parent's space when the offset is zero.
    Vector2 GetAnchorPosition(WidgetArea? parent) =>
        parent == null ? default : (anchorMin + (anchorMax - anchorMin) * pivot - parent.pivot) * parent.actualSize;

    internal void OnNodeMoved()
    {
        UpdateRectangle();
        if (Canvas is { IsRoot: true })
            return;
        var parent = Node.Parent?.Area;
        parent?.UpdateRectangle();
        offset = new Vector2(Node.LocalPosition.X, Node.LocalPosition.Y) - GetAnchorPosition(parent);
    }

    /// <summary>Adapts the rectangle to a new parent. With <paramref name="keepsPlace"/> the widget keeps its place and size on the screen. Otherwise it keeps its anchors and offset, which now refer to the new parent.</summary>
    internal void OnParentChanged(bool keepsPlace)
    {
        Engine.Canvas.OnParentChanged(Node);
        if (keepsPlace && isRectangleValid && Canvas is not { IsRoot: true })
        {
            var parent = Node.Parent?.Area;
            parent?.UpdateRectangle();
            size = actualSize - (anchorMax - anchorMin) * (parent?.actualSize ?? default);
            OnNodeMoved();
        }
        else
            Invalidate();
    }

    internal void OnChildrenChanged() => Layout?.Invalidate();

    internal void OnActiveChanged() => Node.Parent?.Area?.OnChildrenChanged();
}
