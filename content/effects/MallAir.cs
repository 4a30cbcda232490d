/*
 * Describes two endless particle effects, steam that rises and confetti that sinks, found by the
 * names in their attributes. Each access to a property builds a new description. Both start and
 * end at alpha 0, so particles neither pop up nor vanish suddenly.
 */
namespace Vornic.Content;

/// <summary>Particles in the air of the shopping centre.</summary>
static class MallAir
{
    /// <summary>
    /// About 2.5 * 2.5 = 6 puffs are alive at once. They climb along -Z by .8 to 2.1 units.
    /// </summary>
    [ParticleEffect("mall_steam")]
    static ParticleEffect Steam =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 2.5f,
            Loops = true,
            LifetimeRange = new(2, 3),
            SpeedRange = new(.4f, .7f),
            Direction = new(0, 0, -1),
            Spread = 15,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .6f,
            WidthOverLife = new(.5f, 1.4f),
            HasRandomRotation = true,
            SpinSpeed = 15,
            ColorsOverLife = [0xe8dcd0],
            AlphasOverLife = [0, .2f, .12f, 0],
        };

    /// <summary>
    /// About 30 pieces are alive at once, sinking between 2.8 and 6 units.
    /// </summary>
    [ParticleEffect("mall_confetti")]
    static ParticleEffect Confetti =>
        new()
        {
            Sprite = ParticleSprite.Shard,
            ParticlesPerSecond = 6,
            Loops = true,
            LifetimeRange = new(4, 6),
            SpeedRange = new(.7f, 1),
            Direction = new(.1f, -.1f, 1),
            Spread = 24,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = 7,
            WidthOverLife = new(.11f, .11f),
            HasRandomRotation = true,
            SpinSpeed = 200,
            ColorsOverLife = [0xf080c0, 0x60d8e0],
            AlphasOverLife = [0, 1, 1, 0],
        };
}
