namespace Vornic.Engine;

/// <summary>Updates all widgets in each frame, finds those at a screen point, and converts between screen points and a widget's local space. Screen points are pixels from the lower left corner.</summary>
public static class Widgets
{
    /// <summary>The widgets at a screen point that take touches, the topmost first.</summary>
    public static void HitTest(Vector2 screen, List<Node> into)
    {
        into.Clear();
        var canvases = Canvas.UpdateAndGetInDrawingOrder();
        Layout.ApplyInvalidLayouts();
        for (int i = 0; i < canvases.Count; i++)
        {
            var canvas = canvases[i];
            if (!canvas.IsEnabledInScene || !canvas.TakesTouches || !canvas.IsDrawnSeparately)
                continue;
            var frame = canvas.RootCanvas.PixelRectangle;
            if (screen.X < frame.X || screen.Y < frame.Y || screen.X >= frame.X + frame.Z || screen.Y >= frame.Y + frame.W)
                continue;
            if (canvas.IsRoot || !AreTouchesBlocked(canvas.Node.Parent))
                CollectHits(canvas.Node, ScreenToCanvas(canvas, screen), into);
        }
        into.Reverse();
    }

    static bool AreTouchesBlocked(Node? node)
    {
        for (; node != null; node = node.Parent)
            if (node.Area?.Group is { TakesTouches: false })
                return true;
        return false;
    }

    static void CollectHits(Node node, Vector2 point, List<Node> into)
    {
        if (node.Area is { } area)
        {
            if (area.Group is { TakesTouches: false })
                return;
            if (area.ClipsChildren || area.Graphic is { TakesTouches: true })
            {
                bool inside = TryCanvasToLocal(node, point, out var local) && area.Contains(local);
                if (area.ClipsChildren && !inside)
                    return;
                if (inside && area.Graphic is { TakesTouches: true })
                    into.Add(node);
            }
        }
        foreach (var child in node.LiveChildren)
            if (child.Active && child.Area?.Canvas is not ({ HasOwnOrder: true } or { TakesTouches: false }))
                CollectHits(child, point, into);
    }

    // Converts a point in the space that all canvases share to a widget's local space. False if the widget is scaled to 0 or seen edge-on.
    static bool TryCanvasToLocal(Node node, Vector2 point, out Vector2 local)
    {
        var m = node.Matrix;
        float det = m.M11 * m.M22 - m.M12 * m.M21,
            x = point.X - m.M41,
            y = point.Y - m.M42;
        if (MathF.Abs(det) < 1e-12f)
        {
            local = default;
            return false;
        }
        local = new((x * m.M22 - y * m.M21) / det, (y * m.M11 - x * m.M12) / det);
        return true;
    }

    static Vector2 ScreenToCanvas(Canvas canvas, Vector2 screen)
    {
        var to = canvas.RootCanvas.GetPixelTransform();
        return new((screen.X - to.X) / to.Z, (screen.Y - to.Y) / to.Z);
    }

    /// <summary>Converts a screen point to the widget's local space, whose origin is the widget's pivot.</summary>
    public static Vector2 ScreenToLocal(WidgetArea area, Vector2 screen)
    {
        if (area.Node.GetAbove<Canvas>() is not { } canvas)
            return default;
        _ = area.ActualSize;
        TryCanvasToLocal(area.Node, ScreenToCanvas(canvas, screen), out var local);
        return local;
    }

    /// <summary>The screen point of the widget's pivot.</summary>
    public static Vector2 GetPivotOnScreen(Node widget)
    {
        if (widget.GetAbove<Canvas>() is not { } canvas)
            return default;
        Layout.ApplyInvalidLayouts();
        var to = canvas.RootCanvas.GetPixelTransform();
        var at = widget.Position;
        return new(at.X * to.Z + to.X, at.Y * to.Z + to.Y);
    }

    /// <summary>The screen point of the widget's centre, where a finger would tap it.</summary>
    public static Vector2 GetCenterOnScreen(Node widget)
    {
        if (widget.GetAbove<Canvas>() is not { } canvas || widget.Area is not { } area)
            return default;
        Layout.ApplyInvalidLayouts();
        var to = canvas.RootCanvas.GetPixelTransform();
        var at = widget.ToWorld(new((area.LowerLeft + area.UpperRight) / 2, 0));
        return new(at.X * to.Z + to.X, at.Y * to.Z + to.Y);
    }

    internal static void Update()
    {
        Canvas.UpdateAndGetInDrawingOrder();
        Layout.ApplyInvalidLayouts();
        TouchInput.HandleTouches();
        InputField.HandleKeys();
        Button.AdvanceAnimations(Time.Delta);
        ScrollView.AdvanceScrolling(Time.Delta);
        Joystick.UpdateAxes();
    }
}
