namespace Vornic;

/// <summary>What the tutorial says.</summary>
public sealed class NGPlotUI : View
{
    public Text Plottxt = null!;

    public void ShowText(int id) => ShowText(GameTipsUi.Words(id));

    public void ShowText(string text)
    {
        Plottxt.Content = text;
        Plottxt.Font = AssetHelper.GetCurrentLanguageFont();
    }
}
