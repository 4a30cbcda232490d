/*
 * Ends fights by GameWin, by a fulfilled objective or by a boss's death, and checks what happens
 * until the result is shown: who falls, what the hero still receives, and which attacks, messages
 * and waves must stop. The tests enter a trial stage, some with wave lines of their own, and add
 * monsters through its first wave. They bring about the end and then let measured times pass,
 * since it matters whether something happens before or after it. MeetForeman prepares the fights
 * with a boss, whose fall is watched by the camera while BaseScene.TimeScale is 0.
 */
using Vornic.Content;
using Vornic.DataMgr;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>The seconds between a victory and its window.</summary>
public class VictoryTests : OnTrialStage
{
    /// <summary>
    /// These names serve twice: with Camp_ in front they name what is placed in the fight, and
    /// without it the resource that is counted and owned afterwards.
    /// </summary>
    const string Cook = "Npc_cook",
        Doctor = "Npc_doctor01",
        Worker = "Npc_worker",
        Rich = "Npc_rich",
        Photo = "photo2";
    /// <summary>
    /// Drop id given to the garbage heap. After a victory its content must raise the total of the
    /// four finds below.
    /// </summary>
    const int SomeFind = 600003;

    /// <summary>
    /// The count is read from the item store by the id that belongs to the name, so it shows what
    /// has been booked and not what the hero carries in the fight.
    /// </summary>
    static double Owned(string item) => GameItemFactory.GetInstance().GetItem(TemplateHelper.GetItemDataByName(item)!.id);

    [Theory, InlineData(true), InlineData(false)]
    public void WhoeverDroppedComesHomeWithTheWinner(bool won)
    {
        Enter(stage => stage.Survivor(FightNpcPlayer.FightDropNPC.Npc_rich, 4, 0).Place($"Prefabs/Prop/Camp_{Photo}", 5, 8));
        scene.m_PropMgr.AddAppointProp(At(-4, 0), $"Camp_{Cook}");
        scene.m_PropMgr.AddAppointProp(At(14, 14), $"Camp_{Worker}");
        scene.m_PropMgr.AddAppointProp(At(0, 1), $"Camp_{Doctor}");
        scene.m_PropMgr.AddGargabe(At(-9, -9));
        All<GarbageProp>()[0].m_DropId = SomeFind;
        Seconds(2.5f); // the doctor is almost free

        if (won)
            scene.GameWin();
        else
            scene.GameLose();
        Seconds(4);
        string[] people = [Cook, Worker, Doctor, Rich],
            finds = ["blueChip", "purpleChip", "orangeChip", "MDT"];
        // The order is that of people. The cook, the worker and the unfinished doctor come home
        // with a winner, but the survivor Npc_rich, whom nobody has freed, doesn't. After a defeat
        // nobody does.
        int[] freed = won ? [1, 1, 1, 0] : [0, 0, 0, 0];
        Assert.Equal(freed, people.Select(Hero.m_PlayerData.GetDropResCount));
        Assert.Equal(won ? 1 : 0, Hero.m_PlayerData.GetDropResCount(Photo));
        // The total has to be taken before SelectAward, which books the award. Afterwards there
        // would be nothing to compare with.
        double before = finds.Sum(Owned);
        FightResultManager.instance.SelectAward(1);
        Assert.Equal(freed, people.Select(who => (int)Owned(who)));
        Assert.Equal(won, finds.Sum(Owned) > before);
    }

