/*
 * Defines the scatter gun, plain and super, with its bullets, shape and sound. The carried guns
 * share Handling and "scatter_fire" and differ in their bullet and in the number given to Fan. The
 * five barrels are only drawn: their angles come from the loop in Shape and not from Fan, so
 * changing one leaves the other as it is.
 */
using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Content.Weapons;

namespace Vornic.Content;

/// <summary>The scatter gun, with five barrels that fire in different directions.</summary>
static class Scattergun
{
    /// <summary>
    /// The point at z .42 lies just ahead of the middle muzzle, which ends at .405, and at the
    /// barrels' height of .005.
    /// </summary>
    static readonly Build Handling = new("scatter", V(0, .005f, .42f), .12f, 7, .20f, 1.05f, .03f);

    [Template("Prefabs/Weapon/weapon_scatter"), Strength(6.3, 6.4, 6.4, Super = .36f)]
    static Node Carried() => Gun<ScatterGun>(Handling, BulletConfig.Bullet_Scatter, "scatter_fire", range: 4.8f).Fan(11);

    [Template("Prefabs/Weapon/weapon_scatter_s")]
    static Node SuperCarried() => Gun<ScatterGun>(Handling, BulletConfig.Bullet_Scatter_S, "scatter_fire", range: 4.8f, super: true).Fan(16);

    [Model("scatter")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0x3f7a4a).Box(V(0, 0, 0), V(.045f, .055f, .13f), .018f); // receiver
        s.Paint(Dark).Box(V(0, -.01f, -.19f), V(.022f, .034f, .08f), .012f).Grip(); // stock
        s.Paint(0xe8c23a).Box(V(0, -.10f, .07f), V(.030f, .06f, .04f), .012f); // magazine
        // Counts from -2 to 2, so the middle barrel points straight ahead and the others mirror
        // each other. The outermost goes from x .036 to .124 over a length of .30, about 16
        // degrees.
        for (int i = -2; i <= 2; i++)
        {
            s.Paint(Dark).Cone(V(i * .018f, .005f, .1f), V(i * .062f, .005f, .40f), .017f, .021f); // barrel
            // At z .39 the barrel's axis has reached .018 + .044 × .29 / .30 = .0605 per step, so
            // the muzzle sits in line with its barrel. Change the barrel's ends and this factor
            // has to be worked out again.
            s.Paint(0xe8c23a).Cone(V(i * .0605f, .005f, .39f), V(i * .062f, .005f, .405f), .026f, .026f); // muzzle
        }
        return s;
    }

    [Template(BulletFolder + "bullet_scatter")]
    static Node Bullet() => Shot<NormalBullet>(19, 4.1f, new(0x8aff3a, .7f, .19f), Jab, EffectConfig.Scatter_Hit, EffectConfig.Scatter_HitWall);

    /// <summary>
    /// Besides its own speed and look, this bullet goes through Through(), which the plain one
    /// doesn't.
    /// </summary>
    [Template(BulletFolder + "bullet_scatter_s")]
    static Node SuperBullet() => Shot<NormalBullet>(20, 3.5f, new(0xffe03a, .85f, .24f), Jab, EffectConfig.Scatter_Hit, EffectConfig.Scatter_HitWall).Through();

    [Sound("scatter_fire")]
    static SoundRecipe ShotSound() =>
        GunSounds.Shot(Crack(-3, 2600, .03f), Bark(-1, 1050, .11f), Bark(-4, 850, .11f, .018f), Thump(-4, 180, .1f), Body(2, 380, .28f), Tail(-5, 2000, .46f));
}
