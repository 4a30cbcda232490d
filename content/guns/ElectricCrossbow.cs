/*
 * Builds the electric crossbow out of separately registered pieces: the two carried weapons, the
 * sculpted model, the bolt, a lightning chain, a spark trail and the shot sound. The pieces refer
 * to one another by string, so a name passed to Bow or BoltLook has to match the attribute on the
 * piece it means. The bolt is the one piece assembled in several steps: a rocket is made first,
 * then its visible effect and its explosion are looked up inside it and adjusted.
 */
using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Crossbows;
using static Vornic.Content.People;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content;

/// <summary>The electric crossbow, whose bolts explode in lightning.</summary>
static class ElectricCrossbow
{
    /// <summary>
    /// The shot sound is called "elecorssbow" and the model "elecrossbow". The two spellings
    /// differ, and each has to agree with its own attribute below. Strength stands on this method
    /// alone and carries a separate Super value, so the numbers for both carried forms are tuned
    /// here.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_elecrossbow"), Strength(17.7, 19.8, Super = 1.21f)]
    static Node Carried() => Bow<EleCrossbowGun>("elecrossbow", "elecorssbow", range: 4.5f);

    [Template("Prefabs/Weapon/weapon_elecrossbow_s")]
    static Node SuperCarried() => Bow<EleCrossbowGun>("elecrossbow", "elecorssbow", range: 4.5f, super: true);

    [Model("elecrossbow")]
    static Sculpt Shape()
    {
        var s = Bow(0x343b52, 0x5a6a8a, 0x8feaff, V(.22f, 0, .20f), .015f);
        s.BothSides(
            (s, d) =>
            {
                // d mirrors x to the other side. The rings stand at x = .07, .115 and .16 while z
                // falls from .265 to .245, so the row bends back as it goes outwards.
                for (int i = 0; i < 3; i++)
                    s.Paint(0xffc83a).Ring(V((.07f + i * .045f) * d, .004f, .265f - i * .01f), .030f, .009f, V(0, 90, 0)); // coils
                s.Paint(0x8feaff, 2).Ball(V(.235f * d, 0, .20f), .036f); // sparks
            }
        );
        s.Paint(0x8feaff, 1.6f).Cone(V(0, .034f, .33f), V(0, .034f, .42f), .022f, .004f); // tip
        return s;
    }

    [Template(BulletFolder + "bullet_elecrossbow")]
    static Node Bullet()
    {
        // The callback gives the bullet its visible effect while the rocket is being built. The
        // next step depends on that, because it adds Trailing to this same effect.
        var bolt = Rockets.Rocket<EleCrossBowBullet, EleCrossBowExplode>(
            17,
            .21f,
            1.05f,
            EffectConfig.Eleccrossbow_Attack,
            b => b.BulletEffect = BoltLook(Current, "bolt_spark")
        );
        // The search includes inactive nodes, so the bullet is found even where its node is
        // switched off. A missing bullet or effect would end in a null reference here, when the
        // template is built.
        bolt.GetBelow<EleCrossBowBullet>(includeInactive: true)!.BulletEffect!.Add<Trailing>();
        // The explosion is a separate node, found by its shared name, with push-back and hit
        // settings of its own. It takes its push-back from Sting, so a change to Sting reaches
        // this blast as well.
        var blast = bolt.Find(GameConstVal.ExplodeCollision)!.Get<EleCrossBowExplode>()!;
        (blast.BackStartSpeed, blast.BackEndSpeed, blast.BackTime) = (Sting.From, Sting.To, Sting.Seconds);
        (blast.HittedEffectName, blast.HittedEnemyClip) = (EffectConfig.Eleccrossbow_Hit, Sounds.Find("elegunhit"));
        return bolt;
    }

    /// <summary>
    /// Uses the same Current as the look of the bolt, so a change to that value alters both
    /// together.
    /// </summary>
    [Template(BulletFolder + "bullet_elecrossbowpop")]
    static Node BoltCurrent() => Beams.Chain(Current, damping: .5f);

    [ParticleEffect("bolt_spark")]
    static ParticleEffect SparkTrail =>
        new()
        {
            Sprite = ParticleSprite.Star,
            ParticlesPerSecond = 120,
            Loops = true,
            LifetimeRange = new(.1f, .25f),
            SpeedRange = new(.2f, 1.5f),
            EmitterShape = EmitterShape.Box,
            EmitterSize = .16f,
            WidthOverLife = new(.5f, .1f),
            HasRandomRotation = true,
            ColorsOverLife = [0xffffff, 0x70a0ff],
            Additive = true,
        };

    /// <summary>
    /// The square layer has a pitch of 130 but a high-pass at 700. A square wave holds odd
    /// harmonics, so the fundamental and those at 390 and 650 are weakened and 910 is the first
    /// above the cut, which leaves a thin buzz.
    /// </summary>
    [Sound("elecorssbow")]
    static SoundRecipe ShotSound() =>
        GunSounds.Bow(
            Sparks(-2, 330, .25f, .01f, 2400),
            new()
            {
                Waveform = Square,
                Gain = -12,
                StartTime = .01f,
                Pitch = 130,
                PitchDrift = 5,
                Release = .22f,
                HighPass = 700,
                TremoloRate = 57,
                TremoloDepth = .8f,
                Distortion = 1,
            }
        );
}
