namespace Vornic.Engine;

/// <summary>Lowers the graphics quality when pictures come late: first soft shadows go, then resolution. So the game never has to slow down.</summary>
[OutlivesHost]
static class Quality
{
    public const int MaxLevel = 3;
    const string PrefsKey = "PictureQuality";

    // Pictures at this rate are enough. TooLate seconds of delay in sum lower the quality, and LongInTime seconds without trouble raise it again.
    const double SlowestTarget = 1 / 30.0,
        TooLate = .5,
        OneHitch = .1,
        LongInTime = 15;
    static int minLevel,
        tries;
    static double secondsLate,
        secondsInTime;

    /// <summary>How far the graphics quality is lowered; 0 is full quality.</summary>
    public static int Level { get; private set; }
    public static bool Shadows => Level == 0;

    /// <summary>Whether there is a GPU. Without one the processor draws everything, and never any shadows.</summary>
    public static bool HasGpu => minLevel == 0;

    /// <summary>The resolution of the scene compared with the screen's, on each axis.</summary>
    public static float ResolutionScale =>
        Level switch
        {
            < 2 => 1,
            2 => .7f,
            _ => .5f,
        };

    /// <summary>Starts with the graphics quality of the last run, or with full quality.</summary>
    public static void Begin(bool all)
    {
        Level = all ? 0 : Math.Clamp(Prefs.GetInt(PrefsKey), 0, MaxLevel);
        (secondsLate, secondsInTime, minLevel, tries) = (0, 0, 0, 0);
    }

    /// <summary>Sets the best graphics quality that is allowed in this run.</summary>
    public static void Limit(int level)
    {
        minLevel = level;
        Level = Math.Max(Level, minLevel);
    }

    /// <summary>Raises the graphics quality by one level, since a new scene may be easier to draw.</summary>
    public static void NewScene()
    {
        secondsLate = 0;
        if (Level > Math.Max(minLevel, 1))
            Set(Level - 1);
    }

    /// <summary>Adapts the graphics quality to the last picture: its duration, the working time in it, and the time that it should take.</summary>
    public static void Measure(double passed, double busy, double wanted)
    {
        wanted = Math.Max(wanted, SlowestTarget);
        secondsLate = passed > wanted * 1.2 ? secondsLate + Math.Min(passed - wanted, OneHitch) : Math.Max(0, secondsLate - wanted * .5);
        secondsInTime = busy < wanted * .4 ? secondsInTime + passed : 0;
        if (secondsLate > TooLate && Level < MaxLevel)
            Set(Level + 1);
        // After two tries to raise the quality it stays as it is.
        else if (secondsInTime > LongInTime && Level > minLevel && tries < 2)
        {
            tries++;
            Set(Level - 1);
        }
    }

    static void Set(int level)
    {
        Level = level;
        (secondsLate, secondsInTime) = (0, 0);
        Prefs.Set(PrefsKey, level);
    }
}
