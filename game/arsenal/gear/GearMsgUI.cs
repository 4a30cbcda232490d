/*
 * Fills the details window from an item's name. Init looks the item up and hands it to InitNode,
 * which compares the attack at the present level with the next one and sets the name, bars, model
 * and quality picture. Subclasses extend InitNode and call the base method first.
 */
namespace Vornic;

/// <summary>The details of a second weapon or a pet, with its strength now and at the next level. Opened with the item's name.</summary>
public abstract class GearMsgUI : BaseUi
{
    public Button m_Btn1 = null!;
    public Image m_qualityShadow = null!;
    public Showcase m_toGun = null!;
    public Text m_Name = null!,
        m_oldAtk = null!,
        m_newAtk = null!,
        m_maxAtk = null!,
        m_WpnDetails = null!;
    public Node m_Up1 = null!;
    public GunBars m_Bars = null!;

    protected override void InitOnceInfo() => m_Btn1.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        // With another type of argument or an unknown name, the window's contents are left as they
        // are.
        if (arg is string name && TemplateHelper.GetItemDataByName(name) is { } gear)
            InitNode(gear);
    }

    protected virtual void InitNode(ItemItem gear)
    {
        // Null if there is no next level. The arrow node is then hidden and m_maxAtk shows the
        // present attack instead.
        string? next = GearRaise.Attack(gear, ahead: 1);
        m_oldAtk.Content = m_maxAtk.Content = GearRaise.Attack(gear) ?? "";
        m_newAtk.Content = next ?? "";
        (m_Up1.Active, m_maxAtk.Node.Active) = (next != null, next == null);
        m_Name.ShowName(gear);
        m_Bars.Show(gear);
        m_toGun.Show(gear, GearRaise.IsRaised(gear));
        // Uses the doubled quality, as the plate does: a qualevel of 2 picks picture 4.
        m_qualityShadow.ShowSprite(ResPathDef.MAIN_UI_WEAPON_DOWN_PATH, GearPlate.Quality(gear));
        UiTools.GetEffect(ArsenalViews.EffectPath(EffectConstVal.SUB_EFFECT, gear.qualevel), m_qualityShadow.Node, 51, new(0, 83, 0)).LocalScale = new(2);
    }
}

public sealed class WeaponOtherMsgUI : GearMsgUI
{
    protected override void InitNode(ItemItem gear)
    {
        base.InitNode(gear);
        m_WpnDetails.ShowTip(gear.skillDec1);
    }
}

public sealed class WeaponPetMsgUI : GearMsgUI;
