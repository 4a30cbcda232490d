/*
 * Plays small stages built for one test and checks what objectives, pickups, survivors, generators
 * and the boy do from start to end. Enter builds and starts the stage from a callback, in which
 * the number given to an objective sets its turn. Stand keeps the hero at a place for some
 * seconds, and Fly lets the fight run until a condition holds and tells whether it did. All and
 * Won read the state of the running game, which is global, so what one step leaves open is seen by
 * the next.
 */
using Vornic.Content;
using Vornic.DataMgr;
using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Tests;

public class ObjectiveTests : OnTrialStage
{
    /// <summary>
    /// One conversation serves all the plots here, as the tests only ask whether it opens and
    /// closes.
    /// </summary>
    const int Talk = 4021;

    /// <summary>
    /// Cases takes its values straight from this enum, so a new one is run with each objective.
    /// Without a branch in the switch it would act like None.
    /// </summary>
    public enum Mishap
    {
        None,
        Pause,
        Revive,
        Loss,
        Quit,
    }

    /// <summary>Each objective, with the things it needs placed out of sight, and a condition that tells when the hero is in the middle of it.</summary>
    static readonly Dictionary<string, (Action<StageBuilder> Build, Func<bool> Midway)> kinds = new()
    {
        ["collect"] = (s => s.Objective<CollectPropMode>(10, [Line]).Things("prop_fuel", (11, 0), (-11, -9)), () => All<CollectProp>().Count == 1),
        ["hold"] = (s => s.Objective<CollectPropModeB>(10, [Line]).Chests(2, (11, 0), (-11, -9)), Filling),
        ["rescue"] = (
            s => s.Objective<CollectOneNpcMode>(10, [Line], set: o => o.m_NewPlotId = Talk).Survivor(Npc_cook, -11, -9),
            () => Open(Wndid.DialogueUI)
        ),
        ["activate"] = (s => s.Objective<ActiveNormalProp>(10, [Line], seconds: 5).Device("winch", 11, 0), Filling),
        ["turrets"] = (
            s => s.Objective<ActiveTurretMode>(10, [Line], seconds: 3).Device("field_radio", 11, 0).TurretDrop(8, 4, 20, GameConstVal.WSFireTurret),
            Landing
        ),
        ["retreat"] = (s => s.Objective<RetreatAMode>(10, [Line], seconds: 3).Device("field_radio", 11, 0).Helipad(-10, -9), Landing),
        ["reach"] = (s => s.Objective<ReachAssignedPointMode>(10, [Line]).Goal(-11, -12), () => true),
        ["look"] = (s => s.Look(10, 9, 9, Talk, look => look.m_IsBoyCry = true).Person(Npc_boy, 9, 9), () => Blocked),
        ["boy"] = (s => s.Objective<BoyPlotMode>(10, set: o => (o.m_NewPlotId, o.m_NewPlotId2, o.m_NewPlotId3) = (Talk, Talk, Talk)), () => Blocked),
    };

    /// <summary>
    /// True while any progress bar is shown, whichever device or chest it belongs to.
    /// </summary>
    static bool Filling() => All<HoldProgress>().Exists(bar => bar.IsShown);

    /// <summary>
    /// Recognises the landing by the clip being played, so it is true only while the animation
    /// lasts.
    /// </summary>
    static bool Landing() => All<Animator>().Exists(animator => animator.GetClipName() == HoldOutMode.LandingClip);

    static bool Open(string window) => UIManager.Instance.CheckPanelExit(window);

    static bool Won => FightResultManager.instance.GetFightState() == FightResultManager.FightState.SUCCESS;

    /// <summary>
    /// Pairs each of the 9 objectives with each of the 5 mishaps, 45 runs in all. A new entry in
    /// kinds is tested with all of them without further work.
    /// </summary>
    public static MatrixTheoryData<string, Mishap> Cases => new(kinds.Keys, Enum.GetValues<Mishap>());

