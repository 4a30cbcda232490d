/*
 * Builds a toadstool boss with its own rig, clips, spore particles and spray attack. Body parts
 * hang from "Foot", so scaling that bone makes the whole figure grow in Entrance and sink in Wilt.
 * In Build, the spray bullet carries a visible glob and is given the puddle it leaves behind. The
 * lane and circle that mark the attack are computed from the same range, speed and pool size as
 * the bullet, and the delay matches the breath in Blow.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.Gaits;
using static Vornic.Content.Missiles;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>
/// The boss of the underground: a glowing toadstool. Each cloud of spores leaves a pool of poison, and the last three always lie about, so the hero
/// has to lead it to free places.
/// </summary>
static class Deathcap
{
    /// <summary>
    /// Reach / SpitSpeed gives the flight time of the spray, 4.6 / 6 or about .77 seconds. Both the
    /// bullet's life and the circle's timing use it, so change these values rather than the
    /// results.
    /// </summary>
    const float Size = 1.95f,
        Reach = 4.6f,
        SpitSpeed = 6,
        Mouth = .9f,
        Pool = 1.5f;
    const int Roots = 5;
    const uint Flesh = 0xc8c4a0;

    static readonly Rig Rig = Skeleton();

    /// <summary>
    /// A parent bone is added before its children. The root joints lie .22 out from the centre, in
    /// the directions given by Outward.
    /// </summary>
    static Rig Skeleton()
    {
        var rig = new Rig()
            .Add("Foot", "Root", V(0, .15f, 0))
            .Add("Stem", "Foot", V(0, .5f, 0))
            .Add("Cap", "Stem", V(0, 1.25f, -.05f))
            .Add("Jaw", "Stem", V(0, .72f, .16f));
        rig.Add("ArmR", "Stem", V(.24f, .8f, 0)).Add("ArmL", "Stem", V(-.24f, .8f, 0));
        for (int i = 0; i < Roots; i++)
            rig.Add($"Root{i}", "Foot", Outward(i) * .22f + V(0, .22f, 0));
        return rig;
    }

    /// <summary>
    /// A level unit vector. The half step puts the five roots at 36, 108, 180, 252 and 324 degrees,
    /// so none points straight ahead and the face stays clear, while root 2 points straight back.
    /// </summary>
    static Vector3 Outward(int root) => V(MathF.Sin((root + .5f) * MathF.Tau / Roots), 0, MathF.Cos((root + .5f) * MathF.Tau / Roots));

    [Template("Prefabs/Monster/Enemy3007")]
    static Node Build()
    {
        var root = Enemy<Monster3007>("deathcap", "deathcap", Size, .45f, 2.25f, m => m.m_VenomBullet = Venom.Puddle(2.8f, 5).Loud("venom_burst")).AsBoss();
        // The names "Grows" and "Opens" are those that Moves triggers.
        root.Cue("Grows", "dust", default, "deathcap_grows", .2f, 2.5f).Cue("Opens", "spore_cloud", V(0, 1.3f, 0), "deathcap_opens", .6f, 1.4f);
        root.Emits("spores", "Cap", default, .5f);
        new Node("Light", root) { LocalPosition = V(0, .6f, -.6f) }.Add<PointLight>(l => (l.Color, l.Strength, l.Range) = (Venom.Bright, 1.6f, 2));
        new Node("Shine", root) { LocalPosition = V(0, 0, -.8f) }.Add<HoleInDarkness>(c => c.Radius = 290);

        var spray = Trigger(.38f, hurtsByTag: true);
        Flying("venom_glob", "spore_trail").Path(3).SetParent(spray);
        // Finds the glob by the name "flying", so it has to be attached to the spray first.
        spray.Find("flying")!.LocalPosition = V(0, 0, -.9f);
        spray.Add<SprayVenomBullet>(b =>
        {
            (b.m_Speed, b.m_LiveTime, b.DimianBullet) = (SpitSpeed, Reach / SpitSpeed, Venom.Puddle(Pool, 16).Loud("venom_burst"));
            (b.BulletEffect, b.HittedEnemyEffect, b.HittedEnemyClip) = (Single("spore_jet", 1.2f), Single("venom_splash"), Sounds.Find("venom_burst"));
        });
        var mouth = root.Muzzle(Mouth, 1.5f);
        // The delay of 1.3 falls within the blast in Blow, which rises from 1.22 to 1.34 seconds.
        var act = root.Add<AISprayVenomAct>(a =>
            (a.BulletPrefab, a.FirePoint, a.DtTime, a.m_DelayTime, a.m_AnimTime, a.Cry) = (spray, mouth, 2.75f, 1.3f, 2.1f, "deathcap_breath")
        );
        // Ends at 4.6 - 1.5 = 3.1, exactly where the circle of the pool begins.
        mouth.Lane(act, Reach - Pool, 1.1f, 1.3f, 1.3f);
        // Centred on the spot where the spray ends. Its first time is 1.3 seconds of breath plus
        // .77 of flight, about 2.07.
        mouth.Circle(act, Pool, 1.3f + Reach / SpitSpeed, 2.1f, ahead: Reach);
        return root;
    }

    [Model("venom_glob")]
    static Sculpt Glob() => new Sculpt().Detail(.06f).Blend(.15f).Paint(Venom.Bright, .6f).Ball(default, .42f).Cone(V(0, 0, -.3f), V(0, 0, -.9f), .25f, .08f);

    [Model("deathcap")]
    static Sculpt Shape()
    {
        var s = new Sculpt(Rig).Detail(.04f, .02f);
        s.On("Foot").Blend(.08f).Paint(0x9a9470).Ball(V(0, .3f, 0), V(.36f, .24f, .36f));
        s.On("Stem").Paint(Flesh).Cone(V(0, .5f, 0), V(0, 1.15f, -.03f), .3f, .23f);
        s.On("Jaw")
            .Blend(.01f)
            .Paint(0x2a2030)
            .Ball(V(0, .66f, .25f), V(.17f, .14f, .08f))
            .Blend(.004f)
            .Paint(Venom.Bright, 1.6f)
            .Ball(V(0, .64f, .29f), V(.11f, .09f, .055f)); // mouth
        // Five teeth along a curve: the squared index lowers the outer ones, from .8 in the middle
        // to .752 at the sides. They belong to the stem, so they keep their size when the jaw is
        // scaled.
        for (int i = -2; i <= 2; i++)
            s.On("Stem").Blend(.003f).Paint(Bone).Cone(V(i * .06f, .8f - i * i * .012f, .29f), V(i * .055f, .71f - i * i * .008f, .335f), .026f, .012f);

        // The shapes up to the reset below are given relative to this tilted frame, with the cap's
        // centre near its origin.
        s.On("Cap").At(V(0, 1.3f, -.14f), V(-26, 0, 0)); // tilted back, so that the face shows
        s.Blend(.02f).Paint(0x2848a8, .25f).Ball(V(0, .08f, 0), V(.74f, .3f, .74f));
        s.Blend(.004f).Paint(Foxfire, .9f).Ball(V(0, -.04f, 0), V(.68f, .2f, .68f)); // gills
        // Places the spots in a spiral. A turn of 2.4 radians, about 137.5 degrees, with a
        // distance that grows by the square root spreads them evenly. The last one lies at .22 *
        // sqrt(14.3), about .83 of the radius. From 22 spots on, the distance would pass 1 and the
        // height would become NaN.
        for (int i = 0; i < 15; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            float far = .22f * MathF.Sqrt(i + .3f),
                radius = .115f - .003f * i;
            s.Paint(Venom.Bright, .55f).Ball(V(.74f * far * cos, .05f + .3f * MathF.Sqrt(1 - far * far), .74f * far * sin), V(radius, radius * .62f, radius)); // spots
        }
        // Ends the tilted frame; otherwise the roots and the face would be tilted and raised too.
        s.At(default);

        for (int i = 0; i < Roots; i++)
        {
            var way = Outward(i);
            // The two cones share an end point, which makes a knee at .55 from the centre, and the
            // tip comes down almost to the ground.
            s.On($"Root{i}")
                .Blend(.04f)
                .Paint(0x9a9470)
                .Cone(way * .25f + V(0, .24f, 0), way * .55f + V(0, .2f, 0), .12f, .08f)
                .Cone(way * .55f + V(0, .2f, 0), way * .74f + V(0, .03f, 0), .08f, .035f);
            s.Blend(.004f).Paint(0x38b8b0, .8f).Ball(way * .52f + V(0, .33f, 0), V(.085f, .04f, .085f)); // small mushroom
        }
        return s.BothSides(
            (s, d) =>
            {
                s.On("Stem")
                    .Blend(.008f)
                    .Paint(0x2a2030)
                    .Ball(V(.11f * d, .96f, .2f), V(.08f, .09f, .06f))
                    .Blend(.003f)
                    .Paint(Venom.Bright, 1.8f)
                    .Ball(V(.11f * d, .955f, .245f), .042f); // eye
                s.On("Foot")
                    .Blend(.01f)
                    .Paint(Bone)
                    .Ball(V(.27f * d, .47f, .14f * d), .1f)
                    .Blend(.003f)
                    .Paint(0x2a2030)
                    .Ball(V(.33f * d, .52f, .19f * d), .035f); // skulls at the foot
                s.On("Arm" + Side(d)).Blend(.03f).Paint(Flesh).Cone(V(.24f * d, .8f, 0), V(.7f * d, .78f, .06f), .075f, .045f);
                // Three fingers that start at the wrist and spread by .13. They use the bone and
                // paint of the arm.
                for (int i = -1; i <= 1; i++)
                    s.Blend(.01f).Cone(V(.7f * d, .78f, .06f), V(.92f * d, .74f, .1f + i * .13f), .04f, .02f);
            }
        );
    }

    [ClipSet("deathcap")]
    static ClipSet Moves() =>
        new ClipSet(Rig)
            .Add("run", .7f, Creep, loops: true)
            .Timed("skill01", 1.85f, Blow)
            .Enters(Entrance)
            .ShowCue("Grows", .3f)
            .ShowCue("Opens", 2.2f)
            .Dies(Wilt, 1.2f);

    static void Creep(Pose p, float t)
    {
        for (int i = 0; i < Roots; i++)
        {
            // Two steps per loop, a whole number, so the loop closes. The offsets of .4 wrap to 0,
            // .4, .8, .2 and .6, so the five roots step at evenly spaced times and neighbours
            // don't move together.
            float step = t * 2 + i * .4f,
                lift = .3f * MathF.Max(0, Beat(step + .25f));
            // Lifts a root around the level axis at right angles to its direction, so the tip
            // rises wherever it points. The swing is scaled by X, which gives the left and right
            // roots opposite turns and leaves the one at the back without any.
            p[$"Root{i}"] = V(-lift * Outward(i).Z, -.4f * Beat(step) * Outward(i).X, lift * Outward(i).X);
        }
        (p["Stem"], p["Cap"]) = (V(-.04f, .1f * Beat(t), .09f * Beat(t)), V(.06f * Beat(t * 2), 0, -.12f * Beat(t - .12f)));
        (p["ArmR"], p["ArmL"]) = (V(0, .6f + .25f * Beat(t), -.3f), V(0, .6f - .25f * Beat(t), -.3f));
    }

    /// <summary>Breathes in until it is round, and blows at 1.3 seconds.</summary>
    static void Blow(Pose p, float s)
    {
        float full = Swell(s, 0, 1.2f, 1.34f),
            blow = Swell(s, 1.22f, 1.34f, 1.8f);
        (p["Stem"], p["Cap"]) = (V(-.35f * full + .4f * blow, 0, .03f * Beat(s * 10) * full), V(-.1f * full - .45f * blow, 0, 0));
        // At full breath the stem is 1.3 times as wide and .92 times as high. The jaw below
        // narrows to half its size and then opens to about 1.7 times during the blast.
        p.ScaleBone("Stem", V(1 + .3f * full - .1f * blow, 1 - .08f * full + .1f * blow, 1 + .3f * full));
        p.ScaleBone("Jaw", new(1 - .5f * full + .7f * blow));
        p["ArmR"] = p["ArmL"] = V(0, .6f - .7f * full - 1.2f * blow, -.3f + .7f * full);
    }

    /// <summary>A small toadstool that grows in three steps and opens its cap like an umbrella.</summary>
    static void Entrance(Pose p, float s)
    {
        // The starting size and the three spurts add up to 1: .14, .36, .64 and then full size.
        float grown = .14f + .22f * Spurt(.3f) + .28f * Spurt(.9f) + .36f * Spurt(1.5f),
            open = Spurt(2.15f),
            cry = During(s, 2.3f, 3.6f, .25f);
        // The foot's joint is .15 above the ground and scaling happens around it. Lowering the
        // body by the missing share keeps the small toadstool on the ground instead of floating.
        p.BodyOffset = V(0, -.15f * (1 - grown), 0);
        p.ScaleBone("Foot", new(grown));
        // Closed, the cap is narrow and tall at .42 by 1.7; open, all three factors reach 1.
        p.ScaleBone("Cap", V(.42f + .58f * open, 1.7f - .7f * open, .42f + .58f * open));
        p.ScaleBone("Jaw", new(1 + .6f * cry));
        (p["Stem"], p["Cap"]) = (V(-.2f * cry, 0, .12f * Beat(s * 2.2f) * (1 - open) + .03f * Beat(s * 11) * cry), V(.3f * (1 - open), 0, 0));
        p["ArmR"] = p["ArmL"] = V(0, .3f, -1.2f + .9f * open + .8f * cry);

        // Runs from 0 to 1 within .35 seconds after the given time. The clamp holds the ends, and
        // OutBack shoots slightly past 1 before it settles, which gives the growth its bounce.
        float Spurt(float at) => Tween.ApplyEase(Ease.OutBack, Math.Clamp((s - at) / .35f, 0, 1));
    }

    /// <summary>Sways, and melts into its own pool until only the cap is left.</summary>
    static void Wilt(Pose p, float s)
    {
        float melt = Rise(s, .5f, 1.2f);
        p["Stem"] = V(.3f * Beat(s * 2) * (1 - melt) + .35f * melt, 0, .3f * Beat(s * 2 + .25f) * (1 - melt));
        // Flattens the foot to .28 of its height and widens it. What hangs from it sinks along,
        // while the swaying fades by the same factor.
        p.ScaleBone("Foot", V(1 + .25f * melt, 1 - .72f * melt, 1 + .25f * melt));
        p["ArmR"] = p["ArmL"] = V(0, 0, .9f - 1.4f * melt);
    }

    /// <summary>
    /// The shared base for the cloud, jet and trail. They copy it with "with" and replace only what
    /// differs, so a change to the colours or drag here reaches all three.
    /// </summary>
    static ParticleEffect Spore =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            HasRandomRotation = true,
            ColorsOverLife = [Venom.Bright, Venom.Deep],
            AlphasOverLife = [.75f, .5f, 0],
            Drag = 2.5f,
        };

    [ParticleEffect("spore_cloud")]
    static ParticleEffect Cloud =>
        Spore with
        {
            BurstCount = 24,
            LifetimeRange = new(.6f, 1.1f),
            SpeedRange = new(3, 5),
            EmitterShape = EmitterShape.Ring,
            EmitterSize = .8f,
            WidthOverLife = new(.4f, 1),
            AlphasOverLife = [.6f, .3f, 0],
        };

    /// <summary>
    /// Emits for only .3 seconds, a short burst to go with the blast in Blow.
    /// </summary>
    [ParticleEffect("spore_jet")]
    static ParticleEffect Jet =>
        Spore with
        {
            ParticlesPerSecond = 70,
            EmissionSeconds = .3f,
            LifetimeRange = new(.35f, .6f),
            SpeedRange = new(5, 12),
            Direction = V(1, 0, .15f),
            Spread = 10,
            WidthOverLife = new(.35f, 1),
        };

    [ParticleEffect("spore_trail")]
    static ParticleEffect Trail =>
        Spore with
        {
            ParticlesPerSecond = 30,
            Loops = true,
            LifetimeRange = new(.2f, .4f),
            SpeedRange = new(0, .5f),
            WidthOverLife = new(.7f, .2f),
        };

    [ParticleEffect("spores")]
    static ParticleEffect Drift =>
        new()
        {
            ParticlesPerSecond = 12,
            Loops = true,
            LifetimeRange = new(1, 1.8f),
            SpeedRange = new(.1f, .4f),
            EmitterShape = EmitterShape.Ring,
            EmitterSize = 1.5f,
            Gravity = .8f,
            WidthOverLife = new(.16f, .06f),
            ColorsOverLife = [Venom.Bright],
            AlphasOverLife = [0, 1, 0],
            Additive = true,
        };
}
