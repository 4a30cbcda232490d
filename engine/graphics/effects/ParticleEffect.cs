using System.Reflection;

namespace Vornic.Engine;

/// <summary>Marks a static method or property that returns a <see cref="ParticleEffect"/>, and registers the effect under this name.</summary>
[AttributeUsage(AttributeTargets.Method | AttributeTargets.Property, AllowMultiple = true)]
public sealed class ParticleEffectAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}

public enum ParticleSprite
{
    Dot,
    SoftDot,
    Spark,
    Smoke,
    Ring,
    Star,
    Splatter,
    Shard,
    Flame,
    Square,
    Line,
}

public enum EmitterShape
{
    Point,
    Box,
    Disc,
    Cone,
    Ring,
    Line,
}

/// <summary>Describes a particle effect: how particles are emitted, move and fade. Directions are in the node's local space, where −z is up.</summary>
[OutlivesHost]
public sealed record ParticleEffect
{
    public ParticleSprite Sprite { get; init; } = ParticleSprite.SoftDot;

    /// <summary>The number of particles that are emitted at once when the effect starts.</summary>
    public int BurstCount { get; init; }

    /// <summary>How many particles are emitted per second, during <see cref="EmissionSeconds"/>, or for ever if the effect <see cref="Loops"/>.</summary>
    public float ParticlesPerSecond { get; init; }

    /// <summary>How many seconds the effect emits particles; for one that loops, the length of a loop.</summary>
    public float EmissionSeconds { get; init; }

    /// <summary>Whether the effect emits particles until it is stopped. Its burst comes only once.</summary>
    public bool Loops { get; init; }

    /// <summary>How many seconds a particle lives, at least and at most.</summary>
    public Vector2 LifetimeRange { get; init; } = new(.4f, .7f);

    /// <summary>How fast a particle starts, at least and at most, in units per second.</summary>
    public Vector2 SpeedRange { get; init; } = new(1, 2);

    /// <summary>Particles start at random points of this shape.</summary>
    public EmitterShape EmitterShape { get; init; }

    /// <summary>The radius of the emitter's shape, half the width of a box, or the length of a line.</summary>
    public float EmitterSize { get; init; } = .1f;

    /// <summary>The direction in which particles start to fly.</summary>
    public Vector3 Direction { get; init; } = -Vector3.UnitZ;

    /// <summary>By how many degrees the particles may differ from the <see cref="Direction"/>. With 180 they fly in all directions, or from a ring straight outward.</summary>
    public float Spread { get; init; } = 180;

    /// <summary>The particles' acceleration toward the ground, in units per second squared. Below 0 they rise.</summary>
    public float Gravity { get; init; }

    /// <summary>Air resistance. With 1 a particle loses about two thirds of its speed in a second, with 3 nearly all.</summary>
    public float Drag { get; init; }

    /// <summary>A particle's average width in units, at its start and its end.</summary>
    public Vector2 WidthOverLife { get; init; } = new(.2f, .05f);

    /// <summary>A particle's length divided by its width. Stretched particles point in their direction of flight.</summary>
    public float Stretch { get; init; } = 1;

    /// <summary>How fast a particle rotates, in degrees per second.</summary>
    public float SpinSpeed { get; init; }

    /// <summary>The colours that a particle takes one after another during its life.</summary>
    public uint[] ColorsOverLife { get; init; } = [0xffffff];

    /// <summary>The alpha values that a particle takes one after another during its life.</summary>
    public float[] AlphasOverLife { get; init; } = [1, 0];

    /// <summary>Whether the particles glow: their colour is added to what is behind them, which is dimmed by up to a third.</summary>
    public bool Additive { get; init; }

    /// <summary>Whether the particles lie on the ground. Otherwise they face the camera.</summary>
    public bool FlatOnGround { get; init; }

    /// <summary>Whether particles start with a random rotation. Round ones don't need it.</summary>
    public bool HasRandomRotation { get; init; }

    /// <summary>Whether some of the particles leave a stain where they land, in their last colour.</summary>
    public bool LeavesStains { get; init; }
    public float StainSeconds { get; init; } = 20;

    /// <summary>Whether the particles move with the node. Otherwise they stay where they were emitted.</summary>
    public bool MovesWithNode { get; init; }

    /// <summary>Other effects that play together with this one.</summary>
    public ParticleEffect[] SubEffects { get; init; } = [];

    /// <summary>Seconds until no particle is left, or for a looping effect the length of one loop.</summary>
    internal float Duration =>
        SubEffects.Aggregate(Loops ? MathF.Max(EmissionSeconds, .1f) : EmissionSeconds + LifetimeRange.Y, (longest, r) => MathF.Max(longest, r.Duration));

    static readonly Dictionary<string, ParticleEffect> effectsByName = new(StringComparer.OrdinalIgnoreCase);
    static readonly NameRegistry registeredNames = new("particle effect");

    public static ParticleEffect? Find(string name) => effectsByName.GetValueOrDefault(name);

    public static IEnumerable<string> Names => effectsByName.Keys.Order(StringComparer.OrdinalIgnoreCase);

    public static void RegisterAll(Assembly assembly)
    {
        const BindingFlags any = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var (method, mark) in AttributedMethods.Find<ParticleEffectAttribute>(assembly))
            Register(mark.Name, method.Invoke(null, null), method);
        foreach (var property in assembly.GetTypes().SelectMany(type => type.GetProperties(any)))
        foreach (var mark in property.GetCustomAttributes<ParticleEffectAttribute>())
            Register(mark.Name, property.GetValue(null), property);
    }

    static void Register(string name, object? effect, MemberInfo owner)
    {
        registeredNames.Add(name, owner);
        effectsByName[name] = (ParticleEffect)effect!;
    }
}
