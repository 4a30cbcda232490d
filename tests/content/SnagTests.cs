/*
 * Lets a hero run along a wall with things in front of it, first as they are and then with the
 * shapes that Snags adds. Put enters each shape twice, as an obstacle for Snags to reckon with and
 * as a collider for the physics, so both see the same scene. Run measures how far he gets.
 */
using Vornic.Content;

namespace Vornic.Tests;

/// <summary>Who runs along a wall slides past what stands there, instead of being held until the crowd has him.</summary>
public sealed class SnagTests : IDisposable
{
    const float HeroRadius = .44f;

    readonly Host host = new(new() { Seed = 1 });
    readonly Obstacles obstacles = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The wall's edge lies at y = 0, so the bench, with its middle at .3 and half its height .3,
    /// touches it. A radius above 0 makes a circle, and Half is then unused.
    /// </summary>
    public static TheoryData<string, (Vector2 At, float Turn, Vector2 Half, float Radius)[]> Things =>
        new()
        {
            { "a bench", [(new(0, .3f), 0, new(.7f, .3f), 0)] },
            { "a crate that stands askew", [(new(0, .6f), 6, new(.6f, .6f), 0)] },
            { "a barrel", [(new(0, .6f), 0, default, .6f)] },
            { "a row with a niche", [(new(-1.2f, .5f), 0, new(.4f, .5f), 0), (new(1, .6f), 0, new(.4f, .6f), 0)] },
            { "two steps", [(new(.2f, .35f), 0, new(.5f, .35f), 0), (new(1.3f, .7f), 0, new(.6f, .7f), 0)] },
        };

    [Theory, MemberData(nameof(Things))]
    public void AHeroWhoRunsAlongAWallSlidesPastThings(string _, (Vector2 At, float Turn, Vector2 Half, float Radius)[] things)
    {
        Put(new(0, -2), 0, new(9, 2));
        foreach (var (at, turn, half, radius) in things)
            Put(at, turn, half, radius);
        // He must be held at first, or the second half would prove nothing.
        Assert.True(Run(toward: 1, against: 1) < 1 && Run(toward: -1, against: 1) > -1);
        // Find gives whole sizes, Put takes halves.
        foreach (var (center, turn, size) in new Snags(new(20, 20), obstacles).Find())
            Put(center, turn, size / 2);
        foreach (float against in (ReadOnlySpan<float>)[1, 3])
            Assert.True(Run(toward: 1, against) > 3 && Run(toward: -1, against) < -3);
    }

    void Put(Vector2 at, float turn, Vector2 half, float radius = 0)
    {
        obstacles.Add(at, turn, half, radius);
        var node = new Node("Thing") { Position = new(at, 0), Angles = new(0, 0, turn) };
        if (radius > 0)
            node.Add<CircleCollider>(c => c.Radius = radius);
        else
            node.Add<BoxCollider>(c => c.Size = half * 2);
    }

    /// <summary>Where a hero is after three seconds who runs along the wall and also against it.</summary>
    float Run(int toward, float against)
    {
        // He starts touching the wall, 4 units before the middle. Unhindered, he would cover 5 * 3
        // = 15 units.
        var hero = new Node("Hero") { Position = new(-4 * toward, HeroRadius, 0) };
        var body = hero.Add<Body>();
        hero.Add<CircleCollider>(c => c.Radius = HeroRadius);
        for (int i = 0; i < 90; i++)
        {
            // Set before each step, so that he keeps pushing whatever a collision did to his
            // speed.
            body.Velocity = new Vector2(5 * toward, -against);
            host.Step(1 / 30f);
        }
        float x = hero.Position.X;
        hero.Destroy();
        host.Step(1 / 30f);
        return x;
    }
}
