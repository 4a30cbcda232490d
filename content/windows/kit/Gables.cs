namespace Vornic.Content;

/// <summary>The old town's buildings as outlines against the sky.</summary>
static class Gables
{
    public const uint Lamplight = 0xffc870;

    /// <summary>The town hall's tower, in the brush's present colour.</summary>
    public static void ClockTower(Brush b, float x, float foot, float high)
    {
        float top = foot - high;
        b.Box(x - 13, top + 50, 26, high - 50).Box(x - 17, top + 48, 34, 5).Box(x - 17, top + 84, 34, 4); // shaft and cornices
        b.Polygon(0, x - 14, top + 50, x - 4, top + 26, x, top - 8, x + 4, top + 26, x + 14, top + 50); // spire
        b.Ink(Lamplight).Dot(x, top + 68, 8); // face
        b.Ink(0x843c54).Line(1.4f, x, top + 62, x, top + 68, x + 4, top + 70); // hands
    }

    /// <summary>A house with its base at (0, 0) and one of four roofs.</summary>
    /// <param name="lit">The share of windows with light in them.</param>
    public static void House(Brush b, Random dice, float half, float high, uint color, float lit)
    {
        float eaves = -high;
        b.Ink(color).Box(-half, eaves, half * 2, high + 2);
        switch (dice.Next(4))
        {
            case 0: // a steep roof and its chimney
                b.Polygon(0, -half - 3, eaves + 1, 0, eaves - half * 1.2f, half + 3, eaves + 1).Box(half * .4f, eaves - half * 1.1f, 7, half);
                break;
            case 1: // a stepped gable
                for (int step = 1; step <= 3; step++)
                    b.Box(-half + step * half / 4, eaves - step * 9, half * 2 - step * half / 2, 10);
                break;
            case 2: // a mansard with an aerial
                b.Polygon(0, -half - 2, eaves + 1, -half + 7, eaves - 16, half - 7, eaves - 16, half + 2, eaves + 1);
                b.Line(1.3f, 4, eaves, 6, eaves - 42).Line(1.3f, -4, eaves - 35, 15, eaves - 38).Line(1.3f, -1, eaves - 28, 12, eaves - 30);
                break;
            default: // burnt down to the rafters
                b.Polygon(0, -half, eaves + 1, -half, eaves - 24, -half + 9, eaves - 19, -half + 13, eaves - 8, 2, eaves - 11, 8, eaves + 1);
                b.Line(2.4f, half - 3, eaves, 0, eaves - 30).Line(2.4f, half - 14, eaves, -6, eaves - 18);
                break;
        }
        for (float y = eaves + 9; y < -24; y += 24)
        for (int bay = -1; bay <= 1; bay++)
            (dice.NextSingle() < lit ? b.Ink(Lamplight) : b.Ink(Brush.Shade(color, -.16f))).Box(bay * half * .58f - 3.5f, y, 7, 12, 1.5f); // window
    }
}
