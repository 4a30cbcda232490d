namespace Vornic.Content;

/// <summary>The fight against the Chairman. The time is limited to two minutes, and his health is saved between attempts.</summary>
static class Challenge3
{
    const int Chairman = 4001,
        BringHimDown = 11304,
        Adjourned = 11305,
        TwoMinutes = 11306,
        SameTimeTomorrow = 11307;

    [Stage(600003)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Boardroom.Map, Boardroom.LateMeeting);
        stage.Start(0, -6);
        stage.Doors(Boardroom.Lifts);
        stage.SpawnArea(5, 0, 6.4f, .5f); // the Chairman
        stage.SpawnArea(6, 0, 3.6f, 3); // his guests
        stage.Objective<KillAppointMonsterMode>(
            10,
            line: [BringHimDown, Adjourned],
            radio: [TwoMinutes, SameTimeTomorrow],
            seconds: 120,
            set: o => o.m_MonsterIds = [Chairman]
        );
        return stage;
    }
}
