using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Vornic.Engine;

// The cache: a folder for generated data that can be generated again if it is deleted. These methods can be called from any thread.
public static partial class Files
{
    const int ChecksumSize = SHA256.HashSizeInBytes;

    /// <summary>The version of the file formats in the cache. It must be raised when one of them changes.</summary>
    const int CacheVersion = 2;

    /// <summary>Nothing is added to the cache if the disk has fewer free bytes than this. They are left for the player's progress and other programs.</summary>
    const long MinFreeSpace = 1 << 30;

    static readonly TimeSpan MaxUnusedTime = TimeSpan.FromDays(14);

    public static string CacheFolder { get; } = CacheFolderOf(CacheVersion);

    /// <summary>Whether files can be added to the cache. They can't if the disk is almost full or the folder isn't writable.</summary>
    internal static bool CanWriteCache
    {
        get
        {
            try
            {
                string folder = Directory.CreateDirectory(CacheFolder).FullName;
                using (File.Create(Path.Combine(folder, $"{Guid.NewGuid():N}"), 1, FileOptions.DeleteOnClose)) { }
                return new DriveInfo(folder).AvailableFreeSpace >= MinFreeSpace;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                return false;
            }
            catch (ArgumentException)
            {
                return true; // on Windows the free space of a network folder is unknown
            }
        }
    }

    /// <summary>Writes a file to the cache, unless the disk is almost full. If that fails, no incomplete file is left behind.</summary>
    public static void WriteCache(string name, ReadOnlySpan<byte> bytes)
    {
        if (!CanWriteCache)
            return;
        var path = Path.Combine(CacheFolder, name);
        var beside = $"{path}.{Guid.NewGuid():N}";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using (var file = File.Create(beside))
            {
                file.Write(bytes);
                file.Write(ComputeChecksum(bytes));
            }
            File.Move(beside, path, true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            DeleteIfPossible(beside); // the data will be generated again next time
        }
    }

    /// <summary>Reads a file from the cache. Returns null if it is missing or damaged.</summary>
    internal static NativeArray<T>? ReadCache<T>(string name)
        where T : unmanaged
    {
        NativeArray<T>? kept = null;
        try
        {
            if (!IsInCache(name))
                return null;
            using var file = File.OpenRead(Path.Combine(CacheFolder, name));
            kept = new((int)(Math.Max(0, file.Length - ChecksumSize) / Unsafe.SizeOf<T>()));
            Span<byte> bytes = MemoryMarshal.AsBytes(kept.All),
                sum = stackalloc byte[ChecksumSize];
            file.ReadExactly(bytes);
            file.ReadExactly(sum);
            if (sum.SequenceEqual(ComputeChecksum(bytes)))
                return kept;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { } // treated like a missing file
        kept?.Dispose();
        return null;
    }

    /// <summary>Whether this file is in the cache. Also marks it as recently used, so that <see cref="DeleteUnusedCacheFiles"/> doesn't delete it.</summary>
    internal static bool IsInCache(string name)
    {
        var file = new FileInfo(Path.Combine(CacheFolder, name));
        if (!file.Exists)
            return false;
        try
        {
            if (DateTime.UtcNow - file.LastWriteTimeUtc > MaxUnusedTime / 7)
                file.LastWriteTimeUtc = DateTime.UtcNow;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
        return true;
    }

    /// <summary>Deletes the caches with earlier version numbers. Returns how many there were.</summary>
    internal static int DeleteOlderCaches()
    {
        var older = Enumerable.Range(1, CacheVersion - 1).Select(CacheFolderOf).Where(Directory.Exists).ToList();
        older.ForEach(folder => TryDeleteCache(folder, out _));
        return older.Count;
    }

    /// <summary>Deletes the files in the cache that haven't been used for two weeks. Returns how many there were.</summary>
    internal static int DeleteUnusedCacheFiles()
    {
        var folder = new DirectoryInfo(CacheFolder);
        if (!folder.Exists)
            return 0;
        var unused = folder.EnumerateFiles("*", SearchOption.AllDirectories).Where(file => DateTime.UtcNow - file.LastWriteTimeUtc > MaxUnusedTime).ToList();
        unused.ForEach(file => DeleteIfPossible(file.FullName));
        return unused.Count;
    }

    static void DeleteIfPossible(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
    }

    /// <summary>Deletes a cache folder, or returns false and the error message.</summary>
    internal static bool TryDeleteCache(string folder, [NotNullWhen(false)] out string? error)
    {
        try
        {
            if (Directory.Exists(folder))
                Directory.Delete(folder, recursive: true);
            error = null;
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            error = e.Message;
            return false;
        }
    }

    static string CacheFolderOf(int version) => Path.Combine(CacheRoot(), "vornic", $"{version}");

    static byte[] ComputeChecksum(ReadOnlySpan<byte> bytes) => SHA256.HashData(bytes);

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
