/*
 * Shows one gun's picture, attack, skills and four slots, and is the hub for changing what is
 * built into them. Init picks the gun and must run before anything that uses Name or Quality;
 * SetHandleNode then ties the window to the list it came from, which does the equipping. A click
 * on an open slot leads to a bubble or to WeaponAddGunList, and both are handed this window.
 * InlaidWpn and UnInlaidWpn change the weapon manager's data and redraw the slots through
 * FreshInlaidWeapon.
 */
namespace Vornic;

/// <summary>The details of a gun, and the guns built into it. Opened with the gun's name.</summary>
[AsksForTips(5421, Places = 1)]
public sealed class WeaponGunMsgUI : BaseUi
{
    const int SlotOpensTip = 5421;

    public Button m_Btn1 = null!,
        m_Confirm = null!,
        m_EquipBtn = null!,
        m_CancleEquipBtn = null!;
    public Image m_qualityBottom = null!;
    public Showcase m_toGun = null!;
    public Node m_effect = null!,
        m_toIcon = null!,
        m_qualityList = null!;
    public Text m_GunName = null!,
        m_oldAtk = null!,
        m_newAtk = null!,
        m_maxAtk = null!,
        m_about = null!,
        m_msg = null!;
    public GunBars m_Bars = null!;
    public GunSkillIcons m_SkillList = null!;
    public WeaponGunMsgUI_slot m_Gun1 = null!,
        m_Gun2 = null!,
        m_Gun3 = null!,
        m_Gun4 = null!;

    ItemItem m_ItemItem = null!;
    /// <summary>
    /// Both stay null unless SetHandleNode is called; then the equip buttons do nothing, and
    /// closing refreshes no list.
    /// </summary>
    WeaponNode? m_WpnNode;
    WeaponUI_WeaponItemUI? m_ItemUi;

    static WeaponMgr Guns => SystemMgr.Current.m_WeaponMgr;
    public string Name => m_ItemItem.name;
    int Quality => GunRaise.Step(m_ItemItem);
    WeaponGunMsgUI_slot[] Slots => [m_Gun1, m_Gun2, m_Gun3, m_Gun4];

    protected override void InitOnceInfo()
    {
        m_Btn1.AddClickListener(TouchClose);
        m_Confirm.AddClickListener(OnOpenRecycle);
        foreach (var button in (Button[])[m_EquipBtn, m_CancleEquipBtn])
            button.AddClickListener(() =>
            {
                if (m_ItemUi == null)
                    return;
                EquipWpn();
                TouchClose();
            });
        for (int i = 0; i < Slots.Length; i++)
        {
            // A copy for each pass, as the click handlers would otherwise share the loop's
            // variable and see its final value. The position is also the quality from which the
            // slot opens.
            int position = WeaponMgr.FirstSlot + i;
            Slots[i].Get<Button>()!.AddClickListener(() => OpenInlaidWpnSelectUi(position));
        }
    }

    public override void Init(object? arg)
    {
        // Without a name, the carried gun is shown.
        m_ItemItem = TemplateHelper.GetItemDataByName(arg as string ?? Guns.GetCurMainWeapon())!;
        m_GunName.Content = TemplateHelper.GetTipsInCurLanguage(m_ItemItem.sourceLanguage);
        m_about.Content = TemplateHelper.GetTipsInCurLanguage(m_ItemItem.detailTip);
        AssetHelper.SetSpriteByName(m_qualityBottom, string.Format(ResPathDef.MAIN_UI_WEAPON_DOWN_PATH, Quality));
        if (TemplateHelper.EffectData.Get(EffectConstVal.QUALITY_BG) is { } light)
            UiTools.GetEffect(string.Format(light.path, Quality), m_effect, 51);
        // Only icons above the present quality are emptied. Their names count from 1, so quality 2
        // starts at i = 3 with m_q4.
        for (int i = Quality + 1; i < TemplateHelper.GunsStepUpConfig.items.Count; i++)
            if (m_qualityList.Find($"m_q{i + 1}") is { } pip)
                AssetHelper.SetSpriteByName(pip, ResPathDef.QUALITY_ITEM_ICON_NONE);
        m_toGun.Show(m_ItemItem, GunRaise.IsGolden(m_ItemItem));
        ShowAttack();
        m_Bars.Show(m_ItemItem);
        m_SkillList.Show(m_ItemItem);
        m_msg.Content = WeaponSkillConfig.GetInlaidWpnDes(Name);
        FreshInlaidWeapon();
    }

