using static Vornic.Refusal;

namespace Vornic;

/// <summary>An upgrade of a skill that has been paid for and saved, with the skill's level and step before it.</summary>
public sealed record SkillGain(SkillItem Skill, int m_BeforeLv, int m_BeforeStep, bool IsStep)
{
    /// <summary>Whether the skill is new or has reached a new step.</summary>
    public bool IsMilestone => IsStep || m_BeforeLv == 0;
}

/// <summary>
/// Buys upgrades of the hero's skills: a chosen one for diamonds, or a random one for gold. The upgrade is saved at once, before any animation.
/// </summary>
[AsksForTips(CannotPayTip, TooLittleGoldTip, NothingToRaiseTip, AllBoughtTip, HighestTip)]
[AsksForTips(LevelTooLowTip, Places = 1)]
public static class SkillRaise
{
    public const int LevelTooLowTip = 3045,
        HighestTip = 4383;
    const int CannotPayTip = 1005,
        TooLittleGoldTip = 1006,
        NothingToRaiseTip = 3042,
        AllBoughtTip = 4177;

    static SkillMgr Skills => SystemMgr.Current.m_SkillMgr;
    static IReadOnlyList<SkillStepUpItem> Steps => TemplateHelper.SkillStepUpConfig.items;

    public static int Level(this SkillItem skill) => Skills.GetSkillLevel(skill.id);

    public static int Step(this SkillItem skill) => Skills.GetSkillStep(skill.id);

    /// <summary>Whether this is the skill for more hearts. It has no steps and is never drawn, but rises with the number of upgrades.</summary>
    public static bool IsHp(this SkillItem skill) => skill.id == GameConstVal.SExHp;

    public static int[] HpThresholds => Config.Ints(ConfigKey.HP_SKILL_SECURITY_AT_THE_END);

    public static bool HasNextLevel(this SkillItem skill) =>
        skill.Level() < (skill.IsHp() ? HpThresholds.Length : Steps[^1].maxLevel) && SkillMgr.Values(skill.Level() + 1, skill.id).Length > 0;

    public static bool IsStepDue(this SkillItem skill) => !skill.IsHp() && skill.Level() == Steps[skill.Step()].maxLevel && skill.Step() + 1 < Steps.Count;

    /// <summary>The skill's value at a level and step, as displayed.</summary>
    public static string Words(this SkillItem skill, int level, int step) =>
        SystemMgr.Current.m_PassMgr.GetParamStr(skill, SkillMgr.ValueAt(skill.id, level, step));

    // ---- a chosen skill ----

    /// <summary>The price of the skill's next level or step, or null if there is none.</summary>
    public static ItemDTO? Price(SkillItem skill)
    {
        if (!skill.HasNextLevel())
            return null;
        string column = skill.id + "_cost";
        int[]? cost =
            skill.Level() == 0 ? skill.active_cost
            : skill.IsStepDue() ? ReflectionUtil.GetValueByProperty<SkillStepUpItem, int[]>(column, Steps[skill.Step()])
            : ReflectionUtil.GetValueByProperty<Skill_dataItem, int[]>(column, TemplateHelper.SkillDataConfig.Get(skill.Level())!);
        return cost is [var item, var amount]
            ? new(item, amount, skill.IsStepDue() ? BehaviorTypeConstVal.OPT_SKILL_STEP_UP : BehaviorTypeConstVal.OPT_SKILL_LEVEL_UP)
            : null;
    }

    public static SkillGain? BuyOne(SkillItem skill)
    {
        var price = Price(skill);
        bool allowed = price == null ? Refuse(HighestTip) : price.IsPayable() || Refuse(CannotPayTip);
        return allowed ? Buy(skill, price!) : null;
    }

    // ---- a random skill ----

    static int m_LevelSkillTimes => Config.Int(ConfigKey.LEVEL_SKILL_TIMES);

    static int HeroLevel => SystemMgr.Current.m_AttrMgr.GetLevel();

    /// <summary>
    /// Whether the player has to reach a higher level before the next draw. Some draws are unlocked every few levels. At the last level there is no
    /// limit.
    /// </summary>
    public static bool IsRationed => HeroLevel < BaseAttrMgr.LastLevel && Skills.GetTimes() >= m_LevelSkillTimes * (HeroLevel / m_LevelSkillTimes);

    /// <summary>The hero's level that unlocks the next draws. Skills bought for diamonds count too, so there may have been more than he has levels.</summary>
    public static int NextRation => Math.Min(BaseAttrMgr.LastLevel, m_LevelSkillTimes * (Skills.GetTimes() / m_LevelSkillTimes + 1));

    public static bool CanBeDrawn(SkillItem skill) => Skills.CanLevelUp(skill, ignoreHp: true) && skill.HasNextLevel();

    /// <summary>Whether a random skill can be bought now.</summary>
    public static bool CanDraw =>
        Skills.GetSkillUpdateItem() is { } price && price.IsPayable() && !IsRationed && TemplateHelper.SkillData.items.Any(CanBeDrawn);

    public static SkillGain? BuyRandom()
    {
        var price = Skills.GetSkillUpdateItem();
        var candidates = TemplateHelper.SkillData.items.Where(CanBeDrawn).ToList();
        bool allowed =
            price == null ? Refuse(AllBoughtTip)
            : IsRationed ? Refuse(LevelTooLowTip, $"{NextRation}")
            : candidates.Count == 0 ? Refuse(NothingToRaiseTip)
            : price.IsPayable() || Refuse(TooLittleGoldTip);
        if (!allowed)
            return null;
        int drawn = GameRandom.Range(0, candidates.Sum(skill => skill.weight));
        var pick = candidates.First(skill => (drawn -= skill.weight) < 0);
        if (pick.IsStepDue())
            price!.type = BehaviorTypeConstVal.OPT_SKILL_UPDATE_STEP;
        return Buy(pick, price!);
    }

    static SkillGain Buy(SkillItem skill, ItemDTO price)
    {
        var gain = new SkillGain(skill, skill.Level(), skill.Step(), skill.IsStepDue());
        (price.paramStr1, price.paramStr2, price.paramStr3) = ($"{Skills.GetTimes()}", skill.id, $"{(gain.IsStep ? gain.m_BeforeStep : gain.m_BeforeLv)}");
        GameItemFactory.GetInstance().ReduceItem(price);
        if (gain.IsStep)
            Skills.SetSkillStep(skill.id, gain.m_BeforeStep + 1);
        else
        {
            Skills.LevelUp(skill.id);
            if (!skill.IsHp())
                Skills.SetTimes();
        }
        return gain;
    }
}
