/*
 * Puts the hero into the first stage and checks how hits, buffs, lent guns, pickups, the result of
 * a fight and the reuse of effects behave. The constructor removes the timers of the waves, so
 * whatever happens to him comes from the test. Tests call the hero or the fight directly and then
 * let frames pass. Some push the fight's clock forward by hand to get past his protection, and
 * those on planned drops advance only the timers.
 */
using Vornic.Data;

namespace Vornic.Tests;

/// <summary>The hero in the first stage, without monsters.</summary>
public class HeroTests : RunningGame
{
    /// <summary>
    /// A bullet with nothing of its own, needed only to carry the three values of a push.
    /// </summary>
    sealed class Stone : BaseBullet;

    readonly FightScene fight;
    readonly Player hero;

    /// <summary>
    /// The scene is entered after the managers are initialised. The wave timers go before any frame
    /// of the fight has run, so no monster gets a chance to appear.
    /// </summary>
    public HeroTests()
    {
        Game.Start();
        Steps(5);
        General.mg.gSystemMgr.AfterInit();
        UIManager.Instance.CloseUI(Wndid.LogoPanel); // or it would enter a stage by itself
        General.mg.gGameCtrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
        fight = (FightScene)General.mg.CurScene;
        fight.m_WaveMgr.GetTimerMgr().Destroy();
        Steps(3);
        hero = fight.m_MainPlayerComp;
    }

    PlayerData Data => hero.m_PlayerData;
    BuffMgr Buffs => hero.m_BuffMgr;

    // ---- hits ----

    [Fact]
    public void AHitProtectsForThreeSecondsOfTheFight()
    {
        // OnHitted returns true if the hit cost health. The clock is moved by hand to 2.9 seconds,
        // where he is still protected, and then to 3.1, where he isn't. Two hits of 1 have counted
        // in the end.
        float full = Data.GetMaxHp();
        Assert.True(hero.OnHitted(1));
        Assert.False(hero.OnHitted(1));
        fight.m_CurTime += 2.9f;
        Assert.False(hero.OnHitted(1));
        fight.m_CurTime += .2f;
        Assert.True(hero.OnHitted(1));
        Assert.Equal(full - 2, Data.GetHp());
    }

    [Fact]
    public void AShieldTakesOneHitAndTheBoostTakesAll()
    {
        Buffs.AddBuff(BuffType.ShieldBuff, 60);
        (string, float) sign = default;
        // Keeps only the latest message to the display. The broken shield is reported with -1 in
        // place of a time.
        Events.AddFightUICountItem.Listen((slot, _, seconds) => sign = (slot, seconds));
        Assert.False(hero.OnHitted(1));
        Assert.False(Buffs.CheckHasBuff(BuffType.ShieldBuff));
        Assert.Equal(("ShieldProp", -1), sign);
        // The shield is gone already, so this hit is refused by the protection that its breaking
        // has started.
        Assert.False(hero.OnHitted(1)); // the crowd around him doesn't bite at once
        // Moves beyond that protection, so that the next refusal can come only from the boost.
        fight.m_CurTime += 4;
        Buffs.AddBuff(BuffType.NaNoboostBuff, 60, .5f, .5f, .5f);
        Assert.False(hero.OnHitted(1));
        Buffs.RemoveBuff(BuffType.NaNoboostBuff);
        // A hit that the boost has swallowed starts no protection. As soon as the boost is
        // removed, the next one counts.
        Assert.True(hero.OnHitted(1));
        Assert.Equal(Data.GetMaxHp() - 1, Data.GetHp());
    }

    // The share of 2,000 hits that miss. The last heart adds ten percent, but only if the hero can dodge at all.
    [Theory]
    [InlineData(0, 2, 0), InlineData(0, 1, 0), InlineData(20, 2, .2), InlineData(20, 1, .3), InlineData(101, 2, 1)]
    public void DodgingFollowsItsChance(float percent, float hearts, double expected)
    {
        // Without the buff there is no chance to dodge, and the last heart must not create one.
        if (percent > 0)
            Buffs.AddBuff(BuffType.BounceIncDodge, 60, percent);
        int missed = 0;
        for (int i = 0; i < 2000; i++)
        {
            // The hits that land take half a heart, so the health is put back each time. The clock
            // moves 10 seconds to get past the protection that a hit starts.
            Data.SetHp(hearts);
            fight.m_CurTime += 10;
            if (!hero.OnHitted(.5f))
                missed++;
            if (i % 100 == 0)
                Steps(1);
        }
        // For a chance of .3 the standard deviation over 2,000 tries is about .01, so a bound of
        // .035 is more than three of them.
        Assert.Equal(expected, missed / 2000.0, .035);
    }

