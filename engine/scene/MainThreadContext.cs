namespace Vornic.Engine;

/// <summary>Brings awaited work back to the game's thread, once a frame.</summary>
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

    public void Run()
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
    /// <summary>For a task nobody waits for: a failure reaches the log.</summary>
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
