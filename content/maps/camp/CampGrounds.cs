/*
 * Puts together the camp's scene below a controller node: floor, sun, barriers, fixtures, the land
 * outside, and the buildings and walls of every level. Build does it all in one pass and leaves
 * the choice to others by hiding what depends on the camp's state. What can be seen goes below
 * "LightMapNode" and what blocks movement below "FightNode". The shapes of buildings and walls
 * come from CampLevels, and the places from CampPlan.
 */
using static Vornic.Content.CampPlan;

namespace Vornic.Content;

/// <summary>
/// The camp's ground, walls and buildings. The nodes have the names by which the code shows and hides them. Used by the camp's page and by its
/// defence.
/// </summary>
static class CampGrounds
{
    /// <summary>
    /// CampFloor counts to this number too. A further level needs its own models, since their names
    /// end in the level's number.
    /// </summary>
    public const int Levels = 3;

    /// <summary>
    /// Adds "buildNode" and "FightNode" below the controller node of a scene. Everything that can change is hidden at first, and both gates are open.
    /// Returns the node with the buildings.
    /// </summary>
    public static Node Build(Node controller)
    {
        var site = new Node("binansuo", new Node("buildNode", controller));
        var houses = new Node("LightMapNode", site);
        var fight = new Node("FightNode", controller);

        // The floor comes before the sun, because CampSun is given it as its ground.
        var floor = CampFloor.Lay(houses);
        var sun = new Node("Sun", site) { Forward = new(.55f, .3f, .8f) };
        sun.Add<Sun>(s => (s.FogStart, s.FogEnd, s.ShadowAreaWidth) = (118, 175, 160));
        sun.Add<CampSun>(s => s.Ground = floor);

        // These barriers are active from the start, unlike the colliders of the levels. Each is
        // one unit longer than its stretch, half a unit at either end, so that neighbours overlap
        // and leave no gap at a corner.
        var bounds = new Node("Bounds", fight);
        foreach (var (from, to) in WallStretches)
            Yard.Block(bounds, (from + to) / 2, new(1, Vector2.Distance(from, to) + 1), Heading(to - from));
        Fixtures(new(new("Fixtures", houses), bounds));
        Outside(new(new("Outside", houses)));

        var wall = new Node("jianzhu_wanzheng", houses) { Active = false };
        for (int level = 1; level <= Levels; level++)
        {
            // A level is split over two hidden nodes. Activating "Lv2" alone shows its buildings
            // but leaves "Collider2" inactive.
            CampLevels.Build(new(new($"Lv{level}", houses) { Active = false }, new($"Collider{level}", fight) { Active = false }), level);
            var form = new Node($"Wall{level}", wall);
            form.Add<CampBuildStateTools>(only => only.CheckLv = level);
            CampLevels.Wall(new(form), level);
        }
        // The wrecked wall exists only once, in the form of level 1, whatever level the camp has.
        CampLevels.Wall(new(new("jianzhu_fuxu", houses) { Active = false }, wrecked: true), 1);
        return houses;
    }

    /// <summary>What is there from the first day.</summary>
    static void Fixtures(Yard yard)
    {
        yard.Solid("camp_billboard", Billboard.X, Billboard.Y, new(3.2f, .6f), 14).Solid("camp_noticeboard", Noticeboard.X, Noticeboard.Y, new(2.6f, .6f), -14);
        yard.Solid("van_green", Van.X, Van.Y, new(2.2f, 5.2f), 86, 1.1f);
        yard.Solid("tyres", -11.2f, -17.8f, new(1.8f, 1.4f), 0, 1.5f).Put("shopping_cart", -11.2f, -20, 30, 1.4f); // the junk dealer's stock
        var dice = new Random(4);
        foreach (var (from, to) in WallStretches)
            for (int i = 0; i < 5; i++)
            {
                // The factors draw a random point of the wall towards the camp's middle, so the
                // tuft grows at its inner foot: (14, 10) becomes (13.16, 9.3).
                var at = Vector2.Lerp(from, to, dice.NextSingle());
                yard.Put("camp_tuft", at.X * .94f, at.Y * .96f - .3f, dice.Next(360), 1 + dice.NextSingle() * .6f);
            }
    }

    static void Outside(Yard yard)
    {
        yard.Put("car_burnt", -6.6f, 22.4f, 65, 1.25f)
            .Put("car_police", 9.6f, 23, -70, 1.25f)
            .Put("car_blue", -9, 30.6f, 95, 1.25f)
            .Put("bus", 12, 31, 80, 1.15f);
        yard.Put("barrier", -4.4f, 18.8f, 10, 1.3f).Put("barrier", 6.8f, 19.4f, -12, 1.3f).Put("sign_stop", 5.4f, 25.4f, 10, 1.5f);
        foreach (var (x, y) in ((float, float)[])[(-14, 38), (-6.4f, 39), (9.4f, 39), (17, 38)])
            yard.Put("camp_ruin", x, y, 0, 1.2f);

        // The fir is listed twice, so that about half of the trees are firs.
        string[] trees = ["camp_fir", "camp_tree_dull", "camp_fir", "camp_tree_autumn"];
        var dice = new Random(6);
        foreach (int side in Handiwork.BothSides)
        {
            for (float y = -42; y < 25; y += 3.3f)
            {
                // North of y = -10 the row keeps its distance. Further south it closes in by .09 a
                // unit, up to 2.88 at y = -42.
                float x = side * (17 + dice.NextSingle() * 1.6f + MathF.Min(0, y + 10) * .09f) + .6f;
                yard.Put(trees[dice.Next(4)], x, y, dice.Next(360), .85f + dice.NextSingle() * .35f);
            }
            // Five of the 14 weeds grow beyond the south end and nine outside the gate. They keep
            // at least 4.4 from x = 1, and so off the road from the north.
            for (int i = 0; i < 14; i++)
                yard.Put(
                    "camp_weeds",
                    1 + side * (4.4f + dice.NextSingle() * 12),
                    i % 3 == 0 ? -38 - dice.NextSingle() * 3 : 18 + dice.NextSingle() * 8,
                    dice.Next(360),
                    1.7f
                );
            yard.Put("camp_tree_dull", side * 13.4f, 21.6f, 0, 1);
        }
    }
}
