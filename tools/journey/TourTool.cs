namespace Vornic.Tools;

/// <summary>Sees the whole game: a journey and the visits go on side by side, and what they met is put together.</summary>
static class TourTool
{
    /// <summary>The minutes that the journey plays a day once the normal stages are won. They are few, because the tour runs on every change.</summary>
    const int HurriedMinutes = 10;

    public static Command Offer()
    {
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var command = new Command(
            "tour",
            "Has a journey with short late days and the visits go on side by side, and names the components and windows that neither has met."
        )
        {
            seed,
        };
        command.SetAction(said =>
        {
            var folder = Directory.CreateTempSubdirectory("tour");
            string[] Words(string part, params string[] more) =>
                ["pilot", part, "--seed", $"{said.GetValue(seed)}", JourneyTool.SightingsOption, Path.Combine(folder.FullName, part), .. more];
            try
            {
                int[] codes = ToolProcesses.Run([Words("journey", "--minutes", $"{HurriedMinutes}"), Words("visits")], atOnce: 2, tell: null);
                string[] sightings = Directory.GetFiles(folder.FullName);
                // A part that got stuck leaves no file. The list would then name all that it didn't reach.
                bool metAll = sightings.Length == codes.Length && Census.Report(sightings);
                return metAll && codes.All(code => code == 0) ? 0 : 1;
            }
            finally
            {
                folder.Delete(recursive: true);
            }
        });
        return command;
    }
}
