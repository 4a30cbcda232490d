namespace Vornic;

// Loads assets from the package by their location. An unknown location returns null, and is logged.
public sealed partial class ResManager
{
    // One handle for each location, also while it is still loading.
    readonly Dictionary<string, AssetHandle> assetHandlerDict = [];

    /// <summary>Loads an asset at once. If another request is just loading it, the handle has no asset yet.</summary>
    public AssetHandle? LoadAssetSync(string location, bool isCache) => GetHandle(location, isCache, Package.Load);

    public T? LoadAssetSync<T>(string location)
        where T : class => LoadAssetSync(location, true)?.Asset as T;

    public async Task<AssetHandle?> LoadAsset(string location, bool isCache)
    {
        var handle = GetHandle(location, isCache, Package.LoadInNextFrame);
        try
        {
            await (handle?.Loaded ?? Task.CompletedTask);
            return handle;
        }
        catch (Exception e)
        {
            return Failed(location, e);
        }
    }

    /// <summary>Loads an asset in the next frame. Null if there is no such asset, or if it is of another type.</summary>
    public async Task<T?> LoadAssetAsync<T>(string location, bool isCache)
        where T : class
    {
        var handle = await LoadAsset(location, isCache);
        var asset = handle?.Asset as T;
        if (handle != assetHandlerDict.GetValueOrDefault(location))
            handle?.Release();
        return asset;
    }

    public Task<T?> LoadAssetAndCache<T>(string location)
        where T : class => LoadAssetAsync<T>(location, true);

    /// <summary>Loads a template and places a copy of it in the scene.</summary>
    public async Task<Node?> LoadGameObjectAsync(string location) => (await LoadAssetAndCache<Node>(location))?.Copy();

    [Kept]
    public Task<Sprite?> LoadSprite(string location) => LoadAssetAndCache<Sprite>(location);

    public void LoadSprite(string location, Action<Sprite?>? callBack) => Deliver(location, callBack).LogFailure();

    [Kept]
    public void LoadAudioClip(string location, Action<Sound?>? callBack) => Deliver(location, callBack).LogFailure();

    /// <summary>Whether the asset is loading, or loaded and cached.</summary>
    public bool AssetInLoading(string location) => assetHandlerDict.ContainsKey(location);

    public void ReleaseHandler(string location)
    {
        if (assetHandlerDict.Remove(location, out var handle))
            handle.Release();
    }

    [Kept]
    public IEnumerator ClearPackageAllCacheBundleFiles()
    {
        var clearing = Package.ClearCache();
        yield return clearing;
        if (clearing.Result is { } fault)
            GameLogger.LogError(fault);
        else
            GameLogger.Log("CacheFiles 清理成功");
    }

    async Task Deliver<T>(string location, Action<T?>? callBack)
        where T : class
    {
        var asset = await LoadAssetAndCache<T>(location);
        callBack?.Invoke(asset);
    }

    AssetHandle? GetHandle(string location, bool isCache, Func<string, AssetHandle> load)
    {
        if (assetHandlerDict.TryGetValue(location, out var handle))
            return handle;
        if (!Package.Contains(location))
        {
            Log.Error($"资源不存在：{location}");
            return null;
        }
        try
        {
            handle = load(location);
            return isCache ? assetHandlerDict[location] = handle : handle;
        }
        catch (Exception e)
        {
            return Failed(location, e);
        }
    }

    static AssetHandle? Failed(string location, Exception e)
    {
        Log.Error($"Failed to load {location}: {e.Message}");
        return null;
    }
}
