namespace Vornic;

/// <summary>Short messages over the fight: orders, hints and remarks. Each disappears by itself.</summary>
public sealed class FightPlotUI : BaseUi
{
    public ListCells<FightPlotUI_FightPlotUIItem> FightPlotUIItem = null!;

    public override void Init(object? arg)
    {
        Hear(Events.ShowFightPlotByID, tip => ShowFightPlotTips(TemplateHelper.GetTipsInCurLanguage(tip)));
        Hear(Events.ShowFightPlotByStr, ShowFightPlotTips);
    }

    void ShowFightPlotTips(string words)
    {
        var line = FightPlotUIItem.GetInstance();
        line.Plottxt.Content = words;
        line.Node.Active = true;
    }
}

public sealed class FightPlotUI_FightPlotUIItem : UIView
{
    public Text Plottxt = null!;
}
