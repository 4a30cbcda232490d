/*
 * Switches between three lists, of which the chosen tab's is shown and refreshed. InitOnceInfo
 * pairs the tabs with their lists and opening stages; it has to run before Init, which picks the
 * gun tab and subscribes to the events. Taps and the public On... methods go through Choose, which
 * refuses locked tabs, hides the other lists and fills the new one. Cells announce changes with
 * Events.UIFresh, and UIFresh here passes that on to the marks and the chosen list.
 */
namespace Vornic;

/// <summary>The arsenal, with tabs for guns, second weapons and pets.</summary>
[AsksForTips(3022, Places = 1)]
public sealed class WeaponUI : BaseUi
{
    const int Closed = 1004,
        OpensAtStage = 3022;

    public WeaponUI_tab m_WeaponTab = null!,
        m_SubWeaponTab = null!,
        m_PetTab = null!;
    public WeaponNode m_WeaponNode = null!;
    public SubWeaponNode m_SubWeaponNode = null!;
    public PetNode m_PetNode = null!;

    WeaponUI_tab[] tabs = [];
    /// <summary>
    /// Null as long as no tab could be opened. It stays set after Recycle, although the list has
    /// been emptied by then.
    /// </summary>
    WeaponUI_tab? chosen;

    static int Stage => SystemMgr.Current.m_PassMgr.GetPassSerial();

    protected override void InitOnceInfo()
    {
        // The three arrays share one order: guns, second weapons, pets. The setting needs at least
        // three numbers, or the loop fails.
        int[] opens = Config.Ints(ConfigKey.WEAPON_OPEN_PASS);
        tabs = [m_WeaponTab, m_SubWeaponTab, m_PetTab];
        ArsenalList[] lists = [m_WeaponNode, m_SubWeaponNode, m_PetNode];
        for (int i = 0; i < tabs.Length; i++)
        {
            var tab = tabs[i];
            (tab.Opens, tab.List) = (opens[i], lists[i]);
            tab.Get<Button>()!.AddClickListener(() => Choose(tab));
        }
        m_WeaponNode.Init(this);
    }

    public override void Init(object? arg)
    {
        Hear(Events.UIFresh, UIFresh);
        Hear(Events.CheckGameGuide, CheckNewbieButton);
        Hear(Events.ChangeScrollView4Guide, m_WeaponNode.ChangeScrollView4Guide);
        OnMainWeapon();
        foreach (var tab in tabs)
        {
            tab.locked.Active = IsLocked(tab);
            tab.txt.Active = !tab.locked.Active;
        }
        UIFresh();
        CheckNewbieButton();
    }

    public void OnMainWeapon() => Choose(m_WeaponTab);

    [Kept]
    public void OnSubWeapon() => Choose(m_SubWeaponTab);

    [Kept]
    public void OnPet() => Choose(m_PetTab);

    /// <summary>
    /// Owning something of the kind opens the tab early. With Opens at 8, a player at stage 7 is
    /// locked out unless IsHave is true.
    /// </summary>
    static bool IsLocked(WeaponUI_tab tab) => Stage < tab.Opens && !tab.List.IsHave();

    void Choose(WeaponUI_tab tab)
    {
        if (IsLocked(tab))
        {
            if (tab == m_WeaponTab)
                Events.ShowGameTipsByID.Send(Closed);
            else
                Events.ShowGameTipsByIDAndParam.Send(OpensAtStage, $"{tab.Opens - 1}"); // the tab opens when the stage before is won
            return;
        }
        // The gun tab is exempt because Init chooses it again when the window is reused, and its
        // list has to be rebuilt after Recycle.
        if (tab == chosen && tab != m_WeaponTab)
            return;
        // Set before UIFresh below, which hides the "new" mark of the chosen tab.
        chosen = tab;
        foreach (var other in tabs)
        {
            other.img_active.Active = other == tab;
            if (other != tab)
                other.List.DisableItems();
        }
        tab.List.ShowItems();
        UIFresh();
    }

    public void UIFresh()
    {
        var weapons = SystemMgr.Current.m_WeaponMgr;
        foreach (var tab in tabs)
        {
            tab.newHas.Active = weapons.HaveNewWeapon(tab.List.Kind) && tab != chosen;
            tab.CanUpgrade.Active = weapons.CanUpdateWeapon(tab.List.Kind);
        }
        chosen?.List.UIFresh();
    }

    public void CheckNewbieButton()
    {
        foreach (var target in Node.GetAll<NewbieGuideButton>())
            target.Ask();
    }

    public override void ChangeLanguage()
    {
        base.ChangeLanguage();
        UIFresh();
    }

    public override void Recycle()
    {
        // Gives the cells back and, for second weapons and pets, marks the items as seen.
        chosen?.List.DisableItems();
        base.Recycle();
    }
}

/// <summary>A tab with its marks.</summary>
public sealed class WeaponUI_tab : UIView
{
    public Node img_active = null!,
        locked = null!,
        txt = null!,
        newHas = null!,
        CanUpgrade = null!;
    internal int Opens;
    internal ArsenalList List = null!;
}
