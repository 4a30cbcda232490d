using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>
/// Plays a new player's first two weeks through touches alone. The simulated player reads the game's state to decide, but never changes it directly.
/// </summary>
static class Journey
{
    /// <summary>Plays the journey. Returns true if the player has seen all main parts of the game, or had too few days for that.</summary>
    /// <param name="days">Null for the usual number of this kind of player.</param>
    public static bool Live(Household home, int laterMinutes, int? days = null)
    {
        bool campIsWhole = false;
        var kind = home.Persona.Kind;
        int last = days ?? kind.Days;
        while (home.Diary.Day <= last)
            try
            {
                home.Sit(
                    home.Diary.Day,
                    visitor =>
                    {
                        // Most players watch advertisements only on their last day.
                        visitor.WatchesAds = kind.WatchesAds || home.Diary.Day == last;
                        if (kind.IsRich && home.Diary.Day == 1)
                            visitor.Hand.Meddle(TrialProfile.Enrich);
                        if (kind.Restarts && home.Diary.Day == 3)
                            DeleteAll(visitor);
                        var day = new Day(visitor, laterMinutes);
                        day.Live();
                        home.EndDay(day.LooksAround);
                        campIsWhole = SystemMgr.Current.m_CampGuidMgr.GetStepFinished(TrialCamp.LastStep);
                        if (kind.ClosesLate)
                            visitor.Hand.LookAway(TimeSpan.FromHours(12), returns: false);
                    }
                );
            }
            catch (Persona.ClosedGame)
            {
                // The loop continues with the same day.
            }
        List<string> missed =
        [
            .. Enum.GetValues<PassType>().Except(home.Diary.Fights.Select(fight => fight.Kind)).Select(kind => $"a stage of the kind {kind}"),
        ];
        if (!home.Diary.Windows.Contains(Wndid.ThanksUI))
            missed.Add("the thanks");
        if (!campIsWhole)
            missed.Add("the camp's last step");
        Console.WriteLine(missed.Count == 0 ? "He has seen the thanks and the camp's last step." : $"He has not seen {string.Join(", nor ", missed)}.");
        return missed.Count == 0 || last < kind.Days || !kind.SeesAll;
    }

    static void DeleteAll(Visitor visitor)
    {
        var settings = visitor.Open<GameConfigUI>(visitor.Turn<MainUi>(CommonUI.MainPage).Config);
        foreach (var button in (Button[])[settings.Level1.about, settings.Level2.BtnDM, settings.Level3.BtnDMD, settings.Level4.ConfirmBtn])
            visitor.Tap(button);
        visitor.Settle();
    }
}