    [Fact]
    public void WhoWasHitBlinksWhileTheFightGoesOn()
    {
        var skin = hero.Node.GetAll<Model>()[0];
        // The blinking is done by the shader, so its speed value is what tells whether the hero
        // blinks.
        bool Blinks() => skin.GetShaderValue(Model.BlinkSpeed).X > 0;
        // Any protection still running would refuse the hit.
        Data.SetProtectTime(0);
        hero.OnHitted(.5f);
        Assert.True(Blinks());
        fight.Pause(this);
        // The pause is longer than the protection. He still blinks afterwards, so the time in the
        // pause hasn't been counted.
        Seconds(5);
        Assert.False(Blinks());
        fight.Resume(this);
        Assert.True(Blinks());
        Seconds(3);
        Assert.False(Blinks());
    }

    [Fact]
    public void OnceItIsWonNothingHurtsHim()
    {
        fight.GameWin();
        // The protection ends long before the hit, so only the victory itself can refuse it.
        Data.SetProtectTime(.1f); // as after a portal
        Seconds(.5f);
        Assert.False(hero.OnHitted(1));
    }

    [Fact]
    public void WhoFallsWithTheLastZombieHasWonAndIsAskedForNothing()
    {
        // Death and victory fall into the same frame, with the death first.
        hero.OnHitted(1000);
        fight.GameWin();
        for (int i = 0; i < 300 && !UIManager.Instance.CheckPanelExit(Wndid.FightWinPanel); i++)
        {
            Steps(1);
            // Checked in every frame, because a window that opens and closes again would be missed
            // at the end.
            Assert.False(UIManager.Instance.CheckPanelExit(Wndid.FightRespawnPanel));
        }
        Assert.True(UIManager.Instance.CheckPanelExit(Wndid.FightWinPanel));
        Assert.Equal(0, Data.GetReviveTimes());
    }

    [Fact]
    public void AWonFightSellsNothingMore()
    {
        Seconds(.5f); // the display is shown
        var shop = UIManager.Instance.GetOpenPanelCompent<FightUI>(Wndid.FightPanel)!.m_gameShop;
        // Made active by hand, so the click reaches the button whatever the fight has done with
        // it.
        shop.Active = true;
        fight.GameWin();
        shop.Get<Button>()!.Click();
        Assert.False(UIManager.Instance.CheckPanelExit(Wndid.ShopGamingUI));
    }

    // A tap can open them in the frame in which the time is up.
    [Theory, InlineData(Wndid.ShopGamingUI), InlineData(Wndid.FightPausePanel)]
    public void NothingStaysOpenOverADefeat(string window)
    {
        UIManager.Instance.Show(window);
        // No frame passes before the check: the open window must be closed and the defeat shown
        // within this call.
        fight.GameLose();
        Assert.Equal((false, true), (UIManager.Instance.CheckPanelExit(window), UIManager.Instance.CheckPanelExit(Wndid.FightLosePanel)));
    }

    // Only the pause for a revival's advertisement is ended by the revival. Later ones still work.
    [Fact]
    public void WhoCameBackFindsHisFightPausedWhenHeReturnsToTheWindow()
    {
        hero.OnHitted(1000);
        // Time for the death to play and the window for the revival to open.
        Seconds(4);
        FightResultManager.instance.SelectRevive(true);
        UIManager.Instance.CloseUI(Wndid.FightRespawnPanel);
        Seconds(2);
        // Leaving and returning must still pause the fight, although a revival has already ended
        // one pause.
        World.SetFocus(false);
        Seconds(2);
        World.SetFocus(true);
        Steps(2);
        Assert.True(UIManager.Instance.CheckPanelExit(Wndid.FightPausePanel));
        Assert.True(General.mg.gGameCtrl.GetHasGlobalTouchMask()); // the click that brought him back may be a double one
    }

    [Fact]
    public void NoPercentOfASkillIsLost()
    {
        General.mg.gSystemMgr.m_SkillMgr.SetSkillLevel(GameConstVal.SExCrit, 13);
        General.mg.gSystemMgr.m_SkillMgr.SetSkillStep(GameConstVal.SExCrit, 2);
        // Level 13 gives 13 percent and step 2 another 4. The comparison is exact, so a fraction
        // cut off on the way would show as 16.
        Assert.Equal(13 + 4, hero.GetCritVal());
    }

