using Vornic.Content;

namespace Vornic.Tools;

// The tables of the main guns, from the [Strength] of each.
public static partial class Balance
{
    /// <summary>For each step, the level at which its number applies. Between these levels the strength changes smoothly, so that no level makes a gun weaker.</summary>
    static readonly int[] MiddleLevels = [8, 16, 28, 44, 64];

    const double ShortestInterval = .13,
        LongestRange = 5.5;

    /// <summary>The interval at which a second weapon's bar for the fire rate would be full.</summary>
    const double SecondsForAFullBar = 1.8;

    static void WriteGuns(string from)
    {
        GameContent.Register();
        var columns = File.ReadLines(Path.Combine(from, "Guns_data.csv")).First().Split(',').ToList();
        var strengths = StrengthAttribute.All.OrderBy(gun => columns.Contains(gun.Key) ? columns.IndexOf(gun.Key) : columns.Count).ToArray();
        Write(
            "Guns_data",
            "level," + string.Join(',', strengths.Select(gun => $"{gun.Key}_cost,{gun.Key}")),
            GunLevels,
            level => strengths.SelectMany(gun => new[] { Pay(Gold, Curve.GunPrice(level)), Num(Attack(gun.Value.Hits, level) * Curve.Power(level)) })
        );

        // The arsenal shows every gun as strong as the rifle on the day when it is won, which is true.
        var items = new TableFile(from, "Item");
        double rifle = StrengthAttribute.Of("weapon_ak47").Hits[0] / Real(items[items.Find("name", "weapon_ak47"), "dtime"]);
        foreach (var (name, strength) in strengths)
        {
            int item = items.Find("name", name);
            items[item, "showParam"] = Num(Math.Round(rifle * Real(items[item, "dtime"]) / strength.Hits[0], 2));
            items[item, "weaponParams"] = Bars(name, items[item, "weaponParams"].Split(';')[0], Real(items[item, "dtime"]));
        }
        foreach (int second in items.Keys.Where(item => items[item, "showtype"] == $"{ItemTypeConstVal.SUB_WEAPON}"))
        {
            string[] bars = items[second, "weaponParams"].Split(';');
            bars[1] = $"{Math.Round(SecondsForAFullBar * 100 / Real(items[second, "dtime"]))}";
            items[second, "weaponParams"] = string.Join(';', bars);
        }
        items.Save(folder);
    }

    /// <summary>The values of the bars in the arsenal. Most guns fire quickly and far, so the square root and the square make their differences more visible.</summary>
    static string Bars(string gun, string power, double interval)
    {
        double range = Vornic.Weapon.MainGun.Find(gun)!.AtkRange;
        return $"{power};{Math.Round(100 * Math.Sqrt(ShortestInterval / interval))};{Math.Round(100 * Math.Pow(range / LongestRange, 2))}";
    }

    static double Attack(IReadOnlyList<double> bySteps, int level)
    {
        int[] levels = MiddleLevels[^bySteps.Count..];
        int below = Array.FindLastIndex(levels, middle => middle <= level);
        if (below < 0 || below == levels.Length - 1)
            return bySteps[Math.Max(below, 0)];
        double way = (level - levels[below]) / (double)(levels[below + 1] - levels[below]);
        return bySteps[below] * Math.Pow(bySteps[below + 1] / bySteps[below], way);
    }
}
