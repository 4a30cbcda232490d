/*
 * Builds a lure that is set down ahead of the hero, with its gun, explosion, fire, particles and
 * models. Planted joins the fire area, the blast and the decorated picture into one mine, and
 * Planter puts that mine into a gun with its own firing point. The call radius sets both the
 * distance at which the mine notices monsters and the size of the rings, so the two stay in step.
 * Effects, sprite and models are looked up by the names in their attributes, which must match the
 * strings used here.
 */
using Vornic.Weapon;
using static Vornic.Content.People;
using static Vornic.Content.SecondWeapons;

namespace Vornic.Content;

/// <summary>A mushroom that attracts monsters until it explodes and burns. That of the raised weapon has a larger range.</summary>
static class CharmMushroom
{
    const uint Pink = 0xff6ab4;

    /// <summary>The radius for which the effect of its range is drawn.</summary>
    const float Call = 4;

    [Template(Folder + "weapon_charmroom")]
    static Node Plain() => Planter(Planted("second_charmroom", call: 3.5f, radius: 1.9f));

    [Template(Folder + "weapon_charmroom_1")]
    static Node Raised() => Planter(Planted("second_charmroom_1", call: 4.2f, radius: 2.2f), raised: true);

    // Placed well ahead of the hero. At his feet it would attract all monsters to him.
    static Node Planter(Node mushroom, bool raised = false)
    {
        // The callback runs after the shared defaults, so the limit of 1 replaces the 2 that other
        // second weapons get.
        var gun = Thrower<CharmroomGun>(mushroom, gun => gun.m_MaxFireTimes = 1, raised);
        new Node("firePoint", gun) { LocalPosition = V(0, 0, 1.9f), LocalAngles = V(0, -90, 0) };
        return gun;
    }

    static Node Planted(string shape, float call, float radius)
    {
        var fire = new Node("fire");
        // Field returns nothing. It hangs the damaging area under the node it is given and adds
        // the pulse that drives it, so the node must exist first. The 1.7 is the same for both
        // forms, although their blasts differ.
        Field<CharmRoomFireBullet>(fire, 1.7f, seconds: 1.3f, EffectConfig.Firegun_Hit);
        // The burst is drawn for a blast of radius 1.9. The plain form shows it at scale 1, the
        // raised one at 2.2 / 1.9, about 1.16.
        var blast = Blast<CharmroomExplode>(radius, Burst("charm_burst", radius / 1.9f, Pink), "TrySounds/weapon_charmroom", push: 3);
        return Mine<CharmMineBullet>(
            shape,
            size: 2.3f,
            Pink,
            reach: call,
            seconds: 1.6f,
            blast,
            b =>
            {
                // Mine sets BulletEffect before it runs this callback, so the picture already
                // exists and the rings and the heart can be hung on it.
                b.ExtraBullet = fire;
                // The rings are drawn for a radius of 4, so the scale is 3.5 / 4 = .875 for the
                // plain form and 4.2 / 4 = 1.05 for the raised one. The rings therefore start at
                // the edge of the range in which monsters are noticed.
                EffectParts.Burst(new("call", b.BulletEffect) { LocalScale = new(call / Call) }, "charm_call");
                var heart = new Node("heart", b.BulletEffect);
                heart.Add<TurnAndFloat>(t => (t.Speed, t.Height, t.Bob) = (0, 2.2f, .15f));
                heart.Add<SpriteView>(s => (s.Sprite, s.Size, s.FacesCamera, s.Order) = (Sprites.Find("Effect/charm"), new(.9f), true, 20));
            }
        );
    }

    /// <summary>
    /// The path is symmetrical about x = 64: the x values of each mirrored pair add up to 128, such
    /// as 40 and 88. Move points in pairs, or the heart becomes lopsided.
    /// </summary>
    [Sprite("Effect/charm")]
    static void Heart(Brush b) =>
        b.Outlined(
            6,
            b => b.Gradient(0xffb0dc, 0xf03c98, 16, 112).Path("M64 112 C4 72 6 20 40 20 C54 20 62 30 64 38 C66 30 74 20 88 20 C122 20 124 72 64 112 Z"),
            0xffffff
        );

