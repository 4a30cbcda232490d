namespace Vornic.Content;

/// <summary>Keep the generators running.</summary>
static class Stage04
{
    [Stage(100004)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Canal.Map, TimeOfDay.BlueHour);
        stage.Start(0, -3);
        stage.Dialogue(10, 2041);
        stage
            .Objective<KillMonstersGuardCrystalMode>(20, line: [12004], set: o => o.m_ContinuePlotTipsId = [12005, 12006])
            .Generators(520, (-2.8f, 5.4f), (2.8f, 4.4f));
        return stage;
    }
}
