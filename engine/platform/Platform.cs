namespace Vornic.Engine;

/// <summary>Numbers and texts that outlive the run, apart from the player's progress.</summary>
public static class Prefs
{
    static readonly Dictionary<string, object> values = [];
    public static float GetFloat(string name, float otherwise = 0) => values.TryGetValue(name, out var v) ? Convert.ToSingle(v) : otherwise;
    public static int GetInt(string name, int otherwise = 0) => values.TryGetValue(name, out var v) ? Convert.ToInt32(v) : otherwise;
    public static string GetText(string name, string otherwise = "") => values.TryGetValue(name, out var v) ? v.ToString()! : otherwise;
    public static void Set(string name, float value) => values[name] = value;
    public static void Set(string name, int value) => values[name] = value;
    public static void Set(string name, string value) => values[name] = value;
    public static void Save() { }
}

/// <summary>The game's own folder. Every write is whole: after a crash a file is either as it was or as it should be.</summary>
public static class Files
{
    /// <summary>Where progress is kept.</summary>
    public static string Folder { get; private set; } = "";
    /// <summary>Where made things are kept that can be made again.</summary>
    public static string CacheFolder { get; private set; } = "";
    internal static void Open(string? folder) { }
    public static string? Read(string name) => null;
    /// <summary>False, with a line in the log, when it could not be written.</summary>
    public static bool Write(string name, string text) => false;
    public static void Delete(string name) { }
    public static bool Exists(string name) => false;
}

/// <summary>Objects as text: public fields in the order of their declaration, no others.</summary>
public static class Json
{
    public static string Write(object? value) => "";
    /// <summary>Members missing from the text keep their value, unknown ones are skipped. Throws <see cref="FormatException"/> on broken text.</summary>
    public static T Read<T>(string text) where T : new() => new();
}

public static class Web
{
    public static Task<string> Get(string address, float timeoutSeconds = 10) => throw new NotImplementedException();
    public static Task<string> Post(string address, IReadOnlyDictionary<string, string> form, float timeoutSeconds = 10) => throw new NotImplementedException();
    /// <summary>Opens a page in the player's browser. Only web addresses are opened.</summary>
    public static void OpenPage(string address) { }
}

public static class Device
{
    /// <summary>The system's language: "en", "de", "zh", "zh_tw" and so on.</summary>
    public static string Language => "en";
    public static void Vibrate(float seconds) { }
    /// <summary>Random, made once and kept.</summary>
    public static string Id => "";
}
