namespace Vornic.Engine;

/// <summary>A shape on the plane. It belongs to the nearest body on its node or above it; without one it stands still.</summary>
public abstract class Collider : Component
{
    bool isTrigger;
    Vector2 offset;

    /// <summary>Tells of overlaps and stops nothing.</summary>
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

    internal Collider? NextOnNode;
    internal long Id;

    /// <summary>Grows with every time that it is switched on: what it touched before is then touched anew.</summary>
    internal int EnableCount;
    internal Body? Owner;
    internal ConvexShape Shape;
    internal CellRange Cells;
    internal int LastQuery;
    internal bool Changed,
        IsQueuedForPairs;
    internal SolverBody? StaticBody;
    internal nkast.Aether.Physics2D.Dynamics.Fixture? Fixture,
        LastFixture;

    /// <summary>Part of the plane: switched on, its body too, and of some size.</summary>
    internal bool CanTouch => IsOn && !Shape.Empty && (Owner == null || Owner.IsSimulating);

    /// <summary>Something on its node wants to be told of contacts.</summary>
    internal bool HasListener => (Node.Calls & Contacts.ContactCallbacks) != 0;

    /// <summary>The shape in the world, worked out from the node.</summary>
    internal abstract void UpdateShape();

    /// <summary>To be worked out again before anybody asks.</summary>
    internal void MarkChanged()
    {
        if (!Changed && EnableCount > 0)
            Physics.MarkChanged(this);
    }

    internal void Reattach()
    {
        EnableCount++;
        MarkChanged();
    }

    private protected override void SwitchedOn() => Physics.Add(this);

    private protected override void SwitchedOff() => Physics.Remove(this);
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
        Shape.SetCircle(Node.OnPlane(Offset), x == 0 || y == 0 ? 0 : radius * MathF.Max(x, y));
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
            Node.OnPlane(Offset - half),
            Node.OnPlane(Offset + new Vector2(half.X, -half.Y)),
            Node.OnPlane(Offset + half),
            Node.OnPlane(Offset + new Vector2(-half.X, half.Y)),
        ];
        Shape.SetCorners(corners);
    }
}

/// <summary>A convex outline, at most eight corners.</summary>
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
            corners[i] = Node.OnPlane(Offset + points[i]);
        Shape.SetCorners(corners);
    }
}
