namespace Vornic.Engine;

/// <summary>The engine's clock, which advances once a frame. It doesn't stop while the game is paused.</summary>
[OutlivesHost]
public static class Time
{
    /// <summary>How many seconds the game advances in this frame: at most 0.1, multiplied by <see cref="Scale"/>.</summary>
    public static float Delta { get; internal set; }

    /// <summary>How many seconds the game has advanced since the host started: the sum of <see cref="Delta"/> over all frames.</summary>
    public static double Total { get; internal set; }

    /// <summary>How many frames have begun since the host started.</summary>
    public static long FrameCount { get; internal set; }

    /// <summary>How many frames per second the game should run at.</summary>
    public static int TargetFrameRate { get; set; } = 60;

    /// <summary>The speed of time: 1 is normal, below 1 is slow motion.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>The length of the current physics step, or else of the last one, in seconds.</summary>
    public static float PhysicsStepSeconds { get; internal set; }

    /// <summary>The local date and time. In a headless or unattended run it starts at <see cref="HostOptions.ClockStart"/> and advances with the frames.</summary>
    public static DateTime Now => fixedNow ?? (Host.Unattended ? ClockStart.AddSeconds(Total) : DateTime.Now);
    internal static DateTime ClockStart { get; set; }
    static DateTime? fixedNow;

    /// <summary>Runs an action. Meanwhile <see cref="Now"/> returns the given time.</summary>
    internal static void RunWithFixedNow(DateTime then, Action what)
    {
        fixedNow = then;
        try
        {
            what();
        }
        finally
        {
            fixedNow = null;
        }
    }

    /// <summary>Starts a frame, which advances the game by the given seconds: at most 0.1, multiplied by <see cref="Scale"/>. A time less than a tenth off that of <see cref="TargetFrameRate"/> is rounded to it, so that motion is even.</summary>
    internal static void StartFrame(float seconds)
    {
        float aim = 1f / TargetFrameRate;
        Delta = TargetFrameRate > 0 && MathF.Abs(seconds - aim) <= aim / 10 ? aim : Math.Clamp(seconds, 0, .1f);
        Delta *= Scale;
        Total += Delta;
        FrameCount++;
    }

    internal static void Reset(DateTime start)
    {
        Delta = 0;
        Total = 0;
        FrameCount = 0;
        TargetFrameRate = 60;
        Scale = 1;
        ClockStart = start;
    }
}
