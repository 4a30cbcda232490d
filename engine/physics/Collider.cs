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
            Change();
        }
    }
    public Vector2 Offset
    {
        get => offset;
        set
        {
            offset = value;
            Change();
        }
    }
    public Body? Body => Node.GetAbove<Body>();
    public string Tag => Node.Tag;
    public int Layer => Node.Layer;

    internal Collider? NextOnNode;
    internal long Id;

    /// <summary>Grows with every time that it is switched on: what it touched before is then touched anew.</summary>
    internal int Life;
    internal Body? Owner;
    internal Outline Outline;
    internal CellRange Cells;
    internal int Seen;
    internal bool Changed,
        Sought;
    internal Solid? Standing;
    internal nkast.Aether.Physics2D.Dynamics.Fixture? Fixture,
        LastFixture;

    /// <summary>Part of the plane: switched on, its body too, and of some size.</summary>
    internal bool Touches => IsOn && !Outline.Empty && (Owner == null || Owner.Works);

    /// <summary>Something on its node wants to be told of contacts.</summary>
    internal bool Listens => (Node.Calls & Contacts.Heard) != 0;

    /// <summary>The shape in the world, worked out from the node.</summary>
    internal abstract void Trace();

    /// <summary>To be worked out again before anybody asks.</summary>
    internal void Change()
    {
        if (!Changed && Life > 0)
            Physics.Note(this);
    }

    internal void Renew()
    {
        Life++;
        Change();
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
            Change();
        }
    }

    internal override void Trace()
    {
        var scale = Node.WorldScale;
        float x = MathF.Abs(scale.X),
            y = MathF.Abs(scale.Y);
        Outline.SetCircle(Node.OnPlane(Offset), x == 0 || y == 0 ? 0 : radius * MathF.Max(x, y));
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
            Change();
        }
    }

    internal override void Trace()
    {
        var half = size / 2;
        Span<Vector2> corners =
        [
            Node.OnPlane(Offset - half),
            Node.OnPlane(Offset + new Vector2(half.X, -half.Y)),
            Node.OnPlane(Offset + half),
            Node.OnPlane(Offset + new Vector2(-half.X, half.Y)),
        ];
        Outline.SetCorners(corners);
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
            Change();
        }
    }

    internal override void Trace()
    {
        Span<Vector2> corners = stackalloc Vector2[points.Length];
        for (int i = 0; i < corners.Length; i++)
            corners[i] = Node.OnPlane(Offset + points[i]);
        Outline.SetCorners(corners);
    }
}
