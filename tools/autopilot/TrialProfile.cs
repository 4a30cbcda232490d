using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Puts the running game's profile where a player may be.</summary>
static class TrialProfile
{
    const int Plenty = 3000,
        StagesBeforeCamp = 10;
    static readonly int[] goods =
    [
        SpecialItemIdConstVal.DIAMOND,
        SpecialItemIdConstVal.ENERGY,
        .. Enumerable.Range(SpecialItemIdConstVal.MDT, 8),
        .. Enumerable.Range(SpecialItemIdConstVal.BREAD, 6),
    ];

    /// <summary>By the chance that is given, each comes out a little different. Null leaves a new player as he is.</summary>
    public static readonly Dictionary<string, Action<Random>?> All = new()
    {
        ["new"] = null,
        ["midway"] = dice => Win(dice.Next(1, Curve.Stages)),
        ["camp"] = dice =>
        {
            // Its introduction may lag behind the stages, so that some of its steps are due.
            int step = dice.Next(TrialCamp.LastStep + 1);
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
        ["capped"] = _ => Finish(),
    };

    static void Win(int stages)
    {
        for (int won = 0; won < stages && Pilot.Due != TemplateHelper.m_MaxNormalId; won++)
            DevCommands.Settle();
    }

    public static void Enrich()
    {
        DevCommands.MakeRich();
        foreach (int item in goods)
            DevCommands.Grant(item, Plenty);
    }

    // Both lines won, and nothing left to be raised.
    static void Finish()
    {
        Win(int.MaxValue);
        DevCommands.Settle();
        var stages = SystemMgr.Current.m_PassMgr;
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
