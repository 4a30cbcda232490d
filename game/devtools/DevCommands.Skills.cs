/*
 * Buys a random skill upgrade for gold: it checks the limit by level, the price, the candidates
 * and the gold in that order, and changes nothing until all have passed. Then it draws a skill,
 * pays, and raises either its level or its step.
 */
namespace Vornic;

[AsksForTips(TooLittleGoldTip, NothingToRaiseTip, AllBoughtTip)]
[AsksForTips(LevelTooLowTip, Places = 1)]
public static partial class DevCommands
{
    const int TooLittleGoldTip = 1006,
        NothingToRaiseTip = 3042,
        LevelTooLowTip = 3045,
        AllBoughtTip = 4177;

    /// <summary>Buys one upgrade of a hero skill, drawn by weight. A tip says why not.</summary>
    public static bool RaiseRandomSkill()
    {
        var skills = Profile.m_SkillMgr;
        // Integer division rounds down to whole blocks: with a block of 5, level 12 allows 10
        // upgrades, and the tip then names level 15. The block must not be 0.
        int times = skills.GetTimes(),
            block = Config.Int(ConfigKey.LEVEL_SKILL_TIMES);
        // Upgrades open in blocks, one every so many levels.
        if (times >= block * (Profile.m_AttrMgr.GetLevel() / block))
        {
            Events.ShowGameTipsByIDAndParam.Send(LevelTooLowTip, $"{block * (times / block + 1)}");
            return false;
        }
        if (skills.GetSkillUpdateItem() is not { } price)
            return Refuse(AllBoughtTip);
        var raisable = TemplateHelper.SkillData.items.Where(skill => skills.CanLevelUp(skill, true)).ToList();
        if (raisable.Count == 0)
            return Refuse(NothingToRaiseTip);
        if (!Items.CanReduce(price))
            return Refuse(TooLittleGoldTip);

        int drawn = Chance.Range(0, raisable.Sum(skill => skill.weight));
        // Weights 2, 3, 5 and a draw of 4 leave 2, then -1, so the second skill wins. The draw has
        // to stay below the sum, or First would throw.
        string id = raisable.First(skill => (drawn -= skill.weight) < 0).id;
        int step = skills.GetSkillStep(id),
            level = skills.GetSkillLevel(id);
        // At the last level of its step a skill gains a step and keeps its level.
        bool stepUp = level == TemplateHelper.SkillStepUpConfig.items[step].maxLevel;
        (price.paramStr1, price.paramStr2, price.paramStr3) = ($"{times}", id, $"{(stepUp ? step : level)}");
        if (stepUp)
            price.type = BehaviorTypeConstVal.OPT_SKILL_UPDATE_STEP;
        // The price carries the type and the parameters of the upgrade, so they are filled in
        // before paying.
        Items.ReduceItem(price);
        GameLogger.Log($"skill random reduce gold {price.num}");
        if (stepUp)
            skills.SetSkillStep(id, step + 1);
        else
        {
            // Only a gain of a level calls SetTimes; a gain of a step does not.
            skills.SetTimes();
            skills.LevelUp(id);
        }
        return true;
    }

    static bool Refuse(int tip)
    {
        Events.ShowGameTipsByID.Send(tip);
        return false;
    }
}
