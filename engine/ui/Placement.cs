namespace Vornic.Engine;

/// <summary>
/// Short methods that position, resize or hide a widget. Each returns the node, so that calls can be chained:
/// <c>closeButton.SetSize(80, 80).PinTopRight(20, 20)</c>.
/// </summary>
public static class Placement
{
    /// <summary>Centres the widget in its parent, then moves it right and up.</summary>
    public static Node PinCenter(this Node node, float right, float up) => node.PinPoint(.5f, .5f, right, up);

    public static Node PinTop(this Node node, float below, float right = 0) => node.PinPoint(.5f, 1, right, -below);

    public static Node PinBottom(this Node node, float above, float right = 0) => node.PinPoint(.5f, 0, right, above);

    public static Node PinLeft(this Node node, float inward, float up = 0) => node.PinPoint(0, .5f, inward, up);

    public static Node PinRight(this Node node, float inward, float up = 0) => node.PinPoint(1, .5f, -inward, up);

    /// <summary>Puts the widget into its parent's upper left corner, moved right and down.</summary>
    public static Node PinTopLeft(this Node node, float right, float down) => node.PinPoint(0, 1, right, -down);

    public static Node PinTopRight(this Node node, float left, float down) => node.PinPoint(1, 1, -left, -down);

    public static Node PinBottomLeft(this Node node, float right, float up) => node.PinPoint(0, 0, right, up);

    public static Node PinBottomRight(this Node node, float left, float up) => node.PinPoint(1, 0, -left, up);

    /// <summary>Makes the widget fill its parent, with these margins.</summary>
    public static Node FillParent(this Node node, float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        node.Area!.FillParent(left, bottom, right, top);
        return node;
    }

    public static Node FillParent(this Node node, float margin) => node.FillParent(margin, margin, margin, margin);

    /// <summary>Makes the widget fill its parent's width, with these margins, and keep its height.</summary>
    public static Node FillWidth(this Node node, float left = 0, float right = 0)
    {
        var area = node.Area!;
        area.AnchorMin = area.AnchorMin with { X = 0 };
        area.AnchorMax = area.AnchorMax with { X = 1 };
        area.Size = area.Size with { X = -left - right };
        area.Offset = area.Offset with { X = left * (1 - area.Pivot.X) - right * area.Pivot.X };
        return node;
    }

    /// <summary>Makes the widget fill its parent's height, with these margins, and keep its width.</summary>
    public static Node FillHeight(this Node node, float bottom = 0, float top = 0)
    {
        var area = node.Area!;
        area.AnchorMin = area.AnchorMin with { Y = 0 };
        area.AnchorMax = area.AnchorMax with { Y = 1 };
        area.Size = area.Size with { Y = -bottom - top };
        area.Offset = area.Offset with { Y = bottom * (1 - area.Pivot.Y) - top * area.Pivot.Y };
        return node;
    }

    /// <summary>Changes the widget's pivot, in fractions of its rectangle, without moving the rectangle.</summary>
    public static Node SetPivot(this Node node, float x, float y)
    {
        var area = node.Area!;
        area.Offset += (new Vector2(x, y) - area.Pivot) * area.Size;
        area.Pivot = new(x, y);
        return node;
    }

    public static Node SetSize(this Node node, float width, float height)
    {
        node.Area!.Size = new(width, height);
        return node;
    }

    public static Node Hide(this Node node)
    {
        node.Active = false;
        return node;
    }

    // Puts a point of the widget (x and y from 0 to 1) on the same point of its parent, then moves it right and up. A widget that fills the
    // parent's width still fills it if x is .5, and one that fills its height if y is .5.
    static Node PinPoint(this Node node, float x, float y, float right, float up)
    {
        var area = node.Area!;
        var (min, max, size) = (area.AnchorMin, area.AnchorMax, area.Size);
        var place = new Vector2(right, up) + (area.Pivot - new Vector2(x, y)) * size;
        if (x == .5f && min.X != max.X)
            place.X = area.Offset.X + right;
        else
            min.X = max.X = x;
        if (y == .5f && min.Y != max.Y)
            place.Y = area.Offset.Y + up;
        else
            min.Y = max.Y = y;
        (area.AnchorMin, area.AnchorMax, area.Offset) = (min, max, place);
        return node;
    }
}
