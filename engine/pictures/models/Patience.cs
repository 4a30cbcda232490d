namespace Vornic.Engine;

/// <summary>A picture waits a moment for things on their way from the cache, which is better than to see them pop up, but not for long.</summary>
static class Patience
{
    const int EachPicture = 80;
    static int left;

    public static void Begin() => left = EachPicture;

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
        left -= (int)(Environment.TickCount64 - begun);
    }
}
