namespace Vornic;

/// <summary>The robot arm's workshop, which can raise each second weapon once.</summary>
public sealed class WeaponSecRaiseUI : WorkshopUI
{
    public WeaponSecRaiseNode m_WeaponNode = null!;
    public Node WpnDeatils = null!;
    public Text WpnDels = null!;
    public Image SkillIcon = null!;
    public Button CloseTips = null!;

    protected override void InitOnceInfo()
    {
        base.InitOnceInfo();
        CloseTips.AddClickListener(DisableDetails);
        m_WeaponNode.ShowItems();
    }

    void DisableDetails() => WpnDeatils.Active = false;

    public void ShowDetails(ItemItem weapon)
    {
        WpnDeatils.Active = true;
        WpnDels.ShowTip(weapon.skillDec1);
        AssetHelper.SetSpriteByName(SkillIcon, weapon.skillIcon);
    }
}

/// <summary>The player's second weapons. Those that haven't been raised come first.</summary>
public sealed class WeaponSecRaiseNode : RowList<ItemItem>
{
    protected override IEnumerable<ItemItem> Rows() => AllOfKind.Where(Weapons.GetWeaponOpenState).OrderBy(Weapons.GetWeaponStep);
}
