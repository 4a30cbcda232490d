/*
 * Maps event ids to arrays of delegates and calls them synchronously. The typed Subscribe,
 * RemoveSubscribe and Dispatch overloads only fix the delegate type; the work is done in
 * OnSubscribeAdding, OnSubscribeRemving and Listeners. These rely on two rules: a stored array is
 * never empty, and its delegates all have the same type, so checking the first is enough. Cleanup
 * drops the ids that weren't marked as permanent.
 */
namespace Vornic;

public delegate void MyHandler();
public delegate void MyHandler<T>(T a);
public delegate void MyHandler<T1, T2>(T1 a, T2 b);
public delegate void MyHandler<T1, T2, T3>(T1 a, T2 b, T3 c);
public delegate void MyHandler<T1, T2, T3, T4>(T1 a, T2 b, T3 c, T4 d);

/// <summary>Calls the listeners of an event at once, in the order in which they were added. All listeners of one event take the same arguments.</summary>
public sealed class EventManager
{
    /// <summary>
    /// Thrown when a handler's type differs from that of the listeners the event already has.
    /// </summary>
    public sealed class ListenerException(string message) : Exception(message);

    /// <summary>
    /// Thrown when an event is sent with other argument types than its listeners take.
    /// </summary>
    public sealed class BroadcastException(string message) : Exception(message);

    // A list is replaced, never changed, so that listeners can be added and removed while an event is being sent.
    readonly Dictionary<int, Delegate[]> handlerDict = [];
    /// <summary>
    /// Marks belong to the id, not to its listeners, so they can be set before anyone subscribes,
    /// and they outlast Cleanup.
    /// </summary>
    readonly HashSet<int> m_PermanentMessages = [];

    public void Subscribe(int eventType, MyHandler handler) => OnSubscribeAdding(eventType, handler);

    public void Subscribe<T>(int eventType, MyHandler<T> handler) => OnSubscribeAdding(eventType, handler);

    public void Subscribe<T1, T2>(int eventType, MyHandler<T1, T2> handler) => OnSubscribeAdding(eventType, handler);

    public void Subscribe<T1, T2, T3>(int eventType, MyHandler<T1, T2, T3> handler) => OnSubscribeAdding(eventType, handler);

    public void Subscribe<T1, T2, T3, T4>(int eventType, MyHandler<T1, T2, T3, T4> handler) => OnSubscribeAdding(eventType, handler);

    public void RemoveSubscribe(int eventType, MyHandler handler) => OnSubscribeRemving(eventType, handler);

    public void RemoveSubscribe<T>(int eventType, MyHandler<T> handler) => OnSubscribeRemving(eventType, handler);

    public void RemoveSubscribe<T1, T2>(int eventType, MyHandler<T1, T2> handler) => OnSubscribeRemving(eventType, handler);

    public void RemoveSubscribe<T1, T2, T3>(int eventType, MyHandler<T1, T2, T3> handler) => OnSubscribeRemving(eventType, handler);

    public void RemoveSubscribe<T1, T2, T3, T4>(int eventType, MyHandler<T1, T2, T3, T4> handler) => OnSubscribeRemving(eventType, handler);

    /// <summary>
    /// The loop runs over the array as it was at the start. A listener removed meanwhile is still
    /// called this time, and one added is first called next time. An exception from a listener
    /// reaches the sender and skips the remaining listeners.
    /// </summary>
    public void Dispatch(int eventType)
    {
        foreach (MyHandler h in Listeners<MyHandler>(eventType))
            h();
    }

    public void Dispatch<T>(int eventType, T a)
    {
        foreach (MyHandler<T> h in Listeners<MyHandler<T>>(eventType))
            h(a);
    }

    public void Dispatch<T1, T2>(int eventType, T1 a, T2 b)
    {
        foreach (MyHandler<T1, T2> h in Listeners<MyHandler<T1, T2>>(eventType))
            h(a, b);
    }

    public void Dispatch<T1, T2, T3>(int eventType, T1 a, T2 b, T3 c)
    {
        foreach (MyHandler<T1, T2, T3> h in Listeners<MyHandler<T1, T2, T3>>(eventType))
            h(a, b, c);
    }

    public void Dispatch<T1, T2, T3, T4>(int eventType, T1 a, T2 b, T3 c, T4 d)
    {
        foreach (MyHandler<T1, T2, T3, T4> h in Listeners<MyHandler<T1, T2, T3, T4>>(eventType))
            h(a, b, c, d);
    }

    /// <summary>Makes <see cref="Cleanup"/> keep all listeners of this event.</summary>
    public void MarkAsPermanent(int eventType) => m_PermanentMessages.Add(eventType);

    public void Cleanup()
    {
        // The ids are copied to an array first, so that the dictionary isn't changed while its
        // keys are being read.
        foreach (int id in handlerDict.Keys.Where(id => !m_PermanentMessages.Contains(id)).ToArray())
            handlerDict.Remove(id);
    }

    [Kept]
    public void PrintEventTable()
    {
        GameLogger.Log("\t\t\t=== MESSENGER PrintEventTable ===");
        foreach (var (id, handlers) in handlerDict)
            GameLogger.Log($"\t\t\t{id}\t\t{string.Join(", ", handlers.Select(h => $"{h.Target}.{h.Method.Name}"))}");
        GameLogger.Log("\n");
    }

    /// <summary>
    /// Without listeners the result is empty, so sending does nothing, whatever the argument types.
    /// Otherwise the type must match exactly.
    /// </summary>
    Delegate[] Listeners<T>(int id)
    {
        if (!handlerDict.TryGetValue(id, out var handlers))
            return [];
        return handlers[0].GetType() == typeof(T) ? handlers : throw CreateBroadcastSignatureException(id);
    }

    static BroadcastException CreateBroadcastSignatureException(int id) =>
        new($"Broadcasting message '{id}' but listeners have a different signature than the broadcaster.");

    /// <summary>
    /// Doesn't look for duplicates: a handler added twice is called twice.
    /// </summary>
    void OnSubscribeAdding(int id, Delegate handler)
    {
        if (!handlerDict.TryGetValue(id, out var handlers))
        {
            handlerDict[id] = [handler];
            return;
        }
        if (handlers[0].GetType() != handler.GetType())
            throw new ListenerException(
                $"Attempting to add listener with inconsistent signature for event type {id}. Current listeners have type {handlers[0].GetType()} and listener being added has type {handler.GetType()}"
            );
        handlerDict[id] = [.. handlers, handler];
    }

    /// <summary>
    /// An unknown id or handler is ignored, but a handler of another type than the event's
    /// listeners throws.
    /// </summary>
    void OnSubscribeRemving(int id, Delegate handler)
    {
        if (!handlerDict.TryGetValue(id, out var handlers))
            return;
        if (handlers[0].GetType() != handler.GetType())
            throw new InvalidCastException($"Event type {id} has listeners of type {handlers[0].GetType()}, not {handler.GetType()}");
        // Delegates are equal if they have the same target and method, so a method can be passed
        // anew. The latest match goes: removing A from A, B, A leaves A, B.
        int at = Array.LastIndexOf(handlers, handler);
        if (at < 0)
            return;
        // The entry goes with its last listener, which keeps handlers[0] valid elsewhere and lets
        // the id take handlers of another type afterwards.
        if (handlers.Length == 1)
            handlerDict.Remove(id);
        else
            handlerDict[id] = [.. handlers[..at], .. handlers[(at + 1)..]];
    }
}
