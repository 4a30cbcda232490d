/*
 * Builds two songs on a grid of twelve steps per four-beat bar, each beat split in three.
 * FairWeather and Gale work alike: each creates a Song, adds its instruments, and goes through the
 * letters of its form, laying out 32 beats per letter. Inside a section, Bars supplies the chords
 * for the accompaniment, and the melodies are added once for the whole section. Third has to be
 * passed to the calls that write patterns or tunes, because Walk and Ground otherwise count in
 * quarter beats.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>The harbour's music: a sea shanty in triple time with an accordion, a fiddle, boots on planks and clapping, but no drums.</summary>
static class HarbourMusic
{
    const int Section = 32;
    /// <summary>
    /// Twelve of these make the four beats of a bar. As a float it isn't exact, so its multiples
    /// can miss a whole beat slightly; OnBeat allows .01 of a beat for that when it picks the
    /// accented notes.
    /// </summary>
    const float Third = 1 / 3f;

    // Twelve steps per bar.
    const string Call =
            "e5 - e5 e5 - f#5 g5 - f#5 e5 - d5 | - - d5 d5 - e5 f#5 - e5 d5 - b4 | - - e5 g5 - b5 - - a5 g5 - f#5 | - - d5 b4 - - - - b4 c#5 - e5 | "
            + "- - - - - e5 g5 - f#5 e5 - c5 | - - e5 g5 - c6 - - b5 a5 - f#5 | - - a5 - - g5 f#5 - d5 - - e5 | - - - - - - . . . b4 - d5",
        Haul =
            "g5 - g5 b5 - - a5 - g5 d5 - g5 | - - f#5 a5 - - - - f#5 d5 - f#5 | - - e5 g5 - - b5 - a5 g5 - f#5 | - - d5 f#5 - - - - . b4 - d5 | "
            + "e5 - g5 c6 - - b5 - a5 g5 - e5 | - - d5 g5 - - b5 - - a5 - g5 | a5 - f#5 d5 - f#5 a5 - g5 f#5 - e5 | - - - - - - . . . . . .",
        Below =
            "g4 - - - - - b4 - - - - - | f#4 - - - - - a4 - - - - - | g4 - - - - - b4 - - - - - | d4 - - - - - f#4 - - - - - | "
            + "g4 - - - - - b4 - - - - - | e4 - - - - - g4 - - - - - | f#4 - - - - - a4 - - f#4 - - | g4 - - - - - . . . . . .",
        Homesick =
            "b4 - - - - - e5 - - - - - | - - - d5 - - a4 - - - - - | - - - g4 - - b4 - - e5 - - | d5 - - - - - - - - . . . | "
            + "e5 - - - - - g5 - - - - - | - - - e5 - - c5 - - - - - | - - - d5 - - f#5 - - a5 - - | b4 - - - - - - - - . . .";

    /// <summary>
    /// Only 'h' has its own row; 'c' and 'q' share the other. Both need eight chords to fill a
    /// section.
    /// </summary>
    static string Chords(char part) => part == 'h' ? "g d em bm c g d em" : "em d em bm em c d em";

    [Sound("Bgm_harbour")]
    static Song FairWeather()
    {
        // Sections 0, 1 and 4 are 'c', 2 and 5 are 'h', and 3 is 'q'. SectionGains follows the
        // same order, and the section numbers tested below rely on it.
        const string form = "cchqch";
        var song = new Song
        {
            BeatsPerMinute = 112,
            LengthInBeats = form.Length * Section,
            Key = "em",
            SectionGains = [-2, -.5f, .5f, -3.5f, -.5f, .5f],
            ReverbSeconds = 1.6f,
            EchoBeats = 2 * Third,
        };
        var boots = song.AddInstrument(4, .15f, Percussion.Boots());
        boots.TriggersDucking = true;
        var hands = song.AddInstrument(-7, .25f, DrumKit.Clap());
        var chain = song.AddInstrument(-14, .1f, DrumKit.Shaker());
        var bass = song.AddInstrument(6, .08f, Strings.UprightBass());
        var left = song.AddInstrument(-7, .15f, Winds.Squeezebox());
        var banjo = song.AddInstrument(-8, .12f, Strings.Banjo());
        var box = song.AddInstrument(-6, .2f, Winds.Squeezebox());
        var fiddle = song.AddInstrument(-6, .3f, Strings.Fiddle());
        (left.Pan, banjo.Pan, fiddle.Pan, fiddle.EchoLevel) = (-.4f, .5f, .25f, .15f);
        boots.TimingVariation = hands.TimingVariation = .012f; // uneven timing, as by a crew instead of a drummer

        foreach (var (section, part) in form.Index())
        {
            int at = section * Section;
            bool quiet = part == 'q',
                hauls = part == 'h';
            Bars(
                at,
                Chords(part),
                (now, chord, next, bar) =>
                {
                    if (!quiet)
                    {
                        // Bars 3 and 7 get a busier pattern that closes each half of the section.
                        boots.AddRhythm(now, bar % 4 == 3 ? "X..o..X..x.x" : "X.....X.....", Third);
                        hands.AddRhythm(now, hauls ? "...X.....X.x" : "...x.....x..", Third);
                        // Puts a short chord on the last third of each beat. It starts at .67 and
                        // lasts .24, so it ends at about .91, before the next beat begins.
                        for (int beat = 0; beat < 4; beat++)
                            left.Hold(now + beat + 2 * Third, .24f, chord, "a3", .9f);
                    }
                    chain.AddRhythm(now, "o.xo.xo.xo.x", Third);
                    // The root lasts three steps less .02, or .98 beats, and the fifths fall on
                    // steps 5, 6 and 11. With "a1" as the lowest key, a chord on g starts from g2
                    // and one on e from e2.
                    bass.Ground(now, chord, quiet ? "1-----------" : "1--..55--..5", quiet ? .7f : .9f, "a1", Third, next);
                    // The banjo waits until the second section. These chords are all triads, so
                    // digits 0 to 5 run through two octaves of the chord.
                    if (section > 0 && !quiet)
                        banjo.Walk(now, chord, hauls ? "024354024354" : "0.23.40.23.4", "b3", .8f, Third);
                    if (quiet)
                        left.Hold(now, 3.9f, chord, "b3", .7f);
                }
            );
            // The fiddle has the tune alone in the quiet section; elsewhere the accordion leads
            // and the fiddle can only join it below.
            if (quiet)
                fiddle.AddMelody(at, Homesick, Third);
            else
                box.AddMelody(at, hauls ? Haul : Call, Third);
            // Both are 'c' sections, so this slower line sounds under Call.
            if (section is 1 or 4)
                fiddle.AddMelody(at, Below, Third, .85f);
            // Doubles the accordion's tune, at the same pitch in section 2 and an octave higher in
            // section 5.
            if (hauls)
                fiddle.AddMelody(at, Haul, Third, .8f, section == 5 ? 12 : 0);
        }
        return song;
    }

    /// <summary>The Harbourmaster's music: a church organ, with waves breaking over it.</summary>
    [Sound("Bgm_harbour_boss")]
    static Song Gale()
    {
        // Five letters give 160 beats, with five values in SectionGains. Both melodies have eight
        // bars of twelve steps, so either fills a section.
        const string form = "aabab",
            theme =
                "e4 - - - - g4 f#4 - e4 b4 - - | - - - - - - - - a4 g4 - a4 | - - - - - c5 b4 - a4 g4 - b4 | - - - f#4 - - - - - . . . | "
                + "e4 - - - - g4 f#4 - e4 c5 - - | - - - - - b4 a4 - g4 e4 - f#4 | - - - a4 - - c5 - - d#5 - - | e5 - - b4 - - g4 - - . . .",
            wave =
                "g4 - - b4 - - e5 - - d5 - - | - - - - - - b4 - - c5 - - | - - - e5 - - g5 - - f#5 - - | - - - - - - d#5 - - . . . | "
                + "e5 - - c5 - - a4 - - c5 - - | b4 - - g4 - - e4 - - g4 - - | f#4 - - a4 - - d#5 - - f#5 - - | - - - d#5 - - b4 - - . . .";
        var song = new Song
        {
            BeatsPerMinute = 138,
            LengthInBeats = form.Length * Section,
            Key = "em",
            SectionGains = [-1, 0, .5f, -1, .5f],
            ReverbSeconds = 3,
        };
        var drum = song.AddInstrument(4, .25f, Struck.Timpani());
        drum.TriggersDucking = true;
        var surf = song.AddInstrument(-7, .35f, DrumKit.Crash());
        var rattle = song.AddInstrument(-12, .12f, DrumKit.Shaker());
        var feet = song.AddInstrument(4, .3f, Winds.PipeOrgan());
        var hands = song.AddInstrument(-8, .35f, Winds.PipeOrgan());
        var brass = song.AddInstrument(-4, .3f, Winds.LowBrass());
        var horn = song.AddInstrument(-3, .5f, Winds.Tuba());
        var crew = song.AddInstrument(-8, .45f, Winds.Choir("aaoo", 1, .12f));

        foreach (var (section, part) in form.Index())
        {
            int at = section * Section;
            // The second, softer crash comes 16 beats later, at the start of bar 4, halfway
            // through the section.
            surf.AddNote(at, 1);
            surf.AddNote(at + 16, 1, velocity: .7f);
            // The horn holds e and the b above it, without a third. This fits because both chord
            // rows start with em; a row with another first chord would need other keys here.
            horn.AddNote(at, 3.5f, Instrument.ParseMidiNote("e2"));
            horn.AddNote(at, 3.5f, Instrument.ParseMidiNote("b2"), .9f);
            Bars(
                at,
                part == 'a' ? "em em am bm em c b7 em" : "em g c b am em b7 b7",
                (now, chord, next, bar) =>
                {
                    // Ground also serves the timpani, so the strokes follow the chord's root and
                    // fifth. From "b1" up, b stays at b1 and e becomes e2.
                    drum.Ground(now, chord, bar % 4 == 3 ? "1..1..1.1111" : "1.....1..5..", .95f, "b1", Third);
                    rattle.AddRhythm(now, "XoxxoxXoxxox", Third);
                    feet.Ground(now, chord, "1-----5---5-", .85f, "e2", Third, next);
                    // The highest digit, 6, is two octaves above the root on a triad. On b7, which
                    // has four tones, it is only 19 semitones up: the fifth plus an octave.
                    hands.Walk(now, chord, bar % 2 == 0 ? "543432345432" : "234345654543", "e4", part == 'a' ? .8f : .95f, Third);
                }
            );
            // The brass starts an octave below the written theme, plays it as written in sections
            // 1 and 3, and drops again for wave.
            brass.AddMelody(at, part == 'a' ? theme : wave, Third, transposeSemitones: part == 'a' && section > 0 ? 0 : -12);
            // From section 2 the choir sings the same tune at written pitch: an octave above the
            // brass in wave, level with it in theme.
            if (section > 1)
                crew.AddMelody(at, part == 'a' ? theme : wave, Third);
        }
        return song;
    }
}
