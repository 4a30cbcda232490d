namespace Vornic;

// Texts that the player reads.
[AsksForTips(4194, Places = 1)]
[AsksForTips(4188, Places = 3)]
public static partial class TemplateHelper
{
    const int DaysTip = 4194,
        ClockTip = 4188;

    /// <summary>The language that the player has chosen, or the device's.</summary>
    public static string Language => General.mg?.gSystemMgr?.m_MiscMgr?.Language is { Length: > 0 } chosen ? chosen : UiTools.GetLanguage();

    /// <summary>Reads the column of a language in Tips.csv.</summary>
    internal static readonly IReadOnlyDictionary<string, Func<TipsItem, string>> Languages = new Dictionary<string, Func<TipsItem, string>>
    {
        ["en"] = row => row.txtcontent,
        ["zh"] = row => row.zh,
        ["zh_tw"] = row => row.zh_tw,
        ["de"] = row => row.de,
        ["ja"] = row => row.ja,
        ["ko"] = row => row.ko,
        ["fr"] = row => row.fr,
        ["ru"] = row => row.ru,
    };

    /// <summary>A text of Tips.csv in the player's language. English if it isn't translated, empty if there is no such text.</summary>
    public static string GetTipsInCurLanguage(int tipsId)
    {
        if (TipsData.Get(tipsId) is not { } row)
            return "";
        string text = Languages.TryGetValue(Language, out var read) ? read(row) : "";
        return text.Length > 0 ? text : row.txtcontent;
    }

    /// <summary>A text with its places {0}, {1} … filled in.</summary>
    public static string GetTipsInCurLanguage(int tipsId, params object[] values)
    {
        string text = GetTipsInCurLanguage(tipsId),
            filled = string.Format(NumberText.Format, text, values);
        return text.StartsWith("{0}", StringComparison.Ordinal) && filled.Length > 0 && char.IsLower(filled[0])
            ? char.ToUpperInvariant(filled[0]) + filled[1..]
            : filled;
    }

    /// <summary>An item's name for a place in a text: "not enough gold". People, German nouns and names like "Assault Rifle" keep their capitals.</summary>
    public static string GetNameInText(int itemId)
    {
        var item = ItemData.Get(itemId)!;
        string name = GetTipsInCurLanguage(item.sourceLanguage);
        bool small = Language == "de" ? name.Contains(' ') : name.Length > 0 && !name.Skip(1).Any(char.IsUpper); // two German words begin with an adjective
        return small && item.showtype != ItemTypeConstVal.NPC ? char.ToLowerInvariant(name[0]) + name[1..] : name;
    }

    /// <summary>A duration in days, or in hours, minutes and seconds if it is shorter than a day.</summary>
    public static string GetTimeInCurLanguage(double mills)
    {
        var span = DateTimeUtil.GetTimeString(mills);
        return mills > DateTimeUtil.m_Day_Mills
            ? GetTipsInCurLanguage(DaysTip, span.Days + 1)
            : GetTipsInCurLanguage(ClockTip, $"{span.Hours:00}", $"{span.Minutes:00}", $"{span.Seconds:00}");
    }
}
