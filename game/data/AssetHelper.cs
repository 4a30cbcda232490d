namespace Vornic;

/// <summary>Puts pictures into widgets by name, and knows the font of each language.</summary>
public static class AssetHelper
{
    static readonly IReadOnlyDictionary<string, string> fontNameDict = new Dictionary<string, string>
    {
        ["en"] = "en",
        ["zh"] = "zh",
        ["zh_tw"] = "zh_tw",
        ["de"] = "en",
        ["ja"] = "ja",
        ["ko"] = "ko",
        ["fr"] = "en",
        ["ru"] = "ru",
    };

    /// <summary>Shows a picture by name. If there is none, the widget is cleared.</summary>
    public static void SetSpriteByName(Image? image, string name) => SetSprite(image, name, false);

    public static void SetSpriteByName(Node node, string name) => SetSprite(node.Get<Image>(), name, false);

    public static void SetSprite(Image? image, string name, bool isPerfectPixel)
    {
        if (!image.IsAlive())
            return;
        image.Sprite = name == "" ? null : ResManager.Instance.LoadAssetSync<Sprite>(name);
        if (isPerfectPixel)
            image.ResizeToSprite();
    }

    public static void SetAtlasSprite(Image? image, string atlas, string name, bool isPerfectPixel = false) =>
        SetSprite(image, $"{atlas}/{name}", isPerfectPixel);

    public static string GetFont(string language) => fontNameDict.GetValueOrDefault(language, "en");

    public static string GetCurrentLanguageFont() => GetFont(TemplateHelper.Language);
}
