/*
 * Describes the particle effects of rewards as recipes that are looked up by the name in their
 * attribute, which is what callers of EffectParts.Burst pass. Each property builds a new object
 * whenever it is read, so a recipe can take another one and change it using "with" without
 * touching the source. They build on one another: Triumph takes in LevelUp, which takes in
 * Glitter, so a change to Glitter shows in all three. A member that "with" doesn't name keeps its
 * value, nested SubEffects included.
 */
using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>Sparkles and light for rewards and successes.</summary>
static class Cheers
{
    /// <summary>
    /// With 5 stars a second that live .4 to .7 seconds, two to four are visible at a time. It
    /// loops, so whoever reuses it in an effect that ends must switch Loops off, as LevelUp does.
    /// </summary>
    [ParticleEffect("glitter")]
    static ParticleEffect Glitter =>
        new()
        {
            Sprite = ParticleSprite.Star,
            ParticlesPerSecond = 5,
            Loops = true,
            LifetimeRange = new(.4f, .7f),
            SpeedRange = new(.1f, .4f),
            Spread = 30,
            EmitterShape = EmitterShape.Box,
            EmitterSize = .35f,
            WidthOverLife = new(.05f, .28f),
            ColorsOverLife = [0xfff2b0],
            AlphasOverLife = [0, 1, 0],
            Additive = true,
        };

    /// <summary>
    /// A burst without a rate, so it ends by itself after .5 seconds. Drag stops the stars close to
    /// the item. The ring's alphas are added by "with" because Flash sets none.
    /// </summary>
    [ParticleEffect("pickup")]
    static ParticleEffect Pickup =>
        new()
        {
            Sprite = ParticleSprite.Star,
            BurstCount = 8,
            LifetimeRange = new(.3f, .5f),
            SpeedRange = new(1.5f, 3),
            Spread = 90,
            Drag = 3,
            WidthOverLife = new(.3f, .08f),
            HasRandomRotation = true,
            ColorsOverLife = [0xfff2b0, 0xffc83a],
            Additive = true,
            SubEffects = [Flash(ParticleSprite.Ring, life: new(.25f, .25f), width: new(.2f, 1.4f), 0xffe070) with { AlphasOverLife = [.9f, 0] }],
        };

    /// <summary>
    /// The burst shows something at once, then 14 stars a second for .6 seconds add about 8 more.
    /// The last can be born at .6 and live .9, so the effect needs 1.5 seconds to finish.
    /// </summary>
    [ParticleEffect("heal")]
    static ParticleEffect Heal =>
        new()
        {
            Sprite = ParticleSprite.Star,
            BurstCount = 4,
            ParticlesPerSecond = 14,
            EmissionSeconds = .6f,
            LifetimeRange = new(.6f, .9f),
            SpeedRange = new(.8f, 1.5f),
            Spread = 8,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .5f,
            WidthOverLife = new(.32f, .12f),
            ColorsOverLife = [0xd8ffb0, 0x60e070],
            AlphasOverLife = [0, 1, 0],
            Additive = true,
            SubEffects =
            [
                Flash(ParticleSprite.Ring, life: new(.5f, .5f), width: new(.5f, 2.2f), 0x80ff90) with
                {
                    FlatOnGround = true,
                    AlphasOverLife = [.9f, 0],
                },
            ],
        };

    /// <summary>
    /// The narrow Spread keeps the lines nearly parallel, so they form a column above the ring they
    /// start from. Glitter loops by itself, hence Loops = false together with an EmissionSeconds:
    /// about 10 stars, the last gone after 1.3 seconds.
    /// </summary>
    [ParticleEffect("levelup")]
    static ParticleEffect LevelUp =>
        new()
        {
            Sprite = ParticleSprite.Line,
            BurstCount = 12,
            LifetimeRange = new(.4f, .8f),
            SpeedRange = new(2.5f, 5),
            Spread = 3,
            EmitterShape = EmitterShape.Ring,
            EmitterSize = .65f,
            WidthOverLife = new(.16f, .08f),
            Stretch = 5,
            ColorsOverLife = [0xfff2a0, 0xffb428],
            AlphasOverLife = [.9f, .9f, 0],
            Additive = true,
            SubEffects =
            [
                Flash(ParticleSprite.Ring, life: new(.5f, .5f), width: new(.5f, 3.2f), 0xffd850) with
                {
                    FlatOnGround = true,
                    AlphasOverLife = [1, 0],
                },
                Glitter with
                {
                    Loops = false,
                    EmissionSeconds = .6f,
                    ParticlesPerSecond = 16,
                    EmitterSize = .8f,
                },
            ],
        };

    /// <summary>The effect of a won fight: a wave of light over the street, and confetti.</summary>
    [ParticleEffect("triumph")]
    static ParticleEffect Triumph =>
        Flash(ParticleSprite.Ring, life: new(.9f, .9f), width: new(1, 22), 0xffd850) with
        {
            FlatOnGround = true,
            AlphasOverLife = [.9f, .5f, 0],
            SubEffects =
            [
                Flash(ParticleSprite.Ring, life: new(.6f, .6f), width: new(.5f, 9), 0xfff6d0) with
                {
                    FlatOnGround = true,
                    AlphasOverLife = [1, 0],
                },
                LevelUp with
                {
                    BurstCount = 18,
                    EmitterSize = 1.1f,
                },
                Paper(0xffd030),
                Paper(0x38b8e0),
                Paper(0xf060a0),
                Paper(0x7ae05a),
            ],
        };

    /// <summary>
    /// Whatever isn't set here comes from Bosses.Scraps, so changes there reach the confetti too.
    /// Triumph calls this once per colour: 4 times 18 makes 72 scraps. They live up to 2.6 seconds,
    /// longer than the rings and LevelUp's parts, and so decide how long a triumph lasts.
    /// </summary>
    static ParticleEffect Paper(uint colour) =>
        Bosses.Scraps(colour) with
        {
            BurstCount = 18,
            LifetimeRange = new(1.5f, 2.6f),
            SpeedRange = new(7, 15),
            Spread = 50,
            Gravity = 4,
            WidthOverLife = new(.24f, .2f),
        };
}
