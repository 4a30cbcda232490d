/*
 * Defines the commands "journey" and "visits", which share their options, set-up and exit code
 * through the private Offer. That method creates the census, recording, album, diary and audit for
 * one run, then hands the command's own code a function that creates players on fresh profile
 * folders. A journey is lived first, then its diary is shelved and the balance table written. The
 * exit code is 0 only if both the audit and the command's code report success.
 */
using System.Text.Json;

namespace Vornic.Tools;

static class JourneyTool
{
    public const string SightingsOption = "--sightings";

    public static Command OfferJourney()
    {
        var diaries = CommandLine.Folder("--diaries", "Keeps his diary there. Several seeds can be lived side by side.");
        var table = new Option<string>("--table") { Description = "Writes the days and fights of all diaries that are there into this file." };
        var kind = new Option<string>("--kind")
        {
            Description = $"He {string.Join("; ", PlayerKind.All.Select(kind => $"'{kind.Key}' {kind.Value.Habit}"))}.",
            DefaultValueFactory = _ => PlayerKind.Diligent,
        };
        // Parsing rejects other names, so the lookup in PlayerKind.All below can't miss its key.
        kind.AcceptOnlyFromAmong([.. PlayerKind.All.Keys]);
        var minutes = new Option<int>("--minutes") { Description = "Of a day after the normal line is won.", DefaultValueFactory = _ => Day.Minutes };
        var days = new Option<int?>("--days") { Description = "Instead of as many as his kind takes." };
        var quick = new Option<bool>("--quick")
        {
            Description = "Decides his fights after some seconds, by what he carries. Then the weeks take a minute or two.",
        };
        return Offer(
            new("journey", "Lives a new player's first two weeks by touch alone, and prints a line a day and what looks wrong.")
            {
                kind,
                minutes,
                days,
                quick,
                diaries,
                table,
            },
            (said, newHome) =>
            {
                // A persona that isn't null ties this home to the shared diary and the audit,
                // which is why home.Diary holds the whole journey afterwards.
                var home = newHome(new(PlayerKind.All[said.GetValue(kind)!], said.GetValue(quick)));
                bool lived = Journey.Live(home, said.GetValue(minutes), said.GetValue(days));
                List<Diary.Pages> players = [new(home.Diary.Fights, home.Diary.Evenings)];
                // Without a folder the list keeps just this player, and a table then covers one
                // journey. With one, the list is replaced by all the shelved diaries, this one
                // included.
                if (said.GetValue(diaries) is { } folder)
                    players = Shelve(players[0], folder, home.Seed);
                if (said.GetValue(table) is { } file)
                    BalanceTable.WriteJourneys(file, players);
                return lived;
            }
        );
    }

    /// <summary>Saves the player's record in the folder, and returns all records that are there.</summary>
    static List<Diary.Pages> Shelve(Diary.Pages diary, string folder, int seed)
    {
        // Writes before it reads, so the new record is among those returned. The file is named by
        // seed alone: seed 3 becomes 3.json and replaces an earlier diary of that seed, even one
        // of another kind of player. Each .json file in the folder is read as a diary, so nothing
        // else with that ending should be kept there.
        var shelf = Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, $"{seed}.json"), JsonSerializer.Serialize(diary));
        return [.. shelf.GetFiles("*.json").Select(file => JsonSerializer.Deserialize<Diary.Pages>(File.ReadAllText(file.FullName))!)];
    }

    public static Command OfferVisits() =>
        Offer(
            new("visits", "Visits what two weeks don't reach, on a developer's profile."),
            (_, newHome) =>
            {
                // Null asks for a home with its own diary, the default persona and no audit. The
                // result is always true, so a failure has to show through an exception or the
                // audit's report.
                Visits.Run(newHome(null));
                return true;
            }
        );

    /// <param name="run">Gets a function that creates players, and returns true if all went well.</param>
    static Command Offer(Command command, Func<ParseResult, Func<Persona?, Household>, bool> run)
    {
        // These options are created once per command and captured by the action below, which reads
        // their values when the command runs.
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var pictures = CommandLine.Folder("--pictures", "Leaves a picture of each window, fight and step of the camp there.");
        var verbose = new Option<bool>("--verbose") { Description = "Tells of each fight and purchase." };
        var sound = CommandLine.Folder("--sound", "Leaves there what he would hear.");
        var sightings = new Option<string>(SightingsOption) { Hidden = true };
        foreach (var option in (Option[])[seed, pictures, verbose, sound, sightings])
            command.Add(option);
        command.SetAction(said =>
        {
            using var census = new Census();
            using var recording = Recording.Into(said.GetValue(sound));
            // Without a folder the album stays null, and Household then opens no window and
            // renders nothing offline.
            var album = said.GetValue(pictures) is { } folder ? new Album(folder) : null;
            var profiles = Directory.CreateTempSubdirectory("journey");
            var diary = new Diary(said.GetValue(verbose));
            // The place is given as a function, so that it names the day and time at the moment
            // when it is called, not those at the start.
            var audit = new Audit(() => $"on day {diary.Day} at {Time.Now:HH:mm:ss}");
            // Each call makes a new, randomly named profile folder, so two homes of one run never
            // share saved data. The diary and audit are passed on only together with a persona.
            Household Home(Persona? persona) =>
                new(
                    profiles.CreateSubdirectory(Path.GetRandomFileName()).FullName,
                    said.GetValue(seed),
                    persona == null ? new(said.GetValue(verbose)) : diary,
                    album,
                    census,
                    persona,
                    persona == null ? null : audit
                );
            try
            {
                bool went = run(said, Home);
                if (said.GetValue(sightings) is { } file)
                    census.Save(file);
                // The report comes first because && would skip it if the command's code had
                // already returned false.
                return audit.Report() && went ? 0 : 1;
            }
            catch (StuckException stuck)
            {
                // A stuck player ends the run with code 1 at once; neither the sightings are saved
                // nor the audit reported. Other exceptions pass through, after the clean-up below.
                Console.WriteLine($"Stuck: {stuck.Message}");
                return 1;
            }
            finally
            {
                profiles.Delete(recursive: true);
            }
        });
        return command;
    }
}
