namespace Vornic;

/// <summary>How a reward is shown: its stand, the colour of its name and its light depend on its quality.</summary>
static class Prize
{
    // The quality shown for everything but guns.
    const int Usual = 2;

    public static bool IsWeapon(ItemItem item) => ItemTypeConstVal.isWeapon(item.showtype);

    static bool IsGun(ItemItem item) => item.showtype == ItemTypeConstVal.BASE_MAIN_WEAPON;

    static int Quality(ItemItem? item) => item != null && IsGun(item) ? item.qualevel : Usual;

    public static string Stand(ItemItem? item) => string.Format(ResPathDef.MAIN_UI_WEAPON_DOWN_PATH, Quality(item));

    public static Shade NameColor(ItemItem item) => ColorUtil.GetColor(Config.Texts(ConfigKey.QUALITY_COLOR)[Quality(item)]);

    /// <summary>Shows the light around a weapon.</summary>
    public static Node? Light(ItemItem item, Node parent)
    {
        if (TemplateHelper.EffectData.Get(EffectConstVal.QUALITY) is not { } effect)
            return null;
        var light = UiTools.GetEffect(string.Format(effect.path, IsGun(item) ? $"{item.qualevel}" : "common"), parent);
        if (light.Children.Count > 0)
            light.Children[0].LocalPosition = default;
        return light;
    }
}
