/*
 * Plays the fights beside the main line in a running game and checks how they are entered, what
 * they pay and when the day's tries run out. A test calls OpenMenu to set the stage and the
 * finished side stories, presses buttons with Touch, and ends the fight with Win, which uses TapOn
 * to clear away what opens afterwards. The tests of the turret and of the wounded boss skip the
 * menu buttons and enter their fights through the game controller. Profile, Menu and Fight are
 * looked up anew at each use, so they follow a change of scene or a new run.
 */
using Vornic.DataMgr;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>Fights beside the main line: entering them by touch, their limits and their pay.</summary>
public class StageKindTests : RunningGame
{
    static SystemMgr Profile => SystemMgr.Current;
    static PassMgr Passes => Profile.m_PassMgr;
    static MainUi Menu => Window<MainUi>(Wndid.MainPanel)!;
    /// <summary>
    /// Null while the current scene is not a fight, which the tests also use as proof that no fight
    /// was entered.
    /// </summary>
    static FightScene? Fight => General.mg.CurScene as FightScene;

    static T? Window<T>(string id)
        where T : BaseUi => UIManager.Instance.GetOpenPanelCompent<T>(id);

    /// <summary>Opens the menu of a player who has reached this stage and has finished so many side stories.</summary>
    void OpenMenu(int stage, int sideStories)
    {
        StartPastLogo();
        Screens.SkipGuide();
        Passes.SetCurPassId(stage);
        // Takes the first rows in table order and records them as won without playing them, so the
        // next story to be offered is the one after them.
        foreach (var story in TemplateHelper.PassBranchConfig.items.Take(sideStories))
            Passes.GameWinForBranchInfo(story.passId);
        if (sideStories >= 4)
            DevCommands.Grant(SpecialItemIdConstVal.NPC_OLDWOMAN, 1); // the camp opens with her
        General.mg.gGameCtrl.ChangeToMainScene(false);
        TapOn();
    }

    // Taps through results, rewards and everything that opens by itself, until the menu is free.
    void TapOn(Func<bool>? until = null)
    {
        var taps = new PilotTaps(revives: false);
        // The menu counts as free only after 60 steps in a row with a start button within reach.
        // One covered step sets the count back to 0, so a window that opens late is still caught.
        // The optional condition ends the loop earlier, and after 3000 steps the test fails with
        // the name of the window on top.
        for (int i = 0, calm = 0; calm < 60 && until?.Invoke() != true; i++, Steps(1))
        {
            Assert.True(i < 3000, $"{UIManager.Instance.GetTopUi()} stays");
            calm =
                Window<MainUi>(Wndid.MainPanel) is { } menu && (Reaches(menu.Btnstart) || Reaches(menu.Btnstartbranch) || Reaches(menu.BtnstartHard))
                    ? calm + 1
                    : 0;
            // A reachable menu is left alone, since a tap there could start the next fight.
            if (calm == 0)
                taps.Tap();
        }
    }

    /// <summary>
    /// Looks at the topmost node under the button's centre and goes up to its nearest button. If a
    /// window or mask covers the place, another button or none is found and the result is false.
    /// </summary>
    static bool Reaches(Button button)
    {
        var under = new List<Node>();
        Widgets.HitTest(Widgets.GetCenterOnScreen(button.Node), under);
        return under.FirstOrDefault()?.GetAbove<Button>() == button;
    }

    void Touch(Button button, float pause = 2)
    {
        Assert.True(Reaches(button), $"{button} can't be touched");
        Input.PutFinger(1, Widgets.GetCenterOnScreen(button.Node));
        Input.LiftFinger(1);
        Seconds(pause);
    }

