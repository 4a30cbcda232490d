/*
 * Presents one gained item by icon, name, background and effect, the last three styled by a
 * quality that depends on the item's type.
 */
namespace Vornic;

/// <summary>Shows clothes that an achievement has brought. Opened with their <see cref="ItemDTO"/>.</summary>
public sealed class CampGetClothUI : BaseUi
{
    const int ClothQuality = 2;

    public Image bgBottom = null!,
        MatIcon = null!;
    public Node EffectPos = null!;
    public Text MatName = null!;
    public Button CloseBtn = null!;

    protected override void InitOnceInfo() => CloseBtn.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        IgnoreFirstTouches(); // it opens a while after the player's last tap
        // With any other argument, or an id missing from ItemData, the window stays open with its
        // content unset.
        if (arg is not ItemDTO gained || TemplateHelper.ItemData.Get(gained.itemId) is not { } item)
            return;
        // A main weapon brings its own quality level, which must be a valid index into
        // QUALITY_COLOR. Other items use ClothQuality for colour and background, but the "common"
        // effect.
        bool isGun = item.showtype == ItemTypeConstVal.BASE_MAIN_WEAPON;
        int quality = isGun ? item.qualevel : ClothQuality;
        MatIcon.ShowItem(item.id);
        MatName.ShowTip(item.sourceLanguage);
        MatName.SetColor(ColorUtil.GetColor(Config.Texts(ConfigKey.QUALITY_COLOR)[quality]));
        AssetHelper.SetSpriteByName(bgBottom, string.Format(ResPathDef.MAIN_UI_WEAPON_DOWN_PATH, quality));
        UiTools.GetEffect(
            string.Format(TemplateHelper.EffectData.Get(EffectConstVal.QUALITY)!.path, isGun ? quality : "common"),
            EffectPos,
            m_UiInfo.Order + 1
        );
    }
}
