/*
 * Builds the one-shot sounds of the menu, of rewards and of the end of a fight, one recipe for
 * each name in a Sound attribute. The methods are independent and share no state; they layer tones
 * from the Tones helpers, and a start time on a tone decides when it joins in. Many follow one
 * plan: a dull or noisy hit first, then the notes of a chord one after the other. Reverb, gain and
 * the number of voices are set for the whole recipe. PitchVariation is 0 in most of those with a
 * chord, which keeps them in tune with themselves from one playing to the next.
 */
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>The sounds of the menu and of important events: soft sounds of wood and wind instruments.</summary>
static class MenuSounds
{
    /// <summary>The logo's letters land in the street one after the other, and the crosshair comes flying.</summary>
    [Sound("logo_letters")]
    static SoundRecipe Letters()
    {
        // The two whooshes form the base and run in opposite directions, the second from .3 on.
        // The landings are added afterwards in the loop, since their pitch depends on their index.
        var letters = new SoundRecipe(Whoosh(-13, 1900, 500, .3f), Whoosh(-12, 300, 1700, .55f, .3f))
        {
            ReverbLevel = .15f,
            ReverbSeconds = .8f,
            PitchVariation = 0,
            Gain = -9,
            MaxVoices = 1,
        };
        // Start times in seconds. They must follow the animation: if the bounces there move, these
        // have to move with them.
        float[] landings = [.14f, .25f, .3f, .36f, .41f]; // the first bounces in LogoShow
        // Each letter lands a little lower than the one before: Body falls 260, 242, 224, 206, 188
        // and Thump 120, 114, 108, 102, 96. Both get the same start time, so they are heard as one
        // hit.
        for (int i = 0; i < landings.Length; i++)
            letters.Tones.AddRange([Body(-2, 260 - 18 * i, .12f, landings[i]), Thump(-3, 120 - 6 * i, .12f, landings[i])]);
        return letters;
    }

    /// <summary>The shot at the logo, followed by a chord that rings until the game begins.</summary>
    [Sound("logo")]
    static SoundRecipe Logo()
    {
        // The first four tones are the shot. The strings hold only D and A, which leaves the chord
        // open; the F in the bells makes it D minor. The bells come in from .25 to 2.2 seconds and
        // grow quieter on the way, so the chord thins out.
        return new(
            Crack(-2, 1700, .05f),
            Bark(0, 620, .2f),
            Thump(2, 150, .3f),
            Tail(-9, 1900, .6f),
            String("d2", -9),
            String("a2", -11),
            String("d3", -12),
            Bell("d5", .25f, -13, 1.6f),
            Bell("a5", .5f, -14, 1.6f),
            Bell("f5", .75f, -15, 1.8f),
            Bell("d6", 1, -16, 1.8f),
            Bell("a5", 1.7f, -16, 2.2f),
            Bell("f5", 2.2f, -17, 2.4f)
        )
        {
            ReverbLevel = .2f,
            ReverbSeconds = 1.6f,
            PitchVariation = 0,
            Gain = -3,
            MaxVoices = 1,
        };

        // Swells in behind the shot and outlasts it: .05 + .25 + 2 + 2.2 puts its end at 4.5
        // seconds. The low-pass opens from 500 to 1100 during the first 1.5 seconds, so the note
        // grows brighter while it is held.
        static Tone String(string note, float gain) =>
            new()
            {
                Waveform = Saw,
                Gain = gain,
                StartTime = .05f,
                Pitch = Hertz(note),
                Attack = .25f,
                Hold = 2,
                Release = 2.2f,
                LowPass = 500,
                LowPassTo = 1100,
                FilterSweepTime = 1.5f,
                UnisonVoices = 3,
                Detune = 10,
                UnisonWidth = .8f,
            };
    }

    /// <summary>
    /// The only recipe of this class with Variants, and it allows a little pitch variation too, so
    /// that quick clicks do not all sound alike.
    /// </summary>
    [Sound("main_click")]
    static SoundRecipe Click() =>
        new(Bar("d5", 0, 0, .22f), Thump(-2, 240, .07f), Crack(-11, 1500, .02f))
        {
            Variants = 4,
            Gain = -9,
            PitchVariation = .15f,
        };

    /// <summary>
    /// Rises twice, in the whoosh from 500 to 1900 and in the bars from A up to E. WindowCloses
    /// turns both around, so change the two as a pair.
    /// </summary>
    [Sound("window_open")]
    static SoundRecipe WindowOpens() =>
        new(Whoosh(0, 500, 1900, .2f), Bar("a4", .04f, -9, .15f), Bar("e5", .09f, -9, .2f)) { Gain = -11, PitchVariation = .1f };

    /// <summary>
    /// The counterpart of WindowOpens: the whoosh falls and E comes before A. It is slightly
    /// shorter and softer than the opening.
    /// </summary>
    [Sound("window_close")]
    static SoundRecipe WindowCloses() =>
        new(Whoosh(0, 1700, 450, .18f), Bar("e5", .02f, -10, .12f), Bar("a4", .07f, -9, .15f)) { Gain = -12, PitchVariation = .1f };

