/*
 * Builds the goods of the hardware store. Each method starts a Thing(), adds its shapes and
 * returns it, without calling the others. Shelf, Timber and PaintPots draw from a seeded Random,
 * so their disorder is the same at each build, but it depends on the order of the draws: one more
 * or one fewer shifts those that follow. Only Gnomes moves the frame, with At; elsewhere the
 * coordinates count from the floor in the middle of the model.
 */
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The hardware store's goods.</summary>
static class HardwareThings
{
    /// <summary>Shelves that get deeper towards the floor, so that all of them are visible from above.</summary>
    [Model("goods_shelf", 3), Model("goods_shelf_2", 11)]
    static Sculpt Shelf(uint seed)
    {
        var random = new Random((int)seed);
        var s = Thing();
        for (int i = 0; i < 3; i++)
        {
            // The half depths are .62, .4 and .18 and the tops .2, .56 and .92. The boxes reach
            // down to the floor, so a higher one rises out of the lower like a stair and leaves
            // .22 free on either side for packets.
            float deep = .62f - i * .22f,
                top = .2f + i * .36f;
            s.Paint(0x545c68).Box(V(0, top / 2, 0), V(1.4f, top / 2, deep), 0); // shelf
            s.BothSides((s, z) => s.Packets(random, V(0, top, (deep - .1f) * z), 1.35f, .08f, .27f));
        }
        return s.Paint(0xb86830).BothSides((s, x) => s.Box(V(1.43f * x, .58f, 0), V(.04f, .58f, .4f), .02f)); // ends
    }

    [Model("timber_stack")]
    static Sculpt Timber()
    {
        var random = new Random(2);
        var s = Thing();
        s.Paint(Darker(Pine, .5f)).BothSides((s, z) => s.Box(V(0, .07f, z), V(.7f, .07f, .08f), 0)); // bearers
        // Whole-number division stacks the boards five to a layer, which leaves three on the
        // fourth. Next(-2, 3) yields -2 to 2, so a board slides by at most .12 lengthways.
        for (int i = 0; i < 18; i++)
            s.Paint(Darker(Pine, random.Next(4) * .06f)).Box(V(-.52f + i % 5 * .26f, .22f + i / 5 * .16f, random.Next(-2, 3) * .06f), V(.115f, .07f, 1.5f), 0); // boards
        // The straps span x = -.65 to .13, just around the three columns of boards that reach the
        // fourth layer. Another number of boards needs other straps.
        return s.Paint(0x3c6c98).BothSides((s, z) => s.Box(V(-.26f, .46f, .9f * z), V(.39f, .325f, .03f), 0)); // straps
    }

    [Model("paint_pots")]
    static Sculpt PaintPots()
    {
        var random = new Random(6);
        var s = Thing();
        s.Paint(Darker(Pine)).Box(V(0, .07f, 0), V(.72f, .07f, .72f), 0); // pallet
        for (int i = 0; i < 9; i++)
        {
            // Remainder and quotient, less 1, turn 0 to 8 into a grid of three by three around the
            // middle: i = 5 gives x = .46 and z = 0. The top is either .5 or .86.
            float x = (i % 3 - 1) * .46f,
                z = (i / 3 - 1) * .46f,
                top = .5f + random.Next(2) * .36f;
            s.Paint(Chrome).Drum(x, z, .21f, .14f, top); // pots
            s.Paint(Any(random)).Drum(x, z, .17f, top, top + .02f).Drum(x, z, .215f, top - .26f, top - .1f); // lid and label
        }
        return s;
    }

    [Model("lawn_mower")]
    static Sculpt Mower()
    {
        var s = Thing();
        s.Paint(0x4c8444).Box(V(0, .42f, .1f), V(.42f, .2f, .8f), .12f).Box(V(0, .68f, .5f), V(.32f, .14f, .38f), .1f); // body and bonnet
        s.Paint(Rubber)
            .BothSides((s, x) => s.Disc(V(.5f * x, .32f, -.4f), .32f, .12f, .05f, V(0, 90, 0)).Disc(V(.46f * x, .2f, .62f), .2f, .08f, .04f, V(0, 90, 0))); // wheels
        s.Ring(V(0, 1, .08f), .17f, .03f, V(60, 0, 0)).Cone(V(0, .7f, .25f), V(0, 1, .08f), .025f, .025f); // steering
        for (int i = 0; i < 4; i++)
            s.Box(V(0, .82f, .4f + i * .1f), V(.18f, .01f, .02f), 0); // vents
        return s.Paint(0xb89c38).Box(V(0, .68f, -.35f), V(.26f, .06f, .22f), .05f).Box(V(0, .88f, -.58f), V(.26f, .2f, .05f), .05f); // seat
    }

