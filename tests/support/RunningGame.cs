using Vornic.Content;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>The whole game without a window, with a new profile for each test.</summary>
public abstract class RunningGame : IDisposable
{
    protected const float Frame = 1 / 30f;
    protected static readonly DateTime Noon = new(2030, 5, 6, 12, 0, 0);

    protected readonly string folder = Directory.CreateTempSubdirectory("vornic").FullName;
    protected Host host = null!;
    bool tablesChanged;

    protected RunningGame()
    {
        GameContent.Register();
        NewRun();
    }

    /// <summary>Starts the program again: only what was saved remains.</summary>
    protected void NewRun(DateTime? at = null, int seed = 1) =>
        host = new(
            new()
            {
                Seed = seed,
                DataFolder = folder,
                ClockStart = at ?? Noon,
            }
        );

    /// <summary>Starts as a new player, who gets into the first stage right after the logo.</summary>
    protected FightScene StartInFirstStage()
    {
        Game.Start();
        for (int i = 0; i < 300 && General.mg?.CurScene is not FightScene; i++)
            Steps(1);
        return (FightScene)General.mg!.CurScene;
    }

    /// <summary>Starts the game, and waits until the logo has gone or the start has failed.</summary>
    protected void StartPastLogo(bool developer = false)
    {
        Game.Start(developer);
        Steps(5);
        for (int i = 0; i < 3000 && UIManager.Instance.CheckPanelExit(Wndid.LogoPanel) && Failure == null; i++)
            Steps(1);
        Steps(1);
    }

    /// <summary>Changes a row of a table in the running game until the test ends.</summary>
    protected void ChangeTable(string table, string key, params (string Column, string Cell)[] cells)
    {
        string copy = TrialTables.Copy();
        foreach (var (column, cell) in cells)
            TrialTables.Change(copy, table, key, column, cell);
        TemplateHelper.Use(new(copy));
        tablesChanged = true;
        Directory.Delete(copy, recursive: true);
    }

    /// <summary>The message that the game can't start, if it is on the screen.</summary>
    protected static StartFailure? Failure => General.gameRoot.GetBelow<StartFailure>();

    public virtual void Dispose()
    {
        host.Dispose();
        Directory.Delete(folder, true);
        if (tablesChanged)
            TemplateHelper.Use(new(TemplateHelper.Folder));
    }

    protected void Steps(int count, float seconds = Frame)
    {
        for (int i = 0; i < count; i++)
            host.Step(seconds);
    }

    protected void Seconds(float seconds) => Steps((int)MathF.Round(seconds / Frame));
}
