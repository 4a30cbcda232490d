/*
 * Supplies the assault rifle's carried nodes, model, bullets and fire sound as static factory
 * methods, each registered under the string in its attribute. The plain and the super gun share
 * one handling record, one range and one sound, and differ in the bullet they name and the super
 * flag. Strings hold the pieces together: the handling names the model, and both guns name the
 * sound, so a renamed key must change on both sides.
 */
using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Content.Weapons;

namespace Vornic.Content;

/// <summary>The assault rifle, the gun with which everybody begins.</summary>
static class AssaultRifle
{
    /// <summary>
    /// The point (0, .012, .52) lies on the axis of the barrel in Shape, .02 past its end at z =
    /// .50. Moving or lengthening the barrel means moving this point as well.
    /// </summary>
    static readonly Build Handling = new("ak47", V(0, .012f, .52f), .07f, 3, .10f, .62f);

    [Template("Prefabs/Weapon/weapon_ak47"), Strength(10)]
    static Node Carried() => Gun<AK47Gun>(Handling, BulletConfig.Bullet_Ak47, "ak47_fire", range: 5.2f);

    [Template("Prefabs/Weapon/weapon_ak47_s")]
    static Node SuperCarried() => Gun<AK47Gun>(Handling, BulletConfig.Bullet_Ak47_S, "ak47_fire", range: 5.2f, super: true);

    [Model("ak47")]
    static Sculpt Shape()
    {
        const uint grain = 0x7c4820;
        // Paint stays in force until the next Paint, so the order of these lines decides the
        // colours. The grip, for example, has no Paint of its own and takes the grain colour of
        // the butt plate before it.
        var s = Gun();
        s.Paint(0x343b42).Box(V(0, -.004f, .045f), V(.032f, .042f, .155f), .01f); // receiver
        s.Paint(0x59636e).Cone(V(0, .032f, -.08f), V(0, .032f, .17f), .027f, .027f); // dust cover
        s.Paint(0xa8b0b8).Box(V(0, .008f, .1f), V(.037f, .01f, .04f), .005f); // bolt
        s.Paint(Wood).Box(V(0, -.012f, -.19f), V(.024f, .03f, .09f), .012f, V(-6, 0, 0)); // stock
        s.Box(V(0, -.045f, -.225f), V(.024f, .028f, .06f), .012f, V(-28, 0, 0)); // lower edge of the stock
        s.Box(V(0, -.004f, .27f), V(.03f, .028f, .072f), .014f).Cone(V(0, .04f, .22f), V(0, .04f, .31f), .019f, .019f); // handguard
        s.Paint(grain).Box(V(0, -.04f, -.285f), V(.027f, .058f, .011f), .008f); // butt plate
        s.Box(V(0, -.078f, -.05f), V(.018f, .046f, .022f), .01f, V(18, 0, 0)); // grip
        s.Paint(0xd9a02c).Box(V(0, -.075f, .095f), V(.02f, .045f, .033f), .008f, V(-10, 0, 0)); // magazine
        // Tilted by -34 degrees after the -10 of the box above; the two straight boxes together
        // read as one bent magazine.
        s.Box(V(0, -.138f, .12f), V(.02f, .04f, .033f), .008f, V(-34, 0, 0)); // curved end of the magazine
        s.Paint(Dark).Ring(V(0, -.05f, .01f), .03f, .007f, V(0, 90, 0)); // trigger guard
        s.Box(V(0, .012f, .345f), V(.028f, .044f, .008f), .006f); // band
        s.Cone(V(0, .012f, .30f), V(0, .012f, .50f), .014f, .014f).Cone(V(0, .012f, .48f), V(0, .012f, .50f), .020f, .020f); // barrel and muzzle
        s.Cone(V(0, .044f, .34f), V(0, .03f, .41f), .01f, .01f).Cone(V(0, .02f, .445f), V(0, .068f, .455f), .014f, .007f); // gas tube and front sight
        s.Cone(V(0, .082f, 0), V(0, .082f, .08f), .018f, .021f).Box(V(0, .06f, .04f), V(.01f, .014f, .02f), .004f); // scope
        // At .023 to .024 its radius is about .004 more than that of the scope at the same place,
        // so it stands out as a band and isn't swallowed.
        s.Paint(0x49c6e8, .3f).Cone(V(0, .082f, .02f), V(0, .082f, .05f), .023f, .024f); // ring of the scope
        return s;
    }

    [Template(BulletFolder + "bullet_ak47")]
    static Node Bullet() => Shot<NormalBullet>(27, 4.4f, new(0xff9a1a, 1.1f, .17f), Jab, EffectConfig.Ak47_Hit, EffectConfig.Ak47_HitWall);

    [Template(BulletFolder + "bullet_ak47_s")]
    static Node SuperBullet() => Shot<NormalBullet>(29, 4.4f, new(0xff4a1a, 1.3f, .21f), Jab, EffectConfig.ak47_Hit_s, EffectConfig.Ak47_Hit_Wall_s);

    /// <summary>
    /// Passes Piercing where the plain bullets pass 4.4, and is finished with Through().
    /// </summary>
    [Template(BulletFolder + "bullet_ak47_super")]
    static Node PowerShot() =>
        Shot<NormalBullet>(25, Piercing, new(0x2aa8ff, 2.0f, .42f), Blow, EffectConfig.ak47_Hit_2, EffectConfig.ak47_Hit_2_wall_s).Through();

    [Template(BulletFolder + "bullet_ak47_s_super")]
    static Node SuperPowerShot() =>
        Shot<NormalBullet>(25, Piercing, new(0xff2a7a, 2.4f, .52f), Blow, EffectConfig.ak47_Hit_3_s, EffectConfig.ak47_Hit_3_s_wall).Through();

    [Sound("ak47_fire")]
    static SoundRecipe ShotSound() =>
        GunSounds.Shot(Crack(0, 2000, .045f), Bark(2, 900, .16f), Thump(-3, 150, .13f), Body(1, 420, .34f), Tail(-5, 1700, .5f), Clink(-26, 1850, .05f, .045f));
}
