/*
 * Tests the shop that opens in the middle of a fight and sells skills, guns, pets and vehicles for
 * medals. Begin sets stage and purse before it enters the fight, Open taps the cart and makes sure
 * that time stands still, and Tap puts fingers on the offers. IsAtWork then reads from the hero
 * whether the bought thing has its effect. Tests that are only about the effect skip the window
 * and hand the skill to ShopSkills directly.
 */
using Vornic.Data;
using Vornic.DataMgr;
using Vornic.Weapon;

namespace Vornic.Tests;

public sealed class FightShopTests : ProvingGround
{
    /// <summary>
    /// Null while the shop is closed, which is how the tests see that a purchase has closed it.
    /// </summary>
    static ShopGamingUI? Shop => UIManager.Instance.GetOpenPanelCompent<ShopGamingUI>(Wndid.ShopGamingUI);
    static double Medals => GameItemFactory.GetInstance().GetItem(SpecialItemIdConstVal.MDT);

    static List<FightUI_Itemtime> Countdowns => UIManager.Instance.GetOpenPanelCompent<FightUI>(Wndid.FightPanel)!.Node.GetAll<FightUI_Itemtime>();

    static List<string> Messages => General.gameRoot.GetAll<FightPlotUI_FightPlotUIItem>().ConvertAll(line => line.Plottxt.Content);

    /// <summary>
    /// The offer behind the Prop1 cell; replacing its GamingDataItem changes what that cell sells.
    /// </summary>
    ShopGamingInfo FirstOffer => scene.GetShopGamingInfo()[0];

    void Begin(double medals = 100)
    {
        DevCommands.SetStage(100007);
        Profile.m_AttrMgr.SetMDT(medals);
        Enter();
        Seconds(.5f);
    }

    ShopGamingUI Open()
    {
        Tap(UIManager.Instance.GetOpenPanelCompent<FightUI>(Wndid.FightPanel)!.m_gameShop);
        Seconds(.5f);
        Assert.Equal(0, BaseScene.TimeScale);
        return Shop!;
    }

    /// <summary>Taps all these buttons in the same frame.</summary>
    void Tap(params Node[] buttons)
    {
        // Every entry gets a finger of its own, counted from 1, so naming a button twice puts two
        // fingers on it. All are down before the first step, so the game meets them in one frame.
        foreach (var (finger, button) in buttons.Index())
            Input.PutFinger(finger + 1, Widgets.GetCenterOnScreen(button));
        Steps(1);
        foreach (var (finger, _) in buttons.Index())
            Input.LiftFinger(finger + 1);
        Steps(2);
    }

    /// <summary>
    /// Healing shows only as health above 1, so a test must set it to 1 first. A turret counts once
    /// it is born, not when its node appears. A gun must be the first one in hand, of super quality
    /// and named with the suffix: "weapon_laser" becomes "weapon_laser_s".
    /// </summary>
    bool IsAtWork(Shop_gaming_dataItem skill) =>
        (ShopSkillType)skill.SkillType switch
        {
            ShopSkillType.Heal => Hero.m_PlayerData.GetHp() > 1,
            ShopSkillType.Buff => Hero.m_BuffMgr.CheckHasBuff(Enum.Parse<BuffType>(skill.skillId)),
            ShopSkillType.Turret => General.bulletLayer.Find(skill.skillId)?.Get<S_FireTurret>() is { m_Borned: true },
            ShopSkillType.Pet => Hero.m_PetMgr.GetSecondCurPet()?.Name == skill.skillId,
            ShopSkillType.Vehicle => Hero.m_Carrier.HasCarrier(),
            _ => Hero.m_WeaponMgr.m_FirstGun is MainGun { m_RealWpnQuality: MainGun.SuperQuality } gun && gun.Node.Name == skill.skillId + "_s",
        };

