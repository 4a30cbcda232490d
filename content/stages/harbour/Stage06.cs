namespace Vornic.Content;

/// <summary>The hero has to clear the quay within a time limit.</summary>
static class Stage06
{
    [Stage(100006)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Quay.Map, TimeOfDay.ClearMorning);
        stage.Start(4, -4);
        stage.SpawnArea(2, 3, 5, 4); // monsters that are there from the start
        stage.SpawnArea(1, -8.4f, -6, 2); // the jetty
        stage.Hearts((8, -6), (-1, 4), (2, 11), (-4, -8));
        // A gun lies in the open, in view from the start and with ways out on all sides. Taking it wakes the monsters at the van.
        stage.Pickup(GameProp.ScatterProp, 8, 6).With<TimedProp>(gun => gun.KeepTime = float.MaxValue);
        stage.Zone(1, 8, 6, 3, 3);
        stage.SpawnPoint(1, 13, 19);
        stage.Objective<CountDownSimble>(5, line: [6755], seconds: 130);
        stage.Dialogue(10, 2061);
        stage.Objective<KillMonstersMode>(20, line: [6740], set: o => o.m_Waves = [601, 602, 603, 604, 605, 607]);
        return stage;
    }

    [Sprite("Menu/Stage/100006", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, TimeOfDay.ClearMorning, "cutter_red", "net_crates", "bollard");
}
