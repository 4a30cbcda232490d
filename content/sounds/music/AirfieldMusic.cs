/*
 * Composes two songs for the airfield from shared melodies and chords. A form string names the
 * parts: for each letter, the loop computes the start beat, lets Bars write the accompaniment bar
 * by bar, and then lays the melody over the whole section. The letter r goes with Reply and its
 * own chords, while other letters go with Call. The song has to exist before its instruments,
 * because AddInstrument belongs to it and two instruments take their length from its tempo.
 * Instruments come from the Tone arrays of the other classes, and Engine makes one more.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>The airfield's music, like a ride through the desert: whistling, a galloping guitar, castanets and a distant trumpet.</summary>
static class AirfieldMusic
{
    /// <summary>
    /// Beats in one section: eight bars of four. The chord rows have eight entries and the melodies
    /// eight bars of eighth notes, so a new length means rewriting all of them.
    /// </summary>
    const int Verse = 32;

    /// <summary>
    /// Melodies have eight steps to a bar: a note name starts a note, a dash holds it and a dot is
    /// a rest. Several bars begin with a dash, so a note can last across the bar line.
    /// </summary>
    const string Call =
            "e5 - - b4 - - e5 g5 | - - f#5 - - d5 - - | . e5 - c5 - - e5 g5 | - - - f#5 - - d#5 - | "
            + "b5 - - a5 - g5 - e5 | - - - f#5 - - a5 - | - g5 - - e5 - c5 e5 | d#5 - - - - - . .",
        Reply =
            "a5 - - - c6 - b5 a5 | - - g5 - - e5 - - | f5 - - - a5 - g5 f5 | - - e5 - - - . . | "
            + ". c5 e5 a5 - - c6 - | - b5 - g5 - - e5 - | - f#5 - a5 - f#5 - d#5 | - e5 - - - - . .",
        Under =
            "g4 - - - - - b4 - | a4 - - - - - - - | g4 - - - - - c5 - | a4 - - - - - - - | g4 - - - - - b4 - | a4 - - - - - d5 - | c5 - - - - - g4 - | f#4 - - - - - . .";

    /// <summary>
    /// Only r has chords of its own. Any other letter, such as c or q, gets the row that fits Call
    /// and Under.
    /// </summary>
    static string Chords(char part) => part == 'r' ? "am em f em am em b7 em" : "em d c b7 em d c b7";

    [Sound("Bgm_airfield")]
    static Song Crosswind()
    {
        // Six letters give 6 * 32 = 192 beats, about 98 seconds at 118. SectionGains needs one
        // entry per letter, and the section numbers tested in the loop count from 0 in this
        // string.
        const string form = "crqcrr";
        var song = new Song
        {
            BeatsPerMinute = 118,
            LengthInBeats = form.Length * Verse,
            Key = "em",
            SectionGains = [-2, -.5f, -3.5f, -.5f, .5f, .5f],
            ReverbSeconds = 2.6f,
            EchoBeats = .75f,
        };
        // Four beats last 4 * 60 / 118, about 2.03 seconds. This must agree with the Verse - 4 at
        // which the note is placed, or the riser misses the start of the next section.
        var wind = song.AddInstrument(-5, .4f, DrumKit.Riser(4 * 60f / song.BeatsPerMinute));
        var whip = song.AddInstrument(-2, .6f, DrumKit.Clap());
        var castanets = song.AddInstrument(3, .25f, Percussion.Castanets());
        var skin = song.AddInstrument(0, .3f, Struck.Timpani());
        var bass = song.AddInstrument(1, .1f, Strings.UprightBass());
        var gallop = song.AddInstrument(-2, .15f, Strings.Guitar());
        var low = song.AddInstrument(-1, .35f, Strings.Twang());
        var whistler = song.AddInstrument(-6, .45f, Winds.Whistle());
        var trumpet = song.AddInstrument(-7, .4f, Winds.Trumpet());
        (gallop.Pan, low.Pan, trumpet.Pan, whistler.EchoLevel, low.EchoLevel, trumpet.EchoLevel) = (-.4f, .25f, .3f, .3f, .25f, .2f);

        foreach (var (section, part) in form.Index())
        {
            int at = section * Verse;
            bool quiet = part == 'q',
                full = section is 4 or 5;
            // The callback runs for each chord of the row. Its bar counts from 0 to 7 within the
            // section, while now is a beat within the whole song.
            Bars(
                at,
                Chords(part),
                (now, chord, next, bar) =>
                {
                    // The quiet part picks single chord notes. Elsewhere the guitar gallops.
                    if (quiet)
                        gallop.Walk(now, chord, "0...2...3...2...", "e4", .85f);
                    else
                        for (int beat = 0; beat < 4; beat++)
                        {
                            // Each beat gets an eighth and two sixteenths, at 0, .5 and .75. The
                            // notes are shorter than their steps, and the first is the strongest;
                            // without these gaps and accents the gallop would blur.
                            gallop.Hold(now + beat, .3f, chord, "a3", .95f);
                            gallop.Hold(now + beat + .5f, .15f, chord, "a3", .65f);
                            gallop.Hold(now + beat + .75f, .15f, chord, "a3", .75f);
                        }
                    // Sixteen signs fill a bar. The bass also receives the next chord, as its
                    // busier pattern ends with a lead into the coming bar.
                    bass.Ground(now, chord, quiet ? "1---------------" : "1---..5-1---5-.<", quiet ? .75f : .9f, "a1", next: next);
                    if (full || part == 'r')
                        castanets.AddRhythm(now, bar % 2 == 0 ? "x..xx...x..xx..." : "x..xx...x.xxxxx.");
                    // Eight signs fill two beats, so a start at now + 2 fills the second half of
                    // the odd bars.
                    if (full && bar % 2 == 1)
                        skin.Ground(now + 2, chord, "1.5.1.1.", .9f, "e2");
                    // One clap on the last beat of bars 3 and 7, where a phrase of four bars ends.
                    if (bar % 4 == 3 && !quiet)
                        whip.AddRhythm(now + 3, "X...");
                }
            );
            wind.AddNote(at + Verse - 4, .1f);
            // The whistle has Call. Reply goes to the low guitar two octaves down in section 1,
            // and to the trumpet one octave down in sections 4 and 5.
            if (part != 'r')
                whistler.AddMelody(at, Call, velocity: quiet ? .85f : 1);
            else if (section == 1)
                low.AddMelody(at, Reply, transposeSemitones: -24);
            else
                trumpet.AddMelody(at, Reply, transposeSemitones: -12);
            // Under fits the chords of Call, so it may join only a section that is not r.
            if (section == 3)
                low.AddMelody(at, Under, transposeSemitones: -12);
            // In the last section the whistle doubles Reply an octave above the trumpet.
            if (section == 5)
                whistler.AddMelody(at, Reply, velocity: .9f);
        }
        return song;
    }

    /// <summary>The Turbine's music: a bullfight, with an engine that speeds up before each part.</summary>
    [Sound("Bgm_airfield_boss")]
    static Song FullThrust()
    {
        // The second voice follows the rhythm of Call step for step, a third higher, or a fourth
        // where Call has b4 and the a5 of its sixth bar. A change in Call needs the same change
        // here.
        const string form = "crccr",
            thirds =
                "g5 - - e5 - - g5 b5 | - - a5 - - f#5 - - | . g5 - e5 - - g5 b5 | - - - a5 - - f#5 - | "
                + "d6 - - c6 - b5 - g5 | - - - a5 - - d6 - | - b5 - - g5 - e5 g5 | f#5 - - - - - . .";
        var song = new Song
        {
            BeatsPerMinute = 152,
            LengthInBeats = form.Length * Verse,
            Key = "em",
            SectionGains = [-.5f, .5f, -2.5f, 0, .5f],
            ReverbSeconds = 1.8f,
        };
        // Eight beats last about 3.16 seconds. The note is placed eight beats before the end of a
        // section, so both numbers must change together.
        var engine = song.AddInstrument(-7, .2f, Engine(8 * 60f / song.BeatsPerMinute));
        var drum = song.AddInstrument(0, .15f, Struck.Timpani());
        drum.TriggersDucking = true;
        var side = song.AddInstrument(-5, .15f, DrumKit.Snare());
        var castanets = song.AddInstrument(-7, .2f, Percussion.Castanets());
        var crash = song.AddInstrument(-9, .25f, DrumKit.Crash());
        var bass = song.AddInstrument(-1, .06f, Winds.Tuba());
        var bows = song.AddInstrument(-5, .2f, Strings.Bows());
        var first = song.AddInstrument(-2, .3f, Winds.Trumpet());
        var second = song.AddInstrument(-5, .3f, Winds.Trumpet());
        var low = song.AddInstrument(-3, .25f, Winds.LowBrass());
        (first.Pan, second.Pan) = (-.25f, .3f);

        foreach (var (section, part) in form.Index())
        {
            int at = section * Verse;
            // The quiet section is chosen by number, as its letter is c like its neighbours;
            // moving letters in the form does not move it.
            bool quiet = section == 2;
            crash.AddNote(at, 1);
            Bars(
                at,
                Chords(part),
                (now, chord, next, bar) =>
                {
                    // Bars 3 and 7 end in a roll. The snare adds its own fill in bar 7 alone, so
                    // the end of the section is stronger than its middle.
                    drum.Ground(now, chord, bar % 4 == 3 ? "1...5...1.1.1111" : "1.......5.......", .95f, "e2");
                    side.AddRhythm(now, bar == 7 ? "XooxXooxXxXxXXXX" : "XoooxoxoXoooxoxo", velocity: quiet ? .6f : .85f);
                    castanets.AddRhythm(now, "x..xx...x..xx.x.");
                    bass.Ground(now, chord, "1---5---1---5-.<", .9f, "e1", next: next);
                    bows.Walk(now, chord, "0.22.2.20.33.3.3", "e4", quiet ? .75f : .95f);
                }
            );
            engine.AddNote(at + Verse - 8, .1f);
            // In the quiet section the trombones have Call to themselves, two octaves down.
            // Otherwise the first trumpet leads, with Call as written or Reply an octave lower.
            if (quiet)
                low.AddMelody(at, Call, transposeSemitones: -24);
            else
                first.AddMelody(at, part == 'c' ? Call : Reply, transposeSemitones: part == 'c' ? 0 : -12);
            // Section 3 must be a c, because this voice harmonises the Call that the first trumpet
            // plays there.
            if (section == 3)
                second.AddMelody(at, thirds);
            if (part == 'r')
                low.AddMelody(at, Reply, velocity: .9f, transposeSemitones: -24);
        }
        return song;
    }

    /// <summary>An engine that speeds up as long as its note lasts.</summary>
    static Tone[] Engine(float seconds) =>
        [
            new()
            {
                // The waveform is named in full, since this file imports Band and not Waveform.
                // Both sweeps last twice the given time, so pitch and brightness are still rising
                // when the next section begins. For 3.16 seconds the attack is 2.84, and the
                // engine is loudest just before that point.
                Waveform = Waveform.Saw,
                Pitch = 90,
                PitchTo = 620,
                PitchSweepTime = seconds * 2,
                Attack = seconds * .9f,
                Release = .3f,
                LowPass = 500,
                LowPassTo = 2600,
                FilterSweepTime = seconds * 2,
                UnisonVoices = 3,
                Detune = 20,
                UnisonWidth = .8f,
                TremoloRate = 31,
                TremoloDepth = .4f,
            },
        ];
}
