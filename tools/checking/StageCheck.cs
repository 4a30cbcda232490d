/*
 * Judges one stage by its table row and its map, and collects a sentence for each mistake it
 * finds. Faults builds the checker, whose constructor reads the objectives, their order and the
 * waves; the checks of the chain, the objectives, the waves and the gadgets then add to one shared
 * list. Time is measured in turns, which are positions in chain. Starts gives the first turn in
 * which a wave can begin, and objectives compare it with their own turn to see whether what they
 * wait for can still come.
 */
using Vornic.Data;
using Vornic.DataMgr;
using static Vornic.Wave.TriggerType;

namespace Vornic.Tools;

/// <summary>Finds mistakes that would make a stage impossible to win, or leave out its texts.</summary>
public sealed class StageCheck
{
    readonly List<string> faults = [];
    readonly PassItem row;
    readonly Node map;
    readonly MapParts parts;
    readonly Tables tables;
    /// <summary>
    /// The chain is sorted by m_Index and leaves out CountDownSimble, and a position in it counts
    /// as a turn. With the indices 1, 2 and 5, the objective with index 5 has turn 2.
    /// </summary>
    readonly List<BaseTaskMode> objectives,
        chain;
    readonly List<WaveItem> waves;

    public static IReadOnlyList<string> Faults(PassItem row, Node map, Tables tables)
    {
        var check = new StageCheck(row, map, tables);
        check.Chain();
        check.objectives.ForEach(check.Objective);
        check.waves.ForEach(check.Wave);
        check.Gadgets();
        return check.faults;
    }

    StageCheck(PassItem row, Node map, Tables tables)
    {
        (this.row, this.map, this.tables) = (row, map, tables);
        // MapParts keeps its result for each map node, so a map changed after its first check
        // would still be judged by the old lists.
        parts = MapParts.Of(map);
        // Without a TaskNode the list is empty, and Chain reports that. Hidden objectives are
        // included so that Objective can report them.
        objectives = map.Find("TaskNode")?.GetAll<BaseTaskMode>(includeInactive: true) ?? [];
        chain = [.. objectives.Where(objective => objective is not CountDownSimble).OrderBy(objective => objective.m_Index)];
        // Ids without a row are dropped here, so a ClearWavesMode that waits for one reports it as
        // missing.
        waves = [.. row.waveID.Select(tables.Get<Data.Wave>().Get).OfType<WaveItem>()];
    }

    void Need(bool holds, string fault)
    {
        if (!holds)
            faults.Add($"stage {row.id}: {fault}");
    }

    List<T> All<T>()
        where T : Component => parts.Get<T>();

    bool HasRing => row.passType != (int)PassType.CarPass;

    void Chain()
    {
        Need(chain.Count > 0, "it has no objective");
        Need(objectives.Count - chain.Count <= 1, "it has more than one clock of its own");
        // Starts looks an objective up by its index and takes the first match, so a wave could
        // never wait for a second one with that index.
        Need(objectives.DistinctBy(objective => objective.m_Index).Count() == objectives.Count, "two objectives have the same index");
        Need(map.Find("BornPos") != null, "it has no start");
        var zones = All<TriggerEvent>().Select(zone => zone.m_TriggerId).Where(id => id > 0).ToList();
        Need(zones.Distinct().Count() == zones.Count, "two zones have the same id");
    }

    // ---- objectives ----

