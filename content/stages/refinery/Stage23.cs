using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>The hero shuts off the brewing, and leads monsters over the burners until the pot is empty.</summary>
static class Stage23
{
    const int ShutValve = 23031,
        PotClock = 23032,
        BurnersSpareYou = 23033,
        TurnIt = 23034,
        TheyNoticed = 23035,
        RunDry = 23036,
        ClearCourt = 6756;

    [Stage(100023)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(BrewHouse.Map, Refinery.NightShift);
        stage.Start(-2.6f, -1.6f);
        stage.SpawnPoint(1, .4f, 12);
        stage.Flamethrower(-1, 5.6f, period: 10);
        stage.Flamethrower(.8f, -4, period: 12);
        stage.TrapsTimes(.4f); // the burners only wound monsters, so that the gun is still needed
        stage.Survivor(Npc_rich, 4.4f, 12);

        stage.Objective<KillMonstersMode>(10, line: [ClearCourt], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([2301, 2302, 2312], [BurnersSpareYou]));
        stage
            .Objective<ActiveNormalProp>(20, line: [ShutValve], radio: [0, TurnIt, TheyNoticed, PotClock, 0, RunDry], seconds: 45)
            .Device("main_valve", 0, 0)
            .OnceOn()
            .Zone(1, 0, 0, 8, 8);
        stage.Look(30, .8f, 13.6f, dialogue: 2231);
        return stage;
    }

    [Sprite("Menu/Stage/100023", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Refinery.NightShift, "percolator", "flamer", "main_valve");
}
