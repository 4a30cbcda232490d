/*
 * Builds the searchable junk pile and sculpts its model. Make puts the model, a glitter, a
 * progress bar and the victory component on a root from Pickups.Root, which also brings the
 * trigger and the name.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A junk pile, which the hero can search.</summary>
static class JunkPile
{
    [Template("Prefabs/Prop/Garbage_Prop")]
    public static Node Make()
    {
        // The trigger's radius follows from the scale of the circle, so both change together. The
        // component is discarded here, but Root has already added it to the node.
        var pile = Pickups.Root(GoalMarks.Reach(GarbageProp.CircleScale * GoalMarks.CircleRadius), GameProp.DropRes, out GarbageProp _);
        Stand(pile, "junk_pile").LocalScale = new(1.25f);
        pile.Find(GameConstVal.TextMeshName)!.LocalPosition = Skyward * 2.4f;
        Burst(Above(pile, "glitter", .7f), "twinkle", GoalMarks.Gold).Node.LocalScale = new(1.8f);
        ProgressBar.Over(pile, 3.2f);
        pile.Add<ReachedByVictory>();
        return pile;
    }

    /// <summary>
    /// Paint and Blend hold for the shapes after them, so the order of the lines matters. The wide
    /// blend melts dirt and bags together; the narrow one from the carton on keeps hard things
    /// crisp.
    /// </summary>
    [Model("junk_pile")]
    static Sculpt Pile()
    {
        var s = new Sculpt().Detail(.05f, .025f).Blend(.04f);
        s.Paint(0x6a5c4c).Ball(default, V(1.1f, .32f, .95f)); // dirt
        foreach (var (at, color) in ((Vector3, uint)[])[(V(-.6f, .34f, -.3f), 0x3a6a9a), (V(-.2f, .4f, .5f), 0x30363e), (V(.05f, .3f, -.65f), 0x4a8a5a)])
            s.Paint(color).Ball(at, V(.38f, .34f, .36f)).Cone(at + V(0, .3f, 0), at + V(.05f, .48f, 0), .06f, .11f); // bags
        s.Blend(.01f).Paint(0xc89a5a).Box(V(.55f, .42f, .25f), V(.34f, .3f, .3f), .03f, V(8, 25, -10)); // carton
        s.Paint(0x8a5a3a).Box(V(0, .82f, 0), V(.32f, .25f, .22f), .06f, V(18, -14, 8)); // television
        // It has the same angles as the television, so turn both together.
        s.Paint(0x9fd8e0, .5f).Box(V(.04f, .88f, -.18f), V(.23f, .17f, .04f), .04f, V(18, -14, 8)); // screen of the television
        s.Paint(0x24272c).Ring(V(.72f, .26f, -.42f), .26f, .12f, V(62, 20, 0)); // tyre
        s.Paint(0xd8b078).Box(V(-.72f, .62f, .3f), V(.09f, .6f, .035f), .02f, V(10, 0, 28)); // plank
        return s;
    }
}
