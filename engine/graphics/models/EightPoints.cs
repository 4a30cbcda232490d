using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Vornic.Engine;

/// <summary>Eight points in space, stored so that one SIMD instruction computes with all of them.</summary>
readonly struct EightPoints(Vector256<float> x, Vector256<float> y, Vector256<float> z)
{
    public const int Count = 8;

    public readonly Vector256<float> X = x,
        Y = y,
        Z = z;

    /// <summary>Eight copies of the same point.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public EightPoints(Vector3 point)
        : this(Vector256.Create(point.X), Vector256.Create(point.Y), Vector256.Create(point.Z)) { }

    /// <summary>Eight points, given by their offsets from one point.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static EightPoints operator +(Vector3 point, in EightPoints offsets) =>
        new(Vector256.Create(point.X) + offsets.X, Vector256.Create(point.Y) + offsets.Y, Vector256.Create(point.Z) + offsets.Z);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static EightPoints operator -(in EightPoints points, Vector3 point) =>
        new(points.X - Vector256.Create(point.X), points.Y - Vector256.Create(point.Y), points.Z - Vector256.Create(point.Z));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static EightPoints operator *(in EightPoints points, float by) => new(points.X * by, points.Y * by, points.Z * by);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static EightPoints operator /(in EightPoints points, Vector3 by) =>
        new(points.X / Vector256.Create(by.X), points.Y / Vector256.Create(by.Y), points.Z / Vector256.Create(by.Z));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector256<float> Dot(in EightPoints points, Vector3 with) => points.X * with.X + points.Y * with.Y + points.Z * with.Z;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static EightPoints Abs(in EightPoints points) => new(Vector256.Abs(points.X), Vector256.Abs(points.Y), Vector256.Abs(points.Z));

    public Vector256<float> LengthSquared
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        get => X * X + Y * Y + Z * Z;
    }

    public Vector256<float> Length
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        get => Vector256.Sqrt(LengthSquared);
    }

    /// <summary>The offsets of eight points in a row along x: 0 to 7.</summary>
    public static EightPoints RowOffsets => new(Vector256.Create(0f, 1, 2, 3, 4, 5, 6, 7), default, default);

    /// <summary>The offsets at which <see cref="Gradient"/> needs a field's values: one unit to both sides along each axis. The first and the last of the eight are 0.</summary>
    public static EightPoints AxisOffsets =>
        new(Vector256.Create(0f, 1, -1, 0, 0, 0, 0, 0), Vector256.Create(0f, 0, 0, 1, -1, 0, 0, 0), Vector256.Create(0f, 0, 0, 0, 0, 1, -1, 0));

    /// <summary>The gradient of a field at a point. The values are those at the <see cref="AxisOffsets"/> from the point, scaled by the distance.</summary>
    public static Vector3 Gradient(in Vector256<float> values, float distance) =>
        new Vector3(values[1] - values[2], values[3] - values[4], values[5] - values[6]) / (2 * distance);
}
