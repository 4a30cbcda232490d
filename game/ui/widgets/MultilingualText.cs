namespace Vornic;

/// <summary>Like <see cref="LanguageTip"/>, but once: for a text in the scene or on a widget without a window.</summary>
public sealed class MultilingualText : Component
{
    public int TextId;

    protected override void OnCreate()
    {
        string words = TemplateHelper.GetTipsInCurLanguage(TextId);
        if (Node.Get<WorldText>() is { } text)
            text.Text = words;
        if (Node.Get<Text>() is { } label)
            (label.Font, label.Content) = (AssetHelper.GetCurrentLanguageFont(), words);
    }
}
