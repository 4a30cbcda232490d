/*
 * Describes the bits that fly off when something is hit: blood, sparks, dust, ice and electricity.
 * Each property builds a new ParticleEffect on every access, and its attribute gives the name by
 * which other code asks for it; Hits uses "blood_green", "ice" and "electric", and HeroEffects
 * uses "dust". Heavy bits have a strong gravity, while smoke and glows have none and only spread
 * and fade.
 */
using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>Splashes and splinters of hits.</summary>
static class Splashes
{
    /// <summary>
    /// Nine drops fall under gravity and leave stains for 9 seconds, far longer than the drops
    /// themselves live, .8 s at most.
    /// </summary>
    [ParticleEffect("blood")]
    static ParticleEffect Blood =>
        new()
        {
            Sprite = ParticleSprite.Dot,
            BurstCount = 9,
            LifetimeRange = new(.5f, .8f),
            SpeedRange = new(1.5f, 4.5f),
            Spread = 75,
            Gravity = 15,
            WidthOverLife = new(.16f, .10f),
            ColorsOverLife = [0xd02a20, 0x741512],
            AlphasOverLife = [1],
            LeavesStains = true,
            StainSeconds = 9,
            SubEffects =
            [
                new()
                {
                    // A quick red haze that hides the moment at which the separate drops appear.
                    Sprite = ParticleSprite.Smoke,
                    BurstCount = 2,
                    LifetimeRange = new(.15f, .25f),
                    SpeedRange = new(.3f, 1),
                    WidthOverLife = new(.3f, .7f),
                    HasRandomRotation = true,
                    ColorsOverLife = [0xc02820, 0x7a1512],
                    AlphasOverLife = [.85f, 0],
                },
            ],
        };

    /// <summary>
    /// Takes motion, gravity and stains from Blood. The haze needs its colours set again, since
    /// "with" on the outer effect doesn't reach into SubEffects. The index 0 relies on the haze
    /// being first in Blood's list; any entry added after it would be missing here.
    /// </summary>
    [ParticleEffect("blood_green")]
    static ParticleEffect GreenBlood =>
        Blood with
        {
            ColorsOverLife = [0x9fd43a, 0x4f8a1e],
            SubEffects = [Blood.SubEffects[0] with { ColorsOverLife = [0x9fd43a, 0x4f8a1e] }],
        };

    [ParticleEffect("sparks")]
    static ParticleEffect Sparks =>
        new()
        {
            Sprite = ParticleSprite.Spark,
            BurstCount = 10,
            LifetimeRange = new(.15f, .35f),
            SpeedRange = new(3, 7),
            Spread = 80,
            Gravity = 12,
            WidthOverLife = new(.09f, .03f),
            Stretch = 3.5f,
            ColorsOverLife = [0xfff4c0, 0xff9a30],
            Additive = true,
            SubEffects =
            [
                Flash(ParticleSprite.Star, life: new(.08f, .1f), width: new(.7f, .3f), 0xfff0c0) with
                {
                    AlphasOverLife = [1, 0],
                    HasRandomRotation = true,
                },
            ],
        };

    /// <summary>
    /// Starts on a small ring instead of at a point, and drag stops the puffs soon, so they form a
    /// low cloud that swells from .25 to .6.
    /// </summary>
    [ParticleEffect("dust")]
    static ParticleEffect Dust =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            BurstCount = 7,
            LifetimeRange = new(.35f, .7f),
            SpeedRange = new(.8f, 2),
            EmitterShape = EmitterShape.Ring,
            EmitterSize = .2f,
            Drag = 2.5f,
            WidthOverLife = new(.25f, .6f),
            HasRandomRotation = true,
            ColorsOverLife = [0xb9ae9c, 0x8f887c],
            AlphasOverLife = [.75f, .5f, 0],
        };

    /// <summary>
    /// The shards stay opaque at first and fade only towards the end, so that they read as solid
    /// pieces while they fall.
    /// </summary>
    [ParticleEffect("ice")]
    static ParticleEffect Ice =>
        new()
        {
            Sprite = ParticleSprite.Shard,
            BurstCount = 12,
            LifetimeRange = new(.4f, .7f),
            SpeedRange = new(2, 5),
            Spread = 80,
            Gravity = 13,
            WidthOverLife = new(.2f, .08f),
            HasRandomRotation = true,
            SpinSpeed = 300,
            ColorsOverLife = [0xd8f6ff, 0x6fc8f0],
            AlphasOverLife = [1, 1, 0],
            SubEffects =
            [
                new()
                {
                    // A cold glow that grows and lingers where the shards started; having no
                    // gravity, it doesn't fall with them.
                    Sprite = ParticleSprite.SoftDot,
                    BurstCount = 4,
                    LifetimeRange = new(.4f, .6f),
                    SpeedRange = new(.3f, 1),
                    WidthOverLife = new(.6f, 1.2f),
                    ColorsOverLife = [0xa8e8ff],
                    AlphasOverLife = [.5f, 0],
                    Additive = true,
                },
            ],
        };

    /// <summary>
    /// Sparks that jump about without moving: the speed is zero, and each appears at another spot
    /// in the box. Three come at once and 30 * .25, about 7, follow, so the last is gone after .25
    /// + .12 = .37 s.
    /// </summary>
    [ParticleEffect("electric")]
    static ParticleEffect Electric =>
        new()
        {
            Sprite = ParticleSprite.Star,
            BurstCount = 3,
            ParticlesPerSecond = 30,
            EmissionSeconds = .25f,
            LifetimeRange = new(.05f, .12f),
            SpeedRange = default,
            EmitterShape = EmitterShape.Box,
            EmitterSize = .45f,
            WidthOverLife = new(.6f, .2f),
            HasRandomRotation = true,
            ColorsOverLife = [0xe0fbff, 0x50c8ff],
            Additive = true,
        };
}
