/*
 * Sets up map, train and spawn point on a StageBuilder, and then adds the steps 10 to 40 in rising
 * order: talk, collect, kill, talk. The constants are ids, which the steps take as their line,
 * radio or tips.
 */
namespace Vornic.Content;

/// <summary>The hero collects papers between passing trains, and then fights at a leaking tank wagon.</summary>
static class Stage11
{
    const int FindPapers = 22010,
        ClearSidings = 22011,
        TheyGlitter = 22012,
        FirstPaper = 22013,
        ThirdPaper = 22014,
        MindThePuddles = 22015;

    [Stage(100011)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Sidings.Map, RailYard.Daybreak);
        stage.Start(5.6f, -7);
        stage.Train(Sidings.MainLine, 0);
        stage.SpawnPoint(1, 7.8f, 10); // behind the tank
        stage.Dialogue(10, 2111);
        // FirstPaper has index 1 and ThirdPaper index 3. The 0 holds index 2 between them; without
        // it, ThirdPaper would move forward.
        stage
            .Objective<CollectPropMode>(20, line: [FindPapers], radio: [TheyGlitter, FirstPaper, 0, ThirdPaper])
            .Things("prop_papers", (3, 0), (-3.6f, 11), (7.4f, 11.4f), (-5.4f, -1), (-2, -12));
        stage.Objective<KillMonstersMode>(30, line: [ClearSidings], set: o => o.m_ContinuePlotTipsId = [MindThePuddles]);
        stage.Dialogue(40, 2112);
        return stage;
    }

    [Sprite("Menu/Stage/100011", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, RailYard.Daybreak, "sample_wagon", "signal_green", "upagain_pallet");
}
