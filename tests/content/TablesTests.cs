/*
 * Checks that the tables read the same under each culture, and that the texts follow the chosen
 * language. The first needs only the tables, the second a started game, because the language is a
 * setting of its profile.
 */
using System.Globalization;
using Vornic.Content;
using Vornic.Data;

namespace Vornic.Tests;

public class TablesTests
{
    /// <summary>
    /// Both reading the tables and writing the rows happen under the given culture, so a slip in
    /// either makes the strings differ. The culture is put back even if an assertion fails.
    /// </summary>
    static string Everything(string culture)
    {
        var before = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = new(culture);
        try
        {
            var tables = new Tables(TemplateHelper.Folder);
            Assert.Empty(tables.Faults);
            Assert.NotNull(tables.Get<GeneralConfig>().Get(ConfigKey.INIT_PASS_ID));
            return string.Join('\n', Tables.Kinds.SelectMany(kind => ((IEnumerable<Row>)((dynamic)tables.Get(kind)).items).Select(row => row.ToString())));
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
    }

    /// <summary>
    /// German writes a decimal comma, and Turkish has its own capital for i.
    /// </summary>
    [Theory, InlineData("de-DE"), InlineData("tr-TR"), InlineData("ja-JP")]
    public void TheNumbersAreTheSameOnEveryDevice(string culture) => Assert.Equal(Everything(""), Everything(culture));

    [Fact]
    public void EveryTextFollowsTheLanguage()
    {
        GameContent.Register();
        using var host = new Host();
        Game.Start();
        for (int i = 0; i < 5; i++)
            host.Step(1 / 30f);

        var texts = new Dictionary<string, string[]>();
        foreach (string language in new[] { "en", "zh", "zh_tw", "de", "ja", "ko", "fr", "ru" })
        {
            General.mg.gSystemMgr.m_MiscMgr.Language = language;
            texts[language] = [.. TemplateHelper.TipsData.items.Where(row => row.id > 0).Select(row => TemplateHelper.GetTipsInCurLanguage(row.id))];
            Assert.DoesNotContain("", texts[language]);
        }
        // The rows keep their order, so Zip pairs the same text in two languages. Up to a tenth
        // may equal the English: of 200 texts, at least 180 must differ.
        foreach (string language in new[] { "zh", "zh_tw", "de", "ja", "ko", "fr", "ru" })
            Assert.InRange(texts[language].Zip(texts["en"]).Count(pair => pair.First != pair.Second), texts["en"].Length * 9 / 10, texts["en"].Length);
        Assert.Equal("", TemplateHelper.GetTipsInCurLanguage(-1));
    }
}
