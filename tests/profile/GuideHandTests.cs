/*
 * Plays the menu's tutorial in a running game and checks when the pointing hand appears, on which
 * step, and when it must stay away. A test opens the menu at a chosen stage through OpenMenu,
 * whose callback prepares the profile first, and then lets frames pass until the hand is there or
 * has had time to come. Taps are made with a simulated finger at the button's place on the screen,
 * not by calling the button. Guide tells which step is current and Hand whether a hand is
 * displayed; a step can be current before its hand appears, and several tests act in that gap.
 */
using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>The hand that points at buttons in the menu's tutorial, with a player who taps quickly.</summary>
public class GuideHandTests : RunningGame
{
    /// <summary>
    /// Looked up anew at each use, like the properties below, so that no test holds on to an object
    /// of a game that ran before it.
    /// </summary>
    static UIManager UI => UIManager.Instance;
    static GameGuideMgr Hand => General.mg.gGameCtrl.m_GameGuideMgr;
    static NewbieGuideMgr Guide => SystemMgr.Current.m_NewbieGuideMgr;

    /// <summary>
    /// Usable only while the common panel is open; otherwise the lookup's missing result shows up
    /// where the panel is first used.
    /// </summary>
    static CommonUI Menu => UI.GetOpenPanelCompent<CommonUI>(Wndid.CommonPanel)!;

    /// <summary>
    /// The finger stays down for one frame and the lift gets a frame of its own, so the game has
    /// had one step to react when this returns. Tests that need a page to be built wait longer
    /// themselves.
    /// </summary>
    void Tap(Component button)
    {
        Input.PutFinger(1, Widgets.GetCenterOnScreen(button.Node));
        Steps(1);
        Input.LiftFinger(1);
        Steps(1);
    }

    /// <summary>
    /// Runs up to 300 frames and stops at the first one after which the condition holds; if it
    /// holds already, no frame passes. The assertion evaluates the condition once more, so a
    /// condition that does something, such as calling Ask, must bear the extra call.
    /// </summary>
    void Until(Func<bool> done)
    {
        for (int i = 0; i < 300 && !done(); i++)
            Steps(1);
        Assert.True(done());
    }

    /// <summary>
    /// Needs the arsenal to be open, and finds the button by the name of its node.
    /// </summary>
    static Button ArsenalButton(string name) =>
        UI.GetOpenPanelCompent<WeaponUI>(Wndid.WeaponPanel)!.Node.GetAll<Button>().Find(button => button.Node.Name == name)!;

    /// <summary>
    /// The callback runs after the game has begun, because it needs the managers, but before the
    /// main scene is shown, so the menu sees the prepared profile from its first frame. The stage
    /// is set after it and overrides a stage set there.
    /// </summary>
    void OpenMenu(int stage, Action? before = null)
    {
        Tools.Screens.Begin(host);
        before?.Invoke();
        SystemMgr.Current.m_PassMgr.SetCurPassId(stage);
        General.mg.gGameCtrl.ChangeToMainScene(false);
    }

    [Fact]
    public void ItNeverComesBackToAStepThatIsDone()
    {
        OpenMenu(100002);
        Until(Hand.IsHaveGuide);
        Tap(Menu.m_weapon);
        Steps(10);
        var upgrade = ArsenalButton("m_UpBtn");
        // Leaving the arsenal in the middle of the lesson and coming back forces the guide to take
        // up its step again, with the marker asking in every frame.
        Events.CommonUIIndexChange.Send(CommonUI.MainPage);
        Steps(1);
        Events.CommonUIIndexChange.Send(CommonUI.WeaponPage);
        Until(() =>
        {
            upgrade.Get<NewbieGuideButton>()!.Ask(); // a page does so with each refresh
            return Hand.IsHaveGuide();
        });
        Tap(upgrade);
        // Thirty frames leave time for the hand to return if the finished step were taken up once
        // more.
        Steps(30);
        Assert.False(Hand.IsHaveGuide());
    }

    // Who loses the first fight can spend the gold of all gifts on his rifle before he wins it.
    [Fact]
    public void ItPointsAtTheNextRankIfTheLevelsAreDone()
    {
        OpenMenu(
            100002,
            () =>
            {
                // Level 10 leaves no level to buy, and the five chips are there for the rank, so
                // the hand has to choose the other button.
                SystemMgr.Current.m_WeaponMgr.SetWeaponLevel("weapon_ak47", 10);
                GameItemFactory.GetInstance().AddItem(new ItemDTO(SpecialItemIdConstVal.GREENCHIP, 5, 0));
            }
        );
        Until(Hand.IsHaveGuide);
        Tap(Menu.m_weapon);
        Steps(10);
        var rank = ArsenalButton("m_StepUpBtn");
        Until(Hand.IsHaveGuide);
        Tap(rank);
        // 0 means that no step is current: buying the rank ends the lesson as buying a level
        // would.
        Assert.Equal(0, Guide.GetCurGuideId());
    }

