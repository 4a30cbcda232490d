using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>Where meshes, ground and icons are made: on threads that get only the time which the game and its picture leave over.</summary>
sealed class WorkerPool : TaskScheduler
{
    public static readonly WorkerPool Shared = new();

    [ThreadStatic]
    static bool isWorker;

    // The newest first: that is what the player is looking at.
    readonly BlockingCollection<Task> waiting = new(new ConcurrentStack<Task>());

    WorkerPool()
    {
        for (int i = 0; i < MaximumConcurrencyLevel; i++)
            new Thread(Work) { IsBackground = true, Name = "Background" }.Start();
    }

    public override int MaximumConcurrencyLevel => Math.Max(1, Environment.ProcessorCount - 1);

    public static Task<T> Run<T>(Func<T> work) => Task.Factory.StartNew(work, default, TaskCreationOptions.RunContinuationsAsynchronously, Shared);

    /// <summary>After each await it goes on here too.</summary>
    public static Task<T> Run<T>(Func<Task<T>> work) => Run<Task<T>>(work).Unwrap();

    /// <summary>The calling thread lets all others go first from now on.</summary>
    public static void LowerPriority()
    {
        const int nice = 10;
        Thread.CurrentThread.Priority = ThreadPriority.Lowest;
        // Linux takes no notice of that, and keeps a niceness for each thread instead.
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
