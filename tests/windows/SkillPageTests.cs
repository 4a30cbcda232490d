/*
 * Buys skills both by calling SkillRaise directly and by tapping the skill page, and checks
 * levels, steps, the count of upgrades and the money left. The direct tests put a skill into a
 * given state with Set, hand out an exact sum and compare everything after one purchase. The
 * roulette tests use DrawsBeforeAHeart to place the count just short of the first heart, then
 * follow the light frame by frame, leave the page or restart in the middle of a spin. The last
 * test carries a bought skill into a fight and measures the gun's damage.
 */
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>Buying the hero's skills, singly and with the roulette.</summary>
public class SkillPageTests : AtTheCounter
{
    const string Attack = GameConstVal.SExAtk,
        Hearts = GameConstVal.SExHp;
    const int Diamond = SpecialItemIdConstVal.DIAMOND;

    public SkillPageTests()
    {
        Tools.Screens.SkipGuide();
        DevCommands.SetStage(100006);
    }

    static SkillMgr Skills => Profile.m_SkillMgr;
    /// <summary>
    /// Evaluated anew at each use, so sums over it read the current levels. Hearts are left out
    /// because they come from the count of upgrades and not from the draw.
    /// </summary>
    static IEnumerable<SkillItem> Drawn => TemplateHelper.SkillData.items.Where(skill => !skill.IsHp());

    static SkillItem Skill(string id) => TemplateHelper.SkillData.Get(id)!;

    static void DrawsBeforeAHeart(int draws)
    {
        // The heart arrives when the count passes the threshold. For a threshold T and 3 draws the
        // count starts at T - 2 and reaches T + 1 with the third.
        Skills.m_Data.times = SkillRaise.HpThresholds[0] + 1 - draws;
        DevCommands.Grant(SpecialItemIdConstVal.EXP, 1000); // the hero can buy as many skills as he has levels
    }

    static void Set(string id, int level, int step)
    {
        Skills.SetSkillLevel(id, level);
        Skills.SetSkillStep(id, step);
    }

    /// <summary>
    /// The numbers are level and step before, level and step after, and the count of upgrades
    /// after. At level 5 a purchase first raises the step and only the next one the level; hearts
    /// leave the count at 0.
    /// </summary>
    [Theory]
    [InlineData(Attack, 0, 0, 1, 0, 1), InlineData(Attack, 4, 0, 5, 0, 1)]
    [InlineData(Attack, 5, 0, 5, 1, 0)] // a step isn't counted as an upgrade
    [InlineData(Attack, 5, 1, 6, 1, 1), InlineData(Attack, 29, 5, 30, 5, 1)]
    [InlineData(Hearts, 0, 0, 1, 0, 0), InlineData(Hearts, 3, 0, 4, 0, 0)]
    public void AChosenSkillCostsItsPriceOrNothing(string id, int level, int step, int newLevel, int newStep, int times)
    {
        Set(id, level, step);
        double price = SkillRaise.Price(Skill(id))!.num;
        // One diamond short must change nothing, and the exact price must be enough and leave
        // zero.
        Own(Diamond, price - 1);
        Assert.Null(SkillRaise.BuyOne(Skill(id)));
        Assert.Equal((level, step, 0, price - 1), (Skill(id).Level(), Skill(id).Step(), Skills.GetTimes(), Items.GetItem(Diamond)));
        Own(Diamond, price);
        Assert.NotNull(SkillRaise.BuyOne(Skill(id)));
        Assert.Equal((newLevel, newStep, times, 0), (Skill(id).Level(), Skill(id).Step(), Skills.GetTimes(), Items.GetItem(Diamond)));
    }

    [Theory, InlineData(Attack, 30, 5), InlineData(Hearts, 4, 0)]
    public void ASkillAtItsTopTakesNothing(string id, int level, int step)
    {
        Set(id, level, step);
        double before = Items.GetItem(Diamond);
        Assert.Null(SkillRaise.BuyOne(Skill(id)));
        Assert.Equal((level, step, before), (Skill(id).Level(), Skill(id).Step(), Items.GetItem(Diamond)));
    }

    /// <summary>All skills have the same level, so that it doesn't matter which one is drawn.</summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 1, 0), InlineData(5, 0, 0, 0, 0, 1)]
    [InlineData(0, 0, 0, -1, 0, 0)] // one coin too few
    [InlineData(0, 0, 4, 900, 0, 0)] // the hero's level allows no more
    [InlineData(30, 5, 0, 900, 0, 0)] // there is no further step
    public void ADrawCostsItsPriceOrNothing(int level, int step, int times, double spare, int levels, int steps)
    {
        // One draw raises a single skill, so the differences summed over all skills show 1 level
        // or 1 step, whichever was drawn.
        foreach (var skill in Drawn)
            Set(skill.id, level, step);
        Skills.m_Data.times = times;
        double price = Skills.GetSkillUpdateItem()!.num;
        // A spare of -1 makes money the reason for the refusal; a spare of 900 rules money out, so
        // that the hero's level or the skills' top must be the reason.
        Own(SpecialItemIdConstVal.GOLD, price + spare);
        bool bought = SkillRaise.BuyRandom() != null;
        Assert.Equal((levels, steps, times + levels), (Drawn.Sum(s => s.Level() - level), Drawn.Sum(s => s.Step() - step), Skills.GetTimes()));
        Assert.Equal((levels + steps > 0, bought ? spare : price + spare), (bought, Gold));
    }

