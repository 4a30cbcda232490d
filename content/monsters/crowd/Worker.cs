/*
 * Builds a sturdy monster in work clothes from a template, a model and a clip set that share the
 * name worker.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A slow monster with much health.</summary>
static class Worker
{
    [Template("Prefabs/Monster/Enemy1003")]
    static Node Build() => Enemy<NormalMonster>("worker", "worker", 1.08f, set: m => m.Weight = 1.6f);

    [Model("worker")]
    static Sculpt Shape()
    {
        var s = Body(new(0x7f9a68, 0xe08a2c, 0x44505a, 0x4a3424) { Bulk = 1.12f });
        s.On("Head").Blend(.004f).Paint(0xf2c230).Ball(V(0, 1.46f, 0), V(.235f, .15f, .235f)); // helmet
        // Sets no bone or paint, so the peak stays on the head in the helmet's yellow.
        s.Blend(.01f).Cone(V(0, 1.42f, .10f), V(0, 1.41f, .2f), .13f, .10f); // peak
        s.On("Chest").Blend(.004f).Paint(0xe9e6c0).Box(V(0, .92f, 0), V(.17f, .02f, .17f), .01f); // stripe
        return s;
    }

    /// <summary>
    /// 1.08 is also the size in Build; keep the two equal.
    /// </summary>
    [ClipSet("worker")]
    static ClipSet Moves() => Walks(1.9f, 1.08f);
}