    [Fact]
    public void TheCrowdFallsAtTheWinnersFeetAndPays()
    {
        scene = TrialStage.Enter(
            stage =>
            {
                stage.SpawnArea(1, 0, 5, 5);
                stage.Objective<CountDownMode>(1, [Line], seconds: 2).Node.Add<WaveCall>();
            },
            // The second wave is a boss, who comes with a warning when the first has ended.
            ["90001,1;0,A1,1001;2001,30;2,0.1,32,0,0,1,0,1", "90002,2;90001,RNode,3001,1,1,1,0,1,1,0,1", "90003,1;0,A1,3004,1,0.1,1,0,0,1,0,1"]
        );
        // Protection keeps the hero alive in the middle of the crowd, and the radius of 0 in the
        // next line keeps him from thinning it out before the end.
        Hero.m_PlayerData.SetProtectTime(1000);
        Hero.m_Fight.SetRadius(0);
        Steps(5);
        var crowd = scene.m_WaveMgr.GetMonsters([]);
        foreach (var monster in crowd)
            monster.Node.Position = Hero.Node.Position + new Vector3(GameRandom.PointInCircle() * 3, 0);
        var puddle = Templates.Find("Prefabs/Monster/Enemy2001")!.Get<Monster2001>()!.m_VenomBullet.Copy(General.bulletLayer);
        Assert.True(Fly(() => scene.Ended, 4));
        Assert.True(puddle.IsAlive());
        // Listening starts after the fight has ended, so messages from the fight itself don't
        // count. The warning of the boss in wave 90002 would show up here if the falling crowd
        // called him.
        var said = new List<int>();
        Events.ShowFightPlotByID.Listen(said.Add);
        // Thirty of 1001, two of 2001 and the one 3004 make 33. The boss would be the 34th, but
        // his wave waits for the end of 90001.
        Assert.Equal(33, scene.m_WaveMgr.CurCreateMonsterCount);

        Seconds(2.8f);
        Assert.Empty(scene.m_WaveMgr.GetMonsters([]));
        Assert.DoesNotContain(crowd, static monster => monster.Enabled);
        // The kills must reach the same 33: everyone who had come is counted as killed, and nobody
        // has joined them.
        Assert.Equal(33, scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum());
        Assert.True(Hero.m_PlayerData.GetGold() > 99);
        Assert.Empty(said);
        Assert.False(puddle.IsAlive());
        // The fall may change the speed of time, but it has to be back to normal by now.
        Assert.Equal(1, BaseScene.TimeScale);
    }

    /// <summary>From every place at and outside the edge: of some only a hand is seen, and others would still walk in.</summary>
    [Fact]
    public void NobodyStandsBehindTheResult()
    {
        Enter(_ => { });
        Hero.m_Fight.SetRadius(0);
        // This places 58 monsters in a row, from 1 to 29.5 units away in steps of a half, so that
        // one of them stands close to wherever the edge of the picture lies.
        for (float away = 1; away < 30; away += .5f)
            Dummy(0, -away);
        Steps(5);
        scene.GameWin();
        Seconds(1);
        Assert.Empty(scene.m_WaveMgr.GetMonsters([]));
    }

    /// <summary>If he stayed on his feet, the player would take his full pack for a find that he has missed.</summary>
    [Fact]
    public void ThePeddlerFallsWithTheCrowdAndLeavesWhatHeCarries()
    {
        Enter(_ => { });
        Hero.m_Fight.SetRadius(0);
        scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(3004, At(0, 4));
        var peddler = scene.m_WaveMgr.GetMonsterById(3004)!;
        // With so much health no ordinary hit can kill him, so his death must come from the
        // victory.
        peddler.m_Hp = peddler.m_MaxHp = 1e9;
        double gold = Hero.m_PlayerData.GetGold();
        scene.GameWin();
        Seconds(.5f);
        Assert.True(peddler.InDeath);
        // Half a second after the victory his one drop still lies there. Two seconds later it must
        // have reached the hero as gold.
        Assert.Single(scene.m_PropMgr.GetProps());
        Seconds(2);
        Assert.True(Hero.m_PlayerData.GetGold() > gold);
    }

    /// <summary>The player has already moved on to the next stage while the crowd falls. A stage that was won before drops less.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void TheVictoryDoesNotChangeWhatDrops(bool replayed)
    {
        const int draws = 30;
        // With the saved stage one further than the one entered, the fight counts as a replay.
        DevCommands.SetStage(replayed ? TrialStage.Id + 1 : TrialStage.Id);
        Enter(_ => { });
        int before = Drops();
        scene.GameWin();
        // On a new stage 30 draws must give 30 drops, before and after the victory. On a replayed
        // one both counts must differ from 30. No step is made after GameWin, so the second count
        // is taken while the crowd is still there.
        Assert.Equal((!replayed, !replayed), (before == draws, Drops() == draws));

        int Drops()
        {
            // What already lies there is subtracted, so the second call doesn't count the drops of
            // the first.
            int lying = scene.m_PropMgr.GetProps().Count;
            for (int i = 0; i < draws; i++)
                scene.m_PropMgr.AddProp(At(0, 5), [TemplateHelper.GetItemDataByName("greenChip")!.id, 10000]);
            return scene.m_PropMgr.GetProps().Count - lying;
        }
    }

