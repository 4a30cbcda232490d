/*
 * Builds the reaper pet, whose weapon is a single scythe strike shared by both skills. Template
 * creates the strike, hands it the glowing arc as its effect and passes it to the two skill acts.
 * The clips move the body and the arc side by side: Reap spins the figure while a track on the
 * "Arc" node sweeps the glow, both timed by Stroke. Float is the base pose, and the other motions
 * call it first and then replace or add to parts of it.
 */
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.PetParts;

namespace Vornic.Content;

/// <summary>A reaper with a scythe. He is slow, but his scythe hits everybody around him.</summary>
static class DeathWalker
{
    const string Name = GameConstVal.WDeadthWalker;
    const uint Robe = 0x4a2c86,
        Hem = 0x2a1a52,
        Bone = 0xf4eedc,
        Soul = 0xc070ff;
    /// <summary>
    /// Stroke and SkillSeconds are seconds: the blow takes the first quarter of a skill clip, and
    /// the rest is recovery. Radius is the size of the drawn arc. The strike itself gets .2 less,
    /// 2.3, and BreakDis .3 more, 2.8.
    /// </summary>
    const float Size = 1.45f,
        Radius = 2.5f,
        Stroke = .5f,
        SkillSeconds = 2;

    /// <summary>
    /// Copy keeps the added "Hem" bone out of the shared two-legged rig, which other figures may
    /// use.
    /// </summary>
    static readonly Rig Rig = Rig.TwoLegs.Copy().Add("Hem", "Hips", V(0, .5f, 0));

    [Model(Name)]
    static Sculpt Model()
    {
        var s = Figure(Rig);
        s.On("Hips").Blend(.08f).Paint(Robe).Cone(V(0, .80f, 0), V(0, .50f, -.02f), .16f, .23f); // robe
        for (int i = 0; i < 7; i++)
        {
            // Seven tatters stand about 51 degrees apart. Their ends alternate between heights .10
            // and .16, but as seven is odd, the last and the first are neighbours of equal length.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            s.On("Hem")
                .Blend(.05f)
                .Paint(Hem)
                .Cone(V(.14f * sin, .42f, .14f * cos - .02f), V(.27f * sin, .10f + .06f * (i % 2), .27f * cos - .07f), .11f, .025f); // a tatter
        }
        s.On("Chest").Blend(.06f).Paint(Robe).Cone(V(-.13f, 1.0f, 0), V(.13f, 1.0f, 0), .145f, .145f); // shoulders
        s.Blend(.006f).Paint(0xe0b84a).Ring(V(0, .74f, 0), .18f, .028f, V(90, 0, 0)); // cord
        s.Paint(Soul, 1.2f).Ball(V(0, 1.0f, .15f), .045f).Box(V(0, .97f, -.15f), V(.06f, .06f, .02f), .01f, V(0, 0, 45)); // clasp, and the sign on his back
        s.On("Head").Blend(.06f).Paint(Robe).Ball(V(0, 1.38f, -.07f), V(.24f, .26f, .22f)).Cone(V(0, 1.48f, -.12f), V(0, 1.56f, -.42f), .15f, .03f); // hood
        s.Blend(.02f).Paint(Hem).Ring(V(0, 1.36f, .1f), .195f, .055f, V(8, 0, 0)); // rim of the hood
        s.Blend(.004f).Paint(Bone, .15f).Ball(V(0, 1.38f, .12f), V(.155f, .145f, .135f)).Box(V(0, 1.25f, .17f), V(.08f, .05f, .06f), .025f); // skull
        s.Blend(.002f).Paint(0x140c26).Ball(V(0, 1.315f, .24f), V(.018f, .026f, .016f)).Box(V(0, 1.245f, .228f), V(.06f, .007f, .008f), .004f); // nose and mouth
        s.BothSides(
            (s, d) =>
            {
                s.On("Head").Blend(.002f).Paint(0x140c26).Ball(V(.066f * d, 1.385f, .22f), V(.05f, .055f, .035f)); // socket
                s.Paint(Soul, 2).Ball(V(.066f * d, 1.385f, .245f), .024f); // eye
                s.On("Chest")
                    .Blend(.006f)
                    .Paint(Bone)
                    .Ball(V(.22f * d, 1.12f, 0), V(.11f, .06f, .11f))
                    .Cone(V(.24f * d, 1.14f, 0), V(.33f * d, 1.28f, 0), .04f, .012f); // a horned plate
                s.On("Arm" + Side(d)).Blend(.04f).Paint(Robe).Cone(V(.2f * d, 1.04f, 0), V(.41f * d, 1.05f, 0), .085f, .075f); // arm
                s.On("Fore" + Side(d)).Blend(.02f).Paint(Hem).Cone(V(.44f * d, 1.05f, 0), V(.56f * d, 1.04f, 0), .075f, .10f); // sleeve
                s.On("Hand" + Side(d)).Blend(.006f).Paint(Bone).Ball(V(.70f * d, 1.05f, 0), .062f); // hand
            }
        );
        // The snath, its ring and the blade below stay on "HandR", so turning that one bone swings
        // the whole scythe.
        s.On("HandR").Paint(0x5a4030).Cone(V(.70f, 1.05f, -.45f), V(.70f, 1.05f, 1.05f), .03f, .034f); // snath
        s.Paint(0xe0b84a).Ball(V(.70f, 1.05f, 1.05f), .065f); // ring of the snath
        for (int i = 0; i < 6; i++)
        {
            // The pieces are .19 wide but only .125 apart, so they overlap and leave no gap. The
            // square bends the blade back more and more: piece 5 lies .3 behind piece 0, is turned
            // by 47.5 degrees and has shrunk from .10 to .03 in half depth.
            var (at, half, turn) = (V(.82f + .125f * i, 1.05f, 1.05f - .012f * i * i), V(.095f, .022f, .10f - .014f * i), V(0, 9.5f * i, 0));
            s.Blend(.02f).Paint(0xe8dcff, .55f).Box(at, half, .02f, turn); // blade, in several pieces
        }
        return s;
    }

