namespace Vornic.Engine;

public enum BodyKind { Static, Kinematic, Dynamic }

/// <summary>Makes the colliders on its node and below it (up to the next body) move as one on the plane.</summary>
public sealed class Body : Component
{
    public BodyKind Kind { get; set; } = BodyKind.Dynamic;
    /// <summary>Off: stands still, and its colliders touch nothing.</summary>
    public bool Simulated { get; set; } = true;
    [NotCopied] public Vector2 Velocity { get; set; }
    /// <summary>Degrees a second.</summary>
    [NotCopied] public float Spin { get; set; }
    public float Mass { get; set; } = 1;
    public float Drag { get; set; }
    public float SpinDrag { get; set; } = .05f;
    public bool FixedTurn { get; set; } = true;
    public bool FixedPlace { get; set; }
}

/// <summary>A shape on the plane. It belongs to the nearest body on its node or above it; without one it stands still.</summary>
public abstract class Collider : Component
{
    /// <summary>Tells of overlaps and stops nothing.</summary>
    public bool IsTrigger { get; set; }
    public Vector2 Offset { get; set; }
    public Body? Body => Node.GetAbove<Body>();
    public string Tag => Node.Tag;
    public int Layer => Node.Layer;
}

public sealed class CircleCollider : Collider { public float Radius { get; set; } = .5f; }
public sealed class BoxCollider : Collider { public Vector2 Size { get; set; } = Vector2.One; }
/// <summary>A convex outline, at most eight corners.</summary>
public sealed class PolygonCollider : Collider { public Vector2[] Points { get; set; } = []; }

public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);

public static class Physics
{
    /// <summary>Whether bodies of two layers meet. All do until told otherwise.</summary>
    public static void SetMeeting(int layerA, int layerB, bool meet) { }
    public static bool Meet(int layerA, int layerB) => true;

    /// <summary>The nearest collider that is no trigger unless asked for, on the layers of the mask (bit n stands for layer n).</summary>
    public static RayHit? Ray(Vector2 from, Vector2 direction, float length, int mask = -1, bool triggers = false) => null;
    public static void RayAll(Vector2 from, Vector2 direction, float length, int mask, List<RayHit> into, bool triggers = false) => into.Clear();
    public static void InCircle(Vector2 center, float radius, int mask, List<Collider> into, bool triggers = true) => into.Clear();

    internal static void Advance(float delta) { }
}
