/*
 * Builds the boss sounds as layered recipes: a method gathers tones from the Tones helpers, then
 * sets properties such as reverb, distortion and gain on the recipe as a whole. The methods keep
 * no state and do not call one another's sounds; what they share is Row, which repeats a tone by
 * index, and Laugh, which makes a falling run of syllables. Timing comes from the start offsets
 * given to the tones, so layers meant to hit together must carry equal offsets. Repeated layers
 * vary by arithmetic on the index, not by chance, so a method yields the same tones at each call.
 */
using static Vornic.Content.Sounding.MonsterCries;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>The sounds of the bosses' entrances and of their attacks' beginnings.</summary>
static class BossCries
{
    /// <summary>
    /// Calls the function with 0 up to count - 1, so callers can derive start time, pitch and level
    /// from one index. The sequence is lazy: the function runs when a caller spreads it into a
    /// recipe. A count of zero adds no tones.
    /// </summary>
    static IEnumerable<Tone> Row(int count, Func<int, Tone> tone) => Enumerable.Range(0, count).Select(tone);

    /// <summary>
    /// Five syllables start .19 apart, and both ends of the glide drop by 7% of the base pitch per
    /// step. With pitch 420 the first falls from 420 to 336, the last from about 302 to 218,
    /// starting .76 after the given offset. Beyond eleven steps the end pitch would turn negative.
    /// SelectMany is needed because Throat returns a sequence of tones.
    /// </summary>
    static IEnumerable<Tone> Laugh(float pitch, float throat, float at = 0) =>
        Enumerable.Range(0, 5).SelectMany(i => Throat("aa", pitch * (1 - i * .07f), pitch * (.8f - i * .07f), .15f, throat, .8f, at + i * .19f));

    [Sound("boss_slam")]
    static SoundRecipe Slam() =>
        new(Thump(6, 85, .5f), Bark(0, 320, .25f), Tail(-4, 900, .9f), Sparks(-10, 50, .6f, .1f, 700))
        {
            Variants = 2,
            Distortion = 1.6f,
            ReverbLevel = .15f,
            Gain = 2,
        };

    /// <summary>
    /// Boom returns a finished recipe, so the throat tones go in as an argument and no properties
    /// are set here.
    /// </summary>
    [Sound("boss_fall")]
    static SoundRecipe Fall() => Boom(1.6f, Throat("aou", 90, 38, 1.5f, 1.6f, 1, 0, -2));

    // ---- the Foreman ----

    /// <summary>The chain, his breathing, and the ball that flies off.</summary>
    [Sound("foreman_heave")]
    static SoundRecipe Heave() =>
        new([
            .. Row(5, i => Clink(-9, 640 + i * 211 % 380, .12f, i * .09f)),
            .. Throat("uo", 96, 120, .5f, 1.45f, .8f, .1f, -4),
            .. Throat("ae", 150, 92, .4f, 1.4f, 1, .74f),
            Whoosh(0, 350, 1300, .4f, .78f),
        ])
        {
            // The clinks above scatter without randomness: i * 211 is taken modulo 380 before 640
            // is added, giving 640, 851, 682, 893 and 724. They run from 0 to .36, well before the
            // throw at about .75.
            Variants = 3,
            PitchVariation = 1,
            ReverbLevel = .12f,
            Gain = -1,
            MaxVoices = 1,
        };

    /// <summary>Scraping boots, and a shout when he starts to run.</summary>
    [Sound("foreman_charge")]
    static SoundRecipe Charge() =>
        new([
            .. Row(3, i => Whoosh(-6 + i * 2, 900, 2200, .24f, i * .3f)),
            .. Row(3, i => Thump(-4, 120, .1f, i * .3f)),
            .. Throat("uaa", 88, 135, .9f, 1.5f, 1, .7f),
            Whoosh(0, 1400, 400, .5f, .95f),
        ])
        {
            // The scrapes and thumps above share the offsets 0, .3 and .6, so each footstep is a
            // pair. The shout enters at .7, once the third step has landed.
            Variants = 3,
            PitchVariation = 1,
            ReverbLevel = .12f,
            Gain = -1,
            MaxVoices = 1,
        };

