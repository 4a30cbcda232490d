namespace Vornic.Engine;

/// <summary>Calls callbacks and catches their exceptions. They are logged and counted, and the game goes on.</summary>
[OutlivesHost]
public static class ExceptionGuard
{
    /// <summary>How many exceptions have been reported since the host started. Tests and tools fail if there are any.</summary>
    public static int FaultCount { get; internal set; }
    public static Exception? LastFault { get; internal set; }

    /// <summary>Raised for every reported exception, even if it has occurred too often to be logged again.</summary>
    public static event Action<Exception>? Faulted;

    // An exception that is thrown in every frame would fill the log, so only the first few are logged.
    const int MaxLogsPerFault = 3;
    static readonly Dictionary<string, int> reportCounts = [];

    internal static void Reset()
    {
        FaultCount = 0;
        LastFault = null;
        lock (reportCounts)
            reportCounts.Clear();
    }

    public static void Call<T>(T on, Action<T> action)
    {
        try
        {
            action(on);
        }
        catch (Exception e)
        {
            Report(on, e);
        }
    }

    public static void Call(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            Report(action.Target, e);
        }
    }

    /// <summary>Counts and logs an exception that was caught elsewhere.</summary>
    public static void Report(object? where, Exception e)
    {
        FaultCount++;
        LastFault = e;
        Faulted?.Invoke(e);
        string place = $"{where?.GetType()} {e.GetType()} {e.TargetSite}";
        int times;
        lock (reportCounts)
            times = reportCounts[place] = reportCounts.GetValueOrDefault(place) + 1;
        if (times <= MaxLogsPerFault)
            Log.Error($"{where}: {e}{(times == MaxLogsPerFault ? "\nIt isn't told again." : "")}");
    }
}
