namespace Vornic.Content;

/// <summary>The light of a stage: where the sun comes from as seen on the screen, its colours, the haze, how many windows are lit, and whether the street lamps are on.</summary>
sealed record TimeOfDay(uint Sun, float Strength, uint Sky, uint Haze, Vector3 Toward)
{
    public float HazeFrom { get; init; } = 24;
    public float HazeTo { get; init; } = 50;
    public float Lit { get; init; }

    /// <summary>How strong street lamps are; 0 by day.</summary>
    public float Lamps { get; init; }

    public static readonly TimeOfDay Evening = new(0xffb978, 1.25f, 0x8a92c4, 0xd9a184, new(.62f, -.55f, .62f)) { Lit = .35f, Lamps = 7 },
        WetMorning =
            new(0xdfe6e4, .62f, 0x93aebb, 0x9fb2b8, new(-.3f, -.5f, 1))
            {
                Lit = .3f,
                Lamps = 4,
                HazeFrom = 20,
                HazeTo = 42,
            },
        AutumnNoon = new(0xfff0cc, 1.2f, 0x9fb6cf, 0xc9d3d6, new(-.5f, -.35f, 1)),
        BlueHour = new(0x8fa4e8, .34f, 0x5a74b0, 0x34467c, new(.5f, -.6f, .9f)) { Lit = .75f, Lamps = 11 },
        Fog =
            new(0xf0c8a0, .62f, 0xa79aa8, 0xb3a39f, new(-.7f, .4f, .8f))
            {
                Lit = .5f,
                Lamps = 7,
                HazeFrom = 15,
                HazeTo = 31,
            },
        ClearMorning = new(0xffe4b4, 1.2f, 0x8fc0dc, 0xbcdcE4, new(.7f, -.35f, .8f)),
        HotNoon = new(0xfff6dc, 1.4f, 0x86a8d4, 0xc4d2d8, new(.28f, -.3f, 1)),
        Rain =
            new(0xc8d2dc, .55f, 0x8297aa, 0x7d8f9c, new(-.3f, -.4f, 1))
            {
                Lit = .4f,
                Lamps = 7,
                HazeFrom = 19,
                HazeTo = 40,
            },
        SeaFog =
            new(0xfff0e0, .75f, 0xb4c6cc, 0xc9d4d4, new(.5f, .3f, .9f))
            {
                Lit = .3f,
                Lamps = 4,
                HazeFrom = 14,
                HazeTo = 30,
            },
        Sundown = new(0xffa04e, 1.3f, 0x7a86b4, 0xd98c66, new(-.75f, -.45f, .58f)) { Lit = .4f, Lamps = 4 };
}