    // ---- the Harbourmaster ----

    [Sound("tug_horn")]
    static SoundRecipe TugHorn() =>
        new(Horn("a1", 0, .6f, 0), Horn("e2", .02f, .58f, -3), Hiss(-20, .7f))
        {
            ReverbLevel = .25f,
            ReverbSeconds = 1.6f,
            Distortion = 1.4f,
            MaxVoices = 1,
        };

    /// <summary>
    /// Barks and bars use the same i * .25, which makes three joined snaps at 0, .25 and .5. Change
    /// the spacing in both rows or the pairs come apart. The bark value falls from 1300 through
    /// 1150 to 1000, while the growl enters at .3, between the second and third snaps.
    /// </summary>
    [Sound("claw_snap")]
    static SoundRecipe ClawSnap() =>
        new([
            .. Row(3, i => Bark(0, 1300 - i * 150, .05f, i * .25f)),
            .. Row(3, i => Bar("d4", i * .25f, -3, .1f)),
            .. Throat("uao", 80, 110, .9f, 1.5f, 1, .3f, -4),
        ])
        {
            ReverbLevel = .15f,
            MaxVoices = 1,
        };

    [Sound("sea_splash")]
    static SoundRecipe SeaSplash() =>
        new(Thump(0, 90, .3f), Whoosh(0, 2600, 700, .8f), Slop(-3, 1400, .7f, .1f), Sparks(-10, 70, .8f, .2f)) { ReverbLevel = .15f };

    // ---- the Stoker ----

    [Sound("train_arrives")]
    static SoundRecipe TrainArrives() =>
        new([.. Row(7, i => Bark(-9 + i * 1.5f, i % 2 == 0 ? 520 : 380, .1f, i * .11f)), Glide(Saw, -10, 45, 60, .8f)]) { ReverbLevel = .15f };

    /// <summary>
    /// The two squeals last .65 and .6; the thump and clink both wait until .7, so the stop is
    /// heard after the squealing.
    /// </summary>
    [Sound("train_brakes")]
    static SoundRecipe TrainBrakes() =>
        new(Glide(Saw, -8, 2500, 1900, .65f, 0, 43), Glide(Sine, -8, 3300, 2700, .6f), Sparks(-2, 200, .6f), Thump(2, 90, .3f, .7f), Clink(-4, 240, .5f, .7f))
        {
            ReverbLevel = .15f,
            Gain = -2,
        };

    /// <summary>
    /// 440, 523 and 622 are about a minor third apart, so together they form a diminished chord.
    /// Pipe returns several tones, hence the spreads; Hiss returns one.
    /// </summary>
    [Sound("train_whistle")]
    static SoundRecipe TrainWhistle() =>
        new([.. Pipe(440, 1.1f), .. Pipe(523, 1.1f), .. Pipe(622, 1.1f, gain: -2), Hiss(-10, 1.3f)]) { ReverbLevel = .25f, ReverbSeconds = 1.6f };

    /// <summary>
    /// Two phases in one recipe: the tones without an offset are the drawing back, four tones at .5
    /// are the stroke, and a last hiss follows at 1.2. To move the stroke, shift those four offsets
    /// together.
    /// </summary>
    [Sound("piston")]
    static SoundRecipe Piston() =>
        new(
            Hiss(-9, .45f),
            Whoosh(-3, 1700, 900, .45f),
            Clink(-6, 420, .2f),
            Thump(3, 140, .2f, .5f),
            Body(2, 340, .35f, .5f),
            Clink(-1, 260, .4f, .5f),
            Whoosh(-3, 1800, 500, .45f, .5f),
            Hiss(-15, .5f, 1.2f)
        )
        {
            Variants = 2,
            ReverbLevel = .1f,
        };

