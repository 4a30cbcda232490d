using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>Let the drums do the work: first those that stand, then those that walk.</summary>
static class Stage21
{
    const int ClearYard = 6756,
        BurstGasmen = 23011,
        AllBurst = 23012,
        LightADrum = 23013,
        DrumsWithLegs = 23014,
        NoSmoking = 23015,
        SweepUp = 23016;

    [Stage(100021)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(DrumYard.Map, Refinery.EarlyShift);
        stage.Start(0, -6);
        // Some stand alone. The pairs go up one drum after the other.
        foreach (
            var (x, y) in (ReadOnlySpan<(float, float)>)
                [(2.2f, 3), (4.6f, 3.8f), (-3, 3.4f), (-5.4f, 4.2f), (-3.8f, -6), (-5.8f, -7.6f), (3.4f, -4.6f), (2, 9)]
        )
            stage.OilDrum(x, y);
        stage.SomeOilDrums(2, (-2.6f, -13), (2.8f, -12), (-2.6f, 8.6f), (7.4f, -8.4f));
        stage.Survivor(Npc_police01, -4.6f, -15.4f);

        stage.Dialogue(10, 2211);
        stage.Objective<KillMonstersMode>(20, line: [ClearYard], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([2101, 2102], [LightADrum]));
        stage.Objective<KillAppointMonsterMode>(
            30,
            line: [BurstGasmen, AllBurst],
            radio: [DrumsWithLegs, NoSmoking],
            set: o => (o.m_MonsterIds, o.m_KillCount) = ([2014], 5)
        );
        stage.Objective<KillMonstersMode>(40, line: [SweepUp], set: o => o.m_Waves = [2103, 2104, 2105]);
        return stage;
    }
}
