namespace Vornic.Content;

/// <summary>A stage: a map at some hour, with its starts, its objectives, and all else that only this stage has there.</summary>
sealed class StageBuilder : Site
{
    readonly Node start,
        objectives;
    bool hasStart;

    public StageBuilder(Map map, TimeOfDay hour)
        : this(new MapBuilder(map, HardLine.Hour(hour))) => Ambience.Add(Node, map.Theme.Ambience);

    StageBuilder(MapBuilder map)
        : base(map.Root, map) => (start, objectives) = (new("BornPos", Node), new("TaskNode", Node));

    /// <summary>Where the hero may start. The first place also takes back strays.</summary>
    public void Start(float x, float y)
    {
        if (hasStart)
            new Node("BornPos", start) { LocalPosition = new Vector3(x, y, 0) - start.LocalPosition };
        else
            start.LocalPosition = new(x, y, 0);
        hasStart = true;
    }

    /// <summary>An objective; what is placed on the answer becomes its child.</summary>
    /// <param name="index">Its place in the order, and what waves call it by.</param>
    /// <param name="line">The texts of its line on the display.</param>
    /// <param name="radio">What is said over the fight, by the positions that its kind knows; 0 is silence.</param>
    public Site Objective<T>(int index, int[]? line = null, int[]? radio = null, float seconds = 0, Action<T>? set = null)
        where T : BaseTaskMode, new()
    {
        var objective = new Node(typeof(T).Name, objectives).Add<T>();
        (objective.m_Index, objective.m_TargetTipsId, objective.m_PlotTipsId, objective.m_CountDownTime) = (index, [.. line ?? []], [.. radio ?? []], seconds);
        set?.Invoke(objective);
        return new(objective.Node, Map);
    }

    /// <summary>The fight waits for a row of Dialogue.csv.</summary>
    public Site Dialogue(int index, int dialogue) => Objective<PlotMode>(index, set: plot => plot.m_NewPlotId = dialogue);

    /// <summary>A wave whose nodeID is "S" and this number comes from here.</summary>
    public void SpawnPoint(int number, float x, float y) => Group($"S{number}", x, y);

    /// <summary>A wave whose nodeID is "A" and this number comes from anywhere in this square, whose sides run along the plane's axes, not the screen's.</summary>
    public void SpawnArea(int number, float x, float y, float side) => Group($"A{number}", x, y).Node.LocalScale = new(side, side, 1);

    /// <summary>Monsters come out of these by turns, each behind something that hides where he began: a wave names all of them, from "A1" on.</summary>
    public void Doors(params ReadOnlySpan<(float X, float Y)> places)
    {
        for (int i = 0; i < places.Length; i++)
            SpawnArea(i + 1, places[i].X, places[i].Y, 1);
    }

    public Node Finish()
    {
        Map.CloseGaps(new(start.LocalPosition.X, start.LocalPosition.Y));
        foreach (var thing in Node.GetAll<Component>(hidden: true))
            if (IsWalkedTo(thing) && Node.ToLocal(thing.Node.Position).AsVector2() is var at && !Map.IsOpen(at))
                throw new InvalidDataException(FormattableString.Invariant($"Nobody can get to '{thing.Node.Name}' at ({at.X:0.#}, {at.Y:0.#})"));
        return Node;

        static bool IsWalkedTo(Component thing) =>
            thing is BaseProp or PortalEle or ElementCtrl or BaseActiveRange || thing is TriggerEvent && thing.Get<CircleCollider>() != null;
    }
}
