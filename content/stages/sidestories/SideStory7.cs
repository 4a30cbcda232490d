/*
 * Lays out stage 400007: a pad between two spikes near the start, then a talk, a rescue, two waves
 * of monsters and a last talk.
 */
using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>A banker and a doctor are lost in the furniture store.</summary>
static class SideStory7
{
    const int FindCustomers = 22580,
        UnderWardrobe = 22581,
        ClearWay = 22582;

    [Stage(400007)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Showroom.Map, Mall.ClosingTime);
        stage.Start(0, -6);
        // The pad lies on the hero's line x = 0, 2.6 from his start, with the spikes mirrored at
        // 2.8 on either side.
        stage.Pad(0, -3.4f, uses: 3, charge: .5f).Spikes(-2.8f, -2.6f).Spikes(2.8f, -2.6f);
        stage.Junk(6, -5.6f);
        stage.Dialogue(10, 4071);
        stage
            .Objective<CollectPropModeB>(20, line: [FindCustomers], radio: [0, 0, 0, UnderWardrobe, 0])
            .Survivor(Npc_human09, -4.6f, -7.4f)
            .Survivor(Npc_rich, 4.6f, 4)
            .Survivor(Npc_doctor01, -5, 6);
        stage.Objective<KillMonstersMode>(30, line: [ClearWay], set: o => o.m_Waves = [40073, 40074]);
        stage.Dialogue(40, 4072);
        return stage;
    }
}
