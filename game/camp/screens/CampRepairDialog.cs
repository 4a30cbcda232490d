/*
 * Asks for consent to a repair and leaves the repair itself to a callback from the caller.
 * SetRepairType or SetRepairInfo stores the callbacks through SetActions, then draws the price
 * through Offer. Confirming invokes the repair and closes the dialog on success. Closing it in any
 * other way runs the dismissal callback first.
 */
namespace Vornic;

/// <summary>Carries out a repair. False when it can't be paid.</summary>
public delegate bool OnRepair();

/// <summary>Asks before a repair takes medals in place of missing material. After opening it, call SetRepairType or SetRepairInfo.</summary>
[AsksForTips(CantPayTip)]
public abstract class CampRepairDialog : BaseUi
{
    const int CantPayTip = 1002;

    public Button m_Btn1 = null!,
        m_Btn2 = null!;
    public Image m_Diamondicon = null!;
    public Text m_DiamondNum = null!;

    /// <summary>
    /// Null until SetActions has run. Confirming before that counts as a failed repair and sends
    /// the tip, as a null result is not true.
    /// </summary>
    OnRepair? OnRepairCall;
    Action? OnClose;

    protected static CampNpcBehaviorMgr Life => SystemMgr.Current.m_CampNpcBhvrMgr;

    protected override void InitOnceInfo()
    {
        m_Btn1.AddClickListener(TouchClose);
        m_Btn2.AddClickListener(RepairBuild);
    }

    protected void SetActions(OnRepair repair, Action? dismissed) => (OnRepairCall, OnClose) = (repair, dismissed);

    /// <param name="slots">The widgets for the materials: an icon and an amount each.</param>
    protected void Offer(RepairPrice price, params (Image Icon, Text Amount)[] slots)
    {
        // Zip ends with the shorter side: two materials for three slots leave the third slot as it
        // was, and a fourth material would not be shown.
        foreach (var (material, slot) in price.Materials.Zip(slots))
        {
            slot.Icon.ShowItem(material.ItemId);
            slot.Amount.Content = NumberText.Short(material.Taken);
        }
        m_Diamondicon.ShowItem(price.SubstituteId);
        m_DiamondNum.Content = $"{price.Substitutes}";
    }

    void RepairBuild()
    {
        // Success closes through the base method, so OnClose is skipped and the caller does not
        // take the repair for a dismissal. After a failure the dialog stays open.
        if (OnRepairCall?.Invoke() == true)
            base.TouchClose();
        else
            Events.ShowGameTipsByIDAndParam.Send(CantPayTip, "");
    }

    public override void TouchClose()
    {
        OnClose?.Invoke();
        base.TouchClose();
    }
}

public sealed class CampReapirTakeDiamondUI : CampRepairDialog
{
    public Image m_takeIcon = null!,
        m_takeIcon2 = null!;
    public Text m_confirmtxt_1 = null!;

    public void SetRepairType(RepairGoodsType building, OnRepair repair, Action? dismissed)
    {
        SetActions(repair, dismissed);
        // Without a building there is no price to show, but the callbacks are already set, so both
        // buttons work.
        if (building == RepairGoodsType.None)
            return;
        var price = Life.GetRepairPrice(building);
        Offer(price, (m_takeIcon, m_confirmtxt_1));
        m_takeIcon2.ShowItem(price.SubstituteId);
        // Reads the first material, so the building's price must hold at least one.
        if (GameItemFactory.GetInstance().GetItem(price.SubstituteId) < price.Materials[0].Missing)
            m_DiamondNum.MarkUnaffordable();
    }
}

public sealed class CampReapirAllBuildTakeDiamondUI : CampRepairDialog
{
    public Image m_takeIcon1 = null!,
        m_takeIcon2 = null!,
        m_takeIcon3 = null!;
    public Text m_confirmtxt_1 = null!,
        m_confirmtxt_2 = null!,
        m_confirmtxt_3 = null!;

    /// <summary>
    /// Takes no building, as it is for the shelter alone, whose price may fill up to three slots.
    /// </summary>
    public void SetRepairInfo(OnRepair repair, Action? dismissed)
    {
        SetActions(repair, dismissed);
        var price = Life.GetShelterRepairPrice();
        Offer(price, (m_takeIcon1, m_confirmtxt_1), (m_takeIcon2, m_confirmtxt_2), (m_takeIcon3, m_confirmtxt_3));
        if (!price.CanPay)
            m_DiamondNum.MarkUnaffordable();
    }
}
