/*
 * Builds the menu song as data: Shelter makes a Song, adds its instruments, then steps through the
 * letters of a form string. For each letter, Bars hands the section's chords one at a time to a
 * callback that writes the accompaniment, and the melody strings are then laid over the same 32
 * beats. Letter, chord list, melody and gain must therefore agree for each section. The finished
 * Song is returned once its instruments hold the notes.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>The menu's music: an old piano and a harp, calm and slightly sad, over a heartbeat.</summary>
static class MenuMusic
{
    const int Section = 32;

    /// <summary>
    /// Each melody has eight groups of eight slots. These 64 slots span 32 beats, so a slot lasts
    /// half a beat, and a missing slot shifts the rest of the line against the chords.
    /// </summary>
    const string Verse =
            "e5 - - - d5 c5 - a4 | - - - - - . . g4 | - - - a4 c5 - - b4 | - - - - - . . e5 | "
            + "- - - - d5 c5 - - | - - a4 - - f4 - a4 | - - - d5 - - c5 b4 | - - - g#4 - - - -",
        Echo =
            ". . . . . . e5 - | - f5 - e5 c5 - - - | . . . . . . e5 - | - d5 - b4 g4 - - - | "
            + ". . . . a5 - g5 - | - f5 - - c5 - - - | - f5 - e5 d5 - - - | - e5 - - - - . .",
        Chorus =
            "a5 - - - g5 - f5 g5 | - - - - d5 - - e5 | - - - - g5 - b5 a5 | - - - - - . . a5 | "
            + "- - - - c6 - a5 b5 | - - - - g5 - d5 e5 | - - - - g5 - e5 - | - - - d5 - - b4 -",
        Bridge =
            "f4 - - - a4 - c5 e5 | - - - - - - - f5 | - - - - e5 - d5 c5 | - - - - - - a4 - | "
            + "- - - - c5 - f5 e5 | - - - - - g4 - f4 | - - - a4 - - d5 e5 | - - - - - - - -",
        Below =
            "c4 - - - - - - - | b3 - - - - - - - | b3 - - - - - - - | c4 - - - - - - - | a3 - - - - - - - | b3 - - - - - - - | c4 - - - - - - - | b3 - - - g#3 - - -";

    [Sound("Bgm_menu")]
    static Song Shelter()
    {
        // Six letters of 32 beats give 192 beats, about 134 seconds at this tempo. SectionGains
        // has one entry for each letter, in the same order.
        const string form = "vvcqvc";
        var song = new Song
        {
            BeatsPerMinute = 86,
            LengthInBeats = form.Length * Section,
            Key = "am",
            SectionGains = [-2, -.5f, .5f, -2, -.5f, .5f],
            Gain = -1,
            ReverbSeconds = 2.6f,
            EchoBeats = .75f,
            EchoFeedback = .45f,
        };
        var heart = song.AddInstrument(3, .08f, DrumKit.SoftKick());
        var shaker = song.AddInstrument(-19, .1f, DrumKit.Shaker());
        var bass = song.AddInstrument(4, .03f, Strings.SoftBass());
        var harp = song.AddInstrument(-4, .3f, Strings.Harp());
        var pad = song.AddInstrument(-12, .4f, Electric.Pad(1800));
        var piano = song.AddInstrument(-5, .35f, Struck.Piano());
        var far = song.AddInstrument(-7, .6f, Struck.Celesta());
        var cello = song.AddInstrument(-7, .4f, Strings.Cello());
        (harp.Pan, far.Pan, piano.EchoLevel, far.EchoLevel) = (-.35f, .4f, .15f, .4f);

        foreach (var (section, part) in form.Index())
        {
            int at = section * Section;
            bool quiet = part == 'q',
                full = part == 'c';
            // Eight chords over 32 beats leave four beats, or 16 pattern steps, for a bar. In the
            // chorus the notes of Below belong to their bar's chord, such as c4 over f and b3 over
            // g, so change the two together.
            Bars(
                at,
                part switch
                {
                    'c' => "f g em am f g c e7",
                    'q' => "dm7 am dm7 am f c dm esus4",
                    _ => "am f c g am f dm e",
                },
                (now, chord, next, bar) =>
                {
                    pad.Hold(now, 4, chord, quiet ? "f4" : "c4", full ? 1 : .8f);
                    harp.Walk(
                        now,
                        chord,
                        quiet ? "0...2...4......."
                            : section % 2 == 0 ? "0.2.3.4.5.4.3.2."
                            : "0.2.4.3.5.3.4.2.",
                        "a3",
                        quiet ? .8f : .9f
                    );
                    // The bass waits for the second verse, which leaves the opening to heart, pad,
                    // harp and piano.
                    if (section > 0)
                        bass.Ground(
                            now,
                            chord,
                            quiet ? "1---------------"
                                : bar % 2 == 0 ? "1-----1-8---5---"
                                : "1-----1-5-----<-",
                            .85f,
                            "a1",
                            next: next
                        );
                    if (!quiet)
                        heart.AddRhythm(now, section == 0 ? "x..o............" : "x..o....x..o....", velocity: .9f);
                    if (full)
                        shaker.AddRhythm(now, "o.x.o.x.o.x.o.xo");
                }
            );
            if (quiet)
                cello.AddMelody(at, Bridge);
            else
                piano.AddMelody(at, full ? Chorus : Verse, velocity: full ? 1 : .9f);
            if (full)
                cello.AddMelody(at, Below, velocity: .9f);
            // These are the positions of the two later verses in the form string, so they must
            // move if its letters do.
            if (section is 1 or 4)
                far.AddMelody(at, Echo);
        }
        return song;
    }
}
