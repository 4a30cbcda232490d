/*
 * Describes stage 400006 from start to end: a talk, the rescue of three policemen, a pay machine
 * with a time of 35 seconds, and a closing talk.
 */
using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>Three policemen can't leave the car park. The hero rescues them and opens the barrier.</summary>
static class SideStory6
{
    const int FreePolice = 22570,
        OneMore = 22571,
        OpenBarrier = 22572,
        BarrierClock = 22573,
        CountingCoins = 22574;

    [Stage(400006)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(CarPark.Map, Mall.AfterHours);
        stage.Start(0, -10);
        stage.Dialogue(10, 4061);
        // The zeros put OneMore at index 3, the place it also has in SideStory3's list for the
        // same mode, so keep them when messages are added.
        stage
            .Objective<CollectPropModeB>(20, line: [FreePolice], radio: [0, 0, 0, OneMore, 0])
            .Survivor(Npc_police01, -4.4f, -5)
            .Survivor(Npc_police02, 4.4f, 1.6f)
            .Survivor(Npc_police03, -4, 8.6f);
        stage
            .Objective<ActiveNormalProp>(30, line: [OpenBarrier], radio: [0, 0, CountingCoins, BarrierClock, 0, 0], seconds: 35)
            .Device("pay_machine", 2, 10)
            .OnceOn()
            .Zone(1, 2, 10, 8, 8);
        stage.Dialogue(40, 4062);
        return stage;
    }
}