    [Fact]
    public void WhateverDropsReachesTheWinnerBeforeTheResult()
    {
        DevCommands.SetStage(TrialStage.Id);
        Enter(_ => { }, ("chipParam", "600202;999"));
        // Some chips must lie about before the victory, or the zero below would prove nothing.
        Assert.True(Fly(() => Chips() > 5, 5));
        scene.GameWin();
        Seconds(2.9f);
        Assert.Equal(0, Chips());

        // Chips with another way of being gained are left out of the count.
        static int Chips() => All<WeaponChipProp>().Count(static chip => chip.m_ChipGainType == WeaponChipProp.ChipGainType.TriggerGain);
    }

    [Fact]
    public void APuddleThatComesAfterTheVictoryDriesUpToo()
    {
        Enter(_ => { });
        var jet = Templates.Find("Prefabs/Monster/Enemy3007")!.Get<AISprayVenomAct>()!.BulletPrefab.Copy().Get<SprayVenomBullet>()!;
        // The jet is started before the victory and needs some time to land, so its puddle appears
        // when the clearing has already begun.
        jet.Init(1, Hero.Node, 0, 0, 0);
        scene.GameWin();
        Assert.True(Fly(() => Puddles() > 0, 1));
        Seconds(.6f);
        Assert.Equal(0, Puddles());

        static int Puddles() => General.bulletLayer.GetAll<VenomBullet>().Count;
    }

    /// <summary>A boss doesn't fall, and would go on aiming into the picture.</summary>
    [Theory, MemberData(nameof(MonsterKindTests.Skilled), MemberType = typeof(MonsterKindTests))]
    public void NobodyAttacksAfterTheVictory(int kind)
    {
        Enter(_ => { });
        Hero.m_PlayerData.SetProtectTime(1000);
        Hero.m_Fight.SetRadius(0);
        Attacker(1, 4); // a nurse needs a patient
        scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(kind, At(0, 4));
        var monster = scene.m_WaveMgr.GetMonsterById(kind)!;
        // The limit of 9999 frames lets a kind that doesn't attack fail at the assertion below
        // instead of keeping the test in the loop.
        for (int i = 0; i < 9999 && !Attacks(); i++)
            Steps(1);
        Assert.True(Attacks());
        Seconds(.5f);
        Pin(monster.Node, At(0, 30));
        Steps(1);

        scene.GameWin();
        Seconds(.6f); // what was in the air bursts
        // Two seconds are sampled every tenth of a second, so an attack or a mark that shows up
        // for a short while is noticed, too. A single look at the end could miss it.
        for (int i = 0; i < 20; i++, Seconds(.1f))
        {
            Assert.False(Attacks());
            Assert.Empty(General.bulletLayer.GetAll<DangerMark>());
            Assert.Empty(General.bulletLayer.GetAll<WarningEffect>());
            // A LyingMissile is the one kind of missile that may remain.
            Assert.DoesNotContain(General.bulletLayer.GetAll<MonsterMissile>(), static missile => missile is not LyingMissile);
        }

        bool Attacks() => monster.Node.GetAll<SkillAct>().Exists(static act => act.UnderWay);
    }

    // The peddler would come after 30 seconds.
    [Theory, InlineData(1), InlineData(28.5f)]
    public void NobodyElseComesAfterTheVictory(float after)
    {
        // The wave has 99 monsters to send, so at the victory more are still due. In the second
        // case the time runs from 28.5 to about 31.3 seconds and so passes the moment at which the
        // peddler is due.
        scene = TrialStage.Enter(stage => stage.Objective<CountDownMode>(1, [Line], seconds: 9000), ["90001,1;0,RNode,1001,99,0.1,1,0,0,0,0,1"]);
        Hero.m_PlayerData.SetProtectTime(1000);
        Seconds(after);
        scene.GameWin();
        Steps(1);
        int came = Came();
        Seconds(2.8f);
        Assert.Equal(came, Came());

        // Those who are there and those who were killed are added up, so that the falling crowd
        // leaves the sum level and a newcomer raises it.
        int Came() => scene.m_WaveMgr.CurCreateMonsterCount + scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum();
    }

