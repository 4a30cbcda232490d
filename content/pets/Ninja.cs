/*
 * Builds the ninja pet: model, clips, fighting template, menu figure, and the thrown star with its
 * own model. The attack poses begin with Ready, then Hold blends chosen bones towards an attack
 * pose by a share that falls back to 0, so they end in the stance from which "idle" starts.
 * Template makes one blade bullet for the first two skills, and the tracks of both clips move the
 * arc below its Stroke node.
 */
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.PetParts;

namespace Vornic.Content;

/// <summary>A ninja with a sword strike, a dash through the crowd, and a ring of thrown stars.</summary>
static class Ninja
{
    /// <summary>
    /// Arc must match the nodes in Template: Stroke under the effects, with the arc below it.
    /// </summary>
    const string Name = GameConstVal.WNinja,
        Arc = InEffects + "Stroke/Arc";
    const uint Suit = 0x2c3468,
        Wraps = 0xdfe4f4,
        Scarf = 0xff3a8a,
        Steel = 0xe8f2ff;
    const float Size = 1.35f;

    /// <summary>
    /// ScarfEnd hangs on Scarf, so it takes over that bone's turn and adds its own. Joints are
    /// given in the coordinates of the whole figure, not of the parent bone.
    /// </summary>
    static readonly Rig Rig = Rig.TwoLegs.Copy().Add("Scarf", "Chest", V(0, 1.14f, -.14f)).Add("ScarfEnd", "Scarf", V(0, 1.14f, -.52f));

    [Model(Name)]
    static Sculpt Model()
    {
        var s = Figure(Rig).Detail(.025f, .0125f);
        s.On("Hips").Blend(.05f).Paint(Suit).Cone(V(-.06f, .60f, 0), V(.06f, .60f, 0), .115f, .115f); // hips
        s.On("Chest").Cone(V(0, .72f, 0), V(0, .93f, 0), .11f, .14f).Cone(V(-.09f, 1, 0), V(.09f, 1, 0), .10f, .10f); // chest
        s.On("Hips").Blend(.005f).Paint(Scarf).Disc(V(0, .71f, 0), .145f, .04f, .02f, V(90, 0, 0)); // sash
        s.On("Head").Blend(.02f).Paint(Suit).Ball(V(0, 1.36f, .02f), V(.22f, .225f, .215f)); // hood
        s.Blend(.003f).Paint(0xf6c8a0).Ball(V(0, 1.345f, .135f), V(.17f, .068f, .112f)); // the slit
        s.Paint(Scarf).Disc(V(0, 1.46f, .015f), .21f, .03f, .015f, V(84, 0, 0)); // headband
        s.Paint(Steel, .2f).Box(V(0, 1.465f, .212f), V(.07f, .032f, .014f), .01f); // plate of the headband
        s.Blend(.03f).Paint(Wraps).Ball(V(0, 1.62f, -.08f), .075f).Cone(V(0, 1.66f, -.14f), V(0, 1.44f, -.38f), .085f, .025f); // white braid
        s.On("Chest").Blend(.01f).Paint(Scarf, .15f).Ring(V(0, 1.14f, .01f), .125f, .058f, V(90, 0, 0)); // scarf
        // The sword stands outside BothSides because it belongs to the right hand alone; guard and
        // blade keep the bone set here.
        s.On("HandR").Blend(.004f).Paint(Scarf).Cone(V(.69f, 1.05f, -.12f), V(.69f, 1.05f, .09f), .028f, .028f); // hilt
        s.Paint(0xffd23a).Disc(V(.69f, 1.05f, .11f), .07f, .018f, .01f); // guard
        s.Paint(Steel, .5f).Ball(V(.69f, 1.06f, .5f), V(.026f, .048f, .46f)); // blade
        return s.BothSides(
            (s, d) =>
            {
                s.On("Head").Eye(V(.075f * d, 1.347f, .222f), .04f);
                s.On("Scarf").Blend(.02f).Paint(Scarf, .15f).Box(V(.08f * d, 1.14f, -.34f), V(.06f, .024f, .2f), .02f, V(0, -10 * d, 0)); // the scarf's tail
                // Both ends start at z = -.50 but differ in length: for d = 1 the centre is -.67
                // and the half-length .17, back to -.84; for d = -1 they are -.77 and .27, back to
                // -1.04.
                s.On("ScarfEnd").Box(V(.15f * d, 1.14f, -.72f + .05f * d), V(.068f, .024f, .22f - .05f * d), .02f, V(0, -12 * d, 0)); // end of the scarf
                s.On("Arm" + Side(d)).Blend(.03f).Paint(Suit).Cone(V(.18f * d, 1.05f, 0), V(.40f * d, 1.05f, 0), .068f, .056f); // arm
                s.On("Fore" + Side(d)).Blend(.01f).Paint(Wraps).Cone(V(.45f * d, 1.05f, 0), V(.60f * d, 1.05f, 0), .056f, .05f); // forearm
                s.On("Hand" + Side(d)).Paint(Suit).Ball(V(.68f * d, 1.05f, 0), .062f); // hand
                s.On("Leg" + Side(d)).Blend(.03f).Cone(V(.10f * d, .55f, 0), V(.11f * d, .36f, 0), .09f, .098f); // trousers
                s.On("Shin" + Side(d)).Blend(.01f).Paint(Wraps).Cone(V(.11f * d, .27f, 0), V(.115f * d, .12f, 0), .062f, .052f); // shin
                s.Paint(Suit).Cone(V(.115f * d, .055f, -.02f), V(.12f * d, .05f, .11f), .056f, .048f); // foot
            }
        );
    }

