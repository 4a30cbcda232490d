namespace Vornic.Tools;

// The columns of Pass.csv that follow from a stage's place on the curve.
public static partial class Balance
{
    const int NormalLine = 100000;

    /// <summary>The stages up to here are tuned one by one.</summary>
    const int TunedByHand = 10;

    const int MaterialDrop = 600101;
    const string MaterialCounts = "90001;3;90002;3;90003;2;90004;2;90005;3;90006;1";

    static void WriteStages(string from)
    {
        var stages = new Sheet(from, "Pass");
        for (int place = TunedByHand + 1; place <= Curve.Stages; place++)
        {
            var curve = new Curve(place);
            stages.Set(
                NormalLine + place,
                ("hpParam", Num(Round(curve.EliteHealth))),
                ("hpParam1", Num(Round(curve.CommonHealth))),
                ("hpParam2", Num(Round(curve.BossHealth))),
                ("goldParam", Num(Round(curve.Gold / Curve.Coins))),
                ("coinNum", Num(Curve.Coins)),
                ("levelEXP", Num(curve.Experience)),
                ("sourceParam", $"{MaterialDrop};4"),
                ("sourceParam1", MaterialCounts),
                ("stepUpFallParam", StepChips(curve)),
                ("stepUpFallTimes", "4"),
                ("garbageFallTimes", curve.Chapter >= 4 ? "1" : "0")
            );
        }
        stages.Save(folder);
    }

    /// <summary>The two colours that the gun's next step takes.</summary>
    static string StepChips(Curve curve)
    {
        int step = Math.Clamp(curve.GunStep, 1, 4);
        return $"{GreenChip + step - 1};7000;{GreenChip + step};3001";
    }
}
