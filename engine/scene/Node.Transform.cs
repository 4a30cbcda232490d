namespace Vornic.Engine;

// The node's transform. Its values in world space are computed when they are read, and kept until this transform or one above it changes.
public sealed partial class Node
{
    Vector3 localPosition,
        localScale = Vector3.One,
        worldScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity,
        worldRotation = Quaternion.Identity;
    Matrix4x4 matrix = Matrix4x4.Identity;
    bool isTransformValid;

    public Vector3 LocalPosition
    {
        get
        {
            Area?.UpdateRectangle();
            return localPosition;
        }
        set
        {
            Area?.UpdateRectangle();
            if (localPosition == value)
                return;
            localPosition = value;
            InvalidateTransform();
            Area?.OnNodeMoved();
        }
    }

    // Sets the local position without telling the layout of the change, because the layout itself makes it.
    internal void SetPositionByLayout(Vector3 position)
    {
        if (localPosition != position)
        {
            localPosition = position;
            InvalidateTransform();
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
                InvalidateTransform();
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
                InvalidateTransform();
            }
        }
    }

    /// <summary>The node's rotation relative to its parent, as Euler angles in degrees. They are applied about z, then x, then y. When read, each is from 0 to 360.</summary>
    public Vector3 LocalAngles
    {
        get => Rotations.ToEuler(localRotation);
        set => LocalRotation = Rotations.FromEuler(value);
    }

    public Vector3 Position
    {
        get
        {
            UpdateTransform();
            return matrix.Translation;
        }
        set => LocalPosition = parent == null ? value : parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            UpdateTransform();
            return worldRotation;
        }
        set => LocalRotation = parent == null ? value : Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value);
    }

    /// <summary>Like <see cref="LocalAngles"/>, but relative to the world.</summary>
    public Vector3 Angles
    {
        get => Rotations.ToEuler(Rotation);
        set => Rotation = Rotations.FromEuler(value);
    }
    public Vector3 WorldScale
    {
        get
        {
            UpdateTransform();
            return worldScale;
        }
    }

    /// <summary>The transform from the node's local space to world space.</summary>
    public Matrix4x4 Matrix
    {
        get
        {
            UpdateTransform();
            return matrix;
        }
    }

    /// <summary>The direction of the node's x axis in world space. Setting it turns the node; for a direction whose z is 0, the new rotation is about the z axis only.</summary>
    public Vector3 Right
    {
        get => Vector3.Transform(Vector3.UnitX, Rotation);
        set => Rotation = Rotations.FromTo(Vector3.UnitX, value, Rotation);
    }
    public Vector3 Up
    {
        get => Vector3.Transform(Vector3.UnitY, Rotation);
        set => Rotation = Rotations.FromTo(Vector3.UnitY, value, Rotation);
    }
    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, Rotation);
        set => Rotation = Rotations.FromTo(Vector3.UnitZ, value, Rotation);
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, Matrix);

    public Vector3 ToLocal(Vector3 world) => Matrix4x4.Invert(Matrix, out var back) ? Vector3.Transform(world, back) : Vector3.Zero;

    /// <summary>Moves the node by a distance along its own axes, or along the world's.</summary>
    public void Move(Vector3 distance, bool ownAxes = true) => Position += ownAxes ? Vector3.Transform(distance, Rotation) : distance;

    /// <summary>Turns the node by degrees about its own axes, or about the world's.</summary>
    public void Rotate(Vector3 degrees, bool ownAxes = true)
    {
        var turn = Rotations.FromEuler(degrees);
        Rotation = Quaternion.Normalize(ownAxes ? Rotation * turn : turn * Rotation);
    }

    internal void InvalidateTransform()
    {
        if (!isTransformValid)
            return; // already invalid, and so are all nodes below this one
        isTransformValid = false;
        MarkCollidersChanged();
        foreach (var child in children)
            child.InvalidateTransform();
    }

    void UpdateTransform()
    {
        if (isTransformValid)
            return;
        Area?.UpdateRectangle();
        var own = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation) * Matrix4x4.CreateTranslation(localPosition);
        if (parent == null)
        {
            matrix = own;
            worldRotation = localRotation;
            worldScale = localScale;
        }
        else
        {
            parent.UpdateTransform();
            matrix = own * parent.matrix;
            worldRotation = parent.worldRotation * localRotation;
            worldScale = parent.worldScale * localScale;
        }
        isTransformValid = true;
    }
}
