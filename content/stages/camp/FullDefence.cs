namespace Vornic.Content;

/// <summary>The later attacks on the camp: four waves, and one more generator to protect.</summary>
static class FullDefence
{
    const int Generators = 12004,
        TheySmellSoup = 19603,
        FourWaves = 19604;

    [Stage(300001)]
    static StageBuilder Build()
    {
        var stage = CampMap.Stage();
        stage
            .Objective<KillMonstersGuardCrystalMode>(20, line: [Generators], set: o => o.m_ContinuePlotTipsId = [TheySmellSoup, FourWaves])
            .Generators(460, (.8f, 6.6f), (.8f, 2.4f), (.4f, -1.8f));
        return stage;
    }
}
