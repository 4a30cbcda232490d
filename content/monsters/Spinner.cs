/*
 * Builds a spider with its own eight-legged rig, its clips, and the web it shoots. Hip supplies
 * the leg joints to both the rig and the model, so bones and shapes stay aligned. The web sprite
 * and the thread particles are used twice in Build: once for the web in flight and once for the
 * web around its catch. Snare combines the two into the bullet that the act receives.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.Missiles;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>A spider with a skull on its back. Its web holds the hero in place.</summary>
static class Spinner
{
    /// <summary>
    /// The rig, the model and the clips loop over this number, and the leg bones are named from 0
    /// to Pairs - 1.
    /// </summary>
    const int Pairs = 4;
    const float Reach = 8;
    static readonly Rig Rig = Legs(new Rig().Add("Body", "Root", V(0, .42f, 0)).Add("Belly", "Body", V(0, .5f, -.15f)).Add("Head", "Body", V(0, .45f, .2f)));

    /// <summary>
    /// Extends the given rig in place and returns the same object. "Body" must already be in it,
    /// since the legs hang from that bone.
    /// </summary>
    static Rig Legs(Rig rig)
    {
        for (int i = 0; i < Pairs; i++)
            rig.Add($"Leg{i}R", "Body", Hip(i, 1)).Add($"Leg{i}L", "Body", Hip(i, -1));
        return rig;
    }

    /// <summary>
    /// Side is 1 for right and -1 for left. The pairs run from front to back at z = .2, .09, -.02
    /// and -.13.
    /// </summary>
    static Vector3 Hip(int pair, int side) => V(.17f * side, .42f, .2f - pair * .11f);

    [Model("dead_spinner")]
    static Sculpt Shape()
    {
        const uint hide = 0x6a48a8;
        var s = new Sculpt(Rig).Detail(.042f, .02f);
        s.On("Body").Blend(.04f).Paint(0x4a3478).Ball(V(0, .42f, .05f), V(.22f, .16f, .27f));
        s.On("Belly").Paint(hide).Ball(V(0, .64f, -.5f), V(.38f, .32f, .43f));
        // Still on the "Belly" bone, so the skull swings and swells with the abdomen, as do its
        // eye sockets below.
        s.Blend(.004f).Paint(0xe8e4d0, .5f).Ball(V(0, .88f, -.54f), V(.21f, .1f, .2f)).Box(V(0, .87f, -.33f), V(.11f, .06f, .09f), .03f); // the skull
        s.On("Head").Blend(.03f).Paint(hide).Ball(V(0, .48f, .36f), V(.18f, .15f, .16f));
        return s.BothSides(
            (s, d) =>
            {
                s.On("Belly")
                    .Blend(.003f)
                    .Paint(0x241830)
                    .Ball(V(.095f * d, .945f, -.52f), V(.08f, .045f, .085f))
                    .Box(V(.04f * d, .915f, -.29f), V(.014f, .025f, .06f), .01f);
                s.On("Head").Paint(0xff3a2a, 1.8f).Ball(V(.07f * d, .58f, .46f), .052f).Ball(V(.15f * d, .56f, .38f), .04f); // eyes
                s.Paint(Bone).Cone(V(.08f * d, .42f, .48f), V(.04f * d, .26f, .58f), .045f, .015f); // fang
                for (int i = 0; i < Pairs; i++)
                {
                    // Fans the legs out from front to back: .42, .15, -.12 and -.39. The feet end
                    // at y = .42 - .4 = .02, just above the ground.
                    float spread = .42f - i * .27f;
                    Vector3 hip = Hip(i, d),
                        knee = hip + V(.36f * d, .3f, spread * .7f),
                        foot = hip + V(.68f * d, -.4f, spread * 1.4f);
                    // The bone name has to match the ones made in Legs, or the leg won't follow
                    // its joint.
                    s.On($"Leg{i}{Side(d)}").Blend(.01f).Paint(0x4a3478).Cone(hip, knee, .05f, .045f).Paint(0xa888e0).Cone(knee, foot, .052f, .028f);
                }
            }
        );
    }

    [Sprite("Effect/web", 256, 256)]
    static void Web(Brush b)
    {
        // Eight copies, 45 degrees apart, make up the web. The threads of one copy end at .707 of
        // r in both directions, which is the 45-degree point where the next spoke begins, so the
        // rings close. Their middle point lies only about .87 r from the centre, which makes them
        // sag inwards.
        b.Ink(0xf4f0e0);
        for (int i = 0; i < 8; i++)
            b.Transformed(
                128,
                128,
                1,
                i * 45,
                b =>
                {
                    b.Line(4, 0, 0, 124, 0);
                    foreach (float r in (ReadOnlySpan<float>)[40, 74, 108])
                        b.Line(3, r, 0, r * .8f, r * .33f, r * .707f, r * .707f);
                }
            );
    }

    [ParticleEffect("web_threads")]
    static ParticleEffect Threads =>
        new()
        {
            Sprite = ParticleSprite.Line,
            ParticlesPerSecond = 26,
            Loops = true,
            LifetimeRange = new(.2f, .4f),
            SpeedRange = new(.5f, 1.5f),
            EmitterShape = EmitterShape.Box,
            EmitterSize = .25f,
            WidthOverLife = new(.06f, .03f),
            Stretch = 7,
            ColorsOverLife = [0xfff4d8],
            Additive = true,
        };

    [ClipSet("dead_spinner")]
    static ClipSet Moves() => new ClipSet(Rig).Add("run", .36f, Scuttle, loops: true).Timed("skill01", 1.67f, Spit).Timed("death", 1.6f, CurlUp);

    static void Scuttle(Pose p, float t)
    {
        // Neighbouring legs and opposite legs are half a cycle apart. Thus 0R, 1L, 2R and 3L step
        // together while the other four push.
        for (int i = 0; i < Pairs; i++)
            (p[$"Leg{i}R"], p[$"Leg{i}L"]) = (Step(t + i * .5f), Step(t + i * .5f + .5f));
        p["Belly"] = V(.05f * Beat(t * 2), .1f * Beat(t), 0);

        // The lift runs a quarter cycle ahead of the swing and is cut off below zero, so a leg is
        // raised on its way in one direction and stays down on the way back.
        static Vector3 Step(float t) => V(0, .34f * Beat(t), .25f * MathF.Max(0, Beat(t + .25f)));
    }

    /// <summary>Rises, bends its abdomen over its back and shoots at one second.</summary>
    static void Spit(Pose p, float s)
    {
        float up = During(s, 0, 1.6f, .45f),
            shot = Swell(s, .92f, 1.02f, 1.4f);
        (p["Body"], p["Belly"]) = (V(-.3f * up + .35f * shot, 0, 0), V(1.3f * up + .5f * shot, 0, .05f * Beat(s * 9) * up));
        // The abdomen swells to 1.22 times its size until .92 seconds, the moment at which the
        // shot starts, and then shrinks quickly.
        p.ScaleBone("Belly", new(1 + .22f * Swell(s, .2f, .92f, 1.05f)));
        p["Leg0R"] = p["Leg0L"] = V(0, .3f * up, .7f * up);
    }

    static void CurlUp(Pose p, float s)
    {
        float over = Rise(s, 0, .4f),
            curl = Rise(s, .2f, .8f);
        p["Body"] = V(0, 0, MathF.PI * over);
        // A small hop while it turns over, and at the end a drop of one unit that takes the body
        // below the ground.
        p.BodyOffset = V(0, .5f * Swell(s, 0, .2f, .45f) - Rise(s, 1.25f, 1.6f), 0);
        // The twitching fades out as the legs curl, because it is scaled by what is left of the
        // curl.
        for (int i = 0; i < Pairs; i++)
            p[$"Leg{i}R"] = p[$"Leg{i}L"] = V(0, 0, -.9f * curl + .15f * Beat(s * 6 + i * .3f) * (1 - curl));
    }

    [Template("Prefabs/Monster/Enemy2017")]
    static Node Build()
    {
        var root = Enemy<Monster2017>("dead_spinner", "dead_spinner", 1, .5f, 1.8f, m => m.Weight = 1.5f);
        var caught = EffectParts.Single("web_threads", height: .6f);
        Marks.Lay(new("web", caught), "Effect/web", 2.4f, glows: false);
        var flying = EffectParts.Single("web_threads");
        Marks.Lay(new("web", flying), "Effect/web", 1.3f, 0xffe080, glows: false).Add<TurnAndFloat>(t => t.Speed = 400);
        var web = Snare(flying, caught, .36f, 7, Reach, 1.2f, "web_splat");
        var act = root.Add<AISpinAct>(a => (a.m_CobweblBullet, a.DtTime, a.Cry) = (web, 2, "spider_hiss"));
        // The lane's times of 1 match the moment of the shot in Spit.
        root.Muzzle(.6f, .9f, GameConstVal.FireNode).Lane(act, Reach, .8f, 1, 1);
        return root;
    }
}
