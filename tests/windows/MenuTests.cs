/*
 * Starts the game at its logo and follows the player into the menu, the stage map and the fights.
 * The constructor only begins the run, so a test either waits with Until for what comes by itself
 * or calls OpenMenu to appear as a returning player at a given stage. Stage, Menu and Profile read
 * the running game anew at each use, which is why they can be asked before and after a change of
 * scene. Many tests compare energy and counters before and after, because a refused or repeated
 * action must cost nothing extra.
 */
using Vornic.DataMgr;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>From the logo through the menu into the fights.</summary>
public class MenuTests : RunningGame
{
    const int First = 100001;

    /// <summary>
    /// Five steps start the game but don't pass the logo, so OpenMenu can still change the profile
    /// before the game decides where to go.
    /// </summary>
    public MenuTests()
    {
        Game.Start();
        Steps(5);
    }

    /// <summary>
    /// Steps the game until the condition holds, at most 200 times 1/30 second, or about 6.7
    /// seconds of game time. The final assert makes a wait in vain fail here and not somewhere
    /// later.
    /// </summary>
    void Until(Func<bool> done)
    {
        for (int i = 0; i < 200 && !done(); i++)
            host.Step(1 / 30f);
        Assert.True(done());
    }

    static SystemMgr Profile => SystemMgr.Current;
    /// <summary>
    /// Gives 0 outside a fight, so comparing with 0 means that no fight has begun.
    /// </summary>
    static int Stage => (General.mg.CurScene as FightScene)?.GetPassData()?.id ?? 0;
    static MainUi? Menu => UIManager.Instance.GetOpenPanelCompent<MainUi>(Wndid.MainPanel);

    /// <summary>Opens the menu of a player who has reached this stage.</summary>
    void OpenMenu(int stage = First)
    {
        // Without this mark the profile counts as new, and the logo would lead straight into the
        // first fight. It has to be set before the logo is over.
        Profile.m_MiscMgr.FirstMain = 1;
        Profile.m_PassMgr.SetCurPassId(stage);
        Until(() => Menu != null);
    }

    [Fact]
    public void ANewPlayerFightsAtOnceAndForNothing()
    {
        double energy = Profile.m_AttrMgr.GetEnergy();
        // Nothing is tapped: the fight has to begin by itself, without taking energy, but counted
        // as one entry.
        Until(() => Stage == First);
        Assert.Equal(energy, Profile.m_AttrMgr.GetEnergy());
        Assert.Equal(1, Profile.m_PassMgr.GetCurEnterTimes());
        Assert.InRange(Time.Total, 4.4, 4.7);
        NewRun(); // a player who closes the game in that fight starts in the menu
        StartPastLogo();
        Assert.NotNull(Menu);
    }

    [Fact]
    public void WhatMayDropInAFightIsKnownBefore()
    {
        var stage = TemplateHelper.PassData.Get(First + 18)!;
        var known = PropMgr.PathsIn(stage);
        foreach (string pickup in (string[])["FireGunProp", "WeaponChipProp", "purpleChipProp", "Camp_wood", "Garbage_Prop"])
            Assert.Contains(PropMgr.PathOf(pickup), known);
        Assert.DoesNotContain(PropMgr.PathOf("RobotProp"), known); // a later stage lends him
        Assert.Contains(PropMgr.PathOf("AtkProp"), PropMgr.PathsIn(TemplateHelper.PassData.Get(900001)!)); // only a revival gives it there
        // Goes through the pickups of all stages, so a path without a template shows up here and
        // not as a missing object in a fight.
        Assert.All(TemplateHelper.PassData.items.SelectMany(PropMgr.PathsIn).Distinct(), path => Assert.NotNull(Templates.Find(path)));
    }

