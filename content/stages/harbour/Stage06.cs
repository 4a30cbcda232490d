namespace Vornic.Content;

/// <summary>Clear the quay before the clock runs out.</summary>
static class Stage06
{
    [Stage(100006)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Quay.Map, TimeOfDay.ClearMorning);
        stage.Start(0, -4);
        stage.Objective<CountDownSimble>(5, line: [6755], seconds: 92);
        stage.Dialogue(10, 2061);
        stage.Objective<KillMonstersMode>(20, line: [6740]);
        return stage;
    }
}
