/*
 * Builds a heavy monster with a sack of coal on its back, moved by the Lumber pose.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A slow monster with much health that carries a smouldering sack.</summary>
static class Coalman
{
    [Template("Prefabs/Monster/Enemy1033")]
    static Node Build() => Enemy<NormalMonster>("dead_coalman", "dead_coalman", 1.12f, .38f, set: m => m.Weight = 2);

    [ClipSet("dead_coalman")]
    static ClipSet Moves() => Walks(1.8f, 1.12f, Lumber);

    [Model("dead_coalman")]
    static Sculpt Shape()
    {
        const uint skin = 0x6f9466;
        // Skin also stands in the place of the coat colour, so the trunk is bare. The shoulder
        // repeats the bulk 1.32.
        var s = Body(new(skin, skin, 0x3a3a44, 0x2a2624) { Bulk = 1.32f, Eyes = 0xff8a2a }).OpenSkull().BareShoulder(skin, 1, 1.32f);
        s.On("Chest").Blend(.02f).Paint(0xa08658).Box(V(0, .92f, -.34f), V(.22f, .24f, .15f), .11f); // sack
        s.Blend(.004f).Paint(0x2a2830).Ball(V(-.09f, 1.17f, -.34f), .1f).Ball(V(.1f, 1.17f, -.38f), .1f).Ball(V(0, 1.22f, -.3f), .08f); // coal
        // The ember lies between and behind the two large lumps, so it shows from the back. It
        // inherits the chest and the crisp blend from the coal.
        s.Paint(0xff7a24, 1).Ball(V(0, 1.2f, -.43f), .055f);
        return s.BothSides((s, d) => s.Paint(0x4a3424).Ring(V(.15f * d, .96f, -.02f), .2f, .028f, V(0, 90, 0))); // straps
    }
}
