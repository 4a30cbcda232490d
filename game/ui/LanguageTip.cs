namespace Vornic;

/// <summary>Gives the text on its node the words of a row of the tips table, in the player's language.</summary>
public sealed class LanguageTip : Component
{
    public int TipId;
}

/// <summary>The same for a text in the scene, once.</summary>
public sealed class MultilingualText : Component
{
    public int TextId;
    protected override void OnCreate() { if (Node.Get<WorldText>() is { } text) text.Text = TemplateHelper.GetTipsInCurLanguage(TextId); }
}
