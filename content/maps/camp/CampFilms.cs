/*
 * Draws the three short films of the camp's cinema as numbered sprites and composes the piano
 * music for them. Reel ties a film's pictures and its tune together by name. Chase, Train and
 * Voyage each hand two sky colours and a scene to Shoot, which turns the picture's number into a
 * moment t, calls the scene back and lays the marks of old film over it. The scenes keep no state
 * between pictures, so a picture depends on its number alone. The tunes go through Piano, which
 * sets a four-bar melody over a row of chords.
 */
using Vornic.Content.Sounding;

namespace Vornic.Content;

/// <summary>The three films of the camp's cinema: shadow plays, each with its own music.</summary>
static class CampFilms
{
    const int Pictures = 24,
        Width = 220,
        Height = 130;
    /// <summary>
    /// At 6 pictures a second the 24 pictures last 4 seconds, a quarter of Seconds. The tunes also
    /// last 16 seconds: 48 beats at 180 a minute, 32 at 120 and 24 at 90. Change a tempo or a
    /// number of chords only together with Seconds, or film and music drift apart.
    /// </summary>
    const float PicturesASecond = 6,
        Seconds = 16,
        Ground = 106;
    const uint Ink = 0x241c20;

    public static readonly FilmClip[] All = [Reel("chase"), Reel("train"), Reel("voyage")];

    static FilmClip Reel(string name) => new($"Film/{name}", Pictures, PicturesASecond, Seconds, $"Bgm_film_{name}");

    /// <summary>A zombie follows a man to the right, and runs back with a dog behind him.</summary>
    [Sprite("Film/chase/*", Width, Height)]
    static void Chase(Brush b) =>
        Shoot(
            b,
            0xf8e8bc,
            0xd8b070,
            t =>
            {
                b.Ink(0xa07c50);
                for (int i = 0; i < 6; i++)
                    b.Box(i * 40 - 6, 44 + i * 7 % 3 * 12, 34, 70);
                b.Ink(Ink).Box(0, Ground, Width, 30);
                // Each half of the film is one crossing, in which way runs from 14 towards 274.
                // The step repeats every four pictures. The .8 shifts it to about .72, .70, -.72,
                // -.70; without it every second picture would have a step of 0, with the legs
                // together.
                float way = t % .5f * 2 * (Width + 40) + 14,
                    step = MathF.Sin(t * Pictures * MathF.PI / 2 + .8f);
                if (t < .5f)
                {
                    Runner(b, way, 1, step, dead: false);
                    Runner(b, way - 62, 1, -step, dead: true);
                    return;
                }
                // On the way back everyone moves left, so the dog behind the zombie is 56 to his
                // right.
                float dog = Width - way + 56;
                Runner(b, Width - way, -1, step, dead: true);
                b.Ink(Ink).Oval(dog, Ground - 14, 14, 7).Oval(dog - 16, Ground - 22, 9, 6).Line(4, dog + 12, Ground - 16, dog + 20, Ground - 28);
                b.Line(4, dog - 9 + step * 7, Ground, dog - 8, Ground - 12, dog + 8, Ground - 12, dog + 9 - step * 7, Ground);
            }
        );

    /// <summary>
    /// The way is 1 for right and -1 for left and mirrors the body's lean. The step, from -1 to 1,
    /// swings the limbs; a negated step puts a second runner in the opposite stride.
    /// </summary>
    static void Runner(Brush b, float x, int way, float step, bool dead)
    {
        float hip = Ground - 24,
            lean = x + 7 * way;
        b.Ink(dead ? 0x2f5a2c : Ink)
            .Line(7, x - step * 15, Ground - 2, x, hip, x + step * 15, Ground - 2)
            .Line(12, x, hip, lean, hip - 20)
            .Dot(lean + 3 * way, hip - 34, 10);
        // The dead stretch both arms forward in one line, and the living swing them and wear a
        // hat. The hat is centred on lean + 3, where the head is when way is 1, the only direction
        // in which a living runner is drawn.
        if (dead)
            b.Line(5, lean, hip - 19, lean + 24 * way, hip - 21 + step * 3);
        else
            b.Line(5, lean - step * 14, hip - 8, lean, hip - 19, lean + step * 14, hip - 10).Box(lean - 12, hip - 43, 30, 4).Box(lean - 5, hip - 54, 16, 12);
    }

