/*
 * Builds stage 500004 at the terminal around one objective: the radio and helipad are chained to
 * that objective, while the flamethrower and drums are added to the stage itself.
 */
namespace Vornic.Content;

/// <summary>The terminal with a cargo of oil all over it, and a helicopter to be called.</summary>
static class Hard04
{
    const int CallHelicopter = 11142,
        HelicopterClock = 11143,
        SmokeIsUp = 11147,
        GetIn = 11148,
        MindDrums = 11207;

    [Stage(500004)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Terminal.Map, TimeOfDay.Rain);
        stage.Start(0, -9);
        // The zeros fill positions 1 and 4, so that the later messages keep positions 2, 3 and 5.
        stage
            .Objective<RetreatAMode>(10, line: [CallHelicopter], radio: [MindDrums, 0, SmokeIsUp, HelicopterClock, 0, GetIn], seconds: 60)
            .Device("field_radio", 0, 13.5f)
            .Helipad(0, -8);
        stage.Flamethrower(0, 2);
        stage.OilDrum(3, -3);
        stage.SomeOilDrums(7, (-4, -2), (-4.6f, 4), (4.6f, 4.6f), (9, -1), (-8, -6), (7.6f, -6), (-3, 12.4f), (4, 13));
        return stage;
    }
}
