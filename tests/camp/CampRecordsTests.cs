/*
 * Checks the camp's clock, activities, figures, production, tasks and achievements on the records
 * themselves, without opening the camp's page. Time moves by hand: Pass lets it go by in the
 * running game, SetCampTime adds to the camp's clock, and Start begins a new session at a given
 * moment with what was saved. Production shows in the slots only after a call such as
 * FreshCampInfo has brought them up to date, so tests refresh before they read. The last test
 * joins these rules in a fortnight of sessions, with Collect taking all that is due and Purse
 * comparing what is owned.
 */
using Vornic.Data;
using Vornic.DataMgr;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tests;

/// <summary>The camp's rules without its scene.</summary>
public class CampRecordsTests : LivingCamp
{
    const int Hour = 3600,
        Day = 24 * Hour;

    /// <summary>
    /// AddOnlineTime takes milliseconds and adds them, so the target in seconds is turned into a
    /// difference: from 1000 to 2699 it adds 1,699,000.
    /// </summary>
    static void SetCampTime(double seconds) => Life.AddOnlineTime((seconds - Life.GetCampCurTime()) * 1000);

    // ---- the clock ----

    [Theory]
    [InlineData(1, CurTimeEnum.DayTime, -1, 899, 1), InlineData(900, CurTimeEnum.DayTime, -1, 900, 1), InlineData(901, CurTimeEnum.Night, 899, 899, 1)]
    [InlineData(1800, CurTimeEnum.Night, 900, 900, 1), InlineData(3700, CurTimeEnum.DayTime, -1, 800, 3)]
    public void DayAndNightTakeTurns(double time, CurTimeEnum phase, double toLight, double toChange, int day)
    {
        Life.GetCampCurTime();
        Life.m_Data.OnLineTime = time * 1000;
        // Day and night last 900 seconds each. On a boundary the old phase still holds while the
        // time left already reads a full 900, as at 900 and 1800. 3700 is 100 seconds into the
        // third day, so 800 are left. By day the time to light is -1.
        Assert.Equal(((int)phase, toLight, toChange, day), (Life.GetCurDayTime(), Life.GetToLightTime(), Life.GetToNextTimeTime(), Life.GetCurDay()));
    }

    [Fact]
    public void TheClockRunsOnlyWithTheGameAndNeverBackwards()
    {
        Pass(600);
        Assert.Equal(600, Life.GetCampCurTime(), tolerance: 1);
        // The device's clock goes back two days, which must take nothing from the camp's clock nor
        // stop it from counting the next 100 seconds.
        Pass(-2 * Day);
        Assert.Equal(600, Life.GetCampCurTime(), tolerance: 1);
        Pass(100);
        Start(Noon.AddDays(7));
        Assert.Equal(700, Life.GetCampCurTime(), tolerance: 1);
    }

    [Fact]
    public void TheClockIsSavedWhenThePlayerLooksAway()
    {
        Pass(600);
        World.SetFocus(false);
        // Reads the stored copy without a flush, so only the loss of focus can have written it.
        // OnLineTime is in milliseconds.
        Assert.Equal(600, Saves.Read<NPCBhvrDTO>("npcBehavior")!.OnLineTime / 1000, tolerance: 1);
    }

    // ---- activities ----

    [Fact]
    public void MissedActivitiesPayWholePeriodsWhileTheirBuildingWorks()
    {
        DevCommands.FinishCampSteps(4);
        int each = Config.Int(ConfigKey.CAMP_FIREWARMBEHAVIORHEARTFALL);
        (Life.m_Data.LastWarmSettlementRewardTime, Life.m_Data.BonFireOkTime) = (900, 5000);
        SetCampTime(3000);
        Assert.True(Life.CalcWarmReward(false));
        Assert.False(Life.CalcWarmReward(false));
        // A period is 900 seconds: from 900 to 3000 two are complete, ending at 2700, and the
        // remaining 300 stay open for the next payment.
        Assert.Equal((2700, 2 * each), (Life.m_Data.LastWarmSettlementRewardTime, Drops.GetCurDropResCount()));

        // The fire burned only until 5000, so just the periods ending at 3600 and 4500 are added,
        // however late the look comes.
        SetCampTime(20_000);
        Life.CalcWarmReward(false);
        Assert.Equal(4 * each, Drops.GetCurDropResCount());

        Own(WOOD, 100);
        Assert.True(Life.GetNeedRepairBonFire() && Life.RepairBonFire());
        Assert.False(Life.GetNeedRepairBonFire() || Life.CalcWarmReward(false)); // the time while it was broken isn't paid afterwards
    }

