/*
 * Makes the camp's sounds: short one-shot effects such as building and mending, and loops for the
 * crowd and the surroundings. Effects list their tones directly or collect them in loops, then
 * wrap them in a recipe. The three background sounds go through Surroundings, which gives them the
 * same looping settings and a level of their own, and Wind supplies a noise bed under each. In a
 * loop the bed should outlast the other tones, so check their end times when changing an offset or
 * a length.
 */
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>The sounds of the camp.</summary>
static class CampSounds
{
    [Sound("campbuild")]
    static SoundRecipe Building()
    {
        var tones = new List<Tone>();
        // Start times of nine blows in groups of three, four and two, with longer pauses after .48
        // and 1.67. The closing thump below is placed by hand, so lengthening this list means
        // moving it.
        float[] blows = [0, .24f, .48f, .95f, 1.19f, 1.43f, 1.67f, 2.15f, 2.4f];
        for (int i = 0; i < blows.Length; i++)
        {
            // Remainder comes before the multiplication, so the pitch factor cycles through 1,
            // 1.07 and 1.14, and neighbouring blows differ.
            float at = blows[i],
                pitch = 1 + i % 3 * .07f;
            tones.AddRange([
                Thump(-1, 210 * pitch, .08f, at),
                Crack(-5, 1300, .03f, at),
                Clink(-7, 620 * pitch, .07f, at),
                new()
                {
                    Waveform = Noise,
                    Gain = 0,
                    StartTime = at,
                    BandPass = 780 * pitch,
                    Resonance = 5,
                    Release = .08f,
                },
            ]);
        }
        // Sawing between the hammer blows.
        for (int i = 0; i < 4; i++)
            tones.Add(Whoosh(-11, i % 2 == 0 ? 1500 : 2300, i % 2 == 0 ? 2500 : 1400, .22f, .68f + i * .3f));
        // The final thump comes .2 after the last blow at 2.4; the last saw stroke, started at .68
        // + 3 * .3 = 1.58, is over by then.
        tones.AddRange([Thump(3, 100, .4f, 2.6f), Tail(-6, 1200, .6f, 2.6f)]);
        return new([.. tones])
        {
            ReverbLevel = .08f,
            PitchVariation = 0,
            Gain = -4,
            MaxVoices = 1,
        };
    }

    /// <summary>
    /// Three blows with the same thump, crack and clink layers as the building sound, but at one
    /// fixed pitch. SelectMany flattens the three tones per blow into the recipe, and the cast
    /// gives the list of times a type to call it on. The bells wait until .8, after the last blow
    /// at .44.
    /// </summary>
    [Sound("camp_mend")]
    static SoundRecipe Mending() =>
        new([
            .. ((float[])[0, .22f, .44f]).SelectMany(at => new[] { Thump(-1, 220, .08f, at), Crack(-5, 1300, .03f, at), Clink(-7, 640, .07f, at) }),
            Bell("g5", .8f, -8),
            Bell("c6", .9f, -7),
        ])
        {
            Gain = -5,
        };

    [Sound("firework")]
    static SoundRecipe Firework() => new(Crack(-4, 1500, .05f), Thump(0, 120, .25f), Tail(-10, 1400, .6f), Sparks(-9, 40, .7f, .2f)) { Gain = -8 };

    /// <summary>
    /// Horns play three chords: c4 and g4 at 0, f4 and a4 at .25, then a held C major of g4, c5 and
    /// e5 at .5. The second thump and the tail share that .5, so move them with the last chord.
    /// </summary>
    [Sound("campUp")]
    static SoundRecipe CampRises() =>
        new(
            Thump(2, 110, .4f),
            Horn("c4", 0, .18f),
            Horn("g4", 0, .18f),
            Horn("f4", .25f, .18f),
            Horn("a4", .25f, .18f),
            Horn("g4", .5f, .7f),
            Horn("c5", .5f, .7f),
            Horn("e5", .5f, .7f, -6),
            Thump(3, 105, .5f, .5f),
            Bell("c6", .52f, -7, 1.2f),
            Bell("g6", .6f, -9, 1.2f),
            Tail(-9, 6000, 1, .5f)
        )
        {
            ReverbLevel = .2f,
            ReverbSeconds = 1.6f,
            PitchVariation = 0,
            MaxVoices = 1,
        };

