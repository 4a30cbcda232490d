namespace Vornic.Engine;

public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);

/// <summary>The plane on which bodies push each other and colliders overlap.</summary>
public static class Physics
{
    const float LongestStep = .04f;

    static readonly int[] meeting = new int[32];
    static readonly List<Collider> changed = [],
        near = [];
    static readonly List<Body> bodies = [];
    static Cells cells = new();
    static long ids;

    internal static ReadOnlySpan<Body> Bodies => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(bodies);

    static Physics() => Array.Fill(meeting, -1);

    /// <summary>Whether colliders of two layers meet. All do until told otherwise.</summary>
    public static void SetMeeting(int layerA, int layerB, bool meet)
    {
        Set(layerA, layerB);
        Set(layerB, layerA);
        Solids.LayersChanged();
        void Set(int a, int b) => meeting[a] = meet ? meeting[a] | 1 << b : meeting[a] & ~(1 << b);
    }

    public static bool Meet(int layerA, int layerB) => (meeting[layerA] & 1 << layerB) != 0;

    internal static int MaskOf(int layer) => meeting[layer];

    // ---- questions ----

    /// <summary>The nearest collider on the layers of the mask (bit n stands for layer n), triggers only when asked for. One around the start is hit at once.</summary>
    public static RayHit? Ray(Vector2 from, Vector2 direction, float length, int mask = -1, bool triggers = false)
    {
        RayHit? nearest = null;
        if (!Aim(from, ref direction, ref length))
            return null;
        foreach (var c in near)
            if (IsAsked(c, mask, triggers) && c.Outline.Ray(from, direction, length, out float distance, out var normal) && !(distance >= nearest?.Distance))
                nearest = new(c, from + direction * distance, normal, distance);
        return nearest;
    }

    public static void InCircle(Vector2 center, float radius, int mask, List<Collider> into, bool triggers = true)
    {
        into.Clear();
        Refresh();
        cells.Near(center - new Vector2(radius), center + new Vector2(radius), near);
        foreach (var c in near)
            if (IsAsked(c, mask, triggers) && c.Outline.Reaches(center, radius))
                into.Add(c);
    }

    /// <summary>The solid colliders that never move.</summary>
    internal static void Standing(Vector2 low, Vector2 high, int mask, List<Collider> into)
    {
        Refresh();
        cells.Near(low, high, into);
        into.RemoveAll(c => !IsAsked(c, mask, triggers: false) || c.Owner is { Kind: not BodyKind.Static });
    }

    static bool Aim(Vector2 from, ref Vector2 direction, ref float length)
    {
        float size = direction.Length();
        if (!(size > 1e-9f) || !(length >= 0))
            return false;
        direction /= size;
        length = MathF.Min(length, 1e5f);
        Refresh();
        var to = from + direction * length;
        cells.Near(Vector2.Min(from, to), Vector2.Max(from, to), near);
        return true;
    }

    static bool IsAsked(Collider c, int mask, bool triggers) => (mask & 1 << c.Layer) != 0 && (triggers || !c.IsTrigger) && c.Touches;

    /// <summary>Those with which it might make a pair.</summary>
    internal static void Near(Collider c, float gap, List<Collider> into) =>
        cells.Near(c.Outline.Low - new Vector2(gap), c.Outline.High + new Vector2(gap), into, deafToo: c.Listens);

    // ---- who takes part ----

    internal static void Add(Body body) => bodies.Add(body);

    internal static void Remove(Body body)
    {
        bodies.Remove(body);
        Solids.Remove(body);
    }

    internal static void Add(Collider c)
    {
        if (c.Id == 0)
            c.Id = ++ids;
        c.Life++;
        c.NextOnNode = c.Node.FirstCollider;
        c.Node.FirstCollider = c;
        cells.Add(c);
        Note(c);
    }

    internal static void Remove(Collider c)
    {
        for (ref var at = ref c.Node.FirstCollider; at != null; at = ref at.NextOnNode)
            if (at == c)
            {
                at = c.NextOnNode;
                break;
            }
        c.NextOnNode = null;
        c.Owner?.Colliders.Remove(c);
        c.Owner = null;
        Solids.Remove(c);
        cells.Remove(c);
    }

    internal static void Note(Collider c)
    {
        if (c.Changed)
            return;
        c.Changed = true;
        changed.Add(c);
    }

    /// <summary>Brings the plane up to what nodes and settings say now.</summary>
    internal static void Refresh()
    {
        for (int i = 0; i < changed.Count; i++)
        {
            var c = changed[i];
            c.Changed = false;
            if (!c.IsOn)
                continue;
            var owner = c.Node.BodyAbove;
            if (owner != c.Owner)
            {
                c.Owner?.Colliders.Remove(c);
                c.Owner = owner;
                owner?.Colliders.Add(c);
            }
            c.Trace();
            cells.Place(c);
            Contacts.Seek(c);
            Solids.Refresh(c);
        }
        changed.Clear();
    }

    // ---- the frame ----

    /// <summary>Cuts the frame into equal steps, at least one.</summary>
    internal static void Advance(float delta)
    {
        int steps = Math.Max(1, (int)MathF.Ceiling(delta / LongestStep - .001f));
        Time.Step = delta / steps;
        for (int i = 0; i < steps; i++)
        {
            Refresh();
            Solids.Step(Time.Step);
            Refresh();
            Contacts.Compare();
        }
    }

    internal static void Reset()
    {
        Array.Fill(meeting, -1);
        changed.Clear();
        bodies.Clear();
        cells = new();
        ids = 0;
        Contacts.Reset();
        Solids.Reset();
    }
}
