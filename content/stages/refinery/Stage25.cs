/*
 * Builds a boss stage that goes on after the boss: wave 2501, a talk, one kill of monster 3006,
 * and then the retreat by helicopter with a last talk. The steps are numbered 10 to 50, with the
 * boss's aftermath at 35, before the retreat at 40.
 */
namespace Vornic.Content;

/// <summary>The hero leaves by helicopter, after he has killed the Toad at the landing place.</summary>
static class Stage25
{
    const int ClearHelipad = 23050,
        KillToad = 23051,
        Croaked = 23052,
        KeepMoving = 23053,
        FlyOut = 11142,
        HelicopterClock = 11143,
        CallNow = 23054,
        PilotComes = 23055,
        GetIn = 11148;

    [Stage(100025)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(SludgeBasin.Map, Refinery.FlareGlow);
        stage.Start(0, -7);
        stage.BossPoint(1, 2);
        stage.Hearts((-7, -3), (6, 6.4f));
        stage.SomeOilDrums(2, (-5.4f, 6), (5, -4.4f), (3.4f, 9.4f), (-3, -9));

        stage.TrapsTimes(.4f); // strong enough for ordinary monsters, but not for killing the Toad quickly
        stage.Objective<KillMonstersMode>(10, line: [ClearHelipad], set: o => o.m_Waves = [2501]);
        stage.Dialogue(20, 2251);
        stage
            .Objective<KillAppointMonsterMode>(30, line: [KillToad, Croaked], set: o => (o.m_MonsterIds, o.m_KillCount) = ([3006], 1))
            .Hint(KeepMoving)
            .Music("Bgm_refinery_boss");
        stage.AfterBoss(35);
        // The radio list goes by position, so its zeros have to stay: PilotComes has index 2 and
        // GetIn index 5. Dropping the first 0 would move both one place forward. The field radio
        // stands about 4.5 away from the helipad.
        stage
            .Objective<RetreatAMode>(40, line: [FlyOut], radio: [CallNow, 0, PilotComes, HelicopterClock, 0, GetIn, 0], seconds: 18)
            .Device("field_radio", -4.2f, 1.6f)
            .Helipad(0, 0);
        stage.Dialogue(50, 2252);
        return stage;
    }

    [Sprite("Menu/Stage/100025", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Refinery.FlareGlow, "toad", "flare_stack", "field_radio");
}
