/*
 * Defines four hit effects, each tagged with its name by an attribute and put together from shared
 * builders. Each one is a star flash that carries a spray of sparks as a sub-effect, and the two
 * power effects add a ring. The builders take only size, speed and colour.
 */
namespace Vornic.Content;

/// <summary>The effects of bullets that hit something.</summary>
static class Sparks
{
    static readonly Vector3 Up = new(0, 0, -1);

    static ParticleEffect Star(float width, float seconds, uint color) =>
        EffectParts.Flash(ParticleSprite.Star, life: new(seconds, seconds * 1.2f), width: new(width, width * .3f), 0xffffff, color) with
        {
            AlphasOverLife = [1, .7f, 0],
            HasRandomRotation = true,
        };

    /// <summary>
    /// Speeds run from 40% of the given one up to all of it, so 6 gives sparks between 2.4 and 6.
    /// </summary>
    static ParticleEffect Spray(int count, float speed, uint color) =>
        new()
        {
            Sprite = ParticleSprite.Spark,
            BurstCount = count,
            LifetimeRange = new(.10f, .24f),
            SpeedRange = new(speed * .4f, speed),
            Direction = Up,
            Spread = 95,
            Gravity = 10,
            WidthOverLife = new(.09f, .03f),
            Stretch = 3.5f,
            ColorsOverLife = [0xfff4c8, color],
            Additive = true,
        };

    /// <summary>
    /// The ring grows from a fifth of its width while it fades: 2.4 starts at .48.
    /// </summary>
    static ParticleEffect Blast(float width, uint color) =>
        EffectParts.Flash(ParticleSprite.Ring, life: new(.2f, .22f), width: new(width * .2f, width), color) with
        {
            AlphasOverLife = [.9f, 0],
        };

    [ParticleEffect("hit_spark")]
    static ParticleEffect Spark => Star(.62f, .07f, 0xffb040) with { SubEffects = [Spray(5, 6, 0xff9a30)] };

    [ParticleEffect("hit_pellet")]
    static ParticleEffect PelletSpark => Star(.80f, .08f, 0xff9040) with { SubEffects = [Spray(7, 8, 0xff7a28)] };

    [ParticleEffect("hit_power")]
    static ParticleEffect Power => Star(1.5f, .12f, 0x50c8ff) with { SubEffects = [Spray(12, 9, 0x50c8ff), Blast(2.4f, 0x80e0ff)] };

    [ParticleEffect("hit_power_red")]
    static ParticleEffect RedPower => Star(1.6f, .12f, 0xff4a8a) with { SubEffects = [Spray(14, 10, 0xff5a7a), Blast(2.6f, 0xff80b0)] };
}
