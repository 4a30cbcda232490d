using System.Diagnostics;

namespace Vornic.Engine;

public static class Web
{
    /// <summary>Opens a page in the player's browser. Only web addresses are opened.</summary>
    public static void OpenPage(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme != Uri.UriSchemeHttp && uri.Scheme != Uri.UriSchemeHttps)
        {
            Log.Warn($"Not a web address: '{address}'.");
            return;
        }
        Log.Info($"Opens {uri.AbsoluteUri}");
        if (Host.Simulated) return;
        try { Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true })?.Dispose(); }
        catch (Exception e) { Log.Warn($"No browser opened {uri.AbsoluteUri}: {e.Message}"); }
    }
}
