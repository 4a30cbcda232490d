/*
 * Writes the refinery's music in C minor, once at a working pace and once faster with a croaking
 * voice for the boss. Play reads a string of letters, one for each section of eight bars, and lets
 * them decide the chords, drums and melody. Most instruments come from the shared band, while
 * steam, drips and croak are built at the end. Rearranging a piece means changing its letters, and
 * its length follows.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>The refinery: a pump's beat, a bass that percolates, drips on pipes and steam let off between the bars.</summary>
static class RefineryMusic
{
    /// <summary>
    /// Eight bars of four beats. The bar loop, the chord tables and the melodies all rely on these
    /// eight bars, so they must change together.
    /// </summary>
    const int Section = 32;

    /// <summary>
    /// Eight steps to a bar and eight bars make 64 half beats, exactly one section.
    /// </summary>
    const string Theme =
            "c5 - . c5 d#5 - g5 - | f#5 g5 - - d#5 - c5 - | c#5 - . c#5 f5 - g#5 - | g5 - d#5 - c5 - . . | f5 - . f5 g#5 - c6 - | c6 - g#5 - d#5 - c5 - | c#5 - f5 - g#5 - f5 - | g5 - d5 - b4 - g4 -",
        Answer =
            "c5 - - - d#5 - g#5 - | f5 - - - d5 - a#4 - | d#5 - - - g5 - c6 - | a#5 - g5 - d#5 - - - | g#5 - - - g5 - f5 - | f5 - - - c#5 - g#4 - | g4 - b4 - d5 - f5 - | g5 - - - - - . .";

    /// <summary>
    /// One chord a bar. Both rows end on g, which pulls back to the cm that opens the verse, so the
    /// jump from the end of the form to its start sounds natural too.
    /// </summary>
    static readonly string[] verse = ["cm", "cm", "c#", "cm", "fm", "g#", "c#", "g"],
        chorus = ["g#", "a#", "cm", "d#", "fm", "c#", "g7", "g"];

    [Sound("Bgm_refinery")]
    static Song Shift() => Play(tempo: 120, toad: false, "pvvcqvc");

    /// <summary>The same under pressure, and something croaks along.</summary>
    [Sound("Bgm_refinery_boss")]
    static Song Toad() => Play(tempo: 146, toad: true, "vvcqvc");

    /// <param name="form">A letter a section: the pumps alone, verse, chorus, quiet.</param>
    static Song Play(float tempo, bool toad, string form)
    {
        // Seven letters give 224 beats, 112 seconds at 120; the boss's six give 192 beats, about
        // 79 seconds at 146.
        var song = new Song
        {
            Tempo = tempo,
            Beats = form.Length * Section,
            ReverbSeconds = 2,
        };
        var kick = song.Add(-4, .03f, Kick(150));
        // Bass, pad and chug set Ducks below, so each kick pushes them down for a moment.
        kick.TriggersDucking = true;
        var snare = song.Add(-7, .2f, Snare());
        var hat = song.Add(-17, .04f, Hat());
        var tom = song.Add(-6, .2f, Tom(80));
        var pipe = song.Add(-15, .3f, Anvil());
        var steam = song.Add(-20, .25f, Steam());
        var bass = song.Add(-12, .01f, HardBass(3000));
        bass.Ducks = .5f;
        var pad = song.Add(-25, .35f, Pad(1500));
        pad.Ducks = .5f;
        var drips = song.Add(-15, .35f, Drip());
        drips.Echo = .35f;
        var chug = song.Add(-21, .06f, PowerChord());
        chug.Ducks = .4f;
        var tune = song.Add(-12, .25f, toad ? Lead() : Cello());
        tune.Echo = .2f;
        var croak = song.Add(-13, .1f, Croak());

        for (int section = 0; section < form.Length; section++)
        {
            int at = section * Section;
            char part = form[section];
            // Sections marked p or q have neither melody nor snare, and leave the bar loop early.
            bool sings = part is 'v' or 'c';
            for (int bar = 0; bar < 8; bar++)
            {
                int now = at + bar * 4;
                // Only c uses the chorus chords; p and q share the verse's.
                string chord = (part == 'c' ? chorus : verse)[bar];
                kick.Beat(
                    now,
                    part == 'q' ? "x.......o......."
                        : toad ? "X..xX...X..xX.x."
                        : "X..x....X..x..x."
                );
                // The loud hiss falls on step 14 of 16, half a beat before the next bar, and only
                // in every second bar. The bars between get a soft one.
                steam.Beat(now, bar % 2 == 1 ? "..............X." : "......o.........");
                pipe.Beat(now, bar % 2 == 0 ? "..x.......o....." : "..x....o..x.....");
                bass.Ground(
                    now,
                    chord,
                    part == 'q' ? "1-------1---8..."
                        : bar % 2 == 0 ? "1.81.1.81.8.15.8"
                        : "1.81.1.81.585.1."
                );
                pad.Hold(now, 4, chord);
                drips.Walk(now, chord, bar % 2 == 0 ? "3..4..2...5..3.." : "..3..5..4.2...1.", "g4");
                // Pump, steam, pipes, bass, pad and drips are placed above this line because they
                // run through all sections. What follows is for verse and chorus only.
                if (!sings)
                    continue;
                snare.Beat(now, bar == 7 ? "....X.....x.X.xX" : "....X.......X..o");
                hat.Beat(now, toad || part == 'c' ? "xoxoxoxoxoxoxoxo" : "x.o.x.o.x.o.x.oo");
                if (bar % 4 == 3)
                    tom.Beat(now + 2, "x.xx.xxX");
                // Trimming the ending keeps a sharp: "cm" becomes "c5", "g7" becomes "g5" and "c#"
                // becomes "c#5". Chords with other endings would need their letters added here.
                if (toad || part == 'c')
                    chug.Hold(now, part == 'c' ? 3.5f : 1.2f, chord.TrimEnd('m', '7') + "5", "g2", .85f);
                if (toad)
                    croak.Beat(now, "......x.......xo");
            }
            // Verses at odd places are played an octave lower, so that two in a row differ. In
            // "pvvcqvc" those are the verses at 1 and 5, while the one at 2 stays high.
            if (sings)
                tune.Line(at, part == 'c' ? Answer : Theme, force: .9f, keys: section % 2 == 1 && part == 'v' ? -12 : 0);
        }
        return song;
    }

    /// <summary>
    /// The filter falls from 6000 to 2800 in .5 seconds, nearly the whole .56 of the noise, so the
    /// hiss sinks as the pressure goes.
    /// </summary>
    static Tone[] Steam() =>
        [
            new()
            {
                Waveform = Waveform.Noise,
                Attack = .03f,
                Hold = .08f,
                Release = .45f,
                BandPass = 6000,
                BandPassTo = 2800,
                FilterTime = .5f,
                Voices = 2,
                Width = .9f,
            },
        ];

    // A drop's note leaps up as it lands.
    static Tone[] Drip() =>
        [
            new()
            {
                // With no sustain the drop dies away after its decay, however long the note is
                // held.
                Pitch = 300,
                PitchTo = 440,
                PitchTime = .025f,
                Attack = .002f,
                Sustain = 0,
                Decay = .18f,
                Release = .12f,
            },
        ];

    /// <summary>
    /// The pitch slides up during the hold while the filter opens from 420 to 900, like a mouth. It
    /// is over in .18 seconds, short enough for the two quick croaks at the end of a bar.
    /// </summary>
    static Tone[] Croak() =>
        [
            new()
            {
                Waveform = Waveform.Saw,
                Pitch = 49,
                PitchTo = 65,
                PitchTime = .1f,
                Hold = .1f,
                Release = .08f,
                BandPass = 420,
                BandPassTo = 900,
                FilterTime = .15f,
                Resonance = 3,
                Drive = 2,
            },
        ];
}
