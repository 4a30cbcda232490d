/*
 * Builds the popup about the camp's levels: the current level at the top, two lines beside a
 * picture of people, and a column of entries below. Build lays out a single entry as a typed cell,
 * and Sample fills the profile through CampParts.
 */
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>The window with the levels of the camp.</summary>
static class CampLevelsWindow
{
    const int TitleTip = 20063;

    [Template("Prefabs/UI/CampDetailUI")]
    static Node Build()
    {
        var window = Kit.Popup<CampDetailUI>(out var frame, 880, 1180, TitleTip, close: "m_CloseBtn");
        Kit.Text(frame, "m_LevelText", 760, 96, 72).PinTop(92);
        Kit.Icon(frame, "people", "people", 110).PinTopLeft(130, 204);
        Kit.Text(frame, "m_Cur", 540, 56, 40, align: TextAlignment.Left).PinTopLeft(266, 202);
        Kit.Text(frame, "m_Max", 540, 52, 36, Kit.Pale, TextAlignment.Left).PinTopLeft(266, 260);

        var cell = Kit.Cell<CampDetailUI_DetailItemUI>(Kit.Column(frame, "levels", 780, 780, 14).PinTop(342), "m_DetailItemUI", 780, 248, "Kit/Well");
        // The icon ends at 20 + 236 = 256 and the words at 260 + 424 = 684, just short of the
        // lock, which starts at 780 - 12 - 76 = 692. Widening one of them makes them overlap.
        Kit.Icon(cell, "m_Icon", "", 236).PinLeft(20, 2);
        var words = Kit.Column(cell, "words", 424, 140, 4).PinLeft(260);
        words.Get<Layout>()!.Alignment = .5f;
        Kit.Text(words, "m_DName", 424, 72, 42, align: TextAlignment.Left);
        Kit.Text(words, "m_LockText", 424, 52, 34, Kit.Pale, TextAlignment.Left);
        Kit.Icon(cell, "m_Lock", "lock", 76).PinRight(12, 2);
        return window;
    }

    [Sample(Wndid.CampDetailUI)]
    static void Sample() => FillCamp();
}
