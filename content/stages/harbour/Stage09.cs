namespace Vornic.Content;

/// <summary>Hold the planks, then clear them.</summary>
static class Stage09
{
    [Stage(100009)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Piers.Map, TimeOfDay.SeaFog);
        stage.Start(0, -5);
        stage.SpawnPoint(1, 0, 22.6f); // the gangway
        stage.Zone(1, 0, 19, 6, 2);
        stage.Objective<CountDownMode>(10, line: [6745, 6746], seconds: 35);
        stage.Dialogue(15, 2091);
        stage.Objective<KillMonstersMode>(20, line: [6747], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([903, 904], [6773]));
        return stage;
    }
}
