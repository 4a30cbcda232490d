/*
 * Draws one length of wall for each of three levels, and a matching gate post for each. A wall
 * piece is centred on x = 0 and reaches Half to each side, so pieces set PieceLength apart join
 * up. Register passes the methods to Add; the second and third gate posts share Tower and differ
 * in two colours, one of which also selects how it is built.
 */
using static Vornic.Content.Handiwork;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The camp's wall at its three levels, in parts along x, and the posts of its gates.</summary>
static class CampWalls
{
    public const float PieceLength = 3;
    const float Half = PieceLength / 2;

    [Registers]
    static void Register()
    {
        Add("camp_wall1", Boards);
        Add("camp_wall2", Stockade);
        Add("camp_wall3", Masonry);
        Add("camp_tower1", Barrels);
        Add("camp_tower2", w => Tower(w, Wood, 0xb8583c));
        Add("camp_tower3", w => Tower(w, 0xd8ccb6, 0xc84a3a));
    }

    static void Boards(Handiwork w)
    {
        // The height is used both as centre and as half size, so each board stands on the ground
        // whatever its length.
        foreach (var (i, x) in Across(7, Half))
        {
            float high = .8f + w.Any(.17f);
            w.Loose(i == 2 ? Tin : Wood, V(x, high, 0), V(.2f, high, .05f), V(w.Any(4), 0, w.Any(4)));
        }
        w.Loose(DarkWood, V(0, 1.05f, .08f), V(Half, .08f, .04f), V(0, 0, 3)); // rail
        w.Loose(0xb8683c, V(.6f, .6f, .14f), V(.5f, .5f, .03f), V(-8, 0, 5)); // a sheet over a gap
        // A piece has a post only at its -Half end, so a joint between two pieces gets one and not
        // two.
        w.Post(DarkWood, -Half, 0, w.Wrecked ? 1.1f : 2, .13f);
        w.Debris(Wood, Half, -.5f);
    }

    static void Stockade(Handiwork w)
    {
        foreach (var (_, x) in Across(7, Half))
        {
            float high = 1.75f + w.Any(.12f);
            // Seven posts .44 thick make 3.08 on a length of 3, so they overlap and leave no gaps.
            w.Post(w.Near(Wood, .14f), x, 0, high, .22f);
            w.Rod(PaleWood, V(x, high, 0), V(x, high + .45f, 0), .22f, .02f); // point
        }
        w.Box(DarkWood, V(0, 1.2f, 0), V(Half, .07f, .26f)); // band
    }

    static void Masonry(Handiwork w)
    {
        w.Box(Stone, V(0, .25f, 0), V(Half, .25f, .34f)); // plinth
        w.Box(0xd8ccb6, V(0, .85f, 0), V(Half, .85f, .28f));
        // Turned by 45 degrees, the square bar shows an edge upwards, at about 1.68 + .38 = 2.06,
        // and its lower half sinks into the wall.
        foreach (var (_, x) in Across(6, Half))
            w.Box(w.Near(0xd8603c), V(x, 1.68f, 0), V(.24f, .27f, .27f), V(45, 0, 0)); // coping
        w.Box(0xbfb29c, V(-Half, 1.1f, 0), V(.36f, 1.1f, .42f)); // pillar
        w.Box(Stone, V(-Half, 2.25f, 0), V(.44f, .08f, .5f));
        w.Ball(Leaf, V(.5f, .9f, 0), V(.55f, .7f, .4f)); // ivy
        w.Ball(0x4c9440, V(.05f, .45f, 0), V(.5f, .45f, .46f));
    }

    static void Barrels(Handiwork w)
    {
        w.Drum(Blue, V(-.5f, .65f, .3f), .52f, .65f);
        w.Drum(0xb8683c, V(.55f, .65f, .2f), .52f, .65f);
        // 1.95 - .65 = 1.3 is the top of the two lower barrels.
        w.Drum(Red, V(0, 1.95f, .25f), .52f, .65f);
        w.Drum(Yellow, V(0, 1.95f, .25f), .54f, .12f);
        w.Post(DarkWood, 0, -.5f, 4.2f, .07f);
        w.Loose(Linen, V(.55f, 3.75f, -.5f), V(.55f, .36f, .02f), V(0, 0, -6)); // a shirt as a flag
        w.Light(V(0, 2.8f, .25f), V(.15f, .2f, .15f));
    }

    static void Tower(Handiwork w, uint body, uint roof)
    {
        const float deck = 1.9f,
            half = .9f;
        foreach (int x in BothSides)
        foreach (int z in BothSides)
            w.Rod(DarkWood, V(half * 1.1f * x, 0, half * 1.1f * z), V(half * .9f * x, deck + 2, half * .9f * z), .11f);
        // The colour decides the structure: Wood gives an open frame with crossed braces, and
        // another colour gives solid walls.
        if (body == Wood)
            foreach (int side in BothSides)
                w.Rod(Wood, V(-half * side, .2f, half), V(half * side, deck - .2f, half), .07f); // brace
        else
            w.Box(body, V(0, deck / 2, 0), V(half, deck / 2, half));
        w.Box(body, V(0, deck + .35f, 0), V(half + .2f, .4f, half + .2f)); // parapet
        w.Box(DarkWood, V(0, deck + .72f, 0), V(half, .05f, half));
        w.Light(V(0, deck + 1.1f, half), V(.17f, .2f, .17f));
        // The roof begins at 3.8, just under the ends of the legs at 3.9, and so hides them.
        w.Rod(roof, V(0, deck + 1.9f, 0), V(0, deck + 2.8f, 0), 1.35f, .03f);
    }
}
