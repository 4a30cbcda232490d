/*
 * Furnishes the camp for each of its states. Build picks the houses for a level and then adds what
 * all levels share: garden, lamps, path, and seats around the fire. The yard passed in decides
 * whether the result is whole or wrecked, and the methods ask its Wrecked flag before they add
 * smoke, light, hens or turning sails. Ruin is the separate first state, and Wall sets up the wall
 * with its gate towers. Random places come from fixed seeds, so a level looks the same each time
 * it is built.
 */
using static Vornic.Content.CampPlan;

namespace Vornic.Content;

/// <summary>The buildings at each level of the camp, from a ruin to a home.</summary>
static class CampLevels
{
    /// <summary>The name of the node with the mats around the fire, below that of a level.</summary>
    public const string Seats = "Seats";

    /// <summary>
    /// The ground that solid things take up, as width and depth. A model that replaces another in
    /// the same place should still fit its foot.
    /// </summary>
    static readonly Vector2 HouseFoot = new(6.6f, 4.6f),
        HallFoot = new(8.2f, 5),
        WallFoot = new(7.2f, .5f),
        SmallFoot = new(1.7f, 1.7f);
    /// <summary>
    /// Build picks from these with i % 4, so a change in their number has to be made there too.
    /// </summary>
    static readonly string[] Mats = ["camp_mat_red", "camp_mat_teal", "camp_mat_yellow", "camp_mat_blue"];

    /// <summary>The camp's first state.</summary>
    public static void Ruin(Yard yard)
    {
        yard.Put("camp_ruin", Hall.X, Hall.Y, 0, 1.2f).Put("camp_ruin", WestHouse.X, WestHouse.Y).Put("camp_ruin", EastHouse.X, EastHouse.Y, 8);
        yard.Put("car_burnt", 8.5f, 4, 55, 1.25f).Put("rubble", Garden.X, Garden.Y, 30, 2).Put("rubble", 6, -26, 100, 1.7f).Put("tyres", 10, 10, 0, 1.6f);
        yard.Put("suitcases", -3.4f, -2.6f, 20, 1.5f).Put("sleeping_bag", 3, 1, 40, 1.5f).Put("sleeping_bag_green", -3, 3.4f, -20, 1.5f).Lantern(-4.4f, -3.6f);
        yard.Lantern(2.6f, -10.6f).Lantern(-2.6f, -21); // lamps, because the player's first visit may be at night
        Wasteland(yard, weeds: 70);
    }

    public static void Build(Yard yard, int level)
    {
        // Any level other than 1 and 2 gets the village, but the garden, path and wall still take
        // their model's name from the number itself.
        Action<Yard> own = level switch
        {
            1 => Tents,
            2 => Cabins,
            _ => Village,
        };
        own(yard);
        yard.Solid($"camp_garden{level}", Garden.X, Garden.Y, new(5.4f, 3.2f));
        yard.Solid("camp_washing", 9.6f, 12.6f, new(4, .3f), -6).Solid("camp_woodpile", -3.4f, 12.6f, SmallFoot, 20);
        yard.Lantern(-2.3f, -19.8f).Lantern(3, -8.6f).Lantern(-5.6f, -3.4f).Lantern(-1.9f, -31.4f);
        // The path leaves out 4.4 on either side of the fire. North of y = 0 it bends slowly east,
        // from x -.02 at y = 2 to .62 at y = 10. As y is even, y % 4 is 0 or 2 in size, and every
        // second piece is turned by half a circle, which hides the repetition.
        for (float y = -34; y < 12; y += 2)
            if (MathF.Abs(y - Fire.Y) > 4.4f)
                yard.Put($"camp_path{level}", y > 0 ? .3f + (y - 6) * .08f : 0, y, y % 4 * 90);
        // The mats get a node of their own, so that they can be found by the name in Seats. The
        // new yard must be told that it is wrecked, as the flag belongs to the yard and not to the
        // node.
        var seats = new Yard(new(Seats, yard.Node), wrecked: yard.Wrecked);
        // In a wrecked camp only every third mat is left, and it lies askew by 35 degrees.
        foreach (var (i, seat) in FireRing(2.9f).Index())
            if (!yard.Wrecked || i % 3 == 0)
                seats.Put(Mats[i % 4], seat.X, seat.Y, Heading(seat - Fire) + (yard.Wrecked ? 35 : 0));
        if (yard.Wrecked)
            yard.Emit("smoke_column", WestHouse.X, WestHouse.Y, 3, 1.8f)
                .Emit("smoke_column", Hall.X + 1, Hall.Y, 3.4f, 2)
                .Emit("smoke_column", EastHouse.X + 1, EastHouse.Y, 3, 1.4f);
        else
            yard.Light(Hall.X, Hall.Y - 3.8f, 2.4f, 1.6f).Light(EastHouse.X, EastHouse.Y - 3.4f, 2.2f, 1.6f);
    }

