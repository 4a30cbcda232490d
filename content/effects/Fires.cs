/*
 * Holds three effects that burn or smoke without end. They loop and nothing here stops them, so
 * their end is up to the node that plays them. How dense they look follows from the rate times the
 * lifetime: raising either one puts more particles on the screen for as long as the effect runs.
 */
namespace Vornic.Content;

/// <summary>Flames and smoke.</summary>
static class Fires
{
    /// <summary>
    /// About 9 to 16 flames are alive at a time (26 a second, .35 to .6 seconds each). Their alpha
    /// ends at .8, not at 0: a flame disappears by shrinking from .62 to .08. The glow and the
    /// sparks are separate emitters, so each sets its own Loops.
    /// </summary>
    [ParticleEffect("fire")]
    static ParticleEffect Fire =>
        new()
        {
            Sprite = ParticleSprite.Flame,
            ParticlesPerSecond = 26,
            Loops = true,
            LifetimeRange = new(.35f, .6f),
            SpeedRange = new(.9f, 1.8f),
            Spread = 12,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .3f,
            WidthOverLife = new(.62f, .08f),
            Stretch = 1.3f,
            ColorsOverLife = [0xffe468, 0xffa02c, 0xe8501c],
            AlphasOverLife = [.9f, .95f, .8f],
            SubEffects =
            [
                new()
                {
                    // The glow stands still and pulses. A new one comes each .125 seconds and
                    // lives at least .3, so two or more overlap and the light has no dark gaps.
                    Sprite = ParticleSprite.SoftDot,
                    ParticlesPerSecond = 8,
                    Loops = true,
                    LifetimeRange = new(.3f, .5f),
                    SpeedRange = default,
                    WidthOverLife = new(1.6f, 1.4f),
                    ColorsOverLife = [0xff8a28],
                    AlphasOverLife = [0, .35f, 0],
                    Additive = true,
                },
                new()
                {
                    Sprite = ParticleSprite.Spark,
                    ParticlesPerSecond = 6,
                    Loops = true,
                    LifetimeRange = new(.5f, 1),
                    SpeedRange = new(1, 2),
                    Spread = 30,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = .35f,
                    Gravity = -1,
                    WidthOverLife = new(.07f, .02f),
                    ColorsOverLife = [0xffc050],
                    Additive = true,
                },
            ],
        };

    /// <summary>
    /// The jet follows the x axis, so the node must be turned to aim it. At 11 units a second for
    /// .5 seconds a puff would get 5.5 units far, and Drag shortens that. The brown at the end
    /// coincides with alpha 0, so it merely darkens the tip.
    /// </summary>
    [ParticleEffect("flames")]
    static ParticleEffect Flames =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 60,
            Loops = true,
            LifetimeRange = new(.35f, .5f),
            SpeedRange = new(8, 11),
            Direction = Vector3.UnitX,
            Spread = 9,
            Drag = 1.5f,
            Gravity = -1,
            WidthOverLife = new(.22f, 1.1f),
            HasRandomRotation = true,
            ColorsOverLife = [0xfff0a0, 0xffa030, 0xe04a18, 0x5a3a36],
            AlphasOverLife = [1, .9f, .7f, 0],
        };

    /// <summary>
    /// The first alpha of 0 lets puffs appear gradually. About 8 to 14 are alive at once, and a
    /// puff takes up to 2 seconds to clear.
    /// </summary>
    [ParticleEffect("smoke")]
    static ParticleEffect Smoke =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 7,
            Loops = true,
            LifetimeRange = new(1.2f, 2),
            SpeedRange = new(.5f, 1),
            Spread = 15,
            WidthOverLife = new(.35f, 1.1f),
            HasRandomRotation = true,
            SpinSpeed = 25,
            ColorsOverLife = [0x6a6872, 0x8a8892],
            AlphasOverLife = [0, .55f, .35f, 0],
        };
}
