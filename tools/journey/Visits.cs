/*
 * Drives a visitor through late and rare content in one sitting, preparing the profile between the
 * steps. VisitAll fixes the order, and the steps depend on it: Skip jumps to the last stage with
 * weak equipment, Lose needs that weakness and an empty purse, and Enrich then supplies what the
 * later purchases spend. The stages, resources and equipment of the game's current profile are the
 * state that the steps share. A step that can't go on throws a StuckException.
 */
using Vornic.Content;
using Vornic.DataMgr;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tools;

/// <summary>Visits what can't be reached in two weeks, on a profile that is prepared with developer commands.</summary>
sealed class Visits(Visitor visitor)
{
    /// <summary>Windows that nothing in the game opens at present, and the bubble, which only explains something.</summary>
    // csharpier-ignore
    static readonly string[] unopened =
    [
        Wndid.OfflinePanel, Wndid.EvaluateUI, Wndid.FirstPurchaseUI, Wndid.TimeGiftUI1, Wndid.TimeGiftUI2, Wndid.LoopLimitActivityUI, Wndid.GetMoneyUI,
        Wndid.LoadingUI, Wndid.CheckNetUI, Wndid.NetWeakUI, Wndid.ConfirmDayFightUI, Wndid.FinishChanllegeUI, Wndid.Foreshow, Wndid.OldPlayer,
        Wndid.MainClothUI, Wndid.SupportPanel, Wndid.WeaponGunRecycleConfirmUI, Wndid.Bubble,
        Wndid.CampRecycleUi, Wndid.CampReapirTakeDiamondUI, Wndid.CampReapirAllBuildTakeDiamondUI,
        Wndid.CharacterLevelPanel, Wndid.CharacterSkillPanel, Wndid.LoadingDataUI,
    ];

    /// <summary>So few, because the player trades all that he can spare for better chips in the camp, one purchase after another.</summary>
    const int LowChips = 100;

    const int Plenty = 100_000,
        BossType = 3,
        BossSeconds = 40,
        KillAllTip = 6749;

    readonly MenuRound menu = new(visitor);

    public static void Run(Household home)
    {
        home.Sit(day: 1, visitor => new Visits(visitor).VisitAll(), developer: true);
        Console.WriteLine($"The visits are over, after {home.Diary.Fights.Count} fights.");
    }

    /// <summary>
    /// Steps that run through Do are started again from their first line when the guide or a fight
    /// calls the player away, so they must begin in the menu and bear repetition. Skip, Lose,
    /// Bosses and Unopened run outside it and call Settle themselves.
    /// </summary>
    void VisitAll()
    {
        var (camp, arms) = (new CampTour(visitor), new ArmsTour(visitor));
        Skip();
        Lose();
        Enrich();
        visitor.Do(DeveloperPanel);
        arms.Visit();
        camp.Visit();
        EndHardLine();
        visitor.Do(() => menu.Replay(hard: false));
        visitor.Do(Shop);
        visitor.Do(Settings);
        Bosses();
        Unopened();
    }

    // Skips to the last stage, but keeps the equipment of the first.
    void Skip()
    {
        // The loop relies on each Settle call to move Pilot.Due onward. It stops when the last
        // normal stage is due, so that stage itself is left for Lose to play.
        while (Pilot.Due != TemplateHelper.m_MaxNormalId)
            DevCommands.Settle(factor: 0);
        TrialCamp.Grown(level: 3);
        // AddCampTime takes milliseconds and the setting is in seconds: 600 would become 600,000.
        DevCommands.AddCampTime(1000.0 * Config.Int(ConfigKey.WEAPON_SECTRYDURTIME));
        visitor.Settle();
    }

    void Lose()
    {
        // Without medals the player can't pay for a revival. WatchesAds makes Popups.Answer choose
        // the advertisement's button instead, and it is reset so that the defence below is played
        // without that help.
        DevCommands.Remove(MDT, Purse.Medals);
        DevCommands.StartStage(TemplateHelper.m_MaxNormalId);
        visitor.WatchesAds = true; // to use a revival
        visitor.Settle();
        visitor.WatchesAds = false;
        if (visitor.Diary.Fights[^1].Won)
            throw visitor.Stuck("A beginner's rifle wins the last stage");
        // A grown camp might win the defence without the player, so its generators are destroyed.
        DevCommands.StartStage(ConfirmCampFightUI.FirstDefence);
        // Await only lets the time run, whereas Settle would play the fight to its end before the
        // generators could be hit. The condition also guarantees that the fight and its generators
        // exist when the next line uses them.
        visitor.Await(() => Visitor.Fight is { m_CurTime: > 5, m_CrystalCtrl: not null }, "the generators");
        Visitor.Fight!.m_CrystalCtrl!.m_BaseCrystals.ForEach(generator => generator.AddDamage(generator.MaxHp));
        visitor.Settle();
        // Settle may have answered and closed the offer already, so an entry in the diary counts
        // as well as an open window.
        visitor.Await(
            () => UIManager.Instance.CheckPanelExit(Wndid.WeaponSecTryUse) || visitor.Diary.Windows.Contains(Wndid.WeaponSecTryUse),
            "the offer to a loser"
        );
    }

