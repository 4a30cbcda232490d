/*
 * Builds the second weapons, grenades and traps, each plain and strong, with their bullets,
 * shapes, moves and blasts. The local Gun<T> makes a bare node with a SecondGun that holds its
 * finished bullet, so the bullet tree is built first and handed over. A grenade carries its own
 * blast radius and effect, while a trap gets a separate blast node, or none. The trap's clips find
 * its jaws by node name, and Tumble turns a grenade while it is in the air. Height runs along -z
 * in the game, so models drawn with y up are turned by -90 about x.
 */
using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Weapon.SecondGun;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>What the hero throws and lays, plain and stepped up. The second weapon isn't seen in his hand.</summary>
static class SecondWeapons
{
    [Template("Prefabs/Weapon/weapon_hgrenade")]
    static Node Grenades() => Gun<HgrenadeGun>(weapon_hgrenade, TriggerType.Passiveness, Grenade("grenade", 2.6f, 1));
    /// <summary>
    /// The template's name ends in _1 but the id in _s; both mean the strong form, so look for both
    /// when you search.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_hgrenade_1")]
    static Node StrongGrenades() => Gun<HgrenadeGun>(weapon_hgrenade_s, TriggerType.Passiveness, Grenade("grenade_red", 3.2f, 1.3f));

    /// <summary>
    /// Without an argument the trap has no blast, and its ExplodeBullet stays null.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_traps")]
    static Node Traps() => Gun<TrapGun>(weapon_traps, TriggerType.PassivenessNoLockMonsterNeeded, Trap());
    [Template("Prefabs/Weapon/weapon_traps_1")]
    static Node ExplosiveTraps() => Gun<TrapGun>(weapon_traps_s, TriggerType.PassivenessNoLockMonsterNeeded, Trap(Blast(weapon_traps_s, 1.8f)));

    static Node Gun<T>(WeaponBulletId id, TriggerType trigger, Node bullet) where T : SecondGun, new()
    {
        var node = new Node();
        // The limit of 2 and the time of .35 hold for grenades and traps alike. Pass them in if
        // one kind has to differ.
        node.Add<T>(gun => (gun.m_BulletId, gun.m_TriggerType, gun.Bullet, gun.m_MaxFireTimes, gun.m_FireTime) = (id, trigger, bullet, 2, .35f));
        return node;
    }

    // ---- grenades: they come to rest six units away, or nearer ----

