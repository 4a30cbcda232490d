using Vornic.Weapon;

namespace Vornic;

/// <summary>Puts the numbers of a gun's skills into the texts that tell of them.</summary>
public static class WeaponSkillConfig
{
    public static string GetNormalSkillStrShowVal(string oriStr, string wpnName, int quality) => Fill(oriStr, NumbersOf(wpnName)?.Normal(quality));

    public static string GetSuperSkillStrShowVal(string oriStr, string wpnName, int quality) => Fill(oriStr, NumbersOf(wpnName)?.Super);

    /// <summary>What the gun does for another that it is built into; nothing where there is no such gun.</summary>
    public static string GetInlaidWpnDes(string wpnName) =>
        TemplateHelper.GetItemDataByName(wpnName) is { } row ? Fill(TemplateHelper.GetTipsInCurLanguage(row.mixSkillDec), NumbersOf(wpnName)?.Inlaid) : "";

    static SkillNumbers? NumbersOf(string wpnName) => MainGun.Find(wpnName)?.Numbers;

    /// <summary>A text that can't be filled is shown as it stands.</summary>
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
