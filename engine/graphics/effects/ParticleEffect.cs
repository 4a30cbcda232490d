using System.Reflection;

namespace Vornic.Engine;

/// <summary>On a static method or property that returns a <see cref="ParticleEffect"/>: registers it as a particle effect.</summary>
[AttributeUsage(AttributeTargets.Method | AttributeTargets.Property, AllowMultiple = true)]
public sealed class ParticleEffectAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}

public enum ParticleSprite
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

public enum EmitterShape
{
    Point,
    Sphere,
    Disc,
    Cone,
    Ring,
    Line,
}

/// <summary>How particles are born, fly and fade. Directions are the node's own: z is up out of the ground at −z, so "away" is −z.</summary>
public sealed record ParticleEffect
{
    public ParticleSprite Sprite { get; init; } = ParticleSprite.Soft;

    /// <summary>So many at once…</summary>
    public int Burst { get; init; }

    /// <summary>…and so many a second for <see cref="Seconds"/>, or for ever.</summary>
    public float Rate { get; init; }
    public float Seconds { get; init; }
    public bool Loops { get; init; }

    /// <summary>Seconds that one lives, least and most.</summary>
    public Vector2 Lifetime { get; init; } = new(.4f, .7f);
    public Vector2 Speed { get; init; } = new(1, 2);

    /// <summary>Where they are born, in a shape of this size.</summary>
    public EmitterShape EmitterShape { get; init; }
    public float EmitterSize { get; init; } = .1f;

    /// <summary>The way they fly in the node's space, and how far from it they stray, in degrees.</summary>
    public Vector3 Direction { get; init; } = -Vector3.UnitZ;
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
    public bool Additive { get; init; }

    /// <summary>Lies on the ground in place of facing the camera.</summary>
    public bool FlatOnGround { get; init; }

    /// <summary>Born at any angle; needless for round ones.</summary>
    public bool RandomRotation { get; init; }

    /// <summary>Where they land some leave a stain of their last colour.</summary>
    public bool Stains { get; init; }
    public float StainSeconds { get; init; } = 20;

    /// <summary>Particles go along with the node.</summary>
    public bool LocalSpace { get; init; }

    /// <summary>Others that play with it.</summary>
    public ParticleEffect[] SubEffects { get; init; } = [];

    /// <summary>From the start until nothing is left; of a looping stream, one loop.</summary>
    internal float Duration => SubEffects.Aggregate(Loops ? MathF.Max(Seconds, .1f) : Seconds + Lifetime.Y, (longest, r) => MathF.Max(longest, r.Duration));

    static readonly Dictionary<string, ParticleEffect> all = new(StringComparer.OrdinalIgnoreCase);
    static readonly NameRegistry registered = new("particle recipe");

    public static ParticleEffect? Find(string name) => all.GetValueOrDefault(name);

    public static IEnumerable<string> Names => all.Keys.Order(StringComparer.OrdinalIgnoreCase);

    public static void AddAll(Assembly assembly)
    {
        const BindingFlags any = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var (method, mark) in AttributedMethods.Find<ParticleEffectAttribute>(assembly))
            Add(mark.Name, method.Invoke(null, null), method);
        foreach (var property in assembly.GetTypes().SelectMany(type => type.GetProperties(any)))
        foreach (var mark in property.GetCustomAttributes<ParticleEffectAttribute>())
            Add(mark.Name, property.GetValue(null), property);
    }

    static void Add(string name, object? recipe, MemberInfo owner)
    {
        registered.Add(name, owner);
        all[name] = (ParticleEffect)recipe!;
    }
}
