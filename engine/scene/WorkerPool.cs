using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>
/// The background threads that make meshes, ground textures and icons. Three kinds of threads have a queue each: for what a
/// frame or a scene waits for now, for what will be needed next, and for the cache. Only the first kind runs with normal priority.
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

    /// <summary>The queue from which the current thread takes its tasks; null if it isn't a worker thread.</summary>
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

    /// <summary>Runs work on a background thread, in the order of the requests. Work requested from a worker thread goes to the front of the queue.</summary>
    public static Task<T> Run<T>(Func<T> work) => Start(work, threadUrgency ?? Urgency.NeededSoon);

    /// <summary>Runs work for the cache on a thread of its own, which hardly takes time from any other.</summary>
    public static Task<T> RunForCache<T>(Func<T> work) => Start(work, Urgency.ForCache);

    static Task<T> Start<T>(Func<T> work, Urgency urgency) =>
        Task.Factory.StartNew(_ => work(), urgency, default, TaskCreationOptions.RunContinuationsAsynchronously, Shared);

    /// <summary>Gives a task priority because something waits for it now. Does nothing if the task has begun.</summary>
    public static void Prioritize(Task task)
    {
        // Locked, so that the task is always in some queue: a worker thread that begins to wait for it takes it from there.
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

    // The tasks of a parallel loop have no urgency of their own.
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

    // A worker thread that waits for a task of the pool runs it itself, unless it has begun.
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

    /// <summary>Gives the calling thread a low priority.</summary>
    public static void LowerCurrentThreadPriority(ThreadPriority priority = ThreadPriority.Lowest, int niceness = 10)
    {
        Thread.CurrentThread.Priority = priority;
        // Linux ignores this property. There a thread's priority is its niceness.
        if (OperatingSystem.IsLinux() && niceness > 0)
            _ = SetNiceness(niceness);
    }

    [DllImport("libc", EntryPoint = "nice")]
    static extern int SetNiceness(int by);
}
