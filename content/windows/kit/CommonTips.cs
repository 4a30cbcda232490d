/*
 * A window passes one of these numbers as the tip argument of Kit's builders, such as Button or
 * Frame, and Kit.Text stores it as TipId of a LanguageTip on the text's node. An id must not be 0,
 * which Kit.Text takes as "no tip": it then shows its text argument and adds no LanguageTip.
 */
namespace Vornic.Content;

/// <summary>Ids of texts that several windows use. Texts of a single window are constants at the top of its file.</summary>
static class CommonTips
{
    public const int Upgrade = 4116;
    public const int StepUp = 4230;
    public const int Rebuild = 16033;
    /// <summary>
    /// From here down the ids rise with gaps, so a new one put in order shows up a duplicate.
    /// </summary>
    public const int Shop = 6001;
    public const int Fight = 6003;
    public const int Skills = 6004;
    public const int Ok = 6006;
    public const int Cancel = 6007;
    public const int Close = 6008;
    public const int Continue = 6009;
    public const int Back = 6010;
    public const int Claim = 6011;
    public const int WatchAd = 6012;
    public const int Max = 6014;
    public const int Buy = 6015;
    public const int New = 6016;
    public const int TapToContinue = 6017;
    public const int Energy = 6037;
    public const int Gold = 6038;
    public const int FreeMedals = 6040;
    public const int Victory = 6107;
    public const int Defeat = 6108;
    public const int TakeThrice = 6112;
    public const int Take = 6113;
    public const int Comfort = 6122;
    public const int Attack = 6204;
    public const int Equip = 6207;
    public const int Equipped = 6208;
    public const int Unlock = 6209;
    public const int PaidInMedals = 6214;
    public const int Details = 6217;
    public const int BuiltInGuns = 6220;
    public const int Language = 6301;
}