    static void Tents(Yard yard)
    {
        yard.Solid("camp_shack", Hall.X, Hall.Y, HallFoot, 0, 1.15f).Put("drum", -12, 5.6f, 0, 1.4f).Put("crate", -4.6f, 6.6f, 20, 1.3f);
        yard.Put("camp_ruined_wall", Hall.X, Hall.Y + 2.5f, 180, 1.15f);
        yard.Solid("camp_tent_orange", WestHouse.X + 1.6f, WestHouse.Y - .3f, new(3.6f, 4), 6, .9f)
            .Solid("camp_lean_to_green", WestHouse.X - 2.2f, WestHouse.Y + .5f, new(3.4f, 3.6f))
            .Solid("camp_ruined_wall", WestHouse.X - .4f, WestHouse.Y + 2.1f, WallFoot, 180);
        yard.Solid("camp_tent_blue", EastHouse.X - 1.4f, EastHouse.Y - .3f, new(3.6f, 4), -6, .9f)
            .Solid("camp_lean_to_ochre", EastHouse.X + 2.4f, EastHouse.Y + .5f, new(3.4f, 3.6f))
            .Solid("camp_ruined_wall", EastHouse.X + .6f, EastHouse.Y + 2.1f, WallFoot);
        yard.Solid("couch", -10.6f, 2, new(2.8f, 1.4f), 40, 1.5f).Put("suitcases", 11.6f, -10.6f, 30, 1.5f);
        yard.Solid("car_burnt", 10.2f, -32.6f, new(2.2f, 5), -12, 1.15f);
        Wasteland(yard, weeds: 30);
    }

    /// <summary>Rubble and weeds that haven't been cleared away.</summary>
    static void Wasteland(Yard yard, int weeds)
    {
        yard.Solid("camp_dead_tree", -11.2f, -9.4f, Vector2.One).Solid("camp_dead_tree", 12.6f, 13.2f, Vector2.One, 90, 1.2f);
        // The turn is taken from the place, x * 40, so that the heaps look different without dice.
        foreach (var (x, y) in ((float, float)[])[(12.6f, .6f), (-10.4f, -24.4f), (11, -27.4f), (5.6f, 13.4f), (4.6f, -34), (-7.4f, -9.6f), (12.4f, -15.4f)])
            yard.Put("camp_rubble", x, y, x * 40);
        var dice = new Random(9);
        // The weeds alternate between east and west and keep 3.6 to 11.6 away from x = 0, which
        // leaves the lane in the middle free.
        for (int i = 0; i < weeds; i++)
            yard.Put("camp_weeds", (i % 2 == 0 ? 1 : -1) * (3.6f + dice.NextSingle() * 8), dice.NextSingle() * 47 - 34, dice.Next(360), 1 + dice.NextSingle());
    }

    static void Cabins(Yard yard)
    {
        yard.Solid("camp_lodge", Hall.X, Hall.Y, HallFoot)
            .Solid("camp_cabin_teal", WestHouse.X, WestHouse.Y, HouseFoot)
            .Solid("camp_cabin_red", EastHouse.X, EastHouse.Y, HouseFoot);
        yard.Solid("camp_water_tower", 11.9f, -12.4f, new(2.4f, 2.4f)).Solid("camp_table", -9.6f, 1.6f, new(2.8f, 2.3f), 10).Put("camp_bulbs", 0, -10.6f);
        yard.Solid("camp_tree", -11.2f, -9.4f, Vector2.One, 0, .8f).Put("barrels", 12.6f, 12.6f, 0, 1.4f);
        Hens(yard, 2);
        // The heights belong to the models of this level. The village passes 5.6 and 7.6, because
        // its buildings are taller.
        Chimneys(yard, 5.3f, 5.3f);
    }

    static void Village(Yard yard)
    {
        yard.Solid("camp_hall", Hall.X, Hall.Y, HallFoot)
            .Solid("camp_house_yellow", WestHouse.X, WestHouse.Y, HouseFoot)
            .Solid("camp_house_blue", EastHouse.X, EastHouse.Y, HouseFoot);
        yard.Solid("camp_mill", 12, -12.2f, new(2.8f, 2.8f)).Solid("camp_table", -9.6f, 1.6f, new(2.8f, 2.3f), 10).Solid("camp_well", 5.6f, 12.6f, SmallFoot);
        yard.Put("camp_plaza", Fire.X, Fire.Y).Put("camp_bulbs", 0, -10.6f).Put("camp_bunting", 8.2f, -9.8f, 4).Put("camp_bunting", -8.2f, -9.6f, -4);
        yard.Solid("camp_tree_blossom", -11.2f, -9.4f, Vector2.One)
            .Solid("camp_tree_blossom", 12.6f, 13.2f, Vector2.One, 90, .9f)
            .Solid("camp_tree", -10.4f, -24.4f, Vector2.One, 40, .7f);
        foreach (var (x, y) in ((float, float)[])[(-4.2f, -10.9f), (-7, -10.9f), (7.4f, -10.9f), (3.8f, -33.8f), (-12.2f, 5.2f)])
            yard.Put("camp_flower_bed", x, y);
        Hens(yard, 4);
        Chimneys(yard, 5.6f, 7.6f);

        // The sails are separate from the mill so that they can turn. Their place is the mill's
        // own, (12, -12.2), plus the hub's offset, so both lines have to change together.
        var sails = Yard.Stand(yard.Spot("Sails", 12, -12.2f - CampThings.MillHub.Z, CampThings.MillHub.Y), "camp_sails");
        if (!yard.Wrecked)
            sails.Add<Spin>();
    }

