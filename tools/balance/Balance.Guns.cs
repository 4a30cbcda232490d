namespace Vornic.Tools;

// Main guns. Each step changes how a gun fires, and each gun in its own way, so each has its own line to stay abreast of the rifle.
public static partial class Balance
{
    /// <summary>
    /// The damage of one hit where the rifle's is 10: one number for all steps, or one for each of the last steps.
    /// <c>tools/range</c> shows what comes of it.
    /// </summary>
    static readonly (string Name, double[] Attack)[] Guns =
    [
        ("ak47", [10]),
        ("laser", [6.6, 10]),
        ("rpg", [15, 12.5]),
        ("mg", [1.8, 4.4, 3.5, 3.2, 3.5, 5]),
        ("scatter", [8]),
        ("firegun", [1.8, 2.1, 4]),
        ("laserX", [94, 41]),
        ("awp", [24, 55]),
        ("elecgun", [17.5, 22]),
        ("shotgun", [2.5, 14, 12, 10.5, 9, 15]),
        ("bouncegun", [12.5]),
        ("firecrossbow", [5.6, 5.4, 8, 6.6]),
        ("icecrossbow", [20.5, 26, 30]),
        ("elecrossbow", [23.5, 28, 28]),
        ("crossbow", [19, 16.5, 15, 12, 9]),
        ("patriot", [13.5, 11]),
        ("tornado", [7.4, 11.5, 14.5]),
        ("boomcrossbow", [5.2, 3.8]),
        ("bubble", [17, 18, 19, 30]),
    ];

    /// <summary>The level in each step at which its number holds. Between them a gun goes over smoothly, so that no level makes it weaker.</summary>
    static readonly int[] MiddleLevels = [8, 16, 28, 44, 64, 88];

    static void WriteGuns(string from)
    {
        Write(
            "Guns_data",
            "level," + string.Join(',', Guns.Select(g => $"weapon_{g.Name}_cost,weapon_{g.Name}")),
            GunLevels,
            level => Guns.SelectMany(g => new[] { Pay(Gold, Curve.GunPrice(level)), Num(Attack(g.Attack, level) * Curve.Power(level)) })
        );

        // The arsenal shows each about as strong as the rifle, which it is.
        var items = new Sheet(from, "Item");
        double rifle = Guns[0].Attack[0] / Real(items[items.Find("name", "weapon_ak47"), "dtime"]);
        foreach (var (name, attack) in Guns)
        {
            int item = items.Find("name", $"weapon_{name}");
            items[item, "showParam"] = Num(Math.Round(rifle * Real(items[item, "dtime"]) / attack.Average(), 2));
        }
        items.Save(folder);
    }

    static double Attack(double[] bySteps, int level)
    {
        int[] levels = MiddleLevels[^bySteps.Length..];
        int below = Array.FindLastIndex(levels, middle => middle <= level);
        if (below < 0 || below == levels.Length - 1)
            return bySteps[Math.Max(below, 0)];
        double way = (level - levels[below]) / (double)(levels[below + 1] - levels[below]);
        return bySteps[below] * Math.Pow(bySteps[below + 1] / bySteps[below], way);
    }
}
