using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A peddler with a large pack who walks around. He disappears after a while.</summary>
static class Peddler
{
    [Model("peddler")]
    static Sculpt Violet() => Packed(Dressed(0x6a4a8c, 0x4a3a5c), 0xb8803c);

    // The one who is wanted. Both may cross the street at once.
    [Model("peddler_red")]
    static Sculpt Red() => Packed(Dressed(0xc23a2a, 0x5a2a28), 0x5c6a4a);

    static Sculpt Dressed(uint coat, uint trousers)
    {
        var s = Body(new(0x8fae9a, coat, trousers, 0x3a2c24) { Bulk = 1.05f, Eyes = 0x9affd0 });
        s.On("Head").Blend(.01f).Paint(coat).Cone(V(0, 1.50f, -.02f), V(.04f, 1.82f, -.14f), .21f, .03f); // hat
        s.Disc(V(0, 1.46f, 0), .33f, .018f, .015f, V(86, 0, 0)); // brim
        return s;
    }

    static Sculpt Packed(Sculpt s, uint pack)
    {
        s.On("Chest").Blend(.04f).Paint(pack).Box(V(0, 1.05f, -.44f), V(.36f, .42f, .24f), .12f); // pack
        s.Paint(0xd8a860).Ball(V(0, 1.52f, -.44f), V(.34f, .13f, .22f)); // bundle
        s.Blend(.006f).Paint(0x6a4424).Box(V(0, 1.05f, -.44f), V(.375f, .03f, .255f), .02f); // strap
        s.Paint(0xc8442e).Cone(V(-.34f, 1.42f, -.44f), V(.34f, 1.42f, -.44f), .10f, .10f); // blanket
        s.Blend(.003f).Paint(0xffd030, .9f).Disc(V(0, 1.08f, -.70f), .13f, .025f, .02f); // gold
        s.Ball(V(.44f, .92f, -.42f), V(.075f, .10f, .075f)).Ball(V(-.15f, 1.62f, -.40f), .08f);
        s.Ball(V(.08f, 1.63f, -.46f), .09f);
        return s;
    }

    [ClipSet("peddler")]
    static ClipSet Clips() => Walks(2, 1.1f);

    [Template("Prefabs/Monster/Enemy3004")]
    static Node Passing() => Stroller<Monster3004>("peddler");

    /// <summary>For objectives: a peddler who doesn't disappear, and shows what he drops.</summary>
    [Template("Prefabs/Monster/Enemy3104")]
    static Node Staying()
    {
        var root = Stroller<Monster>("peddler_red");
        // What he is wanted for lies on his pack.
        var gun = Ware(root, "mg", V(-.2f, .75f, -.44f), V(0, 90, 0));
        var mine = Ware(root, "second_mine", V(0, .73f, -.5f), default).Hide();
        root.Add<PeddlerWare>(w => (w.Gun, w.Mine) = (gun, mine));
        // He collides with walls however far away he is. Otherwise he could walk into a house, where the hero can't reach him.
        root.GetBelow<VisibilityProbe>()!.Radius = 200;
        return root;
    }

    static Node Ware(Node root, string shape, Vector3 place, Vector3 turn)
    {
        var ware = new Node(shape, root.Riding("Chest"))
        {
            LocalPosition = place,
            LocalAngles = turn,
            LocalScale = new(1.9f),
        };
        ware.Add<Model>(m => m.ModelName = shape);
        return ware;
    }

    static Node Stroller<T>(string look)
        where T : Monster, new()
    {
        var root = Bare<T>(look, "peddler", 1.1f, .4f, 1.9f);
        root.Add<AIStrollAct>(a => a.Speed = 2);
        return root;
    }
}
