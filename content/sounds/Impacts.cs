/*
 * Builds the sounds of things being struck, of traps and of blasts. Most hits go through Hit,
 * which gives them the same variants, voice limit and low gain; most blasts go through Boom, which
 * takes a number and then any extra layers. Both return a full recipe, whose level Louder can then
 * shift, downwards if the number is negative. Sounds that fit neither family build a SoundRecipe
 * with settings of their own. A method may carry several Sound names, and a change to it is then
 * heard under each.
 */
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>The sounds of hits, and of second weapons.</summary>
static class Impacts
{
    /// <summary>
    /// Hits come in bursts, so they are quiet, vary in pitch and stop at three voices. A change
    /// here reaches every sound made through Hit; use Louder to lift a single one.
    /// </summary>
    static SoundRecipe Hit(params Tone[] tones) =>
        new(tones)
        {
            Variants = 6,
            Gain = -14,
            MaxVoices = 3,
            PitchVariation = .8f,
        };

    /// <summary>A dull, wet and short hit.</summary>
    [Sound("ak47_hit")]
    static SoundRecipe Flesh() =>
        Hit(
            Thump(0, 150, .11f),
            new()
            {
                Waveform = Noise,
                Gain = 2,
                LowPass = 1900,
                LowPassTo = 350,
                FilterSweepTime = .08f,
                Release = .15f,
                Distortion = 1,
            },
            MonsterCries.Slop(0, 2300, .2f, .012f)
        );

    /// <summary>
    /// The slop gets .34 here against .2 in Flesh, so the splatter hangs on longer, and Louder
    /// lifts the shot out of the body hits, which keep Hit's gain.
    /// </summary>
    [Sound("headshot")]
    static SoundRecipe Headshot() =>
        Hit(
                Thump(2, 210, .12f),
                Crack(-4, 1500, .05f),
                new()
                {
                    Waveform = Noise,
                    Gain = 3,
                    BandPass = 1100,
                    BandPassTo = 420,
                    Resonance = 2.5f,
                    Release = .14f,
                    Distortion = 2,
                },
                MonsterCries.Slop(2, 1500, .34f, .02f)
            )
            .Louder(5);

    /// <summary>
    /// 2310 and 3740 are about 1.56 and 2.53 times 1480. Such uneven ratios ring like metal, where
    /// whole ones would blend into a single note. The higher a part, the softer and shorter it is.
    /// </summary>
    [Sound("metal")]
    static SoundRecipe Metal() => Hit(Clink(0, 1480, .22f), Clink(-4, 2310, .16f), Clink(-9, 3740, .1f), Crack(-4, 2600, .02f)).Louder(5);

    [Sound("earth")]
    static SoundRecipe Earth() =>
        Hit(
                Thump(-2, 130, .09f),
                new()
                {
                    Waveform = Noise,
                    Gain = 2,
                    LowPass = 1300,
                    LowPassTo = 300,
                    Release = .13f,
                },
                Sparks(-6, 300, .2f, .02f, 900)
            )
            .Louder(4);

    /// <summary>
    /// The middle tone drops by about an octave, from 1250 to 620, in the first half of its .3
    /// release, so the blow seems to glance off while the two clinks ring on.
    /// </summary>
    [Sound("TrySounds/Shield")]
    static SoundRecipe Shield() =>
        new(
            Clink(0, 520, .35f),
            Clink(-3, 811, .3f),
            new()
            {
                Gain = -3,
                Pitch = 1250,
                PitchTo = 620,
                PitchSweepTime = .15f,
                ModulationRatio = 1.41f,
                ModulationDepth = 2,
                Release = .3f,
                VibratoDepth = .5f,
                VibratoRate = 23,
            },
            Crack(-8, 2800, .02f),
            Thump(-5, 160, .1f)
        )
        {
            Variants = 3,
            Gain = -5,
            ReverbLevel = .08f,
            MaxVoices = 2,
        };

