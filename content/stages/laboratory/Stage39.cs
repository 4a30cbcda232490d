namespace Vornic.Content;

/// <summary>The hero fetches Dr. Vesper's mug, collects the cure in it, and protects the power supply of the centrifuge.</summary>
static class Stage39
{
    const int ClearFloor = 24540,
        FetchMug = 24541,
        GatherFlasks = 24542,
        MyTeam = 24543,
        GreenOnes = 24545,
        PowerClock = 6743,
        GuardGenerators = 6744;

    static readonly (float X, float Y)[] doors = [(-9.4f, 3), (9.4f, 3), (-9, -6), (9, -6), (-8.4f, -15), (9, -15)];

    [Stage(100039)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(VespersFloor.Map, Laboratory.StandbyPower);
        stage.Start(0, -6);
        // The monsters come through the doors. With spawn points around the hero, some would appear behind the glass.
        foreach (var (i, (x, y)) in doors.Index())
            stage.SpawnPoint(i + 1, x, y);
        stage.Objective<KillMonstersMode>(10, line: [ClearFloor], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([3901, 3902], [MyTeam]));
        // The portals appear now, because before that the hero could safely shoot from behind the glass.
        stage.Look(15, 1, 14, dialogue: 2393).PortalGroup([(0, 6.2f), (-3.8f, 13)], coolDown: 3);
        stage.Objective<CollectPropMode>(20, line: [FetchMug]).Things("prop_mug", (2.4f, 14.4f));
        stage.Dialogue(25, 2391);
        stage.Objective<CollectPropMode>(30, line: [GatherFlasks], radio: [GreenOnes]).Things("prop_flask", (6.6f, -2), (5.4f, -9), (-6.6f, -8));
        stage.Objective<CountDownGuardCrystalMode>(40, line: [PowerClock, GuardGenerators], seconds: 35).Generators(1050, (-2.5f, -6), (2.5f, -6));
        stage.Dialogue(50, 2392);
        return stage;
    }

    [Sprite("Menu/Stage/100039", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Laboratory.StandbyPower, "vesper_desk", "prop_mug", "lab_centrifuge");
}
