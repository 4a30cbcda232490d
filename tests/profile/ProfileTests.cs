/*
 * Tests what is kept of a player's progress: files, payments, days and waiting times, stages, guns
 * and advertisements. Start ends the running game and begins another at a given time with the same
 * saved files, so most tests on time change something, start again and look at what was loaded.
 * Since each start makes new managers, the profile field is replaced there and managers taken from
 * it earlier are out of date. Tests that stay within one run move the clock or step the host
 * instead.
 */
using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>The player's progress, in the whole game without a window and with the real tables.</summary>
public class ProfileTests : RunningGame
{
    readonly List<string> log = [];
    SystemMgr profile = null!;

    static GameItemFactory Items => GameItemFactory.GetInstance();

    public ProfileTests()
    {
        // Subscribed before the start, so that the lines of the start are heard too.
        Log.LineWritten += Hear;
        Start(Noon);
    }

    void Hear(string kind, string line)
    {
        // Lines may come from several threads, and a List doesn't bear additions at the same time.
        lock (log)
            log.Add(line);
    }

    public override void Dispose()
    {
        base.Dispose();
        // Comes after the run has ended, so that its last lines are still collected.
        Log.LineWritten -= Hear;
    }

    /// <summary>Ends the run, if there is one, and starts the game at this time.</summary>
    void Start(DateTime at)
    {
        NewRun(at);
        Game.Start();
        host.Step(.03f);
        profile = General.mg.gSystemMgr;
        // Also counts an entry into the game for the daily quests, so each start moves them on by
        // one.
        profile.AfterInit();
    }

    /// <summary>
    /// Written out as text at once, so a list taken earlier doesn't change with the live records.
    /// </summary>
    string[] Records() =>
        [
            Json.Write(profile.m_AttrMgr.m_Data),
            Json.Write(profile.m_WeaponMgr.m_Data),
            Json.Write(profile.m_PassMgr.m_Data),
            Json.Write(profile.m_QuestMgr.m_Data),
            Json.Write(profile.m_MiscMgr.m_Data),
            Json.Write(profile.m_SkillMgr.m_Data),
            Json.Write(profile.m_NewbieGuideMgr.m_Data),
            Json.Write(profile.m_NpcMgr.m_Data),
        ];

    /// <summary>
    /// Changes the profile in several places, so that the comparison of files isn't one of empty
    /// records. Items with a showtype from 3 to 6 are left out.
    /// </summary>
    void Play()
    {
        foreach (var item in TemplateHelper.ItemData.items)
            if (item.showtype is not (>= 3 and <= 6))
                Items.AddItem(new ItemDTO(item.id, 7, 0));
        for (int stage = 0; stage < 4; stage++)
        {
            profile.m_PassMgr.EnterPass();
            profile.m_PassMgr.GameSucess(profile.m_PassMgr.GetCurPassId(), 0, 60);
        }
        profile.m_WeaponMgr.GetWeaponOpenState(TemplateHelper.ItemData.Get(1102)!);
        profile.m_MiscMgr.AddDialogue(1007);
    }

    // ---- files ----

    [Fact]
    public void ARecordIsTheSameAfterLoadingAndSavingAgain()
    {
        Play();
        string[] before = Records();
        // Saving is put off, so the files must be brought up to date before ResetData reads them
        // again.
        Saves.Flush();
        profile.ResetData();
        Assert.Equal(before, Records());
        var files = Directory
            .GetFiles(Path.Combine(folder, "gamedata"))
            .Where(file => Path.GetExtension(file) == "")
            .ToDictionary(file => file, File.ReadAllText);
        // Saves without any change in between: the text must come out the same character by
        // character. Only files without an extension are compared.
        profile.m_AttrMgr.SaveData();
        profile.m_WeaponMgr.SaveData();
        profile.m_PassMgr.SaveData();
        Saves.Flush();
        Assert.All(files, file => Assert.Equal(file.Value, File.ReadAllText(file.Key)));
    }