    [Theory, MemberData(nameof(Cases))]
    public void WhateverHappensInItsMiddleNothingIsLeftBehind(string kind, Mishap mishap)
    {
        Enter(stage =>
        {
            kinds[kind].Build(stage);
            stage.Objective<ReachAssignedPointMode>(20, [Line]).Goal(0, 8); // he has to be able to walk afterwards
        });
        // Without this the mishap could come before or after the objective, and the test would
        // pass without having tried anything.
        Assert.True(Fly(kinds[kind].Midway));
        switch (mishap)
        {
            case Mishap.Pause:
                FightResultManager.instance.ShowPausePanel();
                Seconds(8);
                // A conversation or cutscene must not start behind the open window, and the stage
                // must not end there.
                Assert.False(Blocked || scene.Ended);
                UIManager.Instance.CloseUI(Wndid.FightPausePanel);
                break;
            case Mishap.Revive or Mishap.Loss:
                Fly(() => BaseScene.TimeScale > 0); // monsters can't bite while the fight is paused
                // Granted for the loss too, so that the hero could revive in both cases and only
                // the answer passed to Fly differs.
                DevCommands.Grant(SpecialItemIdConstVal.MDT, FightResultManager.REVIVE_ITEMCOUNT);
                Hero.m_PlayerData.SetProtectTime(0);
                Hero.m_PlayerData.OnHit(100);
                // Right after the hit he has no life left, so this waits until he is either up
                // again or the stage has ended.
                Assert.True(Fly(() => scene.Ended || Hero.m_PlayerData.GetHp() > 0, revives: mishap == Mishap.Revive));
                break;
            case Mishap.Quit:
                General.mg.gGameCtrl.ChangeToMainScene(false);
                break;
        }
        // Who quits gets no result, so there is no end of the stage to wait for. All cases meet
        // again at the main panel.
        if (mishap != Mishap.Quit)
        {
            Assert.True(Fly(() => scene.Ended));
            Assert.Equal(mishap != Mishap.Loss, Won);
        }

        Assert.True(Fly(() => Open(Wndid.MainPanel)));
        // Gives delayed actions of the old stage time to go off. Only then is it checked that none
        // of them blocked the screen, changed the time scale or left a part behind.
        Seconds(6);
        Assert.False(Blocked);
        Assert.Equal(1, BaseScene.TimeScale);
        Assert.DoesNotContain(All<Component>(), part => part is BaseTaskMode or BaseProp or FightNpcPlayer or FightNpcProgress or BaseTurret or DialogueUI);
    }

    [Theory]
    [InlineData("reach", ""), InlineData("activate", ""), InlineData("rescue", ""), InlineData("retreat", ""), InlineData("hold", "Clear the street: 2")]
    public void NobodyIsToldToDoWhatIsDone(string kind, string told)
    {
        Enter(kinds[kind].Build);
        var line = UIManager.Instance.GetUICompent<FightUI>(Wndid.FightPanel)!.wavetxt;
        // The line has to say something first, or an empty one at the end would prove nothing.
        Assert.NotEqual("", line.Content);
        Assert.True(Fly(() => scene.Ended));
        Assert.Equal(told, line.Content);
        Assert.DoesNotContain(All<TriggerEvent>(), static zone => zone.Node.ActiveInScene); // no ring of light still asks him to come
    }

    [Fact]
    public void AFlightThatBeginsWhileHeGetsUpComesToItsEnd()
    {
        Enter(stage =>
        {
            // So short that the countdown ends while the hero is still down or getting up, and the
            // flight of the camera begins in that time.
            stage.Objective<CountDownMode>(10, [Line], seconds: .6f);
            stage.Look(20, 9, 9, Talk);
        });
        DevCommands.Grant(SpecialItemIdConstVal.MDT, FightResultManager.REVIVE_ITEMCOUNT);
        Hero.m_PlayerData.SetProtectTime(0);
        Hero.m_PlayerData.OnHit(100);
        Assert.True(Fly(() => scene.Ended, 30) && Won);
    }

