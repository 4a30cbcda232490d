/*
 * Queues posted calls until Host.Step runs them, after the coroutines. Host installs the context,
 * so a plain await on the game's thread resumes there, as in LogFailure.
 */
namespace Vornic.Engine;

/// <summary>Runs the continuations of awaited tasks on the game's thread, once a frame.</summary>
sealed class MainThreadContext : SynchronizationContext
{
    readonly Lock gate = new();
    List<(SendOrPostCallback Call, object? State)> postedCalls = [],
        runningCalls = [];

    public override void Post(SendOrPostCallback call, object? state)
    {
        lock (gate)
            postedCalls.Add((call, state));
    }

    public override void Send(SendOrPostCallback call, object? state) => call(state);

    public void RunPostedCalls()
    {
        // After the swap, calls run outside the lock, and whatever they post goes to the other
        // list, for the next frame.
        lock (gate)
            (postedCalls, runningCalls) = (runningCalls, postedCalls);
        foreach (var (call, state) in runningCalls)
        {
            try
            {
                call(state);
            }
            catch (Exception e)
            {
                ExceptionGuard.Report("An awaited task", e);
            }
        }
        // The next swap makes this the list for new posts, so leftovers would run again.
        runningCalls.Clear();
    }
}

public static class TaskExtensions
{
    /// <summary>Logs the exception of a task that nobody awaits.</summary>
    public static async void LogFailure(this Task task)
    {
        try
        {
            // A cancelled task throws here too, so it is also reported.
            await task;
        }
        catch (Exception e)
        {
            ExceptionGuard.Report("A task", e);
        }
    }
}
