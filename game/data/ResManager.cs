namespace Vornic;

/// <summary>Copies templates by their path.</summary>
public sealed partial class ResManager : BaseSingleton<ResManager>
{
    // Null for paths without a template.
    readonly Dictionary<string, Node?> gameObjectCache = new(StringComparer.OrdinalIgnoreCase);

    public Node? LoadPrefab(string path)
    {
        if (!gameObjectCache.TryGetValue(path, out var template))
            gameObjectCache[path] = template = Templates.Find(path);
        return template;
    }

    /// <summary>Places a copy of a template in the scene. If there is no such template, that is logged and an empty node returned.</summary>
    public Node LoadGameObject(string path)
    {
        if (LoadPrefab(path) is { } template)
            return template.Copy();
        Log.Error($"obj is null, the path : {path}");
        return new Node();
    }

    public bool CheckHasPrefab(string path) => gameObjectCache.ContainsKey(path);

    [Kept]
    public void AddPrefab(string path, Node template) => gameObjectCache.TryAdd(path, template);

    /// <summary>Places a copy of a template below a node, at that node's position.</summary>
    public Node LoadGameObject(string path, Node parent)
    {
        var copy = LoadGameObject(path);
        copy.SetParent(parent, keepWorldTransform: false);
        return copy;
    }

    public void DeleObj(string path)
    {
        if (gameObjectCache.Remove(path))
            General.mg.NeedClearRes = true;
    }

    public void UnLoadAssets()
    {
        gameObjectCache.Clear();
        General.mg.NeedClearRes = true;
    }
}
