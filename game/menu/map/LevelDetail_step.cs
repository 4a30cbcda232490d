namespace Vornic;

/// <summary>A chapter's header.</summary>
[AsksForTips(ChapterTip, Places = 2)]
public sealed class LevelDetail_step : View
{
    const int ChapterTip = 6050;

    public Image StepIcon = null!,
        mask = null!;
    public Text StepName = null!,
        betweenTxt = null!,
        lockedTxt = null!;
    public Button UnfoldBtn = null!;
    public Node arrow = null!,
        locked = null!;

    public void Show(PassItem? last, int first, int end, bool locked)
    {
        if (last == null)
            return;
        AssetHelper.SetSpriteByName(StepIcon, MainUi.ChapterIcon(last));
        MapEffects.OnChapter(last, StepIcon.Node);
        if (TemplateHelper.SceneDate.Get(last.sceneID) is { } scene)
            StepName.Content = TemplateHelper.GetTipsInCurLanguage(ChapterTip, scene.sceneNum, TemplateHelper.GetTipsInCurLanguage(scene.sceneName));
        betweenTxt.Content = $"{StageMark.Number(first)}-{StageMark.Number(end)}";
        mask.FillAmount = locked ? 0 : 1;
        this.locked.Active = lockedTxt.Node.Active = locked;
        UnfoldBtn.Usable = arrow.Active = betweenTxt.Node.Active = !locked;
        if (locked)
            StepIcon.SetColor(ColorUtil.GetColor(Config.Text(ConfigKey.GREY_COLOR)));
    }

    public void ShowOpen(bool open) => arrow.LocalAngles = new(0, 0, open ? -90 : 0);
}
