/*
 * Defines the particles that roads ask for by name through RoadBuilder.Air. The three effects are
 * copies of one base and change only what differs, so an edit to the base reaches each effect that
 * does not override the value.
 */
namespace Vornic.Content;

/// <summary>Particles that fly past the car at the road's speed.</summary>
static class RoadAir
{
    /// <summary>
    /// Flies mainly along -y, from the emitter ahead towards the car at the origin. At 12 to 15 for
    /// 1.2 to 1.8 seconds, a particle covers about 14 to 27 units.
    /// </summary>
    static readonly ParticleEffect Past = new()
    {
        Loops = true,
        LifetimeRange = new(1.2f, 1.8f),
        SpeedRange = new(12, 15),
        Direction = new(.05f, -1, .14f),
        Spread = 5,
        EmitterShape = EmitterShape.Disc,
        EmitterSize = 10,
    };

    [ParticleEffect("road_draught")]
    static ParticleEffect Draught =>
        Past with
        {
            Sprite = ParticleSprite.Line,
            ParticlesPerSecond = 9,
            SpeedRange = new(18, 24),
            Spread = 0,
            WidthOverLife = new(.07f),
            Stretch = 26,
            AlphasOverLife = [0, .35f, 0],
        };

    [ParticleEffect("road_leaves")]
    static ParticleEffect Leaves =>
        Past with
        {
            Sprite = ParticleSprite.Shard,
            ParticlesPerSecond = 16,
            WidthOverLife = new(.2f),
            HasRandomRotation = true,
            SpinSpeed = 400,
            ColorsOverLife = [0xf0a030, 0xd0582a],
            AlphasOverLife = [0, 1, 1, 0],
        };

    /// <summary>
    /// Keeps the base's speed and lifetime, so roughly 156 to 234 flakes are in the air at once.
    /// </summary>
    [ParticleEffect("road_snow")]
    static ParticleEffect Snow =>
        Past with
        {
            Sprite = ParticleSprite.Dot,
            ParticlesPerSecond = 130,
            WidthOverLife = new(.08f),
            Stretch = 2.2f,
            AlphasOverLife = [0, .9f, .9f, 0],
        };
}
