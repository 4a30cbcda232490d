/*
 * Makes two sets of the same clips, one upright and one stooped. All wraps each pose function so
 * that the pose for the moment t is set first and the bearing of the set is added to it. Many
 * poses begin with Stand or Seated and then replace or blend in what differs, so that base must
 * come first. SitDown leads from one to the other, and its last frame has to match Seated.
 */
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The animations of survivors without a gun. The camp's activities rely on the lengths of these clips.</summary>
static class SurvivorMotions
{
    /// <summary>The animator's parameter for the speed of all clips. At −1, the clip for sitting down makes them stand up.</summary>
    const string Speed = "Speed";

    [ClipSet("survivor")]
    static ClipSet Upright() => All(_ => { });

    [ClipSet("survivor_old")]
    static ClipSet Stooped() =>
        All(p =>
        {
            // The chest bends forward and the head back by the same amount, so the face stays
            // level.
            p["Chest"] += V(.26f, 0, 0);
            p["Head"] += V(-.26f, 0, 0);
        });

    static ClipSet All(Action<Pose> bearing)
    {
        var set = new ClipSet(Rig.TwoLegs);
        Add("idle", 4, Idle);
        Add("look", 4, LookAround);
        Add("stretch", 3, Stretch);
        Add("walk", .82f, Walk);
        Add("stroll", 1.3f, Stroll);
        Add("run", .5f, Run);
        Add("greet", 2, WaveHand);
        Add("cry", 1.4f, Cry);
        // Three periods of two jumps each: six jumps, about .56 seconds apart.
        Add("cheer", 3.34f, (p, t) => Cheer(p, t * 3));
        Add("applaud", 3.7f, (p, t) => Applaud(p, t, Stand));
        Add("dance", 4.8f, Dance);
        Add("cooking", 2.4f, Stir);
        Add("work", 1, Hammer);
        Add("sit", 3.4f, SitDown, loops: false);
        Add("sit_idle", 4, SitIdle);
        Add("sit_talking", 5.5f, Tell);
        Add("sit_warm", 7, WarmHands);
        Add("sit_cheer", 5, SitCheer);
        Add("sit_applaud", 3, (p, t) => Applaud(p, t, Seated));
        return set;

        void Add(string name, float seconds, Action<Pose, float> pose, bool loops = true) =>
            set.Add(
                name,
                seconds,
                (p, t) =>
                {
                    // The pose assigns its bones, so a bearing applied before it would be
                    // overwritten.
                    pose(p, t);
                    bearing(p);
                },
                loops,
                speedBy: Speed
            );
    }

    static float Sin(float t) => MathF.Sin(t * MathF.Tau);

    /// <summary>How strong a pose is during a clip: 1 for most of it, with smooth transitions at the beginning and the end.</summary>
    static float During(float t, float ease = .12f) => Rise(t, 0, ease) * (1 - Rise(t, 1 - ease, 1));

    /// <summary>Moves an arm, "R" or "L", towards a pose by a given fraction.</summary>
    static void Arm(Pose p, string side, Vector3 upper, Vector3 fore, float part = 1) =>
        (p["Arm" + side], p["Fore" + side]) = (Vector3.Lerp(p["Arm" + side], upper, part), Vector3.Lerp(p["Fore" + side], fore, part));

    /// <summary>
    /// At the default part of 1 the arms' earlier pose drops out. A smaller part blends with it, so
    /// the arms must have been set before.
    /// </summary>
    static void Arms(Pose p, Vector3 upper, Vector3 fore, float part = 1)
    {
        Arm(p, "R", upper, fore, part);
        Arm(p, "L", upper, fore, part);
    }

    // ---- standing and walking ----

    static void Stand(Pose p)
    {
        Arms(p, V(0, .1f, -1.22f), V(0, .3f, 0));
        p["LegR"] = p["LegL"] = V(0, -.1f, .04f);
    }

