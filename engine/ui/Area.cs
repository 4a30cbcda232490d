namespace Vornic.Engine;

/// <summary>
/// The rectangle of a widget. Anchors are fractions of the parent's rectangle; where both anchors of an axis are the same,
/// <see cref="Size"/> is the size there, else it is added to the stretch between them. A widget unit is a pixel of a screen 1080 wide,
/// x to the right and y up. <see cref="Places"/> has short forms for the usual placements.
/// </summary>
public sealed class Area : Component
{
    Vector2 anchorMin = new(.5f),
        anchorMax = new(.5f),
        pivot = new(.5f),
        place,
        size = new(100),
        actual;
    bool settled; // where it is not, nothing below is

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set
        {
            if (anchorMin != value)
            {
                anchorMin = value;
                Unsettle();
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
                Unsettle();
            }
        }
    }

    /// <summary>The point of the rectangle, in fractions, that the place and the node's scale and turn are about.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            if (pivot != value)
            {
                pivot = value;
                Unsettle();
            }
        }
    }

    /// <summary>From the anchor to the pivot.</summary>
    public Vector2 Place
    {
        get => place;
        set
        {
            if (place == value)
                return;
            var by = value - place;
            place = value;
            if (settled && Canvas is not { IsRoot: true })
                Node.PlaceByLayout(Node.LocalPosition + new Vector3(by, 0));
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
                Unsettle();
                Node?.Parent?.Area?.Layout?.Disturb();
            }
        }
    }

    /// <summary>The rectangle as it is: width and height.</summary>
    public Vector2 Actual
    {
        get
        {
            Settle();
            return actual;
        }
    }

    /// <summary>The corner of least x and y, in the node's own space.</summary>
    public Vector2 Low => -pivot * Actual;
    public Vector2 High => (Vector2.One - pivot) * Actual;

    public bool Contains(Vector2 local)
    {
        var (low, high) = (Low, High);
        return local.X >= low.X && local.Y >= low.Y && local.X < high.X && local.Y < high.Y;
    }

    /// <summary>Fills the parent but for these margins.</summary>
    public Area Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        (anchorMin, anchorMax) = (Vector2.Zero, Vector2.One);
        size = new(-left - right, -bottom - top);
        place = new(left * (1 - pivot.X) - right * pivot.X, bottom * (1 - pivot.Y) - top * pivot.Y);
        Unsettle();
        return this;
    }

    // What stands beside it on its node, for the walks that draw and touch.
    internal Canvas? Canvas;
    internal Graphic? Graphic;
    internal Group? Group;
    internal Layout? Layout;
    internal Button? Button;
    internal bool Clips;

    internal void Unsettle()
    {
        if (!settled)
            return;
        settled = false;
        Layout?.Disturb();
        Node.MarkMoved();
        foreach (var child in Node.Living)
            child.Area?.Unsettle();
    }

    // Sizes and places are worked out when somebody asks, from the canvas down.
    internal void Settle()
    {
        if (settled || Node == null)
            return;
        settled = true;
        Canvas ??= Node.Get<Canvas>();
        if (Canvas is { IsRoot: true } canvas)
        {
            pivot = new(.5f);
            actual = canvas.Fit();
            return;
        }
        var above = Node.Parent?.Area;
        above?.Settle();
        actual = (anchorMax - anchorMin) * (above?.actual ?? default) + size;
        Node.PlaceByLayout(new(Anchor(above) + place, Node.LocalPosition.Z));
    }

    // Where the pivot stands, in the parent's space, when the place is zero.
    Vector2 Anchor(Area? above) => above == null ? default : (anchorMin + (anchorMax - anchorMin) * pivot - above.pivot) * above.actual;

    internal void NodeMoved()
    {
        Settle();
        if (Canvas is { IsRoot: true })
            return;
        var above = Node.Parent?.Area;
        above?.Settle();
        place = new Vector2(Node.LocalPosition.X, Node.LocalPosition.Y) - Anchor(above);
    }

    /// <summary>Where the place is kept, so is the size; else the anchors, place and size go on as they were set.</summary>
    internal void ParentChanged(bool placeKept)
    {
        Engine.Canvas.ParentChanged(Node);
        if (placeKept && settled && Canvas is not { IsRoot: true })
        {
            var above = Node.Parent?.Area;
            above?.Settle();
            size = actual - (anchorMax - anchorMin) * (above?.actual ?? default);
            NodeMoved();
        }
        else
            Unsettle();
    }

    internal void ChildrenChanged() => Layout?.Disturb();

    internal void ShownChanged() => Node.Parent?.Area?.ChildrenChanged();
}
