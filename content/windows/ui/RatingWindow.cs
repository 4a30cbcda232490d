/*
 * Builds a popup with five stars in an arc, a request and two answers; the stars get no button.
 */
namespace Vornic.Content;

/// <summary>The window that asks the player to rate the game.</summary>
static class RatingWindow
{
    const int LaterTip = 6053,
        TitleTip = 17018,
        WordsTip = 17019,
        RateTip = 17020;

    [Template("Prefabs/UI/EvaluateUI")]
    static Node Build()
    {
        var window = Kit.Popup<EvaluateUI>(out var frame, 860, 740, TitleTip, close: "BtnC");
        // The square lowers the outer stars: place 0 has size 160 at top 130, places -1 and 1 have
        // 142 at 144, and -2 and 2 have 124 at 186.
        for (int place = -2; place <= 2; place++)
            Kit.Icon(frame, "star", "star", 160 - 18 * Math.Abs(place)).PinTop(130 + 14 * place * place, place * 146).Add<Hopping>();
        Kit.Text(frame, "desc", 720, 170, 42, tip: WordsTip, wraps: true).PinTop(340);
        Kit.Button(frame, "CancelBtn", Look.Slate, 340, 136, tip: LaterTip).PinBottomLeft(56, 60);
        Kit.Button(frame, "ConfirmBtn", Look.Green, 380, 136, tip: RateTip).PinBottomRight(56, 60);
        return window;
    }
}
