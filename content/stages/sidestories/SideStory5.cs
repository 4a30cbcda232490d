/*
 * Sets up stage 400005 as a rescue, a talk, a device to run and a last talk, under the step
 * numbers 20, 25, 30 and 40.
 */
using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>A clerk among the lost property gives a clockwork beetle to the hero.</summary>
static class SideStory5
{
    const int FindStaff = 22060,
        WindBeetle = 22061,
        WindingClock = 22062,
        FollowTicking = 22063,
        OneFound = 22064,
        ItTicks = 22065;

    [Stage(400005)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(ScrapLine.Map, RailYard.Afternoon);
        stage.Start(0, -10);
        stage
            .Objective<CollectPropModeB>(20, line: [FindStaff], radio: [FollowTicking, 0, 0, OneFound])
            .Survivor(Npc_human10, 6.4f, -3.6f)
            .Survivor(Npc_human09, -2.6f, 8.6f);
        stage.Dialogue(25, 4051);
        // Device and zone repeat the point (-3.6, -1), which keeps the zone at the winch; moving
        // only one would pull them apart.
        stage
            .Objective<ActiveNormalProp>(30, line: [WindBeetle], radio: [0, 0, ItTicks, WindingClock], seconds: 45)
            .Device("winch", -3.6f, -1)
            .OnceOn()
            .Zone(1, -3.6f, -1, 8, 8);
        stage.Dialogue(40, 4052);
        return stage;
    }
}
