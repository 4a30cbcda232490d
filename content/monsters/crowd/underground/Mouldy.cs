/*
 * Makes a heavy, broad monster from the shared parts, with Lumber as the upper body of its walk
 * and toadstools on its head and back.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>A slow monster with much health, overgrown with glowing mould.</summary>
static class Mouldy
{
    [Template("Prefabs/Monster/Enemy1063")]
    static Node Build() => Enemy<NormalMonster>("dead_mouldy", "dead_mouldy", 1.12f, .38f, set: m => m.Weight = 2);

    /// <summary>
    /// The size must equal the one in Build, or the feet slide. At 1.12 and speed 1.8, a stride
    /// takes about .76 s.
    /// </summary>
    [ClipSet("dead_mouldy")]
    static ClipSet Moves() => Walks(1.8f, 1.12f, Lumber);

    [Model("dead_mouldy")]
    static Sculpt Shape()
    {
        var s = Body(new(0x7a9a78, 0x5a5a70, 0x3e3e50, 0x2a2a30) { Bulk = 1.32f, Eyes = Foxfire }).BareShoulder(0x7a9a78, -1, 1.32f).Spine(1.32f);
        Toadstool("Head", V(.05f, 1.52f, 0), V(.1f, 1.7f, -.03f), .17f);
        Toadstool("Head", V(-.12f, 1.46f, -.06f), V(-.21f, 1.57f, -.1f), .1f);
        Toadstool("Chest", V(.16f, 1.02f, -.12f), V(.25f, 1.2f, -.27f), .14f);
        Toadstool("Chest", V(-.12f, .92f, -.16f), V(-.2f, 1.03f, -.33f), .11f);
        return s;

        // This changes s in place, so the calls above can ignore the result. The cap is centred on
        // the stem's end and flattened to .45 of its radius.
        void Toadstool(string bone, Vector3 foot, Vector3 cap, float radius) =>
            s.On(bone).Blend(.01f).Paint(Bone).Cone(foot, cap, .05f, .04f).Blend(.004f).Paint(0x38b8b0, .6f).Ball(cap, V(radius, radius * .45f, radius));
    }
}
