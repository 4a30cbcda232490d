/*
 * Composes three pieces from one stock of chords and melodies. Trial and Overdose only choose
 * tempo, length and mood for Machine, which adds the tracks to a Song and fills it verse by verse:
 * drums, bass and chords for each bar, then the lead over the whole verse. Decaf is written out on
 * its own, with the major chords and no drums. Times are beats from the start of the song, four to
 * a bar, and chords and melodies must all fill eight bars.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>A machine that can't stop: sixteenths that bubble on under one long tune. When the cure falls, the tune is a lullaby in the major.</summary>
static class LaboratoryMusic
{
    const int Bars = 8,
        Verse = 4 * Bars;
    /// <summary>
    /// Lullaby is Tune with the same rhythm, but f raised to f# and a# to b, so a change to one
    /// belongs in the other too. Eight tokens make a bar of four beats, half a beat each.
    /// </summary>
    const string Tune =
            "d5 - - - a4 - d5 e5 | f5 - - - - - d5 - | g5 - - f5 e5 - d5 - | e5 - - - a4 - - - | "
            + "d5 - - - a4 - d5 f5 | a#5 - - - a5 - f5 - | g5 - - f5 e5 - c#5 - | d5 - - - - - . .",
        Answer =
            "a5 - . a5 . a5 g5 f5 | d5 - - - . . f5 a5 | a#5 - . a#5 . a#5 a5 g5 | e5 - - - . . c#5 e5 | "
            + "f5 - a5 - d6 - - - | d6 - c6 - a#5 - f5 - | e5 - g5 - c#6 - a5 - | d6 - - - - - . .",
        Lullaby =
            "d5 - - - a4 - d5 e5 | f#5 - - - - - d5 - | g5 - - f#5 e5 - d5 - | e5 - - - a4 - - - | "
            + "d5 - - - a4 - d5 f#5 | b5 - - - a5 - f#5 - | g5 - - f#5 e5 - c#5 - | d5 - - - - - . .";

    /// <summary>
    /// Both arrays hold one chord per bar and need Bars entries, since Decaf wraps around with bar
    /// % Bars and Machine takes the index for the bar.
    /// </summary>
    static readonly string[] awake = ["dm", "a#", "gm", "a", "dm", "a#", "a7", "dm"],
        asleep = ["d", "bm", "g", "a", "d", "gmaj7", "a7", "d"];

    [Sound("Bgm_laboratory")]
    static Song Trial() => Machine(tempo: 128, verses: 7, overdosed: false);

    [Sound("Bgm_laboratory_boss")]
    static Song Overdose() => Machine(tempo: 160, verses: 6, overdosed: true);

    [Sound("Bgm_laboratory_rain")]
    static Song Decaf()
    {
        var song = new Song
        {
            Tempo = 84,
            Beats = 2 * Verse,
            ReverbSeconds = 2.6f,
            EchoBeats = .75f,
        };
        var strings = song.Add(-19, .5f, Pad(2200));
        var drops = song.Add(-6, .3f, Guitar());
        var bass = song.Add(-11, .02f, SoftBass());
        var keys = song.Add(-7, .4f, Keys());
        var cello = song.Add(-12, .35f, Cello());
        keys.Echo = .25f;
        for (int bar = 0; bar < 2 * Bars; bar++)
        {
            string chord = asleep[bar % Bars];
            strings.Hold(bar * 4, 4, chord);
            // Eight digits at a step of .5 fill the four beats; the sixteen digits in Machine do
            // so at a quarter of a beat.
            drops.Walk(bar * 4, chord, "01234321", "a3", .55f, step: .5f);
            bass.Ground(bar * 4, chord, "1-------5-------");
        }
        keys.Line(0, Lullaby);
        keys.Line(Verse, Lullaby);
        // The cello joins in the second round, an octave below the keys.
        cello.Line(Verse, Lullaby, keys: -12);
        return song;
    }

    static Song Machine(int tempo, int verses, bool overdosed)
    {
        var song = new Song
        {
            Tempo = tempo,
            Beats = verses * Verse,
            ReverbSeconds = 1.8f,
            EchoBeats = .75f,
        };
        var kick = song.Add(-5, .02f, Kick());
        kick.TriggersDucking = true;
        var snare = song.Add(-10, .18f, overdosed ? Snare() : Clap());
        var hat = song.Add(-17, .05f, Hat());
        var crash = song.Add(-20, .2f, Crash());
        var tom = song.Add(-7, .15f, Tom(78));
        var bass = song.Add(-11, .01f, HardBass(overdosed ? 4800 : 2600));
        var bubbles = song.Add(-15, .25f, Arpeggio());
        var strings = song.Add(-18, .45f, Pad());
        var guitars = song.Add(-21, .06f, PowerChord());
        var lead = song.Add(overdosed ? -12 : -8, .3f, overdosed ? Lead() : Keys());
        (bass.Ducks, strings.Ducks, guitars.Ducks, bubbles.Echo, lead.Echo) = (.5f, .5f, .4f, .3f, .3f);

        for (int verse = 0; verse < verses; verse++)
        {
            int at = verse * Verse;
            // One verse thins out for a rest: the fourth of six when overdosed, otherwise the
            // fifth of seven. Snare, toms and guitars are silent in it, and the kick, crash and
            // lead hold back.
            bool idling = verse == (overdosed ? 3 : 4);
            crash.Add(at, 1, force: idling ? .5f : .9f);
            foreach (var (bar, chord) in awake.Index())
            {
                int now = at + bar * 4;
                kick.Beat(
                    now,
                    idling ? "X..x............"
                        : overdosed ? "X..xX...X.x.X..x"
                        : "X...X...X...X..."
                );
                hat.Beat(now, overdosed || verse % 2 == 1 ? "xoXoxoXoxoXoxoXo" : "..X...X...X...Xo");
                if (!idling)
                    snare.Beat(now, bar == Bars - 1 ? "....X...x.x.XxXX" : "....X.......X...");
                if (overdosed && !idling && bar % 4 == 3)
                    tom.Beat(now + 2, "xxx.xxxX");
                bass.Ground(now, chord, overdosed ? "1181118111811585" : "..11..18..11.815", lowest: "a1");
                bubbles.Walk(now, chord, bar % 2 == 0 ? "0240240240240242" : "1351351351354321", "d4", .65f);
                strings.Hold(now, 4, chord);
                // TrimEnd takes off the chord's quality but keeps a sharp: dm gives d5, a# gives
                // a#5, a7 gives a5. A name like gmaj7 would be left as gmaj, so awake has to do
                // without such chords.
                if (overdosed && !idling)
                    foreach (float beat in (ReadOnlySpan<float>)[0, 1.5f, 3])
                        guitars.Hold(now + beat, .8f, chord.TrimEnd('m', '7') + "5", "a2", .85f);
            }
            // Trial keeps verse 0 free of melody. After that every third verse, 2 and 5, brings
            // Answer and the others Tune.
            if (overdosed || verse > 0)
                lead.Line(at, verse % 3 == 2 ? Answer : Tune, force: idling ? .6f : .9f);
            // The end gets a second, softer voice an octave lower. In Trial verse 6 has Tune, so
            // Answer runs against it; in Overdose verse 5 already has Answer, which is doubled.
            if (verse == verses - 1)
                lead.Line(at, Answer, force: .55f, keys: -12);
        }
        return song;
    }
}
