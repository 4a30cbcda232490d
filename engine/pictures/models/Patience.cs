namespace Vornic.Engine;

/// <summary>A picture waits a moment for things on their way from the cache, which is better than to see them pop up, but never so long that it comes late.</summary>
static class Patience
{
    // In milliseconds.
    const int EachPicture = 4,
        NewScene = 100;
    static int left,
        scene;

    public static void Begin()
    {
        bool unhurried = scene != Scenes.Changes || Host.Unattended || Host.Current!.Options.Patient;
        (left, scene) = (unhurried ? NewScene : EachPicture, Scenes.Changes);
    }

    public static void Await(Task task)
    {
        if (task.IsCompleted || left <= 0)
            return;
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
