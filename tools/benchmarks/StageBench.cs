/*
 * Lets the pilot play stages in one continuous game and times the way in, the fight and the way
 * out separately. Drawn does so in a window and ends with the camp's pages and the memory used;
 * Undrawn has no window and lists the slowest frames of fights, scene changes and opened windows.
 * Both call Begin once to reach the menu, then Play for each stage, which equips the player anew
 * from the curve.
 */
using System.Diagnostics;
using Vornic.Content;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>The pilot plays stage after stage in one run, with the equipment that the curve expects.</summary>
static class StageBench
{
    const float Longest = 240;
    /// <summary>
    /// Used when several stages are played. A single named one passes 1 instead.
    /// </summary>
    const int DrawEvery = 30;

    /// <summary>Plays a single stage in real time.</summary>
    public static void Drawn(int[] named)
    {
        using var folder = new TempFolder();
        using var host = GameWindow.Open(folder.Options(window: true));
        Begin(host);
        foreach (int stage in named.Length > 0 ? named : Stages(row => row.passType == (int)PassType.MainPass))
        {
            var (entering, fight, leaving) = Play(host, stage, named.Length == 1 ? 1 : DrawEvery);
            Console.WriteLine(
                $"{stage} begins in {entering.Pictures.Sum:0} ms and is left in {leaving.Pictures.Worst:0}; at quality {GraphicsQuality.Reduction} {fight}"
            );
        }
        // The camp is grown only after the stages, so that the memory figures below cover both in
        // one process.
        TrialCamp.Grown(level: 3, more: 34);
        foreach (int page in Enumerable.Range(0, CommonUI.Pages.Length))
        {
            TrialCamp.Turn(page);
            new TimedRun(host).For(2);
        }
        // Shifting by 20 bits divides the bytes by 1,048,576.
        Console.WriteLine($"memory after these and the camp: {Environment.WorkingSet >> 20} MB, {Process.GetCurrentProcess().PeakWorkingSet64 >> 20} at most");
    }

    public static void Undrawn(int[] named)
    {
        using var folder = new TempFolder();
        using var host = new Host(folder.Options(window: false));
        Game.Start();
        Begin(host);
        List<(string What, double Worst)> frames = [],
            changes = [];
        foreach (int stage in named.Length > 0 ? named : Stages(row => row.passType != (int)PassType.HardPass))
        {
            var (entering, fight, leaving) = Play(host, stage, 1);
            frames.Add(($"{stage}", fight.Steps.Worst));
            changes.AddRange(($"into {stage}", entering.Steps.Worst), ($"out of {stage}", leaving.Steps.Worst));
        }
        Report("fights", frames);
        Report("changes of scene", changes);
        // False sorts before true, so windows of the menu come first and those of a fight after
        // them. The scene then needs to change only once between the two groups.
        Report("windows", [.. Screens.Built.Where(id => id != Wndid.LogoPanel).OrderBy(Samples.InFight).Select(id => (id, Open(host, id)))]);

        static void Report(string kind, List<(string What, double Worst)> all) =>
            Console.WriteLine(
                $"{all.Count} {kind}, the slowest frames: "
                    + string.Join(", ", all.OrderByDescending(one => one.Worst).Take(5).Select(one => $"{one.What} {one.Worst:0} ms"))
            );
    }

    /// <summary>
    /// Sorts by place on the curve, so the equipment grows from stage to stage. Stages with the
    /// same place keep the order of the table.
    /// </summary>
    static int[] Stages(Func<Data.PassItem, bool> wanted) =>
        [.. TemplateHelper.PassData.items.Where(wanted).Select(row => row.id).OrderBy(stage => Career.PlaceOf(stage).Place)];

    /// <summary>
    /// A new player starts in a fight, so this waits for it before the guide is skipped and the
    /// menu entered.
    /// </summary>
    static void Begin(Host host)
    {
        new TimedRun(host).Until(() => TimedRun.Fight != null);
        Screens.SkipGuide();
        General.mg.gGameCtrl.ChangeToMainScene(false);
    }

    /// <summary>
    /// Returns three separate runs, so that a slow change of scene doesn't show up as a slow frame
    /// of the fight. The 2.5 seconds in the menu belong to none of them.
    /// </summary>
    static (TimedRun Entering, TimedRun Fight, TimedRun Leaving) Play(Host host, int stage, int drawEvery)
    {
        var curve = Career.PlaceOf(stage);
        Outfit.Give(curve);
        if (TemplateHelper.PassData.Get(stage)!.passType == (int)PassType.CampPass)
            TrialCamp.Muster(curve);
        General.mg.gGameCtrl.ChangeToMainScene(false);
        new TimedRun(host).For(2.5f); // a short look at the menu
        var (entering, leaving) = (new TimedRun(host), new TimedRun(host));
        entering.Frame(() => StageEntry.Enter(stage, null, counts: false));
        // Waits until the fight exists and adds one more frame, so that its first frame counts as
        // entering.
        entering.Until(() => TimedRun.Fight != null).Frame();
        var fight = new TimedRun(host, drawEvery).Play(Longest).For(3);
        leaving.Frame(() => General.mg.gGameCtrl.ChangeToMainScene(false));
        return (entering, fight, leaving);
    }

    /// <summary>
    /// Brings up the panel that the window belongs on before the timing starts. The result is the
    /// slowest step from the opening through the second after it.
    /// </summary>
    static double Open(Host host, string window)
    {
        Screens.Open(host, Samples.InFight(window) ? Wndid.FightPanel : Wndid.MainPanel);
        var sitting = new TimedRun(host);
        sitting.Frame(() => Screens.Open(host, window));
        sitting.For(1);
        // Other windows are closed so that they don't lie over the next one. This happens after
        // the last timed frame.
        if (!CommonUI.Pages.Contains(window) && window is not (Wndid.CommonPanel or Wndid.FightPanel))
            UIManager.Instance.CloseUI(window);
        return sitting.Steps.Worst;
    }
}
