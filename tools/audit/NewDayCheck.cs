namespace Vornic.Tools;

/// <summary>Checks that a new day brings the daily gifts, that energy recovers with time, and that the camp's clock counts only the time that was played.</summary>
sealed class NewDayCheck(Audit audit) : AuditCheck(audit)
{
    /// <summary>The hour at which a new day begins for missions and challenges: six in the morning.</summary>
    static readonly TimeSpan night = TimeSpan.FromHours(6),
        recovery = TimeSpan.FromHours(3);

    /// <summary>How many seconds the camp's clock may advance more than the time played. Fights that are skipped advance it too.</summary>
    const double LongestJump = 600;

    // The time is the latest one so far. If the clock is set back, the game may wait until that time comes again.
    (DateTime At, double Energy) now,
        lastRun;
    double campTime = double.PositiveInfinity,
        played,
        menuSeconds,
        mostEnergy;
    DateTime menuOpened;
    bool isFirstMenu;

    public override void OnStart() => (lastRun, isFirstMenu, menuSeconds, mostEnergy) = (now, true, 0, 0);

    public override void OnFrame()
    {
        CheckCampTime();
        now = (Time.Now > now.At ? Time.Now : now.At, Purse.Of(SpecialItemIdConstVal.ENERGY));
        mostEnergy = Math.Max(mostEnergy, now.Energy);
        bool menuIsOpen = Windows.CheckPanelExit(Wndid.MainPanel) && !Windows.CheckPanelExit(Wndid.LogoPanel);
        double before = menuSeconds;
        if (before == 0)
            menuOpened = Time.Now;
        menuSeconds = menuIsOpen ? menuSeconds + Time.Delta : 0;
        isFirstMenu &= Fight == null; // a quick player may have used some of the new day's missions
        if (before > 1 || menuSeconds <= 1)
            return;
        // The menu asks for a new day when it opens. A day isn't revoked if the clock is set back, or the player has travelled west.
        int day = (Profile.m_MiscMgr.GetLastLoginDay().Date - menuOpened.Date).Days;
        if (day is not (0 or 1))
            Add("no new day begins", $"since {Profile.m_MiscMgr.GetLastLoginDay():d}");
        if (!isFirstMenu)
            return;
        if (lastRun.At != default)
            CompareWithLastRun();
        isFirstMenu = false;
    }

    // The camp's time advances only when the game reads it, so the whole interval since its last change is compared.
    void CheckCampTime()
    {
        double time = Profile.m_CampNpcBhvrMgr.m_Data.OnLineTime / 1000;
        played += Time.Delta;
        if (time == campTime)
            return;
        if (time - campTime > played + LongestJump)
            Add("an absence counts as played", $"{(time - campTime - played) / 3600:0.#} hours");
        (campTime, played) = (time, 0);
    }

    void CompareWithLastRun()
    {
        var stages = Profile.m_PassMgr;
        if ((Time.Now - night).Date > (lastRun.At - night).Date && (stages.GetChallengeTimes() > 0 || stages.m_Data.enterCarPassTimes > 0))
            Add("challenges and missions stay used up on a new day");
        if (Time.Now - lastRun.At > recovery && mostEnergy <= lastRun.Energy && mostEnergy < Config.Int(ConfigKey.ENERGY_LIMIT))
            Add("no energy comes back", $"{mostEnergy} after {(Time.Now - lastRun.At).TotalHours:0} hours");
    }
}
