using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Vornic.Engine;

static unsafe partial class Window
{
    public static void Open(HostOptions options)
    {
        // Without a display the window library would crash, so this tests for one. The connection stays open until there is a window, because a virtual display restarts when its last client leaves.
        nint screen = OperatingSystem.IsLinux() ? OpenDisplay(null) : 0;
        if (OperatingSystem.IsLinux() && screen == 0)
            throw new NoDisplayException();
        NativeHeap.SetLimits();
        GraphicsQuality.SetStartQuality(options.OfflineRendering);
        if (!options.OfflineRendering && !MightHaveGpu())
            GraphicsQuality.SetMinReduction(1);
        IsAntialiased = GraphicsQuality.Reduction == 0;
        // The window is hidden until it has its final size. It counts as unfocused until the system says otherwise. Without AlwaysRunWindow the library would block while the window is minimised, and the game couldn't notice that it has lost the focus.
        Raylib.SetConfigFlags(
            ConfigFlags.ResizableWindow
                | ConfigFlags.HiddenWindow
                | ConfigFlags.UnfocusedWindow
                | ConfigFlags.AlwaysRunWindow
                | (options.FitsWindowToScreen || MeasuresInPoints ? ConfigFlags.HighDpiWindow : 0)
                | (IsAntialiased ? ConfigFlags.Msaa4xHint : 0)
        );
        LibraryLog.StartLogging(options.GraphicsErrorMessage);
        Raylib.InitWindow(
            options.FitsWindowToScreen ? PreferredHeight / 2 : options.Width,
            options.FitsWindowToScreen ? PreferredHeight : options.Height,
            options.Title
        );
        LibraryLog.HandleWindowOpened();
        if (screen != 0)
            CloseDisplay(screen);
        if (options.FitsWindowToScreen)
            FitWindowToScreen();
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        // The library scales mouse positions to the size that the window had at first, which would be wrong after a change.
        Raylib.SetMouseScale(1, 1);
        if (IsAntialiased && !options.OfflineRendering && !HasGpu())
            GraphicsQuality.SetMinReduction(1);
        Raylib.SetExitKey(KeyboardKey.Null);
        IsOpen = true;
        clock.Restart();
        (frameStart, nextFrameTime, isFocusKnown) = (0, 0, false);
        FitPictureToWindow();
    }

    [DllImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    static extern nint OpenDisplay(string? name);

    [DllImport("libX11.so.6", EntryPoint = "XCloseDisplay")]
    static extern int CloseDisplay(nint screen);

    // A Linux machine with a graphics card has at least one of these files.
    static bool MightHaveGpu() => !OperatingSystem.IsLinux() || Directory.Exists("/dev/dri") || File.Exists("/dev/nvidia0") || File.Exists("/dev/dxg");

    /// <summary>Whether a graphics card renders the game, and not the processor. Only known once the window is open. True if it can't be found out.</summary>
    static bool HasGpu()
    {
        const int renderer = 0x1F01;
        string? library =
            OperatingSystem.IsWindows() ? "opengl32.dll"
            : OperatingSystem.IsLinux() ? "libGL.so.1"
            : null;
        if (library == null || !NativeLibrary.TryLoad(library, out nint gl) || !NativeLibrary.TryGetExport(gl, "glGetString", out nint ask))
            return true;
        string name = Marshal.PtrToStringUTF8(((delegate* unmanaged<int, nint>)ask)(renderer)) ?? "";
        return !name.StartsWith("llvmpipe") && !name.StartsWith("softpipe") && !name.Contains("SwiftShader") && !name.Contains("Basic Render");
    }

    /// <summary>Sets the window's icon in several sizes. The system uses the best size for each place, like the title bar and the task bar.</summary>
    public static void SetIcon(Sprite icon)
    {
        // On macOS only programs have icons, windows don't.
        if (OperatingSystem.IsMacOS())
            return;
        int[] sides = [16, 32, 48, 128];
        var images = stackalloc Raylib_cs.Image[sides.Length];
        for (int i = 0; i < sides.Length; i++)
        {
            using var bitmap = new SKBitmap(new SKImageInfo(sides[i], sides[i], SKColorType.Rgba8888, SKAlphaType.Premul));
            icon.PaintOn(bitmap, new(icon.Width, icon.Height), out _);
            images[i] = Raylib.GenImageColor(sides[i], sides[i], Color.Blank);
            using var pixels = bitmap.PeekPixels();
            pixels.ReadPixels(bitmap.Info.WithAlphaType(SKAlphaType.Unpremul), (nint)images[i].Data, bitmap.RowBytes);
        }
        Raylib.SetWindowIcons(images, sides.Length);
        for (int i = 0; i < sides.Length; i++)
            Raylib.UnloadImage(images[i]);
    }
}
