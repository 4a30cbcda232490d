/*
 * Draws one gun of the list and turns taps into a choice or a details window. Init binds the cell
 * to a gun and to the WeaponNode that knows which cell is chosen, and has to run before a tap or
 * refresh. UIFresh then redraws from saved state, except for a secret gun or while ShowLockOn is
 * in force. WeaponPlate reads the gun through GetItemConfig and opens the details through
 * OnDetail.
 */
namespace Vornic;

/// <summary>A gun in the list. A tap selects it, a second one opens its details.</summary>
[AsksForTips(4521, Places = 2)]
public sealed class WeaponUI_WeaponItemUI : UIView
{
    const int LevelTip = 4521;
    const string LockedField = "Arsenal/Locked/{0}";

    public Button m_EquipBtn = null!;
    public Image m_WeaponBg = null!,
        m_WeaponIcon = null!,
        m_u_CmIcon = null!;
    public Text m_WeaponNameTxt = null!,
        m_WeaponLvTxt = null!,
        m_MaskTxt = null!,
        m_u_CmNum = null!;
    public Node m_Item = null!,
        m_AskBg = null!,
        m_Mask1 = null!,
        m_Price = null!,
        m_Equip = null!,
        m_NewIMG = null!,
        m_WeaponUp = null!,
        m_Chosen = null!;

    ItemItem? m_ItemConfig;
    WeaponNode m_Parent = null!;
    /// <summary>
    /// While set, UIFresh returns early, so a refresh can't reveal the gun before ShowLockOff.
    /// </summary>
    bool m_ShowLock;

    static WeaponMgr Guns => SystemMgr.Current.m_WeaponMgr;

    public ItemItem GetItemConfig() => m_ItemConfig!;

    public string GetWeaponName() => m_ItemConfig?.name ?? "";

    /// <summary>Whether the gun is still a secret, so that only a question mark is shown.</summary>
    public bool IsTeaser { get; private set; }

    protected override void OnCreate() => m_EquipBtn.AddClickListener(Tap);

    public void Init(ItemItem itemConfig, WeaponNode parent)
    {
        (m_ItemConfig, m_Parent, m_ShowLock) = (itemConfig, parent, false);
        // Decided only here. A gun that stops being secret keeps its question mark until Init runs
        // again.
        IsTeaser = GunRaise.IsSecret(itemConfig);
        m_EquipBtn.Get<NewbieGuideButton>()!.Param = GetWeaponName();
        m_Item.Active = !IsTeaser;
        m_AskBg.Active = IsTeaser;
        // UIFresh does nothing for a secret gun, so its background is set here.
        if (IsTeaser)
            m_WeaponBg.ShowSprite(LockedField, 0);
        UIFresh();
    }

    void Tap()
    {
        // A secret gun can be neither chosen nor opened. For others the parent's choice decides,
        // so the first tap selects and the next one asks for details.
        if (IsTeaser)
            return;
        if (m_Parent.IsChosen(this))
            OnDetail();
        else
            m_Parent.Choose(this, scrolls: false);
    }

    public void SetItemEnable(bool enable) => Node.Active = enable;

    /// <summary>Hides the details while the animation of a new gun runs.</summary>
    public void ShowLockOn()
    {
        // The flag keeps later refreshes from undoing what is hidden here.
        m_ShowLock = m_Mask1.Active = true;
        m_WeaponLvTxt.Node.Active = m_MaskTxt.Node.Active = m_Price.Active = false;
        SetNewInfo(false);
    }

    public void ShowLockOff()
    {
        // Cleared first, because UIFresh would otherwise return without drawing.
        m_ShowLock = false;
        UIFresh();
    }

    public void SetNewInfo(bool b) => m_NewIMG.Active = m_WeaponUp.Active = b;

    public void UIFresh()
    {
        if (IsTeaser || m_ShowLock)
            return;
        var row = m_ItemConfig!;
        bool owned = Guns.GetWeaponOpenState(row);
        int step = GunRaise.Step(row);
        // The number means something different in each case: the step picks the background of an
        // owned gun, the place in the order that of a locked one.
        m_WeaponBg.ShowSprite(owned ? ResPathDef.WEAPON_BG_PATH : LockedField, owned ? step : row.showorder);
        AssetHelper.SetSpriteByName(m_WeaponIcon, Picture(row));
        m_WeaponNameTxt.Content = TemplateHelper.GetTipsInCurLanguage(row.sourceLanguage);
        m_Equip.Active = row.name == Guns.GetCurMainWeapon();
        m_NewIMG.Active = Guns.GetWeaponOpenState(row.name) == WeaponStateConstVal.NEW;
        // A gun that isn't owned never shows the upgrade mark, whatever CanUpdateWeapon would say.
        m_WeaponUp.Active = owned && Guns.CanUpdateWeapon(row);
        m_WeaponLvTxt.Node.Active = owned;
        m_Mask1.Active = !owned;
        if (owned)
            m_WeaponLvTxt.Content = TemplateHelper.GetTipsInCurLanguage(LevelTip, Guns.GetWeaponLevel(row.name), GunRaise.GetMaxLv(row));
        else
            ShowWay();
    }

    // Shows the price or condition of a locked gun.
    void ShowWay()
    {
        var price = GunRaise.UnlockPrice(m_ItemConfig!);
        // Price and condition exclude each other: a gun without an unlock price shows what has to
        // be fulfilled instead.
        m_Price.Active = price != null;
        m_MaskTxt.Node.Active = price == null;
        if (price == null)
            m_MaskTxt.Content = FilterFactory.m_Instance.GetTinyUnfinishTips(m_ItemConfig!.opencondition) ?? "";
        else
            m_u_CmNum.ShowPrice(price, m_u_CmIcon);
    }

    /// <summary>The path of the gun's normal or golden picture.</summary>
    public static string Picture(ItemItem gun) => gun.image_grow + (GunRaise.IsGolden(gun) ? "_s" : "");

    // ---- actions ----

    public void OnDetail()
    {
        // Checked here and not in Tap, because the plate's buttons call this directly. For a
        // locked gun nothing opens.
        if (!Guns.GetWeaponOpenState(GetItemConfig()))
            return;
        UIManager.Instance.Show(Wndid.WeaponGunMsgUI, GetWeaponName());
        // Looked up after Show, since the window must be open to receive the list and this cell.
        // If it isn't, the call is skipped.
        UIManager.Instance.GetOpenPanelCompent<WeaponGunMsgUI>(Wndid.WeaponGunMsgUI)?.SetHandleNode(m_Parent, this);
    }

    public void OnEquip()
    {
        // Leaves before the sound, so a locked gun or the one already carried gives no sign of a
        // change.
        if (!Guns.GetWeaponOpenState(GetItemConfig()) || GetWeaponName() == Guns.GetCurMainWeapon())
            return;
        AudioManager.Instance.PlayOneShot(AudioConfig.EQUIP_WEAPON);
        m_Parent.Equip(GetWeaponName());
    }
}
