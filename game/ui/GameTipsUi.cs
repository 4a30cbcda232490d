namespace Vornic;

/// <summary>A short message, gone by itself.</summary>
public sealed class GameTipsUi : View
{
    public Text TipsText = null!;

    public float Seconds { get; private set; } = 1;

    public void ShowText(string text, float seconds)
    {
        Seconds = seconds;
        TipsText.Content = text;
        TipsText.Font = AssetHelper.GetCurrentLanguageFont();
        Node.Destroy(seconds);
    }
}
