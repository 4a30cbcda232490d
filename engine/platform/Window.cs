using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Vornic.Engine;

public sealed class NoDisplayException() : Exception("There is no screen on which a window can be opened.");

/// <summary>The game's window, which can have any size. The picture's proportions stay between 9:16 and 1:2, and black bars fill the rest of the window.</summary>
[OutlivesHost]
static unsafe partial class Window
{
    static readonly Stopwatch clock = new();

    // One update advances the game by at most MaxStepSeconds. After a slow frame, several updates together make up for at most MaxCatchUpSeconds.
    const double MaxStepSeconds = .1,
        MaxCatchUpSeconds = .4;

    // Both are times on the clock, in seconds.
    static double frameStart,
        nextFrameTime;
    static double previousFrameSeconds;

    /// <summary>If more time than this passes between two frames, the machine is assumed to have been asleep.</summary>
    static readonly TimeSpan MachineSleepThreshold = TimeSpan.FromSeconds(5);
    static DateTime lastFrameTime;

    /// <summary>A window that hasn't got the focus by then has opened behind the one in which the player is.</summary>
    const double FirstFocusSeconds = 2;
    static bool isFocusKnown,
        isFocused;
    static string? nextPicturePath;

    /// <summary>Called in each frame after the game has been drawn and before the picture is shown.</summary>
    public static Action? AfterDraw { get; set; }

    public static bool IsOpen { get; private set; }

    /// <summary>Whether the window has antialiasing. It smooths only what is drawn directly to the window, not to a texture first.</summary>
    public static bool IsAntialiased { get; private set; }

    /// <summary>How many milliseconds it took to update and draw the last frame.</summary>
    public static double LastFrameMilliseconds { get; private set; }

    /// <summary>Advances the game by the time that has passed, draws it, and waits until the next frame is due. If seconds are given, the game advances by these, without waiting.</summary>
    public static void RunFrame(Host host, float? seconds = null)
    {
        FitPictureToWindow();
        double now = clock.Elapsed.TotalSeconds,
            passed = now - frameStart,
            wanted = 1.0 / Time.TargetFrameRate;
        frameStart = now;
        if (Math.Abs(passed - wanted) < wanted * .1)
            passed = wanted;
        if (!Host.Unattended)
            UpdateFocus();
        // A single update advances the game by a limited time. If two or more frames in a row take longer, each gets several updates, so that the game doesn't slow down.
        for (
            double behind = Math.Min(Math.Min(passed, previousFrameSeconds), MaxCatchUpSeconds) - MaxStepSeconds;
            seconds == null && behind > .01;
            behind -= MaxStepSeconds
        )
            host.Step((float)Math.Min(behind, MaxStepSeconds));
        previousFrameSeconds = passed;
        host.Step(seconds ?? (float)passed);

        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        bool minimized = Raylib.IsWindowMinimized();
        SoundDevice.SetMuted(minimized);
        if (minimized)
            PendingAssets.SkipFrame();
        else
            ExceptionGuard.Call(static () => SceneRenderer.Draw((int)PictureCorner.X, (int)PictureCorner.Y, Screen.Width, Screen.Height));
        if (nextPicturePath != null)
        {
            SaveFrame(nextPicturePath);
            nextPicturePath = null;
        }
        AfterDraw?.Invoke();
        Raylib.EndDrawing();
        LastFrameMilliseconds = (clock.Elapsed.TotalSeconds - now) * 1000;
        frameStart += PendingAssets.SecondsWaited; // the time that a frame has waited for its assets doesn't count for the game
        if (seconds != null)
            return;
        if (!SceneRenderer.IsWarmingUp && !minimized)
            GraphicsQuality.Adapt(passed, LastFrameMilliseconds / 1000 - PendingAssets.SecondsWaited, wanted);
        WaitForNextFrame(minimized ? MaxStepSeconds : wanted);
    }

