/*
 * Checks what a fight pays, when, and how often, from its end to the camp. The constructor starts
 * the game, enters the first stage, gives the hero some finds and notes the player's gold; Earned
 * is always measured against that. Tests then end the fight through FightResultManager or GameWin,
 * tap through the windows with real fingers and compare what is owned. The answers of
 * advertisements come from the "ads" preference or, where the moment matters, from SlowAds.
 */
using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>From the end of the first stage to what the player owns afterwards.</summary>
public class FightResultTests : RunningGame
{
    /// <summary>
    /// The award handed to the result windows. Tests expect it once, or three times after an earned
    /// advertisement.
    /// </summary>
    const double Gold = 100;
    const int FirstStage = 100001,
        VehicleStage = 900001;
    const string Chips = "weaponChip",
        Survivor = "Npc_boy";

    readonly FightScene fight;
    readonly double before;

    public FightResultTests()
    {
        Game.Start();
        Steps(5);
        General.mg.gSystemMgr.AfterInit();
        UIManager.Instance.ClossAllUI(false);
        General.mg.gGameCtrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
        Seconds(.5f); // the curtain takes touches
        fight = (FightScene)General.mg.CurScene;
        // These finds belong to the fight and reach the player only with the award. Several tests
        // count on exactly four chips and one survivor.
        fight.m_MainPlayerComp.m_PlayerData.AddDropRes(Chips, 4);
        fight.m_MainPlayerComp.m_PlayerData.AddDropRes(Survivor, 1);
        before = Owned(SpecialItemIdConstVal.GOLD);
    }

    static double Owned(int item) => GameItemFactory.GetInstance().GetItem(item);

    /// <summary>
    /// Measured from the start of the test, also after a new run has loaded the saved state, since
    /// the field keeps its value.
    /// </summary>
    double Earned => Owned(SpecialItemIdConstVal.GOLD) - before;
    static FightResultManager Results => FightResultManager.instance;

    static bool IsOpen(string window) => UIManager.Instance.CheckPanelExit(window);

    /// <summary>Taps all these buttons in the same frame.</summary>
    void Tap(string window, params string[] names)
    {
        var node = UIManager.Instance.GetPanelCompent(window)!.Node;
        // One finger for each name, and all are put down before the step. The same name twice
        // means two fingers on one button, and no names just let two frames pass. A name that
        // isn't found fails the test.
        for (int i = 0; i < names.Length; i++)
            Input.PutFinger(i, Widgets.GetCenterOnScreen(node.GetAll<Button>(includeInactive: true).Find(b => b.Node.Name == names[i])!.Node));
        Steps(1);
        for (int i = 0; i < names.Length; i++)
            Input.LiftFinger(i);
        Steps(1);
    }

    static void ToEnd(bool won)
    {
        if (won)
            Results.ShowWinPopup(Gold);
        else
            Results.ShowLosePopup(Gold);
    }

    /// <summary>
    /// Leads through the end window to the award. The first tap only shows all finds, and the
    /// window must still be open. After 1.1 seconds the next tap goes on, with two fingers at once,
    /// which must open only one result.
    /// </summary>
    void ToResult(bool won)
    {
        ToEnd(won);
        string window = won ? Wndid.FightWinPanel : Wndid.FightLosePanel;
        Tap(window, "TouchMask"); // skips the animation
        Assert.True(IsOpen(window));
        Seconds(1.1f);
        Tap(window, "TouchMask", "TouchMask");
        Assert.True(IsOpen(Wndid.FightResultPanel));
        // Gives the award window time to be ready before a test taps its buttons.
        Seconds(2.5f);
    }

