/*
 * Offers the command that lets the pilot play stages by itself. The options become one career plan
 * for each seed; the plans are played one after another in this process, or handed to Careers.Play
 * with a number of jobs. What follows depends on the options: a balance table is written, an
 * outcome is saved, or the reports are counted to give an exit code. The table goes before the
 * saved outcome, and only the count can return 1.
 */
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
        // Nullable, so that a missing argument can be told from a number; the action then plays
        // the first stage alone.
        var last = new Argument<int?>("last") { Arity = ArgumentArity.ZeroOrOne };
        var plain = new Option<bool>("--plain") { Description = "Buys no upgrades." };
        var still = new Option<bool>("--still") { Description = "Walks only where an objective sends it, never dodges and takes no revival." };
        var triple = new Option<bool>("--triple")
        {
            Description = "Watches an advertisement after each fight, for three times the gold. What he is given is what that buys.",
        };
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var seeds = new Option<int>("--seeds") { Description = "So many seeds in a row, each on a new profile.", DefaultValueFactory = _ => 1 };
        var ahead = new Option<int>("--ahead")
        {
            Description = "What he is given is the curve's of so many places farther on, or back. Challenges and defences are met again at every place.",
        };
        var reaction = new Option<float>("--reaction")
        {
            Description = "The seconds between two decisions. An unhurried player takes 0.7.",
            DefaultValueFactory = _ => PilotSteering.Attentive,
        };
        var jobs = new Option<int>("--jobs") { Description = "So many seeds are played side by side.", DefaultValueFactory = _ => Environment.ProcessorCount };
        var outcome = new Option<string>(Careers.OutcomeOption) { Hidden = true };
        var table = new Option<string>("--table")
        {
            Description =
                "Writes into this file how the line goes from its first stage: with and without advertisements, standing still, and without purchases.",
        };
        var window = new Option<bool>("--window") { Description = "Plays where it can be watched." };
        var pictures = CommandLine.Folder("--pictures", "Leaves pictures there.");
        var sound = CommandLine.Folder("--sound", "Leaves there what a player would hear.");
        // Some subcommands get the same option objects, so a changed default of seed, seeds, jobs
        // or triple reaches them too.
        var command = new Command("pilot", "Plays stages by itself and prints a line for each.")
        {
            first,
            last,
            plain,
            still,
            triple,
            seed,
            seeds,
            ahead,
            reaction,
            jobs,
            outcome,
            table,
            window,
            pictures,
            sound,
            BesideTool.Offer(seed, seeds, jobs),
            CornersTool.Offer(triple, seed, seeds, jobs),
            JourneyTool.OfferJourney(),
            JourneyTool.OfferVisits(),
            TourTool.Offer(),
            KindsTool.Offer(),
            Glimpse.Offer(),
        };
        command.SetAction(said =>
        {
            using var recording = Recording.Into(said.GetValue(sound));
            int from = said.GetValue(first),
                to = said.GetValue(last) ?? from;
            // Seed 3 with 4 seeds gives plans for 3, 4, 5 and 6. The flags are parameters because
            // the table needs other values than the command line's.
            List<Careers.Plan> Plans(bool buys, bool stands, bool triples) =>
                [
                    .. Enumerable
                        .Range(said.GetValue(seed), said.GetValue(seeds))
                        .Select(one => new Careers.Plan(from, to, one, buys, stands, said.GetValue(ahead), triples, said.GetValue(reaction))),
                ];
            // A window, pictures or sound keep even many seeds in this process, and the number of
            // jobs is then ignored. Otherwise zero or negative jobs count as one.
            Careers.Outcome[] Play(List<Careers.Plan> plans) =>
                plans.Count == 1 || said.GetValue(window) || said.GetValue(pictures) != null || said.GetValue(sound) != null
                    ? [.. plans.Select(plan => Careers.PlayHere(plan, said.GetValue(window), said.GetValue(pictures)))]
                    : Careers.Play(plans, Math.Max(1, said.GetValue(jobs)));
            if (said.GetValue(table) is { } file)
            {
                // The arguments are worked out first, so three rounds of careers are over before
                // this call starts: two that buy, with and without triple gold, and one that
                // doesn't. The plain, still and triple options have no effect here.
                BalanceTable.WriteLine(
                    file,
                    [Player("Without advertisements", triples: false), Player("Three times the gold", triples: true)],
                    Reported(Play(Plans(buys: false, stands: false, triples: false)))
                );
                return 0;

                BalanceTable.Player Player(string name, bool triples)
                {
                    var careers = Play(Plans(buys: true, stands: true, triples));
                    return new(name, [.. careers.SelectMany(one => one.Lived)], Reported(careers));
                }
            }
            var outcomes = Play(Plans(!said.GetValue(plain), said.GetValue(still), said.GetValue(triple)));
            if (said.GetValue(outcome) is { } kept)
            {
                // Keeps the first outcome only, so this suits a single seed. The 0 doesn't tell
                // how the fights ended.
                Careers.Save(outcomes[0], kept);
                return 0;
            }
            // A player who stands still is expected to lose.
            var wanted = said.GetValue(still) ? StageReport.Ending.Lost : StageReport.Ending.Won;
            // A stuck fight has neither ending, so it never counts.
            var asWanted = Reported(outcomes).Where(report => report.End == wanted && report.Stage >= from && report.Stage <= to);
            // Stages 3 to 5 with 2 seeds need 6 pairs of seed and stage, if Pass.csv has all three
            // rows. Several tries at a stage count once, so a loss before a win does no harm.
            return
                asWanted.DistinctBy(report => (report.Seed, report.Stage)).Count()
                == said.GetValue(seeds) * TemplateHelper.PassData.items.Count(row => row.id >= from && row.id <= to)
                ? 0
                : 1;
        });
        return command;
    }

    static List<StageReport> Reported(Careers.Outcome[] outcomes) => [.. outcomes.SelectMany(one => one.Reported)];
}
