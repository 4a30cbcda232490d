/*
 * Describes the particles at a gun's barrel: three flashes and two ejected cartridges. Flash from
 * EffectParts supplies a short burst, and each effect adjusts a copy of it using "with" and adds
 * further bursts as SubEffects. The barrel points along +X. RocketMuzzle and RedShell are derived
 * from Muzzle and Shell, so a change to either base reaches them too. Because "with" replaces a
 * whole list, RocketMuzzle has to spread Muzzle.SubEffects before it adds its smoke.
 */
using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>Muzzle flashes.</summary>
static class Muzzles
{
    /// <summary>
    /// The star and the soft glow move with the node, so they stay at the barrel while the hero
    /// runs. The sparks don't set MovesWithNode; they fly forward by .4 to 1.6 units.
    /// </summary>
    [ParticleEffect("muzzle")]
    static ParticleEffect Muzzle =>
        Flash(ParticleSprite.Star, life: new(.05f, .07f), width: new(.9f, .6f), 0xfff0b0, 0xffb040) with
        {
            AlphasOverLife = [1, .6f],
            HasRandomRotation = true,
            MovesWithNode = true,
            SubEffects =
            [
                Flash(ParticleSprite.SoftDot, life: new(.06f, .08f), width: new(1.1f, .7f), 0xffa030) with
                {
                    AlphasOverLife = [.8f, 0],
                    MovesWithNode = true,
                },
                new()
                {
                    Sprite = ParticleSprite.Spark,
                    BurstCount = 5,
                    LifetimeRange = new(.08f, .16f),
                    SpeedRange = new(5, 10),
                    Direction = Vector3.UnitX,
                    Spread = 24,
                    WidthOverLife = new(.08f, .03f),
                    Stretch = 4,
                    ColorsOverLife = [0xffe080],
                    Additive = true,
                },
            ],
        };

    /// <summary>
    /// Every colour here is white, so a tint comes out unchanged. Compared with Muzzle, the sparks
    /// are slower and spread wider, 55 against 24, and get no further than 5 * .2 = 1 unit.
    /// </summary>
    [ParticleEffect("muzzle_glow")]
    static ParticleEffect GlowingMuzzle =>
        Flash(ParticleSprite.SoftDot, life: new(.10f, .12f), width: new(1.3f, .5f), 0xffffff) with
        {
            AlphasOverLife = [.9f, 0],
            MovesWithNode = true,
            SubEffects =
            [
                Flash(ParticleSprite.Star, life: new(.06f, .08f), width: new(.9f, .4f), 0xffffff) with
                {
                    HasRandomRotation = true,
                    MovesWithNode = true,
                },
                new()
                {
                    Sprite = ParticleSprite.Spark,
                    BurstCount = 5,
                    LifetimeRange = new(.1f, .2f),
                    SpeedRange = new(2, 5),
                    Direction = Vector3.UnitX,
                    Spread = 55,
                    WidthOverLife = new(.07f, .02f),
                    Stretch = 3,
                    ColorsOverLife = [0xffffff],
                    Additive = true,
                },
            ],
        };

    // Fire at the front and smoke at the back.
    [ParticleEffect("muzzle_rocket")]
    static ParticleEffect RocketMuzzle =>
        Muzzle with
        {
            SubEffects =
            [
                .. Muzzle.SubEffects,
                new()
                {
                    Sprite = ParticleSprite.Smoke,
                    BurstCount = 6,
                    LifetimeRange = new(.4f, .8f),
                    SpeedRange = new(7, 11), // fast, so that the smoke doesn't hide the hero
                    Direction = -Vector3.UnitX,
                    Spread = 22,
                    Drag = 4,
                    Gravity = -.5f,
                    WidthOverLife = new(.25f, .9f),
                    HasRandomRotation = true,
                    ColorsOverLife = [0xffd090, 0xc8c2bc, 0x8e8a90],
                    AlphasOverLife = [.6f, .4f, 0],
                },
            ],
        };

    /// <summary>
    /// One cartridge per burst, thrown to the side and up, since -Z is up. Gravity wins before it
    /// fades: after .6 s it has pulled the cartridge down by 14 * .6 * .6 / 2 = 2.5 units, while
    /// the throw can lift it by 3 * .6 = 1.8 at most.
    /// </summary>
    [ParticleEffect("shell")]
    static ParticleEffect Shell =>
        new()
        {
            Sprite = ParticleSprite.Square,
            BurstCount = 1,
            LifetimeRange = new(.6f, .8f),
            SpeedRange = new(2, 3),
            Direction = new(0, -1, -1),
            Spread = 20,
            Gravity = 14,
            WidthOverLife = new(.07f, .07f),
            Stretch = 1.8f,
            SpinSpeed = 900,
            ColorsOverLife = [0xe8b84a],
            AlphasOverLife = [1, 1, 0],
        };

    /// <summary>
    /// Copies everything but the colour, so both cartridges fly alike.
    /// </summary>
    [ParticleEffect("shell_red")]
    static ParticleEffect RedShell => Shell with { ColorsOverLife = [0xd0342c] };
}
