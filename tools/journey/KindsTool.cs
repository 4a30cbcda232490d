/*
 * Runs the journey command once for each chosen kind of player, in separate processes, and gathers
 * what they print. All runs get the same seed and days and use quick fights, so they differ only
 * in kind. The exit code is the highest one that any run returned.
 */
namespace Vornic.Tools;

static class KindsTool
{
    public static Command Offer()
    {
        var names = new Argument<string[]>("kinds") { HelpName = "kind", Description = "As the journey lists them. All of them by default." };
        names.AcceptOnlyFromAmong([.. PlayerKind.All.Keys]);
        var days = new Option<int?>("--days") { Description = "Instead of as many as each kind takes." };
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var jobs = new Option<int>("--jobs") { Description = "So many live side by side.", DefaultValueFactory = _ => Environment.ProcessorCount };
        var command = new Command("kinds", "Has players of several kinds live their first weeks with quick fights, and prints what looks wrong to each.")
        {
            names,
            days,
            seed,
            jobs,
        };
        command.SetAction(said =>
        {
            // Naming no kind means all of them, which also keeps the list from being empty; Max
            // below would throw on an empty one.
            string[] kinds = said.GetValue(names) is { Length: > 0 } some ? some : [.. PlayerKind.All.Keys];
            // The days are passed on only if given, so that otherwise each kind keeps its own
            // number. Seed 2 and 5 days give "--quick --seed 2 --days 5".
            string[] same = ["--quick", "--seed", $"{said.GetValue(seed)}", .. said.GetValue(days) is { } number ? (string[])["--days", $"{number}"] : []];
            // The index i links an output to its kind. Empty lines and the daily lines, which
            // Diary starts with "day ", are dropped; what is left, such as the closing verdict, is
            // indented below the kind's name.
            int[] codes = ToolProcesses.Run(
                [.. kinds.Select(kind => (string[])["pilot", "journey", "--kind", kind, .. same])],
                said.GetValue(jobs),
                (i, told) =>
                    Console.Write(
                        $"{kinds[i]}:\n{string.Concat(told.Split('\n').Where(line => line != "" && !line.StartsWith("day ")).Select(line => $"  {line.Trim()}\n"))}"
                    )
            );
            Console.WriteLine($"{codes.Count(code => code == 0)} of {kinds.Length} kinds of players found nothing wrong.");
            return codes.Max();
        });
        return command;
    }
}
