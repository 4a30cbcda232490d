/*
 * Builds the SupportUI popup from Kit calls: two money counters, two tabs, and a list whose cell
 * is laid out once under a row. Nodes get their names as plain strings, so the compiler does not
 * notice a renamed one. Fill then gives the finished window its sample content.
 */
namespace Vornic.Content;

/// <summary>The window with vehicles and special weapons, with a tab for each.</summary>
static class SupportWindow
{
    const int TitleTip = 16016,
        VehiclesTip = 16017,
        SpecialTip = 16018,
        NoneTip = 16019,
        FireRateTip = 6205;

    [Template("Prefabs/UI/SupportUI")]
    static Node Build()
    {
        var window = Kit.Popup<SupportUI>(out var frame, 1020, 1420, TitleTip, close: "m_ExitBtn");
        Kit.Money(frame, "gold", "coin", "m_CoinTxt", 280).PinTop(96, -150);
        Kit.Money(frame, "diamonds", "gem", "m_MoneyTxt", 280).PinTop(96, 150);
        WorkshopParts.Tab(frame, "m_MainTxtBtn", "m_MainWp", VehiclesTip, -1, 184);
        WorkshopParts.Tab(frame, "m_SubTxtBtn", "m_SubWp", SpecialTip, 1, 184);

        var cell = WorkshopParts.Row<SupportUI_SupportItemUI>(WorkshopParts.List<SupportNode>(frame, "m_List", 0, 290, NoneTip), 240);
        Kit.Icon(cell, "m_WeaponIcon", "chip", 200).PinLeft(22, 4);
        Kit.Text(cell, "m_WeaponNameTxt", 380, 56, 42, align: TextAlignment.Left).PinTopLeft(240, 20);
        Kit.Text(cell, "m_WeaponLvTxt", 380, 42, 32, Kit.Pale, TextAlignment.Left).PinTopLeft(240, 74);
        foreach (var (number, words) in ((int, int)[])[(1, CommonTips.Attack), (2, FireRateTip)])
        {
            Kit.Text(cell, $"m_Param{number}NameTxt", 220, 44, 32, Kit.Pale, TextAlignment.Left, words).PinTopLeft(240, 74 + 46 * number);
            Kit.Text(cell, $"m_Param{number}Txt", 150, 44, 34, Kit.Gold, TextAlignment.Left).PinTopLeft(470, 74 + 46 * number);
        }
        // The mask built next is 10 units wider and 20 higher than this button and covers the same
        // place.
        Kit.Price(Kit.Button(cell, "m_UpBtn", Look.Green, 280, 150, tip: CommonTips.Upgrade).PinRight(22, 2), "m_CmNum", "coin", "m_CmIcon");
        Kit.Text(Kit.Plate(cell, "m_Mask1", Look.Dark, 290, 170).PinRight(18, 2), "m_MaskTxt", 274, 130, 29, Kit.Gold, wraps: true);
        return window;
    }

    // There is no vehicle that can be raised, so pictures show guns.
    [Sample(Wndid.SupportPanel)]
    static void Fill(SupportUI window)
    {
        window.m_List.Kind = ItemTypeConstVal.BASE_MAIN_WEAPON;
        window.m_List.ShowItems();
    }
}
