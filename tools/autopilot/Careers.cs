using System.Diagnostics;
using System.Text.Json;
using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Plays several careers at the same time. A process can run only one game, so each gets its own process.</summary>
static class Careers
{
    public sealed record Plan(int First, int Last, int Seed, bool Buys, bool Still, int Ahead = 0);

    public sealed record Outcome(List<StageReport> Reported, List<StageReport> Lived);

    public const string OutcomeOption = "--outcome";
    static readonly JsonSerializerOptions WithFields = new() { IncludeFields = true };

    /// <summary>The output of a career is printed in one piece when it has ended.</summary>
    public static Outcome[] Play(List<Plan> plans, int atOnce)
    {
        var outcomes = new Outcome[plans.Count];
        Parallel
            .ForAsync(0, plans.Count, new ParallelOptions { MaxDegreeOfParallelism = atOnce }, async (i, _) => outcomes[i] = await PlayApart(plans[i]))
            .Wait();
        // Whoever reads the outcomes needs the tables in this process too.
        GameContent.Register();
        NewGame.Run(seed: 1, () => true);
        return outcomes;
    }

    public static Outcome PlayHere(Plan plan, bool window, string? pictures)
    {
        var career = new Career(plan.Seed, plan.Buys, plan.Still, window, pictures, plan.Ahead);
        return new(career.Play(plan.First, plan.Last), career.Lived);
    }

    public static void Save(Outcome outcome, string file) => File.WriteAllText(file, JsonSerializer.Serialize(outcome, WithFields));

    static async Task<Outcome> PlayApart(Plan plan)
    {
        string file = Path.GetTempFileName();
        try
        {
            List<string> words = [typeof(Careers).Assembly.Location, "pilot", $"{plan.First}", $"{plan.Last}", "--seed", $"{plan.Seed}", OutcomeOption, file];
            words.AddRange("--ahead", $"{plan.Ahead}");
            if (!plan.Buys)
                words.Add("--plain");
            if (plan.Still)
                words.Add("--still");
            using var pilot = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true })!;
            Console.Write(await pilot.StandardOutput.ReadToEndAsync());
            await pilot.WaitForExitAsync();
            return pilot.ExitCode == 0
                ? JsonSerializer.Deserialize<Outcome>(File.ReadAllText(file), WithFields)!
                : throw new InvalidOperationException($"The pilot failed on seed {plan.Seed}.");
        }
        finally
        {
            File.Delete(file);
        }
    }
}
