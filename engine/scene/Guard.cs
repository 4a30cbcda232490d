namespace Vornic.Engine;

/// <summary>A callback that fails is logged and counted; the frame goes on.</summary>
public static class Guard
{
    /// <summary>How many callbacks have failed since the host began. Tests and tools look at it.</summary>
    public static int Faults { get; internal set; }
    public static Exception? LastFault { get; internal set; }

    /// <summary>Hears every fault, also those that the log no longer tells.</summary>
    public static event Action<Exception>? Faulted;

    // What fails in every frame would bury all else that the log says.
    const int MostLines = 3;
    static readonly Dictionary<string, int> told = [];

    internal static void Reset()
    {
        Faults = 0;
        LastFault = null;
        lock (told)
            told.Clear();
    }

    public static void Call<T>(T on, Action<T> what)
    {
        try
        {
            what(on);
        }
        catch (Exception e)
        {
            Note(on, e);
        }
    }

    public static void Call(Action what)
    {
        try
        {
            what();
        }
        catch (Exception e)
        {
            Note(what.Target, e);
        }
    }

    public static void Note(object? where, Exception e)
    {
        Faults++;
        LastFault = e;
        Faulted?.Invoke(e);
        string place = $"{where?.GetType()} {e.GetType()} {e.TargetSite}";
        int times;
        lock (told)
            times = told[place] = told.GetValueOrDefault(place) + 1;
        if (times <= MostLines)
            Log.Error($"{where}: {e}{(times == MostLines ? "\nIt isn't told again." : "")}");
    }
}
