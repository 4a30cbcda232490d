/*
 * Shows a gun before and after it is made super, with the gain and the costs. Confirming hands the
 * gun to the weapon manager, which reports the result to UpdateQualityCall. Init needs the gun's
 * cell, which is redrawn on success.
 */
namespace Vornic;

/// <summary>The confirmation before a gun is made super. Opened with the gun's cell in the workshop.</summary>
[AsksForTips(AttackTip, Places = 1)]
public sealed class SuperGunUI : BaseUi
{
    const int AttackTip = 5433;

    public Button m_CloseBtn = null!,
        m_Btn1 = null!,
        m_Btn2 = null!;
    public Image m_fromGun = null!,
        m_toGun = null!;
    public Text m_Gain = null!;
    public SuperCosts Costs = null!;

    WeaponRaiseUI_WeaponItemUI m_WeaponUI_WeaponItemUI = null!;

    ItemItem m_Item => m_WeaponUI_WeaponItemUI.Row;

    protected override void InitOnceInfo()
    {
        m_CloseBtn.AddClickListener(TouchClose);
        m_Btn1.AddClickListener(TouchClose);
        m_Btn2.AddClickListener(UpdateQuality);
    }

    public override void Init(object? arg)
    {
        m_WeaponUI_WeaponItemUI = (WeaponRaiseUI_WeaponItemUI)arg!;
        m_fromGun.ShowWeapon(m_Item, raised: false);
        m_toGun.ShowWeapon(m_Item, raised: true);
        // Turns the factor into a percentage: 1.5 gives 50.
        m_Gain.ShowTip(AttackTip, Math.Round((WeaponMgr.RaiseFactor(1) - 1) * 100));
        m_Btn2.Light("Gold", Costs.Show(m_Item));
    }

    void UpdateQuality() => SystemMgr.Current.m_WeaponMgr.UpdateQualityLv(m_Item, UpdateQualityCall);

    void UpdateQualityCall(int errorCode)
    {
        // Zero means success. With any other code the window stays open and the cell isn't
        // redrawn.
        if (errorCode != 0)
        {
            Refusal.Deny();
            return;
        }
        m_WeaponUI_WeaponItemUI.UIFresh(fromRaiseUpSucess: true);
        // The success window takes the gun's row, not the cell.
        UIManager.Instance.Show(Wndid.WeaponRaiseSucess_UI, m_Item);
        TouchClose();
    }
}
