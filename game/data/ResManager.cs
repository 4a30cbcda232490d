namespace Vornic;

/// <summary>Copies of templates by their path.</summary>
public sealed class ResManager : BaseSingleton<ResManager>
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

    /// <summary>A new copy in a later frame; null, and a line in the log, where there is no such template.</summary>
    public async Task<Node?> LoadGameObjectAsync(string location)
    {
        for (long asked = Time.Frame; Time.Frame == asked; )
            await Task.Yield();
        if (LoadPrefab(location) is { } template)
            return template.Copy();
        Log.Error($"资源不存在：{location}");
        return null;
    }

    public bool CheckHasPrefab(string path) => gameObjectCache.ContainsKey(path);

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
