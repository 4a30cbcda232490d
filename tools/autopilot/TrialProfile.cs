/*
 * Holds named recipes that turn the running game's profile into that of a poor, rich or far
 * advanced player. A caller picks one from All and runs it with a source of random numbers, unless
 * it is null. The recipes win stages first, then change goods, camp and guns on top of that. They
 * build on the profile as it is and don't reset it, so earlier progress stays in the result.
 */
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Changes the running game's profile to that of a player at a certain point of the game.</summary>
static class TrialProfile
{
    const int Plenty = 3000,
        StagesBeforeCamp = 10;
    /// <summary>
    /// The ranges rely on consecutive ids: 8 from MDT on and 6 from BREAD on. Gold is missing, so
    /// the poor profile adds it.
    /// </summary>
    static readonly int[] goods =
    [
        SpecialItemIdConstVal.DIAMOND,
        SpecialItemIdConstVal.ENERGY,
        .. Enumerable.Range(SpecialItemIdConstVal.MDT, 8),
        .. Enumerable.Range(SpecialItemIdConstVal.BREAD, 6),
    ];

    /// <summary>The random numbers vary each profile a little. Null leaves a new player's profile unchanged.</summary>
    public static readonly Dictionary<string, Action<Random>?> All = new()
    {
        ["new"] = null,
        ["midway"] = dice => Win(dice.Next(1, Curve.Stages)),
        ["camp"] = dice =>
        {
            // The introduction of the camp may be behind the stages, so that several of its steps are due.
            int step = dice.Next(TrialCamp.LastStep + 1);
            // Each finished step raises the least number of wins by two: step 14 needs 10 + 2 * 14
            // = 38. Curve.Stages must not be lower than that, or Next throws.
            Win(dice.Next(StagesBeforeCamp + 2 * step, Curve.Stages));
            Enrich();
            if (step == 0)
                DevCommands.GrantTutorialSurvivors(1);
            else
                DevCommands.FinishCampSteps(step);
        },
        ["rich"] = dice =>
        {
            Win(dice.Next(Curve.Stages));
            Enrich();
        },
        ["poor"] = dice =>
        {
            Win(dice.Next(1, Curve.Stages));
            foreach (int item in goods.Append(SpecialItemIdConstVal.GOLD))
                DevCommands.Remove(item, Purse.Of(item));
        },
        ["armed"] = dice =>
        {
            Win(dice.Next(StagesBeforeCamp, Curve.Stages));
            Enrich();
            DevCommands.FinishCampSteps(TrialCamp.LastStep);
            TrialCamp.Grown(level: dice.Next(1, 4));
            foreach (var gun in TemplateHelper.ItemTypeMapData[ItemTypeConstVal.BASE_MAIN_WEAPON])
                MakeStepDue(gun.name, TemplateHelper.GunsStepUpConfig.items[dice.Next(5)]);
        },
        ["capped"] = _ => Finish(),
    };

    /// <summary>
    /// Stops early when the last normal stage is due, and leaves that stage unwon.
    /// </summary>
    static void Win(int stages)
    {
        for (int won = 0; won < stages && Pilot.Due != TemplateHelper.m_MaxNormalId; won++)
            DevCommands.Settle();
    }

    /// <summary>
    /// The level is set to the highest that the step allows, so that the gun's next upgrade is a
    /// step.
    /// </summary>
    static void MakeStepDue(string gun, GunsStepUpItem step)
    {
        DevCommands.Unlock(gun);
        SystemMgr.Current.m_WeaponMgr.SetWeaponStep(gun, step.step);
        SystemMgr.Current.m_WeaponMgr.SetWeaponLevel(gun, step.maxLevel);
    }

    public static void Enrich()
    {
        DevCommands.MakeRich();
        foreach (int item in goods)
            DevCommands.Grant(item, Plenty);
    }

    // All normal and hard stages are won, and everything is at its highest level.
    static void Finish()
    {
        Win(int.MaxValue);
        // Win stops before the last normal stage, so this settles it.
        DevCommands.Settle();
        var stages = SystemMgr.Current.m_PassMgr;
        // The hard stages aren't settled one by one: the last is made the current one and marked
        // as passed.
        stages.SetCurHardPassId(TemplateHelper.m_MaxHardId);
        stages.m_Data.passMaxHardPass = true;
        DevCommands.Grant(SpecialItemIdConstVal.EXP, TemplateHelper.HeroDataConfig.items[^1].expRequire);
        DevCommands.FinishCampSteps(TrialCamp.LastStep);
        TrialCamp.Grown(level: 3);
        var top = Curve.OfHardStage(Curve.Stages);
        foreach (var arm in TemplateHelper.Arms.SelectMany(kind => TemplateHelper.ItemTypeMapData[kind]))
            Outfit.Carry(arm.name, top);
        Outfit.TakeFromCamp(top);
        Outfit.Learn(buffs: int.MaxValue, NpcMgr.TopBuffLevel);
        Outfit.Teach(TemplateHelper.SkillDataConfig.items.Count);
        Enrich();
    }
}
