namespace Vornic.Tools;

/// <summary>Takes three screenshots of the real window: a new player's first fight, the menu after it, and a camp.</summary>
static class Glimpse
{
    /// <summary>The least size of a screenshot's file. A smaller one means that the scene is missing: a picture of one colour, or of widgets alone, compresses well.</summary>
    const int LeastBytes = 150_000;

    const int StageWithCamp = 100013;

    static readonly string[] places = ["fight-100001", "menu", "camp"];

    public static Command Offer()
    {
        var folder = new Argument<string>("folder") { Description = "For the three pictures." };
        var command = new Command("glimpse", "Shows a fight, the menu and the camp in the real window.") { folder };
        command.SetAction(said => Take(said.GetValue(folder)!) ? 0 : 1);
        return command;
    }

    /// <summary>Takes the screenshots. Returns true if all three show something.</summary>
    static bool Take(string folder)
    {
        var album = new Album(folder, places);
        var profile = Directory.CreateTempSubdirectory("glimpse");
        using var census = new Census();
        try
        {
            new Household(profile.FullName, seed: 1, new(tellsAll: false), album, census).Sit(day: 1, Visit, developer: true);
        }
        finally
        {
            profile.Delete(recursive: true);
        }
        var empty = places.Where(place => album.FileOf(place) is not { Exists: true, Length: >= LeastBytes }).ToList();
        Console.WriteLine(empty.Count == 0 ? $"A fight, the menu and the camp are in {folder}." : $"Nothing is to be seen of: {string.Join(", ", empty)}.");
        return empty.Count == 0 && ExceptionGuard.ExceptionCount == 0;
    }

    static void Visit(Visitor visitor)
    {
        visitor.Turn<MainUi>(CommonUI.MainPage);
        visitor.Hand.Look("menu");
        while (Pilot.Due != StageWithCamp)
            DevCommands.Settle();
        TrialCamp.Grown(level: 2);
        visitor.Do(() => visitor.Turn<CampsiteUI>(CommonUI.CampPage));
        visitor.Hand.Look("camp");
    }
}
