namespace Vornic.Engine;

/// <summary>One line an event, to the console and to the log file in the data folder.</summary>
public static class Log
{
    /// <summary>Hears every line; tests read it.</summary>
    public static event Action<string, string>? Written;

    public static void Info(string text) => Write("info", text);
    public static void Warn(string text) => Write("warn", text);
    public static void Error(string text) => Write("error", text);

    static void Write(string kind, string text)
    {
        Written?.Invoke(kind, text);
        if (kind != "info") Console.Error.WriteLine($"{kind}: {text}");
    }
}