    public static TheoryData<string, Action<string>> Damages =>
        new()
        {
            { "cut off", path => File.WriteAllText(path, File.ReadAllText(path)[..40]) },
            {
                "one character",
                path =>
                {
                    // Flips the lowest bit of one character, which turns an "a" into a "`". The
                    // length stays the same, so only a check of the content can notice it. This
                    // and the cut above need a file of more than 40 characters.
                    char[] text = File.ReadAllText(path).ToCharArray();
                    text[30] ^= (char)1;
                    File.WriteAllText(path, new(text));
                }
            },
            { "empty", path => File.WriteAllText(path, "") },
            { "lost", File.Delete },
        };

    /// <summary>
    /// The cases hold delegates, which can't be serialised for test discovery, so they are listed
    /// only when the test runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Damages), DisableDiscoveryEnumeration = true)]
    public void ADamagedFileFallsBackToTheOneBeforeIt(string kind, Action<string> damage)
    {
        // Two separate writes are needed: after them the file holds 120 gold and the copy before
        // it 100. The expected 100 therefore proves that the copy was read, not the damaged file
        // or an empty profile.
        foreach (int gold in new[] { 100, 20 })
        {
            Items.AddItem(new ItemDTO(SpecialItemIdConstVal.GOLD, gold, 0));
            Saves.Flush();
        }
        damage(Path.Combine(folder, "gamedata", "attr"));
        // Leaves only the lines of the reload, which must say that the copy was used.
        log.Clear();
        profile.ResetData();
        Assert.True(Items.GetItem(SpecialItemIdConstVal.GOLD) == 100, kind);
        Assert.Contains(log, line => line.Contains("attr") && line.Contains("copy"));
    }

    [Fact]
    public void ManySavesOfAFrameAreOneWrite()
    {
        // Writes what is still pending from the start, since it would otherwise change the file's
        // time later and spoil the comparison.
        Saves.Flush();
        string path = Path.Combine(folder, "gamedata", "attr");
        var before = File.GetLastWriteTimeUtc(path);
        for (int i = 0; i < 1000; i++)
            Items.AddItem(new ItemDTO(SpecialItemIdConstVal.GOLD, 1, 0));
        Assert.Equal(before, File.GetLastWriteTimeUtc(path));
        host.Step(.03f);
        // A new run reads the gold from disk, so all 1000 additions must have reached the file
        // although none of them wrote at once.
        Start(Noon.AddMinutes(1));
        Assert.Equal(1000, Items.GetItem(SpecialItemIdConstVal.GOLD));
    }

    // ---- spending ----

    [Fact]
    public void SpendingTakesExactlyWhenItGives()
    {
        foreach (var item in TemplateHelper.ItemData.items)
        {
            if (item.showtype is >= 3 and <= 6)
                continue;
            Items.AddItem(new ItemDTO(item.id, 5, 0));
            bool isWeapon = ItemTypeConstVal.isWeapon(item.showtype);
            // With 5 held, the first round tries 6, 0 and -1: only 0 is paid, as 6 is too much and
            // a negative price is refused. The last round starts with the full 5, which leaves
            // nothing.
            foreach (double change in new[] { 1, -.5, 0 }) // more than the player owns, less, and exactly all of it
            {
                double held = Items.GetItem(item.id);
                foreach (double amount in new[] { held + change, 0, -1 })
                {
                    if (amount != Math.Floor(amount))
                        continue;
                    double before = Items.GetItem(item.id);
                    var price = new ItemDTO(item.id, amount, 0);
                    bool paid = Items.ReduceItem(price);
                    string what = $"{item.name}: {amount} of {before}";
                    // Weapons can't be used as payment, whatever the amount.
                    Assert.True(paid == (!isWeapon && amount >= 0 && amount <= before), what);
                    Assert.True(Items.GetItem(item.id) == (paid ? before - amount : before), what);
                    // ReduceItem also reports through the price itself: whether it was paid, what
                    // is left, and the amount without its sign, so -1 comes back as 1.
                    Assert.True(price.result == paid && price.after == Items.GetItem(item.id) && price.num == Math.Abs(amount), what);
                }
            }
        }
    }

