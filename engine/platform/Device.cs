using System.Globalization;

namespace Vornic.Engine;

public static class Device
{
    /// <summary>The system's language, like "en", "de", "zh" or "zh_tw". In a headless or unattended run it is English.</summary>
    public static string Language => Host.Unattended ? "en" : LanguageOf(CultureInfo.CurrentUICulture);

    /// <summary>Raised instead of a vibration, which a desktop doesn't have.</summary>
    [field: OutlivesHost]
    public static event Action<long, byte>? VibrationRequested;

    public static void Vibrate(long milliseconds, byte amplitude) => VibrationRequested?.Invoke(milliseconds, amplitude);

    /// <summary>A random id for this device, created once and then kept in the preferences.</summary>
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

    internal static string LanguageOf(CultureInfo culture)
    {
        if (culture.TwoLetterISOLanguageName is not ("zh" or "iv") and var name)
            return name;
        if (culture.TwoLetterISOLanguageName == "iv")
            return "en";
        return culture.Name is "zh-TW" or "zh-HK" or "zh-MO" || culture.Name.Contains("Hant") ? "zh_tw" : "zh";
    }
}
