/*
 * Fills one StageBuilder for stage 400002: a scene with Milo first, then the search for four fuel
 * cans, then a winch with a time of 45 seconds.
 */
using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>Milo appears on the quay and needs fuel. A trapped fisherman can be found away from the direct way.</summary>
static class SideStory2
{
    const int FindFuel = 11121,
        StartWinch = 11122,
        WinchClock = 11123,
        FirstCan = 11124,
        LastCan = 11125,
        StayAtIt = 11126,
        Loud = 11127,
        Afloat = 11128;

    [Stage(400002)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Quay.Map, TimeOfDay.Sundown);
        stage.Start(4, -4);
        stage.Objective<BoyPlotMode>(10, set: o => (o.m_NewPlotId, o.m_NewPlotId2, o.m_NewPlotId3) = (4021, 4022, 4023));
        // Zeros keep the places in the radio list: FirstCan must stay at index 1 and LastCan at
        // index 4, so don't drop them.
        stage.Objective<CollectPropMode>(20, line: [FindFuel], radio: [0, FirstCan, 0, 0, LastCan]).Things("prop_fuel", (8, -17), (12, -3), (12, 13), (1, 16));
        stage.Survivor(Npc_human06, -1.5f, -17);
        stage
            .Objective<ActiveNormalProp>(30, line: [StartWinch], radio: [0, StayAtIt, Loud, WinchClock, 0, Afloat], seconds: 45)
            .Device("winch", -1, 1.5f)
            .OnceOn()
            .Zone(1, -1, 1.5f, 8, 8);
        return stage;
    }
}
