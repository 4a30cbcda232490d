/*
 * Starts the game on a host, opens its windows one by one with sample contents and saves a picture
 * of each in each language. Run checks the names, calls Begin to set up an advanced player and
 * walks through Tour, which opens a window with Open and tidies up when the next is asked for. In
 * between, Run lets the window settle, taps buttons, scrolls lists, saves the picture and prints
 * what Legibility finds. All this works on the game's global managers, so Begin has to come before
 * Tour and Open.
 */
using System.Diagnostics;
using Vornic.Content;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Draws the windows of the running game to PNG files.</summary>
public static class Screens
{
    /// <summary>
    /// Steps of 1/30 s that a window gets before it is tapped or saved, about 1.3 s in all.
    /// </summary>
    const int Settling = 40;

    /// <summary>The windows that have a template.</summary>
    public static IEnumerable<string> Built =>
        Wndid.gWndInfo.Where(w => Templates.Paths.Contains(w.Value.ResPath, StringComparer.OrdinalIgnoreCase)).Select(w => w.Key);

    /// <summary>Opens a window in the scene to which it belongs. A window that is already open stays, with its sample.</summary>
    public static void Open(Host host, string id)
    {
        var game = General.mg.gGameCtrl;
        // The type test binds tighter than the comparison, so this asks whether the window belongs
        // in a fight while none is running, or the other way round. Only then is everything closed
        // and the scene changed.
        if (Samples.InFight(id) != General.mg.CurScene is FightScene)
        {
            UIManager.Instance.ClossAllUI(false);
            if (Samples.InFight(id))
                game.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
            else
                game.ChangeToMainScene(false);
            // The new scene runs for a second before the player is looked up in it. Where there is
            // no main player, the drops are skipped.
            for (int i = 0; i < 30; i++)
                host.Step(1 / 30f);
            foreach (string found in new[] { "weaponChip", "Npc_boy" })
                General.mg.CurScene.GetMainPlayerComp()?.m_PlayerData.AddDropRes(found, 4);
            Events.WpnChipCountChanged.Send();
            Events.AddFightUICountItem.Send(nameof(GameProp.ShieldProp), nameof(GameProp.ShieldProp), 60);
            FightResultManager.instance.AwardGold = 274;
        }
        // A page is not opened by itself: the common panel switches to the page's position in
        // CommonUI.Pages, once its sample is prepared. Other ids give -1 and go on to the branches
        // below, where CheckPanelExit tells whether the window is already open.
        if (Array.IndexOf(CommonUI.Pages, id) is >= 0 and var page)
        {
            Samples.Prepare(id);
            UIManager.Instance.GetUICompent<CommonUI>(Wndid.CommonPanel)!.OnCommonIndexChange(page);
        }
        else if (UIManager.Instance.CheckPanelExit(id))
            Samples.Fill(id);
        else
            Samples.Show(id);
    }

    /// <summary>Opens the windows one after the other in a language, and hands out each while it is open.</summary>
    public static IEnumerable<string> Tour(Host host, string language, IEnumerable<string> ids)
    {
        // Being an iterator, this does nothing until the first window is asked for. What follows
        // the yield runs when the caller asks for the next one, so the caller has to finish with a
        // window inside its loop.
        SystemMgr.Current.m_MiscMgr.Language = language;
        Events.Language.Send();
        Events.UIFresh.Send();
        var ui = UIManager.Instance;
        foreach (string id in ids)
        {
            // Whether the window was open must be read before Open, which would make it true in
            // any case. It decides whether the window is closed afterwards or left as it was
            // found.
            bool isPage = CommonUI.Pages.Contains(id),
                wasOpen = ui.CheckPanelExit(id);
            Open(host, id);
            yield return id;
            if (isPage)
                Open(host, Wndid.MainPanel);
            else if (!wasOpen)
                ui.CloseUI(id);
            // What opens with a sample would cover everything after this: the camp's celebration and story, and the gun for which another is chosen.
            foreach (string left in (string[])[Wndid.CampToUpgrade, Wndid.DialogueUI, Wndid.WeaponGunMsgUI])
                ui.CloseUI(left);
        }
    }

    /// <summary>Opens the main menu as an advanced player.</summary>
    public static void Begin(Host host, int? stage = null)
    {
        Game.Start();
        for (int i = 0; i < 5; i++)
            host.Step(1 / 30f);
        var profile = SystemMgr.Current;
        if (profile.m_MiscMgr.CurSkin == 0)
            profile.AfterInit(); // otherwise the logo would do it
        var player = profile.m_AttrMgr;
        player.SetGold(12400);
        player.SetDiamond(860);
        player.SetMDT(35);
        player.SetEnergy(28);
        // The value lies halfway between what entries 3 and 4 require: if those were 100 and 200,
        // it would be 150.
        player.ResetLevel((TemplateHelper.HeroDataConfig.Get(3)!.expRequire + TemplateHelper.HeroDataConfig.Get(4)!.expRequire) / 2);
        player.LvUp = false;
        if (stage is { } reached)
        {
            DevCommands.SetStage(reached);
            SkipGuide();
        }
        // The scene is opened last, so that it starts with the values set above.
        General.mg.gGameCtrl.ChangeToMainScene(false);
        host.Step(1 / 30f);
    }

