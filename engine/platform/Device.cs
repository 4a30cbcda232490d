using System.Globalization;

namespace Vornic.Engine;

public static class Device
{
    /// <summary>The system's language: "en", "de", "zh", "zh_tw" and so on. English in a run without a window.</summary>
    public static string Language => Host.Unattended ? "en" : Name(CultureInfo.CurrentUICulture);

    /// <summary>A desktop has nothing that could shake; whoever wants to know listens here.</summary>
    [field: OutlivesHost]
    public static event Action<long, byte>? Vibrated;

    public static void Vibrate(long milliseconds, byte amplitude) => Vibrated?.Invoke(milliseconds, amplitude);

    /// <summary>Random, made once and kept.</summary>
    public static string Id
    {
        get
        {
            if (Prefs.GetText("device_id") is { Length: > 0 } kept)
                return kept;
            var id = Guid.NewGuid().ToString("N");
            Prefs.Set("device_id", id);
            return id;
        }
    }

    internal static string Name(CultureInfo culture)
    {
        if (culture.TwoLetterISOLanguageName is not ("zh" or "iv") and var name)
            return name;
        if (culture.TwoLetterISOLanguageName == "iv")
            return "en";
        return culture.Name is "zh-TW" or "zh-HK" or "zh-MO" || culture.Name.Contains("Hant") ? "zh_tw" : "zh";
    }
}
