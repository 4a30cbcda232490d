using Vornic.Content;

namespace Vornic.Tools;

// The tables of the main guns. Their strengths are in GunStrengths.
public static partial class Balance
{
    /// <summary>For each step, the level at which its number applies. Between these levels the strength changes smoothly, so that no level makes a gun weaker.</summary>
    static readonly int[] MiddleLevels = [8, 16, 28, 44, 64];

    const double ShortestInterval = .13,
        LongestRange = 5.5;

    static void WriteGuns(string from)
    {
        GameContent.Register();
        Write(
            "Guns_data",
            "level," + string.Join(',', GunStrengths.All.Select(one => $"{one.Gun}_cost,{one.Gun}")),
            GunLevels,
            level => GunStrengths.All.SelectMany(one => new[] { Pay(Gold, Curve.GunPrice(level)), Num(Attack(one.Hits, level) * Curve.Power(level)) })
        );

        // The arsenal shows every gun as strong as the rifle on the day when it is won, which is true.
        var items = new TableFile(from, "Item");
        double rifle = GunStrengths.All[0].Hits[0] / Real(items[items.Find("name", "weapon_ak47"), "dtime"]);
        foreach (var (name, hits, _) in GunStrengths.All)
        {
            int item = items.Find("name", name);
            items[item, "showParam"] = Num(Math.Round(rifle * Real(items[item, "dtime"]) / hits[0], 2));
            items[item, "weaponParams"] = Bars(name, items[item, "weaponParams"].Split(';')[0], Real(items[item, "dtime"]));
        }
        items.Save(folder);
    }

    /// <summary>The arsenal's bars. Roots and squares spread the guns over them: most fire quickly and far.</summary>
    static string Bars(string gun, string power, double interval)
    {
        double range = Vornic.Weapon.MainGun.Find(gun)!.AtkRange;
        return $"{power};{Math.Round(100 * Math.Sqrt(ShortestInterval / interval))};{Math.Round(100 * Math.Pow(range / LongestRange, 2))}";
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
