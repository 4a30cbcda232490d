using System.Diagnostics;

namespace Vornic.Tools;

/// <summary>The milliseconds that something took, time after time. The middle one tells what it costs; what else the machine does shows in the worst.</summary>
sealed class Timings
{
    readonly List<double> all = new(4096);

    public int Count => all.Count;
    public double Sum => all.Sum();
    public double Median => Within(.5);
    public double Worst => Within(1);

    public static double Of(Action work)
    {
        long before = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(before).TotalMilliseconds;
    }

    public void Add(double milliseconds) => all.Add(milliseconds);

    /// <summary>What this share of them didn't exceed.</summary>
    public double Within(double share) => Count == 0 ? 0 : all.Order().ElementAt((int)((Count - 1) * share));

    public int Above(double milliseconds) => all.Count(one => one > milliseconds);
}
