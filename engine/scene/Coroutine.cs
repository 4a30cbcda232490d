namespace Vornic.Engine;

/// <summary>What a coroutine waits for when it returns this object with <c>yield return</c>. <c>yield return null</c> waits for the next frame.</summary>
public abstract class Wait
{
    internal abstract bool IsOver();

    /// <summary>Waits until <see cref="Time.Total"/> has advanced by this many seconds, which it also does while the game is paused.</summary>
    public static Wait Seconds(float seconds) => new ForSeconds(Time.Total + seconds);

    public static Wait Until(Func<bool> condition) => new ForCondition(condition);

    public static Wait For(Task task) => new ForCondition(() => task.IsCompleted);

    public static Wait For(Coroutine routine) => new ForCondition(() => routine.Ended);

    sealed class ForSeconds(double at) : Wait
    {
        internal override bool IsOver() => Time.Total >= at;
    }

    sealed class ForCondition(Func<bool> condition) : Wait
    {
        internal override bool IsOver() => condition();
    }
}

/// <summary>A method that runs over several frames. At each <c>yield return</c> it pauses until the next frame, or until the returned wait, task, coroutine or iterator has ended.</summary>
public sealed class Coroutine
{
    readonly Stack<IEnumerator> steps = new();
    readonly Component owner;
    Wait? currentWait;

    internal Coroutine(IEnumerator first, Component owner)
    {
        steps.Push(first);
        this.owner = owner;
    }

    public bool Ended { get; private set; }

    public void Stop()
    {
        if (Ended)
            return;
        Ended = true;
        owner.RemoveCoroutine(this);
    }

    /// <summary>Runs the coroutine up to its next pause, unless it is still waiting. Returns false if it has ended.</summary>
    internal bool Advance()
    {
        if (Ended)
            return false;
        if (!owner.IsAlive())
        {
            Stop();
            return false;
        }
        try
        {
            if (currentWait != null && !currentWait.IsOver())
                return true;
            currentWait = null;
            while (steps.Count > 0 && !Ended)
            {
                if (!steps.Peek().MoveNext())
                {
                    steps.Pop();
                    continue;
                }
                switch (steps.Peek().Current)
                {
                    case IEnumerator inner:
                        steps.Push(inner);
                        continue;
                    case Wait wait:
                        currentWait = wait;
                        return true;
                    case Coroutine other:
                        currentWait = Wait.For(other);
                        return true;
                    case Task task:
                        task.LogFailure();
                        currentWait = Wait.For(task);
                        return true;
                    default:
                        return !Ended;
                }
            }
        }
        catch (Exception e)
        {
            ExceptionGuard.Report(owner, e);
        }
        Stop();
        return false;
    }
}
