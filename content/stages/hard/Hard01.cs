namespace Vornic.Content;

/// <summary>The main street after dark. Somebody has rigged it with traps, and left the switches.</summary>
static class Hard01
{
    const int ClearStreet = 6731,
        UsePads = 11201;

    [Stage(500001)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(MainStreet.Map, TimeOfDay.BlueHour);
        stage.Start(-1, -6);
        stage.Objective<KillMonstersMode>(10, line: [ClearStreet], set: o => o.m_ContinuePlotTipsId = [UsePads]);
        stage.Pad(0, -2, uses: 3).Saw(0, 1.8f).FirePit(3.6f, -5.4f).Spikes(-3.6f, -2);
        stage.Pad(0, -12, uses: 2, works: 14).SwitchedTurret(GameConstVal.WSFireTurret, -2.6f, -14);
        return stage;
    }
}
