/*
 * Collects short and looping particle recipes, found by the name in their attribute. The white
 * ones get their colour from the tint that EffectParts.Burst passes on, so a colour written into
 * them would mix with that tint. Bursts such as Take, Hit and Death end by themselves, while those
 * with Loops run until their node stops them. Rise, Orbit, Dizzy and Frozen also set
 * MovesWithNode, which keeps their particles with a character who walks. Recipes are built anew on
 * each read, so Crushed can extend Death without changing it.
 */
namespace Vornic.Content;

/// <summary>More short particle effects: white ones, which are tinted where they are used, and those of hits, deaths and skills.</summary>
static class Glimmers
{
    /// <summary>
    /// Height runs along negative z here, which is also why EffectParts.Single puts its particles
    /// at -height. A positive z would send the particles into the ground.
    /// </summary>
    static readonly Vector3 Up = new(0, 0, -1);

    // ---- white, to be tinted ----

    [ParticleEffect("twinkle")]
    static ParticleEffect Twinkle =>
        new()
        {
            Sprite = ParticleSprite.Star,
            ParticlesPerSecond = 6,
            Loops = true,
            LifetimeRange = new(.4f, .8f),
            SpeedRange = new(.2f, .7f),
            Direction = Up,
            Spread = 20,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .45f,
            WidthOverLife = new(.06f, .26f),
            ColorsOverLife = [0xffffff],
            AlphasOverLife = [0, 1, 0],
            Additive = true,
        };

    /// <summary>
    /// Four layers start together and end in turn: the soft dot after .18 seconds, the ring after
    /// .3, the stars and the lines after .6 at the latest. That gives a bright start and a light
    /// end with just 23 particles. Each layer is white, so a single tint colours the whole effect.
    /// </summary>
    [ParticleEffect("take")]
    static ParticleEffect Take =>
        new()
        {
            Sprite = ParticleSprite.Star,
            BurstCount = 12,
            LifetimeRange = new(.3f, .6f),
            SpeedRange = new(2, 4.5f),
            Spread = 100,
            Drag = 3.5f,
            WidthOverLife = new(.34f, .06f),
            HasRandomRotation = true,
            ColorsOverLife = [0xffffff],
            Additive = true,
            SubEffects =
            [
                EffectParts.Flash(ParticleSprite.Ring, life: new(.3f, .3f), width: new(.4f, 2.6f), 0xffffff) with
                {
                    FlatOnGround = true,
                },
                new()
                {
                    Sprite = ParticleSprite.Line,
                    BurstCount = 9,
                    LifetimeRange = new(.35f, .6f),
                    SpeedRange = new(3, 5),
                    Direction = Up,
                    Spread = 4,
                    EmitterShape = EmitterShape.Ring,
                    EmitterSize = .45f,
                    WidthOverLife = new(.12f, .05f),
                    Stretch = 5,
                    ColorsOverLife = [0xffffff],
                    AlphasOverLife = [.9f, 0],
                    Additive = true,
                },
                EffectParts.Flash(ParticleSprite.SoftDot, life: new(.18f, .18f), width: new(1.6f, 2.2f), 0xffffff) with
                {
                    AlphasOverLife = [.8f, 0],
                },
            ],
        };

    /// <summary>
    /// The star lasts .07 to .09 seconds, about five frames at 60 a second, and shrinks from .75 to
    /// .25, so it reads as a blow and not as an object. The random rotation keeps quick hits in a
    /// row from looking the same. With its smoke the effect is over after .3 seconds.
    /// </summary>
    [ParticleEffect("hit")]
    static ParticleEffect Hit =>
        EffectParts.Flash(ParticleSprite.Star, life: new(.07f, .09f), width: new(.75f, .25f), 0xffffff) with
        {
            HasRandomRotation = true,
            SubEffects =
            [
                new()
                {
                    // The sparks outlast the star, up to .25 seconds, and carry the movement that
                    // it lacks. Up with a wide Spread throws them to all sides, and Gravity pulls
                    // them down again.
                    Sprite = ParticleSprite.Spark,
                    BurstCount = 6,
                    LifetimeRange = new(.1f, .25f),
                    SpeedRange = new(3, 7),
                    Direction = Up,
                    Spread = 85,
                    Gravity = 10,
                    WidthOverLife = new(.08f, .02f),
                    Stretch = 3.5f,
                    ColorsOverLife = [0xffffff],
                    Additive = true,
                },
                new()
                {
                    Sprite = ParticleSprite.Smoke,
                    BurstCount = 2,
                    LifetimeRange = new(.15f, .3f),
                    SpeedRange = new(.4f, 1.2f),
                    WidthOverLife = new(.2f, .5f),
                    HasRandomRotation = true,
                    ColorsOverLife = [0xb8b0a8],
                    AlphasOverLife = [.5f, 0],
                },
            ],
        };

