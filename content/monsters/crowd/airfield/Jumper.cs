/*
 * Builds a heavy monster with a pack on its back, moved by the Lumber pose.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A slow monster with much health that drags an unopened parachute.</summary>
static class Jumper
{
    [Template("Prefabs/Monster/Enemy1073")]
    static Node Build() => Enemy<NormalMonster>("dead_jumper", "dead_jumper", 1.1f, .38f, set: m => m.Weight = 2);

    [ClipSet("dead_jumper")]
    static ClipSet Moves() => Walks(1.8f, 1.1f, Lumber);

    [Model("dead_jumper")]
    static Sculpt Shape()
    {
        const uint skin = 0x7ca064;
        var s = Body(new(skin, 0x5e6a3c, 0x4e5834, 0x2a2624) { Bulk = 1.28f }).OpenSkull(-1).BareShoulder(skin, 1, 1.28f);
        s.On("Chest").Blend(.01f).Paint(0x3e4630).Box(V(0, .92f, -.27f), V(.18f, .17f, .1f), .06f); // pack
        // The canopy hangs from the hips while the pack sits on the chest, so the two move apart a
        // little as the body twists.
        s.On("Hips").Blend(.04f);
        // Five strips fan out from the pack. The middle one ends at z -.72 and the outer ones at
        // -.58, which rounds the hem; even i, including -2 and 0, gives orange.
        for (int i = -2; i <= 2; i++)
            s.Paint(i % 2 == 0 ? 0xe06a28u : 0xd0c8b4).Cone(V(i * .03f, .86f, -.36f), V(i * .13f, .2f, -.72f + MathF.Abs(i) * .07f), .05f, .1f); // canopy
        return s;
    }
}
