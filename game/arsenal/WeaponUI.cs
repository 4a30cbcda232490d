namespace Vornic;

/// <summary>The arsenal: guns, gadgets and pets, a tab for each.</summary>
[AsksForTips(3022, Places = 1)]
public sealed class WeaponUI : BaseUi
{
    const int Closed = 1004,
        OpensAtStage = 3022;

    public WeaponUI_tab m_WeaponTab = null!,
        m_SubWeaponTab = null!,
        m_PetTab = null!;
    public WeaponNode WeaponNode = null!;
    public SupportNode SubWeaponNode = null!,
        PetNode = null!;

    WeaponUI_tab[] tabs = [];
    WeaponUI_tab? chosen;

    static int Stage => SystemMgr.Current.m_PassMgr.GetPassSerial();

    protected override void InitOnceInfo()
    {
        int[] opens = Config.Ints(ConfigKey.WEAPON_OPEN_PASS);
        tabs = [m_WeaponTab, m_SubWeaponTab, m_PetTab];
        ArsenalList[] lists = [WeaponNode, SubWeaponNode, PetNode];
        for (int i = 0; i < tabs.Length; i++)
        {
            var tab = tabs[i];
            (tab.Opens, tab.List) = (opens[i], lists[i]);
            tab.Get<Button>()!.AddClick(() => Choose(tab));
        }
        WeaponNode.Init(this);
    }

    public override void Init(object? arg)
    {
        Hear(Events.UIFresh, UIFresh);
        Hear(Events.CheckGameGuide, CheckNewbieButton);
        Hear(Events.ChangeScrollView4Guide, WeaponNode.ChangeScrollView4Guide);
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

    public void OnSubWeapon() => Choose(m_SubWeaponTab);

    public void OnPet() => Choose(m_PetTab);

    static bool IsLocked(WeaponUI_tab tab) => Stage < tab.Opens && !tab.List.IsHave();

    void Choose(WeaponUI_tab tab)
    {
        if (IsLocked(tab))
        {
            if (tab == m_WeaponTab)
                Events.ShowGameTipsByID.Send(Closed);
            else
                Events.ShowGameTipsByIDAndParam.Send(OpensAtStage, $"{tab.Opens}");
            return;
        }
        if (tab == chosen && tab != m_WeaponTab)
            return;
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
        if (chosen == m_WeaponTab)
            WeaponNode.UIFresh();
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
        WeaponNode.EndShow();
        base.Recycle();
    }
}

/// <summary>A tab's button and its marks.</summary>
public sealed class WeaponUI_tab : View
{
    public Node img_active = null!,
        locked = null!,
        txt = null!,
        newHas = null!,
        CanUpgrade = null!;
    internal int Opens;
    internal ArsenalList List = null!;
}

/// <summary>What a tab of the arsenal opens.</summary>
public abstract class ArsenalList : View
{
    /// <summary>The kind of its items.</summary>
    public int Kind;

    /// <summary>The player has one already, so that it opens before its stage.</summary>
    public virtual bool IsHave() => TemplateHelper.ItemTypeMapData.GetValueOrDefault(Kind)?.Exists(SystemMgr.Current.m_WeaponMgr.GetWeaponOpenState) ?? false;

    public virtual void ShowItems() => Node.Active = true;

    public virtual void DisableItems() => Node.Active = false;
}

/// <summary>Gadgets, or pets. So far it tells which ones there will be.</summary>
public sealed class SupportNode : ArsenalList
{
    public Cells<SupportNode_item> item = null!;
    readonly List<SupportNode_item> cells = [];

    public override void ShowItems()
    {
        base.ShowItems();
        var weapons = SystemMgr.Current.m_WeaponMgr;
        foreach (var row in TemplateHelper.ItemTypeMapData.GetValueOrDefault(Kind) ?? [])
        {
            var cell = cells.Find(c => c.Row == row);
            if (cell == null)
            {
                cells.Add(cell = item.Add());
                cell.Row = row;
                AssetHelper.SetSpriteByName(cell.icon, row.image_grow);
            }
            // They can't be equipped here yet, which is what ends being new.
            if (weapons.GetWeaponOpenState(row.name) == WeaponStateConstVal.NEW)
                weapons.SetWeaponOpenState(row.name, WeaponStateConstVal.EXIST);
            cell.title.Content = TemplateHelper.GetTipsInCurLanguage(row.sourceLanguage);
            cell.desc.Content = TemplateHelper.GetTipsInCurLanguage(row.detailTip);
        }
    }
}

public sealed class SupportNode_item : View
{
    public Image icon = null!;
    public Text title = null!,
        desc = null!;
    internal ItemItem? Row;
}
