using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Builds a small stage for a test or a picture: an empty square of 32 by 32 units. It replaces the third stage until the game is started again.</summary>
static class TrialStage
{
    public const int Id = 100003;

    public static readonly Map Square = new(OldTown.Town, Seed: 1, "oooooooooooooooo  16", _ => { });
    static int made;

    /// <summary>Starts the game on a new profile and waits for the first stage, in which a new player begins.</summary>
    public static void StartGame(Host host)
    {
        Game.Start();
        while (General.mg?.CurScene is not FightScene)
            host.Step(1 / 30f);
    }

    /// <summary>Enters the stage; the game must be running. The hero starts in the centre unless the stage sets another start.</summary>
    /// <param name="waves">Lines of Wave.csv with unused ids. The stage has only these waves.</param>
    /// <param name="cells">More columns of the stage's row in Pass.csv.</param>
    public static FightScene Enter(Action<StageBuilder> build, string[] waves, params (string Column, string Cell)[] cells) =>
        Enter(Square, build, waves, cells);

    /// <summary>Enters a small stage on another map.</summary>
    public static FightScene Enter(Map map, Action<StageBuilder> build, string[] waves, params (string Column, string Cell)[] cells)
    {
        string path = $"Trial/{++made}";
        Templates.Register(
            path,
            () =>
            {
                var stage = new StageBuilder(map, TimeOfDay.AutumnNoon);
                build(stage);
                return stage.Finish();
            }
        );
        UseTables(waves, [("collider", path), ("waveID", string.Join(';', waves.Select(wave => wave.Split(',')[0]))), .. cells]);
        General.mg.gGameCtrl.ChangeToFightScene(Id, 0);
        return (FightScene)General.mg.CurScene;
    }

    static void UseTables(string[] waves, (string Column, string Cell)[] cells)
    {
        string folder = TrialTables.Copy();
        string Copy(string file) => Path.Combine(folder, file);
        File.AppendAllLines(Copy("Wave.csv"), waves);

        string[] stages = File.ReadAllLines(Copy("Pass.csv"));
        int at = Array.FindIndex(stages, line => line.StartsWith($"{Id},"));
        string[] columns = stages[0].Split(','),
            row = stages[at].Split(',');
        foreach (var (column, cell) in cells)
            row[Array.IndexOf(columns, column)] = cell;
        stages[at] = string.Join(',', row);
        File.WriteAllLines(Copy("Pass.csv"), stages);

        TemplateHelper.Use(new(folder));
        Directory.Delete(folder, recursive: true);
    }
}
