using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>
/// A new player's first two weeks, by touch alone. He reads the game's state to decide, but changes none of it himself.
/// He watches no advertisement before the last day.
/// </summary>
static class Journey
{
    const int Days = 14;

    /// <summary>True when he has seen all that the game is about.</summary>
    public static bool Live(Household home, int laterMinutes)
    {
        bool campIsWhole = false;
        for (int day = 1; day <= Days; day++)
            home.Sit(
                day,
                visitor =>
                {
                    visitor.WatchesAds = day == Days;
                    new Day(visitor, laterMinutes).Live();
                    home.Diary.EndDay();
                    campIsWhole = SystemMgr.Current.m_CampGuidMgr.GetStepFinished(TrialCamp.LastStep);
                }
            );
        List<string> missed =
        [
            .. Enum.GetValues<PassType>().Except(home.Diary.Fights.Select(fight => fight.Kind)).Select(kind => $"a stage of the kind {kind}"),
        ];
        if (!home.Diary.Windows.Contains(Wndid.ThanksUI))
            missed.Add("the thanks");
        if (!campIsWhole)
            missed.Add("the camp's last step");
        Console.WriteLine(missed.Count == 0 ? "He has seen the thanks and the camp's last step." : $"He has not seen {string.Join(", nor ", missed)}.");
        return missed.Count == 0;
    }
}
