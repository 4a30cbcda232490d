/*
 * Builds a shell that flies level and explodes, with the guns that fire it and the models. Plain
 * and Raised each make a different blast, and Shell puts it beside the same kind of bullet under
 * one root. Both callbacks run after the settings of Thrower, which is how the raised gun becomes
 * automatic although Thrower makes weapons that wait for the hero to stand still.
 */
using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.SecondWeapons;

namespace Vornic.Content;

/// <summary>A heavy shell that flies straight to the target. The raised weapon fires a ring of burning shells by itself.</summary>
static class Howitzer
{
    [Template(Folder + "weapon_howitzer")]
    static Node Plain() =>
        Thrower<HowitzerGun>(Shell(Blast<RocketExplode>(1.7f, Burst("shell_burst", .9f), Boom, push: 13)), gun => gun.FireClip = Sounds.Find("howitzer_fire"));

    [Template(Folder + "weapon_howitzer_1")]
    static Node Raised() =>
        Thrower<HowitzerGun>(
            Shell(Blast<RocketExplodeFireBuff>(1.5f, Burst("shell_burst", .7f), Boom, push: 11, Burns)),
            gun => (gun.FireClip, gun.m_TriggerType, gun.m_BaseCurve) = (Sounds.Find("howitzer_fire"), SecondGun.TriggerType.Automatic, 6),
            raised: true
        );

    const string Boom = "TrySounds/weapon_howitzer";

    /// <summary>
    /// Blast runs this last, on top of the push and sound that it sets for all blasts.
    /// </summary>
    static void Burns(RocketExplodeFireBuff blast) => (blast.FireBuffTime, blast.FireBuffDamageParam, blast.FireDamageTimes) = (1.5f, .05, 4);

    static Node Shell(Node blast)
    {
        var root = new Node("shell");
        // A speed of 11 for .32 seconds comes to about 3.5 units, the distance at which the
        // grenades explode too.
        var shell = Bullets.Bare<RocketBullet>(b => (b.m_Speed, b.m_LiveTime, b.BulletEffect) = (11, .32f, Rockets.Hull("shot_shell", "rocket_trail")));
        shell.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new(.5f, .5f)));
        // The blast is a sibling of the shell, not its child, and starts inactive so that it does
        // no harm during the flight. Mine uses the same layout.
        shell.Parent = root;
        (blast.Parent, blast.Active) = (root, false);
        return root;
    }

    [Model("shot_shell")]
    static Sculpt ShellModel()
    {
        var s = Thing();
        s.Paint(0x39404e).Cone(V(0, 0, -.08f), V(0, 0, .08f), .12f, .125f); // body
        s.Paint(0xffb02c, .5f).Cone(V(0, 0, .1f), V(0, 0, .24f), .115f, .03f); // nose
        return s;
    }

    [Model("second_howitzer")]
    static Sculpt PlainModel() => Model(0x5f8a48, Light, barrels: 1);

    [Model("second_howitzer_1")]
    static Sculpt RaisedModel() => Model(0xc8382c, Gold, barrels: 2);

    static Sculpt Model(uint paint, uint trim, int barrels)
    {
        var s = Thing();
        for (int i = 0; i < barrels; i++)
        {
            float radius = barrels == 1 ? .09f : .068f;
            // The offset centres the barrels: 0 for one, -.0675 and .0675 for two. The 2f matters,
            // since whole-number division would give 0 and .135. The angles point the barrel along
            // x and tilt it by 24 degrees.
            s.At(V(0, .04f, (i - (barrels - 1) / 2f) * .135f), V(-24, 90, 0));
            s.Paint(paint).Cone(V(0, 0, -.12f), V(0, 0, .25f), radius * 1.15f, radius * .85f); // barrel
            s.Paint(trim).Disc(V(0, 0, .29f), radius * 1.15f, .045f, .015f).Ring(V(0, 0, .06f), radius, .016f); // muzzle and band
            // Shapes between BeginCut and EndCut are removed from the barrel. The cut runs to .4,
            // past the muzzle's front at .335, so the bore is open. Without EndCut the wheels
            // would be cut out as well.
            s.BeginCut().Paint(Dark).Cone(V(0, 0, .28f), V(0, 0, .4f), radius * .7f, radius * .7f).EndCut(); // bore
        }
        s.At(default).Paint(Steel).Box(V(-.14f, -.11f, 0), V(.17f, .028f, .06f), .02f, V(0, 0, 22)); // trail
        s.BothSides(
            (s, d) =>
            {
                s.Paint(Dark).Disc(V(0, -.08f, .17f * d), .135f, .034f, .025f); // wheel
                // The hub reaches .213 from the middle and the wheel only .204, so the hub stays
                // visible from the side.
                s.Paint(trim).Disc(V(0, -.08f, .185f * d), .07f, .028f, .014f); // hub
            }
        );
        return s;
    }
}
