using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>
/// Granny Ottla and her people wait behind a fence at the square. The hero fetches supplies and the doctor, and a helicopter takes them all to the
/// camp.
/// </summary>
static class SideStory4
{
    const int OpenChests = 11141,
        CallHelicopter = 11142,
        HelicopterClock = 11143,
        SheCounts = 11144,
        Heavy = 11145,
        AllPacked = 11146,
        SmokeIsUp = 11147,
        GetIn = 11148,
        Home = 11149;

    [Stage(400004)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(WeddingSquare.Map, TimeOfDay.ClearMorning);
        stage.Start(0, 7);
        stage
            .Look(10, 0, -14.6f, dialogue: 4041)
            .Person(Npc_oldwoman, 0, -16.2f)
            .Person(Npc_boy, 1.3f, -16.4f, -10)
            .Person(Npc_doctor03, -1.5f, -15.6f, 12)
            .Person(Npc_human00, -2.3f, -14.2f, 20)
            .Person(Npc_human02, 2.2f, -14.6f, -18)
            .Person(Npc_human03, -.7f, -14, 6)
            .Person(Npc_human04, .9f, -14.2f, -4);
        stage
            .Objective<CollectPropModeB>(20, line: [OpenChests], radio: [0, SheCounts, 0, Heavy, AllPacked])
            .Chests(1.2f, (-6, 9), (6, 9), (-5, 3))
            .Survivor(Npc_drstrange, 0, 13);
        stage
            .Objective<RetreatAMode>(30, line: [CallHelicopter], radio: [0, 0, SmokeIsUp, HelicopterClock, 0, GetIn, Home], seconds: 30)
            .Device("field_radio", 0, -3.8f)
            .Helipad(0, -7.5f);
        stage.Dialogue(40, 4042);
        return stage;
    }
}
