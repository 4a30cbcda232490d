namespace Vornic.Tools;

/// <summary>Checks that the tutorial doesn't wait for a step that is already done, and doesn't change the page under a popup.</summary>
sealed class TutorialCheck(Audit audit) : AuditCheck(audit)
{
    string? page;
    bool wasCovered;

    public override void OnFrame()
    {
        var steps = TemplateHelper.NewbieGuideData;
        var guide = Profile.m_NewbieGuideMgr;
        bool IsDone(int id) => guide.m_Data.map.GetValueOrDefault($"{id}") == WeaponStateConstVal.EXIST;
        if (steps.Get(guide.GetCurGuideId()) is { } step && steps.items.All(other => other.root_id != step.root_id || IsDone(other.id)))
            Add("the tutorial waits for a step that is done", $"{step.id}");

        string? now = CommonUI.Pages.FirstOrDefault(Windows.CheckPanelExit);
        bool covered = Popups.Open.Any();
        if (covered && wasCovered && page != null && now != null && now != page)
            Add("the page changes below a popup", $"from {page} to {now}");
        (page, wasCovered) = (now, covered);
    }
}
