/*
 * Lets the player build one gun into a slot of another and take it out again. WeaponAddGunList
 * offers the guns, and a tap leads to the host's InlaidWpn, either directly or, for the gun that
 * the hero carries, through the action stored in WeaponConfirmAddGunUI. WpnAddGunBubble explains a
 * gun in its slot and leads to the host's UnInlaidWpn. InitNode, SetConfirmAction and SetPos
 * supply what the buttons act on, so they have to run before the player taps.
 */
namespace Vornic;

/// <summary>The player's other guns, one of which is to be built into a slot.</summary>
public sealed class WeaponAddGunList : BaseUi
{
    public Button m_CloseBtn = null!;
    public Cells<WeaponAddGunList_MatItemUI> m_MatItemUI = null!;

    static WeaponMgr Guns => SystemMgr.Current.m_WeaponMgr;

    protected override void InitOnceInfo() => m_CloseBtn.AddClick(TouchClose);

    /// <summary>
    /// Adds a cell for each gun on offer and doesn't clear earlier ones, so a second call on the
    /// same window would add to the list.
    /// </summary>
    public void InitNode(WeaponGunMsgUI host, int position, string curWpn)
    {
        foreach (var gun in TemplateHelper.ItemTypeMapData[ItemTypeConstVal.BASE_MAIN_WEAPON])
        {
            // The gun named by the caller isn't offered, nor is one whose state is NONE.
            if (gun.name == curWpn || Guns.GetWeaponOpenState(gun.name) == WeaponStateConstVal.NONE) continue;
            var cell = m_MatItemUI.Add();
            cell.Show(gun);
            cell.m_MatItemBtn.AddClick(() => Take(host, position, gun.name));
        }
    }

    void Take(WeaponGunMsgUI host, int position, string gun)
    {
        // Only the carried gun needs a confirmation. Until it comes, nothing is built in and this
        // list isn't closed.
        if (gun != Guns.GetCurMainWeapon()) { BuildIn(); return; }
        UIManager.Instance.Show(Wndid.WeaponConfirmAddGunUI);
        UIManager.Instance.GetOpenPanelCompent<WeaponConfirmAddGunUI>(Wndid.WeaponConfirmAddGunUI)?.SetConfirmAction(() => { host.EquipWpn(); BuildIn(); });

        // TouchClose here closes the list, even when the confirmation window runs this. That
        // window closes itself afterwards.
        void BuildIn()
        {
            host.InlaidWpn(position, gun);
            TouchClose();
        }
    }
}

public sealed class WeaponAddGunList_MatItemUI : View
{
    public Text m_MatName = null!, m_SkillTitle = null!, m_SkillDes = null!, m_AtkAdd_tip = null!;
    public Image m_MatIcon = null!;
    public Node m_HasUse = null!, m_Equip = null!;
    public Button m_MatItemBtn = null!;

    internal void Show(ItemItem gun)
    {
        m_MatName.Content = TemplateHelper.GetTipsInCurLanguage(gun.sourceLanguage);
        AssetHelper.SetSpriteByName(m_MatIcon, WeaponUI_WeaponItemUI.Picture(gun));
        m_SkillTitle.Content = TemplateHelper.GetTipsInCurLanguage(gun.mixSkillTitle);
        m_SkillDes.Content = WeaponSkillConfig.GetInlaidWpnDes(gun.name);
        m_AtkAdd_tip.Content = Bonus(gun);
        // Marks the same gun for which Take asks first.
        m_Equip.Active = gun.name == SystemMgr.Current.m_WeaponMgr.GetCurMainWeapon();
        // A gun that is already built in is marked but stays in the list and can be tapped.
        m_HasUse.Active = SystemMgr.Current.m_WeaponMgr.GetIsInlaidWpn(gun.name);
    }

    /// <summary>What it adds to the attack of the gun that it is built into.</summary>
    public static string Bonus(ItemItem gun) => TemplateHelper.GetTipsInCurLanguage(5433, Config.Texts(ConfigKey.WEAPON_ADDQUILTY)[GunRaise.Step(gun)]);
}

/// <summary>The gun to be built in is the one that the hero carries.</summary>
public sealed class WeaponConfirmAddGunUI : BaseUi
{
    public Button m_Close = null!, m_DelayBtn = null!, m_Confirm = null!;
    Action? m_CofirmAction;

    protected override void InitOnceInfo()
    {
        m_Close.AddClick(TouchClose);
        m_DelayBtn.AddClick(TouchClose);
        m_Confirm.AddClick(OnConfirm);
    }

    /// <summary>
    /// Holds one action, so a later call replaces the earlier one. Without an action, confirming
    /// only closes the window.
    /// </summary>
    public void SetConfirmAction(Action action) => m_CofirmAction = action;

    public void OnConfirm()
    {
        m_CofirmAction?.Invoke();
        TouchClose();
    }
}

/// <summary>What a gun does in its slot. It can be taken out again.</summary>
public sealed class WpnAddGunBubble : BaseUi
{
    public Node m_Point = null!;
    public Text m_title = null!, m_desc1 = null!, m_desc2 = null!;
    public Button m_UnEquipBtn = null!;

    int m_Position;
    WeaponGunMsgUI? m_WeaponGunMsgUI;

    protected override void InitOnceInfo() => m_UnEquipBtn.AddClick(UnEquipWpn);

    /// <summary>
    /// Keeps the slot and the host for UnEquipWpn. The name must belong to an existing item, since
    /// its row is read without a check.
    /// </summary>
    public void SetPos(Vector3 at, int index, string wpnName, WeaponGunMsgUI weaponGunMsgUI)
    {
        (m_Position, m_WeaponGunMsgUI) = (index, weaponGunMsgUI);
        SkillBubble.PointAt(m_Point, at);
        var gun = TemplateHelper.GetItemDataByName(wpnName)!;
        m_title.Content = TemplateHelper.GetTipsInCurLanguage(gun.mixSkillTitle);
        m_desc1.Content = WeaponSkillConfig.GetInlaidWpnDes(wpnName);
        m_desc2.Content = WeaponAddGunList_MatItemUI.Bonus(gun);
    }

    public void UnEquipWpn()
    {
        m_WeaponGunMsgUI?.UnInlaidWpn(m_Position);
        TouchClose();
    }
}
