/*
 * Builds a support enemy that waves glowing wands and speeds up the monsters within Range.
 * AIAddSpeedBuffAct carries the effect, Beckon poses the "skill01" clip, and Circle draws the
 * rings under the path that EffectConfig names. Those rings are the "aura" effect declared in
 * Nurse, so an edit there changes this enemy as well.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>A ground crew man who makes all monsters around him faster for a while.</summary>
static class Marshaller
{
    /// <summary>
    /// Range goes both to the drawn circle and to the act, so what the player sees and what is
    /// affected change together.
    /// </summary>
    const float Size = 1.18f,
        Range = 3.5f;
    const uint Amber = 0xffa020;

    [Model("dead_marshaller")]
    static Sculpt Shape()
    {
        const uint skin = 0x88a86c;
        var s = Body(new(skin, 0xc8e030, 0x2e3648, 0x22222a)).BareRibs(skin).OpenSkull(-1);
        s.On("Head").Blend(.004f).Paint(0x2a2a30).Ring(V(0, 1.38f, .09f), .21f, .025f);
        return s.BothSides(
            (s, d) =>
            {
                // The head must be chosen again here, because the pass for the first side ends on
                // a forearm.
                s.On("Head").Paint(0xe03428).Ball(V(.22f * d, 1.36f, .05f), V(.075f, .1f, .1f)); // ear defenders
                // Side(d) completes the bone name, so the wand moves with the forearm on its own
                // side.
                s.On("Fore" + Side(d)).Paint(Amber, 1.6f).Cone(V(.76f * d, 1.05f, 0), V(1.2f * d, 1.05f, 0), .06f, .05f); // wands
            }
        );
    }

    [ClipSet("dead_marshaller")]
    static ClipSet Moves() => Walks(2.1f, Size, Flail).Timed("skill01", 2.7f, Beckon);

    static void Beckon(Pose p, float s)
    {
        // During spans the whole clip, and up scales nearly the whole pose, so he eases in and out
        // of it.
        float up = During(s, 0, 2.7f, .2f),
            wave = Beat(s * 2.4f);
        Brace(p, .6f * up);
        p.BodyOffset += V(0, .07f * MathF.Abs(wave) * up, 0);
        (p["Chest"], p["Head"], p["Jaw"]) = (V(.12f * wave, 0, 0), V(-.3f * up, 0, 0), V(.7f * up, 0, 0));
        // For a wave between -1 and 1 the upper arms move between .05 and .85 and the forearms
        // between 0 and 1.2, so they don't swing below the rest pose.
        Arms(p, V(0, .3f, (.45f + .4f * wave) * up), V(0, 0, (.6f + .6f * wave) * up));
    }

    [Template(EffectConfig.Skill01_2021_1)]
    static Node Circle() => EffectParts.Single("aura", 1.6f, Range, Amber, height: .06f);

    [Template("Prefabs/Monster/Enemy2021")]
    static Node Build()
    {
        var root = Enemy<Monster2021>("dead_marshaller", "dead_marshaller", Size, set: m => m.Weight = 2);
        root.Add<AIAddSpeedBuffAct>(a =>
            (a.DtTime, a.TriggerRange, a.IncreaseSpeedPercentage, a.EffectTime, a.Cry) = (1.5f, Range, 90, 2.5f, "dead_clearance")
        );
        return root;
    }
}
