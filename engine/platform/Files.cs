using System.Text;

namespace Vornic.Engine;

/// <summary>
/// Reads and writes files in the data folder, which holds the player's progress. Writes are atomic: after a crash a file has either its old
/// or its new content. The previous version of each file is kept as a backup, which is read if the file is missing or damaged.
/// </summary>
[OutlivesHost]
public static partial class Files
{
    static readonly UTF8Encoding encoding = new(false);
    static bool isFolderTemporary,
        hasLoggedError;
    static FileStream? folderLock;

    /// <summary>The full path of the folder that holds the player's progress.</summary>
    public static string DataFolder { get; private set; } = "";

    /// <summary>Whether the game is already running in another process that uses the same data folder. This process then writes nothing there.</summary>
    public static bool IsInUseElsewhere { get; private set; }

    /// <summary>Opens the data folder, with the log and the preferences in it. With null it is in the system's usual place or, if nobody plays, an empty temporary folder.</summary>
    internal static void OpenDataFolder(string? folder)
    {
        CloseDataFolder();
        isFolderTemporary = folder == null && Host.Unattended;
        hasLoggedError = false;
        DataFolder = Path.GetFullPath(
            folder ?? Path.Combine(isFolderTemporary ? Path.GetTempPath() : DataRoot(), isFolderTemporary ? "vornic-" + Guid.NewGuid().ToString("N") : "vornic")
        );
        Log.SetFile(null);
        if (!isFolderTemporary && MakeFolder(DataFolder) && LockFolder())
            Log.SetFile(Path.Combine(DataFolder, "log.txt"));
        Prefs.Load();
    }

    // Locks the data folder for this process. The system releases the lock when the process ends, even after a crash.
    static bool LockFolder()
    {
        const int busyOnLinux = 11,
            busyOnMac = 35,
            busyOnWindows = unchecked((int)0x80070020);
        try
        {
            RetryWhileInUse(() => folderLock = new(Path.Combine(DataFolder, "lock"), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            IsInUseElsewhere = e.HResult is busyOnLinux or busyOnMac or busyOnWindows;
        }
        return !IsInUseElsewhere;
    }

    internal static void CloseDataFolder()
    {
        Log.SetFile(null);
        folderLock?.Dispose();
        folderLock = null;
        IsInUseElsewhere = false;
        if (isFolderTemporary && Directory.Exists(DataFolder))
            Directory.Delete(DataFolder, true);
        isFolderTemporary = false;
    }

    /// <summary>
    /// Reads the file or, if it is missing or <paramref name="isValid"/> rejects it, its backup. Returns null if neither is valid.
    /// When the backup is used in place of a damaged file, that file is renamed to end in ".bad".
    /// Throws an <see cref="IOException"/> if a file exists but can't be opened: it may hold the player's progress, so it mustn't be treated as missing.
    /// </summary>
    public static string? Read(string name, Func<string, bool>? isValid = null)
    {
        var path = PathOf(name);
        string? text = ReadText(path);
        if (text != null && isValid?.Invoke(text) != false)
            return text;
        if (ReadText(path + ".old") is not { } old || isValid?.Invoke(old) == false)
            return null;
        if (text != null && !IsInUseElsewhere)
        {
            // The damaged file is moved away, because the next write would otherwise replace the good backup with it.
            TryOrLogError(() => MoveAndReplace(path, path + ".bad"));
            Log.Warn($"The file '{name}' is damaged. It was set aside as '{name}.bad'.");
        }
        Log.Warn($"The last good copy of '{name}' was taken.");
        return old;
    }

    /// <summary>Copies a damaged file and its backup to files with ".bad" in their names, because the next writes will overwrite the originals.</summary>
    public static void BackUpDamaged(string name)
    {
        string path = PathOf(name);
        foreach (string ending in (string[])["", ".old"])
            if (File.Exists(path + ending))
                TryOrLogError(() => RetryWhileInUse(() => File.Copy(path + ending, path + ".bad" + ending, true)));
    }

    /// <summary>The full path of a file in the data folder.</summary>
    public static string PathOf(string name) => Path.GetFullPath(Path.Combine(DataFolder, name));

    /// <summary>Writes a text file. Returns false if that fails; only the first of several failures in a row is logged.</summary>
    public static bool Write(string name, string text)
    {
        var path = PathOf(name);
        if (IsInUseElsewhere || !MakeFolder(Path.GetDirectoryName(path)!))
            return false;
        try
        {
            using (var file = new FileStream(path + ".new", FileMode.Create, FileAccess.Write))
            {
                file.Write(encoding.GetBytes(text));
                file.Flush(flushToDisk: !isFolderTemporary);
            }
            if (File.Exists(path))
                MoveAndReplace(path, path + ".old");
            MoveAndReplace(path + ".new", path);
            hasLoggedError = false;
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            LogErrorOnce(e);
            TryOrLogError(() => File.Delete(path + ".new")); // the disk may be full, and the incomplete file takes up space
            return false;
        }
    }

    /// <summary>Deletes a file and its backup.</summary>
    public static void Delete(string name)
    {
        var path = PathOf(name);
        try
        {
            // The backup is deleted first. In the other order, a crash in between would bring back the backup's older content.
            RetryWhileInUse(() => File.Delete(path + ".old"));
            RetryWhileInUse(() => File.Delete(path));
        }
        catch (DirectoryNotFoundException) { }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            LogErrorOnce(e);
        }
    }

    /// <summary>Whether there is a file with this name, or its backup.</summary>
    public static bool Exists(string name)
    {
        var path = PathOf(name);
        return File.Exists(path) || File.Exists(path + ".old");
    }

    // Returns null only if the file is missing. File.Exists isn't used, because it also returns false if the folder can't be read.
    static string? ReadText(string path)
    {
        try
        {
            string text = "";
            RetryWhileInUse(() => text = File.ReadAllText(path, encoding));
            return text;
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

    /// <summary>Moves a file. If there is already a file at the new path, it is replaced.</summary>
    internal static void MoveAndReplace(string from, string path) =>
        RetryWhileInUse(() =>
        {
            // Windows refuses to replace read-only files.
            if (OperatingSystem.IsWindows() && File.Exists(path))
                File.SetAttributes(path, FileAttributes.Normal);
            File.Move(from, path, true);
        });

    // Windows refuses to open or change a file that another program is using. Virus scanners and backups often open new files for a moment.
    static void RetryWhileInUse(Action change)
    {
        const int denied = unchecked((int)0x80070005),
            busy = unchecked((int)0x80070020);
        for (int wait = 10; ; wait *= 2)
            try
            {
                change();
                return;
            }
            catch (Exception e) when (OperatingSystem.IsWindows() && e.HResult is denied or busy && wait < 1000)
            {
                Thread.Sleep(wait);
            }
    }

    static bool MakeFolder(string folder) => TryOrLogError(() => Directory.CreateDirectory(folder));

    static bool TryOrLogError(Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            LogErrorOnce(e);
            return false;
        }
    }

    static void LogErrorOnce(Exception e)
    {
        if (hasLoggedError)
            return;
        hasLoggedError = true;
        Log.Error($"Progress can't be saved in '{DataFolder}': {e.Message}");
    }

    static string DataRoot() =>
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify) is { Length: > 0 } root
            ? root
            : Path.GetTempPath();
}