    [ClipSet(Name)]
    static ClipSet Clips() =>
        new ClipSet(Rig)
            .Add("idle", 1.8f, Ready, loops: true)
            .Add("run", .46f, Sprint, loops: true)
            .Add(
                "idle_ui",
                5.4f,
                (p, t) =>
                {
                    // Three cycles in 5.4 seconds keep the 1.8 seconds of "idle".
                    Ready(p, t * 3);
                    // tuck is half a sine wave over the flip and 0 before and after it, so he
                    // leaves the ground and lands as the turn begins and ends.
                    float flip = Rise(t, .7f, .83f),
                        tuck = MathF.Sin(MathF.PI * flip);
                    p["Hips"] += V(-MathF.Tau * flip, 0, 0);
                    p.BodyOffset += V(0, .7f * tuck, 0);
                    // The right shin takes the left one's sum, .6 + 1.3 * tuck, in place of its
                    // own .7 from Ready.
                    p["ShinR"] = p["ShinL"] += V(1.3f * tuck, 0, 0);
                },
                loops: true
            )
            .Add("skill01", 1, Cut, then: "idle")
            .AddTrack(Arc, (arc, t) => Sweep(arc, t / .36f, -60, 130))
            .Add("skill02", 1, Dash, then: "idle")
            .AddTrack(Arc, (arc, t) => Sweep(arc, t / .6f, 90, -630))
            .Add("skill03", 1.5f, Throw, then: "idle");

    /// <summary>
    /// The end piece runs a quarter wave behind the first (-.25 against 0, -.15 against .1), so the
    /// movement travels down the scarf.
    /// </summary>
    static void Flutter(Pose p, float t, float hang) =>
        (p["Scarf"], p["ScarfEnd"]) = (V(-hang + .12f * Sin(t), .2f * Sin(t + .1f), 0), V(.35f * Sin(t - .25f), .35f * Sin(t - .15f), 0));

    /// <summary>
    /// Its waves repeat at each whole t, so a caller that passes t * 3 ends in the stance where it
    /// began.
    /// </summary>
    static void Ready(Pose p, float t)
    {
        (p["LegR"], p["ShinR"], p["LegL"], p["ShinL"]) = (V(-.55f, 0, .25f), V(.7f, 0, 0), V(-.05f, 0, .3f), V(.6f, 0, 0));
        (p.BodyOffset, p["Chest"], p["Head"]) = (V(0, -.06f + .012f * Sin(t), 0), V(.15f, .2f, 0), V(-.1f, -.2f, 0));
        (p["ArmR"], p["ForeR"], p["HandR"]) = (V(0, .1f, -.8f), V(0, .6f, 0), V(-.4f, -.7f, 0));
        (p["ArmL"], p["ForeL"]) = (V(-.3f, .5f, -.9f), V(0, 2, .3f));
        Flutter(p, t, .75f);
    }