    [Fact]
    public void EveryOfferTakesItsPriceOnceWorksForItsTimeAndGivesThePauseBack()
    {
        // Each skill gets a fresh fight, so neither medals nor effects carry over from the one
        // before.
        foreach (int id in TemplateHelper.ShopGamingConfig.items.SelectMany(row => row.skillIds).ToList())
        {
            Begin();
            var skill = FirstOffer.GamingDataItem = TemplateHelper.ShopGamingDataConfig.Get(id)!;
            Hero.m_PlayerData.SetHp(1);
            // Without this, protection left from the start of the fight would hide whether the
            // purchase protects him.
            Hero.m_PlayerData.SetProtectTime(0);
            Assert.False(IsAtWork(skill));
            Assert.Empty(Countdowns);
            var cell = Open().Prop1.Node;
            // Two fingers on one cell in the same frame: the price may be taken only once, the
            // shop closes and time runs again.
            Tap(cell, cell);
            Assert.Equal((100 - FirstOffer.Cost, null, 1), (Medals, Shop, BaseScene.TimeScale));
            ShopSkills.Protect(Hero); // as if he had bought something else
            Seconds(2);
            Assert.True(IsAtWork(skill) && !Hero.m_PlayerData.CanBeHitted(), skill.skillId);
            Assert.Equal(skill.keepTime > 0 ? 1 : 0, Countdowns.Count);
            Seconds(2);
            // Four seconds after the purchase the protection has run out, except with MoveSpeed,
            // where it lasts on.
            Assert.Equal(skill.skillId != "MoveSpeed", Hero.m_PlayerData.CanBeHitted());

            // The offer is used up, so this tap costs nothing and leaves the shop open. That is
            // why it has to be closed by its button.
            Tap(Open().Prop1.Node);
            Tap(Shop!.Close.Node);
            Assert.Equal((100 - FirstOffer.Cost, 1), (Medals, BaseScene.TimeScale));

            // Pickups don't end a bought effect early.
            foreach (string found in (string[])["ShieldProp", "FireSpeedProp", "AtkProp", "FireCountTimesProp", "MGProp", "ManiacProp", "RobotProp"])
                scene.m_PropMgr.AddAppointProp(Hero.Node.Position, found);
            // Four seconds have passed already. With a keepTime of 20 the effect is checked at
            // about 18 seconds, where it must still work, and again at about 24, where it must be
            // over. Time in the shop doesn't count, as the fight stands still there.
            Seconds(skill.keepTime - 6);
            Assert.True(IsAtWork(skill), skill.skillId);
            Seconds(6);
            // A keepTime of 0 marks a lasting effect such as healing, which is still there at the
            // end.
            Assert.Equal(skill.keepTime == 0, IsAtWork(skill));
        }
    }

    [Fact]
    public void AParkedCarWaitsUntilABoughtGunIsUsedUp()
    {
        Begin();
        var gun = TemplateHelper.ShopGamingDataConfig.items.First(row => row.SkillType == (int)ShopSkillType.Weapon);
        ShopSkills.AddShopSkill(gun, Hero);
        scene.m_PropMgr.AddAppointProp(Hero.Node.Position, nameof(GameProp.CarProp));
        // One second before the gun runs out he is still on foot; one second after it he sits in
        // the car.
        Seconds(gun.keepTime - 1);
        Assert.False(Hero.m_Carrier.HasCarrier());
        Seconds(2);
        Assert.True(Hero.m_Carrier.HasCarrier());
    }

    [Fact]
    public void TheUnhurtAreSoldNoHearts()
    {
        Begin();
        Tap(Open().Prop1.Node);
        // At full health the tap takes no medals, the shop stays open and the cell's button is
        // hidden.
        Assert.Equal((100, false), (Medals, Shop!.Prop1.Node.Find("btn")!.Active));
    }

    [Theory]
    [InlineData("Prop1", "Prop2")]
    [InlineData("Prop3", "Close")]
    [InlineData("Close", "Prop4")]
    public void TwoFingersBuyOneThingAtMostAndEndNoOtherPause(string one, string other)
    {
        Begin();
        var buttons = Open().Node.GetAll<Button>().Select(button => button.Node).ToList();
        // A second pause, held by the test. The shop may give back only its own, so time must stay
        // at 0 until the test resumes.
        scene.Pause(this);
        Tap(buttons.Find(node => node.Name == one)!, buttons.Find(node => node.Name == other)!);
        Assert.InRange(scene.GetShopGamingInfo().Sum(offer => offer.UseTimes), 0, 1);
        // Holds whichever finger wins: without a purchase the sum is 0 and all 100 medals remain.
        Assert.Equal(100 - scene.GetShopGamingInfo().Sum(offer => offer.UseTimes * offer.Cost), Medals);
        Assert.Equal((null, 0), (Shop, BaseScene.TimeScale));
        scene.Resume(this);
        Assert.Equal(1, BaseScene.TimeScale);
    }

