using System.Text;

namespace Vornic.Engine;

/// <summary>Writes messages to the log file in the data folder. Warnings and errors are also written to the console.</summary>
[OutlivesHost]
public static class Log
{
    const long MaxBytes = 1 << 20;

    static readonly Lock gate = new();
    static string? path;
    static FileStream? file;

    /// <summary>Raised for every message, with its kind ("info", "warn" or "error") and its text.</summary>
    public static event Action<string, string>? LineWritten;

    public static void Info(string text) => Write("info", text);

    public static void Warn(string text) => Write("warn", text);

    public static void Error(string text) => Write("error", text);

    static void Write(string kind, string text)
    {
        LineWritten?.Invoke(kind, text);
        lock (gate)
        {
            if (kind != "info")
                WriteToConsole($"{kind}: {text}");
            WriteToFile($"{DateTime.Now:yyyy-MM-dd HH:mm:ss.fff} {kind} {text}\n");
        }
    }

    /// <summary>Writes to the console, unless that fails: a desktop may keep what its programs write there in a file, and the disk may be full.</summary>
    internal static void WriteToConsole(string text)
    {
        try
        {
            Console.Error.WriteLine(text);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException) { }
    }

    /// <summary>Sets the path of the log file. With null only the console is used.</summary>
    internal static void SetFile(string? logFile)
    {
        lock (gate)
        {
            file?.Dispose();
            file = null;
            path = logFile;
        }
    }

    static void WriteToFile(string line)
    {
        if (path == null)
            return;
        try
        {
            if (file is { Length: > MaxBytes })
            {
                file.Dispose();
                file = null;
            }
            if (file == null)
            {
                if (new FileInfo(path) is { Exists: true, Length: > MaxBytes })
                    Files.MoveAndReplace(path, path + ".old");
                file = new(path, FileMode.Append, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0); // without a buffer, which would try to write again when the file is closed after a failed write
            }
            file.Write(Encoding.UTF8.GetBytes(line));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            path = null; // the log file can't be written, so only the console is used from now on
        }
    }
}
