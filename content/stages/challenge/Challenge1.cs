namespace Vornic.Content;

/// <summary>Three rounds in the yard behind the warehouses, each fiercer than the last.</summary>
static class Challenge1
{
    const int FirstRound = 11301,
        SecondRound = 11302,
        LastRound = 11303;

    [Stage(600001)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Warehouses.Map, TimeOfDay.Sundown);
        stage.Start(0, -3);
        stage.Objective<KillMonstersMode>(10, line: [FirstRound], set: o => o.m_Waves = [60011]);
        stage.Objective<KillMonstersMode>(20, line: [SecondRound], set: o => o.m_Waves = [60012, 60013]);
        stage.Objective<KillMonstersMode>(30, line: [LastRound], set: o => o.m_Waves = [60014, 60015]);
        stage.Pad(0, 2, uses: 4, works: 6).Saw(0, 8.4f).FirePit(-1.3f, 5.2f).FirePit(1.3f, 5.2f);
        stage.TrapsTimes(150);
        return stage;
    }
}
