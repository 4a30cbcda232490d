namespace Vornic.Content;

/// <summary>A stage: a map at a time of day, with its starting places, its objectives, and everything else that belongs only to this stage.</summary>
sealed class StageBuilder : Site
{
    readonly Node start,
        objectives;
    bool hasStart;

    public StageBuilder(Map map, TimeOfDay hour)
        : this(new MapBuilder(map, HardLine.Hour(hour))) => Ambience.Add(Node, map.Theme.Ambience);

    StageBuilder(MapBuilder map)
        : base(map.Root, map) => (start, objectives) = (new("BornPos", Node), new("TaskNode", Node));

    /// <summary>Adds a place where the hero may start. Monsters that have left the map are moved to the first one.</summary>
    public void Start(float x, float y)
    {
        if (hasStart)
            new Node("BornPos", start) { LocalPosition = new Vector3(x, y, 0) - start.LocalPosition };
        else
            start.LocalPosition = new(x, y, 0);
        hasStart = true;
    }

    /// <summary>Adds an objective. Whatever is placed on the result becomes its child.</summary>
    /// <param name="index">The objective's number, which sets the order. Waves refer to it.</param>
    /// <param name="line">The ids of the texts in the display.</param>
    /// <param name="radio">The ids of the radio messages. The kind of objective defines the meaning of each position; 0 means no message.</param>
    public Site Objective<T>(int index, int[]? line = null, int[]? radio = null, float seconds = 0, Action<T>? set = null)
        where T : BaseTaskMode, new()
    {
        var objective = new Node(typeof(T).Name, objectives).Add<T>();
        (objective.m_Index, objective.m_TargetTipsId, objective.m_PlotTipsId, objective.m_CountDownTime) = (index, [.. line ?? []], [.. radio ?? []], seconds);
        set?.Invoke(objective);
        return new(objective.Node, Map);
    }

    /// <summary>Pauses the fight for a dialogue, by its row in Dialogue.csv.</summary>
    public Site Dialogue(int index, int dialogue) => Objective<PlotMode>(index, set: plot => plot.m_NewPlotId = dialogue);

    /// <summary>Adds a spawn point. Waves refer to it by "S" and this number in the column nodeID.</summary>
    public void SpawnPoint(int number, float x, float y) => Group($"S{number}", x, y);

    /// <summary>Adds the spawn point of the stage's boss, "S1".</summary>
    public void BossPoint(float x, float y) => Group("S1", x, y).Node.Add<ClearOfHero>();

    /// <summary>
    /// Adds an area in which monsters appear at random places. Waves refer to it by "A" and this number in the column nodeID. Its sides are parallel
    /// to the x and y axes, not to the screen.
    /// </summary>
    public void SpawnArea(int number, float x, float y, float side) => Group($"A{number}", x, y).Node.LocalScale = new(side, side, 1);

    /// <summary>Adds places where monsters appear by turns, each hidden behind something. A wave lists all of them, from "A1" on.</summary>
    public void Doors(params ReadOnlySpan<(float X, float Y)> places)
    {
        for (int i = 0; i < places.Length; i++)
            SpawnArea(i + 1, places[i].X, places[i].Y, 1);
    }

    public Node Finish()
    {
        Map.FinishWalls(new(start.LocalPosition.X, start.LocalPosition.Y));
        foreach (var thing in Node.GetAll<Component>(includeInactive: true))
            if (IsWalkedTo(thing) && Node.ToLocal(thing.Node.Position).AsVector2() is var at && !Map.IsOpen(at))
                throw new InvalidDataException(FormattableString.Invariant($"Nobody can get to the {thing.GetType().Name} at ({at.X:0.#}, {at.Y:0.#})"));
        return Node;

        static bool IsWalkedTo(Component thing) =>
            thing is BaseProp or PortalEle or ElementCtrl or BaseActiveRange || thing is TriggerEvent && thing.Get<CircleCollider>() != null;
    }
}