    /// <summary>
    /// The numbers are pairs of item and amount, with 100 of item 7001 held. 60 and 40 use it up;
    /// 60 and 60 make 120 and are refused. 110 and -10 would add up to 100, but a negative part
    /// spoils the whole price.
    /// </summary>
    [Theory]
    [InlineData(true, 7001, 60, 7001, 40)]
    [InlineData(false, 7001, 60, 7001, 60)] // each price can be paid, but not both
    [InlineData(false, 7001, 60, 7002, 1)]
    [InlineData(false, 7001, 110, 7001, -10)]
    public void APriceOfSeveralItemsIsPaidWholeOrNotAtAll(bool paid, params int[] price)
    {
        Items.AddItem(new ItemDTO(7001, 100, 0));
        Assert.Equal(paid, Items.ReduceItem(Items.DealItems(price, 0)!));
        // 100 after a refusal shows that the first part wasn't taken before the second one failed.
        Assert.Equal(paid ? 0 : 100, Items.GetItem(7001));
    }

    [Fact]
    public void WhatIsMissingIsNamedInThePlayersLanguage()
    {
        General.mg.gSystemMgr.m_MiscMgr.Language = "de";
        object? named = null;
        Events.ShowGameTipsByIDAndParam.Listen((_, item) => named = item);
        // A million is more than the player holds, so the payment fails and the tip carries the
        // item's name as its parameter.
        Items.ReduceItem([new ItemDTO(7002, 1e6, 0)]);
        Assert.Equal("Diamanten", named);
    }

    // ---- time ----

    [Fact]
    public void DaysAreCountedOnceAndNeverLostWhateverTheClockDoes()
    {
        // For fights a day begins at six, for advertisements at midnight.
        foreach (
            var (at, days, inARow, fightsBegin, adsBegin) in new[]
            {
                (Noon.AddHours(11), 1, 1, false, false), // the same evening
                (new DateTime(2030, 5, 7, 5, 59, 0), 2, 2, false, true),
                (new DateTime(2030, 5, 7, 6, 0, 0), 2, 2, true, false),
                (new DateTime(2030, 5, 6, 23, 30, 0), 2, 2, false, false), // the clock went back over midnight
                (new DateTime(2030, 5, 7, 0, 10, 0), 2, 2, false, false),
                (new DateTime(2030, 5, 8, 1, 0, 0), 3, 3, false, true),
                (new DateTime(2030, 5, 9, 1, 0, 0), 4, 4, true, true), // a player who only plays at night
                (new DateTime(2030, 5, 10, 1, 0, 0), 5, 5, true, true),
                (new DateTime(2031, 5, 10, 8, 0, 0), 6, 1, true, true), // the clock was a year ahead
                (new DateTime(2030, 5, 11, 8, 0, 0), 6, 1, false, false),
                (new DateTime(2030, 5, 12, 8, 0, 0), 7, 2, true, true),
            }
        )
        {
            // Both counters are made nonzero before each start, so a zero afterwards can only come
            // from a new day.
            profile.m_PassMgr.EnterCarPass();
            profile.m_MiscMgr.adBoxTimes = 3;
            Start(at);
            var misc = profile.m_MiscMgr;
            Assert.Equal(
                (at, days, inARow, fightsBegin, adsBegin),
                (at, misc.GetSumLoginDayNum(), misc.GetContinousLoginDayNum(), profile.m_PassMgr.m_Data.enterCarPassTimes == 0, misc.adBoxTimes == 0)
            );
        }
    }