    [Fact]
    public void NobodyIsSentToTheShopAfterTheVictory()
    {
        Enter(_ => { });
        Hero.m_PlayerData.SetHp(1);
        Events.ShowFightPlotByID.Send(PlayerData.ShopHintTip);
        Seconds(.2f); // so late that other messages would stay
        // The hint must be on the screen before the victory, or its absence afterwards would mean
        // nothing.
        Assert.True(IsHinted());
        scene.GameWin();
        Seconds(.8f);
        Assert.False(IsHinted());

        // A line counts if it is active and shows the tip's text in the current language; lines
        // with other messages are ignored.
        static bool IsHinted() =>
            All<FightPlotUI_FightPlotUIItem>()
                .Exists(static line => line.Node.Active && line.Plottxt.Content == TemplateHelper.GetTipsInCurLanguage(PlayerData.ShopHintTip));
    }

    [Fact]
    public void TheStorysEndingCallsNobodyAndNotAllFallInStep()
    {
        scene = TrialStage.Enter(
            stage => stage.Objective<CountDownMode>(1, [Line], seconds: 9000),
            ["90001,1;0,RNode,1001,9,0.1,9,0,0,0,0,1", "90002,2;90001,RNode,3001,1,1,1,0,1,1,0,1"]
        );
        Assert.True(Fly(() => scene.m_WaveMgr.CurCreateMonsterCount == 9, 3));
        var crowd = scene.m_WaveMgr.GetMonsters([]);
        int waves = 0;
        // The first wave has already begun, so a count above 0 could come only from wave 90002,
        // which waits for the end of the first.
        Events.WaveStart.Listen((_, _) => waves++);
        scene.Pause(this);
        // The fight is not won here: the Letterbox alone makes the crowd fall, and it has to do so
        // in a pause.
        new Node("Film").Add<Letterbox>();
        Seconds(.5f);
        Assert.Equal((9, 0), (crowd.Count(static monster => monster.InDeath), waves));
        // If they had fallen in step, the nine animations would have the same progress and
        // Distinct would leave one value.
        Assert.True(crowd.Select(static monster => monster.SkinePlayerAnim.GetProgress()).Distinct().Count() > 1);
    }

    /// <summary>A pause stops people in the middle of a step, and each flight of the camera is a new one.</summary>
    [Fact]
    public void InTheStorysEndingPeopleStandThePeddlerPaysAndTheMusicGoesOn()
    {
        Enter(_ => { });
        scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(3004, At(0, 4));
        var peddler = scene.m_WaveMgr.GetMonsterById(3004)!;
        var hero = Hero.Node.Find("ModelNode/hero")!.Get<Animator>()!;
        var freed = FightNormalNpcPlayer.Create(FightNpcPlayer.FightDropNPC.Npc_boy, At(3, 0)).Node.GetBelow<Animator>()!;
        // The hero is set in motion right before the pause, so that his animation is caught in the
        // middle of a step.
        Hero.m_Fight.Move(1, 0);
        scene.Pause(this);
        Assert.Equal((0, 0), (hero.Speed, freed.Speed));
        new Node("Film").Add<Letterbox>();
        AudioManager.Instance.PlayBgMusic("Bgm_laboratory_rain");
        // The second round follows a Resume and a new Pause, which would freeze the animators
        // again. Assert.Single also has to hold both times, so the peddler leaves his prop once
        // and not once per flight.
        for (int flight = 0; flight < 2; flight++)
        {
            // Each round lights a new flame at the muzzle, because the one from the round before
            // is already hidden.
            var flame = new Node("Flame", Hero.m_WeaponMgr.m_FirePoint).Add<Particles>();
            Steps(2);
            Assert.True(flame.IsHidden);
            Assert.Equal((true, false), (peddler.InDeath, Assert.Single(scene.m_PropMgr.GetProps()).Active)); // it comes back when the film is over
            Assert.Equal((GameConstVal.Idle, 1), (hero.GetClipName(1), hero.Speed));
            Assert.Equal((GameConstVal.Idle, 1), (freed.GetClipName(), freed.Speed));
            Assert.True(AudioManager.Instance.GetMusicSource().IsPlaying);
            scene.Resume(this);
            scene.Pause(this);
        }
    }