    static void Idle(Pose p, float t)
    {
        // Breathes twice for each sway; both are whole periods, so the loop closes.
        float sway = Sin(t),
            breath = Sin(t * 2);
        Stand(p);
        (p["Hips"], p["Chest"], p["Head"]) = (V(0, 0, sway * .025f), V(breath * .02f, sway * .05f, -sway * .04f), V(-.1f, sway * .12f, sway * .03f));
        Arms(p, V(0, .1f, -1.22f + breath * .03f), V(0, .3f + breath * .05f, 0));
    }

    /// <summary>Looks left and right with the hands on the hips.</summary>
    static void LookAround(Pose p, float t)
    {
        // The first swell turns the head one way, fully at .28, the second the other way, fully at
        // .72. They meet at 0 in the middle.
        float turn = Swell(t, .05f, .28f, .5f) - Swell(t, .5f, .72f, .95f);
        Stand(p);
        Arms(p, V(.25f, 0, -.75f), V(0, .35f, -1.45f), During(t));
        (p["Chest"], p["Head"]) = (V(-.04f, turn * .35f, 0), V(-.14f, turn * .6f, 0));
    }

    static void Stretch(Pose p, float t)
    {
        // The arms are up from .25 to .75, and within just that time the body makes one full lean
        // to each side.
        float up = During(t, .25f),
            lean = Sin(Rise(t, .25f, .75f)) * .22f;
        Stand(p);
        Arms(p, V(0, .1f, 1.0f), V(0, 0, .35f), up);
        (p["Chest"], p["Head"], p["Jaw"]) = (V(-.18f * up, 0, lean), V(-.25f * up, 0, 0), V(.2f * up, 0, 0));
    }

    static void Step(Pose p, float t, float swing, float bend)
    {
        float s = Sin(t);
        // Lift and bounce follow from the swing, so a longer step is also a higher one: .52 gives
        // a lift of .728 and a bounce of .026.
        Stride(p, t, swing, swing * 1.4f, .05f * swing);
        (p["Hips"], p["Chest"], p["Head"]) = (V(0, s * .1f, 0), V(.04f, -s * .2f, 0), V(-.1f, s * .1f, 0));
        // The sign is opposite to that of the right leg in Stride, so each arm swings against the
        // leg on its side.
        Arm(p, "R", V(-s * swing, 0, -1.2f), V(0, bend + s * .2f, 0));
        Arm(p, "L", V(s * swing, 0, -1.2f), V(0, bend - s * .2f, 0));
    }

    static void Walk(Pose p, float t) => Step(p, t, .52f, .5f);

    static void Stroll(Pose p, float t) => Step(p, t, .4f, .35f);

    static void Run(Pose p, float t)
    {
        Step(p, t, .85f, 1.4f);
        // Has to follow Step, which assigns the chest; the lean becomes .04 + .2 = .24.
        p["Chest"] += V(.2f, 0, 0);
    }

    static void WaveHand(Pose p, float t)
    {
        Stand(p);
        Arm(p, "L", V(0, .2f, .55f), V(0, 0, .8f + .4f * Sin(t * 4)), During(t, .18f));
        p["Head"] = V(-.18f, 0, -.12f * During(t));
    }

    static void Applaud(Pose p, float t, Action<Pose> stance)
    {
        // Five periods, and the absolute value doubles them: ten claps per clip.
        float apart = MathF.Abs(Sin(t * 5));
        // Sets the arms and head too, so it must run before the clapping replaces them.
        stance(p);
        Arms(p, V(0, 1.15f - apart * .3f, -.55f), V(0, 1.05f - apart * .25f, .55f));
        p["Head"] = V(-.12f + apart * .05f, 0, Sin(t * 2) * .08f);
    }

