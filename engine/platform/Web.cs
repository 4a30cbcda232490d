using System.Diagnostics;

namespace Vornic.Engine;

public static class Web
{
    static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = 8 << 20 };

    /// <summary>Throws <see cref="HttpRequestException"/> when there is no good answer and <see cref="TimeoutException"/> when it takes too long.</summary>
    public static Task<string> Get(string address, float timeoutSeconds = 10) => Send(new(HttpMethod.Get, Checked(address)), timeoutSeconds);

    public static Task<string> Post(string address, IReadOnlyDictionary<string, string> form, float timeoutSeconds = 10) =>
        Send(new(HttpMethod.Post, Checked(address)) { Content = new FormUrlEncodedContent(form) }, timeoutSeconds);

    /// <summary>Opens a page in the player's browser. Only web addresses are opened.</summary>
    public static void OpenPage(string address)
    {
        if (!IsWebAddress(address, out var uri)) { Log.Warn($"Not a web address: '{address}'."); return; }
        Log.Info($"Opens {uri.AbsoluteUri}");
        if (Host.Simulated) return;
        try { Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true })?.Dispose(); }
        catch (Exception e) { Log.Warn($"No browser opened {uri.AbsoluteUri}: {e.Message}"); }
    }

    static async Task<string> Send(HttpRequestMessage request, float timeoutSeconds)
    {
        using var limit = new CancellationTokenSource(TimeSpan.FromSeconds(timeoutSeconds));
        using (request)
        {
            try
            {
                using var answer = await client.SendAsync(request, limit.Token);
                return await answer.EnsureSuccessStatusCode().Content.ReadAsStringAsync(limit.Token);
            }
            catch (OperationCanceledException) { throw new TimeoutException($"No answer from {request.RequestUri!.Host} within {timeoutSeconds} s."); }
        }
    }

    static Uri Checked(string address) => IsWebAddress(address, out var uri) ? uri : throw new ArgumentException($"Not a web address: '{address}'.");

    static bool IsWebAddress(string address, out Uri uri) =>
        Uri.TryCreate(address, UriKind.Absolute, out uri!) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);
}
