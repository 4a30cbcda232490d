namespace Vornic;

/// <summary>Like <see cref="LanguageTip"/>, but sets the text only once. For texts outside of windows.</summary>
public sealed class MultilingualText : Component
{
    public int TextId;

    protected override void OnCreate()
    {
        string words = TemplateHelper.GetTipsInCurLanguage(TextId),
            font = AssetHelper.GetCurrentLanguageFont();
        if (Node.Get<WorldText>() is { } text)
            (text.FontLanguage, text.Text) = (font, words);
        if (Node.Get<Text>() is { } label)
            (label.FontLanguage, label.Content) = (font, words);
    }
}
