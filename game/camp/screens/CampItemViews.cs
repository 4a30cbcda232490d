/*
 * Turns item ids, amounts and camp levels into texts, icons and colours, mostly as extension
 * methods that write straight into the widget passed in. It keeps no state, so a widget shows the
 * values of the moment of the call and has to be filled again after they change.
 */
namespace Vornic;

/// <summary>How the camp's windows show items, amounts and the camp's level.</summary>
[AsksForTips(NotEnoughTip, Places = 1)]
public static class CampItemViews
{
    const int NotEnoughTip = 1008;
    const uint Unaffordable = 0xff0000;

    /// <summary>
    /// The id must exist in ItemData, otherwise reading image_grow throws.
    /// </summary>
    public static void ShowItem(this Image icon, int itemId) => AssetHelper.SetSpriteByName(icon, TemplateHelper.ItemData.Get(itemId)!.image_grow);

    public static void ShowTip(this Text text, int tip, params object[] values) => text.Content = TemplateHelper.GetTipsInCurLanguage(tip, values);

    public static string ItemName(int itemId) => TemplateHelper.GetTipsInCurLanguage(TemplateHelper.ItemData.Get(itemId)!.sourceLanguage);

    public static void TellNotEnough(int itemId) => Events.ShowGameTipsByIDAndParam.Send(NotEnoughTip, TemplateHelper.GetNameInText(itemId));

    /// <summary>Shows how much of a material is owned and needed. The owned amount is rounded down.</summary>
    public static void ShowStock(this Text text, RepairMaterial material) =>
        text.Content = $"{NumberText.Short(Math.Floor(material.Owned * 10) / 10)}/{material.Need}";

    public static void MarkUnaffordable(this Text text) => text.Color = Unaffordable;

    public static void ShowCost(this Text text, int itemId, double cost)
    {
        text.Content = UiTools.FormateMoney(cost);
        // The comparison is strict: owning exactly 100 for a cost of 100 does not count as too
        // little.
        text.SetColor(ColorUtil.GetTextColor(GameItemFactory.GetInstance().GetItem(itemId) < cost, ColorUtil.m_YellowColor));
    }

    public static void ShowCampLevel(this Image emblem, int level) => AssetHelper.SetSpriteByName(emblem, string.Format(ResPathDef.CAMP_LEVEL, level));

    public static void ShowCampLevel(this Text name, int level)
    {
        // Levels count from 1 and the two config lists from 0: level 1 reads entry 0, and level 0
        // throws. The emblem's path above takes the level unshifted.
        name.ShowTip(Config.Ints(ConfigKey.CAMP_LEVEL_NAME)[level - 1]);
        name.SetColor(ColorUtil.GetColor(Config.Texts(ConfigKey.CAMP_LEVEL_NAME_COLOR)[level - 1]));
    }
}