    // A saved day is the midnight of the time zone in which the player was then.
    [Theory, InlineData(12.75), InlineData(-10)]
    public void ATravellerHasEachDateOnce(double hoursEastOfGreenwich)
    {
        // The midnight of another time zone, in milliseconds since the Unix epoch. For 12.75 hours
        // east it is 11:15 of the day before, for -10 it is 10:00 of the same day; both must count
        // as today.
        double day = (Time.Now.Date.AddHours(-hoursEastOfGreenwich) - DateTime.UnixEpoch).TotalMilliseconds;
        Assert.Equal(0, Calendar.DaysSince(ref day));
        // Twelve hours from noon reach the next date, which has to be counted once and not skipped
        // or doubled.
        Time.ClockStart = Time.ClockStart.AddHours(12);
        Assert.Equal(1, Calendar.DaysSince(ref day));
    }

    [Fact]
    public void WhoPlaysOnIntoANewDayHasItFromTheMainMenuOn()
    {
        Start(Noon.AddHours(11.5));
        profile.m_MiscMgr.adBoxTimes = 3;
        profile.m_PassMgr.EnterCarPass();
        // The hours add up from 23:30. At 23:54 nothing changes, at 0:06 the advertisements start
        // over, and at 7:06 the fights do too, because their day begins at six.
        foreach (var (hours, ads, cars) in new[] { (.4, 3, 1), (.2, 0, 1), (7, 0, 0) })
        {
            Time.ClockStart = Time.ClockStart.AddHours(hours);
            profile.CountPlayTime(hours * 3600);
            // Going back to the main menu is what makes the running game look for a new day; no
            // restart is involved.
            General.mg.gGameCtrl.ChangeToMainScene(false);
            Assert.Equal((hours, ads, cars), (hours, profile.m_MiscMgr.adBoxTimes, profile.m_PassMgr.m_Data.enterCarPassTimes));
        }
        Assert.True(profile.m_MiscMgr.CheckHasOnlineReward()); // the playing time has been kept
    }

    [Fact]
    public void AClockSetBackLeavesTheTimePlayed()
    {
        profile.m_MiscMgr.FallBoxOnLineTime = 5000;
        Time.ClockStart = Time.ClockStart.AddDays(-30);
        // By the changed clock the time since the last count is negative, and it must not be taken
        // off the 5000.
        World.SetFocus(false);
        Assert.Equal(5000, profile.m_MiscMgr.FallBoxOnLineTime);
    }

    [Fact]
    public void EnergyGrowsWithTimeAndKeepsWhatHasBegun()
    {
        int seconds = Config.Int(ConfigKey.ENERGY_FRESH_SECONDS),
            limit = Config.Int(ConfigKey.ENERGY_LIMIT),
            growth = Config.Int(ConfigKey.ENEGRY_FRESH_PARAMS);
        // A premise of the numbers below: with another growth the energy wouldn't rise by one per
        // period.
        Assert.Equal(0, growth);
        Assert.Equal(limit, Items.GetItem(SpecialItemIdConstVal.ENERGY));
        Assert.True(Items.ReduceItem(new ItemDTO(SpecialItemIdConstVal.ENERGY, 10, 0)));
        // The first numbers are periods after noon, not after the row before. At 3.5 three points
        // must have come; if the .9 from the earlier start were lost, the remaining 2.6 would give
        // only two. At 2.0 the clock has gone back, which changes nothing, and 4.1 adds two more.
        foreach (var (after, energy) in new[] { (.9, limit - 10), (3.5, limit - 7), (2.0, limit - 7), (4.1, limit - 5), (100.0, limit) })
        {
            Start(Noon.AddSeconds(seconds * after));
            Assert.Equal((after, energy), (after, (int)Items.GetItem(SpecialItemIdConstVal.ENERGY)));
        }
        // With full energy nothing is being waited for, which is reported as -1000.
        Assert.Equal(-1000, profile.m_AttrMgr.GetNextFreshTime());
    }

