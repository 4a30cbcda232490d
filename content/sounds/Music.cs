/*
 * Writes three looping pieces as data: a method creates a Song, adds its instruments as tracks and
 * returns it filled with notes. The work goes in two passes. A loop over sections and bars first
 * lays down chords, bass, drums and figures, with the section number deciding who plays and which
 * chords are used. Then the melodies are placed, a whole section at a time. Positions count in
 * beats from the start of the song, so the two passes do not depend on each other, but Beats must
 * match the number of sections in the loop.
 */
using static Vornic.Content.Sounding.Band;

namespace Vornic.Content.Sounding;

/// <summary>Pieces of about two minutes that run in a circle. A section is eight bars of four beats.</summary>
static class Music
{
    /// <summary>
    /// Eight bars of four beats. The loops below rely on it: a section starts at section * 32 and a
    /// bar at a further bar * 4.
    /// </summary>
    const int Section = 32;

    /// <summary>The menu: calm, a little sad, with a heartbeat.</summary>
    [Sound("Bgm_menu")]
    static Song Shelter()
    {
        // Six sections are 192 beats, which at a tempo of 86 last about 134 seconds.
        var song = new Song
        {
            Tempo = 86,
            Beats = 6 * Section,
            ReverbSeconds = 2.6f,
            EchoBeats = .75f,
            EchoFeedback = .45f,
        };
        var pad = song.Add(-24, .35f, Pad(2200));
        var keys = song.Add(-11, .3f, Keys());
        keys.Echo = .3f;
        var high = song.Add(-15, .4f, Keys());
        high.Echo = .4f;
        var guitar = song.Add(-3, .22f, Guitar());
        guitar.Echo = .12f;
        var cello = song.Add(-17, .35f, Cello());
        var bass = song.Add(-9, .02f, SoftBass());
        var heart = song.Add(-2, .05f, SoftKick());
        var shaker = song.Add(-21, .1f, Shaker());
        var rim = song.Add(-18, .25f, Band.Clap());

        // One chord for each bar, so a list needs eight entries; fewer would make chords[bar]
        // fail. The chorus ends on E7, which pulls back to A minor, and that is also what happens
        // when the song starts over after section 5.
        string[] verse = ["am", "f", "c", "g", "am", "f", "dm", "e"],
            chorus = ["f", "g", "em", "am", "f", "g", "c", "e7"],
            bridge = ["dm7", "am", "dm7", "am", "f", "c", "dm", "esus4"];
        // A bar has eight entries here and in the other tunes, so one entry is half a beat and
        // eight bars fill the 32 beats of a section. Keep that count when changing a note.
        const string verseTune =
            "e5 - - - d5 c5 - - | a4 - - - - - . . | g4 - - - a4 c5 - - | b4 - - - - - . . | e5 - - - d5 c5 - - | c5 - - - a4 - f4 - | a4 - - - d5 - c5 - | b4 - - - g#4 - - -";
        // Made to be played together with verseTune: it enters at the end of a bar and moves in
        // the next one, where the tune mostly rests on a long note.
        const string verseAnswer =
            ". . . . . . e5 - | f5 - - e5 c5 - - - | . . . . . . e5 - | d5 - - b4 g4 - - - | . . . . a5 - g5 - | f5 - - - c5 - - - | f5 - - e5 d5 - - - | e5 - - - - - - -";
        const string chorusTune =
            "a5 - - - g5 - f5 - | g5 - - - d5 - - - | e5 - - - g5 - b5 - | a5 - - - - - . . | a5 - - - c6 - a5 - | b5 - - - g5 - d5 - | e5 - - - g5 - e5 - | e5 - - - d5 - b4 -";
        const string bridgeTune =
            "f4 - - - a4 - c5 - | e5 - - - - - - - | f5 - - - e5 - d5 - | c5 - - - - - a4 - | a4 - - - c5 - f5 - | e5 - - - g4 - - - | f4 - - - a4 - d5 - | e5 - - - - - - -";

        for (int section = 0; section < 6; section++)
        {
            int at = section * Section;
            // Sections 0, 1 and 4 are verses, 2 and 5 choruses, and 3 is the bridge. The same
            // numbers are tested again below and in the melodies, so a change of the form has to
            // be made in all these places.
            var chords = section switch
            {
                2 or 5 => chorus,
                3 => bridge,
                _ => verse,
            };
            for (int bar = 0; bar < 8; bar++)
            {
                // The beat on which the bar starts: bar 3 of section 2 is 64 + 12 = 76.
                int now = at + bar * 4;
                pad.Hold(now, 4, chords[bar], section == 3 ? "f4" : "c4");
                // Patterns have sixteen characters for a bar, a quarter of a beat each. The two
                // running figures alternate between sections, and the bridge gets only three notes
                // in a bar, to leave room for the cello.
                if (section != 3)
                    guitar.Walk(now, chords[bar], section % 2 == 0 ? "0.2.3.4.5.4.3.2." : "0.2.4.3.5.3.4.2.", "a3", .62f);
                else
                    guitar.Walk(now, chords[bar], "0...2...4.......", "a3", .6f);
                // The bass waits for section 1, so the song opens, and starts over, without it.
                if (section > 0)
                    bass.Ground(
                        now,
                        chords[bar],
                        section == 3 ? "1---------------"
                            : bar % 2 == 0 ? "1-----1-8---5---"
                            : "1-----1-5-------",
                        .8f
                    );
                // The heartbeat is a strong and a weak beat close together: once in a bar at the
                // opening, twice later, and not at all in the bridge.
                if (section != 3)
                    heart.Beat(now, section == 0 ? "x..o............" : "x..o....x..o....", force: .9f);
                if (section is 1 or 2 or 4 or 5)
                    shaker.Beat(now, "o.x.o.x.o.x.o.xo");
                // The marks at positions 4 and 12 fall on the second and fourth beat, in the
                // choruses only.
                if (section is 2 or 5)
                    rim.Beat(now, "....x.......x...", force: .8f);
            }
        }
        keys.Line(0, verseTune, force: .85f);
        keys.Line(Section, verseTune, force: .9f);
        high.Line(Section, verseAnswer, force: .7f);
        keys.Line(2 * Section, chorusTune, force: .9f);
        cello.Line(
            2 * Section,
            "c4 - - - - - - - | b3 - - - - - - - | b3 - - - - - - - | c4 - - - - - - - | a3 - - - - - - - | b3 - - - - - - - | c4 - - - - - - - | b3 - - - g#3 - - -"
        );
        // In the bridge the cello has the tune alone; neither keys nor high plays a line there.
        cello.Line(3 * Section, bridgeTune, force: .95f);
        // The roles change in this verse: high takes the tune twelve keys, an octave, up, and the
        // cello takes the answer an octave down.
        high.Line(4 * Section, verseTune, force: .8f, keys: 12);
        cello.Line(4 * Section, verseAnswer, force: .8f, keys: -12);
        keys.Line(5 * Section, chorusTune, force: .9f);
        // The last chorus is made bigger by doubling the tune an octave higher, with less force so
        // that the lower one still leads. The cello also gets a moving part in place of the long
        // notes of section 2.
        high.Line(5 * Section, chorusTune, force: .55f, keys: 12);
        cello.Line(
            5 * Section,
            "a4 - - - c5 - - - | b4 - - - d5 - - - | b4 - - - g4 - - - | c5 - - - a4 - - - | c5 - - - f4 - - - | d5 - - - g4 - - - | g4 - - - c5 - - - | b4 - - - g#4 - - -",
            force: .8f
        );
        return song;
    }

