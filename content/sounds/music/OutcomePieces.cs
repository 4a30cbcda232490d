/*
 * Builds two short pieces that use a plain loop over a chord string instead of a form with
 * sections. Each loop places a chord every four beats and writes the accompaniment for it, and the
 * melodies are added afterwards for the whole piece. The number of chords times four must equal
 * LengthInBeats, since nothing here checks that they match.
 */
namespace Vornic.Content.Sounding;

/// <summary>The music behind the result of a fight: short, soft and without drums.</summary>
static class OutcomePieces
{
    /// <summary>
    /// A length in beats, not a tune: eight bars of four beats, which is also what 64 half-beat
    /// slots of melody take up.
    /// </summary>
    const int Verse = 32;

    /// <summary>The music after a win.</summary>
    [Sound("Bgm_won")]
    static Song Won()
    {
        // The first tune covers beats 0 to 32 and the other two run together from 32 to 64. The
        // notes of below follow the second half of the chords, such as g3 and b3 over g.
        const string rest =
                ". a4 d5 e5 f#5 - - - | - e5 - d5 e5 - a4 - | - . b4 d5 f#5 - e5 d5 | - - b4 - . . . . | "
                + ". a4 d5 e5 f#5 - - g5 | - f#5 - e5 g5 - - - | - e5 - f#5 e5 - c#5 - | d5 - - - - - . .",
            thanks =
                "b4 - d5 - g5 - - f#5 | - e5 - c#5 e5 - - - | a5 - - f#5 c#5 - f#5 - | - - d5 - f#5 - - - | "
                + "g5 - b5 - a5 - g5 - | f#5 - - a5 - d5 - - | e5 - g5 - b5 - a5 g5 | - - e5 - c#5 - - -",
            below =
                "g3 - - - b3 - - - | a3 - - - c#4 - - - | a3 - - - f#3 - - - | b3 - - - - - - - | b3 - - - g3 - - - | a3 - - - f#3 - - - | g3 - - - b3 - - - | a3 - - - - - - -";
        var song = new Song
        {
            BeatsPerMinute = 78,
            LengthInBeats = 2 * Verse,
            Key = "d",
            ReverbSeconds = 2.4f,
            Gain = -3,
        };
        var guitar = song.AddInstrument(-5, .25f, Strings.Guitar());
        var keys = song.AddInstrument(0, .35f, Electric.Keys());
        var cello = song.AddInstrument(-4, .4f, Strings.Cello());
        var bass = song.AddInstrument(-3, .05f, Strings.SoftBass());
        keys.EchoLevel = .25f;
        // Sixteen chords fill 64 beats. Keep single spaces between them, because Split turns a
        // double space into an empty entry and moves the later chords by a bar.
        foreach (var (bar, chord) in "d a bm g d em7 a d g a f#m bm g d em a".Split(' ').Index())
        {
            guitar.Walk(bar * 4, chord, bar % 2 == 0 ? "0.2.3.4.5.4.3.2." : "0.2.4.3.2.3.4...", "a3", .6f);
            bass.Ground(bar * 4, chord, "1-------..5-----", .72f);
        }
        keys.AddMelody(0, rest, velocity: .85f);
        keys.AddMelody(Verse, thanks, velocity: .9f);
        cello.AddMelody(Verse, below, velocity: .8f);
        return song;
    }

    /// <summary>The music after a loss.</summary>
    [Sound("Bgm_lost")]
    static Song Lost()
    {
        const string alone =
            "c5 - - g#4 - - f4 - | - - g#4 - c#5 - c5 - | - - - - d#5 - c5 - | a#4 - - - g4 - - - | "
            + ". . f4 g#4 c5 - - a#4 | - - g#4 - c#5 - - - | c5 - - - a#4 - g4 - | e4 - - - - - . .";
        var song = new Song
        {
            BeatsPerMinute = 64,
            LengthInBeats = Verse,
            Key = "fm",
            ReverbSeconds = 3.2f,
            Gain = -4,
        };
        var strings = song.AddInstrument(-11, .4f, Electric.Pad(1200));
        var cello = song.AddInstrument(0, .45f, Strings.Cello());
        var drops = song.AddInstrument(-8, .5f, Electric.Keys());
        var bass = song.AddInstrument(-3, .1f, Strings.SoftBass());
        drops.EchoLevel = .4f;
        // Eight chords fill the 32 beats. The drops change pattern between even and odd bars, so
        // their notes fall on different steps.
        foreach (var (bar, chord) in "fm c# g# d# fm a#m c c7".Split(' ').Index())
        {
            strings.Hold(bar * 4, 4, chord, "g#3", .75f);
            drops.Walk(bar * 4, chord, bar % 2 == 0 ? "....3.......5..." : "......4.....2...", "c5", .6f);
            bass.Ground(bar * 4, chord, "1---------------", .75f, "f1");
        }
        // The tune is written an octave above where the cello plays it.
        cello.AddMelody(0, alone, velocity: .9f, transposeSemitones: -12);
        return song;
    }
}
