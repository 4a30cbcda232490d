/*
 * Builds stage 100010, in which waves and a dialogue come before the boss fight and AfterBoss adds
 * what follows it.
 */
namespace Vornic.Content;

/// <summary>The fight against the Harbourmaster.</summary>
static class Stage10
{
    const int KeepCircling = 12010;

    [Stage(100010)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Terminal.Map, TimeOfDay.Sundown);
        stage.Start(0, -5);
        stage.SpawnArea(1, 0, 6, 4); // monsters that are there from the start
        stage.BossPoint(0, 8);
        stage.Objective<KillMonstersMode>(20, line: [6748], set: o => o.m_Waves = [1001, 1002, 1007, 1008, 1013]);
        stage.Dialogue(25, 2101);
        // Because 3002 lies between 3001 and 3009, HardLine.Harden gives this objective a limit of
        // 75 seconds in stage 500010 and replaces the first radio id. Keep the 0 there as its
        // slot.
        stage
            .Objective<KillAppointMonsterMode>(30, line: [6749, 6750], radio: [0, 6772], set: o => (o.m_MonsterIds, o.m_KillCount) = ([3002], 1))
            .Hint(KeepCircling)
            .Music("Bgm_harbour_boss");
        stage.AfterBoss(40, dialogue: 2102);
        return stage;
    }

    [Sprite("Menu/Stage/100010", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, TimeOfDay.Sundown, "crane_yellow", "suitcases", "container_red");
}
