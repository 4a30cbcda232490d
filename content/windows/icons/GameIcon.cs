namespace Vornic.Content;

/// <summary>
/// The icon of the game's window: a zombie in front of the sun, in the crosshair of the logo. It has few, large shapes because title bars show
/// it only 16 pixels wide.
/// </summary>
public static class GameIcon
{
    public const string Name = "Menu/GameIcon";
    const uint Night = 0x1e182e;

    [Sprite(Name)]
    static void Paint(Brush b)
    {
        b.Ink(Night).Box(0, 0, 128, 128, 28); // rim
        b.Clipped(4, 4, 120, 120, 24, Scene);
    }

    static void Scene(Brush b)
    {
        b.Gradient(0x2a2448, 0x8a3c4a, 0, 128).Box(0, 0, 128, 128); // sky
        b.Gradient(0xfff0c0, 0xffa850, 24, 104).Dot(64, 64, 44); // sun
        b.Ink(Night).Oval(64, 99, 28, 13); // shoulders
        b.Transformed(64, 64, 1, 9, Head);
        b.Outlined(2.5f, Sight, Night);
    }

    static void Head(Brush b)
    {
        b.Ink(Night).Oval(0, -2, 24, 23).Box(-15, 8, 30, 20, 7); // skull and jaw
        b.Ink(0xffe060).Oval(-10, -1, 7, 6.5f).Oval(11, 0, 5.5f, 5); // eyes
        b.Ink(0xffe0b0).Box(-8, 14, 4, 6, 1).Box(-2, 14, 4, 4, 1).Box(4, 14, 4, 7, 1); // teeth
    }

    static void Sight(Brush b)
    {
        b.Gradient(0xff8a5a, 0xe0402c, 10, 118).Ring(64, 64, 45, 10);
        for (int i = 0; i < 4; i++)
            b.Transformed(64, 64, 1, i * 90, b => b.Box(-4.5f, -57, 9, 24, 3));
    }
}
