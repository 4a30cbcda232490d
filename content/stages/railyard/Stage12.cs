namespace Vornic.Content;

/// <summary>The hero defends the crossing by running from turret to turret. Their shells also hit shunters behind their doors.</summary>
static class Stage12
{
    const int HoldCrossing = 22020,
        StopShunters = 22021,
        DoorsClosed = 22022,
        StandInRing = 22023,
        TheyHaveDoors = 22024,
        ClearCrossing = 22025;
    const int First = 1;

    [Stage(100012)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(LevelCrossing.Map, RailYard.Overcast);
        stage.Start(0, 1);
        stage.Train(0, LevelCrossing.MainLine, turn: 90);
        // Close together and active for a short time, so that they fight near the hero. Waking the first one brings a wave and opens the next one's ring.
        stage.Turret("S_FireTurret", -2.4f, 3.8f, seconds: 7).WithRange(First, seconds: 1);
        stage.Turret("S_BoomTurret", 2.4f, 5.4f, seconds: 7).WithRange(seconds: 1, after: new ActiveInfo(First, 1));
        stage.Turret("S_FireTurret", 2.4f, -2.4f, seconds: 7).WithRange(seconds: 1);
        stage.Turret("S_BoomTurret", -2.4f, -4, seconds: 7).WithRange(seconds: 1);
        stage.Dialogue(10, 2121);
        stage.Objective<KillMonstersMode>(20, line: [HoldCrossing], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([1201, 1202], [StandInRing]));
        stage.Objective<KillAppointMonsterMode>(
            30,
            line: [StopShunters, DoorsClosed],
            radio: [TheyHaveDoors],
            set: o => (o.m_MonsterIds, o.m_KillCount) = ([2002], 3)
        );
        // Not the wave that the turret brings: he may leave it asleep.
        stage.Objective<KillMonstersMode>(40, line: [ClearCrossing], set: o => o.m_Waves = [1201, 1202, 1203, 1204, 1205, 1206, 1207]);
        return stage;
    }

    [Sprite("Menu/Stage/100012", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, RailYard.Overcast, "signal_box", "sign_crossing", "car_cream");
}
