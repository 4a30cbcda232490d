/*
 * Builds the wrestler pet: sculpted model, clips, fighting template and menu figure, tied together
 * by Name. Clips hands the pose methods to the clip set, and they set bone angles for a time t
 * that runs from 0 to 1 over the clip. Whirl and the menu clip start from Guard and blend away
 * from it. Template adds the two attacks; the whirl's track finds its arc by path, so node names
 * and timings must agree on both sides.
 */
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.PetParts;

namespace Vornic.Content;

/// <summary>A wrestler who jumps into crowds and swings his arms.</summary>
static class Maniac
{
    const string Name = GameConstVal.WManiac;
    const uint Skin = 0xe8a470,
        Mask = 0xff5a1e,
        Gold = 0xffd23a,
        Tights = 0x2a62e0;
    const float Size = 1.55f,
        WhirlRadius = 1.9f,
        SlamRadius = 2.3f;
    /// <summary>
    /// Both times come from ManiacSkill2Act, so the clip's flight and length follow the act when
    /// its constants change.
    /// </summary>
    const float Flight = ManiacSkill2Act.m_SkillStep1Time,
        LeapSeconds = Flight + ManiacSkill2Act.m_SkillStep2Time;

    static readonly Rig Rig = Rig.TwoLegs.Copy().Add("Cape", "Chest", V(0, 1.12f, -.2f));

    [Model(Name)]
    static Sculpt Model()
    {
        // On, Blend and Paint stay in force until the next such call, so a line that leaves one
        // out takes it from above and the order matters.
        var s = Figure(Rig);
        s.On("Hips").Blend(.05f).Paint(Tights).Cone(V(-.07f, .60f, 0), V(.07f, .60f, 0), .15f, .15f); // trunks
        s.On("Chest").Blend(.08f).Paint(Skin).Cone(V(0, .74f, .01f), V(0, .96f, .01f), .18f, .23f).Cone(V(-.15f, 1.02f, 0), V(.15f, 1.02f, 0), .16f, .16f); // chest
        s.On("Hips").Blend(.005f).Paint(0x262932).Disc(V(0, .70f, .005f), .215f, .05f, .025f, V(90, 0, 0)); // belt
        s.Paint(Gold, .3f).Ball(V(0, .70f, .21f), V(.115f, .09f, .035f)); // plate of the belt
        s.On("Head").Blend(.03f).Paint(Mask).Ball(V(0, 1.33f, .05f), V(.18f, .195f, .185f)); // mask
        s.Blend(.004f).Paint(Gold, .2f).Ball(V(0, 1.43f, .03f), V(.04f, .17f, .2f)); // crest
        s.Paint(Skin).Ball(V(0, 1.235f, .165f), V(.10f, .065f, .065f)); // chin
        s.Blend(.002f).Paint(0xffffff).Box(V(0, 1.245f, .222f), V(.06f, .018f, .012f), .01f); // grin
        s.On("Cape").Blend(.02f).Paint(Mask).Box(V(0, .92f, -.29f), V(.24f, .25f, .025f), .025f, V(14, 0, 0)); // cape
        s.Blend(.003f).Paint(Gold, .3f);
        // Sin counts in whole turns, so a quarter more gives the cosine: point 1 lies at x = .14 *
        // .951 = .133, y = .93 + .14 * .309 = .973. The z term, .034 = .14 * sin 14°, leans the
        // star with the cape.
        for (int i = 0; i < 5; i++)
            s.Cone(V(0, .93f, -.30f), V(.14f * Sin(i / 5f), .93f + .14f * Sin(i / 5f + .25f), -.305f + .034f * Sin(i / 5f + .25f)), .05f, .018f); // star of the cape
        // d is 1 on the right and -1 on the left; it flips x and the turns about y and z, which
        // mirrors the shape.
        return s.BothSides(
            (s, d) =>
            {
                s.On("Head").Blend(.003f).Paint(Gold, .2f).Box(V(.082f * d, 1.36f, .195f), V(.07f, .048f, .025f), .025f, V(0, 25 * d, 20 * d)); // trim
                s.Eye(V(.075f * d, 1.355f, .213f), .032f);
                s.On("Arm" + Side(d)).Blend(.04f).Paint(Skin).Ball(V(.28f * d, 1.07f, 0), .14f).Cone(V(.3f * d, 1.05f, 0), V(.43f * d, 1.05f, 0), .115f, .095f); // shoulder and arm
                s.On("Fore" + Side(d)).Blend(.03f).Cone(V(.46f * d, 1.05f, 0), V(.60f * d, 1.05f, 0), .095f, .10f); // forearm
                s.Blend(.005f).Paint(0xffffff).Disc(V(.62f * d, 1.05f, 0), .12f, .035f, .02f, V(0, 90, 0)); // tape
                s.Blend(.03f).Paint(0xf02a2a).Ball(V(.78f * d, 1.05f, 0), V(.17f, .15f, .16f)).Ball(V(.74f * d, 1.05f, .13f), .07f); // glove
                s.On("Leg" + Side(d)).Blend(.03f).Paint(Tights).Cone(V(.11f * d, .55f, 0), V(.12f * d, .35f, 0), .115f, .095f); // thigh
                s.On("Shin" + Side(d)).Blend(.015f).Paint(Gold).Cone(V(.12f * d, .29f, 0), V(.125f * d, .11f, 0), .098f, .082f); // boot
                s.Cone(V(.125f * d, .075f, -.02f), V(.13f * d, .07f, .13f), .08f, .07f); // foot of the boot
            }
        );
    }