    /// <summary>
    /// Strikes fall at 0, .22, .44, .66 and .88. The whoosh starts at 1.1, just where a sixth
    /// strike would have come, so a change of count or spacing should move it too.
    /// </summary>
    [Sound("crossing_bell")]
    static SoundRecipe CrossingBell() =>
        new([.. Row(5, i => Bell("e5", i * .22f, -2, .35f)), Whoosh(3, 300, 1300, .8f, 1.1f)])
        {
            ReverbLevel = .15f,
            Gain = -1,
            MaxVoices = 1,
        };

    // ---- the Mascot ----

    /// <summary>A musical box that gets slower.</summary>
    [Sound("mascot_jingle")]
    static SoundRecipe Jingle() =>
        new([.. "c6 e6 g6 e6 a6 g6 d#6 a5".Split(' ').Select((note, i) => Bell(note, i * .16f + i * i * .012f, -2, .6f)), Sparks(-8, 28, .9f, .7f, 900)])
        {
            // The squared term in the offsets above makes the box run down: gaps between notes
            // grow from .172 to .316, and the eighth note starts at 1.708. The tune is split on
            // single spaces, so a doubled space would produce an empty note name.
            ReverbLevel = .3f,
            ReverbSeconds = 1.6f,
            Gain = -3,
        };

    /// <summary>
    /// Both laughs get the same offset, so the high and the low voice utter their syllables
    /// together, just after the crack at the start.
    /// </summary>
    [Sound("mascot_laugh")]
    static SoundRecipe MascotLaugh() =>
        new([Crack(0, 1200, .06f), .. Laugh(420, .8f, .05f), .. Laugh(95, 1.5f, .05f)])
        {
            ReverbLevel = .25f,
            ReverbSeconds = 1.5f,
            Gain = 1,
        };

    /// <summary>
    /// The cast gives the collection expression a type, without which it could not be indexed. The
    /// row count must not exceed the three notes, or the index runs past the array when the recipe
    /// is built.
    /// </summary>
    [Sound("claw_throw")]
    static SoundRecipe ClawThrow() =>
        new([
            .. Row(3, i => Bell(((string[])["c6", "e6", "g6"])[i], i * .2f, -5, .25f)),
            Whoosh(-4, 500, 1400, .3f),
            Whoosh(-2, 500, 1600, .3f, .35f),
            Sparks(0, 110, .65f, .7f, 2400),
        ])
        {
            ReverbLevel = .12f,
            MaxVoices = 1,
        };

    // ---- the Toad ----

    [Sound("toad_croak")]
    static SoundRecipe Croak() =>
        new([Glide(Saw, 0, 62, 96, 1, 0, 26), .. Throat("uoa", 70, 105, 1.05f, 1.7f, 1), Slop(0, 800, .3f, 1.08f)])
        {
            Variants = 2,
            ReverbLevel = .15f,
            Distortion = 1.5f,
            MaxVoices = 1,
        };

    /// <summary>
    /// Take-off is the thump and the rising glide, both at .08; that glide is done by about .48,
    /// and the falling one begins at .62.
    /// </summary>
    [Sound("toad_leap")]
    static SoundRecipe ToadLeap() =>
        new(Thump(2, 110, .2f, .08f), Glide(Sine, -2, 110, 420, .4f, .08f), Glide(Sine, -10, 1400, 500, .35f, .62f), Slop(-6, 900, .2f))
        {
            Variants = 2,
            MaxVoices = 1,
        };

    /// <summary>
    /// The modulo scatters seven bubbles: starting pitches are 130, 167, 204, 151, 188, 135 and
    /// 172. End pitches lie between 380 and 539, above any of the starts, so each bubble rises.
    /// </summary>
    [Sound("oil_bubbles")]
    static SoundRecipe OilBubbles() =>
        new([.. Row(7, i => Glide(Sine, -2, 130 + i * 37 % 90, 380 + i * 53 % 160, .09f, i * .15f)), Slop(-8, 500, 1.1f)]) { ReverbLevel = .15f, Gain = -3 };

    // ---- the Deathcap ----

