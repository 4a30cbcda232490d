namespace Vornic.Engine;

/// <summary>Frame time. The engine knows no pause: this always goes on.</summary>
public static class Time
{
    /// <summary>Seconds of this frame, at most 0.1.</summary>
    public static float Delta { get; internal set; }

    /// <summary>Seconds since the host began, the sum of all frames.</summary>
    public static double Total { get; internal set; }
    public static long Frame { get; internal set; }

    /// <summary>Frames a second that are aimed at.</summary>
    public static int TargetFrameRate { get; set; } = 60;

    /// <summary>Below 1 everything goes slower.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>Seconds of the physics step under way.</summary>
    public static float Step { get; internal set; }

    /// <summary>The time of day, local. Without a window it starts at a given moment and moves with the frames.</summary>
    public static DateTime Now => Host.Unattended ? Start.AddSeconds(Total) : DateTime.Now;
    internal static DateTime Start { get; set; }

    /// <summary>Begins a frame. One that keeps the target rate within a tenth counts as exactly that long, so that motion is even.</summary>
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
        Start = start;
    }
}
