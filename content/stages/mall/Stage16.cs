/*
 * Puts together a stage of three numbered steps: a dialogue, a chest objective and a kill
 * objective. The junk has no step number, since it belongs to the map and not to the sequence.
 */
namespace Vornic.Content;

/// <summary>The hero stands still to open chests while monsters surround him. Then the guards come.</summary>
static class Stage16
{
    const int TakeSamples = 22520,
        StayAtIt = 22521,
        JunkToo = 22522,
        SecurityComes = 22523,
        StopWatchmen = 22524,
        NoReceipt = 22525,
        CrossTheLine = 22526;

    [Stage(100016)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Atrium.Map, Mall.OpeningTime);
        stage.Start(0, -10);
        stage.Junk(6.6f, 3.6f);
        stage.Dialogue(10, 2161);
        // The chests lie at y -6.6, 3.8 and 12, ever further from the start at -10, so opening
        // them in this order leads across the map. The zeros keep SecurityComes in the fifth place
        // of the radio list.
        stage
            .Objective<CollectPropModeB>(20, line: [TakeSamples], radio: [StayAtIt, JunkToo, 0, 0, SecurityComes])
            .Chests(2, (-2.2f, -6.6f), (-4.6f, 3.8f), (2.4f, 12));
        stage.Objective<KillAppointMonsterMode>(
            30,
            line: [StopWatchmen, NoReceipt],
            radio: [CrossTheLine],
            set: o => (o.m_MonsterIds, o.m_KillCount) = ([2005], 4)
        );
        return stage;
    }

    [Sprite("Menu/Stage/100016", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Mall.OpeningTime, "cup_fountain", "mall_palm", "balloons");
}
