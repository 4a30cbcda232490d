using Vornic.Content;

namespace Vornic;

/// <summary>Runs the game in a window. What can start in parallel does, so that the first picture comes early.</summary>
public static class GameWindow
{
    public static Host Open(HostOptions options, bool developer = false, bool localDebug = false)
    {
        // Registers the content while the system opens the window.
        var content = Task.Run(GameContent.Register);
        TemplateHelper.ReadAhead();
        var host = new Host(options with { OpensWindow = true, GraphicsErrorMessage = StartFailure.OldGraphics });
        content.Wait();
        LogoShow.PrepareSounds();
        host.SetIcon(GameIcon.Name);
        Game.Start(developer, localDebug);
        return host;
    }
}
