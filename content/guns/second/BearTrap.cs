/*
 * Makes the trap weapon in a plain and a raised form. Both hand Layer a finished Trap together
 * with InARow, which sets how the traps are laid. Trap builds a trigger with a picture of a plate
 * and two jaws, and the clips from Moves turn those jaws by their node paths. Plate and Teeth
 * shape the parts, once as separate models that can move and once joined in Whole.
 */
using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.SecondWeapons;

namespace Vornic.Content;

/// <summary>Bear traps, placed in a row where the hero stops. Those of the raised weapon explode when they close.</summary>
static class BearTrap
{
    /// <summary>
    /// Jaw is the radius of the jaws and also places the hinges and sizes the bar, so the parts
    /// stay joined when it changes. Size goes to the picture alone and leaves the collider as it
    /// is.
    /// </summary>
    const float Size = 2.1f,
        Jaw = .24f;

    [Template(Folder + "weapon_traps")]
    static Node Plain() => Layer<TrapGun>(Trap("", blast: null), InARow);

    [Template(Folder + "weapon_traps_1")]
    static Node Raised() => Layer<TrapGun>(Trap("_1", Blast<RocketExplode>(1.3f, Burst("firecracker", 1.1f), "explosion").Alone()), InARow, raised: true);

    static void InARow(TrapGun gun) =>
        (gun.m_TriggerType, gun.m_BaseCount, gun.m_Offset, gun.m_MaxFireTimes) = (SecondGun.TriggerType.PassivenessNoLockMonsterNeeded, 3, 1.25f, 1);

    /// <summary>
    /// The form ends the model names: "_1" gives "trap_jaw_1", so it has to match the Model
    /// attributes below. A null blast leaves the trap without an ExplodeBullet.
    /// </summary>
    static Node Trap(string form, Node? blast)
    {
        // A push without speed: a monster that is caught stops.
        var node = Bullets.Bare<TrapsBullet>(b =>
        {
            (b.m_LiveTime, b.ExplodeBullet, b.HittedEffectName) = (Waits, blast, EffectConfig.Scatter_Hit);
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (0, 0, 1.5f);
        });
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .5f));
        var picture = new Node("picture", node);
        picture.Add<PopInAndPulse>();
        var plate = Upright(picture, "trap_plate" + form, Size);
        foreach (string jaw in (string[])["front", "back"])
            new Node(jaw, plate) { LocalPosition = new(0, .03f, 0) }.Add<Model>(m => (m.ModelName, m.Glow) = ("trap_jaw" + form, .12f));
        // Sits at the root, so the paths in Moves start here: "" is the trap itself and
        // "picture/model/front" a jaw. Renaming a node cuts it off from its track.
        node.Get<TrapsBullet>()!.m_Animator = node.Add<Animator>(a => a.ClipSetName = "trap");
        return node;
    }

    /// <summary>The animations of the trap: it lies open, closes, and falls apart at the end.</summary>
    [ClipSet("trap")]
    static ClipSet Moves()
    {
        const float open = 80,
            shut = 10;
        var clips = new ClipSet();
        Jaws(GameConstVal.Idle, 1, _ => open);
        // t runs from 0 to 1, and its square makes the jaws speed up: 80 at first, 62.5 halfway,
        // 10 at the end.
        Jaws(GameConstVal.Close, .12f, t => open + (shut - open) * t * t);
        // Starts at 10, where Close ends. The jaws are open again after a third of the clip, and
        // Min holds them there. From .6 on the trap shrinks, down to 1 - .4 * 2.5 = 0.
        Jaws(GameConstVal.Death, 1.3f, t => shut + (open - shut) * MathF.Min(1, t * 3))
            .AddTrack("", (node, t) => node.LocalScale = new(1 - MathF.Max(0, t - .6f) * 2.5f));
        return clips;

        // The back jaw is turned by 180 about y, so the same angle mirrors the front one.
        // Returning the set lets Death add a track.
        ClipSet Jaws(string name, float seconds, Func<float, float> angle) =>
            clips
                .Add(name, seconds)
                .AddTrack("picture/model/front", (node, t) => node.LocalAngles = new(angle(t), 0, 0))
                .AddTrack("picture/model/back", (node, t) => node.LocalAngles = new(angle(t), 180, 0));
    }

    [Model("trap_plate", 0xd0402c), Model("trap_plate_1", 0xff7a1c)]
    static Sculpt PlateModel(uint paint) => Plate(Thing(), paint);

    [Model("trap_jaw", Light), Model("trap_jaw_1", Gold)]
    static Sculpt JawModel(uint metal) => Teeth(Thing(), metal);

    /// <summary>
    /// Tilts the jaws by 72 to each side, close to the open 80 of Moves. The metal also picks the
    /// paint of the pan, so Gold brings the raised colour.
    /// </summary>
    [Model("second_traps", Light), Model("second_traps_1", Gold)]
    static Sculpt Whole(uint metal) =>
        Plate(Thing(), metal == Gold ? 0xff7a1cu : 0xd0402cu).BothSides((s, d) => Teeth(s.At(V(0, .03f, 0), V(72 * d, 0, 0)), metal));

    static Sculpt Plate(Sculpt s, uint paint)
    {
        s.Paint(Steel).Box(V(0, .02f, 0), V(Jaw + .03f, .014f, .026f), .01f); // bar
        s.Paint(paint, .4f).Disc(V(0, .035f, 0), .09f, .02f, .012f, V(90, 0, 0)); // pan
        s.Paint(Steel).BothSides((s, d) => s.Disc(V(Jaw * d, .035f, 0), .04f, .03f, .012f, V(0, 90, 0))); // hinges
        return s;
    }

    /// <summary>One half of the jaws, which turns about its hinge.</summary>
    static Sculpt Teeth(Sculpt s, uint metal)
    {
        // Seven pieces of about 25.7 degrees bend a half circle from (Jaw, 0) to (-Jaw, 0).
        const int pieces = 7;
        static Vector3 At(float part, float radius) => V(MathF.Cos(part * MathF.PI / pieces), MathF.Sin(part * MathF.PI / pieces), 0) * radius;
        for (int i = 0; i < pieces; i++)
            s.Paint(metal).Cone(At(i, Jaw), At(i + 1, Jaw), .022f, .022f);
        // Runs from 1 to 6, so the two ends at the hinges get no tooth. Each tooth points inward,
        // from radius .22 to .14.
        for (int i = 1; i < pieces; i++)
            s.Paint(0xf6f8fc).Cone(At(i, Jaw - .02f), At(i, Jaw - .1f), .024f, .006f);
        return s;
    }
}
