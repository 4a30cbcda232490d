using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>The hero fights on a building site and uses its saws, spikes and fires against the crowd, for when a spinner's web holds him.</summary>
static class Stage29
{
    const int ClearSite = 23540,
        StillRunning = 23541,
        StopSpinners = 23542,
        WebsCleared = 23543,
        LeaveTheLane = 23544,
        FindTheHole = 23545,
        SomethingShines = 23546;

    [Stage(100029)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(TunnelFace.Map, Underground.WorkLights);
        stage.Start(0, -9);
        stage.FirePit(0, -5.8f);
        stage.Saw(0, 4);
        stage.Spikes(0, -2.2f);
        stage.Spikes(0, .4f, late: .6f);
        stage.BarbedWire(1.4f, 9.6f, damage: 400); // hardly any damage: the wire only throws monsters back
        stage.TrapsTimes(.035f); // the traps wear monsters down, so that the gun is still needed
        // The hole in the wall, and the way through which the hero came.
        stage.SpawnPoint(1, 1.6f, 16);
        stage.SpawnPoint(2, 3.4f, 14);
        stage.SpawnPoint(3, 2, -16);
        stage.Survivor(Npc_human12, 4.6f, 4.6f);
        stage.Dialogue(10, 2291);
        stage.Objective<KillMonstersMode>(20, line: [ClearSite], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([2901, 2902, 2906, 2907], [StillRunning]));
        stage.Objective<KillAppointMonsterMode>(
            30,
            line: [StopSpinners, WebsCleared],
            radio: [LeaveTheLane],
            set: o => (o.m_MonsterIds, o.m_KillCount) = ([2017], 4)
        );
        stage.Objective<ReachAssignedPointMode>(40, line: [FindTheHole], radio: [SomethingShines]).Goal(2.6f, 14.6f);
        return stage;
    }

    [Sprite("Menu/Stage/100029", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Underground.WorkLights, "boring_machine", "lamp_works", "muck_wagon");
}
