namespace Vornic.Content;

/// <summary>The hero protects the last generators.</summary>
static class Stage08
{
    [Stage(100008)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Warehouses.Map, TimeOfDay.Rain);
        stage.Start(0, -3);
        stage.SpawnArea(1, 0, 7, 4); // monsters that are there from the start
        stage.SpawnPoint(1, 13.6f, -1); // the gate
        stage.SpawnPoint(2, 0, 15); // the middle warehouse
        stage.Dialogue(10, 2081);
        stage.Objective<CountDownGuardCrystalMode>(20, line: [6743, 6744], seconds: 75).Generators(820, (-2.5f, 2), (2.5f, 2));
        return stage;
    }

    [Sprite("Menu/Stage/100008", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, TimeOfDay.Rain, "forklift", "generator", "cable_drum");
}
