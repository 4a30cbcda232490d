namespace Vornic.Engine;

public sealed record HostOptions
{
    /// <summary>Opens a window. Without one the host is stepped by hand, as fast as the machine can.</summary>
    public bool Window { get; init; }

    /// <summary>Its pictures are for keeping: nothing is left out of them, however long each takes.</summary>
    public bool OfflineRendering { get; init; }

    /// <summary>Nobody sits before its window: it goes step for step as a run without one, whatever the clock and the devices say.</summary>
    public bool Unattended { get; init; }
    public string Title { get; init; } = "Vornic";

    /// <summary>Where progress and preferences are kept; null for the usual place of the system.</summary>
    public string? DataFolder { get; init; }

    /// <summary>The seed of the rules' chance; null for a new one each time.</summary>
    public int? Seed { get; init; }

    /// <summary>The time of day at which a run without a window starts.</summary>
    public DateTime Start { get; init; } = new(2030, 5, 6, 12, 0, 0);

    /// <summary>The screen of a run without a window, and the first size of one with a window, in pixels.</summary>
    public int Width { get; init; } = 1080;
    public int Height { get; init; } = 1920;
}

/// <summary>Runs the engine: one at a time in a process.</summary>
public sealed partial class Host : IDisposable
{
    public static Host? Current { get; private set; }

    /// <summary>There is no window: time moves only with the steps.</summary>
    public static bool Headless => Current is not { Options.Window: true };

    /// <summary>Nobody plays: there is no window, or one that is only there for its pictures.</summary>
    public static bool Unattended => Current is not { Options: { Window: true, Unattended: false } };

    /// <summary>False while the player is in another program's window.</summary>
    public static bool HasFocus => World.HasFocus;

    public HostOptions Options { get; }

    /// <summary>What the last picture took.</summary>
    public static int DrawCalls => SceneRenderer.DrawCalls;
    readonly MainThreadContext mainThread = new();
    readonly SynchronizationContext? outerContext = SynchronizationContext.Current;

    public Host(HostOptions? options = null)
    {
        Current?.Dispose();
        Options = options ?? new();
        Current = this;
        Guard.Reset();
        Time.Reset(Options.Start);
        GameRandom.Reset(Options.Seed ?? Random.Shared.Next());
        Files.Open(Options.DataFolder);
        Sounds.Open();
        SynchronizationContext.SetSynchronizationContext(mainThread);
        Begin();
    }

    /// <summary>One frame: input, starts, physics, updates, routines and tasks, clips and tweens, late updates, visibility, destructions and a new scene.</summary>
    public void Step(float seconds)
    {
        Time.Advance(seconds);
        float delta = Time.Delta;
        FrameProfiler.Begin();
        Input.Advance();
        Widgets.Update();
        World.Starts();
        FrameProfiler.Mark("starts");
        PathFollowers.Advance(delta);
        FrameProfiler.Mark("paths");
        Physics.Advance(delta);
        FrameProfiler.Mark("physics");
        World.Updates();
        World.AdvanceCoroutines();
        mainThread.Run();
        FrameProfiler.Mark("rules");
        Animators.Advance(delta);
        Tween.Advance(delta);
        FrameProfiler.Mark("clips");
        World.LateUpdates();
        FrameProfiler.Mark("late rules");
        Visibility.Advance();
        FrameProfiler.Mark("sight");
        World.DestroyDue();
        World.DestroyQueued();
        Scenes.ChangeIfRequested();
        Sounds.Advance(delta);
        FrameProfiler.Mark("ends");
    }

    /// <summary>Ends the run at the end of the frame.</summary>
    public static void Quit() => Quitting = true;

    public static bool Quitting { get; private set; }

    public void Dispose()
    {
        if (Current != this)
            return;
        World.Quit();
        World.Reset();
        Physics.Reset();
        PathFollowers.Reset();
        NavGrid.Reset();
        Scenes.Reset();
        Tween.Reset();
        Widgets.Reset();
        Owners.Reset();
        Package.Close();
        End();
        Prefs.Save();
        Sounds.Close();
        Files.Close();
        SynchronizationContext.SetSynchronizationContext(outerContext);
        Quitting = false;
        Current = null;
    }

    // The parts of the engine that need a beginning and an end.
    partial void Begin();

    partial void End();
}
