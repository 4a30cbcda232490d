using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.SecondWeapons;
using static Vornic.Weapon.SecondGun;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>Laid behind the hero; its jaws hold whoever steps in.</summary>
static class BearTrap
{
    [Template("Prefabs/Weapon/weapon_traps")]
    static Node Traps() => Gun<TrapGun>(weapon_traps, TriggerType.PassivenessNoLockMonsterNeeded, Trap());

    [Template("Prefabs/Weapon/weapon_traps_1")]
    static Node ExplosiveTraps() => Gun<TrapGun>(weapon_traps_s, TriggerType.PassivenessNoLockMonsterNeeded, Trap(Blast(weapon_traps_s, 1.8f)));

    static Node Trap(Node? blast = null)
    {
        var node = Bullets.Bare<TrapsBullet>(
            None,
            b =>
            {
                (b.m_LiveTime, b.ExplodeBullet, b.HittedEffectName) = (25, blast, EffectConfig.Scatter_Hit);
                (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (.5f, .1f, .1f);
            }
        );
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .55f));
        var model = new Node("model", node) { LocalAngles = new(-90, 0, 0) };
        model.Add<Model>(m => m.Shape = "trap");
        foreach (string jaw in (string[])["front", "back"])
            new Node(jaw, model) { LocalPosition = new(0, .05f, 0) }.Add<Model>(m => m.Shape = "trap_jaw");
        node.Add<Animator>(a => a.Clips = "trap");
        node.Get<TrapsBullet>()!.m_Animator = node.Get<Animator>()!;
        return node;
    }

    /// <summary>Its jaws lie open, snap up, and at the end fall apart into the ground.</summary>
    [Clips("trap")]
    static ClipSet TrapMoves()
    {
        const float open = 86,
            shut = 12;
        var clips = new ClipSet();
        Jaws("idle", 1, _ => open);
        Jaws("close", .12f, t => open + (shut - open) * t * t);
        Jaws("death", 1.3f, t => shut + (open - shut) * MathF.Min(1, t * 3)).Track("", (node, t) => node.LocalScale = new(1 - MathF.Max(0, t - .6f) * 2.5f));
        return clips;

        ClipSet Jaws(string name, float seconds, Func<float, float> angle) =>
            clips
                .Add(name, seconds)
                .Track("model/front", (node, t) => node.LocalAngles = new(angle(t), 0, 0))
                .Track("model/back", (node, t) => node.LocalAngles = new(angle(t), 180, 0));
    }

    [Sculpture("trap")]
    static Sculpt Plate()
    {
        var s = new Sculpt().Detail(.03f, .012f).Melt(.004f);
        s.Paint(Steel).Box(V(0, .03f, 0), V(.50f, .018f, .035f), .01f); // bar
        s.Paint(0xd0402c).Disc(V(0, .045f, 0), .14f, .018f, .01f, V(90, 0, 0)); // pan
        s.Paint(Light).Sides((s, d) => s.Ring(V(.46f * d, .05f, 0), .05f, .016f, V(0, 90, 0))); // springs
        return s;
    }

    /// <summary>Half a ring of teeth that stands up from its hinge.</summary>
    [Sculpture("trap_jaw")]
    static Sculpt Jaw()
    {
        var s = new Sculpt().Detail(.03f, .012f).Melt(.004f);
        Vector3 At(float part, float radius) => V(MathF.Cos(part * MathF.PI) * radius, MathF.Sin(part * MathF.PI) * radius, 0);
        for (int i = 0; i < 8; i++)
            s.Paint(Light).Cone(At(i / 8f, .44f), At((i + 1) / 8f, .44f), .026f, .026f); // rim
        for (int i = 1; i < 8; i++)
            s.Paint(0xf0f3f8).Cone(At(i / 8f, .43f), At(i / 8f, .32f), .026f, .004f); // teeth
        return s;
    }
}
