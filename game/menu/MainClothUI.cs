/*
 * Builds a cell for each skin the player owns and lets him choose between them. Init fills boxMap,
 * which FreshChoose goes through to mark the worn skin. Wear stores the choice in MiscMgr and
 * announces it with SkinChange, on which MainUi dresses its hero anew.
 */
namespace Vornic;

/// <summary>Shows the owned skins. Tapping one puts it on.</summary>
public sealed class MainClothUI : BaseUi
{
    public ListCells<MainClothUI_clothBox> m_clothBox = null!;
    public Button m_Close = null!;

    readonly Dictionary<int, MainClothUI_clothBox> boxMap = [];

    static MiscMgr Misc => SystemMgr.Current.m_MiscMgr;

    protected override void InitOnceInfo() => m_Close.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        foreach (var (place, skin) in (TemplateHelper.ItemTypeMapData.GetValueOrDefault(ItemTypeConstVal.SKIN) ?? []).Index())
        {
            if (Misc.SkinMap.GetValueOrDefault($"{skin.id}") is not { num: > 0 })
                continue;
            var cell = boxMap[skin.id] = m_clothBox.Add();
            cell.m_title.ShowTip(skin.sourceLanguage);
            // place also counts the skins that were skipped, so a skin keeps its background: if
            // the second isn't owned, the third still gets number 3.
            AssetHelper.SetSpriteByName(cell.m_bg.Image, string.Format(ResPathDef.CAMP_SKILL_BG, place + 1));
            AssetHelper.SetSpriteByName(cell.m_Cloth, skin.image_time);
            cell.m_bg.AddClickListener(() => Wear(skin.id));
        }
        FreshChoose();
    }

    void FreshChoose()
    {
        foreach (var (skin, cell) in boxMap)
            cell.m_chooseIcon.Active = skin == Misc.CurSkin;
    }

    void Wear(int skin)
    {
        // Has to be stored first, because FreshChoose compares the cells with it.
        Misc.CurSkin = skin;
        FreshChoose();
        Events.SkinChange.Send();
        TouchClose();
    }
}

public sealed class MainClothUI_clothBox : UIView
{
    public Button m_bg = null!;
    public Text m_title = null!;
    public Image m_Cloth = null!;
    public Node m_chooseIcon = null!;
}
