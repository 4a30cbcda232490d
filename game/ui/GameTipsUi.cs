namespace Vornic;

/// <summary>A short message, gone after a second.</summary>
public sealed class GameTipsUi : View
{
    public Text TipsText = null!;

    public void ShowText(string text)
    {
        TipsText.Content = text;
        TipsText.Font = AssetHelper.GetCurrentLanguageFont();
        Node.Destroy(1);
    }
}
