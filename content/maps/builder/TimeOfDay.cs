namespace Vornic.Content;

/// <summary>
/// The light of a stage: the direction of the sun on the screen, the colours, the haze, the share of lit windows, and the street lamps.
/// </summary>
sealed record TimeOfDay(uint Sun, float Strength, uint Sky, uint Haze, Vector3 Toward)
{
    /// <summary>The distance behind the hero at which the haze begins, and the one at which it hides everything.</summary>
    public float HazeFrom { get; init; } = 4;
    public float HazeTo { get; init; } = 40;
    public float Lit { get; init; }

    /// <summary>The brightness of street lamps. 0 by day.</summary>
    public float Lamps { get; init; }

    /// <summary>Adds the sun to a map.</summary>
    public void Shine(Node map) =>
        new Node("Sun", map) { LocalRotation = Rotations.LookAlong(Toward, Vector3.UnitY) }.Add<Sun>(s =>
            (s.Color, s.Strength, s.SkyColor, s.FogColor, s.FogStart, s.FogEnd, s.ShadowAreaWidth) = (
                Sun,
                Strength,
                Sky,
                Haze,
                Cameras.Distance + HazeFrom,
                Cameras.Distance + HazeTo,
                35
            )
        );

    public static readonly TimeOfDay Evening = new(0xffdcb4, .92f, 0x7c8cbc, 0x9a7c84, new(.62f, -.55f, .62f)) { Lit = .35f, Lamps = 7 },
        WetMorning =
            new(0xeef0e6, .72f, 0x7a94a8, 0x566c78, new(-.3f, -.5f, 1))
            {
                Lit = .3f,
                Lamps = 4,
                HazeFrom = 2,
                HazeTo = 30,
            },
        AutumnNoon = new(0xfff0d4, .95f, 0x92aac8, 0x98a4ac, new(-.5f, -.35f, 1)),
        BlueHour = new(0xb4c4f0, .62f, 0x6a80b4, 0x2a3864, new(.5f, -.6f, .9f)) { Lit = .75f, Lamps = 11 },
        Fog =
            new(0xf0e2c8, .7f, 0x8e9aa4, 0x68726e, new(-.7f, .4f, .8f))
            {
                Lit = .5f,
                Lamps = 7,
                HazeFrom = 0,
                HazeTo = 22,
            },
        ClearMorning = new(0xffecc8, .95f, 0x86b2d0, 0x84aab8, new(.7f, -.35f, .8f)),
        HotNoon = new(0xfff0cc, 1.05f, 0x809cc4, 0xa8a494, new(.28f, -.3f, 1)),
        Rain =
            new(0xd0e0e0, .68f, 0x7894a0, 0x445a62, new(-.3f, -.4f, 1))
            {
                Lit = .4f,
                Lamps = 7,
                HazeFrom = 2,
                HazeTo = 28,
            },
        SeaFog =
            new(0xfff0e0, .7f, 0x9cb2bc, 0x8a9ea4, new(.5f, .3f, .9f))
            {
                Lit = .3f,
                Lamps = 4,
                HazeFrom = 0,
                HazeTo = 22,
            },
        Moonlight = new(0xa8c8e8, .66f, 0x5c7ca8, 0x1c2c4c, new(-.5f, -.5f, .9f)) { Lit = .5f, Lamps = 10 },
        RedDawn = new(0xffe0d0, .88f, 0x8c7cac, 0x6a3048, new(.75f, -.4f, .6f)) { Lit = .15f, Lamps = 4 },
        Sundown = new(0xffd6ac, 1.08f, 0x7a80bc, 0x8a5c70, new(-.75f, -.45f, .58f)) { Lit = .4f, Lamps = 4 };
}