    [Fact]
    public void ARunOnScreenIsNotPaidAgain()
    {
        DevCommands.FinishCampSteps(4);
        Life.m_Data.BonFireOkTime = 9000;
        SetCampTime(1000);
        Life.SaveWarmTime();
        Life.CalcWarmReward(true);
        // The run seen at 1000 covers its period up to 1800. The next payment is therefore due at
        // 2700, and the two looks fall one second before and after it.
        SetCampTime(2699);
        Assert.False(Life.CalcWarmReward(false));
        SetCampTime(2701);
        Assert.True(Life.CalcWarmReward(false));
    }

    [Fact]
    public void ARunThatEndsAPeriodLatePaysAStoryAtOnceAndADanceAtTheNextLook()
    {
        DevCommands.FinishCampSteps(4);
        (Life.m_Data.BonFireOkTime, Life.m_Data.LastTriggerTaleteTime, Life.m_Data.LastTriggerDanceTime) = (9000, 1000, 1000);
        SetCampTime(3600);
        Life.CalcTaletellingReward(true);
        Life.CalcDanceReward(true);
        // At 3600 the run that began at 1000 ends with a missed period behind it. The story's call
        // with true has settled that period too, so nothing is left; the dance leaves it to this
        // call with false.
        Assert.Equal((false, true), (Life.CalcTaletellingReward(false), Life.CalcDanceReward(false)));
    }

    // ---- figures ----

    [Theory]
    [InlineData(0, 1, 5, 2), InlineData(4, 1, 9, 2), InlineData(5, 2, 10, 3), InlineData(19, 2, 15, 4), InlineData(20, 3, 16, 5), InlineData(200, 3, 22, 7)]
    public void AShareOfTheSurvivorsStandsInTheCamp(int beyondTheFirstFive, int level, int figures, int tasks)
    {
        BringHome(beyondTheFirstFive);
        DevCommands.FinishCampSteps(4);
        // The rows for 4 and 5 and for 19 and 20 stand on both sides of a change of level.
        Assert.Equal(level, Survivors.CalCampLevel());
        Assert.Equal(figures, Ordinary.Count());
        Assert.Equal(tasks, Ordinary.Select(NpcMgr.TaskOf).OfType<CampTasksItem>().DistinctBy(task => task.kind).Count());
        AssertFiguresAreSound();
    }

    [Fact]
    public void TheCampGrowsWithTheNumberThatItNames()
    {
        DevCommands.GrantTutorialSurvivors(1); // most posts are still open
        for (int level = 1; level <= 2; level++)
        {
            // People come one at a time, so the loop stops at the first number that reaches the
            // next level. That number must be the capacity named for the level just left.
            while (Survivors.CalCampLevel() == level)
                BringHome(1);
            Assert.Equal(Survivors.GetCapacity(level), Survivors.GetTotalNum(true));
        }
        Assert.Null(Survivors.GetCapacity(3));
    }

    [Theory]
    [InlineData(20, 2 * Day, 0), InlineData(20, 2 * Day + 13 * Hour, 2), InlineData(20, 30 * Day, 5), InlineData(3, 30 * Day, 3), InlineData(0, 30 * Day, 0)]
    public void SomeLeaveAfterALongAbsenceButNobodyWithATask(int beyondTheFirstFive, int absence, int leavers)
    {
        BringHome(beyondTheFirstFive);
        DevCommands.FinishCampSteps(4);
        // The first call comes before the absence, so that the absence counts from here. The two
        // calls after it must together take the leavers only once.
        Survivors.NpcLeave();
        var busy = Ordinary.Where(figure => figure.npcQuestId > 0).ToList();
        int before = Survivors.GetTotalNum(true);
        Pass(absence);
        Survivors.NpcLeave();
        Survivors.NpcLeave();
        Assert.Equal(before - leavers, Survivors.GetTotalNum(true));
        Assert.Equal(leavers > 0, UI.CheckPanelExit(Wndid.DialogueUI));
        Assert.Empty(busy.Except(Ordinary));
        AssertFiguresAreSound();
    }

