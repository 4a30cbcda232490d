using System.Diagnostics;

namespace Vornic.Engine;

/// <summary>
/// The assets that a picture lacks because they are still being made. Such a picture isn't shown: it waits until all are there, and is drawn again.
/// Only if that takes too long, it is shown with gaps.
/// </summary>
[OutlivesHost]
static class MissingAssets
{
    // How long a picture may wait for missing assets. While some are missing, each further picture may wait a little longer.
    const double ExtraWaitMillisecondsPerFrame = 4,
        MaxNewSceneWaitMilliseconds = 2000,
        MaxMenuWaitMilliseconds = 500,
        MaxActionWaitMilliseconds = 20;

    static readonly HashSet<(string Name, Task Making)> missing = [];
    static double millisecondsLeft;
    static int lastScene;

    // Whether pictures wait without a limit, because nobody watches or the picture is kept.
    static bool WaitsForAll => Host.Unattended || Host.Current!.Options.OfflineRendering;

    public static IEnumerable<string> Names => missing.Select(asset => asset.Name);

    /// <summary>The seconds that the last picture waited for its assets.</summary>
    public static double SecondsWaited { get; private set; }

    /// <summary>Sets how long the next picture may wait for missing assets. Called before it is drawn for the first time.</summary>
    public static void BeginPicture()
    {
        double longest = Screen.IsInAction ? MaxActionWaitMilliseconds : MaxMenuWaitMilliseconds;
        if (lastScene != Scenes.ChangeCount)
            millisecondsLeft = MaxNewSceneWaitMilliseconds;
        else if (!Screen.IsInAction && missing.Count == 0)
            millisecondsLeft = longest; // a window has opened, or nothing has changed
        else
            millisecondsLeft = Math.Min(millisecondsLeft + ExtraWaitMillisecondsPerFrame, longest);
        lastScene = Scenes.ChangeCount;
        SecondsWaited = 0;
    }

    /// <summary>Forgets the missing assets. Called whenever the picture is drawn, which finds those that are still missing.</summary>
    public static void Clear() => missing.Clear();

    /// <summary>Whether an asset can be drawn. If it is still being made, the picture is drawn without it, and then waits for it.</summary>
    public static bool IsReady(Task making, string name)
    {
        if (making.IsCompleted)
            return true;
        WorkerPool.Hurry(making);
        missing.Add((name, making));
        return false;
    }

    /// <summary>Waits for the picture's missing assets. True if they have come, so that the picture should be drawn again.</summary>
    public static bool WaitForMissing()
    {
        if (missing.Count == 0 || millisecondsLeft <= 0 && !WaitsForAll)
            return false;
        long begun = Stopwatch.GetTimestamp();
        bool arrived = false;
        try
        {
            arrived = Task.WaitAll([.. missing.Select(asset => asset.Making)], WaitsForAll ? Timeout.Infinite : (int)Math.Ceiling(millisecondsLeft));
        }
        catch (AggregateException e)
        {
            Guard.Report(typeof(MissingAssets), e);
        }
        var waited = Stopwatch.GetElapsedTime(begun);
        millisecondsLeft = arrived ? millisecondsLeft - waited.TotalMilliseconds : 0;
        SecondsWaited += waited.TotalSeconds;
        return arrived;
    }
}
