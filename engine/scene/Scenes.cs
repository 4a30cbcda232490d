namespace Vornic.Engine;

/// <summary>Scenes by name. A scene is a template "Scenes/NAME"; its nodes are copied in when it is opened.</summary>
public static class Scenes
{
    /// <summary>What so many scenes in a row have done without takes no room any more.</summary>
    internal const int UnusedScenes = 4;

    static string? requested;

    public static string Current { get; private set; } = "";

    /// <summary>How many have been opened.</summary>
    internal static int ChangeCount { get; private set; }

    /// <summary>Asks for another scene. At the end of the frame all that isn't kept goes, and the new scene's nodes come.</summary>
    public static void Load(string name)
    {
        requested = name;
        DestroyCurrent();
    }

    /// <summary>The node and all below it outlive scene changes.</summary>
    public static void Keep(Node node) => node.Root.OutlivesScene = true;

    /// <summary>A shown node by name, anywhere in the scene.</summary>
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
        DestroyCurrent(); // what was made since the request goes with the old scene
        World.DestroyQueued();
        var name = requested;
        requested = null;
        Current = name;
        ChangeCount++;
        Models.UnloadUnused();
        Sounds.UnloadUnused();
        Quality.NewScene();
        var template = Templates.Find("Scenes/" + name);
        if (template == null)
        {
            Log.Error($"There is no scene '{name}'.");
            return;
        }
        var scene = template.Copy();
        scene.Name = name;
    }

    internal static void Reset()
    {
        requested = null;
        Current = "";
    }
}
