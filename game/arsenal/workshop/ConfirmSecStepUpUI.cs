/*
 * Shows what the next step of a second weapon costs and raises the weapon on confirmation. Init
 * needs the weapon's cell as its argument, takes the row from it and later passes the cell on to
 * the success window.
 */
namespace Vornic;

/// <summary>The confirmation before a second weapon is raised a step. Opened with the weapon's cell in the workshop.</summary>
[AsksForTips(NoMaterialTip)]
public sealed class ConfirmSecStepUpUI : BaseUi
{
    const int NoMaterialTip = 5427;

    public Text GunName = null!,
        Title = null!;
    public Image toGun = null!;
    public SecondStepCosts Cost = null!;
    public Node m_costTip = null!;
    public Button Btn1 = null!,
        Btn2 = null!;

    WeaponSecRaiseUI_WeaponItemUI m_WeaponSecRaiseUI_WeaponItemUI = null!;
    bool m_CamLvUp;

    ItemItem m_ItemConfig => m_WeaponSecRaiseUI_WeaponItemUI.Row;

    protected override void InitOnceInfo()
    {
        Btn1.AddClickListener(TouchClose);
        Btn2.AddClickListener(UpdateSecondGun);
    }

    public override void Init(object? arg)
    {
        m_WeaponSecRaiseUI_WeaponItemUI = (WeaponSecRaiseUI_WeaponItemUI)arg!;
        GunName.ShowName(m_ItemConfig);
        toGun.ShowWeapon(m_ItemConfig, raised: false);
        Title.ShowTip(m_ItemConfig.skillDec1);
        // Whether the player can pay is determined once, at opening, and kept for the click.
        m_CamLvUp = Cost.Show(m_ItemConfig);
        Btn2.Light("Purple", m_CamLvUp);
        // Has to follow Cost.Show, which switches Cost3 on only if materials have to be replaced.
        m_costTip.Active = Cost.Cost3.Active;
    }

    void UpdateSecondGun()
    {
        // If the costs weren't payable at opening, the manager isn't asked at all.
        if (!m_CamLvUp || !SystemMgr.Current.m_WeaponMgr.UpdateSecondWpn(m_ItemConfig))
        {
            Refusal.Refuse(NoMaterialTip);
            Refusal.Deny();
            return;
        }
        UIManager.Instance.Show(Wndid.WeaponSecRaiseSucess_UI, m_WeaponSecRaiseUI_WeaponItemUI);
        TouchClose();
    }
}
