namespace Vornic.Content;

/// <summary>
/// Three rounds in the football cage during a power cut. Only the surroundings of the hero, the doors and some live wires are visible.
/// </summary>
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
        stage.TrapsTimes(.3f); // the wires slow and wound monsters, so that the gun is still needed
        return stage;
    }
}
