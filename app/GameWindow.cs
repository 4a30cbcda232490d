using Vornic.Content;

namespace Vornic;

/// <summary>The game in a window, begun so that its first picture comes as early as it can.</summary>
public static class GameWindow
{
    public static Host Open(HostOptions options, bool developer = false, bool localDebug = false)
    {
        // While the system opens the window.
        var content = Task.Run(GameContent.Register);
        TemplateHelper.ReadAhead();
        var host = new Host(options with { Window = true });
        content.Wait();
        host.SetIcon(GameIcon.Name);
        Game.Start(developer, localDebug);
        return host;
    }
}