    /// <summary>
    /// Two bars a semitone apart, falling from D sharp to D after a tenth of a second. With
    /// PitchVariation at 0 the small step keeps its exact place.
    /// </summary>
    [Sound("denied")]
    static SoundRecipe Denied() => new(Bar("d#4", 0, 0, .12f), Bar("d4", .1f, 0, .2f), Thump(-9, 130, .06f)) { Gain = -7, PitchVariation = 0 };

    /// <summary>
    /// The two bars are an octave apart and start together, so they are heard as one tick and not
    /// as two notes.
    /// </summary>
    [Sound("countdown")]
    static SoundRecipe Tick() =>
        new(Bar("a5", 0, 0, .12f), Bar("a4", 0, -3, .2f), Crack(-14, 2400, .01f))
        {
            Gain = -6,
            PitchVariation = 0,
            ReverbLevel = .05f,
        };

    /// <summary>
    /// The bells climb through D major, .07 seconds apart: D at .02, A at .09, D at .16 and F sharp
    /// at .23. The whoosh rises under them and the sparks come in near the top.
    /// </summary>
    [Sound("upgrade")]
    static SoundRecipe Upgrade() =>
        new(
            Thump(-3, 140, .14f),
            Whoosh(-8, 600, 3600, .4f),
            Bell("d5", .02f, -3),
            Bell("a5", .09f, -3),
            Bell("d6", .16f, -3),
            Bell("f#6", .23f, -4, 1),
            Sparks(-15, 60, .7f, .2f, 4500)
        )
        {
            ReverbLevel = .14f,
            ReverbSeconds = 1.1f,
            PitchVariation = 0,
            Gain = -3,
        };

    /// <summary>The sound of raising a level while the button is held: up to ten per second, rising through the chord of the first one.</summary>
    [Sound("raise")]
    static SoundRecipe Raise() =>
        new(Bar("d4", 0, 0, .22f), Bar("d5", 0, -7, .16f), Crack(-18, 2600, .006f))
        {
            ReverbLevel = .04f,
            PitchVariation = 0,
            Gain = -7,
            MaxVoices = 3,
        };

    /// <summary>
    /// Has two parts: a mechanism that clicks at 0 and again, deeper with a thump, at .14, and then
    /// a G major chord that starts at .24. The chord waits for the second click, so that the lock
    /// is heard before the reward.
    /// </summary>
    [Sound("unlock")]
    static SoundRecipe Unlock() =>
        new(
            Clink(0, 700, .06f),
            Crack(-2, 1500, .03f),
            Clink(0, 980, .08f, .14f),
            Thump(0, 170, .12f, .14f),
            Bell("g5", .24f, -4, 1),
            Bell("b5", .29f, -4, 1),
            Bell("d6", .34f, -4, 1),
            Bell("g6", .4f, -5, 1.2f),
            Whoosh(-8, 900, 4200, .5f, .18f)
        )
        {
            ReverbLevel = .16f,
            ReverbSeconds = 1.2f,
            PitchVariation = 0,
            Gain = -2,
        };

    /// <summary>
    /// The lid comes first: a saw tone that bends from 190 to 320 through a narrow band, which
    /// makes it creak. The thump at .2 ends this part, and the bells follow at once with C major in
    /// steps of .06 from .22 on.
    /// </summary>
    [Sound("box")]
    static SoundRecipe Box() =>
        new(
            Clink(-4, 520, .08f),
            new()
            {
                Waveform = Saw,
                Gain = -14,
                Pitch = 190,
                PitchTo = 320,
                PitchSweepTime = .2f,
                Attack = .05f,
                Release = .16f,
                BandPass = 1100,
                Resonance = 4,
            },
            Thump(0, 130, .14f, .2f),
            Whoosh(-4, 700, 4500, .4f, .16f),
            Bell("c5", .22f, -3),
            Bell("e5", .28f, -3),
            Bell("g5", .34f, -3),
            Bell("c6", .4f, -3, 1.2f),
            Sparks(-17, 70, .7f, .3f, 3000)
        )
        {
            ReverbLevel = .14f,
            ReverbSeconds = 1.1f,
            PitchVariation = 0,
            Gain = -2,
        };

    /// <summary>
    /// Bells climb through F major, and the horns enter at .24, just ahead of the top bell at .26,
    /// so they carry the last note of the climb.
    /// </summary>
    [Sound("fight_result")]
    static SoundRecipe Award() =>
        new(
            Thump(-2, 130, .2f),
            Bell("f5", 0, -2, .8f),
            Bell("a5", .08f, -2, .8f),
            Bell("c6", .16f, -2, .8f),
            Bell("f6", .26f, -2, 1.3f),
            Horn("f4", .24f, .3f, -13),
            Horn("c5", .24f, .3f, -14),
            Sparks(-14, 60, .8f, .25f, 4500)
        )
        {
            ReverbLevel = .18f,
            ReverbSeconds = 1.3f,
            PitchVariation = 0,
            Gain = -2,
        };

