/*
 * Turns the diaries of several players into three tables and writes them as the part "journey":
 * progress by day, stocks by day, and the fights beside the normal line. AddDays puts the lowest
 * and the highest figure of all players into each cell, while AddFights gathers their fights by
 * stage. Both tables by day come from the same method, which gets its figures through a function.
 */
using System.Text;
using Vornic.DataMgr;

namespace Vornic.Tools;

// The first two weeks of several players.
static partial class BalanceTable
{
    public static void WriteJourneys(string file, List<Diary.Pages> players)
    {
        var text = new StringBuilder($"## Two weeks, on {players.Count} seeds\n\n");
        AddDays(text, players, evening => evening.Progress);
        text.Append("What he has left in the evening:\n\n");
        AddDays(text, players, evening => evening.Stocks);
        text.Append(
            "## Their fights beside the normal line\n\nThe figures are those of the fights that he won: of a hard stage the first, of the others all.\n\n"
        );
        AddFights(text, players);
        Replace(file, "journey", text);
    }

    /// <summary>
    /// The first player sets the titles and the number of days. Each other player needs at least as
    /// many evenings, with the figures in the same order, or the lookup by index fails or mixes
    /// them up.
    /// </summary>
    static void AddDays(StringBuilder text, List<Diary.Pages> players, Func<Evening, Evening.Figure[]> figures) =>
        Table(
            text,
            ["day", .. figures(players[0].Evenings[0]).Select(figure => figure.What)],
            players[0]
                .Evenings.Select(
                    (evening, day) =>
                        figures(evening).Select((_, i) => Span(players.Select(one => figures(one.Evenings[day])[i].Value))).Prepend($"{day + 1}").ToArray()
                )
        );

    static void AddFights(StringBuilder text, List<Diary.Pages> players)
    {
        // Take(i) hands over the fights before this one, so the order of the diary matters.
        var stages = players
            .SelectMany(player => player.Fights.Where((fight, i) => Counts(fight, player.Fights.Take(i))))
            .GroupBy(fight => fight.Stage)
            .OrderBy(stage => stage.Key);
        Table(
            text,
            ["stage", "won", "lost", "day", GunLevel.Title, Seconds.Title, InView.Title, Median.Title, Empty.Title],
            stages.Select(stage =>
            {
                var won = stage.Where(fight => fight.Won).ToList();
                Func<Diary.Outcome, double>[] columns =
                [
                    fight => fight.Day,
                    fight => fight.GunLevel,
                    fight => fight.Seconds,
                    fight => fight.InView,
                    fight => fight.Median,
                    fight => fight.Empty,
                ];
                // The spans describe won fights; a stage without any shows empty cells there, not
                // 0.
                return (string[])
                    [
                        $"{stage.Key}",
                        $"{won.Count}",
                        $"{stage.Count() - won.Count}",
                        .. columns.Select(column => won.Count == 0 ? "" : Span(won.Select(column))),
                    ];
            })
        );

        // A hard stage counts up to and including its first win: lost, lost, won, won gives two
        // losses and one win, and the last fight is left out.
        static bool Counts(Diary.Outcome fight, IEnumerable<Diary.Outcome> before) =>
            fight.Kind is PassType.Challenge or PassType.CampPass || fight.Kind == PassType.HardPass && !before.Any(one => one.Stage == fight.Stage && one.Won);
    }
}