    [Fact]
    public void SomebodyWhoIsNoLongerInTheGameIsKeptButNotCounted()
    {
        DevCommands.FinishCampSteps(4);
        Survivors.NpcMap["99999"] = new(99999, 30, 0);
        // Put at the front, it shifts the index of each other figure, which the sound state after
        // loading must survive.
        Survivors.NpcQuestList.Insert(0, new("Npc_gone"));
        Survivors.SaveData();
        Start(Noon.AddHours(1));
        Assert.Equal((5, 30), (Survivors.GetTotalNum(false), Survivors.GetNpc(99999)!.num));
        AssertFiguresAreSound();
    }

    // ---- production ----

    [Fact]
    public void DropsComeByTheHourUpToWhatCanWaitAndUpkeepAfterMoreThanOne()
    {
        BringHome(30);
        DevCommands.FinishCampSteps(4);
        Own(BREAD, 30);
        var slot = Survivors.m_Data.npcRedHeartList.First(slot => slot.npcId == "Npc_human00");
        double perHour = new CampSupplies().Items.Single(supply => supply.ItemId == BREAD).PerDay / 24;
        int most = Config.Int(ConfigKey.CAMP_NPC_FALL_TOTAL_TIME) / 3600;
        // Both count the hours since they last acted. After .9 hours neither is due. At 1.5 one
        // drop comes and upkeep is taken for all 1.5 hours. At 2.1 the second drop comes, but only
        // .6 hours have passed since the last upkeep, so the bread stays. At 12.1 the drops have
        // reached their limit while upkeep goes on, and at the end the bread stops at zero.
        foreach (
            var (hours, drops, bread) in new[]
            {
                (.9, 0, 30),
                (.6, 1, 30 - 1.5 * perHour),
                (.6, 2, 30 - 1.5 * perHour),
                (10, most, 30 - 12.1 * perHour),
                (100, most, 0),
            }
        )
        {
            Pass(hours * Hour);
            Survivors.FreshCampInfo();
            Assert.Equal(drops, slot.curDropResNum);
            Assert.Equal(bread, Owned(BREAD), tolerance: .001);
        }
    }

    [Fact]
    public void WhoHadHisHandsFullWhenTheDayBeganGathersOnItAllTheSame()
    {
        BringHome(30);
        DevCommands.FinishCampSteps(4);
        var slot = Survivors.m_Data.npcRedHeartList.First(slot => slot.npcId == "Npc_human00");
        Pass(10 * Hour);
        Survivors.FreshCampInfo();
        // With the day's limit reached and his hands still full, the new day begins without a drop
        // for him. The limit must start afresh all the same, or the last two hours would bring
        // nothing.
        slot.curDayDropHeartNum = Config.Int(ConfigKey.CAMP_HEART_DAYFALL_MAX);
        Pass(Day);
        Survivors.FreshCampInfo();
        foreach (var (item, count) in slot.dropRes.ToList())
            slot.PickUpDropRes(item, count);
        Pass(2 * Hour);
        Survivors.FreshCampInfo();
        Assert.Equal(2, slot.curDropResNum);
    }

    [Fact]
    public void WhatSomebodyHasGatheredIsStillHisOnTheNextDay()
    {
        DevCommands.FinishCampSteps(4);
        string npcId = Ordinary.First().npcId!;
        Survivors.ForceAddHeart(Ordinary.First());
        Survivors.m_Data.npcRedHeartList.Add(new(npcId)); // of a neighbour who is no longer there
        Survivors.Fresh(true);
        // The figure is looked up again by its id, because Fresh may have moved it to another
        // slot.
        Assert.Equal(1, Survivors.GetRedHeartByIndex(Ordinary.First(figure => figure.npcId == npcId).lockRedHeartIndex)!.curDropResNum);
    }

