/*
 * Builds the sounds of monsters and their attacks as layers of tones. Pipe, Hiss, Slop and Glide
 * are building blocks that turn a few numbers into one or two tones, and the methods with a Sound
 * attribute combine them with the shared Tones helpers. Pipe and Throat give several tones, so
 * they are spread into the list with two dots, while the others are passed as single tones. Where
 * a sound has a warning and a release, start times put them in order.
 */
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>The sounds by which monsters announce their attacks, and those of the attacks.</summary>
static class MonsterCries
{
    /// <summary>A blown pipe: a tone and the noise of the breath.</summary>
    public static Tone[] Pipe(float pitch, float seconds, float at = 0, float gain = 0, float flutter = 0) =>
        [
            new()
            {
                // The tone slides up into its pitch within .08 seconds, as a real pipe does when
                // the breath sets in: 2350 starts at 2209. The breath is noise around twice the
                // pitch, here 4700, and 6 quieter, so it colours the tone without covering it.
                Gain = gain - 4,
                StartTime = at,
                Pitch = pitch * .94f,
                PitchTo = pitch,
                PitchSweepTime = .08f,
                Attack = .03f,
                Hold = seconds,
                Release = .1f,
                TremoloRate = flutter,
                Distortion = 1,
            },
            new()
            {
                Waveform = Noise,
                Gain = gain - 10,
                StartTime = at,
                BandPass = pitch * 2,
                Resonance = 3,
                Attack = .02f,
                Hold = seconds,
                Release = .12f,
            },
        ];

    /// <summary>
    /// The length is split into 40 percent hold and 60 percent release, so most of a hiss is its
    /// fading: .8 seconds gives .32 and .48, after an attack of .02.
    /// </summary>
    public static Tone Hiss(float gain, float seconds, float at = 0) =>
        new()
        {
            Waveform = Noise,
            Gain = gain,
            StartTime = at,
            HighPass = 1800,
            LowPass = 6500,
            Attack = .02f,
            Hold = seconds * .4f,
            Release = seconds * .6f,
        };

    /// <summary>A wet sound.</summary>
    public static Tone Slop(float gain, float pitch, float seconds, float at = 0) =>
        new()
        {
            Waveform = Noise,
            Gain = gain,
            StartTime = at,
            BandPass = pitch,
            BandPassTo = pitch * .3f,
            FilterSweepTime = seconds,
            Resonance = 4,
            Attack = .01f,
            Release = seconds,
            TremoloRate = 21,
            TremoloDepth = .85f,
        };

    /// <summary>A tone that changes its pitch.</summary>
    public static Tone Glide(Waveform timbre, float gain, float from, float to, float seconds, float at = 0, float flutter = 0) =>
        new()
        {
            Waveform = timbre,
            Gain = gain,
            StartTime = at,
            Pitch = from,
            PitchTo = to,
            PitchSweepTime = seconds * 1.5f,
            Attack = seconds * .3f,
            Hold = seconds * .55f,
            Release = seconds * .2f,
            LowPass = 3200,
            TremoloRate = flutter,
            TremoloDepth = .8f,
        };

    /// <summary>
    /// The wet part comes from Slop, whose band falls to three tenths of its start, here from 1100
    /// to 330 in half a second, while a fast tremolo breaks it into bubbles. The hiss sets in at
    /// .15, once the thump has hit.
    /// </summary>
    [Sound("venom_burst")]
    static SoundRecipe VenomBurst() =>
        new(Thump(0, 120, .18f), Slop(2, 1100, .5f), Hiss(-16, .8f, .15f))
        {
            Variants = 3,
            PitchVariation = 1.5f,
            Gain = -3,
            MaxVoices = 2,
        };

    /// <summary>
    /// The whoosh is the swing and lasts .16 seconds. The thump and both clinks start together at
    /// .15, so the hit cuts in just as the swing ends; move these three start times together.
    /// </summary>
    [Sound("door_clang")]
    static SoundRecipe DoorClang() =>
        new(Whoosh(-6, 400, 1200, .16f), Thump(0, 130, .2f, .15f), Clink(-2, 290, .6f, .15f), Clink(-8, 710, .4f, .15f))
        {
            Variants = 2,
            ReverbLevel = .1f,
            Gain = -3,
            MaxVoices = 2,
        };

    /// <summary>
    /// A short blast and a long one. The first takes .03 + .1 + .1 = .23 seconds and the second
    /// starts at .22, so there is hardly a gap between them. The fast flutter gives the rattle of
    /// the pea.
    /// </summary>
    [Sound("dead_whistle")]
    static SoundRecipe Whistle() =>
        new([.. Pipe(2350, .1f, flutter: 34), .. Pipe(2350, .35f, .22f, flutter: 34)])
        {
            Gain = -4,
            ReverbLevel = .15f,
            MaxVoices = 1,
        };

    [Sound("dead_pistol")]
    static SoundRecipe Pistol() =>
        new(Crack(), Bark(0, 750, .14f), Thump(0, 160), Tail(-8, 1500, .6f))
        {
            Variants = 2,
            ReverbLevel = .14f,
            Gain = -1,
        };

