namespace Vornic.Tools;

static class PilotTool
{
    [Tool]
    static Command Offer()
    {
        var first = new Argument<int>("first")
        {
            Description = "A row of Pass.csv. From the first stage on he earns his equipment; elsewhere he is given the curve's.",
        };
        var last = new Argument<int?>("last") { Arity = ArgumentArity.ZeroOrOne };
        var plain = new Option<bool>("--plain") { Description = "Buys no upgrades." };
        var still = new Option<bool>("--still") { Description = "Walks only where an objective sends it, never dodges and takes no revival." };
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var seeds = new Option<int>("--seeds") { Description = "So many seeds in a row, each on a new profile.", DefaultValueFactory = _ => 1 };
        var table = new Option<string>("--table")
        {
            Description = "Writes into this file how the line goes from its first stage: buying, standing still and without purchases.",
        };
        var window = new Option<bool>("--window") { Description = "Plays where it can be watched." };
        var pictures = CommandLine.Folder("--pictures", "Leaves pictures there.");
        var command = new Command("pilot", "Plays stages by itself and prints a line for each.")
        {
            first,
            last,
            plain,
            still,
            seed,
            seeds,
            table,
            window,
            pictures,
            JourneyTool.OfferJourney(),
            JourneyTool.OfferTour(),
            Glimpse.Offer(),
        };
        command.SetAction(said =>
        {
            int from = said.GetValue(first),
                to = said.GetValue(last) ?? from;
            List<Career> Players(bool buys, bool stands) =>
                [
                    .. Enumerable
                        .Range(said.GetValue(seed), said.GetValue(seeds))
                        .Select(one => new Career(one, buys, stands, said.GetValue(window), said.GetValue(pictures))),
                ];
            List<StageReport> Play(List<Career> players) => [.. players.SelectMany(player => player.Play(from, to))];
            if (said.GetValue(table) is { } file)
            {
                var buying = Players(buys: true, stands: true);
                var standing = Play(buying);
                BalanceTable.WriteLine(file, [.. buying.SelectMany(player => player.Lived)], standing, Play(Players(buys: false, stands: false)));
                return 0;
            }
            // Who stands still ought to lose.
            var wanted = said.GetValue(still) ? StageReport.Ending.Lost : StageReport.Ending.Won;
            var asWanted = Play(Players(!said.GetValue(plain), said.GetValue(still)))
                .Where(report => report.End == wanted && report.Stage >= from && report.Stage <= to);
            return
                asWanted.DistinctBy(report => (report.Seed, report.Stage)).Count()
                == said.GetValue(seeds) * TemplateHelper.PassData.items.Count(row => row.id >= from && row.id <= to)
                ? 0
                : 1;
        });
        return command;
    }
}
