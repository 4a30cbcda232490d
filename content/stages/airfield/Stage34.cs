namespace Vornic.Content;

/// <summary>The hero crosses the dry lake from crate to crate. Running makes him tired, and he recovers while he opens them.</summary>
static class Stage34
{
    const int OpenCrates = 24050,
        ShakeThemOff = 24051,
        MindYourBreath = 24052,
        RestHere = 24053,
        OneMoreCrate = 24054,
        AllFuel = 24055,
        NoBreaks = 24056;

    [Stage(100034)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(DryLake.Map, Airfield.WhiteHeat);
        stage.Start(0, -16);
        stage.Wind();
        // Near each crate, more monsters appear.
        stage.Zone(1, 0, -3, 24, 2);
        stage.Zone(2, 0, 5, 24, 2);

        stage.Dialogue(10, 2341);
        stage.Objective<CollectPropModeB>(20, line: [OpenCrates], radio: [MindYourBreath, 0, RestHere, OneMoreCrate, AllFuel]).Chests(2.4f, DryLake.Drops);
        stage.Objective<KillMonstersMode>(30, line: [ShakeThemOff], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([3405, 3406, 3407], [NoBreaks]));
        return stage;
    }

    [Sprite("Menu/Stage/100034", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Airfield.WhiteHeat, "cactus_tall", "cattle_bones", "supply_chest");
}