    [Model("bathtub")]
    static Sculpt Bathtub()
    {
        var s = Thing();
        s.Paint(0x9ca4a8).Box(V(0, .36f, 0), V(.5f, .24f, 1), .2f); // tub
        s.BothSides(
            (s, e) => s.Cone(V(.48f * e, .66f, -.95f), V(.48f * e, .66f, .95f), .09f, .09f).Cone(V(-.48f, .66f, .95f * e), V(.48f, .66f, .95f * e), .09f, .09f)
        ); // rim
        // The tub is a solid box up to .6, so the water is a slab that comes out at .62. Its edges
        // end inside the rim, which hides them.
        s.Paint(0x407890).Box(V(0, .58f, 0), V(.46f, .04f, .93f), 0); // water
        s.Paint(Brass).BothSides((s, x) => s.BothSides((s, z) => s.Ball(V(.38f * x, .1f, .7f * z), .1f))); // feet
        s.Cone(V(0, .65f, .98f), V(0, .92f, .95f), .05f, .05f).Cone(V(0, .92f, .95f), V(0, .86f, .72f), .05f, .05f); // tap
        return s.Paint(0xc8a838).Ball(V(.1f, .68f, -.2f), V(.13f, .11f, .18f)).Ball(V(.1f, .84f, -.08f), .09f); // duck
    }

    [Model("workbench")]
    static Sculpt Workbench()
    {
        var s = Thing();
        s.Paint(0x3c6484).Box(V(0, .38f, 0), V(1, .38f, .45f), .02f); // drawers
        s.Paint(Darker(Pine, .15f)).Box(V(0, .8f, 0), V(1.1f, .05f, .55f), .01f); // top
        s.Paint(Chrome).Box(V(-.82f, .95f, -.3f), V(.14f, .1f, .18f), .02f); // vice
        s.Box(V(.35f, .86f, -.25f), V(.34f, .005f, .08f), 0, V(0, 12, 0)).Box(V(-.3f, .9f, .25f), V(.13f, .04f, .045f), 0); // saw and hammer
        s.Paint(0xb86830).Box(V(.76f, .87f, -.33f), V(.1f, .02f, .09f), .02f).Box(V(-.3f, .87f, .05f), V(.025f, .02f, .2f), 0); // handles of the saw and the hammer
        s.Paint(0x9c3c38).Box(V(.55f, .97f, .24f), V(.32f, .12f, .16f), .03f); // toolbox
        return s.Paint(Rubber).Box(V(.55f, 1.11f, .24f), V(.14f, .02f, .025f), 0); // handle of the toolbox
    }

    [Model("gnomes")]
    static Sculpt Gnomes()
    {
        var s = Thing();
        foreach (var (i, at) in Around(4, .38f))
        {
            // The fourth gnome is tipped over by 85 degrees. Its origin is raised by .16, about
            // half the thickness of its coat, so that it lies on the floor and not in it.
            s.At(at + V(0, i == 3 ? .16f : 0, 0), V(i == 3 ? 85 : 0, i * 25, 0));
            s.Paint(i % 2 == 0 ? 0x4070a0u : 0x4c8458u).Ball(V(0, .18f, 0), V(.17f, .2f, .15f)); // coat
            s.Paint(0xc89878).Ball(V(0, .41f, 0), .115f); // face
            s.Paint(Cream).Cone(V(0, .36f, .08f), V(0, .2f, .15f), .09f, .03f); // beard
            s.Paint(0xa8443c).Cone(V(0, .5f, -.02f), V(0, .78f, -.05f), .11f, .015f); // cap
        }
        return s;
    }
}
