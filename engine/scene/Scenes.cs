namespace Vornic.Engine;

/// <summary>Scenes by name. A scene is the template "Scenes/NAME", which is copied when the scene is loaded.</summary>
public static class Scenes
{
    /// <summary>An asset is unloaded when the scene has changed this many times since its last use.</summary>
    internal const int ScenesUntilUnload = 4;

    static string? requested;

    public static string CurrentName { get; private set; } = "";

    /// <summary>How many scenes have been loaded.</summary>
    internal static int ChangeCount { get; private set; }

    /// <summary>Loads another scene at the end of the frame. All nodes are destroyed but those that <see cref="KeepAcrossScenes"/> was called for.</summary>
    public static void Load(string name)
    {
        requested = name;
        DestroyCurrent();
    }

    /// <summary>Makes a node's whole tree survive scene changes.</summary>
    public static void KeepAcrossScenes(Node node) => node.Root.OutlivesScene = true;

    /// <summary>The first active node with this name, anywhere in the scene.</summary>
    public static Node? Find(string name)
    {
        foreach (var root in World.Roots)
            if (FindShown(root, name) is { } found)
                return found;
        return null;
    }

    static Node? FindShown(Node node, string name)
    {
        if (!node.ActiveInScene || !node.IsAlive())
            return null;
        if (node.Name == name)
            return node;
        foreach (var child in node.Children)
            if (FindShown(child, name) is { } found)
                return found;
        return null;
    }

    static void DestroyCurrent()
    {
        foreach (var root in World.Roots.ToArray())
            if (!root.OutlivesScene)
                root.Destroy();
    }

    internal static void ChangeIfRequested()
    {
        if (requested == null)
            return;
        Decals.Clear();
        DestroyCurrent(); // again: nodes made since the request belong to the old scene too
        World.DestroyQueued();
        var name = requested;
        requested = null;
        CurrentName = name;
        ChangeCount++;
        Models.UnloadUnusedAssets();
        Sounds.UnloadUnused();
        GraphicsQuality.RaiseResolutionForNewScene();
        var template = Templates.Find("Scenes/" + name);
        if (template == null)
        {
            Log.Error($"There is no scene '{name}'.");
            return;
        }
        var scene = template.Copy();
        scene.Name = name;
    }

    static Scenes() => Host.Ended += Reset;

    static void Reset()
    {
        requested = null;
        CurrentName = "";
    }
}
