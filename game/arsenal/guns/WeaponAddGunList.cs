/*
 * Lists the guns that can go into a slot of WeaponGunMsgUI, which opens this window and then calls
 * InitNode with itself, the slot's position and its own gun. A click on a cell leads to Take,
 * which builds the gun in through the host and closes the list. If the chosen gun is the one
 * carried, WeaponConfirmAddGunUI comes in between.
 */
namespace Vornic;

/// <summary>The list of the player's other guns, from which he chooses one to build into a slot.</summary>
public sealed class WeaponAddGunList : BaseUi
{
    public Button m_CloseBtn = null!;
    public ListCells<WeaponAddGunList_MatItemUI> m_MatItemUI = null!;
    public Node m_EmptyTip = null!;

    static WeaponMgr Guns => SystemMgr.Current.m_WeaponMgr;

    protected override void InitOnceInfo() => m_CloseBtn.AddClickListener(TouchClose);

    public void InitNode(WeaponGunMsgUI host, int position, string curWpn)
    {
        // Leaves out only the host's own gun and those in state NONE. Guns that are already built
        // in stay in the list, and their cells mark them with m_HasUse.
        var others = TemplateHelper
            .ItemTypeMapData[ItemTypeConstVal.BASE_MAIN_WEAPON]
            .FindAll(gun => gun.name != curWpn && Guns.GetWeaponOpenState(gun.name) != WeaponStateConstVal.NONE);
        m_EmptyTip.Active = others.Count == 0;
        foreach (var gun in others)
        {
            var cell = m_MatItemUI.Add();
            cell.Show(gun);
            cell.m_MatItemBtn.AddClickListener(() => Take(host, position, gun.name));
        }
    }

    void Take(WeaponGunMsgUI host, int position, string gun)
    {
        if (gun != Guns.GetCurMainWeapon())
        {
            BuildIn();
            return;
        }
        UIManager.Instance.Show(Wndid.WeaponConfirmAddGunUI);
        UIManager
            .Instance.GetOpenPanelCompent<WeaponConfirmAddGunUI>(Wndid.WeaponConfirmAddGunUI)
            ?.SetConfirmAction(() =>
            {
                // The order matters: the host's gun is equipped first, so that the chosen one is
                // no longer the carried gun when it is built in.
                host.EquipWpn();
                BuildIn();
            });

        void BuildIn()
        {
            host.InlaidWpn(position, gun);
            TouchClose();
        }
    }
}

[AsksForTips(5433, Places = 1)]
public sealed class WeaponAddGunList_MatItemUI : UIView
{
    const int BonusTip = 5433;

    public Text m_MatName = null!,
        m_SkillTitle = null!,
        m_SkillDes = null!,
        m_AtkAdd_tip = null!;
    public Image m_MatIcon = null!;
    public Node m_HasUse = null!,
        m_Equip = null!;
    public Button m_MatItemBtn = null!;

    internal void Show(ItemItem gun)
    {
        m_MatName.Content = TemplateHelper.GetTipsInCurLanguage(gun.sourceLanguage);
        AssetHelper.SetSpriteByName(m_MatIcon, WeaponUI_WeaponItemUI.Picture(gun));
        m_SkillTitle.Content = TemplateHelper.GetTipsInCurLanguage(gun.mixSkillTitle);
        m_SkillDes.Content = WeaponSkillConfig.GetInlaidWpnDes(gun.name);
        m_AtkAdd_tip.Content = Bonus(gun);
        // Both marks are read from the weapon manager once, when the cell is filled, and don't
        // follow later changes.
        m_Equip.Active = gun.name == SystemMgr.Current.m_WeaponMgr.GetCurMainWeapon();
        m_HasUse.Active = SystemMgr.Current.m_WeaponMgr.GetIsInlaidWpn(gun.name);
    }

    /// <summary>The increase that a built-in gun brings to the attack of the other, as text.</summary>
    public static string Bonus(ItemItem gun) => TemplateHelper.GetTipsInCurLanguage(BonusTip, Config.Texts(ConfigKey.WEAPON_ADDQUILTY)[GunRaise.Step(gun)]);
}