    /// <summary>
    /// A square wave holds the odd multiples of its pitch. Of 104, 312, 520 and 728 only the last
    /// clears the HighPass at 600, so the hum is thinned out and the buzz stays.
    /// </summary>
    [Sound("elegunhit")]
    static SoundRecipe Shock() =>
        Hit(
            Sparks(2, 380, .22f, 0, 1900),
            new()
            {
                Waveform = Square,
                Gain = -6,
                Pitch = 104,
                PitchDrift = 6,
                Release = .2f,
                HighPass = 600,
                LowPass = 4200,
                TremoloRate = 47,
                TremoloDepth = .9f,
                Distortion = 2,
            },
            Crack(-6, 3000, .02f)
        );

    /// <summary>
    /// The pop itself is the sine that shoots up from 420 to 1500 in .05; the other layers give it
    /// a skin that bursts and some weight.
    /// </summary>
    [Sound("bubble_pop")]
    static SoundRecipe Pop() =>
        Hit(MonsterCries.Glide(Sine, 0, 420, 1500, .05f), Crack(-6, 2400, .015f), MonsterCries.Slop(-7, 2000, .16f, .02f), Thump(-6, 190, .08f)).Louder(3);

    // ---- explosions ----

    /// <summary>Small explosions of missiles and bolts, which can happen many times per second.</summary>
    [Sound("small_blast")]
    static SoundRecipe SmallBlast() => Boom(.6f).Louder(-6);

    /// <summary>
    /// One recipe under two names, so both change together.
    /// </summary>
    [Sound("rpg_hit"), Sound("TrySounds/weapon_howitzer")]
    static SoundRecipe RocketHit() => Boom(1.1f);

    /// <summary>
    /// Among its three names is the first of four destroyer sounds. The next three change Boom's
    /// number and the added layer, so that a series of blasts doesn't sound like one repeated.
    /// </summary>
    [Sound("explosion"), Sound("TrySounds/weapon_hgrenade"), Sound("TrySounds/weapon_destroyer-1")]
    static SoundRecipe Grenade() => Boom(.85f);

    [Sound("TrySounds/weapon_destroyer-2")]
    static SoundRecipe Blast2() => Boom(1, Bark(-2, 1100, .15f, .07f));

    [Sound("TrySounds/weapon_destroyer-3")]
    static SoundRecipe Blast3() => Boom(1.2f, Crack(-6, 1500, .06f, .05f));

    [Sound("TrySounds/weapon_destroyer-4")]
    static SoundRecipe Blast4() => Boom(.95f, Thump(0, 90, .5f, .06f));

    /// <summary>
    /// Made without Boom, with reverb of its own. The bells enter at .01, .05 and .09, and e6 and
    /// a#6 lie a tritone apart, which sounds glassy rather than tuneful.
    /// </summary>
    [Sound("TrySounds/weapon_icegrenade")]
    static SoundRecipe Ice() =>
        new(
            Thump(0, 150, .2f),
            Body(2, 420, .4f),
            Crack(-4, 1900, .07f),
            Sparks(-4, 240, .7f, .01f, 2200),
            Bell("e6", .01f, -7, .5f),
            Bell("a#6", .05f, -10, .45f),
            Bell("f#6", .09f, -9, .6f),
            Tail(-6, 2800, .7f)
        )
        {
            Variants = 2,
            ReverbLevel = .14f,
            ReverbSeconds = 1,
            Gain = -1,
        };

    /// <summary>
    /// The buzz works as in Shock, but has a hold of .1, twice the release and no LowPass, so it
    /// lasts longer and is harsher.
    /// </summary>
    [Sound("TrySounds/weapon_elecmine")]
    static SoundRecipe ElectricMine() =>
        Boom(
            .7f,
            Sparks(2, 360, .6f, .02f, 2200),
            new()
            {
                Waveform = Square,
                Gain = -7,
                Pitch = 96,
                PitchDrift = 6,
                Hold = .1f,
                Release = .4f,
                HighPass = 500,
                TremoloRate = 43,
                TremoloDepth = .9f,
                Distortion = 2,
            }
        );

