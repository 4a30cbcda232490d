using System.Diagnostics;

namespace Vornic.Engine;

/// <summary>Where the time of the frames goes, in the order of a frame.</summary>
static class FrameProfiler
{
    static readonly List<(string Part, long Ticks)> parts = [];
    static int next;
    static long begun,
        last;

    /// <summary>Milliseconds of the last frame, without its picture.</summary>
    public static double LastFrameMilliseconds => Stopwatch.GetElapsedTime(begun, last).TotalMilliseconds;

    public static void Begin() => (next, begun) = (0, last = Stopwatch.GetTimestamp());

    /// <summary>What has run since the last mark was this.</summary>
    public static void Mark(string part)
    {
        long now = Stopwatch.GetTimestamp();
        if (next == parts.Count)
            parts.Add((part, 0));
        parts[next] = (part, parts[next].Ticks + now - last);
        next++;
        last = now;
    }

    public static void Reset() => parts.Clear();

    /// <summary>Milliseconds a frame of every part.</summary>
    public static IEnumerable<string> Report(int frames) =>
        parts.Select(p => FormattableString.Invariant($"{p.Part} {p.Ticks * 1000.0 / Stopwatch.Frequency / frames:0.000}"));
}
