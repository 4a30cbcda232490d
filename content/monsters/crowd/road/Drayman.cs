/*
 * Builds a large road monster with a drum on its chest bone; RoadDead.Build makes the body and the
 * carried object, and this class adds the effect of its death.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A monster that comes down the road slowly. Its drum leaves poison when it dies.</summary>
static class Drayman
{
    [Template("Prefabs/Monster/Enemy0003")]
    static Node Build()
    {
        // The size 1.25 comes back in Walks below.
        var root = RoadDead.Build("dead_drayman", "dead_drayman_drum", "Chest", 1.25f, .48f, V(0, 0, -.2f));
        // RoadDead.Build has already used this component, so it is present here.
        var monster = root.Get<Monster0001>()!;
        (monster.m_DeadBullet, monster.m_AppendDeadTime) = (Venom.Puddle(1.1f, 1), 1.5f);
        return root;
    }

    [ClipSet("dead_drayman")]
    static ClipSet Moves() => Walks(2.2f, 1.25f, Lumber);

    [Model("dead_drayman")]
    static Sculpt Shape() => Body(new(0x789c64, 0x789c64, 0x4a4238, 0x2a2624) { Bulk = 1.4f }).OpenSkull(-1).BareShoulder(0x789c64, 1, 1.4f).Spine(1.4f);

    [Model("dead_drayman_drum")]
    static Sculpt Drum()
    {
        // A model of its own, so that it can vanish apart from the body. At places it behind the
        // bone and turns its axis sideways; the shapes below are built around zero.
        var s = new Sculpt().Detail(.045f).At(V(0, .32f, -.42f), V(0, 90, 0));
        s.Blend(.005f).Paint(0xd8b028).Disc(default, .27f, .38f, .03f);
        s.BothSides((s, d) => s.Paint(0x2a2830).Ring(V(0, 0, .2f * d), .27f, .035f));
        return s.Paint(Venom.Bright, 1.2f).Ball(V(0, .23f, 0), V(.15f, .07f, .12f));
    }
}
