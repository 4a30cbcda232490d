namespace Vornic.Engine;

public enum BodyKind
{
    Static,
    Kinematic,
    Dynamic,
}

/// <summary>Makes the colliders on its node and below it (up to the next body) move as one on the plane.</summary>
public sealed class Body : Component
{
    bool simulated = true;
    Vector2 velocity;

    public BodyKind Kind { get; set; } = BodyKind.Dynamic;

    /// <summary>Off: stands still, and its colliders touch nothing.</summary>
    public bool Simulated
    {
        get => simulated;
        set
        {
            if (simulated != value)
            {
                simulated = value;
                Renew();
            }
        }
    }

    [NotCopied]
    public Vector2 Velocity
    {
        get => velocity;
        set
        {
            velocity = value;
            Led = false;
        }
    }

    /// <summary>Degrees a second.</summary>
    [NotCopied]
    public float Spin { get; set; }
    public float Mass { get; set; } = 1;
    public float Drag { get; set; }
    public float SpinDrag { get; set; } = .05f;
    public bool FixedTurn { get; set; } = true;
    public bool FixedPlace { get; set; }

    /// <summary>Its colliders that are switched on.</summary>
    internal readonly List<Collider> Colliders = [];
    internal readonly Solid Solid = new();
    internal bool Works => IsOn && simulated;

    /// <summary>Its velocity comes from a path and from nobody since.</summary>
    internal bool Led { get; private set; }

    internal void Lead(Vector2 along)
    {
        velocity = along;
        Led = true;
    }

    /// <summary>What drag and others have left of its velocity.</summary>
    internal void Settle(Vector2 left) => velocity = left;

    private protected override void SwitchedOn()
    {
        Physics.Add(this);
        Renew();
    }

    private protected override void SwitchedOff()
    {
        Physics.Remove(this);
        Renew();
    }

    // The colliders below begin anew: with this body, or with the next one above.
    void Renew()
    {
        if (Node != null)
            Renew(Node);
    }

    static void Renew(Node node)
    {
        for (var c = node.FirstCollider; c != null; c = c.NextOnNode)
            c.Renew();
        foreach (var child in node.Below)
            Renew(child);
    }
}
