/*
 * Assembles stage 400003 from builder calls: a look at the first victim, the rescue of three
 * people, a countdown of 42 seconds, and the way to the goal. The step numbers rise from 10 to 30
 * in that order.
 */
using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>Three people are trapped under containers. The hero rescues them and goes to the exit.</summary>
static class SideStory3
{
    const int DigOut = 11131,
        GetToBoat = 11132,
        Knocking = 11133,
        HoldOn = 11134,
        OneMore = 11135,
        AllOut = 11136,
        BoatWaits = 11137,
        BoatClock = 11138,
        CoverThem = 11139;

    [Stage(400003)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(ContainerMaze.Map, TimeOfDay.SeaFog);
        stage.Start(0, -13);
        // The person shown here is the one that step 20 has as its first survivor, Npc_human05 at
        // (-9.5, 4); change both or the two won't match.
        stage
            .Look(10, -9.5f, 4, dialogue: 4031, look => (look.m_IsBoyCry, look.m_EndGoState) = (true, false))
            .Person(Npc_human05, -9.5f, 4)
            .Place(EffectConfig.Npc_chixuEffect, -9.5f, 4);
        stage
            .Objective<CollectPropModeB>(20, line: [DigOut], radio: [Knocking, HoldOn, 0, OneMore, AllOut])
            .Survivor(Npc_human05, -9.5f, 4)
            .Survivor(Npc_worker01, 1, 13.5f)
            .Survivor(Npc_recycle, 10, -7);
        stage.Objective<CountDownMode>(25, line: [BoatClock, CoverThem], seconds: 42);
        stage.Objective<ReachAssignedPointMode>(30, line: [GetToBoat], radio: [0, BoatWaits]).Goal(3, -17);
        return stage;
    }
}
