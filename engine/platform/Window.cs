using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Vornic.Engine;

public sealed class NoDisplayException() : Exception("There is no screen on which a window can be opened.");

/// <summary>The game's window, of any size. The game fills it, but is never wider than 9:16 nor narrower than 1:2, with black bars beside it.</summary>
[OutlivesHost]
static unsafe partial class Window
{
    static readonly Stopwatch clock = new();
    const double MaxStepSeconds = .1,
        MaxCatchUpSeconds = .4;
    static double frameStart,
        nextFrameDue,
        previousDuration;

    /// <summary>When more time than this has passed between two frames, the machine was asleep.</summary>
    static readonly TimeSpan SleepThreshold = TimeSpan.FromSeconds(5);
    static DateTime lastFrameAt;
    static bool wasEverFocused,
        isFocused;
    static string? nextPicturePath;

    /// <summary>Called for each frame after it is drawn and before it is shown.</summary>
    public static Action? Drawn { get; set; }

    public static bool IsOpen { get; private set; }

    /// <summary>True if edges that are drawn straight to the window are antialiased, which takes four times the work.</summary>
    public static bool IsAntialiased { get; private set; }

    /// <summary>How many milliseconds the last frame took to update and draw.</summary>
    public static double LastFrameMilliseconds { get; private set; }

    /// <summary>Updates the game by the time that has passed, draws it, and waits until the next frame is due.</summary>
    public static void RunFrame(Host host, float? seconds = null)
    {
        FitPicture();
        double now = clock.Elapsed.TotalSeconds,
            passed = now - frameStart,
            wanted = 1.0 / Time.TargetFrameRate;
        frameStart = now;
        if (Math.Abs(passed - wanted) < wanted * .1)
            passed = wanted;
        if (!Host.Unattended)
            FollowFocus();
        // If every frame takes long, the game is updated several times for each, as it would run slowly otherwise. After a single late frame it isn't.
        for (
            double behind = Math.Min(Math.Min(passed, previousDuration), MaxCatchUpSeconds) - MaxStepSeconds;
            seconds == null && behind > .01;
            behind -= MaxStepSeconds
        )
            host.Step((float)Math.Min(behind, MaxStepSeconds));
        previousDuration = passed;
        host.Step(seconds ?? (float)passed);

        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        bool minimized = Raylib.IsWindowMinimized();
        if (minimized)
            PendingAssets.SkipFrame();
        else
            Guard.Call(static () => SceneRenderer.Draw((int)PictureCorner.X, (int)PictureCorner.Y, Screen.Width, Screen.Height));
        if (nextPicturePath != null)
        {
            SaveFrame(nextPicturePath);
            nextPicturePath = null;
        }
        Drawn?.Invoke();
        Raylib.EndDrawing();
        LastFrameMilliseconds = (clock.Elapsed.TotalSeconds - now) * 1000;
        frameStart += PendingAssets.SecondsWaited; // the game stands still while a frame waits for its assets
        if (seconds != null)
            return;
        if (!SceneRenderer.IsWarmingUp && !minimized)
            GraphicsQuality.Adapt(passed, LastFrameMilliseconds / 1000 - PendingAssets.SecondsWaited, wanted);
        WaitForNextFrame(minimized ? MaxStepSeconds : wanted);
    }

    static void WaitForNextFrame(double wanted)
    {
        nextFrameDue = Math.Max(nextFrameDue + wanted, clock.Elapsed.TotalSeconds - wanted);
        double left = nextFrameDue - clock.Elapsed.TotalSeconds;
        if (left > .002)
            Thread.Sleep((int)((left - .0015) * 1000));
        while (clock.Elapsed.TotalSeconds < nextFrameDue)
            Thread.SpinWait(50);
    }

    // Only a change counts: the window gets its first focus a little after it has opened.
    static void FollowFocus()
    {
        bool now = Raylib.IsWindowFocused();
        var previous = lastFrameAt;
        lastFrameAt = DateTime.UtcNow;
        if (!wasEverFocused)
        {
            wasEverFocused = isFocused = now;
            return;
        }
        // The window isn't told when the machine sleeps. A long gap between frames is taken as the player leaving and coming back.
        if (isFocused && lastFrameAt - previous > SleepThreshold)
        {
            isFocused = false;
            Time.RunAsIfAt(previous.ToLocalTime(), static () => World.Focus(false));
            return;
        }
        if (now == isFocused)
            return;
        isFocused = now;
        World.Focus(now);
    }

    /// <summary>Writes the next frame to this PNG file.</summary>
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

    /// <summary>Gives the window the sprite of that name as its icon.</summary>
    public void SetIcon(string sprite) => Window.SetIcon(Sprites.Find(sprite) ?? throw new ArgumentException($"There is no picture '{sprite}'."));

    /// <summary>Runs the window until it is closed or the game quits.</summary>
    public void Run()
    {
        // A logout, or Ctrl-C in the console, closes the window in the usual way, so that progress is saved.
        var signals = Array.ConvertAll(
            [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP],
            (PosixSignal signal) => PosixSignalRegistration.Create(signal, QuitOnSignal)
        );
        while (!Quitting && !Raylib.WindowShouldClose())
            Window.RunFrame(this);
        foreach (var signal in signals)
            signal.Dispose();
    }

    // The system ends the process when this returns.
    static void QuitOnSignal(PosixSignalContext _)
    {
        Quit();
        Thread.Sleep(TimeSpan.FromSeconds(3));
    }

    /// <summary>Updates the game by the given seconds and draws one frame, without waiting. With a path the frame is saved as a PNG file.</summary>
    public void StepAndDraw(float seconds, string? picture = null)
    {
        if (picture != null)
            Window.SaveNextFrame(picture);
        Window.RunFrame(this, seconds);
    }
}