    /// <summary>
    /// Must come after Lose, which depends on the player having no medals.
    /// </summary>
    static void Enrich()
    {
        foreach (int item in (int[])[MDT, RED_HEART, WEAPON_CHIP, PURPLECHIP, ORANGECHIP, COLORCHIP, BREAD, WATER, WOOD, STONE, IRON, MEDICALKITS])
            DevCommands.Grant(item, Plenty);
        DevCommands.Grant(GREENCHIP, LowChips);
        DevCommands.Grant(BLUECHIP, LowChips);
    }

    void DeveloperPanel()
    {
        var page = visitor.Turn<MainUi>(CommonUI.MainPage);
        var settings = visitor.Open<GameConfigUI>(page.Config);
        visitor.Tap(settings.BtnGm);
        visitor.Close(settings);
        var panel = visitor.Open<DebugUI>(page.DebugBtn);
        visitor.Tap(panel.m_ItemDropdown.Get<Button>()!);
        // Change waits until the value differs from before, so the option tapped must not be the
        // one already chosen.
        visitor.Change(panel.Node.GetAll<DropdownList_option>()[1].Get<Button>()!, () => panel.m_ItemDropdown.Value);
        foreach (var button in (Button[])[panel.m_CoinBtn, panel.m_ItemWpn, panel.m_ItemSubWpn, panel.m_ItemPet, panel.m_PassCheck])
            visitor.Tap(button);
    }

    void EndHardLine()
    {
        var stages = SystemMgr.Current.m_PassMgr;
        stages.SetCurHardPassId(TemplateHelper.m_MaxHardId);
        Outfit.TakeFromCamp(Curve.OfHardStage(Curve.Stages));
        Outfit.Learn(buffs: int.MaxValue, NpcMgr.TopBuffLevel);
        Outfit.Teach(2 * Curve.LastPlace);
        // The count is checked before each start, so exactly Career.MostTries attempts are made:
        // with a limit of 3, the third defeat leads to the exception. The equipment is set once,
        // before the loop.
        for (int tries = 0; !stages.GetHasPassedHardMaxPass(); tries++)
        {
            if (tries == Career.MostTries)
                throw visitor.Stuck("The best equipment doesn't win the hard line's last stage");
            visitor.Do(() => menu.Start(hard: true));
        }
    }

    void Shop()
    {
        var (shop, round) = (visitor.Turn<ShopUI>(CommonUI.ShopPage), new ShopRound(visitor));
        // Calling Buy directly passes over the conditions of ShopRound.Browse, such as the savings
        // it keeps. Each call waits for the number of medals to change, which takes the plenty
        // that Enrich has granted.
        foreach (var card in (UIView[])[shop.m_MDTEnergyBtn, shop.m_MDTBoxBtn, shop.m_MdtBoxTenBtn])
            round.Buy(card);
        round.BuyGold(shop);
        // Energy is taken away so that the player can't pay for a fight when he asks for more.
        DevCommands.Remove(ENERGY, Purse.Of(ENERGY));
        menu.AskForEnergy();
    }

    // Goes as far as the question whether to delete all progress, and cancels.
    void Settings()
    {
        // The settings aren't closed here. When the task ends, Do forgets which windows are in
        // use, and the next Settle treats one still open like any other popup.
        var settings = visitor.Open<GameConfigUI>(visitor.Turn<MainUi>(CommonUI.MainPage).Config);
        foreach (var button in (Button[])[settings.Level1.about, settings.Level2.BtnDM, settings.Level3.BtnDMD, settings.Level4.CancelBtn])
            visitor.Tap(button);
    }

    // A well-armed player might kill a boss before it has used all its attacks, so both are invulnerable here.
    void Bosses()
    {
        foreach (int boss in TemplateHelper.MosterData.items.Where(monster => monster.type == BossType).Select(monster => monster.tag).ToList())
        {
            // Clears away what the previous boss's fight left open, so that the next trial starts
            // from an idle menu.
            visitor.Settle();
            var scene = TrialStage.Enter(
                stage =>
                {
                    stage.Objective<KillMonstersMode>(10, line: [KillAllTip]);
                    stage.Pickup(GameProp.MedicalKitProp, 3, 3); // only a few bosses drop one, and seldom
                },
                [$"90001,1;0,RNode,{boss},1,0.1,1,0,0,0,0,1"],
                ("hpParam2", "1e9")
            );
            // The protection is renewed before every step for 40 seconds of game time. The fight
            // is then quit, since neither side is meant to win.
            for (double end = Time.Total + BossSeconds; Time.Total < end; visitor.Hand.Step())
                ShopSkills.Protect(scene.m_MainPlayerComp);
            new Battle(visitor, scene).Quit($"boss-{boss}");
        }
    }

    /// <summary>
    /// Shows each window by its id, because no button leads to it, and closes it the same way. The
    /// tap in the loop finds a button only while the CampRecycleUi panel is open; otherwise it gets
    /// null, which TryTap is also given when a popup has no answer.
    /// </summary>
    void Unopened()
    {
        visitor.Turn<MainUi>(CommonUI.MainPage);
        foreach (string id in unopened)
        {
            Samples.Show(id);
            visitor.Hand.Wait(1);
            visitor.Hand.Look(id);
            visitor.Hand.TryTap(UIManager.Instance.GetOpenPanelCompent<CampRecycleUi>(Wndid.CampRecycleUi)?.m_ExpansionBtn);
            UIManager.Instance.CloseUI(id);
        }
        visitor.Settle();
        GameManager.Instance.LoadPanel();
        visitor.Hand.Wait(1);
    }
}
