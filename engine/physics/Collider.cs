namespace Vornic.Engine;

/// <summary>A collision shape on the ground plane. It belongs to the nearest body on its node or above it, and is static if there is none.</summary>
public abstract class Collider : Component
{
    bool isTrigger;
    Vector2 offset;

    /// <summary>Whether the collider is a trigger: it reports overlaps with other colliders, but doesn't block them.</summary>
    public bool IsTrigger
    {
        get => isTrigger;
        set
        {
            isTrigger = value;
            MarkChanged();
        }
    }
    public Vector2 Offset
    {
        get => offset;
        set
        {
            offset = value;
            MarkChanged();
        }
    }
    public Body? Body => Node.GetAbove<Body>();
    public string Tag => Node.Tag;
    public int Layer => Node.Layer;

    internal Collider? NextColliderOnNode;
    internal long Id;

    /// <summary>Increases when the collider is enabled or searches for its body again. Its earlier contacts then end, and begin again where it still touches something.</summary>
    internal int EnableCount;
    internal Body? AttachedBody;
    internal ConvexShape Shape;
    internal CellRange Cells;
    internal int LastQueryId;
    internal bool HasChanged,
        IsContactSearchQueued;
    internal SolverLink? StaticSolverLink; // only for a collider that belongs to no body

    // The collider's shape in the solver, and the one that was removed last, which is used again if the shape is still the same.
    internal nkast.Aether.Physics2D.Dynamics.Fixture? Fixture,
        ReusableFixture;

    /// <summary>Whether the collider can touch others: it is enabled, its shape isn't empty, and its body, if it has one, is simulated.</summary>
    internal bool CanTouch => IsEnabledInScene && !Shape.IsEmpty && (AttachedBody == null || AttachedBody.IsSimulating);

    /// <summary>Whether any component on the collider's node overrides a contact callback.</summary>
    internal bool HasContactCallbacks => (Node.OverriddenCallbacks & Contacts.ContactCallbacks) != 0;

    /// <summary>Computes <see cref="Shape"/> from the collider's settings and its node's transform.</summary>
    internal abstract void UpdateShape();

    /// <summary>Notes that the collider's shape must be computed again before the next query or physics step.</summary>
    internal void MarkChanged()
    {
        if (!HasChanged && EnableCount > 0)
            Physics.MarkChanged(this);
    }

    /// <summary>Makes the collider search for its nearest body again.</summary>
    internal void Reattach()
    {
        EnableCount++;
        MarkChanged();
    }

    private protected override void BeforeEnable() => Physics.Add(this);

    private protected override void BeforeDisable() => Physics.Remove(this);
}

public sealed class CircleCollider : Collider
{
    float radius = .5f;
    public float Radius
    {
        get => radius;
        set
        {
            radius = value;
            MarkChanged();
        }
    }

    internal override void UpdateShape()
    {
        var scale = Node.WorldScale;
        float x = MathF.Abs(scale.X),
            y = MathF.Abs(scale.Y);
        Shape.SetCircle(Node.ToGroundPlane(Offset), x == 0 || y == 0 ? 0 : radius * MathF.Max(x, y));
    }
}

public sealed class BoxCollider : Collider
{
    Vector2 size = Vector2.One;
    public Vector2 Size
    {
        get => size;
        set
        {
            size = value;
            MarkChanged();
        }
    }

    internal override void UpdateShape()
    {
        var half = size / 2;
        Span<Vector2> corners =
        [
            Node.ToGroundPlane(Offset - half),
            Node.ToGroundPlane(Offset + new Vector2(half.X, -half.Y)),
            Node.ToGroundPlane(Offset + half),
            Node.ToGroundPlane(Offset + new Vector2(-half.X, half.Y)),
        ];
        Shape.SetCorners(corners);
    }
}

/// <summary>A collider in the shape of a convex polygon with at most eight corners.</summary>
public sealed class PolygonCollider : Collider
{
    Vector2[] points = [];
    public Vector2[] Points
    {
        get => points;
        set
        {
            points = value;
            MarkChanged();
        }
    }

    internal override void UpdateShape()
    {
        Span<Vector2> corners = stackalloc Vector2[points.Length];
        for (int i = 0; i < corners.Length; i++)
            corners[i] = Node.ToGroundPlane(Offset + points[i]);
        Shape.SetCorners(corners);
    }
}
