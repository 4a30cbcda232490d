using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>Limits how much freed memory the C library on Linux keeps for itself. Bitmaps and the graphics driver use a lot of it.</summary>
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
        // With a lower value the software renderer would request its memory from the system again for every frame.
        set(TrimThresholdOption, 32 << 20);
    }

    /// <summary>Returns unused memory to the system.</summary>
    public static void Trim()
    {
        var trim = (delegate* unmanaged<nuint, int>)FindFunction("malloc_trim");
        if (trim != null)
            trim(8 << 20);
    }

    static nint FindFunction(string name) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out nint c) && NativeLibrary.TryGetExport(c, name, out nint found) ? found : 0;
}