    /// <summary>A crowd that cheers and claps.</summary>
    [Sound("camp_guid_cheer")]
    static SoundRecipe Cheer()
    {
        // Two beds, a murmur and clapping, carry the loop. Their envelopes are equal, .01 + 3.9 +
        // .2 = 4.11, so neither drops out before the other; change both together.
        var tones = new List<Tone>
        {
            new()
            {
                Waveform = Noise,
                Gain = 0,
                Attack = .01f,
                Hold = 3.9f,
                Release = .2f,
                Vowels = "aeaea",
                ThroatLength = .95f,
                TremoloRate = 1.5f,
                TremoloDepth = .3f,
                UnisonVoices = 2,
                UnisonWidth = 1,
            },
            new()
            {
                Waveform = Crackle,
                Gain = 4,
                Pitch = 60,
                Attack = .01f,
                Hold = 3.9f,
                Release = .2f,
                BandPass = 1500,
                Resonance = 1.5f,
                UnisonVoices = 2,
                UnisonWidth = 1,
            },
        };
        // Adds 22 single voices over the beds, spread by index arithmetic so that the crowd is the
        // same at each build.
        for (int i = 0; i < 22; i++)
        {
            // Pitch scatters between 150 and 409: i = 3 gives 291 % 260 = 31, so 181. Starts wrap
            // below 3.1: i = 6 gives 3.66, so .56. A voice lasts .12 + .35 + .5 = .97, so even the
            // latest ends before the beds do at 4.11.
            float pitch = 150 + i * 97 % 260,
                at = i * .61f % 3.1f;
            tones.Add(
                new()
                {
                    Waveform = Saw,
                    Gain = -12,
                    StartTime = at,
                    Pitch = pitch,
                    PitchTo = pitch * 1.25f,
                    PitchSweepTime = .8f,
                    PitchDrift = 1.5f,
                    Attack = .12f,
                    Hold = .35f,
                    Release = .5f,
                    Vowels =
                        i % 3 == 0 ? "ea"
                        : i % 3 == 1 ? "oe"
                        : "ae",
                    ThroatLength = pitch > 270 ? .85f : 1.02f,
                    Pan = i % 7 / 3f - 1,
                }
            );
        }
        return new([.. tones])
        {
            Loops = true,
            PitchVariation = 0,
            Gain = -7,
            MaxVoices = 1,
        };
    }

    // ---- background ----

    static SoundRecipe Surroundings(float loud, IEnumerable<Tone> tones) =>
        new([.. tones])
        {
            Loops = true,
            PitchVariation = 0,
            Gain = loud,
            MaxVoices = 1,
        };

    /// <summary>
    /// The seconds are the hold alone; attack and release add .15, so 13 gives a bed of 13.15.
    /// </summary>
    static Tone Wind(float gain, float seconds) =>
        new()
        {
            Waveform = Noise,
            Gain = gain,
            Attack = .05f,
            Hold = seconds,
            Release = .1f,
            LowPass = 520,
            HighPass = 90,
            TremoloRate = .3f,
            TremoloDepth = .5f,
            UnisonVoices = 2,
            UnisonWidth = 1,
        };

    /// <summary>
    /// Four calls at uneven times, pitches and sides keep the loop from sounding regular. The last
    /// chirp starts at 10.4 + 3 * .14 = 10.82 and is over well before the wind's 13.15.
    /// </summary>
    [Sound("camp_birds")]
    static SoundRecipe Birds()
    {
        return Surroundings(
            -13,
            [
                Wind(-18, 13),
                .. Call(.8f, 3400, 4600, 3, -.6f),
                .. Call(3.9f, 5200, 3600, 5, .7f),
                .. Call(7.2f, 2700, 3300, 2, .1f),
                .. Call(10.4f, 3600, 4900, 4, -.4f),
            ]
        );

        // Chirps start .14 apart and last about .09, so they stay separate, and each is 1 quieter
        // than the one before. The pitch sweeps up or down depending on which of the two values is
        // larger.
        static IEnumerable<Tone> Call(float at, float from, float to, int chirps, float side) =>
            Enumerable
                .Range(0, chirps)
                .Select(i => new Tone
                {
                    StartTime = at + i * .14f,
                    Gain = -8 - i,
                    Pitch = from,
                    PitchTo = to,
                    PitchSweepTime = .08f,
                    Attack = .012f,
                    Release = .08f,
                    Pan = side,
                });
    }

    /// <summary>
    /// Even and odd chirps act as two insects: 4300 on the left at -9, and 4680 on the right at
    /// -14. The i % 3 term shifts the even spacing a little. The last chirp starts at 7.15 and ends
    /// at 7.36, inside the wind's 7.75.
    /// </summary>
    [Sound("camp_crickets")]
    static SoundRecipe Crickets() =>
        Surroundings(
            -14,
            Enumerable
                .Range(0, 14)
                .Select(i => new Tone
                {
                    StartTime = .2f + i * .53f + i % 3 * .06f,
                    Gain = -9 - i % 2 * 5,
                    Pitch = 4300 + i % 2 * 380,
                    Attack = .02f,
                    Hold = .14f,
                    Release = .05f,
                    TremoloRate = 30,
                    TremoloDepth = 1,
                    Pan = i % 2 - .5f,
                })
                .Append(Wind(-20, 7.6f))
        );

    /// <summary>
    /// Wind and crackle hold for the same 6, ending at 6.15 and 6.11, so lengthen both together or
    /// the fire will fall silent in part of the loop.
    /// </summary>
    [Sound("camp_fire")]
    static SoundRecipe Fire() =>
        Surroundings(
            -8,
            [
                Wind(-12, 6),
                new()
                {
                    Waveform = Crackle,
                    Pitch = 14,
                    Attack = .01f,
                    Hold = 6,
                    Release = .1f,
                    BandPass = 2200,
                    Resonance = 1,
                    UnisonVoices = 2,
                    UnisonWidth = .6f,
                },
            ]
        );
}
