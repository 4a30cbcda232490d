namespace Vornic.Engine;

/// <summary>A picture waits a moment for things on their way from the cache, which is better than to see them pop up, but never so long that it comes late.</summary>
static class Patience
{
    // In milliseconds.
    const int EachPicture = 4,
        NewScene = 100;
    static int left,
        scene;

    /// <summary>This picture went on without something.</summary>
    public static bool RanOut { get; private set; }

    public static void Begin()
    {
        bool unhurried = scene != Scenes.Changes || Host.Unattended || Host.Current!.Options.Patient;
        (left, scene, RanOut) = (unhurried ? NewScene : EachPicture, Scenes.Changes, false);
    }

    public static void Await(Task task)
    {
        if (!task.IsCompleted && left > 0)
            Wait(task);
        RanOut |= !task.IsCompleted;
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
            Guard.Note(task, e);
        }
        left = task.IsCompleted ? left - (int)(Environment.TickCount64 - begun) : 0;
    }
}