    /// <summary>The street by day: straight ahead.</summary>
    [Sound("Bgm_common")]
    static Song Street()
    {
        // Eight sections are 256 beats, exactly two minutes at a tempo of 128.
        var song = new Song
        {
            Tempo = 128,
            Beats = 8 * Section,
            ReverbSeconds = 1.3f,
            EchoBeats = .75f,
        };
        var kick = song.Add(-5, .02f, Kick());
        // The kick is the track that sets off the ducking. Bass, chug, pad and arp each give their
        // own amount in Ducks and so make room for it, while the lead has none set and stays in
        // front.
        kick.TriggersDucking = true;
        var snare = song.Add(-7, .12f, Snare());
        var clap = song.Add(-9, .15f, Band.Clap());
        var hat = song.Add(-16, .03f, Hat());
        var open = song.Add(-13, .05f, OpenHat());
        var crash = song.Add(-19, .2f, Crash());
        var tom = song.Add(-10, .15f, Tom(95));
        var bass = song.Add(-11, .01f, HardBass());
        bass.Ducks = .55f;
        var chug = song.Add(-22, .06f, PowerChord());
        chug.Ducks = .4f;
        var pad = song.Add(-26, .3f, Pad(2400));
        pad.Ducks = .6f;
        var arp = song.Add(-13, .15f, Arpeggio());
        arp.Echo = .3f;
        arp.Ducks = .35f;
        var lead = song.Add(-12, .2f, Lead());
        lead.Echo = .25f;
        var riser = song.Add(-31, .2f, Riser(3.5f));

        // The first two lists end on A or A7, which leads back to D minor, the start of the verse
        // and of the whole piece. The third delays that A with a suspended chord first.
        string[] verse = ["dm", "dm", "a#", "c", "dm", "dm", "gm", "a"],
            chorus = ["a#", "c", "dm", "f", "a#", "c", "a", "a7"],
            rest = ["gm", "gm", "dm", "dm", "a#", "a#", "asus4", "a"];
        const string hook =
            "d5 - . d5 f5 - e5 - | d5 - a4 - - - . . | d5 - . d5 f5 - g5 - | e5 - c5 - - - . . | d5 - . d5 f5 - a5 - | g5 - f5 - e5 f5 d5 - | a#4 - d5 - g5 - f5 - | e5 - c#5 - a4 - - -";
        const string tune =
            "f5 - - - d5 - f5 - | g5 - - - e5 - g5 - | a5 - - - f5 - d5 - | c5 - - - f5 - a5 - | a#5 - - - f5 - d5 - | g5 - - - c5 - e5 - | e5 - - - a5 - g5 - | e5 - c#5 - e5 - a5 -";
        const string far =
            "a#4 - - - d5 - - - | g5 - - - - - - - | f5 - - - a4 - - - | d5 - - - - - - - | d5 - - - f5 - - - | a#5 - - - a5 - - - | a5 - - - d5 - - - | c#5 - - - e5 - - -";

        for (int section = 0; section < 8; section++)
        {
            int at = section * Section;
            // Section 4 is the quiet middle. Sections 2, 3, 6 and 7 have the full band, of which 3
            // and 7 are choruses; the others use the verse.
            bool calm = section == 4,
                full = section is 2 or 3 or 6 or 7;
            var chords =
                calm ? rest
                : section is 3 or 7 ? chorus
                : verse;
            if (!calm)
                crash.Add(at, 1, force: .9f);
            // Starts 8 beats, or 3.75 seconds, before the end of a section and so leads into the
            // next one. It is strongest in the calm section, where it announces the return of the
            // drums.
            riser.Add(at + Section - 8, .1f, force: calm ? 1 : .6f);
            for (int bar = 0; bar < 8; bar++)
            {
                int now = at + bar * 4;
                bool last = bar == 7;
                string chord = chords[bar];
                // The order of the tests matters: sections 5 and 6 keep their broken rhythm even
                // in the last bar, where the others play a fill.
                if (calm)
                    kick.Beat(now, last ? "X...x...x.x.xxxx" : "X.........x.....");
                else
                    kick.Beat(
                        now,
                        section is 5 or 6 ? "X..x..x.X..x..x."
                            : last ? "X...X...X...X.x."
                            : "X...X...X...X..."
                    );
                // The middle case applies to bar 3 alone, because bar 7 has already been taken by
                // the fill.
                if (!calm && section > 0)
                    snare.Beat(
                        now,
                        last ? "....X.......X.xX"
                            : bar % 4 == 3 ? "....X..o....X..o"
                            : "....X.......X..."
                    );
                if (full)
                    clap.Beat(now, "....x.......x...");
                if (!calm)
                    hat.Beat(now, section is 5 ? "x.xxx.xxx.xxx.xx" : "xoxoxoxoxoxoxoxo");
                if (full || section == 1)
                    open.Beat(now, "..x...x...x...x.", force: .8f);
                // Eight characters are two beats, so this fill starts on beat 2 of the bar and
                // ends with it. It closes the odd sections.
                if (last && section % 2 == 1)
                    tom.Beat(now + 2, "x.xxx.xX");
                // The calm section is handled apart, so the last case of the switch stands for
                // sections 1, 2, 3 and 7. There, even and odd bars alternate between two endings.
                if (!calm)
                    bass.Ground(
                        now,
                        chord,
                        section switch
                        {
                            0 => "1.1.1.1.1.1.1.1.",
                            5 or 6 => "1..1..8.1..1..5.",
                            _ => bar % 2 == 0 ? "1.111.181.111.85" : "1.111.181.1158.5",
                        }
                    );
                else
                    bass.Ground(now, chord, "1-------------8.", .7f);
                // Keeps only the root and makes a power chord of it: dm becomes d5, a7 becomes a5.
                // A sharp belongs to the root, so a# becomes a#5 and not a5. The length is tested
                // first because a chord such as c has no second character.
                if (full)
                    chug.Hold(now, section is 3 or 7 ? 3.5f : 1.3f, chord[..(chord.Length > 1 && chord[1] == '#' ? 2 : 1)] + "5", "a2", .85f);
                pad.Hold(now, 4, chord, calm ? "f4" : "c4", calm ? 1 : .75f);
                // The arpeggio is silent in section 3, the first chorus, but plays in the second
                // one.
                if (section != 3)
                    arp.Walk(now, chord, section % 2 == 0 ? "0213243502132435" : "0.3.5.3.4.3.2.3.", calm ? "a4" : "f4", calm ? .85f : .65f);
            }
        }
        // The lead is absent from sections 0 and 5. In the other sections one line carries the
        // tune, and in 2, 6 and 7 a softer copy an octave away thickens it.
        lead.Line(1 * Section, hook, force: .85f);
        lead.Line(2 * Section, hook, force: .9f);
        lead.Line(2 * Section, hook, force: .55f, keys: 12);
        lead.Line(3 * Section, tune, force: .95f);
        lead.Line(4 * Section, far, force: .6f);
        lead.Line(6 * Section, hook, force: .9f, keys: 0);
        lead.Line(6 * Section, hook, force: .6f, keys: -12);
        lead.Line(7 * Section, tune, force: .95f);
        lead.Line(7 * Section, tune, force: .5f, keys: 12);
        return song;
    }

