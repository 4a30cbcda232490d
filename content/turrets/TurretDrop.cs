/*
 * Builds the scene and the motion of a turret's arrival by parachute. Drop makes a turning ring on
 * the ground and, high above it, a carrier node with the parachute as its child; the Animator on
 * the root then plays the clip set from Fall. The tracks find their nodes by path, so
 * TurretInlaidSkill.DropCarrier and chute must match in both methods. Negative z is up.
 */
using Vornic.Weapon;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The parachute that brings a turret.</summary>
static class TurretDrop
{
    const float From = 7;

    [Template(TurretInlaidSkill.DropPath)]
    static Node Drop()
    {
        var root = new Node();
        root.Add<Animator>(a => a.ClipSetName = "turret_drop");
        Marks.Lay(new("spot", root), "Effect/wake", 2.2f, Turrets.Friendly, .8f).Add<TurnAndFloat>(t => t.Speed = 90);
        var carrier = new Node(TurretInlaidSkill.DropCarrier, root) { LocalPosition = new(0, 0, -From) };
        new Node("chute", carrier) { LocalAngles = new(-90, 0, 0), LocalPosition = new(0, 0, -.7f) }.Add<Model>(m => m.ModelName = "parachute");
        return root;
    }

    [ClipSet("turret_drop")]
    static ClipSet Fall() =>
        new ClipSet()
            .Add("drop", TurretInlaidSkill.DropSeconds)
            .AddTrack(
                TurretInlaidSkill.DropCarrier,
                (carrier, t) =>
                {
                    float left = MathF.Max(0, 1 - t / .88f),
                        swing = MathF.Sin(t * 11) * left;
                    // Falls fast and lands softly: left runs from 1 to 0, so the height is 7 at
                    // the start, 7 * .5 * .8 = 2.8 at t = .44, and 0 from t = .88 on.
                    carrier.LocalPosition = new(.5f * swing, 0, -From * left * (.6f + .4f * left));
                    carrier.LocalAngles = new(0, 14 * swing, 0);
                }
            )
            .AddTrack(
                TurretInlaidSkill.DropCarrier + "/chute",
                (chute, t) => chute.LocalScale = new(.01f + Motions.Rise(t, 0, .12f) - Motions.Rise(t, .86f, 1))
            );

    [Model("parachute")]
    static Sculpt Parachute()
    {
        var s = new Sculpt().Detail(.05f).Blend(.03f);
        for (int i = 0; i < 8; i++)
        {
            s.At(default, V(0, 45 * i, 0));
            s.Paint(i % 2 == 0 ? 0x2f9fe8u : 0xf6f8fcu).Cone(V(0, 1.8f, .12f), V(0, 1.5f, .66f), .16f, .3f); // a panel
            if (i % 2 == 0)
                s.Paint(0xe8e0c8).Cone(default, V(0, 1.35f, .75f), .03f, .03f); // line of the parachute
        }
        return s;
    }
}