    /// <summary>
    /// The same tap on the arsenal's button is made at once and .6 seconds after the hand has come.
    /// The hand is on step 11, which doesn't belong to that button, so only the early tap may open
    /// the arsenal.
    /// </summary>
    [Theory, InlineData(0, true), InlineData(.6f, false)]
    public void ATapThatWasOnItsWayWhenItCameIsStillHeard(float later, bool heard)
    {
        OpenMenu(100003, () => SystemMgr.Current.m_WeaponMgr.SetWeaponLevel("weapon_ak47", 3));
        Until(Hand.IsHaveGuide);
        Assert.Equal(11, Guide.GetCurGuideId());
        SystemMgr.Current.m_WeaponMgr.EndWeapon = ""; // the arsenal would show it, over the hand
        Seconds(later);
        Tap(Menu.m_weapon);
        Seconds(1);
        Assert.Equal(heard, UI.CheckPanelExit(Wndid.WeaponPanel));
        Assert.True(Hand.IsHaveGuide());
        // Opening the arsenal under the hand must not leave a second NGPlotUI beside the first.
        Assert.Single(UI.m_TopCanvasTsf.GetAll<NGPlotUI>());
    }

    // Who has already bought what he could would be sent to a button that does nothing.
    [Fact]
    public void ItWaitsUntilThePlayerCanBuyAGunsLevel()
    {
        OpenMenu(
            100002,
            () =>
            {
                // From level 3 on, 200 gold is too little for the next level, while the 1000 given
                // later is enough.
                SystemMgr.Current.m_WeaponMgr.SetWeaponLevel("weapon_ak47", 3);
                SystemMgr.Current.m_AttrMgr.SetGold(200);
            }
        );
        ItStaysAwayUntil(() => SystemMgr.Current.m_AttrMgr.SetGold(1000));
        Assert.Equal(1, Guide.GetCurGuideId());
    }

    [Fact]
    public void ItWaitsUntilThePlayerCanDrawASkill()
    {
        OpenMenu(
            100003,
            () =>
            {
                // With steps 1 to 3 done, the first lesson can't take the place of the one on
                // skills.
                foreach (int step in (int[])[1, 2, 3])
                    Guide.m_Data.map[$"{step}"] = WeaponStateConstVal.EXIST;
                // Draws until BuyRandom has nothing more to give, which is the state in which the
                // hand has to wait.
                while (SkillRaise.BuyRandom() != null) { }
            }
        );
        ItStaysAwayUntil(() => SystemMgr.Current.m_AttrMgr.ResetLevel(100000));
        Assert.Equal(11, Guide.GetCurGuideId());
    }

    [Fact]
    public void ItWaitsInTheArsenalTooIfTheGoldIsGone()
    {
        OpenMenu(100002);
        Until(Hand.IsHaveGuide);
        Tap(Menu.m_weapon);
        // The gold goes one frame after the tap that opened the arsenal, so step 2 is current but
        // has nothing to teach until gold is back.
        SystemMgr.Current.m_AttrMgr.SetGold(0);
        ItStaysAwayUntil(() => SystemMgr.Current.m_AttrMgr.SetGold(1000));
        Assert.Equal(2, Guide.GetCurGuideId());
    }

    // There the hand would find no button of the first gun, and the skills would wait for it.
    [Theory, InlineData(false), InlineData(true)]
    public void ItLeavesOutAnArsenalThatShowsAnotherGun(bool carried)
    {
        OpenMenu(
            100003,
            () =>
            {
                SystemMgr.Current.m_WeaponMgr.SetWeaponLevel("weapon_ak47", carried ? 1 : 3); // from level 2 on, the new gun takes the level over
                if (carried)
                    SystemMgr.Current.m_WeaponMgr.SetCurMainWeapon("weapon_mg");
            }
        );
        Until(Hand.IsHaveGuide);
        // Whether weapon_ak47 is at level 3 or weapon_mg is carried in its place, steps 1 to 3 are
        // passed over and 11 comes first.
        Assert.Equal(11, Guide.GetCurGuideId());
    }

