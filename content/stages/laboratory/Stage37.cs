/*
 * Describes the stage to a StageBuilder in four steps with rising numbers: a kill objective, a
 * collection, a second kill objective and a dialogue. Picture shares only the light,
 * Laboratory.NightWard, with Build.
 */
namespace Vornic.Content;

/// <summary>Nurses heal the monsters between them and the hero. He goes round them by portal and attacks from behind.</summary>
static class Stage37
{
    const int StopNurse = 24520,
        FindCharts = 24521,
        StopNurses = 24522,
        RoundIsOver = 24523,
        HerFirst = 24524,
        NeedDose = 24525,
        NoSleep = 24526,
        GetBehind = 24527;

    [Stage(100037)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Ward.Map, Laboratory.NightWard);
        stage.Start(0, -5);
        // The ends mirror each other through the origin, 15.2 apart in x and 4 in y, so one trip
        // changes sides.
        stage.PortalGroup([(-7.6f, -2), (7.6f, 2)], coolDown: 6);
        stage.Objective<KillAppointMonsterMode>(10, line: [StopNurse, StopNurse], radio: [HerFirst], set: o => (o.m_MonsterIds, o.m_KillCount) = ([2018], 1));
        stage.Objective<CollectPropMode>(20, line: [FindCharts], radio: [NeedDose, 0, NoSleep]).Things("prop_papers", (7.6f, -5), (0, 9), (-7.6f, 5.6f));
        // Counts the same monster id as step 10, but asks for four instead of one.
        stage.Objective<KillAppointMonsterMode>(
            30,
            line: [StopNurses, RoundIsOver],
            radio: [GetBehind],
            set: o => (o.m_MonsterIds, o.m_KillCount) = ([2018], 4)
        );
        stage.Dialogue(40, 2371);
        return stage;
    }

    [Sprite("Menu/Stage/100037", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Laboratory.NightWard, "ward_wheel", "dead_nurse", "ward_bed");
}