    [Theory]
    [InlineData(.15f, true)] // behind the line at the top that names the objective
    [InlineData(.4f, false)]
    public void APointerLeadsToWhatCannotBeSeen(float belowTheEdge, bool isPointedTo)
    {
        Enter(stage => stage.Objective<ActiveNormalProp>(10, [Line], seconds: 5).Device("winch", 1, 0));
        // Starts with the wrong answer, so the test fails if no event arrives at all.
        bool pointed = !isPointedTo;
        // An angle of -100 stands for no pointer.
        Events.PointArrowAngle.Listen((angle, _, _) => pointed = angle != -100);
        // The offset from the upper edge is a share of the width, not of the height: on a screen
        // 1000 wide, .15 means 150 pixels below the top.
        All<NormalProp>()[0].Node.Position = Camera.Main!.ScreenToPlane(new(Screen.Width / 2f, Screen.Height - belowTheEdge * Screen.Width));
        Steps(2);
        Assert.Equal(isPointedTo, pointed);
    }

    [Fact]
    public void WorkLeftAloneIsUndoneAndItsBeginningIsToldOnce()
    {
        Enter(stage => stage.Objective<CollectPropModeB>(10, [Line], [0, 6761, 6762, 6763, 6764]).Chests(2, (6, 0)));
        var said = new List<int>();
        Events.ShowFightPlotByID.Listen(said.Add);
        // The chest takes 2 seconds. He does 1.5, loses about 1 while away, and is at .5 when he
        // returns: 1.3 more make 1.8, not enough, and another .4 make 2.2.
        Stand(5, 0, 1.5f);
        Stand(0, 0, 1);
        Stand(5, 0, 1.3f);
        Assert.False(scene.Ended);
        Seconds(.4f);
        Assert.True(scene.Ended);
        // He began twice, yet each text is told once. The list also fixes their order.
        Assert.Equal([6762, 6761, 6764], said);
    }

    [Fact]
    public void WhatALaterObjectiveWantsCannotBeTakenEarlyAndItsLimitLoses()
    {
        Enter(stage =>
        {
            stage.Objective<CountDownMode>(10, [Line], seconds: 25);
            // One can lies right under the hero, so it would be gone at once if it could be taken
            // before its turn.
            stage.Objective<CollectPropMode>(20, [Line], seconds: 25).Things("prop_fuel", (0, 0), (9, 9));
            stage.Objective<ActiveNormalProp>(30, [Line], seconds: 1).Device("winch", 1, 0);
        });
        Seconds(24);
        Assert.Equal(2, All<CollectProp>().Count);
        // Now at 48 seconds: the second objective has been running since 25, the near can is taken
        // and the far one is not. The device of the third is still untouched.
        Seconds(24);
        Assert.Single(All<CollectProp>());
        Assert.True(All<NormalProp>()[0].Enabled);
        // Passes 50 seconds, when the second limit of 25 runs out. An objective with a limit loses
        // the stage, while the countdown before it was won by waiting.
        Seconds(3);
        Assert.True(scene.Ended && !Won);
    }

    [Theory, InlineData(Wndid.FightPausePanel), InlineData(Wndid.ShopGamingUI)]
    public void AConversationWaitsUntilThePlayerHasClosedHisWindow(string window)
    {
        Enter(stage =>
        {
            stage.Objective<KillAppointMonsterMode>(10, [Line, Line], set: o => o.m_MonsterIds = [Walker]);
            stage.Look(20, 5, 5, Talk);
            stage.Dialogue(30, Talk);
        });
        var last = Attacker(0, 9);
        // The window is open before the last target dies, so the next objective falls due behind
        // it and has to wait.
        UIManager.Instance.Show(window);
        last.HitDeadth(); // by a shot that was in the air
        Seconds(3);
        Assert.False(Blocked || Open(Wndid.DialogueUI));
        UIManager.Instance.CloseUI(window);
        Assert.True(Fly(() => Open(Wndid.DialogueUI), 3));
        Assert.True(Fly(() => scene.Ended, 20) && Won);
    }

