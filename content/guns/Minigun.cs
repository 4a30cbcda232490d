/*
 * Defines the machine gun, plain and super, with its bullets, shapes and sound. The carried gun is
 * put together from two models: Handling names the body, and Turning hangs the barrels below it as
 * a node of their own, so that they can spin while the body stays still. The model "mg" joins both
 * in one solid shape. MinigunBarrels(Sculpt) draws the barrels for both uses, so they can't drift
 * apart.
 */
using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Content.Weapons;

namespace Vornic.Content;

/// <summary>The machine gun, which fires several bullets side by side.</summary>
static class Minigun
{
    /// <summary>The angle in degrees between two rows, if a pickup or a built-in gun adds one.</summary>
    const float RowAngle = 20;

    /// <summary>
    /// Names "mg_body", not "mg", because Turning adds the barrels. With "mg" here, a second,
    /// unmoving set of barrels would show inside the spinning one.
    /// </summary>
    static readonly Build Handling = new("mg_body", V(0, 0, .50f), .05f, 1, .30f, .80f);

    [Template("Prefabs/Weapon/weapon_mg"), Strength(2.15, 2.9, 2.7, 2.6, 2.7, Super = .8f)]
    static Node Carried() => Gun<MGGun>(Handling, BulletConfig.Bullet_Mg, "mg_fire", range: 5).Fan(RowAngle).Turning();

    // A boss is narrower than the row of bullets, so not all of them hit him.
    [Template("Prefabs/Weapon/weapon_mg_s")]
    static Node SuperCarried() => Gun<MGGun>(Handling, BulletConfig.Bullet_Mg_S, "mg_fire", range: 5, super: true).Row(.25f).Fan(RowAngle).Turning();

    [Model("mg")]
    static Sculpt Shape() => MinigunBarrels(MinigunBody());

    [Template(BulletFolder + "bullet_mg")]
    static Node Bullet() => Shot<NormalBullet>(20, 3.9f, new(0xffb42a, .8f, .13f), Jab, EffectConfig.Mg_Hit, EffectConfig.Mg_HitWall);

    /// <summary>
    /// Unlike the plain bullet, this one also goes through Through().
    /// </summary>
    [Template(BulletFolder + "bullet_mg_s")]
    static Node SuperBullet() => Shot<NormalBullet>(22, 3.9f, new(0xff5a1a, .95f, .16f), Jab, EffectConfig.Mg_Hit, EffectConfig.Mg_HitWall).Through();

    [Model("mg_body")]
    static Sculpt MinigunBody()
    {
        var s = Gun();
        s.Paint(0xc8482c).Disc(V(0, 0, -.06f), .085f, .12f, .03f); // motor
        // The caps lie at z .035 and -.155, which is .095 to either side of the motor's middle at
        // -.06.
        s.Paint(Steel).BothSides((s, d) => s.Disc(V(0, 0, -.06f + .095f * d), .09f, .025f, .014f)); // end caps of the motor
        for (int i = 0; i < 3; i++)
            s.Paint(Dark).Box(V(0, .025f, -.1f + i * .04f), V(.086f, .022f, .008f), .007f); // vents
        s.Paint(0x22262b).Box(V(0, .13f, -.06f), V(.018f, .016f, .1f), .012f); // handle
        s.BothSides((s, d) => s.Box(V(0, .10f, -.06f + .09f * d), V(.014f, .03f, .014f), .01f)); // posts of the handle
        s.Paint(0xd9a02c).Box(V(.09f, -.07f, -.04f), V(.06f, .06f, .07f), .02f); // ammunition box
        // The square of i bends the belt: x moves by 0, .003, .012, .027 and .048 while y drops
        // evenly by .028, so the end curls inwards below the gun.
        for (int i = 0; i < 5; i++)
            s.Paint(0xf0c050).Cone(V(-.085f + i * i * .003f, -.03f - i * .028f, -.09f), V(-.085f + i * i * .003f, -.03f - i * .028f, -.01f), .014f, .009f); // the belt's end
        return s;
    }

    /// <summary>
    /// The barrels alone, on a fresh sculpt, for the spinning node that Turning makes.
    /// </summary>
    [Model("mg_barrels")]
    static Sculpt MinigunBarrels() => MinigunBarrels(Gun());

    /// <summary>
    /// Adds the barrels to the sculpt it is given and returns that same sculpt, so it can carry on
    /// from a body or from an empty start.
    /// </summary>
    static Sculpt MinigunBarrels(Sculpt s)
    {
        for (int i = 0; i < 6; i++)
        {
            // Six barrels, 60 degrees apart on a circle of .045. Neighbours' centres are then also
            // .045 apart, and with a radius of .015 each there is a gap of .015 between them.
            float a = i * MathF.Tau / 6;
            s.Paint(0x2a2f35).Cone(V(MathF.Cos(a) * .045f, MathF.Sin(a) * .045f, .04f), V(MathF.Cos(a) * .045f, MathF.Sin(a) * .045f, .46f), .015f, .015f); // barrel
        }
        // The barrels reach .045 + .015 = .06 from the axis, so these discs of .07 and .068 stick
        // out a little and seem to hold the bundle together.
        return s.Paint(Light).Disc(V(0, 0, .36f), .07f, .018f, .01f).Disc(V(0, 0, .16f), .068f, .014f, .01f);
    }

    static Node Turning(this Node gun)
    {
        // The parent is the node "model" that the gun builder must have made, so this step comes
        // after Gun<T>. As its child, the bundle follows the gun's placement. The barrels are
        // drawn around x = 0 and y = 0, so a spin about z keeps them centred.
        var barrels = new Node("barrels", gun.Find("model"));
        barrels.Add<Model>(m => m.ModelName = "mg_barrels");
        barrels.Add<BarrelSpin>();
        return gun;
    }

    [Sound("mg_fire")]
    static SoundRecipe ShotSound() =>
        GunSounds.Shot(Crack(-1, 1800, .03f), Bark(2, 760, .12f), Thump(-2, 140, .1f), Body(1, 400, .34f), Tail(-5, 1700, .44f), Clink(-22, 1240, .05f, .03f));
}
