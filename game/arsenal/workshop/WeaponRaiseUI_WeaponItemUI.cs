/*
 * Draws a gun with its attack and either the costs of making it super or the stamp. The button
 * opens the confirmation with this cell, which calls UIFresh with true after a success so that the
 * stamp is animated.
 */
namespace Vornic;

/// <summary>A gun in the workshop, with the price for making it super or a stamp if it already is.</summary>
public sealed class WeaponRaiseUI_WeaponItemUI : RowCell<ItemItem>
{
    public Node Item = null!,
        RaiseIcon = null!;
    public Image WeaponIcon = null!,
        WeaponBg = null!;
    public Text WeaponNameTxt = null!,
        WeaponLvTxt = null!,
        Param1Txt = null!;
    public Button UpBtn = null!;
    public SuperCosts Costs = null!;
    public CellGlow mEffect = null!;

    protected override void OnCreate() => UpBtn.AddClickListener(OnOpenSuperGunUI);

    void OnOpenSuperGunUI() => UIManager.Instance.Show(Wndid.SuperGunUI, this);

    public override void Init(ItemItem shown)
    {
        base.Init(shown);
        // A secret gun keeps its cell, but the content is hidden and its button isn't offered.
        Item.Active = !GunRaise.IsSecret(shown);
        if (Item.Active)
            Offer(UpBtn, shown.name);
    }

    /// <summary>
    /// Ordinary redraws show the stamp without the animation.
    /// </summary>
    public override void UIFresh() => UIFresh(fromRaiseUpSucess: false);

    public void UIFresh(bool fromRaiseUpSucess)
    {
        bool raised = Weapons.GetQualityLv(Row) != 0;
        int step = GunRaise.Step(Row);
        WeaponIcon.ShowWeapon(Row, raised);
        WeaponBg.ShowSprite(ResPathDef.WEAPON_BG_PATH, step);
        mEffect.Show(step > 0 ? ArsenalViews.EffectPath(EffectConstVal.QUALITY, step) : "");
        WeaponNameTxt.ShowName(Row);
        WeaponNameTxt.SetColor(ArsenalViews.QualityColor(step));
        WeaponLvTxt.ShowLevel(Weapons.GetWeaponShowLevel(Row.name));
        Param1Txt.Content = UiTools.FormateMoney(Weapons.GetWpnShowAtk(Row.name));
        // Button and costs are the counterpart of the stamp: a quality level other than 0 hides
        // them and shows it.
        UpBtn.Node.Active = Costs.Node.Active = !raised;
        RaiseIcon.Active = raised;
        // The stamp shrinks onto the cell, from 2.6 times its size at t = 0 to its normal size at
        // t = 1.
        if (fromRaiseUpSucess)
            Tween.Run(RaiseIcon, .25f, t => RaiseIcon.LocalScale = new(2.6f - 1.6f * t)).Easing(Ease.InQuad);
        UpBtn.Light("Gold", Costs.Show(Row));
    }
}
