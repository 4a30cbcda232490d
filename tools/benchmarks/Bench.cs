/*
 * Offers the command bench, which runs one part of a table in this process, or all of them one
 * after another in new processes. A new process gets the same command with the name of one part,
 * so it takes the direct path and starts no further one. Parts for which the disk cache matters
 * then run with a cache folder of their own. The command returns 0 after a direct run, otherwise
 * the sum of the exit codes.
 */
using System.Diagnostics;
using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Measures start, frames and drawing. docs/speed.md explains the limits and has the results.</summary>
static class Bench
{
    /// <param name="CacheRuns">How often the part also runs with an empty disk cache, if that matters.</param>
    record Part(string Name, string About, Action<int[]> Run, int CacheRuns = 0);

    /// <summary>
    /// The table feeds the help text, the accepted names and the run of all parts, which keeps this
    /// order. A full run starts ten processes: two each for start and menu, one for each other
    /// part.
    /// </summary>
    static readonly Part[] parts =
    [
        new("start", "the logo, a new player's first fight, and the tap that starts the next", _ => StartBench.Run(), CacheRuns: 2),
        new("menu", "its pages and the camp, opened for the first time", _ => MenuBench.Run(), CacheRuns: 2),
        new("stages", "the line of stages, or those given, in the window; at last the memory", StageBench.Drawn, CacheRuns: 1),
        new("stalls", "the slowest frames of all stages and windows without their picture", StageBench.Undrawn),
        new("crowd", "so many monsters against each super gun with all that helps it", counts => CrowdBench.Run(Or(counts, 200, 500))),
        new("camp", "a frame of the full camp", _ => CampBench.Run()),
        new("pictures", "so many monsters drawn at each level of quality", counts => PictureBench.Run(Or(counts, 50, 200))),
        new("engine", "so many bodies on their paths, and copies", counts => EngineBench.Run(Or(counts, 200, 800))),
    ];

    [Tool]
    static Command Offer()
    {
        var what = new Argument<string?>("part")
        {
            Description = string.Concat(parts.Select(part => $"{part.Name}: {part.About}\n")) + "Without one all run, which takes about ten minutes.",
            HelpName = "part",
            Arity = ArgumentArity.ZeroOrOne,
        }.AcceptOnlyFromAmong([.. parts.Select(part => part.Name)]);
        var numbers = new Argument<int[]>("numbers") { Description = "Of monsters, or of stages." };
        var cold = new Option<bool>("--cold") { Description = "With an empty cache, as at the first start ever." };
        var command = new Command("bench", "Measures starts, frames and pictures.") { what, numbers, cold };
        command.SetAction(said =>
        {
            int[] given = said.GetValue(numbers) ?? [];
            // Without a name the search finds nothing. Then all parts get an empty list and fall
            // back on their usual choice. One that fails doesn't keep the next from running.
            if (Array.Find(parts, part => part.Name == said.GetValue(what)) is not { } part)
                return parts.Sum(one => one.CacheRuns > 0 ? FromEmptyCache(one, [], one.CacheRuns) : Alone(one, []));
            // The new process isn't given --cold, or it would start another one without end.
            if (said.GetValue(cold))
                return FromEmptyCache(part, given, runs: 1);
            if (part.Name != "start")
                GameContent.Register();
            part.Run(given);
            return 0;
        });
        return command;
    }

    static int[] Or(int[] given, params int[] usual) => given.Length > 0 ? given : usual;

    static int FromEmptyCache(Part part, int[] numbers, int runs)
    {
        // The runs share this folder, so the second finds what the first has left. Sum finishes
        // them all before the folder is disposed of.
        using var cache = new TempFolder();
        return Enumerable.Range(0, runs).Sum(run => Alone(part, numbers, cache.Path, run == 0 ? ", cache empty" : ", cache filled"));
    }

    // Runs in a new process, so that no code has been compiled yet.
    static int Alone(Part part, int[] numbers, string? cache = null, string remark = "")
    {
        Console.WriteLine($"---- {part.Name}{remark}");
        var how = new ProcessStartInfo("dotnet", [typeof(Bench).Assembly.Location, "bench", part.Name, .. numbers.Select(number => $"{number}")]);
        // Without a folder the process inherits the cache setting of this one.
        if (cache != null)
            how.Environment["XDG_CACHE_HOME"] = cache;
        using var process = Process.Start(how)!;
        process.WaitForExit();
        return process.ExitCode;
    }
}
