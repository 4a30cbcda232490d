namespace Vornic.Content;

/// <summary>Each stage of the normal line once more, at another hour. The balance script writes its row and its waves.</summary>
public static class HardLine
{
    /// <summary>What is added to the id of a normal stage, and to those of its waves.</summary>
    public const int StageShift = 400000,
        WaveShift = 500000;

    [ThreadStatic]
    static bool building;

    internal static bool Repeats(int stage) => stage is > 100000 and < 200000;

    /// <summary>The hour at which a stage that asks for this one is built just now.</summary>
    internal static TimeOfDay Hour(TimeOfDay normal) => building ? Other(normal) : normal;

    internal static Node Build(Func<StageBuilder> normal)
    {
        building = true;
        try
        {
            var stage = normal().Finish();
            foreach (var objective in stage.GetAll<ClearWavesMode>(hidden: true))
                objective.m_Waves = [.. objective.m_Waves.Select(wave => wave + WaveShift)];
            return stage;
        }
        finally
        {
            building = false;
        }
    }

    // Sunshine becomes a moonlit night; night, rain and fog a red dawn. A little of the place's own light stays, so that chapters still differ.
    static TimeOfDay Other(TimeOfDay normal)
    {
        const float most = .75f,
            bright = .85f;
        var other = normal.Strength < bright ? TimeOfDay.RedDawn : TimeOfDay.Moonlight;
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