    void OnOpenRecycle() => UIManager.Instance.Show(Wndid.WeaponGunQulityListUI, Name);

    void ShowAttack()
    {
        double next = GunRaise.NextAttack(m_ItemItem);
        // Both texts get the present attack, since only one is visible: m_oldAtk beside the next
        // value, or m_maxAtk alone when next is 0 or less.
        m_oldAtk.Content = m_maxAtk.Content = UiTools.FormateMoney(Guns.GetWpnShowAtk(Name));
        m_newAtk.Content = UiTools.FormateMoney(next);
        m_oldAtk.Node.Active = m_newAtk.Node.Active = m_toIcon.Active = next > 0;
        m_maxAtk.Node.Active = next <= 0;
    }

    /// <summary>Sets the list from which the window was opened. It equips guns, and hides those that are built into others.</summary>
    public void SetHandleNode(WeaponNode weaponNode, WeaponUI_WeaponItemUI itemUi) => (m_WpnNode, m_ItemUi) = (weaponNode, itemUi);

    public void EquipWpn() => m_ItemUi?.OnEquip();

    public override void TouchClose()
    {
        // Guns may have been built in or taken out here, so the list decides again which cells to
        // hide.
        m_WpnNode?.FreshAllWpnItem();
        base.TouchClose();
    }

    // ---- guns built into this one ----

    public void InlaidWpn(int position, string wpnName)
    {
        Guns.InlaidWpn(position, Name, wpnName);
        FreshInlaidWeapon();
    }

    public void UnInlaidWpn(int position)
    {
        Guns.UnInlaidWpn(position, Name);
        FreshInlaidWeapon();
    }

    public void FreshInlaidWeapon()
    {
        // Building in the carried gun equips this one first, so the equip buttons can be out of
        // date too.
        FreshBtnState();
        // Built-in guns are keyed by their position as text; a missing key gives null, which the
        // slot shows as empty.
        for (int i = 0; i < Slots.Length; i++)
            Slots[i].InitGunNode(Quality >= WeaponMgr.FirstSlot + i, Guns.GetInlaidWpn(Name).GetValueOrDefault($"{WeaponMgr.FirstSlot + i}"));
    }

    void FreshBtnState()
    {
        bool carried = Guns.GetCurMainWeapon() == Name;
        (m_EquipBtn.Node.Active, m_CancleEquipBtn.Node.Active) = (!carried, carried);
    }

    void OpenInlaidWpnSelectUi(int position)
    {
        // The position serves as a quality here: below it the slot is locked, and the tip names
        // the quality needed. Otherwise a filled slot opens the bubble, and an empty one the list
        // of guns.
        if (Quality < position)
            Events.ShowGameTipsByIDAndParam.Send(SlotOpensTip, TemplateHelper.GetTipsInCurLanguage(GameConstVal.QualityName[position]));
        else if (Guns.GetInlaidWpn(Name).GetValueOrDefault($"{position}") is { Length: > 0 } inlaid)
        {
            UIManager.Instance.Show(Wndid.WpnAddGunBubble);
            UIManager
                .Instance.GetOpenPanelCompent<WpnAddGunBubble>(Wndid.WpnAddGunBubble)
                ?.SetPos(Slots[position - WeaponMgr.FirstSlot].Node.Position, position, inlaid, this);
        }
        else
        {
            UIManager.Instance.Show(Wndid.WeaponAddGunList);
            UIManager.Instance.GetOpenPanelCompent<WeaponAddGunList>(Wndid.WeaponAddGunList)?.InitNode(this, position, Name);
        }
    }
}

/// <summary>A slot for another gun.</summary>
public sealed class WeaponGunMsgUI_slot : UIView
{
    public Node locked = null!,
        addIcon = null!;
    public Image gunIcon = null!;

    internal void InitGunNode(bool open, string? gun)
    {
        bool full = !string.IsNullOrEmpty(gun);
        locked.Active = !open;
        addIcon.Active = open && !full;
        // Doesn't depend on open, so a gun in the slot is shown even while the slot is locked.
        gunIcon.Node.Active = full;
        if (full)
            AssetHelper.SetSpriteByName(gunIcon, WeaponUI_WeaponItemUI.Picture(TemplateHelper.GetItemDataByName(gun!)!));
    }
}
