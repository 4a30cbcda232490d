namespace Vornic.Content;

/// <summary>Keeps a box that belongs to a point inside its window.</summary>
public sealed class KeepInWindow : Component
{
    static readonly Vector2 Margin = new(16, 60);

    Vector2 wanted;

    protected override void OnCreate() => wanted = Node.Area!.Offset;

    protected override void OnLateUpdate()
    {
        var window = Node.GetAbove<BaseUi>()!.Node;
        var offset = window.ToLocal(Node.Parent!.Position);
        var point = new Vector2(offset.X, offset.Y);
        var room = Vector2.Max(default, (window.Area!.ActualSize - Node.Area!.Size) / 2 - Margin);
        Node.Area.Offset = Vector2.Clamp(point + wanted, -room, room) - point;
    }
}