    [ClipSet(Name)]
    static ClipSet Clips() =>
        new ClipSet(Rig)
            .Add("idle", .9f, Guard, loops: true)
            .Add("run", .5f, Charge, loops: true)
            .Add(
                "idle_ui",
                4.5f,
                (p, t) =>
                {
                    // Five guard cycles in 4.5 seconds keep the .9 second beat of "idle".
                    Guard(p, t * 5);
                    float flex = Rise(t, .45f, .55f) * (1 - Rise(t, .85f, .95f));
                    Arms(p, Vector3.Lerp(p["ArmR"], V(0, .1f, .15f), flex), Vector3.Lerp(p["ForeR"], V(0, 0, 1.5f + .2f * Sin(t * 9)), flex));
                    (p["Chest"], p["Head"]) = (V(.12f - .25f * flex, 0, 0), V(0, .5f * flex * Sin(t * 3), 0));
                },
                loops: true
            )
            .Add("skill01", 1, Whirl, then: "idle")
            .AddTrack(InEffects + "Arc", (arc, t) => Sweep(arc, t / .9f, -90, 990))
            .Add("skill02", LeapSeconds, Leap, then: "idle");

    static void Arms(Pose p, Vector3 upper, Vector3 fore) => (p["ArmR"], p["ArmL"], p["ForeR"], p["ForeL"]) = (upper, upper, fore, fore);

    /// <summary>
    /// Sets BodyOffset outright, so a jump must be added after this call. The drop grows with the
    /// square of the bend, roughly as a bent leg loses height: .5 gives .05, 1 gives .2.
    /// </summary>
    static void Crouch(Pose p, float deep)
    {
        p["LegR"] = p["LegL"] = V(-.9f * deep, 0, .15f + .15f * deep);
        p["ShinR"] = p["ShinL"] = V(1.6f * deep, 0, 0);
        p.BodyOffset = V(0, -.2f * deep * deep, 0);
    }

    static void Guard(Pose p, float t)
    {
        Crouch(p, .3f + .12f * Sin(t));
        Arms(p, V(-.3f, .3f, -.85f), V(0, 1.5f + .1f * Sin(t), 0));
        (p["Chest"], p["Cape"]) = (V(.12f, .1f * Sin(t), 0), V(.1f + .05f * Sin(t), 0, 0));
    }

    static void Charge(Pose p, float t)
    {
        Stride(p, t, .9f, 1.2f, .09f);
        Arms(p, default, V(0, 1.3f, 0));
        (p["ArmR"], p["ArmL"]) = (V(-.8f * Sin(t), 0, -.85f), V(.8f * Sin(t), 0, -.85f));
        (p["Chest"], p["Head"], p["Cape"]) = (V(.35f, -.2f * Sin(t), 0), V(-.25f, 0, 0), V(.7f + .2f * Sin(t * 2), 0, 0));
    }

