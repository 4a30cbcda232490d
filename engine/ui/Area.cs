namespace Vornic.Engine;

/// <summary>
/// The rectangle of a widget. Anchors are fractions of the parent's rectangle; where both anchors of an axis are the same,
/// <see cref="Size"/> is the size there, else it is added to the stretch between them. Widget units are those of a screen 1080 wide.
/// </summary>
public sealed class Area : Component
{
    Vector2 anchorMin = new(.5f), anchorMax = new(.5f), pivot = new(.5f), place, size = new(100);
    Vector2 parentSize, actual = new(100);

    public Vector2 AnchorMin { get => anchorMin; set { anchorMin = value; Lay(); } }
    public Vector2 AnchorMax { get => anchorMax; set { anchorMax = value; Lay(); } }
    /// <summary>The point of the rectangle, in fractions, that the place and the node's scale and turn are about.</summary>
    public Vector2 Pivot { get => pivot; set { pivot = value; Lay(); } }
    /// <summary>From the anchor to the pivot.</summary>
    public Vector2 Place { get => place; set { place = value; Lay(); } }
    public Vector2 Size { get => size; set { size = value; Lay(); } }

    /// <summary>The rectangle as it is: width and height.</summary>
    public Vector2 Actual { get { if (!settled) Lay(); return actual; } }
    /// <summary>The corner of least x and y, in the node's own space.</summary>
    public Vector2 Low => -pivot * Actual;
    public Vector2 High => (Vector2.One - pivot) * Actual;

    /// <summary>Fills the parent but for these margins.</summary>
    public Area Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        (anchorMin, anchorMax, pivot) = (Vector2.Zero, Vector2.One, new(.5f));
        size = new(-left - right, -bottom - top);
        place = new((left - right) / 2, (bottom - top) / 2);
        Lay();
        return this;
    }

    bool settled;

    internal void Lay()
    {
        if (Node == null) return;
        settled = true;
        var above = Node.Parent?.Area;
        parentSize = above?.Actual ?? Vector2.Zero;
        var was = actual;
        actual = (anchorMax - anchorMin) * parentSize + size;
        var corner = above != null ? -above.pivot * parentSize : Vector2.Zero;
        var anchor = corner + (anchorMin + (anchorMax - anchorMin) * pivot) * parentSize;
        Node.PlaceByLayout(new(anchor + place, Node.LocalPosition.Z));
        if (was != actual) LayBelow();
    }

    void LayBelow()
    {
        foreach (var child in Node.Children) child.Area?.Lay();
        SizeChanged?.Invoke();
    }

    internal event Action? SizeChanged;
    internal event Action? ContentChanged;

    internal void NodeMoved()
    {
        var above = Node.Parent?.Area;
        var corner = above != null ? -above.pivot * above.Actual : Vector2.Zero;
        var anchor = corner + (anchorMin + (anchorMax - anchorMin) * pivot) * (above?.Actual ?? Vector2.Zero);
        place = new Vector2(Node.LocalPosition.X, Node.LocalPosition.Y) - anchor;
    }

    internal void ParentChanged(bool placeKept) { if (placeKept) NodeMoved(); Lay(); }
    internal void ChildrenChanged() => ContentChanged?.Invoke();
    internal void ShownChanged() => Node.Parent?.Area?.ChildrenChanged();
}