    static Node Grenade(string shape, float radius, float size)
    {
        // Two nodes, one inside the other: BounceTools sits on the outer one and Tumble on the
        // inner, so the spin doesn't turn the node that bounces.
        var picture = new Node("picture");
        picture.Add<BounceTools>();
        var model = new Node("model", picture) { LocalAngles = new(-90, 0, 0), LocalScale = new(size) };
        model.Add<Model>(m => m.Shape = shape);
        model.Add<Tumble>();

        // The distance follows from the speed and the braking: 10² / (2 × 8.4) is about 5.95
        // units, reached after 10 / 8.4 = 1.19 seconds. Change either number and the six units no
        // longer hold. The effect is scaled by radius / 2.6, so it is 1 for the plain grenade and
        // about 1.23 for the strong one.
        var node = Bullets.Bare<NormalHgrenadeBullet>(None, b =>
        {
            (b.HorizontalSpeed, b.HorizontalG, b.VerticalSpeed, b.ExplodeRadio) = (10, 8.4f, 5, radius);
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (7, 2, .22f);
            (b.BulletEffect, b.ExplodEffect, b.ExplodeClip) = (picture, Boom(radius / 2.6f), Sounds.Find("TrySounds/weapon_hgrenade"));
            b.HittedEffectName = EffectConfig.Scatter_Hit;
        });
        // This small circle is the grenade's own body. How far it hurts is set by ExplodeRadio
        // above.
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .15f));
        return node;
    }

    static Node Boom(float size)
    {
        var boom = EffectParts.Single("explosion", 1.2f, size);
        // The light hangs at z -.9, above the ground, and its reach grows with the size of the
        // blast.
        new Node("light", boom) { LocalPosition = new(0, 0, -.9f) }.Add<Lamp>(l => (l.Strength, l.Reach, l.Fade, l.Color) = (9, 1.8f * size, .35f, 0xffb860));
        return boom;
    }

    /// <summary>
    /// One method serves two keys: the number in each attribute arrives as paint and colours the
    /// body, while the other colours stay the same.
    /// </summary>
    [Sculpture("grenade", 0x5f7d3a), Sculpture("grenade_red", 0xc8402c)]
    static Sculpt Egg(uint paint) => new Sculpt().Detail(.03f, .01f).Melt(.004f).Paint(paint).Ball(V(0, .16f, 0), V(.125f, .155f, .125f)).Paint(0x2c3524).Ring(V(0, .16f, 0), .124f, .012f, V(90, 0, 0))
        .Paint(Light).Cone(V(0, .30f, 0), V(0, .35f, 0), .05f, .045f).Box(V(.07f, .28f, 0), V(.014f, .085f, .03f), .008f, V(0, 0, 14)).Paint(0xffd23a).Ring(V(-.075f, .35f, 0), .04f, .010f);

    // ---- traps ----

    static Node Trap(Node? blast = null)
    {
        var node = Bullets.Bare<TrapsBullet>(None, b =>
        {
            (b.m_LiveTime, b.ExplodeBullet, b.HittedEffectName) = (25, blast, EffectConfig.Scatter_Hit);
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (.5f, .1f, .1f);
        });
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .55f));
        var model = new Node("model", node) { LocalAngles = new(-90, 0, 0) };
        model.Add<Model>(m => m.Shape = "trap");
        // Both jaws use one shape and one hinge; the clips turn them apart. The names must match
        // the paths "model/front" and "model/back" in TrapMoves.
        foreach (string jaw in (string[])["front", "back"]) new Node(jaw, model) { LocalPosition = new(0, .05f, 0) }.Add<Model>(m => m.Shape = "trap_jaw");
        node.Add<Animator>(a => a.Clips = "trap");
        // Comes after the Animator has been added, since it is looked up on the node and would not
        // be found before.
        node.Get<TrapsBullet>()!.m_Animator = node.Get<Animator>()!;
        return node;
    }

    /// <summary>Its jaws lie open, snap up, and at the end fall apart into the ground.</summary>
    [Clips("trap")]
    static ClipSet TrapMoves()
    {
        // Degrees about the hinge: at 86 a jaw lies nearly flat, at 12 it stands nearly upright.
        const float open = 86, shut = 12;
        var clips = new ClipSet();
        Jaws("idle", 1, _ => open);
        // Here t runs from 0 to 1 over the clip, not in seconds. Its square makes the jaws start
        // slowly and snap at the end: halfway they are still at 86 - 74 × .25 = 67.5 degrees.
        Jaws("close", .12f, t => open + (shut - open) * t * t);
        // The jaws are open again after a third of the clip, about .43 seconds. From t .6 on the
        // whole trap shrinks, and 1 - .4 × 2.5 brings it to nothing right at the end. The empty
        // path stands for the animated node itself.
        Jaws("death", 1.3f, t => shut + (open - shut) * MathF.Min(1, t * 3)).Track("", (node, t) => node.LocalScale = new(1 - MathF.Max(0, t - .6f) * 2.5f));
        return clips;

        // The back jaw gets the same angle but is turned 180 about y, so it mirrors the front one.
        // The set is returned so that a caller can add another track, as "death" does.
        ClipSet Jaws(string name, float seconds, Func<float, float> angle) => clips.Add(name, seconds)
            .Track("model/front", (node, t) => node.LocalAngles = new(angle(t), 0, 0))
            .Track("model/back", (node, t) => node.LocalAngles = new(angle(t), 180, 0));
    }

    [Sculpture("trap")]
    static Sculpt Plate() => new Sculpt().Detail(.03f, .012f).Melt(.004f).Paint(Steel).Box(V(0, .03f, 0), V(.50f, .018f, .035f), .01f).Paint(0xd0402c).Disc(V(0, .045f, 0), .14f, .018f, .01f, V(90, 0, 0)).Paint(Light).Sides((s, d) => s.Ring(V(.46f * d, .05f, 0), .05f, .016f, V(0, 90, 0)));

    /// <summary>Half a ring of teeth that stands up from its hinge.</summary>
    [Sculpture("trap_jaw")]
    static Sculpt Jaw()
    {
        var s = new Sculpt().Detail(.03f, .012f).Melt(.004f);
        // Part 0 to 1 sweeps half a circle: 0 lies at +x, .5 at the top and 1 at -x.
        Vector3 At(float part, float radius) => V(MathF.Cos(part * MathF.PI) * radius, MathF.Sin(part * MathF.PI) * radius, 0);
        // Eight straight pieces of 22.5 degrees each. Each starts where the last one ended, so the
        // arc is closed.
        for (int i = 0; i < 8; i++) s.Paint(Light).Cone(At(i / 8f, .44f), At((i + 1) / 8f, .44f), .026f, .026f);
        // Starts at 1 and stops at 7, so there is no tooth at either end, where the hinge is. The
        // teeth point inwards, from .43 to .32.
        for (int i = 1; i < 8; i++) s.Paint(0xf0f3f8).Cone(At(i / 8f, .43f), At(i / 8f, .32f), .026f, .004f);
        return s;
    }

    // ---- blasts ----

    [Template("Prefabs/Bullet/RoleBullet/bullet_camp_explode")]
    static Node CritBlast() => Blast(weapon_ak47, 1.6f);

    /// <summary>The blast stands below a node that goes with it.</summary>
    static Node Blast(WeaponBulletId id, float radius)
    {
        var root = new Node("blast");
        // A gentler push than the blasts of the rockets have: 7 down to 2 within .2 seconds.
        var blast = Bullets.Bare<RocketExplode>(id, b =>
        {
            (b.ExplodeHitEffect, b.HittedEnemyClip) = (EffectConfig.RPG_HitNew, Sounds.Find("explosion"));
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (7, 2, .2f);
        });
        blast.SetParent(root);
        blast.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, radius));
        return root;
    }
}

/// <summary>Turns over and over in the air.</summary>
public sealed class Tumble : Component
{
    /// <summary>
    /// Degrees per second, which makes one and a half turns.
    /// </summary>
    public float Speed = 540;
    /// <summary>
    /// A z below -.05 means the node is off the ground, so the spin stops by itself on landing.
    /// Scaling by the frame time keeps the pace even: a frame of 1/60 second turns it by 9 degrees.
    /// </summary>
    protected override void OnUpdate() { if (Node.Position.Z < -.05f) Node.Rotate(new(Speed * BaseScene.GetDtTime(), 0, 0)); }
}
