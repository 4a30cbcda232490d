/*
 * Shows an offer's goods and price, and leaves the purchase to the cell that opened the window.
 * Init needs that cell as its argument and keeps it for the confirm button.
 */
namespace Vornic;

/// <summary>The confirmation before buying one of the camp's items. Opened with the item's cell.</summary>
public sealed class ExchangeConfirmUI : BaseUi
{
    public Button CloseBtn = null!,
        ConfirmBtn = null!;
    public Image MatIcon = null!,
        HeartIcon = null!;
    public Text MatName = null!,
        ExchangeCount = null!,
        HeartCount = null!,
        DesTips = null!;

    WeaponRaiseUI_ExchangeMatItemUI m_ItemUI = null!;

    protected override void InitOnceInfo()
    {
        CloseBtn.AddClickListener(TouchClose);
        ConfirmBtn.AddClickListener(OnConfirmExchange);
    }

    public override void Init(object? arg)
    {
        m_ItemUI = (WeaponRaiseUI_ExchangeMatItemUI)arg!;
        var offer = m_ItemUI.Row;
        ExchangeCount.Content = "x" + UiTools.FormateMoneyUP(offer.Amount());
        MatIcon.ShowItem(offer.propId);
        MatName.ShowName(offer.Goods());
        HeartCount.ShowPrice(offer.Price(), HeartIcon);
        ConfirmBtn.Light("Green", offer.Price().IsPayable());
        DesTips.ShowTip(offer.tips);
    }

    void OnConfirmExchange()
    {
        // The cell pays and opens the success window itself, so only closing is left to do here.
        // After a failed purchase this window stays open.
        if (m_ItemUI.ExchangeHeartImp())
            TouchClose();
        else
            Refusal.Deny();
    }
}
