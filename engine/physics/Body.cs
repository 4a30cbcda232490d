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
                ReattachColliders();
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
            IsDrivenByPath = false;
        }
    }

    /// <summary>Degrees a second.</summary>
    [NotCopied]
    public float AngularVelocity { get; set; }
    public float Mass { get; set; } = 1;
    public float Drag { get; set; }
    public float AngularDrag { get; set; } = .05f;
    public bool FixedRotation { get; set; } = true;
    public bool FixedPosition { get; set; }

    /// <summary>Its colliders that are switched on.</summary>
    internal readonly List<Collider> Colliders = [];
    internal readonly SolverBody SolverBody = new();
    internal bool IsSimulating => IsOn && simulated;

    /// <summary>Its velocity comes from a path and from nobody since.</summary>
    internal bool IsDrivenByPath { get; private set; }

    internal void DriveByPath(Vector2 along)
    {
        velocity = along;
        IsDrivenByPath = true;
    }

    /// <summary>What drag and others have left of its velocity.</summary>
    internal void SetSolvedVelocity(Vector2 left) => velocity = left;

    private protected override void SwitchedOn()
    {
        Physics.Add(this);
        ReattachColliders();
    }

    private protected override void SwitchedOff()
    {
        Physics.Remove(this);
        ReattachColliders();
    }

    // The colliders below begin anew: with this body, or with the next one above.
    void ReattachColliders()
    {
        if (Node != null)
            ReattachColliders(Node);
    }

    static void ReattachColliders(Node node)
    {
        for (var c = node.FirstCollider; c != null; c = c.NextOnNode)
            c.Reattach();
        foreach (var child in node.AllChildren)
            ReattachColliders(child);
    }
}
