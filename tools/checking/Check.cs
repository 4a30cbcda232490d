using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Checks all content the way the game reads it, and lists every mistake.</summary>
static class Check
{
    [Tool]
    static Command Offer()
    {
        var only = new Argument<string?>("only")
        {
            Description = "Leaves out templates, pictures and sounds.",
            Arity = ArgumentArity.ZeroOrOne,
        }.AcceptOnlyFromAmong("tables");
        var command = new Command("check", "Reads all content as the game does and names every slip.") { only };
        command.SetAction(said => Run(SourceTables.Folder, assets: said.GetValue(only) == null));
        return command;
    }

    public static int Run(string folder, bool assets)
    {
        try
        {
            GameContent.Register();
        }
        catch (InvalidDataException twice)
        {
            Console.WriteLine(twice.Message);
            return 1;
        }
        // The balance script assumes valid tables, and would only fail on wrong ones.
        var slips = ContentCheck.Run(new(folder), assets);
        if (slips.Count == 0)
            slips = Balance.Stale(folder);
        foreach (string slip in slips)
            Console.WriteLine(slip);
        Console.WriteLine(
            slips.Count == 0 ? "No slips."
            : slips.Count == 1 ? "1 slip."
            : $"{slips.Count} slips."
        );
        return slips.Count == 0 ? 0 : 1;
    }
}
