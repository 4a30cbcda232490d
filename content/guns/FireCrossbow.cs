/*
 * Builds the fire crossbow: two carried weapons, their common model and shot sound, the bolt with
 * its flame trail, and the patch of fire that is left on the ground. Bow ties the weapons to the
 * model and the sound by name, and Bolt ties the bullet to its particle effect in the same way.
 * The patch is a template of its own and plays the burning sound that the flame-thrower defines.
 */
using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Crossbows;
using static Vornic.Content.Patches;
using static Vornic.Content.People;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content;

/// <summary>The fire crossbow, whose bolts slow monsters and set them on fire.</summary>
static class FireCrossbow
{
    /// <summary>
    /// "firecrossbow" is passed twice, once as the name of the model and once as that of the sound.
    /// The two are registered separately below, so either can be renamed without the other.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_firecrossbow"), Strength(14.7, 16.5, 21, Super = .88f)]
    static Node Carried() => Bow<FireCrossbowGun>("firecrossbow", "firecrossbow", range: 4, charge: .4f);

    // A shorter range, so that its trail of fire stays on screen while the hero moves on.
    [Template("Prefabs/Weapon/weapon_firecrossbow_s")]
    static Node SuperCarried() => Bow<FireCrossbowGun>("firecrossbow", "firecrossbow", range: 3.7f, charge: .4f, super: true);

    [Model("firecrossbow")]
    static Sculpt Shape()
    {
        // The colours and the position V(.24f, .02f, .36f) go to the shared Bow shape. The torches
        // below use the same .24 for x, so they have to move along when the bow gets wider or
        // narrower.
        var s = Bow(0x5a2420, 0xe0502a, 0xffb030, V(.24f, .02f, .36f), .020f);
        s.BothSides(
            (s, d) =>
            {
                s.Paint(0xffa030, 1.6f).Ball(V(.24f * d, .045f, .38f), V(.026f, .036f, .026f)); // torches
                // No Paint comes before this cone, so it keeps the colour and brightness of the
                // torch. Its point moves from x = .24 to .245 and from z = .38 to .36, so the
                // flame leans slightly outwards and back.
                s.Cone(V(.24f * d, .06f, .38f), V(.245f * d, .13f, .36f), .020f, .004f); // flames
                // These stand about halfway along the arm at x = .13 and are thinner than the
                // torch flames, .016 against .020 at the base.
                s.Paint(0xff6a20, 1.2f).Cone(V(.13f * d, .02f, .28f), V(.14f * d, .085f, .27f), .016f, .003f); // small flames
            }
        );
        s.Paint(0xffd050, 1.6f).Ball(V(0, .034f, .37f), .026f); // tip
        return s;
    }

    /// <summary>
    /// "bolt_fire" has to match the particle effect below. Sting is the push-back that the other
    /// crossbows' bolts use too, so changing it is not a matter of this weapon alone.
    /// </summary>
    [Template(BulletFolder + "bullet_firecrossbow")]
    static Node Bullet() => Bolt<FireCrossBowBullet>(Flame, "bolt_fire", Sting, EffectConfig.Fircrossbow_Hit, reach: 2.9f).Slim();

    /// <summary>
    /// The path is the key of this template and is spelled differently from the type, so neither
    /// can be derived from the other. The sound belongs to the flame-thrower, and a change to it is
    /// heard here too.
    /// </summary>
    [Template(BulletFolder + "bullet_firecrossbow_s_vestigital")]
    static Node Trail() => Patch<FireCrossbowBullet_Vestigtal>(.45f, "trail_fire", "TrySounds/weapon_firegun-burn");

    /// <summary>
    /// Flames rise within a spread of 60 and shrink from .55 to .08. The alpha stays at .9 up to
    /// the middle colour and only then drops to 0, which keeps the fire dense near the bolt. With
    /// 130 per second living up to .5 seconds, at most about 65 exist at once.
    /// </summary>
    [ParticleEffect("bolt_fire")]
    static ParticleEffect FireTrail =>
        new()
        {
            Sprite = ParticleSprite.Flame,
            ParticlesPerSecond = 130,
            Loops = true,
            LifetimeRange = new(.25f, .5f),
            SpeedRange = new(.2f, 1),
            Direction = Up,
            Spread = 60,
            EmitterShape = EmitterShape.Box,
            EmitterSize = .1f,
            WidthOverLife = new(.55f, .08f),
            HasRandomRotation = true,
            ColorsOverLife = [0xffe888, 0xff9a28, 0xe04018],
            AlphasOverLife = [.9f, .9f, 0],
            Additive = true,
            SubEffects =
            [
                new()
                {
                    // Sparks have their own direction and gravity, so they scatter and fall while
                    // the flames above them rise. They live up to .6 seconds, slightly longer than
                    // the flames.
                    Sprite = ParticleSprite.Spark,
                    ParticlesPerSecond = 30,
                    Loops = true,
                    LifetimeRange = new(.3f, .6f),
                    SpeedRange = new(.5f, 2),
                    Spread = 180,
                    Gravity = 5,
                    WidthOverLife = new(.07f, .02f),
                    ColorsOverLife = [0xffc050],
                    Additive = true,
                },
            ],
        };

    /// <summary>
    /// The filter closes from 1500 to 400 within .3 seconds, close to the .35 of attack and release
    /// together, so the whoosh grows duller as it fades. The crackle starts at .03, just after the
    /// noise at .02.
    /// </summary>
    [Sound("firecrossbow")]
    static SoundRecipe ShotSound() =>
        GunSounds.Bow(
            new()
            {
                Waveform = Noise,
                Gain = 2,
                StartTime = .02f,
                Attack = .03f,
                Release = .32f,
                LowPass = 1500,
                LowPassTo = 400,
                FilterSweepTime = .3f,
                HighPass = 140,
                TremoloRate = 21,
                UnisonVoices = 2,
                UnisonWidth = 1,
            },
            Sparks(-8, 90, .3f, .03f, 900)
        );
}
