/*
 * Builds three songs from a shared set of melodies and chord rows. Trial and Overdose both go
 * through a form letter by letter over Sick, so their sections differ in instruments, patterns and
 * melody but not in harmony. Decaf has no form and plays Lullaby twice over Healed. In each, Bars
 * calls a function per chord for the accompaniment, and melodies are added at the section's first
 * beat, so chord rows and tunes must keep filling the same 32 beats.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>
/// The laboratory's music: a machine's beat, fast bubbling notes and a theremin. When the cure falls, its tune returns as a lullaby on a harp.
/// </summary>
static class LaboratoryMusic
{
    const int Verse = 32;
    /// <summary>
    /// Lullaby has the same rhythm as Tune, with each f raised to f# and a# to b, which turns D
    /// minor into D major. A change to the rhythm of one has to be made in the other if they are to
    /// stay the same tune.
    /// </summary>
    const string Tune =
            "d5 - - - - a4 d5 e5 | - - f5 - - - d5 - | - g5 - - f5 e5 - d5 | - - e5 - - - a4 - | "
            + "d5 - - - - a4 d5 f5 | - - a#5 - a5 - f5 g5 | - - - f5 e5 - c#5 - | d5 - - - - - . .",
        Answer =
            "a5 - . a5 . a5 g5 f5 | - d5 - - . . f5 a5 | a#5 - . a#5 . a#5 a5 g5 | - e5 - - . . c#5 e5 | "
            + "f5 - a5 - d6 - - - | - c6 - a#5 - - f5 - | e5 - g5 - c#6 - a5 - | - d6 - - - - . .",
        Lullaby =
            "d5 - - - - a4 d5 e5 | - - f#5 - - - d5 - | - g5 - - f#5 e5 - d5 | - - e5 - - - a4 - | "
            + "d5 - - - - a4 d5 f#5 | - - b5 - a5 - f#5 g5 | - - - f#5 e5 - c#5 - | d5 - - - - - . .";
    /// <summary>
    /// Black keys have to be written as sharps: Chord reads "a#" as a root, but would take "bb" as
    /// b with the unknown kind "b" and throw.
    /// </summary>
    const string Sick = "dm a# gm a dm a# a7 dm",
        Healed = "d bm g a d g a7 d";

    [Sound("Bgm_laboratory")]
    static Song Trial()
    {
        // The letters are 't' for Tune, 'a' for Answer and 'q' for the idling machine, which also
        // plays Tune. SectionGains needs a value for each of the six.
        const string form = "ttaqta";
        var song = new Song
        {
            BeatsPerMinute = 126,
            LengthInBeats = form.Length * Verse,
            Key = "dm",
            SectionGains = [-2.5f, -.5f, .5f, -3.5f, -.5f, .5f],
            ReverbSeconds = 1.6f,
            EchoBeats = .75f,
            EchoFeedback = .5f,
        };
        var beat = song.AddInstrument(4, 0, Percussion.Pulse());
        beat.TriggersDucking = true;
        var tick = song.AddInstrument(-3, .02f, Percussion.Tick());
        var clap = song.AddInstrument(-3, .1f, DrumKit.Clap());
        var noise = song.AddInstrument(-3, .03f, DrumKit.OpenHat());
        var bass = song.AddInstrument(2, 0, Electric.HardBass(2400));
        var bubbles = song.AddInstrument(-4, .15f, Electric.Arpeggio(7500));
        var glass = song.AddInstrument(-6, .4f, Struck.Celesta());
        var air = song.AddInstrument(-8, .4f, Electric.Theremin());
        var strings = song.AddInstrument(-9, .4f, Electric.Pad(3400));
        (bass.DuckingDepth, bubbles.DuckingDepth, strings.DuckingDepth) = (.5f, .3f, .6f);
        (bubbles.EchoLevel, glass.EchoLevel, air.EchoLevel, bubbles.Pan, glass.Pan) = (.3f, .35f, .25f, .25f, -.3f);
        // Has to come after the last AddInstrument, since it reaches only the instruments the song
        // holds by now.
        foreach (var part in song.Instruments)
            part.TimingVariation = 0; // exact, like a machine

        foreach (var (section, part) in form.Index())
        {
            int at = section * Verse;
            bool idles = part == 'q';
            Bars(
                at,
                Sick,
                (now, chord, next, bar) =>
                {
                    beat.AddRhythm(now, idles ? "X..............." : "X...X...X...X...");
                    tick.AddRhythm(now, bar % 2 == 0 ? "xoxxoxoxxoxxoxox" : "xoxxoxxoxoxxoxxx");
                    if (!idles)
                    {
                        clap.AddRhythm(now, bar == 7 ? "....X...x..xX.xx" : "....X.......X...");
                        noise.AddRhythm(now, "..x...x...x...x.");
                        // Steps 0, 4, 8 and 12 are rests, just where the beat strikes, so the two
                        // alternate. No bass note falls on a whole beat, so Ground plays them all
                        // at .9 times .88, about .79.
                        bass.Ground(now, chord, "..11..18..11.815", .9f, "a1");
                    }
                    // A figure of three notes runs against beats of four steps, so its start
                    // shifts from beat to beat. Both patterns break it off at the end to fill
                    // exactly 16 steps.
                    bubbles.Walk(now, chord, bar % 2 == 0 ? "0240240240240242" : "1351351351354321", "d5", idles ? .95f : .8f);
                    if (idles || part == 'a')
                        strings.Hold(now, 4, chord, "d4");
                }
            );
            // The celesta has Answer, and Tune in the opening, both an octave up; the theremin
            // takes Tune in sections 1, 3 and 4.
            if (part == 'a')
                glass.AddMelody(at, Answer, transposeSemitones: 12);
            else if (section > 0)
                air.AddMelody(at, Tune, velocity: idles ? .8f : 1);
            else
                glass.AddMelody(at, Tune, velocity: .85f, transposeSemitones: 12);
            // In the last section the theremin joins in with Answer, an octave below the celesta.
            if (section == 5)
                air.AddMelody(at, Answer, velocity: .9f);
        }
        return song;
    }

    /// <summary>The Specimen's music: the same machine, faster and out of control.</summary>
    [Sound("Bgm_laboratory_boss")]
    static Song Overdose()
    {
        // Five sections make 160 beats. Section 3 is the only idle one and has the lowest gain.
        const string form = "tatqa";
        var song = new Song
        {
            BeatsPerMinute = 162,
            LengthInBeats = form.Length * Verse,
            Key = "dm",
            SectionGains = [-1.5f, .5f, 0, -4, .5f],
            ReverbSeconds = 1.2f,
        };
        var kick = song.AddInstrument(1, .02f, DrumKit.Kick(180));
        kick.TriggersDucking = true;
        var snare = song.AddInstrument(-3, .12f, DrumKit.Snare());
        var tick = song.AddInstrument(-8, .02f, Percussion.Tick());
        var crash = song.AddInstrument(-10, .2f, DrumKit.Crash());
        var bass = song.AddInstrument(2, 0, Electric.HardBass(4800));
        var wall = song.AddInstrument(-6, .06f, Electric.PowerChord());
        var bubbles = song.AddInstrument(-7, .12f, Electric.Arpeggio(6000));
        var lead = song.AddInstrument(-5, .2f, Electric.Lead());
        var crowd = song.AddInstrument(-8, .4f, Winds.Choir("ae", .95f, .04f));
        (bass.DuckingDepth, wall.DuckingDepth, lead.EchoLevel, bubbles.Pan) = (.5f, .4f, .15f, .3f);

        foreach (var (section, part) in form.Index())
        {
            int at = section * Verse;
            bool idles = part == 'q';
            crash.AddNote(at, 1);
            Bars(
                at,
                Sick,
                (now, chord, next, bar) =>
                {
                    kick.AddRhythm(now, idles ? "X.........X....." : "X.x.......x..x..");
                    if (!idles)
                        snare.AddRhythm(now, bar % 4 == 3 ? "....X..o.o..X.xX" : "....X..o.o..X..o");
                    tick.AddRhythm(now, "x.xxx.x.x.xxx.xx");
                    // The "<" in bar 7 leads to the first chord of the same row. As each section
                    // uses Sick, that is also the next section's first chord: dm, approached from
                    // c#2.
                    bass.Ground(now, chord, idles ? "1-------8-------" : "118.11.811.8158<", .9f, "a1", next: next);
                    bubbles.Walk(now, chord, "0240240240240242", "d5", .9f);
                    foreach (float stab in (ReadOnlySpan<float>)[0, 1.5f, 3])
                    {
                        // Strips the chord to root, fifth and octave, so one form suits major and
                        // minor: "dm" and "a7" become "d5" and "a5". Around a2, "d5" gives d3, a2
                        // and d4. A name such as "dmaj7" would become "dmaj5", which Chord
                        // rejects.
                        if (!idles)
                            wall.Hold(now + stab, .8f, chord.TrimEnd('m', '7') + "5", "a2", .9f);
                        // The choir sings the whole chord and so supplies the third that the
                        // guitars leave out.
                        if (idles || part == 'a')
                            crowd.Hold(now + stab, .6f, chord, "a4", .95f);
                    }
                }
            );
            lead.AddMelody(at, part == 'a' ? Answer : Tune, velocity: idles ? .75f : 1);
            // A second, softer copy on the same instrument, an octave above the tune it already
            // plays here.
            if (section == 2)
                lead.AddMelody(at, Tune, velocity: .7f, transposeSemitones: 12);
        }
        return song;
    }

    [Sound("Bgm_laboratory_rain")]
    static Song Decaf()
    {
        // Two passes of 32 beats. Without a form, the length has to be kept in step with the chord
        // row and the melodies by hand.
        var song = new Song
        {
            BeatsPerMinute = 84,
            LengthInBeats = 2 * Verse,
            Key = "d",
            ReverbSeconds = 2.6f,
            EchoBeats = .75f,
        };
        var strings = song.AddInstrument(-12, .5f, Electric.Pad(2200));
        var harp = song.AddInstrument(-5, .35f, Strings.Harp());
        var bass = song.AddInstrument(-3, .05f, Strings.SoftBass());
        var celesta = song.AddInstrument(0, .4f, Struck.Celesta());
        var cello = song.AddInstrument(-2, .4f, Strings.Cello());
        celesta.EchoLevel = .2f;
        // One call covers both passes: 16 chords of four beats, with bar counting from 0 to 15.
        Bars(
            0,
            $"{Healed} {Healed}",
            (now, chord, next, bar) =>
            {
                strings.Hold(now, 4, chord);
                // Eight digits at half a beat fill the bar; at Walk's default step they would end
                // after two beats.
                harp.Walk(now, chord, "01234321", "a3", .9f, step: .5f);
                bass.Ground(now, chord, "1-------5-------");
            }
        );
        celesta.AddMelody(0, Lullaby);
        // In the second pass the cello plays an octave below the written tune and the celesta an
        // octave above, so they are two octaves apart.
        cello.AddMelody(Verse, Lullaby, transposeSemitones: -12);
        celesta.AddMelody(Verse, Lullaby, velocity: .6f, transposeSemitones: 12);
        return song;
    }
}
