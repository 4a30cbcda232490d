/*
 * Checks the shipped stages as data, without running a fight. Each test takes rows of the stage
 * table, finds the map that the row names as its collider, and compares the components in the map
 * with the tables. The first two run once for each stage of passType 1; the last goes through the
 * whole table in one test.
 */
using Vornic.Content;
using Vornic.Data;

namespace Vornic.Tests;

public class StagePlanTests
{
    /// <summary>
    /// Read once and shared by the tests, which only read from it.
    /// </summary>
    static readonly Tables tables = new(TemplateHelper.Folder);

    public static TheoryData<int> Stages => [.. tables.Get<Pass>().items.Where(stage => stage.passType == 1).Select(stage => stage.id)];

    /// <summary>A wave that never starts, or too few monsters to hunt, would keep a stage from ever ending.</summary>
    [Theory, MemberData(nameof(Stages))]
    public void EveryObjectiveCanBeReached(int id)
    {
        GameContent.Register();
        var stage = tables.Get<Pass>().Get(id)!;
        var map = Templates.Find(stage.collider)!;
        var objectives = map.GetAll<BaseTaskMode>();
        Assert.NotEmpty(objectives);
        WaveItem[] waves = [.. stage.waveID.Select(wave => tables.Get<Data.Wave>().Get(wave)!)];

        // The first number of trigMode says what starts the wave, and the others what must exist
        // for it. So 3;12;2 needs two rings for the prop 12, and 5;20 needs an objective with the
        // index 20. A list of another length or an unknown kind fails.
        foreach (var wave in waves)
            Assert.True(
                wave.trigMode switch
                {
                    [1, _] => true,
                    [2, var before] => before != wave.id && stage.waveID.Contains(before),
                    [3, var prop, var count] => map.GetAll<BaseActiveRange>().Count(ring => ring.m_PropId == prop) >= count,
                    [4, var zone] => map.GetAll<TriggerEvent>(includeInactive: true).Any(one => one.m_TriggerId == zone),
                    [5 or 6, var index] => objectives.Any(one => one.m_Index == index),
                    [7, var index] => objectives.Any(one => one.m_Index == index && one is RetreatAMode or ActiveTurretMode),
                    _ => false,
                },
                $"wave {wave.id} never starts"
            );

        foreach (var objective in objectives)
        {
            var clearing = objective as ClearWavesMode;
            // The superset comes first. An objective that doesn't clear waves gives an empty set,
            // which passes.
            Assert.Subset(stage.waveID.ToHashSet(), clearing?.m_Waves.ToHashSet() ?? []);
            if (objective is PlotMode plot and not CameraMoveMode)
                Assert.NotNull(tables.Get<Dialogue>().Get(plot.m_NewPlotId));
            List<int> texts = [.. objective.m_TargetTipsId, .. objective.m_PlotTipsId, .. (objective as KillMonstersMode)?.m_ContinuePlotTipsId ?? []];
            // Ids of zero or less stand for no text and are skipped.
            Assert.All(texts.Where(text => text > 0), text => Assert.NotNull(tables.Get<Tips>().Get(text)));

            (List<int> hunted, int needed) = objective switch
            {
                KillAppointMonsterMode hunt => (hunt.m_MonsterIds, hunt.m_KillCount),
                KillForPropMode hunt => ([hunt.m_AppointMonsterId], 1),
                _ => (new List<int>(), 0),
            };
            // Only waves that start with this very objective count. Zip pairs each kind of monster
            // with its number: with the kinds 1001 and 1002, the numbers 3 and 2, and a hunt for
            // 1002, there are 2. An objective that hunts nothing needs 0 and passes.
            int there = waves
                .Where(wave => wave.trigMode is [5, var index] && index == objective.m_Index)
                .Sum(wave => wave.enemyID.Zip(wave.enemyNum).Where(pair => hunted.Contains(pair.First)).Sum(pair => pair.Second));
            Assert.True(there >= needed, $"only {there} to hunt");
        }
    }

    /// <summary>He may die at the edge of the screen or beyond it.</summary>
    [Theory, MemberData(nameof(Stages))]
    public void TheCameraWatchesEveryBossFall(int id)
    {
        GameContent.Register();
        // Sorted by index, because the test below takes the next element for the objective that
        // follows.
        BaseTaskMode[] objectives = [.. Templates.Find(tables.Get<Pass>().Get(id)!.collider)!.GetAll<BaseTaskMode>().OrderBy(one => one.m_Index)];
        // The component is expected on the objective after the hunt, not on the hunt itself. A
        // boss hunt that comes last fails too, since there is no next element.
        for (int i = 0; i < objectives.Length; i++)
            if (
                objectives[i] is KillAppointMonsterMode hunt
                && hunt.m_MonsterIds.Any(kind => tables.Get<Data.Monster>().Get(kind)!.type == (int)Monster.MonsterType.Boss)
            )
                Assert.NotNull(objectives.ElementAtOrDefault(i + 1)?.Get<Content.AtFallenBoss>());
    }

    /// <summary>The gun fires by itself, and may light a drum while the player has to wait beside it.</summary>
    [Fact]
    public void NoDrumBlowsUpWhereAPlayerHasToWait()
    {
        // The distance is measured to the middle of the ring, but the player may stand at its
        // edge. A drum 4.4 away could be only 2.4 from him, within the blast, so 4.5 is the least.
        const float blast = 2.5f,
            ring = 2;
        GameContent.Register();
        foreach (var stage in tables.Get<Pass>().items)
        {
            // A row whose collider has no template is skipped, not reported.
            if (Templates.Find(stage.collider) is not { } map)
                continue;
            // Drums are found in two ways, as children of a RandomShowOil and by their own
            // component. Inactive ones count as well, since they may be shown later.
            var drums = map.GetAll<RandomShowOil>(includeInactive: true).SelectMany(some => some.Node.Children);
            foreach (var drum in drums.Concat(map.GetAll<OilDrum>(includeInactive: true).Select(drum => drum.Node)))
            foreach (var place in map.GetAll<HoldProp>(includeInactive: true))
                Assert.True(Vector3.Distance(drum.Position, place.Node.Position) >= blast + ring, $"{stage.id}: a drum stands beside {place.Node.Parent}");
        }
    }
}
