namespace Vornic;

/// <summary>The billboard's offer: drops for an advertisement.</summary>
public sealed class ConfirmLookAdUI : BaseUi
{
    public Button Btn1 = null!,
        Btn2 = null!;
    public Text num = null!;

    static CampResDropMgr Drops => SystemMgr.Current.m_CampDropMgr;

    protected override void InitOnceInfo()
    {
        Btn1.AddClickListener(TouchClose);
        Btn2.AddClickListener(OnConfirm);
    }

    public override void Init(object? arg) => num.Content = $"X{Drops.GetAdDropCount()}";

    // Also pays if the camp's page has been closed meanwhile.
    void OnConfirm() =>
        General.adManager.ShowRewardAd(earned =>
        {
            if (earned)
                Drops.CampResAdComplet();
            CampsiteUI.Shown?.CompleteAds(earned);
            if (this.IsAlive())
                TouchClose();
        });
}
