namespace Vornic;

/// <summary>What a tab of the arsenal or of a workshop opens.</summary>
public abstract class ArsenalList : View
{
    /// <summary>The kind of its items.</summary>
    public int Kind;

    protected static WeaponMgr Weapons => SystemMgr.Current.m_WeaponMgr;
    protected List<ItemItem> AllOfKind => TemplateHelper.ItemTypeMapData.GetValueOrDefault(Kind) ?? [];

    // Some are a surprise until they are won.
    protected static bool IsListed(ItemItem row) =>
        Weapons.GetWeaponOpenState(row) || row.opencondition[0] != FilterTypeConstVal.CAMP && !TemplateHelper.NoShowWeaponSet.Contains(row.id);

    /// <summary>The player has one already, so that it opens before its stage.</summary>
    public virtual bool IsHave() => AllOfKind.Exists(Weapons.GetWeaponOpenState);

    public virtual void ShowItems() => Node.Active = true;

    public virtual void DisableItems() => Node.Active = false;

    public abstract void UIFresh();
}
