namespace Vornic.Engine;

// Where a node stands. World values are worked out when asked for and kept until something above moves.
public sealed partial class Node
{
    Vector3 localPosition,
        localScale = Vector3.One,
        worldScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity,
        worldRotation = Quaternion.Identity;
    Matrix4x4 matrix = Matrix4x4.Identity;
    bool fresh;

    /// <summary>Differs from what it was when the place was last read, once the node or anything above it has moved, turned or been scaled.</summary>
    public int Moves { get; private set; }

    public Vector3 LocalPosition
    {
        get
        {
            Area?.Settle();
            return localPosition;
        }
        set
        {
            Area?.Settle();
            if (localPosition == value)
                return;
            localPosition = value;
            MarkMoved();
            Area?.NodeMoved();
        }
    }

    // The layout sets the place without asking itself back.
    internal void PlaceByLayout(Vector3 place)
    {
        if (localPosition != place)
        {
            localPosition = place;
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation != value)
            {
                localRotation = value;
                MarkMoved();
            }
        }
    }
    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale != value)
            {
                localScale = value;
                MarkMoved();
            }
        }
    }

    /// <summary>Degrees, turned about z, then x, then y, each read back in [0, 360).</summary>
    public Vector3 LocalAngles
    {
        get => Turn.Angles(localRotation);
        set => LocalRotation = Turn.FromAngles(value);
    }

    public Vector3 Position
    {
        get
        {
            Refresh();
            return matrix.Translation;
        }
        set => LocalPosition = parent == null ? value : parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            Refresh();
            return worldRotation;
        }
        set => LocalRotation = parent == null ? value : Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value);
    }

    public Vector3 Angles
    {
        get => Turn.Angles(Rotation);
        set => Rotation = Turn.FromAngles(value);
    }
    public Vector3 WorldScale
    {
        get
        {
            Refresh();
            return worldScale;
        }
    }

    /// <summary>From the node's own space to the world.</summary>
    public Matrix4x4 Matrix
    {
        get
        {
            Refresh();
            return matrix;
        }
    }

    /// <summary>The node's own x axis in the world. Set to a direction on the plane it turns about z only.</summary>
    public Vector3 Right
    {
        get => Vector3.Transform(Vector3.UnitX, Rotation);
        set => Rotation = Turn.Aim(Vector3.UnitX, value, Rotation);
    }
    public Vector3 Up
    {
        get => Vector3.Transform(Vector3.UnitY, Rotation);
        set => Rotation = Turn.Aim(Vector3.UnitY, value, Rotation);
    }
    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, Rotation);
        set => Rotation = Turn.Aim(Vector3.UnitZ, value, Rotation);
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, Matrix);

    public Vector3 ToLocal(Vector3 world) => Matrix4x4.Invert(Matrix, out var back) ? Vector3.Transform(world, back) : Vector3.Zero;

    /// <summary>Moves along the node's own axes, or along the world's.</summary>
    public void Move(Vector3 by, bool ownAxes = true) => Position += ownAxes ? Vector3.Transform(by, Rotation) : by;

    /// <summary>Turns by degrees about the node's own axes, or about the world's.</summary>
    public void Rotate(Vector3 degrees, bool ownAxes = true)
    {
        var turn = Turn.FromAngles(degrees);
        Rotation = Quaternion.Normalize(ownAxes ? Rotation * turn : turn * Rotation);
    }

    internal void MarkMoved()
    {
        if (!fresh)
            return; // then nothing below is fresh either
        fresh = false;
        Moves++;
        ShapesChanged();
        foreach (var child in children)
            child.MarkMoved();
    }

    void Refresh()
    {
        if (fresh)
            return;
        Area?.Settle();
        var own = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation) * Matrix4x4.CreateTranslation(localPosition);
        if (parent == null)
        {
            matrix = own;
            worldRotation = localRotation;
            worldScale = localScale;
        }
        else
        {
            parent.Refresh();
            matrix = own * parent.matrix;
            worldRotation = parent.worldRotation * localRotation;
            worldScale = parent.worldScale * localScale;
        }
        fresh = true;
    }
}