    /// <summary>
    /// The ring lies on the ground and grows eightfold, from .5 to 4, in .35 seconds. FlatOnGround
    /// belongs to the ring alone: the soft dot in SubEffects is an effect of its own that doesn't
    /// set it. Unlike the Wave of Explosions this one takes no colour, as the tint provides it.
    /// </summary>
    [ParticleEffect("wave")]
    static ParticleEffect Wave =>
        EffectParts.Flash(ParticleSprite.Ring, life: new(.35f, .35f), width: new(.5f, 4), 0xffffff) with
        {
            FlatOnGround = true,
            SubEffects = [EffectParts.Flash(ParticleSprite.SoftDot, life: new(.2f, .2f), width: new(1.2f, 2.4f), 0xffffff) with { AlphasOverLife = [.9f, 0] }],
        };

    /// <summary>
    /// Thin lines climb from a ring around the node, nearly parallel because the Spread is 3. About
    /// 6 to 13 are visible at once, and the fastest gets 2.4 units high (3 units a second for .8
    /// seconds). The alphas start and end at 0, so lines neither pop up nor break off.
    /// </summary>
    [ParticleEffect("rise")]
    static ParticleEffect Rise =>
        new()
        {
            Sprite = ParticleSprite.Line,
            ParticlesPerSecond = 16,
            Loops = true,
            LifetimeRange = new(.4f, .8f),
            SpeedRange = new(1.5f, 3),
            Direction = Up,
            Spread = 3,
            EmitterShape = EmitterShape.Ring,
            EmitterSize = .6f,
            WidthOverLife = new(.1f, .04f),
            Stretch = 5,
            ColorsOverLife = [0xffffff],
            AlphasOverLife = [0, .9f, 0],
            Additive = true,
            MovesWithNode = true,
        };

    /// <summary>
    /// In spite of the name nothing circles: the dots drift slowly out of a box and swell from .08
    /// to .3. At .4 units a second for .8 seconds a dot moves .32 units at most, so the glow stays
    /// close to the node.
    /// </summary>
    [ParticleEffect("orbit")]
    static ParticleEffect Orbit =>
        new()
        {
            Sprite = ParticleSprite.SoftDot,
            ParticlesPerSecond = 9,
            Loops = true,
            LifetimeRange = new(.5f, .8f),
            SpeedRange = new(.1f, .4f),
            Direction = Up,
            Spread = 60,
            EmitterShape = EmitterShape.Box,
            EmitterSize = .75f,
            WidthOverLife = new(.08f, .3f),
            ColorsOverLife = [0xffffff],
            AlphasOverLife = [0, .8f, 0],
            Additive = true,
            MovesWithNode = true,
        };

    // ---- blood ----

    [ParticleEffect("death")]
    static ParticleEffect Death =>
        new()
        {
            Sprite = ParticleSprite.Dot,
            BurstCount = 16,
            LifetimeRange = new(.5f, .9f),
            SpeedRange = new(2, 6),
            Direction = Up,
            Spread = 80,
            Gravity = 16,
            WidthOverLife = new(.2f, .1f),
            ColorsOverLife = [0xb02018, 0x38141a],
            AlphasOverLife = [1],
            LeavesStains = true,
            StainSeconds = 7,
            SubEffects =
            [
                new()
                {
                    // Neither this cloud nor the shards below set LeavesStains, so the stains come
                    // from the drops of the main effect. Drag holds the cloud near the body, and
                    // it is gone after .5 seconds, while drops can fly for .9. The stains have a
                    // time of their own, 7 seconds, far longer than the particles.
                    Sprite = ParticleSprite.Smoke,
                    BurstCount = 6,
                    LifetimeRange = new(.25f, .5f),
                    SpeedRange = new(.6f, 2),
                    Drag = 2,
                    WidthOverLife = new(.5f, 1.2f),
                    HasRandomRotation = true,
                    ColorsOverLife = [0xd83020, 0x6a1412],
                    AlphasOverLife = [.9f, .5f, 0],
                },
                new()
                {
                    Sprite = ParticleSprite.Shard,
                    BurstCount = 4,
                    LifetimeRange = new(.6f, .9f),
                    SpeedRange = new(2, 5),
                    Direction = Up,
                    Spread = 60,
                    Gravity = 16,
                    WidthOverLife = new(.16f, .12f),
                    HasRandomRotation = true,
                    SpinSpeed = 600,
                    ColorsOverLife = [0xf0e2c8, 0xa03a30],
                    AlphasOverLife = [1, 1, 0],
                },
            ],
        };

