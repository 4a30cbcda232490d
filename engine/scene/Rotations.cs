namespace Vornic.Engine;

/// <summary>Conversions between Euler angles in degrees and quaternions, and other helpers for rotations.</summary>
public static class Rotations
{
    const float DegreesPerRadian = 180 / MathF.PI;

    public static Quaternion FromEuler(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y / DegreesPerRadian, degrees.X / DegreesPerRadian, degrees.Z / DegreesPerRadian);

    public static Vector3 ToEuler(Quaternion q)
    {
        float sinX = 2 * (q.W * q.X - q.Y * q.Z);
        float x,
            y,
            z;
        if (MathF.Abs(sinX) > .999999f)
        {
            x = MathF.CopySign(90, sinX);
            y = MathF.Atan2(2 * (q.W * q.Y - q.X * q.Z), 1 - 2 * (q.Y * q.Y + q.Z * q.Z)) * DegreesPerRadian;
            z = 0;
        }
        else
        {
            x = MathF.Asin(sinX) * DegreesPerRadian;
            y = MathF.Atan2(2 * (q.X * q.Z + q.W * q.Y), 1 - 2 * (q.X * q.X + q.Y * q.Y)) * DegreesPerRadian;
            z = MathF.Atan2(2 * (q.X * q.Y + q.W * q.Z), 1 - 2 * (q.X * q.X + q.Z * q.Z)) * DegreesPerRadian;
        }
        return new(WrapDegrees(x), WrapDegrees(y), WrapDegrees(z));
    }

    /// <summary>Adds or removes full turns, so that the angle is at least 0 and less than 360 degrees.</summary>
    public static float WrapDegrees(float degrees)
    {
        float wrapped = degrees % 360;
        if (wrapped < 0)
            wrapped += 360;
        return wrapped >= 360 ? 0 : wrapped;
    }

    /// <summary>A rotation that makes an axis point in a direction. If the direction has no length, the result is <paramref name="fallback"/>.</summary>
    public static Quaternion FromTo(Vector3 axis, Vector3 direction, Quaternion fallback)
    {
        float length = direction.Length();
        if (length < 1e-6f)
            return fallback;
        direction /= length;
        if (MathF.Abs(direction.Z) < 1e-5f && axis.Z == 0)
            return Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(direction.Y, direction.X) - MathF.Atan2(axis.Y, axis.X));
        if (axis == Vector3.UnitZ)
            return LookAlong(direction, Vector3.UnitY);
        float dot = Vector3.Dot(axis, direction);
        if (dot < -.99999f)
            return Quaternion.CreateFromAxisAngle(axis == Vector3.UnitY ? Vector3.UnitX : Vector3.UnitY, MathF.PI);
        return Quaternion.Normalize(new Quaternion(Vector3.Cross(axis, direction), 1 + dot));
    }

    /// <summary>A rotation that makes the z axis point along <paramref name="forward"/>, and the y axis as nearly as possible along <paramref name="up"/>.</summary>
    public static Quaternion LookAlong(Vector3 forward, Vector3 up)
    {
        if (forward.LengthSquared() < 1e-12f)
            return Quaternion.Identity;
        var z = Vector3.Normalize(forward);
        var x = Vector3.Cross(up, z);
        if (x.LengthSquared() < 1e-8f)
            x = Vector3.Cross(Vector3.UnitZ, z);
        if (x.LengthSquared() < 1e-8f)
            x = Vector3.UnitX;
        x = Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        return Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1)));
    }
}
