namespace Vornic;

/// <summary>Shows a second weapon after it was raised. Opened with the weapon's cell in the workshop.</summary>
public sealed class WeaponSecRaiseSucess_UI : BaseUi
{
    public Showcase NextWpnIcon = null!;
    public Text m_Name = null!,
        m_About = null!;
    public Button CloseBtn = null!;

    protected override void InitOnceInfo() => CloseBtn.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        if (arg is not WeaponSecRaiseUI_WeaponItemUI { Row: var weapon })
            return;
        m_Name.ShowName(weapon);
        m_About.ShowTip(weapon.skillDec1);
        NextWpnIcon.Show(weapon, raised: true);
        NextWpnIcon.Whirl();
    }

    public override void TouchClose()
    {
        Events.UIFresh.Send();
        base.TouchClose();
    }
}
