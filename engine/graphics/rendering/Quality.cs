namespace Vornic.Engine;

/// <summary>Lowers the graphics quality when frames come late: first soft shadows go, then resolution. So the game never has to slow down.</summary>
[OutlivesHost]
static class Quality
{
    public const int MaxReduction = 3;
    const string PrefsKey = "PictureQuality";

    // A frame that takes no longer than SufficientFrameSeconds is never late. When the delays of late frames add up to more than MaxSecondsLate,
    // the quality is lowered. After MinSecondsOnTime with time to spare it is raised again.
    const double SufficientFrameSeconds = 1 / 30.0,
        MaxSecondsLate = .5,
        MaxHitchSeconds = .1,
        MinSecondsOnTime = 15;
    static int minReduction,
        raiseCount;
    static double secondsLate,
        secondsOnTime;

    /// <summary>How far the graphics quality is lowered; 0 is full quality.</summary>
    public static int Reduction { get; private set; }
    public static bool HasShadows => Reduction == 0;

    /// <summary>Whether there is a GPU. Without one the processor draws everything, and never any shadows.</summary>
    public static bool HasGpu => minReduction == 0;

    /// <summary>The resolution of the scene compared with the screen's, on each axis.</summary>
    public static float ResolutionScale =>
        Reduction switch
        {
            < 2 => 1,
            2 => .7f,
            _ => .5f,
        };

    /// <summary>Starts with the graphics quality of the last run, or with full quality.</summary>
    public static void Begin(bool fullQuality)
    {
        Reduction = fullQuality ? 0 : Math.Clamp(Prefs.GetInt(PrefsKey), 0, MaxReduction);
        (secondsLate, secondsOnTime, minReduction, raiseCount) = (0, 0, 0, 0);
    }

    /// <summary>Sets the best graphics quality that is allowed in this run.</summary>
    public static void SetMinReduction(int level)
    {
        minReduction = level;
        Reduction = Math.Max(Reduction, minReduction);
    }

    /// <summary>Raises the graphics quality by one level, since a new scene may be easier to draw.</summary>
    public static void RaiseForNewScene()
    {
        secondsLate = 0;
        if (Reduction > Math.Max(minReduction, 1))
            SetReduction(Reduction - 1);
    }

    /// <summary>Adapts the graphics quality to the last frame: its duration, the working time in it, and the time that it should take.</summary>
    public static void Adapt(double passed, double busy, double wanted)
    {
        wanted = Math.Max(wanted, SufficientFrameSeconds);
        secondsLate = passed > wanted * 1.2 ? secondsLate + Math.Min(passed - wanted, MaxHitchSeconds) : Math.Max(0, secondsLate - wanted * .5);
        secondsOnTime = busy < wanted * .4 ? secondsOnTime + passed : 0;
        if (secondsLate > MaxSecondsLate && Reduction < MaxReduction)
            SetReduction(Reduction + 1);
        // After two tries to raise the quality it stays as it is.
        else if (secondsOnTime > MinSecondsOnTime && Reduction > minReduction && raiseCount < 2)
        {
            raiseCount++;
            SetReduction(Reduction - 1);
        }
    }

    static void SetReduction(int level)
    {
        Reduction = level;
        (secondsLate, secondsOnTime) = (0, 0);
        Prefs.Set(PrefsKey, level);
    }
}
