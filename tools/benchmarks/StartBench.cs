/*
 * Times a new player's steps one after another in one process: launch to logo, logo to first
 * fight, the fight itself, then menu and tap to the next fight. Each step leaves the game where
 * the next one begins, so their order matters. The first figure counts from the start of the
 * process and so includes the runtime's own start.
 */
using System.Diagnostics;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Measures how long a new player waits, and how smoothly his first fight runs, in real time. It needs a new process.</summary>
static class StartBench
{
    const float FightSeconds = 20;

    public static void Run()
    {
        using var folder = new TempFolder();
        using var host = GameWindow.Open(folder.Options(window: true));
        new TimedRun(host).Until(() => UIManager.Instance.CheckPanelExit(Wndid.LogoPanel));
        Console.WriteLine($"start to logo: {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:0} ms");

        var clock = Stopwatch.StartNew();
        double ready = 0;
        var logo = new TimedRun(host).Until(() =>
        {
            // It stops moving once the models are ready, so it holds the last poll before that,
            // and stays 0 if they were ready at once.
            if (Models.PreparationProgress < 1)
                ready = clock.Elapsed.TotalSeconds;
            return TimedRun.Fight != null;
        });
        Console.WriteLine($"logo to the first fight: {clock.Elapsed.TotalSeconds:0.00} s, whose models were ready after {ready:0.00}; {logo}");

        clock.Restart();
        var fight = new TimedRun(host).Play(FightSeconds);
        Console.WriteLine(
            $"first fight: {fight.Pictures.Count / clock.Elapsed.TotalSeconds:0.0} frames a second at quality {GraphicsQuality.Reduction}; {fight}"
        );

        General.mg.gGameCtrl.ChangeToMainScene(false);
        var menu = new TimedRun(host).For(3);
        var tap = new TimedRun(host);
        // The tap runs as part of the frame, so its own cost counts in the sum.
        tap.Frame(() => StageEntry.Enter(SystemMgr.Current.m_PassMgr.GetCurPassTypeId(), null, counts: false));
        Console.WriteLine($"first menu: {menu}");
        Console.WriteLine($"tap to fight: {tap.Until(() => TimedRun.Fight != null).Pictures.Sum:0} ms");
    }
}