    [Theory]
    [InlineData(100001), InlineData(100024), InlineData(300001), InlineData(900001)]
    public void WhatAppearsInAFightIsMadeReadyBefore(int stage)
    {
        // The player stands at stage 100024 whatever stage is tested, so the three arms are
        // carried the same way in each case.
        OpenMenu(First + 23);
        foreach (string arm in (string[])["weapon_icegrenade", "weapon_ak47", "weapon_mg"])
            Outfit.Carry(arm, Career.PlaceOf(First + 23));
        Profile.m_WeaponMgr.InlaidWpn(2, "weapon_mg", "weapon_ak47"); // drops a turret after 23 seconds
        var row = TemplateHelper.PassData.Get(stage)!;
        // Collected before the fight is entered, from the preloader's list and what its templates
        // refer to. Collecting it later could no longer tell what was known beforehand.
        var ready = Templates.WithReferenced(Preloader.Appearing(row)).SelectMany(NamesBelow).ToHashSet();
        StageEntry.Enter(stage, null, counts: false);
        Until(() => Stage == stage);

        var fight = (FightScene)General.mg.CurScene;
        // Puts each possible pickup on the player's position, so that what collecting it brings
        // also appears during the test.
        foreach (string pickup in PropMgr.PathsIn(row))
            ResManager.Instance.LoadGameObject(pickup).Position = fight.m_MainPlayer.Position;
        HashSet<string> shown = [];
        // 250 rounds of 3 steps watch the fight for 750 steps. The protection is renewed each
        // round, because a dead hero would end the fight before everything has appeared.
        for (int i = 0; i < 250; i++)
        {
            fight.m_MainPlayerComp.m_PlayerData.SetProtectTime(1);
            Steps(3);
            shown.UnionWith(World.Roots.SelectMany(NamesBelow));
        }
        // Checks one direction only: whatever was shown must have been prepared, but more may be
        // prepared than is shown.
        Assert.Empty(shown.Except(ready));

        // Takes inactive models and the names a model may change to as well, since either could
        // become visible later.
        static IEnumerable<string> NamesBelow(Node node) =>
            node.GetAll<Model>(includeInactive: true).SelectMany(model => model.ModelNamesToPrepare.Append(model.ModelName));
    }

    [Fact]
    public void TheMedalsButtonCallsUntilTheDaysLastAdvertisementForThem()
    {
        OpenMenu();
        // One advertisement is left, so the light must still be on, and go out after this one.
        Profile.m_MiscMgr.VideoMDTDatatTimes = AdOffer.Medals.Limit() - 1;
        Menu!.UIFresh();
        Assert.True(Menu.GetMDTLight.Active);
        Prefs.Set("ads", "earned");
        Menu.GetMDT.Click();
        UIManager.Instance.GetOpenPanelCompent<NoMDTUI>(Wndid.NoMDTUI)!.m_GetMDTBtn.Click();
        // The reward arrives some steps after the click, so the test waits for the count instead
        // of reading it at once.
        Until(() => AdOffer.Medals.Left == 0);
        Assert.False(Menu.GetMDTLight.Active);
    }

    void DoubleTap(Vector2 at)
    {
        // Each tap holds for 2 steps and pauses for 3, so both are over within 10 steps. A longer
        // pause would make them two separate taps and the tests meaningless.
        for (int i = 0; i < 2; i++)
        {
            Input.PutFinger(1, at);
            Steps(2);
            Input.LiftFinger(1);
            Steps(3);
        }
    }

    // Many people double-click everything, and hurry through conversations.
    [Fact]
    public void TheSecondTapOfADoubleOneNeverHitsWhatHasJustAppeared()
    {
        Screens.SkipGuide();
        OpenMenu(First + 19);
        Seconds(2); // waits until the curtain is up
        DoubleTap(Widgets.GetCenterOnScreen(Menu!.Config.Node));
        // The first tap opens the settings. If the second one counted, it could close them again
        // at once.
        Assert.True(UIManager.Instance.CheckPanelExit(Wndid.GameConfigPanel));
        Seconds(1);
        // A place at the edge of the screen, beside the panel, where a tap closes it.
        DoubleTap(new(5, 500));
        Assert.False(UIManager.Instance.CheckPanelExit(Wndid.GameConfigPanel));

        UIManager.Instance.Show(Wndid.DialogueUI, "1007");
        // Taps through the conversation exactly above the start button. The tap that ends it must
        // not reach the button, so no fight may have begun a second later.
        while (UIManager.Instance.CheckPanelExit(Wndid.DialogueUI))
            DoubleTap(Widgets.GetCenterOnScreen(Menu.Btnstart.Node));
        Seconds(1);
        Assert.Equal(0, Stage);
        // The same double tap now does start the fight, which shows that the button was really
        // beneath the fingers.
        DoubleTap(Widgets.GetCenterOnScreen(Menu.Btnstart.Node));
        Seconds(1);
        Assert.Equal(First + 19, Stage);
    }

