namespace Vornic.Content;

/// <summary>Survivors in the camp.</summary>
static class CampBodies
{
    /// <summary>The survivors' size in the camp: larger than in a fight, because the whole camp has to fit on the screen.</summary>
    public const float Size = 1.68f;

    /// <summary>An animation with its weight in a random draw, its duration in seconds and its speed in units per second.</summary>
    record Pastime(string Clip, int Weight, int Seconds, int Speed = 0);

    // csharpier-ignore-start
    static readonly Pastime[]
        Neighbour = [new("idle", 3, 4), new("stroll", 5, 5, 1), new("walk", 2, 3, 2), new("look", 2, 4), new("stretch", 1, 3), new("greet", 1, 2)],
        Child     = [new("idle", 2, 2), new("run", 5, 3, 3), new("walk", 2, 3, 2), new("dance", 1, 5), new("greet", 1, 2)],
        Builder   = [new("idle", 2, 3), new("work", 5, 6), new("stroll", 3, 3, 1), new("stretch", 1, 3)],
        AtPost    = [new("idle", 5, 4), new("look", 2, 4), new("greet", 1, 2)];
    // csharpier-ignore-end

    [Registers]
    static void Register()
    {
        foreach (string id in Survivors.All)
            Templates.Register("Prefabs/Campsite/NpcCamp/" + id, () => Body(id));
    }

    static Node Body(string id)
    {
        var root = new Node(id) { Tag = GameConstVal.NPCTag, LocalAngles = new(0, 0, 180) };
        root.Add<Body>();
        root.Add<CircleCollider>(c => c.Radius = .55f);
        var turning = new Node("Turning", root);
        turning.Add<SmoothRotation>();
        Survivors.Figure(turning, id, Size).Add<CampTaskModeTools>();

        float height = 1.7f * Size * Survivors.Stature(id);
        new Node("TaskNode", root) { LocalPosition = new(0, 0, -height - .2f) };
        new Node("SitNode", root) { LocalPosition = new(0, 0, -height * .75f - .2f) };
        new Node(id, root) { LocalPosition = new(0, 0, -height / 2), Tag = GameConstVal.NPCTag }.Add<TapBall>(ball => ball.Radius = 1.6f);

        var pastimes = id switch
        {
            "Npc_boy" => Child,
            "Npc_worker" or "Npc_worker01" => Builder,
            "Npc_oldwoman" or "Npc_drstrange" or "Npc_recycle" or "Npc_cook" => AtPost,
            _ => Neighbour,
        };
        NpcBehavior body = pastimes == Builder ? root.Add<WorkerNpcBehaviro>() : root.Add<NpcBehavior>();
        body.AnimName = [.. pastimes.Select(p => p.Clip)];
        body.AnimRate = [.. pastimes.Select(p => p.Weight)];
        body.AnimTime = [.. pastimes.Select(p => p.Seconds)];
        body.AnimSpeed = [.. pastimes.Select(p => p.Speed)];
        return root;
    }
}
