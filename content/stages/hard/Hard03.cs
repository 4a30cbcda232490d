namespace Vornic.Content;

/// <summary>The container yard in the heat, where running tires. Portals spare the legs, and a fence of light guards the radio.</summary>
static class Hard03
{
    const int CallTurrets = 11203,
        TurretClock = 11204,
        ClearYard = 6756,
        SaveBreath = 11205,
        TurretsDown = 11206;

    [Stage(500003)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(ContainerMaze.Map, TimeOfDay.HotNoon);
        stage.Start(0, -13);
        stage
            .Objective<ActiveTurretMode>(10, line: [CallTurrets], radio: [SaveBreath, 0, 0, TurretClock, 0, TurretsDown], seconds: 30)
            .Device("field_radio", 0, 13.5f)
            .TurretDrop(.6f, 8, seconds: 40, GameConstVal.WSFireTurret, GameConstVal.WSFireBoomTurret);
        stage.Objective<KillMonstersMode>(20, line: [ClearYard], set: o => o.m_Waves = [50033, 50034]);
        stage.PortalGroup([(-9.5f, -13), (9, 11), (-9.5f, 4)]);
        stage.PylonRow([(-2.8f, 2.5f), (2.8f, 4), (8, 5)]);
        return stage;
    }
}
