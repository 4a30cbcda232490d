using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The harbour's common dead.</summary>
static class Sailor
{
    [Template("Prefabs/Monster/Enemy1004")]
    static Node Build() => Enemy<NormalMonster>("sailor", "walker");

    [Sculpture("sailor")]
    static Sculpt Shape()
    {
        var s = Body(new(0x8fb08a, 0xe8ecf0, 0x2a3f66, 0x20242a) { Bulk = 1.02f });
        s.On("Chest").Melt(.003f).Paint(0x2f5fa8).Disc(V(0, .80f, 0), .168f, .022f, .01f, V(90, 0, 0)); // stripe
        s.Disc(V(0, .92f, 0), .182f, .022f, .01f, V(90, 0, 0)).Box(V(0, 1.06f, -.09f), V(.16f, .07f, .05f), .02f); // stripe and collar
        s.On("Head").Melt(.004f).Paint(0xf4f6f8).Disc(V(0, 1.56f, -.02f), .245f, .055f, .05f, V(78, 0, 0)); // cap
        s.Paint(0x2f5fa8).Disc(V(0, 1.49f, 0), .212f, .03f, .01f, V(84, 0, 0)); // band
        return s;
    }
}
