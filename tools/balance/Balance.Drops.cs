namespace Vornic.Tools;

// What elites lend in which stages, and how many weapon chips lie together.
public static partial class Balance
{
    /// <summary>Rows of Drop.csv count from here: one for each loan, one for each chapter.</summary>
    const int LoanDrops = 300200,
        ChipDrops = 600200;
    const int ChipFinds = 3;

    /// <summary>Beyond the normal line there are many fights to a place, so the finds grow no further.</summary>
    const int LastChipChapter = Curve.Stages / Curve.ChapterLength;

    /// <summary>Of 10000. A loan's row has the least rate there is, and its stages multiply it.</summary>
    const int LoanChance = 3000;

    /// <summary>The drop that marks an elite which may leave a loan.</summary>
    const string EliteDrop = "300102";

    /// <summary>Each is met in these stages, a little before it can be owned. The power of a gun's pickup fits them.</summary>
    public static readonly (GameProp Pickup, int First, int Last)[] Loans =
    [
        (GameProp.FireCrossbowGunProp, 7, 8),
        (GameProp.ScatterProp, 9, 11),
        (GameProp.EleCrossbowGunProp, 12, 13),
        (GameProp.IcecrossbowGunProp, 13, 14),
        (GameProp.BounceGunProp, 14, 16),
        (GameProp.BoomcrossbowProp, 17, 18),
        (GameProp.FireGunProp, 19, 21),
        (GameProp.ManiacProp, 22, 22),
        (GameProp.LaserProp, 23, 26),
        (GameProp.RobotProp, 27, 29),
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
            // About every third find is left lying.
            int chips = (int)Math.Ceiling(new Curve(chapter * Curve.ChapterLength - 2).WeaponChips / ChipFinds * 1.25);
            drops.Set(ChipDrops + chapter, ("prop", $"WeaponChipProp;{chips};{2 * chips}"), ("rate", "8000;2001"));
        }
        foreach (int kind in monsters.Keys.Where(kind => monsters[kind, "dropId"].EndsWith(EliteDrop)))
            monsters[kind, "dropId"] = string.Join(';', [.. Enumerable.Range(LoanDrops + 1, Loans.Length), EliteDrop]);
        drops.Save(folder);
        monsters.Save(folder);
    }

    /// <summary>The stage's other rates are its author's, and stay.</summary>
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
}
