using static Vornic.Content.BoxParts;

namespace Vornic.Content;

/// <summary>A box of gold that has fallen into the menu.</summary>
static class GoldBoxWindow
{
    [Template("Prefabs/UI/GetRewardUI")]
    static Node Build()
    {
        var window = Box<GetRewardUI>("2");
        Prize(window, "gold", "Num", "UI/Icon/Shop/gold3");
        TakeOnceOrThrice(window);
        return window;
    }
}
