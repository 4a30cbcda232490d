namespace Vornic.Engine;

public sealed record HostOptions
{
    /// <summary>Whether the host opens a window. Without one it is headless: the caller steps it, as fast as the machine can.</summary>
    public bool OpensWindow { get; init; }

    /// <summary>Whether the frames are saved as pictures, and so drawn in full quality and with every asset, however long that takes.</summary>
    public bool OfflineRendering { get; init; }

    /// <summary>Whether nobody plays, though there is a window: real time and input devices are ignored, and the game steps exactly as in a headless run.</summary>
    public bool Unattended { get; init; }
    public string Title { get; init; } = "Vornic";

    /// <summary>The folder for progress and preferences; null for the system's usual one.</summary>
    public string? DataFolder { get; init; }

    /// <summary>The seed of <see cref="GameRandom"/>; null for a random one.</summary>
    public int? Seed { get; init; }

    /// <summary>The time of day at which a headless or unattended run starts.</summary>
    public DateTime ClockStart { get; init; } = new(2030, 5, 6, 12, 0, 0);

    /// <summary>The screen size of a headless run, or the first size of the window, in pixels.</summary>
    public int Width { get; init; } = 1080;
    public int Height { get; init; } = 1920;

    /// <summary>Whether the window opens in a size that suits the screen and its scaling, instead of <see cref="Width"/> and <see cref="Height"/>.</summary>
    public bool FitsWindowToScreen { get; init; }

    /// <summary>Gives the message for the player if the graphics driver can't open the window.</summary>
    public Func<string?>? GraphicsErrorMessage { get; init; }
}

/// <summary>Runs the engine. There is one host at a time.</summary>
public sealed partial class Host : IDisposable
{
    public static Host? Current { get; private set; }

    /// <summary>Whether there is no window. Time then passes only with <see cref="Step"/>.</summary>
    public static bool Headless => Current is not { Options.OpensWindow: true };

    /// <summary>Whether nobody plays, because the host is headless or has its window only to save pictures.</summary>
    public static bool Unattended => Current is not { Options: { OpensWindow: true, Unattended: false } };

    /// <summary>Whether the game's window has the focus, and not another program's.</summary>
    public static bool HasFocus => World.HasFocus;

    public HostOptions Options { get; }

    /// <summary>The number of draw calls in the last frame.</summary>
    public static int DrawCalls => SceneRenderer.DrawCalls;
    readonly MainThreadContext mainThread = new();
    readonly SynchronizationContext? outerContext = SynchronizationContext.Current;

    public Host(HostOptions? options = null)
    {
        Current?.Dispose();
        Options = options ?? new();
        Current = this;
        Guard.Reset();
        Time.Reset(Options.ClockStart);
        GameRandom.Reset(Options.Seed ?? Random.Shared.Next());
        Files.OpenDataFolder(Options.DataFolder);
        Sounds.OpenDevice();
        SynchronizationContext.SetSynchronizationContext(mainThread);
        OpenWindow();
    }

    /// <summary>Runs one frame: input, <see cref="Component.OnStart"/>, paths, physics, updates, coroutines and tasks, clips and tweens, late updates, visibility, destructions and a scene change.</summary>
    public void Step(float seconds)
    {
        Time.Advance(seconds);
        float delta = Time.Delta;
        FrameProfiler.Begin();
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
        mainThread.RunPosted();
        FrameProfiler.EndPart("rules");
        Animators.Advance(delta);
        Tween.Advance(delta);
        FrameProfiler.EndPart("clips");
        World.RunLateUpdates();
        FrameProfiler.EndPart("late rules");
        Visibility.Advance();
        FrameProfiler.EndPart("sight");
        World.DestroyDue();
        World.DestroyQueued();
        Scenes.ChangeIfRequested();
        Sounds.Update(delta);
        FrameProfiler.EndPart("ends");
    }

    /// <summary>Ends the program after this frame.</summary>
    public static void Quit() => Quitting = true;

    public static bool Quitting { get; private set; }

    /// <summary>Raised when the host ends, after all nodes have been destroyed. Classes with static fields that belong to a run reset them here.</summary>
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
        Files.CloseDataFolder(); // before the sounds fade out, so that a player who starts the game again at once can
        Sounds.CloseDevice();
        SynchronizationContext.SetSynchronizationContext(outerContext);
        Quitting = false;
        Current = null;
    }

    partial void OpenWindow();

    partial void CloseWindow();
}
