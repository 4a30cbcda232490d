using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Collects what is about to hurt the hero: warning marks, lanes, shots and puddles, and when each of them hurts.</summary>
sealed class PilotMarks
{
    /// <summary>The distance that the pilot keeps from the edge of a mark, including the hero's own radius.</summary>
    const float EdgeMargin = 1,
        HeroRadius = .6f;

    /// <summary>The accuracy in seconds with which the pilot can time an attack.</summary>
    const float TimingError = .3f;
    const float Always = 1000;

    /// <summary>An area that hurts between two times: everything within a radius of a line, which may be a point and may move.</summary>
    record struct Mark(Vector2 From, Vector2 To, float Radius, float Begins, float Ends, Vector2 Velocity = default);

    readonly List<Mark> marks = [];
    readonly List<Component> found = [];

    public bool Any => marks.Count > 0;

    public void Read(List<Monster> monsters)
    {
        marks.Clear();
        found.Clear();
        General.bulletLayer.GetAll(found);
        foreach (var thing in found)
            Read(thing);
        foreach (var monster in monsters)
            if (!monster.m_IsNormalMonster && monster.InCameraView)
                Read(monster);
    }

    public void KeepOff(Node thing, float radius) => Add(thing, default, radius, 0, Always);

    /// <summary>How bad it is to be at a position after the given seconds.</summary>
    public float Cost(Vector2 place, float seconds)
    {
        float cost = 0;
        foreach (var mark in marks)
        {
            if (seconds < mark.Begins - TimingError || seconds > mark.Ends + TimingError)
                continue;
            float gap = Distance(place - mark.Velocity * seconds, mark.From, mark.To) - mark.Radius;
            cost += 5 * MathF.Max(0, EdgeMargin - gap) + (gap < HeroRadius ? 8 : 0);
        }
        return cost;
    }

    void Read(Component thing)
    {
        var node = thing.Node;
        switch (thing)
        {
            case DangerMark { SecondsLeft: > -.15f } mark:
                Add(node, default, mark.Radius, mark.SecondsLeft, mark.SecondsLeft);
                break;
            case WarningEffect arrow:
                Add(node, node.Up * arrow.Length, arrow.Width / 2 + .3f, MathF.Min(.4f, arrow.SecondsLeft), arrow.SecondsLeft);
                break;
            case MonsterMissile missile when missile.Get<CircleCollider>() is { Enabled: true } body:
                // A shot is treated as the line along which it flies next.
                var velocity =
                    (missile is DunDiBullet track ? Vector3.Normalize(track.Goal - node.Position + new Vector3(1e-4f)) : node.Right) * missile.m_Speed;
                Add(node, velocity * .15f, body.Radius * node.WorldScale.X, 0, Always, velocity);
                break;
        }
    }

    void Read(Monster monster)
    {
        if (monster is Monster2014 gasman)
            Add(monster.Node, default, gasman.m_ExplodeBullet.Get<CircleCollider>()!.Radius, 0, .3f);
        if (!monster.m_UsingSkill)
            return;
        found.Clear();
        monster.Node.GetAll(found);
        foreach (var sign in found.OfType<AttackSign>().Where(sign => sign.IsShown))
            // Shots that are fired along a lane are still flying when the lane has disappeared.
            Add(
                sign.Node,
                sign.Node.Right * sign.Length,
                sign.Radius,
                sign.Strikes - sign.Act.Seconds,
                MathF.Max(sign.Ends, sign.Strikes + .4f) - sign.Act.Seconds
            );
        // A lunge has no mark. It shows only in the monster's pose.
        if (monster.Get<AIBiteAct>() != null)
            Add(monster.Node, monster.Node.Up * 8, .6f, 0, .5f);
    }

    void Add(Node from, Vector3 stretch, float radius, float begins, float ends, Vector3 velocity = default) =>
        marks.Add(new(from.Position.AsVector2(), (from.Position + stretch).AsVector2(), radius, begins, ends, velocity.AsVector2()));

    static float Distance(Vector2 place, Vector2 from, Vector2 to)
    {
        var along = to - from;
        return Vector2.Distance(place, from + along * Math.Clamp(Vector2.Dot(place - from, along) / MathF.Max(along.LengthSquared(), 1e-6f), 0, 1));
    }
}
