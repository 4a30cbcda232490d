/*
 * Builds an enemy whose door is a bone of its own, so that the clips can swing it from his back to
 * his front. Build adds a separate shield node with a tagged trigger collider and an arc on the
 * ground, and hands both to the shield act. The door in the model and the collider aren't linked,
 * so the pose and the act have to agree in time.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A monster with a wagon's door on his back. At regular intervals he holds it in front of him, where it stops all bullets.</summary>
static class Shunter
{
    const float Size = 1.25f;
    /// <summary>
    /// Add changes the rig it is called on, so without Copy the door would end up in the shared
    /// TwoLegs rig.
    /// </summary>
    static readonly Rig Rig = Rig.TwoLegs.Copy().Add("Door", "Hips", V(0, .86f, 0));

    [Model("dead_shunter")]
    static Sculpt Shape()
    {
        const uint skin = 0x789c68,
            steel = 0x3f78b8;
        var s = Body(new(skin, 0xd86a24, 0x3a3e4a, 0x2a2624) { Bulk = 1.35f, Rig = Rig }).OpenSkull().BareShoulder(skin, -1, 1.35f).Spine(1.35f);
        // The door is modelled in front, at z = .56, while its bone sits at z = 0. A half turn of
        // the bone therefore carries it to his back, at z = -.56.
        s.On("Door").Blend(.004f).Paint(steel).Box(V(0, .86f, .56f), V(.52f, .62f, .04f), .03f);
        s.Paint(0x2c5488).Box(V(0, 1.44f, .56f), V(.54f, .05f, .07f), .02f).Box(V(0, .28f, .56f), V(.54f, .05f, .07f), .02f); // frame
        s.BothSides((s, d) => s.Paint(0xb8c4d0).Box(V(0, .86f, .6f), V(.68f, .04f, .03f), .015f, V(0, 0, 48 * d))); // braces
        return s.Paint(0xe8c028).Disc(V(0, .86f, .62f), .14f, .03f, .01f);
    }

    [ClipSet("dead_shunter")]
    static ClipSet Moves() =>
        new ClipSet(Walks(2, Size), Rig)
            .Add(
                "run",
                .8f,
                (p, t) =>
                {
                    Lumber(p, t);
                    Stride(p, t, .6f, .9f, .05f);
                    p["Door"] = V(-.25f, MathF.PI, 0);
                },
                loops: true
            )
            .Timed("skill01", 2, Cover);

    static void Cover(Pose p, float s)
    {
        float up = During(s, 0, 2, .18f);
        // Turns seconds into stride progress at 1.5 strides per second, so he keeps walking behind
        // the door: s = .8 gives 1.2, which wraps to .2.
        Stride(p, s * 1.5f % 1, .3f, .5f, .03f);
        (p["Door"], p["Chest"], p["Head"]) = (V(-.18f, MathF.PI * (1 - up), 0), V(.3f * up, 0, 0), V(-.1f, 0, 0));
        Arms(p, V(-.3f, 1.15f * up, up - 1), V(0, .5f, 0));
    }

    /// <summary>An arc of light on the ground in front of the door.</summary>
    [Sprite("Effect/cover", 256, 256)]
    static void Bow(Brush b) => b.Ink(0x58b0ff, .35f).Arc(128, 128, 104, -150, 120, 36).Ink(0xd0ecff).Arc(128, 128, 120, -150, 120, 7);

    [Template("Prefabs/Monster/Enemy2002")]
    static Node Build()
    {
        var root = Enemy<Monster2002>("dead_shunter", "dead_shunter", Size, .42f, set: m => m.Weight = 4);
        // Relies on Enemy having added this act; without it the next line throws.
        var chase = root.Get<AIPursueAct>()!;
        (chase.HitSpeedScale, chase.HitScaleEffectTime) = (.6f, 2);
        var shield = new Node("Shield", root) { Tag = GameConstVal.ShieldTag, LocalPosition = V(0, .62f, 0) };
        shield.Add<BoxCollider>(c => (c.Size, c.IsTrigger) = (new(1.5f, .3f), true));
        var sparks = EffectParts.Burst(new("sparks", shield) { LocalPosition = V(0, .15f, -.9f) }, "sparks");
        // Keeps the sparks from going off whenever the shield node is enabled. They are left to
        // the shield event.
        sparks.PlaysOnEnable = false;
        shield.Add<AIShieldEvent>(e => e.m_Particle = sparks);
        var bow = Marks.Lay(new("Cover", root), "Effect/cover", 2.3f);
        root.Add<AIShieldAct>(a => (a.m_ShieldGo, a.m_ShieldGoEffect, a.DtTime, a.Cry) = (shield, bow, 1.8f, "door_clang"));
        return root;
    }
}
