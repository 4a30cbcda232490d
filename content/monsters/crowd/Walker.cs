using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The commonest of the dead.</summary>
static class Walker
{
    [Template("Prefabs/Monster/Enemy1001")]
    static Node Build() => Enemy<NormalMonster>("walker", "walker");

    [Sculpture("walker")]
    static Sculpt Shape()
    {
        var s = Body(new(0x86a860, 0x5f7f9c, 0x4c4a52, 0x332b28));
        s.On("Head").Melt(.015f).Paint(0x3a3028).Ball(V(0, 1.43f, -.015f), V(.205f, .165f, .205f)); // hair
        s.On("Chest").Melt(.01f).Paint(0x7e1a18).Ball(V(-.06f, .93f, .13f), V(.06f, .05f, .06f)); // wounds
        s.Ball(V(.09f, .78f, .11f), V(.045f, .06f, .05f));
        return s;
    }

    [Clips("walker")]
    static ClipSet Moves() => Walks(2.2f);
}
