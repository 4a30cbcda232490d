/*
 * Builds the sounds of a squad that arrives by plane, lands and drops bombs. Each recipe is
 * complete in itself and bound to its name by the Sound attribute, so one can be changed without
 * touching the others. The limits on voices differ because the plane's sound lasts far longer than
 * the rest.
 */
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

static class RescueSounds
{
    /// <summary>Propellers that get lower in pitch as the plane flies past, and a bugle.</summary>
    [Sound("squad_plane")]
    static SoundRecipe Plane() =>
        new(
            new Tone
            {
                Waveform = Saw,
                Pitch = 112,
                PitchTo = 72,
                PitchSweepTime = 1.6f,
                Attack = .5f,
                Hold = .3f,
                Release = 1.6f,
                LowPass = 1100,
                LowPassTo = 260,
                FilterSweepTime = 2,
                UnisonVoices = 4,
                Detune = 22,
                TremoloRate = 24,
                TremoloDepth = .35f,
                UnisonWidth = .9f,
            },
            Whoosh(-3, 1400, 300, 1.8f),
            Horn("g4", .1f, .06f, -7),
            Horn("c5", .26f, .06f, -7),
            Horn("e5", .42f, .06f, -7),
            Horn("g5", .58f, .3f, -7)
        )
        {
            // The propellers take 2.4 seconds (.5 + .3 + 1.6), so a second plane would blur the
            // bugle's four notes, which start only .16 apart. Hence the single voice.
            Gain = -3,
            MaxVoices = 1,
        };

    /// <summary>Boots, a buckle, and a collapsing parachute.</summary>
    [Sound("squad_lands")]
    static SoundRecipe Lands() =>
        new(Thump(0, 140, .12f), Thump(-4, 120, .1f, .07f), Clink(-12, 1700, .06f, .12f), Whoosh(-9, 2200, 600, .35f))
        {
            Variants = 3,
            Gain = -7,
            MaxVoices = 2,
        };

    /// <summary>
    /// The fall from 2100 to 900 takes .5 seconds and the tone .51, so it stops as it reaches the
    /// bottom. A longer tone would hang on the low note.
    /// </summary>
    [Sound("squad_bomb")]
    static SoundRecipe Whistle() =>
        new(
            new Tone
            {
                Pitch = 2100,
                PitchTo = 900,
                PitchSweepTime = .5f,
                Attack = .15f,
                Hold = .3f,
                Release = .06f,
            }
        )
        {
            Variants = 3,
            Gain = -11,
            MaxVoices = 2,
        };
}
