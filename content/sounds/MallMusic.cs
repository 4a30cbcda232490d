/*
 * Composes the two versions of the mall's music. Shopping and Party each hand Arrange a tempo, a
 * mood and two Parts, the jingle and its answer. Arrange sets their order, adds the tracks to a
 * Song, and goes through the sections: first the beat, bass and chords of each bar, then the
 * melody on chimes, lead or both. Bass, chords and strings duck under the kick. Times are beats
 * from the start of the song, four to a bar.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>The shopping centre's loudspeakers: lift music with a dance beat below it. Its tune is Upagain's jingle.</summary>
static class MallMusic
{
    /// <summary>
    /// Eight bars of four beats.
    /// </summary>
    const int Section = 32;

    /// <summary>
    /// Chords holds eight names split by single spaces, one per bar, and Tune eight bars of eight
    /// tokens. With more or fewer chords, the bars would no longer fill Section.
    /// </summary>
    sealed record Part(string Chords, string Tune);

    [Sound("Bgm_mall")]
    static Song Shopping() =>
        Arrange(
            tempo: 122,
            sour: false,
            jingle: new(
                "cmaj7 am7 dm7 g7 cmaj7 am7 fm g7",
                "c5 e5 g5 e5 a5 - g5 - | e5 - - c5 - - . . | d5 f5 a5 f5 c6 - a5 - | g5 - - f5 - d5 b4 - | c5 e5 g5 e5 a5 - g5 - | e5 - - a5 - - . . | g#5 - - f5 - c5 d#5 - | d5 - b4 - g4 - . ."
            ),
            answer: new(
                "am7 dm7 e7 am7 fmaj7 dm7 e7 g7",
                ". e5 - a5 - g5 e5 - | f5 - - d5 - - . . | . d5 - g#5 - e5 d5 - | c5 - - a4 - - . . | . c5 - f5 - a5 c6 - | a5 - - f5 - d5 f5 - | e5 - g#5 - b5 - g#5 - | g5 - f5 - d5 - b4 -"
            )
        );

    /// <summary>The same as the Mascot sings it: too fast, and in the minor.</summary>
    [Sound("Bgm_mall_boss")]
    static Song Party() =>
        Arrange(
            tempo: 146,
            sour: true,
            jingle: new(
                "cm cm g# g7 cm cm fm g7",
                "c5 d#5 g5 d#5 g#5 - g5 - | d#5 - - c5 - - . . | c5 d#5 g#5 d#5 c6 - g#5 - | g5 - - f5 - d5 b4 - | c5 d#5 g5 d#5 g#5 - g5 - | f#5 - - g5 - - . . | g#5 - - f5 - c5 d#5 - | d5 - b4 - g4 - . ."
            ),
            answer: new(
                "fm cm c# g7 fm cm g# g7",
                "f5 - g#5 - c6 - g#5 - | g5 - d#5 - c5 - - - | c#5 - f5 - g#5 - f5 - | g5 - d5 - b4 - - - | f5 g5 g#5 - c6 - g#5 - | g5 - d#5 - g5 - c6 - | c6 - g#5 - d#5 - c5 - | b4 - d5 - f5 - g5 -"
            )
        );

    static Song Arrange(int tempo, bool sour, Part jingle, Part answer)
    {
        // The order of the Parts also sets the song's length, here 7 × 32 = 224 beats. The section
        // numbers tested below refer to places in this list, so check them after any change to it.
        Part[] form = [jingle, jingle, answer, jingle, answer, answer, jingle];
        var song = new Song
        {
            Tempo = tempo,
            Beats = form.Length * Section,
            ReverbSeconds = 2.4f,
            EchoBeats = .75f,
        };
        var kick = song.Add(-3, .02f, Kick(150));
        kick.TriggersDucking = true;
        var clap = song.Add(-9, .2f, sour ? Snare() : Band.Clap());
        var shaker = song.Add(-13, .05f, Shaker());
        var open = song.Add(-14, .05f, OpenHat());
        var crash = song.Add(-20, .25f, Crash());
        var conga = song.Add(-12, .15f, Tom(sour ? 90 : 190));
        var bass = song.Add(-9.5f, .01f, HardBass(sour ? 4800 : 2400));
        bass.Ducks = .5f;
        var chords = sour ? song.Add(-24, .08f, PowerChord()) : song.Add(-19, .25f, Keys());
        chords.Ducks = .35f;
        var strings = song.Add(-26, .35f, Pad(2600));
        strings.Ducks = .55f;
        var chimes = song.Add(sour ? -16 : -10, .35f, Keys());
        chimes.Echo = .3f;
        var lead = song.Add(-13, .2f, Lead());
        lead.Echo = .25f;

        for (int section = 0; section < form.Length; section++)
        {
            int at = section * Section;
            // Shopping rests once, in the first of the two answers in a row; Party never does.
            bool calm = section == 4 && !sour;
            string[] bars = form[section].Chords.Split(' ');
            if (!calm)
                crash.Add(at, 1, force: .8f);
            for (int bar = 0; bar < bars.Length; bar++)
            {
                int now = at + bar * 4;
                kick.Beat(now, calm ? "X.....x.X.....x." : "X...X...X...X...");
                shaker.Beat(now, "xoxoxoxoxoxoxoxo");
                // The last bar, number 7, has a fill that leads into the next section.
                conga.Beat(now, bar == 7 ? "x..x..x.x.xxx.xX" : "...o..x....o.x..");
                bass.Ground(now, bars[bar], calm ? "1-----5-5-----1-" : "1.8.1.8.1.8.5.8.");
                strings.Hold(now, 4, bars[bar], "g4");
                foreach (float beat in (ReadOnlySpan<float>)[0, .75f, 1.5f, 2.5f, 3.25f])
                    chords.Hold(now + beat, .35f, bars[bar], sour ? "g3" : "e4");
                // What comes after this is left out of the calm section. A track that should play
                // on there has to be written above it.
                if (calm)
                    continue;
                clap.Beat(now, "....x.......x...");
                if (section > 0 || sour)
                    open.Beat(now, "..x...x...x...x.", force: .8f);
            }
            // Section 2, the first answer, belongs to the lead alone. Party puts the chimes an
            // octave higher, above its lead.
            if (section != 2)
                chimes.Line(at, form[section].Tune, force: .85f, keys: sour ? 12 : 0);
            // In Shopping the chimes open alone, the lead takes 2 by itself, both play 3, 5 and 6,
            // and the calm 4 goes back to the chimes. In 3 the lead drops an octave, so the
            // returning jingle is heard in two registers.
            if (sour || section is 2 or 3 or 5 or 6)
                lead.Line(at, form[section].Tune, force: .8f, keys: section is 3 ? -12 : 0);
        }
        return song;
    }
}