    /// <summary>
    /// The voice leads, and the rattle follows from .4 on with the sparks. The thin squeak of the
    /// sine tone comes last, at .45.
    /// </summary>
    [Sound("trolley_rattle")]
    static SoundRecipe Trolley() =>
        new([.. Throat("iea", 330, 420, .45f, .85f, .9f, 0, -3), Sparks(0, 90, .7f, .4f, 2200), Glide(Sine, -14, 2100, 2700, .55f, .45f, 11)])
        {
            Variants = 3,
            PitchVariation = 1,
            Gain = -2,
            MaxVoices = 2,
        };

    /// <summary>
    /// Glide sweeps for one and a half times its length but sounds for only 1.05 times, so it fades
    /// out before it reaches its target. Here the sweep would take 2.85 seconds and the tone ends
    /// after about 2, still rising towards 260.
    /// </summary>
    [Sound("dead_compressor")]
    static SoundRecipe Compressor() => new(Glide(Saw, -4, 70, 260, 1.9f, 0, 17), Hiss(-14, .4f)) { Gain = -9, MaxVoices = 2 };

    /// <summary>
    /// The three clinks start .04 seconds apart at different pitches, so they are heard as a
    /// handful of metal and not as one blow.
    /// </summary>
    [Sound("dead_rivets")]
    static SoundRecipe Rivets() =>
        new(Bark(1, 520, .1f), Body(3, 700, .36f), Clink(-6, 780, .24f), Clink(-7, 900, .24f, .04f), Clink(-8, 690, .24f, .08f), Hiss(-15, .35f, .05f))
        {
            Variants = 2,
            Gain = -2,
        };

    /// <summary>
    /// The sparks, the hiss and the voice overlap as the warning. The whoosh waits until .95, when
    /// the hiss, which starts at .1 and lasts about .7, is over.
    /// </summary>
    [Sound("spider_hiss")]
    static SoundRecipe SpiderHiss() =>
        new([Sparks(-5, 45, .7f, 0, 1600), Hiss(-10, .7f, .1f), .. Throat("ei", 190, 260, .7f, .7f, 1, .1f, -4), Whoosh(-2, 700, 2200, .2f, .95f)])
        {
            Variants = 3,
            PitchVariation = 1.5f,
            Gain = -2,
            MaxVoices = 2,
        };

    [Sound("web_splat")]
    static SoundRecipe WebSplat() => new(Slop(0, 2200, .25f), Thump(-6, 200, .08f)) { Variants = 2, Gain = -4 };

    /// <summary>
    /// The voice comes first. The glide and the wet noise both start at .48, and the strong flutter
    /// of 38 makes the rising tone creak like something under tension.
    /// </summary>
    [Sound("sinew_stretch")]
    static SoundRecipe Sinew() =>
        new([.. Throat("ue", 110, 150, .4f, 1.1f, .9f, 0, -3), Glide(Saw, -6, 90, 520, .5f, .48f, 38), Slop(-4, 1500, .3f, .48f)])
        {
            Variants = 2,
            Gain = -2,
            MaxVoices = 2,
        };

    /// <summary>
    /// Two syllables, like a shouted command: the first rises from 170 to 210, and the second
    /// starts at .26 and falls from 200 to 120.
    /// </summary>
    [Sound("dead_order")]
    static SoundRecipe Order() =>
        new([.. Throat("ai", 170, 210, .22f, 1.05f, 1), .. Throat("ea", 200, 120, .35f, 1.05f, 1, .26f)])
        {
            Variants = 3,
            PitchVariation = 1,
            Gain = -2,
            ReverbLevel = .1f,
            MaxVoices = 1,
        };

    /// <summary>The shot, and the whistling of the shell until it lands.</summary>
    [Sound("dead_mortar")]
    static SoundRecipe Mortar() =>
        new(Thump(3, 150, .25f), Bark(-2, 380, .15f), Body(4, 300, .45f), Glide(Sine, -15, 2300, 900, 1.1f, .2f))
        {
            Gain = -3,
            ReverbLevel = .1f,
            MaxVoices = 2,
        };

    /// <summary>
    /// Two bells a fourth apart call for attention, then a long rising saw tone and the voice start
    /// together at .2, while the second bell still rings.
    /// </summary>
    [Sound("dead_clearance")]
    static SoundRecipe Clearance() =>
        new([Bell("e5", 0, -4, .4f), Bell("a5", .16f, -4, .5f), Glide(Saw, -12, 180, 900, 1, .2f), .. Throat("oa", 140, 190, .6f, 1.1f, 1, .2f, -4)])
        {
            Gain = -3,
            MaxVoices = 1,
        };

    /// <summary>
    /// The bells are C and F sharp, six semitones apart, so even this soft sound stays uneasy. The
    /// first starts together with the voice at .1.
    /// </summary>
    [Sound("dead_dose")]
    static SoundRecipe Dose() =>
        new([Slop(-4, 1800, .3f), .. Throat("uuo", 300, 250, .9f, .85f, .3f, .1f, -5), Bell("c6", .1f, -8), Bell("f#6", .25f, -9)])
        {
            Gain = -4,
            ReverbLevel = .2f,
            MaxVoices = 1,
        };
}
