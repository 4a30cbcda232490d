using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>A new day brings what comes daily, time brings energy, and the camp's clock goes only while he plays.</summary>
sealed class NewDays(Audit audit) : AuditCheck(audit)
{
    static readonly TimeSpan night = TimeSpan.FromHours(6),
        recovery = TimeSpan.FromHours(3);

    /// <summary>Of the camp's clock, beyond the time that was played. Quick fights move it on.</summary>
    const double LongestJump = 600;

    (DateTime At, double Energy) last,
        left;
    double campTime = double.PositiveInfinity,
        played,
        menuSince;
    bool menuIsOpen,
        starts;

    public override void Begin() => (left, starts, menuIsOpen) = (last, true, false);

    public override void Look()
    {
        CheckCampTime();
        last = (Time.Now, Purse.Of(SpecialItemIdConstVal.ENERGY));

        bool opened = !menuIsOpen;
        menuIsOpen = UIManager.Instance.CheckPanelExit(Wndid.MainPanel) && !UIManager.Instance.CheckPanelExit(Wndid.LogoPanel);
        if (!menuIsOpen)
            return;
        if (opened)
            menuSince = Time.Total;
        else if (menuSince > 0 && Time.Total - menuSince > 1)
        {
            menuSince = 0;
            Compare();
            starts = false;
        }
    }

    // The record moves on only when the game looks at its clock.
    void CheckCampTime()
    {
        double now = Profile.m_CampNpcBhvrMgr.m_Data.OnLineTime / 1000;
        played += Time.Delta;
        if (now == campTime)
            return;
        if (now - campTime > played + LongestJump)
            Note("the time away counts as played", $"{(now - campTime - played) / 3600:0.#} hours");
        (campTime, played) = (now, 0);
    }

    void Compare()
    {
        if (Profile.m_MiscMgr.GetLastLoginDay().Date != Time.Now.Date)
            Note("no new day begins", $"since {Profile.m_MiscMgr.GetLastLoginDay():d}");
        if (!starts || left.At == default)
            return;
        var stages = Profile.m_PassMgr;
        if ((Time.Now - night).Date > (left.At - night).Date && (stages.GetChallengeTimes() > 0 || stages.m_Data.enterCarPassTimes > 0))
            Note("yesterday's challenges and missions stay used up");
        if (Time.Now - left.At > recovery && last.Energy <= left.Energy && last.Energy < Config.Int(ConfigKey.ENERGY_LIMIT))
            Note("no energy comes back", $"{last.Energy} after {(Time.Now - left.At).TotalHours:0} hours");
    }
}
