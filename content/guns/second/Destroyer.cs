/*
 * Builds the dynamite bundle, the smaller blasts that follow its own, and its fuse sparks and
 * models. Bundle fills in a shared Grenade and gives it the node from Stick as its extra bullet.
 * Both forms throw the same kind of bundle, and the raised one only changes how the gun fires.
 */
using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.SecondWeapons;

namespace Vornic.Content;

/// <summary>A bundle of dynamite whose sticks explode around it. The raised weapon throws two.</summary>
static class Destroyer
{
    [Template(Folder + "weapon_destroyer")]
    static Node Plain() => Thrower<DestroyerGun>(Bundle("second_destroyer", sticks: 4));

    [Template(Folder + "weapon_destroyer_1")]
    static Node Raised() =>
        Thrower<DestroyerGun>(
            Bundle("second_destroyer_1", sticks: 4),
            gun => (gun.ContinuousFireCount, gun.ContinuousFireDtTimeParam) = (2, .08f),
            raised: true
        );

    static Node Bundle(string shape, int sticks) =>
        Grenade<NormalHgrenadeBullet>(
            shape,
            0xff6a3a,
            radius: 1.6f,
            Burst("explosion", .85f),
            b =>
            {
                (b.ExtraBullet, b.ExtraBulletCount, b.ExplodeClip) = (Stick(), sticks + 1, Sounds.Find("explosion"));
                // Grenade sets the picture before it runs this callback, so the sparks can hang on
                // it and travel with the bundle.
                EffectParts.Burst(new("fuse", b.BulletEffect), "fuse");
            }
        );

    /// <summary>
    /// No bullet carries this blast, so Alone gives it a parent node. Alone returns that parent,
    /// not the blast, and so does this method.
    /// </summary>
    static Node Stick() =>
        Blast<HgrenadeExplode>(1.15f, Burst("firecracker", 1.3f), "", set: b => (b.DelayExplodeTime, b.MinRadio, b.MaxRadio) = (.35f, .7f, 1.3f)).Alone();

    /// <summary>
    /// At 70 sparks a second that live .25 seconds on average, about 17 are visible at once.
    /// </summary>
    [ParticleEffect("fuse")]
    static ParticleEffect Fuse =>
        new()
        {
            Sprite = ParticleSprite.Spark,
            ParticlesPerSecond = 70,
            Loops = true,
            LifetimeRange = new(.15f, .35f),
            SpeedRange = new(1.5f, 4),
            Gravity = 6,
            WidthOverLife = new(.11f, .03f),
            Stretch = 2.5f,
            ColorsOverLife = [0xfff4c0, 0xff8020],
            Additive = true,
        };

    [Model("second_destroyer")]
    static Sculpt PlainModel() => Model(0xe03a2c, Dark);

    [Model("second_destroyer_1")]
    static Sculpt RaisedModel() => Model(0x3a3448, Gold);

    static Sculpt Model(uint paint, uint straps)
    {
        var s = Thing();
        for (int i = 0; i < 6; i++)
        {
            // The sticks stand .1 from the middle, so neighbours are .1 apart. That is just under
            // twice their radius of .052, and they touch. The extra 30 degrees puts a groove at
            // the front, where the clock sits.
            s.At(default, V(0, 60 * i + 30, 0));
            s.Paint(paint).Disc(V(0, 0, .1f), .052f, .21f, .012f, V(90, 0, 0)); // a stick
            s.Paint(0xf4e2b0).Disc(V(0, .21f, .1f), .034f, .01f, .006f, V(90, 0, 0)); // end of the stick
        }
        // The frame must be reset after the loop. The radius of .158 just clears the outside of
        // the sticks at .1 + .052.
        s.At(default).Paint(straps).BothSides((s, d) => s.Disc(V(0, .125f * d, 0), .158f, .022f, .01f, V(90, 0, 0))); // straps
        // The layers must keep their order in depth: the case ends at z = .178, the dial at .184,
        // and the hands lie at .186.
        s.Paint(straps).Disc(V(0, 0, .15f), .088f, .028f, .012f).Paint(0xfff8e8, .3f).Disc(V(0, 0, .17f), .068f, .014f, .006f); // clock
        s.Paint(0xd02a20).Cone(V(0, 0, .186f), V(0, .048f, .186f), .01f, .007f).Cone(V(0, 0, .186f), V(.034f, -.015f, .186f), .01f, .007f); // clock hands
        s.Paint(0xc9a06a).Cone(V(0, .15f, 0), V(.02f, .29f, 0), .016f, .014f).Cone(V(.02f, .29f, 0), V(.08f, .33f, 0), .014f, .014f); // fuse
        s.Paint(0xffd24a, 1.6f).Ball(V(.095f, .335f, 0), .034f); // spark
        return s;
    }
}