    /// <summary>Enters a fight that is won, or goes on, after the camera has watched the Foreman fall.</summary>
    Monster MeetForeman(bool last = true, int dialogue = -1)
    {
        // The caller gets the Foreman alive and the fight running, and brings about his death
        // himself with HitDeadth. The hero is neither protected nor kept from shooting here, so
        // tests that need that set it themselves.
        const int foreman = 3001;
        Enter(stage =>
        {
            stage.Objective<KillAppointMonsterMode>(1, [Line], set: hunt => (hunt.m_MonsterIds, hunt.m_KillCount) = ([foreman], 1));
            // With last left true, the Foreman's death fulfils the last objective and wins the
            // fight. Otherwise a countdown of 9000 seconds follows, which doesn't run out during a
            // test.
            stage.AfterBoss(2, dialogue);
            if (!last)
                stage.Objective<CountDownMode>(3, [Line], seconds: 9000);
        });
        scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(foreman, At(0, 6));
        // A boss's entrance pauses the fight and makes GetDtTime() return 0. After a second the
        // loop goes on until the clock runs again, so that his death doesn't fall into his own
        // entrance.
        for (Seconds(1); BaseScene.GetDtTime() == 0; Steps(1)) { }
        return scene.m_WaveMgr.GetMonsterById(foreman)!;
    }

    [Fact]
    public void NoNameOrHealthBarLiesOverTheFallingBoss()
    {
        const int charger = 2004;
        var foreman = MeetForeman();
        scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(charger, At(0, 9));
        scene.m_PropMgr.AddAppointProp(At(-4, 0), $"Camp_{Cook}");
        scene.m_PropMgr.AddGargabe(At(-6, 0));
        Seconds(.5f);
        var names = scene.m_PropMgr.GetProps().Select(prop => prop.Find(GameConstVal.TextMeshName)!).ToList();
        // The names must be visible at first, since the test is about their being hidden for a
        // time.
        Assert.All(names, name => Assert.True(IsSeen(name)));
        // Others fall in the same frame, before him and after him. A chip has no name to see at any time.
        var chip = scene.m_PropMgr.AddAppointProp(At(-3, 5), "greenChipProp").Find(GameConstVal.TextMeshName)!;
        // The charger has a health bar like the Foreman, so bars of monsters other than the fallen
        // boss must vanish, too.
        Assert.Equal(2, General.gameRoot.GetAll<BossHP>().Count);
        foreman.HitDeadth();
        // The chip was dropped before the boss was hit and the heart is dropped after it. Both
        // have to be hidden although neither was among the names checked above.
        names.AddRange([chip, scene.m_PropMgr.AddAppointProp(At(3, 5), "CureProp").Find(GameConstVal.TextMeshName)!]);
        Seconds(1);
        Assert.DoesNotContain(names, IsSeen);
        Assert.Empty(General.gameRoot.GetAll<BossHP>());
        Assert.True(Fly(() => scene.Ended, 5));
        Seconds(.1f);
        // When the fight has ended, names show again, but the chip's stays hidden: hiding and
        // showing must not switch on what was off before.
        Assert.Contains(names, IsSeen);
        Assert.False(IsSeen(chip));

        // A name can be out of sight in two ways, by its inactive node or by its hidden text, and
        // a missing node counts as unseen.
        static bool IsSeen(Node name) => name is { Active: true } && !name.Get<WorldText>()!.IsHidden;
    }

    [Fact]
    public void NothingHangsInTheAirWhileTheBossFalls()
    {
        var foreman = MeetForeman();
        var boulder = Templates.Find("Prefabs/Monster/Enemy3002")!.Get<Monster3002>()!.StoneBullet.Copy();
        boulder.Get<StoneBullet>()!.Run(Hero.Node.Position);
        // The boulder and the mark on the ground are both made before the boss falls, and both
        // have to be gone while the clock stands still. Otherwise they would hang in the picture.
        Node[] threats = [boulder, DangerMark.Show(Hero.Node.Position, 1, StoneBullet.FlySeconds, clock: null)];
        foreman.HitDeadth();
        Seconds(.5f);
        Assert.Equal(0, BaseScene.TimeScale);
        Assert.All(threats, threat => Assert.False(threat.IsAlive()));
    }

