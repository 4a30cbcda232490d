namespace Vornic;

/// <summary>The sparkle of a quality on a cell of a list. A list can't cut particles off at its edges, so they go out before they get there.</summary>
public sealed class CellGlow : Component
{
    const float Reach = 70;

    string shown = "";
    Node? effect;

    /// <summary>An empty path shows none.</summary>
    public void Show(string path)
    {
        if (path == shown)
            return;
        shown = path;
        effect?.Destroy();
        effect = path == "" ? null : UiTools.GetEffect(path, Node);
    }

    protected override void OnLateUpdate()
    {
        if (effect == null || Node.GetAbove<ScrollView>()?.Node is not { Area: { } view } list)
            return;
        float height = list.ToLocal(Node.Position).Y;
        effect.Active = height > view.Low.Y + Reach && height < view.High.Y - Reach;
    }
}
