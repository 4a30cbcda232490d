namespace Vornic;

/// <summary>Short lines over the fight: orders, hints, what people say. Each goes by itself.</summary>
public sealed class FightPlotUI : BaseUi
{
    public Cells<FightPlotUI_FightPlotUIItem> FightPlotUIItem = null!;
    Node? m_ShopHint;

    public override void Init(object? arg)
    {
        Hear(Events.ShowFightPlotByID, ShowFightPlotTips);
        Hear(Events.ShowFightPlotByStr, words => ShowFightPlotTips(words));
        Hear(Events.MainRoleHpChange, TakeBackShopHint);
    }

    void ShowFightPlotTips(int tip)
    {
        var line = ShowFightPlotTips(TemplateHelper.GetTipsInCurLanguage(tip));
        if (tip == PlayerData.ShopHintTip)
            m_ShopHint = line;
    }

    Node ShowFightPlotTips(string words)
    {
        var line = FightPlotUIItem.GetInstance();
        line.Plottxt.Content = words;
        line.Node.Active = true;
        return line.Node;
    }

    // He has been there, found a heart, or won.
    void TakeBackShopHint(float hearts, float most)
    {
        if ((hearts > 1 || General.mg.CurScene is FightScene { Ended: true }) && m_ShopHint.IsAlive())
            m_ShopHint!.Destroy();
    }
}

public sealed class FightPlotUI_FightPlotUIItem : View
{
    public Text Plottxt = null!;
}