    [Fact]
    public void AtTheHerosLastLevelDrawsAreNotLimited()
    {
        // The count already equals the last ration, which would stop a hero of a lower level. The
        // experience granted below lifts him to the last level, where the draw must still succeed.
        Skills.m_Data.times = BaseAttrMgr.LastLevel;
        Assert.Equal((true, BaseAttrMgr.LastLevel), (SkillRaise.IsRationed, SkillRaise.NextRation));
        DevCommands.Grant(SpecialItemIdConstVal.EXP, 1e9);
        Own(SpecialItemIdConstVal.GOLD, Skills.GetSkillUpdateItem()!.num);
        Assert.NotNull(SkillRaise.BuyRandom());
    }

    [Fact]
    public void TheLightStopsOnWhatWasDrawnAndGivesNothingAwayBefore()
    {
        DrawsBeforeAHeart(3);
        var page = Turn<SkillUI>(CommonUI.SkillPage);
        var cells = page.Node.GetAll<SkillUI_item>();
        for (int round = 1; round <= 3; round++)
        {
            // The levels are copied as numbers, so the skill that rose can be picked out right
            // after the tap. It is granted at once; only the page holds the result back.
            var before = Drawn.ToDictionary(skill => skill, skill => skill.Level());
            Tap(page.m_UpBtn);
            var pick = Drawn.Single(skill => skill.Level() > before[skill]);
            var cell = cells.Single(cell => cell.Location == pick.location);
            int frames = 0;
            // While the light runs, the cell must go on showing the old level and the button must
            // stay dead. The frames counted here give the length of the spin, about 5 seconds.
            for (; page.IsSpinning; frames++, Steps(1))
                Assert.True(IsBlocked && !page.m_UpBtn.IsClickable && cell.m_lvTxt.Content == $"{before[pick]}");
            Assert.InRange(frames * Frame, 4.7, 5.3);
            Assert.Same(cell, cells.Single(cell => cell.IsLit));
            Seconds(2);
            Assert.False(IsBlocked);
            Assert.Equal($"{pick.Level()}", cell.m_lvTxt.Content);
            // A skill learned for the first time opens a window of its own, which would cover the
            // button in the next round.
            if (before[pick] == 0)
                Tap(Window<SkillUp_UI>(Wndid.SkillUpUI).m_CloseBtn);
        }
        Assert.Equal(1, Skill(Hearts).Level()); // the third upgrade adds a heart
    }

    [Fact]
    public void ANewSkillIsSeenAlsoByWhoGoesOnTappingTheButton()
    {
        DrawsBeforeAHeart(3);
        var button = Widgets.GetCenterOnScreen(Turn<SkillUI>(CommonUI.SkillPage).m_UpBtn.Node);
        int shown = 0;
        // The finger goes down every 12 frames and stays for 2, which makes 20 taps in 240 frames.
        // The window must survive them for at least 20 frames in all; the upper bound is only the
        // length of the loop.
        for (int frame = 0; frame < 240; frame++)
        {
            if (frame % 12 == 0)
                Input.PutFinger(0, button);
            else if (frame % 12 == 2)
                Input.LiftFinger(0);
            Steps(1);
            shown += UIManager.Instance.CheckPanelExit(Wndid.SkillUpUI) ? 1 : 0;
        }
        Assert.InRange(shown, 20, 240);
    }

    [Fact]
    public void ARouletteThatIsCutOffBlocksNothingAndLosesNothing()
    {
        DrawsBeforeAHeart(1);
        // The price is taken off before the tap because the count of upgrades, and with it the
        // next price, changes on purchase. It is read again for the second draw.
        double left = Gold - Skills.GetSkillUpdateItem()!.num;
        Tap(Turn<SkillUI>(CommonUI.SkillPage).m_UpBtn);
        Seconds(2);
        Turn<MainUi>(CommonUI.MainPage);
        Assert.False(IsBlocked);
        var page = Turn<SkillUI>(CommonUI.SkillPage);
        Assert.DoesNotContain(page.Node.GetAll<SkillUI_item>(), cell => cell.IsLit);
        Assert.Equal((1, 1, left), (Drawn.Sum(skill => skill.Level()), Skill(Hearts).Level(), Gold));

        left -= Skills.GetSkillUpdateItem()!.num;
        Tap(page.m_UpBtn);
        Seconds(2);
        Assert.True(page.IsSpinning);
        Restart();
        // The count began at the threshold and two draws were made, so the one cut off by the
        // restart was kept and paid for as well.
        Assert.Equal((2, SkillRaise.HpThresholds[0] + 2, left), (Drawn.Sum(skill => skill.Level()), Skills.GetTimes(), Gold));
    }

    [Fact]
    public void ASkillThatWasLearnedActsInTheNextFight()
    {
        // The first fight gives the damage without the skill, to be multiplied by the skill's
        // value at level 1, step 0.
        double plain = EnterFight().m_WeaponMgr.GetFirstGun().GetBaseDamage();
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Seconds(2);
        var page = Turn<SkillUI>(CommonUI.SkillPage);
        Tap(page.Node.GetAll<SkillUI_item>().Single(cell => cell.Location == Skill(Attack).location).Get<Button>()!);
        Tap(page.Node.GetAll<SkillUI_tip>().Single().m_Btn);
        Seconds(1.5f);
        Tap(Window<SkillUp_UI>(Wndid.SkillUpUI).m_CloseBtn);
        Assert.Equal(plain * SkillMgr.ValueAt(Attack, 1, 0), EnterFight().m_WeaponMgr.GetFirstGun().GetBaseDamage(), .001);
    }
}
