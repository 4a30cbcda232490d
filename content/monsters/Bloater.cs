/*
 * Builds a heavy walking enemy from a sculpted body, a looping gait and a prefab. The attribute
 * names tie these together: Build passes "dead_bloater" twice to Enemy, once for the shape that
 * Shape registers and once for the clips of Moves, so a rename must reach those strings too. Build
 * also makes the venom puddle and hands it to the monster component.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A fat tank-wagon cleaner who leaves poison on the ground when he dies.</summary>
static class Bloater
{
    [Model("dead_bloater")]
    static Sculpt Shape()
    {
        const uint skin = 0x8aa050;
        var s = Body(new(skin, skin, 0x4a4a3a, 0x2a2a24) { Bulk = 1.35f, Eyes = Venom.Bright }).OpenSkull();
        s.On("Chest").Blend(.09f).Paint(skin).Ball(V(0, .82f, .04f), V(.38f, .32f, .38f)).Paint(0x6a7a44).Ball(V(0, 1.04f, -.18f), V(.32f, .24f, .24f)); // belly and hump
        // Two balls of equal radius make a blister. The brown one is pulled in towards the body's
        // axis, for example from (.16, 1.24, -.3) to about (.144, 1.203, -.258), so it shows as a
        // rim behind the bright one.
        foreach (
            var (at, radius) in (ReadOnlySpan<(Vector3, float)>)
                [
                    (V(.16f, 1.24f, -.3f), .19f),
                    (V(-.2f, 1.18f, -.26f), .15f),
                    (V(-.02f, .98f, -.42f), .15f),
                    (V(.33f, .92f, -.14f), .11f),
                    (V(-.2f, .9f, .33f), .12f),
                    (V(.16f, .76f, .36f), .1f),
                ]
        )
            s.Blend(.008f).Paint(0x8a3a2a).Ball(at * V(.9f, .97f, .86f), radius).Blend(.004f).Paint(Venom.Bright, .8f).Ball(at, radius); // blisters
        return s;
    }

    [ClipSet("dead_bloater")]
    static ClipSet Moves() =>
        Walks(
            2,
            1.2f,
            (p, t) =>
            {
                Waddle(p, t);
                p.ScaleBone("Chest", new(1 + .05f * Beat(t * 2)));
            }
        );

    [Template("Prefabs/Monster/Enemy2001")]
    static Node Build()
    {
        // The splash becomes a child of the puddle and so goes where the puddle goes.
        var puddle = Venom.Puddle(1.7f, 6).Loud("venom_burst");
        EffectParts.Burst(new("splash", puddle), "venom_splash");
        var root = Enemy<Monster2001>("dead_bloater", "dead_bloater", 1.2f, .45f, set: m => (m.Weight, m.m_VenomBullet) = (2.5f, puddle));
        root.Emits("venom_drip", "Chest", V(0, .2f, -.3f));
        return root;
    }
}