    static void Whirl(Pose p, float t)
    {
        // Starts fast and slows down: at t = .45 the turn is 1 - .5² = .75, or 2.25 of the three
        // turns. Min holds it at 1 after .9, where the square would turn him back. The arc's track
        // covers the same 1080 degrees in the same time.
        float turn = 1 - MathF.Pow(1 - MathF.Min(1, t / .9f), 2),
            stretch = 1 - Rise(t, .75f, 1);
        // Guard comes first, because the arms are blended out of its angles and return to them as
        // stretch falls to 0.
        Guard(p, t);
        Arms(p, Vector3.Lerp(p["ArmR"], default, stretch), p["ForeR"] * (1 - stretch));
        (p["Hips"], p["Cape"]) = (V(0, -3 * MathF.Tau * turn, 0), V(1.1f * stretch, 0, 0));
    }

    static void Leap(Pose p, float t)
    {
        // air covers the flight and down its last fifth. rest starts .5 seconds after the landing
        // and ends with the clip, so m_SkillStep2Time must be longer than .5.
        float seconds = t * LeapSeconds,
            air = MathF.Min(1, seconds / Flight),
            down = Rise(air, .8f, 1),
            rest = Rise(seconds, Flight + .5f, LeapSeconds);
        // Crouch replaces BodyOffset, so it goes before the jump height. Max matters there at air
        // = 1: MathF.PI is slightly above pi, the sine falls just below 0, and its root would be
        // NaN.
        Crouch(p, float.Lerp(.5f + .55f * down, .3f, rest));
        // Jumps up fast, hangs in the air for a moment and falls fast.
        p.BodyOffset += V(0, 2.3f * MathF.Sqrt(MathF.Max(0, MathF.Sin(MathF.PI * air))), 0);
        (p["Hips"], p["Chest"]) = (V(MathF.Tau * Rise(air, .1f, .8f), 0, 0), V(float.Lerp(-.2f + 1.1f * down, .12f, rest), 0, 0));
        var upper = Vector3.Lerp(V(0, .3f, 1.1f), V(-.9f, .2f, -1.1f), down);
        // The targets repeat Guard's arms at t = 0 (.3 + 1.2 = 1.5 for the forearm), so "idle"
        // follows without a jerk; alter both together.
        Arms(p, Vector3.Lerp(upper, V(-.3f, .3f, -.85f), rest), V(0, .3f + 1.2f * rest, 0));
        p["Cape"] = V(1.2f * (1 - Rise(seconds, Flight, Flight + .4f)), 0, 0);
    }

    [Template(Folder + Name)]
    static Node Template()
    {
        var maniac = Pet<ManiacPet, ManiacLockState, ManiacAtkState>(Name, Name, Size, radius: .45f, height: 1.6f).Brawling(.1f);
        // The clip's track looks for this node as "Arc" under the effects. WhirlRadius also goes
        // into the bullet, so picture and hits share one range.
        Arc(maniac.Effects(), WhirlRadius, 1.45f, 0xff7a1e);
        maniac.Add<ManiacSkill1Act>(a =>
        {
            a.FirePoint = Muzzle(maniac, GameConstVal.FirePoint, default);
            a.SwingArmBullet = Reach<ManiacSwingArmBullet>(WeaponBulletId.Maniac, WhirlRadius, .85f, new(11, 2, .28f), EffectConfig.Maniac_Hit, "punch");
            a.SwingArmBullet.Get<ManiacSwingArmBullet>()!.DelayDamageTime = .12f;
            a.SkillEffect = EffectParts.Burst(new("Dust", maniac) { LocalScale = new(2) }, "dust");
            (a.SkillEffect.PlaysOnEnable, a.AtkParam) = (false, .6f);
        });
        maniac.Add<ManiacSkill2Act>(a =>
        {
            // The landing only pushes monsters a little, so that the following swing still hits them.
            a.JumpBullet = Reach<ManiacJumpBullet>(WeaponBulletId.Maniac, SlamRadius, .2f, new(0, 0, .5f), "", "maniac_slam");
            // The variable and the bullet hold the same effect, so the sound and shake below
            // belong to the bullet's own crater.
            var crater = a.JumpBullet.Get<ManiacJumpBullet>()!.BulletEffect = EffectParts.Single("crater");
            crater.Add<SoundAndShake>(thud => (thud.Sound, thud.Shake) = ("earth", .14f));
        });
        return maniac;
    }

    [Template(MenuFolder + Name)]
    static Node Menu() => InMenu(Name, .62f);
}
