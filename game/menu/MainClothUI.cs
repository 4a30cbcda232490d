namespace Vornic;

/// <summary>The skins that the player owns. He wears the one that he touches.</summary>
public sealed class MainClothUI : BaseUi
{
    public Cells<MainClothUI_clothBox> clothBox = null!;
    public Button Close = null!;

    readonly Dictionary<int, MainClothUI_clothBox> boxMap = [];

    static MiscMgr Misc => SystemMgr.Current.m_MiscMgr;

    protected override void InitOnceInfo() => Close.AddClick(TouchClose);

    public override void Init(object? arg)
    {
        foreach (var (place, skin) in (TemplateHelper.ItemTypeMapData.GetValueOrDefault(ItemTypeConstVal.SKIN) ?? []).Index())
        {
            if (Misc.SkinMap.GetValueOrDefault($"{skin.id}") is not { num: > 0 })
                continue;
            var cell = boxMap[skin.id] = clothBox.Add();
            cell.title.ShowTip(skin.sourceLanguage);
            AssetHelper.SetSpriteByName(cell.bg.Image, string.Format(ResPathDef.CAMP_SKILL_BG, place + 1));
            AssetHelper.SetSpriteByName(cell.Cloth, skin.image_time);
            cell.bg.AddClick(() => Wear(skin.id));
        }
        FreshChoose();
    }

    void FreshChoose()
    {
        foreach (var (skin, cell) in boxMap)
            cell.chooseIcon.Active = skin == Misc.CurSkin;
    }

    void Wear(int skin)
    {
        Misc.CurSkin = skin;
        FreshChoose();
        Events.SkinChange.Send();
        TouchClose();
    }
}

public sealed class MainClothUI_clothBox : View
{
    public Button bg = null!;
    public Text title = null!;
    public Image Cloth = null!;
    public Node chooseIcon = null!;
}
