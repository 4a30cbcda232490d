using System.Diagnostics;

namespace Vornic.Engine;

/// <summary>Limits how long a picture may wait for assets that are still loading. A short wait is better than models that pop up, and a late picture is worse.</summary>
[OutlivesHost]
static class LoadBudget
{
    // In milliseconds.
    const int PerFrame = 4,
        FirstFrame = 100;
    static double left;
    static int scene;

    /// <summary>Whether the current picture was drawn without waiting for all its assets.</summary>
    public static bool WasExceeded { get; private set; }

    public static void Begin()
    {
        bool unhurried = scene != Scenes.ChangeCount || Host.Unattended || Host.Current!.Options.OfflineRendering;
        (left, scene, WasExceeded) = (unhurried ? FirstFrame : PerFrame, Scenes.ChangeCount, false);
    }

    public static void Await(Task task)
    {
        if (!task.IsCompleted && left > 0)
            Wait(task);
        WasExceeded |= !task.IsCompleted;
    }

    static void Wait(Task task)
    {
        long begun = Stopwatch.GetTimestamp();
        try
        {
            task.Wait(TimeSpan.FromMilliseconds(left));
        }
        catch (AggregateException e)
        {
            Guard.Report(task, e);
        }
        left = task.IsCompleted ? left - Stopwatch.GetElapsedTime(begun).TotalMilliseconds : 0;
    }
}
