namespace Vornic;

/// <summary>A short message, gone by itself.</summary>
public sealed class GameTipsUi : View
{
    public Text TipsText = null!;

    /// <summary>To be set before it shows its text.</summary>
    public float Seconds { get; set; } = 1;

    public void ShowText(int id) => ShowText(Words(id));

    public void ShowText(int id, string param) => ShowText(TemplateHelper.TipsData.Get(id) == null ? Words(id) : string.Format(Words(id), param));

    public void ShowText(string text)
    {
        TipsText.Content = text;
        TipsText.Font = AssetHelper.GetCurrentLanguageFont();
        Node.Destroy(Seconds);
    }

    /// <summary>The text of a tip, or which one is missing.</summary>
    internal static string Words(int id) =>
        TemplateHelper.TipsData.Get(id) == null ? string.Format(TipsFormatConstValpublic.NO_TIPS_CONFIG_FOMAT, id) : TemplateHelper.GetTipsInCurLanguage(id);
}