    /// <summary>
    /// Assigning SubEffects replaces the list, so the parts of Death are spread into the new one
    /// first; without that, the smoke and the shards would be lost. The result has three parts, the
    /// last being a short star for the impact. Gravity, colours and the stains stay as in Death,
    /// with 22 drops instead of 16.
    /// </summary>
    [ParticleEffect("crushed")]
    static ParticleEffect Crushed =>
        Death with
        {
            BurstCount = 22,
            SpeedRange = new(3, 8),
            Spread = 65,
            SubEffects = [.. Death.SubEffects, EffectParts.Flash(ParticleSprite.Star, life: new(.1f, .1f), width: new(1.8f, .8f), 0xfff0c0)],
        };

    // ---- skills ----

    [ParticleEffect("dizzy")]
    static ParticleEffect Dizzy =>
        new()
        {
            Sprite = ParticleSprite.Star,
            ParticlesPerSecond = 7,
            Loops = true,
            LifetimeRange = new(.5f, .7f),
            SpeedRange = new(.4f, .7f),
            EmitterShape = EmitterShape.Ring,
            EmitterSize = .4f,
            Direction = new(0, 1, 0),
            Spread = 180,
            WidthOverLife = new(.3f, .15f),
            HasRandomRotation = true,
            SpinSpeed = 300,
            ColorsOverLife = [0xffe45a],
            AlphasOverLife = [0, 1, 0],
            Additive = true,
            MovesWithNode = true,
        };

    /// <summary>
    /// The rate alone would keep 4 to 7 shards alive (6 a second, .7 to 1.1 seconds each) and would
    /// need a moment to get there. The burst of 8 covers the victim at once. The shards hardly
    /// move, .33 units at most, so they seem to stick to the body that they follow.
    /// </summary>
    [ParticleEffect("frozen")]
    static ParticleEffect Frozen =>
        new()
        {
            Sprite = ParticleSprite.Shard,
            BurstCount = 8,
            ParticlesPerSecond = 6,
            Loops = true,
            LifetimeRange = new(.7f, 1.1f),
            SpeedRange = new(.05f, .3f),
            Direction = Up,
            Spread = 40,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .5f,
            WidthOverLife = new(.34f, .1f),
            HasRandomRotation = true,
            ColorsOverLife = [0xe8fbff, 0x7fd0f4],
            AlphasOverLife = [0, .85f, 0],
            Additive = true,
            MovesWithNode = true,
        };

    /// <summary>
    /// A smaller relative of the fire in Fires, with 5 to 8 flames at a time. Being additive,
    /// flames that overlap grow brighter, and the low first alpha softens the spot where they
    /// start. It doesn't set MovesWithNode, so flames stay behind and form a trail when the node
    /// moves.
    /// </summary>
    [ParticleEffect("burning")]
    static ParticleEffect Burning =>
        new()
        {
            Sprite = ParticleSprite.Flame,
            ParticlesPerSecond = 16,
            Loops = true,
            LifetimeRange = new(.3f, .5f),
            SpeedRange = new(.8f, 1.6f),
            Direction = Up,
            Spread = 20,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .25f,
            WidthOverLife = new(.42f, .1f),
            ColorsOverLife = [0xffe070, 0xff8c28, 0xd03a18],
            AlphasOverLife = [.3f, 1, 0],
            Additive = true,
        };
}
