/*
 * Builds two songs that share a tune in different metres. Shopping has sections of 32 beats in
 * four-beat bars, while Party has sections of 24 beats in three-beat bars and its own melodies.
 * Both create a Song, add the instruments, then go through a form in which the letter chooses
 * chords and tune and the section's position decides which instruments carry or double it. Bars
 * drives the accompaniment bar by bar, and the melodies are laid over the whole section
 * afterwards.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>The shopping centre's music: a bossa nova on a vibraphone, like music in a lift. Its tune is the jingle of the shop Upagain.</summary>
static class MallMusic
{
    const int Section = 32;

    const string Jingle =
            "c5 e5 g5 e5 a5 - - g5 | - - e5 - c5 - . . | . d5 f5 a5 c6 - - a5 | - - g5 f5 - d5 b4 - | "
            + "c5 e5 g5 e5 a5 - - g5 | - e5 - - a5 - . . | . g#5 - f5 c5 - d#5 - | d5 - - b4 g4 - . .",
        Answer =
            ". e5 - a5 - g5 e5 - | - f5 - - d5 - . . | . d5 - g#5 - e5 d5 - | - c5 - - a4 - . . | "
            + ". c5 - f5 - a5 c6 - | - a5 - - d5 - f5 - | - e5 - g#5 b5 - g#5 - | g5 - f5 - d5 - b4 -",
        Sale =
            "e4 - - - - - g4 - | - - - - e4 - - - | f4 - - - - - a4 - | - - - - g4 - - - | "
            + "e4 - - - - - g4 - | - - - - c5 - - - | - - - - g#4 - - - | g4 - - - - - . .";

    /// <summary>
    /// 'a' and 'q' share a row, so Jingle fits both; 'b' has the row that goes with Answer. Eight
    /// chords fill the 32 beats.
    /// </summary>
    static string Chords(char part) => part == 'b' ? "am7 dm7 e7 am7 fmaj7 dm7 e7 g7" : "cmaj7 am7 dm7 g7 cmaj7 am7 fm6 g7";

    [Sound("Bgm_mall")]
    static Song Shopping()
    {
        // Section 3 is the quiet one and sections 2 and 4 have Answer. SectionGains and the
        // section numbers tested below depend on this order.
        const string form = "aabqba";
        var song = new Song
        {
            BeatsPerMinute = 120,
            LengthInBeats = form.Length * Section,
            Key = "c",
            SectionGains = [-2, -.5f, .5f, -3.5f, 0, .5f],
            ReverbSeconds = 2.2f,
        };
        var shaker = song.AddInstrument(0, .08f, DrumKit.Shaker());
        var clave = song.AddInstrument(-4, .3f, Percussion.Woodblock());
        var conga = song.AddInstrument(-4, .15f, Percussion.Conga());
        var bass = song.AddInstrument(1, .08f, Strings.UprightBass());
        var guitar = song.AddInstrument(-5, .15f, Strings.Guitar());
        var vibes = song.AddInstrument(-6, .35f, Struck.Vibes());
        var flute = song.AddInstrument(-6, .35f, Winds.Flute());
        var strings = song.AddInstrument(-15, .4f, Electric.Pad(2600));
        (guitar.Pan, flute.Pan, vibes.Pan, vibes.EchoLevel) = (-.4f, .35f, -.1f, .15f);

        foreach (var (section, part) in form.Index())
        {
            int at = section * Section;
            bool quiet = part == 'q';
            Bars(
                at,
                Chords(part),
                (now, chord, next, bar) =>
                {
                    shaker.AddRhythm(now, "x.oox.oox.oox.oo");
                    if (!quiet)
                    {
                        // The pattern spans two bars: beats 0, 1.5 and 3 in even bars, then 1 and
                        // 2.5 in odd ones. With eight bars in a section it comes out whole.
                        clave.AddRhythm(now, bar % 2 == 0 ? "x.....x.....x..." : "....x.....x.....");
                        conga.AddRhythm(now, bar == 7 ? "x..x..x.x.x.xxxx" : "......xx......xx");
                    }
                    // "<" on the last step leads to the next root from a semitone below. Before
                    // cmaj7 that is b1, one key under the "c2" given as lowest. In bar 7, next is
                    // the first chord of this section's own row.
                    bass.Ground(now, chord, quiet ? "1-----------5---" : "1----.155----.5<", quiet ? .75f : .9f, "c2", next: next);
                    // A list in brackets has no type of its own, so the cast gives one to all
                    // three branches. The stroke at 3.75 lasts .35 beats and rings .1 into the
                    // next bar.
                    foreach (
                        float beat in quiet ? [0, 2.5f]
                        : bar % 2 == 0 ? (ReadOnlySpan<float>)[0, 1, 1.75f, 2.5f, 3.25f]
                        : [.5f, 1.25f, 2, 3, 3.75f]
                    )
                        guitar.Hold(now + beat, quiet ? 1.2f : .35f, chord, "g3", .85f);
                    // The pad fills out the flute's sections and the quiet one.
                    if (part == 'b' || quiet)
                        strings.Hold(now, 4, chord, "g4");
                }
            );
            (part == 'b' ? flute : vibes).AddMelody(at, part == 'b' ? Answer : Jingle, velocity: quiet ? .75f : 1);
            // Both are 'a' sections, where the vibraphone has Jingle. Raised two octaves, Sale
            // starts on e6 and stays above that tune.
            if (section is 1 or 5)
                flute.AddMelody(at, Sale, transposeSemitones: 24);
            // The vibraphone doubles the flute's Answer an octave higher when it returns.
            if (section == 4)
                vibes.AddMelody(at, Answer, velocity: .75f, transposeSemitones: 12);
        }
        return song;
    }

    /// <summary>The Mascot's music: a fairground organ that plays too fast, in a minor key.</summary>
    [Sound("Bgm_mall_boss")]
    static Song Party()
    {
        // Eight bars of three beats. The melodies have six steps per bar, which at half a beat
        // each fill the same 24 beats.
        const int section = 24;
        // The jingle opens like Jingle with e and a lowered a semitone, to d# and g#, which puts
        // it in C minor.
        const string form = "aabacaba",
            jingle =
                "c5 d#5 g5 d#5 g#5 - | g5 - d#5 - c5 - | - g#5 - g5 f5 d#5 | d5 - - - b4 - | "
                + "c5 d#5 g5 d#5 c6 - | b5 c6 g#5 - f5 - | d5 f5 g5 - b4 d5 | c5 - - - . .",
            turn =
                "f5 - c#5 f5 g#5 - | g5 - d#5 - - - | f5 - c#5 f5 g#5 c6 | - g5 - d#5 - - | "
                + "g#5 - - f5 - c5 | g5 - - d#5 - c5 | c5 - d#5 - g#5 - | g5 - f5 - d5 b4",
            fall =
                "c6 b5 a#5 a5 g#5 g5 | f#5 - - g5 - - | a#5 a5 g#5 g5 f#5 f5 | e5 - - f5 - - | "
                + "g#5 g5 f#5 f5 e5 d#5 | d5 - - d#5 - - | d5 - g5 - b5 - | d6 - - - . .";
        // Eight letters give 192 beats and need eight gains. BeatsPerBar has to agree with the
        // beats passed to Bars below.
        var song = new Song
        {
            BeatsPerMinute = 188,
            LengthInBeats = form.Length * section,
            BeatsPerBar = 3,
            Key = "cm",
            SectionGains = [-3, -1, 0, -.5f, .5f, -2, .5f, .5f],
            ReverbSeconds = 1.8f,
        };
        var drum = song.AddInstrument(-1, .12f, DrumKit.Snare());
        var cymbal = song.AddInstrument(-10, .15f, DrumKit.OpenHat());
        var tuba = song.AddInstrument(5, .12f, Winds.Tuba());
        tuba.TriggersDucking = true;
        var organ = song.AddInstrument(-7, .2f, Winds.Squeezebox());
        var box = song.AddInstrument(-3, .35f, Struck.MusicBox());
        var pipes = song.AddInstrument(-8, .25f, Winds.ComboOrgan());
        var xylophone = song.AddInstrument(-5, .2f, Struck.Marimba());
        (organ.Pan, xylophone.Pan, box.Pan) = (-.4f, .45f, .1f);

        foreach (var (number, part) in form.Index())
        {
            int at = number * section;
            // Without beats: 3 at the end of this call, the eight chords would take 32 beats and
            // overlap the next section by eight.
            Bars(
                at,
                part switch
                {
                    'a' => "cm cm g# g7 cm fm g7 cm",
                    'b' => "c# cm c# cm fm cm g# g7",
                    _ => "cm cm a#m f fm g# g7 g7",
                },
                (now, chord, next, bar) =>
                {
                    // One tuba note opens the bar, the root in even bars and the fifth in odd
                    // ones. Twelve quarter-beat steps make three beats.
                    tuba.Ground(now, chord, bar % 2 == 0 ? "1-.........." : "5-..........", .95f, "c2");
                    // The organ answers on the second and third beats, which completes the waltz
                    // figure the tuba starts.
                    foreach (float beat in (ReadOnlySpan<float>)[1, 2])
                        organ.Hold(now + beat, .3f, chord, "g4", .9f);
                    // The snare is left out of the first section. Its usual strokes, on steps 4
                    // and 8, coincide with the organ chords, and bar 7 has a fill instead.
                    if (number > 0)
                        drum.AddRhythm(now, bar == 7 ? "x.xxx.xxX.X." : "....o...o...");
                    if (part != 'a')
                        cymbal.AddRhythm(now, "....x...x...");
                },
                beats: 3
            );
            string tune =
                part == 'a' ? jingle
                : part == 'b' ? turn
                : fall;
            // The music box takes sections 0, 2 and 5, an octave up; the combo organ plays the
            // others as written, except the last, which it also raises an octave.
            if (number is 0 or 2 or 5)
                box.AddMelody(at, tune, transposeSemitones: 12);
            else
                pipes.AddMelody(at, tune, transposeSemitones: number == 7 ? 12 : 0);
            // Doubles the combo organ only, never the music box: at the same pitch in sections 3,
            // 4 and 6, and an octave below it in 7.
            if (number is 3 or 4 or 6 or 7)
                xylophone.AddMelody(at, tune);
        }
        return song;
    }
}
