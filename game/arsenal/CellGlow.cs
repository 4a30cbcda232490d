namespace Vornic;

/// <summary>The sparkle of a quality on a cell of a list.</summary>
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
        if (effect != null)
            WithinList.Keep(effect, Reach);
    }
}