    [Fact]
    public void AWorkerKeepsHisUnfinishedPeriod()
    {
        DevCommands.FinishCampSteps(4);
        int period = Config.Int(ConfigKey.CAMP_WORKER_DUR);
        // 200 waits of .4 make 80 periods, but no single wait is a whole one. If a refresh threw
        // away the unfinished part, there would be no medals at all.
        for (int i = 0; i < 200; i++)
        {
            Pass(period * .4);
            Survivors.FreshCampInfo();
        }
        int slot = Survivors.NpcQuestList.First(figure => figure.npcId == NPC_WORKER_STR).lockWorkerIndex;
        double before = Owned(MDT);
        int medals = Survivors.AddDiamond(slot, default);
        Assert.InRange(medals, 5, 40);
        // The tuple is evaluated from left to right, so the purse is read after the second claim
        // and shows that it added nothing.
        Assert.Equal((0, before + medals), (Survivors.AddDiamond(slot, default), Owned(MDT)));
    }

    [Fact]
    public void TheGuardPaysUpToHisHoursADay()
    {
        Survivors.FirstEnterFresh();
        double rate = Config.Double(ConfigKey.CAMP_SOLDIER_REWARD_PARAMS),
            most = Config.Double(ConfigKey.CAMP_SOLDIER_REWARD_MAX_TIME);
        // The first two waits share a day, so the second pays only what the first left of the
        // limit, and the hour after it pays nothing. A full day later the limit is new. Setting
        // the clock back three days pays nothing, yet the next day pays in full again instead of
        // waiting for the old date.
        foreach (var (wait, paidFor) in new[] { (1000, 1000), (most, most - 1000), (Hour, 0), (Day, most), (-3 * Day, 0), (Day, most) })
        {
            Pass(wait);
            Assert.Equal(paidFor * rate, Survivors.AddGuardReward(default), tolerance: .01);
        }
    }

    [Fact]
    public void ARaisedBuffIsSavedAtOnce()
    {
        Own(RED_HEART, 100);
        Saves.Flush();
        Assert.True(Survivors.RaiseBuff(TemplateHelper.GetCampBuffById("buff_atk")!));
        // There is no second flush, so only the save that RaiseBuff makes itself can show level 1.
        Assert.Equal(1, Saves.Read<NpcDTO>("npc")!.campBuffMap["buff_atk"].level);
    }

    [Fact]
    public void HeartsOfOlderSavesAreKept()
    {
        DevCommands.FinishCampSteps(0);
        Survivors.m_Data.leftAdHeart = 2.5;
        Survivors.GetRedHeartByIndex(0)!.dropHeartNum = 7;
        Survivors.SaveData();
        // The old values are converted when they are loaded, 2.5 hearts becoming 3 drops. The
        // second start shows that this happens once and that the result was kept.
        for (int start = 1; start <= 2; start++)
        {
            Start(Noon.AddMinutes(start));
            Assert.Equal((3, 7), (Drops.GetCurDropResCount(), WaitingDrops));
        }
    }

    // ---- tasks and achievements ----

