/*
 * Composes two pieces in C minor and triple time from the same tunes and chords. Each method
 * spells its piece as a string of letters, one for each section of 24 beats, and loops over it.
 * The letter picks the chords and the tunes that fit them, and the section's number decides who
 * joins in. The callback given to Bars writes the accompaniment bar by bar, while the tunes are
 * added once a section.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>
/// The underground's music: a lullaby with a celesta, humming voices, plucked strings in triple time and dripping water, without drums.
/// </summary>
static class UndergroundMusic
{
    /// <summary>
    /// Eight bars of three beats. Each chord row therefore has eight names, and each full tune
    /// eight groups of six half-beat steps (8 × 6 / 2 = 24).
    /// </summary>
    const int Verse = 24;
    /// <summary>
    /// A pattern with this step needs nine characters to fill a bar of three beats, where the
    /// patterns in quarter beats need twelve.
    /// </summary>
    const float Third = 1 / 3f;

    /// <summary>
    /// Lullaby and Hum fit the chords of part 'a', Waking and HighHum those of 'b', so tunes and
    /// chords have to change together. Drops lasts only four bars and starts twice a section.
    /// </summary>
    const string Lullaby =
            ". g4 c5 - d#5 - | - - c5 - - d#5 | - f5 - - g#4 - | g4 - - - - g4 | c5 - d#5 - g5 - | - - g#5 - - g5 | - f5 - d#5 - c5 | d5 - - b4 - -",
        Waking = "c5 - d#5 - g#5 - | - g5 - d#5 - - | f5 - g#5 - c6 - | - g5 - d#5 - c5 | - - d#5 - g#5 - | - f5 - - c5 - | b4 - d5 - g5 - | - f5 - d5 b4 -",
        Hum = "g4 - - - - - | g#4 - - - - - | g#4 - - - f4 - | g4 - - - - - | g4 - - - - - | c5 - - - - - | c5 - - - g#4 - | b4 - - - - -",
        HighHum = "g#4 - - - - - | g4 - - - - - | g#4 - - - - - | g4 - - - - - | g#4 - - - - - | c5 - - - - - | b4 - - - - - | b4 - - - - -",
        Drops = ". g6 . . . c6 | . . . d#6 . . | . . c7 . . . | . g6 . . d6 .";

    /// <summary>
    /// One chord a bar. Both rows end on g7, which leads back to the cm that opens part 'a'.
    /// </summary>
    static string Chords(char part) => part == 'b' ? "g# d# fm cm g# fm g g7" : "cm g# fm g cm g# fm g7";

    /// <summary>
    /// Six sections make 6 × 24 = 144 beats, about 94 seconds at this speed. SectionGains has one
    /// entry for each letter of the form.
    /// </summary>
    [Sound("Bgm_underground")]
    static Song Asleep()
    {
        const string form = "aababa";
        var song = new Song
        {
            BeatsPerMinute = 92,
            LengthInBeats = form.Length * Verse,
            BeatsPerBar = 3,
            Key = "cm",
            SectionGains = [-2.5f, -.5f, .5f, -2.5f, .5f, -1],
            ReverbSeconds = 3.6f,
            EchoFeedback = .5f,
        };
        var heart = song.AddInstrument(5, .3f, Struck.Timpani());
        var plucked = song.AddInstrument(-1, .25f, Strings.Pizzicato());
        var bass = song.AddInstrument(6, .2f, Strings.UprightBass());
        var drops = song.AddInstrument(-7, .7f, Struck.Drip());
        var hum = song.AddInstrument(-9, .6f, Winds.Choir());
        var celesta = song.AddInstrument(-5, .45f, Struck.Celesta());
        var cello = song.AddInstrument(-7, .45f, Strings.Cello());
        (drops.EchoLevel, celesta.EchoLevel, plucked.Pan, celesta.Pan) = (.5f, .25f, -.3f, .15f);

        foreach (var (section, part) in form.Index())
        {
            int at = section * Verse;
            Bars(
                at,
                Chords(part),
                (now, chord, next, bar) =>
                {
                    bass.Ground(now, chord, "1-------..5-", .85f, "g1", next: next);
                    if (section > 0)
                        heart.Ground(now, chord, bar % 2 == 0 ? "1..1........" : "1.......5...", .8f, "g1");
                    if (section > 0)
                        plucked.Walk(now, chord, part == 'b' ? "0.3.2.4.3.2." : "....2...3...", "c4", .9f);
                    if (bar % 4 == 0)
                        drops.AddMelody(now, Drops);
                },
                beats: 3
            );
            // Section 3, the quiet 'a' between the two 'b' parts, has the lullaby an octave
            // higher.
            if (part == 'a')
                celesta.AddMelody(at, Lullaby, transposeSemitones: section == 3 ? 12 : 0);
            else
                cello.AddMelody(at, Waking, transposeSemitones: -12);
            if (section > 0)
                hum.AddMelody(at, part == 'b' ? HighHum : Hum, velocity: part == 'b' ? 1 : .85f);
            // This section is a 'b', so the celesta doubles the cello, which plays the same tune
            // an octave lower.
            if (section == 4)
                celesta.AddMelody(at, Waking, velocity: .8f);
        }
        return song;
    }

    /// <summary>The Deathcap's music: the same lullaby as a funeral march.</summary>
    [Sound("Bgm_underground_boss")]
    static Song Awake()
    {
        const string form = "aabbaaba";
        var song = new Song
        {
            BeatsPerMinute = 156,
            LengthInBeats = form.Length * Verse,
            BeatsPerBar = 3,
            Key = "cm",
            SectionGains = [-1, -.5f, 0, .5f, -3.5f, -.5f, .5f, .5f],
            ReverbSeconds = 3.4f,
        };
        var drum = song.AddInstrument(5, .25f, Struck.Timpani());
        drum.TriggersDucking = true;
        var bells = song.AddInstrument(-5, .4f, Struck.Chimes());
        var bows = song.AddInstrument(-2, .25f, Strings.Bows());
        var organ = song.AddInstrument(-6, .35f, Winds.PipeOrgan());
        var men = song.AddInstrument(-6, .4f, Winds.Choir("ao", 1.05f, .06f));
        var women = song.AddInstrument(-8, .45f, Winds.Choir("ae", .82f, .08f));
        (men.Pan, women.Pan) = (-.2f, .2f);

        foreach (var (section, part) in form.Index())
        {
            int at = section * Verse;
            // The fifth section has no timpani, and softer bows, organ and voices. It also has the
            // lowest entry in SectionGains, so moving it means changing both.
            bool hushed = section == 4;
            Bars(
                at,
                Chords(part),
                (now, chord, next, bar) =>
                {
                    if (!hushed)
                        drum.Ground(now, chord, bar % 4 == 3 ? "1..1..111" : "1.....5.1", .95f, "g1", Third);
                    if (bar % 4 == 0)
                        bells.Ground(now, chord, "1-----------", 1, "c4");
                    bows.Walk(now, chord, bar % 2 == 0 ? "030203" : "030405", "c4", hushed ? .75f : .95f, .5f);
                    organ.Hold(now, 2.9f, chord, part == 'b' ? "g3" : "c3", hushed ? .7f : .9f);
                },
                beats: 3
            );
            men.AddMelody(at, part == 'b' ? Waking : Lullaby, velocity: hushed ? .7f : 1, transposeSemitones: -12);
            // From the fourth section on, the women double the men an octave higher.
            if (section > 2)
                women.AddMelody(at, part == 'b' ? Waking : Lullaby, velocity: hushed ? .8f : 1);
        }
        return song;
    }
}
