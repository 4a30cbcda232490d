using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>Milo has lost batteries on his way. The hero follows them through the underpass to Milo's fort, and defends it.</summary>
static class SideStory9
{
    const int FollowBatteries = 23560,
        StayInLight = 23561,
        StillWarm = 23562,
        BreakSiege = 23563,
        SpoonOnPot = 23564,
        GoingHome = 23565;

    [Stage(400009)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Underpass.Map, Underground.Sodium);
        stage.Start(-3, -12);
        // Both ends of the passage.
        stage.SpawnPoint(1, -3, -15.6f);
        stage.SpawnPoint(2, 1.6f, 15.6f);
        stage.Survivor(Npc_human11, -10, -2.6f);
        stage
            .Objective<CollectPropMode>(20, line: [FollowBatteries], radio: [StayInLight, 0, StillWarm])
            .Things("prop_battery", (1, -7), (-7, -1), (7, 1), (-1, 8), (3.4f, 11));
        stage.Objective<KillMonstersMode>(30, line: [BreakSiege], set: o => o.m_ContinuePlotTipsId = [SpoonOnPot]);
        stage.Objective<BoyPlotMode>(40, radio: [GoingHome], set: o => (o.m_NewPlotId, o.m_NewPlotId2, o.m_NewPlotId3) = (4091, 4092, 4093));
        return stage;
    }
}
