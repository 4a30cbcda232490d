namespace Vornic.Engine;

/// <summary>What is left out when pictures come late: first soft shadows, then sharpness. The fight never slows for its picture.</summary>
static class Quality
{
    public const int MaxLevel = 3;
    const string PrefsKey = "PictureQuality";

    // A scene needs no more pictures a second than this. Added up, so many seconds late are too many, and so many in time are enough to try more.
    const double SlowestTarget = 1 / 30.0,
        TooLate = .5,
        OneHitch = .1,
        LongInTime = 15;
    static int minLevel,
        tries;
    static double late,
        early;

    /// <summary>0 leaves out nothing.</summary>
    public static int Level { get; private set; }
    public static bool Shadows => Level == 0;

    /// <summary>Otherwise there will be no shadows in this run, and the processor draws every point.</summary>
    public static bool HasGpu => minLevel == 0;

    /// <summary>The scene's pixels for each of the window's, along one side.</summary>
    public static float ResolutionScale =>
        Level switch
        {
            < 2 => 1,
            2 => .7f,
            _ => .5f,
        };

    /// <summary>Begins as well as the last run ended, or with everything.</summary>
    public static void Begin(bool all)
    {
        Level = all ? 0 : Math.Clamp(Prefs.GetInt(PrefsKey), 0, MaxLevel);
        (late, early, minLevel, tries) = (0, 0, 0, 0);
    }

    /// <summary>From now on at least so much is left out.</summary>
    public static void Limit(int level)
    {
        minLevel = level;
        Level = Math.Max(Level, minLevel);
    }

    /// <summary>What was too much in one scene says little of the next: it begins a step sharper.</summary>
    public static void NewScene()
    {
        late = 0;
        if (Level > Math.Max(minLevel, 1))
            Set(Level - 1);
    }

    /// <summary>Hears of every picture: how long it took, how long of that was work, and how long it may take.</summary>
    public static void Measure(double passed, double busy, double wanted)
    {
        wanted = Math.Max(wanted, SlowestTarget);
        late = passed > wanted * 1.2 ? late + Math.Min(passed - wanted, OneHitch) : Math.Max(0, late - wanted * .5);
        early = busy < wanted * .4 ? early + passed : 0;
        if (late > TooLate && Level < MaxLevel)
            Set(Level + 1);
        // A step back up that failed twice isn't tried again.
        else if (early > LongInTime && Level > minLevel && tries < 2)
        {
            tries++;
            Set(Level - 1);
        }
    }

    static void Set(int level)
    {
        Level = level;
        (late, early) = (0, 0);
        Prefs.Set(PrefsKey, level);
    }
}
