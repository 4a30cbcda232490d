/*
 * Builds two songs on the same twelve-bar chord list, which is repeated once for each chorus.
 * Goods chooses its parts from the letters of a form string, while Express counts choruses and
 * changes the arrangement by number. In both, Bars calls back for each chord to write rhythm, bass
 * and harmony, and the tunes are added after it for the whole chorus. Chords and Solo are shared,
 * so an edit to either changes both songs.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>The rail yard's music: a blues with a harmonica, a slide guitar, a walking bass, and drum brushes that sound like wheels.</summary>
static class RailYardMusic
{
    /// <summary>
    /// A length in beats: twelve bars of four. The chord list has twelve entries and each tune 96
    /// half-beat slots to match.
    /// </summary>
    const int Chorus = 48;
    /// <summary>
    /// Fills mostly sounds where Verse rests. In bar 2, for example, the Verse stops after a4 and
    /// the fill starts on the next slot but one at most, so the two lines need to be edited side by
    /// side.
    /// </summary>
    const string Chords = "am am am am7 dm dm am am7 f e7 am e7",
        Verse =
            ". . a4 c5 d5 - e5 - | - - . g5 e5 - d5 c5 | - a4 - . . . . . | . . c5 d5 d#5 e5 g5 - | "
            + "- - f5 d5 - - c5 d5 | - - . a5 f5 - d5 c5 | - a4 - . . . . e5 | - - g5 e5 - d5 c5 a4 | "
            + "- - c5 f5 - - a5 - | - g#5 - e5 - d5 b4 d5 | - c5 - a4 - - . . | . . e4 g#4 b4 - d5 -",
        Fills =
            ". . . . . . . . | . . . . . . . . | . . . e5 - d5 c5 a4 | - - - . . . . . | "
            + ". . . . . . . . | . . . . . . . . | . . . c5 - d5 e5 - | . . . . . . . . | "
            + ". . . . . . . . | . . . . . . . . | . . . . . c5 d5 e5 | - d5 - b4 - - . .",
        Solo =
            "e5 - - - - d5 c5 - | - - a4 - - - . . | . . c5 - d5 - e5 g5 | - - - e5 - - . . | "
            + "f5 - - - - e5 d5 - | - - a4 - - - . . | . . c5 - e5 - a5 - | - g5 - e5 - - d5 c5 | "
            + "- - - a4 c5 - f5 - | - - e5 - g#5 - b5 - | - a5 - g5 e5 - d5 c5 | - b4 - - g#4 - e4 -";

    [Sound("Bgm_railyard")]
    static Song Goods()
    {
        // Four choruses of 48 beats make 192 beats, about 99 seconds. In Swing the f suffix
        // matters, because 1 / 6 in whole numbers would be 0.
        const string form = "vsqv";
        var song = new Song
        {
            BeatsPerMinute = 116,
            LengthInBeats = form.Length * Chorus,
            Key = "am",
            Swing = 1 / 6f,
            SectionGains = [-.5f, 0, -2.5f, .5f],
            ReverbSeconds = 1.4f,
            EchoBeats = 1,
        };
        var foot = song.AddInstrument(1, .08f, Percussion.Boots());
        foot.TriggersDucking = true;
        var wheels = song.AddInstrument(4, .06f, Percussion.Brush());
        var joints = song.AddInstrument(-8, .35f, DrumKit.Anvil());
        var bass = song.AddInstrument(5, .06f, Strings.UprightBass());
        var rhythm = song.AddInstrument(-2, .12f, Strings.Guitar());
        var harp = song.AddInstrument(-6, .3f, Winds.Harmonica());
        var slide = song.AddInstrument(-7, .25f, Strings.Slide());
        var whistle = song.AddInstrument(-11, .6f, Winds.Flute());
        (rhythm.Pan, slide.Pan, harp.Pan, harp.EchoLevel, whistle.EchoLevel) = (-.45f, .4f, -.1f, .15f, .4f);

        foreach (var (chorus, part) in form.Index())
        {
            int at = chorus * Chorus;
            bool quiet = part == 'q';
            Bars(
                at,
                Chords,
                (now, chord, next, bar) =>
                {
                    wheels.AddRhythm(now, quiet ? "x.o.x.o.x.o.x.o." : "x.ooX.oxx.ooX.ox", velocity: quiet ? .85f : 1);
                    foot.AddRhythm(now, quiet ? "x......." : "X...o...X...o...", velocity: .9f);
                    if (bar % 2 == 0)
                        joints.AddRhythm(now, "xo....xo........");
                    // Even bars climb through the chord one beat at a time. Odd bars come back
                    // down and end in `<`, which is why the next chord is passed on.
                    bass.Ground(now, chord, bar % 2 == 0 ? "1---3---5---7---" : "8---5---3---5-.<", quiet ? .85f : .92f, "e1", next: next);
                    if (!quiet)
                        foreach (float beat in (ReadOnlySpan<float>)[1, 1.5f, 3])
                            rhythm.Hold(now + beat, .3f, chord, "d3", .9f);
                    // && binds tighter than ||, so the whistle sounds in the last bar of every
                    // chorus and also in bar 3 of the quiet one. The second note ends at beat 3.7,
                    // inside the bar.
                    if (bar == 11 || quiet && bar == 3)
                    {
                        whistle.Hold(now + 1, .6f, chord, "e5");
                        whistle.Hold(now + 2, 1.7f, chord, "e5");
                    }
                }
            );
            (part == 's' ? slide : harp).AddMelody(at, part == 'v' ? Verse : Solo, velocity: quiet ? .9f : 1, transposeSemitones: part == 'v' ? 0 : -12);
            // Only the verse gets fills, since the harmonica has the tune there. In the 's' chorus
            // the slide itself plays the Solo, and in 'q' the harmonica plays it, both an octave
            // down.
            if (part == 'v')
                slide.AddMelody(at, Fills, transposeSemitones: -12);
        }
        return song;
    }

    /// <summary>The Stoker's music: a fast boogie.</summary>
    [Sound("Bgm_railyard_boss")]
    static Song Express()
    {
        // SectionGains has one value for each of these, and the chorus numbers tested below assume
        // four.
        const int choruses = 4;
        const string shout =
            "c5 c5 - a4 c5 - d5 - | d#5 e5 - c5 a4 - . . | c5 c5 - a4 c5 - d5 - | d#5 e5 - g5 a5 - - - | "
            + "- - f5 - d5 - f5 - | g5 a5 - f5 d5 - . . | c5 c5 - a4 c5 - d5 - | d#5 e5 - c5 a4 - - f5 | "
            + "- - c5 f5 a5 - c6 - | b5 - g#5 - e5 - d5 - | c5 c5 - a4 c5 - e5 - | - - d5 b4 g#4 - e4 -";
        var song = new Song
        {
            BeatsPerMinute = 172,
            LengthInBeats = choruses * Chorus,
            Key = "am",
            Swing = .12f,
            SectionGains = [-.5f, 0, -2, .5f],
            ReverbSeconds = 1.1f,
        };
        var kick = song.AddInstrument(0, .03f, DrumKit.Kick(150));
        kick.TriggersDucking = true;
        var snare = song.AddInstrument(-8, .1f, DrumKit.Snare());
        var wheels = song.AddInstrument(-13, .06f, Percussion.Brush());
        var left = song.AddInstrument(5, .06f, Struck.Piano());
        var right = song.AddInstrument(-1, .12f, Struck.Piano());
        var bass = song.AddInstrument(0, .04f, Strings.UprightBass());
        var brass = song.AddInstrument(-8, .2f, Winds.Trumpet());
        var harp = song.AddInstrument(-6, .25f, Winds.Harmonica());
        var whistle = song.AddInstrument(-7, .5f, Winds.Flute());
        (left.Pan, right.Pan, brass.Pan) = (-.25f, .3f, -.35f);

        // The callback captures chorus, a single variable for the whole for loop, so Bars has to
        // run it before it returns. A delayed call would read 4.
        for (int chorus = 0; chorus < choruses; chorus++)
        {
            int at = chorus * Chorus;
            bool breaks = chorus == 2; // in this chorus the rhythm pauses and the piano plays alone
            Bars(
                at,
                Chords,
                (now, chord, next, bar) =>
                {
                    kick.AddRhythm(now, breaks ? "X......." : "X...X...X...X...");
                    wheels.AddRhythm(now, "XoxoXoxoXoxoXoxo");
                    // Bar 11 replaces the backbeat with a fill that leads into the next chorus.
                    if (!breaks)
                        snare.AddRhythm(now, bar == 11 ? "....X.x.X.xxXxXX" : "....X.......X..o");
                    // The left hand plays 1, 3, 5 and 7 on the beats with an 8 between them. The
                    // bass below plays the same degrees on the same beats from the same a1, so
                    // change both patterns together.
                    left.Ground(now, chord, "1-8-3-8-5-8-7-8-", .9f, "a1", next: next);
                    bass.Ground(now, chord, "1---3---5---7---", .85f, "a1", next: next);
                    // In the break the right hand moves up from e4 to a4 and plays a running line
                    // in place of the off-beat chords' rhythm.
                    right.Walk(now, chord, breaks ? "5.6.54.35.6.7.54" : "..3.3...3..3..3.", breaks ? "a4" : "e4", .9f);
                    if (bar is 3 or 7 or 11)
                        whistle.Hold(now + 2, 1.6f, chord, "a5", .9f);
                    // The pattern reads as (chorus is 1 or 3) && odd bar. The stabs fall on 2.5
                    // and 3.5, late in the bar.
                    if (chorus is 1 or 3 && bar % 2 == 1)
                        foreach (float beat in (ReadOnlySpan<float>)[2.5f, 3.5f])
                            brass.Hold(now + beat, .3f, chord, "e4");
                }
            );
            // The harmonica rests in the break, plays the Solo in chorus 1 and the shout in 0 and
            // 3. In the last chorus the brass doubles the shout on top of its stabs.
            if (!breaks)
                harp.AddMelody(at, chorus == 1 ? Solo : shout);
            if (chorus == 3)
                brass.AddMelody(at, shout, velocity: .85f);
        }
        return song;
    }
}
