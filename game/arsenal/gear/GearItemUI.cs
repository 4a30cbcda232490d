/*
 * Fills a reusable cell from its Row and handles its two kinds of taps. Prices, payment and levels
 * come from GearRaise, the equipped name from the GearNode above the cell. OnEquip and
 * OnUpdateLevel first show the item on the list's plate, then change the state and finally send
 * Events.UIFresh. WeaponUI answers that by refreshing the chosen list's cells, so the handlers
 * don't update other cells themselves.
 */
namespace Vornic;

/// <summary>A second weapon or a pet in its list. A tap equips it or takes it off. The button buys it or raises its level.</summary>
[AsksForTips(LockedTip)]
[AsksForTips(LevelTip, TopLevelTip, Places = 1)]
public abstract class GearItemUI : RowCell<ItemItem>
{
    const int LockedTip = 3091,
        LevelTip = 16053,
        TopLevelTip = 16054;

    public Image m_Bg = null!,
        m_bottom = null!,
        m_Icon = null!,
        m_passProgress = null!,
        m_Moneyiconbtn = null!;
    public Text m_NameTxt = null!,
        m_Lvtxt = null!,
        m_Atk = null!,
        m_Moneycostbtn = null!,
        m_Unlocktxt = null!;
    public Button m_EquipBtn = null!,
        m_BtnUnlock = null!,
        m_BtnUpgrade = null!,
        m_detail = null!;
    public Node m_Lock = null!,
        m_Mask = null!,
        m_Equip = null!,
        m_AtkMsg = null!,
        m_UpNode = null!,
        m_NewIMG = null!,
        m_Take = null!,
        m_Price = null!;
    public CellGlow m_Effect = null!;

    /// <summary>
    /// Negative infinity makes the time since the last action infinite, so the first tap is never
    /// taken for the second half of a double tap.
    /// </summary>
    double m_EquippedAt = double.NegativeInfinity,
        m_BoughtAt = double.NegativeInfinity;

    protected abstract string DetailWindow { get; }
    /// <summary>
    /// Looked up through the parents on each use, so the cell has to be below a GearNode.
    /// </summary>
    GearNode List => Node.GetAbove<GearNode>()!;
    bool IsNew => Weapons.GetWeaponOpenState(Row.name) == WeaponStateConstVal.NEW;

    protected override void OnCreate()
    {
        m_EquipBtn.AddClickListener(OnEquip);
        m_BtnUnlock.AddClickListener(OnUpdateLevel);
        m_BtnUpgrade.AddClickListener(OnUpdateLevel);
        m_detail.AddClickListener(() => UIManager.Instance.Show(DetailWindow, Row.name));
    }

    public override void Init(ItemItem shown)
    {
        // The base method stores the row and calls UIFresh, so the cell is complete before its
        // button is offered to the tutorial.
        base.Init(shown);
        Offer(m_EquipBtn, shown.name);
    }

    public override void UIFresh()
    {
        bool owned = Weapons.GetWeaponOpenState(Row);
        m_Bg.ShowSprite(ResPathDef.SUB_BG, Row.qualevel);
        m_bottom.ShowSprite(ResPathDef.SUB_BOTTOM, Row.qualevel);
        m_Effect.Show(ArsenalViews.EffectPath(EffectConstVal.SUB_EFFECT, Row.qualevel));
        m_Icon.ShowWeapon(Row, GearRaise.IsRaised(Row));
        m_NameTxt.ShowName(Row);
        m_Lock.Active = !owned;
        m_Equip.Active = m_Mask.Active = owned && Row.name == List.Equipped;
        m_NewIMG.Active = IsNew;
        m_Take.Active = owned && string.IsNullOrEmpty(List.Equipped); // who has won one may think that he carries it
        m_UpNode.Active = Weapons.CanUpdateWeapon(Row);
        m_AtkMsg.Active = m_Lvtxt.Node.Active = owned;
        m_Atk.Content = GearRaise.Attack(Row) ?? "";

        // Null means that there is nothing to pay for: an owned item can't be raised now, and a
        // locked one isn't for sale. The first case shows the top level tip without a button, the
        // second shows the unlock condition instead of a price.
        var price = GearRaise.Price(Row);
        m_Lvtxt.ShowTip(price == null ? TopLevelTip : LevelTip, Weapons.GetWeaponLevel(Row.name));
        m_BtnUnlock.Node.Active = !owned && price != null;
        m_BtnUpgrade.Node.Active = owned && price != null;
        m_Price.Active = price != null;
        m_Unlocktxt.Node.Active = !owned && price == null;
        if (price != null)
            ShowPrice(price, owned ? m_BtnUpgrade : m_BtnUnlock);
        else if (!owned)
            m_Unlocktxt.Content = FilterFactory.m_Instance.GetMiddleUnfinishTips(Row.opencondition) ?? "";
    }

