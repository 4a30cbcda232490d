/*
 * Notes when the current step belongs to a group, joined by root_id, in which each step is marked
 * EXIST, and when the open page changes under a popup.
 */
namespace Vornic.Tools;

/// <summary>The tutorial waits for nothing that is done, and leaves alone what a popup covers.</summary>
sealed class Tutorial(Audit audit) : AuditCheck(audit)
{
    string? page;
    bool wasCovered;

    public override void Look()
    {
        var guide = Profile.m_NewbieGuideMgr;
        if (
            TemplateHelper.NewbieGuideData.Get(guide.GetCurGuideId()) is { } step
            && TemplateHelper
                .NewbieGuideData.items.Where(other => other.root_id == step.root_id)
                .All(other => guide.m_Data.map.GetValueOrDefault($"{other.id}") == WeaponStateConstVal.EXIST)
        )
            Note("the tutorial waits for a step that is done", $"{step.id}");
        string? now = CommonUI.Pages.FirstOrDefault(UIManager.Instance.CheckPanelExit);
        bool covered = Popups.Open.Any();
        // Popup and page must be there at both looks, so a page that changes just as the popup
        // opens or closes isn't noted.
        if (covered && wasCovered && page != null && now != null && now != page)
            Note("the page changes below a popup", $"from {page} to {now}");
        (page, wasCovered) = (now, covered);
    }
}
