namespace Vornic.Engine;

/// <summary>Loads scenes by name. A scene is a copy of the template "Scenes/NAME".</summary>
public static class Scenes
{
    /// <summary>An asset is unloaded when it hasn't been used for this many scene changes.</summary>
    internal const int SceneChangesUntilUnload = 4;

    static string? requestedName;

    public static string CurrentName { get; private set; } = "";

    /// <summary>How often the scene has changed since the program started.</summary>
    internal static int ChangeCount { get; private set; }

    /// <summary>Changes to another scene at the end of the frame. All nodes are destroyed except those kept by <see cref="KeepAcrossScenes"/>.</summary>
    public static void Load(string name)
    {
        requestedName = name;
        DestroyCurrent();
    }

    /// <summary>Keeps a node when the scene changes, together with the whole tree that it belongs to.</summary>
    public static void KeepAcrossScenes(Node node) => node.Root.OutlivesScene = true;

    /// <summary>The first active node with this name, anywhere in the scene.</summary>
    public static Node? Find(string name)
    {
        foreach (var root in World.Roots)
            if (FindActive(root, name) is { } found)
                return found;
        return null;
    }

    static Node? FindActive(Node node, string name)
    {
        if (!node.ActiveInScene || !node.IsAlive())
            return null;
        if (node.Name == name)
            return node;
        foreach (var child in node.Children)
            if (FindActive(child, name) is { } found)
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
        if (requestedName == null)
            return;
        Decals.Clear();
        DestroyCurrent(); // again, because nodes created since the request also belong to the old scene
        World.DestroyQueuedObjects();
        var name = requestedName;
        requestedName = null;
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
        requestedName = null;
        CurrentName = "";
    }
}
