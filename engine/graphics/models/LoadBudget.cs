namespace Vornic.Engine;

/// <summary>A picture waits a moment for things on their way from the cache, which is better than to see them pop up, but never so long that it comes late.</summary>
static class LoadBudget
{
    // In milliseconds.
    const int PerFrame = 4,
        FirstFrame = 100;
    static int left,
        scene;

    /// <summary>This picture went on without something.</summary>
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
        long begun = Environment.TickCount64;
        try
        {
            task.Wait(left);
        }
        catch (AggregateException e)
        {
            Guard.Report(task, e);
        }
        left = task.IsCompleted ? left - (int)(Environment.TickCount64 - begun) : 0;
    }
}
