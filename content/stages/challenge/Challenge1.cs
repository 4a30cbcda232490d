namespace Vornic.Content;

/// <summary>Three rounds in the boxing ring, each harder than the last. The pad in the middle switches on fires at the gates.</summary>
static class Challenge1
{
    const int FirstRound = 11301,
        SecondRound = 11302,
        LastRound = 11303;

    [Stage(600001)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(BoxingRing.Map, TimeOfDay.Sundown);
        stage.Start(0, -4);
        stage.Objective<KillMonstersMode>(10, line: [FirstRound], set: o => o.m_Waves = [60011]);
        stage.Objective<KillMonstersMode>(20, line: [SecondRound], set: o => o.m_Waves = [60012, 60013]);
        stage.Objective<KillMonstersMode>(30, line: [LastRound], set: o => o.m_Waves = [60014, 60015]);
        stage.Doors(BoxingRing.Gates);
        stage.Pad(0, 0, uses: 4, works: 6).FirePit(-4, 7.4f).FirePit(4, 7.4f);
        stage.TrapsTimes(1.2f);
        return stage;
    }
}