    [ClipSet(Name)]
    static ClipSet Clips() =>
        new ClipSet(Rig)
            .Add("idle", 2.6f, Float, loops: true)
            .Add("run", 1, Glide, loops: true)
            .Add(
                "idle_ui",
                5.2f,
                (p, t) =>
                {
                    // Two rounds of the 2.6 second idle fill the clip. The left arm is then set
                    // from Float's resting angles plus the beckoning, so it returns to rest when
                    // beckon is 0.
                    Float(p, t * 2);
                    float beckon = Swell(t, .45f, .58f, .95f);
                    (p["ArmL"], p["ForeL"]) = (V(0, .3f + .8f * beckon, -1.1f + .7f * beckon), V(0, .4f + beckon * (.7f + .4f * Sin(t * 8)), 0));
                    p["Head"] += V(0, 0, .25f * beckon);
                },
                loops: true
            )
            .Add("skill01", SkillSeconds, (p, t) => Reap(p, t, 1), then: "idle")
            .AddTrack(InEffects + "Arc", (arc, t) => Sweep(arc, t * SkillSeconds / Stroke, -70, 290))
            .Add("skill02", SkillSeconds, (p, t) => Reap(p, t, -1), then: "idle")
            .AddTrack(InEffects + "Arc", (arc, t) => Sweep(arc, t * SkillSeconds / Stroke, 70, -470));

    static void Float(Pose p, float t)
    {
        (p.BodyOffset, p["Hem"], p["Head"]) = (V(0, .12f + .05f * Sin(t), 0), V(.1f * Sin(t + .2f), 0, .08f * Sin(t * 2)), V(.08f, .1f * Sin(t), 0));
        (p["ArmR"], p["ForeR"], p["HandR"]) = (V(-.3f, .1f, -.85f), V(0, .9f, 0), V(-.9f, -.5f, .5f));
        (p["ArmL"], p["ForeL"]) = (V(0, .3f, -1.1f + .05f * Sin(t)), V(0, .4f, 0));
    }

