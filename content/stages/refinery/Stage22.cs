/*
 * Builds a hunt in two steps on a StageBuilder, followed by a talk. Both steps count kills of
 * monster 2016, first 1 and then 4, and neither sets waves of its own. Drums and a survivor are
 * placed before the steps.
 */
using static Vornic.FightNpcPlayer.FightDropNPC;

namespace Vornic.Content;

/// <summary>The hero hunts riveters between storage tanks, which protect him from their rivets.</summary>
static class Stage22
{
    const int StopRiveter = 23021,
        HuntGang = 23022,
        GangGone = 23023,
        TakeCover = 23024,
        MoreOfThem = 23025,
        StillLeaks = 23026;

    [Stage(100022)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(TankFarm.Map, Refinery.SulphurNoon);
        stage.Start(0, -2);
        stage.SomeOilDrums(2, (-2, 3.4f), (2, -3.4f), (2, 11.4f), (-2, -11));
        stage.Survivor(Npc_police02, 11.6f, 11);

        // Takes the same id for both entries of line, where step 20 has two different ones. The
        // list keeps its two entries that way.
        stage.Objective<KillAppointMonsterMode>(
            10,
            line: [StopRiveter, StopRiveter],
            radio: [TakeCover],
            set: o => (o.m_MonsterIds, o.m_KillCount) = ([2016], 1)
        );
        stage.Objective<KillAppointMonsterMode>(
            20,
            line: [HuntGang, GangGone],
            radio: [MoreOfThem, StillLeaks],
            set: o => (o.m_MonsterIds, o.m_KillCount) = ([2016], 4)
        );
        stage.Dialogue(30, 2221);
        return stage;
    }

    [Sprite("Menu/Stage/100022", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Refinery.SulphurNoon, "storage_tank_petrol", "welding_cart", "pipe_manifold");
}
