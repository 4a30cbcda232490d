/*
 * Computes body poses from the progress t of a clip: the pose methods write bone angles, in
 * radians, and in places an offset of the whole body into the Pose they are given. Bones that a
 * method doesn't name keep what they had, so Aim, AtEase, Stride and Sway can serve as a base for
 * others. The base has to run first, because it assigns its values. Rise and Swell turn t into
 * weights from 0 to 1 that time the moves.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Poses and animations that people share. Their parameter t is the progress of the clip, from 0 to 1.</summary>
static class Motions
{
    const float Turn = MathF.Tau;

    /// <summary>
    /// Counts t in whole turns: Sin(.25) is 1, and the values at 0 and 1 agree, so a pose built on
    /// it loops without a jump.
    /// </summary>
    static float Sin(float t) => MathF.Sin(t * Turn);

    static float Cos(float t) => MathF.Cos(t * Turn);

    /// <summary>Rises smoothly from 0 to 1 between two moments.</summary>
    public static float Rise(float t, float from, float to)
    {
        // The clamp gives 0 before the window and 1 after it, so a finished move stays finished.
        // The two moments must differ, or this divides by zero.
        float x = Math.Clamp((t - from) / (to - from), 0, 1);
        // Flat at both ends, so moves start and stop without a jerk: x = .25 gives .0625 * 2.5 =
        // .156.
        return x * x * (3 - 2 * x);
    }

    /// <summary>Rises to 1 at the middle moment and falls again.</summary>
    public static float Swell(float t, float from, float top, float to) => t < top ? Rise(t, from, top) : 1 - Rise(t, top, to);

    // ---- legs ----

    /// <summary>One full stride. At the speed for which the clip is made, the feet don't slide on the ground.</summary>
    public static void Stride(Pose p, float t, float swing, float lift, float bounce)
    {
        // A negative x angle brings a leg forward, so the right one comes forward from t = .25 to
        // .75. Just then c is negative and bends its knee, while the left knee keeps only the
        // slight bend of .12.
        float s = Sin(t),
            c = Cos(t);
        (p["LegR"], p["ShinR"]) = (V(s * swing, 0, 0), V(MathF.Max(0, -c) * lift + .12f, 0, 0));
        (p["LegL"], p["ShinL"]) = (V(-s * swing, 0, 0), V(MathF.Max(0, c) * lift + .12f, 0, 0));
        // Two bounces per stride: lowest when the legs pass each other, highest when they are
        // furthest apart.
        p.BodyOffset = V(0, (MathF.Abs(s) - .6f) * bounce, 0);
    }

    /// <summary>A step to the side. 1 is right.</summary>
    public static void SideStep(Pose p, float t, int side)
    {
        // Left bones are mirrored, so equal z angles spread both legs or close them. For side 1
        // they spread from t = .25 to .75 with the right knee lifted, then close with the left one
        // lifted; side -1 swaps spreading and closing.
        float s = Sin(t),
            c = Cos(t);
        (p["LegR"], p["ShinR"]) = (V(0, 0, -s * side * .62f + .05f), V(MathF.Max(0, -c) * .9f + .1f, 0, 0));
        (p["LegL"], p["ShinL"]) = (V(0, 0, -s * side * .62f + .05f), V(MathF.Max(0, c) * .9f + .1f, 0, 0));
        p["Hips"] = V(.04f, side * .25f, 0);
        p.BodyOffset = V(0, (MathF.Abs(s) - .6f) * .04f, 0);
    }

    // ---- survivors with a gun ----

    public static void Aim(Pose p)
    {
        (p["Chest"], p["Head"]) = (V(.10f, .30f, 0), V(-.08f, -.28f, 0));
        (p["ArmR"], p["ForeR"]) = (V(0, 1.42f, -.16f), V(0, .40f, 0));
        (p["ArmL"], p["ForeL"]) = (V(0, 1.75f, -.24f), V(0, .55f, 0));
    }

    public static void AimIdle(Pose p, float t)
    {
        // Sets the base first; the small additions below would otherwise pile up on whatever the
        // pose held before.
        Aim(p);
        p["Chest"] += V(Sin(t) * .015f, 0, 0);
        p["Head"] += V(-Sin(t) * .01f, Sin(t) * .03f, 0);
    }

    public static void Shoot(Pose p, float t)
    {
        Aim(p);
        // The recoil is full at t = .2 and gone at the end, so a shot begins and ends exactly in
        // the pose of Aim.
        float kick = Swell(t, 0, .2f, 1);
        p["Chest"] += V(-.09f * kick, 0, 0);
        p["ArmR"] += V(0, -.10f * kick, .10f * kick);
        p["ArmL"] += V(0, -.08f * kick, .08f * kick);
    }

    /// <summary>Stands relaxed, holding the gun low in front of the body.</summary>
    public static void AtEase(Pose p, float t)
    {
        float s = Sin(t);
        (p["Chest"], p["Head"]) = (V(.02f + s * .015f, .22f, 0), V(-.02f, -.20f - s * .03f, 0));
        (p["ArmR"], p["ForeR"]) = (V(.10f, .35f, -1.10f), V(0, 1.35f, 0));
        (p["ArmL"], p["ForeL"]) = (V(.20f, .75f, -.95f), V(0, 1.45f, .45f));
        (p["LegR"], p["LegL"], p["ShinL"]) = (V(-.08f, .10f, .05f), V(.06f, .16f, .06f), V(.06f, 0, 0));
    }

    /// <summary>Stands without a gun, with a hand on the hip.</summary>
    public static void Listen(Pose p, float t)
    {
        (p["Chest"], p["Head"]) = (V(0, .1f, .02f * Sin(t)), V(-.04f, -.05f, -.06f));
        (p["ArmR"], p["ForeR"]) = (V(0, -.1f, -.85f), V(0, .35f, -1.35f));
        (p["ArmL"], p["ForeL"]) = (V(0, .05f, -1.25f), V(0, .3f, 0));
    }

    // ---- zombies ----

    public static void Shamble(Pose p, float t)
    {
        float s = Sin(t),
            c = Cos(t);
        Stride(p, t, .55f, .75f, .03f);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (
            V(.10f, -s * .10f, -c * .05f),
            V(.28f, s * .16f, -s * .06f),
            V(-.18f, -s * .08f, -.18f - c * .06f),
            V(.25f + .1f * s, 0, 0)
        );
        (p["ArmR"], p["ForeR"]) = (V(-.25f + s * .14f, 1.20f - s * .1f, -.10f), V(0, .30f - c * .12f, 0));
        (p["ArmL"], p["ForeL"]) = (V(-.1f - s * .16f, 1.10f + s * .14f, -.28f), V(0, .45f + s * .15f, 0));
    }

    public static void Sway(Pose p, float t)
    {
        float s = Sin(t),
            c = Cos(t);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (
            V(.04f, 0, s * .03f),
            V(.22f + c * .03f, s * .10f, s * .05f),
            V(.10f, -s * .12f, .20f),
            V(.2f + .08f * c, 0, 0)
        );
        (p["ArmR"], p["ForeR"]) = (V(.1f, .35f + s * .06f, -1.15f), V(0, .35f, 0));
        (p["ArmL"], p["ForeL"]) = (V(.1f, .30f - s * .06f, -1.20f), V(0, .25f, 0));
        (p["LegR"], p["LegL"]) = (V(-.05f, 0, .06f), V(.05f, 0, .04f));
    }

    /// <summary>Falls on the back and stays there.</summary>
    public static void FallBack(Pose p, float t)
    {
        // The power delays the fall, as when a body topples: halfway, .5 becomes .33. The body is
        // down at .55 and bounces until .75; after .8 nothing changes, so the last frame can be
        // held.
        float fall = MathF.Pow(Rise(t, 0, .55f), 1.6f),
            bounce = Swell(t, .55f, .64f, .75f) * .05f,
            limp = Rise(t, .1f, .6f);
        p["Hips"] = V(-1.5f * fall + bounce, 0, .08f * fall);
        p.BodyOffset = V(0, -.46f * fall + bounce * .6f, -.25f * fall);
        (p["Chest"], p["Head"], p["Jaw"]) = (V(.12f * (1 - limp), .1f * limp, 0), V(.25f * (1 - limp), .35f * limp, 0), V(.5f * limp, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(0, .9f * (1 - limp), -.5f * limp), V(0, .4f * limp, 0));
        (p["ArmL"], p["ForeL"]) = (V(0, 1.0f * (1 - limp), .35f * limp), V(0, .7f * limp, 0));
        (p["LegR"], p["ShinR"], p["LegL"], p["ShinL"]) = (
            V(-.35f * Swell(t, 0, .4f, .8f), 0, .15f * limp),
            V(.3f * limp, 0, 0),
            V(-.6f * Swell(t, 0, .45f, .8f) - .12f * limp, 0, .2f * limp),
            V(.15f * limp, 0, 0)
        );
    }

    /// <summary>Strikes down with both arms.</summary>
    public static void Strike(Pose p, float t)
    {
        // The weights overlap from .4 to .5, so the arms go from drawn back to striking without a
        // stop. Their z angle is .8 at t = .35 and -.6 at t = .55.
        float back = Swell(t, 0, .35f, .5f),
            down = Swell(t, .4f, .55f, 1);
        p["Chest"] = V(.15f - .35f * back + .5f * down, 0, 0);
        (p["Head"], p["Jaw"]) = (V(.1f * back - .3f * down, 0, 0), V(.5f * (back + down), 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(0, 1.2f + .2f * down, -.1f + .9f * back - .5f * down), V(0, .5f * back, 0));
        (p["ArmL"], p["ForeL"]) = (p["ArmR"], p["ForeR"]);
        (p["LegR"], p["LegL"], p["ShinR"]) = (V(-.25f * down, 0, .05f), V(.25f * down, 0, .05f), V(.2f * down, 0, 0));
    }

    /// <summary>Straightens up and roars.</summary>
    public static void Roar(Pose p, float t)
    {
        // Full from .3 to .8. The tremor doesn't complete a whole number of swings, but up is 0 at
        // both ends and hides that.
        float up = Rise(t, .05f, .3f) * (1 - Rise(t, .8f, 1)),
            shake = up * MathF.Sin(t * 70) * .04f;
        p["Chest"] = V(.3f * (1 - up) - .25f * up, shake, 0);
        (p["Head"], p["Jaw"]) = (V(-.35f * up, shake * 2, 0), V(.7f * up, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(0, .5f, -1.1f + 1.1f * up), V(0, .9f * up, 0));
        (p["ArmL"], p["ForeL"]) = (p["ArmR"], p["ForeR"]);
        (p["LegR"], p["LegL"]) = (V(-.1f, 0, .2f * up), V(.05f, 0, .2f * up));
    }

    /// <summary>Climbs out of the ground.</summary>
    public static void Emerge(Pose p, float t)
    {
        float up = Rise(t, 0, .85f);
        // Has to come before the lines below, which replace its arms and chest.
        Sway(p, t);
        // Starts 1.7 down, more than the 1.575 to the top of the head in People.Body, and is fully
        // out at .85.
        p.BodyOffset = V(0, -1.7f * (1 - up), 0);
        (p["ArmR"], p["ArmL"]) = (V(0, .4f, 1.3f - 2.4f * Rise(t, .3f, 1)), V(0, .4f, 1.2f - 2.4f * Rise(t, .4f, 1)));
        p["Chest"] = V(.5f * (1 - up), Sin(t * 2) * .15f, 0);
    }

    // ---- emotions ----

    public static void Wave(Pose p, float t)
    {
        AtEase(p, t);
        float up = Swell(t, 0, .3f, 1) > .01f ? Rise(t, 0, .2f) * (1 - Rise(t, .8f, 1)) : 0;
        p["ArmL"] = Vector3.Lerp(p["ArmL"], V(0, .2f, .55f), up);
        p["ForeL"] = Vector3.Lerp(p["ForeL"], V(0, 0, 1f + .4f * MathF.Sin(t * 28)), up);
        p["Head"] += V(0, 0, -.1f * up);
    }

    public static void Cheer(Pose p, float t)
    {
        // Two jumps for each whole unit of t. The value repeats, so a caller can pass t * 3 to get
        // six.
        float jump = MathF.Abs(Sin(t));
        p.BodyOffset = V(0, jump * .16f, 0);
        (p["Chest"], p["Head"]) = (V(-.1f, 0, 0), V(-.15f, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(0, .2f, 1.05f + .2f * jump), V(0, 0, .25f));
        (p["ArmL"], p["ForeL"]) = (p["ArmR"], p["ForeR"]);
        (p["ShinR"], p["ShinL"]) = (V(.7f * jump, 0, 0), V(.7f * jump, 0, 0));
        (p["LegR"], p["LegL"]) = (V(-.3f * jump, 0, .05f), V(-.3f * jump, 0, .05f));
    }

    public static void Cry(Pose p, float t)
    {
        float sob = MathF.Abs(MathF.Sin(t * Turn * 2)) * .06f;
        (p["Chest"], p["Head"]) = (V(.25f + sob, 0, 0), V(.35f + sob, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(0, 1.2f, -.35f), V(0, 1.45f, .75f));
        (p["ArmL"], p["ForeL"]) = (p["ArmR"], p["ForeR"]);
    }
}
