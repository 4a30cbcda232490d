/*
 * Presents the weapon that WeaponMgr names as the free one, and records the player's answer there
 * with SetConfirmUseFreeWpn. Confirming starts an advertisement, and only an earned reward leads
 * to RealConfirm, which stores true. Giving up goes through TouchClose, which stores false.
 */
namespace Vornic;

/// <summary>Offers the raised form of a second weapon for the next fight in return for an advertisement.</summary>
[AsksForTips(YoursTip)]
[AsksForTips(OfferTip, Places = 2)]
public sealed class WeaponSecTryUse : BaseUi
{
    const int OfferTip = 5424,
        YoursTip = 5432;

    public Showcase m_SecIcon = null!;
    public Text m_SecTip = null!;
    public Button m_Confirm = null!,
        m_GiveUpBtn = null!;

    static WeaponMgr Weapons => SystemMgr.Current.m_WeaponMgr;

    protected override void InitOnceInfo()
    {
        m_Confirm.AddClickListener(OnConfirm);
        m_GiveUpBtn.AddClickListener(TouchClose);
    }

    public override void Init(object? arg)
    {
        if (TemplateHelper.GetItemDataByName(Weapons.GetFreeSecondWpnName()) is not { } weapon)
            return;
        m_SecIcon.Show(weapon, raised: true);
        m_SecTip.ShowTip(OfferTip, $"<color=red>{CampItemViews.ItemName(weapon.id)}</color>", TemplateHelper.GetTipsInCurLanguage(weapon.skillDec1));
    }

    void OnConfirm() =>
        General.adManager.ShowRewardAd(earned =>
        {
            // Without a reward nothing is stored and the window stays open, so the player can try
            // again or give up.
            if (earned)
                RealConfirm();
        });

    // Also lends the weapon if the window has been closed meanwhile.
    void RealConfirm()
    {
        Events.ShowGameTipsByID.Send(YoursTip);
        Weapons.SetConfirmUseFreeWpn(true);
        // Calls the base method because the override below would set the answer back to false. If
        // the window was closed during the advertisement, that false has already been replaced by
        // the line above.
        if (this.IsAlive())
            base.TouchClose();
    }

    public override void TouchClose()
    {
        Weapons.SetConfirmUseFreeWpn(false);
        base.TouchClose();
    }
}