    void ShowPrice(ItemDTO price, Button button)
    {
        double has = StepPrice.Owned(price.itemId);
        m_Moneycostbtn.ShowPrice(price, m_Moneyiconbtn);
        // Puts the owned amount in front of the text that ShowPrice has just written, so the order
        // of these two lines matters.
        m_Moneycostbtn.Content = $"{has:0}/{m_Moneycostbtn.Content}";
        // Owning 30 of 120 fills a quarter of the bar. The comparison comes first, so a price of 0
        // gives a full bar and isn't divided by.
        m_passProgress.FillAmount = has >= price.num ? 1 : (float)(has / price.num);
        button.Light("Green", price.IsPayable());
    }

    public void OnEquip()
    {
        // Comes before the lock check, so locked items can be looked at too.
        List.m_Plate.Show(Row);
        if (!Weapons.GetWeaponOpenState(Row))
        {
            Refusal.Refuse(LockedTip);
            return;
        }
        // Read before Equip, which changes the equipped name.
        bool takes = Row.name != List.Equipped;
        // Without this, the second tap of a double tap would take off what the first has just
        // equipped. Only equipping sets the time, so an item that was taken off can be put on
        // again at once.
        if (!takes && Time.Total - m_EquippedAt < ArsenalViews.DoubleClick)
            return;
        List.Equip(takes ? Row.name : "");
        if (takes)
        {
            m_EquippedAt = Time.Total;
            AudioManager.Instance.PlayOneShot(AudioConfig.EQUIP_WEAPON);
        }
        if (IsNew)
        {
            Weapons.MarkSeen(Row.name);
            // Weapons that were bought have already been presented.
            if (Row.opencondition[0] != FilterTypeConstVal.CUR_ITEM_NUM)
                List.m_Plate.Welcome();
        }
        Events.UIFresh.Send();
    }

    public void OnUpdateLevel()
    {
        // After a purchase the upgrade button replaces the unlock button and calls this same
        // method. A double tap would otherwise also pay for the first raise. Level-ups don't set
        // the time, so they can be tapped quickly.
        if (Time.Total - m_BoughtAt < ArsenalViews.DoubleClick)
            return;
        // Has to be read before Buy, which sets the state to NEW; after that IsForSale is false.
        bool unlocks = GearRaise.IsForSale(Row);
        List.m_Plate.Show(Row);
        if (!GearRaise.Buy(Row))
        {
            Refusal.Deny();
            return;
        }
        if (unlocks)
        {
            m_BoughtAt = Time.Total;
            List.m_Plate.Welcome();
        }
        else
            AudioManager.Instance.PlayOneShot(AudioConfig.Upgrade);
        UiTools.GetEffect(TemplateHelper.EffectData.Get(EffectConstVal.WEAPON_LEVEL_IP)!.path, m_Icon.Node).Destroy(3);
        // Finishes a punch that is still running, so that quick taps don't start the next one from
        // a changed scale.
        Tween.StopAll(m_AtkMsg, finish: true);
        Tween.PunchScale(m_AtkMsg, .3f, .3f);
        Events.UIFresh.Send();
    }
}

public sealed class WeaponUI_SubWeaponItemUI : GearItemUI
{
    protected override string DetailWindow => Wndid.WeaponOtherMsgUI;
}

public sealed class WeaponUI_PetItemUI : GearItemUI
{
    protected override string DetailWindow => Wndid.WeaponPetMsgUI;
}
