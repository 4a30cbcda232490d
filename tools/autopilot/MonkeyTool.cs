/*
 * Offers a command that lets the monkey play by seed and turns what it meets into an exit code.
 * One seed is played in this process by `Run`; several are handed to child processes that call the
 * same command with one seed each. `Run` prepares a temporary profile, has the monkey sit down to
 * it again and again until the game time is used up, and deletes the folder at the end.
 */
using Vornic.Content;

namespace Vornic.Tools;

static class MonkeyTool
{
    [Tool]
    static Command Offer()
    {
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var seeds = new Option<int>("--seeds") { Description = "So many runs, each with the next seed.", DefaultValueFactory = _ => 1 };
        var jobs = new Option<int>("--jobs") { Description = "So many of them side by side.", DefaultValueFactory = _ => Environment.ProcessorCount };
        var minutes = new Option<int>("--minutes") { Description = "Of the game's time, for each run.", DefaultValueFactory = _ => 60 };
        var profile = new Option<string?>("--profile")
        {
            Description = $"Where he begins: {string.Join(", ", TrialProfile.All.Keys)}. Otherwise the seeds take turns, and so do the languages.",
        };
        profile.AcceptOnlyFromAmong([.. TrialProfile.All.Keys]);
        var verbose = new Option<bool>("--verbose") { Description = "Tells of each action." };
        var command = new Command(
            "monkey",
            "Taps, drags, presses Escape and takes the focus away, at random and as quickly as somebody who knows the way. Fails where nothing leads on, and names what looks wrong. A seed repeats its run."
        )
        {
            seed,
            seeds,
            jobs,
            minutes,
            profile,
            verbose,
        };
        command.SetAction(said =>
        {
            int first = said.GetValue(seed),
                count = said.GetValue(seeds);
            if (count == 1)
                return Run(first, said.GetValue(minutes), said.GetValue(profile), said.GetValue(verbose)) ? 0 : 1;
            // Without a chosen profile the option is left out, so that each child derives its own
            // from its seed.
            string[] same = [.. said.GetValue(profile) is { } name ? (string[])["--profile", name] : [], "--minutes", $"{said.GetValue(minutes)}"];
            int[] codes = ToolProcesses.Run(
                [.. Enumerable.Range(first, count).Select(one => (string[])["monkey", "--seed", $"{one}", .. same])],
                said.GetValue(jobs),
                ToolProcesses.Print
            );
            Console.WriteLine($"{codes.Count(code => code == 0)} of {count} seeds found nothing.");
            // The highest code wins, so one failed seed fails the whole command.
            return codes.Max();
        });
        return command;
    }

    static bool Run(int seed, int minutes, string? start, bool tellsAll)
    {
        var profile = Directory.CreateTempSubdirectory("monkey");
        using var census = new Census();
        start ??= TrialProfile.All.Keys.ElementAt(seed % TrialProfile.All.Count);
        // The language moves on only after each profile has had its turn: with four profiles, seed
        // 6 would take profile 2 and language 1.
        string language = TemplateHelper.Languages.Keys.ElementAt(seed / TrialProfile.All.Count % TemplateHelper.Languages.Count);
        using var monkey = new Monkey(seed, census, language, tellsAll);
        try
        {
            if (TrialProfile.All[start] is { } prepare)
                new Household(profile.FullName, seed, new(tellsAll: false), null, census).Sit(day: 0, _ => prepare(new(seed)));
            GameContent.Register();
            // `Sit` takes the total and subtracts the time already played itself. A sitting is
            // drawn at 1200 seconds or less, so an hour takes several.
            while (monkey.Minutes < minutes)
                monkey.Sit(profile.FullName, minutes);
            Console.WriteLine($"Seed {seed}, {start}, {language}: no dead end in {monkey}.");
            // Playing to the end isn't enough: findings of the audit still make the run fail.
            return monkey.Report();
        }
        catch (StuckException stuck)
        {
            Console.WriteLine($"Seed {seed}, {start}, {language}: {stuck.Message}, after {monkey}. The last actions:\n{string.Join('\n', monkey.LastActions)}");
            // The findings are only printed here, since a stuck run fails with or without them.
            monkey.Report();
            return false;
        }
        finally
        {
            profile.Delete(recursive: true);
        }
    }
}
