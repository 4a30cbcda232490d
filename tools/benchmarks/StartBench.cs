using System.Diagnostics;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>How long a player waits: for the logo, for what comes after it, and for a fight after a tap. It has to run first, while nothing is warm.</summary>
static class StartBench
{
    const float Frame = 1 / 60f;

    public static void Run()
    {
        var start = Process.GetCurrentProcess().StartTime;
        double Since() => (DateTime.Now - start).TotalMilliseconds;

        using var host = GameWindow.Open(
            new()
            {
                Width = 450,
                Height = 900,
                DataFolder = Directory.CreateTempSubdirectory("bench").FullName,
            }
        );
        Until(() => UIManager.Instance.CheckPanelExit(Wndid.LogoPanel));
        Console.WriteLine($"from start to logo: {Since():0} ms");
        var (first, worst) = Until(() => General.mg.CurScene is FightScene { m_MainPlayer: not null });
        Console.WriteLine($"from logo to the first fight: {first:0} ms, {worst:0} for a frame at worst");
        General.mg.gGameCtrl.ChangeToMainScene(false);
        for (int i = 0; i < 60; i++)
            host.Draw(Frame);
        var watch = Stopwatch.StartNew();
        StageEntry.Enter(SystemMgr.Current.m_PassMgr.GetCurPassTypeId(), null, counts: false);
        Until(() => General.mg.CurScene is FightScene { m_MainPlayer: not null });
        Console.WriteLine($"from tap to fight: {watch.Elapsed.TotalMilliseconds:0} ms");

        // In true time, as a player sees it.
        (double All, double Worst) Until(Func<bool> done)
        {
            var all = Stopwatch.StartNew();
            double worst = 0,
                last = Frame;
            while (true)
            {
                double before = all.Elapsed.TotalSeconds;
                host.Draw((float)last);
                last = all.Elapsed.TotalSeconds - before;
                worst = Math.Max(worst, last);
                if (done())
                    return (all.Elapsed.TotalMilliseconds, worst * 1000);
            }
        }
    }
}
