using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A roll of barbed wire from left to right. It hurts monsters and throws them back.</summary>
static class BarbedWires
{
    const float Half = 1.5f;

    public static Site BarbedWire(this Site site, float x, float y, float damage, float turn = 0)
    {
        var wire = new Node("BarbedWire");
        Stand(wire, "barbed_wire");
        HitBox<AlPitfallBullet>(wire, 2 * Half, .7f).m_MonsterDamage = damage;
        return site.Place(wire, x, y, turn);
    }

    [Model("barbed_wire")]
    static Sculpt Roll()
    {
        var s = Machine();
        for (int i = -5; i <= 5; i++)
        {
            s.Paint(Bright).Ring(V(i * .25f, .36f, 0), .33f, .022f, V(0, i % 2 == 0 ? 66 : 114, 0)); // one turn of the wire
            s.Paint(0xffffff, .2f).Box(V(i * .25f, .7f, i % 3 * .06f), V(.07f, .012f, .012f), 0, V(0, i * 50, 40)); // a barb
        }
        s.BothSides(
            (s, end) =>
                s.BothSides((s, lean) => s.Paint(lean > 0 ? Warning : 0x8a5a34).Box(V(Half * end, .4f, 0), V(.05f, .55f, .05f), .015f, V(38 * lean, 0, 0)))
        ); // trestles
        return s;
    }
}
