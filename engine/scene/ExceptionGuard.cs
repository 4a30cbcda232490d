namespace Vornic.Engine;

/// <summary>Calls callbacks and catches their exceptions. They are logged and counted, and the game goes on.</summary>
[OutlivesHost]
public static class ExceptionGuard
{
    /// <summary>How many exceptions have been reported since the host started. Tests and tools fail if there are any.</summary>
    public static int ExceptionCount { get; internal set; }
    public static Exception? LastException { get; internal set; }

    /// <summary>Raised for every reported exception, even if it has occurred too often to be logged again.</summary>
    public static event Action<Exception>? ExceptionReported;

    // An exception that is thrown in every frame would fill the log, so only the first few are logged.
    const int MaxLogsPerException = 3;
    static readonly Dictionary<string, int> reportCounts = [];

    internal static void Reset()
    {
        ExceptionCount = 0;
        LastException = null;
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

    /// <summary>Counts an exception that was caught elsewhere, and logs it the first few times that it occurs.</summary>
    public static void Report(object? where, Exception e)
    {
        ExceptionCount++;
        LastException = e;
        ExceptionReported?.Invoke(e);
        string place = $"{where?.GetType()} {e.GetType()} {e.TargetSite}";
        int times;
        lock (reportCounts)
            times = reportCounts[place] = reportCounts.GetValueOrDefault(place) + 1;
        if (times <= MaxLogsPerException)
            Log.Error($"{where}: {e}{(times == MaxLogsPerException ? "\nIt isn't told again." : "")}");
    }
}