    /// <summary>The last shot for one objective may be a blast that also kills the target of the next, just when the player opens a window.</summary>
    [Fact]
    public void ABlastCountsForTwoObjectivesAlsoWhileAWindowOpens()
    {
        const int worker = 1003;
        Enter(stage =>
        {
            stage.Objective<KillAppointMonsterMode>(10, [Line, Line], set: o => o.m_MonsterIds = [Walker]);
            stage.Objective<KillAppointMonsterMode>(20, [Line, Line], set: o => o.m_MonsterIds = [worker]);
        });
        var first = Attacker(0, 9);
        var wave = scene.m_WaveMgr.m_Wave.Values[0];
        wave.CreateFassionMonster(worker, At(1, 9));
        // Creation hands nothing back here, so the new monster is read from the end of the list of
        // its wave at once.
        var second = wave.m_Monsters[^1];
        UIManager.Instance.Show(Wndid.FightPausePanel);
        first.HitDeadth();
        // Dies in the same frame as the first, before any step could start the second objective.
        // That kill must still count for it.
        second.HitDeadth();
        UIManager.Instance.CloseUI(Wndid.FightPausePanel);
        Seconds(1);
        Assert.True(scene.Ended && Won);
    }

    [Fact]
    public void ABoyWhoFindsNoWayHasHisSayAllTheSame()
    {
        Enter(stage => stage.Objective<BoyPlotMode>(10));
        Fly(() => Blocked);
        // Held far off, the boy can't reach the hero. He must give up between 9 and 12 seconds
        // later and let the stage end.
        Pin(All<FightNpcPlayer>()[0].Node, At(14, 14));
        Assert.False(Fly(() => scene.Ended, 9));
        Assert.True(Fly(() => scene.Ended, 3));
        Assert.False(Blocked);
    }

    // What is on the ground, the radius of its ring as it is drawn, and whether it notices the hero.
    public static TheoryData<string, float, Func<bool>> Rings =>
        new()
        {
            { "survivor", 1.27f, Lit<NpcProp> },
            { "junk", 2.8f, Lit<GarbageProp> },
            { "chest", 1.7f, () => All<CollectPropA>().Exists(chest => chest.HeroInside) },
            { "device", 1.88f, () => All<NormalProp>().Exists(device => device.HeroInside) },
            { "goal", 1.82f, () => Won },
            { "turret", 1.76f, () => All<ActivateTurret>().Exists(ring => ring.m_GreenRange.Active) },
        };

    /// <summary>
    /// For pickups with a circle, the yellow part being active is the sign that the hero is
    /// noticed.
    /// </summary>
    static bool Lit<T>()
        where T : CircleProp => All<T>().Exists(prop => prop.Node.FindDescendant(CircleProp.Yellow)!.Active);

    /// <summary>
    /// The conditions are delegates, which the test runner can't serialise, so the rows are only
    /// enumerated when the test runs.
    /// </summary>
    [Theory, MemberData(nameof(Rings), DisableDiscoveryEnumeration = true)]
    public void ARingCountsFromWhereItTouchesTheHeros(string thing, float radius, Func<bool> counts)
    {
        // Radius of the ring around the hero. Two rings touch when the distance equals the sum of
        // both radii: for the goal 1.82 + .84 = 2.66, which is 5.34 on the way to 8.
        const float his = .84f;
        Enter(stage =>
        {
            _ = thing switch
            {
                "survivor" => stage.Survivor(Npc_cook, 0, 8),
                "junk" => stage.Junk(0, 8),
                "chest" => stage.Objective<CollectPropModeB>(10, [Line]).Chests(9, (0, 8)),
                "device" => stage.Objective<ActiveNormalProp>(10, [Line], seconds: 5).Device("winch", 0, 8, 9),
                "goal" => stage.Objective<ReachAssignedPointMode>(10, [Line]).Goal(0, 8),
                _ => stage.Turret("S_BoomTurret", 0, 8).WithRange(seconds: 9),
            };
        });
        // Leaves a gap of .4 between the rings, where nothing may count yet. The second place lets
        // them overlap by .2.
        Stand(0, 8 - radius - his - .4f, .3f);
        Assert.False(counts());
        Stand(0, 8 - radius - his + .2f, .3f);
        Assert.True(counts());
    }

