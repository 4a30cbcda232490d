namespace Vornic;

/// <summary>Shows a second weapon or a pet in large size, with its description.</summary>
public sealed class GearPlate : UIView
{
    public Image m_NameBg = null!,
        m_Stand = null!,
        m_Flash = null!;
    public Text m_NameTxt = null!,
        m_About = null!;
    public GunBars m_Bars = null!;
    public Showcase m_Showcase = null!;
    public Node m_Confetti = null!;

    public void Show(ItemItem gear)
    {
        m_NameBg.ShowSprite(ResPathDef.SUB_BOTTOM, gear.qualevel);
        m_Stand.ShowSprite(ResPathDef.MAIN_UI_WEAPON_DOWN_PATH, Quality(gear));
        m_NameTxt.ShowName(gear);
        m_About.ShowTip(gear.skillDec1);
        m_Bars.Show(gear);
        m_Showcase.Show(gear, GearRaise.IsRaised(gear));
        m_Showcase.Jump(.14f);
    }

    /// <summary>The quality of a gun whose colour is used for this weapon or pet: blue or orange.</summary>
    public static int Quality(ItemItem gear) => 2 * gear.qualevel;

    /// <summary>Celebrates a new weapon or pet.</summary>
    public void Welcome()
    {
        AudioManager.Instance.PlayOneShot(AudioConfig.Fanfare);
        m_Showcase.Whirl();
        m_Confetti.Play();
        UiTools.GetEffect(TemplateHelper.EffectData.Get(EffectConstVal.WEAPON_UNLOCK)!.path, m_Showcase.Node).Destroy(3);
        m_Flash.Flash(.9f);
    }
}
