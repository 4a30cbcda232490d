using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>
/// Runs work on background threads, such as making meshes, textures and icons. There are three queues, each with its own threads: for results
/// that the game is waiting for, for results that it will need soon, and for the cache. Only the threads of the first queue have normal priority.
/// </summary>
sealed class WorkerPool : TaskScheduler
{
    enum Urgency
    {
        AwaitedNow,
        NeededSoon,
        ForCache,
    }

    public static readonly WorkerPool Shared = new();

    /// <summary>The urgency of the tasks that the current thread runs; null if it isn't a worker thread.</summary>
    [ThreadStatic]
    [OutlivesHost]
    static Urgency? threadUrgency;

    readonly LinkedList<Task>[] queues = [new(), new(), new()];

    WorkerPool()
    {
        StartThreads(Urgency.AwaitedNow, MaximumConcurrencyLevel, ThreadPriority.Normal, niceness: 0);
        StartThreads(Urgency.NeededSoon, MaximumConcurrencyLevel, ThreadPriority.BelowNormal, niceness: 5);
        StartThreads(Urgency.ForCache, 1, ThreadPriority.Lowest, niceness: 10);
    }

    public override int MaximumConcurrencyLevel => Math.Max(1, Environment.ProcessorCount - 1);

    /// <summary>Runs work on a background thread. Work is done in the order in which it was requested, but what a worker thread requests comes first.</summary>
    public static Task<T> Run<T>(Func<T> work) => Start(work, threadUrgency ?? Urgency.NeededSoon);

    /// <summary>Runs work for the cache on a separate thread with the lowest priority, so that it doesn't slow down the game.</summary>
    public static Task<T> RunForCache<T>(Func<T> work) => Start(work, Urgency.ForCache);

    static Task<T> Start<T>(Func<T> work, Urgency urgency) =>
        Task.Factory.StartNew(_ => work(), urgency, default, TaskCreationOptions.RunContinuationsAsynchronously, Shared);

    /// <summary>Moves a task to the queue for results that the game is waiting for. Does nothing if the task has already begun.</summary>
    public static void Prioritize(Task task)
    {
        // Locked, because a worker thread that waits for this task looks for it in the queues and must not miss it on its way from one to another.
        lock (Shared.queues)
            if (!task.IsCompleted && Shared.TryDequeue(task))
                Shared.Enqueue(task, Urgency.AwaitedNow, first: false);
    }

    void Enqueue(Task task, Urgency urgency, bool first)
    {
        var queue = queues[(int)urgency];
        lock (queue)
        {
            if (first)
                queue.AddFirst(task);
            else
                queue.AddLast(task);
            Monitor.Pulse(queue);
        }
    }

    // The tasks of a parallel loop don't state an urgency, so they get that of the thread that runs the loop.
    protected override void QueueTask(Task task) =>
        Enqueue(task, task.AsyncState as Urgency? ?? threadUrgency ?? Urgency.NeededSoon, first: threadUrgency != null);

    protected override bool TryDequeue(Task task)
    {
        lock (queues)
            foreach (var queue in queues)
                lock (queue)
                    if (queue.Remove(task))
                        return true;
        return false;
    }

    // A worker thread that waits for a task runs the task itself, unless another thread has already begun it.
    protected override bool TryExecuteTaskInline(Task task, bool wasQueued) =>
        threadUrgency != null && (!wasQueued || TryDequeue(task)) && TryExecuteTask(task);

    protected override IEnumerable<Task> GetScheduledTasks() => queues.SelectMany(queue => queue);

    void StartThreads(Urgency urgency, int threads, ThreadPriority priority, int niceness)
    {
        for (int i = 0; i < threads; i++)
            new Thread(Work) { IsBackground = true, Name = $"{urgency}" }.Start();

        void Work()
        {
            threadUrgency = urgency;
            LowerCurrentThreadPriority(priority, niceness);
            var queue = queues[(int)urgency];
            while (true)
            {
                Task task;
                lock (queue)
                {
                    while (queue.Count == 0)
                        Monitor.Wait(queue);
                    task = queue.First!.Value;
                    queue.RemoveFirst();
                }
                TryExecuteTask(task);
            }
        }
    }

    /// <summary>Lowers the priority of the calling thread, by default to the lowest.</summary>
    public static void LowerCurrentThreadPriority(ThreadPriority priority = ThreadPriority.Lowest, int niceness = 10)
    {
        Thread.CurrentThread.Priority = priority;
        // Linux ignores the priority of a thread and uses its niceness instead.
        if (OperatingSystem.IsLinux() && niceness > 0)
            _ = ChangeNiceness(niceness);
    }

    [DllImport("libc", EntryPoint = "nice")]
    static extern int ChangeNiceness(int by);
}
