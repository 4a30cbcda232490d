namespace Vornic.Engine;

/// <summary>Runs the continuations of awaited tasks on the game's thread, once a frame.</summary>
sealed class MainThreadContext : SynchronizationContext
{
    readonly Lock gate = new();
    List<(SendOrPostCallback Call, object? State)> posted = [],
        running = [];

    public override void Post(SendOrPostCallback call, object? state)
    {
        lock (gate)
            posted.Add((call, state));
    }

    public override void Send(SendOrPostCallback call, object? state) => call(state);

    public void RunPosted()
    {
        lock (gate)
            (posted, running) = (running, posted);
        foreach (var (call, state) in running)
        {
            try
            {
                call(state);
            }
            catch (Exception e)
            {
                Guard.Report("An awaited task", e);
            }
        }
        running.Clear();
    }
}

public static class TaskExtensions
{
    /// <summary>Logs the exception of a task that nobody awaits.</summary>
    public static async void LogFailure(this Task task)
    {
        try
        {
            await task;
        }
        catch (Exception e)
        {
            Guard.Report("A task", e);
        }
    }
}