    /// <summary>The Foreman's: slower, heavier, with iron in it.</summary>
    [Sound("Bgm_rain")]
    static Song Rain()
    {
        // Seven sections are 224 beats, again two minutes at a tempo of 112.
        var song = new Song
        {
            Tempo = 112,
            Beats = 7 * Section,
            ReverbSeconds = 2.2f,
            EchoBeats = 1.5f,
            EchoFeedback = .5f,
        };
        var kick = song.Add(-3, .04f, Kick(140));
        kick.TriggersDucking = true;
        var snare = song.Add(-6, .25f, Snare());
        var hat = song.Add(-16, .05f, Hat());
        var crash = song.Add(-20, .3f, Crash());
        var low = song.Add(-2, .2f, Tom(72));
        var mid = song.Add(-4, .2f, Tom(108));
        var anvil = song.Add(-12, .35f, Anvil());
        anvil.Echo = .3f;
        var bass = song.Add(-12, .01f, HardBass(3600));
        bass.Ducks = .5f;
        var chug = song.Add(-21, .08f, PowerChord());
        chug.Ducks = .35f;
        var pad = song.Add(-23, .35f, Pad(1300));
        pad.Ducks = .4f;
        var bells = song.Add(-13, .35f, Keys());
        bells.Echo = .4f;
        var cello = song.Add(-12, .3f, Cello());
        // Two tones on one track make the rain: steady noise for the distance and crackle for
        // single drops. Both fade in for 1 second and out for 1.2, and the loop below relies on
        // these times to join the spells.
        var rain = song.Add(
            -33,
            .1f,
            new Tone
            {
                Waveform = Waveform.Noise,
                Attack = 1,
                Release = 1.2f,
                HighPass = 1500,
                LowPass = 9000,
                Voices = 2,
                Width = 1,
            },
            new Tone
            {
                Waveform = Waveform.Crackle,
                Gain = 6,
                Pitch = 130,
                Attack = 1,
                Release = 1.2f,
                BandPass = 4200,
                Voices = 2,
                Width = 1,
            }
        );

        // The verse and chorus have no sharp in their roots, and the power chords below depend on
        // that, as they take just the first letter.
        string[] verse = ["em", "em", "c", "b", "em", "em", "am", "b"],
            chorus = ["c", "d", "em", "g", "c", "d", "b", "b7"],
            quiet = ["am", "em", "am", "em", "c", "g", "am", "bsus4"];
        const string theme =
            "e4 - - - g4 - f#4 - | e4 - b3 - - - - - | c4 - - - e4 - g4 - | f#4 - d#4 - - - - - | e4 - - - g4 - b4 - | a4 - g4 - f#4 - e4 - | c5 - - - b4 - a4 - | b4 - - - d#4 - f#4 -";
        const string rise =
            "g4 - - - e5 - - - | f#5 - - - d5 - a4 - | g5 - - - e5 - b4 - | d5 - - - b4 - g4 - | e5 - - - g5 - c5 - | f#5 - - - a5 - f#5 - | d#5 - - - f#5 - b4 - | a5 - - - f#5 - d#5 -";
        const string ostinato = "0.2.4.2.3.2.4.2.";

        for (int section = 0; section < 7; section++)
        {
            int at = section * Section;
            // Section 3 is the calm one and section 0 the opening. They are tested apart because
            // the opening has kick, hat and crash, but no snare yet.
            bool calm = section == 3,
                open = section == 0;
            var chords =
                calm ? quiet
                : section is 2 or 5 ? chorus
                : verse;
            if (!calm)
                crash.Add(at, 1);
            for (int bar = 0; bar < 8; bar++)
            {
                int now = at + bar * 4;
                string chord = chords[bar];
                // A spell covers two bars, so one starts in every second bar. At this tempo a
                // second is 112 / 60 = 1.87 beats, so the note is held for 6.13 beats and its
                // fading overlaps the start of the next. Work the number out again if Tempo
                // changes.
                if (bar % 2 == 0)
                    rain.Add(now, 8 - 1.87f, force: calm ? 1.2f : .9f); // each spell runs into the next
                if (!calm)
                    kick.Beat(now, section is 4 or 5 or 6 ? "X.....x.X.x....." : "X.....x...x.....");
                // The main stroke falls on the third beat alone, half as often as in Street, which
                // makes the piece feel slower than its tempo.
                if (!calm && !open)
                    snare.Beat(now, bar == 7 ? "........X...x.xX" : "........X......o");
                if (!calm)
                    hat.Beat(now, section is 2 or 5 ? "x.o.x.o.x.o.x.oo" : "x...x...x...x.o.");
                // The toms play throughout sections 1, 4 and 6 and elsewhere only in the last bar,
                // as a fill. That includes the calm section.
                if (section is 1 or 4 or 6 || bar == 7)
                {
                    low.Beat(now, "..........x..x..", force: .9f);
                    // Fits between the strokes of the low tom: that one has steps 10 and 13, this
                    // one 12, 14 and 15, so they never fall together.
                    mid.Beat(now, "............x.xx", force: .8f);
                }
                if (section is 0 or 4 or 6)
                    anvil.Beat(now, bar % 2 == 0 ? "....x.........o." : "....x...........", force: .9f);
                bass.Ground(
                    now,
                    chord,
                    calm ? "1-------........"
                        : section is 2 or 5 ? "1.1.1.1.1.1.1.8."
                        : "1--.1.1-..1-8.1.",
                    calm ? .7f : .88f,
                    "b1"
                );
                if (section is 1 or 2 or 4 or 5 or 6)
                    chug.Hold(now, section is 2 or 5 ? 3.6f : .9f, chord[..1] + "5", "g2", .85f);
                // A second, shorter stab. The first one ends at .9 of a beat, so this one at 1.5
                // is clearly apart from it.
                if (section is 4 or 6)
                    chug.Hold(now + 1.5f, .4f, chord[..1] + "5", "g2", .7f);
                pad.Hold(now, 4, chord, "b3", calm ? 1 : .8f);
                // The bells take this figure in sections where they leave the foreground to the
                // cello, and in section 3 it runs beneath their own melody.
                if (section is 0 or 1 or 3 or 6)
                    bells.Walk(now, chord, ostinato, calm ? "e5" : "b4", calm ? .75f : .6f);
            }
        }
        cello.Line(1 * Section, theme, force: .9f);
        cello.Line(2 * Section, rise, force: .95f);
        // The calm section belongs to the bells; the cello rests here and comes back with the
        // drums in section 4.
        bells.Line(
            3 * Section,
            "e5 - - - - - c5 - | b4 - - - - - - - | e5 - - - - - a5 - | g5 - - - - - - - | e5 - - - g5 - - - | d5 - - - b4 - - - | c5 - - - a4 - - - | b4 - - - e5 - f#5 -",
            force: .8f
        );
        cello.Line(4 * Section, theme, force: .9f);
        cello.Line(4 * Section, theme, force: .6f, keys: 12);
        cello.Line(5 * Section, rise, force: .95f);
        cello.Line(5 * Section, rise, force: .65f, keys: -12);
        // The last theme is played only an octave higher. The song then returns to section 0,
        // which has no melody, so the bell figure leads on alone.
        cello.Line(6 * Section, theme, force: .9f, keys: 12);
        return song;
    }
}
