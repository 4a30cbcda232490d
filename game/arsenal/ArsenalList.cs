namespace Vornic;

/// <summary>The list behind a tab of the arsenal or a workshop.</summary>
public abstract class ArsenalList : UIView
{
    /// <summary>The type of the list's items.</summary>
    public int Kind;

    protected static WeaponMgr Weapons => SystemMgr.Current.m_WeaponMgr;
    protected List<ItemItem> AllOfKind => TemplateHelper.ItemTypeMapData.GetValueOrDefault(Kind) ?? [];

    // Some weapons aren't listed before the player has them.
    protected static bool IsListed(ItemItem row) =>
        Weapons.GetWeaponOpenState(row) || row.opencondition[0] != FilterTypeConstVal.CAMP && !TemplateHelper.NoShowWeaponSet.Contains(row.id);

    /// <summary>Whether the player already owns something of the list's kind. Its tab is then open earlier than its stage.</summary>
    public virtual bool IsHave() => AllOfKind.Exists(Weapons.GetWeaponOpenState);

    public virtual void ShowItems() => Node.Active = true;

    public virtual void DisableItems() => Node.Active = false;

    public abstract void UIFresh();
}
