using static Vornic.Content.BoxParts;

namespace Vornic.Content;

/// <summary>The window for opening a box that is the reward of a stage or quest.</summary>
static class OpenBoxWindow
{
    [Sample(Wndid.OpenBoxUI)]
    static object Sample() => new ItemDTO(SpecialItemIdConstVal.GOLD, 200, 0) { param3 = 4002 };

    [Template("Prefabs/UI/OpenBoxUI")]
    static Node Build()
    {
        var window = Window<OpenBoxUI>(out var box);
        Picture(box, "box_close", "boxclose3");
        Picture(box, "box_open", "boxopen3").Hide();
        Light(window, "UI_openbox");
        Light(window, "UI_openbox_white", 0xe4f6ff);
        Light(window, "UI_openbox_purple", 0xc47cff);
        Prize(window, "ConsumeIcon", "ConsumeValue", "UI/Icon/t_7001");
        TakeOnceOrThrice(window);
        // Never shown. These make sure that the pictures of all possible contents are prepared with the window.
        foreach (string hoard in Hoards.All.Keys)
            new Node(hoard, box).Hide().Add<Model>().ModelName = Hoards.Shape(hoard);
        return window;
    }
}