    void Objective(BaseTaskMode objective)
    {
        var node = objective.Node;
        Must(node.Active, "is hidden, so it never begins");
        foreach (var (at, id) in objective.m_TargetTipsId.Index())
            Text(id, at == 0 ? Counted(objective) : []);
        // The position is taken before ids of 0 are filtered out, so in 0, 512 the text 512 still
        // counts as the second. In the first text of a KillAppointMonsterMode {0} is optional,
        // because the expected list follows the text; any other placeholder fails.
        foreach (var (at, id) in objective.m_PlotTipsId.Index().Where(line => line.Item > 0))
            Text(id, at == 0 && objective is KillAppointMonsterMode && tables.Get<Tips>().Get(id)?.txtcontent.Contains("{0}") == true ? [0] : []);
        foreach (int id in (objective as ClearWavesMode)?.m_ContinuePlotTipsId ?? [])
            Text(id);
        foreach (int dialogue in objective.Dialogues.Where(id => id > 0))
            Must(tables.Get<Dialogue>().Get(dialogue) != null, $"names the dialogue {dialogue}, which isn't there");
        Must(objective.m_TargetTipsId.Count > 0 || objective is PlotMode or BoyPlotMode or CountDownSimble, "has no text for its line");
        Must(objective.m_CountDownTime > 0 || objective is not (CountDownMode or HoldOutMode), "has no time on its clock");

        switch (objective)
        {
            case ClearWavesMode clear:
                // An empty m_Waves stands for all waves of the stage. A wave that never starts
                // passes here, because Wave reports it; one that starts in a later turn fails,
                // since that turn can't come while this objective waits.
                foreach (int id in clear.m_Waves.Count > 0 ? clear.m_Waves : [.. row.waveID])
                    if (waves.Find(wave => wave.id == id) is { } wave)
                        Must(Starts(wave) is not { } start || start <= Turn(objective), $"waits for wave {id}, which starts only after it");
                    else
                        Must(false, $"waits for wave {id}, which the stage doesn't have");
                break;
            case KillAppointMonsterMode hunt:
                Must(
                    Brought(objective, hunt.m_MonsterIds) >= hunt.m_KillCount,
                    $"needs {hunt.m_KillCount} kills, but fewer of its monsters are sure to come while it runs"
                );
                break;
            case KillForPropMode hunt:
                Must(Brought(objective, [hunt.m_AppointMonsterId]) > 0, $"needs monster {hunt.m_AppointMonsterId}, which isn't sure to come while it runs");
                Must(Templates.Exists($"Prefabs/Prop/{hunt.m_GameProp}"), $"drops {hunt.m_GameProp}, which has no template");
                break;
            case CollectMode:
                var props = node.GetAll<BaseProp>(includeInactive: true);
                Must(props.Count > 0, "has nothing to collect");
                Must(props.TrueForAll(prop => prop.Node.Active), "has a hidden pickup");
                Must(props.OfType<TimedProp>().All(prop => float.IsInfinity(prop.KeepTime)), "has a pickup that vanishes when it is left lying");
                Must(objective is not CollectOneNpcMode || props is [NpcProp], "needs exactly one survivor");
                break;
            // ActiveTurretMode and RetreatAMode are tested inside this case, so here they must
            // meet the common rules as well as their own. A missing node fails just like one in
            // the wrong state.
            case HoldOutMode holdOut:
                Must(
                    node.Find(HoldOutMode.PropName) is { Active: true } prop && prop.Get<HoldProp>() != null && prop.Get<Collider>() is { Enabled: false },
                    $"needs a '{HoldOutMode.PropName}' that is shown, with its collider off"
                );
                Hidden(HoldOutMode.EffectName);
                Hidden(holdOut.TriggerName);
                if (objective is ActiveTurretMode)
                    Hidden(ActiveTurretMode.HelicopterName);
                if (objective is not RetreatAMode)
                    break;
                Hidden(RetreatAMode.HelicopterName);
                Zone($"{RetreatAMode.HelicopterName}/{RetreatAMode.LandingZoneName}", shown: false);
                break;
            case ReachAssignedPointMode:
                Zone(ReachAssignedPointMode.ZoneName, shown: true);
                break;
            case BoyPlotMode:
                Must(HasRing, "has no place for the boy to come from");
                break;
        }
        if (objective is KillMonstersGuardCrystalMode or CountDownGuardCrystalMode)
            Must(
                node.GetBelow<CrystalCtrl>(includeInactive: true) is { Node.Active: true } group
                    && group.Node.GetBelow<BaseCrystal>(includeInactive: true) != null,
                "has nothing to guard"
            );

        void Must(bool holds, string fault) => Need(holds, $"objective {objective.m_Index} ({objective.GetType().Name}) {fault}");
        void Text(int id, params int[] places)
        {
            if (tables.Get<Tips>().Get(id) is not { } text)
                Must(false, $"names the text {id}, which isn't there");
            else if (TextPlaces.Fault(text.txtcontent, places) is { } fault)
                Must(false, $"shows the text {id}: {fault}");
        }
        void Hidden(string child) => Must(node.Find(child) is { Active: false }, $"needs a hidden '{child}'");
        void Zone(string child, bool shown) =>
            Must(
                node.Find(child) is { } zone && zone.Active == shown && zone.Get<TriggerEvent>() != null,
                $"needs a zone '{child}' that is {(shown ? "shown" : "hidden")}"
            );
    }

    /// <summary>The placeholders in the objective's text that are filled while it runs. An objective with a single target shows no count.</summary>
    static int[] Counted(BaseTaskMode objective) =>
        objective switch
        {
            KillMonstersMode or KillMonstersGuardCrystalMode => [0],
            KillAppointMonsterMode { m_KillCount: > 1 } => [1, 2],
            CollectMode when objective.Node.GetAll<BaseProp>(includeInactive: true).Count > 1 => [0, 1],
            _ => [],
        };

    int Turn(BaseTaskMode objective) => chain.IndexOf(objective);

