namespace Vornic.Content;

/// <summary>The first attacks on the camp. Some monsters are inside the wall already, and the others come through both gates.</summary>
static class FirstDefence
{
    const int Generators = 12004,
        TheyWantThem = 19601,
        ThreeWaves = 19602;

    [Stage(300002)]
    static StageBuilder Build()
    {
        var stage = CampMap.Stage();
        stage
            .Objective<KillMonstersGuardCrystalMode>(20, line: [Generators], set: o => o.m_ContinuePlotTipsId = [TheyWantThem, ThreeWaves])
            .Generators(440, (2.4f, 4.6f), (2, .4f));
        return stage;
    }
}
