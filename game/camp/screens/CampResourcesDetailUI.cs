/*
 * Lists the supplies with stock, daily use and days left, under a verdict on the camp's health.
 * Init builds one CampSupplies and takes both the cells and the health texts from it, so they
 * agree.
 */
namespace Vornic;

/// <summary>Shows the camp's supplies and how long they last.</summary>
public sealed class CampResourcesDetailUI : BaseUi
{
    public Button m_CloseBtn = null!,
        m_KnowBtn = null!;
    public Text m_DName = null!,
        m_Text = null!;
    public ListCells<CampResourcesDetailUI_ResourceItemUI> m_ResourceItemUI = null!;

    protected override void InitOnceInfo()
    {
        m_CloseBtn.AddClickListener(TouchClose);
        m_KnowBtn.AddClickListener(TouchClose);
    }

    public override void Init(object? arg)
    {
        var supplies = new CampSupplies();
        foreach (var supply in supplies.Items)
            m_ResourceItemUI.Add().Show(supply);
        supplies.ShowHealth(m_DName);
        m_Text.Content = supplies.HealthDetail;
    }
}

public sealed class CampResourcesDetailUI_ResourceItemUI : UIView
{
    public Image m_Materials = null!,
        m_Progress = null!;
    public Text m_IName = null!,
        m_Amount = null!,
        m_ConsumeADayAmount = null!,
        m_MaintainedDaysAmount = null!;

    public void Show(CampSupplies.Supply supply)
    {
        // A target of 0 marks a supply that is not in use, which keeps the divisions below from
        // dividing by zero.
        bool isUsed = supply.Target > 0;
        m_Materials.ShowItem(supply.ItemId);
        m_IName.Content = CampItemViews.ItemName(supply.ItemId);
        // A stock of 5 for a target of 20 fills a quarter, and 30 fills it whole. An unused supply
        // is full with any stock and empty without.
        m_Progress.FillAmount = isUsed ? (float)Math.Min(1, supply.Stock / supply.Target) : Math.Sign(supply.Stock);
        // Both are rounded up, so 0.3 of 12.5 reads 1/13 and a small rest does not look like
        // nothing.
        m_Amount.Content = $"{Math.Ceiling(supply.Stock):0}/{Math.Ceiling(supply.Target):0}";
        m_ConsumeADayAmount.Content = NumberText.Short(supply.PerDay);
        m_MaintainedDaysAmount.Content = isUsed ? NumberText.Short(supply.Stock / supply.PerDay) : "-";
    }
}
