namespace Vornic.Engine;

/// <summary>Reports progress while the game's assets are loaded at the start, and at last which scene to load.</summary>
public abstract record LoadingMessage
{
    /// <summary>Reports a step in opening the assets, with a text for the player.</summary>
    public sealed record StepChanged(string Text) : LoadingMessage;

    /// <summary>Reports how much of the assets has been downloaded, in files and bytes.</summary>
    public sealed record DownloadProgress(int TotalFiles, int FilesDone, long TotalBytes, long BytesDone) : LoadingMessage;

    /// <summary>Reports that the assets can be loaded now, and which scene comes first.</summary>
    public sealed record ChangeScene(string Name) : LoadingMessage;
}

/// <summary>A requested asset, which may still be loading.</summary>
public sealed class AssetHandle
{
    /// <summary>The requested asset: null until it is loaded, and again after <see cref="Release"/>.</summary>
    public object? Asset { get; internal set; }
    public Task Loaded { get; internal set; } = Task.CompletedTask;

    /// <summary>Sets <see cref="Asset"/> to null. Code that has read it before may go on using the asset.</summary>
    public void Release() => Asset = null;
}

/// <summary>Finds the game's assets by name or path: sprites, templates and sounds. The game makes them all itself, so nothing is downloaded.</summary>
public static class Package
{
    public const string PlayMode = "Offline";

    /// <summary>Raised while the assets are being opened. All listeners are removed when the host ends.</summary>
    public static event Action<LoadingMessage>? MessageSent;

    public static void SendMessage(LoadingMessage message) => MessageSent?.Invoke(message);

    /// <summary>Reports to the loading screen that the assets are being opened. There is nothing to load, but caches of older versions are deleted in the background.</summary>
    public static void Open(string name)
    {
        SendMessage(new LoadingMessage.StepChanged($"Opening {name}"));
        if (!Host.Unattended)
            WorkerPool.Run(Files.ClearOlderCaches).LogFailure();
    }

    static Package() => Host.Ended += static () => MessageSent = null;

    public static bool Contains(string location) => Sprites.Exists(location) || Templates.Exists(location) || Sounds.Find(location) != null;

    public static AssetHandle Load(string location) => new() { Asset = Find(location) };

    /// <summary>Loads an asset in the next frame; <see cref="AssetHandle.Loaded"/> completes then.</summary>
    public static AssetHandle LoadInNextFrame(string location)
    {
        var handle = new AssetHandle();
        handle.Loaded = Fill();
        return handle;

        async Task Fill()
        {
            for (long asked = Time.Frame; Time.Frame == asked; )
                await Task.Yield();
            handle.Asset = Find(location);
        }
    }

    static object? Find(string location) => (object?)Sprites.Find(location) ?? (object?)Templates.Find(location) ?? Sounds.Find(location);

    /// <summary>Deletes the cached meshes, icons and sounds; they are made again when needed. Returns the error message, or null.</summary>
    public static Task<string?> ClearCache() => WorkerPool.Run(() => Files.ClearCache(Files.CacheFolder));
}
