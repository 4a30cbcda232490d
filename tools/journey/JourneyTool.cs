namespace Vornic.Tools;

static class JourneyTool
{
    public static Command OfferJourney() =>
        Offer(new("journey", "Lives a new player's first two weeks by touch alone, and prints a line a day."), (_, home, _) => Journey.Live(home()));

    public static Command OfferTour()
    {
        var alone = new Option<bool>("--alone") { Description = "Without the journey, and so without the list." };
        return Offer(
            new("tour", "After the journey visits what two weeks don't reach, and names the components and windows that neither has met.") { alone },
            (said, home, census) =>
            {
                bool lived = said.GetValue(alone) || Journey.Live(home());
                Tour.Take(home());
                return said.GetValue(alone) || census.Report() && lived;
            }
        );
    }

    /// <param name="run">Is given a way to new profiles, and says whether all went well.</param>
    static Command Offer(Command command, Func<ParseResult, Func<Household>, Census, bool> run)
    {
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var pictures = CommandLine.Folder("--pictures", "Leaves a picture of each window, fight and step of the camp there.");
        var verbose = new Option<bool>("--verbose") { Description = "Tells of each fight and purchase." };
        foreach (var option in (Option[])[seed, pictures, verbose])
            command.Add(option);
        command.SetAction(said =>
        {
            using var census = new Census();
            var album = said.GetValue(pictures) is { } folder ? new Album(folder) : null;
            var profiles = Directory.CreateTempSubdirectory("journey");
            Household NewHome() =>
                new(profiles.CreateSubdirectory(Path.GetRandomFileName()).FullName, said.GetValue(seed), new(said.GetValue(verbose)), album, census);
            try
            {
                return run(said, NewHome, census) ? 0 : 1;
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
