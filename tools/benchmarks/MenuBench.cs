using System.Diagnostics;

namespace Vornic.Tools;

/// <summary>A player with a full camp starts the game and opens each page for the first time, in real time.</summary>
static class MenuBench
{
    const float Looks = 2;
    const int Drops = 100;

    public static void Run()
    {
        using var folder = new TempFolder();
        Prepare(folder.Path);
        using var host = GameWindow.Open(folder.Options(window: true));
        new TimedRun(host).Until(() => UIManager.Instance.CheckPanelExit(Wndid.MainPanel));
        Console.WriteLine($"{Wndid.MainPanel}: {new TimedRun(host).For(Looks * 2)}");
        foreach (int page in (int[])[CommonUI.ShopPage, CommonUI.WeaponPage, CommonUI.SkillPage, CommonUI.CampPage])
        {
            var (opening, open) = (new TimedRun(host), new TimedRun(host));
            var clock = Stopwatch.StartNew();
            opening.Frame(() => TrialCamp.Turn(page));
            open.Until(() => !PendingAssets.Names.Any());
            double whole = clock.Elapsed.TotalMilliseconds;
            open.For(Looks);
            Console.WriteLine(
                $"{CommonUI.Pages[page]} opens in {opening.Pictures.Worst:0} ms ({opening.Steps.Worst:0} without the picture), its icons are there after {whole:0}; then {open}"
            );
        }
    }

    // Opens no page, so that each page's code runs for the first time when it is measured.
    static void Prepare(string folder) =>
        NewGame.Run(
            seed: 1,
            folder,
            () =>
            {
                Outfit.Give(new(Curve.Stages));
                Screens.SkipGuide();
                TrialCamp.Grown(level: 3, more: 34);
                TrialCamp.Scatter(Drops);
            }
        );
}
