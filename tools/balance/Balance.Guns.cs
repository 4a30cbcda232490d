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
        ("laser", [10.5, 14]),
        ("rpg", [45, 45]),
        ("mg", [2.15, 2.9, 2.7, 2.6, 2.7, 3.9]),
        ("scatter", [6, 5.9, 5.9, 4.2]),
        ("firegun", [5.5, 4.6, 4.1]),
        ("laserX", [47, 14.5]),
        ("awp", [32, 52]),
        ("elecgun", [40, 48]),
        ("shotgun", [7.5, 7, 6.5, 9]),
        ("bouncegun", [28, 31, 34, 34]),
        ("firecrossbow", [7, 7.4, 8.2, 5.6]),
        ("icecrossbow", [25, 28, 44]),
        ("elecrossbow", [14, 15, 16.5]),
        ("crossbow", [18, 15.5, 15, 13, 7.8]),
        ("patriot", [9.5, 5]),
        ("tornado", [12, 14.5, 15]),
        ("boomcrossbow", [6.5, 3.1]),
        ("bubble", [9.8, 9.5, 10.5, 17.5]),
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

        // The arsenal shows each as strong as the rifle on the day it is won, which it is.
        var items = new Sheet(from, "Item");
        double rifle = Guns[0].Attack[0] / Real(items[items.Find("name", "weapon_ak47"), "dtime"]);
        foreach (var (name, attack) in Guns)
        {
            int item = items.Find("name", $"weapon_{name}");
            items[item, "showParam"] = Num(Math.Round(rifle * Real(items[item, "dtime"]) / attack[0], 2));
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
