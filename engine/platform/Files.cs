using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Vornic.Engine;

/// <summary>
/// The game's own folder. Every write is whole: after a crash a file is either as it was or as it should be.
/// Beside each file lies its last good copy, which steps in when the file was lost or damaged.
/// </summary>
public static class Files
{
    const int SumSize = SHA256.HashSizeInBytes;

    /// <summary>Goes up when the cache's files change their form.</summary>
    const int CacheVersion = 2;

    static readonly UTF8Encoding encoding = new(false);
    static bool isTemporary,
        warned;
    static FileStream? folderLock;

    /// <summary>Where progress is kept.</summary>
    public static string Folder { get; private set; } = "";

    /// <summary>Another run of the program holds the folder. This one writes nothing there.</summary>
    public static bool IsLocked { get; private set; }

    /// <summary>Where made things are kept that can be made again.</summary>
    public static string CacheFolder { get; } = CacheOf(CacheVersion);

    /// <summary>Null takes the system's usual place; a run without a window gets an empty folder of its own instead.</summary>
    internal static void Open(string? folder)
    {
        Close();
        isTemporary = folder == null && Host.Headless;
        warned = false;
        Folder = Path.GetFullPath(
            folder ?? Path.Combine(isTemporary ? Path.GetTempPath() : DataRoot(), isTemporary ? "vornic-" + Guid.NewGuid().ToString("N") : "vornic")
        );
        Log.Open(null);
        if (!isTemporary && MakeFolder(Folder) && Lock())
            Log.Open(Path.Combine(Folder, "log.txt"));
        Prefs.Load();
    }