    // The game may have been closed while the hand was about to appear.
    [Theory, InlineData(1), InlineData(11)]
    public void ALessonThatWaitsForGoldHoldsUpNoOther(int lesson)
    {
        OpenMenu(
            100012,
            () =>
            {
                // Sets up a profile that was left in the middle of a lesson. Without gold neither
                // 1 nor 11 can go on, and the stage is far enough for 21.
                Guide.m_Data.curId = lesson;
                SystemMgr.Current.m_AttrMgr.SetGold(0);
            }
        );
        Until(Hand.IsHaveGuide);
        Assert.Equal(21, Guide.GetCurGuideId());
    }

    [Theory, InlineData(true), InlineData(false)]
    public void ItTellsOfSlotsWhenAGunFitsInAndTheArsenalShowsNoNewOne(bool full)
    {
        WeaponMgr guns = null!;
        OpenMenu(
            100012,
            () =>
            {
                // Marks the steps of the other lessons as done, so that only the one on slots
                // remains.
                foreach (int step in (int[])[1, 2, 3, 11, 12, 21, 22, 23, 24, 31, 32, 33, 34])
                    Guide.m_Data.map[$"{step}"] = WeaponStateConstVal.EXIST;
                guns = SystemMgr.Current.m_WeaponMgr;
                guns.SetWeaponStep("weapon_ak47", WeaponMgr.FirstSlot);
                if (full)
                    guns.InlaidWpn(WeaponMgr.FirstSlot, "weapon_ak47", "weapon_mg");
                else
                    guns.EndWeapon = "weapon_mg";
            }
        );
        // Each case sets up one obstacle, a filled slot or a new gun to be shown; the callback
        // clears both, so it serves either case.
        ItStaysAwayUntil(() =>
        {
            guns.UnInlaidWpn(WeaponMgr.FirstSlot, "weapon_ak47");
            guns.EndWeapon = "";
        });
        Assert.Equal(41, Guide.GetCurGuideId());
    }

    // The hand comes a moment after the list of gadgets. Whoever has carried one off by then would have to take it off, and whoever has left would get no
    // further lesson.
    [Theory, InlineData(true), InlineData(false)]
    public void ItLeavesAGadgetToWhoeverIsFaster(bool takes)
    {
        OpenMenu(
            100005,
            () =>
            {
                foreach (int step in (int[])[1, 2, 3, 11, 12])
                    Guide.m_Data.map[$"{step}"] = WeaponStateConstVal.EXIST;
            }
        );
        // Both taps go to the hand's own button and lead to the list of gadgets, where the next
        // hand hasn't appeared yet.
        for (int taps = 0; taps < 2; taps++)
        {
            Until(Hand.IsHaveGuide);
            Tap(UI.m_TopCanvasTsf.GetBelow<NGhandUI>()!.BtnNode.GetBelow<Button>()!);
        }
        string gadget = FirstOf(ItemTypeConstVal.SUB_WEAPON);
        if (takes)
        {
            Tap(UI.GetOpenPanelCompent<WeaponUI>(Wndid.WeaponPanel)!.Node.GetAll<GearItemUI>().Find(cell => cell.Row.name == gadget)!.m_EquipBtn);
            Seconds(1);
            Assert.False(Hand.IsHaveGuide());
        }
        // The later stage allows the next lesson. That 31 comes in both cases shows that the
        // lesson on gadgets no longer holds it up, and the second value that the gadget is still
        // carried, or that none was put on.
        SystemMgr.Current.m_PassMgr.SetCurPassId(100009);
        Events.CommonUIIndexChange.Send(CommonUI.MainPage);
        Until(Hand.IsHaveGuide);
        Assert.Equal((31, takes ? gadget : ""), (Guide.GetCurGuideId(), SystemMgr.Current.m_WeaponMgr.GetCurSubWeapon()));
    }

    static string FirstOf(int type) => TemplateHelper.ShowOrderGun[type].Values.First().name;

    /// <summary>
    /// Two seconds pass first, so that a hand that is merely late would be caught. After the change
    /// the event makes the tutorial check again, and then the hand must come.
    /// </summary>
    void ItStaysAwayUntil(Action able)
    {
        Seconds(2);
        Assert.False(Hand.IsHaveGuide());
        able();
        Events.CheckGameGuide.Send();
        Until(Hand.IsHaveGuide);
    }

