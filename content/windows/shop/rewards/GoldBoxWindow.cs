using static Vornic.Content.BoxParts;

namespace Vornic.Content;

/// <summary>The window for opening a box of gold, a reward for time spent in the game.</summary>
static class GoldBoxWindow
{
    [Template("Prefabs/UI/GetRewardUI")]
    static Node Build()
    {
        var window = Window<GetRewardUI>(out var box);
        Picture(box, "airdropicon_close", "boxclose2");
        Picture(box, "airdropicon_open", "boxopen2_gold").Hide();
        Light(window, "light");
        Prize(window, "gold", "Num", "UI/Icon/Shop/gold3");
        TakeOnceOrThrice(window);
        return window;
    }
}
