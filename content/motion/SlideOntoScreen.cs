namespace Vornic.Content;

/// <summary>Moves a widget sideways from its parent as far as is needed to keep it on the screen.</summary>
public sealed class SlideOntoScreen : Component
{
    const float Margin = 12;

    /// <summary>A child of the widget that keeps pointing at the parent.</summary>
    public Node? Arrow;

    protected override void OnLateUpdate()
    {
        if (Node.GetAbove<Canvas>()?.Node.Area is not { } screen)
            return;
        float anchor = Node.Parent!.Area!.Offset.X,
            room = (screen.ActualSize.X - Area.Size.X) / 2 - Margin;
        Area.Offset = Area.Offset with { X = Math.Clamp(anchor, -room, room) - anchor };
        if (Arrow?.Area is { } arrow)
            arrow.Offset = arrow.Offset with { X = Math.Clamp(-Area.Offset.X, -Area.Size.X * .4f, Area.Size.X * .4f) };
    }
}