    // The system lets go of the lock when the process ends, however it ends.
    static bool Lock()
    {
        const int busyOnLinux = 11,
            busyOnMac = 35,
            busyOnWindows = unchecked((int)0x80070020);
        try
        {
            folderLock = new(Path.Combine(Folder, "lock"), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            IsLocked = e.HResult is busyOnLinux or busyOnMac or busyOnWindows;
        }
        return !IsLocked;
    }

    internal static void Close()
    {
        Log.Open(null);
        folderLock?.Dispose();
        folderLock = null;
        IsLocked = false;
        if (isTemporary && Directory.Exists(Folder))
            Directory.Delete(Folder, true);
        isTemporary = false;
    }

    /// <summary>
    /// The file or, where it is missing or <paramref name="isValid"/> refuses it, its last good copy. Null when neither will do.
    /// Throws <see cref="IOException"/> for one that is there but can't be opened: it may be the only one that holds the player's progress.
    /// </summary>
    public static string? Read(string name, Func<string, bool>? isValid = null)
    {
        var path = Path.Combine(Folder, name);
        string? text = ReadText(path);
        if (text != null && isValid?.Invoke(text) != false)
            return text;
        if (ReadText(path + ".old") is not { } old || isValid?.Invoke(old) == false)
            return null;
        if (text != null && !IsLocked)
        {
            // Left in its place, it would become the last good copy at the next write.
            Try(() => File.Move(path, path + ".bad", true));
            Log.Warn($"The file '{name}' is damaged. It was set aside as '{name}.bad'.");
        }
        Log.Warn($"The last good copy of '{name}' was taken.");
        return old;
    }

    /// <summary>Copies the file and its last good copy to the name with ".bad", which no write touches.</summary>
    public static void KeepDamaged(string name)
    {
        string path = Path.Combine(Folder, name);
        foreach (string ending in (string[])["", ".old"])
            if (File.Exists(path + ending))
                Try(() => File.Copy(path + ending, path + ".bad" + ending, true));
    }

    /// <summary>False, with a line in the log, when it could not be written.</summary>
    public static bool Write(string name, string text)
    {
        var path = Path.Combine(Folder, name);
        if (IsLocked || !MakeFolder(Path.GetDirectoryName(path)!))
            return false;
        try
        {
            using (var file = new FileStream(path + ".new", FileMode.Create, FileAccess.Write))
            {
                file.Write(encoding.GetBytes(text));
                file.Flush(flushToDisk: !isTemporary);
            }
            if (File.Exists(path))
                File.Move(path, path + ".old", true);
            File.Move(path + ".new", path, true);
            warned = false;
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            WarnOnce(e);
            Try(() => File.Delete(path + ".new")); // half a file would take the room that a full disk has left
            return false;
        }
    }

    /// <summary>For what can be made again: a whole file or none, in the cache folder. Any thread may call it.</summary>
    public static void WriteCache(string name, ReadOnlySpan<byte> bytes)
    {
        var path = Path.Combine(CacheFolder, name);
        var beside = $"{path}.{Guid.NewGuid():N}";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using (var file = File.Create(beside))
            {
                file.Write(bytes);
                file.Write(CheckSum(bytes));
            }
            File.Move(beside, path, true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { } // it will be made anew next time
    }

    /// <summary>Null when it isn't there or is damaged. Any thread may call it.</summary>
    internal static NativeArray<T>? ReadCache<T>(string name)
        where T : unmanaged
    {
        NativeArray<T>? kept = null;
        try
        {
            var path = Path.Combine(CacheFolder, name);
            if (!File.Exists(path))
                return null;
            using var file = File.OpenRead(path);
            kept = new((int)(Math.Max(0, file.Length - SumSize) / Unsafe.SizeOf<T>()));
            Span<byte> bytes = MemoryMarshal.AsBytes(kept.All),
                sum = stackalloc byte[SumSize];
            file.ReadExactly(bytes);
            file.ReadExactly(sum);
            if (sum.SequenceEqual(CheckSum(bytes)))
                return kept;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { } // as if it weren't there
        kept?.Dispose();
        return null;
    }

    /// <summary>Takes away the caches in the forms of earlier versions. Gives how many there were.</summary>
    internal static int ClearOlderCaches()
    {
        var older = Enumerable.Range(1, CacheVersion - 1).Select(CacheOf).Where(Directory.Exists).ToList();
        older.ForEach(folder => ClearCache(folder));
        return older.Count;
    }

    /// <summary>Gives what went wrong, if anything.</summary>
    internal static string? ClearCache(string folder)
    {
        try
        {
            if (Directory.Exists(folder))
                Directory.Delete(folder, recursive: true);
            return null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return e.Message;
        }
    }

    static string CacheOf(int form) => Path.Combine(CacheRoot(), "vornic", $"{form}");

    static byte[] CheckSum(ReadOnlySpan<byte> bytes) => SHA256.HashData(bytes);

    public static void Delete(string name)
    {
        var path = Path.Combine(Folder, name);
        try
        {
            // The copy goes first: cut off in between, the file is simply still there.
            File.Delete(path + ".old");
            File.Delete(path);
        }
        catch (DirectoryNotFoundException) { }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            WarnOnce(e);
        }
    }

    public static bool Exists(string name)
    {
        var path = Path.Combine(Folder, name);
        return File.Exists(path) || File.Exists(path + ".old");
    }

    // Asking whether it exists would also say no for a folder that can't be looked into.
    static string? ReadText(string path)
    {
        try
        {
            return File.ReadAllText(path, encoding);
        }
        catch (Exception e) when (e is FileNotFoundException or DirectoryNotFoundException)
        {
            return null;
        }
        catch (UnauthorizedAccessException e)
        {
            throw new IOException(e.Message, e);
        }
    }

    static bool MakeFolder(string folder) => Try(() => Directory.CreateDirectory(folder));

    static bool Try(Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            WarnOnce(e);
            return false;
        }
    }

    static void WarnOnce(Exception e)
    {
        if (warned)
            return;
        warned = true;
        Log.Error($"Progress can't be saved in '{Folder}': {e.Message}");
    }

    static string DataRoot() =>
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify) is { Length: > 0 } root
            ? root
            : Path.GetTempPath();

    static string CacheRoot()
    {
        if (OperatingSystem.IsWindows())
            return Path.Combine(DataRoot(), "caches");
        if (Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } set)
            return set;
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile, Environment.SpecialFolderOption.DoNotVerify);
        return home == "" ? Path.GetTempPath() : Path.Combine(home, OperatingSystem.IsMacOS() ? "Library/Caches" : ".cache");
    }
}
