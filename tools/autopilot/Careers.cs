/*
 * Turns plans into one pilot process each and gathers what they report. Play writes a plan as
 * command-line words, lets ToolProcesses run them, and then reads each career's outcome from a
 * JSON file in a temporary folder. PlayHere plays a single plan with Career inside the current
 * process, and Save writes an outcome in the format that Play reads.
 */
using System.Text.Json;
using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Plays careers in parallel processes, or a single one in this process.</summary>
static class Careers
{
    public sealed record Plan(
        int First,
        int Last,
        int Seed,
        bool Buys,
        bool Still,
        int Ahead = 0,
        bool Triples = false,
        float Reaction = PilotSteering.Attentive
    );

    /// <summary>
    /// Lived is filled only when the plan begins at Career.FirstStage. With Still, Reported then
    /// holds the fights standing still instead of those.
    /// </summary>
    public sealed record Outcome(List<StageReport> Reported, List<StageReport> Lived);

    public const string OutcomeOption = "--outcome";
    /// <summary>
    /// The serializer skips public fields by default, so writing and reading must both use these
    /// options.
    /// </summary>
    static readonly JsonSerializerOptions WithFields = new() { IncludeFields = true };

    /// <summary>The output of a career is printed in one piece when it has ended.</summary>
    public static Outcome[] Play(List<Plan> plans, int atOnce)
    {
        var folder = Directory.CreateTempSubdirectory("careers");
        string FileOf(int plan) => Path.Combine(folder.FullName, $"{plan}.json");
        try
        {
            int[] codes = ToolProcesses.Run([.. plans.Select((plan, i) => Words(plan, FileOf(i)))], atOnce, ToolProcesses.Print);
            // The codes are matched to the plans by index, and -1 means that none failed. One
            // failure discards the outcomes of all plans.
            if (Array.FindIndex(codes, code => code != 0) is >= 0 and var failed)
                throw new InvalidOperationException($"The pilot failed on seed {plans[failed].Seed}.");
            // The caller needs the game's tables to evaluate the outcomes.
            GameContent.Register();
            NewGame.Run(seed: 1, () => true);
            return [.. plans.Select((_, i) => JsonSerializer.Deserialize<Outcome>(File.ReadAllText(FileOf(i)), WithFields)!)];
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>
    /// A value of the plan that gets no word here would not reach the child process. Buys is passed
    /// on by its opposite, --plain.
    /// </summary>
    static string[] Words(Plan plan, string outcome) =>
        [
            "pilot",
            $"{plan.First}",
            $"{plan.Last}",
            "--seed",
            $"{plan.Seed}",
            "--ahead",
            $"{plan.Ahead}",
            "--reaction",
            $"{plan.Reaction}",
            OutcomeOption,
            outcome,
            .. plan.Buys ? (string[])[] : ["--plain"],
            .. plan.Still ? (string[])["--still"] : [],
            .. plan.Triples ? (string[])["--triple"] : [],
        ];

    public static Outcome PlayHere(Plan plan, bool window, string? pictures)
    {
        var career = new Career(plan.Seed, plan.Buys, plan.Still, window, pictures, plan.Ahead, plan.Triples, plan.Reaction);
        return new(career.Play(plan.First, plan.Last), career.Lived);
    }

    public static void Save(Outcome outcome, string file) => File.WriteAllText(file, JsonSerializer.Serialize(outcome, WithFields));
}