    // The result of the advertisement, the buttons that are tapped, and how often the gold is paid.
    [Theory]
    [InlineData("earned", new[] { "Btn2" }, 1)]
    [InlineData("earned", new[] { "Btn1" }, 3)]
    [InlineData("earned", new[] { "Btn2", "Btn2" }, 1)]
    [InlineData("earned", new[] { "Btn2", "Btn1" }, 1)]
    [InlineData("closed", new[] { "Btn1" }, 0)]
    [InlineData("failed", new[] { "Btn1" }, 0)]
    public void TheChosenAwardIsPaidOnce(string answer, string[] taps, int times)
    {
        // Btn2 takes the single award and Btn1 asks for an advertisement that triples it.
        // Whichever comes first in a frame wins, so two fingers never pay twice.
        Prefs.Set("ads", answer);
        ToResult(won: true);
        Tap(Wndid.FightResultPanel, taps);
        Seconds(1);
        Assert.Equal(Gold * times, Earned, 3);
        // The chips come once with the award, also when the gold is tripled.
        Assert.Equal(times > 0 ? 4 : 0, Owned(SpecialItemIdConstVal.WEAPON_CHIP));
        Assert.Equal(times > 0, General.mg.CurScene is MainScene);
        if (times > 0)
            return;
        Tap(Wndid.FightResultPanel, "Btn2"); // the choice is open again
        Assert.Equal(Gold, Earned, 3);
    }

    [Fact]
    public void AnAnswerThatComesAfterTheSingleAwardIsNotHeard()
    {
        // Its answer stays open until the test gives it, so the player can grow tired of waiting
        // and choose again.
        var ads = new SlowAds();
        General.adManager.Provider = ads;
        ToResult(won: true);
        Tap(Wndid.FightResultPanel, "Btn1");
        Seconds(1);
        // One second after the advertisement was asked for, the single award is still locked.
        // After about five more seconds the same tap pays.
        Tap(Wndid.FightResultPanel, "Btn2");
        Assert.Equal(0, Earned);
        Seconds(5);
        Tap(Wndid.FightResultPanel, "Btn2");
        Assert.Equal(Gold, Earned, 3);
        // The player is already in another fight when the answer comes. It must neither pay again
        // nor take him out of that fight.
        General.mg.gGameCtrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
        Steps(3);
        ads.Shown.SetResult(new(1, "late"));
        Steps(3);
        Assert.Equal(Gold, Earned, 3);
        Assert.IsType<MainFightScene>(General.mg.CurScene);
    }

    // Winning and losing a camp defence or a daily challenge both lead to an award.
    [Theory]
    [InlineData(Wndid.FightWin_camp, "failed", Wndid.FightResult_camp)]
    [InlineData(Wndid.FightLose_camp, "closed", Wndid.FightResult_camp)]
    [InlineData(Wndid.FightWin_Challenge, "earned", Wndid.FightResultPanel)]
    public void OtherFightsEndWithAnAwardToo(string end, string answer, string award)
    {
        Prefs.Set("ads", answer);
        // The end window is opened directly and not through ShowWinPopup, so the award must be set
        // by hand.
        Results.AwardGold = Gold;
        UIManager.Instance.Show(end);
        var window = UIManager.Instance.GetOpenPanelCompent<FightEnd>(end)!;
        Assert.True(window.found.Active); // the weapon chips that were found
        Tap(end, "TouchMask");
        Assert.False(window.tap.Active); // this tap only shows all of them at once
        // Long enough for the remaining finds and for the tap sign to appear, after which a tap
        // goes on to the award.
        Seconds(3.5f);
        Assert.True(window.tap.Active);
        Tap(end, "TouchMask");
        Assert.True(IsOpen(award));
        Seconds(1);
        Tap(award, "Btn1");
        Seconds(1);
        if (answer == "closed") // perhaps by mistake
        {
            Assert.Equal((0, true), (Earned, IsOpen(award)));
            // Also changes the local answer, so the last check expects three times the gold for
            // this case: 0 after the closed advertisement, then 300 after the earned one.
            Prefs.Set("ads", answer = "earned");
            Tap(award, "Btn1");
            Seconds(1);
        }
        Assert.Equal(answer == "earned" ? Gold * 3 : Gold, Earned, 3); // a failed advertisement still lets the player go on to the camp
        Assert.IsType<MainScene>(General.mg.CurScene);
    }

