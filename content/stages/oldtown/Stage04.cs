/*
 * Sets up a single dialogue and a single objective, in which waves are fought while two generators
 * stand to be guarded.
 */
namespace Vornic.Content;

/// <summary>The hero protects the generators.</summary>
static class Stage04
{
    const int GeneratorHealth = 12004,
        FourWaves = 12005,
        DrawThemOff = 12006;

    [Stage(100004)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Canal.Map, TimeOfDay.BlueHour);
        stage.Start(0, -3);
        stage.SpawnArea(1, 0, 8, 3.5f); // monsters that are there from the start
        stage.Dialogue(10, 2041);
        // The generators stand 4.8 to either side of the start's x. At y 5.8 and 4.2 they lie
        // between the start at -3 and the centre of the spawn area at 8.
        stage
            .Objective<KillMonstersGuardCrystalMode>(20, line: [GeneratorHealth], set: o => o.m_ContinuePlotTipsId = [FourWaves, DrawThemOff])
            .Generators(1000, (-4.8f, 5.8f), (4.8f, 4.2f));
        return stage;
    }

    [Sprite("Menu/Stage/100004", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, TimeOfDay.BlueHour, "generator", "tent_orange", "lantern");
}