    static void Glide(Pose p, float t)
    {
        // Supplies what isn't replaced below, namely the height above the ground and the arm
        // holding the scythe.
        Float(p, t);
        (p["Hips"], p["Head"], p["Hem"]) = (V(.4f, 0, .05f * Sin(t)), V(-.3f, 0, 0), V(.45f + .15f * Sin(t * 3), 0, .15f * Sin(t * 2)));
        p["ArmL"] = V(.6f, 0, -1);
    }

    /// <summary>
    /// Turns once very quickly with the scythe stretched out, and then straightens up slowly. 1 turns to the left; for the other way he turns twice
    /// in the air.
    /// </summary>
    static void Reap(Pose p, float t, int way)
    {
        Float(p, t);
        // turn runs from 0 to 1 within Stroke and slows towards the end: after .25 seconds it is 1
        // - .5 * .5 = .75. The Min holds it at 1 for the rest of the clip. stretch stays 1 until
        // .4 of the clip, which is .8 seconds, and is back at 0 at .85.
        float turn = 1 - MathF.Pow(1 - MathF.Min(1, t * SkillSeconds / Stroke), 2),
            stretch = 1 - Rise(t, .4f, .85f);
        // Both ways end on whole turns, one or two, so he faces forwards again when the idle clip
        // follows.
        p["Hips"] = V(.05f * stretch, way > 0 ? -MathF.Tau * turn : 2 * MathF.Tau * turn, 0);
        p.BodyOffset += V(0, way > 0 ? -.15f * stretch : .5f * Swell(t, 0, .12f, .4f), 0);
        p.ScaleBone("Hem", V(1 + .5f * Swell(t, 0, .1f, .5f), 1, 1 + .5f * Swell(t, 0, .1f, .5f)));
        // Blends each bone from Float's pose to the stretched one. As stretch falls to 0 the pose
        // becomes Float's again, which leads over to idle. The hand is half a turn further round
        // for way 1, because he spins the other way.
        foreach (
            var (bone, held) in (ReadOnlySpan<(string, Vector3)>)
                [("ArmR", V(0, .1f, -.15f)), ("ForeR", default), ("HandR", V(-.15f, -1.1f, way > 0 ? MathF.PI : 0)), ("ArmL", V(0, -.3f, -.2f))]
        )
            p[bone] = Vector3.Lerp(p[bone], held, stretch);
    }

    [Template(Folder + Name)]
    static Node Template()
    {
        var walker = Pet<DeadthPet>(Name, Name, Size, radius: .4f, height: 1.75f).Brawling(.2f);
        EffectParts.Burst(new("Souls", walker) { LocalPosition = V(0, 0, -.3f) }, "souls");
        var scythe = Reach<DeadthNormalBullet>(WeaponBulletId.DeathWalker, Radius - .2f, Stroke, new(5, 1, .2f), EffectConfig.Deathwalker_Hit, "scythe_hit")
            .Before(walker, 0);
        var blade = scythe.Get<DeadthNormalBullet>()!;
        // The clips look for this arc by name under the effects node. CtrolEffect is set before
        // End is called, so End already finds the arc there.
        blade.CtrolEffect = Arc(walker.Effects(), Radius, 1.45f, 0xa040ff);
        blade.End();
        walker.Add<DeadthSkill1Act>(a => (a.DeadthBullet1, a.BreakDis) = (blade, Radius + .3f));
        walker.Add<DeadthSkill2Act>(a => a.DeadthBullet1 = blade);
        return walker;
    }

    /// <summary>
    /// With 12 particles a second living about .8 seconds, some ten are visible at once. The zero
    /// alphas at both ends let them fade in and out.
    /// </summary>
    [ParticleEffect("souls")]
    static ParticleEffect Souls =>
        new()
        {
            Sprite = ParticleSprite.SoftDot,
            ParticlesPerSecond = 12,
            Loops = true,
            LifetimeRange = new(.6f, 1),
            SpeedRange = new(.3f, .9f),
            Spread = 25,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .35f,
            WidthOverLife = new(.4f, .08f),
            ColorsOverLife = [Soul, 0x6a30d0],
            AlphasOverLife = [0, .8f, 0],
            Additive = true,
        };

    [Template(MenuFolder + Name)]
    static Node Menu() => InMenu(Name, .62f);
}
