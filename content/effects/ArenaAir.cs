/*
 * Defines one looping effect of still, additive stars; at 2.5 per second, each living about .275
 * s, roughly 0.7 are lit at once, so they read as separate flashes.
 */
namespace Vornic.Content;

static class ArenaAir
{
    /// <summary>Camera flashes in the stands.</summary>
    [ParticleEffect("camera_flashes")]
    static ParticleEffect Flashes =>
        new()
        {
            Sprite = ParticleSprite.Star,
            ParticlesPerSecond = 2.5f,
            Loops = true,
            LifetimeRange = new(.2f, .35f),
            EmitterShape = EmitterShape.Disc,
            EmitterSize = 3.2f,
            WidthOverLife = new(.9f, 1.7f),
            ColorsOverLife = [0xf0f4ff],
            AlphasOverLife = [1, .8f, 0],
            Additive = true,
        };
}
