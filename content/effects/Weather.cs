/*
 * Describes the particle effects of the map scenery, each under the name in its attribute. Every
 * property builds a new description when it is read, so readers share no state. Up is negative Z,
 * as in the fountain, the smoke and the fire. Effects that last either loop at a steady rate or,
 * for the lamp, keep a single particle alive practically without end. Sub-effects add a second
 * layer to the first: a halo, ripples or sparks.
 */
namespace Vornic.Content;

/// <summary>Particles in the air of the maps.</summary>
static class Weather
{
    /// <summary>
    /// In seconds this is about 31 years, so the particle of a single burst stays as long as anyone
    /// plays, without a loop that would replace it.
    /// </summary>
    const float ForEver = 1e9f;

    /// <summary>The glow around a lamp. The tint sets its colour.</summary>
    [ParticleEffect("lamp_glow")]
    static ParticleEffect LampGlow =>
        new()
        {
            BurstCount = 1,
            LifetimeRange = new(ForEver, ForEver),
            SpeedRange = default,
            EmitterShape = EmitterShape.Point,
            WidthOverLife = new(1.5f, 1.5f),
            ColorsOverLife = [0xffffff],
            AlphasOverLife = [.55f],
            Additive = true,
            MovesWithNode = true,
            SubEffects =
            [
                new()
                {
                    // The wide, faint halo around the core. Where both overlap, the additive
                    // alphas sum to .55 + .14 = .69; outside the core's width of 1.5 only .14
                    // remains.
                    BurstCount = 1,
                    LifetimeRange = new(ForEver, ForEver),
                    SpeedRange = default,
                    EmitterShape = EmitterShape.Point,
                    WidthOverLife = new(4.6f, 4.6f),
                    ColorsOverLife = [0xffffff],
                    AlphasOverLife = [.14f],
                    Additive = true,
                    MovesWithNode = true,
                },
            ],
        };

    /// <summary>
    /// Gravity works against the upward start: at 2.6 to 3.4 units per second and a pull of 9, a
    /// drop peaks after about .3 to .4 seconds, roughly .4 to .6 units up, and falls back within
    /// its lifetime.
    /// </summary>
    [ParticleEffect("fountain")]
    static ParticleEffect Fountain =>
        new()
        {
            Sprite = ParticleSprite.SoftDot,
            ParticlesPerSecond = 46,
            Loops = true,
            LifetimeRange = new(.7f, 1),
            SpeedRange = new(2.6f, 3.4f),
            Direction = new(0, 0, -1),
            Spread = 24,
            Gravity = 9,
            WidthOverLife = new(.13f, .2f),
            Stretch = 1.6f,
            ColorsOverLife = [0xf4fcff, 0xa8dcec],
            AlphasOverLife = [.9f, .7f, 0],
            SubEffects =
            [
                new()
                {
                    // Ripples lie flat and don't travel; they only grow from .15 to .8 while they
                    // fade. Five a second with about one second of life keep some five visible.
                    Sprite = ParticleSprite.Ring,
                    ParticlesPerSecond = 5,
                    Loops = true,
                    LifetimeRange = new(.8f, 1.2f),
                    SpeedRange = default,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = 1.9f,
                    FlatOnGround = true,
                    WidthOverLife = new(.15f, .8f),
                    ColorsOverLife = [0xffffff],
                    AlphasOverLife = [.5f, 0],
                },
            ],
        };

    /// <summary>
    /// The direction leans slightly sideways, as in a light wind. Puffs grow about fourfold, and
    /// their alpha is 0 at both ends, so that none pops up or vanishes abruptly.
    /// </summary>
    [ParticleEffect("smoke_column")]
    static ParticleEffect Smoke =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 5,
            Loops = true,
            LifetimeRange = new(2.2f, 3.4f),
            SpeedRange = new(.9f, 1.5f),
            Direction = new(.25f, .1f, -1),
            Spread = 10,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .2f,
            WidthOverLife = new(.5f, 2.1f),
            HasRandomRotation = true,
            SpinSpeed = 14,
            ColorsOverLife = [0x4a4648, 0x77737a],
            AlphasOverLife = [0, .45f, .25f, 0],
        };

    /// <summary>
    /// Flames cool from yellow through orange to red while they shrink. They live about .55 seconds
    /// on average, so 13 a second keep only about seven alive; a much lower rate would make the
    /// fire flicker out.
    /// </summary>
    [ParticleEffect("campfire")]
    static ParticleEffect Fire =>
        new()
        {
            Sprite = ParticleSprite.Flame,
            ParticlesPerSecond = 13,
            Loops = true,
            LifetimeRange = new(.4f, .7f),
            SpeedRange = new(.8f, 1.5f),
            Direction = new(0, 0, -1),
            Spread = 14,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .2f,
            WidthOverLife = new(.55f, .12f),
            ColorsOverLife = [0xffe070, 0xff8c28, 0xd03a18],
            AlphasOverLife = [.3f, 1, 0],
            Additive = true,
            SubEffects =
            [
                new()
                {
                    // Sparks outlive the flames. Speed times lifetime gives them about .9 to 3.1
                    // units of way, against .3 to 1.1 for a flame, so many leave the fire at its
                    // top.
                    Sprite = ParticleSprite.Dot,
                    ParticlesPerSecond = 4,
                    Loops = true,
                    LifetimeRange = new(1, 1.8f),
                    SpeedRange = new(.9f, 1.7f),
                    Direction = new(.15f, 0, -1),
                    Spread = 22,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = .2f,
                    WidthOverLife = new(.05f, .02f),
                    ColorsOverLife = [0xffb040],
                    AlphasOverLife = [1, 0],
                    Additive = true,
                },
            ],
        };

    /// <summary>Leaves in the wind.</summary>
    [ParticleEffect("falling_leaves")]
    static ParticleEffect Leaves =>
        new()
        {
            Sprite = ParticleSprite.Shard,
            ParticlesPerSecond = 2.2f,
            Loops = true,
            LifetimeRange = new(4, 6),
            SpeedRange = new(.5f, .9f),
            Direction = new(.5f, -.35f, .45f),
            Spread = 24,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = 7,
            WidthOverLife = new(.14f, .14f),
            HasRandomRotation = true,
            SpinSpeed = 110,
            ColorsOverLife = [0xe0962e, 0xc8602a],
            AlphasOverLife = [0, 1, 1, 0],
        };

    /// <summary>
    /// At .8 a second and 7 to 10 seconds of life only about seven clouds exist at once, so each
    /// has to be 4 to 7 units wide to fill the area. The alpha of .13 keeps the ground visible
    /// where several overlap.
    /// </summary>
    [ParticleEffect("mist")]
    static ParticleEffect Mist =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = .8f,
            Loops = true,
            LifetimeRange = new(7, 10),
            SpeedRange = new(.3f, .6f),
            Direction = new(1, .2f, 0),
            Spread = 12,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = 7,
            WidthOverLife = new(4, 7),
            HasRandomRotation = true,
            SpinSpeed = 3,
            ColorsOverLife = [0xe0dcda],
            AlphasOverLife = [0, .13f, .13f, 0],
        };
}
