/*
 * Presents the bought goods, weapons in the showcase and other goods as an icon. The cell passed
 * to Init is kept, because closing the window hands control back to it.
 */
namespace Vornic;

/// <summary>Shows what was bought in the camp. Opened with the item's cell.</summary>
public sealed class ExchangeSuccessUI : BaseUi
{
    const int GoodsQuality = 2;

    public Button CloseBtn = null!;
    public Image MatIcon = null!,
        bgBottom = null!;
    public Showcase m_Showcase = null!;
    public Text MatName = null!;
    public Node EffectPos = null!;

    WeaponRaiseUI_ExchangeMatItemUI m_ItemUI = null!;

    protected override void InitOnceInfo() => CloseBtn.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        m_ItemUI = (WeaponRaiseUI_ExchangeMatItemUI)arg!;
        var goods = m_ItemUI.Row.Goods();
        bool isGun = goods.showtype == ItemTypeConstVal.BASE_MAIN_WEAPON;
        // Only main weapons bring their own quality. Other goods, including the remaining weapons,
        // use the fixed one for color and background and the common effect.
        int quality = isGun ? goods.qualevel : GoodsQuality;
        MatName.ShowName(goods);
        MatName.SetColor(ArsenalViews.QualityColor(quality));
        bgBottom.ShowSprite(ResPathDef.MAIN_UI_WEAPON_DOWN_PATH, quality);
        UiTools.GetEffect(ArsenalViews.EffectPath(EffectConstVal.QUALITY, isGun ? quality : "common"), EffectPos, 51);
        MatIcon.ShowItem(goods.id);
        if (!ItemTypeConstVal.isWeapon(goods.showtype))
            return;
        MatIcon.Node.Active = false;
        m_Showcase.Show(goods, raised: false);
        m_Showcase.Whirl();
    }

    public override void TouchClose()
    {
        // For fireworks, this call closes the workshop and lights them before this window closes.
        m_ItemUI.AfterSuccess();
        base.TouchClose();
    }
}
