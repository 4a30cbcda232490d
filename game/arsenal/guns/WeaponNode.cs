namespace Vornic;

/// <summary>The page of the main guns: the selected one with its buttons, and the list of all guns below it.</summary>
public sealed class WeaponNode : ArsenalList
{
    public ListCells<WeaponUI_WeaponItemUI> m_WeaponItemUI = null!;
    public ScrollView m_WeaponViewport = null!;
    public WeaponPlate m_Plate = null!;
    public Button m_ShowMaxGunBtn = null!;

    readonly List<WeaponUI_WeaponItemUI> m_AllItemList = [];
    WeaponUI m_MainWeaponUi = null!;
    WeaponUI_WeaponItemUI? chosen;
    Coroutine? show;

    /// <summary>Whether the animation runs in which a new gun takes over a level.</summary>
    public bool IsShowing => show != null;

    public override bool IsHave() => false;

    public void Init(WeaponUI weaponUi)
    {
        m_MainWeaponUi = weaponUi;
        m_Plate.List = this;
        m_ShowMaxGunBtn.AddClickListener(OpenSuperWpnUi);
    }

    void OpenSuperWpnUi() => UIManager.Instance.Show(Wndid.WeaponGunQulityListUI, chosen?.GetWeaponName());

    public override void ShowItems()
    {
        base.ShowItems();
        EndShow();
        ClearShowList();
        foreach (var row in AllOfKind)
            if (IsListed(row))
                Add(row);

        FreshAllWpnItem();
        if (Cell(Weapons.StartWeapon) is { } giver && Cell(Weapons.EndWeapon) is { } heir)
        {
            Choose(heir);
            show = StartCoroutine(PassLevelOn(giver, heir));
            return;
        }
        // If one of the two guns is built into another, there is no animation. It is only postponed if the new gun isn't shown yet.
        if (!string.IsNullOrEmpty(Weapons.StartWeapon) && !m_AllItemList.Exists(cell => cell.IsTeaser && cell.GetWeaponName() == Weapons.EndWeapon))
            (Weapons.StartWeapon, Weapons.EndWeapon) = ("", "");
        if (Cell(Weapons.GetCurMainWeapon()) is { } carried)
            Choose(carried);
    }

    void Add(ItemItem row)
    {
        var cell = m_WeaponItemUI.Add();
        m_AllItemList.Add(cell);
        cell.Init(row, this);
    }

    public override void DisableItems()
    {
        EndShow();
        ClearShowList();
        base.DisableItems();
    }

    void ClearShowList()
    {
        foreach (var cell in m_AllItemList)
            m_WeaponItemUI.CacheInstance(cell);
        m_AllItemList.Clear();
        chosen = null;
    }

    /// <summary>Hides guns that are built into others.</summary>
    public void FreshAllWpnItem()
    {
        foreach (var cell in m_AllItemList)
            cell.SetItemEnable(!Weapons.GetIsInlaidWpn(cell.GetWeaponName()));
    }

    WeaponUI_WeaponItemUI? Cell(string? name) => m_AllItemList.Find(cell => cell.GetWeaponName() == name && cell.Node.Active && !cell.IsTeaser);

    /// <summary>Selects a gun.</summary>
    public void Choose(WeaponUI_WeaponItemUI cell, bool scrolls = true)
    {
        chosen = cell;
        foreach (var other in m_AllItemList)
            other.m_Chosen.Active = other == cell;
        Weapons.MarkSeen(cell.GetWeaponName());
        cell.UIFresh();
        m_Plate.Show(cell);
        if (scrolls)
            m_WeaponViewport.ScrollTo(cell.Node);
    }

    public void Change2WeaponPos(string name)
    {
        if (Cell(name) is { } cell)
            Choose(cell);
    }

    public bool IsChosen(WeaponUI_WeaponItemUI cell) => cell == chosen;

    public void Equip(string weaponName)
    {
        Weapons.SetCurMainWeapon(weaponName);
        Weapons.MarkSeen(weaponName);
        FreshAllWpnItem();
        Events.UIFresh.Send();
    }

    public override void UIFresh()
    {
        foreach (var cell in m_AllItemList)
            cell.UIFresh();
        m_Plate.UIFresh();
    }

    /// <summary>Selects the gun that the tutorial points at.</summary>
    public void ChangeScrollView4Guide()
    {
        if (TemplateHelper.NewbieGuideData.Get(SystemMgr.Current.m_NewbieGuideMgr.GetCurGuideId()) is not { } step)
            return;
        if (Cell(step.param) is { } cell)
            Choose(cell);
        else
            m_WeaponViewport.ScrollPosition = Vector2.UnitY;
    }

    // ---- animation: a new gun takes over the level of the best one ----

    IEnumerator PassLevelOn(WeaponUI_WeaponItemUI giver, WeaponUI_WeaponItemUI heir)
    {
        General.mg.gGameCtrl.AddGlobalTouchMask(m_MainWeaponUi);
        UIManager.Instance.Show(Wndid.EmptyPage);
        heir.ShowLockOn();
        m_Plate.ShowLockOn();
        yield return Wait.Seconds(.9f);
        m_Plate.BreakLock();
        yield return Wait.Seconds(.7f);
        m_Plate.ShowLockOff();
        heir.ShowLockOff();
        heir.SetNewInfo(false);
        yield return m_Plate.Receive(giver.m_WeaponIcon.Node);
        yield return m_Plate.CountLevels();
        EndShow();
    }

    /// <summary>Ends the animation. It isn't shown again, even if it was interrupted.</summary>
    public void EndShow()
    {
        if (show == null)
            return;
        show.Stop();
        show = null;
        UIManager.Instance.CloseUI(Wndid.EmptyPage);
        General.mg.gGameCtrl.RemoveGlobalTouchMask(m_MainWeaponUi);
        (Weapons.StartWeapon, Weapons.EndWeapon) = ("", "");
        chosen?.ShowLockOff();
        m_Plate.EndShow();
    }
}
