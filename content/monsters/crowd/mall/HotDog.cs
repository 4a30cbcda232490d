/*
 * Builds a heavy monster inside a sausage and bun, with the Waddle pose over its walk.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>A man in a hot dog costume. Slow, with much health.</summary>
static class HotDog
{
    [Template("Prefabs/Monster/Enemy1043")]
    static Node Build() => Enemy<NormalMonster>("dead_hot_dog", "dead_hot_dog", 1.1f, .38f, 1.9f, m => m.Weight = 2);

    [ClipSet("dead_hot_dog")]
    static ClipSet Moves() => Walks(1.8f, 1.1f, Waddle);

    [Model("dead_hot_dog")]
    static Sculpt Shape()
    {
        const uint skin = 0x7fa462;
        var s = Body(new(skin, skin, 0x5a4a3a, 0xc8b040) { Bulk = 1.15f });
        s.On("Chest").Blend(.02f).Paint(0xb04a30).Cone(V(0, .62f, -.06f), V(0, 1.66f, -.14f), .2f, .19f); // sausage
        // The bun halves lie further back than the sausage and leave its front free.
        s.BothSides((s, d) => s.Blend(.015f).Paint(0xd09c54).Cone(V(.17f * d, .66f, -.2f), V(.2f * d, 1.34f, -.24f), .16f, .15f)); // bun
        s.Blend(.004f).Paint(0xe8c428); // mustard
        // A zigzag of four strokes. Each starts where the last one ended, as the step .13 equals a
        // stroke's rise: i = 0 ends at (.06, 1.33), where i = 1 begins.
        for (int i = 0; i < 4; i++)
            s.Cone(V(i % 2 == 0 ? -.06f : .06f, 1.2f + i * .13f, -.31f), V(i % 2 == 0 ? .06f : -.06f, 1.33f + i * .13f, -.31f), .035f, .035f);
        // Only the ball before EndCut takes material away; the next one adds gore in the notch.
        // The bone must follow EndCut too, or it would cut instead of stick out.
        s.BeginCut().Blend(.01f).Paint(Gore).Ball(V(.13f, 1.82f, -.06f), .15f).EndCut().Ball(V(.06f, 1.69f, -.09f), .11f); // bite marks
        return s.Blend(.004f).Paint(Bone).Cone(V(.02f, 1.66f, -.1f), V(.12f, 1.84f, -.06f), .035f, .045f);
    }
}