    [Fact]
    public void ANewDayBeginsOnWhicheverPageIsOpen()
    {
        Screens.SkipGuide();
        OpenMenu(First + 19);
        DevCommands.Grant(SpecialItemIdConstVal.EXP, 10000);
        DevCommands.FinishCampSteps(14);
        foreach (string page in CommonUI.Pages)
        {
            Events.CommonUIIndexChange.Send(Array.IndexOf(CommonUI.Pages, page));
            Seconds(5);
            // Closes the popups that have come up by themselves, so that only the page is open
            // when the day changes.
            foreach (string popup in Wndid.gWndInfo.Where(window => window.Value.UILevel == 2).Select(window => window.Key))
                UIManager.Instance.CloseUI(popup);
            // Both daily counters are made non-zero, since a counter that was 0 anyway would prove
            // no new day.
            Profile.m_MiscMgr.adBoxTimes = 1;
            Profile.m_PassMgr.EnterCarPass();
            Time.ClockStart = Time.ClockStart.AddDays(1);
            Seconds(2);
            Assert.Equal(1, Profile.m_MiscMgr.adBoxTimes); // nobody is there, and the day's gifts would be missed
            // Any sign of the player, here a tap at the edge, lets the new day begin.
            Input.PutFinger(1, new(5, 500));
            Steps(1);
            Input.LiftFinger(1);
            Seconds(2);
            // The page is compared with itself only so that a failure tells on which page it
            // happened.
            Assert.Equal((page, 0, 0), (page, Profile.m_MiscMgr.adBoxTimes, Profile.m_PassMgr.m_Data.enterCarPassTimes));
            Assert.Equal([page], CommonUI.Pages.Where(UIManager.Instance.CheckPanelExit));
        }
    }

    [Fact]
    public void ThePagesOfTheSettingsHaveButtonsOnlyWithAnAddress()
    {
        OpenMenu();
        UIManager.Instance.Show(Wndid.GameConfigPanel);
        var about = UIManager.Instance.GetUICompent<GameConfigUI>(Wndid.GameConfigPanel)!.Level2;
        // An empty address in the configuration hides the button, so the test holds with either
        // setting.
        Assert.Equal(Config.Text(ConfigKey.INFORMATION_PAGE) != "", about.BtnTS.Node.Active);
        Assert.Equal(Config.Text(ConfigKey.AD_CHOICES) != "", about.BtnAC.Node.Active);
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(4, false)]
    public void TheNextStageCostsEnergy(int energy, bool enough)
    {
        OpenMenu(First + 2);
        Profile.m_AttrMgr.SetEnergy(energy);
        Menu!.Btnstart.Click();
        Steps(2);
        // A stage costs 5: with 5 the fight begins and 0 is left, with 4 nothing begins and the 4
        // remain.
        Assert.Equal(enough ? First + 2 : 0, Stage);
        Assert.Equal(enough ? 0 : energy, Profile.m_AttrMgr.GetEnergy());
    }

    [Fact]
    public void AStageThatDoesNotExistCostsNothing()
    {
        OpenMenu();
        double energy = Profile.m_AttrMgr.GetEnergy();
        // A refused entry returns false before energy is taken or the visit counted, although
        // counting was asked for.
        Assert.False(StageEntry.Enter(1, ConfigKey.GAME_CONSUME_ITEMS, counts: true));
        Assert.Equal((energy, 0), (Profile.m_AttrMgr.GetEnergy(), Profile.m_PassMgr.GetCurEnterTimes()));
    }

    [Theory] // the current stage; the first of the three shown and the position of the highlighted one; the chapter's first and last stage; the progress in it
    [InlineData(1, 1, 0, 1, 5, 0)]
    [InlineData(4, 3, 1, 1, 5, .75)]
    [InlineData(6, 5, 1, 6, 6, 0)]
    [InlineData(9, 7, 2, 7, 9, 1)]
    public void TheStripShowsTheStagesAroundThePlayer(int current, int first, int lit, int from, int to, float part)
    {
        // Stages 1 to 9 have chapters that end at 5, 6 and 9. For stage 4 the progress is (4 − 1)
        // / (5 − 1) = .75. Stage 6 is a chapter of its own, where the same division would be by
        // zero, and gives 0. At stage 9 the three shown are 7 to 9, so the highlight moves to
        // position 2.
        var strip = StageStrip.Of(current, 1, 9, [5, 6, 9]);
        Assert.Equal((first, lit, from, to, part), (strip.First, strip.Lit, strip.From, strip.To, strip.Part(current)));
    }

    [Fact]
    public void ALineOfOneChapterHasNoEnds() => Assert.Equal(new StageStrip(2, 1, 1, 9), StageStrip.Of(3, 1, 9, []));