    [Fact]
    public void TheCameraSoonReturnsFromABossWhoFellBesideTheHero()
    {
        var foreman = MeetForeman();
        foreman.Node.Position = At(0, 2);
        foreman.HitDeadth();
        // A TimeScale of 0 is the sign that the camera has taken over, so the 2.6 seconds are
        // measured from there.
        Assert.True(Fly(() => BaseScene.TimeScale == 0, 1));
        Seconds(2.6f);
        Assert.True(scene.Ended);
    }

    [Fact]
    public void TheCrowdFallsWithTheBossAlsoWhereTheFightGoesOn()
    {
        var foreman = MeetForeman(last: false);
        Hero.m_PlayerData.SetProtectTime(1000);
        Hero.m_Fight.SetRadius(0);
        for (int i = 0; i < 9; i++)
            scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(1001, At(i - 4, 4));
        foreman.HitDeadth();
        Assert.True(Fly(() => BaseScene.TimeScale == 0, 1));
        Seconds(1); // while the camera looks at him
        // The clock must still stand when the crowd is counted. This shows that they fell while
        // the camera was away, and not after its return.
        Assert.Equal(0, BaseScene.TimeScale);
        Assert.Empty(scene.m_WaveMgr.GetMonsters([]));
    }

    /// <summary>The picture stands still as long as the player reads, so that he looks at its edges, too.</summary>
    [Fact]
    public void NobodyStandsBehindTheDialogueAfterABoss()
    {
        var foreman = MeetForeman(dialogue: 2152);
        Hero.m_Fight.SetRadius(0);
        // The 29 monsters stand from 7 to 35 units up, across the edge of the picture. Those
        // outside it may live on, because the check asks for InCameraView.
        for (int away = 1; away < 30; away++)
            scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(1001, At(0, 6 + away));
        foreman.HitDeadth();
        Seconds(4);
        Assert.NotNull(UIManager.Instance.GetOpenPanelCompent<DialogueUI>(Wndid.DialogueUI));
        Assert.DoesNotContain(scene.m_WaveMgr.GetMonsters([]), static monster => monster.InCameraView);
    }

    /// <summary>A last shot can hit in the frame in which the player opens a window, and the camera flies when he has closed it.</summary>
    [Fact]
    public void ABossWhoFellAsThePlayerPausedIsShownAfterwards()
    {
        var foreman = MeetForeman(last: false);
        scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(1001, At(4, 4));
        // The window is opened first, so the boss dies in a fight that is already paused.
        UIManager.Instance.Show(Wndid.FightPausePanel);
        foreman.HitDeadth();
        // Nine seconds under the window must not use up the flight of the camera. It starts within
        // two frames after closing, and a second later the boss has to be in view.
        Seconds(9);
        UIManager.Instance.CloseUI(Wndid.FightPausePanel);
        Steps(2);
        Assert.Equal(0, BaseScene.TimeScale);
        Seconds(1);
        Assert.True(foreman.InCameraView);
        Assert.Empty(scene.m_WaveMgr.GetMonsters([]));
    }

    /// <summary>They would run about in a fight that stands still.</summary>
    [Fact]
    public void WhoFollowsAFallenCrowdComesWhenTheFightGoesOn()
    {
        scene = TrialStage.Enter(
            stage => stage.Objective<CountDownMode>(1, [Line], seconds: 9000),
            ["90001,1;0,RNode,1001,1,0.1,1,0,0,0,0,1", "90002,2;90001,RNode,1001,1,0.1,1,0,0,0,0,1"]
        );
        Seconds(1);
        scene.Pause();
        // The wave's one monster is felled during the pause. This ends wave 90001 and makes 90002
        // due, which must still hold back for five frames and come after Resume.
        Assert.Single(scene.m_WaveMgr.GetMonsters([])).Fall(0);
        Steps(5);
        Assert.Empty(scene.m_WaveMgr.GetMonsters([]));
        scene.Resume();
        Seconds(1);
        Assert.Single(scene.m_WaveMgr.GetMonsters([]));
    }

    [Fact]
    public void TheCrowdBitesNobodyWhileItFalls()
    {
        var foreman = MeetForeman(last: false);
        // Protection is taken away, so that what shields him below can come only from the boss's
        // fall.
        Hero.m_PlayerData.SetProtectTime(-1);
        foreman.HitDeadth();
        // The clock has to stop and then run again, which marks the end of the camera's flight.
        // Protection is measured from there: .7 seconds later a hit must fail, and at 1.4 seconds
        // it must count.
        Assert.True(Fly(() => BaseScene.TimeScale == 0, 1) && Fly(() => BaseScene.TimeScale > 0, 9));
        Seconds(.7f);
        Assert.False(Hero.OnHitted(1));
        Seconds(.7f);
        Assert.True(Hero.OnHitted(1));
    }

