namespace Vornic.Content;

/// <summary>The positions of things in the camp. The code shows construction dust at the same places.</summary>
static class CampPlan
{
    public static readonly Vector2 Fire = new(0, 2.46f),
        Hall = new(-8.2f, 9.2f),
        WestHouse = new(-6.2f, -14.4f),
        EastHouse = new(6.4f, -14.4f),
        Garden = new(-4.9f, -23);
    public static readonly Vector2 Cinema = new(8.4f, 7.6f),
        Slide = new(-5.7f, -28.4f),
        RobotArm = new(8.6f, -19.7f),
        Stall = new(4.8f, -24.2f),
        Pot = new(4.8f, -28.2f);
    public static readonly Vector2 Billboard = new(-10.6f, -3),
        Noticeboard = new(11.4f, -6.6f),
        Van = new(-6.2f, -33),
        Gate = new(1.1f, 12.6f);

    /// <summary>The two halves of the wall, each from the north gate to the south gate.</summary>
    public static readonly Vector2[] WestWall =
    [
        new(-2.2f, 15.8f),
        new(-12.8f, 14.8f),
        new(-14, 0),
        new(-12.8f, -8),
        new(-12.5f, -21.8f),
        new(-11.4f, -35),
        new(-2.4f, -35.6f),
    ];
    public static readonly Vector2[] EastWall =
    [
        new(4.4f, 16.4f),
        new(14.2f, 16),
        new(14.34f, 5),
        new(15.2f, -2.45f),
        new(13.48f, -24.2f),
        new(11.27f, -36.56f),
        new(2.4f, -36),
    ];

    public static IEnumerable<(Vector2 From, Vector2 To)> WallStretches => WestWall.Zip(WestWall.Skip(1)).Concat(EastWall.Zip(EastWall.Skip(1)));

    /// <summary>Eight places around the fire, starting on the far side.</summary>
    public static IEnumerable<Vector2> FireRing(float radius) =>
        ((int[])[0, 2, 6, 1, 7, 3, 5, 4]).Select(eighth => Fire + Vector2.Transform(new(0, radius), Matrix3x2.CreateRotation(eighth * MathF.Tau / 8)));

    /// <summary>Two rows of four seats in front of the screen, from the middle outwards.</summary>
    public static IEnumerable<Vector2> CinemaSeats =>
        ((float[])[3.6f, 5.6f]).SelectMany(back => ((float[])[-.85f, .85f, -2.55f, 2.55f]).Select(x => Cinema + new Vector2(x, -back)));

    public static float Heading(Vector2 way) => float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y));
}
