namespace Vornic.Content;

/// <summary>The end of the road.</summary>
static class ThanksWindow
{
    [Template("Prefabs/UI/ThanksUI")]
    static Node Build()
    {
        var window = Kit.Window<ThanksUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 880, 940, tip: 6107);
        Kit.Rays(frame, "rays", 560).Top(60);
        Kit.Icon(frame, "trophy", "trophy", 330).Top(170);
        Kit.Text(frame, "Tips", 740, 190, 46, tip: 6034, wraps: true).Top(540);
        Kit.Button(frame, "Btn2", Look.Green, 420, 140, tip: 6006).Bottom(60);
        return window;
    }
}
