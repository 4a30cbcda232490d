using Vornic.DataMgr;
using static Vornic.Content.BoxParts;

namespace Vornic.Content;

/// <summary>The box that a stage or a quest has earned.</summary>
static class OpenBoxWindow
{
    [Sample(Wndid.OpenBoxUI)]
    static object Sample() => new ItemDTO(SpecialItemIdConstVal.GOLD, 200, 0) { param3 = 4002 };

    [Template("Prefabs/UI/OpenBoxUI")]
    static Node Build()
    {
        var window = Box<OpenBoxUI>("3");
        Prize(window, "ConsumeIcon", "ConsumeValue", "UI/Icon/t_7001");
        TakeOnceOrThrice(window);
        return window;
    }
}
