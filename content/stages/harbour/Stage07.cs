/*
 * Builds stage 100007 among the containers: a dialogue, a hunt for two monsters of kind 2012, then
 * three waves, in the order of the objectives' indexes.
 */
namespace Vornic.Content;

/// <summary>The hero hunts certain monsters between the containers.</summary>
static class Stage07
{
    const int TryTheCart = 12009;

    [Stage(100007)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(ContainerMaze.Map, TimeOfDay.HotNoon);
        stage.Start(0, -13);
        // This start becomes a child of the first, stored as the offset (1, 19). Finish gives only
        // the first one's position to FinishWalls, so the order of these calls matters.
        stage.Start(1, 6);
        stage.SpawnArea(1, -9, 15.4f, 2.5f);
        stage.SpawnArea(2, 9, -17, 2.5f);
        stage.SpawnArea(3, -1, -.5f, 3); // monsters that are there from the start
        stage.Dialogue(10, 2071);
        stage.Objective<KillAppointMonsterMode>(20, line: [6741, 6742], radio: [6770], set: o => (o.m_MonsterIds, o.m_KillCount) = ([2012], 2));
        stage.Objective<KillMonstersMode>(30, line: [6756], radio: [6771], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([703, 704, 705], [TryTheCart]));
        return stage;
    }

    [Sprite("Menu/Stage/100007", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, TimeOfDay.HotNoon, "container_blue", "forklift", "skip_yellow");
}
