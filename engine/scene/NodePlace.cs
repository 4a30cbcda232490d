namespace Vornic.Engine;

// Where a node stands. World values are worked out when asked for and kept until something above moves.
public sealed partial class Node
{
    Vector3 localPosition, localScale = Vector3.One, worldPosition, worldScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity, worldRotation = Quaternion.Identity;
    Matrix4x4 matrix = Matrix4x4.Identity;
    bool fresh;

    /// <summary>Differs from what it was when the place was last read, once the node or anything above it has moved, turned or been scaled.</summary>
    public int Moves { get; private set; }

    public Vector3 LocalPosition
    {
        get { Area?.Settle(); return localPosition; }
        set
        {
            Area?.Settle();
            if (localPosition == value) return;
            localPosition = value;
            MarkMoved();
            Area?.NodeMoved();
        }
    }

    // The layout sets the place without asking itself back.
    internal void PlaceByLayout(Vector3 place) { if (localPosition != place) { localPosition = place; MarkMoved(); } }

    public Quaternion LocalRotation { get => localRotation; set { if (localRotation != value) { localRotation = value; MarkMoved(); } } }
    public Vector3 LocalScale { get => localScale; set { if (localScale != value) { localScale = value; MarkMoved(); } } }
    /// <summary>Degrees, turned about z, then x, then y, each read back in [0, 360).</summary>
    public Vector3 LocalAngles { get => Turn.Angles(localRotation); set => LocalRotation = Turn.FromAngles(value); }

    public Vector3 Position
    {
        get { Refresh(); return worldPosition; }
        set => LocalPosition = parent == null ? value : parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get { Refresh(); return worldRotation; }
        set => LocalRotation = parent == null ? value : Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value);
    }

    public Vector3 Angles { get => Turn.Angles(Rotation); set => Rotation = Turn.FromAngles(value); }
    public Vector3 WorldScale { get { Refresh(); return worldScale; } }
    /// <summary>From the node's own space to the world.</summary>
    public Matrix4x4 Matrix { get { Refresh(); return matrix; } }

    /// <summary>The node's own x axis in the world. Set to a direction on the plane it turns about z only.</summary>
    public Vector3 Right { get => Vector3.Transform(Vector3.UnitX, Rotation); set => Rotation = Turn.Aim(Vector3.UnitX, value, Rotation); }
    public Vector3 Up { get => Vector3.Transform(Vector3.UnitY, Rotation); set => Rotation = Turn.Aim(Vector3.UnitY, value, Rotation); }
    public Vector3 Forward { get => Vector3.Transform(Vector3.UnitZ, Rotation); set => Rotation = Turn.Aim(Vector3.UnitZ, value, Rotation); }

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
        if (!fresh) return;   // then nothing below is fresh either
        fresh = false;
        Moves++;
        ShapesChanged();
        foreach (var child in children) child.MarkMoved();
    }

    void Refresh()
    {
        if (fresh) return;
        Area?.Settle();
        var own = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation) * Matrix4x4.CreateTranslation(localPosition);
        if (parent == null)
        {
            matrix = own; worldRotation = localRotation; worldScale = localScale; worldPosition = localPosition;
        }
        else
        {
            parent.Refresh();
            matrix = own * parent.matrix;
            worldRotation = parent.worldRotation * localRotation;
            worldScale = parent.worldScale * localScale;
            worldPosition = matrix.Translation;
        }
        fresh = true;
    }
}

/// <summary>Turns as the game writes them.</summary>
public static class Turn
{
    const float Degrees = 180 / MathF.PI;

    public static Quaternion FromAngles(Vector3 degrees) => Quaternion.CreateFromYawPitchRoll(degrees.Y / Degrees, degrees.X / Degrees, degrees.Z / Degrees);

    public static Vector3 Angles(Quaternion q)
    {
        float sinX = 2 * (q.W * q.X - q.Y * q.Z);
        float x, y, z;
        if (MathF.Abs(sinX) > .999999f)
        {
            x = MathF.CopySign(90, sinX);
            y = MathF.Atan2(2 * (q.W * q.Y - q.X * q.Z), 1 - 2 * (q.Y * q.Y + q.Z * q.Z)) * Degrees;
            z = 0;
        }
        else
        {
            x = MathF.Asin(sinX) * Degrees;
            y = MathF.Atan2(2 * (q.X * q.Z + q.W * q.Y), 1 - 2 * (q.X * q.X + q.Y * q.Y)) * Degrees;
            z = MathF.Atan2(2 * (q.X * q.Y + q.W * q.Z), 1 - 2 * (q.X * q.X + q.Z * q.Z)) * Degrees;
        }
        return new(Wrap(x), Wrap(y), Wrap(z));
    }

    /// <summary>An angle brought into [0, 360).</summary>
    public static float Wrap(float degrees)
    {
        float wrapped = degrees % 360;
        if (wrapped < 0) wrapped += 360;
        return wrapped >= 360 ? 0 : wrapped;
    }

    /// <summary>The rotation that brings an axis onto a direction; a direction of no length leaves things as they are.</summary>
    public static Quaternion Aim(Vector3 axis, Vector3 direction, Quaternion now)
    {
        float length = direction.Length();
        if (length < 1e-6f) return now;
        direction /= length;
        if (MathF.Abs(direction.Z) < 1e-5f && axis.Z == 0)
            return Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(direction.Y, direction.X) - MathF.Atan2(axis.Y, axis.X));
        if (axis == Vector3.UnitZ) return Look(direction, Vector3.UnitY);
        float dot = Vector3.Dot(axis, direction);
        if (dot < -.99999f) return Quaternion.CreateFromAxisAngle(axis == Vector3.UnitY ? Vector3.UnitX : Vector3.UnitY, MathF.PI);
        return Quaternion.Normalize(new Quaternion(Vector3.Cross(axis, direction), 1 + dot));
    }

    /// <summary>Own z axis along <paramref name="forward"/>, own y as near to <paramref name="up"/> as can be.</summary>
    public static Quaternion Look(Vector3 forward, Vector3 up)
    {
        if (forward.LengthSquared() < 1e-12f) return Quaternion.Identity;
        var z = Vector3.Normalize(forward);
        var x = Vector3.Cross(up, z);
        if (x.LengthSquared() < 1e-8f) x = Vector3.Cross(Vector3.UnitZ, z);
        if (x.LengthSquared() < 1e-8f) x = Vector3.UnitX;
        x = Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        return Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1)));
    }
}