    /// <summary>Dances for eight beats: four with the hips, two with raised arms, and a turn.</summary>
    static void Dance(Pose p, float t)
    {
        // Four periods make eight beats of .6 seconds. The arms are fully raised from .53 to .93.
        float s = Sin(t * 4),
            beat = MathF.Abs(s),
            high = Rise(t, .45f, .53f) * (1 - Rise(t, .93f, 1));
        // The turn adds a full circle by .97, so the last frame faces the same way as the first
        // and the loop doesn't jump.
        p["Hips"] = V(0, s * .25f + MathF.Tau * Rise(t, .75f, .97f), s * .1f);
        (p["Chest"], p["Head"]) = (V(.03f, -s * .35f, -s * .18f), V(-.15f + .2f * beat, 0, s * .16f));
        Arm(p, "R", V(-.3f - s * .6f, .3f, -.8f), V(0, 1.4f, .2f));
        Arm(p, "L", V(-.3f + s * .6f, .3f, -.8f), V(0, 1.4f, .2f));
        // Blends from the low arms set just above, so these two calls must come after those.
        Arm(p, "R", V(0, .2f, .85f + s * .3f), V(0, 0, .4f + s * .3f), high);
        Arm(p, "L", V(0, .2f, .85f - s * .3f), V(0, 0, .4f - s * .3f), high);
        (p["LegR"], p["ShinR"]) = (V(-.6f * MathF.Max(0, s), 0, .12f), V(1.0f * MathF.Max(0, s), 0, 0));
        (p["LegL"], p["ShinL"]) = (V(-.6f * MathF.Max(0, -s), 0, .12f), V(1.0f * MathF.Max(0, -s), 0, 0));
        p.BodyOffset = V(s * .06f, beat * .07f, 0);
    }

    static void Stir(Pose p, float t)
    {
        // A quarter of a period ahead of s. Together they lead the hand round in a circle, twice
        // per clip.
        float s = Sin(t * 2),
            c = Sin(t * 2 + .25f);
        Stand(p);
        (p["Chest"], p["Head"]) = (V(.14f + c * .04f, s * .1f, 0), V(.1f, 0, Sin(t) * .1f));
        Arm(p, "R", V(1.2f, 1.15f + s * .25f, -.05f), V(0, .5f + c * .3f, 0));
        Arm(p, "L", V(.25f, 0, -.75f), V(0, .35f, -1.45f));
    }

    static void Hammer(Pose p, float t)
    {
        // Lifts slowly until .6, pauses, and strikes between .66 and .78; the arm then rests until
        // the clip starts again.
        float up = Rise(t, 0, .6f) - Rise(t, .66f, .78f);
        (p["Chest"], p["Head"]) = (V(.55f - .6f * up, -.1f + .3f * up, 0), V(.05f, 0, 0));
        Arm(p, "R", V(-.7f - 1.7f * up, 0, -1.25f), V(0, .15f + .8f * up, 0));
        Arm(p, "L", V(-.4f, .2f, -1.15f), V(0, .6f, 0));
        (p["LegR"], p["ShinR"], p["LegL"], p["ShinL"]) = (V(.1f, 0, .1f), V(.25f, 0, 0), V(-.45f, 0, .1f), V(.5f, 0, 0));
        p.BodyOffset = V(0, -.04f, 0);
    }

    // ---- sitting and lying ----

    static void Seated(Pose p)
    {
        // The hips of People.Body are at .60, so this puts them at .13, just above the ground.
        p.BodyOffset = V(0, -.47f, 0);
        p["LegR"] = p["LegL"] = V(-1.85f, -.25f, 0);
        p["ShinR"] = p["ShinL"] = V(.75f, 0, 0);
        p["Head"] = V(-.1f, 0, 0);
        Arms(p, V(-.45f, .1f, -1.15f), V(0, .6f, 0));
    }

