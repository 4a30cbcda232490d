namespace Vornic.Engine;

/// <summary>What is left out when frames come late: first soft shadows, then sharpness. The fight never slows for its picture.</summary>
static class Quality
{
    const string Kept = "PictureQuality";
    const int Worst = 3, SoonWorse = 30, SlowlyBetter = 600;
    static int late, early, tries;

    /// <summary>0 leaves out nothing.</summary>
    public static int Level { get; private set; }
    public static bool Shadows => Level == 0;
    /// <summary>The scene's pixels for each of the window's, along one side.</summary>
    public static float Sharpness => Level switch { < 2 => 1, 2 => .7f, _ => .5f };

    /// <summary>Begins as well as the last run ended.</summary>
    public static void Begin() { Level = Math.Clamp(Prefs.GetInt(Kept), 0, Worst); (late, early, tries) = (0, 0, 0); }

    /// <summary>Hears of every frame: how long it was, how long it worked, and how long it may take.</summary>
    public static void Judge(double passed, double busy, double wanted)
    {
        late = passed > wanted * 1.2 ? late + 1 : Math.Max(0, late - 2);
        early = busy < wanted * .4 ? early + 1 : 0;
        if (late > SoonWorse && Level < Worst) Set(Level + 1);
        // A step back up that failed twice isn't tried again.
        else if (early > SlowlyBetter && Level > 0 && tries < 2) { tries++; Set(Level - 1); }
    }

    static void Set(int level)
    {
        Level = level;
        (late, early) = (0, 0);
        Prefs.Set(Kept, level);
    }
}
