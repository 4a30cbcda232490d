namespace Vornic.Content;

/// <summary>The first stage, which can hardly be lost: a few monsters, then a street full of them.</summary>
static class Stage01
{
    const int FirstFew = 12003;

    [Stage(100001)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(MainStreet.Map, TimeOfDay.Evening);
        stage.Start(-1, -6);
        // The monsters that are there from the start hardly move.
        stage.SpawnArea(1, 0, 3.5f, 5);
        stage.SpawnArea(2, -2, 11, 4);
        stage.Objective<KillMonstersMode>(10, line: [FirstFew], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([101, 102, 105, 107], [6761, 6762, 6763]));
        stage.Dialogue(20, 2011);
        stage.Objective<KillMonstersMode>(30, line: [6757], radio: [6764], set: o => o.m_Waves = [103, 104]);
        return stage;
    }

    [Sprite("Menu/Stage/100001", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, TimeOfDay.Evening, "tram", "pram", "piano");
}
