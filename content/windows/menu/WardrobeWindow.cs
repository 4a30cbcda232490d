/*
 * Builds the popup with a scrolling list, two skins to a row, and one cell design with picture,
 * name and a tick in the corner. The sample makes sure that the player owns a skin before the
 * window is shown as an example.
 */
namespace Vornic.Content;

/// <summary>The window with the hero's skins.</summary>
static class WardrobeWindow
{
    const int TitleTip = 17009;

    [Sample(Wndid.MainClothUI)]
    static object Sample()
    {
        // Grants one of the last skin in the item table. This changes the player's items, and it
        // needs at least one entry of that type, since [^1] fails on an empty list.
        DevCommands.Grant(TemplateHelper.ItemTypeMapData[ItemTypeConstVal.SKIN][^1].id, 1);
        return 0;
    }

    [Template("Prefabs/UI/MainClothUI")]
    static Node Build()
    {
        // One size serves both list and cell, so they can't drift apart. Two columns and the gap
        // take 2 * 390 + 20 = 800 of the list's 840.
        Vector2 size = new(390, 620);
        var window = Kit.Popup<MainClothUI>(out var frame, 920, 810, TitleTip, close: "Close");
        var list = Kit.Scroll(frame, "list", 840, 650, size, columns: 2, gap: 20);
        list.Parent!.PinTop(104);
        var cell = Kit.Cell<MainClothUI_clothBox>(list, "clothBox", size.X, size.Y);
        var field = Kit.Bare(cell, "bg", "UI/Main/bg1", size.X, size.Y);
        Kit.Icon(field, "Cloth", "UI/Main/skin_scout", 480).PinTop(26);
        Kit.Text(field, "title", 340, 66, 46).PinBottom(34);
        Kit.Icon(field, "chooseIcon", "check", 100).PinTopRight(8, 8);
        return window;
    }
}
