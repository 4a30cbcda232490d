using System.Diagnostics;

namespace Vornic.Tools;

/// <summary>What a picture costs: of a full street, at each level of what is left out, and of the menu.</summary>
static class PictureBench
{
    const int Frames = 60;

    public static void Run(int count)
    {
        using var host = FightBench.Begin(window: true);
        var crowd = new FightBench.Crowd(count, around: 7);
        for (int i = 0; i < 60; i++)
        {
            crowd.Fill();
            host.Step(1 / 30f);
        }
        Models.Prepare(General.gameRoot).Wait();
        for (int level = Quality.Level; level <= Quality.Worst; level++)
        {
            Quality.Limit(level);
            Take(host, $"{count} monsters drawn, {level} left out", crowd.Fill);
        }
    }

    /// <summary>The pages of the menu.</summary>
    public static void Menu()
    {
        using var host = FightBench.Begin(window: true);
        General.mg.gGameCtrl.ChangeToMainScene(false);
        host.Step(1 / 30f);
        foreach (string page in CommonUI.Pages)
        {
            Screens.Open(host, page);
            for (int i = 0; i < 30; i++)
            {
                host.Draw(1 / 30f);
                Thread.Sleep(20);
            } // pictures of models come from the background
            Take(host, page, null);
        }
    }

    static void Take(Host host, string what, Action? before)
    {
        for (int i = 0; i < 5; i++)
            host.Draw(1 / 30f);
        var times = new double[Frames];
        var (all, own) = Busy();
        for (int i = 0; i < Frames; i++)
        {
            before?.Invoke();
            long begun = Stopwatch.GetTimestamp();
            host.Draw(1 / 30f);
            times[i] = Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
        }
        var (allNow, ownNow) = Busy();
        Array.Sort(times);
        Console.WriteLine(
            $"{what}: {times[Frames / 2]:0.0} ms a picture, {times[0]:0.0} at best, {(ownNow - own) / Frames:0.0} of the game's thread, {(allNow - all - ownNow + own) / Frames:0.0} of others, {SceneRenderer.DrawCalls} draw calls"
        );
    }

    // Milliseconds that processors have worked: in all, and for this thread.
    static (double All, double Own) Busy()
    {
        var process = Process.GetCurrentProcess();
        double own = 0;
        foreach (ProcessThread thread in process.Threads)
            if (thread.Id == process.Id)
                own = thread.TotalProcessorTime.TotalMilliseconds;
        return (process.TotalProcessorTime.TotalMilliseconds, own);
    }
}
