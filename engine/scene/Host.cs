namespace Vornic.Engine;

public sealed record HostOptions
{
    /// <summary>Whether the host opens a window. Without one it is headless: the caller runs each frame with <see cref="Host.Step"/>, as fast as the machine can.</summary>
    public bool OpensWindow { get; init; }

    /// <summary>Whether every frame is drawn in full quality and with all its assets, however long that takes. This is for frames that are saved as pictures.</summary>
    public bool OfflineRendering { get; init; }

    /// <summary>Whether the window only shows the game and nobody plays it, as in tests. The game then ignores the machine's clock and input devices, and runs exactly as without a window.</summary>
    public bool Unattended { get; init; }
    public string Title { get; init; } = "Vornic";

    /// <summary>The folder for progress and preferences; null for the system's usual one, or for a temporary one if nobody plays.</summary>
    public string? DataFolder { get; init; }

    /// <summary>The seed of <see cref="GameRandom"/>; null for a random one.</summary>
    public int? Seed { get; init; }

    /// <summary>The date and time at which a headless or unattended run starts.</summary>
    public DateTime ClockStart { get; init; } = new(2030, 5, 6, 12, 0, 0);

    /// <summary>The screen size of a headless run, or the first size of the window, in pixels.</summary>
    public int Width { get; init; } = 1080;
    public int Height { get; init; } = 1920;

    /// <summary>Whether the window opens in a size that suits the screen and its scaling, instead of <see cref="Width"/> and <see cref="Height"/>.</summary>
    public bool FitsWindowToScreen { get; init; }

    /// <summary>Returns the message that the player sees if the graphics driver can't open the window.</summary>
    public Func<string?>? GraphicsErrorMessage { get; init; }
}

/// <summary>Starts the engine, runs its frames and ends it. There is only one host at a time.</summary>
public sealed partial class Host : IDisposable
{
    public static Host? Current { get; private set; }

    /// <summary>Whether the game runs without a window. The caller then runs each frame with <see cref="Step"/>.</summary>
    public static bool Headless => Current is not { Options.OpensWindow: true };

    /// <summary>Whether nobody plays: there is no window, or <see cref="HostOptions.Unattended"/> is set.</summary>
    public static bool Unattended => Current is not { Options: { OpensWindow: true, Unattended: false } };

    /// <summary>Whether the game's window has the keyboard focus.</summary>
    public static bool HasFocus => World.HasFocus;

    public HostOptions Options { get; }

    /// <summary>The number of draw calls in the last frame.</summary>
    public static int DrawCallCount => SceneRenderer.DrawCallCount;
    readonly MainThreadContext mainThreadContext = new();
    readonly SynchronizationContext? previousContext = SynchronizationContext.Current;

    public Host(HostOptions? options = null)
    {
        Current?.Dispose();
        Options = options ?? new();
        Current = this;
        ExceptionGuard.Reset();
        Time.Reset(Options.ClockStart);
        GameRandom.Reset(Options.Seed ?? Random.Shared.Next());
        Files.OpenDataFolder(Options.DataFolder);
        Sounds.OpenDevice();
        SynchronizationContext.SetSynchronizationContext(mainThreadContext);
        OpenWindow();
    }

    /// <summary>Runs one frame without drawing it. In this order: input and widgets, <see cref="Component.OnStart"/>, paths, physics, updates, coroutines and tasks, animations and tweens, late updates, visibility, destruction, scene change, sound.</summary>
    public void Step(float seconds)
    {
        Time.StartFrame(seconds);
        float delta = Time.Delta;
        FrameProfiler.BeginFrame();
        Input.Advance();
        Widgets.Update();
        World.RunStarts();
        FrameProfiler.EndPart("starts");
        PathFollowers.Advance(delta);
        FrameProfiler.EndPart("paths");
        Physics.Advance(delta);
        FrameProfiler.EndPart("physics");
        World.RunUpdates();
        World.AdvanceCoroutines();
        mainThreadContext.RunPostedCalls();
        FrameProfiler.EndPart("rules");
        Animators.Advance(delta);
        VisualEffects.Advance(delta); // after the animators, since effects may be attached to the figures
        Tween.Advance(delta);
        FrameProfiler.EndPart("clips");
        World.RunLateUpdates();
        FrameProfiler.EndPart("late rules");
        Visibility.Update();
        FrameProfiler.EndPart("sight");
        World.RunDelayedDestructions();
        World.DestroyQueuedObjects();
        Scenes.ChangeIfRequested();
        Sounds.Update(delta);
        FrameProfiler.EndPart("ends");
    }

    /// <summary>Makes <see cref="Run"/> return after the current frame, which ends the program.</summary>
    public static void Quit() => IsQuitting = true;

    public static bool IsQuitting { get; private set; }

    /// <summary>Raised when the host ends, after all nodes have been destroyed. Classes reset their static fields on this event, so that the next host starts afresh.</summary>
    public static event Action? Ended;

    public void Dispose()
    {
        if (Current != this)
            return;
        World.NotifyQuit();
        World.DestroyAll();
        Ended?.Invoke();
        CloseWindow();
        Prefs.Save();
        Files.CloseDataFolder(); // before the sounds fade out: the folder is free at once if the player restarts the game
        Sounds.CloseDevice();
        SynchronizationContext.SetSynchronizationContext(previousContext);
        IsQuitting = false;
        Current = null;
    }

    /// <summary>Sets the screen size, and opens a window if <see cref="HostOptions.OpensWindow"/> is set.</summary>
    partial void OpenWindow();

    partial void CloseWindow();
}
