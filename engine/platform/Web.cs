using System.Diagnostics;
using System.Net.Http.Headers;

namespace Vornic.Engine;

/// <summary>Sends web requests, and opens web pages in the browser.</summary>
public static class Web
{
    static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = 8 << 20 };

    /// <summary>Returns the text at a web address. Throws an <see cref="HttpRequestException"/> if the request fails, and a <see cref="TimeoutException"/> if the answer takes too long.</summary>
    public static Task<string> Get(string address, float timeoutSeconds = 10) => Send(HttpMethod.Get, address, null, timeoutSeconds);

    /// <summary>Sends form data to a web address and returns the answer. The text must already be encoded as a form.</summary>
    public static Task<string> Post(string address, string body, float timeoutSeconds = 10) =>
        Send(HttpMethod.Post, address, new StringContent(body, new MediaTypeHeaderValue("application/x-www-form-urlencoded")), timeoutSeconds);

    /// <summary>Opens a web page in the player's browser. An address that doesn't begin with http or https is only logged.</summary>
    public static void OpenPage(string address)
    {
        if (!IsWebAddress(address, out var uri))
        {
            Log.Warn($"Not a web address: '{address}'.");
            return;
        }
        Log.Info($"Opens {uri.AbsoluteUri}");
        if (Host.Unattended)
            return;
        try
        {
            Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception e)
        {
            Log.Warn($"No browser opened {uri.AbsoluteUri}: {e.Message}");
        }
    }

    static async Task<string> Send(HttpMethod method, string address, HttpContent? content, float timeoutSeconds)
    {
        if (!IsWebAddress(address, out var uri))
            throw new ArgumentException($"Not a web address: '{address}'.");
        using var limit = new CancellationTokenSource(TimeSpan.FromSeconds(timeoutSeconds));
        using var request = new HttpRequestMessage(method, uri) { Content = content };
        try
        {
            using var answer = await client.SendAsync(request, limit.Token);
            return await answer.EnsureSuccessStatusCode().Content.ReadAsStringAsync(limit.Token);
        }
        catch (OperationCanceledException)
        {
            throw new TimeoutException($"No answer from {uri.Host} within {timeoutSeconds} s.");
        }
    }

    static bool IsWebAddress(string address, out Uri uri) =>
        Uri.TryCreate(address, UriKind.Absolute, out uri!) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);
}
