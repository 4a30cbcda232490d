namespace Vornic.Tools;

/// <summary>Starts the headless game for a new player, and calls back when he is in the first stage.</summary>
static class NewGame
{
    const float Frame = 1 / 30f;

    /// <summary>Plays a new game, and deletes its profile afterwards.</summary>
    public static T Run<T>(int seed, Func<T> play)
    {
        var folder = Directory.CreateTempSubdirectory("newgame");
        try
        {
            T result = default!;
            Run(seed, folder.FullName, () => result = play());
            return result;
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>Plays a new game, and keeps its profile in this folder.</summary>
    public static void Run(int seed, string folder, Action play)
    {
        Directory.CreateDirectory(folder);
        using var host = new Host(
            new()
            {
                Seed = seed,
                DataFolder = folder,
                Width = 540,
                Height = 960,
            }
        );
        TrialStage.StartGame(host);
        play();
        host.Step(Frame);
    }
}