    [Fact]
    public void DailyQuestsStartOverOnANewDayOnly()
    {
        QuestItemDTO Daily() => profile.m_QuestMgr.GetQuestItemDTO(2001)!;
        while (Daily().state == QuestStateConstVal.UNFINISH)
            profile.AfterInit(); // counts an entry into the game
        // The reward is given once: the second call is refused, and the gold stays at 1000.
        Assert.True(profile.m_QuestMgr.ReceiveQuest(2001, 2, 0));
        Assert.False(profile.m_QuestMgr.ReceiveQuest(2001, 2, 0));
        Assert.Equal(1000, Items.GetItem(SpecialItemIdConstVal.GOLD));
        Start(Noon.AddHours(2));
        Assert.Equal(QuestStateConstVal.RECEIVED, Daily().state);
        // One o'clock at night is already a new day for quests, unlike for fights. The start
        // itself counts an entry, but that isn't enough to finish the quest again.
        Start(Noon.AddHours(13));
        Assert.Equal(QuestStateConstVal.UNFINISH, Daily().state);
    }

    // ---- progress ----

    [Fact]
    public void WinningGoesOnToTheEndOfTheLine()
    {
        var passes = profile.m_PassMgr;
        int first = passes.GetCurPassId();
        passes.GameSucess(first, 0, 60);
        passes.GameSucess(first, 0, 60); // played again
        Assert.Equal(first + 1, passes.GetCurPassId());
        // More wins than the line has stages, so the last ones are at the end, where the current
        // stage must stay at m_MaxNormalId.
        for (int i = 0; i < 300; i++)
            passes.GameSucess(passes.GetCurPassId(), 0, 60);
        Assert.Equal(TemplateHelper.m_MaxNormalId, passes.GetCurPassId());
        Assert.True(passes.GetHasPassedMaxPass());
    }

    [Fact]
    public void AGunOpensByItsConditionAtTheLevelOfTheBest()
    {
        var guns = profile.m_WeaponMgr;
        var next = TemplateHelper.GetItemDataByName("weapon_mg")!;
        guns.SetWeaponLevel("weapon_ak47", 9);
        Assert.False(guns.GetWeaponOpenState(next));
        // Ends only because winning stages can meet this gun's condition; a condition of another
        // kind would keep it running for ever.
        while (!FilterFactory.m_Instance.Filter(next.opencondition))
            profile.m_PassMgr.GameSucess(profile.m_PassMgr.GetCurPassId(), 0, 60);
        Assert.True(guns.HaveNewWeapon(next));
        // The new gun takes level 9 from the best one. StartWeapon and EndWeapon name the old and
        // the new gun for the arsenal to show.
        Assert.Equal((9, "weapon_ak47", "weapon_mg"), (guns.GetWeaponLevel("weapon_mg"), guns.StartWeapon, guns.EndWeapon));
    }

    [Theory]
    [InlineData("earned", "True")]
    [InlineData("closed", "unanswered")]
    [InlineData("failed", "False")]
    [InlineData("none", "Ad Not Load", "unanswered")]
    public void AnAdvertisementAnswersOnce(string setting, params string[] expected)
    {
        // Set before a new start, so that the run begins with this setting.
        Prefs.Set("ads", setting);
        Start(Noon);
        for (int i = 0; i < 5; i++)
            host.Step(.03f);
        List<string> answers = [];
        Events.ShowGameTipsByStr.Listen(answers.Add);
        Events.ShowGameTipsByID.Listen(tip => answers.Add($"{tip}"));
        General.adManager.ShowRewardAd(earned => answers.Add($"{earned}"), () => answers.Add("unanswered"));
        // No answer may come inside the call itself, only in a later frame.
        Assert.Empty(answers);
        // Goes on for ten frames, so that a second answer would be caught as well. Without an
        // advertisement the player gets a tip before the callback.
        for (int i = 0; i < 10; i++)
            host.Step(.03f);
        Assert.Equal(expected, answers);
    }

    [Fact]
    public void AnInterstitialIsAskedForWhenOneWasMissed()
    {
        Start(Noon);
        for (int i = 0; i < 5; i++)
            host.Step(.03f);
        General.adManager.ShowInterstitialAd();
        General.adManager.ShowInterstitialAd();
        // Fails for no such line as well as for two: the missed call has to lead to a load, and
        // the second call must not cause another.
        Assert.Single($"{General.adManager.LogBd}".Split('\n'), line => line.StartsWith("Interstitial ad loaded"));
    }