    [Theory, InlineData(149, FirstStage, true), InlineData(150, FirstStage, false), InlineData(1, VehicleStage, false)]
    public void OnlyAGunThatFiredAndCanBeUpgradedIsSentToTheArsenal(int level, int stage, bool advised)
    {
        // Replaces the fight that the constructor entered, as the advice depends on the stage too.
        General.mg.gGameCtrl.ChangeToFightScene(stage, 0);
        Seconds(.5f);
        var guns = SystemMgr.Current.m_WeaponMgr;
        // Level 149 can still be raised and 150 can't. The level is set before the lose window
        // opens and decides on the advice.
        guns.SetWeaponLevel(guns.GetCurMainWeapon(), level);
        ToEnd(won: false);
        Assert.Equal(advised, UIManager.Instance.GetOpenPanelCompent<FightLose>(Wndid.FightLosePanel)!.advice.Active);
    }

    // The button for an advertisement appears where he taps.
    [Fact]
    public void WhoTapsThroughTheFindsAsksForNoAdvertisement()
    {
        Prefs.Set("ads", "card");
        ToEnd(won: true);
        int open = 0;
        // A finger comes down every tenth frame and is lifted two frames later. Fourteen frames
        // with the result open hold at least one whole tap on it, whatever frame it opened in.
        for (int frame = 0; open < 14; frame++)
        {
            if (frame % 10 == 0)
                Input.PutFinger(0, new(Screen.Width / 2, Screen.Height * .42f));
            else if (frame % 10 == 2)
                Input.LiftFinger(0);
            Steps(1);
            open += IsOpen(Wndid.FightResultPanel) ? 1 : 0;
            // Also ends the test if the result never opens, since the loop itself has no limit.
            Assert.False(General.adManager.IsShowing || frame > 300);
        }
    }

    [Fact]
    public void ASlowDeviceShowsAllFindsBeforeATapGoesOn()
    {
        ToEnd(won: true);
        var window = UIManager.Instance.GetOpenPanelCompent<FightWin>(Wndid.FightWinPanel)!;
        // Two seconds in steps of .1 aren't enough to show all finds, so the tap sign is still
        // missing.
        Steps(20, seconds: .1f);
        Assert.False(window.tap.Active);
        Tap(Wndid.FightWinPanel, "TouchMask");
        Assert.All(window.Node.GetAll<FightWin_ResIcon>(), find => Assert.True(find.IsShown));
        Assert.False(window.tap.Active);
        // After the tap that showed everything, 1.1 seconds must pass before the next one counts.
        // The check just before makes sure that the sign isn't there at once.
        Steps(11, seconds: .1f);
        Assert.True(window.tap.Active);
        Tap(Wndid.FightWinPanel, "TouchMask");
        Assert.True(IsOpen(Wndid.FightResultPanel));
    }

    [Theory, InlineData(0, true), InlineData(1e9, false)]
    public void AWinShowsExperienceAsLongAsThereIsALevelToReach(double experience, bool shown)
    {
        // Set before the window opens. With 1e9 experience the last level is behind him, and the
        // tile is hidden.
        General.mg.gSystemMgr.m_AttrMgr.ResetLevel(experience);
        Results.ShowWinPopup(Gold);
        Assert.Equal(shown, UIManager.Instance.GetOpenPanelCompent<FightWin>(Wndid.FightWinPanel)!.Node.GetBelow<Content.StageGains>()!.levelTile.Active);
    }

    /// <summary>It may still wait in the menu when he plays the stage again.</summary>
    [Fact]
    public void OnlyTheFirstWinPromisesTheStagesGift()
    {
        Assert.True(Promised());
        // Moves the player's progress on to the next stage, as a first win would, and then plays
        // the same stage again.
        General.mg.gSystemMgr.m_PassMgr.SetCurPassId(TemplateHelper.m_MinNormalId + 1);
        General.mg.gGameCtrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
        Seconds(.5f);
        Assert.False(Promised());

        static bool Promised()
        {
            ToEnd(won: true);
            return UIManager.Instance.GetOpenPanelCompent<FightWin>(Wndid.FightWinPanel)!.Node.GetBelow<Content.StageGains>()!.prizeTile.Active;
        }
    }