    /// <summary>Looks at the ground, squats with one hand behind the body, and stretches the legs.</summary>
    static void SitDown(Pose p, float t)
    {
        // The phases overlap slightly, so one flows into the next. At t = 1, squat and down are 1
        // and the swells are 0, which gives exactly the pose of Seated.
        float look = Swell(t, 0, .15f, .35f),
            squat = Rise(t, .18f, .5f),
            down = Rise(t, .48f, .7f),
            settle = Swell(t, .7f, .82f, 1);
        Stand(p);
        // Ends at -.3 - .17 = -.47, as in Seated. The shift backwards grows with the squat and is
        // taken back as the body goes down.
        p.BodyOffset = V(0, -.3f * squat - .17f * down, -.12f * squat * (1 - down));
        p["LegR"] = p["LegL"] = V(-1.35f * squat - .5f * down, -.1f - .15f * down, .04f * (1 - down));
        p["ShinR"] = p["ShinL"] = V(2.1f * squat - 1.35f * down, 0, 0);
        (p["Chest"], p["Head"]) = (V(.6f * (squat - down) - .12f * settle, look * .3f, 0), V(-.1f + .5f * look, look * .5f, 0));
        Arms(p, V(-.45f, .1f, -1.15f), V(0, .6f, 0), squat);
        // Comes after both arms are set, so that the right one leaves the common pose to reach
        // behind and returns to it by .9.
        Arm(p, "R", V(.6f, 0, -1.1f), V(0, .1f, 0), Swell(t, .3f, .58f, .9f));
    }

    static void SitIdle(Pose p, float t)
    {
        Seated(p);
        (p["Chest"], p["Head"]) = (V(Sin(t * 2) * .025f, 0, Sin(t) * .05f), V(-.1f, Sin(t) * .15f, Sin(t) * .06f));
        // Added to the .75 of Seated. The maximum cuts off the negative half of each wave, so the
        // foot rests between its four taps.
        p["ShinL"] += V(MathF.Max(0, Sin(t * 4)) * -.15f, 0, 0); // a foot taps
    }

    /// <summary>Tells a story: explains with one hand, then shows a size with both.</summary>
    static void Tell(Pose p, float t)
    {
        Seated(p);
        // Fades out by .55, while the gesture with both arms fades in from .45, so one passes into
        // the other.
        Arm(p, "R", V(-.5f, .3f, -.8f), V(0, 1.1f + .35f * Sin(t * 6), .4f), Swell(t, 0, .15f, .55f));
        Arms(p, V(0, .45f, .2f + .12f * Sin(t * 7)), V(0, .3f, .4f), Swell(t, .45f, .68f, .95f));
        p["Chest"] = V(.2f * Swell(t, 0, .25f, .5f) - .15f * Swell(t, .5f, .68f, .95f), Sin(t) * .3f, 0);
        (p["Head"], p["Jaw"]) = (V(-.12f + Sin(t * 8) * .06f, Sin(t) * .3f, 0), V(.14f * MathF.Abs(Sin(t * 11)), 0, 0));
    }

    static void WarmHands(Pose p, float t)
    {
        float held = During(t),
            rub = Swell(t, .35f, .5f, .7f);
        Seated(p);
        p["Chest"] = V(.22f * held, 0, 0);
        // The hands get opposite signs and so rub against each other, but only around the middle,
        // while rub is above 0.
        Arm(p, "R", V(0, 1.25f, -.05f + rub * .12f * Sin(t * 22)), V(0, .2f + .6f * rub, .3f), held);
        Arm(p, "L", V(0, 1.25f, -.05f - rub * .12f * Sin(t * 22)), V(0, .2f + .6f * rub, .3f), held);
    }

    static void SitCheer(Pose p, float t)
    {
        float up = During(t, .08f),
            s = Sin(t * 5);
        Seated(p);
        // The arms sway in opposite directions, and with up at 0 at both ends they start and
        // finish in the pose of Seated.
        Arm(p, "R", V(0, .2f, .9f + s * .25f), V(0, 0, .35f), up);
        Arm(p, "L", V(0, .2f, .9f - s * .25f), V(0, 0, .35f), up);
        (p["Chest"], p["Head"]) = (V(-.1f * up, 0, s * .14f * up), V(-.1f - .15f * up, 0, 0));
    }
}
