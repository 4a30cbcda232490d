/*
 * Sells energy, boxes and gold for medals in one window, and gives medals, energy and boxes for
 * watched advertisements. InitOnceInfo wires the cards to their handlers; Init fills the cards and
 * lists the gold goods, which handle their own taps. Energy is paid for and granted here at once.
 * A single box goes through OnRandomBox, which draws, charges, grants and opens the result window,
 * while ten boxes are left to OpenTenMixBoxUI. UIFresh recolors the prices and also runs on
 * Events.UIFresh, which the box windows send when they are done.
 */
using static Vornic.BehaviorTypeConstVal;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic;

/// <summary>
/// The shop: medals for advertisements, and energy, boxes and gold for medals. If the argument names a section, the shop scrolls to it.
/// </summary>
[AsksForTips(CannotPayTip, NoMedalsTip)]
public sealed class ShopUI : BaseUi
{
    /// <summary>
    /// Public because the shop items and the ten-box window show the same tip when a price can't be
    /// paid.
    /// </summary>
    public const int CannotPayTip = 1002;
    const int NoMedalsTip = 1005;

    /// <summary>The number of icons that fly to the counter for each point of energy.</summary>
    const int PiecesAPoint = 5;

    public ScrollView m_Viewport = null!;
    public Node m_Content = null!;
    public MdtLadder m_Ad4Mdt = null!;
    public ShopUI_AdEnergyBtn m_AdEnergyBtn = null!;
    public ShopUI_MDTEnergyBtn m_MDTEnergyBtn = null!;
    public ShopUI_AdBoxBtn m_AdBoxBtn = null!;
    public ShopUI_MDTBoxBtn m_MDTBoxBtn = null!;
    public ShopUI_MdtBoxTenBtn m_MdtBoxTenBtn = null!;
    public ListCells<ShopUI_ShopItemUI> m_ShopItemUI = null!;
    public Button m_PurchaseGun = null!;

    /// <summary>
    /// The cells on show, in order. ListGoods needs them to hand the old cells back before it
    /// builds a new list.
    /// </summary>
    readonly List<ShopUI_ShopItemUI> m_ShowItemList = [];
    /// <summary>
    /// Shared by all bound cards, so a tap on one blocks the others in that frame. The start value
    /// -1 matches no real time, so the first tap counts.
    /// </summary>
    double lastTap = -1;

    static GameItemFactory Items => GameItemFactory.GetInstance();
    /// <summary>
    /// This and the properties below read the setting and build a new ItemDTO on each access, so
    /// changing a returned object has no effect on the next one.
    /// </summary>
    static ItemDTO m_BuyCostMDT => new(MDT, Config.Double(ConfigKey.ENERGY_BUY_ONCE), OPT_MDT_EXCHANGE_ENERGY);
    static ItemDTO m_BuyAddEnergy => new(ENERGY, Config.Double(ConfigKey.ENERGY_BUY_ADD), OPT_MDT_EXCHANGE_ENERGY);
    static ItemDTO m_AdAddEnergy => new(ENERGY, Config.Double(ConfigKey.ENERGY_AD_ADD), OPT_MDT_EXCHANGE_ENERGY);
    static ItemDTO m_BoxCostMDT => new(MDT, Config.Double(ConfigKey.BOX_BUY_ONCE), OPT_MDT_EXCHANGE_BOX);
    public static ItemDTO m_BuyTenCostMDT => new(MDT, Config.Double(ConfigKey.SHOP_TENBOXTAKE), OPT_MDT_BUY_TEN_BOX);

    protected override void InitOnceInfo()
    {
        Bind(m_Ad4Mdt, OnADGetMDTBtn);
        Bind(m_AdEnergyBtn, OnAdEnergy);
        Bind(m_MDTEnergyBtn, OnBuyEnergy);
        Bind(m_AdBoxBtn, OnAdBox);
        Bind(m_MDTBoxBtn, OnBuyBox);
        Bind(m_MdtBoxTenBtn, OnBuyTenBox);
        m_PurchaseGun.AddClickListener(OnPurchaseGun);
    }

    static void OnPurchaseGun() => OfferUi.TellNoPurchase();

    // Only one purchase per frame, because two fingers can tap at the same time.
    void Bind(UIView card, Action buy) =>
        card.Get<Button>()!
            .AddClickListener(() =>
            {
                if (lastTap == Time.Total)
                    return;
                lastTap = Time.Total;
                buy();
            });

    public override void Init(object? arg)
    {
        Hear(Events.UIFresh, UIFresh);
        m_Ad4Mdt.FlushMDTUI();
        InitEnergyUI();
        InitBoxUI();
        ListGoods(ChargeShowTypeConstVal.GOLD);
        UIFresh();
        if (arg is string section)
            ShowAni(section);
    }

    void InitEnergyUI()
    {
        m_AdEnergyBtn.m_Valuetxt.Content = $"{(int)m_AdAddEnergy.num}";
        m_AdEnergyBtn.Flush();
        m_MDTEnergyBtn.m_Valuetxt.Content = $"{(int)m_BuyAddEnergy.num}";
        Events.EnergyAdTimesChanged.Send();
    }

    void InitBoxUI()
    {
        m_AdBoxBtn.Flush();
        Events.EnergyAdTimesChanged.Send();
    }

