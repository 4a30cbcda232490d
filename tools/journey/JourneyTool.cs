namespace Vornic.Tools;

static class JourneyTool
{
    /// <summary>The tour runs on every change, so its journey is in a hurry once the normal line is won.</summary>
    const int HurriedMinutes = 10;

    /// <summary>Gives a new profile, for so many seeds after the one that was asked for.</summary>
    delegate Household NewHome(int later = 0);

    public static Command OfferJourney()
    {
        var seeds = new Option<int>("--seeds") { Description = "So many players, one after the other.", DefaultValueFactory = _ => 1 };
        var table = new Option<string>("--table") { Description = "Writes their days and fights into this file." };
        return Offer(
            new("journey", "Lives a new player's first two weeks by touch alone, and prints a line a day.") { seeds, table },
            Day.Minutes,
            (said, minutes, home, _) =>
            {
                var homes = Enumerable.Range(0, said.GetValue(seeds)).Select(later => home(later)).ToList();
                int lived = homes.Count(one => Journey.Live(one, minutes));
                if (said.GetValue(table) is { } file)
                    BalanceTable.WriteJourneys(file, homes.ConvertAll(one => one.Diary));
                return lived == homes.Count;
            }
        );
    }

    public static Command OfferTour()
    {
        var alone = new Option<bool>("--alone") { Description = "Without the journey, and so without the list." };
        return Offer(
            new("tour", "After the journey visits what two weeks don't reach, and names the components and windows that neither has met.") { alone },
            HurriedMinutes,
            (said, minutes, home, census) =>
            {
                bool lived = said.GetValue(alone) || Journey.Live(home(), minutes);
                Tour.Take(home());
                return said.GetValue(alone) || census.Report() && lived;
            }
        );
    }

    /// <param name="run">Says whether all went well.</param>
    static Command Offer(Command command, int usualMinutes, Func<ParseResult, int, NewHome, Census, bool> run)
    {
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var minutes = new Option<int>("--minutes") { Description = "Of a day after the normal line is won.", DefaultValueFactory = _ => usualMinutes };
        var pictures = CommandLine.Folder("--pictures", "Leaves a picture of each window, fight and step of the camp there.");
        var verbose = new Option<bool>("--verbose") { Description = "Tells of each fight and purchase." };
        foreach (var option in (Option[])[seed, minutes, pictures, verbose])
            command.Add(option);
        command.SetAction(said =>
        {
            using var census = new Census();
            var album = said.GetValue(pictures) is { } folder ? new Album(folder) : null;
            var profiles = Directory.CreateTempSubdirectory("journey");
            Household Home(int later) =>
                new(profiles.CreateSubdirectory(Path.GetRandomFileName()).FullName, said.GetValue(seed) + later, new(said.GetValue(verbose)), album, census);
            try
            {
                return run(said, said.GetValue(minutes), Home, census) ? 0 : 1;
            }
            catch (StuckException stuck)
            {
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
