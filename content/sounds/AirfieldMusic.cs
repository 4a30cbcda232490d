/*
 * Composes two versions of one tune, a calm one and a faster, driven one, both through Ride. Ride
 * sets up the instruments first, then writes the song verse by verse and bar by bar, counting time
 * in beats. Even verses use Call with its chords, odd ones Reply with its own. The flag driven
 * changes sounds, patterns and the share of the melody, so its uses must stay in step with each
 * other.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>A ride through the desert: a galloping guitar, somebody whistling, and the wind between the verses.</summary>
static class AirfieldMusic
{
    /// <summary>
    /// A bar has 4 beats, so a verse has 32.
    /// </summary>
    const int Bars = 8,
        Verse = 4 * Bars;
    /// <summary>
    /// Each tune has 8 bars of 8 signs, 64 in all, to fill the 32 beats of a verse.
    /// </summary>
    const string Call =
            "e5 - - b4 e5 - g5 - | f#5 - - - d5 - - - | e5 - - c5 e5 - g5 a5 | f#5 - - - - - . . | "
            + "b5 - - a5 g5 - e5 - | a5 - - g5 f#5 - d5 - | g5 - e5 - c5 - e5 - | d#5 - - - b4 - - -",
        Reply =
            "a5 - - - c6 - b5 a5 | g5 - - - e5 - - - | f5 - - - a5 - g5 f5 | e5 - - - - - . . | "
            + "c5 - e5 - a5 - c6 - | b5 - - - g5 - e5 - | f#5 - a5 - f#5 - d#5 - | e5 - - - - - . .";

    /// <summary>
    /// One chord for each bar. Both tables need exactly Bars entries, because their length drives
    /// the loop over the bars and the snare's fill waits for the last one.
    /// </summary>
    static readonly string[] callChords = ["em", "d", "c", "b7", "em", "d", "c", "b7"],
        replyChords = ["am", "em", "f", "em", "am", "em", "b7", "em"];

    [Sound("Bgm_airfield")]
    static Song Crosswind() => Ride(tempo: 118, verses: 6, driven: false);

    /// <summary>The same at take-off power.</summary>
    [Sound("Bgm_airfield_boss")]
    static Song FullThrust() => Ride(tempo: 148, verses: 6, driven: true);

    static Song Ride(int tempo, int verses, bool driven)
    {
        var song = new Song
        {
            Tempo = tempo,
            Beats = verses * Verse,
            ReverbSeconds = 2.2f,
            EchoBeats = .75f,
        };
        var kick = song.Add(-5, .02f, Kick(140));
        // Bass and backing set Ducks below, so they give way to this drum.
        kick.TriggersDucking = true;
        var snare = song.Add(-10, .2f, Snare());
        var hooves = song.Add(-20, .05f, Shaker());
        var whip = song.Add(-13, .45f, Clap());
        var tom = song.Add(-8, .2f, Tom(76));
        // Four beats in seconds, about 2.03 at tempo 118, to match the 4 beats for which the wind
        // is held.
        var wind = song.Add(-25, .4f, Riser(4 * 60f / tempo));
        var bass = song.Add(-11, .01f, HardBass(driven ? 3600 : 2200));
        var guitar = song.Add(-5, .2f, Guitar());
        // The choice of sound goes with the lengths given to Hold below: the pad swells slowly and
        // needs whole bars, while the power chord is struck for 1.5 beats.
        var backing = song.Add(-21, .25f, driven ? PowerChord() : Pad());
        var whistler = song.Add(
            driven ? -20 : -15,
            .5f,
            new Tone
            {
                Attack = .04f,
                Sustain = .8f,
                Release = .25f,
                Vibrato = .22f,
                VibratoRate = 5.8f,
            }
        );
        var horn = song.Add(-13, .3f, Lead());
        (bass.Ducks, backing.Ducks, whistler.Echo, horn.Echo, guitar.Echo) = (.5f, .4f, .35f, .2f, .15f);

        for (int verse = 0; verse < verses; verse++)
        {
            int at = verse * Verse;
            // In the calm version verse 4 is the lull, and the snare and horn join in verses 2, 3
            // and 5. The driven version is full throughout and has no lull.
            bool replies = verse % 2 == 1,
                lull = !driven && verse == 4,
                full = driven || verse is 2 or 3 or 5;
            foreach (var (bar, chord) in (replies ? replyChords : callChords).Index())
            {
                int now = at + bar * 4;
                hooves.Beat(now, "X.xxX.xxX.xxX.xx");
                kick.Beat(
                    now,
                    driven ? "X...X...X...X.x."
                        : lull ? "X..............."
                        : "X.....x.X......."
                );
                if (full)
                    snare.Beat(now, bar == Bars - 1 ? "....X.xxX.xxXxXX" : "....X.oo....X.oo", force: .8f);
                // On the last beat of every second bar.
                if (bar % 2 == 1)
                    whip.Beat(now + 3, "X...");
                // && binds before ||: bars 3 and 7 in the calm version, 1, 3, 5 and 7 in the
                // driven one. The eight signs fill the bar's last two beats.
                if (bar % 4 == 3 || driven && bar % 2 == 1)
                    tom.Beat(now + 2, "X.xxX.x.");
                bass.Ground(now, chord, driven ? "1.111.111.118.55" : "1-.15-..1-.15-8.", lowest: "a1");
                guitar.Walk(now, chord, lull ? "0...2...3...2..." : "0.223.220.224.32", "b3", .62f);
                // A power chord keeps only the first letter, so "em" and "b7" become "e5" and
                // "b5". This works while no root in the tables has a sharp.
                backing.Hold(now, driven ? 1.5f : 4, driven ? chord[..1] + "5" : chord, driven ? "a2" : "e4");
            }
            // Swells through the last bar and so leads into the next verse.
            wind.Add(at + Verse - 4, 4);
            string tune = replies ? Reply : Call;
            // The horn plays an octave down, except in the driven version from verse 2 on, where
            // the whistler enters an octave above the written tune.
            if (full)
                horn.Line(at, tune, force: .85f, keys: driven && verse > 1 ? 0 : -12);
            // The calm version leaves verse 2 to the horn alone. Some instrument carries the tune
            // in every verse.
            if (!driven && verse != 2 || driven && verse > 1)
                whistler.Line(at, tune, force: lull ? .6f : .85f, keys: driven ? 12 : 0);
        }
        return song;
    }
}
