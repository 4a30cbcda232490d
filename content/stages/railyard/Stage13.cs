/*
 * Builds a stage in two halves: the steps 10 to 25 deal with the signalman, and 30 and 40 with the
 * monsters on the platforms. The spawn points, the zone and the turret are placed before the
 * steps. The train and its doors are separate numbers, so moving one means moving the other.
 */
using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>The hero fights his way along the platforms to the signalman, while monsters come out of the night train's doors.</summary>
static class Stage13
{
    const int FreeSignalman = 22030,
        ClearPlatforms = 22031,
        StayWithHim = 22032,
        AllChange = 22033;

    [Stage(100013)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Station.Map, RailYard.Moonlight);
        stage.Start(-2, -20);
        stage.Train(12.8f, 0, turn: 180);
        // The doors of the coaches.
        stage.SpawnPoint(1, 7, -8.4f);
        // The doors are 8.6 apart: -8.4 + 8.6 = .2, and .2 + 8.6 = 8.4.
        stage.SpawnPoint(2, 7, .2f);
        stage.SpawnPoint(3, 7, 8.4f);
        stage.Zone(1, -2, -11, 22, 2);
        stage.Turret("S_Turret005", -2, 3, seconds: 8).WithRange(seconds: 1);
        stage
            .Look(10, 2.6f, 17.6f, dialogue: 2131, look => look.m_EndGoState = false)
            .Person(Npc_human08, 2.6f, 17.6f)
            .Place(EffectConfig.Npc_chixuEffect, 2.6f, 17.6f);
        // Has the same figure and place as the person shown in step 10, so change both together.
        stage.Objective<CollectOneNpcMode>(20, line: [FreeSignalman], radio: [StayWithHim]).Survivor(Npc_human08, 2.6f, 17.6f);
        stage.Dialogue(25, 2132);
        stage.Objective<KillMonstersMode>(30, line: [ClearPlatforms], set: o => o.m_ContinuePlotTipsId = [AllChange]);
        stage.Dialogue(40, 2133);
        return stage;
    }

    [Sprite("Menu/Stage/100013", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, RailYard.Moonlight, "coach_maroon", "luggage_trolley", "street_clock");
}