    /// <summary>A purchase closes the shop, and who taps the close button all the same must not open it again.</summary>
    [Fact]
    public void NothingOfTheCloseButtonLiesOverTheCart()
    {
        Begin();
        var close = Open().Node.GetAll<Button>().Find(button => button.Node.Name == "Close")!;
        var middle = Widgets.GetCenterOnScreen(close.Node);
        // Collects the points on the vertical line through the button's middle where the button is
        // what a finger would touch. This has to happen while the shop is still open.
        Vector2[] places = [.. Enumerable.Range(0, Screen.Height).Select(y => middle with { Y = y }).Where(at => Touched(at) == close)];
        Tap(close.Node);
        Assert.Null(Shop);
        // Without any points the check after this one would pass without testing anything.
        Assert.NotEmpty(places);
        Assert.DoesNotContain(UIManager.Instance.GetOpenPanelCompent<FightUI>(Wndid.FightPanel)!.m_gameShop.Get<Button>(), places.Select(Touched));

        static Button? Touched(Vector2 at)
        {
            List<Node> hit = [];
            Widgets.HitTest(at, hit);
            return hit.FirstOrDefault()?.GetAbove<Button>();
        }
    }

    [Fact]
    public void WhatHeBuysAtTheWheelWorksOnceHeIsOut()
    {
        Begin();
        // Takes one long-lasting skill of each type, so that none can run out before the checks
        // below.
        var bought = TemplateHelper.ShopGamingDataConfig.items.Where(row => row.keepTime > 20).DistinctBy(row => row.SkillType).ToList();
        Hero.SetCarrier(ResManager.Instance.LoadGameObject(CarrieMgr.PathOf("Car_002")), 5, 6, 1);
        bought.ForEach(skill => ShopSkills.AddShopSkill(skill, Hero));
        // The ride lasts 5 seconds, so he has been out for about one when the effects are checked.
        Seconds(6);
        Assert.All(bought, skill => Assert.True(IsAtWork(skill), skill.skillId));
        Crowd(4, 4);
        // Having the gun is not enough: with enemies around it must also be switched on.
        Assert.True(Within(2, () => Hero.m_WeaponMgr.m_FirstGun.Enabled));
    }

    [Theory]
    [InlineData("MoveSpeed")]
    [InlineData("Atk")]
    [InlineData("weapon_patriot")]
    public void WhatOnlyHelpsOnFootIsNotUsedUpAtTheWheel(string bought)
    {
        const float ride = 9;
        Begin();
        var skill = TemplateHelper.ShopGamingDataConfig.items.First(row => row.skillId == bought);
        Hero.SetCarrier(ResManager.Instance.LoadGameObject(CarrieMgr.PathOf("Car_002")), ride, 6, 1);
        ShopSkills.AddShopSkill(skill, Hero);
        // The skill's time starts only when the ride ends. With a keepTime of 20 it still works at
        // 9 + 19 = 28 seconds and is over at 30.
        Seconds(ride + skill.keepTime - 1);
        Assert.True(IsAtWork(skill));
        Assert.Single(Countdowns);
        Seconds(2);
        Assert.False(IsAtWork(skill));
        Assert.Empty(Countdowns);
    }

    [Fact]
    public void TheCountdownOfWhatHeHadFoundMakesWayForThatOfWhatHeBuys()
    {
        Begin();
        int shown = 1;
        foreach (
            var (kind, slot, item) in ((ShopSkillType, string, string)[])
                [(ShopSkillType.Pet, "Pet", "Maniac"), (ShopSkillType.Weapon, "Weapon", "weapon_laser")]
        )
        {
            // Puts up the countdown of a found item in the slot that the purchase will use.
            Events.AddFightUICountItem.Send(slot, item, 20);
            Assert.Equal(shown, Countdowns.Count);
            ShopSkills.AddShopSkill(TemplateHelper.ShopGamingDataConfig.items.First(row => row.SkillType == (int)kind), Hero);
            // The purchase replaces that countdown, so the number stays the same: 1 and 1 for the
            // pet, then 2 and 2 with the gun. The old value is compared before it is raised.
            Assert.Equal(shown++, Countdowns.Count);
        }
    }

    [Fact]
    public void WhoCannotPayGetsNothingAndStaysInTheShop()
    {
        Begin(medals: 1);
        Hero.m_PlayerData.SetHp(1);
        List<int> tips = [];
        Events.ShowGameTipsByIDAndParam.Listen((tip, _) => tips.Add(tip));
        var offer = Open().Prop1.Node;
        Assert.Equal(ColorUtil.GetTextColor(isRed: true).Color, offer.Find("btn/costBox/num")!.Get<Text>()!.Color);
        Tap(offer);
        Tap(Shop!.CampRescue.Node);
        // One tip for the offer and one for the rescue, each refused for want of medals. Time is
        // still 0 below because the shop stays open.
        Assert.Equal([1002, 4964], tips);
        Assert.Equal((1, 0, 0), (Medals, FirstOffer.UseTimes, BaseScene.TimeScale));
    }

