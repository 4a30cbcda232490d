/*
 * Describes looping background sounds as recipes of tones, one method for each name in a Sound
 * attribute. A recipe starts with one or two layers of filtered noise from Draught, in some joined
 * by a low saw tone from Hum, and both of these hold for the shared length Seconds. Short events
 * such as cries, bells and clinks are then laid over that bed by their start times. Loop gives the
 * recipes the same settings, so they differ in their tones alone.
 */
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>The background sounds of the maps. They are covered by the music, and can be heard while the fight is paused.</summary>
static class MapAmbiences
{
    /// <summary>
    /// Draught and Hum hold for this long, so short events belong inside these 11 seconds; the
    /// latest one starts at 9.9.
    /// </summary>
    const float Seconds = 11;

    static SoundRecipe Loop(params Tone[] tones) =>
        new(tones)
        {
            Loops = true,
            PitchVariation = 0,
            Gain = -15,
            ReverbLevel = .25f,
            ReverbSeconds = 2,
            MaxVoices = 1,
        };

    /// <summary>
    /// Noise kept between two filters: above cuts what lies lower, below cuts what lies higher. The
    /// defaults with below = 480 leave the band from 70 to 480.
    /// </summary>
    static Tone Draught(float gain, float below, float flutter = .27f, float above = 70) =>
        new()
        {
            Waveform = Noise,
            Gain = gain,
            Attack = .02f,
            Hold = Seconds,
            Release = .1f,
            LowPass = below,
            HighPass = above,
            TremoloRate = flutter,
            TremoloDepth = .6f,
            UnisonVoices = 2,
            UnisonWidth = 1,
        };

    /// <summary>
    /// The low-pass follows the pitch, so a hum keeps the same few overtones at any height: 58 is
    /// cut at 232, 203 at 812.
    /// </summary>
    static Tone Hum(float gain, float pitch, float flutter = 0) =>
        new()
        {
            Waveform = Saw,
            Gain = gain,
            Pitch = pitch,
            Attack = .02f,
            Hold = Seconds,
            Release = .1f,
            LowPass = pitch * 4,
            UnisonVoices = 2,
            Detune = 5,
            UnisonWidth = .6f,
            TremoloRate = flutter,
            TremoloDepth = .3f,
        };

    /// <summary>A bird that cries a few times.</summary>
    static IEnumerable<Tone> Cry(float at, int times, float from, float to, string vowels, float side, float gain = -14) =>
        Enumerable
            .Range(0, times)
            .Select(i => new Tone
            {
                Waveform = Saw,
                StartTime = at + i * .42f,
                Gain = gain - i * 1.5f,
                Pitch = from,
                PitchTo = to,
                PitchSweepTime = .3f,
                Attack = .03f,
                Hold = .08f,
                Release = .18f,
                Vowels = vowels,
                ThroatLength = .5f,
                Pan = side,
            });

    /// <summary>
    /// The first bird starts at 2.1, 2.52 and 2.94 with gains of -14, -15.5 and -17. One cry takes
    /// .03 + .08 + .18 = .29 seconds, less than the step of .42, so a short gap stays between them.
    /// </summary>
    [Sound("ambience_oldtown")]
    static SoundRecipe OldTown() => Loop([Draught(0, 480), .. Cry(2.1f, 3, 520, 430, "aa", -.7f), .. Cry(7.4f, 2, 480, 400, "aa", .6f, -18)]);

    [Sound("ambience_harbour")]
    static SoundRecipe Harbour() =>
        Loop([
            Draught(0, 900, .18f),
            Draught(-6, 2400, .36f, 600),
            .. Cry(1.4f, 4, 1150, 760, "ia", .6f),
            .. Cry(6.8f, 3, 1250, 820, "ia", -.5f, -17),
            Bell("e5", 4.6f, -22, 1.6f),
            Bell("e5", 9.2f, -25, 1.6f),
        ]);

    [Sound("ambience_railyard")]
    static SoundRecipe RailYard() =>
        Loop(
            Draught(0, 420),
            Hum(-20, 98, .3f),
            Clink(-15, 310, 1.2f, 2.2f),
            Clink(-19, 290, 1.2f, 2.5f),
            Thump(-12, 90, .5f, 2.2f),
            Clink(-20, 420, .8f, 7.6f)
        );

    [Sound("ambience_mall")]
    static SoundRecipe Mall() => Loop(Draught(0, 700, .09f), Hum(-14, 120), Bar("g5", 3, -19, .8f), Bar("e5", 3.5f, -19, 1), Clink(-24, 900, .3f, 7.9f));

    /// <summary>
    /// The cast gives the bare list of start times a type; without it Select could not be called on
    /// it.
    /// </summary>
    [Sound("ambience_refinery")]
    static SoundRecipe Refinery() =>
        Loop([
            Draught(-3, 260, 1.1f, 40),
            Hum(-9, 58, 2.2f),
            .. ((float[])[1.8f, 6.1f, 9.3f]).Select(at => Whoosh(-13, 3200, 1400, 1.3f, at)),
            Clink(-21, 240, 1, 4.2f),
        ]);

    /// <summary>
    /// The drops vary by their index and not by chance, so they are the same in each run.
    /// Multiplication and remainder go from left to right: for i = 2, 542 % 500 = 42 gives a pitch
    /// of 942, and 542 % 700 gives a target of 2042. Gain steps through -11, -14, -17, and Pan
    /// through left, middle, right.
    /// </summary>
    [Sound("ambience_underground")]
    static SoundRecipe Underground() =>
        Loop([
            Draught(0, 190, .14f, 35),
            .. ((float[])[.9f, 2.8f, 3.1f, 5.7f, 8.2f, 9.9f]).Select(
                (at, i) =>
                    new Tone
                    {
                        StartTime = at,
                        Gain = -11 - i % 3 * 3,
                        Pitch = 900 + i * 271 % 500,
                        PitchTo = 1500 + i * 271 % 700,
                        PitchSweepTime = .03f,
                        Attack = .002f,
                        Release = .08f,
                        Pan = i % 3 - 1,
                    }
            ),
        ]);

    [Sound("ambience_airfield")]
    static SoundRecipe Airfield() =>
        Loop([Draught(2, 620, .21f), Draught(-4, 1900, .34f, 500), .. ((float[])[.8f, 1.5f, 4.9f, 5.4f, 6.2f, 9.6f]).Select(at => Clink(-22, 1350, .25f, at))]);

    /// <summary>
    /// The second hum lies 3 Hz above the octave of the first, so the two beat slowly against each
    /// other.
    /// </summary>
    [Sound("ambience_laboratory")]
    static SoundRecipe Laboratory() =>
        Loop(Draught(-4, 1100, .09f), Hum(-8, 100), Hum(-16, 203, .5f), Bar("c6", 2.4f, -20, .2f), Bar("c6", 7.9f, -20, .2f), Bar("g5", 8.2f, -22, .2f));

    [Sound("ambience_road")]
    static SoundRecipe Road() => Loop(Draught(2, 800, .4f), Draught(-8, 3000, .7f, 900));
}