    /// <summary>Wins the current fight, which must be of this kind and must pay.</summary>
    void Win(PassType kind)
    {
        const int gold = 100;
        // Kept in a local because Fight may be null or already the next stage once the results are
        // tapped away, and the experience is read from the stage that was won.
        var fight = Fight!;
        Assert.Equal(kind, fight.GetSceneType());
        double before = Profile.m_AttrMgr.GetGold(),
            experience = Profile.m_AttrMgr.GetExp();
        fight.m_MainPlayerComp.m_PlayerData.AddGold(10 * gold);
        fight.GameWin();
        // A challenge goes straight on to its next fight, where no menu would ever become free, so
        // a new fight ends the tapping too.
        TapOn(until: () => Fight is { } next && next != fight);
        // Gold is checked only against a lower limit: 1000 picked up in the fight must bring at
        // least 100. Experience must grow by exactly the stage's amount.
        Assert.True(Profile.m_AttrMgr.GetGold() >= before + gold);
        Assert.Equal(experience + fight.GetPassData().levelEXP, Profile.m_AttrMgr.GetExp());
    }

    /// <summary>
    /// Turns the stage number in the story's row into a stage id, so 5 would become 100005. Like
    /// Setting, it reads the tables itself, because the tests work out the stage before OpenMenu
    /// starts the game.
    /// </summary>
    static int DueAt(int story) => 100000 + new Data.Tables(TemplateHelper.Folder).Get<Data.PassBranch>().Get(story)!.mainPassId;

    static int Setting(string key) => Parse.Int(new Data.Tables(TemplateHelper.Folder).Get<Data.GeneralConfig>().Get(key)!.content);

    [Fact]
    public void ASideStoryIsOfferedInPlaceOfTheStrip()
    {
        OpenMenu(DueAt(1), sideStories: 0);
        Assert.True(Menu.BranchLevel.Active && !Menu.levelContent.Active);
        double energy = Profile.m_AttrMgr.GetEnergy();
        Touch(Menu.Btnstartbranch);
        Touch(Window<ConfirmBranchPassUI>(Wndid.ConfirmBranchPassUI)!.m_Confirm);
        Assert.True(Profile.m_AttrMgr.GetEnergy() < energy);
        Win(PassType.BranckPass);
        Assert.True(Menu.Btnstart.Node.Active && Menu.levelContent.Active);
        // Winning a side story must not move the main line on.
        Assert.Equal(DueAt(1), Passes.GetCurPassId());
    }

    [Fact]
    public void TheFourthSideStoryBringsTheCampItsPeople()
    {
        OpenMenu(DueAt(4), sideStories: 3);
        // This touch leads straight into the fight, without the confirmation that the first story
        // asks for.
        Touch(Menu.Btnstartbranch);
        Win(PassType.BranckPass);
        Assert.Equal(1, GameItemFactory.GetInstance().GetItem(SpecialItemIdConstVal.NPC_OLDWOMAN));
        Assert.True(Profile.m_CampNpcBhvrMgr.GetCampSystemOpen());
    }

    [Fact]
    public void TheHardLineIsChosenOnTheMapAndGoesOnByItself()
    {
        int stage = Setting(ConfigKey.HARD_OPENNUM) + 1;
        OpenMenu(stage, sideStories: 0);
        Touch(Menu.levelshow);
        Touch(Window<LevelDetail>(Wndid.LevelDetail)!.m_HardBtn, pause: 1.4f); // as long as the new line is presented
        Touch(Window<LevelDetail>(Wndid.LevelDetail)!.m_CloseBtn);
        Touch(Menu.BtnstartHard);
        Win(PassType.HardPass);
        // The win moves the hard line on to its next stage, while the normal line stays where it
        // was.
        Assert.Equal((stage, 500002), (Passes.GetCurPassId(), Passes.GetCurHardPassId()));
    }

