using System.Globalization;
using Vornic.DataMgr;

namespace Vornic.Tools;

// The columns of Pass.csv that follow from a stage's place on the curve.
public static partial class Balance
{
    const int NormalLine = 100000;

    /// <summary>The stages from which on materials drop, since the camp starts to need food, and junk piles can be searched.</summary>
    const int MaterialsFrom = 14,
        JunkFrom = 16;

    /// <summary>The last stage before a boss whom the player meets right after his gun's next step. It pays more, because without that step the fight takes three times as long.</summary>
    const int BeforeTheOrangeStep = 24;

    /// <summary>The stage whose gift is prism chips.</summary>
    const int PrismGift = 35;
    const int MaterialDrop = 600101;
    const string MaterialCounts = "90001;9;90002;15;90003;12;90004;9;90005;9;90006;3";

    /// <summary>Roads, camp defences and challenges: the share of a stage's gold that each pays, and the number of coins. The amount grows with the hero's level by itself.</summary>
    static readonly (PassType Kind, double Share, int Coins)[] Errands =
    [
        (PassType.CarPass, .5, 220),
        (PassType.CampPass, .8, 400),
        (PassType.Challenge, .3, 350),
    ];

    static void WriteStages(string from)
    {
        TableFile stages = new(from, "Pass"),
            waves = new(from, "Wave"),
            sideStories = new(from, "PassBranch");
        for (int place = 1; place <= Curve.Stages; place++)
        {
            var curve = new Curve(place);
            stages.Set(
                NormalLine + place,
                [.. Health(curve), .. Pay(curve, gold: place == BeforeTheOrangeStep ? 1.5 : 1), .. Finds(curve), .. Lent(place, stages)]
            );
        }
        // The monsters of a side story have the strength of the player's current stage. It gives less experience, or the hero would be too strong for his stages.
        foreach (int story in sideStories.Keys)
        {
            var curve = new Curve(Int(sideStories[story, "mainPassId"]));
            stages.Set(Int(sideStories[story, "passId"]), [.. Pay(curve, gold: .5, experience: .25), .. Finds(curve), ("garbageFallTimes", "0")]);
        }
        WriteChallenges(stages, waves);
        foreach (var (kind, share, coins) in Errands)
        foreach (int stage in stages.Keys.Where(stage => Int(stages[stage, "passType"]) == (int)kind))
            stages.Set(stage, ("goldParam", Factor(share * Curve.GoldAt(1) / coins)), ("coinNum", Num(coins)));
        WriteHardLine(stages, waves, new(from, "Monster"));
        LendNothingElse(stages);
        stages.Save(folder);
        waves.Save(folder);
    }

    static (string, string)[] Health(Curve curve) =>
        [("hpParam", Factor(curve.EliteHealth)), ("hpParam1", Factor(curve.CommonHealth)), ("hpParam2", Factor(curve.BossHealth))];

    static (string, string)[] Pay(Curve curve, double gold = 1, double experience = 1) =>
        [("goldParam", Factor(gold * curve.Gold / curve.Coins)), ("coinNum", Num(curve.Coins)), ("levelEXP", Num(experience * curve.Experience))];

    // Few and large: a player has time to fetch one every ten seconds.
    static (string, string)[] Finds(Curve curve) =>
        [
            ("chipParam", curve.SecondWeapon == null ? "" : $"{ChipDrops + Math.Min(curve.Chapter, LastChipChapter)};{ChipFinds}"),
            ("sourceParam", curve.Place < MaterialsFrom ? "" : $"{MaterialDrop};{(curve.Place > Curve.Stages ? 2 : 4)}"),
            ("sourceParam1", MaterialCounts),
            ("stepUpFallParam", curve.Place > Curve.Stages ? LateChips : StepChips(curve)),
            ("stepUpFallTimes", "3"),
            ("garbageFallTimes", curve.Place < JunkFrom ? "0" : "1"),
        ];

    /// <summary>
    /// The chips that drop in a stage: of the common colour of the gun's next step. The rarer colour that it also costs is the gift of the stage at which the curve expects the step, so more gold
    /// doesn't bring it sooner. Only the prism chips of the last one aren't all in the gift.
    /// </summary>
    static string StepChips(Curve curve)
    {
        int common = GreenChip + Math.Clamp(curve.GunStep - 1, 0, 3);
        return curve.GunStep == 0 ? $"{common};9000"
            : curve.Place <= PrismGift ? $"{common};10000"
            : $"{common};5000;{PrismChip};5001";
    }

    /// <summary>The chips that drop when the player's own gun has reached its last step: for the guns inserted into it and for the rest of the arsenal.</summary>
    static string LateChips => $"{BlueChip};500;{PurpleChip};2000;{OrangeChip};5000;{PrismChip};2501";

    static string Factor(double value) => Num(Round(value * 10) / 10);

    static double Real(string cell) => double.Parse(cell, CultureInfo.InvariantCulture);

    static int Int(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);
}
