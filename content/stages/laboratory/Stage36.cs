namespace Vornic.Content;

/// <summary>The hero crosses the moat by portal, and can go back whenever there are too many monsters on one side.</summary>
static class Stage36
{
    const int SearchLobby = 24510,
        CrossMoat = 24511,
        PassGate = 24512,
        SignIn = 24513,
        AllThere = 24515,
        BothWays = 24516,
        CheckClock = 24517;

    static readonly (float X, float Y)[] doors = [(-9, -7), (8.6f, -9), (-9, -19), (9, -17), (-8, -26), (8, -26)];

    [Stage(100036)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Lobby.Map, Laboratory.OfficeHours);
        stage.Start(0, -20);
        // The first monsters come through the doors. With spawn points around the hero, some would appear on the other side of the moat.
        foreach (var (i, (x, y)) in doors.Index())
            stage.SpawnPoint(i + 1, x, y);
        stage.Dialogue(10, 2361);
        // No objective requires all monsters dead, because those on the other side stay there.
        stage.Objective<CollectPropModeB>(20, line: [SearchLobby], radio: [SignIn]).Chests(1.2f, (-5.4f, -17), (5.6f, -13.6f), (-3, -24));
        stage.Look(25, 0, -7.5f, dialogue: 2362).PortalGroup([(0, -7), (0, 3)], coolDown: 5);
        stage.Objective<ReachAssignedPointMode>(30, line: [CrossMoat], radio: [0, 0, AllThere]).Goal(0, 11.5f);
        stage
            .Objective<ActiveNormalProp>(40, line: [PassGate], radio: [0, 0, BothWays, CheckClock, 0, 0], seconds: 45)
            .Device("lab_console", 0, 15.6f)
            .OnceOn()
            .Zone(1, 0, 15.6f, 8, 8);
        return stage;
    }

    [Sprite("Menu/Stage/100036", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Laboratory.OfficeHours, "lab_molecule", "chairman_bust", "lab_vessel");
}
