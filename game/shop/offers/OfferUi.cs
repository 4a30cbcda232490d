namespace Vornic;

/// <summary>An offer for real money. The game sells nothing for money, so its button only says that. Closes when the offer has ended.</summary>
public abstract class OfferUi : BaseUi
{
    public Button m_Btn2 = null!,
        m_BtnC = null!;

    protected static MiscMgr Misc => SystemMgr.Current.m_MiscMgr;

    protected abstract bool StillOffered { get; }

    public static void TellNoPurchase() => Events.ShowGameTipsByStr.Send("NO PURCHASE SDK");

    /// <summary>The id of a product's item, which is the third part of the product's own id.</summary>
    protected static int ItemOf(string product) => Parse.Int(product.Split('.')[2]);

    protected static void Present(int itemId, Image picture, Text name)
    {
        picture.ShowItem(itemId);
        name.Content = CampItemViews.ItemName(itemId);
    }

    protected override void InitOnceInfo()
    {
        m_Btn2.AddClickListener(OnGoTo);
        m_BtnC.AddClickListener(TouchClose);
    }

    public override void Init(object? arg) => Hear(Events.UIFresh, UIFresh);

    protected virtual void OnGoTo() => TellNoPurchase();

    void UIFresh()
    {
        if (!StillOffered)
            TouchClose();
    }
}