    /// <summary>Marks all tutorials as finished.</summary>
    public static void SkipGuide()
    {
        // The key is the id as text, and an existing entry is overwritten, so calling this again
        // does no more than the first time.
        foreach (var step in TemplateHelper.NewbieGuideData.items)
            SystemMgr.Current.m_NewbieGuideMgr.m_Data.map[$"{step.id}"] = WeaponStateConstVal.EXIST;
    }

    [Tool]
    static Command Offer()
    {
        var folder = new Argument<string>("folder");
        var names = CommandLine.Words("names", "Only windows with one of these in their id.");
        var languages = new Option<string>("--language") { Description = "One or more, as in en,de.", DefaultValueFactory = _ => "en" };
        languages.AcceptOnlyLanguages();
        var taps = new Option<string>("--tap")
        {
            Description = "Buttons to tap in turn once a window is open, with commas between. Only that window's own are found, none in what they open.",
        };
        var end = new Option<bool>("--end") { Description = "Lists are scrolled to their end, where a new gun stands." };
        var size = CommandLine.Size(540, 960);
        var stage = new Option<int?>("--stage") { Description = "The player has come as far as this stage." };
        var command = new Command("screens", "Draws the windows of the running game.") { folder, names, languages, taps, end, size, stage };
        command.SetAction(said =>
            Run(
                said.GetRequiredValue(folder),
                [.. said.GetRequiredValue(names)],
                said.GetRequiredValue(languages).Split(','),
                said.GetValue(taps)?.Split(',') ?? [],
                said.GetValue(size),
                said.GetValue(stage),
                said.GetValue(end)
            )
        );
        return command;
    }

    /// <summary>
    /// Returns 1 if a name fits no window or if an exception was counted, otherwise 0. Texts that
    /// are hard to read are printed but don't change the result.
    /// </summary>
    public static int Run(
        string folder,
        List<string> names,
        string[] languages,
        string[] taps,
        (int Width, int Height) size,
        int? stage = null,
        bool end = false
    )
    {
        // PictureHost.Open registers the content too, but the ids are looked up before that.
        GameContent.Register();
        string[] ids = [.. Built.Where(id => names.Count == 0 || names.Exists(name => Fits(name, id)))];
        // A single unknown name ends the run before the game starts and anything is drawn.
        if (names.FindAll(name => !ids.Any(id => Fits(name, id))) is { Count: > 0 } unknown)
        {
            Console.WriteLine($"No window is called {string.Join(" or ", unknown)}. Their ids stand in Wndid.cs.");
            return 1;
        }
        Directory.CreateDirectory(folder);
        using var host = PictureHost.Open(size.Width, size.Height);
        Begin(host, stage);
        var ui = UIManager.Instance;
        foreach (string language in languages)
        {
            // Tour works inside the loop's own step, so the first time in a language includes the
            // switch to it, and each later one includes closing the window before.
            var clock = Stopwatch.StartNew();
            foreach (string id in Tour(host, language, ids))
            {
                double opened = clock.Elapsed.TotalMilliseconds;
                host.StepAndDraw(1 / 30f);
                double drawn = clock.Elapsed.TotalMilliseconds;
                string file = Path.Combine(folder, $"{id}_{language}.png");
                for (int i = 0; i < Settling; i++)
                    host.Step(1 / 30f);
                var radio = ui.GetPanelCompent(Wndid.FightPlotUI)?.Node;
                radio?.Active = id == Wndid.FightPlotUI; // its messages would cover the window
                for (int i = 0; i < 3; i++)
                    host.StepAndDraw(1 / 30f);
                foreach (string tap in taps)
                {
                    // The window is looked up again for each tap, because the one before may have
                    // closed it. A button that isn't found is only reported, and the next tap is
                    // still tried.
                    if (ui.GetPanelCompent(id) is not { } window)
                        break; // the last tap has closed it
                    var buttons = window.Node.GetAll<Button>();
                    if (buttons.Find(b => b.Node.Name == tap) is { } button)
                        button.Click();
                    else
                        Console.WriteLine($"{id} has no button {tap}, but {string.Join(", ", buttons.Select(b => b.Node.Name).Distinct())}.");
                    for (int i = 0; i < 12; i++)
                        host.StepAndDraw(1 / 30f);
                }
                if (end)
                    foreach (var list in ui.GetPanelCompent(id)?.Node.GetAll<ScrollView>() ?? [])
                        list.ScrollPosition = new(1, 0);
                Thread.Sleep(1200); // pictures of models are made in the background
                // These frames take no game time, so animations stand still while finished models
                // can appear. Only the third is saved.
                for (int i = 0; i < 3; i++)
                    host.StepAndDraw(0, i == 2 ? file : null);
                // A tap may have removed the node since it was hidden, so it is checked before it
                // is shown again.
                if (radio.IsAlive())
                    radio.Active = true;
                Console.WriteLine(FormattableString.Invariant($"{file} opened in {opened:0} ms, first drawn after {drawn:0} ms"));
                if (ui.GetPanelCompent(id) is { } open)
                    foreach (string slip in Legibility.Slips(open.Node))
                        Console.WriteLine($"  {slip}");
                clock.Restart();
            }
        }
        return ExceptionGuard.ExceptionCount == 0 ? 0 : 1;

        static bool Fits(string name, string id) => id.Contains(name, StringComparison.OrdinalIgnoreCase);
    }
}