    /// <summary>
    /// The noise lasts .05 + .2 + .7 = .95, spread wide by two unison voices, and hangs like a
    /// cloud after the blast. The second tone rises from 190 to 420 as a soft plop.
    /// </summary>
    [Sound("TrySounds/weapon_mushroom")]
    static SoundRecipe Mushroom() =>
        Boom(
                .6f,
                new()
                {
                    Waveform = Noise,
                    Gain = 2,
                    StartTime = .05f,
                    Attack = .05f,
                    Hold = .2f,
                    Release = .7f,
                    BandPass = 2600,
                    BandPassTo = 1100,
                    Resonance = 1.2f,
                    UnisonVoices = 2,
                    UnisonWidth = 1,
                },
                new()
                {
                    StartTime = .04f,
                    Pitch = 190,
                    PitchTo = 420,
                    PitchSweepTime = .1f,
                    Release = .14f,
                }
            )
            .Louder(-5);

    /// <summary>
    /// e6, g#6 and b6 form an e major chord, .06 apart, which makes the blast sound friendly.
    /// </summary>
    [Sound("TrySounds/weapon_charmroom")]
    static SoundRecipe Charm() => Boom(.6f, Bell("e6", .02f, -4, .6f), Bell("g#6", .08f, -4, .6f), Bell("b6", .14f, -4, .8f));

    /// <summary>
    /// A TremoloDepth of .95 nearly silences the noise between pulses, and that makes the spin. The
    /// tone lasts .05 + .3 + .25 = .6, so the band keeps rising almost to its end.
    /// </summary>
    [Sound("TrySounds/weapon_boomerang")]
    static SoundRecipe Boomerang() =>
        new(
            new()
            {
                Waveform = Noise,
                Attack = .05f,
                Hold = .3f,
                Release = .25f,
                BandPass = 900,
                BandPassTo = 1500,
                FilterSweepTime = .5f,
                Resonance = 2,
                TremoloRate = 14,
                TremoloDepth = .95f,
                UnisonVoices = 2,
                UnisonWidth = .8f,
            },
            Clink(-20, 900, .1f)
        )
        {
            Variants = 3,
            Gain = -4,
        };

    /// <summary>
    /// The clink at .09 follows the snap as a rattle.
    /// </summary>
    [Sound("TrySounds/weapon_traps-1")]
    static SoundRecipe TrapCloses() =>
        new(Clink(0, 690, .16f), Clink(-2, 1130, .2f), Clink(-5, 1790, .13f, .02f), Crack(0, 1900, .03f), Thump(0, 190, .1f), Clink(-12, 820, .1f, .09f))
        {
            Variants = 2,
            ReverbLevel = .05f,
        };

    /// <summary>
    /// The clinks start at 0, .05, .12 and .2, each higher and softer than the one before, like
    /// pieces that scatter.
    /// </summary>
    [Sound("TrySounds/weapon_traps-2")]
    static SoundRecipe TrapBreaks() =>
        new(
            Crack(-2, 1300, .07f),
            Clink(0, 480, .2f),
            Clink(-3, 1210, .16f, .05f),
            Clink(-6, 1650, .15f, .12f),
            Clink(-9, 2200, .12f, .2f),
            Sparks(-6, 110, .4f, .02f, 1500)
        )
        {
            Variants = 2,
        };

    /// <summary>
    /// Three small clicks at 0, .05 and .13 let the setting be heard as separate movements.
    /// </summary>
    [Sound("TrySounds/weapon_traps-3")]
    static SoundRecipe TrapIsSet() => new(Thump(-4, 150, .08f), Clink(-2, 880, .06f, .05f), Clink(-1, 1180, .08f, .13f)) { Gain = -9 };
}
