/*
 * Shows a chapter's name, icon and range of stages, and whether it is locked or unfolded.
 * LevelDetail calls Show once when it creates the header, then ShowOpen whenever the chapter's
 * rows are created, folded or unfolded. It also handles the clicks on m_UnfoldBtn, since the
 * header doesn't know its rows.
 */
namespace Vornic;

/// <summary>A chapter's header on the stage map.</summary>
[AsksForTips(ChapterTip, Places = 2)]
public sealed class LevelDetail_step : UIView
{
    const int ChapterTip = 6050;

    public Image m_StepIcon = null!,
        m_mask = null!;
    public Text m_StepName = null!,
        m_betweenTxt = null!,
        m_lockedTxt = null!;
    public Button m_UnfoldBtn = null!;
    public Node m_stepBg = null!,
        m_stepBgHard = null!,
        m_arrow = null!,
        m_locked = null!;

    public void Show(PassItem? last, int first, int end, bool locked, bool normal)
    {
        (m_stepBg.Active, m_stepBgHard.Active) = (normal, !normal);
        // Without a last stage only the background is chosen, and the rest stays as it is in the
        // template.
        if (last == null)
            return;
        AssetHelper.SetSpriteByName(m_StepIcon, MainUi.ChapterIcon(last));
        MapEffects.OnChapter(last, m_StepIcon.Node);
        if (TemplateHelper.SceneDate.Get(last.sceneID) is { } scene)
            m_StepName.Content = TemplateHelper.GetTipsInCurLanguage(ChapterTip, scene.sceneNum, TemplateHelper.GetTipsInCurLanguage(scene.sceneName));
        m_betweenTxt.Content = $"{StageMark.Number(first)}–{StageMark.Number(end)}";
        m_mask.FillAmount = locked ? 0 : 1;
        m_locked.Active = m_lockedTxt.Node.Active = locked;
        // A locked chapter has no rows, so there is nothing to unfold.
        m_UnfoldBtn.IsClickable = m_arrow.Active = m_betweenTxt.Node.Active = !locked;
        if (locked)
            m_StepIcon.SetColor(ColorUtil.GetColor(Config.Text(ConfigKey.GREY_COLOR)));
    }

    public void ShowOpen(bool open) => m_arrow.LocalAngles = new(0, 0, open ? -90 : 0);
}
