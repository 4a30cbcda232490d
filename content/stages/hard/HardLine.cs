namespace Vornic.Content;

/// <summary>The hard line repeats each stage of the main line at another time of day. The balance script writes the rows and waves.</summary>
public static class HardLine
{
    /// <summary>Added to the ids of normal stages and their waves to get those of the hard ones.</summary>
    public const int StageShift = 400000,
        WaveShift = 500000;

    /// <summary>The time limit for a boss, so that a player who is too weak finds out soon.</summary>
    public const int BossSeconds = 75;

    const int TakeMines = 11311,
        PeddlerHasMines = 11312,
        BeatTheClock = 11313;

    static readonly TimeOfDay FullMoon = new(0xb0ccff, .84f, 0x6484c8, 0x1c2c5c, default) { Lit = .6f, Lamps = 10 },
        Afterglow = new(0xffb0b0, .95f, 0x8078d8, 0x4c3070, default) { Lit = .6f, Lamps = 8 };

    [ThreadStatic]
    static bool building;

    internal static bool Repeats(int stage) => stage is > 100000 and < 200000;

    /// <summary>The time of day for the stage that is being built: the other one if it belongs to the hard line.</summary>
    internal static TimeOfDay Hour(TimeOfDay normal) => building ? Other(normal) : normal;

    /// <summary>
    /// At this point, the guns of the first chapters would be weaker than the player's own. Land mines replace them, because they are an additional
    /// weapon and grow with the stage.
    /// </summary>
    internal static GameProp Loan(GameProp normal) =>
        building && (normal is GameProp.MGProp or GameProp.ShotGunProp or GameProp.ScatterProp) ? GameProp.MineProp : normal;

    internal static Node Build(Func<StageBuilder> normal)
    {
        building = true;
        try
        {
            var stage = normal().Finish();
            stage.GetAll<BaseTaskMode>(includeInactive: true).ForEach(Harden);
            return stage;
        }
        finally
        {
            building = false;
        }
    }

    static void Harden(BaseTaskMode objective)
    {
        switch (objective)
        {
            case ClearWavesMode clear:
                clear.m_Waves = [.. clear.m_Waves.Select(wave => wave + WaveShift)];
                break;
            case KillAppointMonsterMode { m_MonsterIds: [>= 3001 and <= 3009] } boss: // his first message is free, because his hint comes later
                (boss.m_CountDownTime, boss.m_PlotTipsId) = (BossSeconds, [BeatTheClock, .. boss.m_PlotTipsId.Skip(1)]);
                break;
            case KillForPropMode prize:
                (prize.m_GameProp, prize.m_TargetTipsId[1]) = (Loan(prize.m_GameProp), TakeMines);
                if (prize.m_PlotTipsId[0] == Stage02.PeddlerHasGun)
                    prize.m_PlotTipsId[0] = PeddlerHasMines;
                break;
        }
    }

    // Night, rain and fog become a red dawn, and sunshine a moonlit night. On sand and dust moonlight looks grey, so there it is the time after
    // sunset. Some of the place's own light remains, so that the chapters still look different.
    static TimeOfDay Other(TimeOfDay normal)
    {
        const float most = .8f,
            bright = .85f;
        const int dusty = 35;
        int warmth = (byte)(normal.Haze >> 16) - (byte)normal.Haze;
        var other =
            normal.Strength < bright ? TimeOfDay.RedDawn
            : warmth > dusty ? Afterglow
            : FullMoon;
        return normal with
        {
            Sun = Brush.Mix(normal.Sun, other.Sun, most),
            Strength = other.Strength,
            Sky = Brush.Mix(normal.Sky, other.Sky, most),
            Haze = Brush.Mix(normal.Haze, other.Haze, most),
            Toward = normal.Toward with { X = -normal.Toward.X },
            Lit = other.Lit,
            Lamps = MathF.Max(normal.Lamps, other.Lamps),
        };
    }
}
