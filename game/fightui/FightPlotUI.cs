namespace Vornic;

/// <summary>Short messages over the fight: orders, hints and remarks. Each disappears by itself.</summary>
public sealed class FightPlotUI : BaseUi
{
    public ListCells<FightPlotUI_FightPlotUIItem> FightPlotUIItem = null!;

    public override void Init(object? arg)
    {
        Hear(Events.ShowFightPlotByID, tip => ShowFightPlotTips(TemplateHelper.GetTipsInCurLanguage(tip)));
        Hear(Events.ShowFightPlotByStr, ShowFightPlotTips);
        Hear(Events.MainRoleHpChange, HeartsChanged);
    }

    void HeartsChanged(float current, float max)
    {
        if (current > 1)
            TakeBack(PlayerData.ShopHintTip);
    }

    /// <summary>Lets a message leave that has been followed, or isn't true any more.</summary>
    public void TakeBack(int tip)
    {
        string words = TemplateHelper.GetTipsInCurLanguage(tip);
        foreach (var line in Node.GetAll<FightPlotUI_FightPlotUIItem>())
            line.IsOutdated |= line.Plottxt.Content == words;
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

    /// <summary>Whether the message has nothing more to say, and leaves.</summary>
    public bool IsOutdated { get; set; }
}
