namespace Vornic;

/// <summary>Asks before one of the camp's goods is bought. Opened with its row.</summary>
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

    CampShopItem m_CampShopItem = null!;

    protected override void InitOnceInfo()
    {
        CloseBtn.AddClick(TouchClose);
        ConfirmBtn.AddClick(OnConfirmExchange);
    }

    public override void Init(object? arg)
    {
        var offer = m_CampShopItem = (CampShopItem)arg!;
        ExchangeCount.Content = "x" + UiTools.FormateMoneyUP(offer.Amount());
        MatIcon.ShowItem(offer.propId);
        MatName.ShowName(offer.Goods());
        HeartCount.ShowPrice(offer.Price(), HeartIcon);
        ConfirmBtn.Light("Green", offer.Price().IsPayable());
        DesTips.ShowTip(offer.tips);
    }

    void OnConfirmExchange()
    {
        if (!CampExchange.ExchangeHeartImp(m_CampShopItem))
        {
            Refusal.Deny();
            return;
        }
        UIManager.Instance.Show(Wndid.ExchangeSuccessUI, m_CampShopItem);
        TouchClose();
    }
}