    /// <summary>Rings that contract around the mushroom.</summary>
    [ParticleEffect("charm_call")]
    static ParticleEffect Calling =>
        new()
        {
            Sprite = ParticleSprite.Ring,
            BurstCount = 1,
            ParticlesPerSecond = 2.2f,
            Loops = true,
            LifetimeRange = new(.9f, .9f),
            SpeedRange = default,
            FlatOnGround = true,
            MovesWithNode = true,
            WidthOverLife = new(2 * Call, .8f),
            ColorsOverLife = [Pink],
            AlphasOverLife = [0, .55f, .8f],
            Additive = true,
            SubEffects =
            [
                new()
                {
                    // Stars fade in from nothing and out again, so the endless stream shows no
                    // sudden starts or ends.
                    Sprite = ParticleSprite.Star,
                    ParticlesPerSecond = 14,
                    Loops = true,
                    LifetimeRange = new(.5f, .9f),
                    SpeedRange = new(1, 2),
                    Spread = 30,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = .7f,
                    WidthOverLife = new(.4f, .1f),
                    ColorsOverLife = [0xffd0ec, Pink],
                    AlphasOverLife = [0, 1, 0],
                    Additive = true,
                },
            ],
        };

    /// <summary>
    /// The negative gravity lets the smoke rise while the stars below, with a positive one, fall.
    /// Nothing here loops, so it plays once. Burst scales it to the blast.
    /// </summary>
    [ParticleEffect("charm_burst")]
    static ParticleEffect Bursting =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            BurstCount = 14,
            LifetimeRange = new(.4f, .8f),
            SpeedRange = new(1.5f, 4.5f),
            Spread = 100,
            Drag = 3,
            Gravity = -1.2f,
            WidthOverLife = new(.7f, 1.5f),
            HasRandomRotation = true,
            ColorsOverLife = [0xfff0f8, Pink, 0x9a3a78],
            AlphasOverLife = [1, .9f, 0],
            SubEffects =
            [
                EffectParts.Flash(ParticleSprite.Ring, life: new(.3f, .3f), width: new(.6f, 4.8f), 0xffb0dc) with
                {
                    FlatOnGround = true,
                },
                new()
                {
                    Sprite = ParticleSprite.Star,
                    BurstCount = 20,
                    LifetimeRange = new(.4f, .8f),
                    SpeedRange = new(4, 9),
                    Spread = 85,
                    Gravity = 10,
                    WidthOverLife = new(.5f, .1f),
                    HasRandomRotation = true,
                    ColorsOverLife = [0xffffff, Pink],
                    Additive = true,
                },
            ],
        };

    [Model("second_charmroom")]
    static Sculpt PlainModel() => Model(0xff5aa8, 0xfff0f8);

    [Model("second_charmroom_1")]
    static Sculpt RaisedModel()
    {
        var s = Model(0xe02a6a, Gold);
        // Five points, 72 degrees apart, lean outwards. They start at .42, just inside the top of
        // the cap at .3 + .125 = .425, so no gap shows. The sculpt is returned still turned to the
        // last point, so anything added after the loop needs At(default) first.
        for (int i = 0; i < 5; i++)
            s.At(default, V(0, 72 * i, 0)).Paint(Gold, .3f).Cone(V(0, .42f, .055f), V(0, .53f, .085f), .036f, .012f); // crown
        return s;
    }

    static Sculpt Model(uint cap, uint dots)
    {
        var s = Mushroom.Toadstool(Thing(), default, 1, cap, dots);
        s.Paint(0xffe2c8).Ball(V(0, .11f, 0), V(.12f, .11f, .11f)); // face
        // The surface of the face is at about z = .099 here. The eyes are centred at .096 and .014
        // deep, so they stand out by about .011. If the face grows, they must move forward with
        // it.
        s.Paint(0x2b1d28).BothSides((s, d) => s.Ball(V(.045f * d, .135f, .096f), V(.017f, .025f, .014f))); // eyes
        s.Paint(0xff9ab8).BothSides((s, d) => s.Ball(V(.08f * d, .095f, .075f), V(.022f, .016f, .016f))); // cheeks
        s.Paint(0xe0284a).Ball(V(0, .075f, .1f), V(.034f, .011f, .014f)); // lips
        return s;
    }
}