    [Fact]
    public void WhereNamesWouldOverlapOnlyTheNearestPickupsIsVisible()
    {
        Enter(stage => stage.Place("Prefabs/Prop/Camp_photo2", 0, 4.2f)); // what a stage has placed counts as well
        Node near = scene.m_PropMgr.AddAppointProp(At(0, 4), "AtkProp"),
            far = scene.m_PropMgr.AddAppointProp(At(2, 4), "CureProp"),
            alone = scene.m_PropMgr.AddAppointProp(At(-4, 4), "CureProp");
        far.Position = At(.3f, 4.1f); // it was thrown there: what drops keeps its distance
        // The placed photo at 4.2, the far one at about 4.11 and the near one at 4 all crowd
        // together, and only the nearest keeps its name. The one at the left has room.
        Assert.Equal([near, alone], Named());
        near.Position = At(4, 4);
        // With the near one moved aside, the far one at 4.11 is closer than the photo at 4.2 and
        // takes over the name.
        Assert.Equal([near, far, alone], Named());

        List<Node> Named()
        {
            Seconds(.1f);
            return [.. scene.Pickups.Where(static pickup => pickup.GetBelow<WorldText>()!.Alpha > 0)];
        }
    }

    [Fact]
    public void FindsAreCarriedHome()
    {
        Enter(
            stage =>
            {
                stage.Survivor(Npc_cook, 5, 0).Place("Prefabs/Prop/Camp_wood", -5, 0);
                stage.Place("Prefabs/Prop/Camp_photo2", -5, 5);
                stage.Place("Prefabs/Prop/Garbage_Prop", 0, 9);
            },
            ("sourceParam1", "90001;2;90002;3")
        );
        var found = Hero.m_PlayerData;
        Stand(5, 0, 2.9f);
        // Nothing is gained by leaving early: after 2.9 seconds the survivor doesn't count yet,
        // and .3 later he is freed.
        Assert.Equal(0, found.GetDropResCount("Npc_cook"));
        Seconds(.3f);
        Assert.Single(All<FightNpcProgress>());
        Stand(-5, 0);
        Stand(-5, 5);
        scene.m_PropMgr.AddAppointProp(At(0, 7), "WeaponChipProp").Get<WeaponChipProp>()!.SetChipGainTypeTrigger(5);
        // He stands 2 units from the junk at (0, 9), within its ring, long enough to clear it as
        // well as to take the chips.
        Stand(0, 7, 3.4f);
        Assert.Equal([1, 3, 1, 5], new[] { "Npc_cook", "wood", "photo2", "weaponChip" }.Select(found.GetDropResCount));
        Assert.Empty(All<GarbageProp>());
        Seconds(4);
        Assert.Empty(All<FightNpcPlayer>());
    }

