namespace Vornic;

/// <summary>A short message that disappears by itself.</summary>
public sealed class GameTipsUi : UIView
{
    public Text TipsText = null!;

    /// <summary>How many seconds the message is shown. To be set before its text.</summary>
    public float Seconds { get; set; } = 1;

    public void ShowText(int id) => ShowText(Words(id));

    public void ShowText(int id, string param) => ShowText(TemplateHelper.TipsData.Get(id) == null ? Words(id) : string.Format(Words(id), param));

    public void ShowText(string text)
    {
        TipsText.Content = text;
        TipsText.FontLanguage = AssetHelper.GetCurrentLanguageFont();
        Node.Destroy(Seconds);
    }

    /// <summary>The text with this id, or a message that it is missing.</summary>
    internal static string Words(int id) =>
        TemplateHelper.TipsData.Get(id) == null ? string.Format(TipsFormatConstValpublic.NO_TIPS_CONFIG_FOMAT, id) : TemplateHelper.GetTipsInCurLanguage(id);
}
