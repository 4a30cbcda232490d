/*
 * Builds two songs in the same way: set up a Song, add instruments, then go through a form string
 * whose letters choose chords, rhythms and loudness. In both, a callback given to Bars writes the
 * accompaniment bar by bar. They differ in how the tunes are placed. Street adds them after the
 * loop at fixed section numbers, while WorkSong picks them inside the loop from the current
 * letter. A change to Street's form therefore needs matching changes further down, and a change to
 * WorkSong's mostly does not.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>The old town's music: a bar band with a tremolo guitar and a small organ. It is the only chapter with a full drum kit.</summary>
static class OldTownMusic
{
    /// <summary>
    /// Eight bars of four beats. Chord lists hold eight chords and melodies 64 half-beat slots so
    /// that both fill exactly this length.
    /// </summary>
    const int Section = 32;

    /// <summary>
    /// The tunes are written against the chords of their part. The Riff, for example, moves to a#3,
    /// d4 and f4 in its fifth bar, where the 'r' chords change to a#, and to a3, c#4 and e4 where
    /// they change to a.
    /// </summary>
    const string Riff =
            "d4 . . d4 f4 - g4 - | - . a4 g4 f4 - d4 - | d4 . . d4 f4 - g4 - | - . a4 c5 a4 - g4 - | "
            + "a#3 . . a#3 d4 - f4 - | - . g4 f4 d4 - a#3 - | a3 . . a3 c#4 - e4 - | - . g4 e4 c#4 - a3 -",
        Hook =
            "d5 . d5 f5 - e5 - d5 | - - a4 - . a4 c5 d5 | - . d5 f5 - g5 - e5 | - - c5 - . . c5 d5 | "
            + "- . d5 f5 - a5 - g5 | - f5 - e5 f5 - d5 d5 | - - a#4 d5 - g5 - e5 | - - c#5 - . a4 - -",
        Chorus =
            "f5 - - - d5 - f5 g5 | - - - e5 - - g5 a5 | - - - f5 - - d5 c5 | - - - f5 - - a5 a#5 | "
            + "- - - f5 - - d5 g5 | - - - c5 - - e5 e5 | - - - a5 - - g5 - | e5 - c#5 - e5 - a5 -",
        Alone =
            ". . a#4 d5 - - g5 - | - - f5 - d5 - - - | . . a4 d5 - - f5 - | - - e5 - d5 - a4 - | "
            + "- - a#4 - d5 - f5 - | - - - e5 - d5 - c5 | - - d5 - - e5 - - | - - c#5 - - - . .";

    /// <summary>The chords of each part.</summary>
    static string Chords(char part) =>
        part switch
        {
            'r' => "dm dm dm dm a# a# a a7",
            'c' => "a# c dm f a# c asus4 a7",
            'q' => "gm gm dm dm a# f asus4 a",
            _ => "dm dm a# c dm dm gm a",
        };

    [Sound("Bgm_common")]
    static Song Street()
    {
        // Seven letters make 224 beats, about 102 seconds at this tempo. A new letter also needs a
        // seventh-style entry in SectionGains and its own melody lines below; letters without a
        // case in Chords get the verse chords.
        const string form = "rvvcqvc";
        var song = new Song
        {
            BeatsPerMinute = 132,
            LengthInBeats = form.Length * Section,
            Key = "dm",
            SectionGains = [-2, -.5f, 0, .5f, -3, -.5f, .5f],
            ReverbSeconds = 1.2f,
        };
        var kick = song.AddInstrument(0, .02f, DrumKit.Kick());
        // Kick hits drive the ducking, and bass and organ are given a depth of .3 for it below.
        kick.TriggersDucking = true;
        var snare = song.AddInstrument(-3, .12f, DrumKit.Snare());
        var hat = song.AddInstrument(-11, .03f, DrumKit.Hat());
        var bell = song.AddInstrument(-10, .1f, Percussion.Tambourine());
        var crash = song.AddInstrument(-11, .25f, DrumKit.Crash());
        var tom = song.AddInstrument(-5, .15f, DrumKit.Tom(92));
        // The spreads merge the tones of two instruments into one, so a single Ground call, gain
        // and depth govern both.
        var bass = song.AddInstrument(3, .02f, [.. Strings.SoftBass(), .. Strings.Guitar()]);
        var organ = song.AddInstrument(-11, .15f, Winds.ComboOrgan());
        var chop = song.AddInstrument(-8, .1f, Strings.Guitar());
        var twang = song.AddInstrument(-2, .28f, Strings.Twang());
        var high = song.AddInstrument(-9, .25f, Winds.ComboOrgan());
        (bass.DuckingDepth, organ.DuckingDepth, twang.EchoLevel) = (.3f, .3f, .22f);
        (organ.Pan, chop.Pan, high.Pan) = (-.4f, .5f, -.2f);

        foreach (var (section, part) in form.Index())
        {
            int at = section * Section;
            bool sings = part is 'v' or 'c',
                quiet = part == 'q';
            // Marks the start of each section except the quiet one, and hits harder for a chorus.
            if (!quiet)
                crash.AddNote(at, 1, velocity: part == 'c' ? 1 : .7f);
            Bars(
                at,
                Chords(part),
                (now, chord, next, bar) =>
                {
                    bool last = bar == 7;
                    kick.AddRhythm(
                        now,
                        quiet ? "x.......o......."
                            : part == 'c' ? "X..x..X.X..x...."
                            : "X.....x.X......."
                    );
                    // Verses and choruses have a backbeat with a fill in bar 7. The riff and the
                    // quiet part have no snare until their own bar 7, where an eight-step fill
                    // starts on beat 2 and so ends with the bar.
                    if (sings)
                        snare.AddRhythm(now, last ? "....X..o.X..XxXX" : "....X..o....X...");
                    else if (last)
                        snare.AddRhythm(now + 2, "o.xoxxxX");
                    if (!quiet)
                        hat.AddRhythm(now, "x.o.x.oox.o.x.o.");
                    if (part == 'c')
                        bell.AddRhythm(now, "..x...x...x...x.");
                    // Starting two beats in leaves room for eight steps of a quarter beat, so the
                    // pattern must not grow longer or it runs into the next bar.
                    if (part == 'r' && bar % 2 == 1)
                        tom.AddRhythm(now + 2, "x.x.x.xx");
                    // Each bar needs the next chord as well, because two of the patterns end in
                    // `<`, a quarter beat before the chord changes.
                    bass.Ground(
                        now,
                        chord,
                        quiet ? "1-----------5---"
                            : part == 'c' ? "1-.15-.18-.85-.<"
                            : "1-.1..5-8-.5..1<",
                        quiet ? .75f : .9f,
                        "a1",
                        next: next
                    );
                    // The quiet part holds the chord for nearly the whole bar; elsewhere the organ
                    // plays four short stabs off the beat. In the riff it waits until bar 4, where
                    // the chords first leave dm. The cast gives the collection expression a type,
                    // without which foreach could not loop over it.
                    if (quiet)
                        organ.Hold(now, 3.8f, chord, "a4", .85f);
                    else if (part != 'r' || bar > 3)
                        foreach (float beat in (ReadOnlySpan<float>)[.5f, 1.5f, 2.5f, 3.25f])
                            organ.Hold(now + beat, .18f, chord, "f4", .8f);
                    // Hits at 0, 1.5 and 3 that last .9 beats end at .9, 2.4 and 3.9, so they
                    // never overlap or reach into the next bar.
                    if (part == 'c')
                        foreach (float beat in (ReadOnlySpan<float>)[0, 1.5f, 3])
                            chop.Hold(now + beat, .9f, chord, "a3", .9f);
                }
            );
        }
        // The first factor in each start is a position in "rvvcqvc". The guitar plays the Hook
        // alone in section 1 and the high organ joins it in section 2, an octave above because
        // only the guitar is moved down 12 semitones.
        twang.AddMelody(0, Riff, velocity: .95f);
        twang.AddMelody(1 * Section, Hook, velocity: .95f, transposeSemitones: -12);
        twang.AddMelody(2 * Section, Hook, transposeSemitones: -12);
        high.AddMelody(2 * Section, Hook, velocity: .8f);
        twang.AddMelody(3 * Section, Chorus, transposeSemitones: -12);
        high.AddMelody(3 * Section, Chorus, velocity: .75f);
        high.AddMelody(4 * Section, Alone, velocity: .95f);
        twang.AddMelody(5 * Section, Hook, transposeSemitones: -12);
        // Alone is written for the quiet part, but here it returns softly over the verse chords as
        // a second voice above the Hook.
        high.AddMelody(5 * Section, Alone, velocity: .55f);
        twang.AddMelody(6 * Section, Chorus, transposeSemitones: -12);
        high.AddMelody(6 * Section, Chorus, velocity: .9f);
        return song;
    }

    /// <summary>The Foreman's music: a work song with a caller, a choir that answers, and hammers for the beat.</summary>
    [Sound("Bgm_rain")]
    static Song WorkSong()
    {
        // The call and the answer interlock. The answer's pick-up b3 d4 comes in while the call
        // still holds e3, and the call's pick-up g3 a3 fills the last two slots of bar 3, where
        // the answer rests. Shifting one line by a few slots would break this.
        const string form = "vcvqc",
            call =
                "e3 - - g3 a3 - b3 - | - - a3 g3 e3 - - - | . . . . . . . . | . . . . . . g3 a3 | "
                + "- - - c4 - - e4 - | d4 - - b3 g3 - - - | . . . . . . . . | . . . . . . . .",
            answer =
                ". . . . . . . . | . . . . . . b3 d4 | - - e4 - c4 - a3 - | b3 - - - - - . . | "
                + ". . . . . . . . | . . . . . . d4 e4 | - - f#4 - b4 - a4 - | f#4 - - d#4 - - . .",
            all =
                "g4 - - e4 - - c5 - | a4 - - f#4 - - d4 g4 | - - e4 - b4 - - - | - - . . e4 f#4 g4 c5 | "
                + "- - - g4 - - e5 d5 | - - - a4 - - f#4 - | - - b4 - d#5 - - - | - - c5 b4 a4 - f#4 -";
        var song = new Song
        {
            BeatsPerMinute = 108,
            LengthInBeats = form.Length * Section,
            Key = "em",
            SectionGains = [-1, .5f, -.5f, -3, .5f],
            ReverbSeconds = 2.4f,
        };
        var maul = song.AddInstrument(3, .2f, Percussion.Boots());
        maul.TriggersDucking = true;
        var hammer = song.AddInstrument(-5, .4f, DrumKit.Anvil());
        var chain = song.AddInstrument(-13, .15f, DrumKit.Shaker());
        var skin = song.AddInstrument(0, .25f, Struck.Timpani());
        var deep = song.AddInstrument(1, .1f, Winds.Tuba());
        var brass = song.AddInstrument(-3, .3f, Winds.LowBrass());
        var gang = song.AddInstrument(-5, .45f, Winds.Choir("oaoo", 1.02f, .06f));
        var bows = song.AddInstrument(-14, .3f, Strings.Bows());
        // Noise limited to the range between HighPass and LowPass, so HighPass must stay the lower
        // of the two.
        var rain = song.AddInstrument(
            -19,
            .1f,
            new Tone
            {
                Waveform = Waveform.Noise,
                Attack = 1,
                Release = 1.2f,
                HighPass = 900,
                LowPass = 6500,
                UnisonVoices = 2,
                UnisonWidth = 1,
            }
        );
        hammer.EchoLevel = .3f;

        foreach (var (section, part) in form.Index())
        {
            int at = section * Section;
            bool quiet = part == 'q';
            Bars(
                at,
                part == 'c' ? "c d em em c d b b7" : "em em am em c g b b7",
                (now, chord, next, bar) =>
                {
                    // A note starts every eight beats but lasts only 6.13. The long Release has to
                    // cover the remaining 1.87 beats, about 1.04 seconds at this tempo, so check
                    // the join if you change either the tempo or the Release.
                    if (bar % 2 == 0)
                        rain.AddNote(now, 8 - 1.87f); // each part overlaps the next
                    hammer.AddRhythm(now, part == 'c' ? "....X.......X..o" : "............X...", velocity: quiet ? .5f : 1);
                    chain.AddRhythm(now, "x...o.x.x...o.xo");
                    maul.AddRhythm(now, part == 'c' ? "X.....x.X.x....." : "X...............", velocity: quiet ? .7f : 1);
                    deep.Ground(
                        now,
                        chord,
                        part == 'c' ? "1--.1-1-5--.8-5-"
                            : quiet ? "1---------------"
                            : "1---....1-..5-<-",
                        quiet ? .7f : .9f,
                        "e1",
                        next: next
                    );
                    if (part == 'c')
                        bows.Walk(now, chord, "0.2.3.2.0.2.3.42", "b3", .8f);
                    // Bars 3 and 7 close each half of the section with a half-bar roll.
                    if (bar % 4 == 3)
                        skin.Ground(now + 2, chord, "1.1.1111", .9f, "e2");
                }
            );
            // In a chorus brass and choir share one tune, with the brass an octave lower, and the
            // continue keeps the call and answer from being added on top.
            if (part == 'c')
            {
                brass.AddMelody(at, all, transposeSemitones: -12);
                gang.AddMelody(at, all, velocity: .9f);
                continue;
            }
            (quiet ? gang : brass).AddMelody(at, call, velocity: quiet ? .85f : 1, transposeSemitones: quiet ? 12 : 0);
            // The choir answers in both remaining parts. In the quiet one it has also just taken
            // the call, raised an octave, so the brass is silent there.
            gang.AddMelody(at, answer, velocity: quiet ? .8f : 1);
        }
        return song;
    }
}
