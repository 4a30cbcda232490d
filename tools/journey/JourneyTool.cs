namespace Vornic.Tools;

static class JourneyTool
{
    public static Command Offer()
    {
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var pictures = CommandLine.Folder("--pictures", "Leaves a picture of each window, fight and step of the camp there.");
        var verbose = new Option<bool>("--verbose") { Description = "Tells of each fight and purchase." };
        var command = new Command("journey", "Lives a new player's first two weeks by touch alone, and prints a line a day.") { seed, pictures, verbose };
        command.SetAction(said =>
        {
            using var home = new Household(said.GetValue(seed), said.GetValue(pictures) is { } folder ? new(folder) : null, new(said.GetValue(verbose)));
            try
            {
                return Journey.Live(home) ? 0 : 1;
            }
            catch (StuckException stuck)
            {
                Console.WriteLine($"Stuck: {stuck.Message}");
                return 1;
            }
        });
        return command;
    }
}
