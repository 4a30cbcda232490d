namespace Vornic.Content;

/// <summary>The crossing in a blackout: only what is near can be seen, and the wires that came down.</summary>
static class Hard02
{
    const int OpenChests = 11141,
        ClearStreet = 6731,
        MindWires = 11202;

    [Stage(500002)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Crossing.Map, TimeOfDay.BlueHour);
        stage.Start(0, -5);
        stage.Objective<CollectPropModeB>(10, line: [OpenChests], radio: [MindWires]).Chests(2, (-14, 5), (-1.5f, 13.5f), (14, -1));
        stage.Objective<KillMonstersMode>(20, line: [ClearStreet], set: o => o.m_Waves = [50023, 50024]);
        stage.LiveWire(-7, 1);
        stage.LiveWire(2, 10.5f);
        stage.Spikes(-1.2f, -10).Spikes(1.2f, -10, late: .65f).FirePit(6.5f, .4f);
        stage.BarbedWire(-3.5f, -15, damage: 60);
        return stage;
    }
}
