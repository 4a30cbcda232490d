/*
 * Pins down how amounts, times and item names are written, and how angles are counted. The first
 * class calls static helpers without starting a game. The second starts the game, sets the
 * language in the shared manager and only then asks for the text; for a label already on screen it
 * also sends the change as an event.
 */
using Vornic.DataMgr;

namespace Vornic.Tests;

public class NumberTextTests
{
    /// <summary>
    /// The unit is picked before rounding, so 999999 becomes 1000.0k and not 1.000m. The precise
    /// form still uses k at exactly a million; the whole form keeps plain digits below a million
    /// and stays with k at 12345678.
    /// </summary>
    [Theory]
    [InlineData(9999.4, "9999", "9999")]
    [InlineData(10000, "10.00k", "10000")]
    [InlineData(123456, "123.5k", "123456")]
    [InlineData(999999, "1000.0k", "999999")]
    [InlineData(1000000, "1000.0k", "1000k")]
    [InlineData(1234567, "1.235m", "1235k")]
    [InlineData(12345678, "12.35m", "12346k")]
    [InlineData(1.5e12, "1.500t", "1500b")]
    public void Amounts(double money, string precise, string whole)
    {
        Assert.Equal(precise, UiTools.FormateMoney(money));
        Assert.Equal(whole, UiTools.FormateMoneyUP(money));
    }

    /// <summary>
    /// Hundredths are cut off, not rounded: 2.3f is stored just below 2.3 and gives 02.29. Minutes
    /// run past 59, as there is no hour part.
    /// </summary>
    [Theory]
    [InlineData(75.5f, "1:15.50")]
    [InlineData(2.3f, "0:02.29")]
    [InlineData(3600, "60:00.00")]
    public void Times(float seconds, string text) => Assert.Equal(text, UiTools.FormatTime(seconds));

    /// <summary>
    /// Equal directions give 360, not 0, and a quarter turn to the left gives 270.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 270)]
    [InlineData(0, -1, 90)]
    [InlineData(1, 0, 360)]
    [InlineData(-1, 0, 180)]
    public void TurnsAreCountedClockwise(float x, float y, float degrees) => Assert.Equal(degrees, EZMath.SignedAngleBetween(Vector3.UnitX, new(x, y, 0)), 3);
}

/// <summary>Numbers and names in the languages that write them otherwise.</summary>
public class LocalNumberTests : RunningGame
{
    /// <summary>
    /// Among the figures only the decimal mark and the space before the percent sign differ; the
    /// letter m stays.
    /// </summary>
    [Theory]
    [InlineData("en", "12.5%", "12.35m", "1:15.50", "Days left: 2.9")]
    [InlineData("ja", "12.5%", "12.35m", "1:15.50", "あと2.9日")]
    [InlineData("de", "12,5 %", "12,35m", "1:15,50", "Tage übrig: 2,9")]
    [InlineData("ru", "12,5%", "12,35m", "1:15,50", "Осталось дней: 2,9")]
    [InlineData("fr", "12,5 %", "12,35m", "1:15,50", "Jours restants : 2,9")]
    public void EachIsWrittenAsTheLanguageDoes(string language, string percent, string amount, string time, string text)
    {
        StartPastLogo();
        SystemMgr.Current.m_MiscMgr.Language = language;
        Assert.Equal(
            [percent, amount, time, text],
            [NumberText.Percent(12.5), UiTools.FormateMoney(12345678), UiTools.FormatTime(75.5f), TemplateHelper.GetTipsInCurLanguage(3064, 2.9)]
        );
    }

    [Theory]
    [InlineData("en", "Not enough red hearts", "Find Milo. One of the calls for help will be his.")]
    [InlineData("de", "Nicht genug rote Herzen", "Finde Milo. Einer der Hilferufe wird seiner sein.")]
    [InlineData("fr", "Cœurs rouges : il t'en manque", "Retrouve Milo. Un des appels à l'aide sera le sien.")]
    [InlineData("ru", "Не хватает: сердца", "Найди Майло. Один из зовущих на помощь — он.")]
    public void AnItemsNameFitsIntoAText(string language, string missing, string person)
    {
        StartPastLogo();
        SystemMgr.Current.m_MiscMgr.Language = language;
        Assert.Equal([missing, person], [Text(3080, SpecialItemIdConstVal.RED_HEART), Text(18222, 90007)]);

        static string Text(int tip, int item) => TemplateHelper.GetTipsInCurLanguage(tip, TemplateHelper.GetNameInText(item));
    }

    [Fact]
    public void TheCountersFollowAChangeOfLanguage()
    {
        Tools.Screens.Begin(host);
        Assert.Equal("12.40k", Counter());
        SystemMgr.Current.m_MiscMgr.Language = "de";
        // The amount has not changed, so a new text can only come from the panel's answer to this
        // event.
        Events.Language.Send();
        Assert.Equal("12,40k", Counter());

        static string Counter() => UIManager.Instance.GetOpenPanelCompent<CommonUI>(Wndid.CommonPanel)!.m_Cointxt.Content;
    }
}
