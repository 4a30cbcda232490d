/*
 * Finds out by repeated fights where a player who never moves survives. A single stage is tried in
 * this process: Try takes its places from TightPlaces, lets Career.Hold play them seed by seed,
 * and prints those that pass the limit. For several stages the command starts itself once per
 * stage in child processes. The exit code is 0 only if no such place turned up.
 */
using Vornic.Content;
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Looks for places where a stage can be won by standing still.</summary>
static class CornersTool
{
    public static Command Offer(Option<bool> triple, Option<int> seed, Option<int> seeds, Option<int> jobs)
    {
        var first = new Argument<int>("first") { Description = "A row of Pass.csv." };
        var last = new Argument<int?>("last") { Arity = ArgumentArity.ZeroOrOne };
        var command = new Command(
            "corners",
            "Stands still at the start, between generators and in the 20 tightest places of each map, with the curve's equipment, and names those where he doesn't lose at least four fights of five."
        )
        {
            first,
            last,
            triple,
            seed,
            seeds,
            jobs,
        };
        command.SetAction(said =>
        {
            int from = said.GetValue(first),
                to = said.GetValue(last) ?? from;
            // Reads the tables directly, since no game has been started yet. A range with its ends
            // swapped selects nothing and ends as misuse below.
            int[] stages =
            [
                .. new Tables(TemplateHelper.Folder)
                    .Get<Pass>()
                    .items.Where(stage => stage.id >= from && stage.id <= to && stage.passType != (int)PassType.CarPass)
                    .Select(stage => stage.id),
            ];
            if (stages is [])
            {
                Console.Error.WriteLine($"There is no stage {from}.");
                return CommandLine.Misused;
            }
            // The child processes started below arrive here too, because each is given just one
            // stage; that ends the recursion.
            if (stages is [var one])
                return Try(one, said.GetValue(seed), said.GetValue(seeds), said.GetValue(triple)) ? 0 : 1;
            string[] Words(int stage) =>
                [
                    "pilot",
                    "corners",
                    $"{stage}",
                    "--seed",
                    $"{said.GetValue(seed)}",
                    "--seeds",
                    $"{said.GetValue(seeds)}",
                    .. said.GetValue(triple) ? (string[])["--triple"] : [],
                ];
            // The highest code wins, so one stage with a safe place, or one failed process, makes
            // the whole run fail.
            return ToolProcesses.Run([.. stages.Select(Words)], said.GetValue(jobs), ToolProcesses.Print).Max();
        });
        return command;
    }

    /// <summary>Plays each place until it is clear whether it is safe.</summary>
    static bool Try(int stage, int firstSeed, int seeds, bool triples)
    {
        GameContent.Register();
        // Integer division: 20 seeds allow 4 survived fights, and fewer than 5 seeds allow none.
        int allowed = seeds / 5;
        var places = TightPlaces.Of(stage);
        var fights = places.ToDictionary(place => place, _ => new List<StageReport>());
        // A fight that got stuck counts as survived, since the player wasn't killed.
        int Survived(TightPlaces.Place place) => fights[place].Count(fight => fight.End != StageReport.Ending.Lost);
        for (int seed = firstSeed; seed < firstSeed + seeds; seed++)
        {
            // A place stays open while its verdict can still change. With 20 seeds it is settled
            // as safe at the 5th survival, and as unsafe at the 16th defeat, when 5 survivals are
            // out of reach.
            TightPlaces.Place[] open = [.. places.Where(place => Survived(place) <= allowed && fights[place].Count - Survived(place) < seeds - allowed)];
            // Hold yields lazily, so each fight is played only when Zip asks for it. Once no place
            // is open, the remaining seeds play nothing.
            foreach (var (place, fight) in open.Zip(new Career(seed, still: true, triples: triples).Hold(stage, open.Select(place => place.Position))))
                fights[place].Add(fight);
        }
        TightPlaces.Place[] safe = [.. places.Where(place => Survived(place) > allowed)];
        foreach (var place in safe)
            Console.WriteLine(FormattableString.Invariant($"{stage} at {place.OnMap.X:0.0}, {place.OnMap.Y:0.0}: {Tell(fights[place])}"));
        Console.WriteLine($"{stage}: safe in {safe.Length} of {places.Count} places");
        return safe.Length == 0;
    }

    static string Tell(List<StageReport> fights)
    {
        int Count(StageReport.Ending end) => fights.Count(fight => fight.End == end);
        // Bites and seconds are summed before dividing, so long fights weigh more: 12 bites in 240
        // seconds make 3.0 a minute.
        float bites = fights.Sum(fight => fight.Bites) * 60 / fights.Sum(fight => fight.Seconds);
        return FormattableString.Invariant(
            $"won {Count(StageReport.Ending.Won)}, lost {Count(StageReport.Ending.Lost)}, stuck {Count(StageReport.Ending.Stuck)}, {bites:0.0} bites a minute"
        );
    }
}