    [Fact]
    public void TheSnapshotIsOneObjectWithTheLevelsInIt()
    {
        // Parse accepts only one complete JSON value, and the gun's level is read directly from
        // its top, so a nested or broken snapshot fails here.
        var snapshot = System.Text.Json.Nodes.JsonNode.Parse(Util.ELKLogMgr.m_Instance.SendELKLog4Destroy())!;
        Assert.Equal((BehaviorTypeConstVal.LOG_DESTROY, 1), ((int)snapshot["behaviorType"]!, (int)snapshot["weapon_ak47"]!));
    }

    [Fact]
    public void VehicleMissionsComeAlsoWhileTheHardStagesAreShown()
    {
        profile.m_PassMgr.SetCurPassId(100040);
        profile.m_PassMgr.MainPassType = (int)PassType.HardPass;
        // The first call begins the waiting time, so its count is of no interest; an hour later a
        // mission must be there although the hard stages are selected.
        profile.m_PassMgr.FreshAndGetBranchPassCountByMainUi();
        Start(Noon.AddHours(1));
        Assert.True(profile.m_PassMgr.FreshAndGetBranchPassCountByMainUi() > 0);
    }

    [Fact]
    public void NothingWaitsForAClockThatRanAYearAhead()
    {
        // Everything that remembers a time is used while the clock is a year ahead: energy,
        // vehicle missions and the three offers.
        Start(Noon.AddYears(1));
        Assert.True(Items.ReduceItem(new ItemDTO(SpecialItemIdConstVal.ENERGY, 10, 0)));
        profile.m_PassMgr.SetCurPassId(100006);
        profile.m_PassMgr.FreshAndGetBranchPassCountByMainUi();
        foreach (var offer in new[] { AdOffer.Energy, AdOffer.Box, AdOffer.Medals })
            offer.Count(DateTimeUtil.Now);

        Start(Noon);
        // Back at noon, the remembered times lie a year in the future. Each wait must still be at
        // most one full period, and not the year in between.
        Assert.InRange(profile.m_AttrMgr.GetNextFreshTime(), 1, Config.Int(ConfigKey.ENERGY_FRESH_SECONDS));
        Assert.InRange(AdOffer.Energy.Wait, 1, Config.Int(ConfigKey.AD_ADD_ENERGY_CD));
        Assert.InRange(AdOffer.Box.Wait, 1, Config.Int(ConfigKey.AD_ADD_BOX_CD));
        Assert.InRange(AdOffer.Medals.Wait, 1, Config.Int(ConfigKey.AD_ADD_MDT_CD));
        // The missions begin to wait anew from the corrected clock, so there is none at once but
        // one after an hour.
        Assert.Equal(0, profile.m_PassMgr.FreshAndGetBranchPassCountByMainUi());
        Start(Noon.AddHours(1));
        Assert.True(profile.m_PassMgr.FreshAndGetBranchPassCountByMainUi() > 0);
    }

    [Fact]
    public void WhatWasUsedUpWhileTheClockRanAheadIsBackTheDayAfterItsCorrection()
    {
        Start(Noon.AddYears(1));
        profile.m_PassMgr.EnterChallengePass();
        profile.m_CampDropMgr.CampResAdComplet();
        AdOffer[] offers = [AdOffer.Energy, AdOffer.Box, AdOffer.Medals];
        foreach (var offer in offers)
            offer.Count(DateTimeUtil.Now);
        // This start meets the used-up counts with the clock set right. They may still be used up
        // here, but the next day must bring them all back.
        Start(Noon); // he only looks in
        Start(Noon.AddDays(1));
        Assert.All(offers, offer => Assert.Equal(offer.Limit(), offer.Left));
        Assert.Equal((0, 0), (profile.m_PassMgr.GetChallengeTimes(), profile.m_CampDropMgr.GetCampAdDropResWatchTimes()));
    }

