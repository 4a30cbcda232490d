using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vornic.Engine;

// The window's size and position at the start, the picture's position in the window, and the conversion of mouse positions.
static unsafe partial class Window
{
    /// <summary>The window's height at the start if the screen is large enough, in points (pixels before display scaling).</summary>
    const int PreferredHeight = 900;

    /// <summary>The lower left corner of the game's picture in the window, in pixels.</summary>
    public static Vector2 PictureCorner { get; private set; }

    static void FitPictureToWindow()
    {
        int width = Raylib.GetRenderWidth(),
            height = Raylib.GetRenderHeight();
        if (width == 0 || height == 0)
            return; // on Windows a minimised window has no size
        Screen.Width = Math.Clamp(height * 9 / 16, 1, width);
        Screen.Height = Math.Min(height, width * 2);
        PictureCorner = new((width - Screen.Width) / 2, (height - Screen.Height) / 2);
    }

    /// <summary>Converts a mouse position, which is measured from the window's upper left corner, to pixels from the lower left corner of the game's picture.</summary>
    public static Vector2 ToGamePixels(Vector2 point)
    {
        float density = MeasuresInPoints ? Raylib.GetWindowScaleDPI().Y : 1;
        return new Vector2(point.X * density, Raylib.GetRenderHeight() - point.Y * density) - PictureCorner;
    }

    /// <summary>Whether the system measures windows and mouse positions in points and not in pixels. Only macOS does.</summary>
    static bool MeasuresInPoints => OperatingSystem.IsMacOS();

    // Gives the window its preferred height, or less if the screen is too small for that and the title bar, and centres it.
    static void FitWindowToScreen()
    {
        const int titleBar = 32,
            lowerBorder = 8;
        float point = MeasuresInPoints ? 1 : Raylib.GetWindowScaleDPI().Y;
        var (corner, free) = GetFreeScreenArea(point);
        float most = free.Y - (titleBar + lowerBorder) * point,
            height = Math.Min(PreferredHeight * point, most),
            width = Math.Min(height / 2, free.X);
        Raylib.SetWindowSize((int)width, (int)height);
        Raylib.SetWindowPosition((int)(corner.X + (free.X - width) / 2), (int)(corner.Y + titleBar * point + (most - height) / 2));
    }

    // The part of the main monitor that isn't covered by the system's own bars, like the task bar.
    static (Vector2 Corner, Vector2 Size) GetFreeScreenArea(float point)
    {
        const uint workArea = 0x30;
        if (OperatingSystem.IsWindows() && SystemParametersInfo(workArea, 0, out var free, 0) != 0)
            return (new(free.Left, free.Top), new(free.Right - free.Left, free.Bottom - free.Top));
        // Only Windows tells where its bars are. Elsewhere this leaves some room for them, and the system moves the window if a bar covers it.
        float bars = (OperatingSystem.IsMacOS() ? 110 : 50) * point;
        // The library lists the main monitor first. The one that the hidden window is on by now is merely the upper left one.
        const int mainMonitor = 0;
        return (
            Raylib.GetMonitorPosition(mainMonitor) + new Vector2(0, bars / 2),
            new(Raylib.GetMonitorWidth(mainMonitor), Raylib.GetMonitorHeight(mainMonitor) - bars)
        );
    }

    struct ScreenRectangle
    {
        public int Left,
            Top,
            Right,
            Bottom;
    }

    [DllImport("user32.dll", EntryPoint = "SystemParametersInfoW")]
    static extern int SystemParametersInfo(uint what, uint more, out ScreenRectangle edges, uint change);
}
