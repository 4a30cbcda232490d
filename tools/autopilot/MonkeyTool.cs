using Vornic.Content;

namespace Vornic.Tools;

static class MonkeyTool
{
    const int Plenty = 3000,
        MostStages = 40,
        StagesBeforeCamp = 10,
        StagesOfCampStep = 3;

    [Tool]
    static Command Offer()
    {
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var seeds = new Option<int>("--seeds") { Description = "So many runs, each with the next seed.", DefaultValueFactory = _ => 1 };
        var minutes = new Option<int>("--minutes") { Description = "Of the game's time, for each run.", DefaultValueFactory = _ => 60 };
        var finished = new Option<bool>("--finished") { Description = "On a profile that has the last stage before it, all weapons and a grown camp." };
        var midway = new Option<bool>("--midway")
        {
            Description = "On a profile that has won some stages, as many as the seed says, with the guide still to come.",
        };
        var command = new Command("monkey", "Taps, drags, presses Escape and takes the focus away at random. Fails on an error or on dead input.")
        {
            seed,
            seeds,
            minutes,
            finished,
            midway,
        };
        command.SetAction(said =>
        {
            Action<int>? prepare =
                said.GetValue(finished) ? _ => Finish()
                : said.GetValue(midway) ? one => Advance(stages: one % MostStages + 1)
                : null;
            return Enumerable.Range(said.GetValue(seed), said.GetValue(seeds)).Count(one => !Run(one, said.GetValue(minutes), prepare)) > 0 ? 1 : 0;
        });
        return command;
    }

    /// <param name="prepare">Is given the seed. Null for a new profile.</param>
    static bool Run(int seed, int minutes, Action<int>? prepare)
    {
        var profile = Directory.CreateTempSubdirectory("monkey");
        using var census = new Census();
        using var monkey = new Monkey(seed, census);
        try
        {
            if (prepare != null)
                new Household(profile.FullName, seed, new(tellsAll: false), null, census).Sit(day: 0, _ => prepare(seed));
            GameContent.Register();
            while (monkey.Minutes < minutes)
                monkey.Sit(profile.FullName, minutes);
            Console.WriteLine($"Seed {seed}: no fault in {monkey}.");
            return true;
        }
        catch (StuckException stuck)
        {
            Console.WriteLine($"Seed {seed}: {stuck.Message}, after {monkey}. The last actions:\n{string.Join('\n', monkey.LastActions)}");
            return false;
        }
        finally
        {
            profile.Delete(recursive: true);
        }
    }

    static void Win(int stages)
    {
        for (int won = 0; won < stages && Pilot.Due != TemplateHelper.m_MaxNormalId; won++)
            DevCommands.Settle();
    }

    // The camp's introduction lags behind the stages, so that some of its steps are due.
    static void Advance(int stages)
    {
        Win(stages);
        Enrich();
        if (stages < StagesBeforeCamp)
            return;
        if ((stages - StagesBeforeCamp) / StagesOfCampStep is > 0 and var step)
            DevCommands.FinishCampSteps(step);
        else
            DevCommands.GrantTutorialSurvivors(1);
    }

    static void Finish()
    {
        Win(int.MaxValue);
        TrialCamp.Grown(level: 3);
        foreach (int kind in TemplateHelper.Arms)
            DevCommands.UnlockAll(kind);
        Enrich();
    }

    static void Enrich()
    {
        DevCommands.MakeRich();
        foreach (int item in Enumerable.Range(SpecialItemIdConstVal.MDT, 8).Concat(Enumerable.Range(SpecialItemIdConstVal.BREAD, 6)))
            DevCommands.Grant(item, Plenty);
    }
}
