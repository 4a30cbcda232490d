/*
 * Builds two songs that share the chord lists in Chords and the Answer tune. Each goes through its
 * form string, lets Bars write the accompaniment chord by chord, and then adds the tune that suits
 * the letter. Only 'c' has chords of its own, and Answer is written for them, while Theme and the
 * Toad's own tune fit the other list. Croak supplies a sound made for the Toad's song alone.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>The refinery's music: a rhythm of oil drums, pipes and steam, a melody of drips, and a dark reed instrument.</summary>
static class RefineryMusic
{
    const int Section = 32;

    /// <summary>
    /// Each tune has 64 half-beat slots for eight bars. Answer opens with c5, d#5 and g#5 over the
    /// chorus chord g#, and Theme's third bar uses c#5, f5 and g#5 over c#, so a chord change needs
    /// a look at the tune as well.
    /// </summary>
    const string Theme =
            "c5 . . c5 - d#5 g5 - | f#5 g5 - d#5 - c5 - - | . c#5 - f5 - - g#5 - | - g5 - d#5 c5 - . . | "
            + ". f5 - g#5 - - c6 - | - g#5 - d#5 - c5 - c#5 | - - f5 - g#5 - f5 g5 | - - d5 - b4 - g4 -",
        Answer =
            "c5 - - d#5 - - g#5 - | - - f5 - d5 - a#4 - | - c5 - d#5 - g5 - a#5 | - - g5 - - d#5 - - | "
            + ". g#5 - - g5 - f5 - | - - - c#5 - - g#4 - | - g4 - b4 - d5 - f5 | - - g5 - - - . .";

    /// <summary>
    /// Both lists must keep eight chords to fill a section. The letters 'p', 'v' and 'q' all get
    /// the second one.
    /// </summary>
    static string Chords(char part) => part == 'c' ? "g# a# cm d# fm c# g7 g" : "cm cm c# cm fm g# c# g";

    [Sound("Bgm_refinery")]
    static Song Shift()
    {
        // Six sections make 192 beats, about 99 seconds, with one SectionGains value for each.
        const string form = "pvcqvc";
        var song = new Song
        {
            BeatsPerMinute = 116,
            LengthInBeats = form.Length * Section,
            Key = "cm",
            SectionGains = [-2, -.5f, .5f, -3, -.5f, .5f],
            ReverbSeconds = 2,
        };
        var drum = song.AddInstrument(1, .15f, Percussion.Barrel(74));
        drum.TriggersDucking = true;
        var lid = song.AddInstrument(-2, .2f, Percussion.Barrel(168));
        var pipe = song.AddInstrument(-6, .35f, DrumKit.Anvil());
        var steam = song.AddInstrument(-6, .25f, Percussion.Steam());
        var pump = song.AddInstrument(1, .02f, Electric.HardBass(1100));
        var drips = song.AddInstrument(-5, .4f, Struck.Drip());
        var reed = song.AddInstrument(-2, .3f, Winds.Reed());
        var brass = song.AddInstrument(-4, .3f, Winds.LowBrass());
        var haze = song.AddInstrument(-13, .35f, Electric.Pad(1300));
        (pump.DuckingDepth, drips.EchoLevel, pipe.Pan, lid.Pan, drips.Pan) = (.3f, .35f, .5f, -.35f, .3f);

        foreach (var (section, part) in form.Index())
        {
            int at = section * Section;
            bool quiet = part == 'q';
            Bars(
                at,
                Chords(part),
                (now, chord, next, bar) =>
                {
                    // The quiet test comes first, so the fill in bar 7 is left out of the quiet
                    // part.
                    drum.AddRhythm(
                        now,
                        quiet ? "x..............."
                            : bar == 7 ? "X..x..X.x.xxX.xx"
                            : "X.....x...X....."
                    );
                    steam.AddRhythm(now, bar % 2 == 1 ? "............X..." : "......o.........");
                    pipe.AddRhythm(now, bar % 2 == 0 ? "..x.......o....." : "..x....o..x.....", velocity: quiet ? .7f : 1);
                    if (!quiet)
                        lid.AddRhythm(now, part == 'c' ? "...x..x....x..xx" : "...x..x....x..o.");
                    // The pump is also the instrument that ducks under the drum, with a depth of
                    // .3.
                    pump.Ground(now, chord, quiet ? "1-----..1---8..." : "1.11.11.1.81.15.", quiet ? .7f : .88f, "c2", next: next);
                    // The drips play in every section and get louder in the quiet one, where no
                    // written tune is added.
                    drips.Walk(now, chord, bar % 2 == 0 ? "3..4..2...5..3.." : "..3..5..4.2...1.", "g5", quiet ? .95f : .8f);
                    if (part is 'c' or 'q')
                        haze.Hold(now, 4, chord);
                }
            );
            // The intro and the quiet part get no tune here. In a chorus the brass doubles the
            // reed one octave below it, as -24 against -12 shows.
            if (part is 'v' or 'c')
                reed.AddMelody(at, part == 'c' ? Answer : Theme, transposeSemitones: -12);
            if (part == 'c')
                brass.AddMelody(at, Answer, velocity: .85f, transposeSemitones: -24);
        }
        return song;
    }

    /// <summary>The Toad's music: a jaw harp, a banjo and a tuba, with a croak on every other beat.</summary>
    [Sound("Bgm_refinery_boss")]
    static Song Toad()
    {
        // Five sections make 160 beats, about 74 seconds. The swagger follows the chords outside
        // the chorus, such as f3, g#3 and c4 over fm.
        const string form = "pvcvc",
            swagger =
                "c3 . . c3 d#3 - f3 - | f#3 g3 - d#3 c3 - . . | c#3 . . c#3 f3 - g#3 - | g3 - d#3 c3 - - . . | "
                + "f3 . . f3 g#3 - c4 - | b3 c4 - g#3 d#3 - c3 - | c#3 - f3 - g#3 - f3 g3 | - - d3 - b2 - g2 -";
        var song = new Song
        {
            BeatsPerMinute = 130,
            LengthInBeats = form.Length * Section,
            Key = "cm",
            Swing = 1 / 6f,
            SectionGains = [-3, -.5f, .5f, -1.5f, .5f],
            ReverbSeconds = 1,
        };
        var stomp = song.AddInstrument(0, .08f, Percussion.Boots());
        stomp.TriggersDucking = true;
        var croak = song.AddInstrument(-1, .2f, Croak());
        var washboard = song.AddInstrument(-7, .05f, Percussion.Brush());
        var iron = song.AddInstrument(-4, .12f, Winds.JawHarp());
        var banjo = song.AddInstrument(-3, .12f, Strings.Banjo());
        var tuba = song.AddInstrument(1, .12f, Winds.Tuba());
        var slide = song.AddInstrument(-3, .2f, Strings.Slide());
        (iron.Pan, banjo.Pan, slide.Pan, croak.Pan) = (-.4f, .45f, .2f, -.15f);

        foreach (var (section, part) in form.Index())
        {
            int at = section * Section;
            Bars(
                at,
                Chords(part),
                (now, chord, next, bar) =>
                {
                    stomp.AddRhythm(now, bar == 7 ? "X...X...X.x.X.X." : "X.......X.......");
                    // The croak lands on beats 1 and 3, counted from 0. Every fourth bar adds two
                    // quick ones on the last two steps.
                    croak.AddRhythm(now, bar % 4 == 3 ? "....X.......X.xX" : "....x.......x...");
                    washboard.AddRhythm(now, "x.x.X.x.x.x.X.x.");
                    iron.Ground(now, chord, "1.1-1.1-1.1-1.11", .9f, "c3");
                    if (part != 'p')
                        banjo.Walk(now, chord, part == 'c' ? "0.2.3.4.5.4.3.2." : "0.3.2.3.0.3.2.4.", "g4", .9f);
                    // The tuba keeps to a bass line only in the chorus. In the other sections it
                    // carries the tune added below, so it never has both at once.
                    if (part == 'c')
                        tuba.Ground(now, chord, "1---5---1---<---", .9f, "g1", next: next);
                }
            );
            if (part != 'c')
                tuba.AddMelody(at, swagger);
            else
                slide.AddMelody(at, Answer, transposeSemitones: -12);
            // Section 3 is the second verse, where the slide doubles the tuba's tune an octave
            // higher. The number must change if the form does.
            if (section == 3)
                slide.AddMelody(at, swagger, velocity: .9f, transposeSemitones: 12);
        }
        return song;
    }

    /// <summary>
    /// Returns the croak as a one-tone array, ready for AddInstrument. AddRhythm gives it no note,
    /// so its pitch is set here.
    /// </summary>
    static Tone[] Croak() =>
        [
            new()
            {
                // Pitch and filter both sweep upwards. The pitch arrives after .1, before the Hold
                // of .12 is over, while the filter keeps opening until .15, into the Release.
                Waveform = Waveform.Saw,
                Pitch = 49,
                PitchTo = 68,
                PitchSweepTime = .1f,
                Hold = .12f,
                Release = .08f,
                BandPass = 420,
                BandPassTo = 950,
                FilterSweepTime = .15f,
                Resonance = 3,
                Distortion = 2,
            },
        ];
}