    /// <summary>Runs low, with the arms stretched back.</summary>
    static void Sprint(Pose p, float t)
    {
        Stride(p, t, 1, 1.4f, .05f);
        (p["Chest"], p["Head"]) = (V(.7f, 0, 0), V(-.55f, 0, 0));
        p["ArmR"] = p["ArmL"] = V(.7f, 0, -1.1f);
        p["HandR"] = V(0, -1.4f, 0);
        Flutter(p, t, .6f);
    }

    /// <summary>Returns from a pose to the ready pose.</summary>
    static void Hold(Pose p, float share, params ReadOnlySpan<(string Bone, Vector3 Turn)> pose)
    {
        // Blends from the angles already in the pose: share 0 leaves them, 1 gives the target.
        // Ready must therefore run first, and a bone named twice would be blended twice. A default
        // turn leaves the bone unturned.
        foreach (var (bone, turn) in pose)
            p[bone] = Vector3.Lerp(p[bone], turn, share);
    }

    static void Cut(Pose p, float t)
    {
        Ready(p, t);
        // The blow is over at .16, and the chest has gone from .9 to -1.0. The pose then holds
        // until .5 and fades by .95.
        float swing = Rise(t, 0, .16f),
            share = 1 - Rise(t, .5f, .95f);
        Hold(
            p,
            share,
            ("Chest", V(.35f, .9f - 1.9f * swing, 0)),
            ("ArmR", V(0, -.3f + 1.7f * swing, -.1f)),
            ("ForeR", default),
            ("HandR", V(0, -1.3f, 0)),
            ("ArmL", V(.5f, -.5f, -.6f))
        );
        Hold(p, share, ("LegR", V(-1, 0, .2f)), ("ShinR", V(1, 0, 0)), ("LegL", V(.6f, 0, .2f)));
        p.BodyOffset += V(0, -.08f, .35f * swing) * share;
    }

    static void Dash(Pose p, float t)
    {
        Ready(p, t * 3);
        // turn slows towards .6 and then stays at 1: t = .3 gives 1 - .5² = .75, or 1.5 of the two
        // turns. The arc's track, 90 to -630, covers the same 720 degrees in the same time.
        float share = 1 - Rise(t, .75f, 1),
            turn = 1 - MathF.Pow(1 - MathF.Min(1, t / .6f), 2);
        Hold(
            p,
            share,
            ("Chest", V(.6f, 0, 0)),
            ("Head", V(-.5f, 0, 0)),
            ("ArmR", V(0, -.3f, 0)),
            ("ForeR", default),
            ("HandR", V(0, -1.4f, 0)),
            ("ArmL", V(0, -.6f, -.2f)),
            ("ForeL", default)
        );
        // These bones differ from those above, so none is blended twice. The next line replaces
        // Ready's offset and ends at -.06, the height of Ready at t = 0.
        Hold(p, share, ("LegR", V(-1.2f, 0, .15f)), ("ShinR", V(1.5f, 0, 0)), ("LegL", V(.9f, 0, .15f)), ("Scarf", V(-.5f, 0, 0)));
        (p["Hips"], p.BodyOffset) = (V(0, 2 * MathF.Tau * turn, 0), V(0, -.06f - .14f * share, 0));
    }