    /// <summary>The number of monsters of these kinds that are certain to appear during the objective, and can't have been killed before.</summary>
    int Brought(BaseTaskMode objective, List<int> kinds)
    {
        // Dialogues and camera flights pause the fight, so no monster dies before the first objective of another type.
        int first = chain.Take(Turn(objective)).All(before => before is PlotMode) ? 0 : Turn(objective);
        // Waves that can start before the first counted turn are left out, as their monsters could
        // be dead already. Lists of equal length are read in pairs: ids 3, 5 with numbers 4, 2
        // give 2 for kind 5. With unequal lengths it isn't certain which kinds come, so the first
        // number counts only if all ids are wanted.
        return waves
            .Where(wave => Starts(wave) is { } start && start >= first && start <= Turn(objective))
            .Sum(wave =>
                wave.enemyNum.Length == wave.enemyID.Length ? wave.enemyID.Zip(wave.enemyNum).Where(pair => kinds.Contains(pair.First)).Sum(pair => pair.Second)
                : wave.enemyID.All(kinds.Contains) ? wave.enemyNum.FirstOrDefault()
                : 0
            );
    }

    // ---- waves ----

    /// <summary>The index of the first objective during which a wave can start. Null if it never starts.</summary>
    int? Starts(WaveItem wave, int depth = 0)
    {
        // A wave can wait for another, so the search follows the awaited waves. A line of n waves
        // goes no deeper than n - 1; a depth above their count means that they wait for each other
        // in a circle, and none can start.
        if (wave.trigMode is not [var trigger, var awaited, ..] || depth > waves.Count)
            return null;
        int turn = chain.FindIndex(objective => objective.m_Index == awaited);
        // The end of a wave gives the turn in which that wave can start, as the earliest one
        // possible. Active props are listed in pairs: after the trigger, 7, 2, 9, 1 asks for two
        // ranges with m_PropId 7 and one with 9. A zone below an objective gives that objective's
        // turn, any other zone gives 0. The end of turn 1 gives 2, but the end of the last turn
        // gives null, because nothing follows it.
        return (Vornic.Wave.TriggerType)trigger switch
        {
            TriggerByTime => 0,
            TriggerByWaveEnd when waves.Find(other => other.id == awaited) is { } before => Starts(before, depth + 1),
            TriggerByActiveProps
                when wave.trigMode.Skip(1).Chunk(2).All(pair => All<BaseActiveRange>().Count(range => range.m_PropId == pair[0]) >= pair[^1]) => 0,
            TriggerByCollider when All<TriggerEvent>().Find(zone => zone.m_TriggerId == awaited) is { } zone => zone.Node.GetAbove<BaseTaskMode>() is { } owner
                ? Turn(owner)
                : 0,
            TriggerByTaskModeBegin when turn >= 0 => turn,
            TriggerByTaskModeEnd when turn >= 0 && turn + 1 < chain.Count => turn + 1,
            TriggerByTaskModeCountDown when turn >= 0 && chain[turn] is ActiveTurretMode or RetreatAMode => turn,
            _ => null,
        };
    }

    void Wave(WaveItem wave)
    {
        Must(Starts(wave) != null, nameof(wave.trigMode), "never starts it");
        Must(HasRing || wave.BornMode > 0, nameof(wave.BornMode), "is a road, which loses its monsters without a BornMode");
        Must(
            wave.warning == 0 || wave.enemyNum.Sum() > 1 || wave.BornMode > 0,
            nameof(wave.warning),
            "announces one who may not come to a full street without a BornMode"
        );
        if (wave.nodeID is not [var first, ..] || first.Contains("RNode"))
            return;
        // Shown doesn't look below hidden nodes, so a place under one counts as 0 and fails, just
        // as two active places with the same name do.
        foreach (string place in wave.nodeID)
            Must(parts.Shown(place) == 1, nameof(wave.nodeID), $"has {parts.Shown(place)} places '{place}' instead of one");

        // Blames the row in Wave.csv, and adds the stage because the same row can be right for
        // another one.
        void Must(bool holds, string column, string fault)
        {
            if (!holds)
                faults.Add($"Wave.csv, row {wave.id}, column {column}: the stage {row.id} {fault}");
        }
    }

    // ---- gadgets ----

    void Gadgets()
    {
        // A group needs at least two members. A map without such groups passes, because TrueForAll
        // is true for an empty list.
        Need(All<PortalEleCtrol>().TrueForAll(group => group.Node.GetAll<PortalEle>(includeInactive: true).Count > 1), "a portal has no partner");
        Need(All<PylonEleCtrol>().TrueForAll(group => group.Node.GetAll<PylonEle>(includeInactive: true).Count > 1), "a pylon has no partner");
        Need(All<RandomShowOil>().TrueForAll(drums => drums.Node.Children.Count > 0), "its oil drums have no spots");
        Need(
            All<ElementCtrl>().TrueForAll(pad => pad.CheckMatEnough() && pad.Node.GetBelow<CElement>(includeInactive: true) != null),
            "a pad switches nothing"
        );
        Need(row.limitView == 0 || HasRing, "the road can't be dark");
    }
}
