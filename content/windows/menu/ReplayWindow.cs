namespace Vornic.Content;

/// <summary>Asks before a stage is played again.</summary>
static class ReplayWindow
{
    const int ReplayTip = 6027;

    [Template("Prefabs/UI/ConfirmEnterPassUI")]
    static Node Build()
    {
        var window = Kit.Window<ConfirmEnterPassUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 820, 620, tip: ReplayTip, close: "Btn1");
        Kit.Text(frame, "confirmtxt", 700, 170, 48, wraps: true).Top(130);
        Kit.Price(Kit.Button(frame, "Confirm", Look.Orange, 440, 160, tip: CommonTips.Fight).Bottom(70), "cost", "bolt");
        return window;
    }
}
