/*
 * Builds the window for new clothes from CampParts.Prize, adding a backdrop, the picture and the
 * name.
 */
namespace Vornic.Content;

/// <summary>The window that presents new clothes.</summary>
static class ClothesWindow
{
    const int TitleTip = 20022;

    [Template("Prefabs/UI/CampGetClothUI")]
    static Node Build()
    {
        var window = CampParts.Prize<CampGetClothUI>(out var all, TitleTip);
        Kit.Image(all, "bgBottom", "UI/bg/quality_2", 680, 620).PinTop(280);
        Kit.Icon(all, "MatIcon", "", 640).PinTop(160).Add<PopInAndPulse>();
        Kit.Text(all, "MatName", 900, 100, 72).PinTop(930);
        return window;
    }

    /// <summary>
    /// Shows the last skin in the item table. With no skins there, [^1] would throw.
    /// </summary>
    [Sample(Wndid.CampGetClothUI)]
    static ItemDTO LastSkin() => new(TemplateHelper.ItemTypeMapData[ItemTypeConstVal.SKIN][^1].id, 1, 0);
}