    void ListGoods(int type)
    {
        foreach (var cell in m_ShowItemList)
            m_ShopItemUI.CacheInstance(cell);
        m_ShowItemList.Clear();
        // A type without goods gives an empty list.
        foreach (var row in TemplateHelper.ShopTypeMapData.GetValueOrDefault(type) ?? [])
        {
            var cell = m_ShopItemUI.Add();
            // The count before adding is the cell's position: 0 for the first cell, which Init
            // turns into column 1.
            cell.Init(row, m_ShowItemList.Count);
            m_ShowItemList.Add(cell);
        }
    }

    void ShowAni(string name)
    {
        // An unknown section name leaves the shop where it is.
        if (m_Content.Find(name) is not { } section)
            return;
        m_Viewport.ScrollTo(section);
        // Finishing a running tween first brings the section to its end scale, so the punch
        // doesn't start from a half-swollen size.
        Tween.StopAll(section, finish: true);
        Tween.PunchScale(section, .05f, .7f);
    }

    /// <summary>Brings the shop's cards up to date. Prices that the player can't afford are red.</summary>
    void UIFresh()
    {
        foreach (var cell in m_ShowItemList)
            cell.UIFresh();
        m_MDTEnergyBtn.ShowPrice(m_BuyCostMDT);
        m_MDTBoxBtn.ShowPrice(m_BoxCostMDT);
        m_MdtBoxTenBtn.ShowPrice(m_BuyTenCostMDT);
    }

    // ---- medals ----

    static void OnADGetMDTBtn() => MdtLadder.Watch(GetMDTADShowEnd);

    static void GetMDTADShowEnd(ItemDTO medals)
    {
        // The counter shows the new amount when the box has opened.
        UIManager.Instance.GetUICompent<CommonUI>(Wndid.CommonPanel)?.UnLockById(medals.itemId, false, false);
        // The medals are added only after the counter is locked above, or it would jump to the new
        // amount at once.
        Items.AddItem(medals);
        UIManager.Instance.Show(Wndid.OpenBoxUI, medals);
        Events.UIFresh.Send();
    }

    // ---- energy ----

    void OnAdEnergy()
    {
        // Taken before the advertisement starts, so the static callback needs nothing from the
        // window afterwards.
        var from = m_AdEnergyBtn.m_ItemIcon.Position;
        AdOffer.Energy.Watch(() => CompleteAdOnAdEnergy(from));
    }

    static bool CompleteAdOnAdEnergy(Vector3 from)
    {
        GiveEnergy(m_AdAddEnergy, from);
        return true;
    }

    void OnBuyEnergy()
    {
        // ReduceItem checks and charges in one step; if it returns false, no energy is granted.
        if (!Items.ReduceItem(m_BuyCostMDT))
        {
            Events.ShowGameTipsByID.Send(NoMedalsTip);
            return;
        }
        GiveEnergy(m_BuyAddEnergy, m_MDTEnergyBtn.m_ItemIcon.Position);
        UIFresh();
    }

    static void GiveEnergy(ItemDTO energy, Vector3 from)
    {
        // For 10 points of energy, 50 icons fly.
        Events.ShowRewardGetEffect.Send(ENERGY, energy.num * PiecesAPoint, from);
        Items.AddItem(energy);
    }

    // ---- boxes ----

    static void OnAdBox() => AdOffer.Box.Watch(onBoxAdsEndCall);

    static bool onBoxAdsEndCall() => OnRandomBox(TemplateHelper.m_ADBox);

    static void OnBuyBox()
    {
        // Kept in a local, because the property returns a new object each time and the strings set
        // below would be lost. CanReduce only checks; OnRandomBox charges after the draw.
        var price = m_BoxCostMDT;
        price.paramStr1 = price.paramStr2 = $"{TemplateHelper.m_MDTBox}";
        if (Items.CanReduce(price))
            OnRandomBox(TemplateHelper.m_MDTBox, price);
        else
            Events.ShowGameTipsByID.Send(NoMedalsTip);
    }

    static void OnBuyTenBox()
    {
        // Only a check. OpenTenMixBoxUI draws, charges and grants in its own Init.
        if (Items.CanReduce(m_BuyTenCostMDT))
            UIManager.Instance.Show(Wndid.OpenTenMixBoxUI);
        else
            Events.ShowGameTipsByID.Send(CannotPayTip);
    }

    /// <summary>
    /// Draws the contents of a box, takes the price, grants the contents and shows them. If nothing was drawn or the player can't pay, returns false
    /// and takes nothing.
    /// </summary>
    public static bool OnRandomBox(int box, ItemDTO? price = null)
    {
        // The draw comes before the charge, so a failed draw costs nothing. With a count of 1,
        // Draw returns one box or none, and the pattern rejects the empty list. A null price, as
        // for the advertisement's box, skips the charge.
        if (BoxDraw.Draw(box, 1, OPT_RANDOM_BOX) is not [var (tier, items)] || price != null && !Items.ReduceItem(price))
            return false;
        Events.UIFresh.Send();
        // The box and the tier are noted on each item before AddItem receives it.
        foreach (var item in items)
        {
            (item.paramStr1, item.paramStr2) = ($"{box}", $"{tier}");
            if (box == TemplateHelper.m_ADBox)
                item.paramStr3 = $"{AdOffer.Box.Seen()}";
        }
        Items.AddItem(items);
        // Show must come first, because the next line expects the window to exist in order to set
        // its picture.
        UIManager.Instance.Show(Wndid.OpenMixBoxUI, items);
        UIManager.Instance.GetUICompent<OpenMixBoxUI>(Wndid.OpenMixBoxUI)!.ChangeBoxImage(BoxDraw.PictureOf(box));
        return true;
    }
}
