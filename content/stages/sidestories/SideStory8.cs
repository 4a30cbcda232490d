/*
 * Puts together stage 400008: the cook is shown first, two guests are rescued, three waves follow,
 * and step 40 lets the hero fetch her.
 */
using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>The canteen's cook only leaves when lunch is over. The hero rescues her last guests and fights the queue.</summary>
static class SideStory8
{
    const int FreeGuests = 23061,
        ServeQueue = 23062,
        TeaDrinkers = 23063,
        BuilderOut = 23064,
        BothOut = 23065,
        NoSeconds = 23066,
        FetchCook = 23067;

    [Stage(400008)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(CanteenYard.Map, Refinery.LunchBreak);
        stage.Start(0, -1);
        stage.SomeOilDrums(2, (-4.6f, -7), (2.6f, -6.4f), (-3, 1.4f));

        stage.Look(10, 0, 10.4f, dialogue: 4081);
        stage
            .Objective<CollectPropModeB>(20, line: [FreeGuests], radio: [0, TeaDrinkers, 0, BuilderOut, BothOut])
            .Survivor(Npc_worker, -7.4f, -11)
            .Survivor(Npc_doctor01, 8.2f, 6);
        // One tuple assignment fills both lists: three wave ids, but a single tip.
        stage.Objective<KillMonstersMode>(30, line: [ServeQueue], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([40083, 40084, 40087], [NoSeconds]));
        // The cook stands at (0, 10), .4 short of the point that step 10 looks at, so keep the two
        // close.
        stage.Objective<CollectOneNpcMode>(40, line: [FetchCook]).Survivor(Npc_cook, 0, 10);
        stage.Dialogue(50, 4082);
        return stage;
    }
}
