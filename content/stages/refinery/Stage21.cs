using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>The hero lights oil drums, and kills gasmen inside the crowd.</summary>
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
        stage.SpawnPoint(1, 1, 13.6f); // the dock
        stage.SpawnPoint(2, 0, -15.6f); // the gate
        // Some drums stand alone. In the pairs, one sets off the other.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(1.8f, 2), (3, 4), (-2, 2.4f), (-3.2f, 4.4f), (2.6f, -4)])
            stage.OilDrum(x, y);
        stage.SomeOilDrums(1, (-2.2f, -7.8f), (2, 8), (-2.2f, 8));
        stage.TrapsTimes(.2f); // the drums kill weak and wounded monsters, so that the gun is still needed for the others
        stage.Survivor(Npc_police01, -7, -14.6f);

        stage.Dialogue(10, 2211);
        stage.Objective<KillMonstersMode>(20, line: [ClearYard], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([2101, 2102], [LightADrum]));
        stage.Objective<KillAppointMonsterMode>(
            30,
            line: [BurstGasmen, AllBurst],
            radio: [DrumsWithLegs, NoSmoking],
            set: o => (o.m_MonsterIds, o.m_KillCount) = ([2014], 4)
        );
        stage.Objective<KillMonstersMode>(40, line: [SweepUp], set: o => o.m_Waves = [2103, 2104, 2105]);
        return stage;
    }

    [Sprite("Menu/Stage/100021", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Refinery.EarlyShift, "coffee_tanker", "fuel_drum", "bean_sacks");
}
