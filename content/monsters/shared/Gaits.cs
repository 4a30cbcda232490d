using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The upper-body movements of walking monsters. The parameter t is the progress of a stride, from 0 to 1.</summary>
static class Gaits
{
    /// <summary>A wave from −1 to 1.</summary>
    public static float Beat(float turns) => MathF.Sin(turns * MathF.Tau);

    /// <summary>1 between two moments, with a smooth transition at both.</summary>
    public static float During(float t, float from, float to, float ease = .15f) => Rise(t, from, from + ease) * (1 - Rise(t, to - ease, to));

    /// <summary>Sets both arms to the same pose.</summary>
    public static void Arms(Pose p, Vector3 arm, Vector3 fore) => (p["ArmR"], p["ArmL"], p["ForeR"], p["ForeL"]) = (arm, arm, fore, fore);

    /// <summary>Spreads the feet and bends the knees, by an amount from 0 to 1.</summary>
    public static void Brace(Pose p, float by)
    {
        (p["LegR"], p["ShinR"], p["LegL"], p["ShinL"]) = (V(-.45f * by, 0, .22f * by), V(.5f * by, 0, 0), V(.15f * by, 0, .22f * by), V(.4f * by, 0, 0));
        p.BodyOffset = V(0, -.05f * by, 0);
    }

    /// <summary>Walks bent forward, with hanging arms.</summary>
    public static void Lumber(Pose p, float t)
    {
        float s = Beat(t);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (V(.14f, 0, s * .11f), V(.38f, s * .2f, -s * .06f), V(-.35f, -s * .15f, .12f), V(.35f, 0, 0));
        (p["ArmR"], p["ForeR"], p["ArmL"], p["ForeL"]) = (V(-.5f - s * .4f, .3f, -.95f), V(0, .4f, 0), V(-.5f + s * .4f, .3f, -.95f), V(0, .4f, 0));
    }

    /// <summary>Walks unevenly, with one arm stretched out, the other hanging and the head swaying.</summary>
    public static void Lurch(Pose p, float t)
    {
        float s = Beat(t),
            c = Beat(t + .25f);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (
            V(.08f, -s * .1f, .08f + c * .08f),
            V(.25f, -.3f + s * .14f, .16f),
            V(-.1f, .25f, .35f + c * .1f),
            V(.4f, 0, 0)
        );
        (p["ArmR"], p["ForeR"], p["ArmL"], p["ForeL"]) = (V(-.2f, 1.15f + s * .12f, -.05f), V(0, .2f, 0), V(s * .35f, .1f, -1.1f), V(0, .2f, 0));
    }

    /// <summary>Runs with the arms waving above the head.</summary>
    public static void Flail(Pose p, float t)
    {
        float s = Beat(t);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (V(.16f, -s * .14f, 0), V(.16f, s * .25f, s * .1f), V(-.35f, 0, -s * .2f), V(.7f, 0, 0));
        (p["ArmR"], p["ForeR"], p["ArmL"], p["ForeL"]) = (
            V(.3f, .3f, .6f + s * .45f),
            V(0, .3f, .5f - s * .4f),
            V(.3f, .3f, .6f - s * .45f),
            V(0, .3f, .5f + s * .4f)
        );
    }

    /// <summary>Runs with the head in front, and claws at the air.</summary>
    public static void Claw(Pose p, float t)
    {
        float s = Beat(t);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (V(.25f, -s * .12f, 0), V(.42f, s * .25f, 0), V(-.5f, -s * .15f, 0), V(.6f, 0, 0));
        (p["ArmR"], p["ForeR"], p["ArmL"], p["ForeL"]) = (V(-.6f + s * .5f, 1.1f, 0), V(0, .35f, -.3f), V(-.6f - s * .5f, 1.1f, 0), V(0, .35f, -.3f));
    }

    /// <summary>Leans back behind its belly and sways from foot to foot.</summary>
    public static void Waddle(Pose p, float t)
    {
        float s = Beat(t);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (V(0, s * .16f, s * .16f), V(.06f, s * .1f, -s * .05f), V(0, -s * .2f, -s * .18f), V(.45f, 0, 0));
        (p["ArmR"], p["ForeR"], p["ArmL"], p["ForeL"]) = (V(0, .5f - s * .3f, -.5f), V(0, .5f, 0), V(0, .5f + s * .3f, -.5f), V(0, .5f, 0));
    }

    /// <summary>Aims with the right hand, and is pushed back by the shot.</summary>
    public static void AimAndFire(Pose p, float seconds, float shot)
    {
        float up = Rise(seconds, 0, .35f),
            kick = Swell(seconds, shot - .02f, shot + .05f, shot + .4f),
            tremble = MathF.Sin(seconds * 31) * .015f;
        Brace(p, up * .7f);
        (p["Chest"], p["Head"], p["Jaw"]) = (V(.08f - .3f * kick, -.5f * up, 0), V(-.05f - .2f * kick, .5f * up, .2f), V(.2f + .5f * kick, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(0, 1.12f * up + tremble, up - 1 + .7f * kick), V(0, 0, .4f * kick));
        (p["ArmL"], p["ForeL"]) = (V(.3f, .1f, -.9f + .5f * kick), V(0, .6f, 0));
    }
}
