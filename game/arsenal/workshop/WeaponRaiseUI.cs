namespace Vornic;

/// <summary>The doctor's workshop. One tab sells items, the other makes guns super.</summary>
public sealed class WeaponRaiseUI : WorkshopUI
{
    public Button WeaponTab = null!,
        MatExchangeTab = null!;
    public Node weapon_img_active = null!,
        matexchange_img_active = null!;
    public WeaponRaiseNode m_WeaponNode = null!;
    public MatExchangeNode m_ExchangeNode = null!;

    protected override void InitOnceInfo()
    {
        base.InitOnceInfo();
        WeaponTab.AddClickListener(OnMainWeapon);
        MatExchangeTab.AddClickListener(OnExChangeMat);
    }

    public override void Init(object? arg)
    {
        base.Init(arg);
        OnExChangeMat();
    }

    public void OnMainWeapon() => Choose(weapon_img_active, m_WeaponNode, m_ExchangeNode);

    public void OnExChangeMat() => Choose(matexchange_img_active, m_ExchangeNode, m_WeaponNode);

    void Choose(Node mark, ArsenalList list, ArsenalList other)
    {
        if (mark.Active)
            return;
        weapon_img_active.Active = matexchange_img_active.Active = false;
        mark.Active = true;
        other.DisableItems();
        list.ShowItems();
    }
}

/// <summary>The player's guns that can be made super. Those that aren't yet come first. The order doesn't change while the window is open.</summary>
public sealed class WeaponRaiseNode : RowList<ItemItem>
{
    List<ItemItem>? m_SortWeaponList;

    protected override IEnumerable<ItemItem> Rows() => m_SortWeaponList ??= GenerateShowWeapon();

    List<ItemItem> GenerateShowWeapon() =>
        [.. AllOfKind.Where(gun => gun.supercondition.Length >= 5 && Weapons.GetWeaponOpenState(gun)).OrderBy(Weapons.GetQualityLv)];
}

public sealed class MatExchangeNode : RowList<CampShopItem>
{
    protected override IEnumerable<CampShopItem> Rows() => TemplateHelper.CampShopConfig.items.OrderBy(offer => offer.showOrder);
}
