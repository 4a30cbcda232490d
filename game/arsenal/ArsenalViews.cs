namespace Vornic;

/// <summary>Shows prices, names and qualities in the windows of the arsenal.</summary>
[AsksForTips(LevelTip, Places = 1)]
static class ArsenalViews
{
    const int LevelTip = 16051;

    /// <summary>The colour of affordable prices in the camp's workshops.</summary>
    public const string m_CM_COLOR = "#FDE47EFF";

    /// <summary>Seconds after a tap in which another is the second one of a double click. It isn't meant for what the first has changed.</summary>
    public const float DoubleClick = .4f;

    public static bool IsPayable(this ItemDTO price) => GameItemFactory.GetInstance().CanReduce(price);

    /// <summary>Shows a price with the currency's icon. The amount is red if the player can't afford it.</summary>
    public static void ShowPrice(this Text text, ItemDTO price, Image icon, string? payable = null)
    {
        text.Content = UiTools.FormateMoney(price.num);
        text.SetColor(ColorUtil.GetTextColor(!price.IsPayable(), payable));
        icon.ShowSprite(ResPathDef.RESOURCE_PATH, price.itemId);
    }

    public static void ShowSprite(this Image image, string format, int number) => AssetHelper.SetSpriteByName(image, string.Format(format, number));

    /// <summary>Gives a button its colour if the player can afford what it offers, or makes it grey.</summary>
    public static void Light(this Button button, string look, bool payable) => button.Image!.Light(look, payable);

    public static void Light(this Image face, string look, bool payable) => AssetHelper.SetSpriteByName(face, "Kit/Button/" + (payable ? look : "Slate"));

    public static void ShowName(this Text text, ItemItem item) => text.ShowTip(item.sourceLanguage);

    public static void ShowLevel(this Text text, int level) => text.ShowTip(LevelTip, level);

    public static void ShowWeapon(this Image icon, ItemItem weapon, bool raised) => AssetHelper.SetSpriteByName(icon, weapon.image_grow + (raised ? "_s" : ""));

    public static Shade QualityColor(int quality) => ColorUtil.GetColor(Config.Texts(ConfigKey.QUALITY_COLOR)[quality]);

    /// <summary>The path of an effect that exists in a colour for each quality.</summary>
    public static string EffectPath(string row, object quality) => string.Format(TemplateHelper.EffectData.Get(row)!.path, quality);

    /// <summary>The difference between two displayed numbers. It is calculated from the rounded values, so that it matches them.</summary>
    public static string Increase(double from, double to) => "+" + UiTools.FormateMoney(Math.Round(to) - Math.Round(from));

    /// <summary>Flashes a hidden white cover.</summary>
    public static void Flash(this Image cover, float strength)
    {
        Tween.StopAll(cover.Node);
        cover.Node.Active = true;
        Tween.Run(cover.Node, .4f, t => cover.Alpha = strength * (1 - t)).Then(() => cover.Node.Active = false);
    }

    /// <summary>Shows a copy of a hidden widget that plays once and destroys itself.</summary>
    public static void Play(this Node template) => template.Copy(template.Parent).Active = true;
}