    /// <summary>The camera shows the boss's fall before the fight is won, so that takes longer than the hero's death.</summary>
    [Fact]
    public void WhoeverDiesTogetherWithTheLastBossWins()
    {
        var foreman = MeetForeman();
        Hero.m_PlayerData.SetProtectTime(-1);
        // The hero is struck down first and the boss directly after him, with no frame between, so
        // both deaths are pending when time goes on.
        Hero.OnHitted(100);
        foreman.HitDeadth();
        // The panel is looked for every tenth of a second, for at most 9.9 seconds, because it
        // must not open even briefly before the victory.
        for (int i = 0; i < 99 && !scene.Ended; i++, Seconds(.1f))
            Assert.Null(UIManager.Instance.GetOpenPanelCompent<FightRespawn>(Wndid.FightRespawnPanel));
        Seconds(1);
        // He has to be alive again without a revival having been counted.
        Assert.Equal((true, 0), (Hero.m_PlayerData.GetHp() > 0, Hero.m_PlayerData.GetReviveTimes()));
    }

    [Fact]
    public void SleepersAreThrownDownForGood()
    {
        const int sleeper = 1064;
        Enter(_ => { });
        Hero.m_Fight.SetRadius(0);
        var wave = scene.m_WaveMgr.m_Wave.Values[0];
        // Seven sleepers lie in a row, from -6 to 6 in steps of 2.
        for (int x = -3; x <= 3; x++)
            wave.CreateFassionMonster(sleeper, At(x * 2, 9));
        Monster[] sleepers = [.. wave.m_Monsters];
        Seconds(2.6f); // each soon turns over
        Assert.All(sleepers, monster => Assert.True(Snores(monster)));

        scene.GameWin();
        Assert.True(Fly(() => Array.TrueForAll(sleepers, monster => monster.InDeath), 1));
        // The check is repeated in each frame until the last sleeper is disabled, since one who
        // went back to his sleeping animation during the fall might do so for a moment only.
        for (; Array.Exists(sleepers, monster => monster.Enabled); Steps(1))
            Assert.All(
                sleepers,
                monster => Assert.Equal((true, false), (monster.SkinePlayerAnim.GetClipName().StartsWith(GameConstVal.Death), Snores(monster)))
            );

        static bool Snores(Monster monster) => monster.Node.Find("Sleep")!.Active;
    }

    [Fact]
    public void WhoeverDoesNotExplodeHasNoRing()
    {
        const int gasman = 2014;
        Enter(_ => { });
        Hero.m_Fight.SetRadius(0);
        scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(gasman, At(0, 6));
        var monster = scene.m_WaveMgr.GetMonsterById(gasman)!;
        Steps(3);
        // The ring must show while he lives. Its absence after the fall then means that it was
        // switched off.
        Assert.True(Threatens());
        scene.GameWin();
        Assert.True(Fly(() => monster.InDeath, 1));
        Assert.False(Threatens());

        bool Threatens() => monster.Node.Find(Monster2014.RoleNode)!.Find("Ring")!.Active;
    }

    [Theory, InlineData(true), InlineData(false)]
    public void NoWaveIsCalledOutAfterTheVictory(bool won)
    {
        scene = TrialStage.Enter(
            stage => stage.Objective<CountDownMode>(1, [Line], seconds: 9000).Node.Add<WaveCall>(),
            ["90001,1;9000,RNode,1001,1,0.1,1,0,0,0,0,1", "90002,2;90001,RNode,1001,1,0.1,1,0,0,0,0,1"]
        );
        Steps(5);
        // Counting starts after five frames, so that calls from the beginning of the fight are
        // left out.
        int calls = 0;
        Events.ShowFightPlotByID.Listen(_ => calls++);
        if (won)
            scene.GameWin();
        Events.WaveEnded.Send(1, 90001);
        // The unfinished fight is the control: there the same event must lead to one call, which
        // proves that the zero after a victory is no accident.
        Assert.Equal(won ? 0 : 1, calls);
    }
}
