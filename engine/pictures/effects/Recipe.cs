using System.Reflection;

namespace Vornic.Engine;

/// <summary>On a static method or property that returns a <see cref="Recipe"/>: registers it as a particle effect.</summary>
[AttributeUsage(AttributeTargets.Method | AttributeTargets.Property, AllowMultiple = true)]
public sealed class RecipeAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}

public enum Grain
{
    Dot,
    Soft,
    Spark,
    Smoke,
    Ring,
    Star,
    Drop,
    Shard,
    Flame,
    Square,
    Line,
}

public enum From
{
    Point,
    Ball,
    Disc,
    Cone,
    Ring,
    Line,
}

/// <summary>How particles are born, fly and fade. Directions are the node's own: z is up out of the ground at −z, so "away" is −z.</summary>
public sealed record Recipe
{
    public Grain Grain { get; init; } = Grain.Soft;

    /// <summary>So many at once…</summary>
    public int Burst { get; init; }

    /// <summary>…and so many a second for <see cref="Seconds"/>, or for ever.</summary>
    public float Rate { get; init; }
    public float Seconds { get; init; }
    public bool Loops { get; init; }

    /// <summary>Seconds that one lives, least and most.</summary>
    public Vector2 Life { get; init; } = new(.4f, .7f);
    public Vector2 Speed { get; init; } = new(1, 2);

    /// <summary>Where they are born, in a shape of this size.</summary>
    public From From { get; init; }
    public float Size { get; init; } = .1f;

    /// <summary>The way they fly in the node's space, and how far from it they stray, in degrees.</summary>
    public Vector3 Toward { get; init; } = -Vector3.UnitZ;
    public float Spread { get; init; } = 180;

    /// <summary>Units a second squared toward the ground; below 0 they rise.</summary>
    public float Gravity { get; init; }

    /// <summary>The share of speed that is lost in a second.</summary>
    public float Drag { get; init; }

    /// <summary>Width when born and at the end, in units.</summary>
    public Vector2 Width { get; init; } = new(.2f, .05f);

    /// <summary>Length over width; long ones lie along their flight.</summary>
    public float Stretch { get; init; } = 1;

    /// <summary>Degrees a second.</summary>
    public float Spin { get; init; }

    /// <summary>Colours over its life, and how solid each is.</summary>
    public uint[] Colors { get; init; } = [0xffffff];
    public float[] Alphas { get; init; } = [1, 0];

    /// <summary>Adds its light to what is behind it.</summary>
    public bool Glows { get; init; }

    /// <summary>Lies on the ground in place of facing the camera.</summary>
    public bool Lies { get; init; }

    /// <summary>Born at any angle; needless for round ones.</summary>
    public bool Turns { get; init; }

    /// <summary>Where they land some leave a stain of their last colour.</summary>
    public bool Stains { get; init; }
    public float StainSeconds { get; init; } = 20;

    /// <summary>Particles go along with the node.</summary>
    public bool Follows { get; init; }

    /// <summary>Others that play with it.</summary>
    public Recipe[] With { get; init; } = [];

    /// <summary>From the start until nothing is left; of a looping stream, one loop.</summary>
    internal float Duration => With.Aggregate(Loops ? MathF.Max(Seconds, .1f) : Seconds + Life.Y, (longest, r) => MathF.Max(longest, r.Duration));

    static readonly Dictionary<string, Recipe> all = new(StringComparer.OrdinalIgnoreCase);
    static readonly Claims claims = new("particle recipe");

    public static Recipe? Find(string name) => all.GetValueOrDefault(name);

    public static IEnumerable<string> Names => all.Keys.Order(StringComparer.OrdinalIgnoreCase);

    public static void AddAll(Assembly assembly)
    {
        const BindingFlags any = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var (method, mark) in Marked.Methods<RecipeAttribute>(assembly))
            Add(mark.Name, method.Invoke(null, null), method);
        foreach (var property in assembly.GetTypes().SelectMany(type => type.GetProperties(any)))
        foreach (var mark in property.GetCustomAttributes<RecipeAttribute>())
            Add(mark.Name, property.GetValue(null), property);
    }

    static void Add(string name, object? recipe, MemberInfo owner)
    {
        claims.Add(name, owner);
        all[name] = (Recipe)recipe!;
    }
}
