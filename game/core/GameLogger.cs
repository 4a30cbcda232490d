/*
 * Passes messages to the engine's log at three levels, each behind a public switch that is checked
 * at every call. The debug variants differ in how they build the text, and build it only while the
 * switch is on. Those with a colour drop it and go through Log or LogFormat, so the debug switch
 * covers them too. OnLogCallBack stands apart: it heeds no switch, only the file path.
 */
namespace Vornic;

/// <summary>Writes to the log. Each level can be switched off.</summary>
[OutlivesHost]
public static class GameLogger
{
    public static bool s_debugLogEnable = true,
        s_warningLogEnable = true,
        s_errorLogEnable = true;
    public static string? s_logFileSavePath;

    public static void Log(object message)
    {
        if (s_debugLogEnable)
            Engine.Log.Info($"{message}");
    }

    /// <summary>
    /// Joins the arguments with spaces: Log("hp", 5) writes "hp 5". A single argument that isn't an
    /// array goes to the overload above.
    /// </summary>
    public static void Log(params object[] messags)
    {
        if (s_debugLogEnable)
            Engine.Log.Info(string.Join(' ', messags));
    }

    public static void LogFormat(string format, params object[] args)
    {
        // A placeholder without an argument throws here, but only while the switch is on. Literal
        // braces must be doubled.
        if (s_debugLogEnable)
            Engine.Log.Info(string.Format(format, args));
    }

    // The log has no colours.
    [Kept]
    public static void LogWithColor(object message, string color) => Log(message);

    /// <summary>
    /// The colour stands before the arguments and isn't counted, so {0} is the first argument after
    /// it.
    /// </summary>
    [Kept]
    public static void LogFormatWithColor(string format, string color, params object[] args) => LogFormat(format, args);

    [Kept]
    public static void LogRed(object message) => Log(message);

    [Kept]
    public static void LogGreen(object message) => Log(message);

    [Kept]
    public static void LogYellow(object message) => Log(message);

    [Kept]
    public static void LogCyan(object message) => Log(message);

    /// <summary>Appends a line and its stack to the file <see cref="s_logFileSavePath"/>, where one is set.</summary>
    internal static void OnLogCallBack(string condition, string stackTrace)
    {
        // Creates the file if it is missing, but not its folder.
        if (s_logFileSavePath != null)
            File.AppendAllText(s_logFileSavePath, $"{condition}\n{stackTrace}\n\n");
    }

    [Kept]
    public static void LogWarning(object message)
    {
        if (s_warningLogEnable)
            Engine.Log.Warn($"{message}");
    }

    public static void LogError(object message)
    {
        if (s_errorLogEnable)
            Engine.Log.Error($"{message}");
    }
}
