using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>Makes the C library on Linux return freed memory to the system. By default it keeps much of what bitmaps and the graphics driver have used.</summary>
static unsafe class NativeHeap
{
    const int MmapThresholdOption = -3,
        TrimThresholdOption = -1,
        MaxArenasOption = -8;

    public static void SetLimits()
    {
        var set = (delegate* unmanaged<int, int, int>)FindFunction("mallopt");
        if (set == null)
            return;
        set(MmapThresholdOption, 256 << 10);
        set(MaxArenasOption, 2);
        // With a lower value, memory for software rendering would be returned and requested again in every frame.
        set(TrimThresholdOption, 32 << 20);
    }

    /// <summary>Returns freed memory to the system now.</summary>
    public static void Trim()
    {
        var trim = (delegate* unmanaged<nuint, int>)FindFunction("malloc_trim");
        if (trim != null)
            trim(8 << 20);
    }

    static nint FindFunction(string name) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out nint c) && NativeLibrary.TryGetExport(c, name, out nint found) ? found : 0;
}