    [Sound("deathcap_grows")]
    static SoundRecipe Grows() =>
        new([.. Row(3, i => Glide(Saw, -3 + i * 2, 150 - i * 35, 420 - i * 90, .3f, i * .6f, 33)), .. Row(3, i => Slop(-3, 1200 - i * 250, .35f, i * .6f))])
        {
            // Growth comes in three pulses at 0, .6 and 1.2, glide and slop together. The glides
            // above sink from 150-420 through 115-330 to 80-240 while their level climbs -3, -1,
            // 1, so the thing seems larger with each pulse.
            ReverbLevel = .3f,
            ReverbSeconds = 1.8f,
        };

    /// <summary>
    /// The two voices keep a ratio of about 1.415 at both the start and the end of their fall (184
    /// to 130, 116 to 82), which is a tritone. Retune them together to keep that clash.
    /// </summary>
    [Sound("deathcap_opens")]
    static SoundRecipe Opens() =>
        new([
            Thump(4, 100, .3f),
            Whoosh(0, 1600, 400, .9f),
            .. Throat("ouu", 130, 82, 1.3f, 1.5f, .5f, .1f),
            .. Throat("uoo", 184, 116, 1.3f, 1.2f, .4f, .12f, -4),
        ])
        {
            ReverbLevel = .35f,
            ReverbSeconds = 2,
            Gain = 2,
        };

    /// <summary>
    /// The breath lasts 1.3, and the thump and slop start at 1.3, so they close it.
    /// </summary>
    [Sound("deathcap_breath")]
    static SoundRecipe Breath() =>
        new(Whoosh(-2, 300, 1700, 1.3f), Thump(0, 120, .2f, 1.3f), Slop(0, 1300, .4f, 1.3f))
        {
            Variants = 2,
            ReverbLevel = .25f,
            Gain = -2,
            MaxVoices = 1,
        };

    // ---- the Turbine ----

    [Sound("worm_rumble")]
    static SoundRecipe Rumble() =>
        new(
            new()
            {
                Waveform = Noise,
                LowPass = 170,
                Attack = .5f,
                Hold = 1.2f,
                Release = .8f,
                TremoloRate = 13,
                Distortion = 3,
            },
            Sparks(-14, 40, 2.2f, .2f, 600),
            Glide(Saw, -18, 900, 200, 2)
        )
        {
            // The noise tone above lasts .5 + 1.2 + .8 = 2.5, long enough to cover the sparks,
            // which run from .2 to 2.4.
            Gain = 1,
            MaxVoices = 1,
        };

    [Sound("worm_bursts")]
    static SoundRecipe WormBursts() => Boom(1.3f, Whoosh(0, 400, 2200, .5f));

    /// <summary>
    /// The sine runs at double the saw at both ends, 520 to 4200 against 260 to 2100, over the same
    /// time, so the two climb an octave apart.
    /// </summary>
    [Sound("turbine_whine")]
    static SoundRecipe Whine() =>
        new(Glide(Saw, -6, 260, 2100, 1.2f), Glide(Sine, -8, 520, 4200, 1.2f), Whoosh(0, 400, 2600, 1.3f)) { Gain = -2, MaxVoices = 1 };

    [Sound("turbine_scream")]
    static SoundRecipe Scream() =>
        new([Glide(Saw, -8, 700, 2400, 1.4f), Whoosh(2, 500, 3000, 1.4f), .. Throat("aea", 96, 140, 1.3f, 1.4f, 1)])
        {
            ReverbLevel = .2f,
            Distortion = 1.5f,
            Gain = 2,
        };

    // ---- the Specimen ----

    [Sound("tank_knocks")]
    static SoundRecipe Knocks() =>
        new([.. Row(2, i => Thump(2 + i * 2, 150, .25f, i * .5f)), .. Row(2, i => Clink(-7, 620, .5f, i * .5f)), Sparks(-6, 60, .3f, .52f, 3500)])
        {
            // Thump and clink share the offsets 0 and .5; the sparks at .52 answer the second
            // knock.
            ReverbLevel = .25f,
        };

