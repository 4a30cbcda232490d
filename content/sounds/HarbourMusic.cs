/*
 * Composes two versions of one shanty. FairWeather and Gale only pick tempo, length and mood;
 * Shanty does the rest: it makes a Song, adds the tracks, then goes through the sections, writes
 * drums, bass and chords bar by bar, and lays the melody over the section as a whole. Times are
 * beats from the start of the song, four to a bar. The chord arrays, the melody strings and
 * Section must agree on eight bars.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>A shanty that stamps along the quay: a squeezebox on the off-beats, a chain for the hauling, and a foghorn out in the bay.</summary>
static class HarbourMusic
{
    const int Bars = 8,
        Section = 4 * Bars;
    /// <summary>
    /// Eight tokens stand between two bar lines, and eight bars fill the 32 beats of Section, so a
    /// token is worth half a beat. Keep that count when changing notes, or the tune slides against
    /// the chords.
    /// </summary>
    const string Call =
            "b4 - e5 e5 e5 - g5 - | b5 - b5 a5 g5 - e5 - | a4 - d5 d5 d5 - f#5 - | a5 - a5 g5 f#5 - d5 - | "
            + "b4 - e5 e5 e5 - g5 - | c6 - b5 a5 g5 - e5 - | f#5 - b5 - f#5 - d#5 - | e5 - - - - - . .",
        Haul =
            "g5 - - - g5 - e5 - | d5 - g5 - b5 - - - | a5 - - - a5 - f#5 - | e5 - g5 - b5 - - - | "
            + "c6 - - - b5 - a5 - | b5 - g5 - e5 - g5 - | f#5 - - g5 a5 - f#5 - | e5 - - - - - . .";

    /// <summary>
    /// One chord per bar, in step with Call and Haul. The roots are single letters because Shanty
    /// keeps just the first character for the horn and the power chords: em gives e5, b7 gives b5.
    /// </summary>
    static readonly string[] verse = ["em", "em", "d", "d", "em", "am", "b7", "em"],
        refrain = ["c", "g", "d", "em", "am", "em", "b7", "em"];

    [Sound("Bgm_harbour")]
    static Song FairWeather() => Shanty(tempo: 120, sections: 8, stormy: false);

    /// <summary>The same with all hands on deck.</summary>
    [Sound("Bgm_harbour_boss")]
    static Song Gale() => Shanty(tempo: 148, sections: 6, stormy: true);

    static Song Shanty(int tempo, int sections, bool stormy)
    {
        var song = new Song
        {
            Tempo = tempo,
            Beats = sections * Section,
            ReverbSeconds = 1.8f,
            EchoBeats = .75f,
        };
        var stamp = song.Add(-4, .05f, Kick(140));
        // The stamp is the pulse that ducking follows; bass and chug have a Ducks value below and
        // give way to it.
        stamp.TriggersDucking = true;
        var clap = song.Add(-8, .2f, Band.Clap());
        var snare = song.Add(-9, .12f, Snare());
        var chain = song.Add(-18, .08f, Shaker());
        var barrel = song.Add(-8, .15f, Tom(78));
        var wave = song.Add(-20, .3f, Crash());
        var bass = song.Add(-11, .01f, HardBass(2800));
        var guitar = song.Add(-6, .15f, Guitar());
        var chug = song.Add(-21, .06f, PowerChord());
        var box = song.Add(-21, .12f, Squeezebox());
        var horn = song.Add(-16, .5f, Cello());
        var tune = song.Add(-12, .22f, stormy ? Lead() : Squeezebox());
        (bass.Ducks, chug.Ducks, horn.Echo, tune.Echo) = (.5f, .4f, .3f, .18f);

        for (int section = 0; section < sections; section++)
        {
            int at = section * Section;
            // Fair weather hauls in sections 2, 5 and 7 and is becalmed in 4; the storm hauls in
            // 1, 3 and 5 and is becalmed in 2. The two never meet, so a becalmed section has the
            // verse chords and Call.
            bool hauling = stormy ? section % 2 == 1 : section is 2 or 5 or 7,
                becalmed = section == (stormy ? 2 : 4);
            wave.Add(at, 1, force: becalmed ? .5f : .9f);
            foreach (var (bar, chord) in (hauling ? refrain : verse).Index())
            {
                int now = at + bar * 4;
                stamp.Beat(
                    now,
                    becalmed ? "X..............."
                        : stormy ? "X...X...X...X.x."
                        : "X.......X.x....."
                );
                chain.Beat(now, "X.xoX.xoX.xoX.xo");
                if (!becalmed)
                    clap.Beat(now, "....X.......X...");
                if ((stormy || hauling) && !becalmed)
                    snare.Beat(now, bar == Bars - 1 ? "....X...x.xxX.XX" : "....X..o....X...");
                if (bar % 4 == 3)
                    barrel.Beat(now + 2, "x.x.x.xX");
                bass.Ground(now, chord, stormy && !becalmed ? "1.115.551.118.5." : "1--.5--.1-.15-8.", lowest: "a1");
                guitar.Walk(now, chord, "0.2.3.2.1.2.4.2.", "a3", .62f);
                for (int beat = 0; beat < 4 && !becalmed; beat++)
                    box.Hold(now + beat + .5f, .3f, chord);
                if (stormy && !becalmed)
                    chug.Hold(now, hauling ? 3.5f : 1.3f, chord[..1] + "5", "a2", .85f);
                // The && binds first: the horn sounds at the start of every section, and when
                // becalmed once more at its middle.
                if (bar == 0 || becalmed && bar == 4)
                    horn.Hold(now, 3, chord[..1] + "5", "e2");
            }
            // Fair weather leaves section 0 without a tune, as an introduction; the storm sings at
            // once.
            if (stormy || section > 0)
                tune.Line(at, hauling ? Haul : Call, force: becalmed ? .65f : .9f, keys: becalmed ? -12 : 0);
            // Doubles the refrain twelve keys, an octave, lower.
            if (hauling)
                tune.Line(at, Haul, force: .6f, keys: -12);
        }
        return song;
    }

    /// <summary>Two reeds that are never quite in tune with each other.</summary>
    static Tone[] Squeezebox() =>
        [
            new()
            {
                // Just this saw has two detuned voices; the square below is a single reed at a
                // Gain of -8. Equal Sustain and Release let both leave a note together.
                Waveform = Waveform.Saw,
                Attack = .025f,
                Sustain = .85f,
                Release = .08f,
                LowPass = 2500,
                Voices = 2,
                Detune = 16,
                Width = .4f,
            },
            new()
            {
                Waveform = Waveform.Square,
                Gain = -8,
                Attack = .03f,
                Sustain = .85f,
                Release = .08f,
                LowPass = 2200,
            },
        ];
}
