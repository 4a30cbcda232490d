/*
 * Lays out two pads with two saws each, and then one dialogue and one kill objective that use this
 * ground.
 */
namespace Vornic.Content;

/// <summary>The hero lures monsters over the saws.</summary>
static class Stage17
{
    const int ClearStore = 22530,
        StepOnIt = 22531,
        TheySpareYou = 22532,
        NoRefunds = 22533;

    [Stage(100017)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(HardwareStore.Map, Mall.TubeLight);
        stage.Start(0, -9);
        // The saws lie 2.6 before and behind their pad: -5.6 + 2.6 = -3 and -5.6 - 2.6 = -8.2. The
        // second pad keeps the same distances around y 7.
        stage.Pad(0, -5.6f, uses: 4, charge: .5f, works: 6).Saw(0, -3).Saw(0, -8.2f);
        stage.Pad(0, 7, uses: 4, charge: .5f, works: 6).Saw(0, 9.6f).Saw(0, 4.4f);
        stage.Junk(8.6f, 6.6f);
        stage.Dialogue(10, 2171);
        // Only the tips are set here, so m_Waves keeps its default.
        stage.Objective<KillMonstersMode>(20, line: [ClearStore], radio: [NoRefunds], set: o => o.m_ContinuePlotTipsId = [StepOnIt, TheySpareYou]);
        return stage;
    }

    [Sprite("Menu/Stage/100017", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Mall.TubeLight, "lawn_mower", "paint_pots", "gnomes");
}
