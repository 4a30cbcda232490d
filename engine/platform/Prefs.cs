using System.Globalization;

namespace Vornic.Engine;

/// <summary>Settings that are saved between runs of the game, in a different file from the player's progress.</summary>
[OutlivesHost]
public static class Prefs
{
    const string FileName = "prefs.json";
    static Dictionary<string, string> values = [];
    static bool hasUnsavedChanges,
        isUnreadable;

    public static float GetFloat(string name, float fallback = 0) =>
        values.TryGetValue(name, out var v) && float.TryParse(v, CultureInfo.InvariantCulture, out float number) ? number : fallback;

    public static int GetInt(string name, int fallback = 0) =>
        values.TryGetValue(name, out var v) && int.TryParse(v, CultureInfo.InvariantCulture, out int number) ? number : fallback;

    public static string GetText(string name, string fallback = "") => values.GetValueOrDefault(name, fallback);

    public static void Set(string name, float value) => Set(name, value.ToString(CultureInfo.InvariantCulture));

    public static void Set(string name, int value) => Set(name, value.ToString(CultureInfo.InvariantCulture));

    public static void Set(string name, string value)
    {
        if (values.TryGetValue(name, out var old) && old == value)
            return;
        values[name] = value;
        hasUnsavedChanges = true;
        Save();
    }

    /// <summary>Saves changes that couldn't be saved before. Normally <see cref="Set(string, string)"/> saves each change at once.</summary>
    public static void Save()
    {
        if (hasUnsavedChanges && !isUnreadable)
            hasUnsavedChanges = !Files.Write(FileName, Json.Write(values));
    }

    internal static void Load()
    {
        values = [];
        hasUnsavedChanges = isUnreadable = false;
        try
        {
            Files.Read(FileName, text => Json.TryRead(text, out values));
        }
        catch (IOException e)
        {
            isUnreadable = true; // the file may still be good, so it must not be overwritten
            Log.Warn($"The preferences can't be read: {e.Message}");
        }
        values = values.Where(pair => pair.Value != null).ToDictionary();
    }
}
