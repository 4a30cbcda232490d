/*
 * Plays the campsite page with a finger in the running scene: introduction, buildings, activities,
 * drops, talks, film and the way to other pages. OpenGrown opens a grown camp in which at most one
 * activity is due, while Arrive restarts the game from its save and opens the camp at the next
 * step of the introduction. After that a test waits with Until or Seconds, taps, and reads the
 * page through Camp, which is looked up on each use because a restart brings a new page. Icons
 * shows the drops that lie in the camp together with those waiting at the survivors.
 */
using Vornic.DataMgr;
using Vornic.Tools;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tests;

/// <summary>The camp's page, played by touch.</summary>
public class CampSceneTests : LivingCamp
{
    /// <summary>
    /// Names the setting that holds the number of drops for each activity. Its keys are also the
    /// cases of Runs, so an activity added here is tested as well.
    /// </summary>
    static readonly Dictionary<CampDropPoint, string> dropSettings = new()
    {
        [CampDropPoint.Warm] = ConfigKey.CAMP_FIREWARMBEHAVIORHEARTFALL,
        [CampDropPoint.Taletelling] = ConfigKey.CAMP_FIRESTORYBEHAVIORHEARTFALL,
        [CampDropPoint.Dance] = ConfigKey.CAMP_DANCEBEHAVIORHEARTFALL,
        [CampDropPoint.Movie] = ConfigKey.CAMP_MOVIEBEHAVIORHEARTFALL,
        [CampDropPoint.Slider] = ConfigKey.CAMP_SLIDEBEHAVIORHEARTFALL,
        [CampDropPoint.Cook] = ConfigKey.CAMP_FIRECOOKBEHAVIORHEARTFALL,
    };

    static CampsiteUI Camp => CampsiteUI.Shown!;
    static bool IsBlocked => General.mg.gGameCtrl.GetHasGlobalTouchMask();
    static List<CampDropRes> Icons => Camp.m_RedHeartNode.GetAll<CampDropRes>();
    static Node Grounds => Camp.m_FightNode.Parent!;

    /// <summary>
    /// Reads the node's own flag, whatever its parents are set to. A path that doesn't exist fails
    /// the test instead of counting as a missing building.
    /// </summary>
    static bool Stands(string building) => Grounds.Find("buildNode/binansuo/" + building)!.Active;

    void Tap(Vector2 screen)
    {
        Input.PutFinger(0, screen);
        Steps(1);
        Input.LiftFinger(0);
        Steps(9);
    }

    void Tap(Component widget) => Tap(Widgets.GetCenterOnScreen(widget.Node));

    void TapTab(int page) => Tap(UI.GetUICompent<CommonUI>(Wndid.CommonPanel)!.m_button.m_TabItems[page].button!);

    /// <summary>Opens a camp in which only this activity is due.</summary>
    void OpenGrown(bool night = false, CampDropPoint due = CampDropPoint.None)
    {
        // Level, hour and the due activity are settled before the camp opens, so that nothing else
        // can start in its first second.
        TrialCamp.Grown(3, more: 12);
        TrialCamp.SkipTo(night);
        TrialCamp.Only(due);
        TrialCamp.Open();
        Seconds(1);
    }

