using System.Diagnostics;

namespace Vornic.Engine;

/// <summary>Measures how long each part of the game's update takes. Drawing isn't included.</summary>
[OutlivesHost]
static class FrameProfiler
{
    static readonly List<(string Part, long TotalTicks)> parts = [];
    static int nextPartIndex;
    static long frameStart,
        partStart;

    /// <summary>How many milliseconds the last update of the game took. Drawing isn't included.</summary>
    public static double LastUpdateMilliseconds => Stopwatch.GetElapsedTime(frameStart, partStart).TotalMilliseconds;

    public static void BeginFrame() => (nextPartIndex, frameStart) = (0, partStart = Stopwatch.GetTimestamp());

    /// <summary>Ends a part of the frame. The time since the previous part ended is added to this part's total.</summary>
    public static void EndPart(string part)
    {
        long now = Stopwatch.GetTimestamp();
        if (nextPartIndex == parts.Count)
            parts.Add((part, 0));
        parts[nextPartIndex] = (part, parts[nextPartIndex].TotalTicks + now - partStart);
        nextPartIndex++;
        partStart = now;
    }

    public static void Reset() => parts.Clear();

    /// <summary>Lists the parts of a frame with the average milliseconds that each took. <paramref name="frames"/> is the number of frames since <see cref="Reset"/>.</summary>
    public static IEnumerable<string> FormatAverages(int frames) =>
        parts.Select(p => FormattableString.Invariant($"{p.Part} {p.TotalTicks * 1000.0 / Stopwatch.Frequency / frames:0.000}"));
}
