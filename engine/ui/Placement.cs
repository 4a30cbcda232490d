namespace Vornic.Engine;

/// <summary>
/// Short forms to place a widget in its parent. Each returns the node, so that they follow its making:
/// <c>Kit.Button(window, "Btn1", …).Bottom(40)</c>.
/// </summary>
public static class Placement
{
    /// <summary>Its middle so far right of and above the parent's middle.</summary>
    public static Node At(this Node node, float right, float up) => node.Pin(.5f, .5f, right, up);

    public static Node Top(this Node node, float below, float right = 0) => node.Pin(.5f, 1, right, -below);

    public static Node Bottom(this Node node, float above, float right = 0) => node.Pin(.5f, 0, right, above);

    public static Node Left(this Node node, float inward, float up = 0) => node.Pin(0, .5f, inward, up);

    public static Node Right(this Node node, float inward, float up = 0) => node.Pin(1, .5f, -inward, up);

    /// <summary>From the corner inward: to the right and down.</summary>
    public static Node TopLeft(this Node node, float right, float down) => node.Pin(0, 1, right, -down);

    public static Node TopRight(this Node node, float left, float down) => node.Pin(1, 1, -left, -down);

    public static Node BottomLeft(this Node node, float right, float up) => node.Pin(0, 0, right, up);

    public static Node BottomRight(this Node node, float left, float up) => node.Pin(1, 0, -left, up);

    /// <summary>Fills the parent but for these margins.</summary>
    public static Node Fill(this Node node, float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        node.Area!.Stretch(left, bottom, right, top);
        return node;
    }

    public static Node Fill(this Node node, float margin) => node.Fill(margin, margin, margin, margin);

    /// <summary>As wide as the parent but for the margins; its height stays.</summary>
    public static Node FillWidth(this Node node, float left = 0, float right = 0)
    {
        var area = node.Area!;
        area.AnchorMin = area.AnchorMin with { X = 0 };
        area.AnchorMax = area.AnchorMax with { X = 1 };
        area.Size = area.Size with { X = -left - right };
        area.Offset = area.Offset with { X = left * (1 - area.Pivot.X) - right * area.Pivot.X };
        return node;
    }

    /// <summary>As high as the parent but for the margins; its width stays.</summary>
    public static Node FillHeight(this Node node, float bottom = 0, float top = 0)
    {
        var area = node.Area!;
        area.AnchorMin = area.AnchorMin with { Y = 0 };
        area.AnchorMax = area.AnchorMax with { Y = 1 };
        area.Size = area.Size with { Y = -bottom - top };
        area.Offset = area.Offset with { Y = bottom * (1 - area.Pivot.Y) - top * area.Pivot.Y };
        return node;
    }

    /// <summary>The point that its place, scale and turn are about, in fractions of its rectangle; the rectangle stays where it is.</summary>
    public static Node Pivot(this Node node, float x, float y)
    {
        var area = node.Area!;
        area.Offset += (new Vector2(x, y) - area.Pivot) * area.Size;
        area.Pivot = new(x, y);
        return node;
    }

    public static Node Sized(this Node node, float width, float height)
    {
        node.Area!.Size = new(width, height);
        return node;
    }

    public static Node Hidden(this Node node)
    {
        node.Active = false;
        return node;
    }

    // The same point of the widget and of the parent, so far apart. An axis that fills the parent goes on doing so
    // where only the middle was meant.
    static Node Pin(this Node node, float x, float y, float right, float up)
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