    [Fact]
    public void EveryStepOfTheIntroductionSurvivesTheEndOfTheGame()
    {
        var taps = new PilotTaps(revives: false);
        TrialCamp.People(1, more: 0);
        foreach (var step in TemplateHelper.CampStepConfig.items)
        {
            // Interrupted in its first conversation, the step plays again.
            Arrive();
            Seconds(1);
            Assert.Equal((step.id, false), (Guide.m_Data.curStep, Guide.GetStepFinished(step.id)));
            Assert.Equal(step.id != 5, Camp.Bodies.Single(body => body.IsTargetNpc("Npc_boy")).Node.Active);
            // This restart cuts the step off in its conversation. The step must then play from its
            // beginning to its end, and its badge must be owned once, not twice.
            Arrive();
            Until(() => Camp.Get<CampNewGuidBase>() == null && !IsBlocked && !UI.CheckPanelExit(Wndid.DialogueUI), 120, taps.Tap);
            Assert.Equal((step.id, true), (Guide.m_Data.curStep, Guide.GetStepFinished(step.id)));
            if (step.brageId > 0)
                Assert.Equal(1, Owned(step.brageId));

            // Each flag turns on with a step and stays on. After step 3, for example, the first
            // four are true and the last two false.
            Assert.Equal(
                (step.id >= 1, step.id >= 1, step.id >= 2, step.id >= 3, step.id >= 4, step.id >= 7),
                (
                    Stands("LightMapNode/Lv1"),
                    Camp.m_BadgeIcon.Active,
                    Stands("LightMapNode/jianzhu_wanzheng"),
                    Camp.m_RecycleIcon.Active,
                    Camp.m_OldWamonIcon.Active,
                    Stands("binansuo_i_kaoroujia01")
                )
            );
            // From here on the introduction waits for the boy, so he is brought back by hand, or
            // the next step would never start.
            if (step.id == 5)
                Survivors.SetShowBoyNpc(true);
        }
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void WhoHasFoundMiloBeforeSeesHimAgainOnceHeWasReportedMissing(bool found)
    {
        var taps = new PilotTaps(revives: false);
        TrialCamp.People(1, more: 0);
        Guide.SetData(new() { curStep = 4, curStepFinished = true });
        var stages = SystemMgr.Current.m_PassMgr;
        (stages.m_Data.fBPIndex, stages.m_Data.fBPPassed) = (TemplateHelper.PassBranchConfig.items.Count - 1, found);
        stages.SaveData();
        Arrive();
        var milo = Camp.Bodies.Single(body => body.IsTargetNpc(NpcMgr.Boy)).Node;
        // He is hidden in both cases while the step tells that he is missing. Only its end makes
        // the difference.
        Assert.False(milo.Active);
        Until(() => Guide.GetStepFinished(5), 60, taps.Tap);
        Assert.Equal(found, milo.Active);
    }

    [Fact]
    public void TheFirstRoofsCountOnceTheyStand()
    {
        var taps = new PilotTaps(revives: false);
        TrialCamp.People(1, more: 0);
        Guide.SetData(new() { curStep = 0, curStepFinished = true });
        Arrive();
        Until(() => IsBlocked, 60, taps.Tap);

        Arrive();
        // Cut off as soon as the step had blocked the screen, it is still due and has paid
        // nothing.
        Assert.Equal((1, 0), (Guide.GetCurGuidStep(), WaitingDrops));
        Until(() => WaitingDrops > 0, 60, taps.Tap);
        int hearts = WaitingDrops;

        // The game ends during the celebration, before the badge is shown.
        Arrive();
        // Once the hearts are there the step counts as done: the restart goes on to step 2, pays
        // no second time, and the badge is owned although it was never shown.
        Assert.Equal((2, hearts, 1), (Guide.GetCurGuidStep(), WaitingDrops, Owned(TemplateHelper.CampStepConfig.Get(1)!.brageId)));
    }

    [Fact]
    public void WhoHasLeftIsToldBeforeANewLevel()
    {
        TrialCamp.People(2, more: 10);
        // The level shown last is below the real one, so the new level is still to be presented.
        Survivors.CampShowLevel = 1;
        DevCommands.FinishCampSteps(TrialCamp.LastStep);
        Survivors.OpenCampTime = DateTimeUtil.Now - 20 * DateTimeUtil.m_Day_Mills;
        TrialCamp.Open();
        Seconds(3);
        // Both messages are due, but only the one about those who left may be open. The new level
        // follows when it is closed.
        Assert.Equal((true, false, false), (UI.CheckPanelExit(Wndid.DialogueUI), UI.CheckPanelExit(Wndid.CampToUpgrade), IsBlocked));
        UI.CloseUI(Wndid.DialogueUI);
        Seconds(2);
        Assert.True(UI.CheckPanelExit(Wndid.CampToUpgrade));
    }

    [Theory, InlineData(Wndid.CampToUpgrade), InlineData(Wndid.CampGetClothUI), InlineData(Wndid.CampBadgeSuccessUI)]
    public void WhatTheCampPresentsIsSeenAlsoByWhoGoesOnTapping(string prize)
    {
        TrialCamp.People(2);
        bool badge = prize == Wndid.CampBadgeSuccessUI;
        DevCommands.FinishCampSteps(badge ? 8 : TrialCamp.LastStep);
        if (badge)
            SystemMgr.Current.m_PassMgr.SetCurPassId(100040); // the next step is due
        // A 1 leaves the new level still to be shown. A 3 is not below the camp's level, so no
        // upgrade gets in the way of the other prizes.
        Survivors.CampShowLevel = prize == Wndid.CampToUpgrade ? 1 : 3;
        if (prize == Wndid.CampGetClothUI)
            Survivors.AchievementMap["10"] = new("", (int)SpecialAchievement.ACHIEVEMENT_CLOTH) { state = NpcState.UnReceived };
        TrialCamp.Open();
        int shown = 0;
        for (int frame = 0; frame < 300; frame++)
        {
            // The finger goes down every ninth frame and is lifted two frames later, at .35 of the
            // width in one round and .65 in the next.
            if (frame % 9 == 0)
                Input.PutFinger(0, new(Screen.Width * (.35f + frame / 9 % 2 * .3f), Screen.Height * .225f)); // both ends of the prize's button
            else if (frame % 9 == 2)
                Input.LiftFinger(0);
            Steps(1);
            shown += UI.CheckPanelExit(prize) ? 1 : 0;
        }
        // Though taps keep falling on its button, the prize must stay for at least the time Quiet,
        // here counted in frames. The upper bound is just the number of frames played.
        Assert.InRange(shown, BaseUi.Quiet / Frame, 300);
    }

    [Fact]
    public void AStepWaitsUntilANewLevelHasBeenSeen()
    {
        TrialCamp.People(2);
        Survivors.CampShowLevel = 1;
        DevCommands.FinishCampSteps(7);
        SystemMgr.Current.m_PassMgr.SetCurPassId(100040);
        TrialCamp.Open();
        Seconds(3);
        // The level and step 8 are both due. Only the level may show, and the step must not have
        // blocked the screen behind it.
        Assert.Equal((Wndid.CampToUpgrade, false, false), (UI.GetTopUi()!.m_UiName, UI.CheckPanelExit(Wndid.DialogueUI), IsBlocked));

        Tap(UI.GetOpenPanelCompent<CampToUpgrade>(Wndid.CampToUpgrade)!.m_CloseBtn);
        Assert.Equal((Wndid.DialogueUI, 8), (UI.GetTopUi()!.m_UiName, Camp.Get<CampNewGuidBase>()!.GetCampStepItem().id));
    }

    [Fact]
    public void BuildingsGoUpAsTheirMaterialIsBrought()
    {
        var taps = new PilotTaps(revives: false);
        TrialCamp.People(1);
        DevCommands.FinishCampSteps(TrialCamp.LastStep);
        SystemMgr.Current.m_PassMgr.SetCurPassId(100040);
        foreach (
            var (material, building) in new[] { (WOOD, "LightMapNode/Bns_zawu02/huati"), (STONE, "LightMapNode/Bns_zawu02/MovieNode"), (IRON, "bns_jixiebi02") }
        )
        {
            Assert.False(Visit(building));
            DevCommands.Grant(material, 60);
            // The second visit takes place only if the first didn't show the building.
            Assert.True(Visit(building) || Visit(building)); // the first visit may show another achievement
        }

        bool Visit(string building)
        {
            TrialCamp.Turn(CommonUI.MainPage);
            TrialCamp.Open();
            Seconds(1);
            Until(() => !IsBlocked && UI.GetTopUi() == Camp, 60, taps.Tap);
            return Stands(building);
        }
    }

    /// <summary>Restarts the game with all stages won that the introduction needs, and opens the camp until a step starts.</summary>
    void Arrive()
    {
        // The new session knows only what was saved, which is what makes an interrupted step
        // testable.
        Start(Time.Now.AddSeconds(5));
        Screens.SkipGuide();
        SystemMgr.Current.m_PassMgr.SetCurPassId(100040);
        Seconds(1);
        Until(() => UI.GetTopUi() is MainUi or CommonUI, 30, () => UI.GetTopUi()!.TouchClose());
        // Clears the guides of the main page, so that none of them takes the tap on the camp's
        // tab.
        General.mg.gGameCtrl.m_GameGuideMgr.ClearAll();
        TapTab(CommonUI.CampPage);
        Until(() => Camp.Get<CampNewGuidBase>() != null, 2);
    }

    /// <summary>
    /// Six activities, each with and without stalls, make twelve cases.
    /// </summary>
    public static MatrixTheoryData<CampDropPoint, bool> Runs => new(dropSettings.Keys, [false, true]);

    [Theory, MemberData(nameof(Runs))]
    public void AnActivityEndsWithItsDropsAndEverybodyFree(CampDropPoint activity, bool stalls)
    {
        OpenGrown(night: activity != CampDropPoint.Warm, activity);
        var eye = TrialCamp.EyeOf(Camp, activity).Node;
        Until(() => eye.Active, 60);
        // Kept as a list now, because InActivity no longer finds these people once the run is
        // over.
        var people = Camp.Bodies.Where(body => body.InActivity).ToList();
        Assert.NotEmpty(people);

        // With stalls, each round is a single frame of four seconds, so the run has to end
        // properly even when whole parts of it are skipped in one frame.
        Until(() => !eye.Active, CampNpcBehaviorMgr.DayChangeSkyTime, () => Steps(stalls ? 1 : 0, seconds: 4));
        int expected = Config.Int(dropSettings[activity]);
        Assert.Equal(expected, Drops.GetCampRes().Count(drop => drop.dropPoint == (int)activity));
        Assert.DoesNotContain(people, body => body.IsLocked);
        // Whoever took part is back on the ground and moves at normal speed, so no pose or pace of
        // the activity stays with him.
        Assert.All(people, body => Assert.Equal((0, 1), (body.Node.Position.Z, body.Node.GetBelow<Animator>()!.GetParameter(body.Speed))));
        Assert.Equal(Drops.GetCampRes().Count + WaitingDrops, Icons.Count);

        // A scene that was watched isn't paid a second time.
        TapTab(CommonUI.MainPage);
        TapTab(CommonUI.CampPage);
        // Opening the page again settles missed runs, and the one just watched must not be among
        // them.
        Assert.Equal(expected, Drops.GetCampRes().Count(drop => drop.dropPoint == (int)activity));
    }

    // The game goes on running behind other windows, so a run isn't shortened afterwards.
    [Fact]
    public void ARunLastsAsLongWhenThePlayerLooksAway()
    {
        OpenGrown(due: CampDropPoint.Warm);
        var eye = TrialCamp.EyeOf(Camp, CampDropPoint.Warm).Node;
        Until(() => eye.Active, 60);
        double begin = Time.Total;
        Steps(300, .1f);
        World.SetFocus(false);
        // Fifty seconds pass without focus, after thirty with it. Both count towards the length of
        // the run.
        Steps(500, .1f);
        World.SetFocus(true);
        Until(() => !eye.Active, 120);
        Assert.InRange(Time.Total - begin, 120, 180);
    }

    [Theory]
    [InlineData("rest"), InlineData("leave"), InlineData("focus")]
    public void ASweepIsBookedOnceWhateverFollows(string then)
    {
        TrialCamp.Scatter(60);
        OpenGrown();
        Seconds(4);
        int[] items = [.. Icons.Select(icon => icon.ItemId).Distinct()];
        var (owned, lying) = (items.Sum(Owned), Icons.Count);

        // One stroke a frame, from edge to edge.
        for (int line = 7; line < 42; line++)
        {
            // The finger stays down and jumps between the left and right edge, each time a
            // fiftieth of the height further, from .14 to .82 of it. The 35 short frames take only
            // about a third of a second.
            Input.PutFinger(0, new(line % 2 * Screen.Width, line * Screen.Height / 50f));
            Steps(1, seconds: .01f);
        }
        Input.LiftFinger(0);
        Steps(1);
        int picked = lying - Icons.Count;
        Assert.InRange(picked, lying * 9 / 10, lying);
        // What was picked is still on its way, so the purse hasn't changed yet. This is the moment
        // the three endings interrupt.
        Assert.Equal(owned, items.Sum(Owned));

        if (then == "rest")
            Seconds(1);
        else if (then == "leave")
            TrialCamp.Turn(CommonUI.MainPage);
        else
            World.SetFocus(false);
        Start(Time.Now);
        // After the restart each picked drop is booked once and each other one still lies there,
        // so none is lost or paid double.
        Assert.Equal((owned + picked, lying - picked), (items.Sum(Owned), Drops.GetCampRes().Count + WaitingDrops));
    }

    [Fact]
    public void DropsAndButtonsThatLieOnEachOtherCanAllBeHad()
    {
        OpenGrown(due: CampDropPoint.Warm);
        var eye = TrialCamp.EyeOf(Camp, CampDropPoint.Warm);
        Until(() => eye.Node.Active, 60);
        Seconds(4);
        // Clears the ground first, so that the counts below include only the drops laid by hand.
        foreach (var icon in Icons)
            icon.RespondClick();

        var (start, aside) = (Widgets.GetCenterOnScreen(eye.Node), new Vector2(150, 0));
        Lay(start);
        Lay(start + aside);
        Tap(eye);
        // The tap took the drop that lay over the eye and went no further: the other drop remains,
        // and the close-up hasn't opened.
        Assert.Equal((1, true), (Icons.Count, Camp.m_EyeNode.Active));

        // A finger that moves back and forth collects the drop, and doesn't press the button below.
        foreach (var place in (Vector2[])[start, start + aside, start])
        {
            Input.PutFinger(0, place);
            Steps(1);
        }
        Input.LiftFinger(0);
        Steps(2);
        Assert.Equal((0, true), (Icons.Count, Camp.m_EyeNode.Active));

        // Nothing covers the eye any more, so this tap reaches it and opens the close-up.
        Tap(eye);
        Seconds(4);
        var back = Camp.m_CampViewNode.GetBelow<CampViewBack>()!.m_Btn2;
        Lay(Widgets.GetCenterOnScreen(back.Node));
        Tap(back);
        Seconds(4);
        // In the close-up it is the other way round: the button gets the tap and the drop above it
        // stays.
        Assert.Equal((1, true), (Icons.Count, Camp.m_EyeNode.Active));

        void Lay(Vector2 screen)
        {
            var drop = new CampResDTO(RED_HEART, (int)CampDropPoint.Warm);
            Drops.AddCampRes(drop, false);
            Camp.GetHeartRewardTools().AddResByNpcPos(Camera.Main!.ScreenToPlane(screen), drop);
            // Waits longer than the longest delay of an icon, so that the drop lies still and can
            // be taken when the finger comes.
            Seconds(CampDropRes.LongestDelay + .1f);
        }
    }

    [Fact]
    public void ATapOnSomebodyDoesWhatHisTaskAsksFor()
    {
        OpenGrown();
        var body = Camp.Bodies.First(one => !NpcMgr.HasPost(one.GetNpcId()) && one.GetTaskState() == NpcState.OnGoing && !one.IsLocked);
        TapOn();
        Assert.True(UI.CheckPanelExit(Wndid.TaskDetailsUi));
        Until(() => !UI.CheckPanelExit(Wndid.TaskDetailsUi), 6);
        TapTab(CommonUI.MainPage); // a tap that was to close the window
        Assert.NotNull(CampsiteUI.Shown);
        Seconds(1);

        // Read before the claim, as the figure may have another task or none afterwards.
        int reward = new CampTaskInfo(NpcMgr.TaskOf(body.GetQuestItem())!, 0).Reward.id;
        double before = Owned(reward);
        body.GetQuestItem().state = NpcState.UnReceived;
        TapOn();
        Assert.Equal((NpcState.Received, true), (body.GetTaskState(), Owned(reward) > before));

        Camp.m_RedHeartNode.Active = false; // the thanks lie in front of him
        TapOn();
        Assert.NotNull(Camp.m_SpeechNode.GetBelow<DialogNode>());

        void TapOn()
        {
            // The others are hidden so that nobody covers him, and he is put back in the same
            // place each time because he may have walked on.
            foreach (var other in Camp.Bodies)
                other.Node.Active = other == body;
            body.Node.Position = new(0, -20, 0);
            Tap(Camera.Main!.WorldToScreen(body.Node.Position with { Z = -1 }).AsVector2());
        }
    }

    [Fact]
    public void ATaskThatIsFinishedInTheCampShowsItsRewardAtOnce()
    {
        TrialCamp.People(1, more: 0);
        DevCommands.FinishCampSteps(CampNpcBehaviorMgr.ShelterStep); // the old woman asks for hearts
        TrialCamp.Open();
        Seconds(1);
        var bubble = Assert.Single(Camp.m_TaskStateNode.GetAll<TaskStateNode>());
        Assert.False(bubble.m_RewardNode.Active);

        DevCommands.Grant(RED_HEART, 100);
        // No step runs in between, so the bubble must change within the grant itself.
        Assert.True(bubble.m_RewardNode.Active);
    }

    [Fact]
    public void NeighboursWhoSpeakAtOnceCanAllBeRead()
    {
        OpenGrown();
        foreach (var (i, body) in Camp.Bodies.Where(body => body.GetTaskState() == NpcState.None).Take(3).Index())
        {
            // The three stand so close, at x = 0, 1.5 and 3, that their lines would overlap if
            // nothing moved them apart.
            body.Node.Position = new(i * 1.5f, -6 + i % 2, 0);
            body.RespondClick();
        }
        Seconds(.5f);
        var lines = Camp.m_SpeechNode.GetAll<DialogNode>().ConvertAll(speech => speech.Node.Children[0].Area!);
        float[] heights = [.. lines.Select(line => line.Offset.Y + line.Node.Parent!.Area!.Offset.Y).Order()];
        Assert.Equal(3, heights.Length);
        // Sorted by height, each line must be at least one line's height above the one before it.
        Assert.All(heights.Zip(heights.Skip(1)), pair => Assert.True(pair.Second - pair.First >= lines[0].Size.Y));
    }

    [Fact]
    public void LeavingInACloseUpLeavesNothingBehind()
    {
        // Both are remembered before the camp opens, because the page puts its own camera in place
        // of the menu's.
        var (menuCamera, street) = (Camera.Main, Scenes.Find("binansuo_03")!.Find("Street")!);
        OpenGrown(due: CampDropPoint.Warm);
        var (overview, eye) = (Camera.Main!.Node.Position, TrialCamp.EyeOf(Camp, CampDropPoint.Warm));
        Until(() => eye.Node.Active, 60);
        Tap(eye);
        Seconds(3);
        Assert.NotEqual(overview, Camera.Main.Node.Position);

        TapTab(CommonUI.MainPage);
        // The page is left without going back from the close-up, so camera, street, light and
        // touch must all be restored by the leaving itself.
        Assert.Equal((menuCamera, true, true, false), (Camera.Main, street.Active, General.gameLight.Enabled, IsBlocked));
        TapTab(CommonUI.CampPage);
        // The activity is still running, but the camp opens in its usual view and offers the eye
        // again.
        Assert.Equal((overview, true), (Camera.Main.Node.Position, eye.Node.ActiveInScene));
    }

    [Theory, InlineData("firework"), InlineData("camp_mending")]
    public void FireworksAndDustEndWithThePage(string effect)
    {
        bool Burst() => Particles.Playing.Exists(burst => burst.EffectName == effect && burst.IsPlaying);
        OpenGrown();
        if (effect == "firework")
            Life.LightFireworks();
        else
        {
            Own(MDT, 100);
            // At 0 the fire counts as broken, so its repair can be bought.
            Life.m_Data.BonFireOkTime = 0;
            UI.Show(Wndid.CampRepairFireUI);
            Tap(UI.GetOpenPanelCompent<CampRepairFireUI>(Wndid.CampRepairFireUI)!.m_Btn2);
        }
        Seconds(.5f);
        Assert.True(Burst());
        Until(() => !IsBlocked, 2);
        TapTab(CommonUI.MainPage);
        Assert.False(Burst());
        TapTab(CommonUI.CampPage);
        // Checks before each step, so the first look comes right after the page opens. One second
        // of frames shows that the effect doesn't start again late.
        for (int frame = 0; frame < 1 / Frame; frame++, Steps(1))
            Assert.False(Burst());
    }

    [Fact]
    public void TheFilmRunsFromNightfallToDaybreak()
    {
        OpenGrown();
        // The search includes inactive nodes, because by day the screen is switched off.
        var screen = Grounds.GetAll<CampVidioTools>(includeInactive: true).Single().Node;
        foreach (bool night in (bool[])[false, true, false])
        {
            TrialCamp.SkipTo(night);
            Seconds(35);
            Assert.Equal(night, screen.ActiveInScene);
        }
    }

    [Fact]
    public void APausedFilmGoesOnWhereItStood()
    {
        OpenGrown(night: true);
        var cinema = Grounds.GetAll<MovieCheckTools>(includeInactive: true).Single();
        var film = cinema.MCampVidioTools;
        // Past the first second, a film that starts over can be told from one that goes on.
        Until(() => film.MAudioSource.PlaybackPosition > 1, 40);
        cinema.PauseMovie();
        var stood = (film.m_VideoPlayer.Sprite, film.MAudioSource.PlaybackPosition);
        Seconds(1.3f);
        Assert.Equal(stood, (film.m_VideoPlayer.Sprite, film.MAudioSource.PlaybackPosition));
        cinema.ResumeMovie();
        Until(() => film.m_VideoPlayer.Sprite != stood.Sprite, 1);
        // The sound has moved on by less than the 1.3 seconds of the pause, so it neither stood
        // still nor made up for the time it was stopped.
        Assert.InRange(film.MAudioSource.PlaybackPosition - stood.PlaybackPosition, .01f, 1);
    }

    [Fact]
    public void TheOldWomanSaysAGivenLineAndOneWhoIsTakenOutLeavesNothing()
    {
        OpenGrown();
        Seconds(2);
        List<DialogNode> Speech() => Camp.Node.GetAll<DialogNode>();
        int line = TemplateHelper.CampNpcConfig.items.SelectMany(row => row.NoTask).Last();
        Camp.Bodies.Single(body => body.IsTargetNpc(GameConstVal.Npc_OldWoman)).ShowOldWomanTaskUi(line);
        Assert.Equal(TemplateHelper.GetTipsInCurLanguage(line), Speech().Single().m_TaskText.Content);
        Seconds(3.2f);
        Assert.Empty(Speech());

        var leaver = Camp.Bodies.First(body => !NpcMgr.HasPost(body.GetNpcId()) && !body.IsLocked);
        Survivors.ForceAddHeart(leaver.GetQuestItem());
        leaver.FreshDropRes(0, 0);
        leaver.ShowOldWomanTaskUi(line);
        // The icons that aren't his. Exactly these must remain when he is taken out, and his line
        // must go with him.
        int others = Icons.Count - Survivors.GetRedHeartByIndex(leaver.GetQuestItem().lockRedHeartIndex)!.curDropResNum;
        leaver.DestroyNpc();
        Camp.FreshNpcDropRes(0, 0);
        Assert.Equal((others, 0), (Icons.Count, Speech().Count));
    }

    [Fact]
    public void TheGuardShootsTheDeadAtTheGateAndTheirCoinsFlyToHim()
    {
        OpenGrown();
        // The coins are searched under all roots of the world, as they needn't lie below the
        // camp's page.
        List<CampsiteGoldProp> Coins() => [.. World.Roots.SelectMany(root => root.GetAll<CampsiteGoldProp>())];
        Until(() => Coins().Count > 0, 30);
        var (stopped, lay) = (Coins()[0], Coins()[0].Node.Position);
        stopped.Stop();
        Until(() => Coins().Count > 1, 30);
        var flying = Coins().First(coin => coin != stopped);
        Until(() => !flying.IsAlive(), 2);
        // The coin that was stopped hasn't moved, while the other was gone within two seconds.
        // Stopping one coin must hold back neither the rest nor the guard.
        Assert.Equal(lay, stopped.Node.Position);
    }

    [Fact]
    public void AfterALostDefenceTheBuilderWaitsBeforeTheRuins()
    {
        TrialCamp.Grown(2);
        StageEntry.Enter(ConfirmCampFightUI.FullDefence, cost: null, counts: false);
        Seconds(1);
        // Sets the outcome of a lost fight directly, so the test needn't play one.
        Life.SetCampBuildActive(0);
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Seconds(2);
        var builder = Camp.Bodies.First(body => body.IsTargetNpc(NPC_WORKER01_STR));

        (bool, bool, bool) Ruined() => (Stands("LightMapNode/Posun_Lv2"), !Stands("LightMapNode/Lv2"), builder.IsLocked && !builder.InActivity);
        // The ruins show, the whole building doesn't, and the builder is held in place without
        // taking part in an activity. The repair must turn all three round.
        Assert.Equal((true, true, true), Ruined());

        Own(MDT, 100);
        Tap(Camp.m_RepairBuildIconBtn);
        Tap(UI.GetOpenPanelCompent<CampRepairBuildUI>(Wndid.CampRepairBuildUI)!.m_RewardBtn);
        Until(() => !IsBlocked, 10);
        Assert.Equal((false, false, false), Ruined());
    }
}
