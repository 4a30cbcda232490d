namespace Vornic.Content;

/// <summary>The hero fights between pylons: their electric walls hurt the queue of monsters, but not him.</summary>
static class Stage31
{
    const int ClearQueue = 24010,
        LateArrivals = 24011,
        StayBehindWall = 24012,
        WatchArrows = 24013,
        RemoveBelts = 24014;

    [Stage(100031)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Checkpoint.Map, Airfield.Sunrise);
        stage.Start(0, 2.6f);
        stage.Wind();
        // Only one wall at a time moves around the area. Two would kill the queue without the hero.
        stage.PylonRow([(-2.1f, 5), (2.1f, 5), (2.1f, .8f), (0, -2.8f), (-2.1f, .8f)], charge: 4, wall: 3);
        stage.SpawnPoint(1, 0, -13); // the bus
        stage.SpawnPoint(2, 0, 12.4f); // the gate

        stage.Dialogue(10, 2311);
        stage.Objective<KillMonstersMode>(
            20,
            line: [ClearQueue],
            set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([3101, 3102, 3103], [StayBehindWall, WatchArrows])
        );
        stage.Objective<KillMonstersMode>(30, line: [LateArrivals], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([3104, 3105, 3106, 3107], [RemoveBelts]));
        stage.Dialogue(40, 2312);
        return stage;
    }

    [Sprite("Menu/Stage/100031", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Airfield.Sunrise, "guard_hut", "pylon", "cactus_tall");
}
