/*
 * Describes the foxfire motes as one looping, additive effect: four a second live 2.5 to 4
 * seconds, so about 13 drift upwards at once, fading in and out while they shrink to half their
 * width.
 */
namespace Vornic.Content;

/// <summary>Particles in the air of the underground.</summary>
static class UndergroundAir
{
    [ParticleEffect("foxfire_motes")]
    static ParticleEffect Motes =>
        new()
        {
            ParticlesPerSecond = 4,
            Loops = true,
            LifetimeRange = new(2.5f, 4),
            SpeedRange = new(.1f, .3f),
            Direction = new(0, 0, -1),
            Spread = 60,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = 2.4f,
            WidthOverLife = new(.16f, .08f),
            ColorsOverLife = [Rot.Foxfire],
            AlphasOverLife = [0, .9f, .6f, 0],
            Additive = true,
        };
}