    [Fact]
    public void AGeneratorLosesAPointASecondToEachWhoStandsAtIt()
    {
        Enter(stage => stage.Objective<CountDownGuardCrystalMode>(10, [Line, Line], seconds: 90).Generators(100, (0, 8)));
        var generator = Assert.Single(All<BaseCrystal>());
        Monster[] crowd = [Dummy(-1.2f, 8), Dummy(1.2f, 8), Dummy(0, 9.2f)];
        Seconds(4);
        // Three monsters biting once a second take 12 points in 4 seconds. One bite less from
        // each, for the time until the first, gives the upper bound of 91.
        Assert.InRange(generator.GetCurHp(), 100 - 3 * 4, 100 - 3 * 3);
        foreach (var monster in crowd)
            Pin(monster.Node, At(8, 0));
        // Lets a bite that has already begun land before the value is read, as it must stay
        // exactly the same from there.
        Seconds(.2f);
        float left = generator.GetCurHp();
        Seconds(3);
        Assert.Equal(left, generator.GetCurHp());
    }

    [Fact]
    public void AnArrowLeadsToTheGeneratorThatIsEatenOutOfSight()
    {
        // The first generator is in the picture, the second 8 to the right and the third 14 below
        // are not. Their order here is the index used by Bite and LeadsTo.
        Enter(stage => stage.Objective<CountDownGuardCrystalMode>(10, [Line, Line], seconds: 90).Generators(100, (0, 2), (8, 0), (0, -14)));
        var arrow = All<GeneratorArrow>()[0].Node.GetBelow<SpriteView>()!;
        var generators = All<BaseCrystal>();
        Stand(0, 0);
        Bite(0);
        Assert.Equal(0, arrow.Alpha);
        Bite(2);
        Assert.True(LeadsTo(2));
        FightResultManager.instance.ShowPausePanel();
        // Longer than the arrow lasts in the running fight, where 3 seconds are enough for it to
        // vanish, so this shows that its time stands still in a pause.
        Seconds(5);
        Assert.True(LeadsTo(2));
        UIManager.Instance.CloseUI(Wndid.FightPausePanel);
        Bite(1);
        Assert.True(LeadsTo(1)); // the nearer of the two
        Bite(2);
        // Together with the first point this makes 100, all that the generator has. The arrow must
        // then leave it, though it is nearer, for the one still being eaten.
        Bite(1, 99);
        Assert.True(LeadsTo(2));
        Seconds(3);
        Assert.Equal(0, arrow.Alpha);

        void Bite(int generator, float damage = 1)
        {
            generators[generator].AddDamage(damage);
            Seconds(.5f);
        }

        bool LeadsTo(int generator)
        {
            var (way, shown) = (generators[generator].Node.Position - Hero.Node.Position, arrow.Node.Position - Hero.Node.Position);
            // Compares directions only, on the ground plane. A product above .99 allows about 8
            // degrees between the arrow and the true way.
            return arrow.Alpha == 1 && Vector2.Dot(Vector2.Normalize(way.AsVector2()), Vector2.Normalize(shown.AsVector2())) > .99f;
        }
    }

    [Fact]
    public void TheBoyComesWithHisTipAndLeaves()
    {
        int tip = Config.Ints(ConfigKey.NPC_BOY_APPEAR_WORD)[0];
        General.mg.gGameCtrl.ChangeToFightScene(Config.Ints(ConfigKey.NPC_BOY_APPEAR_PASS)[0], 0);
        // Enter is not used for this stage, so the field that the helpers read has to be set by
        // hand.
        scene = (FightScene)General.mg.CurScene;
        Hero.m_PlayerData.SetProtectTime(1000);
        foreach (var crystal in All<BaseCrystal>())
            crystal.Enabled = false;
        bool told = false;
        // Keeps what it has once heard, as other texts may follow the tip before the condition is
        // looked at.
        Events.ShowFightPlotByID.Listen(said => told |= said == tip);
        Assert.True(Fly(() => Open(Wndid.FightNpcPlotUi)));
        Assert.InRange(scene.m_CurTime, 40, 46);
        Assert.True(Fly(() => told, 15));
        Steps(1);
        Assert.False(Open(Wndid.FightNpcPlotUi));
        Assert.Empty(All<FightNpcPlayer>());
    }

