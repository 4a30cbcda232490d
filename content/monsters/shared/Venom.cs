/*
 * Builds poison puddles and declares the pictures and particles that belong to them. Puddle makes
 * a trigger with a picture below it and a bullet that holds the lifetime; Seeping, on the picture,
 * reads that lifetime to spread the puddle and dry it up. Pool paints the picture from three
 * colours, so other liquids can share the shape. Particles and pictures are found by the names in
 * their attributes, which must match the strings passed here.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.Missiles;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>
/// The monsters' poison. It is bright yellow-green with an orange rim, so that it looks neither like grass nor like the hero's own poison.
/// </summary>
static class Venom
{
    public const uint Bright = 0xb4f020,
        Deep = 0x7aa818;
    static readonly Vector3 Up = V(0, 0, -1);

    public static Node Puddle(float radius, float seconds, string sprite = "Effect/venom")
    {
        var root = Trigger(.72f, hurtsByTag: true);
        // The trigger's .72 and the picture's 2.15 are meant for radius 1, and the root scales
        // both together. The radius can't go on the picture, because Seeping overwrites that
        // node's scale in every update.
        root.LocalScale = new(radius);
        var picture = Marks.Lay(new("picture", root), sprite, 2.15f, glows: false);
        picture.Add<Seeping>();
        picture.Get<SpriteView>()!.Order = -60; // under the marks
        root.Add<VenomBullet>(b => (b.m_LiveTime, b.m_DamageEffect) = (seconds, Single("venom_splash", .8f, .7f)));
        return root;
    }

    /// <summary>Bubbles above a puddle, which returns them to the pool.</summary>
    [Template(Effects + "2001_death")]
    static Node Bubbles() => Pooled("venom_bubbles", 60);

    [Sprite("Effect/venom", 256, 256)]
    static void Pool(Brush b) => Pool(b, 0xff8a1a, Deep, Bright);

    /// <summary>A puddle with a rim, a darker edge and bubbles.</summary>
    public static void Pool(Brush b, uint rim, uint shore, uint middle)
    {
        // Painted from the outside in, so each smaller blot leaves a border of the one before. The
        // central discs have radii of 98, about 91 and about 78, which leaves a thin rim and a
        // broader shore.
        Blot(b.Ink(rim), 1);
        Blot(b.Ink(shore), .93f);
        Blot(b.RadialGradient(Brush.Rgb(middle), Brush.Rgb(shore), 128, 128, 125), .8f);
        foreach (
            var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(96, 100, 14), (156, 88, 8), (164, 150, 17), (104, 166, 9), (130, 128, 6), (70, 140, 7)]
        )
            b.Ink(shore, .8f).Ring(x, y, r, 3).Ink(0xffffff, .7f).Dot(x - r * .3f, y - r * .3f, r * .28f);

        static void Blot(Brush b, float size)
        {
            b.Dot(128, 128, 98 * size);
            for (int i = 0; i < 9; i++)
            {
                // Nine steps of .7 make 6.3, just about a full turn, and the inner sine makes the
                // spacing uneven. Nothing here is random, because all three blots need their lobes
                // at the same angles to fit into each other.
                var (sin, cos) = MathF.SinCos(i * .7f + .25f * MathF.Sin(i * 5));
                float lobe = 30 + 9 * MathF.Sin(i * 2.4f);
                // A lobe shrinks by as many pixels as the central disc, which keeps the border
                // equally wide all around. The smallest lobe is about 21, so at size .8 only 1.4
                // remains; a size below about .79 would make it negative.
                b.Dot(128 + cos * 84, 128 + sin * 84, lobe - 98 * (1 - size));
            }
        }
    }

    [ParticleEffect("venom_bubbles")]
    public static ParticleEffect Bubbling =>
        new()
        {
            Sprite = ParticleSprite.Ring,
            ParticlesPerSecond = 6,
            Loops = true,
            LifetimeRange = new(.4f, .8f),
            SpeedRange = new(.2f, .6f),
            Direction = Up,
            Spread = 10,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .7f,
            WidthOverLife = new(.08f, .26f),
            ColorsOverLife = [0xf4ffc0],
            AlphasOverLife = [.9f, .8f, 0],
            Additive = true,
        };

    [ParticleEffect("venom_splash")]
    static ParticleEffect Splash =>
        new()
        {
            Sprite = ParticleSprite.Splatter,
            BurstCount = 18,
            LifetimeRange = new(.4f, .7f),
            SpeedRange = new(2, 6),
            Direction = Up,
            Spread = 65,
            Gravity = 15,
            WidthOverLife = new(.3f, .16f),
            ColorsOverLife = [Bright, Deep],
            AlphasOverLife = [1, 1, 0],
            SubEffects =
            [
                new()
                {
                    Sprite = ParticleSprite.Smoke,
                    BurstCount = 6,
                    LifetimeRange = new(.4f, .7f),
                    SpeedRange = new(.6f, 1.8f),
                    Drag = 3,
                    WidthOverLife = new(.6f, 1.3f),
                    HasRandomRotation = true,
                    ColorsOverLife = [Bright, Deep],
                    AlphasOverLife = [.7f, 0],
                },
            ],
        };

    /// <summary>
    /// With 5 drops a second that live .5 to .7 seconds, about three are visible at a time.
    /// </summary>
    [ParticleEffect("venom_drip")]
    static ParticleEffect Drip =>
        new()
        {
            Sprite = ParticleSprite.Splatter,
            ParticlesPerSecond = 5,
            Loops = true,
            LifetimeRange = new(.5f, .7f),
            SpeedRange = new(.2f, .8f),
            EmitterShape = EmitterShape.Box,
            EmitterSize = .25f,
            Gravity = 8,
            WidthOverLife = new(.13f, .1f),
            ColorsOverLife = [Bright],
            AlphasOverLife = [1, 1, 0],
        };
}

/// <summary>The picture of a puddle. It spreads at the beginning and dries up at the end.</summary>
public sealed class Seeping : Component
{
    /// <summary>
    /// A puddle that lives less than the sum, .62 seconds, starts to dry before it has fully
    /// spread.
    /// </summary>
    const float SpreadSeconds = .22f,
        DrySeconds = .4f;

    BaseBullet puddle = null!;
    float age;

    protected override void OnCreate()
    {
        puddle = Node.GetAbove<BaseBullet>()!;
        // The turn is only for looks, so it draws from the cosmetic random numbers and leaves the
        // game's own sequence alone.
        Node.LocalAngles = V(0, 0, GameRandom.Cosmetic.Range(0, 360f));
        // Equal to the start of the spreading in OnUpdate, so that the picture doesn't jump at the
        // first update.
        Node.LocalScale = new(.4f);
    }

    protected override void OnUpdate()
    {
        age += BaseScene.GetDtTime();
        // Stays 1 until the last .4 seconds, then falls to 0. With .2 seconds left it is .5, which
        // gives a scale of .85 and an opacity of .46.
        float left = Math.Clamp((puddle.m_LiveTime - age) / DrySeconds, 0, 1);
        // OutBack goes a little past 1 before it settles, and Lerp doesn't clamp, so the puddle
        // briefly swells beyond its size. Min holds the ease at its end afterwards.
        Node.LocalScale = new(float.Lerp(.4f, 1, Tween.ApplyEase(Ease.OutBack, MathF.Min(1, age / SpreadSeconds))) * float.Lerp(.7f, 1, left));
        Get<SpriteView>()!.Alpha = .92f * left;
    }
}
