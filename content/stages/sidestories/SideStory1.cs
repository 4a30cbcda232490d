/*
 * Declares stage 400001: Build sets up the map and the start, adds the steps under rising numbers
 * from 10 to 30, and hands the filled StageBuilder back to its caller.
 */
using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>Somebody waves from the court with the statue. Monsters fill the lanes to it while the hero passes.</summary>
static class SideStory1
{
    const int FreeHer = 11111,
        ClearCourt = 11112,
        FollowArrow = 11113;

    [Stage(400001)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Lanes.Map, TimeOfDay.Evening);
        stage.Start(3.6f, -12.2f);
        // The look, its person and its effect stand on the same spot as the survivor of step 20,
        // so move all four together.
        stage.Look(10, 0, 13, dialogue: 4011, look => look.m_EndGoState = false).Person(Npc_human01, 0, 13).Place(EffectConfig.Npc_chixuEffect, 0, 13);
        stage.Objective<CollectOneNpcMode>(20, line: [FreeHer], radio: [FollowArrow]).Survivor(Npc_human01, 0, 13);
        stage.Dialogue(25, 4012);
        stage.Hearts((-8, 4), (8, 6));
        stage.Zone(1, 0, -6, 26, 3);
        stage.Place("Prefabs/Prop/Camp_photo1", -10, 14);
        stage.SpawnPoint(1, -2, 18.6f);
        stage.Objective<KillMonstersMode>(30, line: [ClearCourt], set: o => o.m_Waves = [40013, 40014]);
        return stage;
    }
}
