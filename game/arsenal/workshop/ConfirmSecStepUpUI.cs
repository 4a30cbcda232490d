namespace Vornic;

/// <summary>Asks before a second weapon is stepped up. Opened with its row.</summary>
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

    ItemItem m_ItemConfig = null!;

    protected override void InitOnceInfo()
    {
        Btn1.AddClick(TouchClose);
        Btn2.AddClick(UpdateSecondGun);
    }

    public override void Init(object? arg)
    {
        m_ItemConfig = (ItemItem)arg!;
        GunName.ShowName(m_ItemConfig);
        toGun.ShowWeapon(m_ItemConfig, raised: false);
        Title.ShowTip(m_ItemConfig.skillDec1);
        Btn2.Light("Purple", Cost.Show(m_ItemConfig));
        m_costTip.Active = Cost.Cost3.Active;
    }

    void UpdateSecondGun()
    {
        if (!SystemMgr.Current.m_WeaponMgr.UpdateSecondWpn(m_ItemConfig))
        {
            Refusal.Refuse(NoMaterialTip);
            Refusal.Deny();
            return;
        }
        UIManager.Instance.Show(Wndid.WeaponSecRaiseSucess_UI, m_ItemConfig);
        TouchClose();
    }
}
