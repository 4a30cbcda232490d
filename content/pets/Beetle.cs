/*
 * Builds the ladybird pet: its skeleton, models, clips, weapon and templates. Body and gun are
 * separate models in the game, because the gun sits on a turret of its own, while Whole joins them
 * into one model. Bone names connect the parts: Bones creates them, Body fastens shapes to them
 * and the clips turn them, so a renamed leg must change in all three. Template sets up the gun
 * before the skill, which is handed both the gun and its turning tool.
 */
using Vornic.Weapon;
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.PetParts;

namespace Vornic.Content;

/// <summary>A clockwork ladybird with a brass cannon. It fires slowly, but its shells explode.</summary>
static class Beetle
{
    const string Name = GameConstVal.WBeetle;
    const uint Shell = 0xf03a30,
        Black = 0x23252e,
        Brass = 0xf0b83a;
    const float Size = 1.1f,
        Back = .70f;

    static readonly (string Name, float Z, float Splay)[] Legs = [("Fore", .24f, .22f), ("Middle", -.02f, 0), ("Hind", -.28f, -.22f)];
    /// <summary>
    /// Must stay below Legs. Static fields are set in the order of the text, and Bones reads Legs,
    /// which would still be null if this came first.
    /// </summary>
    static readonly Rig Rig = Bones();

    static Rig Bones()
    {
        var rig = new Rig().Add("Body", "Root", V(0, .32f, 0)).Add("Head", "Body", V(0, .36f, .40f)).Add("Key", "Body", V(0, .42f, -.62f));
        foreach (int d in (int[])[1, -1])
        foreach (var leg in Legs)
            rig.Add(leg.Name + Side(d), "Body", V(.34f * d, .26f, leg.Z));
        return rig;
    }

    [Model("beetle_body")]
    static Sculpt Body()
    {
        var s = Figure(Rig);
        s.On("Body").Paint(Shell).Ball(V(0, .38f, -.04f), V(.44f, .31f, .50f)); // shell
        s.Paint(Black).Ball(V(0, .27f, -.04f), V(.43f, .16f, .49f)); // belly
        s.Ball(V(0, .385f, -.04f), V(.03f, .317f, .507f)); // seam between the wings
        s.Paint(Brass).Disc(V(0, .68f, 0), .15f, .035f, .015f, V(90, 0, 0)); // the cannon's ring
        s.On("Head").Blend(.02f).Paint(Black).Ball(V(0, .38f, .52f), V(.24f, .19f, .19f)); // head
        s.On("Key").Blend(.01f).Paint(Brass).Cone(V(0, .42f, -.5f), V(0, .42f, -.7f), .035f, .035f); // wind-up key
        return s.BothSides(
            (s, d) =>
            {
                // The two grips mirror each other, so the key looks the same after half a turn.
                // Scuttle relies on this: it turns the key by only pi in each loop without a
                // visible jump.
                s.On("Key").Paint(Brass).Ring(V(.11f * d, .42f, -.75f), .075f, .03f, V(90, 0, 0)); // grip of the key
                s.On("Body").Blend(.003f).Paint(Black);
                s.Ball(V(.235f * d, .535f, .16f), .095f).Ball(V(.305f * d, .48f, -.12f), .11f).Ball(V(.165f * d, .505f, -.33f), .09f); // spots
                s.On("Head").Eye(V(.115f * d, .43f, .655f), .075f);
                s.Blend(.01f).Paint(Black).Cone(V(.09f * d, .52f, .55f), V(.22f * d, .72f, .72f), .028f, .022f); // feeler
                s.Paint(0xffe45a, .9f).Ball(V(.23f * d, .74f, .74f), .052f); // lamp of the feeler
                foreach (var (name, z, splay) in Legs)
                {
                    // The knee takes .6 of the splay and the foot all of it. For the foreleg that
                    // gives z .24 at the hip, .372 at the knee and .46 at the foot.
                    var knee = V(.58f * d, .30f, z + splay * .6f);
                    s.On(name + Side(d)).Blend(.006f).Paint(Black).Cone(V(.38f * d, .25f, z), knee, .04f, .04f); // thigh
                    s.Cone(knee, V(.68f * d, .04f, z + splay), .045f, .03f); // shin
                    s.Paint(Brass).Ball(knee, .058f); // knee
                }
            }
        );
    }

    static Sculpt WithGun(Sculpt s)
    {
        s.Blend(.03f).Paint(Brass).Ball(V(0, .15f, -.05f), .17f); // breech
        s.Cone(V(0, .16f, 0), V(0, .23f, .40f), .125f, .10f); // barrel
        s.Blend(.006f).Paint(Black).Ring(V(0, .185f, .16f), .115f, .028f, V(-10, 0, 0)); // band
        s.Paint(0xffe08a).Disc(V(0, .24f, .47f), .135f, .05f, .03f, V(-10, 0, 0)); // mouth
        return s.BeginCut().Paint(0x17181e).Disc(V(0, .25f, .52f), .08f, .08f, .01f, V(-10, 0, 0)).EndCut(); // bore
    }

