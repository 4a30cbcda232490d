/*
 * Holds the parts that the gun windows share: bars, skill icons, costs and a comparison of two
 * steps. Each is filled by its Show method, which takes its data from the gun or price passed in
 * and from the shared tables and managers. GunSkillIcons also remembers its gun, because a later
 * tap opens a bubble about it. The others keep no data between calls.
 */
namespace Vornic;

/// <summary>What a gun is good at: attack, fire rate and range, each 0 to 100.</summary>
public sealed class GunBars : View
{
    public Image m_progress1 = null!, m_progress2 = null!, m_progress3 = null!;
    [Optional] public Text m_amount1 = null!, m_amount2 = null!, m_amount3 = null!;

    public void Show(ItemItem gun)
    {
        Image[] bars = [m_progress1, m_progress2, m_progress3];
        Text?[] amounts = [m_amount1, m_amount2, m_amount3];
        // Otherwise two runs could write to the same bars when guns are changed quickly.
        Tween.StopAll(Node);
        Tween.Run(Node, .4f, t => { for (int i = 0; i < bars.Length; i++) bars[i].FillAmount = gun.weaponParams[i] / 100f * t; });
        // The labels are optional and may be null. Those present show the final number at once,
        // while the bars still grow.
        for (int i = 0; i < amounts.Length; i++) if (amounts[i] is { } amount) amount.Content = $"{gun.weaponParams[i]}";
    }
}

/// <summary>A gun's two skills, lit when its step has them. A tap explains one.</summary>
public sealed class GunSkillIcons : View
{
    const string Lit = "UI/Icon/WeaponSkill/BG1", Dark = "UI/Icon/WeaponSkill/BG2";

    public Button m_IconBg1 = null!, m_IconBg2 = null!;
    public Image m_Icon1 = null!, m_Icon2 = null!;
    ItemItem? gun;

    protected override void OnCreate()
    {
        m_IconBg1.AddClick(() => Explain<WpnNormalSkillBubble>(Wndid.WpnNormalSkillBubble, m_IconBg1));
        m_IconBg2.AddClick(() => Explain<WpnSuperSkillBubble>(Wndid.WpnSuperSkillBubble, m_IconBg2));
    }

    /// <summary>
    /// Has to run before a tap, as Explain passes the remembered gun on without a check.
    /// </summary>
    public void Show(ItemItem shown)
    {
        gun = shown;
        // The first skill depends on the step alone, the second on GetIsSuperGun.
        Light(m_IconBg1, m_Icon1, gun.skillIcon, GunRaise.Step(gun) >= 1);
        Light(m_IconBg2, m_Icon2, gun.skillIcon2, SystemMgr.Current.m_WeaponMgr.GetIsSuperGun(gun));
    }

    static void Light(Button frame, Image icon, string picture, bool lit)
    {
        AssetHelper.SetSpriteByName(frame.Image, lit ? Lit : Dark);
        AssetHelper.SetSpriteByName(icon, picture);
        icon.Alpha = lit ? 1 : .5f;
    }

    void Explain<T>(string window, Button icon) where T : SkillBubble
    {
        // The window is opened first, because its component is then looked up among the open
        // panels. If none is found, the bubble isn't filled.
        UIManager.Instance.Show(window);
        UIManager.Instance.GetOpenPanelCompent<T>(window)?.Init(icon.Node.Position, gun!);
    }
}

/// <summary>The material of a step up, and the medals for what is missing of it.</summary>
public sealed class StepCosts : View
{
    public Node m_Cost1 = null!, m_Cost2 = null!, m_Cost3 = null!, m_Cost4 = null!;
    public Image m_costIcon1 = null!, m_costIcon2 = null!, m_costIcon3 = null!;
    public Text m_costNum1 = null!, m_costNum2 = null!, m_costNum3 = null!, m_costNum4 = null!;

    internal void Show(StepPrice price, bool full = false)
    {
        Node[] places = [m_Cost1, m_Cost2, m_Cost3];
        Image[] icons = [m_costIcon1, m_costIcon2, m_costIcon3];
        Text[] numbers = [m_costNum1, m_costNum2, m_costNum3];
        for (int i = 0; i < places.Length; i++)
        {
            // There are places for three materials. Unused ones are hidden, and further items
            // wouldn't be shown.
            places[i].Active = i < price.Items.Count;
            if (!places[i].Active) continue;
            var item = price.Items[i];
            double owned = StepPrice.Owned(item.itemId);
            AssetHelper.SetSpriteByName(icons[i], string.Format(ResPathDef.RESOURCE_PATH, item.itemId));
            // With 30 owned of 50 needed this reads 30/50. With 80 owned it is just 50, or 80/50
            // if full is set.
            numbers[i].Content = full || owned < item.num ? $"{UiTools.FormateMoney(owned)}/{UiTools.FormateMoney(item.num)}" : UiTools.FormateMoney(item.num);
            // A missing material is marked only if the whole price can't be paid. If medals cover
            // the gap, it keeps the normal colour.
            numbers[i].SetColor(ColorUtil.GetTextColor(owned < item.num && !price.IsPayable));
        }
        m_Cost4.Active = price.StandIn > 0;
        m_costNum4.Content = UiTools.FormateMoney(price.StandIn);
        m_costNum4.SetColor(ColorUtil.GetTextColor(!price.IsPayable));
    }
}

/// <summary>A gun before and after a step: its quality, its highest level, its attack.</summary>
public sealed class StepLines : View
{
    public Text m_old1 = null!, m_old2 = null!, m_old3 = null!, m_new1 = null!, m_new2 = null!, m_new3 = null!;

    /// <summary>
    /// Compares a step with the one after it, so from + 1 must still be in the tables.
    /// </summary>
    public void Show(ItemItem gun, int from)
    {
        Fill(gun, from, m_old1, m_old2, m_old3);
        Fill(gun, from + 1, m_new1, m_new2, m_new3);
    }

    static void Fill(ItemItem gun, int step, Text name, Text level, Text attack)
    {
        var guns = SystemMgr.Current.m_WeaponMgr;
        // The step is the index into the names, the step table and the colours alike, so these
        // must have the same order.
        name.Content = TemplateHelper.GetTipsInCurLanguage(GameConstVal.QualityName[step]);
        level.Content = $"{TemplateHelper.GunsStepUpConfig.items[step].maxLevel}";
        // Both columns use the gun's present level, so the difference in attack comes from the
        // step alone.
        attack.Content = UiTools.FormateMoney(guns.GetWpnShowAtk(gun.name, guns.GetWeaponLevel(gun.name), step));
        var color = ColorUtil.GetColor(Config.Texts(ConfigKey.QUALITY_COLOR)[step]);
        foreach (var text in (Text[])[name, level, attack]) text.SetColor(color);
    }
}
