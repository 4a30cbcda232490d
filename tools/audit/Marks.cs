namespace Vornic.Tools;

/// <summary>A mark that calls goes out once he has done what there is to do, and what he is told to wait for can come.</summary>
sealed class Marks(Audit audit) : AuditCheck(audit)
{
    /// <summary>After so many evenings in a row it is always lit.</summary>
    const int Evenings = 5;

    readonly Dictionary<string, int> lit = [];

    public override void EndDay()
    {
        if (UIManager.Instance.GetOpenPanelCompent<CommonUI>(Wndid.CommonPanel) is not { } frame)
            return;
        frame.UIFresh();
        Count("the arsenal's sign for something new", frame.m_weapon.m_Newbg.Active);
        Count("the camp's mark", frame.m_role.m_newHas.Active);
        Count("the login gifts' button", UIManager.Instance.GetOpenPanelCompent<MainUi>(Wndid.MainPanel) is { SevenDayBg.Active: true });

        var stages = Profile.m_PassMgr;
        if (Profile.m_CampNpcBhvrMgr.GetCampSystemOpen() && stages.GetLeftEnterCarPassCount() > 0 && stages.FreshAndGetBranchPassCountByCamp() == 0)
            Note("no vehicle mission is offered");
        if (SkillRaise.IsRationed && SkillRaise.NextRation > TemplateHelper.HeroDataConfig.items[^1].level)
            Note("the skills wait for a level that the hero can't reach");
    }

    void Count(string mark, bool on)
    {
        lit[mark] = on ? lit.GetValueOrDefault(mark) + 1 : 0;
        if (lit[mark] == Evenings)
            Note($"{mark} never ends");
    }
}
