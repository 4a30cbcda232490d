using System.Diagnostics;
using Vornic.Content;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>
/// Draws the windows of the running game to PNG files: screens FOLDER [name…] [--language en,de] [--tap BUTTON,…] [--size 540x960].
/// The buttons are tapped one after the other once a window is open.
/// </summary>
public static class Screens
{
    /// <summary>The windows that have a template.</summary>
    public static IEnumerable<string> Built => Wndid.gWndInfo.Where(w => Templates.Paths.Contains(w.Value.ResPath, StringComparer.OrdinalIgnoreCase)).Select(w => w.Key);

    /// <summary>Opens a window in the scene that it belongs to. One that is open already stays as it is.</summary>
    public static void Open(Host host, string id)
    {
        var game = General.mg.gGameCtrl;
        if (Samples.InFight(id) != General.mg.CurScene is FightScene)
        {
            UIManager.Instance.ClossAllUI(false);
            if (Samples.InFight(id)) game.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0); else game.ChangeToMainScene(false);
            for (int i = 0; i < 30; i++) host.Step(1 / 30f);
            foreach (string found in new[] { "weaponChip", "Npc_boy" }) General.mg.CurScene.GetMainPlayerComp()?.m_PlayerData.AddDropRes(found, 4);
            Events.WpnChipCountChanged.Send();
        }
        if (Array.IndexOf(CommonUI.Pages, id) is >= 0 and var page) UIManager.Instance.GetUICompent<CommonUI>(Wndid.CommonPanel)!.OnCommonIndexChange(page);
        else if (!UIManager.Instance.CheckPanelExit(id)) UIManager.Instance.Show(id, Samples.Argument(id));
    }

    /// <summary>Goes to the main menu as a player who has been about for a while.</summary>
    public static void Begin(Host host)
    {
        Game.Start();
        for (int i = 0; i < 5; i++) host.Step(1 / 30f);
        var profile = SystemMgr.Current;
        if (profile.m_MiscMgr.CurSkin == 0) profile.AfterInit();   // no logo has done it
        var player = profile.m_AttrMgr;
        player.SetGold(12400);
        player.SetDiamond(860);
        player.SetMDT(35);
        player.SetEnergy(28);
        player.ResetLevel((TemplateHelper.HeroDataConfig.Get(3)!.expRequire + TemplateHelper.HeroDataConfig.Get(4)!.expRequire) / 2);
        General.mg.gGameCtrl.ChangeToMainScene(false);
        host.Step(1 / 30f);
    }

    public static int Run(string[] args)
    {
        var names = new List<string>();
        string[] languages = ["en"], taps = [];
        int width = 540, height = 960;
        for (int i = 0; i < args.Length; i++)
        {
            if (args[i] == "--language") languages = args[++i].Split(',');
            else if (args[i] == "--tap") taps = args[++i].Split(',');
            else if (args[i] == "--size") { var size = args[++i].Split('x'); (width, height) = (int.Parse(size[0]), int.Parse(size[1])); }
            else names.Add(args[i]);
        }
        if (names.Count == 0) { Console.WriteLine("screens FOLDER [name…] [--language en,de] [--tap BUTTON,…] [--size 540x960]"); return 1; }
        string folder = Directory.CreateDirectory(names[0]).FullName;
        names.RemoveAt(0);

        GameContent.Register();
        using var host = new Host(new() { Window = true, Patient = true, Width = width, Height = height, Seed = 1, DataFolder = Directory.CreateTempSubdirectory("vornic").FullName });
        Begin(host);
        var ui = UIManager.Instance;
        foreach (string language in languages)
        {
            SystemMgr.Current.m_MiscMgr.Language = language;
            Events.Language.Send();
            Events.UIFresh.Send();
            foreach (string id in Built.Where(id => names.Count == 0 || names.Exists(n => id.Contains(n, StringComparison.OrdinalIgnoreCase))))
            {
                bool wasOpen = ui.CheckPanelExit(id) || CommonUI.Pages.Contains(id);
                var clock = Stopwatch.StartNew();
                Open(host, id);
                double opened = clock.Elapsed.TotalMilliseconds;
                host.Draw(1 / 30f);
                double drawn = clock.Elapsed.TotalMilliseconds;
                string file = Path.Combine(folder, $"{id}_{language}.png");
                for (int i = 0; i < 20; i++) host.Draw(1 / 30f);
                foreach (string tap in taps)
                {
                    ui.GetPanelCompent(id)!.Node.GetAll<Button>().Find(b => b.Node.Name == tap)?.Click();
                    for (int i = 0; i < 12; i++) host.Draw(1 / 30f);
                }
                Thread.Sleep(1200);   // pictures of models come from the background
                for (int i = 0; i < 3; i++) host.Draw(0, i == 2 ? file : null);
                if (!wasOpen) ui.CloseUI(id); else if (CommonUI.Pages.Contains(id)) Open(host, Wndid.MainPanel);
                Console.WriteLine(FormattableString.Invariant($"{file} opened in {opened:0} ms, first drawn after {drawn:0} ms"));
            }
        }
        return Guard.Faults == 0 ? 0 : 1;
    }
}
