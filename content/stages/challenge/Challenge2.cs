namespace Vornic.Content;

/// <summary>Three rounds in the football cage in a blackout: only what is near can be seen, the doors that they come from, and the wires that came down.</summary>
static class Challenge2
{
    const int FirstRound = 11301,
        SecondRound = 11302,
        LastRound = 11303,
        MindWires = 11202;

    [Stage(600002)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(FootballCage.Map, TimeOfDay.Moonlight);
        stage.Start(0, -5);
        stage.Objective<KillMonstersMode>(10, line: [FirstRound], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([60021], [MindWires]));
        stage.Objective<KillMonstersMode>(20, line: [SecondRound], set: o => o.m_Waves = [60022, 60023]);
        stage.Objective<KillMonstersMode>(30, line: [LastRound], set: o => o.m_Waves = [60024, 60025]);
        stage.Doors(FootballCage.Exits);
        stage.LiveWire(-4.6f, -5.4f);
        stage.LiveWire(4.6f, 4f);
        stage.TrapsTimes(20); // a shock slows and wounds, and leaves the rest to the gun
        return stage;
    }
}
