namespace Vornic;

/// <summary>A stage on the map: its picture and its name. The current one shines, those ahead are grey.</summary>
public sealed class StageCard : View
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
        // The hard line goes through the same places.
        AssetHelper.SetSpriteByName(Picture, $"Menu/Stage/{Config.Int(ConfigKey.INIT_PASS_ID) + StageMark.Number(stage.id)}");
        if (stage.id > current)
            foreach (var image in (Image[])[BgImg, Picture])
                image.SetColor(ColorUtil.GetColor(Config.Text(ConfigKey.GREY_COLOR)));
    }
}
