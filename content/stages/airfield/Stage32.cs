namespace Vornic.Content;

/// <summary>Bombardiers fire at the hero from the corners, and no wreck protects him. He has to go to them one by one.</summary>
static class Stage32
{
    const int StopBombardier = 24020,
        SilenceBattery = 24021,
        CeaseFire = 24022,
        GoToHim = 24023,
        WholeBattery = 24024,
        NoneFlies = 24025,
        LastOnes = 6757;

    [Stage(100032)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Boneyard.Map, Airfield.LongShadows);
        stage.Start(0, -3);
        stage.Wind();
        stage.SpawnPoint(1, 1, 14);
        // The bombardiers' places in the corners.
        stage.SpawnPoint(2, -9, 13);
        stage.SpawnPoint(3, 9.4f, -13);
        stage.SpawnPoint(4, 9, 13);
        stage.SpawnPoint(5, -6, -14);
        stage.SomeOilDrums(2, (-8.6f, -2.6f), (9, 1), (-.4f, 9), (0, -11.6f));

        stage.TrapsTimes(.2f); // the drums only wound monsters, so that the gun is still needed
        stage.Dialogue(10, 2321);
        stage.Objective<KillAppointMonsterMode>(
            20,
            line: [StopBombardier, CeaseFire],
            radio: [GoToHim],
            set: o => (o.m_MonsterIds, o.m_KillCount) = ([2006], 1)
        );
        stage.Objective<KillAppointMonsterMode>(
            30,
            line: [SilenceBattery, CeaseFire],
            radio: [WholeBattery, NoneFlies],
            set: o => (o.m_MonsterIds, o.m_KillCount) = ([2006], 4)
        );
        stage.Objective<KillMonstersMode>(40, line: [LastOnes]);
        return stage;
    }

    [Sprite("Menu/Stage/100032", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Airfield.LongShadows, "plane_fighter", "wreck_tail", "red_rock");
}