    [Sound("tank_breaks")]
    static SoundRecipe Breaks() =>
        new([
            Crack(-2, 1500, .15f),
            Thump(3, 110, .3f),
            Body(4, 380, .6f),
            Sparks(-5, 240, .9f, 0, 2300),
            .. Row(6, i => Clink(-8, 1500 + i * 731 % 1700, .3f, .05f + i * .09f)),
            Slop(-3, 1100, .8f, .1f),
        ])
        {
            // The shards above ring at 1500, 2231, 2962, 1993, 2724 and 1755, from i * 731 modulo
            // 1700, and fall between .05 and .5.
            ReverbLevel = .2f,
            Gain = 2,
        };

    [Sound("specimen_roar")]
    static SoundRecipe SpecimenRoar() =>
        new([.. Throat("eaao", 260, 170, 1.1f, 1, 1), .. Throat("aao", 68, 50, 1.2f, 1.6f, 1), Hiss(-14, 1)])
        {
            Variants = 2,
            ReverbLevel = .2f,
            Distortion = 2,
            Gain = 2,
            MaxVoices = 1,
        };

    [Sound("teeth_chatter")]
    static SoundRecipe Chatter() =>
        new([.. Row(8, i => Bar("a5", i * .11f, -8 + i, .05f)), .. Row(8, i => Crack(-12 + i, 1800, .02f, i * .11f)), Whoosh(0, 2400, 900, .3f, .98f)])
        {
            // The eight bar and crack pairs above share a step of .11 and gain 1 in level each
            // time. The last pair is at .77, which leaves a short gap before the whoosh at .98.
            ReverbLevel = .1f,
            Gain = -2,
            MaxVoices = 1,
        };

    /// <summary>
    /// The barks start .03 apart but last .04, so they overlap and are heard as one crunch,
    /// dropping from 1500 to 900.
    /// </summary>
    [Sound("teeth_bite")]
    static SoundRecipe Bite() => new([.. Row(4, i => Bark(0, 1500 - i * 200, .04f, i * .03f)), Thump(0, 170, .1f)]) { Variants = 2, Gain = -1 };

    // ---- the Chairman ----

    [Sound("chair_creaks")]
    static SoundRecipe Creaks() =>
        new(Glide(Saw, -4, 310, 470, 1.3f, 0, 29), Horn("d2", .2f, 1, -8), Horn("g#2", .6f, .6f, -9)) { ReverbLevel = .25f, Gain = -3 };

    [Sound("chairman_laugh")]
    static SoundRecipe ChairmanLaugh() =>
        new([.. Laugh(125, 1.4f), Bell("b6", 0, -8, .3f), Bell("e7", .08f, -8), Sparks(-12, 90, .9f)])
        {
            ReverbLevel = .25f,
            Gain = 2,
            MaxVoices = 1,
        };

    /// <summary>
    /// The whooshes start at .7, 1.02, 1.34 and 1.66 and last .3, which leaves a gap of .02 between
    /// turns. The saw glide under them runs from .7 to 2, just past the last one.
    /// </summary>
    [Sound("chair_spins")]
    static SoundRecipe Spins() =>
        new([Sparks(-2, 30, .6f, 0, 1200), .. Row(4, i => Whoosh(0, 400, 1500, .3f, .7f + i * .32f)), Glide(Saw, -14, 120, 190, 1.3f, .7f, 22)])
        {
            Gain = -1,
            MaxVoices = 1,
        };

    /// <summary>
    /// The bells repeat the b6 and e7 pair of the laugh, with the same .08 between them, which ties
    /// the two sounds together.
    /// </summary>
    [Sound("chairman_deal")]
    static SoundRecipe Deal() =>
        new([Bell("b6", 0, -4, .2f), Bell("e7", .08f, -4), .. Throat("ie", 130, 100, .35f, 1.4f, .8f), Glide(Saw, -6, 80, 420, .5f, .48f, 38)])
        {
            ReverbLevel = .12f,
            MaxVoices = 1,
        };
}