    /// <summary>Turns once in the air while the stars fly off.</summary>
    static void Throw(Pose p, float t)
    {
        Ready(p, t * 3);
        // Up by .15, in the air until .66, down at .82. It scales both the pose and the height, so
        // they end together.
        float air = Rise(t, 0, .15f) * (1 - Rise(t, .66f, .82f));
        Hold(
            p,
            air,
            ("ArmL", V(0, 1 + .5f * Sin(t * 15), 0)),
            ("ForeL", default),
            ("ArmR", V(0, -.3f, .3f)),
            ("LegR", V(-1.3f, 0, .1f)),
            ("ShinR", V(2, 0, 0)),
            ("Scarf", default)
        );
        // One whole turn at even speed from .06 to .72; t = .39 gives half. Clamp holds both ends,
        // and the full turn leaves him facing as before.
        p["Hips"] = V(0, -MathF.Tau * Math.Clamp((t - .06f) / .66f, 0, 1), 0);
        p.BodyOffset += V(0, .55f * air, 0);
    }

    [Template(Folder + Name)]
    static Node Template()
    {
        var ninja = Pet<NinJaPet>(Name, Name, Size, radius: .3f, height: 1.7f).Brawling(.2f);
        var blade = Reach<NinJaNormalBullet>(WeaponBulletId.NinJa, 1.3f, .75f, new(3, 1, .15f), EffectConfig.Ninja_Hit, "blade_hit")
            .Before(ninja, .7f)
            .Get<NinJaNormalBullet>()!;
        blade.CtrolEffect = new("Stroke", ninja.Effects());
        // The class name tells this method from the path constant Arc of this class.
        PetParts.Arc(blade.CtrolEffect, 1.9f, 1.3f, Scarf);
        new Node("Wake", blade.CtrolEffect) { LocalPosition = V(0, 0, -1.3f) }.Add<Trail>(t =>
            (t.Width, t.FadeSeconds, t.Tint, t.EndTint) = (1.1f, .5f, 0xff7ab8, Scarf)
        );
        blade.End();
        // Skills 1 and 2 get the same bullet object, so a change to the blade affects both.
        ninja.Add<NinJaSkill1Act>(a => (a.NinJaNormalBullet, a.AtkClip, a.BreakDis) = (blade, Sounds.Find("TrySounds/Ninja-1"), 3.2f));
        ninja.Add<NinJaSkill2Act>(a => (a.NinJaNormalBullet, a.StartSpeed) = (blade, 9));
        ninja.Add<NinJaSkill3Act>(a => a.AtkParam = .45f);
        return ninja;
    }

    [Template(BulletConfig.NinJaSkill3Bullet)]
    static Node Star()
    {
        var star = Reach<NinJaBoomerangeBullet>(WeaponBulletId.NinJa, .35f, .42f, new(3, 1, .12f), EffectConfig.Ninja_Hit, "blade_hit");
        var flight = star.Get<NinJaBoomerangeBullet>()!;
        (flight.m_Speed, flight.HittedWallEffectName, flight.BulletEffect) = (7.5f, EffectConfig.Ninja_Hit, new("Star"));
        // The spin is on a child node, so BulletEffect itself does not turn, while the model below
        // spins along.
        var turning = new Node("Turning", flight.BulletEffect) { LocalPosition = V(0, 0, -1.1f) };
        turning.Add<TurnAndFloat>(t => t.Speed = 1100);
        turning.Add<Trail>(t => (t.Width, t.FadeSeconds, t.Tint, t.EndTint) = (.4f, .22f, 0xff7ab8, Scarf));
        new Node("Model", turning).Add<Model>(m => (m.ModelName, m.Glow, m.CastsShadow) = ("ninja_star", .4f, false));
        return star.Sounding("TrySounds/Ninja-2");
    }

    [Model("ninja_star")]
    static Sculpt StarShape()
    {
        var s = Figure();
        // Quarter turns put the tips at (0, .33), (.33, 0), (0, -.33) and (-.33, 0).
        for (int i = 0; i < 4; i++)
            s.Paint(Steel).Cone(default, V(.33f * Sin(i / 4f), .33f * Sin(i / 4f + .25f), 0), .085f, .015f); // a point
        return s.Paint(Scarf).Disc(default, .085f, .095f, .02f); // hub
    }

    [Template(MenuFolder + Name)]
    static Node Menu() => InMenu(Name, .6f);
}
