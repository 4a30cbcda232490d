namespace Vornic.Content;

/// <summary>Keeps a box that belongs to a point inside its window.</summary>
public sealed class KeepInWindow : Component
{
    static readonly Vector2 Margin = new(16, 60);

    /// <summary>
    /// Whether the box leaves the window after its point. It stays as long as the point hasn't been inside, and until it would be wholly outside, or the
    /// edge would cut its text.
    /// </summary>
    public bool LeavesWithPoint;

    Vector2 wanted;
    bool wasInside;

    protected override void OnCreate() => wanted = Node.Area!.Offset;

    protected override void OnLateUpdate()
    {
        var window = Node.GetAbove<BaseUi>()!.Node;
        var offset = window.ToLocal(Node.Parent!.Position);
        var point = new Vector2(offset.X, offset.Y);
        var edge = window.Area!.ActualSize / 2;
        var room = Vector2.Max(default, edge - Node.Area!.Size / 2 - Margin);
        bool inside = MathF.Abs(point.X) <= edge.X && MathF.Abs(point.Y) <= edge.Y;
        wasInside |= inside;
        var gone = edge + Node.Area.Size / 2 + Margin;
        bool leaves = LeavesWithPoint && wasInside && (MathF.Abs(point.X) > gone.X || MathF.Abs(point.Y) > gone.Y);
        Node.Area.Offset = leaves ? wanted : Vector2.Clamp(point + wanted, -room, room) - point;
    }
}
