/*
 * Registers a model and a template for each soldier, numbered by the place in Squad, and defines
 * the clips they share. Soldier puts the Animator on "Moving", and the tracks find "Hanging", its
 * "Chute" and "Dust" below that node by name. The landing clip joins Dangle for the limbs with
 * Descend, Billow and a dust track for the nodes, all timed by Touchdown. Up is negative z in the
 * scene, but y in sculptures and poses.
 */
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.Wardrobe;

namespace Vornic.Content;

/// <summary>The six soldiers of the rescue squad. They wear the same uniform; headgear and backpack show from above who has which gun.</summary>
static class Soldiers
{
    const float Size = 1.35f,
        JumpHeight = 7.5f;

    /// <summary>The moment of the jump at which the boots touch the ground, from 0 to 1.</summary>
    const float Touchdown = .8f;
    const uint Sand = 0xd8c08a,
        Khaki = 0xa08a58,
        Boots = 0x3a2e28,
        Webbing = 0x2f5f9a,
        White = 0xeef2f8,
        Steel = 0x4a5260;
    const string Hanging = "Hanging";

    /// <summary>
    /// The order matters: the first entry is soldier 1, and the same number picks the model, the
    /// template path and the gun.
    /// </summary>
    static readonly Func<Sculpt>[] Squad = [Rifleman, Gunner, Flamer, Marksman, Rocketeer, Electrician];

    [Registers]
    static void Register()
    {
        foreach (int number in Enumerable.Range(1, Squad.Length))
        {
            Models.Register($"soldier{number}", Squad[number - 1]);
            // The loop variable is new in each pass, so each lambda keeps its own number.
            Templates.Register(CampRescueCtrl.SoldierPath(number), () => Soldier(number));
        }
    }

    static Node Soldier(int number)
    {
        var root = new Node { Layer = Layers.People };
        root.Add<Body>();
        root.Add<CircleCollider>(c => c.Radius = .4f);
        // Hangs on the root, outside the animated node, so the mark stays on the ground while the
        // soldier is still in the air.
        Marks.Lay(new("Mark", root), "Effect/stand", 1.5f, Turrets.Friendly, .5f);

        var moving = new Node("Moving", root);
        moving.Add<Animator>(a => a.ClipSetName = "soldier");
        moving.Add<OnGameClock>();
        EffectParts.Burst(new Node("Dust", moving) { Active = false, LocalScale = new(1.6f) }.Sounding("squad_lands"), "dust");

        var hanging = new Node(Hanging, moving);
        Upright("Figure", V(0, 0, 0), Size).Add<Model>(m => (m.ModelName, m.Glow) = ($"soldier{number}", .08f));
        // A copy goes into the hand, so the template that was found isn't itself moved. The 0 in
        // the name is fixed, which fits numbers of one digit.
        Templates
            .Find($"{SoldierGuns.Folder}S_Soldier0{number}")!
            .Copy()
            .SetParent(Upright("Hand", V(.09f, .5f, -.97f) * Size, Size), keepWorldTransform: false);
        // At the height of the hand and .5 further forward, before scaling.
        PetParts.Muzzle(hanging, GameConstVal.FirePoint, V(.09f, 1, -.97f) * Size);
        var chute = Upright("Chute", V(0, -.25f, -1.1f) * Size, 1);
        chute.Add<Model>(m => m.ModelName = "parachute");
        root.Add<CampSoldier>(soldier => (soldier.ParachuteGo, soldier.m_FightTime) = (chute, 6));
        return root;

        // The turn by -90 degrees maps a model's y axis to negative z, so that it stands up in the
        // scene.
        Node Upright(string name, Vector3 at, float size) =>
            new(name, hanging)
            {
                LocalPosition = at,
                LocalAngles = V(-90, 0, 0),
                LocalScale = new(size),
            };
    }

    // ---- animations ----

    [ClipSet("soldier")]
    static ClipSet Moves() =>
        new ClipSet(Rig.TwoLegs)
            .Add(CampSoldier.Idle, 2.4f, Braced, loops: true)
            .Add(CampSoldier.Run, .4f, Sprint, loops: true)
            .Add(CampSoldier.LandingAnimName, CampSoldier.LandingSeconds, Dangle)
            .AddTrack(Hanging, Descend)
            .AddTrack(Hanging + "/Chute", Billow)
            .AddTrack("Dust", (dust, t) => dust.Active = t >= Touchdown);

    static void Braced(Pose p, float t)
    {
        AimIdle(p, t);
        (p["LegR"], p["LegL"], p["ShinL"]) = (V(.2f, 0, .14f), V(-.3f, 0, .14f), V(.2f, 0, 0));
    }

    static void Sprint(Pose p, float t)
    {
        // Aim sets the chest, head and arms, Stride the legs and the bounce, so neither overwrites
        // the other.
        Aim(p);
        Stride(p, t, .95f, 1.3f, .04f);
    }

