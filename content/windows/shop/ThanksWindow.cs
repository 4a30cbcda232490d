namespace Vornic.Content;

/// <summary>The end of the road.</summary>
static class ThanksWindow
{
    const int ThanksTip = 6034;

    [Template("Prefabs/UI/ThanksUI")]
    static Node Build()
    {
        var window = Kit.Window<ThanksUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 880, 940, tip: CommonTips.Victory);
        Kit.Rays(frame, "rays", 560).Top(60);
        Kit.Icon(frame, "trophy", "trophy", 330).Top(170);
        Kit.Text(frame, "Tips", 740, 190, 46, tip: ThanksTip, wraps: true).Top(540);
        Kit.Button(frame, "Btn2", Look.Green, 420, 140, tip: CommonTips.Ok).Bottom(60);
        return window;
    }
}
