/*
 * Builds a light monster from a template, a model and a clip set joined by the name runner, with
 * Sprint posing the upper body for the clips.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A fast monster with little health.</summary>
static class Runner
{
    [Template("Prefabs/Monster/Enemy1002")]
    static Node Build() => Enemy<NormalMonster>("runner", "runner", .95f, .36f, set: m => m.Weight = .7f);

    [Model("runner")]
    static Sculpt Shape()
    {
        var s = Body(new(0xa0b070, 0xb8483a, 0x33415c, 0xd8d2c4) { Bulk = .88f }).Rotten(0xa0b070);
        // The cone runs from back to front, from z -.12 to .08, and rises by .05.
        s.On("Head").Blend(.02f).Paint(0xd84a2a).Cone(V(0, 1.55f, -.12f), V(0, 1.60f, .08f), .05f, .035f); // crest
        return s;
    }

    [ClipSet("runner")]
    static ClipSet Moves() => Walks(3.4f, 1, Sprint);

    /// <summary>Leans far forward, with the arms behind the body.</summary>
    static void Sprint(Pose p, float t)
    {
        // One full sine over t from 0 to 1, so the loop closes without a jump. At t = .25, s is 1:
        // ArmR starts from -.1 and ArmL from .9, so the arms swing in opposition.
        float s = MathF.Sin(t * MathF.Tau);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (V(.22f, -s * .14f, 0), V(.30f, s * .22f, 0), V(-.38f, -s * .08f, 0), V(.5f, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(.4f - s * .5f, .2f, -1.0f), V(0, .8f, 0));
        (p["ArmL"], p["ForeL"]) = (V(.4f + s * .5f, .2f, -1.0f), V(0, .8f, 0));
    }
}