    [Model("beetle_gun")]
    static Sculpt Gun() => WithGun(Figure());

    /// <summary>
    /// Body ends on leg bones, so "Body" is selected again to keep the gun off a leg. At lifts the
    /// gun from its own origin to the back.
    /// </summary>
    [Model(Name)]
    static Sculpt Whole() => WithGun(Body().On("Body").At(V(0, Back, 0)));

    [ClipSet(Name)]
    static ClipSet Clips() =>
        new ClipSet(Rig)
            .Add("idle", 2, Tick, loops: true)
            .Add("run", .24f, Scuttle, loops: true)
            .Add(
                "idle_ui",
                4,
                (p, t) =>
                {
                    // Two rounds of the 2 second idle fill these 4 seconds, so the key keeps its
                    // speed. The next assignment replaces the BodyOffset set by Tick, so Tick has
                    // to run first.
                    Tick(p, t * 2);
                    float rear = Swell(t, .5f, .62f, .95f);
                    (p["Body"], p.BodyOffset) = (V(-.35f * rear, 0, 0), V(0, .09f * rear, 0));
                    p["ForeR"] = V(0, .4f * rear, rear * (.6f + .4f * Sin(t * 12)));
                },
                loops: true
            );

    static void Tick(Pose p, float t)
    {
        (p["Key"], p["Head"]) = (V(0, 0, t * MathF.Tau), V(0, .18f * Sin(t), .08f * Sin(t * 2)));
        p.BodyOffset = V(0, .012f * Sin(t * 2), 0);
    }

    // Three legs stand while the other three move.
    static void Scuttle(Pose p, float t)
    {
        foreach (int d in (int[])[1, -1])
            for (int i = 0; i < Legs.Length; i++)
            {
                // Sin counts in whole turns, so .5 is the opposite phase. The side adds 1 for
                // right and 0 for left: ForeR, MiddleL and HindR get .5, 1.5 and .5, which are in
                // step, and the other three get whole numbers. Max keeps the lift at zero for half
                // of each cycle.
                float step = t + (i + (d + 1) / 2) * .5f;
                p[Legs[i].Name + Side(d)] = V(0, .5f * Sin(step), .35f * MathF.Max(0, Sin(step + .25f)));
            }
        (p["Body"], p["Key"]) = (V(0, .04f * Sin(t), .04f * Sin(t + .25f)), V(0, 0, t * MathF.PI));
    }

    [Template(Folder + Name)]
    static Node Template()
    {
        var beetle = Pet<BeetlePet>("beetle_body", Name, Size, radius: .62f, height: 1.1f).Walking();
        var turret = beetle.Turret("beetle_gun", Size, Back * Size);
        // Nodes have forward on y and up on negative z, unlike the models. The mouth at height .24
        // and depth .47, times Size, is about (0, .52, -.26), so shells start just in front of it.
        Muzzle(turret, GameConstVal.FirePoint, V(0, .55f, -.25f));
        var gun = turret.Add<BeetleGun>(g =>
            (g.m_BulletId, g.Bullet, g.FireClip, g.FireEffect) = (WeaponBulletId.Beetle, Cannonball(), Sounds.Find("beetle_fire"), Weapons.Flash(1.1f))
        );
        beetle.Add<BeetleSkillAct>(a => (a.m_Gun, a.m_RotateTools) = (gun, turret.Get<PetGunRotateTools>()!));
        return beetle;
    }

    static Node Cannonball()
    {
        var shell = Rockets.Rocket<RocketBullet, RocketExplode>(
            15,
            .24f,
            1.15f,
            EffectConfig.Patriot_Hit,
            b => b.BulletEffect = Rockets.Hull("beetle_shell", "missile_trail")
        );
        // The search includes inactive nodes, so a blast that is still switched off is found too.
        // A null here would throw on the next line.
        var blast = shell.GetBelow<RocketExplode>(includeInactive: true)!;
        (blast.BackStartSpeed, blast.HittedEnemyClip) = (8, Sounds.Find("beetle_burst"));
        return shell;
    }

    [Model("beetle_shell")]
    static Sculpt ShellShape()
    {
        var s = Figure();
        s.Paint(Black).Ball(default, .12f); // ball
        return s.Paint(Shell, .6f).Ring(default, .115f, .025f); // band
    }

    [Template(MenuFolder + Name)]
    static Node Menu() => InMenu(Name, .58f);
}
