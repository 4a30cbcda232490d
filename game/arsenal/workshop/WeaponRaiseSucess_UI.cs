/*
 * Shows a gun's attack and looks before and after it was made super.
 */
namespace Vornic;

/// <summary>Shows a gun that was made super. Opened with the gun's row in Item.csv.</summary>
public sealed class WeaponRaiseSucess_UI : BaseUi
{
    public Image CurWpnIcon = null!;
    public Showcase NextWpnIcon = null!;
    public Text m_Name = null!,
        CurVal = null!,
        IncreaseVal = null!;
    public Button CloseBtn = null!;

    protected override void InitOnceInfo() => CloseBtn.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        if (arg is not ItemItem gun)
            return;
        var guns = SystemMgr.Current.m_WeaponMgr;
        // The attack shown for the gun already includes the factor of its quality, so it is
        // divided out. An attack of 300 at a factor of 1.5 gives 200, and the increase then runs
        // from 200 to 300.
        double plain = guns.GetWpnShowAtk(gun.name) / WeaponMgr.RaiseFactor(guns.GetQualityLv(gun));
        CurVal.Content = UiTools.FormateMoney(plain);
        IncreaseVal.Content = ArsenalViews.Increase(plain, plain * WeaponMgr.RaiseFactor(1));
        m_Name.ShowName(gun);
        CurWpnIcon.ShowWeapon(gun, raised: false);
        NextWpnIcon.Show(gun, raised: true);
        NextWpnIcon.Whirl();
    }
}
