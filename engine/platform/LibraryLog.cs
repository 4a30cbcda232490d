using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vornic.Engine;

/// <summary>Writes the window library's warnings and errors to the game's log, each text only once.</summary>
[OutlivesHost]
static unsafe class LibraryLog
{
    // If the graphics driver can't open the window, the window library logs one of these errors and then crashes.
    static readonly string[] fatalErrors = ["GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545", "GLFW: Failed to initialize"];

    // It also crashes if all monitors are switched off.
    const string NoMonitorWarning = "GLFW: Failed to determine Monitor";
    static readonly HashSet<string> loggedTexts = [];
    static Func<string?>? graphicsErrorMessage;
    static bool isWindowOpening;

    /// <summary>Starts logging, before the window is opened. If the graphics driver can't open it, the player sees the text of <paramref name="graphicsErrorMessage"/> and the program ends.</summary>
    public static void StartLogging(Func<string?>? graphicsErrorMessage)
    {
        (LibraryLog.graphicsErrorMessage, isWindowOpening) = (graphicsErrorMessage, true);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&HandleMessage);
    }

    public static void HandleWindowOpened() => isWindowOpening = false;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void HandleMessage(int level, sbyte* format, sbyte* values)
    {
        string text = Logging.GetLogMessage((nint)format, (nint)values);
        lock (loggedTexts)
            if (loggedTexts.Add(text))
                Log.Warn(text);
        bool hasNoMonitor = text.StartsWith(NoMonitorWarning);
        if (!isWindowOpening || !hasNoMonitor && !fatalErrors.Any(text.StartsWith))
            return;
        Notice.Show(
            hasNoMonitor
                ? new NoDisplayException().Message
                : graphicsErrorMessage?.Invoke() ?? "The graphics driver can't open the window: it lacks OpenGL 3.3."
        );
        Environment.Exit(1);
    }
}
