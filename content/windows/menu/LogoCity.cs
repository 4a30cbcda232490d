/*
 * Paints two pictures of 540 by 1080 units: a street at sunset and a night view over roofs.
 * Painting runs from back to front, so the order of the calls is the order of depth: sky, stars
 * and glow, then rows of houses from far to near, and for the street also ground, rails and lamps.
 * The dice have fixed seeds, so a town comes out the same whenever it is painted.
 */
using static Vornic.Content.Gables;

namespace Vornic.Content;

/// <summary>Paints the old town at sunset, behind the logo and for the picture between two scenes.</summary>
static class LogoCity
{
    const float Wide = 540,
        Middle = Wide / 2;

    /// <summary>The main street with the sun at its end.</summary>
    [Sprite("Menu/Logo/Street", 540, 1080)]
    static void Dusk(Brush b)
    {
        const float horizon = 640,
            sun = 462;
        b.Gradient(0x1a1c38, 0xb8484a, 40, horizon).Box(0, 0, Wide, horizon); // sky
        Stars(b, below: 300);
        b.RadialGradient(Brush.Rgb(0xffb060), Brush.Rgb(0xff6a48, 0), Middle, sun + 30, 400).Dot(Middle, sun + 30, 400);
        // Eleven rays, 19 degrees apart, from -91 to 99. The sun's disc is painted after them and
        // hides the tips where they meet.
        for (int i = -5; i <= 5; i++)
            b.Transformed(Middle, sun, 1, i * 19 + 4, Ray);
        b.Gradient(0xfff6d0, 0xffa850, sun - 140, sun + 160).Dot(Middle, sun, 146);
        Cloud(b, 96, 336, 150, 0xa04a5a);
        Cloud(b, 452, 372, 170, 0xc05c58);
        Cloud(b, 330, 440, 110, 0xf8a868);
        Crow(b, 318, 352, 1.1f, -12);
        Crow(b, 352, 330, .8f, 14);
        Crow(b, 288, 384, .6f, 6);
        Crow(b, 196, 300, .7f, -20);

        ClockTower(b.Ink(0xd0705a), 186, horizon, 250);
        // Three rows, one nearer, darker and larger than the other. In the second and third,
        // `rise` is 0 up to 60 and 165 from the middle, which opens the street: at a distance of
        // 100 the rows give 80, 100 and 0.
        Row(b, new(7), horizon, 0xd0705a, size: .5f, lit: 0, rise: away => 50 + away * .3f);
        Row(b, new(12), horizon, 0x843c54, size: .8f, lit: .08f, rise: away => away < 60 ? 0 : 20 + away * .8f);
        Row(b, new(4), horizon + 6, 0x402646, size: 1.25f, lit: .16f, rise: away => away < 165 ? 0 : away * 1.15f);

        b.Gradient(0x74404c, 0x161828, horizon, 1010).Box(0, horizon, Wide, 440); // ground
        b.Gradient(Brush.Rgb(0xffb060, .7f), Brush.Rgb(0xff8850, 0), horizon, 1060).Polygon(0, 210, horizon, 330, horizon, 700, 1080, -160, 1080); // light on the road
        b.Gradient(Brush.Rgb(0xffe0a0, .55f), Brush.Rgb(0xff9a58, .04f), horizon, 1080);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            b.Polygon(0, Middle + 14 * side, horizon, Middle + 196 * side, 1080, Middle + 206 * side, 1080); // tram rail
            b.Polygon(0, Middle + 60 * side, horizon, Middle + 440 * side, 1080, Middle + 458 * side, 1080); // kerb
        }
        b.Ink(0x241a34).PathLine("M62 452 Q270 540 486 440", 1.6f); // the tram's wire
        StreetLamp(b, 56, 700, lean: 2, side: 1);
        StreetLamp(b, 478, 690, lean: 5, side: -1);
    }

    /// <summary>A warm glow behind dark roofs.</summary>
    [Sprite("Menu/Night", 540, 1080)]
    static void Night(Brush b)
    {
        b.Gradient(0x161b2c, 0x3a2f4c, 0, 700).Box(0, 0, Wide, 1080);
        Stars(b, below: 520);
        b.RadialGradient(Brush.Rgb(0xff9a58, .8f), Brush.Rgb(0xff7a48, 0), Middle, 820, 460).Dot(Middle, 820, 460);
        ClockTower(b.Ink(0x5a3a54), 372, 880, 240);
        Row(b, new(7), 880, 0x5a3a54, size: .6f, lit: 0, rise: _ => 110);
        Row(b, new(3), 940, 0x33294a, size: .9f, lit: .08f, rise: _ => 115);
        Row(b, new(9), 1080, 0x1a1c2e, size: 1.3f, lit: .12f, rise: _ => 165);
    }

    /// <summary>
    /// Drawn upwards from its tip at 0, 0, so that Transformed can turn it about the sun. It is
    /// about 8.6 degrees wide, which leaves gaps between rays 19 degrees apart.
    /// </summary>
    static void Ray(Brush b) => b.RadialGradient(Brush.Rgb(0xffe0a0, .3f), Brush.Rgb(0xffb070, 0), 0, 0, 400).Polygon(0, 0, 0, -30, -400, 30, -400);

    static void Stars(Brush b, int below)
    {
        var dice = new Random(2);
        for (int i = 0; i < 60; i++)
        {
            // A float, because a whole number would make `y / below` 0 and the stars would not
            // fade. With `below` at 300, a star at 150 gets an opacity of .35.
            float y = dice.Next(below);
            b.Ink(0xfff0e0, .7f * (1 - y / below)).Dot(dice.Next((int)Wide), y, .6f + dice.NextSingle() * .8f);
        }
    }

    static void Cloud(Brush b, float x, float y, float length, uint color) =>
        b.Ink(color).Box(x - length / 2, y, length, 11, 6).Box(x - length * .3f, y - 9, length * .45f, 12, 6).Box(x - length * .1f, y + 9, length * .8f, 8, 4);

    static void Crow(Brush b, float x, float y, float size, float turn) =>
        b.Transformed(x, y, size, turn, b => b.Ink(0x402646).Path("M0 0 Q-8 -13 -22 -6 Q-9 -5 -3 4 L0 9 L3 4 Q9 -5 22 -8 Q8 -13 0 0 Z"));

    static void StreetLamp(Brush b, float x, float foot, float lean, int side) =>
        b.Transformed(
            x,
            foot,
            1,
            lean,
            b =>
            {
                float lamp = 38 * side;
                b.RadialGradient(Brush.Rgb(Lamplight, .6f), Brush.Rgb(Lamplight, 0), lamp, -250, 50).Dot(lamp, -250, 50);
                b.Ink(0x241a34).Box(-7, -40, 14, 40, 3).PathLine($"M0 0 V-262 Q0 -290 {lamp / 2} -290 Q{lamp} -290 {lamp} -270", 5); // post
                b.Polygon(1, lamp - 13, -260, lamp, -273, lamp + 13, -260); // hood
                b.Ink(0xffe8b0).Polygon(1, lamp - 9, -259, lamp + 9, -259, lamp + 5, -240, lamp - 5, -240); // glass
            }
        );

    /// <param name="lit">The share of windows with light in them.</param>
    /// <param name="rise">Returns the height of a house at a distance from the middle. 0 leaves a gap.</param>
    static void Row(Brush b, Random dice, float foot, uint color, float size, float lit, Func<float, float> rise)
    {
        // The dice run on from the left side to the right, so the two sides differ. The step of
        // `wide - 1` lets neighbours overlap by one unit, and the last house may reach past the
        // picture's edge.
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            for (float away = 0, wide; away < Middle; away += wide - 1)
            {
                wide = (44 + dice.Next(20)) * size;
                // A gap uses up its width but skips the roll for the height, so a change to `rise`
                // also changes the houses that follow. Sizes are divided by `size` because
                // Transformed multiplies by it again: at .5, a height of 54 becomes 108 plus 0 to
                // 25, which is 54 to 66.5 in the picture.
                if (rise(away + wide / 2) is > 0 and var high)
                    b.Transformed(
                        Middle + (away + wide / 2) * side,
                        foot,
                        size,
                        0,
                        b => House(b, dice, wide / size / 2, high / size + dice.Next(26), color, lit)
                    );
            }
    }
}