    /// <summary>
    /// The grenade costs 100 wood and 50 stone. With 68 wood 32 are missing; seven medals stand for
    /// 35, so only 65 wood is taken. Six medals make 98, and nothing is bought. In the last row
    /// each material needs six medals, twelve together, but there are eleven.
    /// </summary>
    [Theory]
    [InlineData(100, 50, 0, true, 100, 50, 0)]
    [InlineData(70, 50, 6, true, 70, 50, 6)] // a medal replaces five pieces
    [InlineData(68, 50, 9, true, 65, 50, 7)]
    [InlineData(68, 50, 6, false, 0, 0, 0)]
    [InlineData(100, 0, 10, true, 100, 0, 10)]
    [InlineData(70, 20, 11, false, 0, 0, 0)] // enough for only one of the two
    public void AStandInMakesUpForMissingMaterial(int wood, int stone, int medals, bool bought, int woodPaid, int stonePaid, int medalsPaid)
    {
        (int Id, int Held, int Paid)[] price = [(90004, wood, woodPaid), (90003, stone, stonePaid), (7005, medals, medalsPaid)];
        foreach (var (id, held, _) in price)
            Items.AddItem(new ItemDTO(id, held, 0));
        var grenade = TemplateHelper.GetItemDataByName("weapon_hgrenade")!;
        Assert.Equal(bought, profile.m_WeaponMgr.UpdateSecondWpn(grenade));
        Assert.Equal(bought ? 1 : 0, profile.m_WeaponMgr.GetSecondWeaponStep(grenade));
        Assert.All(price, item => Assert.Equal(item.Held - item.Paid, Items.GetItem(item.Id)));
    }

    /// <summary>
    /// The first number selects the kind of condition and the rest are its parameters. Kind 3
    /// compares the stage, set to two past the first, so 2 is met and 3 is not; kind 11 asks for
    /// items, so 100 of 7001 is met and 101 is not.
    /// </summary>
    [Theory]
    [InlineData(true, 0f)]
    [InlineData(true, 3f, 2f)]
    [InlineData(false, 3f, 3f)]
    [InlineData(false, 9f, 3f)]
    [InlineData(true, 11f, 7001f, 100f)]
    [InlineData(false, 11f, 7001f, 101f)]
    [InlineData(true, 19f, 7f, 100f)]
    [InlineData(true, 10f, 1f, 1f)]
    [InlineData(false, 10f, 1f, 0f)]
    [InlineData(false, 18f, 1f)]
    [InlineData(false, 21f, 1f)]
    public void ConditionsMeasureTheProfile(bool met, params float[] condition)
    {
        Items.AddItem(new ItemDTO(7001, 100, 0));
        profile.m_PassMgr.SetCurPassId(TemplateHelper.m_MinNormalId + 2);
        Assert.Equal(met, FilterFactory.m_Instance.Filter(condition));
    }

    [Fact]
    public void AGunSitsInOneSlotOnly()
    {
        var guns = profile.m_WeaponMgr;
        foreach (string name in new[] { "weapon_mg", "weapon_shotgun", "weapon_awp" })
            guns.GetWeaponLevel(name);
        guns.InlaidWpn(1, "weapon_mg", "weapon_shotgun");
        // Takes weapon_shotgun out of weapon_mg, since a gun can be in one place only. The two
        // calls after it are refused and change nothing, which leaves weapon_mg empty and
        // weapon_awp with this one gun.
        guns.InlaidWpn(2, "weapon_awp", "weapon_shotgun");
        guns.InlaidWpn(1, "weapon_shotgun", "weapon_mg"); // a gun that has been inserted into another one can't take any
        guns.InlaidWpn(3, "weapon_awp", "weapon_ak47"); // the gun that is carried can't be inserted
        Assert.Empty(guns.GetInlaidWpnList("weapon_mg"));
        Assert.Equal(["weapon_shotgun"], guns.GetInlaidWpnList("weapon_awp"));
    }
}
