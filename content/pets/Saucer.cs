/*
 * Builds the flying drone: model, clips, template, menu figure and the lightning bullet. Hover
 * carries both clips, and "idle_ui" lays a shiver over it. Template hangs a gun on the pet and
 * hands the same gun to the skill act. The gun refers to its bullet by name, so it must use the
 * constant under which Lightning is registered.
 */
using Vornic.Weapon;
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.PetParts;

namespace Vornic.Content;

/// <summary>The second drone: a flying saucer with a coil. Its lightning jumps from monster to monster and slows them.</summary>
static class Saucer
{
    const string Name = GameConstVal.WUAV002;
    const uint Hull = 0xeef0fa,
        Violet = 0x7a4ae0,
        Current = 0xd08aff,
        Copper = 0xf08a3c;

    /// <summary>The height at which the drone flies.</summary>
    const float Height = 1.4f,
        Size = 1.15f;

    /// <summary>
    /// Orbit has the same joint as Body, so the sparks circle the middle of the hull and tilt with
    /// it.
    /// </summary>
    static readonly Rig Rig = new Rig().Add("Body", "Root", V(0, Height, 0)).Add("Orbit", "Body", V(0, Height, 0));

    [Model(Name)]
    static Sculpt Model()
    {
        var flat = V(90, 0, 0);
        // At moves the origin to the hull's centre, so the positions below are measured from
        // there.
        var s = Figure(Rig).Detail(.024f, .011f).On("Body").At(V(0, Height, 0));
        s.Blend(.06f).Paint(Hull).Ball(default, V(.42f, .10f, .42f)).Ball(V(0, .03f, 0), V(.26f, .21f, .26f)); // hull
        s.Blend(.004f).Paint(Violet).Ring(default, .40f, .05f, flat); // rim
        s.Paint(0x262932).Ball(V(0, .125f, .185f), V(.15f, .075f, .085f)); // visor
        s.Paint(0x4a5260).Cone(V(0, .2f, 0), V(0, .5f, 0), .05f, .035f); // mast
        // The rings narrow upwards: radii .125, .10 and .075 at .27, .35 and .43.
        for (int i = 0; i < 3; i++)
            s.Paint(Copper).Ring(V(0, .27f + .08f * i, 0), .125f - .025f * i, .028f, flat); // coil
        s.Paint(Current, 1.4f).Ball(V(0, .57f, 0), .095f).Ball(V(0, -.15f, 0), V(.14f, .08f, .14f)); // electric charge and its holder
        s.BothSides(
            (s, d) =>
            {
                s.Blend(.002f).Paint(0x9af4ff, 1.4f).Ball(V(.058f * d, .14f, .252f), V(.036f, .032f, .02f)); // eye
                s.Blend(.006f).Paint(Copper).Cone(V(.14f * d, -.12f, .2f), V(.08f * d, -.16f, .5f), .04f, .022f); // prong
            }
        );
        for (int i = 0; i < 3; i++)
        {
            // MathF works in radians here: the sparks stand a third of a turn apart, the first at
            // 1 radian.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3 + 1);
            s.On("Orbit").Paint(Current, 1.2f).Ball(V(.66f * sin, .06f, .66f * cos), .065f); // orbiting spark
        }
        return s;
    }

    [ClipSet(Name)]
    static ClipSet Clips() =>
        new ClipSet(Rig)
            .Add("run", 2.4f, Hover, loops: true)
            .Add(
                "idle_ui",
                3,
                (p, t) =>
                {
                    Hover(p, t);
                    // The shiver is 0 outside .6 to .9, so the loop closes in plain Hover.
                    float shiver = Swell(t, .6f, .7f, .9f);
                    p["Body"] += V(0, .12f * shiver * Sin(t * 30), 0);
                    p.ScaleBone("Orbit", new(1 + .25f * shiver));
                },
                loops: true
            );

    /// <summary>
    /// Waves and turns come out whole in each loop, so its end meets its start. The quarter wave
    /// between the two tilts makes the hull lean round in a circle.
    /// </summary>
    static void Hover(Pose p, float t) =>
        (p["Body"], p["Orbit"], p.BodyOffset) = (V(.1f * Sin(t), 0, .1f * Sin(t + .25f)), V(0, 2 * t * MathF.Tau, 0), V(0, .08f * Sin(t * 2), 0));

    [Template(Folder + Name)]
    static Node Template()
    {
        var saucer = Pet<UAV002Pet>(Name, Name, Size, radius: .5f, height: 2f);
        // (1.4 - .15) * 1.15 = 1.44 is the full-size height of the charge's holder below the hull.
        // Add returns the gun, which the skill act needs afterwards.
        var gun = saucer
            .Flying((Height - .15f) * Size, ahead: .55f)
            .Add<UAV002EleGun>(g =>
            {
                (g.m_BulletId, g.BulletName, g.FireClip) = (WeaponBulletId.UAV002, BulletConfig.Bullet_UAV002, Sounds.Find("saucer_fire"));
                g.FireBulletEffect = Beams.Bolt(Violet, .9f);
            });
        saucer.Add<UAV002SkillAct>(a => a.m_Gun = gun);
        return saucer;
    }

    [Template(Bullets.BulletFolder + BulletConfig.Bullet_UAV002)]
    static Node Lightning()
    {
        var bolt = LightningGun.Current(Violet);
        // Adjusts the bolt from LightningGun for this drone: its own length and number of links,
        // and a null clip for hits.
        var current = bolt.Get<ElecNewBullet>()!;
        (current.m_Length, current.HittedEnemyClip, current.LinkBullet.Get<ElecPopBullet>()!.LinkTimes) = (4, null, 4);
        return bolt;
    }

    [Template(MenuFolder + Name)]
    static Node Menu() => InMenu(Name, .62f);
}
