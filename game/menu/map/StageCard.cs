namespace Vornic;

/// <summary>A stage on the map, with picture and name. The current stage is highlighted, later ones are grey.</summary>
public sealed class StageCard : UIView
{
    public const int RewardGround = 0,
        PlainGrounds = 3;

    public Image BgImg = null!,
        Picture = null!;
    public Text Name = null!;
    public Node Here = null!;

    public void Show(PassItem stage, int ground, int current)
    {
        Name.Content = TemplateHelper.GetTipsInCurLanguage(stage.missionName);
        Here.Active = stage.id == current;
        AssetHelper.SetSpriteByName(BgImg, string.Format(ResPathDef.LEVEL_DETAIL_BG_PATH, stage.dtType, ground));
        // Hard stages have the same pictures as normal ones.
        AssetHelper.SetSpriteByName(Picture, $"Menu/Stage/{Config.Int(ConfigKey.INIT_PASS_ID) + StageMark.Number(stage.id)}");
        if (stage.id > current)
            foreach (var image in (Image[])[BgImg, Picture])
                image.SetColor(ColorUtil.GetColor(Config.Text(ConfigKey.GREY_COLOR)));
    }
}
