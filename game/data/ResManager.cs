namespace Vornic;

/// <summary>Copies of templates by their path.</summary>
public sealed partial class ResManager : BaseSingleton<ResManager>
{
    // A path that held nothing stays here too, as null.
    readonly Dictionary<string, Node?> gameObjectCache = new(StringComparer.OrdinalIgnoreCase);

    public Node? LoadPrefab(string path)
    {
        if (!gameObjectCache.TryGetValue(path, out var template))
            gameObjectCache[path] = template = Templates.Find(path);
        return template;
    }

    /// <summary>A new copy in the scene; an empty node, and a line in the log, where there is no such template.</summary>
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

    /// <summary>The same below a node, and where that is.</summary>
    public Node LoadGameObject(string path, Node parent)
    {
        var copy = LoadGameObject(path);
        copy.SetParent(parent, keepPlace: false);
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
