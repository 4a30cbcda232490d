using System.Text;

namespace Vornic.Engine;

/// <summary>Writes one line for each event, to the console and to the log file in the data folder.</summary>
[OutlivesHost]
public static class Log
{
    const long MaxBytes = 1 << 20;

    static readonly Lock gate = new();
    static string? path;
    static FileStream? file;

    /// <summary>Raised for every line of the log. Tests and tools count the errors.</summary>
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
                Console.Error.WriteLine($"{kind}: {text}");
            WriteToFile($"{DateTime.Now:yyyy-MM-dd HH:mm:ss.fff} {kind} {text}\n");
        }
    }

    /// <summary>Sets the log file; null for none.</summary>
    internal static void Open(string? logFile)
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
                file = new(path, FileMode.Append, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0); // a buffer would repeat a failed write when the file is closed
            }
            file.Write(Encoding.UTF8.GetBytes(line));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            path = null; // the folder can't be written, so only the console is left
        }
    }
}
