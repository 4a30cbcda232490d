using System.Collections.Concurrent;
using System.Reflection;

namespace Vornic.Engine;

/// <summary>Which callbacks a kind of component has overridden: only these are ever called.</summary>
[Flags]
enum Callbacks
{
    None = 0, Start = 1, Update = 2, LateUpdate = 4, TriggerEnter = 8, TriggerStay = 16, TriggerExit = 32, CollisionEnter = 64,
    Visible = 128, Hidden = 256, Focus = 512, Quit = 1024,
}

static class CallbacksOf
{
    static readonly ConcurrentDictionary<Type, Callbacks> known = new();

    extension(Callbacks)
    {
        public static Callbacks Of(Type type) => known.GetOrAdd(type, static t =>
        {
            var found = Callbacks.None;
            foreach (var one in Enum.GetValues<Callbacks>())
                if (one != Callbacks.None && t.GetMethod("On" + one, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.DeclaringType != typeof(Component)) found |= one;
            return found;
        });
    }
}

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
        lock (told) told.Clear();
    }

    public static void Call<T>(T on, Action<T> what)
    {
        try { what(on); }
        catch (Exception e) { Note(on, e); }
    }

    public static void Call(Action what)
    {
        try { what(); }
        catch (Exception e) { Note(what.Target, e); }
    }

    public static void Note(object? where, Exception e)
    {
        Faults++;
        LastFault = e;
        Faulted?.Invoke(e);
        string place = $"{where?.GetType()} {e.GetType()} {e.TargetSite}";
        int times;
        lock (told) times = told[place] = told.GetValueOrDefault(place) + 1;
        if (times <= MostLines) Log.Error($"{where}: {e}{(times == MostLines ? "\nIt isn't told again." : "")}");
    }
}
