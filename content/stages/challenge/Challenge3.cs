namespace Vornic.Content;

/// <summary>The Chairman. He has two minutes for you, and his wounds stay from one try to the next.</summary>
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
        stage.SpawnArea(5, 0, 6.4f, .5f); // he is in the chair
        stage.SpawnArea(6, 0, 3.6f, 3); // and these were punctual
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
