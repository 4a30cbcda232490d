namespace Vornic;

/// <summary>The glow on a cell of a list, which shows the quality.</summary>
public sealed class CellGlow : Component
{
    const float Reach = 70;

    string shown = "";
    Node? effect;

    /// <summary>Shows the glow with this path, or none if the path is empty.</summary>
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
