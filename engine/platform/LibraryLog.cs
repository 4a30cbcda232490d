using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vornic.Engine;

/// <summary>What the window library warns of goes to the game's own log, each warning once.</summary>
static unsafe class LibraryLog
{
    // Without graphics that will do it says one of these, and then takes the whole process down.
    static readonly string[] refusals = ["GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545", "GLFW: Failed to initialize"];
    static readonly HashSet<string> told = [];
    static Func<string?>? whyNoWindow;
    static bool isOpening;

    /// <summary>To be called before the window opens. If the graphics refuse it, the player is told so in these words, and the program ends.</summary>
    public static void Begin(Func<string?>? whyNoWindow)
    {
        (LibraryLog.whyNoWindow, isOpening) = (whyNoWindow, true);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Hear);
    }

    public static void GraphicsWork() => isOpening = false;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* format, sbyte* values)
    {
        string text = Logging.GetLogMessage((nint)format, (nint)values);
        lock (told)
            if (told.Add(text))
                Log.Warn(text);
        if (!isOpening || !refusals.Any(text.StartsWith))
            return;
        Notice.Show(whyNoWindow?.Invoke() ?? "The graphics driver can't open the window: it lacks OpenGL 3.3.");
        Environment.Exit(1);
    }
}
