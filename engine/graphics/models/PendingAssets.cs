using System.Diagnostics;

namespace Vornic.Engine;

/// <summary>
/// The assets that a frame lacks because they are still being made. Such a frame isn't shown: it waits until all are there, and is drawn again.
/// Only if that takes too long, it is shown with gaps.
/// </summary>
[OutlivesHost]
static class PendingAssets
{
    // The first frame of a scene may wait MaxWaitMilliseconds for pending assets. So may any frame after a complete one, except in action. All others
    // may use what the frame before left of its time, and ExtraWaitMillisecondsPerFrame more, but in action at most MaxWaitMillisecondsInAction.
    const double ExtraWaitMillisecondsPerFrame = 4,
        MaxWaitMilliseconds = 3000,
        MaxWaitMillisecondsInAction = 20;

    static readonly HashSet<(string Name, Task Making)> pending = [];
    static double waitMillisecondsLeft;
    static int lastSceneNumber;

    // Whether frames wait without a limit, because nobody plays or the frame is saved to a file.
    static bool WaitsForAll => Host.Unattended || Host.Current!.Options.OfflineRendering;

    /// <summary>Whether something similar may be shown in place of an asset that isn't ready, so that the frame doesn't wait for it.</summary>
    public static bool AllowsSubstitutes => Screen.PrioritizesFrameRate && !WaitsForAll;

    public static IEnumerable<string> Names => pending.Select(asset => asset.Name);

    public static bool Contains(string name)
    {
        foreach (var asset in pending)
            if (asset.Name == name)
                return true;
        return false;
    }

    /// <summary>How many seconds the last frame waited for its assets.</summary>
    public static double SecondsWaited { get; private set; }

    /// <summary>Sets how long the next frame may wait for pending assets. Called once for each frame, before it is first drawn.</summary>
    public static void BeginFrame()
    {
        bool isNewScene = lastSceneNumber != Scenes.ChangeCount,
            isNewWindow = !Screen.PrioritizesFrameRate && pending.Count == 0; // the last frame was complete, so anything pending now has just appeared
        waitMillisecondsLeft =
            Screen.IsSceneCovered ? 0
            : isNewScene || isNewWindow ? MaxWaitMilliseconds
            : Math.Min(waitMillisecondsLeft + ExtraWaitMillisecondsPerFrame, Screen.PrioritizesFrameRate ? MaxWaitMillisecondsInAction : MaxWaitMilliseconds);
        lastSceneNumber = Scenes.ChangeCount;
        SecondsWaited = 0;
    }

    /// <summary>
    /// Called instead of <see cref="BeginFrame"/> for a frame that isn't drawn because the window is minimised. It counts as complete, so that no
    /// loading screen waits for it. The first frame that is seen again waits for its assets.
    /// </summary>
    public static void SkipFrame()
    {
        pending.Clear();
        SecondsWaited = 0;
    }

    /// <summary>Empties the list of pending assets. Called each time before a frame is drawn, since drawing lists those that are still pending.</summary>
    public static void Clear() => pending.Clear();

    /// <summary>
    /// Whether the work on an asset is done. If not, the asset gets priority and is noted as pending: <see cref="WaitForAssets"/> waits for it before
    /// the frame is shown. It stays pending until the frame is drawn again, so that all who ask meanwhile get the same answer.
    /// </summary>
    public static bool IsReady(Task making, string name)
    {
        if (making.IsCompleted && !pending.Contains((name, making)))
            return true;
        WorkerPool.Prioritize(making);
        pending.Add((name, making));
        return false;
    }

    /// <summary>Waits for the frame's pending assets as long as it may. Returns whether there were any and all are ready now, so that the frame should be drawn again.</summary>
    public static bool WaitForAssets()
    {
        if (pending.Count == 0 || waitMillisecondsLeft <= 0 && !WaitsForAll)
            return false;
        long begun = Stopwatch.GetTimestamp();
        bool arrived = false;
        try
        {
            arrived = Task.WaitAll([.. pending.Select(asset => asset.Making)], WaitsForAll ? Timeout.Infinite : (int)Math.Ceiling(waitMillisecondsLeft));
        }
        catch (AggregateException e)
        {
            ExceptionGuard.Report(typeof(PendingAssets), e);
        }
        var waited = Stopwatch.GetElapsedTime(begun);
        waitMillisecondsLeft = arrived ? waitMillisecondsLeft - waited.TotalMilliseconds : 0;
        SecondsWaited += waited.TotalSeconds;
        return arrived;
    }
}