    /// <summary>A night train in moonlight.</summary>
    [Sprite("Film/train/*", Width, Height)]
    static void Train(Brush b) =>
        Shoot(
            b,
            0x9ab4e8,
            0xe4ecfa,
            t =>
            {
                b.Ink(0xffffff).Dot(176, 28, 15).Ink(0x64769c);
                // The hills stand 110 apart and move 110 to the left during the film, so at the
                // end each has reached its neighbour's place and the loop closes without a jump.
                for (int i = 0; i < 4; i++)
                    b.Polygon(6, (i - t) * 110 - 70, Ground, (i - t) * 110, 46, (i - t) * 110 + 70, Ground);
                // Equals the picture's number modulo 2, so the train shakes by one pixel from
                // picture to picture.
                float bump = t * Pictures % 2,
                    y = Ground - 38 + bump;
                b.Ink(0xffffff, .85f);
                // Four times a film the fraction t * 4 % 1 runs from 0 to 1, and each puff drifts
                // and grows into the next one's place. The last vanishes as a new one leaves the
                // chimney.
                for (int i = 0; i < 4; i++)
                    b.Dot(158 - (i + t * 4 % 1) * 26, y - 22 - (i + t * 4 % 1) * 7, 6 + (i + t * 4 % 1) * 2.5f);
                b.Ink(Ink)
                    .Box(0, Ground, Width, 30)
                    .Box(118, y + 8, 56, 22, 8)
                    .Box(100, y - 6, 26, 36, 3)
                    .Box(154, y - 10, 10, 20)
                    .Box(34, y, 58, 30, 3)
                    .Box(-32, y, 58, 30, 3);
                foreach (float x in (float[])[14, 46, 80, 112, 138, 162])
                    b.Ink(Ink).Dot(x, Ground - 7, 8).Ink(0xe4ecfa).Dot(x + 4 * MathF.Cos(t * 25), Ground - 7 + 4 * MathF.Sin(t * 25), 1.6f);
                foreach (float x in (float[])[6, 41, 57, 73, 107])
                    b.Ink(0xffe08a).Box(x, y + 4, 11, 10, 2);
            }
        );

    /// <summary>A boat sails into the sunset and meets a whale.</summary>
    [Sprite("Film/voyage/*", Width, Height)]
    static void Voyage(Brush b) =>
        Shoot(
            b,
            0xf08a7a,
            0xffe6a0,
            t =>
            {
                float swell = MathF.Sin(t * MathF.Tau * 2),
                    leap = MathF.Sin(t * MathF.PI);
                b.Ink(0xfff8dc).Dot(150, 84, 34).Ink(Ink);
                b.Transformed(
                    76,
                    90 + swell * 2,
                    1,
                    swell * 7,
                    b => b.Polygon(3, -32, -8, 34, -8, 22, 8, -24, 8).Polygon(2, -2, -12, -2, -62, 28, -12).Polygon(2, -6, -12, -6, -52, -28, -12)
                );
                // The whale moves from x 200 to 140 and rises from y 128 to 66 at t = .5, then
                // sinks again. The sea is painted after it and the boat, and so hides whatever is
                // below the surface.
                b.Transformed(
                    200 - t * 60,
                    128 - leap * 62,
                    1,
                    60 - t * 120,
                    b => b.Oval(0, 0, 22, 11).Polygon(2, 16, 0, 36, -12, 32, 0, 36, 12).Ink(0xffffff).Dot(-13, -2, 2)
                );
                for (int row = 0; row < 2; row++)
                {
                    b.Ink(row == 0 ? 0x5a4a7au : 0x342c52u).Box(0, 100 + row * 16, Width, 40);
                    // The rows drift in opposite directions, by 2 and 3 whole wave lengths of 28,
                    // so both close the loop. Starting at -1 keeps the left edge filled while a
                    // row moves right.
                    for (int i = -1; i < 9; i++)
                        b.Oval((i + (row == 0 ? t * 2 % 1 : 1 - t * 3 % 1)) * 28, 101 + row * 16, 16, 7);
                }
            }
        );

