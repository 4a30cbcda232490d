/*
 * Describes short effects as recipes of layered parts, each registered under the name in its Sound
 * attribute. The methods share no state and only return a recipe. Parts are placed by their start
 * times, and PitchVariation is 0 throughout, so the written notes keep their pitch.
 */
using static Vornic.Content.Sounding.Tones;

namespace Vornic.Content.Sounding;

/// <summary>The sounds of the skills' roulette and of new weapons.</summary>
static class ArsenalSounds
{
    /// <summary>A tick of the roulette. Its pitch rises while the light moves.</summary>
    [Sound("roulette_tick")]
    static SoundRecipe Tick() => new(Bar("e5", 0, 0, .06f), Crack(-12, 3000, .006f)) { Gain = -11, PitchVariation = 0 };

    [Sound("roulette_stop")]
    static SoundRecipe Stop() =>
        new(Thump(-2, 150, .14f), Bell("a5", 0, -2, .3f), Bell("a5", .11f, -2, .3f), Bell("e6", .22f, -1, .9f), Sparks(-14, 70, .6f, .2f, 4500))
        {
            ReverbLevel = .14f,
            PitchVariation = 0,
            Gain = -3,
        };

    /// <summary>
    /// Two thumps .2 apart make the heartbeat, then f5, a5 and c6 climb at steps of .08.
    /// </summary>
    [Sound("skill_heart")]
    static SoundRecipe Heart() =>
        new(Thump(0, 95, .16f), Thump(-2, 110, .2f, .2f), Bell("f5", .22f, -5), Bell("a5", .3f, -5), Bell("c6", .38f, -5, 1))
        {
            ReverbLevel = .14f,
            PitchVariation = 0,
            Gain = -3,
        };

    /// <summary>
    /// Three short horn notes start .13 apart, each over before the next. At .45 the held chord and
    /// the thump arrive together, so these times must be moved together.
    /// </summary>
    [Sound("fanfare")]
    static SoundRecipe Fanfare() =>
        new(
            Whoosh(-7, 500, 4200, .45f),
            Horn("g4", .05f, .11f),
            Horn("c5", .18f, .11f),
            Horn("e5", .31f, .11f),
            Thump(0, 120, .25f, .45f),
            Horn("g5", .45f, .7f),
            Horn("e5", .45f, .7f, -7),
            Horn("c4", .45f, .7f, -7),
            Bell("c7", .47f, -9, 1.2f),
            Sparks(-15, 70, 1, .45f, 4500)
        )
        {
            ReverbLevel = .18f,
            ReverbSeconds = 1.3f,
            PitchVariation = 0,
            Gain = -2,
        };
}