    static void WaitForNextFrame(double frameSeconds)
    {
        nextFrameTime = Math.Max(nextFrameTime + frameSeconds, clock.Elapsed.TotalSeconds - frameSeconds);
        double left = nextFrameTime - clock.Elapsed.TotalSeconds;
        if (left > .002)
            Thread.Sleep((int)((left - .0015) * 1000));
        while (clock.Elapsed.TotalSeconds < nextFrameTime)
            Thread.SpinWait(50);
    }

    // Tells the game when the window gets or loses the focus. The game starts as if it had it, because the window gets it only a little after it has opened.
    static void UpdateFocus()
    {
        bool now = Raylib.IsWindowFocused();
        var previous = lastFrameTime;
        lastFrameTime = DateTime.UtcNow;
        if (!isFocusKnown)
        {
            isFocusKnown = isFocused = now || clock.Elapsed.TotalSeconds > FirstFocusSeconds;
            return;
        }
        // The system doesn't tell the window that the machine was asleep. So after a long gap between two frames, the game is told that the window had lost the focus.
        if (isFocused && lastFrameTime - previous > MachineSleepThreshold)
        {
            isFocused = false;
            Time.RunWithFixedNow(previous.ToLocalTime(), static () => World.SetFocus(false));
            return;
        }
        if (now == isFocused)
            return;
        isFocused = now;
        World.SetFocus(now);
    }

    /// <summary>Saves the next frame as a PNG file at this path.</summary>
    public static void SaveNextFrame(string path) => nextPicturePath = path;

    static void SaveFrame(string path)
    {
        Rlgl.DrawRenderBatchActive();
        int width = Raylib.GetRenderWidth(),
            height = Raylib.GetRenderHeight();
        var pixels = Rlgl.ReadScreenPixels(width, height);
        using var map = new SKBitmap();
        map.InstallPixels(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), (nint)pixels);
        using var picture = new SKBitmap();
        map.ExtractSubset(picture, SKRectI.Create((int)PictureCorner.X, height - (int)PictureCorner.Y - Screen.Height, Screen.Width, Screen.Height));
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using (var file = File.Create(path))
            picture.Encode(file, SKEncodedImageFormat.Png, 100);
        Raylib.MemFree(pixels);
    }

    public static void Close()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        Raylib.CloseWindow();
    }
}

public sealed partial class Host
{
    partial void OpenWindow()
    {
        (Screen.Width, Screen.Height) = (Options.Width, Options.Height);
        if (Options.OpensWindow)
            Window.Open(Options);
    }

    partial void CloseWindow() => Window.Close();

    /// <summary>Uses the sprite with this name as the window's icon.</summary>
    public void SetIcon(string sprite) => Window.SetIcon(Sprites.Find(sprite) ?? throw new ArgumentException($"There is no picture '{sprite}'."));

    /// <summary>Runs the game in its window until the window is closed or <see cref="Quit"/> is called.</summary>
    public void Run()
    {
        // A logout or Ctrl-C in the console ends the game like closing its window, so that progress is saved.
        var signals = Array.ConvertAll(
            [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP],
            (PosixSignal signal) => PosixSignalRegistration.Create(signal, QuitOnSignal)
        );
        while (!IsQuitting && !Raylib.WindowShouldClose())
            Window.RunFrame(this);
        foreach (var signal in signals)
            signal.Dispose();
    }

    // The system ends the process when this method returns, so it leaves the game time to end properly.
    static void QuitOnSignal(PosixSignalContext _)
    {
        Quit();
        Thread.Sleep(TimeSpan.FromSeconds(3));
    }

    /// <summary>Advances the game by the given seconds and draws one frame, without waiting for the time to pass. If a path is given, the frame is saved there as a PNG file.</summary>
    public void StepAndDraw(float seconds, string? picturePath = null)
    {
        if (picturePath != null)
            Window.SaveNextFrame(picturePath);
        Window.RunFrame(this, seconds);
    }
}
