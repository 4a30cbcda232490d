/*
 * Writes one piece of music in two moods. Asleep and Awake both call Nocturne, which creates the
 * instrument tracks, then goes verse by verse and bar by bar, writing patterns, chords and
 * melodies at beat positions into the song it returns. The flag for being awake changes bass, lead
 * voice, kick pattern and which verses are quiet, while melodies and chords are shared, so an edit
 * to them is heard in both.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>A lullaby in a long tunnel: a deep bass, water that drips, and the three tones before an announcement.</summary>
static class UndergroundMusic
{
    const int Verse = 32;
    /// <summary>
    /// Each melody has eight bars of eight steps, 64 in all, which fill the 32 beats of a verse at
    /// half a beat per step. Keep that count when editing, or the tune drifts off the chords.
    /// </summary>
    const string Lullaby =
            "g4 - d#4 - g4 - - - | g4 - d#4 - c5 - - - | c5 - g#4 - d#5 - c5 - | b4 - - - g4 - - - | "
            + "g4 - d#4 - g4 - c5 - | d#5 - - - d5 - c5 - | g#4 - c5 - f5 - d#5 - | d5 - - - b4 - - -",
        Waking =
            "c5 - - d#5 g5 - - - | g5 f5 d#5 - d5 - c5 - | d#5 - - - g#5 - g5 - | g5 - - - d5 - - - | "
            + "c5 - - d#5 g5 - c6 - | c6 - - - g#5 - g5 - | f5 - g#5 - g5 - f5 - | d5 - b4 - g4 - - -",
        Drips = ". . g6 . . . . c6 . . . . d#6 . . . | . c7 . . . . g6 . . . . . . d6 . .";

    /// <summary>
    /// One chord per bar of four beats: eight chords make the 32 beats of Verse, so the two must
    /// change together. The closing g7 pulls back to the cm that opens the next verse.
    /// </summary>
    static readonly string[] chords = ["cm", "cm", "g#", "g", "cm", "g#", "fm", "g7"];

    [Sound("Bgm_underground")]
    static Song Asleep() => Nocturne(tempo: 108, verses: 6, awake: false);

    /// <summary>The same when the largest sleeper is up.</summary>
    [Sound("Bgm_underground_boss")]
    static Song Awake() => Nocturne(tempo: 144, verses: 6, awake: true);

    static Song Nocturne(int tempo, int verses, bool awake)
    {
        // Six verses make 192 beats, about 107 seconds at tempo 108 and 80 at 144.
        var song = new Song
        {
            Tempo = tempo,
            Beats = verses * Verse,
            ReverbSeconds = 3.2f,
            EchoFeedback = .55f,
        };
        var kick = song.Add(-5, .04f, Kick(130));
        // The kick makes the bass and the pad dip, through the Ducks values set below, so its low
        // end stays clear.
        kick.TriggersDucking = true;
        var snare = song.Add(-11, .4f, Snare());
        var hat = song.Add(-19, .1f, Hat());
        var tom = song.Add(-8, .3f, Tom(70));
        var bass = song.Add(-10, .01f, HardBass(awake ? 3600 : 1400));
        var air = song.Add(-23, .5f, Pad(1100));
        var pulse = song.Add(-19, .2f, Arpeggio(2400));
        var drips = song.Add(-21, .6f, Keys());
        var chime = song.Add(-11, .45f, Keys());
        var voice = song.Add(-13, .35f, awake ? Lead() : Cello());
        (bass.Ducks, air.Ducks, snare.Echo, drips.Echo, chime.Echo, pulse.Echo) = (.5f, .4f, .2f, .6f, .35f, .3f);

        for (int verse = 0; verse < verses; verse++)
        {
            int at = verse * Verse;
            // Awake rests once, in verse 3, and Asleep in verses 0 and 3. A hushed verse loses its
            // toms and pulse and gets thinner drums.
            bool hushed = awake ? verse == 3 : verse % 3 == 0;
            foreach (var (bar, chord) in chords.Index())
            {
                int now = at + bar * 4;
                kick.Beat(now, awake && !hushed ? "X...X...X...X..x" : "X..x......X.....");
                hat.Beat(now, hushed ? "..x...x...x...x." : "x.Xox.Xox.Xox.Xo");
                snare.Beat(now, hushed ? "............X..." : "....X.......X...");
                // The last bar of each half verse gets a fill. Its eight steps are half a bar, so
                // it starts on beat 2.
                if (!hushed && bar % 4 == 3)
                    tom.Beat(now + 2, "x..x.xxX");
                bass.Ground(now, chord, awake ? "1.11.11.1.11.85." : "1--1--..1-.5-.8.");
                air.Hold(now, 4, chord);
                if (!hushed)
                    pulse.Walk(now, chord, "0.20.30.0.20.42.");
                if (bar % 4 == 0)
                    drips.Line(now, Drips, force: .7f);
            }
            // The sleeping version opens with just the three announcement tones, one per beat, and
            // the lullaby waits for the next verse.
            if (verse == 0 && !awake)
                chime.Line(at, "g5 d#5 c5 - - -", step: 1);
            else
                chime.Line(at, Lullaby, force: .75f, keys: 12);
            // Asleep hears the voice in verses 2 and 5, with Waking. Awake hears it in each verse,
            // Lullaby in the even ones and Waking in the odd.
            if (awake || verse % 3 == 2)
                voice.Line(at, awake && verse % 2 == 0 ? Lullaby : Waking, force: .85f);
        }
        return song;
    }
}
