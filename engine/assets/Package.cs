namespace Vornic.Engine;

/// <summary>What the package tells whoever listens.</summary>
public abstract record PackageMessage
{
    /// <summary>It is being opened, and has come to this step.</summary>
    public sealed record StepChanged(string Text) : PackageMessage;

    /// <summary>How far the files have come that it has to fetch. Offline there are none.</summary>
    public sealed record DownloadProgress(int TotalFiles, int FilesDone, long TotalBytes, long BytesDone) : PackageMessage;

    /// <summary>It is open, and the program may go on to this scene.</summary>
    public sealed record ChangeScene(string Name) : PackageMessage;
}

/// <summary>An asset that has been asked for.</summary>
public sealed class AssetHandle
{
    /// <summary>None until it is loaded, and once it is released.</summary>
    public object? Asset { get; internal set; }
    public Task Loaded { get; internal set; } = Task.CompletedTask;

    /// <summary>Whoever has taken the asset keeps it.</summary>
    public void Release() => Asset = null;
}

/// <summary>All that is registered, by location: pictures, templates and sounds. They are made on this machine, so nothing is ever fetched.</summary>
public static class Package
{
    public const string PlayMode = "Offline";

    /// <summary>Its listeners end with the run.</summary>
    public static event Action<PackageMessage>? Messages;

    public static void Send(PackageMessage message) => Messages?.Invoke(message);

    /// <summary>Everything can be loaded when it returns; the cache is tidied in the background.</summary>
    public static void Open(string name)
    {
        Send(new PackageMessage.StepChanged($"Opening {name}"));
        if (!Host.Unattended)
            WorkerPool.Run(Files.ClearOlderCaches).LogFailure();
    }

    internal static void Close() => Messages = null;

    public static bool Contains(string location) => Sprites.Exists(location) || Templates.Exists(location) || Sounds.Find(location) != null;

    public static AssetHandle Load(string location) => new() { Asset = Find(location) };

    /// <summary>It is loaded in a later frame.</summary>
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

    /// <summary>Throws away the meshes and sounds that are kept on disk; they are made again when needed. Gives what went wrong, if anything.</summary>
    public static Task<string?> ClearCache() => WorkerPool.Run(() => Files.ClearCache(Files.CacheFolder));
}
