using Vornic.Weapon;

namespace Vornic;

/// <summary>Fills the numbers into the texts about a gun's skills.</summary>
public static class WeaponSkillConfig
{
    public static string GetNormalSkillStrShowVal(string oriStr, string wpnName, int quality) => Fill(oriStr, NumbersOf(wpnName)?.Normal(quality));

    public static string GetSuperSkillStrShowVal(string oriStr, string wpnName, int quality) => Fill(oriStr, NumbersOf(wpnName)?.Super);

    /// <summary>Describes what the gun does when built into another. Empty if there is no such gun.</summary>
    public static string GetInlaidWpnDes(string wpnName) =>
        TemplateHelper.GetItemDataByName(wpnName) is { } row ? Fill(TemplateHelper.GetTipsInCurLanguage(row.mixSkillDec), NumbersOf(wpnName)?.Inlaid) : "";

    static SkillNumbers? NumbersOf(string wpnName) => MainGun.Find(wpnName)?.Numbers;

    /// <summary>Fills numbers into a text. If they don't fit, the text is returned unchanged.</summary>
    static string Fill(string text, object[]? numbers)
    {
        try
        {
            return numbers is { Length: > 0 } ? string.Format(NumberText.Format, text, numbers) : text;
        }
        catch (FormatException)
        {
            return text;
        }
    }
}