    // The game's window opens narrow, and some enlarge it at once.
    [Fact]
    public void ItFollowsItsButtonWhenTheWindowIsResized()
    {
        Screen.Height = 2160;
        OpenMenu(100002);
        Until(Hand.IsHaveGuide);
        Screen.Height = 1920;
        Steps(2);
        Assert.True(Hand.IsHaveGuide());
        // Aims at the button's place after the resize; the arsenal has to open, since the tab is
        // looked up in it below.
        Tap(Menu.m_weapon);
        Steps(10);

        var tab = UI.GetOpenPanelCompent<WeaponUI>(Wndid.WeaponPanel)!.m_SubWeaponTab.Node;
        float belowTheEdge = BelowTheEdge();
        Events.AddGameGuideUi.Send(tab);
        Screen.Height = 2160;
        Steps(2);
        // Clearing has to put the tab back where it belongs in the new height, not where it was
        // when the hand took it.
        Hand.ClearAll();
        Assert.Equal(belowTheEdge, BelowTheEdge(), .1f);

        // Measured from the screen's height, so that values from two heights can be compared: a
        // tab at 1800 of 1920 is 120 below, and has to be at 2040 of 2160 afterwards.
        float BelowTheEdge() => Screen.Height - Widgets.GetCenterOnScreen(tab).Y;
    }

    [Fact]
    public void ItDoesNotReachUnderAPopup()
    {
        OpenMenu(100002);
        DevCommands.Unlock("weapon_mg");
        Events.CommonUIIndexChange.Send(CommonUI.WeaponPage);
        UI.Show(Wndid.WeaponGunMsgUI, "weapon_mg");
        Seconds(2);
        Assert.False(Hand.IsHaveGuide());
        UI.CloseUI(Wndid.WeaponGunMsgUI);
        // The hand comes back on the main page, so waiting for the popup has not ended the lesson.
        Events.CommonUIIndexChange.Send(CommonUI.MainPage);
        Until(Hand.IsHaveGuide);
    }

    [Fact]
    public void ItDoesNotPointAtThePageThatIsOpen()
    {
        OpenMenu(100002);
        // Waits for the step and not for the hand, to change the page in the gap between the two.
        // At this stage no other lesson steps in, so the hand stays away until the main page is
        // back.
        Until(() => Guide.GetCurGuideId() != 0);
        Events.CommonUIIndexChange.Send(CommonUI.WeaponPage); // before the hand appears
        Seconds(2);
        Assert.False(Hand.IsHaveGuide());
        Events.CommonUIIndexChange.Send(CommonUI.MainPage);
        Until(Hand.IsHaveGuide);
    }

    // Otherwise the skills would wait for a lesson that can't go on here.
    [Fact]
    public void InTheArsenalItPointsAtTheSkills()
    {
        // This stage also allows the lesson on skills, so here the guide changes from the first
        // lesson to step 11 instead of waiting.
        OpenMenu(100012);
        Until(() => Guide.GetCurGuideId() != 0);
        Events.CommonUIIndexChange.Send(CommonUI.WeaponPage); // before the hand appears
        Until(Hand.IsHaveGuide);
        Assert.Equal(11, Guide.GetCurGuideId());
    }

    // A player who equips the first gadget before the hand points at it ends that part of the tutorial.
    [Theory, InlineData(false), InlineData(true)]
    public void AChainThatIsOverLetsTheNextOneBegin(bool restarts)
    {
        OpenMenu(100002);
        foreach (int step in (int[])[21, 22])
            Guide.m_Data.map[$"{step}"] = WeaponStateConstVal.EXIST;
        // Step 23 is current in both cases. It ends either by loading a record in which the rest
        // of the chain is done, or by a marker that asks for it when its gadget is already owned.
        Guide.m_Data.curId = 23;
        if (restarts)
        {
            Guide.m_Data.map["23"] = Guide.m_Data.map["24"] = WeaponStateConstVal.EXIST;
            Guide.SaveData();
            Guide.OnInit();
        }
        else
        {
            DevCommands.UnlockAll(ItemTypeConstVal.SUB_WEAPON);
            string first = FirstOf(ItemTypeConstVal.SUB_WEAPON);
            SystemMgr.Current.m_WeaponMgr.SetWeaponOpenState(first, WeaponStateConstVal.EXIST);
            new Node("gadget", UI.m_TopCanvasTsf).Add<NewbieGuideButton>(marker => (marker.NewbieGuideIds, marker.Param) = ([23], first)).Ask();
        }
        Assert.Equal(0, Guide.GetCurGuideId());
    }
}