    [Fact]
    public void DeathPausesTheFightAndARevivePutsAllRight()
    {
        hero.OnHitted(100);
        Steps(1);
        // The pause begins within a frame of the death, and the node for damage is hidden with it.
        Assert.Equal(0, BaseScene.TimeScale);
        Assert.False(hero.Node.Find("ModelNode/Damage")!.Active);
        // Frames go on although the fight's time scale is 0, so the course of the dying isn't
        // bound to it.
        Seconds(3.4f);
        FightResultManager.instance.SelectRevive(true);
        Seconds(1);
        Assert.Equal(Data.GetMaxHp(), Data.GetHp());
        // Revivals are counted, and the one just used must be the only one.
        Assert.Equal(1, Data.GetReviveTimes());
        Assert.Equal(1, BaseScene.TimeScale);
        Assert.True(hero.Node.Find("ModelNode/Damage")!.Active);
        Assert.False(General.mg.gGameCtrl.GetHasGlobalTouchMask());
        // He comes back protected, or whoever killed him would hit him again at once.
        Assert.False(hero.OnHitted(1));
    }

    [Fact]
    public void LeavingWhileTheHeroDiesLeavesNoMaskAndNoPause()
    {
        hero.OnHitted(100);
        Steps(3);
        // Leaves in the middle of the dying. The mask and the time scale don't belong to the
        // scene, so they would outlast it if nobody reset them.
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Steps(3);
        Assert.False(General.mg.gGameCtrl.GetHasGlobalTouchMask());
        Assert.Equal(1, BaseScene.TimeScale);
    }

    // ---- knocked about ----

