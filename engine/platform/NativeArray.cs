using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>Working room of megabytes, all 0 at first. It goes back to the system when it is disposed of, where an array would wait among the garbage.</summary>
sealed unsafe class NativeArray<T>(int length) : IDisposable
    where T : unmanaged
{
    readonly void* start = NativeMemory.AllocZeroed((nuint)length, (nuint)sizeof(T));

    public Span<T> All => new(start, length);

    public ref T this[int index] => ref All[index];

    public static implicit operator Span<T>(NativeArray<T> array) => array.All;

    public void Dispose() => NativeMemory.Free(start);
}
