/*
 * Describes stage 100005 to a StageBuilder: the surroundings first, then the steps numbered 10 to
 * 40. Only step 10 names waves; step 30 waits for one kill of monster 3001. The finished builder
 * is returned, and Picture paints the stage's menu postcard.
 */
namespace Vornic.Content;

/// <summary>Monsters come out of all lanes, followed by the Foreman.</summary>
static class Stage05
{
    const int StandToThrow = 12008,
        LeaveHisLane = 12011;

    [Stage(100005)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Lanes.Map, TimeOfDay.Fog);
        stage.Start(2, -6);
        stage.SpawnArea(1, 5, 2.5f, 3); // monsters that are there from the start
        stage.Hearts((-8, 1), (9, 3));
        stage.Objective<KillMonstersMode>(
            10,
            line: [6737],
            set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([501, 502, 503, 505, 508, 510, 513], [StandToThrow])
        );
        stage.Dialogue(20, 2051);
        // Hint and Music are called on what Objective returns, so they go with step 30.
        stage
            .Objective<KillAppointMonsterMode>(30, line: [6738, 6739], radio: [0, 6768], set: o => (o.m_MonsterIds, o.m_KillCount) = ([3001], 1))
            .Hint(LeaveHisLane)
            .Music("Bgm_rain");
        stage.AfterBoss(40);
        return stage;
    }

    [Sprite("Menu/Stage/100005", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, TimeOfDay.Fog, "statue", "barrels", "foreman");
}
