/*
 * Puts a tutorial text, looked up by id or given directly, into one label with the current
 * language's font.
 */
namespace Vornic;

/// <summary>A text of the tutorial.</summary>
public sealed class NGPlotUI : UIView
{
    public Text Plottxt = null!;

    public void ShowText(int id) => ShowText(GameTipsUi.Words(id));

    public void ShowText(string text)
    {
        Plottxt.Content = text;
        Plottxt.FontLanguage = AssetHelper.GetCurrentLanguageFont();
    }
}
