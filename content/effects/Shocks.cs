/*
 * Describes two brief explosions, an electric one and a fiery one, which Hits registers for
 * weapons under the names "shock" and "firecracker". Each starts from EffectParts.Flash, written
 * in full because there is no static using here, and layers other bursts on it as SubEffects. The
 * lifetimes are kept short, so that repeated explosions don't pile up: the shock is over after
 * about .34 s and the firecracker after .5 s.
 */
namespace Vornic.Content;

/// <summary>Small explosions for effects that repeat quickly. They don't hide the fight.</summary>
static class Shocks
{
    /// <summary>
    /// The scene's up is negative Z, so a positive Gravity pulls against this direction and a
    /// negative one lifts.
    /// </summary>
    static readonly Vector3 Up = new(0, 0, -1);

    /// <summary>
    /// The base is a ring on the ground that widens from .5 to 3.6 in a quarter of a second;
    /// everything else plays on top of it.
    /// </summary>
    [ParticleEffect("shock")]
    static ParticleEffect Shock =>
        EffectParts.Flash(ParticleSprite.Ring, life: new(.24f, .26f), width: new(.5f, 3.6f), 0xc8e8ff, 0x5a80ff) with
        {
            FlatOnGround = true,
            SubEffects =
            [
                new()
                {
                    // Stars that flicker in place, because their speed is zero. Five come at once
                    // and 50 * .2 = 10 more follow; the last is gone by .2 + .14 = .34 s.
                    Sprite = ParticleSprite.Star,
                    BurstCount = 5,
                    ParticlesPerSecond = 50,
                    EmissionSeconds = .2f,
                    LifetimeRange = new(.06f, .14f),
                    SpeedRange = default,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = 1.2f,
                    WidthOverLife = new(1.1f, .3f),
                    HasRandomRotation = true,
                    ColorsOverLife = [0xffffff, 0x70a0ff],
                    Additive = true,
                },
                new()
                {
                    Sprite = ParticleSprite.Line,
                    BurstCount = 12,
                    LifetimeRange = new(.1f, .22f),
                    SpeedRange = new(6, 13),
                    Direction = Up,
                    Spread = 95,
                    WidthOverLife = new(.10f, .03f),
                    Stretch = 7,
                    ColorsOverLife = [0xe8f8ff, 0x6a90ff],
                    Additive = true,
                },
                EffectParts.Flash(ParticleSprite.SoftDot, life: new(.12f, .14f), width: new(3, 1.6f), 0x9ac0ff) with
                {
                    AlphasOverLife = [.9f, 0],
                },
            ],
        };

    /// <summary>
    /// The base is the bright glow here, and the flat ring is one of the SubEffects, so
    /// FlatOnGround must be set on the ring and not on the whole effect.
    /// </summary>
    [ParticleEffect("firecracker")]
    static ParticleEffect Firecracker =>
        EffectParts.Flash(ParticleSprite.SoftDot, life: new(.10f, .12f), width: new(1.4f, 2.8f), 0xfff6d0, 0xffa030) with
        {
            SubEffects =
            [
                new()
                {
                    // The negative gravity lets the smoke drift upwards while drag brakes its
                    // first push. The sparks below have gravity 14 instead and fall in an arc.
                    Sprite = ParticleSprite.Smoke,
                    BurstCount = 6,
                    LifetimeRange = new(.25f, .5f),
                    SpeedRange = new(1, 3),
                    Direction = Up,
                    Spread = 100,
                    Drag = 3,
                    Gravity = -1.2f,
                    WidthOverLife = new(.45f, .9f),
                    HasRandomRotation = true,
                    SpinSpeed = 40,
                    ColorsOverLife = [0xffe880, 0xff8a28, 0x8a4a3a],
                    AlphasOverLife = [1, .9f, 0],
                },
                EffectParts.Flash(ParticleSprite.Ring, life: new(.2f, .22f), width: new(.5f, 3), 0xffd890) with
                {
                    FlatOnGround = true,
                    AlphasOverLife = [.9f, 0],
                },
                new()
                {
                    Sprite = ParticleSprite.Spark,
                    BurstCount = 14,
                    LifetimeRange = new(.2f, .5f),
                    SpeedRange = new(4, 10),
                    Direction = Up,
                    Spread = 95,
                    Gravity = 14,
                    WidthOverLife = new(.12f, .04f),
                    Stretch = 3,
                    ColorsOverLife = [0xfff0a0, 0xff4a20],
                    Additive = true,
                },
            ],
        };
}
