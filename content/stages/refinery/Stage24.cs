using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>The hero drives along the refinery's road, from one of the army's tanks to the next.</summary>
static class Stage24
{
    const int GetToTank = 23041,
        BreakThrough = 23042,
        KeysAreIn = 23043,
        ShortOfFuel = 23044,
        AnotherOne = 23045,
        LateShift = 23046,
        ReachGate = 23047;

    [Stage(100024)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(WorksRoad.Map, Refinery.Cloudburst);
        stage.Start(0, -26);
        // The monsters come down the road in groups, in front of the tank's gun.
        stage.SpawnArea(1, 0, -3, 4);
        stage.SpawnArea(2, 0, 24, 3);
        stage.Pickup(GameProp.Car003Prop, 0, -20);
        stage.Pickup(GameProp.Car003Prop, 0, 10);
        stage.SomeOilDrums(2, (-3.4f, -4), (3.6f, -2), (-3.6f, 4.6f), (4, 7.6f), (3.6f, 21), (-3.6f, 21));
        stage.TrapsTimes(.2f); // the drums only wound monsters, so that the tank is still needed
        stage.Survivor(Npc_police03, -9, -10);

        stage.Objective<ReachAssignedPointMode>(10, line: [GetToTank], radio: [KeysAreIn]).Goal(0, -20);
        stage.Objective<KillMonstersMode>(20, line: [BreakThrough], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([2401, 2402, 2403], [ShortOfFuel]));
        stage.Objective<ReachAssignedPointMode>(30, line: [ReachGate], radio: [AnotherOne]).Goal(0, 10);
        stage.Objective<KillMonstersMode>(40, line: [BreakThrough], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([2404, 2405], [LateShift]));
        stage.Dialogue(50, 2241);
        return stage;
    }

    [Sprite("Menu/Stage/100024", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Refinery.Cloudburst, "army_lorry", "tank_trap", "shell_crates");
}
