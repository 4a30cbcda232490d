/*
 * Opens, covers, taps and closes windows through UIManager and checks what they leave behind. Most
 * tests show a window by its id, fetch its component, act on it and let the game run some steps
 * before they look at the result, because removal, layout and animation need frames. Windows share
 * the node tree under Root, the scene's pause count and the global touch mask, and have to give
 * back what they took. Where the way of the input matters, Tap and Press send a finger or key
 * through it; elsewhere a button's Click is called directly.
 */
using Vornic.DataMgr;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>Opening, caching and closing every window by its id, and random taps in all of them.</summary>
public class WindowTests : RunningGame
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so each one starts from a freshly begun game.
    /// </summary>
    public WindowTests()
    {
        Screens.Begin(host);
    }

    static UIManager UI => UIManager.Instance;
    static GameCtrl Ctrl => General.mg.gGameCtrl;
    /// <summary>
    /// Read from the manager each time, because one test destroys the root and has Init make
    /// another.
    /// </summary>
    static Node Root => UI.m_RootNodeTsf;

    [Fact]
    public void AWindowIsThereOnceHoweverOftenItOpens()
    {
        Steps(1);
        int before = Root.Children.Count;
        // The uncached round has to come first, since the request to cache the page would still
        // hold in a later round.
        foreach (bool cached in (bool[])[false, true])
        {
            if (cached)
                UI.CacheUI(Wndid.EmptyPage);
            UI.Show(Wndid.EmptyPage);
            var first = UI.GetPanelCompent(Wndid.EmptyPage);
            UI.Show(Wndid.GameConfigPanel);
            // The page is already open beneath the settings. Showing it again must bring it to the
            // top, as the same instance if it is cached and as a new one if not.
            UI.Show(Wndid.EmptyPage);
            Assert.Equal(cached, first == UI.GetTopUi());
            // Opening a cached page a second time must not add a second mask to it.
            Assert.Single(UI.GetTopUi()!.Node.Children, child => child.Name == "TouchMask");
            UI.CloseUI(Wndid.GameConfigPanel);
            UI.CloseUI(Wndid.EmptyPage);
            Assert.False(UI.CheckPanelExit(Wndid.EmptyPage));
            // A closed page no longer counts as open, but its component can still be fetched if it
            // is cached.
            Assert.Equal(cached, UI.GetUICompent<EmptyPage>(Wndid.EmptyPage) != null);
            Steps(1);
        }
        UI.ClossAllUI(false);
        Assert.Null(UI.GetPanelCompent(Wndid.EmptyPage));
        Ctrl.ChangeToMainScene(false);
        // Closed windows leave the tree only when the game steps, so the count is taken after
        // that.
        Steps(1);
        Assert.Equal(before, Root.Children.Count); // no canvas is left over
    }

    [Fact]
    public void OnlyLastingWindowsOutliveTheClosingOfAll()
    {
        var frame = UI.GetPanelCompent(Wndid.CommonPanel);
        var page = UI.GetPanelCompent(Wndid.ShopPanel);
        // With false the common frame survives and the shop page goes; with true the frame goes as
        // well.
        UI.ClossAllUI(false);
        Assert.Same(frame, UI.GetPanelCompent(Wndid.CommonPanel));
        Assert.Null(UI.GetPanelCompent(Wndid.ShopPanel));
        UI.ClossAllUI(true);
        Assert.Null(UI.GetPanelCompent(Wndid.CommonPanel));
        Steps(1);
        Assert.False(frame.IsAlive() || page.IsAlive());
        // The two canvases belong to the root and not to a window, so closing everything must
        // leave them in place.
        Assert.True(UI.m_TopCanvasTsf.IsAlive() && UI.m_UiCanvasTsf.IsAlive());
    }

    [Fact]
    public void ASceneWithoutARootForTheWindowsGetsOne()
    {
        UI.ClossAllUI(true);
        // Removed at once and not at the end of the frame, so that Init finds no root and has to
        // build one.
        Root.DestroyNow();
        UI.Init();
        UI.Show(Wndid.GameConfigPanel);
        Steps(15);
        Assert.Equal(("UiRootNode", 30, 300), (Root.Name, UI.m_UiCanvasTsf.Get<Canvas>()!.Order, UI.m_TopCanvasTsf.Get<Canvas>()!.Order));
        // A real touch on the settings' language button proves that the new root also receives
        // input and is not merely drawn.
        Input.PutFinger(1, Widgets.GetCenterOnScreen(UI.GetUICompent<GameConfigUI>(Wndid.GameConfigPanel)!.Level1.BtnLanguage.Node));
        Steps(1);
        Input.LiftFinger(1);
        Steps(2);
        Assert.True(UI.CheckPanelExit(Wndid.LanguageConfigUI));
    }

    /// <summary>
    /// Binds its buttons in three ways: by component, by path, and by path with an argument. The
    /// buttons must exist before Init, which looks them up.
    /// </summary>
    sealed class ThreeButtons : BaseUi
    {
        public readonly List<string> Heard = [];

        public override void Init(object? arg)
        {
            BindEvents([Node.Find("a")!.Get<Button>()!]);
            BindEvents(["b"]);
            BindEvents(["b/c"], [7]);
        }

        protected override void ClickCallBack(Node obj) => Heard.Add(obj.Name);

        /// <summary>
        /// Buttons bound with an argument answer here, so the button at b/c with 7 is heard as
        /// "c7": the node's own name and not its path.
        /// </summary>
        protected override void ClickCallBack<T>(Node obj, T arg) => Heard.Add(obj.Name + arg);
    }

    [Fact]
    public void AWindowCanAnswerAllItsButtonsInOnePlace()
    {
        var window = new Node("window", Root).Add<ThreeButtons>();
        // The elements are created from left to right, so b already exists when c looks for its
        // parent.
        Node[] buttons = [new("a", window.Node), new("b", window.Node), new("c", window.Node.Find("b"))];
        foreach (var node in buttons)
            node.Add<WidgetArea>().Node.Add<Button>();
        window.Init(null);
        foreach (var node in buttons)
            node.Get<Button>()!.Click();
        Assert.Equal(["a", "b", "c7"], window.Heard);
    }

    [Fact]
    public void AFightThatWentOnBehindItsPauseWindowIsNotResumedTwice()
    {
        Screens.Open(host, Wndid.FightPausePanel);
        var fight = General.mg.CurScene;
        int held = fight.GetPauseRef();
        // Adds a second pause in the name of the fight window, so that one resume too many would
        // show in the count.
        fight.Pause(UI.GetPanelCompent(Wndid.FightPanel)!);
        UI.GetUICompent<FightPause>(Wndid.FightPausePanel)!.OnClickResume();
        // The click on resume brings the count back to held while the pause window is still open.
        // Closing that window afterwards must not lower it again.
        Assert.Equal((held, true), (fight.GetPauseRef(), UI.CheckPanelExit(Wndid.FightPausePanel)));
        UI.CloseUI(Wndid.FightPausePanel);
        Assert.Equal(held, fight.GetPauseRef());
    }

    [Fact]
    public void AClosedWindowBlocksNothing()
    {
        UI.Show(Wndid.GameConfigPanel);
        var window = UI.GetTopUi()!;
        // The mask and the pause are both held in the window's name. Nothing here releases them,
        // so closing the window has to.
        Ctrl.AddGlobalTouchMask(window);
        General.mg.CurScene.Pause(window);
        UI.CloseUI(Wndid.GameConfigPanel);
        Assert.False(Ctrl.GetHasGlobalTouchMask());
        Assert.Equal(0, General.mg.CurScene.GetPauseRef());
    }

    [Fact]
    public void TheLanguageChangesEverythingThatIsOpen()
    {
        UI.Show(Wndid.GameConfigPanel);
        // Two windows are open, so texts beneath the topmost window have to change as well.
        UI.Show(Wndid.LanguageConfigUI);
        string before = Words();
        var list = UI.GetUICompent<LanguageConfigUI>(Wndid.LanguageConfigUI)!;
        list.Node.GetAll<LanguageConfigUI_BtnLanguage>().Single(b => b.Ontxt.Content == "Deutsch").Get<Button>()!.Click();
        Assert.NotEqual(before, Words());
        Assert.Equal("Deutsch", UI.GetUICompent<GameConfigUI>(Wndid.GameConfigPanel)!.Level1.languageTxt.Content);
        Assert.False(UI.CheckPanelExit(Wndid.LanguageConfigUI));

        // Collects only texts that carry a LanguageTip, joined into one string, so a single
        // changed text makes the results differ.
        static string Words() => string.Join('|', UI.m_RootNodeTsf.GetAll<LanguageTip>().Select(t => t.Get<Text>()!.Content));
    }

    [Fact]
    public void ANumberStandsStillUntilItsIconsHaveLanded()
    {
        var frame = UI.GetUICompent<CommonUI>(Wndid.CommonPanel)!;
        string before = frame.m_Cointxt.Content;
        // Holds the coin label at its present text until the second call with true lets it catch
        // up.
        frame.UnLockById(SpecialItemIdConstVal.GOLD, false, false);
        GameItemFactory.GetInstance().AddItem(new ItemDTO(SpecialItemIdConstVal.GOLD, 50000, 0));
        Ctrl.ChangeToMainScene(false);
        Assert.Equal(before, frame.m_Cointxt.Content);
        frame.UnLockById(SpecialItemIdConstVal.GOLD, true, true);
        Steps(20);
        // The player begins with 12400 gold, so with 50000 more the label must end at 62400,
        // written in thousands. The steps before give it time to get there.
        Assert.Equal("62.40k", frame.m_Cointxt.Content);
    }

    [Fact]
    public void APageThatIsLockedLeavesTheOpenOneOpen()
    {
        Events.CommonUIIndexChange.Send(CommonUI.ShopPage);
        // The camp is still locked, so asking for it must leave the shop open and only bring up a
        // tip, which is gone again 40 steps later.
        Events.CommonUIIndexChange.Send(CommonUI.CampPage);
        Assert.True(UI.CheckPanelExit(Wndid.ShopPanel));
        Assert.False(UI.CheckPanelExit(Wndid.CampsiteUI));
        Assert.NotNull(UI.m_TopCanvasTsf.GetBelow<GameTipsUi>());
        Steps(40);
        Assert.Null(UI.m_TopCanvasTsf.GetBelow<GameTipsUi>());
    }

    [Theory, InlineData("1002", 1), InlineData("x", 0), InlineData("-5", 0)]
    public void AConversationEndsOnceAndThenCallsBack(string id, int calls)
    {
        // "x" is no number and "-5" has no conversation. Both must still end with the window
        // closed, but without the callback.
        int called = 0;
        UI.Show(Wndid.DialogueUI, id);
        UI.GetUICompent<DialogueUI>(Wndid.DialogueUI)!.m_Action = () => called++;
        // Keeps tapping after the conversation may have ended, so a second callback would be
        // counted.
        for (int i = 0; i < 60; i++)
        {
            Tap(new(Screen.Width / 2, Screen.Height / 2));
            Steps(1);
        }
        Assert.Equal(calls, called);
        Assert.False(UI.CheckPanelExit(Wndid.DialogueUI));
    }

    /// <summary>An arrow says that another line follows, and a tick that the last one waits for a tap, too: never both, nor neither.</summary>
    [Fact]
    public void EachLineOfAConversationWaitsWithOneMark()
    {
        UI.Show(Wndid.DialogueUI, "1002");
        var talk = UI.GetUICompent<DialogueUI>(Wndid.DialogueUI)!;
        // The first line takes some frames to appear, and its marks and text mean nothing before
        // that.
        while (!talk.ShowNode.Active)
            Steps(1);
        var tick = talk.ShowNode.FindDescendant("last")!;
        int lines = TemplateHelper.DialogueConfig.Get(1002)!.dialogues.Length;
        for (int line = 1; line <= lines; line++)
        {
            Assert.Equal((line < lines, line == lines), (talk.nextIcon.Node.Active, tick.Active));
            // A tap counts only after this pause, so without it the line would stay and the next
            // check would fail.
            Seconds(BaseUi.Quiet);
            Tap(new(Screen.Width / 2, Screen.Height / 2));
        }
    }

    [Fact]
    public void AHastyTapOrASwipeLeavesAConversationsFirstLine()
    {
        UI.Show(Wndid.DialogueUI, "1002");
        var talk = UI.GetUICompent<DialogueUI>(Wndid.DialogueUI)!;
        while (!talk.ShowNode.Active)
            Steps(1);
        string first = talk.tip.Content;
        // This tap comes before the quiet time is over and has to be ignored.
        Tap(new(Screen.Width / 2, Screen.Height / 2));
        Assert.Equal(first, talk.tip.Content);
        Seconds(BaseUi.Quiet);
        Input.PutFinger(0, new(Screen.Width / 2, Screen.Height / 2)); // still steers
        Steps(1);
        // The finger moves from the middle to six tenths of the width before it lifts. That makes
        // it a swipe, which must not turn the line even though the quiet time has passed.
        Input.PutFinger(0, new(Screen.Width * .6f, Screen.Height / 2));
        Steps(1);
        Input.LiftFinger(0);
        Steps(1);
        Assert.Equal(first, talk.tip.Content);
        Tap(new(Screen.Width / 2, Screen.Height / 2));
        Assert.NotEqual(first, talk.tip.Content);
    }

    [Fact]
    public void DeletedProgressIsGoneAndTheChoicesStay()
    {
        AudioManager.instance.musicVolumn = 0;
        SystemMgr.Current.m_MiscMgr.Language = "de";
        UI.Show(Wndid.GameConfigPanel);
        var settings = UI.GetUICompent<GameConfigUI>(Wndid.GameConfigPanel)!;
        // Goes down through the pages to the last question and cancels there. The gold must be
        // untouched, and the page before must be back, as its button is clicked again next.
        foreach (var button in (Button[])[settings.Level1.about, settings.Level2.BtnDM, settings.Level3.BtnDMD, settings.Level4.CancelBtn])
            button.Click();
        Assert.Equal(12400, SystemMgr.Current.m_AttrMgr.GetGold());
        settings.Level3.BtnDMD.Click();
        settings.Level4.ConfirmBtn.Click();
        Steps(2);
        // Both the profile and the label in the frame are checked, since the label could go on
        // showing the old amount.
        Assert.Equal(0, SystemMgr.Current.m_AttrMgr.GetGold());
        Assert.Equal("0", UI.GetUICompent<CommonUI>(Wndid.CommonPanel)!.m_Cointxt.Content);
        Assert.Equal(0, AudioManager.instance.musicVolumn);
        Assert.Equal("English", settings.Level1.languageTxt.Content); // the device's language again
        Assert.True(settings.Level3.Node.ActiveInScene);
    }

    [Fact]
    public void EachSwitchTurnsItsOwnSetting()
    {
        UI.Show(Wndid.GameConfigPanel);
        var choices = UI.GetUICompent<GameConfigUI>(Wndid.GameConfigPanel)!.Level1;
        var audio = AudioManager.Instance;
        (Button Switch, (float, float, int) After)[] steps =
        [
            (choices.BtnvolOn, (0, 1, 1)),
            (choices.BtnmusicOn, (0, 0, 1)),
            (choices.BtnVibeOn, (0, 0, 0)),
            (choices.BtnvolOff, (1, 0, 0)),
            (choices.BtnmusicOff, (1, 1, 0)),
            (choices.BtnVibeOff, (1, 1, 1)),
        ];
        foreach (var (button, after) in steps)
        {
            button.Click();
            Assert.Equal(after, (audio.audioVolumn, audio.musicVolumn, audio.vibe));
        }
    }

    [Fact]
    public void TheTutorialGivesItsButtonBackWhileAWindowCoversIt()
    {
        var guide = Ctrl.m_GameGuideMgr;
        var target = UI.GetUICompent<CommonUI>(Wndid.CommonPanel)!.m_weapon.Node.Find("icon")!;
        // The tutorial moves the button out of its parent to point at it. Parent and index are
        // kept here to check that it returns to exactly the same place among its siblings.
        var (home, place) = (target.Parent, target.Index);
        // A second round shows that the button can be lifted and returned again after the first
        // return.
        for (int i = 0; i < 2; i++)
        {
            Events.AddGameGuideUi.Send(target);
            Assert.True(guide.IsHaveGuide() && target.Parent != home);
            UI.Show(Wndid.GameConfigPanel);
            UI.Show(Wndid.LanguageConfigUI);
            Assert.True(!guide.IsHaveGuide() && target.Parent == home && target.Index == place);
            UI.CloseUI(Wndid.GameConfigPanel);
            Events.AddGameGuideUi.Send(target);
            Assert.False(guide.IsHaveGuide()); // another window still covers the button
            UI.CloseUI(Wndid.LanguageConfigUI);
        }
        Screens.SkipGuide();
        Seconds(2);
        Events.AddGameGuideUi.Send(target);
        Seconds(BaseUi.Quiet + .1f);
        Tap(Widgets.GetCenterOnScreen(UI.GetUICompent<CommonUI>(Wndid.CommonPanel)!.m_UserMsg.Node));
        Assert.True(guide.IsHaveGuide()); // only the button that is pointed at continues the tutorial
        // A button that can no longer be clicked would hold the player in the tutorial, so the
        // tutorial must end at the next step.
        target.Get<Button>()!.IsClickable = false;
        Steps(1);
        Assert.False(guide.IsHaveGuide());
        target.Get<Button>()!.IsClickable = true;
        Events.AddGameGuideUi.Send(target);
        // The frame that owns the button closes while the tutorial still holds it. The button must
        // go back to its old parent even then.
        UI.CloseUI(Wndid.CommonPanel);
        Steps(2);
        Assert.True(!guide.IsHaveGuide() && target.Parent == home);
    }

    [Theory, InlineData(110, "10", "/ 140"), InlineData(1e6, "3260", "/ 3260")]
    public void TheHeroNeverHasMoreExperienceThanHisLevelNeeds(double experience, string gained, string needed)
    {
        // With 110 points the window shows 10 of 140, so 100 were used up by earlier levels. A
        // million points are cut to the 3260 that the level needs.
        SystemMgr.Current.m_AttrMgr.ResetLevel(experience);
        UI.Show(Wndid.UserMsgUI);
        var window = UI.GetOpenPanelCompent<UserMsgUI>(Wndid.UserMsgUI)!;
        Assert.Equal((gained, needed), (window.m_curLevelExp.Content, window.m_nextLevelExp.Content));
    }

    [Fact]
    public void ABubbleExplainsTheHeartsUntilTheNextTouch()
    {
        Screens.SkipGuide();
        // A tutorial that is still running could take the taps meant for the heart.
        Ctrl.m_GameGuideMgr.ClearAll();
        var frame = UI.GetUICompent<CommonUI>(Wndid.CommonPanel)!;
        frame.SetHeartNodeEnable(true);
        Seconds(2); // waits until the curtain is up
        Tap(Widgets.GetCenterOnScreen(frame.m_RedHeartNode));
        Steps(2);
        Assert.NotEmpty(UI.GetOpenPanelCompent<Bubble>(Wndid.Bubble)!.m_desc.Content);
        Tap(new(5, 500));
        Assert.False(UI.CheckPanelExit(Wndid.Bubble));
    }

    [Theory, InlineData(3, false, 1, 0), InlineData(20, false, 0, 3), InlineData(3, true, 0, 0)]
    public void AButtonThatRepeatsTellsAClickFromAHoldAndASlip(int frames, bool slips, int clicks, int presses)
    {
        var node = new Node("button", UI.m_TopCanvasTsf);
        node.Add<WidgetArea>().Size = new(200, 200);
        node.Add<Image>();
        node.Add<Button>();
        var (button, seen) = (node.Add<OnButtonPressed>(), (Clicks: 0, Presses: 0));
        button.m_ClickAction += () => seen.Clicks++;
        button.m_PressAction += () => seen.Presses++;
        // One step lets the layout settle, so that the centre taken next is the real one.
        Steps(1);
        var on = Widgets.GetCenterOnScreen(node);
        // A slip goes from the button to the corner and back, resting the given number of frames
        // at each place. Although the finger lifts over the button, neither a click nor a press
        // may count.
        foreach (var at in slips ? [on, new(5, 5), on] : new[] { on })
        {
            Input.PutFinger(1, at);
            Steps(frames);
        }
        Input.LiftFinger(1);
        Steps(2);
        // How often a long hold repeats does not matter beyond three, so larger counts are cut to
        // 3. Three frames give one click and no press, twenty give presses and no click.
        Assert.Equal((clicks, presses), (seen.Clicks, Math.Min(seen.Presses, 3)));
    }

    /// <summary>Taps everything in every window, also in those that open meanwhile, and sometimes presses the back key.</summary>
    [Theory, InlineData(1), InlineData(2)]
    public void NoFingerBreaksAWindow(int seed)
    {
        // The seed fixes the order of the windows and the choice of buttons and pauses, so a
        // failure can be repeated.
        var dice = new Random(seed);
        string[] ids = [.. Screens.Built.Except([Wndid.LogoPanel])];
        dice.Shuffle(ids);
        int clicks = 0;
        Button.AnyClicked += () => clicks++;
        foreach (string id in ids)
        {
            Screens.Open(host, id);
            Steps(10);
            for (int i = 0; i < 25; i++)
            {
                if (dice.Next(8) == 0)
                    Press(Key.Escape);
                // Collected anew for each tap, because the tap before may have opened or closed
                // windows. A chosen button may lie beneath another window; the tap then goes to
                // whatever is on top.
                var buttons = Root.GetAll<Button>();
                if (buttons.Count > 0)
                    Tap(Widgets.GetCenterOnScreen(buttons[dice.Next(buttons.Count)].Node));
                Steps(dice.Next(1, 20));
                Assert.True(ExceptionGuard.ExceptionCount == 0, $"{id}: {ExceptionGuard.LastException}");
            }
            // An animation may still hold the mask when the taps end, so it gets up to 900 steps
            // to let go before this counts as an error.
            for (int i = 0; i < 900 && Ctrl.GetHasGlobalTouchMask(); i++)
                Steps(1);
            Assert.False(Ctrl.GetHasGlobalTouchMask(), $"{id} leaves the input blocked");
            Ctrl.ChangeToMainScene(false);
            Steps(2);
            // Back in the main scene, only a window of level 1 may be on top. Anything else was
            // left open by the window under test.
            Assert.True(UI.GetTopUi() is { m_UiInfo.UILevel: 1 }, $"{id} leaves {UI.GetTopUi()?.m_UiName} open");
        }
        // Guards against a run in which the taps hit nothing: with 40 windows, more than 200
        // clicks must have arrived.
        Assert.True(clicks > ids.Length * 5, $"only {clicks} clicks");
    }

    /// <summary>
    /// The finger stays down for one step and is lifted in the next, so the game sees the press and
    /// the release in separate frames.
    /// </summary>
    void Tap(Vector2 at)
    {
        Input.PutFinger(1, at);
        Steps(1);
        Input.LiftFinger(1);
        Steps(1);
    }

    void Press(Key key)
    {
        Input.SetKeyDown(key, true);
        Steps(1);
        Input.SetKeyDown(key, false);
        Steps(1);
    }
}
