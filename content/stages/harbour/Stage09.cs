namespace Vornic.Content;

/// <summary>The hero survives until the ferry arrives, kills its passengers, and goes on board.</summary>
static class Stage09
{
    const int GetAboard = 12007;

    [Stage(100009)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Piers.Map, TimeOfDay.SeaFog);
        stage.Start(0, -5);
        stage.SpawnArea(1, 0, 6, 4); // monsters that are there from the start
        stage.SpawnPoint(1, 0, 22.6f); // the gangway

        stage.Objective<CountDownMode>(10, line: [6745, 6746], seconds: 35);
        stage.Dialogue(15, 2091);
        stage.Objective<KillMonstersMode>(20, line: [6747], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([903, 904], [6773]));
        // More monsters leave the ferry when the hero comes near its gangway.
        var aboard = stage.Objective<ReachAssignedPointMode>(30, line: [GetAboard]).Goal(0, 21.6f);
        aboard.Zone(1, 0, 13, 22, 2, "Approach");
        return stage;
    }

    [Sprite("Menu/Stage/100009", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, TimeOfDay.SeaFog, "cutter_blue", "buoys", "lifebuoy");
}
