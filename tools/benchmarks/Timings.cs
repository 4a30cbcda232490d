using System.Diagnostics;

namespace Vornic.Tools;

/// <summary>Durations in milliseconds. The median shows the real cost, and the worst one what else the machine was doing.</summary>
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

    /// <summary>The duration that this share of all isn't above.</summary>
    public double Within(double share) => Count == 0 ? 0 : all.Order().ElementAt((int)((Count - 1) * share));

    public int Above(double milliseconds) => all.Count(one => one > milliseconds);
}
