/*
 * Builds the food court's stalls, a table with stools and a dropped tray. The three stalls begin
 * with Stall, whose roof ends at y = 1.86, and stack their food from there. Table and Dropped
 * share Meal, which draws at the current origin, so the caller places it beforehand with At. Paint
 * and At stay in force for later shapes, so the order of calls matters.
 */
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The stalls of the food court. Each has the shape of what it sells.</summary>
static class FoodThings
{
    const uint Bun = 0xb8803c;

    static Sculpt Stall(uint paint)
    {
        var s = Thing();
        s.Paint(Darker(paint)).Drum(0, 0, 1.1f, 0, .8f); // counter
        s.Paint(Chrome).Drum(0, 0, 1.22f, .8f, .86f); // top
        foreach (var (_, at) in Around(4, .85f))
            s.Cone(at + V(0, .8f, 0), at + V(0, 1.7f, 0), .035f, .035f); // posts
        // Panels are .5 wide but only about .39 apart, so they overlap; the odd ones sit .01
        // higher to keep neighbours out of the same plane. The count must stay even, or two panels
        // of one colour meet where the circle closes.
        foreach (var (i, at) in Around(14, .86f))
            s.Paint(i % 2 == 0 ? paint : Darker(Cream, .1f)).Box(at + V(0, 1.72f + i % 2 * .01f, 0), V(.25f, .03f, .36f), .03f, V(18, i * 360f / 14, 0)); // awning
        return s.Paint(paint).Drum(0, 0, .62f, 1.75f, 1.86f); // roof
    }

    [Model("burger_stall")]
    static Sculpt Burger()
    {
        var s = Stall(0xa8443c);
        s.Paint(Bun).Drum(0, 0, .6f, 1.86f, 2.02f).Ball(V(0, 2.3f, 0), V(.62f, .34f, .62f)); // bun
        s.Paint(Coffee).Drum(0, 0, .67f, 2.02f, 2.16f); // meat
        s.Paint(0xc8a030).Box(V(0, 2.17f, 0), V(.56f, .015f, .56f), 0); // cheese
        // The radius of 1 makes "at" a plain direction that each shape scales for itself. The
        // sesame heights follow the bun's curve: .2 from the middle its surface is at about 2.62,
        // and .4 from it at about 2.56.
        foreach (var (i, at) in Around(10, 1))
        {
            s.Paint(0x5c9840).Ball(at * .56f + V(0, 2.22f, 0), V(.18f, .04f, .18f)); // lettuce
            s.Paint(Cream).Ball(at * (i % 2 == 0 ? .2f : .4f) + V(0, i % 2 == 0 ? 2.62f : 2.56f, 0), V(.05f, .02f, .03f)); // sesame
        }
        return s;
    }

    [Model("doughnut_stall")]
    static Sculpt Doughnut()
    {
        var random = new Random(1);
        var s = Stall(0x6c5498);
        s.Paint(Bun).Ring(V(0, 2.08f, 0), .48f, .25f, Level); // dough
        s.Paint(Pink).Ring(V(0, 2.16f, 0), .48f, .22f, Level); // icing
        foreach (var (i, at) in Around(14, .48f))
            s.Paint(Any(random), .2f).Box(at * (.85f + i % 3 * .15f) + V(0, 2.37f, 0), V(.06f, .015f, .02f), 0, V(0, i * 67, 0)); // sprinkles
        return s;
    }

    [Model("pizza_stall")]
    static Sculpt Pizza()
    {
        var s = Stall(0x447c50).At(V(0, 2.02f, 0));
        s.Paint(Bun).Ring(default, .7f, .09f, Level); // crust
        s.Paint(0xc0a050).Drum(0, 0, .7f, -.16f, .03f); // cheese
        // Odd pieces are pulled in to 55 percent of the radius, from .46 to about .25, which makes
        // two rings. Pieces 2, 5 and 8 are the small ones in Leaf.
        foreach (var (i, at) in Around(9, .46f))
            s.Paint(i % 3 == 2 ? Leaf : 0x9c382c).Drum(at.X * (1 - i % 2 * .45f), at.Z * (1 - i % 2 * .45f), i % 3 == 2 ? .07f : .12f, .03f, .05f); // topping
        return s;
    }

    [Model("diner_table", 0x489088), Model("diner_table_red", 0x9c4848)]
    static Sculpt Table(uint seats)
    {
        var s = Thing();
        s.Paint(Chrome).Drum(0, 0, .07f, 0, .7f).Ring(V(0, .72f, 0), .6f, .035f, Level); // leg and edge
        s.Paint(0x8c8478).Drum(0, 0, .6f, .68f, .74f); // top
        foreach (var (_, at) in Around(4, .85f))
        {
            s.Paint(Chrome).Cone(V(0, .1f, 0), at + V(0, .38f, 0), .03f, .03f); // arm
            s.Paint(seats).Ball(at + V(0, .44f, 0), V(.22f, .08f, .22f)); // stool
        }
        return Meal(s.At(V(.05f, .74f, -.1f), V(0, 20, 0)));
    }

    [Model("dropped_tray")]
    static Sculpt Dropped()
    {
        var s = Meal(Thing());
        // i * i % 7 runs 0, 1, 4, 2, 2, 4, 1, 0, 1, which scatters the chips without a Random.
        // Their centres start at x = .45, clear of the tray's edge at .36.
        for (int i = 0; i < 9; i++)
            s.Paint(0xb89840).Box(V(.45f + i * i % 7 * .07f, .02f, -.3f + i * .08f), V(.09f, .015f, .018f), 0, V(0, i * 53, 0)); // chips
        return s;
    }

    static Sculpt Meal(Sculpt s)
    {
        s.Paint(0x74443c).Box(V(0, .02f, 0), V(.36f, .02f, .26f), .015f); // tray
        s.Paint(Bun).Ball(V(-.14f, .1f, 0), V(.14f, .09f, .14f)); // burger
        s.Paint(Brand).Drum(.18f, .08f, .09f, .04f, .26f); // cup
        return s.Paint(Coffee).Drum(.18f, .08f, .068f, .25f, .265f); // coffee
    }
}