    [Fact]
    public void TheChallengeLeadsThroughItsStagesUntilTheDaysTriesAreUsed()
    {
        OpenMenu(Setting(ConfigKey.DAYFIGHT_OPENPASS), sideStories: 4);
        int[] stages = Config.Ints(ConfigKey.DAYFIGHT_PASS);
        // One try covers the whole list of stages. Only the win of the last one leads back to the
        // menu, where the button can be touched for the next try.
        for (int i = 0; i < Config.Int(ConfigKey.DAYFIGHT_TIMES); i++)
        {
            Touch(Menu.DayFightBtn);
            foreach (int stage in stages) // each win leads to the next stage
            {
                Assert.Equal(stage, Fight!.GetPassData().id);
                Win(PassType.Challenge);
            }
        }
        Assert.False(Menu.DayFightBtn.Node.Active);

        // The button is hidden by now, so the window is opened by its id to prove that confirming
        // it starts no fight either.
        UIManager.Instance.Show(Wndid.ConfirmDayFightUI);
        Seconds(1);
        Touch(Window<ConfirmDayFightUI>(Wndid.ConfirmDayFightUI)!.m_Confirm);
        Assert.Null(Fight);

        NewRun(Noon.AddDays(1));
        StartPastLogo();
        Assert.True(Menu.DayFightBtn.Node.Active);
    }

    [Fact]
    public void ATurretIsAsStrongAsTheDeadInEveryChallenge()
    {
        OpenMenu(Setting(ConfigKey.DAYFIGHT_OPENPASS), sideStories: 4);
        foreach (int stage in PassMgr.Challenges)
        {
            General.mg.gGameCtrl.ChangeToFightScene(stage, 0);
            Steps(5);
            // Compares the turret's first value with the health of a normal monster: for a health
            // of 100, anything from 100 to 400 passes.
            double health = Fight!.m_WaveMgr.GetHpParam((int)Monster.MonsterType.Normal);
            Assert.InRange(Fight.GetGunPassDataItem()!.S_FireTurret[0] / health, 1, 4); // as in the stages of the normal line
        }
    }

    [Fact]
    public void TheLastChallengesBossKeepsHisWoundsFromTryToTry()
    {
        OpenMenu(Setting(ConfigKey.DAYFIGHT_OPENPASS), sideStories: 4);
        int[] stages = Config.Ints(ConfigKey.DAYFIGHT_PASS);
        // Records the stages before the last as won, so the last one is the stage to be fought.
        foreach (int stage in stages[..^1])
            Passes.GameWinForChallenge(stage);
        var boss = Meet();
        // The share .595 lies between two whole percents. The next try starts at .6 and shows 60%,
        // so the wounds are carried over as a whole percent.
        boss.m_Hp = boss.m_MaxHp * .595;
        Passes.GameLoseForChallenge(stages[^1]);

        boss = Meet();
        Assert.Equal(.6, boss.m_Hp / boss.m_MaxHp, 1e-6);
        Assert.Contains("60%", Window<FightUI>(Wndid.FightPanel)!.wavetxt.Content);

        // Enters the last stage afresh and puts the boss into its first wave at once instead of
        // waiting for him. Each call returns a new monster, so his health can only come from what
        // was recorded.
        Monster Meet()
        {
            General.mg.gGameCtrl.ChangeToFightScene(stages[^1], 0);
            Steps(5);
            var wave = Fight!.m_WaveMgr.m_Wave.Values[0];
            wave.CreateFassionMonster(4001, default);
            return Fight.m_WaveMgr.GetMonsterById(4001)!;
        }
    }

    [Fact]
    public void VehicleMissionsComeUntilTheDaysLimit()
    {
        OpenMenu(DueAt(4), sideStories: 4);
        // Uses up the challenge tries without fighting. The main panel is then shown again so that
        // it reflects the new counts.
        while (Passes.GetLeftChallengeTimes() > 0)
            Passes.EnterChallengePass();
        UIManager.Instance.Show(Wndid.MainPanel);
        // The label counts down with each win: with a limit of 2 it would read 2, then 1, and then
        // the button disappears.
        for (int left = Config.Int(ConfigKey.CARPASS_DAYLIMITTIMES); left > 0; left--)
        {
            Assert.Equal($"{left}", Menu.newNum.Content);
            Touch(Menu.BtnRandompass);
            Win(PassType.CarPass);
        }
        Assert.False(Menu.BtnRandompass.Node.Active);
    }
}
