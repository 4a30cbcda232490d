/*
 * Checks the engine's web access and the naming of languages. A loopback listener, started by the
 * constructor and closed by Dispose, plays the web server: one test answers a request by hand,
 * another leaves it unanswered. The remaining cases pass addresses and culture names straight in.
 */
using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Vornic.Tests;

public sealed class WebTests : IDisposable
{
    /// <summary>
    /// Port 0 lets the system choose a free port. Address must therefore be read only after Start,
    /// when LocalEndpoint holds the real number.
    /// </summary>
    readonly TcpListener server = new(IPAddress.Loopback, 0);
    string Address => $"http://{server.LocalEndpoint}/";

    public WebTests() => server.Start();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task PostsAFormAndReadsTheAnswer()
    {
        // Not awaited yet, because this same method must first accept the connection and answer
        // it.
        var answer = Web.Post(Address, "name=a%26b");
        using var client = await server.AcceptTcpClientAsync(TestContext.Current.CancellationToken);
        var stream = client.GetStream();
        var asked = new StringBuilder();
        var buffer = new byte[4096];
        // One read may return only part of the request, so the text is gathered until the body has
        // come.
        while (!asked.ToString().Contains("name=a%26b"))
            asked.Append(Encoding.ASCII.GetString(buffer, 0, await stream.ReadAsync(buffer, TestContext.Current.CancellationToken)));
        await stream.WriteAsync("HTTP/1.1 200 OK\r\nContent-Length: 4\r\n\r\ngood"u8.ToArray(), TestContext.Current.CancellationToken);
        Assert.Equal("good", await answer);
    }

    [Fact]
    public async Task GivesUpOnAServerThatKeepsSilent() => await Assert.ThrowsAsync<TimeoutException>(() => Web.Get(Address, .2f));

    [Theory]
    [InlineData("file:///etc/passwd")]
    [InlineData("/bin/sh")]
    [InlineData("javascript:alert(1)")]
    [InlineData("")]
    public async Task OpensNothingButWebPages(string address)
    {
        var log = new List<string>();
        void Hear(string kind, string text) => log.Add(kind);
        Log.LineWritten += Hear;
        try
        {
            Web.OpenPage(address);
        }
        finally
        {
            Log.LineWritten -= Hear;
        }
        Assert.Equal(["warn"], log);
        await Assert.ThrowsAsync<ArgumentException>(() => Web.Get(address));
    }

    [Theory]
    [InlineData("de-AT", "de")]
    [InlineData("zh-CN", "zh")]
    [InlineData("zh-TW", "zh_tw")]
    [InlineData("zh-Hant-HK", "zh_tw")]
    [InlineData("", "en")]
    public void LanguagesHaveShortNames(string culture, string name) => Assert.Equal(name, Device.LanguageOf(new CultureInfo(culture)));
}