    [Fact]
    public void TheMapKeepsTheCurrentStageInViewAndGlidesBackToIt()
    {
        OpenMenu(First + 17);
        Steps(15); // waits until the menu's curtain is up
        UIManager.Instance.Show(Wndid.LevelDetail);
        var map = UIManager.Instance.GetOpenPanelCompent<LevelDetail>(Wndid.LevelDetail)!;
        var list = map.m_ScrollView;
        Assert.True(General.mg.gGameCtrl.GetHasGlobalTouchMask()); // until the earlier chapters have been created
        Until(() => !General.mg.gGameCtrl.GetHasGlobalTouchMask());
        // From stage 18 the map creates the marks 11 to 20; earlier ones are not among them.
        Assert.Equal(Enumerable.Range(11, 10), map.Node.GetAll<StageMark>().Select(mark => int.Parse(mark.num.Content)).Order());
        Assert.False(map.m_topTip.Active || map.m_bottomTip.Active);

        Steps(15);
        float home = list.ScrollPosition.Y;
        // Scrolls to the end at 1, away from the current stage, which makes the tip with the way
        // back appear.
        list.ScrollPosition = Vector2.UnitY;
        Steps(1);
        Assert.True(map.m_bottomTip.Active);
        map.m_bottomTip.Get<Button>()!.Click();
        // A finger on the list holds the glide back. It begins only when the finger is lifted,
        // passes through positions between 1 and home, and ends there.
        Input.PutFinger(1, Widgets.GetCenterOnScreen(list.Node));
        Steps(10);
        Assert.Equal(1, list.ScrollPosition.Y); // the list doesn't scroll by itself
        Input.LiftFinger(1);
        Steps(3);
        Assert.InRange(list.ScrollPosition.Y, home + .01f, .99f);
        Steps(20);
        Assert.Equal(home, list.ScrollPosition.Y, 3);
    }

    [Fact]
    public void TheMapShowsWhatIsWonAndHidesWhatIsToCome()
    {
        OpenMenu(First + 2);
        UIManager.Instance.Show(Wndid.LevelDetail);
        Steps(1);
        var map = UIManager.Instance.GetOpenPanelCompent<LevelDetail>(Wndid.LevelDetail)!;

        var chapters = map.Node.GetAll<LevelDetail_step>();
        Assert.Equal([false, true], chapters.Select(chapter => chapter.m_locked.Active));

        var halves = map.Node.GetAll<LevelDetail_half>().ToDictionary(half => half.Level.num.Content);
        Assert.Equal(["1", "3", "5"], halves.Keys); // days 2 and 4 give weapons, which have rows of their own
        Assert.True(halves["1"].Retry.Node.Active);
        Assert.False(halves["3"].Retry.Node.Active);
        Assert.NotEqual("???", map.Node.GetBelow<LevelDetail_gun>()!.m_GunName.Content);

        // The first click folds the chapter up and removes its rows, the second creates the same
        // three again.
        chapters[0].m_UnfoldBtn.Click();
        Assert.Empty(map.Node.GetAll<LevelDetail_half>());
        chapters[0].m_UnfoldBtn.Click();
        Assert.Equal(3, map.Node.GetAll<LevelDetail_half>().Count);

        double energy = Profile.m_AttrMgr.GetEnergy();
        halves["1"].Retry.Click();
        UIManager.Instance.GetOpenPanelCompent<ConfirmEnterPassUI>(Wndid.ConfirmEnterPassUI)!.m_Confirm.Click();
        Steps(2);
        // Playing a won stage again costs the usual 5.
        Assert.Equal((First, energy - 5), (Stage, Profile.m_AttrMgr.GetEnergy()));
    }

    [Theory]
    [InlineData(Wndid.ConfirmEnterPassUI)]
    [InlineData(Wndid.ConfirmBranchPassUI)]
    public void AFightsPriceIsRedUntilItCanBePaid(string question)
    {
        OpenMenu(First + 1);
        Profile.m_AttrMgr.SetEnergy(4);
        // Each window gets the stage as its argument and finds the price of 5 there. With 4 energy
        // it is red.
        UIManager.Instance.Show(question, TemplateHelper.PassData.Get(First));
        var price = UIManager.Instance.GetPanelCompent(question)!.Node.GetAll<Text>().Find(text => text.Content == "5")!;
        Assert.Equal(ColorUtil.GetTextColor(isRed: true).Color, price.Color);
        // One more makes 5, and the open window has to change its colour without being shown
        // again.
        GameItemFactory.GetInstance().AddItem(new ItemDTO(SpecialItemIdConstVal.ENERGY, 1, 0));
        Assert.Equal(ColorUtil.GetTextColor(isRed: false).Color, price.Color);
    }

    [Fact]
    public void TheHardStagesPromiseNoGifts()
    {
        OpenMenu(First + 17);
        // Set before the map is shown, because the map builds its rows from this type when it
        // opens.
        Profile.m_PassMgr.MainPassType = (int)PassType.HardPass;
        UIManager.Instance.Show(Wndid.LevelDetail);
        var map = UIManager.Instance.GetOpenPanelCompent<LevelDetail>(Wndid.LevelDetail)!;
        Assert.Null(map.Node.GetBelow<LevelDetail_gun>());
        Assert.All(map.Node.GetAll<LevelDetail_half>(), half => Assert.False(half.Gift.Node.Active || half.AwardBg.Node.Active));
    }
}
