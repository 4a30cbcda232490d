/*
 * Combines two pads, each with three spike traps, with a dialogue and two kill objectives. The
 * first objective counts kills of one monster id, the second goes by a list of waves, so they are
 * set through different fields.
 */
namespace Vornic.Content;

/// <summary>The hero lets bargain hunters rush past him onto spikes.</summary>
static class Stage18
{
    const int StopHunters = 22540,
        SoldOut = 22541,
        ThreeRushes = 22542,
        ClearFloor = 22543,
        Shoplifters = 22544;

    [Stage(100018)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(FashionHouse.Map, Mall.ShowLight);
        stage.Start(0, -8);
        // Spikes lie 2.7 to the left, to the right and ahead of the pad: -3.6 + 2.7 = -.9.
        stage.Pad(0, -3.6f, uses: 4, charge: .5f, works: 6).Spikes(-2.7f, -3.6f).Spikes(2.7f, -3.6f).Spikes(0, -.9f);
        // Here the third trap lies 2.7 on the near side instead, 8.4 - 2.7 = 5.7, and the side
        // ones are shifted by 1 and 2 in y.
        stage.Pad(0, 8.4f, uses: 4, charge: .5f, works: 6).Spikes(-2.7f, 9.4f).Spikes(2.7f, 10.4f).Spikes(0, 5.7f);
        stage.TrapsTimes(.4f); // the spikes only wound monsters, so that the gun is still needed
        stage.Junk(-7.4f, 3);
        stage.Dialogue(10, 2181);
        stage.Objective<KillAppointMonsterMode>(
            20,
            line: [StopHunters, SoldOut],
            radio: [ThreeRushes],
            set: o => (o.m_MonsterIds, o.m_KillCount) = ([2013], 3)
        );
        stage.Objective<KillMonstersMode>(30, line: [ClearFloor], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([1804, 1805, 1806], [Shoplifters]));
        return stage;
    }

    [Sprite("Menu/Stage/100018", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Mall.ShowLight, "clothes_wheel", "mannequin_blue", "shopping_bags");
}
