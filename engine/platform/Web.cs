using System.Diagnostics;
using System.Net.Http.Headers;

namespace Vornic.Engine;

public static class Web
{
    static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = 8 << 20 };

    /// <summary>Requests a web address. Throws an <see cref="HttpRequestException"/> for an error, and a <see cref="TimeoutException"/> when there is no answer in time.</summary>
    public static Task<string> Get(string address, float timeoutSeconds = 10) => Send(HttpMethod.Get, address, null, timeoutSeconds);

    /// <summary>Sends a text to a web address as form data, without encoding it.</summary>
    public static Task<string> Post(string address, string body, float timeoutSeconds = 10) =>
        Send(HttpMethod.Post, address, new StringContent(body, new MediaTypeHeaderValue("application/x-www-form-urlencoded")), timeoutSeconds);

    /// <summary>Opens a page in the player's browser. Other addresses than http and https are refused.</summary>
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
