using System.Text;

namespace Vornic.Engine;

/// <summary>
/// The game's own folder. Every write is whole: after a crash a file is either as it was or as it should be.
/// Beside each file lies its last good copy, which steps in when the file was lost or damaged.
/// </summary>
public static class Files
{
    static readonly UTF8Encoding encoding = new(false);
    static bool isThrowaway,
        warned;

    /// <summary>Where progress is kept.</summary>
    public static string Folder { get; private set; } = "";

    /// <summary>Where made things are kept that can be made again.</summary>
    public static string CacheFolder { get; } = Path.Combine(CacheRoot(), "vornic");

    /// <summary>Null takes the system's usual place; a run without a window gets an empty folder of its own instead.</summary>
    internal static void Open(string? folder)
    {
        Close();
        isThrowaway = folder == null && Host.Simulated;
        warned = false;
        Folder = Path.GetFullPath(
            folder ?? Path.Combine(isThrowaway ? Path.GetTempPath() : DataRoot(), isThrowaway ? "vornic-" + Guid.NewGuid().ToString("N") : "vornic")
        );
        Log.Open(null);
        if (!isThrowaway && MakeFolder(Folder))
            Log.Open(Path.Combine(Folder, "log.txt"));
        Prefs.Load();
    }

    internal static void Close()
    {
        Log.Open(null);
        if (isThrowaway && Directory.Exists(Folder))
            Directory.Delete(Folder, true);
        isThrowaway = false;
    }

    /// <summary>Null when there is no such file. One that <paramref name="isValid"/> refuses is set aside and its last good copy is taken.</summary>
    public static string? Read(string name, Func<string, bool>? isValid = null)
    {
        var path = Path.Combine(Folder, name);
        if (ReadText(path) is { } text)
        {
            if (isValid == null || isValid(text))
                return text;
            TryMove(path, path + ".bad");
            Log.Warn($"The file '{name}' is damaged. It was set aside as '{name}.bad'.");
        }
        if (ReadText(path + ".old") is not { } old || isValid != null && !isValid(old))
            return null;
        Log.Warn($"The last good copy of '{name}' was taken.");
        return old;
    }

    /// <summary>False, with a line in the log, when it could not be written.</summary>
    public static bool Write(string name, string text)
    {
        var path = Path.Combine(Folder, name);
        if (!MakeFolder(Path.GetDirectoryName(path)!))
            return false;
        try
        {
            using (var file = new FileStream(path + ".new", FileMode.Create, FileAccess.Write))
            {
                file.Write(encoding.GetBytes(text));
                file.Flush(flushToDisk: !isThrowaway);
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
            File.WriteAllBytes(beside, bytes);
            File.Move(beside, path, true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { } // it will be made anew next time
    }

    /// <summary>Null when it isn't there. Any thread may call it.</summary>
    public static byte[]? ReadCache(string name)
    {
        try
        {
            var path = Path.Combine(CacheFolder, name);
            return File.Exists(path) ? File.ReadAllBytes(path) : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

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

    static string? ReadText(string path)
    {
        try
        {
            return File.Exists(path) ? File.ReadAllText(path, encoding) : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"The file '{path}' can't be read: {e.Message}");
            return null;
        }
    }

    static void TryMove(string from, string to)
    {
        try
        {
            File.Move(from, to, true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            WarnOnce(e);
        }
    }

    static bool MakeFolder(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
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
