using System.Globalization;

namespace Vornic.Engine;

/// <summary>The machine on which the game runs.</summary>
public static class Device
{
    /// <summary>The code of the system's language, like "en", "de", "zh" or "zh_tw". If nobody plays, it is always "en".</summary>
    public static string Language => Host.Unattended ? "en" : LanguageOf(CultureInfo.CurrentUICulture);

    /// <summary>Raised when the game wants the device to vibrate, with milliseconds and strength. Nothing vibrates, because desktops can't.</summary>
    [field: OutlivesHost]
    public static event Action<long, byte>? VibrationRequested;

    public static void Vibrate(long milliseconds, byte amplitude) => VibrationRequested?.Invoke(milliseconds, amplitude);

    /// <summary>A random id for this device. It is created once and then kept in the preferences.</summary>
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