    [Theory]
    [InlineData(0, 12, false), InlineData(12, 0, false), InlineData(-12, 0, true)] // from the left he only comes up to the edge
    public void TheBoysCallCanBeReadUntilHeHasCrossedThePicture(float x, float y, bool toItsEnd)
    {
        Enter(_ => { });
        FightNormalNpcPlayer.Create(Npc_boy, At(x, y)).SetBehavior(FightNpcPlayer.NpcBehaviorType.FoolAppear);
        while (!Open(Wndid.FightNpcPlotUi))
            Steps(1);
        var bubble = All<FightNpcPlotUi>().Single().TaskAdaptNode.Find("bubble")!;
        Seconds(.5f);
        Assert.True(IsInPicture(bubble));
        bool read = true;
        for (; Open(Wndid.FightNpcPlotUi); Steps(1))
        {
            // Once the bubble has left the picture it must not come back. The value read holds
            // what the step before saw.
            Assert.True(read || !IsInPicture(bubble));
            read = IsInPicture(bubble);
            Assert.True(read || IsOutside(bubble)); // the edge never cuts it
        }
        // When the window closes, read tells whether the bubble was still in the picture: true
        // just for the boy who stops at the edge.
        Assert.Equal(toItsEnd, read);
    }

    [Theory, InlineData("weapon_ak47"), InlineData("weapon_patriot")]
    public void NothingHangsInTheAirOfAFilm(string gun)
    {
        DevCommands.Unlock(gun);
        // The gun has to be unlocked and chosen before Enter, as the stage starts with the weapon
        // set by then.
        SystemMgr.Current.m_WeaponMgr.SetCurMainWeapon(gun);
        Enter(stage =>
        {
            // Never runs out by itself here. The test ends it by hand at a moment when shots are
            // in the air.
            stage.Objective<CountDownMode>(10, [Line], seconds: 9000);
            stage.Look(20, 0, 9, Talk).AsFilm(last: 20);
            stage.Hearts((9, 6));
        });
        var heart = scene.m_PropMgr.AddAppointProp(At(9, 9), "CureProp");
        static bool IsSeen(Node pickup) => pickup.GetAll<Renderer>().Exists(static look => look.Enabled);
        scene.m_PropMgr.AddGargabe(At(-9, -9));
        Attacker(0, 5);
        static bool Shots() => General.bulletLayer.GetAll<BaseBullet>().Count + General.bulletLayer.GetAll<Reused>().Count > 0;
        // Together with the reset of the protection below, this makes two models blink, which must
        // both have stopped when the film begins.
        Hero.ChangePet("Ninja", 2, 1); // it leaves soon, and blinks
        Seconds(.5f);
        while (!Shots())
            Steps(1);
        Hero.m_PlayerData.ResetProtectTime(0); // he was just hit, and blinks
        All<CountDownMode>()[0].EndTask();
        // A few steps suffice: shots must be gone and pickups out of sight almost at once, not
        // after a fade.
        Steps(3);
        Assert.False(Shots() || scene.Pickups.Any(IsSeen));
        Assert.All(All<Model>(), model => Assert.Equal(0, model.GetShaderValue(Model.BlinkSpeed).X));
        Assert.True(Fly(() => scene.Ended));
        // Merely unseen: the heart is still there to be collected after the film.
        Assert.True(heart.Active);

        // Below the title the winner still gets what lies about, unseen.
        for (float seconds = 0; seconds < 2.8f; seconds += Frame, Steps(1))
        {
            // Checked at each step, as a bullet or pickup that shows for one frame would already
            // be seen.
            Assert.DoesNotContain(General.bulletLayer.GetAll<BaseBullet>(), static bullet => bullet.Enabled);
            Assert.DoesNotContain(scene.Pickups, IsSeen);
        }
        // The junk was never in sight during this time, yet it has been gathered for the winner.
        Assert.Empty(All<GarbageProp>());
    }
}
