/*
 * Builds the popup around the same stage card as the map, taken from StageMap.Card, with a
 * question below it and a button that shows the energy price. The sample supplies a stage for the
 * window to show.
 */
using Vornic.Data;

namespace Vornic.Content;

/// <summary>The window that asks before a stage is played again.</summary>
static class ReplayWindow
{
    const int ReplayTip = 6027;

    [Template("Prefabs/UI/ConfirmEnterPassUI")]
    static Node Build()
    {
        var window = Kit.Popup<ConfirmEnterPassUI>(out var frame, 820, 880, ReplayTip, close: "Btn1");
        // The scale enlarges the finished card from 394 x 276 to about 532 x 373, so its inner
        // layout stays the same as on the map.
        StageMap.Card(frame).PinTop(160).LocalScale = new(1.35f);
        Kit.Text(frame, "confirmtxt", 700, 130, 48, wraps: true).PinTop(504);
        Kit.Price(Kit.Button(frame, "Confirm", Look.Orange, 440, 160, tip: CommonTips.Fight).PinBottom(70), "cost", "bolt");
        return window;
    }

    [Sample(Wndid.ConfirmEnterPassUI)]
    static PassItem FirstStage() => TemplateHelper.PassData.Get(TemplateHelper.m_MinNormalId)!;
}
