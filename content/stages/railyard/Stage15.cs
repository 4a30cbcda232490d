/*
 * Builds a boss stage with a StageBuilder: waves in step 20, a talk in 25, the boss in 30 and what
 * follows him in 40. The boss step asks for one kill of monster 3003 and has its own hint and
 * music.
 */
namespace Vornic.Content;

/// <summary>The hero clears the turntable, and then fights the Stoker.</summary>
static class Stage15
{
    const int ClearTurntable = 22050,
        StopStoker = 22051,
        FireIsOut = 22052,
        KeepOutOfCircle = 22053;

    [Stage(100015)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Roundhouse.Map, RailYard.Embers);
        stage.Start(0, -4);
        stage.BossPoint(0, 1); // the Stoker comes out of the middle bay
        // The waves are listed one by one because their numbers are not consecutive.
        stage.Objective<KillMonstersMode>(20, line: [ClearTurntable], set: o => o.m_Waves = [1501, 1502, 1506, 1509]);
        stage.Dialogue(25, 2151);
        stage
            .Objective<KillAppointMonsterMode>(30, line: [StopStoker, FireIsOut], set: o => (o.m_MonsterIds, o.m_KillCount) = ([3003], 1))
            .Hint(KeepOutOfCircle)
            .Music("Bgm_railyard_boss");
        stage.AfterBoss(40, dialogue: 2152);
        return stage;
    }

    [Sprite("Menu/Stage/100015", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, RailYard.Embers, "stoker", "water_tower", "steam_engine");
}
