/*
 * Builds the sounds of coins, hearts, props and weapons being picked up or readied. Coin makes the
 * layers of a single coin, and the three money sounds place it once, four times or eleven times at
 * different moments. The others are put together from the shared tone helpers. Each recipe stands
 * alone and is bound to its name by the Sound attribute.
 */
using static Vornic.Content.Sounding.Tones;

namespace Vornic.Content.Sounding;

/// <summary>The sounds of pickups.</summary>
static class PickupSounds
{
    /// <summary>
    /// All four layers start together and follow the given gain and pitch, except that the crack
    /// stays at 5000. Coin(.055f, 1810, -2) gives a clink at 1810 with gain -2, then tones at 2715
    /// with -5 and about 4362 with -11, and the crack with -16.
    /// </summary>
    public static Tone[] Coin(float at, float pitch, float gain = 0) =>
        [
            Clink(gain, pitch, .2f, at),
            new()
            {
                Gain = gain - 3,
                StartTime = at,
                Pitch = pitch * 1.5f,
                Release = .34f,
            },
            new()
            {
                Gain = gain - 9,
                StartTime = at,
                Pitch = pitch * 2.41f,
                Release = .12f,
            },
            Crack(gain - 14, 5000, .008f, at),
        ];

    /// <summary>
    /// Coin multiplies its pitch, so it needs a number, and Hertz turns the note's name into one.
    /// </summary>
    [Sound("gold")]
    static SoundRecipe OneCoin() =>
        new(Coin(0, Hertz("c6")))
        {
            Variants = 4,
            PitchVariation = 0, // it is played at several pitches, as a scale
            Gain = -12,
        };

    [Sound("TrySounds/Gold")]
    static SoundRecipe Coins() =>
        new([.. Coin(0, 1520), .. Coin(.055f, 1810, -2), .. Coin(.1f, 1640, -4), .. Coin(.17f, 1960, -7)])
        {
            Variants = 4,
            PitchVariation = .6f,
            Gain = -15,
            MaxVoices = 2,
        };

    /// <summary>
    /// The gaps grow with i * i, from .026 seconds to .134, so the coins pour out and then trickle
    /// from .05 to .85. The remainder scatters their pitches between 2100 and 2999 without
    /// repeating one: 2100, 2677, 2354, 2931 and so on. Each coin is .7 quieter than the last.
    /// </summary>
    [Sound("coin_box")]
    static SoundRecipe ManyCoins() =>
        new([
            .. Enumerable.Range(0, 11).SelectMany(i => Coin(.05f + i * i * .006f + i * .02f, 2100 + i * 577 % 900, -i * .7f)),
            Bar("c6", 0, 0),
            Bar("g6", .07f, -1),
            Bell("c7", .14f, -5),
        ])
        {
            ReverbLevel = .06f,
            Gain = -4,
        };

    [Sound("gainprop")]
    static SoundRecipe Pickup() =>
        new(Bar("e5"), Bar("a5", .05f), Bell("e6", .1f, -5, .45f), Whoosh(-14, 1200, 4000, .2f))
        {
            ReverbLevel = .06f,
            Gain = -5,
            PitchVariation = 0,
        };

    /// <summary>
    /// The slide ends on 880, which is a5, and the bell rings an octave above it. Changing one
    /// without the other puts them out of tune.
    /// </summary>
    [Sound("redHeart")]
    static SoundRecipe Heart() =>
        new(
            new()
            {
                Pitch = 420,
                PitchTo = 880,
                PitchSweepTime = .05f,
                Attack = .003f,
                Release = .12f,
            },
            Bell("a6", .045f, -7, .3f)
        )
        {
            Gain = -7,
            PitchVariation = 1,
        };

    /// <summary>
    /// Two clicks: three tones at once, then a lower and heavier three at .11 seconds. A thin ring
    /// follows at .13.
    /// </summary>
    [Sound("equip_weapon")]
    static SoundRecipe Equip() =>
        new(
            Thump(-5, 170, .06f),
            Clink(-3, 900, .05f),
            Crack(-5, 1700, .02f),
            Clink(0, 640, .08f, .11f),
            Crack(-1, 1300, .03f, .11f),
            Thump(0, 150, .1f, .11f),
            Clink(-11, 2400, .2f, .13f)
        )
        {
            Gain = -7,
            PitchVariation = .1f,
            ReverbLevel = .03f,
        };

    /// <summary>
    /// Built like the weapon's two clicks, but the second waits until .2 seconds, and a faint
    /// whoosh fills the gap.
    /// </summary>
    [Sound("reload")]
    static SoundRecipe Reload() =>
        new(
            Clink(-3, 1120, .04f),
            Crack(-6, 2200, .015f),
            Whoosh(-16, 900, 1700, .12f, .04f),
            Clink(0, 760, .06f, .2f),
            Crack(-2, 1500, .025f, .2f),
            Thump(-4, 170, .06f, .2f)
        )
        {
            Gain = -6,
            PitchVariation = .2f,
        };
}
