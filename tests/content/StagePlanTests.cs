using Vornic.Data;

namespace Vornic.Tests;

public class StagePlanTests
{
    static readonly Tables tables = new(TemplateHelper.Folder);

    static Dictionary<string, string>[] Plan()
    {
        string[][] lines = [.. File.ReadLines(Path.Combine(AppContext.BaseDirectory, "maps", "Objectives.csv")).Select(line => line.Split(','))];
        return [.. lines.Skip(1).Select(cells => lines[0].Zip(cells).ToDictionary(pair => pair.First, pair => pair.Second))];
    }

    static int[] Ints(string cell) => [.. cell.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

    public static TheoryData<int> Stages => [.. new Tables(TemplateHelper.Folder).Get<Pass>().items.Where(stage => stage.passType == 1).Select(stage => stage.id)];

    /// <summary>A wave that never starts, or too few monsters to hunt, would keep a stage from ever ending.</summary>
    [Theory, MemberData(nameof(Stages))]
    public void EveryObjectiveCanBeReached(int stage)
    {
        var objectives = Plan().Where(row => row["stage"] == stage.ToString()).ToList();
        Assert.NotEmpty(objectives);
        var waveIds = tables.Get<Pass>().Get(stage)!.waveID;
        WaveItem[] waves = [.. waveIds.Select(id => tables.Get<Data.Wave>().Get(id)!)];

        foreach (var wave in waves)
            Assert.True(wave.trigMode switch
            {
                [1, _] => true,
                [2, var before] => before != wave.id && waveIds.Contains(before),
                [5, var objective] => objectives.Any(row => row["m_Index"] == objective.ToString()),
                _ => false,
            }, $"wave {wave.id} never starts");

        foreach (var row in objectives)
        {
            Assert.Subset(waveIds.ToHashSet(), Ints(row["m_Waves"]).ToHashSet());
            Assert.All(Ints(row["m_NewPlotId"]), id => Assert.NotNull(tables.Get<Dialogue>().Get(id)));
            Assert.All([.. Ints(row["m_TargetTipsId"]), .. Ints(row["m_PlotTipsId"]).Where(id => id > 0), .. Ints(row["m_ContinuePlotTipsId"])],
                id => Assert.NotNull(tables.Get<Tips>().Get(id)));

            int[] hunted = [.. Ints(row["m_MonsterIds"]), .. Ints(row["m_AppointMonsterId"])];
            if (hunted.Length == 0) continue;
            int there = waves.Where(wave => wave.trigMode is [5, var index] && index.ToString() == row["m_Index"])
                .Sum(wave => wave.enemyID.Zip(wave.enemyNum).Where(pair => hunted.Contains(pair.First)).Sum(pair => pair.Second));
            Assert.True(there >= Ints(row["m_KillCount"]).Append(1).First(), $"only {there} to hunt");
        }
    }
}
