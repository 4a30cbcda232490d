namespace Vornic.Content;

/// <summary>The hero switches on the motor of the shutters, and uses grills and a turret until they are open.</summary>
static class Stage19
{
    const int ThrowSwitch = 22550,
        FindBoard = 22551,
        DinnerBell = 22553,
        ShutterClock = 22554,
        ShuttersUp = 22555,
        ClearTables = 22556,
        Complaints = 22557;

    [Stage(100019)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(FoodCourt.Map, Mall.ClosingTime);
        stage.Start(0, -10);
        stage.Pad(0, -2.4f, uses: 4, charge: .5f, works: 6).FirePit(-2.7f, -2.2f).FirePit(2.7f, -2.2f).FirePit(0, -5.4f);
        stage.Pad(2.6f, 4.2f, uses: 3, charge: .5f, works: 6).SwitchedTurret(GameConstVal.WSFireTurret, 0, 1.6f);
        stage.TrapsTimes(.4f); // the grills only wound monsters, so that the gun is still needed
        stage.Junk(9.4f, -3.6f);
        stage.Dialogue(10, 2191);
        stage
            .Objective<ActiveNormalProp>(20, line: [ThrowSwitch], radio: [FindBoard, 0, DinnerBell, ShutterClock, 0, ShuttersUp], seconds: 50)
            .Device("switchboard", -1.4f, 6.6f)
            .OnceOn()
            .Zone(1, -1.4f, 6.6f, 8, 8);
        stage.Objective<KillMonstersMode>(30, line: [ClearTables], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([1905, 1906], [Complaints]));
        return stage;
    }

    [Sprite("Menu/Stage/100019", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Mall.ClosingTime, "burger_stall", "diner_table", "wet_floor");
}
