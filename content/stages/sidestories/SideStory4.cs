using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>Granny Ottla and her people wait on the wedding square. The hero fetches their supplies, and a helicopter takes them all to the camp.</summary>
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
        stage.Start(0, -4);
        stage
            .Look(10, 0, 11.4f, dialogue: 4041)
            .Person(Npc_oldwoman, 0, 10.6f)
            .Person(Npc_boy, 1, 10.4f, -10)
            .Person(Npc_doctor03, -1.2f, 11, 12)
            .Person(Npc_human00, -2.3f, 11.7f, 20)
            .Person(Npc_human02, 2.2f, 11.4f, -18)
            .Person(Npc_human03, -.6f, 12, 6)
            .Person(Npc_human04, .9f, 11.8f, -4);
        stage
            .Objective<CollectPropModeB>(20, line: [OpenChests], radio: [0, SheCounts, 0, Heavy, AllPacked])
            .Chests(1.5f, (-7, 0), (7, -1), (-6, 10.5f))
            .Survivor(Npc_drstrange, -3.5f, -3);
        stage
            .Objective<RetreatAMode>(30, line: [CallHelicopter], radio: [0, 0, SmokeIsUp, HelicopterClock, 0, GetIn, Home], seconds: 35)
            .Device("field_radio", 5, 10.6f)
            .Helipad(2.5f, -4.6f);
        stage.Dialogue(40, 4042);
        return stage;
    }
}
