namespace Vornic.Content;

/// <summary>Keep the generators running.</summary>
static class Stage04
{
    [Stage(100004)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Canal.Map, TimeOfDay.BlueHour);
        stage.Start(0, 1);
        stage.Dialogue(10, 2041);
        stage.Objective<KillMonstersGuardCrystalMode>(20, line: [6736]).Generators(300, (-2.2f, 5.4f), (2.2f, 4.2f));
        return stage;
    }
}
