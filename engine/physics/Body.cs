namespace Vornic.Engine;

public enum BodyKind
{
    Static,
    Kinematic,
    Dynamic,
}

/// <summary>A rigid body on the ground plane. All colliders on its node and below belong to it, except those on or below a node with another body.</summary>
public sealed class Body : Component
{
    bool simulated = true;
    Vector2 velocity;

    public BodyKind Kind { get; set; } = BodyKind.Dynamic;

    /// <summary>Whether the body takes part in physics. If not, it stands still and its colliders touch nothing.</summary>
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

    /// <summary>How fast the body turns, in degrees per second.</summary>
    [NotCopied]
    public float AngularVelocity { get; set; }
    public float Mass { get; set; } = 1;
    public float Drag { get; set; }
    public float AngularDrag { get; set; } = .05f;
    public bool FixedRotation { get; set; } = true;
    public bool FixedPosition { get; set; }

    /// <summary>The body's enabled colliders.</summary>
    internal readonly List<Collider> Colliders = [];
    internal readonly SolverLink SolverLink = new();
    internal bool IsSimulating => IsEnabledInScene && simulated;

    /// <summary>Whether the body's velocity was last set by a <see cref="PathFollower"/>.</summary>
    internal bool IsDrivenByPath { get; private set; }

    /// <summary>Sets the velocity with which a <see cref="PathFollower"/> moves the body.</summary>
    internal void SetPathVelocity(Vector2 wanted)
    {
        velocity = wanted;
        IsDrivenByPath = true;
    }

    /// <summary>Sets the velocity that the body has after a physics step, as changed by drag and collisions.</summary>
    internal void SetSolvedVelocity(Vector2 solved) => velocity = solved;

    private protected override void BeforeEnable()
    {
        Physics.Add(this);
        ReattachColliders();
    }

    private protected override void BeforeDisable()
    {
        Physics.Remove(this);
        ReattachColliders();
    }

    // Makes the colliders on this node and below it find their nearest body again. Their contacts end, and begin again where they still touch something.
    void ReattachColliders()
    {
        if (Node != null)
            ReattachColliders(Node);
    }

    static void ReattachColliders(Node node)
    {
        for (var c = node.FirstCollider; c != null; c = c.NextColliderOnNode)
            c.Reattach();
        foreach (var child in node.ChildrenIncludingDestroyed)
            ReattachColliders(child);
    }
}