    /// <summary>
    /// A heart more and a win must each end the alarm within a single frame.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheAlarmOfTheLastHeartEndsWithAHeartOrAWin(bool won)
    {
        Begin();
        Hero.m_PlayerData.SetHp(1);
        Steps(1);
        Assert.True(Alarm());
        if (won)
            scene.GameWin();
        else
            Hero.m_PlayerData.AddHp(1);
        Steps(1);
        Assert.False(Alarm());

        static bool Alarm() => UIManager.Instance.GetOpenPanelCompent<FightUI>(Wndid.FightPanel)!.danger.Node.Active;
    }

    [Fact]
    public void AtTheWinOnlyTheLastWordsStay()
    {
        Begin();
        Hero.m_PlayerData.SetHp(1);
        Seconds(1);
        // Makes sure that the hint about the last heart is on show, so that the win has something
        // to clear away.
        Assert.NotEmpty(Messages);
        Events.ShowFightPlotByStr.Send("Done!");
        scene.GameWin();
        Seconds(.8f);
        Assert.Equal(["Done!"], Messages);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheHintAboutTheLastHeartLeavesWithAHeartOrForTheShop(bool healed)
    {
        Begin();
        Hero.m_PlayerData.SetHp(1);
        Seconds(1);
        Assert.Single(Messages);
        if (healed)
            Hero.m_PlayerData.AddHp(1);
        else
            Open();
        Seconds(.5f);
        Assert.Empty(Messages);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(500, true)]
    public void ALentGunIsAMatchForTheStage(double eliteHealth, bool raised)
    {
        Begin();
        scene.m_WaveMgr.m_PassHpParam = eliteHealth;
        var skill = TemplateHelper.ShopGamingDataConfig.items.First(row => row.SkillType == (int)ShopSkillType.Weapon);
        ShopSkills.AddShopSkill(skill, Hero);
        // The least damage is the elite's health times the skill's first incVal. With a health of
        // 1 the gun's own damage is above that and stays; with 500 it is lifted to exactly that
        // value.
        double damage = Hero.m_WeaponMgr.m_FirstGun.GetBaseDamage(),
            least = eliteHealth * skill.incVal[0];
        if (raised)
            Assert.Equal(least, damage, .01);
        else
            Assert.True(damage > least);
    }

    [Fact]
    public void TheRescueIsFreeOnceInAWhileAndDearerEachTimeBetween()
    {
        Begin(medals: 1000);
        Profile.m_MiscMgr.Rescue = 1;
        int[] prices = Config.Ints(ConfigKey.CAMP_GAMINGSKILLTAKEDIAMONDS);
        double coolDown = Config.Double(ConfigKey.CAMP_GAMINGSKILLDURTIME);
        // Camp time is added in milliseconds while the waiting time is in seconds. One second more
        // than the wait makes the first rescue free.
        DevCommands.AddCampTime((coolDown + 1) * 1000);
        // The first call is free, the next ones go through the price list, and after its end the
        // last price is asked again. Two prices a and b would give 0, a, b, b.
        Assert.Equal([0, .. prices, prices[^1]], Enumerable.Range(0, prices.Length + 2).Select(_ => Call()).ToList());

        // The waiting time ends while the window is open. It stands still while the player is away.
        Profile.m_MiscMgr.RescueSkillTime = Profile.m_CampNpcBhvrMgr.GetCampCurTime() - coolDown + 10;
        // Set so that all but 10 seconds of the wait have passed.
        Assert.Equal("0:10", Open().timeCountText.Content);
        World.SetFocus(false);
        Seconds(5);
        Assert.Equal("0:10", Shop!.timeCountText.Content);
        World.SetFocus(true);
        // Eleven seconds are more than the ten left, and they count although the shop has paused
        // the fight.
        Seconds(11);
        Assert.True(Shop!.CampFree.Active);
        Shop.TouchClose();
        Steps(1);
        // A free rescue starts the price list over, so the next one costs the first price and not
        // the last.
        Assert.Equal([0, prices[0]], [Call(), Call()]);

        // Buys one rescue and returns what it cost, after comparing the medals gone with the cost
        // on record. The time scale of 1 shows that the shop has let go of its pause.
        int Call()
        {
            double before = Medals;
            Tap(Open().CampRescue.Node);
            Assert.Equal((before - Medals, 1), (scene.m_SkillShopUseInfos[^1].Cost, BaseScene.TimeScale));
            return (int)(before - Medals);
        }
    }
}