    /// <summary>
    /// A fanfare in four strokes at 0, .2, .36 and .6. The first three are short, and the last
    /// holds for .8 with four horns in D major. The thumps skip the stroke at .36 and save the
    /// strongest for .6, where the tail joins in.
    /// </summary>
    [Sound("win")]
    static SoundRecipe Win() =>
        new([
            Horn("d4", 0, .12f),
            Horn("a4", 0, .12f),
            Horn("d4", .2f, .07f),
            Horn("a4", .2f, .07f),
            Horn("g4", .36f, .1f),
            Horn("b4", .36f, .1f),
            Horn("d4", .6f, .8f),
            Horn("a4", .6f, .8f),
            Horn("d5", .6f, .8f),
            Horn("f#5", .6f, .8f, -6),
            Thump(2, 120, .3f),
            Thump(0, 120, .2f, .2f),
            Thump(4, 110, .6f, .6f),
            Tail(-5, 7000, 1.5f, .6f),
            Bell("d6", .62f, -9, 1.4f),
            Bell("a6", .7f, -11, 1.4f),
        ])
        {
            ReverbLevel = .22f,
            ReverbSeconds = 1.8f,
            PitchVariation = 0,
            Gain = 0,
            MaxVoices = 1,
        };

    /// <summary>
    /// Pairs of horns step down from A to G to F, and the added G sharp turns the last chord into F
    /// minor. The with expressions copy a horn and change only its Release; the three final notes
    /// need the same value to fade out together. The thumps sink too: 90, 84, 78.
    /// </summary>
    [Sound("loss")]
    static SoundRecipe Loss() =>
        new([
            Horn("a3", 0, .35f, -5),
            Horn("e4", 0, .35f, -7),
            Horn("g3", .5f, .35f, -5),
            Horn("d4", .5f, .35f, -7),
            Horn("f3", 1, 1.9f, -4) with
            {
                Release = 1,
            },
            Horn("c4", 1, 1.9f, -7) with
            {
                Release = 1,
            },
            Horn("g#3", 1, 1.9f, -9) with
            {
                Release = 1,
            },
            Thump(-3, 90, .6f),
            Thump(-3, 84, .6f, .5f),
            Thump(0, 78, 1.1f, 1),
        ])
        {
            // The strongest and longest reverb of this class, which lets the last chord die away
            // slowly.
            ReverbLevel = .28f,
            ReverbSeconds = 2.2f,
            PitchVariation = 0,
            Gain = -1,
            MaxVoices = 1,
        };

    /// <summary>
    /// Two thumps .22 apart beat like a heart. The whoosh then rises under four bells in E major,
    /// and the strongest thump comes with the tail at 1.1, after the last bell has started.
    /// </summary>
    [Sound("revive")]
    static SoundRecipe Revive() =>
        new([
            Thump(2, 85, .2f),
            Thump(0, 78, .2f, .22f),
            Whoosh(-2, 300, 4500, 1, .3f),
            Bell("e5", .6f, -5, 1),
            Bell("b5", .7f, -5, 1),
            Bell("e6", .8f, -5, 1),
            Bell("g#6", .9f, -6, 1.5f),
            Thump(3, 130, .5f, 1.1f),
            Tail(-8, 5000, 1, 1.1f),
        ])
        {
            ReverbLevel = .22f,
            ReverbSeconds = 1.8f,
            PitchVariation = 0,
            MaxVoices = 1,
        };

    /// <summary>A siren and a drum that warn of a boss.</summary>
    [Sound("TrySounds/Wanning")]
    static SoundRecipe Alarm() =>
        new([
            .. Enumerable
                .Range(0, 3)
                .SelectMany(i =>
                    new Tone[]
                    {
                        new()
                        {
                            // One of three rounds that start at 0, .55 and 1.1. The siren lasts
                            // .03 + .3 + .2 = .53 seconds, just under the step, so it finishes
                            // before the next one starts from 330 again. The horns below it are D
                            // and G sharp, six semitones apart, which gives the harsh sound.
                            Waveform = Saw,
                            StartTime = i * .55f,
                            Pitch = 330,
                            PitchTo = 620,
                            PitchSweepTime = .5f,
                            Attack = .03f,
                            Hold = .3f,
                            Release = .2f,
                            LowPass = 2400,
                            HighPass = 250,
                            UnisonVoices = 3,
                            Detune = 14,
                            UnisonWidth = .7f,
                            Distortion = 1,
                        },
                        Thump(3, 95, .4f, i * .55f),
                        Horn("d3", i * .55f, .2f, -6),
                        Horn("g#3", i * .55f, .2f, -9),
                    }
                ),
        ])
        {
            ReverbLevel = .16f,
            ReverbSeconds = 1.4f,
            PitchVariation = 0,
            Gain = 1,
            MaxVoices = 1,
        };
}
