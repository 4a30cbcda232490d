/*
 * Sets up stage 100035, the fight against the Turbine: waves on the runway, a look at the place,
 * the boss, his fall, the way to the goal and a closing dialogue. The steps' numbers leave gaps,
 * so that one like 35 fits in between.
 */
namespace Vornic.Content;

/// <summary>The Turbine has swallowed an engine of the last aircraft.</summary>
static class Stage35
{
    const int ClearRunway = 24060,
        StopTurbine = 24061,
        EngineOff = 24062,
        RunWhenItDigs = 24063,
        Board = 24064,
        LastCall = 24065;

    [Stage(100035)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Runway.Map, Airfield.Sandstorm);
        stage.Start(0, -3);
        stage.Wind();
        stage.BossPoint(3.6f, 4.6f); // one of the Turbine's holes
        stage.PylonRow([(-2.3f, 1.8f), (2.3f, 1.8f)], charge: 14, wall: 3); // a fence against cattle

        stage.Objective<KillMonstersMode>(10, line: [ClearRunway], set: o => o.m_Waves = [3501, 3502, 3504]);
        stage.Look(20, 0, 14, dialogue: 2351);
        // Hint takes the first of m_MonsterIds for the boss, so 3008 has to stay in front.
        stage
            .Objective<KillAppointMonsterMode>(30, line: [StopTurbine, EngineOff], set: o => (o.m_MonsterIds, o.m_KillCount) = ([3008], 1))
            .Hint(RunWhenItDigs)
            .Music("Bgm_airfield_boss");
        // Without a dialogue the camera flies for 1.8 seconds. Since more steps follow, its way
        // back isn't shortened.
        stage.AfterBoss(35);
        stage.Objective<ReachAssignedPointMode>(40, line: [Board], radio: [LastCall]).Goal(0, 9);
        GadgetParts.Stand(stage.Dialogue(50, 2352).Place(new Node("Engine"), 0, Runway.AirlinerY, 180).Node, "airliner_mend");
        return stage;
    }

    [Sprite("Menu/Stage/100035", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Airfield.Sandstorm, "turbine", "airliner", "boarding_stairs");
}
