using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>The memory of bitmaps and of the graphics driver. Left alone, Linux's C library keeps for each thread the most that it ever used.</summary>
static unsafe class NativeHeap
{
    const int GivenBackFrom = -3,
        KeptFree = -1,
        MostHeaps = -8;

    public static void Tune()
    {
        var set = (delegate* unmanaged<int, int, int>)Find("mallopt");
        if (set == null)
            return;
        set(GivenBackFrom, 256 << 10);
        set(MostHeaps, 2);
        // With less, the software renderer would ask the system for its working room in every picture.
        set(KeptFree, 32 << 20);
    }

    /// <summary>Gives back to the system what is free now.</summary>
    public static void Trim()
    {
        var trim = (delegate* unmanaged<nuint, int>)Find("malloc_trim");
        if (trim != null)
            trim(8 << 20);
    }

    static nint Find(string name) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out nint c) && NativeLibrary.TryGetExport(c, name, out nint found) ? found : 0;
}
