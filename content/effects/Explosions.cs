/*
 * Builds three explosions from a shared kit of parts. Each named effect is the short Flash with a
 * list of SubEffects, and adjusts single parts using "with" where it needs another shape. The
 * parts also derive from each other: Heat starts from Flash, Smoke and Dust from Fire, so an edit
 * to Flash or Fire spreads to whatever the derived part doesn't override. Each read of a property
 * gives a new object, which keeps the adjustments of one explosion out of the others. Inside this
 * class, Flash means the property below and not the method of EffectParts.
 */
namespace Vornic.Content;

/// <summary>Explosions. At scale 1 they fill a circle with a radius of two units.</summary>
static class Explosions
{
    /// <summary>The explosion of grenades, rockets and oil drums: a wide ball of fire.</summary>
    [ParticleEffect("explosion")]
    static ParticleEffect Explosion => Flash with { SubEffects = [Smoke, Fire, Heat, Wave(0xffd890), Sparks, Debris(6, 0x3a3840)] };

    /// <summary>The impact of a shell: a pillar of fire, and dust that spreads over the ground.</summary>
    [ParticleEffect("shell_burst")]
    static ParticleEffect ShellBurst =>
        Flash with
        {
            SubEffects =
            [
                Dust,
                Fire with
                {
                    EmitterSize = .3f,
                    SpeedRange = new(1, 11),
                    Spread = 12,
                    WidthOverLife = new(1.1f, 1.4f),
                },
                Heat,
                Wave(0xffffff),
                Sparks with
                {
                    SpeedRange = new(8, 15),
                    Spread = 30,
                },
            ],
        };

    /// <summary>The explosion of a mine: a fountain of earth.</summary>
    [ParticleEffect("mine_burst")]
    static ParticleEffect MineBurst =>
        Flash with
        {
            SubEffects =
            [
                Dust,
                Dust with
                {
                    EmitterShape = EmitterShape.Disc,
                    SpeedRange = new(4, 12),
                    Spread = 24,
                    Gravity = 9,
                    ColorsOverLife = [0xffd070, 0xb08a58, 0x8a7258, 0x8f887c],
                },
                Heat with
                {
                    LifetimeRange = new(.15f, .25f),
                },
                Wave(0xff6a3a),
                Debris(16, 0x5a4230) with
                {
                    SpeedRange = new(6, 11),
                    Spread = 40,
                    WidthOverLife = new(.3f, .2f),
                },
            ],
        };

    // ---- parts of explosions ----

    static ParticleEffect Flash =>
        new()
        {
            BurstCount = 1,
            LifetimeRange = new(.14f, .16f),
            SpeedRange = default,
            WidthOverLife = new(2.2f, 4.5f),
            ColorsOverLife = [0xfff2c0, 0xff9a30],
            Additive = true,
        };

    /// <summary>
    /// Also the base of Smoke and Dust, which keep its sprite, random rotation and SpinSpeed. Smoke
    /// keeps the emitter, the Spread and the Gravity as well. The negative Gravity lifts the puffs,
    /// while Drag brakes their fast start so that the ball stays compact. It isn't additive, and a
    /// part derived from it isn't either unless it says so.
    /// </summary>
    static ParticleEffect Fire =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            BurstCount = 12,
            LifetimeRange = new(.3f, .55f),
            SpeedRange = new(2.5f, 7),
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .6f,
            Spread = 80,
            Drag = 5,
            Gravity = -2,
            WidthOverLife = new(.9f, 1.6f),
            HasRandomRotation = true,
            SpinSpeed = 60,
            ColorsOverLife = [0xffffe0, 0xffe050, 0xffa020, 0xf0501c],
            AlphasOverLife = [1, 1, .9f, 0],
        };

    /// <summary>The glow inside the fire.</summary>
    static ParticleEffect Heat =>
        Flash with
        {
            BurstCount = 2,
            LifetimeRange = new(.3f, .4f),
            SpeedRange = new(2, 3),
            Spread = 30,
            WidthOverLife = new(2.6f, 2),
            ColorsOverLife = [0xffe070, 0xff6a18],
            AlphasOverLife = [.9f, .6f, 0],
        };

    /// <summary>Smoke after the fire, thin enough to see the fight through it.</summary>
    static ParticleEffect Smoke =>
        Fire with
        {
            BurstCount = 5,
            LifetimeRange = new(.8f, 1),
            SpeedRange = new(1.5f, 4),
            Drag = 3,
            WidthOverLife = new(.9f, 1.7f),
            ColorsOverLife = [0x6a6068, 0x55535c, 0x8a8892],
            AlphasOverLife = [0, .5f, .35f, 0],
        };

    /// <summary>
    /// Gravity must be reset to 0 here, or the dust would rise with the -2 of Fire. The ring and
    /// the wide Spread push it outwards. MineBurst uses it twice: as it is, and as a fountain with
    /// a Disc, a Spread of 24 and a Gravity of 9. That copy has four colours but still the three
    /// alphas from here, as the two lists may differ in length.
    /// </summary>
    static ParticleEffect Dust =>
        Fire with
        {
            BurstCount = 10,
            LifetimeRange = new(.5f, .8f),
            EmitterShape = EmitterShape.Ring,
            EmitterSize = .3f,
            SpeedRange = new(4, 6),
            Spread = 90,
            Drag = 3,
            Gravity = 0,
            WidthOverLife = new(.6f, 1.2f),
            ColorsOverLife = [0xe8d8b8, 0xb9ae9c, 0x8f887c],
            AlphasOverLife = [.9f, .7f, 0],
        };

    /// <summary>
    /// The class name is needed, since plain Flash would be the property of this class, which can't
    /// be called. The ring grows from .8 to 6 within .3 seconds and fades to 0 on the way, so it
    /// doesn't vanish at full size with a visible edge.
    /// </summary>
    static ParticleEffect Wave(uint color) =>
        EffectParts.Flash(ParticleSprite.Ring, life: new(.28f, .3f), width: new(.8f, 6), color) with
        {
            FlatOnGround = true,
            AlphasOverLife = [.9f, 0],
        };

    /// <summary>
    /// Stretch draws the sparks as streaks, and the strong Gravity bends their paths within their
    /// short life. ShellBurst raises the speed to 8 to 15 and cuts the Spread to 30, which turns
    /// the shower into a jet that follows its pillar of fire.
    /// </summary>
    static ParticleEffect Sparks =>
        new()
        {
            Sprite = ParticleSprite.Spark,
            BurstCount = 16,
            LifetimeRange = new(.3f, .6f),
            SpeedRange = new(5, 11),
            Spread = 90,
            Gravity = 14,
            WidthOverLife = new(.14f, .05f),
            Stretch = 3,
            ColorsOverLife = [0xfff0a0, 0xff7020],
            Additive = true,
        };

    /// <summary>
    /// The caller chooses how many shards fly and their colour: 6 dark ones for Explosion, 16 brown
    /// ones for MineBurst. With up to 1 second they outlive the fire, so a node that plays either
    /// effect has to stay that long. The repeated 1 in the alphas keeps them solid for a while
    /// before they fade.
    /// </summary>
    static ParticleEffect Debris(int count, uint color) =>
        new()
        {
            Sprite = ParticleSprite.Shard,
            BurstCount = count,
            LifetimeRange = new(.7f, 1),
            SpeedRange = new(3, 7),
            Spread = 70,
            Gravity = 16,
            WidthOverLife = new(.2f, .14f),
            HasRandomRotation = true,
            SpinSpeed = 500,
            ColorsOverLife = [color],
            AlphasOverLife = [1, 1, 0],
        };
}
