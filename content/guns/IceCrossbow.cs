/*
 * Builds the ice crossbow with two kinds of bolt, an ordinary one and a larger one that freezes.
 * Both start from the same Bolt helper, and the freezing one is then changed by enlarging its
 * visible effect and resizing its collider. Its trail is likewise a copy of the ordinary trail
 * with more and larger shards and an added mist. Model, trails and sound are found by name.
 */
using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Crossbows;
using static Vornic.Content.People;
using static Vornic.Content.Sounding.Tones;

namespace Vornic.Content;

/// <summary>The ice crossbow, which freezes monsters with every n-th bolt.</summary>
static class IceCrossbow
{
    /// <summary>
    /// Neither range nor charge is given, so both carried weapons use the defaults of Bow and
    /// change along with them.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_icecrossbow"), Strength(25, 28, Super = 1.57f)]
    static Node Carried() => Bow<IceCrossbowGun>("icecrossbow", "TrySounds/weapon_icecrossbow");

    [Template("Prefabs/Weapon/weapon_icecrossbow_s")]
    static Node SuperCarried() => Bow<IceCrossbowGun>("icecrossbow", "TrySounds/weapon_icecrossbow", super: true);

    [Model("icecrossbow")]
    static Sculpt Shape()
    {
        var s = Bow(0x3f6a9a, 0x9fe4ff, 0xd8f8ff, V(.26f, 0, .12f), .018f, .25f);
        s.BothSides(
            (s, d) =>
            {
                // Set once before the loop, so the blend and the pale colour hold for all the
                // icicles on this side.
                s.Blend(.001f).Paint(0xd8f8ff, .5f);
                // The icicles get shorter and thinner outwards. The first runs from x = .08 to .11
                // and z = .28 to .41, the last from x = .22 to .28 and z = .21 to .31, so they
                // splay and follow the arm back.
                for (int i = 0; i < 3; i++)
                    s.Cone(V((.08f + i * .07f) * d, 0, .28f - i * .035f), V((.11f + i * .085f) * d, .01f, .41f - i * .05f), .022f - i * .002f, .002f); // icicles
            }
        );
        s.Paint(0x9fe4ff, .5f).Cone(V(0, .03f, .30f), V(0, .034f, .47f), .028f, .002f); // tip
        return s;
    }

    [Template(BulletFolder + "bullet_icecrossbow")]
    static Node Bullet() => Bolt<IceCrossBowBullet>(Frost, "bolt_ice", Sting, EffectConfig.Icecrossbow_Hit);

    [Template(BulletFolder + "bullet_icecrossbow_frozen")]
    static Node FreezingBullet()
    {
        // The colour matches the pale ice of the model, and "bolt_frost" is the denser trail, so
        // this bolt can be told from an ordinary one in flight.
        var bolt = Bolt<IceCrossBowFrozenBullet>(0xd8f8ff, "bolt_frost", Sting, EffectConfig.Icecrossbow_Hit);
        // Get finds the bullet through its base type. The scale applies to the visible effect
        // alone and leaves the collider as it was.
        bolt.Get<BaseBullet>()!.BulletEffect!.LocalScale = new(1.6f);
        // Replaces the size that Bolt gave the collider, since scaling the effect did not touch
        // it. Look and hit area have to be changed separately.
        bolt.Get<BoxCollider>()!.Size = new(.3f, .7f);
        return bolt;
    }

    [ParticleEffect("bolt_ice")]
    static ParticleEffect IceTrail =>
        new()
        {
            Sprite = ParticleSprite.Shard,
            ParticlesPerSecond = 90,
            Loops = true,
            LifetimeRange = new(.25f, .5f),
            SpeedRange = new(.2f, .9f),
            Spread = 180,
            Gravity = 3,
            WidthOverLife = new(.2f, .04f),
            HasRandomRotation = true,
            SpinSpeed = 200,
            ColorsOverLife = [0xe8fbff, 0x6fc8f0],
            Additive = true,
        };

    /// <summary>
    /// Whatever is not listed here comes from the ordinary trail, including lifetime, gravity and
    /// colours, so an edit there shows up in both.
    /// </summary>
    [ParticleEffect("bolt_frost")]
    static ParticleEffect FrostTrail =>
        IceTrail with
        {
            ParticlesPerSecond = 150,
            WidthOverLife = new(.3f, .05f),
            SubEffects =
            [
                new()
                {
                    // The mist widens from .35 to .8 while it fades, which softens the outline of
                    // the shards.
                    Sprite = ParticleSprite.SoftDot,
                    ParticlesPerSecond = 60,
                    Loops = true,
                    LifetimeRange = new(.3f, .6f),
                    SpeedRange = new(.1f, .5f),
                    WidthOverLife = new(.35f, .8f),
                    ColorsOverLife = [0x8fe0ff],
                    AlphasOverLife = [.5f, 0],
                    Additive = true,
                },
            ],
        };

    /// <summary>
    /// The second bell is a fifth above the first, starts .035 seconds later and is 3 lower in
    /// gain, so the pair is heard as a quick rising chime.
    /// </summary>
    [Sound("TrySounds/weapon_icecrossbow")]
    static SoundRecipe ShotSound() => GunSounds.Bow(Bell("e7", .015f, -12, .25f), Bell("b7", .05f, -15, .22f), Sparks(-10, 160, .2f, .02f, 4000));
}
