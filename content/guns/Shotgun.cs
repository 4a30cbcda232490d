/*
 * Declares the shotgun in a plain and a super form: what the hero holds, how it looks, what it
 * fires, what it ejects and how it sounds. The attributes put each part under a name, and the
 * parts meet through those names: Carried asks for "bullet_shotgun" and "shotgun_fire", which
 * Bullet and ShotSound supply. Both forms share Handling, the sculpt and the sound, and differ in
 * their bullet and the super flag.
 */
using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Content.Weapons;

namespace Vornic.Content;

/// <summary>The shotgun, which has a short range and throws monsters back.</summary>
static class Shotgun
{
    /// <summary>
    /// Both bullets take this one value, so a change moves the plain and the super shot together.
    /// The gun's own range of 4.1 is set apart from it, in each of the two rows.
    /// </summary>
    const float Reach = 3.4f;

    /// <summary>
    /// The muzzle at z .50 lies just beyond the barrels, which end at .48, so it has to move along
    /// if Shape changes their length.
    /// </summary>
    static readonly Build Handling = new("shotgun", V(0, .012f, .50f), .20f, 16, .34f, 1.25f, .09f);

    [Template("Prefabs/Weapon/weapon_shotgun"), Strength(14.4, 11.8, 9.9, Super = 1.09f)]
    static Node Carried() => Gun<ShotGun>(Handling, "bullet_shotgun", "shotgun_fire", range: 4.1f, charge: .15f);

    [Template("Prefabs/Weapon/weapon_shotgun_s")]
    static Node SuperCarried() => Gun<ShotGun>(Handling, "bullet_shotgun_s", "shotgun_fire", range: 4.1f, charge: .15f, super: true);

    [Model("shotgun")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0x8a949e).Box(V(0, 0, .01f), V(.038f, .046f, .1f), .014f); // receiver
        s.Paint(0xd9a02c).Box(V(0, -.004f, .01f), V(.042f, .02f, .055f), .01f); // engraved plates
        s.Paint(Wood).Cone(V(0, -.01f, -.09f), V(0, -.04f, -.15f), .032f, .028f); // wrist
        // No Paint here, since a shape keeps the last colour given: stock and pump stay Wood like
        // the wrist, so the order of these lines matters.
        s.Box(V(0, -.048f, -.225f), V(.028f, .05f, .075f), .02f, V(-12, 0, 0)); // stock
        s.Box(V(0, -.032f, .24f), V(.036f, .028f, .09f), .018f); // pump
        // Centres run .186, .222, .258, .294, evenly about the pump's centre at .24. At .039 the
        // grooves are wider than the pump's .036, or they would vanish inside it.
        for (int i = 0; i < 4; i++)
            s.Paint(0x5c3018).Box(V(0, -.034f, .186f + i * .036f), V(.039f, .029f, .006f), .005f); // grooves of the pump
        for (int i = 0; i < 3; i++)
            s.Paint(0xd8382c).Box(V(0, -.045f, -.19f - i * .03f), V(.038f, .03f, .01f), .009f); // spare shells
        s.Paint(Dark).Box(V(0, -.062f, -.3f), V(.03f, .056f, .011f), .008f, V(-12, 0, 0)); // butt plate
        s.Ring(V(0, -.052f, -.04f), .03f, .007f, V(0, 90, 0)); // trigger guard
        // Centres .038 apart with a radius of .022 let the two barrels overlap slightly, which
        // leaves no gap.
        s.BothSides((s, d) => s.Paint(0x343b44).Cone(V(.019f * d, .016f, .1f), V(.019f * d, .016f, .48f), .022f, .022f)); // barrels
        s.Paint(0xd9a02c).Box(V(0, .014f, .41f), V(.044f, .026f, .008f), .007f).Ball(V(0, .043f, .47f), .009f); // band and bead
        return s;
    }

    [Template(BulletFolder + "bullet_shotgun")]
    static Node Bullet() => Shot<NewShotBullet>(23, Reach, new(0xff8a2a, .75f, .20f), Blow, EffectConfig.Scatter_Hit, EffectConfig.Scatter_HitWall);

    [Template(BulletFolder + "bullet_shotgun_s")]
    static Node SuperBullet() => Shot<NewShotBullet>(24, Reach, new(0xff3a2a, .9f, .26f), Blow, EffectConfig.Scatter_Hit, EffectConfig.Scatter_HitWall);

    /// <summary>The cartridge that the shotgun ejects.</summary>
    [Template("Prefabs/Effect/weapon/shotgun_dandao_beijing")]
    static Node ShotgunCase()
    {
        var node = EffectParts.Single("shell_red", 1, 1.7f);
        // Depends on Single naming its particle node ParticleName; the ! checks nothing, so a
        // missing node would throw here.
        node.Find(GameConstVal.ParticleName)!.LocalPosition = new(-.35f, 0, 0);
        return node;
    }

    [Sound("shotgun_fire")]
    static SoundRecipe ShotSound() =>
        GunSounds.SlowShot(
            Crack(-2, 1700, .05f),
            Bark(1, 620, .22f),
            Thump(-1, 130, .22f),
            Body(4, 280, .5f),
            Tail(-4, 1700, .8f),
            Clink(-20, 760, .07f, .2f),
            Clink(-18, 1010, .08f, .29f)
        );
}
