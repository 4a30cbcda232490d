namespace Vornic.Engine;

/// <summary>A message to the loading screen at the start of the game.</summary>
public abstract record LoadingMessage
{
    /// <summary>Reports the next step of loading, with a text for the player.</summary>
    public sealed record StepChanged(string Text) : LoadingMessage;

    /// <summary>Reports how many files and bytes of the assets have been downloaded.</summary>
    public sealed record DownloadProgress(int TotalFiles, int FilesDone, long TotalBytes, long BytesDone) : LoadingMessage;

    /// <summary>Reports that loading is done, and which scene comes first.</summary>
    public sealed record LoadingFinished(string FirstScene) : LoadingMessage;
}

/// <summary>A requested asset, which may still be loading.</summary>
public sealed class AssetHandle
{
    /// <summary>The requested asset. It is null while loading, if there is no such asset, and after <see cref="Release"/>.</summary>
    public object? Asset { get; internal set; }

    /// <summary>Completes when the asset has been loaded, or when it is clear that there is none.</summary>
    public Task Loaded { get; internal set; } = Task.CompletedTask;

    /// <summary>Sets <see cref="Asset"/> to null. The asset itself isn't unloaded, so code that still has it may go on using it.</summary>
    public void Release() => Asset = null;
}

/// <summary>Finds the game's assets by name or path: sprites, templates and sounds. The game makes them all itself, so nothing is downloaded.</summary>
public static class Package
{
    /// <summary>Where the assets come from, for the log. "Offline" means that nothing is downloaded.</summary>
    public const string PlayMode = "Offline";

    /// <summary>Raised for every message to the loading screen. All listeners are removed when the host ends.</summary>
    public static event Action<LoadingMessage>? MessageSent;

    public static void SendMessage(LoadingMessage message) => MessageSent?.Invoke(message);

    /// <summary>Tells the loading screen that the assets are being opened, and deletes the caches of older versions in the background. Nothing has to be loaded.</summary>
    public static void Open(string name)
    {
        SendMessage(new LoadingMessage.StepChanged($"Opening {name}"));
        if (!Host.Unattended)
            WorkerPool.Run(Files.DeleteOlderCaches).LogFailure();
    }

    static Package() => Host.Ended += static () => MessageSent = null;

    public static bool Contains(string location) => Sprites.Exists(location) || Templates.Exists(location) || Sounds.Find(location) != null;

    public static AssetHandle Load(string location) => new() { Asset = Find(location) };

    /// <summary>Loads an asset in the next frame. <see cref="AssetHandle.Loaded"/> then completes.</summary>
    public static AssetHandle LoadInNextFrame(string location)
    {
        var handle = new AssetHandle();
        handle.Loaded = Fill();
        return handle;

        async Task Fill()
        {
            for (long asked = Time.FrameCount; Time.FrameCount == asked; )
                await Task.Yield();
            handle.Asset = Find(location);
        }
    }

    static object? Find(string location) => (object?)Sprites.Find(location) ?? (object?)Templates.Find(location) ?? Sounds.Find(location);

    /// <summary>Deletes the cached meshes, icons and sounds, which are made again when they are needed. Returns the error message, or null if there was no error.</summary>
    public static Task<string?> ClearCache() => WorkerPool.Run(() => Files.TryDeleteCache(Files.CacheFolder, out var error) ? null : error);
}
