/*
 * Writes one song of six sections by adding the instruments first and then placing chords,
 * patterns and tunes at absolute beats. The order is verse, verse, chorus, verse, embers, chorus.
 * An inner loop lays down the accompaniment bar by bar, after which the section gets its melody as
 * a single line.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

static class CampMusic
{
    /// <summary>
    /// Counted in beats: eight bars of four. Chord lists therefore need eight entries; a ninth
    /// would land on the next section's first bar.
    /// </summary>
    const int Section = 32;

    /// <summary>The only piece in a major key: a guitar by the fire, and somebody who whistles along.</summary>
    [Sound("Bgm_camp")]
    static Song Home()
    {
        // Six sections make 192 beats, about 125 seconds at this tempo. The 6 must agree with the
        // section loop below.
        var song = new Song
        {
            Tempo = 92,
            Beats = 6 * Section,
            ReverbSeconds = 1.9f,
        };
        var guitar = song.Add(-3, .2f, Guitar());
        var whistle = song.Add(
            -17,
            .4f,
            new Tone
            {
                Attack = .04f,
                Sustain = .8f,
                Release = .18f,
                Vibrato = .16f,
                VibratoRate = 5.6f,
            }
        );
        var keys = song.Add(-12, .3f, Keys());
        var pad = song.Add(-27, .35f, Pad(1800));
        var bass = song.Add(-9, .02f, SoftBass());
        var foot = song.Add(-6, .05f, SoftKick());
        var shaker = song.Add(-22, .1f, Shaker());
        (whistle.Echo, keys.Echo) = (.25f, .25f);

        string[] verse = ["g", "d", "em", "c", "g", "d", "c", "g"],
            chorus = ["c", "g", "am", "em", "c", "g", "a7", "d7"],
            embers = ["em", "c", "g", "d", "em", "c", "am", "d7"];
        // Each bar between the strokes has eight entries for four beats, so an entry is worth half
        // a beat.
        const string verseTune =
            "b4 - d5 - g5 - - f#5 | f#5 - e5 d5 a4 - - - | g4 - b4 - e5 - - d5 | e5 - - - c5 - . . | b4 - d5 - g5 - a5 b5 | a5 - - f#5 d5 - - - | e5 - g5 - e5 - d5 c5 | b4 - - - - - . .";
        const string chorusTune =
            "e5 - - g5 c6 - b5 a5 | b5 - - - g5 - d5 - | c5 - e5 - a5 - g5 e5 | g5 - - - e5 - . . | e5 - - g5 c6 - d6 c6 | b5 - - - d6 - b5 g5 | a5 - g5 - e5 - c#5 - | d5 - - - f#5 - a5 -";
        const string embersTune =
            "b4 - - - g4 - - - | e5 - - - . . d5 - | b4 - - - d5 - - - | a4 - - - - - . . | b4 - - - g5 - - - | e5 - - - . . g5 - | a5 - g5 - e5 - c5 - | d5 - - - - - . .";

        for (int section = 0; section < 6; section++)
        {
            bool isChorus = section is 2 or 5,
                isQuiet = section is 0 or 4;
            foreach (
                var (bar, chord) in (
                    isChorus ? chorus
                    : section == 4 ? embers
                    : verse
                ).Index()
            )
            {
                // Absolute beat of the bar: section 2, bar 3 gives 2 * 32 + 3 * 4 = 76.
                int now = section * Section + bar * 4;
                // The embers pattern plucks four times a bar instead of eight; elsewhere two
                // patterns alternate by bar.
                guitar.Walk(
                    now,
                    chord,
                    section == 4 ? "0...3...2...4..."
                        : bar % 2 == 0 ? "0.3.2.4.1.3.2.4."
                        : "0.3.2.4.1.4.5.3.",
                    "a3",
                    .62f
                );
                bass.Ground(now, chord, "1-----..5-----..", .75f);
                if (section > 0)
                    pad.Hold(now, 4, chord);
                // Quiet sections lose just the foot and shaker, since guitar, bass and pad are
                // already placed.
                if (isQuiet)
                    continue;
                foot.Beat(now, "x.......x.......", force: .8f);
                shaker.Beat(now, isChorus ? "o.xoo.xoo.xoo.xo" : "..x...x...x...x.");
            }
            // The first section stays without a tune. Keys lead in sections 1 and 4, the whistle
            // in 2, 3 and 5.
            if (section > 0)
                (section is 1 or 4 ? keys : whistle).Line(
                    section * Section,
                    isChorus ? chorusTune
                        : section == 4 ? embersTune
                        : verseTune
                );
            // Keys double the whistle more softly here; they are free because neither chorus is a
            // section they lead.
            if (isChorus)
                keys.Line(section * Section, chorusTune, force: .6f, keys: -12);
        }
        return song;
    }
}
