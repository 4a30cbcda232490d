/*
 * Checks that refused addresses are logged as a single warning, and that culture names shrink to
 * the language, with zh_tw kept apart from zh.
 */
using System.Globalization;

namespace Vornic.Tests;

public class WebTests
{
    [Theory]
    [InlineData("file:///etc/passwd")]
    [InlineData("/bin/sh")]
    [InlineData("javascript:alert(1)")]
    [InlineData("")]
    public void OpensNothingButWebPages(string address)
    {
        var log = new List<string>();
        void Hear(string kind, string text) => log.Add(kind);
        // Log.Written is static, so the handler has to come off even if OpenPage throws.
        Log.Written += Hear;
        try { Web.OpenPage(address); }
        finally { Log.Written -= Hear; }
        Assert.Equal(["warn"], log);
    }

    [Theory]
    [InlineData("de-AT", "de")]
    [InlineData("zh-CN", "zh")]
    [InlineData("zh-TW", "zh_tw")]
    [InlineData("zh-Hant-HK", "zh_tw")]
    [InlineData("", "en")]
    public void LanguagesHaveShortNames(string culture, string name) => Assert.Equal(name, Device.Name(new CultureInfo(culture)));
}
