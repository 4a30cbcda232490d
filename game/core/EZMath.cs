using System.Runtime.InteropServices;

namespace Vornic;

public static class EZMath
{
    /// <summary>The clockwise angle from one direction to another in degrees, above 0 and up to 360. Equal directions give 360.</summary>
    public static float SignedAngleBetween(Vector3 from_, Vector3 to_)
    {
        float lengths = MathF.Sqrt(from_.LengthSquared() * to_.LengthSquared());
        float angle = lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(from_, to_) / lengths, -1, 1)) * 57.29578f;
        return from_.X * to_.Y - from_.Y * to_.X >= 0 ? 360 - angle : angle;
    }

    /// <summary>Writes seconds as minutes and seconds: 60:05.</summary>
    public static string FormateTime(int time) => $"{time / 60}:{time % 60:00}";

    /// <summary>Writes seconds as minutes and seconds with two digits each: 01:05.</summary>
    public static string FormateTimeMMSS(int time) => $"{time / 60:00}:{time % 60:00}";

    /// <summary>A new weak handle of the object in hexadecimal, to tell objects apart while debugging.</summary>
    [Kept]
    public static string GetMemory(object o) => $"0x{GCHandle.ToIntPtr(GCHandle.Alloc(o, GCHandleType.Weak)):X}";

    /// <summary>Milliseconds from the beginning of 1970 to now, both by the local clock.</summary>
    [Kept]
    public static long GetCurTime() => (long)(Time.Now - new DateTime(1970, 1, 1)).TotalMilliseconds;
}
