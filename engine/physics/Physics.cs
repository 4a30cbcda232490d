namespace Vornic.Engine;

public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);

/// <summary>Moves bodies on the ground plane (x and y), and finds colliders there.</summary>
public static class Physics
{
    const float MaxStepSeconds = .04f;

    static readonly int[] collisionMasks = new int[32];
    static readonly List<Collider> changedColliders = [],
        nearbyColliders = [];
    static readonly List<Body> bodies = [];
    static SpatialGrid grid = new();
    static long lastColliderId;

    internal static ReadOnlySpan<Body> Bodies => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(bodies);

    static Physics()
    {
        Array.Fill(collisionMasks, -1);
        Host.Ended += Reset;
    }

    /// <summary>Sets whether colliders on these two layers collide with each other. By default all layers collide.</summary>
    public static void SetLayersCollide(int layerA, int layerB, bool collide)
    {
        SetMaskBit(layerA, layerB);
        SetMaskBit(layerB, layerA);
        RigidBodies.UpdateAllFixtureLayers();
        void SetMaskBit(int a, int b) => collisionMasks[a] = collide ? collisionMasks[a] | 1 << b : collisionMasks[a] & ~(1 << b);
    }

    public static bool LayersCollide(int layerA, int layerB) => (collisionMasks[layerA] & 1 << layerB) != 0;

    internal static int CollisionMask(int layer) => collisionMasks[layer];

    // ---- queries ----

    /// <summary>The nearest collider that a ray hits, or null. Bit n of the mask stands for layer n. If the ray starts inside a collider, the distance is 0.</summary>
    public static RayHit? RayCast(Vector2 from, Vector2 direction, float length, int layerMask = -1, bool includeTriggers = false)
    {
        RayHit? nearest = null;
        if (!PrepareRayCast(from, ref direction, ref length))
            return null;
        foreach (var c in nearbyColliders)
            if (
                Matches(c, layerMask, includeTriggers)
                && c.Shape.RayCast(from, direction, length, out float distance, out var normal)
                && !(distance >= nearest?.Distance)
            )
                nearest = new(c, from + direction * distance, normal, distance);
        return nearest;
    }

    public static void FindCollidersInCircle(Vector2 center, float radius, int layerMask, List<Collider> into, bool includeTriggers = true)
    {
        into.Clear();
        UpdateChangedColliders();
        grid.Query(center - new Vector2(radius), center + new Vector2(radius), nearbyColliders);
        foreach (var c in nearbyColliders)
            if (Matches(c, layerMask, includeTriggers) && c.Shape.IsWithin(center, radius))
                into.Add(c);
    }

    /// <summary>Finds the static colliders whose bounds touch a rectangle. Triggers are left out.</summary>
    internal static void FindStaticColliders(Vector2 low, Vector2 high, int mask, List<Collider> into)
    {
        UpdateChangedColliders();
        grid.Query(low, high, into);
        into.RemoveAll(c => !Matches(c, mask, includeTriggers: false) || c.AttachedBody is { Kind: not BodyKind.Static });
    }

    /// <summary>Normalizes the direction, limits the length, and finds the colliders near the ray. Returns false if the direction or the length is invalid.</summary>
    static bool PrepareRayCast(Vector2 from, ref Vector2 direction, ref float length)
    {
        float size = direction.Length();
        if (!(size > 1e-9f) || !(length >= 0))
            return false;
        direction /= size;
        length = MathF.Min(length, 1e5f);
        UpdateChangedColliders();
        var to = from + direction * length;
        grid.Query(Vector2.Min(from, to), Vector2.Max(from, to), nearbyColliders);
        return true;
    }

    static bool Matches(Collider c, int mask, bool includeTriggers) => (mask & 1 << c.Layer) != 0 && (includeTriggers || !c.IsTrigger) && c.CanTouch;

    /// <summary>Finds the colliders whose bounds are no farther from this one's than the gap. If this one has no contact callbacks, most others without them are skipped.</summary>
    internal static void FindNearbyColliders(Collider c, float gap, List<Collider> into) =>
        grid.Query(c.Shape.BoundsMin - new Vector2(gap), c.Shape.BoundsMax + new Vector2(gap), into, includeWithoutCallbacks: c.HasContactCallbacks);

    // ---- registration ----

    internal static void Add(Body body) => bodies.Add(body);

    internal static void Remove(Body body)
    {
        bodies.Remove(body);
        RigidBodies.Remove(body);
    }

    internal static void Add(Collider c)
    {
        if (c.Id == 0)
            c.Id = ++lastColliderId;
        c.EnableCount++;
        c.NextColliderOnNode = c.Node.FirstCollider;
        c.Node.FirstCollider = c;
        grid.Add(c);
        MarkChanged(c);
    }

    internal static void Remove(Collider c)
    {
        for (ref var at = ref c.Node.FirstCollider; at != null; at = ref at.NextColliderOnNode)
            if (at == c)
            {
                at = c.NextColliderOnNode;
                break;
            }
        c.NextColliderOnNode = null;
        c.AttachedBody?.Colliders.Remove(c);
        c.AttachedBody = null;
        RigidBodies.Remove(c);
        grid.Remove(c);
    }

    /// <summary>Notes that a collider has moved or changed, for <see cref="UpdateChangedColliders"/>.</summary>
    internal static void MarkChanged(Collider c)
    {
        if (c.HasChanged)
            return;
        c.HasChanged = true;
        changedColliders.Add(c);
    }

    /// <summary>Updates the shapes, bodies, grid cells and fixtures of all colliders that have moved or changed since the last call, and has their contacts searched again.</summary>
    internal static void UpdateChangedColliders()
    {
        for (int i = 0; i < changedColliders.Count; i++)
        {
            var c = changedColliders[i];
            c.HasChanged = false;
            if (!c.IsEnabledInScene)
                continue;
            var owner = c.Node.NearestBody;
            if (owner != c.AttachedBody)
            {
                c.AttachedBody?.Colliders.Remove(c);
                c.AttachedBody = owner;
                owner?.Colliders.Add(c);
            }
            c.UpdateShape();
            grid.UpdateCells(c);
            Contacts.QueueContactSearch(c);
            RigidBodies.UpdateFixture(c);
        }
        changedColliders.Clear();
    }

    // ---- simulation ----

    /// <summary>Simulates the physics of one frame. A long frame is divided into several equal steps.</summary>
    internal static void Advance(float delta)
    {
        int steps = Math.Max(1, (int)MathF.Ceiling(delta / MaxStepSeconds - .001f));
        Time.PhysicsStepSeconds = delta / steps;
        for (int i = 0; i < steps; i++)
        {
            UpdateChangedColliders();
            RigidBodies.Step(Time.PhysicsStepSeconds);
            UpdateChangedColliders();
            Contacts.Update();
        }
    }

    static void Reset()
    {
        Array.Fill(collisionMasks, -1);
        changedColliders.Clear();
        bodies.Clear();
        grid = new();
        lastColliderId = 0;
    }
}
