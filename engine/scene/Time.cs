namespace Vornic.Engine;

/// <summary>Frame time. The engine has no pause, so this time always goes on.</summary>
[OutlivesHost]
public static class Time
{
    /// <summary>The length of this frame in seconds, at most 0.1.</summary>
    public static float Delta { get; internal set; }

    /// <summary>Seconds since the host started: the sum of all frames.</summary>
    public static double Total { get; internal set; }
    public static long Frame { get; internal set; }

    /// <summary>The wanted frames per second.</summary>
    public static int TargetFrameRate { get; set; } = 60;

    /// <summary>The speed of time: 1 is normal, below 1 is slow motion.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>The length of the current physics step in seconds.</summary>
    public static float PhysicsStep { get; internal set; }

    /// <summary>The local time of day. In a headless or unattended run it starts at <see cref="HostOptions.ClockStart"/> and advances with the frames.</summary>
    public static DateTime Now => fixedNow ?? (Host.Unattended ? ClockStart.AddSeconds(Total) : DateTime.Now);
    internal static DateTime ClockStart { get; set; }
    static DateTime? fixedNow;

    /// <summary>Runs an action during which <see cref="Now"/> returns the given time.</summary>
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

    /// <summary>Starts a frame. A duration within a tenth of the target is taken as exactly the target, so that motion is even.</summary>
    internal static void Advance(float seconds)
    {
        float aim = 1f / TargetFrameRate;
        Delta = TargetFrameRate > 0 && MathF.Abs(seconds - aim) <= aim / 10 ? aim : Math.Clamp(seconds, 0, .1f);
        Delta *= Scale;
        Total += Delta;
        Frame++;
    }

    internal static void Reset(DateTime start)
    {
        Delta = 0;
        Total = 0;
        Frame = 0;
        TargetFrameRate = 60;
        Scale = 1;
        ClockStart = start;
    }
}
