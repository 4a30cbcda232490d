namespace Vornic.Tools;

// Which weapons elites drop for a short time, in which stages, and how many weapon chips one pickup has.
public static partial class Balance
{
    /// <summary>Where these rows begin in Drop.csv: one for each borrowed weapon, and one for each chapter.</summary>
    const int LoanDrops = 300200,
        ChipDrops = 600200;
    const int ChipFinds = 2;

    /// <summary>The last chapter in which pickups grow. Beyond the normal line a player fights many times at each place of the curve.</summary>
    const int LastChipChapter = Curve.Stages / Curve.ChapterLength;

    /// <summary>The chance that an elite leaves a weapon, in parts of 10,000. The rows themselves have the smallest possible rate, which the stages multiply.</summary>
    const int LoanChance = 3000;

    /// <summary>The drop of elites, which marks those that may leave a weapon.</summary>
    const string EliteDrop = "300102";

    /// <summary>The stages in which each weapon can be borrowed, a little before a player can own it. The pickup's power is made for them.</summary>
    public static readonly (GameProp Pickup, int First, int Last)[] Loans =
    [
        (GameProp.FireCrossbowGunProp, 7, 8),
        (GameProp.ScatterProp, 9, 11),
        (GameProp.EleCrossbowGunProp, 12, 13),
        (GameProp.IcecrossbowGunProp, 13, 14),
        (GameProp.BounceGunProp, 14, 16),
        (GameProp.BoomcrossbowProp, 17, 18),
        (GameProp.FireGunProp, 18, 19), // not to chapter 4's boss: right beside him it hurts three times as much, and he fell in 16 seconds
        (GameProp.ManiacProp, 22, 22),
        (GameProp.LaserProp, 23, 24),
        (GameProp.RobotProp, 25, 29),
        (GameProp.AwpProp, 28, 30),
        (GameProp.ElecGunProp, 31, 34),
        (GameProp.RPGProp, 35, 36),
        (GameProp.LaserXProp, 37, 38),
        (GameProp.MineProp, 15, 17),
    ];

    static void WriteDrops(string from)
    {
        TableFile drops = new(from, "Drop"),
            monsters = new(from, "Monster");
        for (int i = 0; i < Loans.Length; i++)
            drops.Set(LoanDrops + 1 + i, ("prop", $"{Loans[i].Pickup}"), ("rate", "1"));
        for (int chapter = 1; chapter <= LastChipChapter; chapter++)
        {
            int chips = (int)Math.Ceiling(new Curve(chapter * Curve.ChapterLength - 2).WeaponChips / ChipFinds);
            drops.Set(ChipDrops + chapter, ("prop", $"WeaponChipProp;{chips};{2 * chips}"), ("rate", "8000;2001"));
        }
        foreach (int kind in monsters.Keys.Where(kind => monsters[kind, "dropId"].EndsWith(EliteDrop)))
            monsters[kind, "dropId"] = string.Join(';', [.. Enumerable.Range(LoanDrops + 1, Loans.Length), EliteDrop]);
        drops.Save(folder);
        monsters.Save(folder);
    }

    /// <summary>Keeps the stage's other drops, which people have written.</summary>
    static (string, string)[] Lent(int place, TableFile stages)
    {
        var own = stages[NormalLine + place, "dropID"]
            .Split(';', StringSplitOptions.RemoveEmptyEntries)
            .Zip(stages[NormalLine + place, "dropRate"].Split(';'))
            .Where(drop => Int(drop.First) / 100 != LoanDrops / 100);
        var loans = Enumerable.Range(0, Loans.Length).Where(i => place >= Loans[i].First && place <= Loans[i].Last);
        var all = own.Concat(loans.Select(i => (First: $"{LoanDrops + 1 + i}", Second: $"{LoanChance}"))).ToList();
        return [("dropID", string.Join(';', all.Select(drop => drop.First))), ("dropRate", string.Join(';', all.Select(drop => drop.Second)))];
    }

    /// <summary>
    /// Names in each stage the weapons that it doesn't lend, with no chance. Without that their rows' own rate counts, and one fight in a hundred has a weapon that is far too strong for it.
    /// </summary>
    static void LendNothingElse(TableFile stages)
    {
        foreach (int stage in stages.Keys)
        {
            string[] Cell(string column) => stages[stage, column].Split(';', StringSplitOptions.RemoveEmptyEntries);
            string[] named = Cell("dropID"),
                others = [.. Enumerable.Range(LoanDrops + 1, Loans.Length).Select(drop => $"{drop}").Except(named)];
            stages.Set(
                stage,
                ("dropID", string.Join(';', named.Concat(others))),
                ("dropRate", string.Join(';', Cell("dropRate").Concat(others.Select(_ => "0"))))
            );
        }
    }
}