    static void Chimneys(Yard yard, float house, float hall)
    {
        // Nobody heats a wrecked house; Build adds columns of smoke there instead.
        if (yard.Wrecked)
            return;
        yard.Emit("camp_chimney", WestHouse.X - 2.1f, WestHouse.Y + .5f, house).Emit("camp_chimney", Hall.X - 2.9f, Hall.Y + .5f, hall);
    }

    static void Hens(Yard yard, int count)
    {
        yard.Solid("camp_coop", 9.8f, -31.6f, SmallFoot, -25);
        // A wrecked yard keeps the coop but gets no hens, because the condition fails before the
        // first one.
        for (int i = 0; i < count && !yard.Wrecked; i++)
        {
            var run = yard.Spot("Hen", 8.2f - i * .7f, -33.4f + i % 2 * .6f);
            // The node must be called "Walk", since the clip's track moves it by that name. It
            // circles around its parent, so each hen keeps to its own spot.
            Yard.Stand(new("Walk", run), i % 2 == 0 ? "camp_hen" : "camp_hen_brown");
            // Different speeds keep the hens from moving in step: the second needs about 12
            // seconds for the round of 14.
            run.Add<Animator>(a => (a.ClipSetName, a.Speed) = ("camp_hen", 1 + i * .17f));
        }
    }

    /// <summary>A hen that walks in a small circle with stops, and pecks in between.</summary>
    [ClipSet("camp_hen")]
    static ClipSet HenClips() =>
        new ClipSet()
            .Add("forage", 14, loops: true)
            .AddTrack(
                "Walk",
                (hen, t) =>
                {
                    const int stops = 5;
                    // The circle is cut into five parts of 2.8 seconds. In the first 40 percent of
                    // each the hen walks a fifth of the way round, and then she stands. Since way
                    // gains exactly one full turn as t goes from 0 to 1, the loop closes.
                    float within = t * stops % 1,
                        way = (MathF.Floor(t * stops) + Motions.Rise(within, 0, .4f)) / stops * MathF.Tau;
                    // In the second half of a stop this gives three nods. The sine is 0 at .5 and
                    // at 1, so the head starts and ends level.
                    float peck = within > .5f ? MathF.Abs(MathF.Sin(within * MathF.Tau * 3)) : 0;
                    hen.LocalPosition = new Vector3(MathF.Cos(way), MathF.Sin(way), 0) * .9f;
                    hen.LocalRotation = Rotations.FromEuler(new(0, 0, float.RadiansToDegrees(way) + 180)) * Rotations.FromEuler(new(-40 * peck, 0, 0));
                }
            );

    // ---- wall ----

    public static void Wall(Yard yard, int level)
    {
        foreach (var (from, to) in WallStretches)
        {
            float length = Vector2.Distance(from, to);
            // The pieces are stretched or squeezed to fill the stretch exactly. With pieces of 2,
            // a stretch of 7.2 would give 3.6, rounded to 4, each scaled by .9. A stretch of half
            // a piece or less would get none.
            int pieces = (int)MathF.Round(length / CampWalls.PieceLength);
            for (int i = 0; i < pieces; i++)
            {
                // The .5 puts each piece's centre in the middle of its share, so that the first
                // and last end at the corners.
                var at = Vector2.Lerp(from, to, (i + .5f) / pieces);
                yard.Put($"camp_wall{level}", at.X, at.Y, Heading(to - from) + 90, stretch: length / pieces / CampWalls.PieceLength);
            }
        }
        // The first point of either wall is its end at the gate. The towers rely on that order, as
        // does the outline in CampFloor.
        yard.Put($"camp_tower{level}", WestWall[0].X, WestWall[0].Y)
            .Put($"camp_tower{level}", EastWall[0].X, EastWall[0].Y)
            .Light(Gate.X, Gate.Y + 3, 3.4f, 3.4f);
    }
}
