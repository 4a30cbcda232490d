/*
 * Builds bullets that lie on the ground as a burning or wet area. Patch joins a look, a hit sound
 * and a trigger circle in one node, and finds its particles by the recipe's name. Ground describes
 * flames for a disc of any size and is registered twice, as ground_fire and trail_fire.
 */
namespace Vornic.Content;

/// <summary>Fire and other areas that some bullets leave on the ground.</summary>
static class Patches
{
    /// <summary>
    /// Height above the ground is negative z, so lights and flames that should rise need a negative
    /// value.
    /// </summary>
    public static readonly Vector3 Up = new(0, 0, -1),
        Ahead = new(1, 0, 0);

    /// <summary>
    /// The radius sets only where monsters are hurt. The size of the picture comes from the recipe,
    /// so the two must be matched by hand.
    /// </summary>
    public static Node Patch<T>(float radius, string recipe, string sound)
        where T : GroundPatch, new()
    {
        var look = new Node("look");
        EffectParts.Burst(new(GameConstVal.ParticleName, look), recipe);
        // A puddle doesn't glow; other recipes get an orange light half a unit above the ground.
        if (recipe != "puddle")
            new Node("light", look) { LocalPosition = new(0, 0, -.5f) }.Add<PointLight>(l => (l.Color, l.Strength, l.Range) = (0xff8a30, 3, 1.2f));
        var node = Bullets.Bare<T>(b => (b.BulletEffect, b.HittedEnemyClip, b.HittedEffectName) = (look, Sounds.Find(sound), EffectConfig.Firegun_Hit));
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, radius));
        return node;
    }

    /// <summary>Low flames over a disc of this size.</summary>
    public static ParticleEffect Ground(float size, float width) =>
        new()
        {
            Sprite = ParticleSprite.Flame,
            ParticlesPerSecond = 34,
            Loops = true,
            LifetimeRange = new(.3f, .55f),
            SpeedRange = new(.2f, .5f),
            Direction = Up,
            Spread = 12,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = size,
            WidthOverLife = new(width, width * .2f),
            Stretch = 1.3f,
            ColorsOverLife = [0xffe468, 0xffa02c, 0xe8501c],
            AlphasOverLife = [.5f, .95f, 0],
            SubEffects =
            [
                new()
                {
                    // A glow under the flames. About four dots overlap at a time, and they fade in
                    // and out so that none pops up.
                    Sprite = ParticleSprite.SoftDot,
                    ParticlesPerSecond = 8,
                    Loops = true,
                    LifetimeRange = new(.4f, .6f),
                    SpeedRange = default,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = size * .6f,
                    FlatOnGround = true,
                    WidthOverLife = new(size * 1.6f, size * 1.8f),
                    ColorsOverLife = [0xff6a18],
                    AlphasOverLife = [0, .5f, 0],
                    Additive = true,
                },
            ],
        };

    [ParticleEffect("ground_fire")]
    static ParticleEffect GroundFire => Ground(.42f, .15f);

    /// <summary>
    /// The disc has twice the area of ground_fire at the same particle rate, so wider flames fill
    /// the gaps.
    /// </summary>
    [ParticleEffect("trail_fire")]
    static ParticleEffect TrailFire => Ground(.6f, .4f);
}
