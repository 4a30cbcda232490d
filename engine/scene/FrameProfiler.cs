using System.Diagnostics;

namespace Vornic.Engine;

/// <summary>Measures how long each part of a frame takes.</summary>
[OutlivesHost]
static class FrameProfiler
{
    static readonly List<(string Part, long Ticks)> parts = [];
    static int nextPart;
    static long frameStart,
        lastMark;

    /// <summary>How many milliseconds the last update of the game took, without the drawing.</summary>
    public static double LastUpdateMilliseconds => Stopwatch.GetElapsedTime(frameStart, lastMark).TotalMilliseconds;

    public static void BeginFrame() => (nextPart, frameStart) = (0, lastMark = Stopwatch.GetTimestamp());

    /// <summary>Adds the time since the last call to the measured time of this part of the frame.</summary>
    public static void EndPart(string part)
    {
        long now = Stopwatch.GetTimestamp();
        if (nextPart == parts.Count)
            parts.Add((part, 0));
        parts[nextPart] = (part, parts[nextPart].Ticks + now - lastMark);
        nextPart++;
        lastMark = now;
    }

    public static void Reset() => parts.Clear();

    /// <summary>The average milliseconds that each part of a frame takes.</summary>
    public static IEnumerable<string> FormatAverages(int frames) =>
        parts.Select(p => FormattableString.Invariant($"{p.Part} {p.Ticks * 1000.0 / Stopwatch.Frequency / frames:0.000}"));
}