    /// <summary>Paints one picture of a film: the sky, the scene at this moment, and the scratches of old film.</summary>
    static void Shoot(Brush b, uint top, uint low, Action<float> scene)
    {
        // The part of the sprite's name that stands for the asterisk must be a whole number, or
        // Parse throws. Numbers 0 to 23 give the scene a t from 0 to just below 1.
        int number = int.Parse(b.WildcardMatch);
        b.Gradient(top, low, 0, Ground).Box(0, 0, Width, Height);
        scene(number / (float)Pictures);
        // The remainders make the scratch and the speck jump about, yet stay the same for a given
        // picture: number 3 has its scratch at 291 % 220 = 71.
        b.Ink(0xffffff, .3f).Box(number * 97 % Width, 0, 1, Height).Ink(Ink, .4f).Dot(number * 53 % Width, number * 31 % Height, 1.5f);
        // The dark edges come last, so that they shade the scene and the scratches too.
        b.RadialGradient(Brush.Rgb(Ink, 0), Brush.Rgb(Ink, .4f), Width / 2, Height / 2, Width * .75f).Box(0, 0, Width, Height);
    }

    // ---- piano music ----

    [Sound("Bgm_film_chase")]
    static Song ChaseTune() =>
        Piano(
            180,
            ["c", "c", "g7", "g7", "am", "c", "g", "g7", "c", "c7", "g7", "g7"],
            "e5 d#5 e5 c6 - e5 c6 - | g5 f#5 g5 e6 - c6 g5 e5 | d5 c#5 d5 b5 - d5 b5 - | f5 g5 a5 b5 d6 b5 g5 f5"
        );

    [Sound("Bgm_film_train")]
    static Song TrainTune() =>
        Piano(
            120,
            ["am", "am", "dm", "e7", "am", "am", "dm", "e7"],
            "a4 - c5 e5 a5 - - - | g5 e5 c5 e5 a4 - - - | d5 - f5 a5 d6 - a5 f5 | e5 - g#5 b5 e5 - - -"
        );

    [Sound("Bgm_film_voyage")]
    static Song VoyageTune() =>
        Piano(90, ["f", "dm", "gm", "c7", "f", "dm"], "c5 - f5 - a5 - - g5 | f5 - - - d5 - - - | d5 - g5 - a#5 - - a5 | g5 - - - e5 - - -");

    /// <summary>Each chord lasts a bar, with an accompaniment in the left hand. The tune of four bars is repeated as often as it fits.</summary>
    static Song Piano(float tempo, string[] chords, string tune)
    {
        var song = new Song
        {
            BeatsPerMinute = tempo,
            LengthInBeats = chords.Length * 4,
            ReverbSeconds = 1.2f,
        };
        var (left, right) = (song.AddInstrument(-7, .2f, Struck.Piano()), song.AddInstrument(0, .25f, Struck.Piano()));
        string[] bars = tune.Split('|');
        foreach (var (bar, chord) in chords.Index())
        {
            left.Ground(bar * 4, chord, "1-......5-......", lowest: "e2");
            // The chord is struck on the second and fourth beats, between the bass notes, which
            // start the two halves of the bar.
            left.Hold(bar * 4 + 1, .4f, chord);
            left.Hold(bar * 4 + 3, .4f, chord);
            // The remainder starts the tune again after its last bar: 12 chords play four bars
            // three times, while the 6 chords of the voyage play them once and then the first two
            // again.
            right.AddMelody(bar * 4, bars[bar % bars.Length]);
        }
        return song;
    }
}
