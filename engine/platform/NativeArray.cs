using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>An array for large temporary data, filled with zeros. <see cref="Dispose"/> frees its memory at once, while a managed array would have to wait for the garbage collector.</summary>
sealed unsafe class NativeArray<T>(int length) : IDisposable
    where T : unmanaged
{
    readonly void* start = NativeMemory.AllocZeroed((nuint)length, (nuint)sizeof(T));

    public Span<T> All => new(start, length);

    public ref T this[int index] => ref All[index];

    public static implicit operator Span<T>(NativeArray<T> array) => array.All;

    public void Dispose() => NativeMemory.Free(start);
}