    [Fact]
    public void ATaskPaysOnce()
    {
        DevCommands.FinishCampSteps(4);
        DevCommands.Grant(EXP, 5000);
        var figure = Ordinary.First();
        int index = Survivors.NpcQuestList.IndexOf(figure);
        (figure.npcQuestId, figure.state, figure.cur) = (32, NpcState.OnGoing, 0); // 12 wood for 400 gold
        double gold = Owned(GOLD);
        // The second number is the total paid so far: 11 wood is too little, the twelfth brings
        // 400, and another 12 bring nothing more.
        foreach (var (wood, pays) in new[] { (11, 0), (1, 400), (12, 400) })
        {
            DevCommands.Grant(WOOD, wood);
            Survivors.ReceiveQuestReward(index, default);
            Assert.Equal(gold + pays * NpcMgr.GoldFactor, Owned(GOLD), tolerance: .01);
        }
        // With a factor of 1 the check above couldn't tell whether the factor is applied.
        Assert.True(NpcMgr.GoldFactor > 1);
        Assert.Equal(3, WaitingDrops);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void ABuildingTakesItsMaterialAndWorksWhicheverWayItIsClaimed(bool withShow)
    {
        DevCommands.FinishCampSteps(3);
        Own(WOOD, 55);
        SystemMgr.Current.m_PassMgr.GetData().curPassId = 100019;
        Assert.Null(Survivors.CheckAchievement()); // there are no achievements before the camp has its own roofs
        DevCommands.FinishCampSteps(4);
        Survivors.CheckAchievement()!();
        var step = Survivors.CheckAchieve()!;
        Assert.False(Life.GetSliderActiveOpen());
        for (int tap = 0; tap < 2; tap++)
            if (withShow)
                Survivors.CheckReceiveAchieve(step, default);
            else
                Survivors.ReceiveAchievementReward(step, default);
        // The claim takes 40 of the 55 wood and brings 40 hearts. The second tap must change
        // neither.
        Assert.Equal((15, 40), (Owned(WOOD), Owned(RED_HEART)));
        Assert.Equal((true, false, false), (Life.GetSliderActiveOpen(), Life.GetNeedRepairSlider(), Life.GetMovieActiveOpen()));
        Assert.Equal(((int)SpecialAchievement.ACHIEVEMENT_MOVIE, NpcState.None), (step.npcQuestId, step.state));
    }

    [Fact]
    public void TheIntroductionWaitsForTheBoyUnlessHisStageIsWonAlready()
    {
        DevCommands.FinishCampSteps(5);
        var stages = SystemMgr.Current.m_PassMgr.GetData();
        stages.curPassId = 100027;
        Survivors.SetShowBoyNpc(false);
        Assert.Equal(-1, Guide.GetCurGuidStep());

        // The boy isn't in the camp now, so he has nothing to give.
        var boy = Survivors.NpcQuestList.Single(figure => figure.npcId == NpcMgr.Boy);
        // With no task to claim, the boy's drop is the only thing that could be taken, so the
        // answer depends on him alone.
        Survivors.NpcQuestList.ForEach(figure => figure.state = NpcState.None);
        Assert.True(Survivors.ForceAddHeart(boy));
        Assert.False(Survivors.HasSomethingToTake);

        stages.fBPPassed = true;
        Assert.Equal(6, Guide.GetCurGuidStep());
        Assert.True(Survivors.HasSomethingToTake);
    }

    // ---- a fortnight ----

    /// <summary>Hours between the end of one session and the start of the next: from an hour to five days, with the clock set back once and forward once.</summary>
    static readonly double[] Absences = [1, 6, 11, 1, 14, 9, 120, 1, 10, -72, 8, 14, 72 + 40, 1, 20, 12, 24, 24, 1, 22, 23];

    [Fact]
    public void TwoWeeksWithAbsencesAndAWrongClock()
    {
        const int Sitting = 45 * 60;
        BringHome(30);
        DevCommands.FinishCampSteps(14);
        Survivors.FirstEnterFresh();
        Survivors.NpcLeave();
        var (taskDay, campTime) = (Noon.Date, Life.GetCampCurTime());
        int repairs = 0,
            attacks = 0,
            left = 0;
        foreach (double hours in Absences)
        {
            // Each session starts with sixty of each material, so the bread used while away is 60
            // less what is owned.
            foreach (int material in CAMP_SOURCES)
                Own(material, 60);
            var (slots, survivors) = (Survivors.m_Data.npcRedHeartList.Count, Survivors.GetTotalNum(true));
            var claimedBefore = Ordinary.Count(figure => figure.state == NpcState.Received);
            var now = Time.Now.AddHours(hours);
            Start(now);
            Seconds(.6f); // an attack that is due is offered at once
            Assert.Equal(campTime, Life.GetCampCurTime(), tolerance: 1);

            // New tasks come once a day, and a day begins at six. A date far in the future counts as today.
            var today = now.AddHours(-6).Date;
            // Setting the clock back 72 hours leaves the stored day about three days ahead. It is
            // pulled back to today, which brings no new tasks now but lets them come again
            // tomorrow.
            taskDay = taskDay > today.AddDays(1) ? today : taskDay;
            bool isNewDay = today > taskDay;
            taskDay = isNewDay ? today : taskDay;
            Assert.Equal(isNewDay ? 0 : claimedBefore, Ordinary.Count(figure => figure.state == NpcState.Received));
            // A new day clears both counters, but an attack that was due may already have been
            // offered since the start, so one is allowed.
            Assert.True(!isNewDay || Life.m_Data is { CampFightTimes: <= 1, BonFireRepairTimes: 0 });

            // The main menu has already added up production and upkeep.
            Assert.InRange(
                60 - Owned(BREAD),
                Math.Min(60, hours > 1 ? slots * .8 * hours / 24 : 0),
                Math.Min(60, Math.Max(0, (slots + 4) * (hours + 1.8) / 24))
            );
            Assert.InRange(WaitingDrops, hours >= 6 ? 3 * Ordinary.Count() : 0, hours < 0 ? 20 : 7 * slots);
            Survivors.NpcLeave();
            UI.CloseUI(Wndid.DialogueUI);
            Assert.Equal(hours > 100 ? 5 : 0, survivors - Survivors.GetTotalNum(true));
            left += survivors - Survivors.GetTotalNum(true);
            AssertFiguresAreSound();

            for (int passed = 0; passed < Sitting; passed += 300)
            {
                Pass(300);
                Collect();
                var purse = Purse();
                Collect();
                Assert.Equal(purse, Purse()); // nothing is paid twice
                Assert.All(purse, amount => Assert.True(amount >= 0));
                if (Life.GetNeedRepairBonFire() && Life.RepairBonFire())
                    repairs++;
                // Either the offer is open already or it is shown now if one is due. Otherwise the
                // round ends here.
                if (!UI.CheckPanelExit(Wndid.ConfirmCampFightUI) && !Life.ShowCampFightUI())
                    continue;
                attacks++;
                // Closing the offer declines the fight, which leaves the shelter in ruins.
                UI.GetPanelCompent(Wndid.ConfirmCampFightUI)!.TouchClose();
                Assert.Equal(0, Life.GetCampBuildActiveSelf());
                DevCommands.Grant(MDT, 30);
                Assert.True(Life.RepairBuild());
            }
            Collect();
            Assert.InRange(Life.m_Data.CampFightTimes, 0, Config.Int(ConfigKey.CAMP_PROTECTDAYLIMITTIME));
            campTime += Sitting;
            // The old value is passed before the assignment replaces it. Each session is thus
            // measured from the real clock, and small differences don't add up over the fortnight.
            Assert.Equal(campTime, campTime = Life.GetCampCurTime(), tolerance: 1);
        }
        // Both come every two to four days of the camp's clock.
        double days = campTime / CampNpcBehaviorMgr.OneDayTime;
        // Twenty-one sittings of 2700 seconds are about 31.5 camp days of 1800 seconds, so between
        // 8 and 15 of each are accepted.
        Assert.InRange(repairs, days / 4.4, days / 2);
        Assert.InRange(attacks, days / 4.4, days / 2);
        // Five left after the absence of 120 hours and five after that of 112.
        Assert.Equal(10, left);
        Assert.True(Time.Now > Noon.AddDays(14));
    }

    static double[] Purse() => [.. CAMP_DROP_RES.Concat(CAMP_SOURCES).Concat([GOLD, DIAMOND, MDT]).Select(Owned)];

    /// <summary>Collects everything that the camp has to give now.</summary>
    static void Collect()
    {
        Survivors.FreshCampInfo();
        Life.CalcWarmReward(false);
        Life.CalcDanceReward(false);
        Life.CalcTaletellingReward(false);
        Life.CalcCookReward(false);
        Survivors.AddGuardReward(default);
        // The list is copied because picking may change it. Picking alone doesn't fill the purse
        // here, so each drop that was really picked is granted by hand.
        foreach (var drop in Drops.GetCampRes().ToList().Where(drop => Drops.PickDropRes(drop, true)))
            DevCommands.Grant(drop.itemId);
        // A claimed task can bring new drops, so the slots are emptied again until no task is left
        // to claim.
        do
        {
            foreach (var (index, slot) in Survivors.m_Data.npcRedHeartList.Index())
            {
                Survivors.AddDiamond(index, default);
                // Turns the counts by item into lists that name the slot once for each drop, so a
                // count of 2 becomes the slot twice.
                Survivors.PickHeartImp(slot.dropRes.ToDictionary(drop => Parse.Int(drop.Key), drop => Enumerable.Repeat(slot, drop.Value).ToList()), true);
            }
        } while (ClaimATask());
    }

    /// <summary>
    /// Claims the first finished task and tells whether there was one. The loop in Collect ends
    /// because a claim takes the figure out of UnReceived.
    /// </summary>
    static bool ClaimATask()
    {
        int index = Survivors.NpcQuestList.FindIndex(figure => figure.state == NpcState.UnReceived);
        if (index >= 0)
            Survivors.ReceiveQuestReward(index, default);
        return index >= 0;
    }
}
