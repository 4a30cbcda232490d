using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Opens the game's window for taking pictures, with a new profile that is deleted at the end.</summary>
static class PictureHost
{
    public static Host Open(int width = 540, int height = 960)
    {
        GameContent.Register();
        return new(
            new()
            {
                OpensWindow = true,
                Unattended = true,
                OfflineRendering = true,
                Width = width,
                Height = height,
                Seed = 1,
            }
        );
    }
}
