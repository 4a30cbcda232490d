/*
 * Finds the row by its key and parses the text anew at each call; single values come from content,
 * lists from contents.
 */
namespace Vornic;

/// <summary>The settings in GeneralConfig.csv, by their <see cref="ConfigKey"/>.</summary>
public static class Config
{
    public static string Text(string key) => Row(key).content;

    public static string[] Texts(string key) => Row(key).contents;

    public static int Int(string key) => Parse.Int(Text(key));

    public static float Float(string key) => Parse.Float(Text(key));

    public static double Double(string key) => Parse.Double(Text(key));

    public static int[] Ints(string key) => Array.ConvertAll(Texts(key), Parse.Int);

    public static float[] Floats(string key) => Array.ConvertAll(Texts(key), Parse.Float);

    /// <summary>
    /// A missing key ends in an exception that names it, rather than in a null that would fail
    /// later without the key.
    /// </summary>
    static GeneralConfigItem Row(string key) =>
        TemplateHelper.GeneralConfigData.Get(key) ?? throw new KeyNotFoundException($"GeneralConfig.csv has no row {key}");
}
