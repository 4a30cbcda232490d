/*
 * Builds the song "Bgm_camp" by placing notes at beat positions counted from its start. Home
 * creates the Song, adds the instruments, then goes through the letters of form. The letter picks
 * the chords, patterns and melody, while the section's number decides who plays the tune. Bars
 * cuts each section into bars and calls a function that lets Walk, Ground and Hold turn the chord
 * into notes.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>The camp's music: a guitar and whistling by the fire, and a harmonica at night.</summary>
static class CampMusic
{
    /// <summary>
    /// Eight chords at the four beats Bars gives each by default; a longer chord row would run into
    /// the next section.
    /// </summary>
    const int Section = 32;

    const string Verse =
            "b4 - d5 - g5 - - f#5 | - - e5 d5 a4 - - g4 | - - b4 - e5 - - d5 | - - e5 c5 - - . . | "
            + "b4 - d5 - g5 - a5 b5 | - - a5 f#5 d5 - - e5 | - - g5 - e5 - d5 c5 | - - b4 - - - . .",
        Chorus =
            "e5 - - g5 c6 - b5 a5 | - - b5 - g5 - d5 c5 | - - e5 - a5 - g5 e5 | - - g5 e5 - - . . | "
            + "e5 - - g5 c6 - d6 c6 | - - b5 - d6 - b5 g5 | - - a5 g5 e5 - c#5 d5 | - - - f#5 - a5 - -",
        Embers =
            "b4 - - - g4 - - e5 | - - - - . . d5 b4 | - - - - d5 - - a4 | - - - - - . . b4 | "
            + "- - - - g5 - - e5 | - - - - . . g5 a5 | - - - g5 e5 - c5 d5 | - - - - - . . .";

    [Sound("Bgm_camp")]
    static Song Home()
    {
        // Six letters of 32 beats make 192 beats. SectionGains has one value per letter, so change
        // the two together.
        const string form = "gvcvqc";
        var song = new Song
        {
            BeatsPerMinute = 92,
            LengthInBeats = form.Length * Section,
            Key = "g",
            SectionGains = [-2, -.5f, .5f, -.5f, -2.5f, .5f],
            Gain = -1,
            ReverbSeconds = 1.7f,
        };
        var foot = song.AddInstrument(1, .08f, Percussion.Boots());
        var shaker = song.AddInstrument(-8, .1f, DrumKit.Shaker());
        var bass = song.AddInstrument(6, .04f, Strings.UprightBass());
        var guitar = song.AddInstrument(-1, .2f, Strings.Guitar());
        var second = song.AddInstrument(-5, .2f, Strings.Guitar());
        var whistle = song.AddInstrument(-7, .35f, Winds.Whistle());
        var harp = song.AddInstrument(-7, .3f, Winds.Harmonica());
        (guitar.Pan, second.Pan, harp.Pan, whistle.EchoLevel, harp.EchoLevel) = (-.3f, .45f, .2f, .2f, .15f);

        foreach (var (section, part) in form.Index())
        {
            int at = section * Section;
            bool quiet = part is 'q' or 'g',
                all = part == 'c';
            Bars(
                at,
                part switch
                {
                    'c' => "c g/b am em c g/b a7 d7",
                    'q' => "em c g d em c am d7",
                    _ => "g d/f# em c g d c g",
                },
                (now, chord, next, bar) =>
                {
                    // On a triad 3 is the root an octave up and 4 the third above that; on a7 or
                    // d7, 3 is the seventh and 4 the upper root.
                    guitar.Walk(
                        now,
                        chord,
                        part == 'q' ? "0...3...2...4..."
                            : bar % 2 == 0 ? "0.3.2.4.1.3.2.4."
                            : "0.3.2.4.1.4.5.3.",
                        "a3",
                        .95f
                    );
                    // For "g/b" the bass takes b, while guitar chords ignore the slash. "<" falls
                    // on beat 3.75 and needs next.
                    bass.Ground(now, chord, quiet ? "1-------....5---" : "1-----..5-----.<", quiet ? .75f : .88f, "e1", next: next);
                    if (all)
                        foreach (float beat in (ReadOnlySpan<float>)[1, 2.5f, 3])
                            second.Hold(now + beat, .4f, chord, "d4", .9f);
                    // Leaves only this bar's function, so anything added below stays silent in
                    // quiet sections.
                    if (quiet)
                        return;
                    foot.AddRhythm(now, "x.......x.......", velocity: .9f);
                    shaker.AddRhythm(now, all ? "o.xoo.xoo.xoo.xo" : "..x...x...x...x.");
                }
            );
            // The opening has no tune. These numbers are positions in form, so reordering its
            // letters moves the harmonica's entries.
            if (section > 0)
                (section is 3 or 4 ? harp : whistle).AddMelody(
                    at,
                    all ? Chorus
                        : quiet ? Embers
                        : Verse,
                    velocity: quiet ? .85f : 1,
                    transposeSemitones: section is 3 ? -12 : 0
                );
            if (section == 5)
                harp.AddMelody(at, Chorus, velocity: .8f, transposeSemitones: -12);
        }
        return song;
    }
}
