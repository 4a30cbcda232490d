namespace Vornic.Content;

/// <summary>The hero fights the guests of the launch party, and then the Mascot.</summary>
static class Stage20
{
    const int EndParty = 22560,
        StopMascot = 22561,
        PartyOver = 22562,
        MindTheClaw = 22563;

    [Stage(100020)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Rotunda.Map, Mall.AfterHours);
        stage.Start(0, -3);
        stage.BossPoint(0, 10); // before the platform
        stage.Hearts((-8, -1), (8, 3));
        stage.Pad(0, -8.4f, uses: 3, charge: .5f, works: 7).Saw(0, -5.8f);
        stage.Pad(0, 6.4f, uses: 3, charge: .5f, works: 7).FirePit(-2.7f, 6.4f).FirePit(2.7f, 6.4f);
        stage.TrapsTimes(.4f); // they only wound monsters, so that the gun is still needed
        stage.Objective<KillMonstersMode>(20, line: [EndParty], set: o => o.m_Waves = [2001, 2002, 2003, 2007, 2008]);
        stage.Dialogue(25, 2201);
        stage
            .Objective<KillAppointMonsterMode>(30, line: [StopMascot, PartyOver], set: o => (o.m_MonsterIds, o.m_KillCount) = ([3005], 1))
            .Hint(MindTheClaw)
            .Music("Bgm_mall_boss");
        stage.AfterBoss(40, dialogue: 2202);
        return stage;
    }

    [Sprite("Menu/Stage/100020", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Mall.AfterHours, "launch_stage", "loudspeaker", "balloons");
}