    static void Dangle(Pose p, float t)
    {
        // The fixed time 0 gives a still base: the stance that the legs must reach on landing.
        Braced(p, 0);
        // Stays 1 until .7 and is 0 at .8, so the kicking legs are back in the stance just as the
        // boots touch the ground.
        float air = 1 - Rise(t, Touchdown - .1f, Touchdown),
            kick = MathF.Sin(t * 17) * .35f;
        (p["LegR"], p["ShinR"]) = (Vector3.Lerp(p["LegR"], V(kick - .3f, 0, .06f), air), V((.5f - kick) * air, 0, 0));
        (p["LegL"], p["ShinL"]) = (Vector3.Lerp(p["LegL"], V(-kick - .3f, 0, .06f), air), Vector3.Lerp(p["ShinL"], V(.5f + kick, 0, 0), air));
    }

    /// <summary>The soldier gets larger while he comes down, swings, and bends his knees on landing.</summary>
    static void Descend(Node hanging, float t)
    {
        // Runs down to 0 at the touchdown and damps the swing as well, so he hangs straight when
        // he lands.
        float left = MathF.Max(0, 1 - t / Touchdown),
            swing = MathF.Sin(t * 10) * left,
            give = Swell(t, Touchdown, Touchdown + .06f, 1);
        // Fast at first and slower near the ground: with half the time left, the height is 7.5 *
        // .5 * .775 = 2.9 rather than 3.75.
        hanging.LocalPosition = V(.6f * swing, 0, -JumpHeight * left * (.55f + .45f * left));
        hanging.LocalAngles = V(0, 13 * swing, 0);
        // At t = .86 the body is 10% wider and 25% lower. At the start it grows from a hundredth
        // of its size, so the scale doesn't become 0.
        hanging.LocalScale = V(1 + .1f * give, 1 + .1f * give, 1 - .25f * give) * (.01f + .99f * Rise(t, 0, .08f));
    }

    /// <summary>The parachute opens suddenly and collapses after the landing.</summary>
    static void Billow(Node chute, float t)
    {
        // Fully open at .14, stretched to 1.15 at .16, settled by .28. The quotient below turns
        // seconds into progress of the landing clip and has to be greater than Touchdown.
        float open = Rise(t, .03f, .14f) + .15f * Swell(t, .1f, .16f, .28f),
            sunk = Rise(t, Touchdown, CampSoldier.ParachuteSeconds / CampSoldier.LandingSeconds);
        chute.LocalScale = V(.3f + open, 1.25f, .3f + open) * (1 - .99f * sunk);
    }

    // ---- figures ----

    static Sculpt Uniform(uint skin, float bulk = 1.05f) => Person(skin, Sand, Khaki, Boots, bulk, sleeves: true).Detail(.035f).Vest(Webbing, White);

    static Sculpt Rifleman() => Uniform(0xecb48a).Helmet(White).Backpack(Webbing);

    static Sculpt Gunner()
    {
        var s = Uniform(0x6e452c, 1.3f).Kerchief(White).Beard(0x26222a).Backpack(Steel, 1.25f);
        s.Paint(0xe8b23a).Ring(V(0, 1.02f, -.08f), .25f, .04f, V(70, 0, 20)); // ammunition belt
        return s;
    }

    static Sculpt Flamer()
    {
        var s = Uniform(0xcf9464, 1.15f).Helmet(0xff8a26);
        s.On("Chest").Blend(.006f).Paint(0xff8a26).BothSides((s, d) => s.Cone(V(.1f * d, .75f, -.27f), V(.1f * d, 1.12f, -.27f), .095f, .095f)); // fuel tanks
        return s;
    }

    static Sculpt Marksman() => Uniform(0xf4c8a4, .95f).Ponytail(0xf0c85a).Cap(White, Webbing).Backpack(Webbing, .85f);

    static Sculpt Rocketeer()
    {
        var s = Uniform(0x9a6540, 1.15f).Helmet(White).Moustache(0x26222a);
        s.On("Chest").Blend(.004f).Paint(Steel).BothSides((s, d) => s.Cone(V(.12f * d, .72f, -.26f), V(.19f * d, 1.25f, -.32f), .06f, .06f)); // spare rockets
        // Names no bone and no blend: the heads keep those of the tubes above, so the order of
        // these two statements matters.
        s.Paint(0xd8483a).BothSides((s, d) => s.Cone(V(.19f * d, 1.28f, -.32f), V(.21f * d, 1.46f, -.34f), .085f, .02f)); // rocket heads
        return s;
    }

    static Sculpt Electrician()
    {
        var s = Uniform(0xecb48a, .98f).Curls(0xd2602a).Glasses().Backpack(Steel, 1.1f);
        foreach (float y in (float[])[1.14f, 1.22f, 1.3f])
            s.Paint(0x7fe8ff, 1).Ring(V(0, y, -.3f), .08f, .026f, V(90, 0, 0)); // coil
        return s;
    }
}
