/*
 * Gives a map its wind: Blow adds a WindEffect and hands it two gusts along with its limits for
 * time and radius. Each gust is a node from EffectParts.Single that plays one of the two recipes
 * below and carries its own lifetime. The recipes treat negative z as up, and Gust turns the
 * particles to make that fit.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Gusts of wind in dry places.</summary>
static class Gusts
{
    /// <summary>
    /// Must cover the longest recipe: dust_devil emits for 1.8 seconds and its particles live up to
    /// 1.3, which makes 3.1. Sand_drift needs 3.
    /// </summary>
    const float Seconds = 3.2f;
    /// <summary>
    /// Shared by the puffs of both gusts, so they match.
    /// </summary>
    const uint Sand = 0xe0c898;

    /// <summary>Adds wind to the map to which this node belongs.</summary>
    public static void Blow(Node node) =>
        node.Add<WindEffect>(wind =>
            (wind.m_Wind01, wind.m_Wind02, wind.m_MinTime, wind.m_MaxTime, wind.m_MinRadio, wind.m_MaxRadio) = (
                Gust("dust_devil"),
                Gust("sand_drift"),
                1.5f,
                4,
                2,
                6
            )
        );

    // <see cref="WindEffect"/> rotates a gust so that its y axis is vertical. The particles are rotated back.
    static Node Gust(string recipe)
    {
        // Passing seconds above 0 makes Single add the DelayDestroy that removes the gust.
        var gust = EffectParts.Single(recipe, Seconds);
        // Single gives its child this same name, so Find succeeds. The child is turned and not the
        // root, whose rotation belongs to WindEffect.
        gust.Find(GameConstVal.ParticleName)!.LocalAngles = V(-90, 0, 0);
        return gust;
    }

    /// <summary>
    /// Blows along x and rises slightly. The low alpha of .3 keeps the view clear through some 22
    /// large puffs.
    /// </summary>
    [ParticleEffect("sand_drift")]
    static ParticleEffect Drift =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 16,
            EmissionSeconds = 1.4f,
            LifetimeRange = new(1, 1.6f),
            SpeedRange = new(3, 5),
            Direction = V(1, 0, -.08f),
            Spread = 8,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = 1.2f,
            HasRandomRotation = true,
            SpinSpeed = 60,
            WidthOverLife = new(.8f, 2.2f),
            ColorsOverLife = [Sand],
            AlphasOverLife = [0, .3f, 0],
            SubEffects =
            [
                new()
                {
                    // Streaks at 6 to 8 units a second overtake the puffs at 3 to 5, which makes
                    // the wind look fast.
                    Sprite = ParticleSprite.Line,
                    ParticlesPerSecond = 12,
                    EmissionSeconds = 1.4f,
                    LifetimeRange = new(.6f, 1),
                    SpeedRange = new(6, 8),
                    Direction = V(1, 0, -.1f),
                    Spread = 4,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = 1.4f,
                    WidthOverLife = new(.07f),
                    Stretch = 20,
                    AlphasOverLife = [0, .55f, 0],
                },
            ],
        };

    /// <summary>
    /// The column leans: .3 sideways for each unit up, about 17 degrees. A longer emission or life
    /// needs a higher Seconds, as just .1 is to spare.
    /// </summary>
    [ParticleEffect("dust_devil")]
    static ParticleEffect Devil =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 30,
            EmissionSeconds = 1.8f,
            LifetimeRange = new(.9f, 1.3f),
            SpeedRange = new(2, 3),
            Direction = V(.3f, 0, -1),
            Spread = 12,
            EmitterShape = EmitterShape.Ring,
            EmitterSize = .2f,
            HasRandomRotation = true,
            SpinSpeed = 420,
            WidthOverLife = new(.35f, 1.6f),
            ColorsOverLife = [Sand],
            AlphasOverLife = [0, .4f, 0],
            SubEffects =
            [
                new()
                {
                    // Shards are an emitter of their own and set no Direction, so the lean of the
                    // puffs isn't repeated here.
                    Sprite = ParticleSprite.Shard,
                    ParticlesPerSecond = 8,
                    EmissionSeconds = 1.8f,
                    LifetimeRange = new(.9f, 1.3f),
                    SpeedRange = new(2, 4),
                    Spread = 30,
                    HasRandomRotation = true,
                    SpinSpeed = 600,
                    WidthOverLife = new(.16f),
                    ColorsOverLife = [0xa08048],
                    AlphasOverLife = [1, 1, 0],
                },
            ],
        };
}
