/*
 * Writes a twelve-bar blues in A minor as a calm piece and a faster one for the boss. Both come
 * from Blues, which adds the instruments to a Song and then fills it chorus by chorus and bar by
 * bar. The chorus number decides how thick the arrangement is and which melody leads. Chords and
 * melodies are shared, so a change to them is heard in both pieces.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>A blues that runs like a train: brushes for the wheels, an anvil for the joints of the rails, and a whistle.</summary>
static class RailYardMusic
{
    /// <summary>
    /// Lengths are in beats, four to a bar, so a chorus is 48. The chord table needs one entry for
    /// each of the twelve bars.
    /// </summary>
    const int Bars = 12,
        Chorus = 4 * Bars;
    /// <summary>
    /// Each bar has eight steps of half a beat, so twelve bars fill the 48 beats of a chorus. Both
    /// melodies can sound at once, so they must fit the same chords: the g# belongs to the e7 in
    /// bars 10 and 12.
    /// </summary>
    const string Tune =
            "a4 - c5 d5 e5 - - - | g5 - e5 - d5 c5 a4 - | a4 - c5 d5 d#5 e5 - - | . . g5 - e5 - . . | "
            + "d5 - f5 g5 a5 - - - | c6 - a5 - g5 f5 d5 - | e5 - - d5 c5 - a4 - | . . c5 - a4 - . . | "
            + "f5 - - - a5 - f5 - | e5 - - - g#5 - b5 - | a5 - e5 - d5 c5 a4 - | b4 - - - g#4 - e4 -",
        Answer =
            "e5 - - - - - - - | . . d5 e5 g5 - e5 - | a5 - - - - - - - | . . g5 e5 d5 - c5 - | "
            + "d5 - - - - - - - | . . c5 d5 f5 - d5 - | e5 - - - c5 - - - | a4 - - - - - . . | "
            + "c5 - f5 - a5 - c6 - | b5 - g#5 - e5 - d5 - | c5 - - - a4 - - - | g#4 - b4 - e5 - - -";

    static readonly string[] chords = ["am", "am", "am", "am", "dm", "dm", "am", "am", "f", "e7", "am", "e7"];

    [Sound("Bgm_railyard")]
    static Song Goods() => Blues(tempo: 126, choruses: 5, driven: false);

    /// <summary>The same with the regulator wide open.</summary>
    [Sound("Bgm_railyard_boss")]
    static Song Express() => Blues(tempo: 152, choruses: 4, driven: true);

    /// <summary>
    /// The length follows from the choruses: 5 * 48 = 240 beats at 126 last about 114 seconds, and
    /// 4 * 48 = 192 beats at 152 about 76.
    /// </summary>
    static Song Blues(int tempo, int choruses, bool driven)
    {
        var song = new Song
        {
            Tempo = tempo,
            Beats = choruses * Chorus,
            ReverbSeconds = 1.5f,
            EchoBeats = .75f,
        };
        var kick = song.Add(-5, .02f, Kick(150));
        // The kick makes room for itself by pushing down the tracks that have Ducks set, here the
        // bass and the chug.
        kick.TriggersDucking = true;
        var snare = song.Add(-9, .12f, Snare());
        var wheels = song.Add(-18, .05f, Shaker());
        var joints = song.Add(-16, .3f, Anvil());
        var crash = song.Add(-20, .2f, Crash());
        var tom = song.Add(-7, .15f, Tom(84));
        var bass = song.Add(-11, .01f, HardBass(3200));
        var guitar = song.Add(-5, .15f, Guitar());
        var chug = song.Add(-21, .06f, PowerChord());
        var whistle = song.Add(
            -22,
            .45f,
            new Tone
            {
                Attack = .09f,
                Sustain = .85f,
                Release = .3f,
                Vibrato = .1f,
                VibratoRate = 6.5f,
            }
        );
        var lead = song.Add(-12, .25f, driven ? Lead() : Cello());
        (bass.Ducks, chug.Ducks, whistle.Echo, lead.Echo) = (.5f, .4f, .4f, .2f);

        for (int chorus = 0; chorus < choruses; chorus++)
        {
            int at = chorus * Chorus;
            // One chorus thins out before the end. The calm piece is full in choruses 2 and 4 and
            // coasts in 3, counted from 0; the driven one is full in all but chorus 2.
            bool coasting = chorus == (driven ? 2 : 3),
                full = driven ? !coasting : chorus is 2 or 4;
            crash.Add(at, 1, force: coasting ? .5f : .9f);
            foreach (var (bar, chord) in chords.Index())
            {
                int now = at + bar * 4;
                wheels.Beat(now, "XoxoXoxoXoxoXoxo");
                kick.Beat(
                    now,
                    coasting ? "X..............."
                        : driven ? "X..xX...X..xX..."
                        : "X.......X.x....."
                );
                // The last bar gets a busier fill that leads into the next chorus.
                if (!coasting)
                    snare.Beat(now, bar == Bars - 1 ? "o.X.o.X.xxX.xxXX" : "o.X.o.Xoo.X.o.Xo", force: full ? .85f : .65f);
                if (bar % 2 == 0)
                    joints.Beat(now, "xo....xo........");
                if (driven && !coasting && bar % 4 == 3)
                    tom.Beat(now + 2, "x.xxx.xX");
                bass.Ground(now, chord, driven ? "1.111.111.118.5." : "1-.15-.58-.85-.5", lowest: "a1");
                guitar.Walk(now, chord, driven ? "0.230.230.230.43" : "0.2.3.2.0.2.4.2.", "a3", .62f);
                // The power chord is the first letter with a 5, so "am" becomes "a5" and "e7"
                // becomes "e5". This works only while no root has a sharp: "c#" would turn into
                // "c5".
                if (full)
                    foreach (float beat in (ReadOnlySpan<float>)[0, 1.5f, 3])
                        chug.Hold(now + beat, .7f, chord[..1] + "5", "a2", .85f);
                // The whistle blows at the end of each four-bar line, a short blast and a long one
                // that ends at beat 3.8, just inside the bar. In the calm piece only choruses 0
                // and 3 have it.
                if (bar % 4 == 3 && (driven || chorus % 3 == 0))
                {
                    string blown = chord == "e7" ? chord : "am7";
                    whistle.Hold(now + 1, .6f, blown, "e5");
                    whistle.Hold(now + 2, 1.8f, blown, "e5");
                }
            }
            // The calm piece holds the melody back in its first chorus. The driven one plays Tune,
            // Answer, Answer, Tune.
            if (driven || chorus > 0)
                lead.Line(at, coasting || driven && chorus == 1 ? Answer : Tune, force: coasting ? .65f : .9f);
            // Full choruses after the first add the other melody an octave lower and softer, so it
            // must be the one that doesn't lead.
            if (full && chorus > 0)
                lead.Line(at, driven && chorus == 1 ? Tune : Answer, force: .55f, keys: -12);
        }
        return song;
    }
}
