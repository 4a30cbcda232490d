using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>The background threads that make meshes, ground textures and icons. They have a low priority, so that they don't slow the game down.</summary>
sealed class WorkerPool : TaskScheduler
{
    public static readonly WorkerPool Shared = new();

    [ThreadStatic]
    [OutlivesHost]
    static bool isWorker;

    // The newest task first: the player is looking at what it makes.
    readonly BlockingCollection<Task> waiting = new(new ConcurrentStack<Task>());

    WorkerPool()
    {
        for (int i = 0; i < MaximumConcurrencyLevel; i++)
            new Thread(Work) { IsBackground = true, Name = "Background" }.Start();
    }

    public override int MaximumConcurrencyLevel => Math.Max(1, Environment.ProcessorCount - 1);

    public static Task<T> Run<T>(Func<T> work) => Task.Factory.StartNew(work, default, TaskCreationOptions.RunContinuationsAsynchronously, Shared);

    /// <summary>The continuations after each await run on the pool too.</summary>
    public static Task<T> Run<T>(Func<Task<T>> work) => Run<Task<T>>(work).Unwrap();

    /// <summary>Gives the calling thread a low priority.</summary>
    public static void LowerPriority()
    {
        const int nice = 10;
        Thread.CurrentThread.Priority = ThreadPriority.Lowest;
        // Linux ignores that priority. There each thread has a niceness.
        if (OperatingSystem.IsLinux())
            _ = SetNiceness(nice);
    }

    [DllImport("libc", EntryPoint = "nice")]
    static extern int SetNiceness(int by);

    void Work()
    {
        isWorker = true;
        LowerPriority();
        foreach (var task in waiting.GetConsumingEnumerable())
            TryExecuteTask(task);
    }

    protected override void QueueTask(Task task) => waiting.Add(task);

    protected override bool TryExecuteTaskInline(Task task, bool wasQueued) => isWorker && TryExecuteTask(task);

    protected override IEnumerable<Task> GetScheduledTasks() => waiting;
}
