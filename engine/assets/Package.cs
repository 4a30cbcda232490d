namespace Vornic.Engine;

/// <summary>Messages that the package sends while it opens.</summary>
public abstract record PackageMessage
{
    /// <summary>The step that the opening has reached.</summary>
    public sealed record StepChanged(string Text) : PackageMessage;

    /// <summary>Progress of the downloads. Offline there are none.</summary>
    public sealed record DownloadProgress(int TotalFiles, int FilesDone, long TotalBytes, long BytesDone) : PackageMessage;

    /// <summary>The package is open, and the program may load this scene.</summary>
    public sealed record ChangeScene(string Name) : PackageMessage;
}

/// <summary>A request for an asset.</summary>
public sealed class AssetHandle
{
    /// <summary>Null until the asset is loaded, and again after <see cref="Release"/>.</summary>
    public object? Asset { get; internal set; }
    public Task Loaded { get; internal set; } = Task.CompletedTask;

    /// <summary>Clears the handle. Code that has read <see cref="Asset"/> may go on using it.</summary>
    public void Release() => Asset = null;
}

/// <summary>All registered sprites, templates and sounds by location. The game makes them itself, so nothing is downloaded.</summary>
public static class Package
{
    public const string PlayMode = "Offline";

    /// <summary>Cleared when the host is disposed of.</summary>
    public static event Action<PackageMessage>? Messages;

    public static void Send(PackageMessage message) => Messages?.Invoke(message);

    /// <summary>Everything can be loaded once this returns. Caches of older versions are deleted in the background.</summary>
    public static void Open(string name)
    {
        Send(new PackageMessage.StepChanged($"Opening {name}"));
        if (!Host.Unattended)
            WorkerPool.Run(Files.ClearOlderCaches).LogFailure();
    }

    static Package() => Host.Ended += static () => Messages = null;

    public static bool Contains(string location) => Sprites.Exists(location) || Templates.Exists(location) || Sounds.Find(location) != null;

    public static AssetHandle Load(string location) => new() { Asset = Find(location) };

    /// <summary>Loads the asset in the next frame; <see cref="AssetHandle.Loaded"/> completes then.</summary>
    public static AssetHandle LoadInLaterFrame(string location)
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
