namespace Vornic.Tools;

// Main guns. Each step changes how a gun fires, and each gun in its own way, so each has its own line to stay abreast of the rifle.
public static partial class Balance
{
    /// <summary>
    /// The damage of one hit where the rifle's is 10: one number for all steps, or one for each of the last plain steps.
    /// The super form has a factor on the last, in <c>SuperGuns</c>. <c>tools/range</c> shows what comes of it.
    /// </summary>
    static readonly (string Name, double[] Attack)[] Guns =
    [
        ("ak47", [10]),
        ("laser", [12.3]),
        ("rpg", [61]),
        ("mg", [2.15, 2.9, 2.7, 2.6, 2.7]),
        ("scatter", [6.3, 6.4, 6.4]),
        ("firegun", [16, 10.7]),
        ("laserX", [10.4]),
        ("awp", [32]),
        ("elecgun", [40]),
        ("shotgun", [14.4, 11.8, 9.9]),
        ("bouncegun", [33, 37, 44]),
        ("firecrossbow", [14.7, 16.5, 21]),
        ("icecrossbow", [25, 28]),
        ("elecrossbow", [17.7, 19.8]),
        ("crossbow", [22, 18.7, 18.1, 15.6]),
        ("patriot", [17.7]),
        ("tornado", [24, 28]),
        ("boomcrossbow", [8.7]),
        ("bubble", [12.7, 12.9, 15.3]),
    ];

    /// <summary>The level in each step at which its number holds. Between them a gun goes over smoothly, so that no level makes it weaker.</summary>
    static readonly int[] MiddleLevels = [8, 16, 28, 44, 64];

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