    [Fact]
    public void HeMovesAgainWhateverKnockedHim()
    {
        // Shows that the hero obeys again: three frames of walking down must move him by more than
        // .1. The input is cleared afterwards, so that he stands still for the next part.
        void Runs()
        {
            var before = hero.Node.Position;
            hero.Move(0, -1);
            Steps(3);
            Assert.True(hero.Node.Position.Y < before.Y - .1f);
            hero.Move(0, 0);
        }
        // Stands above him, so a push away from it goes down and can be read from y alone.
        var hitter = new Node { Position = hero.Node.Position + Vector3.UnitY };
        hero.StartBackActOnPos(hitter); // the hitter has no value for the force of its hit
        Runs();

        // Start speed, end speed and duration of the push.
        hitter.Add<Stone>(b => (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (8, 2, .3f));
        float start = hero.Node.Position.Y;
        hero.StartBackActOnPos(hitter);
        hero.StartBackActToPos(hero.Node.Position + new Vector3(3, 0, 0), .5f); // too late, since the hero is being pushed already
        // Half of the push's .3 seconds.
        Seconds(.15f);
        Assert.True(hero.Node.Position.Y < start - .3f);
        Assert.True(hero.Node.Find("ModelNode/hero")!.LocalPosition == default); // the hop is over, but the hero still slides
        // Ends the push before its time. The height must be back at zero and walking possible at
        // once.
        hero.EndBackAct();
        Assert.Equal(0, hero.Node.Find("ModelNode/hero")!.LocalPosition.Z);
        Runs();
    }

    // ---- buffs ----

    public static TheoryData<BuffType, float, float, float> Again =>
        new()
        {
            { BuffType.FireSpeed, .3f, .2f, .3f },
            { BuffType.FireSpeedX, .3f, .2f, .5f },
            { BuffType.FireSpeedTornado, .3f, .5f, .6f },
            { BuffType.CrossbowFireSpeedInc, .1f, .4f, .4f },
            { BuffType.MoveSpeed, .3f, -.5f, .3f },
            { BuffType.CritBuff, 1, 1, 0 },
            { BuffType.buff_atk, 1, 1, 0 },
        };

    [Theory, MemberData(nameof(Again))]
    public void AddedAgainABuffLastsAnewAndGrowsByItsRule(BuffType type, float first, float second, float together)
    {
        // One number for both kinds of speed, as each row changes only one of them. The camp's
        // part is always there and is taken off.
        float Sum() => Buffs.GetIncFireSpeed() - Buffs.CampIncAtkSpeed + Buffs.GetIncMoveSpeed();
        Buffs.AddBuff(type, 2, first);
        // 3 seconds pass in two halves, longer than the buff's 2, so it is still there only if
        // adding it again restarted its time. The last .6 bring the second run to 2.1 and end it.
        Buffs.Update(1.5f);
        Buffs.AddBuff(type, 2, second);
        Buffs.Update(1.5f);
        Assert.Equal(together, Sum(), 4);
        Buffs.Update(.6f);
        Assert.Equal(0, Sum(), 4);
    }

    [Fact]
    public void ALentGunGoesAndHisOwnComesBack()
    {
        // The hero's own gun is switched off while another is lent, and the same object must come
        // back. The lent one is destroyed.
        var own = hero.m_WeaponMgr.m_FirstGun;
        hero.ChangeWeapon("weapon_mg", 1, 1);
        Seconds(.7f);
        hero.ChangeWeapon("weapon_shotgun", 1, 1);
        hero.ChangeWeapon("weapon_shotgun", .1f, 1); // takes nothing away
        var lent = hero.m_WeaponMgr.m_FirstGun;
        Assert.False(own.Node.Active);
        Seconds(.7f);
        Assert.Same(lent, hero.m_WeaponMgr.m_FirstGun); // it is the same gun, and its time starts again
        // 1.2 seconds after the shotgun was lent for 1.
        Seconds(.5f);
        Assert.Same(own, hero.m_WeaponMgr.m_FirstGun);
        Assert.True(own.Node.Active);
        Assert.False(lent.IsAlive());
    }

    [Fact]
    public void AFoundGunTellsHowLongItLasts()
    {
        (string, float) shown = default;
        Events.AddFightUICountItem.Listen((_, picture, seconds) => shown = (picture, seconds));
        // The pickup lies at his feet and is taken in the next frames, so its time is read right
        // away.
        float seconds = fight.m_PropMgr.AddAppointProp(hero.Node.Position, "MGProp").Get<WeaponProp>()!.EffectTime;
        Seconds(.3f);
        Assert.Equal(("weapon_mg", seconds), shown);
    }

    [Fact]
    public void MinesFoundAgainLastAnew()
    {
        // The second round begins .7 seconds into the first. If the time weren't renewed, the
        // mines would be gone before the second check.
        for (int i = 0; i < 2; i++)
        {
            hero.ChangeThirdWeapon(GameConstVal.WWeapon_Mine, 1, 1);
            Seconds(.7f);
            Assert.NotNull(hero.m_WeaponMgr.m_CurThirdGun);
        }
        Seconds(.5f);
        Assert.Null(hero.m_WeaponMgr.m_CurThirdGun);
    }

    [Fact]
    public void AGunBuiltIntoHisOwnHelpsAsLongAsHeCarriesThatOne()
    {
        var weapons = General.mg.gSystemMgr.m_WeaponMgr;
        // Counted before anything is built in, since the bonus is one bullet more than this.
        int plain = hero.m_WeaponMgr.m_FirstGun.GetBulletCount();
        weapons.InlaidWpn(2, weapons.GetCurMainWeapon(), "weapon_mg");
        // A change of what is built in takes effect only when the gun is set up again.
        hero.m_WeaponMgr.InitGun();
        Assert.Equal(plain + 1, hero.m_WeaponMgr.m_FirstGun.GetBulletCount());
        hero.ChangeWeapon("weapon_shotgun", 1, 1);
        // The bonus belongs to his own gun, so it rests while he carries a lent one and returns
        // with his own.
        Assert.Equal(0, Buffs.GetIncFireCountTimes());
        Seconds(1.1f);
        Assert.Equal(1, Buffs.GetIncFireCountTimes());
    }

    [Fact]
    public void EachGunBuiltInBringsItsOwnBuffAndMoreDamageTheHigherItsStep()
    {
        var weapons = General.mg.gSystemMgr.m_WeaponMgr;
        var brought = new List<BuffType>();
        // His own gun can't be built into itself and is left out.
        foreach (var gun in TemplateHelper.ItemTypeMapData[ItemTypeConstVal.BASE_MAIN_WEAPON].Where(gun => gun.name != weapons.GetCurMainWeapon()))
        {
            weapons.InlaidWpn(2, weapons.GetCurMainWeapon(), gun.name);
            Assert.True(Damage(1) < Damage(4), gun.name);
            // Collected while only this gun is built in, after its step has been raised to 4.
            brought.AddRange(Enum.GetValues<BuffType>().Where(Buffs.CheckHasBuff));

            // Sets the step of the built-in gun and reads the damage of the gun that carries it.
            double Damage(int step)
            {
                weapons.SetWeaponStep(gun.name, step);
                hero.m_WeaponMgr.InitGun();
                return hero.m_WeaponMgr.m_FirstGun.GetBaseDamage();
            }
        }
        // A buff that appears twice would be shared by two guns or left over from the one before.
        Assert.Equal(brought.Distinct(), brought);
        Assert.Equal(15, brought.Count); // the others bring turrets
    }

    // ---- gold and drops ----

    [Fact]
    public void EveryCoinReachesTheHeroAndGoesBackToWait()
    {
        // Asks for 50 coins more than are waiting, so the stock is used up and new ones must be
        // made. Later only as many as before wait again, so the extra ones aren't kept.
        int waiting = fight.m_PropMgr.GetCachedGold();
        fight.m_PropMgr.AddGold(hero.Node.Position + new Vector3(3, 3, 0), waiting + 50);
        Assert.Equal(0, fight.m_PropMgr.GetCachedGold());
        Seconds(2.5f);
        Assert.Equal(waiting, fight.m_PropMgr.GetCachedGold());
        // What a coin is worth depends on his skill and on the stage. The sum may differ by a
        // tenth from the product.
        double rate = General.mg.gSystemMgr.m_SkillMgr.CalSkillParam(GameConstVal.SExGold) * fight.GetPassData().goldParam;
        Assert.Equal((waiting + 50) * rate, Data.GetGold(), (waiting + 50) * rate * .1);
        Assert.True(double.IsInteger(Data.GetGold())); // the result window shows it, and three times as much
    }

    [Theory, InlineData(true), InlineData(false)]
    public void CoinsThatAreStillInTheAirCountForTheResult(bool won)
    {
        if (won)
        {
            fight.GameWin();
            // After a victory the result comes about 3 seconds later, so the coins are thrown just
            // before it. After a defeat it is there at once.
            Seconds(2.9f);
        }
        fight.m_PropMgr.AddGold(hero.Node.Position, 40);
        if (won)
            Seconds(.2f);
        else
            fight.GameLose();
        // Read while the coins are still flying. Two seconds later they have arrived, and his gold
        // must be what was announced.
        double award = FightResultManager.instance.AwardGold;
        Assert.True(award > 0);
        Seconds(2);
        Assert.Equal(Data.GetGold(), award);
    }

    [Theory]
    [
        InlineData(new[] { 7008, 10001 }, 400),
        InlineData(new[] { 7008, 5000 }, 200),
        InlineData(new[] { 7008, 2500, 7009, 2500 }, 200),
        InlineData(new[] { 7008, 0 }, 0),
        InlineData(new int[0], 0)
    ]
    public void DropsFollowTheirChances(int[] pairs, int expected)
    {
        // The list holds pairs of a pickup and its chance in ten-thousandths. 5000 falls in half
        // of the 400 tries, and so do two pickups with 2500 each.
        int fell = 0;
        for (int i = 0; i < 400; i++)
        {
            // Far from the hero, so that he doesn't take the pickup before it is counted.
            fight.m_PropMgr.AddProp(new(100, 100, 0), pairs);
            if (fight.m_PropMgr.GetLastProp() is not { } prop)
                continue;
            fell++;
            // Removed again, or the next try that drops nothing would find this one.
            fight.m_PropMgr.RemoveProp(prop);
        }
        // For a chance of one half the standard deviation is 10, so 45 leaves plenty of room.
        Assert.InRange(fell, expected - 45, expected + 45);
    }

    [Fact]
    public void APickupsNameIsWrittenAsTheLanguageWritesIt()
    {
        General.mg.gSystemMgr.m_MiscMgr.Language = "zh";
        var name = fight.m_PropMgr.AddAppointProp(hero.Node.Position + new Vector3(0, 4, 0), "AtkProp").GetBelow<WorldText>()!;
        Assert.Equal(("强力弹药", "zh"), (name.Text, name.FontLanguage)); // the other languages' typefaces draw some characters differently
    }

    // The ring at the hero's feet has a radius of .84, a pickup's ring one of .64.
    [Theory]
    [InlineData("ShotGunProp"), InlineData("AtkProp"), InlineData("greenChipProp"), InlineData("MDTProp"), InlineData("Camp_wood")]
    public void APickupIsTakenWhenItsRingNearlyTouchesHis(string pickup)
    {
        var taken = new List<Node>();
        Events.GainProp.Listen((_, prop) => taken.Add(prop));
        // The radii add up to 1.48. At 2.4 the rings are far apart, while at 1.9 the gap is .42
        // and the pickup is taken.
        fight.m_PropMgr.AddAppointProp(hero.Node.Position + new Vector3(2.4f, 0, 0), pickup);
        var near = fight.m_PropMgr.AddAppointProp(hero.Node.Position + new Vector3(0, 1.9f, 0), pickup);
        Seconds(.5f);
        Assert.Equal([near], taken);
    }

    [Fact]
    public void PickupsThatDropAtOnePlaceLieSideBySide()
    {
        var place = hero.Node.Position + new Vector3(4, 0, 0);
        // The first one keeps the exact place, and only those after it have to give way.
        Assert.Equal(place, Drop(place)[0].Position);
    }

    /// <summary>The hero would have to look for what fell beside him.</summary>
    [Fact]
    public void NoPickupDropsBehindAWallBecauseItsPlaceIsTaken()
    {
        var beside = new Vector3(1.3f, 0, 0);
        // Searches a grid of 40 by 40 points, from -20 to 19 on both axes, for places where the
        // spot 1.3 to the right is free but a wall stands between. Those are the places where
        // giving way could go wrong.
        var places = Enumerable
            .Range(0, 40 * 40)
            .Select(i => new Vector3(i % 40 - 20, i / 40 - 20, 0))
            .Where(place => IsOpen(place) && IsOpen(place + beside) && !HasStraightWay(place, place + beside))
            .ToList();
        // Without such places the loop below would check nothing.
        Assert.NotEmpty(places);
        foreach (var place in places)
        {
            var dropped = Drop(place);
            Assert.All(dropped, one => Assert.True(HasStraightWay(place, one.Position)));
            // Cleared, so that the next place begins without neighbours.
            dropped.ForEach(fight.m_PropMgr.RemoveProp);
        }

        static bool HasStraightWay(Vector3 from, Vector3 to) => NavGrid.HasStraightWay(from.AsVector2(), to.AsVector2());
        // A point is open if the nearest point that the hero can reach is the point itself.
        bool IsOpen(Vector3 place) => NavGrid.NearestReachable(place.AsVector2(), hero.Node.Position.AsVector2()) == place.AsVector2();
    }

    /// <summary>
    /// Drops three different pickups on one place and demands 1.28 between them, which is twice the
    /// ring's radius of .64.
    /// </summary>
    List<Node> Drop(Vector3 place)
    {
        List<Node> dropped = [.. new[] { "ShotGunProp", "FireSpeedProp", "CureProp" }.Select(pickup => fight.m_PropMgr.AddAppointProp(place, pickup))];
        AssertApart(dropped, 1.28f);
        return dropped;
    }

    static void AssertApart(IReadOnlyList<Node> pickups, float least) =>
        Assert.All(pickups, one => Assert.DoesNotContain(pickups, other => other != one && Vector3.Distance(one.Position, other.Position) < least));

    /// <summary>Some are thrown while others are still in the air.</summary>
    [Fact]
    public void ThrownPickupsLieSideBySideToo()
    {
        for (int i = 0; i < 10; i++)
        {
            // The wait is part of the loop's step, so .3 seconds pass after each throw and the
            // next one starts while the last still flies.
            for (int j = 0; j < 3; j++, Seconds(.3f))
                fight.m_PropMgr.AddAppointProp(hero.Node.Position + new Vector3(0, 14, 0), "greenChipProp");
            Seconds(.7f);
            AssertApart(fight.m_PropMgr.GetProps(), .65f);
            // Each of the ten rounds begins with empty ground.
            fight.m_PropMgr.Destroy();
        }
    }

    [Fact]
    public void WhatAJunkPileHoldsLiesSideBySide()
    {
        const int finds = 6,
            someFind = 600003;
        fight.m_PropMgr.AddGargabe(hero.Node.Position);
        var pile = fight.m_PropMgr.GetLastProp()!;
        (pile.Get<GarbageProp>()!.m_DropId, pile.Get<GarbageProp>()!.m_DropTimes) = (someFind, finds);
        // The pile begins to move when it is set off by the hero, who stands on it. Waiting for
        // that keeps him there just long enough.
        for (var place = pile.Position; pile.Position == place; Steps(1)) { }
        hero.Node.Position += new Vector3(0, 9, 0); // he would take some of them
        Seconds(.6f);
        // The number also shows that the pile itself is gone, since it would count as one more.
        Assert.Equal(finds, fight.m_PropMgr.GetProps().Count);
        AssertApart(fight.m_PropMgr.GetProps(), .65f);
    }

    [Fact]
    public void FindsOutsideThePictureAreThrownToHimAndAtTheVictoryHeGetsAllThatLieAbout()
    {
        // Both fall about 14 away from him, outside the picture. Only the wood comes to him, and
        // the heart stays where it fell.
        var (find, heart) = (Drop("Camp_wood", -14), Drop("CureProp", -14));
        Seconds(1);
        Assert.InRange(Distance(find), 1.5f, 5);
        Assert.True(Distance(heart) > 10);

        // These lie 9 away and within the picture. They show which pickups the victory collects
        // and which it leaves.
        var car = Drop("CarProp", 9);
        Drop("Camp_iron", 9);
        Seconds(1);
        Assert.True(Distance(fight.m_PropMgr.GetLastProp()!) > 7); // it isn't moved, because it is on screen
        Assert.Equal(0, Data.GetDropResCount("iron") + Data.GetDropResCount("wood"));
        fight.GameWin();
        Drop("Camp_water", -6); // by one who falls after the win
        Seconds(1.5f);
        Assert.All(new[] { "iron", "wood", "water" }, name => Assert.True(Data.GetDropResCount(name) > 0, name));
        Assert.False(heart.IsAlive()); // or he would think that he has missed something
        Assert.True(car.IsAlive());

        // The direction has a length of about 1, as .5 and .87 are the sides of a right triangle,
        // so up is nearly the distance. A negative value drops below him.
        Node Drop(string pickup, float up) => fight.m_PropMgr.AddAppointProp(hero.Node.Position + new Vector3(up / 2, up * .87f, 0), pickup);
        float Distance(Node prop) => Vector3.Distance(prop.Position, hero.Node.Position);
    }

    [Fact]
    public void APickupBlinksBeforeItDisappears()
    {
        var heart = fight.m_PropMgr.AddAppointProp(hero.Node.Position + new Vector3(0, 4, 0), "CureProp");
        Seconds(.5f);
        var shape = heart.GetBelow<Model>()!.Node;
        // Advances to 4.5 seconds before the end, and up to there it must not blink at all.
        Assert.Equal(0, Blinks(heart.Get<TimedProp>()!.SecondsLeft - 4.5f));
        Assert.InRange(Blinks(4), 5, 15);
        // Waits for a moment in which it is hidden, because the pause has to show it again.
        while (shape.ActiveInScene)
            Steps(1);
        fight.Pause(this);
        Steps(2);
        Assert.True(shape.ActiveInScene);
        fight.Resume(this);
        Seconds(1);
        Assert.False(heart.IsAlive());

        // Counts the changes from visible to hidden, frame by frame, and lets the given time pass
        // meanwhile.
        int Blinks(float seconds)
        {
            int blinks = 0;
            for (float left = seconds; left > 0; left -= Frame)
            {
                bool seen = shape.ActiveInScene;
                Steps(1);
                if (seen && !shape.ActiveInScene)
                    blinks++;
            }
            return blinks;
        }
    }

    [Fact]
    public void APowerUpIsTakenOnceAndWorks()
    {
        General.mg.gSystemMgr.m_SkillMgr.SetSkillLevel(GameConstVal.SExBuffTime, 20);
        // The pickup is made and its plain duration read in one step. It lies at his feet, as the
        // heart does.
        float shown = 0,
            plain = fight.m_PropMgr.AddAppointProp(hero.Node.Position, "FireSpeedProp").Get<BuffProp>()!.EffectTime;
        Events.AddFightUICountItem.Listen((_, _, seconds) => shown = seconds);
        fight.m_PropMgr.AddAppointProp(hero.Node.Position, "CureProp");
        int heard = 0;
        Events.GainProp.Listen((_, _) => heard++);
        Seconds(.3f);
        Assert.Equal(1, heard); // there is nothing to heal
        Assert.True(Buffs.CheckHasBuff(BuffType.FireSpeed));
        Assert.Equal(1.6f * plain, shown, .01f); // by the hero's skill
        // The heart was left alone at full health. Now he needs it, and he must get it without
        // stepping off and on again.
        hero.OnHitted(1); // while he stands on the heart
        Seconds(.3f);
        Assert.Equal(2, heard);
        Assert.Equal(Data.GetMaxHp(), Data.GetHp());
        Seconds(2);
        Assert.Null(fight.m_PropMgr.GetLastProp());
    }

    /// <summary>The first stage with another value in this column.</summary>
    static PassItem Stage(string column, string cell)
    {
        // Reads the header and the first row of the real table, so the stage keeps its other
        // values.
        string[] lines = [.. File.ReadLines(Path.Combine(TemplateHelper.Folder, "Pass.csv")).Take(2)];
        var cells = lines[1].Split(',');
        // Empties the columns that plan drops, so that only the one under test can bring
        // something.
        foreach (string other in new[] { "chipParam", "sourceParam", "stepUpFallParam", "garbageFallTimes" })
            cells[Array.IndexOf(lines[0].Split(','), other)] = other == "garbageFallTimes" ? "0" : "";
        cells[Array.IndexOf(lines[0].Split(','), column)] = cell;
        string folder = Directory.CreateTempSubdirectory("vornic").FullName;
        // The changed row goes through a file in a temporary folder, because the table is read
        // from a folder. The folder is deleted once the row has been read.
        File.WriteAllLines(Path.Combine(folder, "Pass.csv"), [lines[0], string.Join(',', cells)]);
        var stage = new Pass(TableFile.From(folder, "Pass")).items[0];
        Directory.Delete(folder, recursive: true);
        return stage;
    }

    // This drop always contains something that stays on the ground.
    const int Surely = 300103;

    /// <summary>
    /// Advances the fight's timers in half seconds without running frames, and counts the different
    /// pickups seen as the latest. At most one for each half second is noticed. The action runs
    /// before the timers of its step.
    /// </summary>
    int DropsIn(float seconds, Action<float>? meanwhile = null)
    {
        var seen = new HashSet<Node>();
        for (float t = 0; t < seconds; t += .5f)
        {
            meanwhile?.Invoke(t);
            fight.GetTimerMgr().Update(.5f);
            if (fight.m_PropMgr.GetLastProp() is { } prop)
                seen.Add(prop);
        }
        return seen.Count;
    }

    [Fact]
    public void WhoFallsDropsOneThingAtTheMost()
    {
        int before = fight.m_PropMgr.GetProps().Count;
        // Both entries are certain, but the first that falls ends the list.
        fight.m_PropMgr.AddProp(new(100, 100, 0), [Surely, Surely], fight.GetPassData());
        Assert.Equal(before + 1, fight.m_PropMgr.GetProps().Count);
    }

    [Theory, InlineData("300103;4", 4), InlineData("300103;1", 1), InlineData("300103;0", 0), InlineData("300103", 0)]
    public void FindsAreSpreadOverTheStageAndNoneIsLost(string plan, int expected)
    {
        fight.m_TaskModeMgr.GetAllTaskMode().Clear();
        fight.GetTimerMgr().Destroy(); // the stage's own schedule
        // The plan is a drop and its number, parted by a semicolon. Without a number nothing is
        // planned.
        new PassResDropMgr().InitNormal(Stage("sourceParam", plan));
        void Free(bool free)
        {
            foreach (var place in fight.m_BornNodes)
                place.m_RealOutMap = free;
        }
        Free(false);
        // As long as no place is free, nothing may fall. What was due in these 60 seconds must be
        // made up for later, so the full number is expected afterwards.
        Assert.Equal(0, DropsIn(60));
        Free(true);
        Assert.Equal(expected, DropsIn(400));
    }

    [Fact]
    public void InTheChallengeOnlyMonstersDropAndNoMoreThanPlanned()
    {
        fight.GetTimerMgr().Destroy();
        var drops = new PassResDropMgr();
        drops.InitChallenge(Stage("sourceParam", $"{Surely};20"));
        // Time alone brings nothing here, in contrast to the normal stage.
        Assert.Equal(0, DropsIn(160));
        int kills = 0;
        // 30 seconds are 60 steps and so 60 kills, of which just the planned 20 drop something.
        Assert.Equal(
            20,
            DropsIn(
                30,
                _ =>
                {
                    drops.AddPropByMonster(2, default);
                    kills++;
                }
            )
        ); // with 20 of them it is certain
        Assert.Equal(60, kills);
    }

    // ---- effects ----

    [Fact]
    public void EffectsAreUsedAgainButNeverDeadOnes()
    {
        var pool = General.mg.gGameCtrl.EffectCache;
        const string name = EffectConfig.Ak47_Hit;
        var first = pool.GetEffect(name);
        var second = pool.GetEffect(name, 2, true);
        // Two are in use and the limit is 2. With true as the last argument the request gets
        // nothing, with false it gets the first one again.
        Assert.Null(pool.GetEffect(name, 2, true));
        Assert.Same(first, pool.GetEffect(name, 2, false));
        // Stopping twice must put the effect back only once, or two users would get the same one.
        first.ForceStop();
        first.ForceStop();
        Assert.Same(first, pool.GetEffect(name));
        Assert.NotSame(first, pool.GetEffect(name));
        // One effect is destroyed while it waits in the pool, the other while it is in use. The
        // pool must pass over both and hand out a living one.
        first.ForceStop();
        first.Node.Destroy();
        second!.Node.Destroy();
        Assert.True(pool.GetEffect(name).IsAlive());
    }
}
