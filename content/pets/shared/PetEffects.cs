/*
 * Builds what is shown where a pet's blow lands: a pooled hit node and two ground impacts. Both
 * impacts come from Impact, which takes a light colour and the ring's final width and derives the
 * flash, the dent and the speed of the dust from that width, so one number scales them together.
 * The pieces of paving have fixed sizes and speeds and don't grow with it. Crater and Quake build
 * a new object at each read, so a change to a returned effect doesn't reach the next one.
 */
namespace Vornic.Content;

/// <summary>The effects where pets hit.</summary>
static class PetEffects
{
    /// <summary>
    /// Takes its look from the shared "hit" effect, so its particles aren't set here.
    /// </summary>
    [Template("Prefabs/Effect/weapon/ninja_hit")]
    static Node Cut() => EffectParts.Pooled("hit", .4f, 1.1f, 0xff7ab8);

    /// <summary>
    /// Width 5.4 gives a flash from 5.4 to 3.24, a dent 2.43 wide and dust at speeds from 4.86 to
    /// 6.48.
    /// </summary>
    [ParticleEffect("crater")]
    static ParticleEffect Crater => Impact(0xffb040, 5.4f);

    /// <summary>
    /// Smaller than the crater: the dent is 4.4 * .45 = 1.98 wide and the dust reaches a speed of
    /// 5.28.
    /// </summary>
    [ParticleEffect("quake")]
    static ParticleEffect Quake => Impact(0x5ae8ff, 4.4f);

    static ParticleEffect Impact(uint light, float width) =>
        new()
        {
            Sprite = ParticleSprite.Ring,
            BurstCount = 1,
            LifetimeRange = new(.34f, .36f),
            SpeedRange = new(4),
            Spread = 0,
            FlatOnGround = true,
            WidthOverLife = new(1, width),
            ColorsOverLife = [0xffffff, light],
            AlphasOverLife = [1, .9f, 0],
            Additive = true,
            SubEffects =
            [
                // flash
                EffectParts.Flash(ParticleSprite.Star, life: new(.14f, .16f), width: new(width, width * .6f), 0xffffff, light) with
                {
                    FlatOnGround = true,
                    HasRandomRotation = true,
                },
                // dent in the ground
                new()
                {
                    Sprite = ParticleSprite.Splatter,
                    BurstCount = 1,
                    LifetimeRange = new(1.4f, 1.5f),
                    SpeedRange = default,
                    FlatOnGround = true,
                    HasRandomRotation = true,
                    WidthOverLife = new(width * .45f),
                    ColorsOverLife = [0x24222a],
                    AlphasOverLife = [.5f, .45f, 0],
                },
                // dust
                new()
                {
                    Sprite = ParticleSprite.Smoke,
                    BurstCount = 16,
                    LifetimeRange = new(.4f, .7f),
                    SpeedRange = new(width * .9f, width * 1.2f),
                    EmitterShape = EmitterShape.Ring,
                    EmitterSize = .5f,
                    Drag = 4,
                    HasRandomRotation = true,
                    WidthOverLife = new(.45f, 1),
                    ColorsOverLife = [0xd8ccb8, 0x9a9288],
                    AlphasOverLife = [.8f, .5f, 0],
                },
                // pieces of paving
                new()
                {
                    Sprite = ParticleSprite.Shard,
                    BurstCount = 12,
                    LifetimeRange = new(.6f, .9f),
                    SpeedRange = new(4, 8),
                    Spread = 45,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = .7f,
                    Gravity = 20,
                    HasRandomRotation = true,
                    SpinSpeed = 400,
                    WidthOverLife = new(.3f, .2f),
                    ColorsOverLife = [0x6a6670],
                    AlphasOverLife = [1, 1, 0],
                },
            ],
        };
}
