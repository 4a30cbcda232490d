namespace Vornic.Content;

/// <summary>The hero lures monsters through electrified puddles, and defends the main switch.</summary>
static class Stage28
{
    const int ClearHall = 23530,
        MindThePuddles = 23531,
        ThrowSwitch = 23532,
        BigRedOne = 23533,
        ItHums = 23534,
        PowerClock = 23535;

    [Stage(100028)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Substation.Map, Underground.ArcLight);
        stage.Start(-3, -10);
        stage.LiveWire(1, -6.4f);
        stage.LiveWire(-1, -2.2f);
        stage.LiveWire(.6f, 6.6f);
        stage.TrapsTimes(.2f); // the wires slow and wound monsters, so that the gun is still needed
        stage.SpawnArea(1, -6, 9, 3);
        stage.SpawnArea(2, 6, 9, 3);
        // The doors at both ends of the hall.
        stage.SpawnPoint(1, -2.4f, 12.4f);
        stage.SpawnPoint(2, 2.4f, 12.4f);
        stage.SpawnPoint(3, 0, -14.6f);
        stage.Dialogue(10, 2281);
        stage.Objective<KillMonstersMode>(20, line: [ClearHall], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([2802, 2803, 2810], [MindThePuddles]));
        stage
            .Objective<ActiveNormalProp>(30, line: [ThrowSwitch], radio: [BigRedOne, 0, ItHums, PowerClock], seconds: 40)
            .Device("main_switch", 0, 2)
            .OnceOn()
            .Zone(1, 0, 2, 8, 8);
        stage.Dialogue(40, 2282);
        return stage;
    }

    [Sprite("Menu/Stage/100028", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Underground.ArcLight, "transformer", "control_desk", "main_switch");
}
