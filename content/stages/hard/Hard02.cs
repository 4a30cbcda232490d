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
        stage.Objective<CollectPropModeB>(10, line: [OpenChests], radio: [MindWires]).Chests(2, (-13, 3), (0, 12), (13, 1));
        stage.Objective<KillMonstersMode>(20, line: [ClearStreet], set: o => o.m_Waves = [50023, 50024]);
        stage.LiveWire(-6, 3.6f);
        stage.LiveWire(2.6f, 8);
        stage.Spikes(-1.2f, -10).Spikes(1.2f, -10, late: .65f).FirePit(5.5f, .4f);
        stage.BarbedWire(-2, -18, damage: 30);
        return stage;
    }
}
