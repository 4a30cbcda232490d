namespace Vornic.Engine;

/// <summary>Adapts the graphics quality to the speed of the computer. When frames come late, first the shadows go, then the resolution. When there is time to spare, they come back.</summary>
[OutlivesHost]
static class GraphicsQuality
{
    public const int MaxReduction = 3;
    const string PrefsKey = "PictureQuality";

    // A frame that takes no longer than SufficientFrameSeconds is never late. The delays of late frames add up, each with at most MaxHitchSeconds,
    // and every frame on time reduces the sum again. When it exceeds MaxSecondsLate, the quality is lowered. After MinSecondsWithTimeToSpare
    // it is raised again, but only twice in a run, not counting new scenes.
    const double SufficientFrameSeconds = 1 / 30.0,
        MaxSecondsLate = .5,
        MaxHitchSeconds = .1,
        MinSecondsWithTimeToSpare = 15;
    static int minReduction,
        raiseCount;
    static double secondsLate,
        secondsWithTimeToSpare;

    /// <summary>By how many levels the graphics quality is lowered; 0 is full quality.</summary>
    public static int Reduction { get; private set; }
    public static bool HasShadows => Reduction == 0;

    /// <summary>Whether the game is drawn as for a GPU. If the processor has to draw it while somebody plays, this is false, and there are never any shadows.</summary>
    public static bool HasGpu => minReduction == 0;

    /// <summary>The resolution of the scene compared with the screen's, on each axis.</summary>
    public static float ResolutionScale =>
        Reduction switch
        {
            < 2 => 1,
            2 => .7f,
            _ => .5f,
        };

    /// <summary>Sets the quality with which the game starts: that of the last run, or full quality.</summary>
    public static void SetStartQuality(bool fullQuality)
    {
        Reduction = fullQuality ? 0 : Math.Clamp(Prefs.GetInt(PrefsKey), 0, MaxReduction);
        (secondsLate, secondsWithTimeToSpare, minReduction, raiseCount) = (0, 0, 0, 0);
    }

    /// <summary>Limits the graphics quality of this run: it stays lowered by at least this many levels.</summary>
    public static void SetMinReduction(int level)
    {
        minReduction = level;
        Reduction = Math.Max(Reduction, minReduction);
    }

    /// <summary>Raises a lowered resolution by one level, since a new scene may be easier to draw. Shadows that have been switched off stay off.</summary>
    public static void RaiseResolutionForNewScene()
    {
        secondsLate = 0;
        if (Reduction > Math.Max(minReduction, 1))
            SetReduction(Reduction - 1);
    }

    /// <summary>Lowers or raises the graphics quality after a frame, if needed.</summary>
    /// <param name="passed">The seconds since the frame before.</param>
    /// <param name="busy">How many seconds the computer worked on this frame.</param>
    /// <param name="wanted">The seconds that a frame should take.</param>
    public static void Adapt(double passed, double busy, double wanted)
    {
        wanted = Math.Max(wanted, SufficientFrameSeconds);
        secondsLate = passed > wanted * 1.2 ? secondsLate + Math.Min(passed - wanted, MaxHitchSeconds) : Math.Max(0, secondsLate - wanted * .5);
        secondsWithTimeToSpare = busy < wanted * .4 ? secondsWithTimeToSpare + passed : 0;
        if (secondsLate > MaxSecondsLate && Reduction < MaxReduction)
            SetReduction(Reduction + 1);
        // Without the limit, the quality could go up and down for ever.
        else if (secondsWithTimeToSpare > MinSecondsWithTimeToSpare && Reduction > minReduction && raiseCount < 2)
        {
            raiseCount++;
            SetReduction(Reduction - 1);
        }
    }

    static void SetReduction(int level)
    {
        Reduction = level;
        (secondsLate, secondsWithTimeToSpare) = (0, 0);
        Prefs.Set(PrefsKey, level);
    }
}