    [Theory]
    [InlineData(true, 0, 1), InlineData(false, 0, 0), InlineData(false, 30, .25), InlineData(false, 90, .5)]
    public void ALossPaysLessExperienceTheShorterItWas(bool won, float seconds, double share)
    {
        // Sets the length of the fight directly instead of playing it. A loss after 30 seconds
        // pays a quarter and after 90 a half, not three quarters, so the share doesn't grow evenly
        // with time. A win pays all of it even at 0.
        fight.m_CurTime = seconds;
        double experience = Owned(SpecialItemIdConstVal.EXP);
        (Results.m_Win, Results.AwardGold) = (won, Gold);
        Results.SelectAward(1);
        Assert.Equal(fight.GetPassData().levelEXP * share, Owned(SpecialItemIdConstVal.EXP) - experience, 3);
        // The survivor whom the constructor gave the hero is kept only after a win.
        Assert.Equal(won ? 1 : 0, Owned(SpecialItemIdConstVal.NPC_BOY));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void TheEndListsWhatThePlayerKeeps(bool won)
    {
        int[] finds = [SpecialItemIdConstVal.NPC_HUMAN01, SpecialItemIdConstVal.NPC_PHOTO1, SpecialItemIdConstVal.GREENCHIP, SpecialItemIdConstVal.WOOD];
        foreach (int id in finds)
            fight.m_MainPlayerComp.m_PlayerData.AddDropRes(TemplateHelper.ItemData.Get(id)!.name, 1);
        // Added after the loop, because the constructor has already dropped these two and they
        // must not be dropped again.
        finds = [.. finds, SpecialItemIdConstVal.NPC_BOY, SpecialItemIdConstVal.WEAPON_CHIP]; // found before
        double[] had = [.. finds.Select(Owned)];
        ToEnd(won);
        // Read while the end window is open and before the award is paid. Icons are told apart by
        // their sprites.
        var listed = General.gameRoot.GetAll<FightWin_ResIcon>().Select(icon => icon.m_Icon.Sprite).ToHashSet();
        Results.SelectAward(1);
        // For each find, being listed must match whether the player owns more of it than before.
        // This holds for wins and losses without saying here which finds a loss keeps.
        Assert.Equal(
            finds.Select((id, i) => Owned(id) > had[i]),
            finds.Select(id => listed.Contains(Sprites.Find(TemplateHelper.ItemData.Get(id)!.image_grow)))
        );
    }

    // However a fight is left: a decided one pays once, an undecided one nothing.
    [Theory]
    [InlineData("running", "closed", 0), InlineData("won", "closed", 1), InlineData("window", "closed", 1), InlineData("paid", "closed", 1)]
    [InlineData("running", "left", 0), InlineData("won", "left", 1), InlineData("won", "absent", 1)]
    [InlineData("running", "cut off", 0), InlineData("won", "cut off", 1), InlineData("window", "cut off", 1), InlineData("paid", "cut off", 1)]
    public void LeavingLosesNothingThatWasEarned(string moment, string way, int times)
    {
        fight.m_MainPlayerComp.m_PlayerData.AddGold(50);
        if (moment != "running")
            fight.GameWin();
        // Lets the window open after the win. Without this wait, "won" means a fight that is
        // decided but whose award isn't shown yet.
        if (moment is "window" or "paid")
            Seconds(4);
        // Once the award is set, its gold counts. Before that, the gold in the hero's hands is
        // what a win would pay.
        double gold = Results.AwardGold > 0 ? Results.AwardGold : fight.m_MainPlayerComp.m_PlayerData.GetGold();
        if (moment == "paid")
            Results.SelectAwardAndChangeToMainScene(1);
        if (way == "left")
        {
            Results.ShowPausePanel();
            Steps(1);
            Tap(Wndid.FightPausePanel, "Btn1");
        }
        if (way == "absent")
        {
            World.SetFocus(false);
            // Moves the clock on by two hours while the game has no focus, so the player seems to
            // have been away that long.
            Time.ClockStart += TimeSpan.FromHours(2);
            World.SetFocus(true);
            Steps(2);
            UIManager.Instance.CloseUI(Wndid.FightPausePanel);
            Seconds(1.5f);
            gold = fight.m_MainPlayerComp.m_PlayerData.GetGold(); // the monsters who fell in the meantime have paid
        }
        if (way == "cut off")
        {
            Saves.Flush(); // as the frame's end does
            Saves.Halt();
        }
        // Only leaving by the pause window or being paid leads to the camp. In the other cases the
        // new run begins while the fight scene is still there, and the award must come from what
        // was saved.
        Assert.Equal(way == "left" || moment == "paid", General.mg.CurScene is MainScene);
        NewRun();
        StartPastLogo();
        // With times at 0 nothing may arrive, and at 1 exactly the gold noted above. An award that
        // was already paid must not come again with the new run.
        Assert.Equal(gold * times, Earned, 3);
        Assert.Equal(4 * times, Owned(SpecialItemIdConstVal.WEAPON_CHIP));
    }

    [Fact]
    public void AFightThatLoadsWhileThePlayerIsAwayWaitsForHim()
    {
        World.SetFocus(false);
        // The focus is lost before the scene changes, so the new fight never sees the loss itself
        // and must notice that the player is away.
        General.mg.gGameCtrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
        Seconds(2);
        Assert.Equal(0, BaseScene.TimeScale);
        World.SetFocus(true);
        Steps(2);
        Assert.True(IsOpen(Wndid.FightPausePanel));
    }

    [Theory, InlineData(0), InlineData(-2)]
    public void WhoComesBackFindsTheFightPausedAlsoIfHeHasSetTheClockBack(int hours)
    {
        World.SetFocus(false);
        // With -2 the return seems to come before the leaving, so the time away is below zero. The
        // pause must not depend on its being positive.
        Time.ClockStart += TimeSpan.FromHours(hours);
        Seconds(2);
        World.SetFocus(true);
        Steps(2);
        Assert.True(IsOpen(Wndid.FightPausePanel));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void OnlyALastShotIsSlowAndNotInAPause(bool shot)
    {
        // Marks a kill in the very frame in which the fight is won. Without it the win keeps the
        // normal speed.
        if (shot)
            fight.LastKillFrame = Time.FrameCount;
        fight.GameWin();
        Assert.Equal(shot, Time.Scale < 1);
        Results.ShowPausePanel();
        Seconds(1);
        // The slow motion must be over after a second under the pause window, whichever way the
        // fight was won.
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void TheReviveCountdownWaitsForThePlayer()
    {
        var answers = new List<bool>();
        fight.Pause();
        World.SetFocus(false);
        Results.ShowReivePopup(answers.Add);
        // Longer than the countdown runs when the player is there, so the missing answer shows
        // that it stands still without focus.
        Seconds(8);
        Assert.Empty(answers);
        World.SetFocus(true);
        Steps(3);
        Assert.True(General.mg.gGameCtrl.GetHasGlobalTouchMask()); // the click that brings him back isn't an answer
        var ads = new SlowAds();
        General.adManager.Provider = ads;
        // Clicked directly, because the touch mask that was just checked is still there.
        General.gameRoot.GetBelow<FightRespawn>()!.ADBtn.Click();
        Seconds(8);
        Assert.Empty(answers);
        // No reward, as when the player closes the advertisement. Only now does the countdown go
        // on, and it ends with a single no.
        ads.Shown.SetResult(null);
        Seconds(7);
        Assert.Equal([false], answers);
    }

    [Theory]
    [InlineData("Btn2"), InlineData("BtnC"), InlineData("TouchMask"), InlineData("")]
    public void ThePauseEndsWithItsWindow(string way)
    {
        AudioManager.Instance.PlayBgMusic(TemplateHelper.SceneDate.items[0].bgmName);
        Results.ShowPausePanel();
        // Asking for the window twice must not count as two pauses: one close has to bring the
        // pause count back to 0.
        Results.ShowPausePanel();
        Steps(1);
        Assert.Equal(0, BaseScene.TimeScale);
        Assert.False(AudioManager.Instance.GetMusicSource().IsPlaying);
        // The empty case closes the window without any button. In the others a second finger
        // presses Btn2 in the same frame, and the pause must still be taken back only once.
        if (way == "")
            UIManager.Instance.CloseUI(Wndid.FightPausePanel);
        else
            Tap(Wndid.FightPausePanel, way, "Btn2");
        Steps(1);
        Assert.Equal(0, fight.GetPauseRef());
        Assert.Equal(1, BaseScene.TimeScale);
        Assert.True(AudioManager.Instance.GetMusicSource().IsPlaying);
    }

    // Medals owned, the buttons that are tapped at once, whether the hero is revived, and the medals left.
    [Theory]
    [InlineData(10, "Btn1 Btn1", true, 0), InlineData(9, "Btn1 Btn1", null, 9), InlineData(0, "ADBtn ADBtn", true, 0), InlineData(0, "", false, 0)]
    [InlineData(10, "ADBtn Btn1", true, 10), InlineData(10, "Btn1 ADBtn", true, 0)]
    public void AFallenHeroIsAskedOnce(int medals, string buttons, bool? expected, int left)
    {
        if (medals > 0)
            GameItemFactory.GetInstance().AddItem(new ItemDTO(SpecialItemIdConstVal.MDT, medals, BehaviorTypeConstVal.OPT_BALANCE));
        var answers = new List<bool>();
        fight.Pause();
        Results.ShowReivePopup(answers.Add);
        Tap(Wndid.FightRespawnPanel, "Btn1"); // a finger that wanted to steer the hero
        // The tap just after the window opened must not count. After this second, taps do.
        Seconds(1);
        // Empty entries are removed, so an empty text means no tap at all. Otherwise Tap would
        // look for a button without a name and fail.
        Tap(Wndid.FightRespawnPanel, buttons.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        if (buttons.StartsWith("Btn1"))
            Assert.Null(UIManager.Instance.m_TopCanvasTsf.GetBelow<AdCard>());
        Seconds(7);
        // Reviving costs 10 medals. With 9 there is no answer at all, not even a no when time runs
        // out, and the medals stay. With no tap the countdown answers no.
        Assert.Equal(expected is { } one ? [one] : [], answers);
        Assert.Equal(left, Owned(SpecialItemIdConstVal.MDT));
    }

    [Fact]
    public void WhoComesBackWithoutMedalsHasTimeToChooseAgain()
    {
        var answers = new List<bool>();
        fight.Pause();
        Results.ShowReivePopup(answers.Add);
        // Leaves little of the countdown. The three seconds after the tap would use it up if it
        // ran on behind the window about missing medals.
        Seconds(5.5f);
        Tap(Wndid.FightRespawnPanel, "Btn1");
        Seconds(3);
        UIManager.Instance.CloseUI(Wndid.NoMDTUI);
        Events.AfterAD.Send();
        // No answer after two seconds, but one after four: the countdown goes on with some time
        // added and still ends.
        Seconds(2);
        Assert.Empty(answers);
        Seconds(2);
        Assert.Equal([false], answers);
    }

    [Fact]
    public void WhoseAdFailsHasTimeToChooseAgain()
    {
        var ads = new SlowAds();
        General.adManager.Provider = ads;
        var answers = new List<bool>();
        fight.Pause();
        Results.ShowReivePopup(answers.Add);
        Seconds(5.7f);
        Tap(Wndid.FightRespawnPanel, "ADBtn");
        Seconds(2);
        // A failure is neither a reward nor a no. With so little time left at the tap, an answer
        // within the next second would mean that the player got no new time.
        ads.Shown.SetException(new IOException("no connection"));
        Seconds(1);
        Assert.Empty(answers);
    }

    /// <summary>
    /// A provider that is ready at once but whose advertisement ends only when the test completes
    /// Shown, with a reward, null or an exception. Each Show returns the same task, so one instance
    /// gives one answer.
    /// </summary>
    sealed class SlowAds : IAdProvider
    {
        public readonly TaskCompletionSource<AdReward?> Shown = new();

        public Task<bool> Start(IReadOnlyList<string> testDevices) => Task.FromResult(true);

        public Task Load(AdKind kind, string unitId) => Task.CompletedTask;

        public Task<AdReward?> Show(AdKind kind, Action clicked) => Shown.Task;
    }
}
